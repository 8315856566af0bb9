import { JsonConfigManager } from '../core/JsonConfigManager'
import { TimeUtil } from '../core/TimeUtil'
import { IsListedOnDay, type ShopGoods, ShopType } from '../declarations/shop'
import { GameUtil } from '../platform/GameUtil'

/** Purchases left, as the server counts them. */
export interface ShopLimit {
  day_limit_left: number
  week_limit_left: number
}

/** Daily goods in one of their sizes: items and price are those of `buy_count` purchases. */
export interface HotSellGoods extends ShopGoods {
  buy_count: number
}

/** The shop's own texts that code names. */
export enum ShopWord {
  CoinTip = 2,
  Limit = 3,
  NoGold = 5,
  NeedLevel = 6,
  NoMoney = 8,
  ExtraGold = 9,
  ExtraPercent = 10,
  SoldOut = 11,
  OverLimit = 12,
}

/** The goods of all shops, their limits, and which packs of shells have lost their double. */
export class ShopData {
  private readonly limits = new Map<ShopType, Map<number, ShopLimit>>()
  charged_amounts: ReadonlySet<number> = new Set()
  /** What the player comes to the daily goods for, until they open. */
  sought_item_id = 0

  /** Over a reconnect the old state stands until the new one arrives. */
  ResetData(back_to_login?: boolean): void {
    if (!back_to_login) return
    this.limits.clear()
    this.charged_amounts = new Set()
  }

  GetShopJsonConfig() {
    return JsonConfigManager.GetInstance().GetJson('config_mall')
  }

  GetShopNormalConfig() {
    return JsonConfigManager.GetInstance().GetJson('config_shop')
  }

  GetTabBtnWord(key: number): string {
    return this.GetShopNormalConfig()?.tab_btn_words[key] ?? ''
  }

  GetShopBaseWord(key: number): string {
    return this.GetShopNormalConfig()?.base_words[key] ?? ''
  }

  GetShopItemRepeatInfo(item_id: number): readonly number[] {
    return this.GetShopNormalConfig()?.daliy_hot_sell_item_repeat_info[item_id] ?? []
  }

  GetChargeGoldExtrGold(charge_gold: number): number {
    return GameUtil.IsIosShenhefu() ? 0 : (this.GetShopNormalConfig()?.charge_gold_extr_gold_list[charge_gold] ?? 0)
  }

  GetChargeGoldShowItemId(index: number): number | undefined {
    return this.GetShopNormalConfig()?.charge_gold_shop_show_item[index]
  }

  GetBuyCoinShowItemId(index: number): number | undefined {
    return this.GetShopNormalConfig()?.buy_coin_shop_show_item[index]
  }

  /** The goods that a shop lists today. */
  GetShopItemList(shop_type: ShopType): ShopGoods[] {
    return this.GetAllGoods(shop_type).filter(goods => IsListedOnDay(goods, TimeUtil.GetKaifuShowDay()))
  }

  GetShopItemConfig(shop_type: ShopType, item_id: number): ShopGoods | undefined {
    return this.GetAllGoods(shop_type).find(goods => goods.item_id === item_id)
  }

  /** The first shop that sells an item; -1 when none does. */
  GetShopTypeByItemID(item_id: number): [shop_type: number, index: number] {
    for (let shop_type = 0; shop_type < ShopType.ST_COUNT; shop_type++) {
      const index = this.GetAllGoods(shop_type).findIndex(goods => goods.item_id === item_id)
      if (index >= 0) return [shop_type, index]
    }
    return [-1, 0]
  }

  GetItemIndexByShopTypeItemID(shop_type: ShopType, item_id: number): number {
    return this.GetShopItemList(shop_type).findIndex(goods => goods.item_id === item_id)
  }

  /** The daily goods of every day in all their sizes, by group. Empty groups are left out. */
  GetHotSellGroups(): { title: string; goods: HotSellGoods[] }[] {
    const config = this.GetShopNormalConfig()
    const all = this.GetAllGoods(ShopType.ST_LIMIT_BUY).flatMap(goods => this.InAllSizes(goods))
    return Array.from({ length: config?.daliy_hot_sell_kind_num ?? 0 }, (_, group) => ({
      title: config?.daliy_hot_sell_kind_name[group] ?? '',
      goods: all.filter(({ kind }) => kind === group + 1),
    })).filter(({ goods }) => goods.length)
  }

  SetShopLimitItemInfo(shop_type: ShopType, limits: Map<number, ShopLimit>): void {
    this.limits.set(shop_type, limits)
  }

  SetShopLimitItemInfoChange(shop_type: ShopType, item_id: number, limit: ShopLimit): void {
    this.limits.set(shop_type, (this.limits.get(shop_type) ?? new Map()).set(item_id, limit))
  }

  GetShopItemLimitNum(shop_type: ShopType, item_id: number): ShopLimit | null {
    return this.limits.get(shop_type)?.get(item_id) ?? null
  }

  /** The limit that a screen shows: the day's before the week's. None for free sale, or before the server has told. */
  GetShownLimit(shop_type: ShopType, goods: ShopGoods): { left: number; most: number; is_weekly: boolean } | null {
    const limit = this.GetShopItemLimitNum(shop_type, goods.item_id)
    if (limit && goods.day_num) return { left: limit.day_limit_left, most: goods.day_num, is_weekly: false }
    if (limit && goods.week_num) return { left: limit.week_limit_left, most: goods.week_num, is_weekly: true }
    return null
  }

  SCFristChargeDoubleInfo(amounts: ReadonlySet<number>): void {
    this.charged_amounts = amounts
  }

  IsFirstDouble(gold: number): boolean {
    return gold === 0 || !this.charged_amounts.has(gold)
  }

  private GetAllGoods(shop_type: ShopType): readonly ShopGoods[] {
    return this.GetShopJsonConfig()?.[shop_type]?.items ?? []
  }

  private InAllSizes(goods: ShopGoods): HotSellGoods[] {
    const sizes = this.GetShopItemRepeatInfo(goods.item_id)
    return (sizes.length ? sizes : [1]).map(buy_count => ({
      ...goods,
      buy_count,
      item_num: goods.item_num * buy_count,
      price: goods.price * buy_count,
    }))
  }
}
