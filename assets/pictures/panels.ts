import { box, button, dot, drawing, fitted, flourish, fluent, gradient, line, place, plaque, tab } from '../kit/draw'
import type { Pictures } from '../kit/recipe'

/** Grounds and marks that a few screens share. */
const band = (w: number, h: number) => {
  const dark = gradient(
    [
      [0, '#2e1a0c00'],
      [0.16, '#2e1a0cd0'],
      [0.84, '#2e1a0cd0'],
      [1, '#2e1a0c00'],
    ],
    [0, 0, 1, 0],
  )
  return drawing(
    w,
    h,
    box(0, 8, w, h - 16, 0, dark),
    place(flourish(w, 16, '#ffd766')),
    place(flourish(w, 16, '#ffd766'), 0, h - 16),
  )
}

const pictures: Pictures = {
  /** Behind gained things, across the screen. */
  'res/icon/get_item_bg/item_list_bg.png': band(750, 290),
  /** "Wear nothing": the first choice among looks. */
  'equip_change/equip_change_default.png': drawing(
    86,
    86,
    dot(43, 43, 30, 'none', 'stroke="#8a6238" stroke-width="7"'),
    line('M23,63 L63,23', '#8a6238', 7),
  ),
  'equip_change/equip_change_shop.png': fluent('shopping-bags'),
  'shop/bg1.png': drawing(
    204,
    280,
    box(0, 4, 204, 276, 20, '#b9884a'),
    box(0, 0, 204, 276, 20, '#e2b877'),
    box(3, 3, 198, 270, 17, gradient(['#fffdf5', '#fdeccb'])),
    box(3, 196, 198, 77, 17, '#f3d9a6'),
    box(3, 196, 198, 30, 0, '#f3d9a6'),
  ),
  'shop/add_bg.png': drawing(84, 37, place(plaque(84, 34, ['#f9786a', '#cf3226'], 12))),
  'shop/double.png': drawing(84, 37, place(plaque(84, 34, ['#ffb84a', '#e0761a'], 12))),
  'shop/title1.png': drawing(90, 90, fitted(fluent('shopping-bags'), 86, 45, 45)),
  'shop/tab_btn1.png': tab(true),
  'shop/tab_btn2.png': tab(false),
  'army/kuang1.png': button('gray', 160, 62),
}
export default pictures
