import { IconType } from '../../src/declarations/IconType'
import { ShopType } from '../../src/declarations/shop'
import { FANG, FOOD, GOLDEN_EGG, MORPH_POTION, PET_COIN, SPECKLED_EGG, STAR_FRUIT } from '../pets/goods'
import { levelOf } from '../tables/config_icons'
import { offer } from './offer'

const DAILY = ShopType.ST_LIMIT_BUY
const level = levelOf(IconType.Pet)

/** Fruit and potions come singly and without a limit: the pets' screens buy just what is lacking. */
export default [
  offer(DAILY, SPECKLED_EGG, 20, { level, day_num: 10 }),
  offer(DAILY, GOLDEN_EGG, 100, { level, discount: 8, day_num: 2 }),
  offer(DAILY, FOOD, 20, { level, item_num: 200, day_num: 10 }),
  offer(DAILY, PET_COIN, 20, { level, item_num: 100, day_num: 10 }),
  offer(DAILY, FANG, 15, { level, day_num: 10 }),
  offer(DAILY, STAR_FRUIT, 5, { level }),
  offer(DAILY, MORPH_POTION, 20, { level }),
]
