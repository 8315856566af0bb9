/*
 * Shows what the final places earn: a banner with one sentence, then a list of tiers in the space
 * below.
 */
import { say } from '../../kit/recipe'
import { rankList, rankTier } from '../../kit/scene/ranks'
import { belowBanner, raceBanner, racePage } from '../../opening/scenes'

export default racePage(
  raceBanner(say('最终名次越高，奖励越好！', '最終名次越高，獎勵越好！', 'The higher you finish, the more you win!')),
  rankList({ var: 'reward_list', ...belowBanner }, rankTier()),
)
