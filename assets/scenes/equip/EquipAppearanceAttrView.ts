import { node, picture, text, well } from '../../kit/scene'

const width = 297

/** What all looks of suits that the player owns give together. */
export default node(
  { width, height: 623 },
  text.large('', { var: 'lbl_title', width, height: 44, size: 28 }),
  well({ y: 56, width, height: 560 }),
  text.note('', { var: 'lab_tip', x: 24, y: 76, width: width - 48, height: 500, wrap: true, leading: 6 }),
  {
    type: 'list',
    var: 'list_items',
    direction: 'y',
    x: 6,
    y: 66,
    width: width - 12,
    height: 540,
    columns: 1,
    cell: node(
      { width: width - 12, height: 44 },
      text.note('', { var: 'lbl_attr_name', x: 14, width: 256, height: 42, align: 'left', size: 20 }),
      text.body('', { var: 'lbl_attr_value', x: 14, width: 256, height: 42, align: 'right', size: 21 }),
      picture('rsl_img/fenge3.png', { x: 10, y: 42, width: width - 32, height: 2, alpha: 0.5 }, '0,1,0,1'),
    ),
  },
)
