import { say } from '../../kit/recipe'
import { node, POSTER, posterBanner, posterTime, posterWords, rewardList } from '../../kit/scene'

export default node(
  { width: POSTER.width, height: POSTER.height },
  posterBanner(
    'res/icon/gift_package/daily_gift_banner.png',
    posterWords(
      {},
      say('天天有新货，第一份免费！', '天天有新貨，第一份免費！', 'Fresh every day, and the first one is free!'),
    ),
    posterTime('lab_refresh_time', 300),
  ),
  rewardList('gift_packs_list'),
)
