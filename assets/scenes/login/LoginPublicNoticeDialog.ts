/*
 * Lays out a notice dialog: a line of text, a scrolling panel in a well, a tick box for not
 * showing it again today, and a closing hint beneath the frame.
 */
import { say } from '../../kit/recipe'
import { closeHint, dialog, picture, text, tickBox, well } from '../../kit/scene'

/**
 * Well and panel are held by top and bottom, so they stretch with the dialog, and the arrow keeps
 * to the strip of 40 between their lower edges. The tick box's hit area is 260 wide so that a tap
 * on the words beside it counts as well.
 */
export default dialog(
  { width: 560, height: 860 },
  { names: ['lb_title', 'btn_close'] },
  text.body('', { var: 'lb_notice', x: 46, y: 98, width: 468, height: 36, align: 'left' }),
  well({ x: 30, top: 142, width: 500, bottom: 122 }),
  { type: 'panel', var: 'panel', x: 68, top: 158, width: 424, bottom: 162, direction: 'y' },
  picture('rsl_img/arrow_down.png', { var: 'arrow', centerX: 0, bottom: 127, touch: 'none' }),
  {
    type: 'hbox',
    centerX: 0,
    bottom: 61,
    height: 41,
    space: 12,
    align: 'middle',
    children: [
      tickBox({ var: 'btn_check', hitRect: [-10, -10, 260, 58] }, { var: 'sp_check' }),
      text.note(say('今日不再提示', '今日不再提示', 'Not again today')),
    ],
  },
  closeHint('lb_tips', { bottom: -62 }),
)
