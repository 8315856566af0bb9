/*
 * Fills the daily shop with everyday goods, all for shells since no row names another currency.
 */
import { ShopType } from '../../src/declarations/shop'
import { ATTACK_FIRE, DEFENCE_FIRE, LUCK_FIRE, SOUL, SOUL_FIRE } from '../items/souls'
import { offer, Shelf } from './offer'

const DAILY = ShopType.ST_LIMIT_BUY
/**
 * One purchase is ten of these, so the three bundles hand over 10, 50 and 100, and 20 purchases a
 * day make 200.
 */
const BOX = 3001
const HOURGLASS = 3002
const NAME_CARD = 3007

/** For the box and for worn equipment. */
export default [
  offer(DAILY, HOURGLASS, 10, { kind: Shelf.Specials, day_num: 50, bundles: [1, 10] }),
  offer(DAILY, NAME_CARD, 200, { kind: Shelf.Specials, week_num: 1 }),
  offer(DAILY, BOX, 25, { kind: Shelf.Specials, item_num: 10, discount: 8, day_num: 20, bundles: [1, 5, 10] }),
  offer(DAILY, SOUL_FIRE, 15, { day_num: 30, bundles: [1, 10] }),
  offer(DAILY, SOUL, 6, { day_num: 60 }),
  ...[ATTACK_FIRE, DEFENCE_FIRE, LUCK_FIRE].map(fire => offer(DAILY, fire, 40, { week_num: 30 })),
]
