/*
 * Lays out changing the food: the item with its name and description, its effect in a well, and
 * the button. The item is scaled to about 88 wide, so it ends before the name at 120.
 */
import { mainButton, node, text, well } from '../../kit/scene'

export default node(
  { width: 399, height: 448 },
  node({ var: 'box_item', x: 16, y: 4, width: 98, height: 100, scaleX: 0.9, scaleY: 0.9 }),
  text.name('', { var: 'lbl_name', x: 120, y: 4, width: 270, height: 90, align: 'left' }),
  text.note('', { var: 'lbl_desc', x: 16, y: 104, width: 367, height: 70, align: 'left', wrap: true }),
  well(
    { x: 4, y: 184, width: 391, height: 156 },
    text.name('', { var: 'lbl_title', y: 10, width: 391, height: 38 }),
    text.body('', { var: 'lbl_effect', x: 18, y: 50, width: 355, height: 92, wrap: true }),
  ),
  mainButton({ var: 'btn_change', centerX: 0, y: 360 }),
)
