import { ground, node, picture, text } from '../../kit/scene'

/** A dark tip; code gives it the height of its text. */
export default node(
  { width: 320, height: 120 },
  ground('rsl_img/jiugong25.png', '12,12,12,12'),
  text.onDark('', { var: 'name_label', x: 16, y: 12, width: 288, height: 32 }),
  picture('rsl_img/fenge3.png', { x: 16, y: 50, width: 288 }, '0,1,0,1'),
  text.onDark('', { var: 'desc_label', x: 16, y: 62, width: 288, align: 'left', wrap: true }),
)
