import { say } from '../../kit/recipe'
import { node, picture, posterWords, rewardList } from '../../kit/scene'
import { BELOW_BUFF, weekendPage } from '../../opening/scenes'

const goodbye = say(
  '每个周六、周日营地都会开放，每次带来一种随机加成。没用完的野餐篮可以留到下次。',
  '每個週六、週日營地都會開放，每次帶來一種隨機加成。沒用完的野餐籃可以留到下次。',
  'The camp opens every Saturday and Sunday with a random bonus. Unspent baskets carry over.',
)

export default weekendPage(
  say('来营地过周末，收集野餐篮！', '來營地過週末，收集野餐籃！', 'Spend the weekend with us, and fill your baskets!'),
  rewardList('reward_list', BELOW_BUFF),
  // Stands below a list that leaves room for it.
  node(
    { var: 'box_evening', x: 8, y: 738 },
    picture('res/icon/weekend/evening.png'),
    posterWords({ y: 34, width: 340, size: 24 }, goodbye),
  ),
)
