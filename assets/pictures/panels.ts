import { box, dot, drawing, flourish, fluent, gradient, line, place, tab } from '../kit/draw'
import type { Pictures } from '../kit/recipe'

/** Grounds and marks that a few screens share. */
const band = (w: number, h: number) => {
  const shade = (color: string) =>
    gradient(
      [
        [0, `${color}00`],
        [0.18, `${color}f0`],
        [0.82, `${color}f0`],
        [1, `${color}00`],
      ],
      [0, 0, 1, 0],
    )
  return drawing(
    w,
    h,
    box(0, 8, w, h - 16, 0, shade('#5a3318')),
    // Stays as it is where the band is stretched.
    box(0, 8, w, 12, 0, shade('#7a4a22')),
    box(0, h - 20, w, 12, 0, shade('#42230f')),
    place(flourish(w, 16, '#ffd766')),
    place(flourish(w, 16, '#ffd766'), 0, h - 16),
  )
}

const pictures: Pictures = {
  /** Behind gained things, across the screen. */
  'res/icon/get_item_bg/item_list_bg.png': band(750, 290),
  /** What lists show while they are empty. */
  'res/icon/empty/ranks.png': fluent('trophy', { size: 112 }),
  'res/icon/empty/rivals.png': fluent('crossed-swords', { size: 112 }),
  /** "Wear nothing": the first choice among looks. */
  'equip_change/equip_change_default.png': drawing(
    86,
    86,
    dot(43, 43, 30, 'none', 'stroke="#8a6238" stroke-width="7"'),
    line('M23,63 L63,23', '#8a6238', 7),
  ),
  'equip_change/equip_change_shop.png': fluent('shopping-bags'),
  'shop/tab_btn1.png': tab(true),
  'shop/tab_btn2.png': tab(false),
}
export default pictures
