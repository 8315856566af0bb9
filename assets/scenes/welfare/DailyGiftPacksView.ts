/*
 * Lays out a poster-sized page: a banner with a fixed slogan and the refresh time, and below it
 * the list of packs.
 */
import { say } from '../../kit/recipe'
import { node, POSTER, posterBanner, posterTime, posterWords, rewardList } from '../../kit/scene'

export default node(
  { width: POSTER.width, height: POSTER.height },
  posterBanner(
    'res/icon/gift_package/daily_gift_banner.png',
    posterWords({}, say('超值礼包，天天上新！', '超值禮包，天天上新！', 'Fresh packs every day!')),
    posterTime('lab_refresh_time', 300),
  ),
  rewardList('gift_packs_list'),
)
