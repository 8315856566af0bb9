/*
 * Lays out a dialog with a vertical scrolling panel in a well, an arrow under it and a closing
 * hint beneath the frame.
 */
import { closeHint, dialog, picture, well } from '../../kit/scene'

/**
 * The panel ends at y 776 and the well at 820, which leaves the arrow its own strip at 782.
 */
export default dialog(
  { width: 560, height: 860 },
  { names: ['lb_title', 'btn_close'] },
  well({ x: 30, y: 98, width: 500, height: 722 }),
  { type: 'panel', var: 'panel', x: 68, y: 116, width: 424, height: 660, direction: 'y' },
  picture('rsl_img/arrow_down.png', { var: 'arrow', centerX: 0, y: 782, touch: 'none' }),
  closeHint('lb_tips', { bottom: -62 }),
)
