/*
 * Lists what the army shop sells for contribution. Each row goes through a helper that fixes the
 * shop and the currency, then through `offer`, which fills in the rest, such as one item per
 * purchase.
 */
import { IconType } from '../../src/declarations/IconType'
import { ShopPriceType, ShopType } from '../../src/declarations/shop'
import { ARENA_TICKET } from '../arena/goods'
import { SPECKLED_EGG } from '../pets/goods'
import table from '../tables/config_army'
import { levelOf } from '../tables/config_icons'
import { CANDLE } from '../totems/spirits'
import { CHEST, FEATHER, GOLD_FEATHER } from '../tower/floors'
import { offer } from './offer'

const [HOURGLASS, SADDLE] = [3002, 3012]

/**
 * The `terms` are spread last, so a `price_type` in a row would win over contribution.
 */
const forContribution = (item_id: number, price: number, terms: Parameters<typeof offer>[3]) =>
  offer(ShopType.ST_ARMY_SHOP, item_id, price, { price_type: ShopPriceType.SPT_ARMY_CONTRIBUTE, ...terms })

/**
 * The ticket states its level because `offer` looks up none for it; the egg and the candle get
 * theirs there.
 */
export default [
  forContribution(CHEST, 100, { item_num: 20, day_num: 3, discount: 8 }),
  forContribution(HOURGLASS, 100, { item_num: 5, day_num: 2 }),
  forContribution(FEATHER, 100, { item_num: 10, day_num: 3 }),
  forContribution(SADDLE, 200, { week_num: 5 }),
  forContribution(GOLD_FEATHER, 150, { week_num: 5 }),
  forContribution(ARENA_TICKET, 60, { day_num: 3, level: levelOf(IconType.Arena1) }),
  forContribution(SPECKLED_EGG, 200, { week_num: 5 }),
  forContribution(CANDLE, 150, { week_num: 5 }),
  forContribution(table.army_remane_item_id, 1000, { week_num: 1 }),
]
