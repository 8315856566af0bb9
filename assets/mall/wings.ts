/*
 * Sells wing materials and every look in `facades` in the daily shop for shells, all from the
 * level of the wings.
 */
import { IconType } from '../../src/declarations/IconType'
import { ShopType } from '../../src/declarations/shop'
import { levelOf } from '../tables/config_icons'
import { FEATHER, facades, GOLD_FEATHER, WIND } from '../wings/kinds'
import { offer, Shelf } from './offer'

const DAILY = ShopType.ST_LIMIT_BUY
const level = levelOf(IconType.Wing)
/** By the quality of the look. */
const LOOK_PRICES: Record<number, number> = { 3: 680, 4: 1280, 5: 1980, 6: 3980 }

/**
 * Feathers come ten to a purchase, so their bundles hand over 10 and 100. `LOOK_PRICES` must cover
 * every quality in `facades`.
 */
export default [
  offer(DAILY, FEATHER, 10, { level, item_num: 10, day_num: 30, bundles: [1, 10] }),
  offer(DAILY, GOLD_FEATHER, 25, { level, day_num: 10 }),
  offer(DAILY, WIND, 4, { level, day_num: 100, bundles: [1, 10] }),
  ...facades.map(({ item_id, quality }) =>
    offer(DAILY, item_id, LOOK_PRICES[quality]!, { level, kind: Shelf.Suits, is_unique: true }),
  ),
]
