/*
 * Lays out a dialog of four conditions, with a drop-down beside the first and a start button. The
 * drop-down starts hidden; its ground is anchored at the bottom, so it grows upwards from just
 * above the choice button.
 */
import type { Scene } from '../../kit/recipe'
import { dialog, mainButton, node, picture, text, tickBox, well } from '../../kit/scene'

/**
 * Width shared by the choice button, the list's ground and its rows, so they line up.
 */
const CHOICE = 190

/** The whole line takes the tap. */
const condition = (i: number): Scene =>
  node(
    { var: `check_cd_${i}`, x: 20, y: 14 + 64 * i, width: i ? 520 : 320, height: 60 },
    tickBox({ name: 'box', y: 10, touch: 'none' }, { name: 'img_check' }),
    text.body('', { var: `lbl_cd_${i}`, x: 52, width: i ? 468 : 268, height: 60, align: 'left', wrap: true }),
  )

/**
 * The first condition is narrower and ends at x 370, which leaves room for the button at 380. The
 * 4000-wide catcher lies behind the list to take taps elsewhere, and the depth lifts the whole
 * drop-down over its neighbours.
 */
export default dialog(
  { width: 620, height: 520 },
  {},
  well({ x: 30, y: 100, width: 560, height: 280 }, ...[0, 1, 2, 3].map(condition)),
  {
    type: 'button',
    var: 'cd_0_btn',
    skin: 'rsl_img/input.png',
    slice: '20,20,20,20',
    x: 380,
    y: 116,
    width: CHOICE,
    height: 56,
    children: [
      text.body('', { var: 'lbl_cd_0_desc', x: 12, width: CHOICE - 54, height: 54 }),
      picture('rsl_img/arrow_up.png', { var: 'img_cd_0_arrow', x: CHOICE - 26, y: 28, anchorX: 0.5, anchorY: 0.5 }),
    ],
  },
  mainButton({ var: 'btn_start', centerX: 0, y: 402 }),
  node(
    { var: 'box_list', x: 380, y: 112, visible: false, depth: 10 },
    node({ var: 'btn_close_list', x: -2000, y: -2000, width: 4000, height: 4000, touch: 'solid' }),
    picture('rsl_img/jiugong25.png', { var: 'img_list_bg', width: CHOICE, anchorY: 1 }, '12,12,12,12'),
    {
      type: 'list',
      var: 'list_items',
      columns: 1,
      cell: node({ width: CHOICE, height: 56 }, text.onDark('', { name: 'label', width: CHOICE, height: 56 })),
    },
  ),
)
