/*
 * Lays out the screen for whole suits: a preview with four pieces around it, a purchase row, nine
 * attribute boxes and a horizontal list of suits. Texts and item pictures start empty, and
 * numbered var names tell the repeated parts apart. The outer boxes add SHIFT to their positions;
 * their children don't, because their coordinates are relative to the box.
 */
import type { Scene } from '../../kit/recipe'
import { card, mainButton, node, picture, smallButton, text } from '../../kit/scene'

/**
 * The two cards are 646 wide and start at 14 + 15 = 29, which leaves the same 29 on the right: 704
 * - 29 - 646.
 */
const width = 704
/** The window places this screen higher and further left than others. */
const SHIFT = 15

const piece = (index: number): Scene => {
  // Counts from 1 and goes down the left side first: 1 and 2 stand at x 16, 3 and 4 at x 516, odd
  // ones above even ones. Piece 3 is therefore at the top right. The buy button and the ribbon
  // inside a piece cover nearly the same area, so only one of them can be readable at a time.
  const [x, y] = [index <= 2 ? 16 : 516, index % 2 ? 10 : 172]
  return node(
    { var: `equip${index}`, x, y, width: 98, height: 154 },
    picture('', { var: `cell_bg${index}`, width: 98, height: 100 }),
    picture('', { var: `cell_img_equip${index}`, x: 6, y: 5, width: 86, height: 86 }),
    smallButton({ var: `btn_equip_buy_${index}`, x: -4, y: 104, width: 106, height: 46 }),
    node(
      { var: `img_had_${index}`, x: -2, y: 108, width: 102, height: 32 },
      picture('rsl_img/ribbon.png', { width: 102, height: 32 }, '0,20,0,20'),
      text.onWood('', { var: `lab_had_${index}`, width: 102, height: 30, size: 19 }),
    ),
  )
}

/**
 * Fills rows of three from index 1. Index 5 gives column 1 and row 1, so x is 20 + 211 = 231 and y
 * is 48 + 30 = 78. Index 9 ends at y 136, inside the card's height of 154; a fourth row would not
 * fit.
 */
const attribute = (index: number): Scene =>
  node(
    {
      var: `attr_box_${index}`,
      x: 20 + 211 * ((index - 1) % 3),
      y: 48 + 30 * Math.floor((index - 1) / 3),
      width: 184,
      height: 28,
    },
    text.small('', { var: `lab_attr_name${index}`, width: 184, height: 28, align: 'left', color: '#7d5b3b' }),
    text.small('', { var: `lab_attr_num${index}`, width: 184, height: 28, align: 'right' }),
  )

/**
 * Five cells fill the list exactly: 5 * 122 + 4 * 4 = 626. Changing the cell's width or spaceX
 * leaves a partly visible cell or a gap at the edge.
 */
const cell: Scene = node(
  { width: 122, height: 164 },
  picture('rsl_img/select_frame.png', { var: 'cell_img_select', x: 6 }),
  picture('', { var: 'cell_bg', x: 12, y: 6, width: 98, height: 100 }),
  picture('', { var: 'cell_img_equip', x: 18, y: 11, width: 86, height: 86 }),
  text.small('', { var: 'cell_name', x: 3, y: 112, width: 116, height: 48, wrap: true }),
)

/**
 * The place is spread last, so it can override the defaults. The left button uses this to mirror
 * the same arrow skin with skewY 180, where pivotX sets the axis of the flip.
 */
const turn = (name: string, x: number, place: object = {}): Scene => ({
  type: 'button',
  var: name,
  skin: 'rsl_img/arrow3.png',
  x,
  y: 128,
  hitRect: [-6, -6, 60, 60],
  ...place,
})

/** Whole suits: what belongs to each, what is owned and worn, and what all of it gives. */
export default node(
  { width, height: 875 },
  node(
    { var: 'top_bg', x: 22 + SHIFT, y: 8 + SHIFT, width: 630, height: 340 },
    picture('res/icon/equip_change/room.png', { x: -5, width: 640, height: 340 }),
    picture('rsl_img/ribbon.png', { x: 195, y: 8, width: 240, height: 42 }, '0,20,0,20'),
    text.onWood('', { var: 'lab_name', x: 205, y: 8, width: 220, height: 40 }),
    ...[1, 2, 3, 4].map(piece),
    turn('btn_last', 132, { skewY: 180, pivotX: 48 }),
    turn('btn_next', 450),
  ),
  node({ var: 'item_consume', x: 28 + SHIFT, y: 382 + SHIFT, width: 150, height: 36 }),
  node({ var: 'money_box', x: 506 + SHIFT, y: 382 + SHIFT, width: 128, height: 36 }),
  mainButton({ var: 'btn_buy', x: 223 + SHIFT, y: 364 + SHIFT }),
  card(
    { var: 'attr_box', x: 14 + SHIFT, y: 458 + SHIFT, width: 646, height: 154 },
    text.name('', { var: 'lab_all_attr', x: 18, y: 8, width: 400, height: 34, align: 'left', size: 24 }),
    ...[1, 2, 3, 4, 5, 6, 7, 8, 9].map(attribute),
  ),
  card(
    { x: 14 + SHIFT, y: 632 + SHIFT, width: 646, height: 196 },
    {
      type: 'list',
      var: 'appearance_list',
      direction: 'x',
      x: 10,
      y: 16,
      width: 626,
      height: 164,
      rows: 1,
      spaceX: 4,
      cell,
    },
  ),
)
