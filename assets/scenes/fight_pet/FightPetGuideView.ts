/*
 * Builds a guide of two pages in one window, with a numbered button for each page and an arrow on
 * each side.
 */
import { GUIDE } from '../../kit/pets'
import type { Scene } from '../../kit/recipe'
import { closeButton, node, picture, tapArea, text, well, windowGround } from '../../kit/scene'

/**
 * Both pages lie in the same place, so code shows one at a time. Numbers start at 1 and pick the
 * picture as well as the var names.
 */
const page = (number: number, ...children: Scene[]): Scene =>
  node(
    { var: `page_${number}`, x: 65, y: 284 },
    picture(`res/icon/fight_pet/guide_bg_${number}.png`),
    ...children,
    well(
      { y: 420, width: GUIDE.width, height: 300 },
      { type: 'richText', var: `html_desc_${number}`, x: 22, y: 22, width: GUIDE.width - 44, height: 256, leading: 9 },
    ),
  )

const turn = (number: number, x: number): Scene => ({
  type: 'button',
  var: `btn_page_${number}`,
  skin: 'fight_pet/page_2.png',
  x,
  y: 1022,
  ...tapArea(44, 44),
  children: [text.onWood(String(number), { width: 44, height: 42, size: 22 })],
})

/**
 * Anchored at its middle, so a scaleX of -1 turns the arrow round without moving it.
 */
const arrow = (number: number, x: number, scaleX: number) =>
  picture('rsl_img/arrow3.png', { var: `page_arrow_${number}`, x, y: 1020, anchorX: 0.5, scaleX, ...tapArea(48, 48) })

/**
 * The arrows stand at 260 and 490, each 115 from the screen's center of 375, with the page buttons
 * between them. Only the first page has a place for an effect.
 */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  windowGround({ x: 12, y: 164, width: 726, height: 956 }),
  text.name('', { var: 'lab_title', x: 110, y: 206, width: 530, height: 64, size: 49, color: '#8E7065' }),
  closeButton({ var: 'btn_close', x: 670, y: 126 }),
  page(1, node({ var: 'effect_wid', x: GUIDE.width / 2, y: 280 })),
  page(2),
  arrow(1, 260, -1),
  turn(1, 318),
  turn(2, 388),
  arrow(2, 490, 1),
)
