import { node, POSTER, posterBanner, posterTime, posterWords, rewardList } from '../../kit/scene'

export default node(
  { width: POSTER.width, height: POSTER.height },
  posterBanner(
    'res/icon/gift_package/daily_gift_banner.png',
    posterWords({ var: 'lab_tips' }),
    posterTime('lab_refresh_time', 300),
  ),
  rewardList('gift_packs_list'),
)
