/*
 * Shows the goods of the shop in three columns, with the time of the next refresh and its cost
 * below. Two gaps of 8 leave 204 for each column.
 */
import { mainButton, node, text } from '../../kit/scene'

export default node(
  { width: 640, height: 861 },
  {
    type: 'list',
    var: 'goods_list',
    x: 6,
    y: 4,
    width: 628,
    height: 758,
    direction: 'y',
    columns: 3,
    spaceX: 8,
    spaceY: 4,
  },
  text.note('', { var: 'lab_refresh_time', x: 12, y: 770, width: 330, height: 36, align: 'left' }),
  node({ var: 'grid_box', x: 12, y: 808, width: 176, height: 44 }),
  mainButton({ var: 'btn_refresh', x: 400, y: 772 }),
)
