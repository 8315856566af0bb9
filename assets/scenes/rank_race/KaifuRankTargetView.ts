/*
 * Lists the targets of a ranking race under a banner, with a progress row as the cell of the list.
 */
import { say } from '../../kit/recipe'
import { rewardList } from '../../kit/scene'
import { belowBanner, progressRow, raceBanner, racePage } from '../../opening/scenes'

export default racePage(
  raceBanner(say('达成目标，立即领奖！', '達成目標，立即領獎！', 'Reach a target, claim its reward!')),
  rewardList('target_list', 0, { ...belowBanner, cell: progressRow() }),
)
