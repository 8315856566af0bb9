/*
 * Lays out a panel for buying levels: a target line, a grid of rewards, a quantity row, the cost
 * and two buttons. Parts below the grid are placed from the bottom edge, so they keep their
 * distance from it if the height changes.
 */
import { cellGrid, mainButton, node, otherButton, picture, text, well } from '../../kit/scene'

/**
 * Shared by the frame picture and the input, which therefore cover each other exactly.
 */
const COUNT = { x: 254, bottom: 184, width: 108, height: 44 }

/**
 * Five cells 98 wide, set 114 apart, need 4 * 114 + 98 = 554, the exact width of the grid. The
 * input takes digits only, at most 3, so 999 is the largest entry; 0 and an empty field remain
 * possible.
 */
export default node(
  { width: 616, height: 660 },
  text.name('', { var: 'lb_target', y: 8, width: 616, height: 44 }),
  well(
    { x: 12, top: 60, bottom: 284, width: 592 },
    cellGrid(
      { var: 'reward_list', x: 19, top: 16, bottom: 16, width: 554 },
      5,
      node({ width: 98, height: 100 }),
      [114, 114],
    ),
  ),
  text.note('', { var: 'lb_buy_level', bottom: 240, width: 616, height: 32 }),
  { type: 'button', var: 'btn_sub', skin: 'rsl_img/btn-minus.png', x: 192, bottom: 178 },
  picture('rsl_img/input.png', COUNT, '20,20,20,20'),
  {
    type: 'input',
    var: 'input_level',
    ...COUNT,
    align: 'center',
    valign: 'middle',
    size: 26,
    color: '#745246',
    maxChars: 3,
    allow: '0-9',
  },
  { type: 'button', var: 'btn_add', skin: 'rsl_img/btn-plus.png', x: 366, bottom: 178 },
  node({ var: 'box_cost', x: 332, bottom: 102, width: 228, height: 40 }),
  otherButton({ var: 'btn_cancel', x: 56, bottom: 16 }),
  mainButton({ var: 'btn_ok', x: 332, bottom: 16 }),
)
