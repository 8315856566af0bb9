import { cellGrid, mainButton, node, otherButton, picture, text, well } from '../../kit/scene'

const COUNT = { x: 254, y: 432, width: 108, height: 44 }

export default node(
  { width: 616, height: 660 },
  text.name('', { var: 'lb_target', y: 8, width: 616, height: 44 }),
  well(
    { x: 12, y: 60, width: 592, height: 316 },
    cellGrid(
      { var: 'reward_list', x: 19, y: 16, width: 554, height: 284 },
      5,
      node({ width: 98, height: 100 }),
      [114, 114],
    ),
  ),
  text.note('', { var: 'lb_buy_level', y: 388, width: 616, height: 32 }),
  { type: 'button', var: 'btn_sub', skin: 'rsl_img/btn-minus.png', x: 192, y: 426 },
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
  { type: 'button', var: 'btn_add', skin: 'rsl_img/btn-plus.png', x: 366, y: 426 },
  node({ var: 'box_cost', x: 332, y: 518, width: 228, height: 40 }),
  otherButton({ var: 'btn_cancel', x: 56, y: 566 }),
  mainButton({ var: 'btn_ok', x: 332, y: 566 }),
)
