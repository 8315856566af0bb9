import { say } from '../../kit/recipe'
import { rewardList } from '../../kit/scene'
import { belowBanner, raceBanner, racePage } from '../../opening/scenes'

export default racePage(
  raceBanner(say('助你冲榜，第一份免费！', '助你衝榜，第一份免費！', 'A push up the ranking. The first is free!')),
  rewardList('gift_list', 0, belowBanner),
)
