/*
 * Lists what the trade shop sells for trade medals. One helper sets the shop and the currency for
 * every row, and `offer` adds the defaults.
 */
import { ShopPriceType, ShopType } from '../../src/declarations/shop'
import { GOLDEN_EGG, SPECKLED_EGG } from '../pets/goods'
import { CANDLE } from '../totems/spirits'
import { CHEST, FEATHER, GOLD_FEATHER } from '../tower/floors'
import { offer } from './offer'

const [HOURGLASS, SADDLE, WOOD] = [3002, 3012, 3014]

/**
 * `price` is for the whole purchase, not for one item: 100 wood cost 60 medals, and three
 * purchases a day make 300 wood for 180.
 */
const forMedals = (
  item_id: number,
  item_num: number,
  price: number,
  limit: { day_num: number } | { week_num: number },
) => offer(ShopType.ST_TRADE_SHOP, item_id, price, { item_num, ...limit, price_type: ShopPriceType.SPT_TRADE_MEDAL })

export default [
  forMedals(CHEST, 20, 60, { day_num: 3 }),
  forMedals(HOURGLASS, 5, 80, { day_num: 2 }),
  forMedals(FEATHER, 10, 60, { day_num: 3 }),
  forMedals(WOOD, 100, 60, { day_num: 3 }),
  forMedals(SADDLE, 1, 120, { week_num: 5 }),
  forMedals(SPECKLED_EGG, 1, 100, { week_num: 5 }),
  forMedals(CANDLE, 1, 90, { week_num: 5 }),
  forMedals(GOLD_FEATHER, 1, 90, { week_num: 5 }),
  forMedals(GOLDEN_EGG, 1, 600, { week_num: 1 }),
]
