import { dialogCloseButton, ground, label, node, picture, text, well } from '../../kit/scene'

export default node(
  { width: 560, height: 860 },
  { ...ground('common_bg2/bg.png', '178,128,193,127'), touch: 'solid' },
  well({ x: 30, y: 98, width: 500, height: 722 }),
  { type: 'panel', var: 'panel', x: 68, y: 116, width: 424, height: 660, direction: 'y' },
  picture('rsl_img/arrow_down.png', { var: 'arrow', centerX: 0, y: 782, touch: 'none' }),
  picture('common_bg2/title_bg.png', { y: 26, centerX: 0 }),
  text.title('', { var: 'lb_title', y: 26, width: 200, height: 58, centerX: 0 }),
  dialogCloseButton({ var: 'btn_close', right: -11, top: -9 }),
  picture('rsl_img/hint.png', { width: 428, height: 44, centerX: 0, bottom: -62 }, '0,70,0,70'),
  label('onDark', '', { var: 'lb_tips', width: 560, height: 44, bottom: -62 }),
)
