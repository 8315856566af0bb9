import { ShopType } from '../../src/declarations/shop'
import { partItem, suits } from '../items/suits'
import { offer, Shelf } from './offer'

/** Suit by suit. The first part is within reach on the first evening. */
const terms: [price: number, level: number][] = [
  [120, 4],
  [280, 15],
  [600, 25],
  [1000, 40],
  [1800, 55],
  [3000, 70],
]

export default terms.flatMap(([price, level], place) =>
  suits[place]!.parts.map(({ position }) =>
    offer(ShopType.ST_LIMIT_BUY, partItem(place, position), price, { kind: Shelf.Suits, level, is_unique: true }),
  ),
)
