/*
 * Lays out a page with an item box and a list of exchanges, whose rows add an arrow to the shared
 * reward row.
 */
import { node, picture, rewardList, rewardRow } from '../../kit/scene'
import { BELOW_BUFF, weekendPage } from '../../opening/scenes'

const row = node({ width: 658, height: 168 }, rewardRow(), picture('weekend/arrow.png', { x: 136, y: 86 }))

export default weekendPage(
  node({ var: 'box_item', x: 384, y: 204, width: 130, height: 36 }),
  rewardList('exchange_list', BELOW_BUFF, { cell: row }),
)
