/*
 * Lays out a purchase dialog from top to bottom: the item, a centred line for the limit, a box for
 * the price and the buy button. The texts start empty and are filled through their var names.
 */
import { dialog, mainButton, node, text } from '../../kit/scene'
import { boughtItem } from '../../kit/scene/buying'

export default dialog(
  { width: 560, height: 480 },
  {},
  node({ x: 32, y: 90 }, boughtItem(496, 160)),
  {
    type: 'hbox',
    centerX: 0,
    y: 274,
    height: 32,
    space: 4,
    align: 'middle',
    children: [text.body('', { var: 'lbl_limit' }), text.enough('', { var: 'lbl_limit_num', color: '#3A8134' })],
  },
  node({ var: 'consume_box', x: 216, y: 322 }),
  mainButton({ var: 'btn_buy', centerX: 0, y: 366 }),
)
