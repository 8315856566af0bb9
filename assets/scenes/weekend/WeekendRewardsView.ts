import { node, picture, posterWords, rewardList } from '../../kit/scene'
import { BELOW_BUFF, weekendPage } from '../../opening/scenes'

export default weekendPage(
  rewardList('reward_list', BELOW_BUFF),
  // Stands below a list that leaves room for it.
  node(
    { var: 'box_evening', x: 8, y: 738 },
    picture('res/icon/weekend/evening.png'),
    posterWords({ var: 'lb_farewell', y: 34, width: 340, size: 24 }),
  ),
)
