import { closeHint, dialogCloseButton, dialogGround, dialogTitle, node, picture, well } from '../../kit/scene'

export default node(
  { width: 560, height: 860 },
  dialogGround(),
  well({ x: 30, y: 98, width: 500, height: 722 }),
  { type: 'panel', var: 'panel', x: 68, y: 116, width: 424, height: 660, direction: 'y' },
  picture('rsl_img/arrow_down.png', { var: 'arrow', centerX: 0, y: 782, touch: 'none' }),
  ...dialogTitle('', { var: 'lb_title' }, { var: 'title_bg' }),
  dialogCloseButton({ var: 'btn_close', right: -11, top: -9 }),
  closeHint('lb_tips', { bottom: -62 }),
)
