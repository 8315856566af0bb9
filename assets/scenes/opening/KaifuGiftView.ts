import { say } from '../../kit/recipe'
import { card, node, picture, rewardList, rewardRow } from '../../kit/scene'
import { openingPage } from '../../opening/scenes'

const gift = node(
  { width: 658, height: 168 },
  card({ width: 130, height: 164 }, picture('', { var: 'cell_img_gift', x: 3, y: 20 })),
  node({ x: 136 }, rewardRow(522)),
)

export default openingPage(
  2,
  say('新服专属，赢在起跑线！', '新服專屬，贏在起跑線！', 'Get a head start!\nOpening days only.'),
  rewardList('list_gift', undefined, { cell: gift }),
)
