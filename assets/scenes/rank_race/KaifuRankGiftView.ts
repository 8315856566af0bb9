import { say } from '../../kit/recipe'
import { rewardList } from '../../kit/scene'
import { belowBanner, raceBanner, racePage } from '../../opening/scenes'

export default racePage(
  raceBanner(say('助你冲榜，第一份免费！', '助你衝榜，第一份免費！', 'Climb the ranking. The first pack is free!')),
  rewardList('gift_list', 0, belowBanner),
)
