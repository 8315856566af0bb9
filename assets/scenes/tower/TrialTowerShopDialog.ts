import { node } from '../../kit/scene'
import { stall } from '../../kit/scene/buying'

const shop = stall([], {
  type: 'list',
  var: 'shop_list',
  x: 55,
  y: 280,
  width: 640,
  height: 870,
  columns: 3,
  direction: 'y',
  spaceX: 14,
  spaceY: 4,
  sliced: true,
})

export default { ...shop, children: [...shop.children!, node({ var: 'box_coin', x: 40, y: 224 })] }
