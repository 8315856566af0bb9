/*
 * Settles the tug over carts between a yard's owner and one snatcher at a time. Whenever
 * sendWorkers changes a gang, setOff brings the cart's distance up to date and fixes a new speed
 * and time of arrival; between such changes the cart's state stays untouched. Later, arrive takes
 * out the carts whose time has come and gives each to the winning side. A player's goods then wait
 * in the yard until claimGoods.
 */
import { CartRefusal } from '../../../assets/errorcodes/manor'
import { SURPRISES } from '../../../assets/manor/goods'
import table from '../../../assets/tables/minigame/manor/config_manor'
import {
  BOX_RESOURCE,
  ManorChangeType as Change,
  GetPullSeconds,
  GetPullSpeed,
  ManorSnatchRecordType,
  ResourceInfoChangeType,
} from '../../../src/declarations/features/manor'
import { RandBuffType } from '../../../src/declarations/features/weekend'
import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import { luck, pick } from '../../random'
import type { Role } from '../../role'
import { countOf, type Good, give, showRewards } from '../economy/goods'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { weekendPercent } from '../schedule/weekends'
import { tellChange, today } from './household'
import { fillPool } from './pools'
import { orderCart } from './supply'
import {
  busyOf,
  type Cart,
  cartOf,
  cartsChanged,
  freeOf,
  isIdle,
  keepJob,
  record,
  resourceOf,
  rulesOf,
  tellEnemies,
  tellWaiting,
  yard,
} from './yard'

const tellBusy = (role: Role) => tellChange(role, Change.CT_COLLECT_WORKER_NUM, busyOf(role))

/** From where the cart is now, with the workers that it has now. */
function setOff(owner: Role, cart: Cart): void {
  const [, , , length, level_percent] = rulesOf(cart)
  // Must run before the speed is replaced, since the time since the last change was pulled at the
  // old one. Distance 10 at speed 2 for 5 seconds becomes 20.
  cart.distance += cart.speed * (now() - cart.since)
  const weekend_percent = weekendPercent(owner.game, RandBuffType.RBT_MANOR)
  cart.speed = GetPullSpeed(table, {
    ...cart,
    level_percent,
    weekend_percent,
    is_protected: yard(owner).protection > 0,
  })
  // A cart that stands still gets 0 for both times. nextArrival and arrive read an endsAt of 0 as
  // no arrival.
  cart.since = cart.speed && now()
  cart.endsAt = cart.speed && now() + GetPullSeconds(cart.distance, length, cart.speed)
}

function findRefusal(role: Role, owner: Role, cart: Cart, sent: number, change: number): number | undefined {
  // Someone else's gang is already pulling: sent is the count of this player's own workers, so 0
  // means that the snatcher is another.
  if (owner !== role && cart.snatcher.count && !sent) return CartRefusal.Taken
  // With room for 5 and 3 sent, a change of 3 makes 6 and is refused, as is -4, which makes -1.
  if (sent + change < 0 || sent + change > rulesOf(cart)[2]) return Refusal.NotNow
  if (change > freeOf(role)) return CartRefusal.NoWorkers
  // The checks below concern joining a cart, so they are skipped for a side that already has
  // workers on it.
  if (sent || !change) return undefined
  if (owner !== role && yard(role).jobs.some(([id]) => id === owner.id)) return CartRefusal.OneAtATime
  // Only box carts are held back by a full store.
  const isStoreFull = cart.load === BOX_RESOURCE && countOf(role, resourceOf(cart.load)[1]) >= table.box_count_max
  return isStoreFull ? Refusal.NotNow : undefined
}

/** Sends more workers to a cart, or with a change below 0 calls some back. */
export function sendWorkers(role: Role, owner: Role, key: number, change: number): number | undefined {
  const cart = cartOf(owner, key)
  if (!cart) return CartRefusal.Gone
  const gang = owner === role ? cart.owner : cart.snatcher
  // A gang under another id counts as 0 here, which is how findRefusal notices a rival snatcher.
  const refusal = findRefusal(role, owner, cart, gang.id === role.id ? gang.count : 0, change)
  if (refusal || !change) return refusal
  // Looked up before gang.id can turn 0, so a snatcher who calls back the last worker still has
  // the job updated below.
  const snatcher = owner === role ? role.game.roleById(cart.snatcher.id) : role
  // Fatigue is copied when a gang forms and stays as it was for that gang, whatever the day
  // brings, until all its workers are called back.
  if (!gang.count) gang.fatigue = today(role).fatigue
  gang.count += change
  gang.id = gang.count && role.id
  setOff(owner, cart)
  keepJob(owner, owner, cart, !isIdle(cart))
  if (snatcher) keepJob(snatcher, owner, cart, cart.snatcher.count > 0)
  tellBusy(role)
  cartsChanged(owner, ResourceInfoChangeType.RICT_COLLECT)
  return undefined
}

export function nextArrival(owner: Role): number {
  // Finds the earliest arrival, or 0 if no cart is moving: ends of 0, 50 and 40 give 40.
  return yard(owner).carts.reduce((first, { endsAt }) => (endsAt && (!first || endsAt < first) ? endsAt : first), 0)
}

function goodsOf(cart: Cart): Good {
  const [[, item], [, count]] = [resourceOf(cart.load), rulesOf(cart)]
  // A load without an item of its own is a surprise, picked by luck from the cart's arrival time
  // and key. A pick of 2 each with a count of 3 gives 6.
  const [id, each] = item ? [item, 1] : pick(SURPRISES, luck('crate', cart.endsAt, cart.key))!
  return [id, each * count]
}

function bringHome(winner: Role, cart: Cart, workers: number): void {
  const day = today(winner)
  // Three workers on a cart of level 2 add 1 + 3 + 2, so 6, up to the maximum. Bots tire as well,
  // but get no goods.
  day.fatigue = Math.min(table.max_worker_fatigue, day.fatigue + 1 + workers + cart.level)
  if (winner.isBot) return
  tellChange(winner, Change.CT_WORKER_FATIGUE, day.fatigue)
  yard(winner).waiting.push(goodsOf(cart))
  tellWaiting(winner)
  fillPool(winner)
  did(winner, Deed.CollectCart, 1, cart.load)
}

function avenge(owner: Role, snatcher: Role, cart: Cart): void {
  const state = yard(owner)
  // Puts the newest enemy first and drops an earlier mention: 8 joining 5, 8 gives 8, 5. The slice
  // then cuts from the far end.
  state.enemies = [...new Set([snatcher.id, ...state.enemies])].slice(0, StructSize.MAX_MANOR_ENEMY_USER_NUM)
  tellEnemies(owner)
  record(owner, ManorSnatchRecordType.SRT_BE_SNATCHED, snatcher, cart)
  record(snatcher, ManorSnatchRecordType.SRT_SNATCH, owner, cart)
  did(snatcher, Deed.RaidCart)
}

/** Every cart that has reached an end of its track goes to the side that pulled it there. */
export function arrive(owner: Role): void {
  const state = yard(owner)
  // The filter makes a list of its own, so replacing state.carts inside the loop does not disturb
  // it.
  for (const cart of state.carts.filter(({ endsAt }) => endsAt && endsAt <= now())) {
    const snatcher = owner.game.roleById(cart.snatcher.id)
    state.carts = state.carts.filter(other => other !== cart)
    for (const party of snatcher ? [owner, snatcher] : [owner]) {
      keepJob(party, owner, cart, false)
      tellBusy(party)
    }
    // A positive speed means that the cart was pulled toward the snatcher. If no role is found for
    // the snatcher, the cart goes to the owner whatever its direction.
    if (snatcher && cart.speed > 0) {
      bringHome(snatcher, cart, cart.snatcher.count)
      avenge(owner, snatcher, cart)
    } else {
      // Each cart that comes home to the owner uses up one protection, down to 0; a snatched one
      // uses none.
      state.protection = Math.max(0, state.protection - 1)
      bringHome(owner, cart, cart.owner.count)
      did(owner, Deed.CollectOwnCart)
    }
  }
  orderCart(owner)
  cartsChanged(owner, ResourceInfoChangeType.RICT_COLLECT_FINISH)
}

export const claimGoods: Request = role => {
  // Empties the waiting list before anything is given, so a repeated claim finds nothing.
  const goods = yard(role).waiting.splice(0)
  tellWaiting(role)
  give(role, goods, 'ManorCart', false)
  if (goods.length) showRewards(role, goods)
  return undefined
}
