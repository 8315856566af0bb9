/*
 * Draws the army's board, popup, small icons and banners, and exports them as one map from file
 * name to drawing. Parts are painted in the order in which they are passed, so a later part covers
 * an earlier one.
 */
import {
  box,
  carved,
  dot,
  drawing,
  fitted,
  fluent,
  gradient,
  ink,
  line,
  medal,
  mix,
  path,
  soft,
  wood,
} from '../../kit/draw'
import type { Pictures } from '../../kit/recipe'

const SHEET = gradient(['#fffaec', '#f6e2b9'])

/**
 * The position of a row, counted from zero, becomes the number in its file name: fire is banner_0
 * and eagle is banner_5. A new row belongs at the end, or the rows after it change their names.
 */
const BANNERS = [
  ['#d9402f', 'fire'],
  ['#2f88dd', 'wolf'],
  ['#5548c8', 'owl'],
  ['#3fae6a', 'bear'],
  ['#f09a1c', 'mammoth'],
  ['#c9327f', 'eagle'],
] as const

/**
 * The bar comes after the cloth and its trim because it has to cover the cloth's upper edge, from
 * y 8 to 13.
 */
const banner = (color: string, sign: string) =>
  drawing(
    84,
    108,
    path(
      'M10,8 H74 V104 L42,88 L10,104Z',
      gradient([mix(color, '#ffffff', 0.2), mix(color, '#200800', 0.2)]),
      soft(2, { light: 0.4 }),
    ),
    line('M16,14 V94 L42,81 L68,94 V14', '#ffdb66', 2),
    box(2, 2, 80, 11, 5, gradient([...wood]), soft(1.2)),
    fitted(fluent(sign), 52, 42, 46),
  )

/** Planks that carry the army's facts, and a sheet for its notice. */
const board = drawing(
  726,
  192,
  box(0, 0, 726, 190, 28, ink),
  box(3, 3, 720, 182, 25, gradient([...wood]), soft(3, { light: 0.4 })),
  box(28, 100, 670, 68, 16, SHEET, carved(2)),
  ...[20, 706].flatMap(x => [24, 166].map(y => dot(x, y, 5, '#ffdb66', soft(1)))),
)

const pictures: Pictures = {
  'army/board.png': board,
  'army/popup.png': drawing(
    80,
    80,
    box(0, 0, 80, 80, 22, ink),
    box(2, 2, 76, 74, 20, '#b56f38'),
    box(7, 7, 66, 64, 15, '#fdf1d6'),
  ),
  'army/settings.png': drawing(80, 80, fitted(medal(78), 78, 40, 40), fitted(fluent('gear'), 48, 40, 38)),
  'army/pencil.png': fluent('pencil', { size: 40 }),
  'army/horn.png': fluent('postal-horn', { size: 46 }),
  ...Object.fromEntries(BANNERS.map(([color, sign], index) => [`army/banner_${index}.png`, banner(color, sign)])),
}
export default pictures
