/*
 * Puts arena tickets into the daily shop for shells, starting at the level `levelOf` gives for the
 * arena.
 */
import { IconType } from '../../src/declarations/IconType'
import { ShopType } from '../../src/declarations/shop'
import { ARENA_TICKET } from '../arena/goods'
import { levelOf } from '../tables/config_icons'
import { offer } from './offer'

export default [
  offer(ShopType.ST_LIMIT_BUY, ARENA_TICKET, 15, { level: levelOf(IconType.Arena1), day_num: 10, bundles: [1, 5] }),
]
