/*
 * Keeps the tracks of a yard supplied with carts. The first opening fills each track, a timer
 * later refills empty ones one at a time, and a refresh replaces the carts that nobody pulls.
 * Carts with workers on either side stay through a refresh, since contests refer to them by key.
 */
import { CartRefusal } from '../../../assets/errorcodes/manor'
import { Load } from '../../../assets/manor/goods'
import table from '../../../assets/tables/minigame/manor/config_manor'
import { ADFromType } from '../../../src/declarations/ads'
import {
  ManorChangeType as Change,
  ManorSnatchRecordType,
  ResourceInfoChangeType,
} from '../../../src/declarations/features/manor'
import { MoneyID } from '../../../src/declarations/money'
import { MINUTE } from '../../calendar'
import { now } from '../../clock'
import { luck, pick } from '../../random'
import type { Role } from '../../role'
import { adStep } from '../economy/ads'
import { takeAll } from '../economy/goods'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { household, tellChange, today } from './household'
import { type Cart, cartOf, cartsChanged, isIdle, newCart, record, resourceOf, yard } from './yard'

/** An empty track gets a new cart after this time. */
const RESTOCK = 8 * MINUTE
const KEYS = [...Array(table.max_resource_num).keys()]
/** From this level on a cart is worth a line in the log. */
const RARE = 3
const MOST_ALIKE = 2

const { Wood, Stone, Grain, Chests, Coins, Shells, Hourglasses, Feed, Mystery } = Load
/** Each as often as it comes. */
const ODDS = [
  Wood,
  Wood,
  Wood,
  Wood,
  Stone,
  Stone,
  Stone,
  Grain,
  Grain,
  Chests,
  Chests,
  Chests,
  Coins,
  Coins,
  Shells,
  Hourglasses,
  Feed,
  Mystery,
]
/** A new player finds one of everything that the first steps need. */
const FIRST = [Wood, Grain, Chests, Stone, Shells, Stone]

function addCart(role: Role, ...terms: Parameters<typeof newCart>): Cart {
  const cart = newCart(...terms)
  // Sorted by key, because carts are dealt to whichever track is empty and not in order.
  yard(role).carts = [...yard(role).carts, cart].sort((a, b) => a.key - b.key)
  return cart
}

/** Every second level of the manor brings a better kind of cart. */
function deal(role: Role, key: number): void {
  // The refresh counters are part of the seed, so two refreshes at the same moment still draw
  // different carts.
  const random = luck('cart', role.id, key, now(), today(role).freeRefreshes, today(role).paidRefreshes)
  const isScarce = (kind: Load) => yard(role).carts.filter(cart => cart.load === kind).length < MOST_ALIKE
  // Nine kinds with two of each allowed leave a choice as long as fewer than 18 carts stand in the
  // yard.
  const load = pick(ODDS.filter(isScarce), random)!
  // A manor at level 0 draws from 2 levels and one at level 3 from 4, as far as the load has that
  // many.
  const levels = Math.min(resourceOf(load)[2].length, 2 + Math.ceil(household(role).level / 2))
  // The power favors low levels: with 4 levels, a draw of 0.5 becomes about 0.38 and gives level 1
  // instead of 2. The cart starts with 32 to 68 percent of the track before it.
  const cart = addCart(role, key, load, Math.floor(levels * random() ** 1.4), 0.32 + 0.36 * random())
  if (cart.level >= RARE) record(role, ManorSnatchRecordType.SRT_REFRESH, role, cart)
}

const emptyTracks = (role: Role) => KEYS.filter(key => !cartOf(role, key))

/** The first carts of a manor. Tells whether it was without. */
export function openYard(role: Role): boolean {
  const state = yard(role)
  if (state.isDealt) return false
  state.isDealt = true
  for (const key of KEYS) {
    if (role.isSeasoned) deal(role, key)
    else addCart(role, key, FIRST[key]!, 0)
  }
  return true
}

export function orderCart(role: Role): void {
  // A timer that already runs is kept; 0 means that none does.
  yard(role).nextCartAt ||= now() + RESTOCK
}

export function restock(role: Role): void {
  const [key, further] = emptyTracks(role)
  // Cleared before `orderCart`, which would otherwise keep the old time.
  yard(role).nextCartAt = 0
  if (key === undefined) return
  deal(role, key)
  if (further !== undefined) orderCart(role)
  cartsChanged(role, ResourceInfoChangeType.RICT_REFRESH_ADD)
}

export function replaceIdleCarts(role: Role): void {
  const state = yard(role)
  state.carts = state.carts.filter(cart => !isIdle(cart))
  // The tracks are all filled below, so there is nothing left to wait for.
  state.nextCartAt = 0
  for (const key of emptyTracks(role)) deal(role, key)
  cartsChanged(role, ResourceInfoChangeType.RICT_REFRESH_ALL)
}

export const refreshCarts: Request = (role, isFree, byVideo, isVideoOver) => {
  // The request that opens the yard gets its first carts without a price and without using up a
  // refresh.
  if (openYard(role)) {
    tellChange(role, Change.CT_FIRST_REFRESH_RESOURCE, 1)
    cartsChanged(role, ResourceInfoChangeType.RICT_REFRESH_ALL)
    return undefined
  }
  const day = today(role)
  if (!emptyTracks(role).length && !yard(role).carts.some(isIdle)) return CartRefusal.AllBusy
  if (isFree && day.freeRefreshes <= 0) return Refusal.NoAttempts
  // The last row whose start has been reached applies, so the rows must ascend: with starts at 0,
  // 5 and 10, the seventh paid refresh is followed by one at the price of row 5.
  const price = isFree
    ? table.free_refresh_resource_need_gold
    : table.refresh_resource_need_gold.findLast(([from]) => from <= day.paidRefreshes)![1]
  if (isFree && byVideo) {
    // Until the video step is done, nothing is replaced and no attempt is used.
    if (!adStep(role, ADFromType.ADFT_ManorRefreshResource, !isVideoOver)) return undefined
  } else if (!takeAll(role, [[MoneyID.Gold, price]], 'ManorRefresh')) return Refusal.NoItems
  // The counters change before the carts are dealt, as the draw depends on them.
  if (isFree) tellChange(role, Change.CT_FREE_REFRESH_RESOURCE_COUNT, --day.freeRefreshes)
  else tellChange(role, Change.CT_REFRESH_RESOURCE_COUNT, ++day.paidRefreshes)
  replaceIdleCarts(role)
  did(role, Deed.RefreshCarts)
  return undefined
}
