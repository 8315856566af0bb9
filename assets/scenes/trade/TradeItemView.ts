/*
 * Lays out a purchase panel with a quantity row between the item and the price: minus, a number
 * field, plus and MAX.
 */
import { button, node, picture } from '../../kit/scene'
import { boughtItem, priceAndBuy } from '../../kit/scene/buying'

const INK = '#745246'

/**
 * The field takes at most 4 characters, so 9999 is the largest number that can be typed. Its hit
 * area starts 8 to the left of it, at 76 - 8 = 68, and is 144 wide, so the whole frame picture
 * behind it answers to taps.
 */
export default node(
  { width: 515, height: 413 },
  boughtItem(515, 160, true),
  node(
    { y: 190, width: 410, height: 56, centerX: 0 },
    { type: 'button', var: 'btn_sub', skin: 'rsl_img/btn-minus.png' },
    picture('rsl_img/input.png', { x: 68, width: 144, height: 56 }, '20,20,20,20'),
    {
      type: 'input',
      var: 'lbl_cur_num',
      x: 76,
      width: 128,
      height: 56,
      hitRect: [-8, 0, 144, 56],
      align: 'center',
      valign: 'middle',
      size: 28,
      color: INK,
      promptColor: INK,
      maxChars: 4,
    },
    { type: 'button', var: 'btn_add', skin: 'rsl_img/btn-plus.png', x: 224 },
    button({ var: 'btn_max', x: 294, y: -2, width: 116 }, { color: 'green', size: 'medium', label: 'MAX' }),
  ),
  ...priceAndBuy(),
)
