/*
 * Offers the packs of a ranking race: a banner above a list in the space below.
 */
import { say } from '../../kit/recipe'
import { rewardList } from '../../kit/scene'
import { belowBanner, raceBanner, racePage } from '../../opening/scenes'

export default racePage(
  raceBanner(say('超值礼包，助你冲榜！', '超值禮包，助你衝榜！', 'Packs to help you up the ranking')),
  rewardList('gift_list', 0, belowBanner),
)
