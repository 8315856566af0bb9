import { dialog, mainButton, node, text, well } from '../../kit/scene'
import { attrLines, portrait } from '../../kit/stable'

export default dialog(
  { width: 560, height: 600 },
  {},
  portrait({ var: 'portrait', x: 70, y: 112 }),
  text.name('', { var: 'lb_name', x: 190, y: 112, width: 310, height: 100, align: 'left' }),
  well(
    { x: 50, y: 230, width: 460, height: 190 },
    attrLines({ var: 'attr_list', x: 60, y: 14, width: 340 }, { height: 40, size: 24 }),
    text.body('', { var: 'lb_item_desc', x: 24, width: 412, height: 190, wrap: true }),
  ),
  node({ var: 'cost_wid', y: 436, width: 560, height: 36 }),
  mainButton({ var: 'btn_buy', x: 166, y: 482 }),
)
