import type { Scene } from '../kit/recipe'
import { button, node, POSTER } from '../kit/scene'

/** Where the window's head ends. */
export const TOP = 304
/** Where the claim-all button begins. */
export const FOOT = 962

/** A tab of the window. */
export const page = (...parts: Scene[]): Scene =>
  node(
    { width: POSTER.width, height: POSTER.height, touch: 'through' },
    ...parts,
    button({ var: 'btn_get_all', x: 227, y: FOOT + 4, width: 220 }, { color: 'green', size: 'medium' }),
  )

/** Buys a tier; the price is drawn into it. */
export const tierButton = (tier: number, x: number, y: number): Scene => ({
  ...button({ var: `btn_buy${tier}`, x, y }),
  children: [node({ var: `box_price${tier}`, width: 228, height: 70 })],
})
