/*
 * Sells two star stone materials in the daily shop, the dust for coins and the meteorite for
 * shells.
 */
import { IconType } from '../../src/declarations/IconType'
import { ShopPriceType, ShopType } from '../../src/declarations/shop'
import { METEORITE, STAR_DUST } from '../stars/stones'
import { levelOf } from '../tables/config_icons'
import { offer } from './offer'

const level = levelOf(IconType.StarStone)

/**
 * Four purchases of 25 make 100 dust a day for 80,000 coins.
 */
export default [
  offer(ShopType.ST_LIMIT_BUY, STAR_DUST, 20_000, {
    level,
    item_num: 25,
    day_num: 4,
    price_type: ShopPriceType.SPT_COIN,
  }),
  offer(ShopType.ST_LIMIT_BUY, METEORITE, 150, { level, day_num: 3 }),
]
