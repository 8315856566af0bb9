import type { Scene } from '../../kit/recipe'
import { dialogGround, dialogHead, mainButton, node, picture, text, tickBox, well } from '../../kit/scene'

const width = 620

/** Opens the list of choices. */
const choice = (name: string, label: string, arrow: string, x: number, y: number, wide = 236): Scene => ({
  type: 'button',
  var: name,
  skin: 'rsl_img/input.png',
  slice: '20,20,20,20',
  x,
  y,
  width: wide,
  height: 48,
  children: [
    text.body('', { var: label, x: 14, width: wide - 56, height: 46 }),
    picture('rsl_img/arrow_up.png', { var: arrow, x: wide - 26, y: 24, anchorX: 0.5, anchorY: 0.5 }),
  ],
})

const caption = (name: string, y: number) =>
  text.body('', { var: name, x: 22, y, width: 270, height: 48, align: 'left' })

/** A tick with its words; the whole line takes the tap. */
const tickLine = (target: string, tick: string, label: string, y: number): Scene =>
  node(
    { var: target, x: 16, y, width: 520, height: 48, touch: 'solid' },
    tickBox({ var: tick, y: 4, touch: 'none' }, { name: 'img_check' }),
    text.body('', { var: label, x: 50, width: 470, height: 48, align: 'left' }),
  )

/** Code moves the lower areas and the frame's end by the size of the page. */
export default node(
  { width, height: 556 },
  dialogGround({ var: 'img_full_bg' }),
  well(
    { var: 'box_area_t', x: 30, y: 98, width: 560, height: 190 },
    caption('lbl_quality_desc', 14),
    choice('btn_quality_selector', 'equip_quality_desc_label', 'arrow_1_img', 304, 14),
    caption('lbl_baseattr_desc', 71),
    choice('btn_baseattr_selector', 'baseattr_desc_label', 'baseattr_arrow_img', 304, 71),
    caption('lbl_handel_desc', 128),
    {
      type: 'button',
      var: 'btn_handle',
      skin: 'rsl_img/plate.png',
      slice: '20,22,24,22',
      x: 304,
      y: 128,
      width: 120,
      height: 50,
      touch: 'none',
    },
  ),
  well(
    { var: 'box_area_m', x: 30, y: 300, width: 560, height: 390 },
    tickLine('img_selector_0', 'check_selector_0', 'lbl_condition_desc_0', 8),
    choice('cd_0_0_btn', 'cd_desc_0_0_label', 'cd_arrow_0_0_img', 20, 58, 254),
    choice('cd_0_1_btn', 'cd_desc_0_1_label', 'cd_arrow_0_1_img', 286, 58, 254),
    tickLine('img_selector_1', 'check_selector_1', 'lbl_condition_desc_1', 112),
    choice('cd_1_0_btn', 'cd_desc_1_0_label', 'cd_arrow_1_0_img', 20, 162, 254),
    choice('cd_1_1_btn', 'cd_desc_1_1_label', 'cd_arrow_1_1_img', 286, 162, 254),
    text.note('', { var: 'lbl_condition_desc_3', x: 22, y: 214, width: 516, height: 36, align: 'left', size: 20 }),
    picture('rsl_img/fenge3.png', { x: 20, y: 256, width: 520 }, '0,1,0,1'),
    tickLine('img_selector_2', 'check_selector_2', 'lbl_condition_desc_2', 266),
    caption('lbl_condition_desc_4', 326),
    choice('op_sel_btn', 'op_desc_label', 'op_arrow_img', 304, 326),
  ),
  node(
    { var: 'box_area_u', x: 30, y: 300, width: 560, height: 226 },
    tickLine('btn_stop_when_coupon_max', 'check_stop_when_coupon_max', 'lbl_stop_at_coupon_max_desc', 0),
    mainButton({ var: 'btn_start', x: 166, y: 60 }),
    {
      type: 'button',
      var: 'img_full_page',
      x: 146,
      y: 148,
      width: 220,
      height: 56,
      children: [
        text.note('', { var: 'lbl_full_page', width: 180, height: 56, align: 'right' }),
        picture('rsl_img/arrow_up.png', {
          var: 'img_arrow_full_page',
          x: 200,
          y: 29,
          scaleX: 0.8,
          scaleY: 0.8,
          anchorX: 0.5,
          anchorY: 0.5,
        }),
      ],
    },
  ),
  ...dialogHead(width),
  node(
    { var: 'box_list', visible: false, depth: 2000 },
    node({ var: 'btn_close_list', x: -1500, y: -1500, width: 3600, height: 3600, touch: 'solid' }),
    picture('rsl_img/jiugong25.png', { var: 'img_list_bg' }, '12,12,12,12'),
    {
      type: 'list',
      var: 'list_items',
      columns: 1,
      cell: node({ width: 236, height: 46 }, text.onDark('', { var: 'label', width: 236, height: 46 })),
    },
  ),
)
