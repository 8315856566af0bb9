/*
 * Sells mount supplies and every skin of the herd in the daily shop, all from one level on.
 */
import { ShopType } from '../../src/declarations/shop'
import { skins } from '../mounts/herd'
import table from '../tables/config_mount_view'
import { offer, Shelf } from './offer'

const DAILY = ShopType.ST_LIMIT_BUY
const level = 6
/** By the quality of the skin. */
const SKIN_PRICES: Record<number, number> = { 3: 680, 5: 1980, 6: 3980 }

/**
 * `SKIN_PRICES` needs an entry for each quality found in `skins`, because the `!` keeps the
 * compiler from reporting a gap.
 */
export default [
  offer(DAILY, table.mount_buy_item_id, 5, { level, day_num: 200, bundles: [1, 10] }),
  offer(DAILY, table.food_item_id, 20, { level, item_num: 200, day_num: 10 }),
  ...skins.map(({ item_id, quality }) =>
    offer(DAILY, item_id, SKIN_PRICES[quality]!, { level, kind: Shelf.Suits, is_unique: true }),
  ),
]
