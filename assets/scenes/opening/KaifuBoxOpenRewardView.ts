import { say } from '../../kit/recipe'
import { rewardList } from '../../kit/scene'
import { openingPage, progressRow } from '../../opening/scenes'

export default openingPage(
  3,
  say('开宝箱、升宝箱，奖励拿不停！', '開寶箱、升寶箱，獎勵拿不停！', 'Open chests, upgrade yours, and win even more!'),
  rewardList('list_task', undefined, { cell: progressRow() }),
)
