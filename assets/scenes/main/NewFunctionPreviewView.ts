/*
 * Lays out a horizontal list of cards for coming features, with a title above and a closing hint
 * below. One set of sizes drives the card, the list's cell and the list's height, so they change
 * together.
 */
import { say } from '../../kit/recipe'
import { closeHint, dialogTitle, node, picture, smallButton, text } from '../../kit/scene'

/**
 * The inner positions of the card are plain numbers made for this size and do not follow it.
 */
const [width, height] = [222, 464]
/**
 * Stands on both sides of a card, so neighbours are 16 apart. A cell is 222 + 16 = 238 wide; three
 * take 714 of the 750, and 28 of the fourth card show.
 */
const margin = 8

/**
 * The claimed picture and its text lie last, over the item. The level text and the get button
 * share the bottom strip, so code has to show one of them.
 */
const card = node(
  { x: margin, width, height },
  picture('', { var: 'bg', width, height }),
  picture('', { var: 'icon', x: 111, y: 94, width: 128, height: 128, anchorX: 0.5, anchorY: 0.5 }),
  { type: 'richText', var: 'rlb_desc', x: 16, y: 184, width: 190, height: 92, align: 'center', leading: 2 },
  node({ var: 'item_wid', x: 62, y: 282, width: 98, height: 100 }),
  { type: 'richText', var: 'rlb_open_level', x: 16, y: 402, width: 190, height: 30, align: 'center' },
  smallButton({ var: 'btn_get', x: 51, y: 394 }),
  picture('new_function/claimed.png', { var: 'get_bg', x: 18, y: 279 }),
  text.free('', { var: 'lb_get', x: 18, y: 279, width: 186, height: 106 }),
)

/** Cards in a row across the screen; a part of the fourth tells that there are more. A tap beside them closes it. */
export default node(
  { width: 750, height: 1334, touch: 'through' },
  ...dialogTitle(say('新功能预告', '新功能預告', 'New Features'), { y: 352 }, { y: 352, width: 290 }),
  {
    type: 'list',
    var: 'mid_list',
    y: 440,
    width: 750,
    height,
    direction: 'x',
    rows: 1,
    cell: node({ width: width + 2 * margin, height }, card),
  },
  closeHint('lb_close', { y: 928 }, { plate: 1 }),
)
