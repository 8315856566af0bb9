import { say } from '../../kit/recipe'
import { rankList, rankTier } from '../../kit/scene/ranks'
import { belowBanner, raceBanner, racePage } from '../../opening/scenes'

export default racePage(
  raceBanner(
    say('活动结束后按名次发放到邮箱', '活動結束後按名次發放到信箱', 'Rewards come by mail when the race ends'),
  ),
  rankList({ var: 'reward_list', ...belowBanner }, rankTier()),
)
