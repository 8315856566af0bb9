/*
 * Lays out the codex window: one treasure book fixed at the top, a scrolling list of further books
 * and a button for attributes. Both kinds of book come from the same builder, so they look alike
 * and differ in size and cover.
 */
import { TREASURES } from '../../hunting/lodge/codex'
import { bar, closeButton, node, otherButton, type Place, picture, text, windowFrame } from '../../kit/scene'

/**
 * The height is required because the parts are centred on it. Without a skin the cover stays empty
 * for code to fill, as in the list, where five cells of 144 fill the 720 in view.
 */
const book = (place: Place & { height: number }, skin = '') =>
  node(
    { width: 630, ...place },
    picture(skin, { name: 'cover' }),
    text.onWood('', { name: 'name', x: 28, centerY: -20, width: 290, height: 46, size: 32, align: 'left' }),
    bar({ name: 'bar', x: 28, centerY: 26, width: 220 }),
    text.onBar('', { name: 'count', x: 28, centerY: 25, width: 220, height: 23 }),
  )

export default node(
  { width: 750, height: 1334, touch: 'through' },
  windowFrame({ x: 12, y: 140, height: 1090 }),
  picture('res/icon/title_font/hunt_codex.png', { x: 245, y: 94 }),
  book({ var: 'box_treasure', x: 60, y: 200, height: 160 }, `res/icon/lodge/book${TREASURES}.png`),
  {
    type: 'list',
    var: 'list_books',
    x: 60,
    y: 366,
    width: 642,
    height: 720,
    columns: 1,
    direction: 'y',
    cell: node({ width: 642, height: 144 }, book({ name: 'book', y: 10, height: 132 })),
  },
  otherButton({ var: 'btn_attrs', centerX: 0, y: 1098 }, ''),
  closeButton({ var: 'btn_close', x: 670, y: 92 }),
)
