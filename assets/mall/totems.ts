/*
 * Sells candles and the item that a treasure draw consumes, each from the level of its own
 * feature. Id and level of the second come from the treasure table.
 */
import { IconType } from '../../src/declarations/IconType'
import { ShopType } from '../../src/declarations/shop'
import { levelOf } from '../tables/config_icons'
import treasure from '../tables/minigame/box/config_treasure'
import { CANDLE } from '../totems/spirits'
import { offer } from './offer'

export default [
  offer(ShopType.ST_LIMIT_BUY, CANDLE, 20, { level: levelOf(IconType.Totems), day_num: 30, bundles: [1, 10] }),
  offer(ShopType.ST_LIMIT_BUY, treasure.draw_consume[0], 40, { level: treasure.unlock_level, day_num: 10 }),
]
