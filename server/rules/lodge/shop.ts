/*
 * Runs a daily stall of wares drawn from a pool, bought with coins and replaced for a price that
 * depends on the refreshes so far. Its rows and bought arrays run side by side by slot, so they
 * must be replaced together. Buying and refreshing are both refused until the player's lands reach
 * open_hunt_level. Spending on bait is also passed on from here to the hunting goals.
 */
import { LodgeRefusal } from '../../../assets/errorcodes/lodge'
import table from '../../../assets/tables/minigame/pet/config_pet'
import { HUNTING_CHANGE_TYPE as Change } from '../../../src/declarations/features/hunting'
import { GetRefreshPrice } from '../../../src/declarations/features/lodge'
import { StructSize } from '../../../src/net/StructSize'
import { drawSome, luck, type Random } from '../../random'
import type { Role } from '../../role'
import { takeAll } from '../economy/goods'
import { handOver, padded } from '../economy/offers'
import { reportHunt } from '../hunting/goals'
import { lands } from '../hunting/grounds'
import { tellChange } from '../hunting/hunter'
import { Refusal, type Request } from '../notices'
import { Deed, did, onDeed } from '../progress/deeds'
import { perDay, serverDay, startOfServerDay } from '../schedule/days'

const { open_hunt_level, item_pool, refresh_consume } = table.hunting_coin_shop
const SLOTS = StructSize.MAX_HUNTING_COIN_SHOP_ITEM_NUM
const ON_SALE = 9
/** As many as its message can tell. */
const MOST_REFRESHES = 0x7fff

/**
 * Draws by the weight in column 3, then sorts by pool row: a draw of 7, 2, 5 is laid out as 2, 5,
 * 7.
 */
const stock = (random?: Random) => ({
  /** By the slot: its row of the pool, and how often it was bought. */
  rows: drawSome([...item_pool.keys()], ON_SALE, row => item_pool[row]![3], random).sort((a, b) => a - b),
  bought: padded([], ON_SALE),
})

export const stall = perDay('lodge.shop', role => ({
  ...stock(luck('lodge.shop', role.id, serverDay(role.game))),
  refreshes: 0,
}))

export function tellShop(role: Role): void {
  const { rows, bought, refreshes } = stall(role)
  role.push(3178, message => {
    // The arrays below are padded to SLOTS, so rows.length tells how many of their places are
    // wares.
    message.WriteFMT('Ihh', [startOfServerDay(role.game, serverDay(role.game) + 1), refreshes, rows.length])
    message.WriteFMT('h'.repeat(SLOTS), padded(rows, SLOTS))
    message.WriteFMT('c'.repeat(SLOTS), padded(bought, SLOTS))
  })
}

export const refreshShop: Request = role => {
  if (lands(role).level < open_hunt_level) return LodgeRefusal.ShopLocked
  const own = stall(role)
  // The price uses the count before this refresh, which is raised only once the payment has gone
  // through.
  if (!takeAll(role, [GetRefreshPrice(refresh_consume, own.refreshes)], 'OnShopRefresh')) return Refusal.NoItems
  // Writes into the day's own stall object. New rows come with fresh purchase counts, so no limit
  // used up on an old ware carries over to the new one in its slot.
  Object.assign(own, stock(), { refreshes: Math.min(MOST_REFRESHES, own.refreshes + 1) })
  tellShop(role)
  return undefined
}

export const buyWare: Request = (role, slot) => {
  if (lands(role).level < open_hunt_level) return LodgeRefusal.ShopLocked
  const { rows, bought } = stall(role)
  // On an array this tests the index: with nine rows, slot 8 passes and slot 9 does not.
  if (!(slot in rows)) return Refusal.NotNow
  const [id, num, price, , limit] = item_pool[rows[slot]!]!
  if (bought[slot]! >= limit) return LodgeRefusal.SoldOut
  if (!takeAll(role, [[table.coin_item_id, price]], 'ShopUse')) return Refusal.NoItems
  // The count goes up before it is passed on, so the message carries the new total.
  tellChange(role, Change.CT_COIN_SHOP_BUY_COUNT, slot, ++bought[slot]!)
  handOver(role, [[id, num]], 'OnHuntingShop')
  did(role, Deed.BuyInShop)
  return undefined
}

onDeed((role, deed, shells) => {
  if (deed === Deed.SpendOnBait) reportHunt(role, { spentOnBait: shells })
})
