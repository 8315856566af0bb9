/*
 * Lists the race shop, which takes two currencies, medals and tickets. One function is built for
 * each currency, and the rows differ only in which of the two they call.
 */
import { ShopPriceType, ShopType } from '../../src/declarations/shop'
import { GOLDEN_EGG, SPECKLED_EGG } from '../pets/goods'
import { CANDLE } from '../totems/spirits'
import { CHEST, FEATHER, GOLD_FEATHER } from '../tower/floors'
import { offer } from './offer'

const [HOURGLASS, SADDLE, DIE] = [3002, 3012, 3019]

type Limit = { day_num: number } | { week_num: number }
/**
 * Takes the currency first and returns the function that the rows use. Three daily purchases of 20
 * chests at 100 medals make 60 chests for 300.
 */
const pricedIn = (price_type: ShopPriceType) => (item_id: number, item_num: number, price: number, limit: Limit) =>
  offer(ShopType.ST_RACE_SHOP, item_id, price, { item_num, price_type, ...limit })
const forMedals = pricedIn(ShopPriceType.SPT_RACE_MEDAL)
const forTickets = pricedIn(ShopPriceType.SPT_RACE_TICKET)

export default [
  forMedals(CHEST, 20, 100, { day_num: 3 }),
  forMedals(HOURGLASS, 5, 120, { day_num: 2 }),
  forMedals(FEATHER, 10, 80, { day_num: 3 }),
  forMedals(SADDLE, 1, 200, { week_num: 5 }),
  forMedals(SPECKLED_EGG, 1, 250, { week_num: 3 }),
  forMedals(CANDLE, 1, 200, { week_num: 5 }),
  forTickets(DIE, 1, 15, { week_num: 5 }),
  forTickets(GOLD_FEATHER, 1, 25, { week_num: 5 }),
  forTickets(GOLDEN_EGG, 1, 150, { week_num: 1 }),
]
