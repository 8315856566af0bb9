/*
 * Puts a picture with one button on it in a dialog, along with the shared `tapOutside` part.
 */
import { tapOutside } from '../../kit/cross'
import { node, picture } from '../../kit/scene'

export default node(
  { width: 560, height: 520 },
  picture('res/icon/recharge_guide/bg.png'),
  { type: 'button', var: 'btn_copy', skin: 'res/icon/recharge_guide/btn.png', x: 166, y: 398 },
  tapOutside,
)
