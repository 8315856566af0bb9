/*
 * Lists the bait shop, whose goods have no purchase limit, and two kinds of hunting orders for the
 * daily shop.
 */
import { ShopType } from '../../src/declarations/shop'
import { APPLE, BERRY, CAKE, CORN, HONEY, MELON, ORDER_BOOK, ORDER_SLIP } from '../hunting/lodge/goods'
import { offer } from './offer'

const bait = (item_id: number, price: number) => offer(ShopType.ST_BAIT_SHOP, item_id, price)
/**
 * Passed as the level of both orders, which `offer` would otherwise leave at 0.
 */
const HUNTERS = 21

export default [
  bait(BERRY, 2),
  bait(APPLE, 2),
  bait(CORN, 2),
  bait(MELON, 4),
  bait(HONEY, 5),
  bait(CAKE, 15),
  offer(ShopType.ST_LIMIT_BUY, ORDER_SLIP, 10, { level: HUNTERS, day_num: 10 }),
  offer(ShopType.ST_LIMIT_BUY, ORDER_BOOK, 80, { level: HUNTERS, day_num: 1 }),
]
