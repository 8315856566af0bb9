/*
 * Lays out a full-screen window that lists suits, with one tab for each number of stars. Tabs come
 * from STARS and carry no vars, so code reaches them through their box. The window lets touches
 * through where nothing catches them.
 */
import { switchButton } from '../../gems/layout'
import { STARS } from '../../gems/stones'
import { card, closeButton, node, picture, text, windowFrame } from '../../kit/scene'

const width = 658

/**
 * The items' box runs from y 54 to 154, below the 44-high title strip and inside the 164 height.
 */
const line = card(
  { width, height: 164 },
  picture('poster/row_head.png', { x: 2, y: 2, width: width - 4, height: 44 }, '0,24,0,24'),
  text.name('', { var: 'lbl_name', x: 20, y: 2, width: width - 40, height: 44, align: 'left' }),
  node({ var: 'item_box', x: 15, y: 54, width: width - 30, height: 100 }),
)

/** All suits at each number of stars. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  windowFrame({ x: 12, y: 170, height: 1040 }),
  picture('res/icon/title_font/gem_codex.png', { x: 245, y: 124 }),
  node({ var: 'box_tabs', x: 46, y: 228 }, ...STARS.map(star => switchButton({ x: 133 * (star - 1), width: 126 }))),
  {
    type: 'list',
    var: 'list_suit',
    x: 46,
    y: 298,
    width,
    height: 868,
    direction: 'y',
    columns: 1,
    spaceY: 14,
    sliced: true,
    cell: line,
  },
  closeButton({ var: 'btn_close', x: 670, y: 122 }),
)
