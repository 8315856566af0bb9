/*
 * Lays out a poster window with a badge, a level text and a time. The effect box stands at x 58,
 * the middle of the badge (20 + 76 / 2), and takes no touches.
 */
import { headedPosterWindow, node, picture, posterTime, text } from '../../kit/scene'
import { WEEK_BADGE } from '../../weekly/weeks'

export default headedPosterWindow('res/icon/activity_week/title4.png', [
  picture('res/icon/activity_week/bg4.png', { var: 'bottom_bg' }),
  picture(`res/icon/item/${WEEK_BADGE}.png`, { x: 20, y: 114, width: 76, height: 76 }),
  text.onWood('', { var: 'lbl_cur_level', x: 98, y: 124, width: 280, height: 56, size: 32, align: 'left' }),
  node({ var: 'box_effect', x: 58, y: 156, depth: 1, touch: 'none' }),
  posterTime('lbl_activity_time'),
])
