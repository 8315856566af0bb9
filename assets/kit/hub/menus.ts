/*
 * Builds the pop-up menus of the main screen, all hidden at first, from one frame function. Menus
 * lie at depth 202, just above the full-screen box at 201 that catches taps beside them; a menu at
 * a lower depth would lose its taps to that box.
 */
import type { Scene } from '../recipe'
import { node, type Place, picture, text } from '../scene'
import { framedIcon, smallIcon } from './icons'

/**
 * The place is spread last, so a menu can override the defaults.
 */
const menu = (place: Place & { width: number; height: number }, ...children: Scene[]): Scene =>
  node(
    { depth: 202, visible: false, touch: 'solid', ...place },
    picture('hub/menu.png', { width: place.width, height: place.height + 4 }, '44,44,48,44'),
    ...children,
  )

/** Code puts those that show into rows, in this order. */
const setup = menu(
  { var: 'right_menu_box', x: 544, y: 116, width: 194, height: 468 },
  framedIcon('mail'),
  smallIcon('notice', {}),
  framedIcon('share_activity'),
  framedIcon('invite_gift'),
  smallIcon('exchange', {}),
  smallIcon('customer_service', {}),
  ...['facebook', 'wenjuan', 'discord', 'setting'].map(framedIcon),
)

/**
 * Two columns, filled row by row: trade has index 3 and lands at x 16 + 85 = 101, y 16 + 92 = 108.
 */
const modes = ['elite_boss', 'trial_tower', 'roll', 'trade', 'race_activity', 'question_activity']
const gameplay = menu(
  { var: 'gameplay_menu_box', x: 446, width: 194, height: 300, bottom: 150 },
  ...modes.map((name, i) => smallIcon(name, { x: 16 + 85 * (i % 2), y: 16 + 92 * Math.floor(i / 2) })),
)

const count = (name: string, x: number) =>
  text.count('', { var: name, x, y: 105, width: 32, height: 26, size: 22, align: 'right' })

/**
 * Each number stands to the right of its ticket, under the icon it belongs to.
 */
const arena = menu(
  { var: 'arena_box', x: 330, width: 202, height: 148, bottom: 160 },
  smallIcon('arena', { x: 16, y: 16 }),
  smallIcon('arena_cross', { x: 109, y: 16 }),
  picture('hub/ticket.png', { x: 22, y: 105 }),
  count('lab_arena_i', 48),
  picture('hub/pill.png', { var: 'img_cross_item_bg', x: 123, y: 106 }),
  picture('hub/ticket_cross.png', { var: 'img_cross_item', x: 115, y: 105 }),
  count('lab_arena_cross_i', 141),
)

/** A tap beside an open menu closes it. */
export const menus: Scene[] = [
  { type: 'box', var: 'menu_click_bg', width: 750, height: 1499, visible: false, touch: 'solid', depth: 201 },
  setup,
  gameplay,
  arena,
]
