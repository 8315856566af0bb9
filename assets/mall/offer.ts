import { IconType } from '../../src/declarations/IconType'
import {
  GetGoodsPrice,
  QualificationType,
  type ShopGoods,
  ShopPriceType,
  type ShopType,
} from '../../src/declarations/shop'
import { GOLDEN_EGG, SPECKLED_EGG } from '../pets/goods'
import { STAR_DUST } from '../stars/stones'
import { levelOf } from '../tables/config_icons'
import { CANDLE } from '../totems/spirits'

/** The groups of the daily goods, from the top down. */
export enum Shelf {
  Specials = 1,
  Materials = 2,
  Suits = 3,
}

export interface Offer {
  shop: ShopType
  goods: ShopGoods
  /** Daily goods: a cell for each of these numbers of purchases. */
  bundles: readonly number[]
  /** Who owns one can't buy another. */
  is_unique: boolean
}

/** Where nothing is said: one item, for shells, among the materials, for everybody, every day, without a limit. */
type Terms = Partial<ShopGoods & Pick<Offer, 'bundles' | 'is_unique'>>

const DIE = 3019
/** What is of no use before a feature has opened. No shop sells it earlier. */
const users: Record<number, IconType> = {
  [SPECKLED_EGG]: IconType.Pet,
  [GOLDEN_EGG]: IconType.Pet,
  [CANDLE]: IconType.Totems,
  [STAR_DUST]: IconType.StarStone,
  [DIE]: IconType.Roll,
}

/** A feature lists its offers in a file of its own here, and enters that in all.ts. Limits count purchases. */
export function offer(shop: ShopType, item_id: number, price: number, terms: Terms = {}): Offer {
  const { bundles = [], is_unique = false, ...own } = terms
  const user = users[item_id]
  const level = own.level ?? (user === undefined ? 0 : levelOf(user))
  const goods: ShopGoods = {
    item_id,
    item_num: 1,
    ori_price: price,
    price,
    discount: 0,
    price_type: ShopPriceType.SPT_GOLD_NOBIND,
    kind: Shelf.Materials,
    qualification: level ? QualificationType.QI_LEVEL : QualificationType.QT_NONE,
    level,
    kaifu_day: 1,
    end_day: 0,
    day_num: 0,
    week_num: is_unique ? 1 : 0,
    record_id: item_id,
    ...own,
  }
  // The screens show a price as it is, and nobody can pay half a shell.
  if (!Number.isInteger(GetGoodsPrice(goods))) throw new Error(`The discount on ${item_id} leaves a broken price`)
  return { shop, goods, bundles, is_unique }
}
