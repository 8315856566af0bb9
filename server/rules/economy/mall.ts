/*
 * Sells shop goods and packs of coins. A purchase looks up today's offer, passes the checks on
 * amount, level, army, ownership and limits, and is charged last, so a refusal costs nothing. Then
 * the goods are handed over, the day and week counts grow, and the client and the deeds hear of
 * it. Limits are counted in purchases, and each purchase holds item_num items.
 */
import { ArmyRefusal } from '../../../assets/errorcodes/army'
import { ShopRefusal } from '../../../assets/errorcodes/shop'
import { offersOf } from '../../../assets/mall/all'
import type { Offer } from '../../../assets/mall/offer'
import shop from '../../../assets/tables/config_shop'
import { MoneyID } from '../../../src/declarations/money'
import {
  GetGoodsPrice,
  GetNeededLevel,
  GetPackCoins,
  GetPriceItemId,
  IsListedOnDay,
  MAX_BOUGHT_ITEMS,
  ShopType,
} from '../../../src/declarations/shop'
import type { Role } from '../../role'
import { findArmy } from '../army/armies'
import { type Notice, Refusal, refuse } from '../notices'
import { Deed, did } from '../progress/deeds'
import { perDay, perWeek, serverDay } from '../schedule/days'
import { countOf, give, takeAll } from './goods'

/** Purchases by shop and item. */
const noPurchases = () => ({ bought: new Map<string, number>() })
const today = perDay('mall.day', noPurchases)
const thisWeek = perWeek('mall.week', noPurchases)
/**
 * The shop is part of the key, so the same item sold in two shops has a separate count in each.
 */
const keyOf = ({ shop, goods }: Offer) => `${shop}|${goods.item_id}`

const isLimited = ({ goods }: Offer) => goods.day_num > 0 || goods.week_num > 0
export const isOwned = (role: Role, { goods, is_unique }: Offer) => is_unique && countOf(role, goods.item_id) > 0

/** Purchases left. A limit that the goods don't have leaves any number. */
function leftOf(role: Role, offer: Offer): { day: number; week: number } {
  if (isOwned(role, offer)) return { day: 0, week: 0 }
  // A limit of 5 with 3 bought leaves 2. The floor of 0 holds even if more were bought than the
  // limit allows.
  const left = (most: number, { bought }: ReturnType<typeof noPurchases>) =>
    most ? Math.max(0, most - (bought.get(keyOf(offer)) ?? 0)) : Number.POSITIVE_INFINITY
  return { day: left(offer.goods.day_num, today(role)), week: left(offer.goods.week_num, thisWeek(role)) }
}

/** On the wire a limit that the goods don't have is 0. */
function limitOf(role: Role, offer: Offer): number[] {
  const { item_id, day_num, week_num } = offer.goods
  const { day, week } = leftOf(role, offer)
  // With 3 left today but 2 this week, the day's number goes out as 2. The && sends 0 for a
  // missing limit and so keeps the infinity of leftOf off the wire.
  return [item_id, day_num && Math.min(day, week), week_num && week]
}

export function tellLimits(role: Role, kind: ShopType): void {
  const limited = offersOf(kind).filter(isLimited)
  role.push(2800, message => {
    message.WriteFMT('ii', [kind, limited.length])
    for (const offer of limited) message.WriteFMT('Hhi', limitOf(role, offer))
  })
}

/** Takes a whole price, or tells how much is lacking. */
export function charge(role: Role, money: number, price: number): boolean {
  if (takeAll(role, [[money, price]], 'ShopUse')) return true
  refuse(role, [ShopRefusal.TooDear, price - countOf(role, money)])
  return false
}

/** Why a role may not buy so many, money apart. */
function objection(role: Role, offer: Offer, count: number): Notice | undefined {
  const { goods } = offer
  if (count < 1 || count * goods.item_num > MAX_BOUGHT_ITEMS) return Refusal.NotNow
  if (role.level < GetNeededLevel(goods)) return [Refusal.LowLevel, GetNeededLevel(goods)]
  if (offer.shop === ShopType.ST_ARMY_SHOP && !findArmy(role)) return ArmyRefusal.NoArmy
  // Must come before the limits: leftOf gives 0 for an owned item, which would be told as none
  // left this week.
  if (isOwned(role, offer)) return ShopRefusal.Owned
  const { day, week } = leftOf(role, offer)
  if (count <= Math.min(day, week)) return undefined
  // On a tie the week is named, since the next day alone wouldn't help. The number is in items: 2
  // purchases left of 10 items each are told as 20.
  if (week <= day) return week ? [ShopRefusal.FewerThisWeek, week * goods.item_num] : ShopRefusal.NoneThisWeek
  return day ? [ShopRefusal.FewerToday, day * goods.item_num] : ShopRefusal.NoneToday
}

/** Sells so many purchases of an item. `is_auto` goes back as it came: it tells the client who asked. */
export function buy(role: Role, kind: ShopType, item_id: number, count: number, is_auto: number): void {
  const day = serverDay(role.game)
  const offer = offersOf(kind).find(({ goods }) => goods.item_id === item_id && IsListedOnDay(goods, day))
  const refusal = offer ? objection(role, offer, count) : ShopRefusal.NotOnSale
  // Without an offer the refusal is NotOnSale, so there is a notice to send in either case.
  if (!offer || refusal) return void refuse(role, refusal!)
  const { goods } = offer
  if (!charge(role, GetPriceItemId(goods.price_type), GetGoodsPrice(goods, count))) return
  // Before the answer: a screen that buys what it lacks goes on as soon as it hears it.
  give(role, [[item_id, count * goods.item_num]], '', false)
  if (isLimited(offer)) {
    // Both counts grow even if the goods have just one limit. This comes before the push, so that
    // limitOf tells what is left after the purchase.
    for (const { bought } of [today(role), thisWeek(role)]) {
      bought.set(keyOf(offer), (bought.get(keyOf(offer)) ?? 0) + count)
    }
    role.push(2801, 'iHhi', kind, ...limitOf(role, offer))
  }
  role.push(2808, 'HHi', item_id, count * goods.item_num, is_auto)
  did(role, Deed.BuyInShop, count)
  if (GetPriceItemId(goods.price_type) === MoneyID.Gold) did(role, Deed.BuyForShells, count)
  if (kind === ShopType.ST_BAIT_SHOP) did(role, Deed.SpendOnBait, GetGoodsPrice(goods, count))
}

/** The paid packs count from 0. */
export function buyCoins(role: Role, index: number): void {
  const { coin_list, level_coin_percent } = shop.coin_buy_info
  // The index applies after the filter: with prices 0, 10 and 50, index 1 is the pack for 50. An
  // index outside the list finds no pack and is refused.
  const pack = coin_list.filter(([, price]) => price > 0)[index]
  if (!pack) refuse(role, ShopRefusal.NotOnSale)
  else if (charge(role, MoneyID.Gold, pack[1])) {
    give(role, [[MoneyID.Coin, GetPackCoins(pack, role.level, level_coin_percent)]], '', false)
    did(role, Deed.BuyInShop)
    did(role, Deed.BuyForShells)
  }
}
