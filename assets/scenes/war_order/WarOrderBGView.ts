/*
 * Lays out a poster window with tips, a time, help and unlock buttons, and a card for the level.
 * The card joins a progress bar, the experience text lying on it, the level badge and a button to
 * buy levels.
 */
import {
  bar,
  button,
  card,
  headedPosterWindow,
  helpButton,
  node,
  picture,
  posterTime,
  posterWords,
  text,
} from '../../kit/scene'

/**
 * Spread into both the bar and the text over it, so the two move together.
 */
const BAR = { x: 104, y: 27, width: 346 }

/**
 * The effect box stands halfway along the bar, at x = 104 + 346 / 2 = 277, and takes no touches,
 * so it can't block what lies under it.
 */
const level = card(
  { x: 8, y: 218, width: 658, height: 76 },
  bar({ var: 'progress', ...BAR }, { color: 'green' }),
  { type: 'richText', var: 'rlb_exp', ...BAR, height: 23, align: 'center', valign: 'middle' },
  picture('warorder/level.png', { x: 12, y: -4 }),
  text.onWood('', { var: 'lb_level_word', x: 12, y: 10, width: 84, height: 22, size: 16, strokeColor: '#1f2a78' }),
  text.onWood('', { var: 'lb_level', x: 12, y: 28, width: 84, height: 36, size: 30, strokeColor: '#1f2a78' }),
  button({ var: 'btn_buy_level', x: 462, y: 8, width: 186 }, { color: 'green', size: 'medium' }),
  node({ var: 'fx_wid', x: BAR.x + BAR.width / 2, y: BAR.y + 12, touch: 'none' }),
)

export default headedPosterWindow('res/icon/warorder/title.png', [
  picture('res/icon/warorder/bg.png'),
  posterWords({ var: 'lb_tips', y: 102, width: 390, size: 20, leading: 2 }),
  posterTime('lb_time', 270, { y: 158 }),
  helpButton({ var: 'btn_question', x: 356, y: 30 }),
  button({ var: 'btn_unlock', x: 480, y: 140, width: 180 }, { size: 'medium' }),
  level,
])
