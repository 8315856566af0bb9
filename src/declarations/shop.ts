import { MoneyID } from './money'

/** Index of a shop in the shop table, also on the wire. */
export enum ShopType {
  ST_LIMIT_BUY = 0,
  ST_TRAIN_SHOP = 1,
  ST_BAIT_SHOP = 2,
  ST_ARMY_SHOP = 3,
  ST_TRADE_SHOP = 4,
  ST_RACE_SHOP = 5,
  ST_CROSS_QUSTION_SHOP = 6,
  ST_COUNT = 7,
}

/** Currency in which a good is priced. */
export enum ShopPriceType {
  SPT_INVALID = -1,
  SPT_GOLD_NOBIND = 0,
  SPT_COIN = 1,
  SPT_GOLD_BIND = 2,
  SPT_TRAIN_COIN = 3,
  SPT_ARMY_CONTRIBUTE = 4,
  SPT_TRADE_MEDAL = 5,
  SPT_RACE_TICKET = 6,
  SPT_RACE_MEDAL = 7,
  SPT_QUESTION_COIN = 8,
  SPT_HUNTING_COIN = 9,
  SPT_COUNT = 10,
}

/** Requirement that a good carries. */
export enum QualificationType {
  QT_NONE = 0,
  QI_LEVEL = 1,
}

/** Tabs of the shop window. */
export enum CommonShopViewIndex {
  DillyHotSellShop = 0,
  BuyCoinShop = 1,
  RechargeDiamonShop = 2,
}

/** What a buy dialog needs to know of goods. */
export interface PricedGoods {
  item_id: number
  /** Items that one purchase brings. */
  item_num: number
  price: number
  /** 1 to 9: the price in tenths. */
  discount?: number
  price_type: ShopPriceType
}

/** A row of a shop. */
export interface ShopGoods extends PricedGoods {
  ori_price: number
  /** Its group among the daily goods, from 1. */
  kind: number
  qualification: QualificationType
  level: number
  /** First and last day of the server on which it is listed, from 1; no end at 0. */
  kaifu_day: number
  end_day: number
  /** Purchases allowed; 0: any number. */
  day_num: number
  week_num: number
  record_id: number
}

export const FULL_PRICE_TENTHS = 10
/** Counts of items travel in 16 bits. */
export const MAX_BOUGHT_ITEMS = 65_535

/** What so many purchases cost. */
export const GetGoodsPrice = ({ price, discount = 0 }: PricedGoods, count = 1): number =>
  discount > 0 && discount < FULL_PRICE_TENTHS ? (price * count * discount) / FULL_PRICE_TENTHS : price * count

export const IsListedOnDay = ({ kaifu_day, end_day }: ShopGoods, day: number): boolean =>
  kaifu_day <= day && (end_day <= 0 || day <= end_day)

/** 0: for everybody. */
export const GetNeededLevel = ({ qualification, level }: ShopGoods): number =>
  qualification === QualificationType.QI_LEVEL ? level : 0

const PRICE_ITEMS: Partial<Record<ShopPriceType, number>> = {
  [ShopPriceType.SPT_GOLD_NOBIND]: MoneyID.Gold,
  [ShopPriceType.SPT_COIN]: MoneyID.Coin,
  [ShopPriceType.SPT_TRAIN_COIN]: 2017,
  [ShopPriceType.SPT_ARMY_CONTRIBUTE]: MoneyID.ArmyContribute,
  [ShopPriceType.SPT_TRADE_MEDAL]: MoneyID.TradeMedal,
  [ShopPriceType.SPT_RACE_TICKET]: MoneyID.RaceTicket,
  [ShopPriceType.SPT_RACE_MEDAL]: MoneyID.RaceMedal,
  [ShopPriceType.SPT_QUESTION_COIN]: MoneyID.QuestionCoin,
  [ShopPriceType.SPT_HUNTING_COIN]: MoneyID.HuntingCoin,
}

/** Currencies without an item of their own count as shells. */
export const GetPriceItemId = (price_type: ShopPriceType): number => PRICE_ITEMS[price_type] ?? MoneyID.Gold

export const GetPriceIcon = (price_type: ShopPriceType): string =>
  price_type in PRICE_ITEMS ? `res/icon/item/${PRICE_ITEMS[price_type]}.png` : ''

/** Bonus in percent from a level on, by rising level. */
type LevelBonuses = readonly (readonly [level: number, percent: number])[]

/** Paid packs of coins grow with the role. */
export function GetPackCoins([coins, price]: readonly [number, number], level: number, bonuses: LevelBonuses = []) {
  const percent = price > 0 ? (bonuses.findLast(([from]) => from <= level)?.[1] ?? 0) : 0
  return coins + Math.floor((coins * percent) / 100)
}
