/*
 * Lists what the tower's shop sells for train coins, each row passing through one helper to
 * `offer`.
 */
import { ShopPriceType, ShopType } from '../../src/declarations/shop'
import { GOLDEN_EGG, SPECKLED_EGG } from '../pets/goods'
import { CANDLE } from '../totems/spirits'
import { CHEST, FEATHER, GOLD_FEATHER } from '../tower/floors'
import { offer } from './offer'

const [HOURGLASS, SADDLE, STAR_DUST] = [3002, 3012, 3018]

/**
 * The last number is the weekly limit in purchases, and 0 means none, as for the feathers. Ten
 * purchases of 20 chests make 200 a week.
 */
const forKeys = (item_id: number, item_num: number, price: number, week_num: number) =>
  offer(ShopType.ST_TRAIN_SHOP, item_id, price, { item_num, week_num, price_type: ShopPriceType.SPT_TRAIN_COIN })

export default [
  forKeys(GOLD_FEATHER, 1, 100, 10),
  forKeys(GOLDEN_EGG, 1, 600, 1),
  forKeys(SPECKLED_EGG, 1, 120, 5),
  forKeys(CHEST, 20, 100, 10),
  forKeys(HOURGLASS, 5, 120, 5),
  forKeys(CANDLE, 1, 100, 5),
  forKeys(SADDLE, 1, 150, 5),
  forKeys(STAR_DUST, 20, 100, 5),
  forKeys(FEATHER, 10, 80, 0),
]
