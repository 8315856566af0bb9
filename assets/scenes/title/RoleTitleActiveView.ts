import { bar, node, picture, text } from '../../kit/scene'
import { badge } from '../../titles/parts'

const row = node(
  { width: 616, height: 152 },
  picture('rsl_img/card.png', { y: 6, width: 616, height: 142 }, '20,20,24,20'),
  badge({ name: 'box_title', x: 150, y: 76 }, 1.35),
  text.body('', { name: 'lbl_desc', x: 286, y: 34, width: 310, height: 40, align: 'left' }),
  bar({ name: 'img_pro', x: 286, y: 88, width: 176 }),
  text.onBar('', { name: 'lbl_num', x: 286, y: 87, width: 176, height: 24, size: 20 }),
  node(
    { name: 'img_got', x: 472, y: 80 },
    picture('rsl_img/gou1.png'),
    text.enough('', { name: 'lbl_got', x: 42, width: 92, height: 40, size: 22, align: 'left' }),
  ),
)

/** The titles that collecting earns, each with how far the role is. */
export default node(
  { width: 616, height: 466 },
  { type: 'list', var: 'list_title', y: 6, width: 616, height: 456, direction: 'y', cell: row },
)
