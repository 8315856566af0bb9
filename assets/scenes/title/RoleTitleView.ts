import { attrList, card, mainButton, node, picture, text, well } from '../../kit/scene'
import { badge, GALLERY } from '../../titles/parts'

const entry = node(
  { width: 308, height: 70 },
  text.name('', { name: 'lbl_get', x: 10, y: 14, width: 288, height: 50, size: 24, align: 'left' }),
  card(
    { name: 'select_btn', x: 4, y: 3, width: 300, height: 60 },
    badge({ name: 'box_title', x: 150, y: 31 }, 1.25),
    picture('rsl_img/lock.png', { name: 'img_unlock', x: 14, y: 14, width: 32, height: 32 }),
    picture('rsl_img/gou1.png', { name: 'img_is_put_on', x: 12, y: 10 }),
    picture('rsl_img/select_frame.png', { name: 'img_select', x: -4, y: -3, width: 308, height: 70 }, '30,30,30,30'),
  ),
)

/** The worn title, all titles at the left, the chosen one at the right, and what the owned ones give. */
export default node(
  { width: 674, height: 870 },
  node(
    { x: 10, ...GALLERY },
    picture('res/icon/role_title/gallery.png', GALLERY),
    badge({ var: 'box_title', x: 332, y: 62 }, 1.7),
    text.onWood('', { var: 'lbl_none_title', ...GALLERY, size: 28 }),
  ),
  well(
    { x: 10, y: 140, width: 328, height: 536 },
    { type: 'list', var: 'list_left_title', x: 10, y: 8, width: 308, height: 520, direction: 'y', cell: entry },
  ),
  card(
    { x: 350, y: 140, width: 314, height: 532 },
    picture('res/icon/role_title/light.png', { x: 7, y: 14, width: 300, height: 120 }),
    badge({ var: 'box_chosen', x: 157, y: 74 }, 1.5),
    text.name('', { var: 'lbl_attr_add', y: 136, width: 314, height: 44 }),
    picture('rsl_img/fenge3.png', { x: 24, y: 184, width: 266 }),
    attrList({ var: 'box_right_attrs', x: 32, y: 196, width: 250 }, 1, 4),
    text.note('', { var: 'lbl_none_right', y: 196, width: 314, height: 144 }),
    picture('rsl_img/fenge3.png', { x: 24, y: 370, width: 266 }),
    text.body('', { var: 'lbl_get_desc', x: 24, y: 380, width: 266, height: 140, wrap: true }),
    {
      ...mainButton({ var: 'btn_put_on', x: 43, y: 412 }),
      children: [text.onWood('', { var: 'lbl_put_on', width: 228, height: 70, size: 32 })],
    },
  ),
  card(
    { x: 10, y: 688, width: 654, height: 172 },
    text.name('', { var: 'lbl_total_add', y: 8, width: 654, height: 44 }),
    attrList({ var: 'list_down_attr', x: 24, y: 56, width: 606 }, 3, 3),
    text.note('', { var: 'lbl_none', y: 56, width: 654, height: 96 }),
  ),
)
