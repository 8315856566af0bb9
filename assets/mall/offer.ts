import {
  GetGoodsPrice,
  QualificationType,
  type ShopGoods,
  ShopPriceType,
  type ShopType,
} from '../../src/declarations/shop'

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

/** A feature lists its offers in a file of its own here, and enters that in all.ts. Limits count purchases. */
export function offer(shop: ShopType, item_id: number, price: number, terms: Terms = {}): Offer {
  const { bundles = [], is_unique = false, ...own } = terms
  const goods: ShopGoods = {
    item_id,
    item_num: 1,
    ori_price: price,
    price,
    discount: 0,
    price_type: ShopPriceType.SPT_GOLD_NOBIND,
    kind: Shelf.Materials,
    qualification: own.level ? QualificationType.QI_LEVEL : QualificationType.QT_NONE,
    level: 0,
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
