import { card, node, picture } from '../../kit/scene'

export default node(
  { width: 560, height: 1000 },
  card({ y: 8, width: 560, height: 984 }),
  {
    type: 'panel',
    var: 'panel_desc',
    x: 28,
    y: 28,
    width: 504,
    height: 924,
    direction: 'y',
    children: [{ type: 'richText', var: 'rl_desc', width: 504, leading: 12, valign: 'top' }],
  },
  picture('rsl_img/arrow_down.png', { var: 'arrow', centerX: 0, y: 958, touch: 'none' }),
)
