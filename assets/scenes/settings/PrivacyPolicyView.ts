/*
 * Shows a long text in a scrolling panel on a card. The arrow at the foot takes no touches, so it
 * cannot get in the way of a drag.
 */
import { ground, node, picture } from '../../kit/scene'

export default node(
  { width: 560, height: 1000 },
  node({ top: 8, bottom: 4, width: 560 }, ground('rsl_img/card.png', '20,20,24,20')),
  {
    type: 'panel',
    var: 'panel_desc',
    x: 28,
    top: 28,
    bottom: 48,
    width: 504,
    direction: 'y',
    children: [{ type: 'richText', var: 'rl_desc', width: 504, leading: 12, valign: 'top' }],
  },
  picture('rsl_img/arrow_down.png', { var: 'arrow', centerX: 0, bottom: 14, touch: 'none' }),
)
