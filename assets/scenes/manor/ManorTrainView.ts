/*
 * Lays out the training page: a short summary of four types on top and four rows to upgrade them
 * below. Both lists have fixed counts and fit without scrolling, the rows taking 4 * 150 + 3 * 12
 * = 636 from y 180 to 816.
 */
import { outlines } from '../../../src/declarations/presentation'
import { stepOffer } from '../../kit/manor'
import { button, card, node, picture, text, well } from '../../kit/scene'

/**
 * Spread first in each text, so a later value would win.
 */
const left = { align: 'left', height: 36 } as const

/**
 * Two of these side by side take 620 of the well's 654.
 */
const summary = node(
  { width: 310, height: 46 },
  picture('', { name: 'img_type_icon' }),
  text.onWell('', { ...left, name: 'lbl_0', x: 52, y: 5, width: 150 }),
  text.onWell('', { ...left, name: 'lbl_1', x: 204, y: 5, width: 90 }),
)

/**
 * The children given here take the place of those the button builder may have set, and the stroke
 * colour has to match the button's blue.
 */
const row = card(
  { width: 654, height: 150 },
  picture('', { name: 'img_type_icon', x: 16, y: 14 }),
  text.name('', { ...left, name: 'lbl_type_desc', x: 150, y: 12, width: 190 }),
  text.note('', { ...left, name: 'lbl_type_level', x: 346, y: 12, width: 100 }),
  text.note('', { ...left, name: 'lbl_attr_desc', x: 150, y: 50, width: 104 }),
  text.body('', { ...left, name: 'lbl_attr_val', x: 258, y: 50, width: 86 }),
  text.enough('', { ...left, name: 'lbl_attr_val_add', x: 346, y: 50, width: 100 }),
  {
    ...button({ name: 'btn_cos', x: 148, y: 92 }, { size: 'small', color: 'blue' }),
    children: [text.onWood('', { name: 'lbl_cos', width: 120, height: 42, size: 22, strokeColor: outlines.blue })],
  },
  ...stepOffer([{ name: 'box_upgrade_item' }, { name: 'btn_upgrade' }, { name: 'lbl_max' }], 22, 'green'),
)

/**
 * A fifth type would need more rows in both lists and a taller page.
 */
export default node(
  { width: 674, height: 833 },
  text.name('', { ...left, var: 'lbl_upgrade_static_desc', x: 20, y: 4, width: 480 }),
  node({ var: 'box_item', x: 532, y: 4 }),
  well(
    { x: 10, y: 50, width: 654, height: 116 },
    { type: 'list', var: 'list_type_list', x: 20, y: 12, columns: 2, rows: 2, cell: summary },
  ),
  { type: 'list', var: 'list_work_list', x: 10, y: 180, columns: 1, rows: 4, spaceY: 12, cell: row },
)
