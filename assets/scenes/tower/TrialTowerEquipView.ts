import { inks } from '../../../src/declarations/presentation'
import type { Scene } from '../../kit/recipe'
import { button, card, mainButton, node, picture, sign, text, tickBox, well } from '../../kit/scene'
import { SLOTS } from '../../tower/layout'

const WIDTH = 595
const CELL = { width: 98, height: 100 }

const piece = (...marks: Scene[]): Scene => ({
  type: 'button',
  var: 'btn_rect',
  ...CELL,
  children: [
    picture('', { var: 'img_icon', x: 9, y: 6, width: 80, height: 80 }),
    {
      ...picture('rsl_img/level.png', { var: 'img_level_bg', x: 33, y: 70, width: 58, height: 24 }, '0,12,0,12'),
      children: [text.count('', { var: 'lbl_level', width: 58, height: 23, size: 17 })],
    },
    picture('rsl_img/select_frame.png', { var: 'img_select', x: -6, y: -6 }),
    ...marks,
  ],
})

const slot = node(
  CELL,
  node(
    { var: 'img_none' },
    picture('rsl_frame/quality_bg.png'),
    text.note('', { var: 'lbl_none', width: 98, height: 98 }),
  ),
  piece(picture('rsl_img/lock.png', { var: 'img_locked_or_add', centerX: 0, centerY: 0 })),
)

const offer = node(
  CELL,
  piece(
    picture('rsl_img/arrow1-2.png', { var: 'img_up', x: 68, y: 2 }),
    picture('rsl_img/gou1.png', { var: 'img_correct', x: 58, y: -2 }),
  ),
)

const heading = (name: string, y: number) => [
  sign('', { x: (WIDTH - 212) / 2, y }),
  text.title('', { var: name, y, width: WIDTH, height: 48, size: 26 }),
]

export default node(
  { width: WIDTH, height: 910 },
  well({ y: 44, width: WIDTH, height: 300 }),
  ...heading('lbl_my_spoils', 20),
  node({ var: 'box_coin', x: WIDTH - 132, y: 0 }),
  {
    type: 'list',
    var: 'my_spoils_list',
    x: SLOTS.x,
    y: SLOTS.y,
    width: SLOTS.columns * SLOTS.stepX,
    height: 2 * SLOTS.stepY,
    columns: SLOTS.columns,
    spaceX: SLOTS.stepX - CELL.width,
    spaceY: SLOTS.stepY - CELL.height,
    cell: slot,
  },
  node(
    { var: 'img_max_tips', y: 350 },
    text.short('', { var: 'lbl_max_tips', width: WIDTH, height: 32, size: 20, color: inks.bad }),
  ),

  well({ y: 412, width: WIDTH, height: 350 }),
  ...heading('lbl_layer_equip', 388),
  text.onWell('', { var: 'lbl_cur_layer', y: 444, width: WIDTH, height: 36, size: 24 }),
  {
    type: 'list',
    var: 'layer_spoils_list',
    x: 128,
    y: 492,
    width: 360,
    height: 100,
    columns: 3,
    spaceX: 22,
    cell: offer,
  },
  text.onWell('', { var: 'lbl_select_tips', y: 650, width: WIDTH, height: 44, size: 24 }),
  card(
    { var: 'img_cur_desc', x: 28, y: 622, width: WIDTH - 56, height: 116 },
    picture('trial_tower/pointer.png', { var: 'img_desc_arrow', y: -16 }),
    text.name('', { var: 'lbl_equip_name', y: 14, width: WIDTH - 56, height: 38 }),
    text.enough('', { var: 'lbl_equip_desc', x: 12, y: 54, width: WIDTH - 80, height: 46, size: 22, wrap: true }),
  ),

  node(
    { var: 'box_entrust', x: 128, y: 772 },
    tickBox({ var: 'btn_giveup', hitRect: [-10, -8, 370, 56] }, { var: 'img_gou', visible: false }),
    text.note('', { var: 'lbl_giveup', x: 48, height: 40, touch: 'none' }),
  ),
  button({ var: 'btn_cancel', x: 44, y: 826 }, { color: 'blue' }),
  mainButton({ var: 'btn_correct', x: 323, y: 826 }),
  mainButton({ var: 'btn_continue', centerX: 0, y: 826 }),
)
