import { say } from '../../kit/recipe'
import { button, label, node } from '../../kit/scene'
import { openingPage } from '../../opening/scenes'

export default openingPage(
  1,
  say('精选好物，限时折扣！', '精選好物，限時折扣！', 'Good things for less,\na few days only!'),
  {
    type: 'list',
    var: 'list_shop',
    x: 19,
    y: 272,
    width: 636,
    height: 662,
    direction: 'y',
    columns: 3,
    spaceX: 12,
    spaceY: 8,
  },
  label('note', '', { var: 'lb_refreshes', x: 20, y: 962, width: 250, height: 44, align: 'left' }),
  node({ var: 'box_refresh_price', x: 278, y: 962, width: 176, height: 44 }),
  button(
    { var: 'btn_refresh', x: 466, y: 946, width: 190 },
    { color: 'blue', label: say('刷新', '刷新', 'Refresh'), labelSize: 30 },
  ),
)
