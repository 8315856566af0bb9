/*
 * Deals each player a board of hunting orders, moves them on with hunting events and pays for them
 * when claimed. An order's status is computed from progress and isClaimed on demand, so changing
 * those two fields is enough to move it on. A single order can be replaced while it is unreached,
 * the whole board once all of it is claimed. Rewards of finished orders that nobody claimed go out
 * through sendLeftOver in the board's last callback.
 */
import { LodgeRefusal } from '../../../assets/errorcodes/lodge'
import { ANYWHERE } from '../../../assets/hunting/lodge/tasks'
import { say } from '../../../assets/kit/recipe'
import table from '../../../assets/tables/minigame/pet/config_pet'
import { HuntingTaskStatus as Status, HuntingTaskType as Type } from '../../../src/declarations/features/hunting'
import { ALL_ORDERS } from '../../../src/declarations/features/lodge'
import { StructSize } from '../../../src/net/StructSize'
import { dayOf } from '../../calendar'
import { now } from '../../clock'
import { drawSome, luck, type Random } from '../../random'
import type { Role } from '../../role'
import { takeAll } from '../economy/goods'
import { handOver } from '../economy/offers'
import { onHuntEvent, progressOf } from '../hunting/goals'
import { lands } from '../hunting/grounds'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { perPeriod, serverDay } from '../schedule/days'
import { sendLeftOver } from '../social/left-over'

interface Order {
  id: number
  star: number
  progress: number
  isClaimed: boolean
}

const { task_pool, star_info, refresh_single_task_item, refresh_all_task_item } = table.order_task

/**
 * The goal is column 2 of the pool row, and its own item 2 is the count to reach. An id that is
 * missing from the pool of its star would throw here.
 */
export const goalOf = ({ id, star }: Order) => task_pool[star]!.find(([own]) => own === id)![2]

/** Never the same wish as one of the others, nor an animal of another ground. */
function deal(role: Role, others: Order[], random: Random = Math.random): Order {
  // The star is drawn first, then an order within it, each by the weight in column 1. The star
  // comes from column 0 but later serves as an index into star_info, so the rows must stand in
  // star order.
  const [star] = drawSome(star_info, 1, ([, weight]) => weight, random)[0]!
  const fitting = task_pool[star]!.filter(
    ([id, , , ground]) => [ANYWHERE, lands(role).current].includes(ground) && others.every(other => other.id !== id),
  )
  // Destructuring needs a drawn row: each star's pool must keep at least one order that suits the
  // current ground and is not on the board.
  const [id] = drawSome(fitting, 1, ([, weight]) => weight, random)[0]!
  return { id, star, progress: 0, isClaimed: false }
}

function dealAll(role: Role, random?: Random): Order[] {
  const dealt: Order[] = []
  // Each deal sees the orders dealt before it, which keeps the ids on a board distinct.
  while (dealt.length < StructSize.MAX_HUNTING_ORDER_TASK_NUM) dealt.push(deal(role, dealt, random))
  return dealt
}

export const board = perPeriod(
  'lodge.orders',
  () => dayOf(now()),
  role => {
    // The period's first board draws from luck for this player and day. A later refresh passes no
    // random, so deal falls back on Math.random.
    const orders = dealAll(role, luck('orders', role.id, serverDay(role.game)))
    if (role.rich) orders[0]!.progress = goalOf(orders[0]!)[2]
    return { orders }
  },
  (role, { orders }) => {
    const left = orders.flatMap(order => (statusOf(order) === Status.TS_FINISH ? star_info[order.star]![2] : []))
    sendLeftOver(role, say('狩猎订单', '狩獵訂單', 'hunting orders'), left)
  },
)

function statusOf(order: Order): Status {
  // Claimed is tested first, because a claimed order still has the progress that finished it.
  if (order.isClaimed) return Status.TS_ALREADY_GET
  return order.progress >= goalOf(order)[2] ? Status.TS_FINISH : Status.TS_UNREACH
}

const fieldsOf = (order: Order) => [order.id, order.star, order.progress, statusOf(order)]

export function tellOrders(role: Role): void {
  const { orders } = board(role)
  role.push(3184, 'hhhh'.repeat(orders.length), ...orders.flatMap(fieldsOf))
}

function tellOrder(role: Role, place: number): undefined {
  role.push(3185, 'ihhhh', place, ...fieldsOf(board(role).orders[place]!))
}

function refreshAll(role: Role): number | undefined {
  if (!board(role).orders.every(order => order.isClaimed)) return LodgeRefusal.OrdersOpen
  // Payment comes after the check of the board, so a refusal for open orders costs nothing.
  if (!takeAll(role, [refresh_all_task_item], 'OnOrderRefresh')) return Refusal.NoItems
  board(role).orders = dealAll(role)
  tellOrders(role)
  did(role, Deed.RefreshHuntingOrder)
  return undefined
}

export const refreshOrder: Request = (role, place) => {
  if (place === ALL_ORDERS) return refreshAll(role)
  const { orders } = board(role)
  // A finished order is refused too, or its unclaimed reward would be lost with it.
  if (!orders[place] || statusOf(orders[place]) !== Status.TS_UNREACH) return Refusal.NotNow
  if (!takeAll(role, [refresh_single_task_item], 'OnOrderRefresh')) return Refusal.NoItems
  // The old order is still on the board while the new one is drawn, so the replacement also
  // differs from the order it replaces.
  orders[place] = deal(role, orders)
  did(role, Deed.RefreshHuntingOrder)
  return tellOrder(role, place)
}

export const claimOrder: Request = (role, place) => {
  const order = board(role).orders[place]
  if (!order || statusOf(order) !== Status.TS_FINISH) return Refusal.NotNow
  // From here statusOf gives TS_ALREADY_GET, so a second claim is refused.
  order.isClaimed = true
  handOver(role, star_info[order.star]![2], 'OnOrder')
  // Stars count from 0 here, and the deed gets them one higher: star 0 is reported as 1.
  did(role, Deed.FinishHuntingOrder, 1, order.star + 1)
  return tellOrder(role, place)
}

onHuntEvent((role, event) => {
  for (const [place, order] of board(role).orders.entries()) {
    const goal = goalOf(order)
    // A customer wants the animal itself: one that is kept does not count.
    const wantsAnimal = goal[0] === Type.TT_CATCH_ANIMAL || goal[0] === Type.TT_CATCH_TYPE_ANIMAL
    // Animal goals get an event holding just the animal handed in, under the name caught; other
    // goals get the event whole.
    const after = progressOf(role, goal, order.progress, wantsAnimal ? { caught: event.handedIn } : event)
    if (after === order.progress) continue
    order.progress = after
    tellOrder(role, place)
  }
})
