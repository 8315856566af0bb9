/*
 * Lays out a page of gift packs: a banner with a slogan and a refresh time, then the list. The
 * slogan follows the spread so that it wins over any default text.
 */
import { type Scene, say } from '../../kit/recipe'
import { node, POSTER, posterBanner, posterTime, posterWords, rewardList } from '../../kit/scene'

export default node(
  { width: POSTER.width, height: POSTER.height },
  posterBanner(
    'res/icon/lodge/packs_banner.png',
    {
      ...posterWords({}),
      text: say(
        '猎人的补给，每种每天一份。',
        '獵人的補給，每種每天一份。',
        'Supplies for the hunt: one of each a day.',
      ),
    } as Scene,
    posterTime('lab_refresh_time', 300),
  ),
  rewardList('gift_packs_list'),
)
