/*
 * Lays out two pages on one spot, the mine with its path and the gem draw, under a pair of tabs.
 * The draw page starts hidden, so the mine shows first; switching has to hide one and show the
 * other. The path is built from STOPS: each neighbouring pair gets a connecting strip, and each
 * stop gets its icon, ribbon, label and mark.
 */
import { CAVE, medalButton, STOPS, switchButton } from '../../gems/layout'
import { type Scene, say } from '../../kit/recipe'
import { addButton, button, mainButton, node, picture, redDot, text } from '../../kit/scene'

/**
 * With a gap of 12 the tabs start at x 111 and 343; the second ends at 563, which leaves 111 on
 * the right as well.
 */
const TAB = 220
/**
 * Both pages measure their bottom controls from this height, so changing it moves them together.
 */
const BELOW = 700

/**
 * Joins stop index - 1 to stop index, so index must be at least 1 and below the number of stops; 0
 * would read before the array and throw on unpacking.
 */
function way(index: number): Scene {
  const [[x, y], [toX, toY]] = [STOPS[index - 1]!, STOPS[index]!]
  // The angle from start to end in whole degrees. A step of 30 across and 40 down gives 53, with a
  // strip 50 long.
  const rotation = Math.round((Math.atan2(toY - y, toX - x) * 180) / Math.PI)
  // Anchored at half its height, so the strip turns about its start and its middle line runs
  // through both stops.
  return picture('gemstone/way.png', {
    var: `fb_way${index}`,
    x,
    y,
    width: Math.round(Math.hypot(toX - x, toY - y)),
    anchorY: 0.5,
    rotation,
  })
}

/**
 * The icon hangs from its bottom middle, 22 below the stop's point, so taller pictures grow
 * upwards and keep their foot on the ribbon.
 */
const stop = ([x, y]: [number, number], index: number): Scene[] => [
  picture('', { var: `fb_icon${index}`, x, y: y + 22, anchorX: 0.5, anchorY: 1 }),
  picture('rsl_img/ribbon.png', { x: x - 46, y: y + 12, width: 92, height: 28 }),
  text.onWood('', { var: `fb_lab${index}`, x: x - 44, y: y + 11, width: 88, height: 27, size: 19 }),
  picture('gemstone/passed.png', { var: `fb_status_img${index}`, x: x + 16, y: y - 36, width: 38, height: 38 }),
]

/**
 * Strips come before the stops, so the icons cover their ends. Dropping the first stop and adding
 * 1 back makes the strips run from 1 to the last index.
 */
const mine = node(
  { var: 'box_fb', x: 10, y: 72 },
  picture('', { var: 'img_mine', ...CAVE }),
  ...STOPS.slice(1).map((_, index) => way(index + 1)),
  ...STOPS.flatMap(stop),
  node({ var: 'box_marker' }),
  picture('rsl_img/sign.png', { x: 120, y: 18, width: 320, height: 60 }, '0,34,0,34'),
  text.title('', { var: 'fb_title_lab', x: 146, y: 18, width: 268, height: 54, size: 28 }),
  medalButton({ var: 'shop_btn', x: 14, y: 12 }, 'shop', say('商店', '商店', 'Shop')),
  medalButton({ var: 'chapter_reward_btn', x: 456, y: 12 }, 'rewards', say('章节', '章節', 'Goals')),
  medalButton({ var: 'daily_reward_btn', x: 552, y: 12 }, 'daily', say('每日', '每日', 'Daily')),
  mainButton({ var: 'challenge_btn', x: 213, y: BELOW + 4 }, say('挑战', '挑戰', 'Fight')),
  picture('rsl_img/money.png', { x: 456, y: BELOW + 24, width: 176, height: 36 }, '0,18,0,18'),
  text.onDark('', { var: 'pass_count_lab', x: 466, y: BELOW + 24, width: 142, height: 34, size: 21 }),
  addButton({ var: 'buy_pass_count_btn', x: 612, y: BELOW + 23 }),
)

/**
 * Uses the same corner as the mine page. The count's ground is anchored at its middle and its
 * label starts 124, half its width, before the same line, so both stay centred.
 */
const draw = node(
  { var: 'box_draw', x: 10, y: 72, visible: false },
  picture('res/icon/gemstone/draw.png'),
  node({ var: 'box_gold', x: 456, y: 44 }),
  picture(
    'rsl_img/dark.png',
    { var: 'img_left_count_bg', x: CAVE.width / 2, y: 112, height: 46, anchorX: 0.5 },
    '14,14,14,14',
  ),
  text.onDark('', {
    var: 'lab_left_count',
    x: CAVE.width / 2 - 124,
    y: 112,
    width: 248,
    height: 44,
    size: 26,
    color: '#FFE06A',
  }),
  text.free('', { var: 'lab_limit', y: 622, width: CAVE.width, height: 36, size: 22 }),
  node({ var: 'box_draw_1', x: 60, y: BELOW - 14, width: 228, height: 36 }),
  button({ var: 'btn_draw_1', x: 60, y: BELOW + 24 }, { color: 'green' }),
  node({ var: 'box_draw_10', x: 366, y: BELOW - 14, width: 228, height: 36 }),
  mainButton({ var: 'btn_draw_10', x: 366, y: BELOW + 24 }),
)

/** The mine's path of ten stops, or the cart that gems are drawn from. */
export default node(
  { width: 674, height: 874 },
  mine,
  draw,
  node({ var: 'box_glints', x: 337, y: 72 + CAVE.height / 2 }),
  ...[1, 2].map(tab =>
    switchButton(
      { var: `btn_tab_${tab}`, x: 111 + (TAB + 12) * (tab - 1), y: 8, width: TAB },
      redDot(TAB, { var: `btn_tab_tip_${tab}` }),
    ),
  ),
)
