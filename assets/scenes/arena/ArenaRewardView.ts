/*
 * Lays out the arena's rewards: two tabs and a countdown at the top, the reward tiers in a list,
 * and a well with two ranks and the button that collects. Small helpers build the tabs and the
 * pairs of caption and value, so that each set shares its measures.
 */
import { TAB } from '../../arena/scenes'
import type { Scene } from '../../kit/recipe'
import { button, node, picture, rankList, rankTier, redDot, text, well } from '../../kit/scene'

/**
 * Tabs are 150 wide and 160 apart, which puts them at 12 and 172. Their names count from 0, and
 * the hit area reaches 3 above and below the skin.
 */
const page = (index: number): Scene => ({
  type: 'button',
  var: `btn_tab${index}`,
  skin: 'rsl_img/btn2-1.png',
  x: 12 + 160 * index,
  y: 12,
  width: 150,
  height: 50,
  slice: '18,22,20,22',
  hitRect: [0, -3, 150, 56],
})

/**
 * A caption and its value on one line; 'today' makes lab_today_title and lab_today.
 */
const place = (name: string, y: number): Scene[] => [
  text.note('', { var: `lab_${name}_title`, x: 20, y, width: 130, height: 38, align: 'left' }),
  text.name('', { var: `lab_${name}`, x: 154, y, width: 160, height: 38, align: 'left' }),
]

export default node(
  TAB,
  page(0),
  page(1),
  picture('arena/clock.png', { x: 626, y: 19 }),
  text.note('', { var: 'lab_countdown', x: 330, y: 19, width: 290, height: 36, size: 20, align: 'right' }),
  text.note('', { var: 'lab_rank_title', x: 10, y: 74, width: 100, height: 34 }),
  text.note('', { var: 'lab_reward_title', x: 140, y: 74, width: 200, height: 34, align: 'left' }),
  rankList({ var: 'box_list', x: 8, y: 112, height: 650 }, rankTier()),
  well(
    { x: 8, y: 772, width: 658, height: 104 },
    ...place('yesterday', 12),
    ...place('today', 54),
    text.enough('', { var: 'lab_get', x: 330, y: 32, width: 110, height: 38, align: 'right' }),
    button({ var: 'btn_get', x: 452, y: 14, width: 190 }),
    redDot(642, { var: 'img_tip', y: 8, touch: 'none' }),
  ),
)
