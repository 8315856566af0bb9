/*
 * Shows the current ranking under a banner, with a sentence for when nobody is ranked.
 */
import { say } from '../../kit/recipe'
import { emptiness, picture } from '../../kit/scene'
import { rankList, rankRow } from '../../kit/scene/ranks'
import { belowBanner, RACE, raceBanner, racePage } from '../../opening/scenes'

/**
 * `bottom` follows the spread so that it wins, keeping room for the plank. The plank is drawn
 * before the single row at 762, which therefore lies on top of it.
 */
export default racePage(
  raceBanner(say('名次随时变化，继续加油！', '名次隨時變化，繼續加油！', 'Places change all the time. Keep going!')),
  rankList({ var: 'rank_list', ...belowBanner, bottom: 144 }, rankRow()),
  emptiness(
    { var: 'lab_empty', width: RACE.width },
    'res/icon/empty/ranks.png',
    say('还没有人上榜，快来抢第一！', '還沒有人上榜，快來搶第一！', 'Nobody is ranked yet. Be the first!'),
  ),
  picture('rsl_img/plank.png', { x: -8, y: 753, width: RACE.width + 16, height: 132 }, '18,24,18,24'),
  rankRow({ y: 762 }),
)
