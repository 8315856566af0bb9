/*
 * Lists what the quiz shop sells for question coins. Every row passes through one helper, which
 * sets the shop and the currency and leaves the other defaults to `offer`.
 */
import { ShopPriceType, ShopType } from '../../src/declarations/shop'
import { SOUL_FIRE } from '../items/souls'
import { offer } from './offer'

const BOX = 3001
const HOURGLASS = 3002
const NAME_CARD = 3007
const FEED = 2006
const FEATHER = 3010
const GOLD_FEATHER = 3011
const SADDLE = 3012
const WIND = 3151

/**
 * The type of `limit` makes each row name a daily or a weekly limit. Limits count purchases: three
 * of 10 boxes make 30 a day for 150 coins.
 */
const forCoins = (
  item_id: number,
  item_num: number,
  price: number,
  limit: { day_num: number } | { week_num: number },
) =>
  offer(ShopType.ST_CROSS_QUSTION_SHOP, item_id, price, {
    item_num,
    price_type: ShopPriceType.SPT_QUESTION_COIN,
    ...limit,
  })

/** What a player can use from the level at which the quiz opens. */
export default [
  forCoins(BOX, 10, 50, { day_num: 3 }),
  forCoins(HOURGLASS, 2, 40, { day_num: 3 }),
  forCoins(FEED, 200, 40, { day_num: 2 }),
  forCoins(FEATHER, 10, 25, { day_num: 3 }),
  forCoins(WIND, 5, 40, { day_num: 2 }),
  forCoins(SADDLE, 5, 60, { day_num: 2 }),
  forCoins(SOUL_FIRE, 2, 70, { week_num: 5 }),
  forCoins(GOLD_FEATHER, 1, 60, { week_num: 5 }),
  forCoins(NAME_CARD, 1, 600, { week_num: 1 }),
]
