/*
 * Lays out a full-screen page with a framed poster: a banner with a slogan and the time, then the
 * gift list.
 */
import { say } from '../../kit/recipe'
import { node, posterBanner, posterFrame, posterTime, posterWords, rewardList } from '../../kit/scene'

const pictures = 'res/icon/gift_package'

/**
 * The frame has a fixed height and ends at 140 + 1056 = 1196, which leaves 138 below it.
 */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  posterFrame(
    `${pictures}/title_time_limit.png`,
    { y: 140, height: 1056 },
    posterBanner(
      `${pictures}/time_limit_banner.png`,
      posterWords(
        {},
        say('超值好礼，过时不候！', '超值好禮，逾時不候！', 'Big bundles, small prices.\nA few days only!'),
      ),
      posterTime('lbl_time'),
    ),
    rewardList('list_gift'),
  ),
)
