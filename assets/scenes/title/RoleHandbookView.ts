import { inks } from '../../../src/declarations/presentation'
import type { Scene } from '../../kit/recipe'
import { attrList, bar, card, mainButton, node, picture, smallButton, text, well } from '../../kit/scene'
import { captioned, darkPlate } from '../../kit/stable'
import { badge, HALL, TASK } from '../../titles/parts'

const task = (place: number): Scene =>
  card(
    { y: 133 * place, ...TASK },
    picture('rsl_frame/quality2.png', { x: 14, y: 12 }),
    picture('', { name: 'img_box', x: 24, y: 21, width: 78, height: 78 }),
    text.name('', { name: 'lbl_task_desc', x: 128, y: 10, width: 370, height: 38, align: 'left' }),
    text.enough('', { name: 'lbl_attr', x: 128, y: 46, width: 350, height: 30, size: 22, align: 'left' }),
    bar({ name: 'img_pro', x: 128, y: 84, width: 350 }),
    text.onBar('', { name: 'lbl_pro', x: 128, y: 83, width: 350, height: 24, size: 20 }),
    picture('role_title/mask.png', { name: 'img_zhezhao', ...TASK }, '20,20,20,20'),
    picture('', { name: 'img_status', x: 496, y: 12, width: 144, height: 100 }),
  )

const MIDDLE = { x: 10, y: 292, width: 654, height: 394 }

/** The tier's title in its hall, its three tasks or its reward, and what the finished tasks give. */
export default node(
  { width: 674, height: 870 },
  node(
    { x: 10, ...HALL },
    picture('res/icon/role_title/hall.png', HALL),
    badge({ var: 'box_cur_title', x: 332, y: 80 }, 1.7),
    text.onWood('', {
      var: 'lbl_all_finish',
      x: 100,
      y: 134,
      width: 454,
      height: 34,
      size: 21,
      color: inks.accentOnDark,
    }),
    darkPlate({ x: 16, y: 176, width: 622, height: 40 }),
    text.onDark('', { var: 'lbl_coin_add', x: 26, y: 176, width: 602, height: 40, size: 22 }),
  ),
  text.name('', { var: 'lbl_reward', x: 10, y: 240, width: 654, height: 44 }),
  node({ var: 'box_task', ...MIDDLE }, node({ var: 'list_task' }, ...[0, 1, 2].map(task))),
  well(
    { var: 'box_reward', ...MIDDLE },
    picture('res/icon/role_title/light.png', { x: 127, y: 4, width: 400, height: 140 }),
    badge({ var: 'box_reward_title', x: 332, y: 74 }, 1.4),
    node({ var: 'list_reward', x: 16, y: 150, width: 622, height: 100 }),
    node({ var: 'box_glow', x: 327, y: 321 }),
    {
      ...mainButton({ var: 'btn_get', x: 213, y: 284 }),
      children: [text.onWood('', { var: 'lbl_get', width: 228, height: 70, size: 32 })],
    },
  ),
  card(
    { x: 10, y: 700, width: 654, height: 160 },
    text.name('', { var: 'lbl_total_add', x: 24, y: 6, width: 480, height: 40, align: 'left' }),
    text.note('', { var: 'lbl_get_tips', x: 24, y: 42, width: 480, height: 28, size: 20, align: 'left' }),
    captioned(smallButton({ var: 'btn_jump', x: 514, y: 16 }, undefined, 'blue'), 'lbl_jump'),
    picture('rsl_img/fenge3.png', { x: 24, y: 74, width: 606 }),
    attrList({ var: 'box_down_attrs', x: 24, y: 82, width: 606 }, 3, 2),
  ),
  node({ var: 'box_burst', x: 337, y: 400 }),
)
