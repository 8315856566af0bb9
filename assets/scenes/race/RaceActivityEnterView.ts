/*
 * Lays out the page from which a player enters the race: a backdrop with three racers, two lines
 * of words in a well, and the main button between two medal buttons. The words that change start
 * empty and are reached by their `var` names.
 */
import { type Scene, say } from '../../kit/recipe'
import { mainButton, medal, node, picture, pill, type Text, text, well } from '../../kit/scene'

/** Two lines of small letters have room. */
const LINES = { x: 16, width: 626, height: 38, wrap: true }

/**
 * Fixes the row and size of both side buttons, so they differ in `x`, icon and words. The two `x`
 * values mirror each other: 36 + 106 leaves 532 of 674, which is where the second one starts.
 */
const medalButton = (name: string, x: number, icon: string, words: Text): Scene => ({
  type: 'button',
  var: name,
  x,
  y: 546,
  width: 106,
  height: 114,
  children: [medal({ scaleX: 1.2, scaleY: 1.2 }, icon, words)],
})

const racer = (x: number, y: number) => node({ x, y, scaleX: 1.25, scaleY: 1.25 })

/**
 * Later children are drawn over earlier ones, so the ticket pill stays in front of the racers.
 * `lbl_time` hangs to the bottom of its box and `lbl_enter_tips` to the top of the next, which
 * keeps them together even when one takes a single line.
 */
export default node(
  { width: 674, height: 690 },
  picture('res/icon/raceactivity/bg3.png', { var: 'img_bg', x: 8 }),
  pill(
    { x: 44, y: 20, width: 586, height: 52 },
    text.onDark('', { var: 'lbl_desc', x: 16, width: 554, height: 50, size: 26, wrap: true }),
  ),
  node({ var: 'box_racers' }, racer(140, 304), racer(330, 380), racer(530, 310)),
  well(
    { x: 8, y: 412, width: 658, height: 92 },
    text.body('', { var: 'lbl_time', y: 4.5, ...LINES, valign: 'bottom' }),
    text.note('', { var: 'lbl_enter_tips', y: 50, ...LINES, valign: 'top' }),
  ),
  text.enough('', { var: 'lbl_count_down', x: 150, y: 516, width: 374, height: 38, size: 26, wrap: true }),
  mainButton({ var: 'btn_enter', x: 207, y: 560, width: 260 }),
  text.note('', { var: 'lbl_join_count', x: 170, y: 642, width: 334, height: 38, wrap: true }),
  medalButton('btn_daily_reward', 36, 'raceactivity/icon_daily_reward.png', say('每日', '每日', 'Daily')),
  medalButton('btn_shop', 532, 'equip_change/equip_change_shop.png', say('商店', '商店', 'Shop')),
  pill(
    { var: 'box_tickets', x: 28, y: 340, width: 130, height: 44 },
    picture('', { var: 'img_ticket', x: 6, y: 0, width: 44, height: 44 }),
    text.onDark('', { var: 'lbl_tickets', x: 48, width: 72, height: 42 }),
  ),
)
