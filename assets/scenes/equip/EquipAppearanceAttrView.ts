/*
 * Lays out a narrow titled panel with a list of attribute names and values, and a tip text over
 * the same well. Texts start empty. Name and value share one box in each row and are kept apart
 * only by their alignment, so long texts can meet.
 */
import { framedTitle, node, picture, text, well } from '../../kit/scene'

/**
 * Tip, list and rows derive their widths from this, but the 256 wide row texts don't.
 */
const width = 297

/** What all looks of suits that the player owns give together. */
export default node(
  { width, height: 623 },
  ...framedTitle('lbl_title', 264),
  well({ top: 12, bottom: 7, width }),
  text.note('', {
    var: 'lab_tip',
    x: 24,
    top: 32,
    bottom: 27,
    width: width - 48,
    valign: 'middle',
    wrap: true,
    leading: 6,
  }),
  {
    type: 'list',
    var: 'list_items',
    direction: 'y',
    x: 6,
    top: 22,
    bottom: 17,
    width: width - 12,
    columns: 1,
    cell: node(
      { width: width - 12, height: 44 },
      text.note('', { var: 'lbl_attr_name', x: 14, width: 256, height: 42, align: 'left', size: 20 }),
      text.body('', { var: 'lbl_attr_value', x: 14, width: 256, height: 42, align: 'right', size: 21 }),
      picture('rsl_img/fenge3.png', { x: 10, y: 42, width: width - 32, height: 2, alpha: 0.5 }, '0,1,0,1'),
    ),
  },
)
