import { ground, node, picture, text } from '../../kit/scene'

/** A dark tip; code gives it the height of its texts. */
export default node(
  { width: 320, height: 120 },
  ground('rsl_img/jiugong25.png', '12,12,12,12'),
  text.onDark('', { var: 'name_label', x: 16, y: 12, width: 288, height: 32, wrap: true }),
  node(
    { var: 'box_desc', x: 16, y: 50, width: 288 },
    picture('rsl_img/fenge3.png', { width: 288 }, '0,1,0,1'),
    text.onDark('', { var: 'desc_label', y: 12, width: 288, align: 'left', wrap: true }),
  ),
)
