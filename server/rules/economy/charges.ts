import { now } from '../../clock'
import { perWorld } from '../../game'
import { perRole, type Role } from '../../role'
import { Deed, did } from '../progress/deeds'
import { earn } from './wallet'

/** A package as the server's table has it, never as a request describes it. Plain gem packs are the plan 0. */
export interface Pack {
  plan: number
  /** Which of the plan's packages. */
  level: number
  /** What it credits, apart from what its plan brings. */
  gems: number
  price: number
}

export interface ChargePlan {
  /** Asked at the order, and again when the payment arrives. */
  mayBuy(role: Role, pack: Pack): boolean
  /** Gives what the plan brings and pushes its new state. The package's gems are there already. */
  deliver(role: Role, pack: Pack): void
}

interface Order {
  number: number
  pack: Pack
  paidAt: number
}

/** Seconds that the make-believe payment takes. */
const PAYING = 1

const plans = new Map<number, ChargePlan>()
const numbers = perWorld('orders', () => ({ last: 0 }))

/** What a role has topped up in all, and its orders that aren't paid yet. */
export const charges = perRole('charges', () => ({ gems: 0, money: 0, orders: [] as Order[] }))

/** A feature names what it sells for money: one plan, or several with the same rules. */
export function addChargePlan(ids: number | readonly number[], plan: ChargePlan): void {
  for (const id of [ids].flat()) {
    if (plans.has(id)) throw new Error(`Two features sell the charge plan ${id}`)
    plans.set(id, plan)
  }
}

/** Free packages are claimed from their feature. */
export const mayBuy = (role: Role, pack: Pack): boolean => pack.price > 0 && !!plans.get(pack.plan)?.mayBuy(role, pack)

/** Hands over a package that is paid, by an order or with vouchers. */
export function deliver(role: Role, pack: Pack): void {
  charges(role).gems += pack.gems
  charges(role).money += pack.price
  if (pack.gems) earn(role, 'gold', pack.gems, 'Charge')
  plans.get(pack.plan)?.deliver(role, pack)
  did(role, Deed.TopUp, pack.gems)
}

/** The number of the order, or nothing for a refusal. Ordered again before it is paid, it is the same order. */
export function placeOrder(role: Role, pack: Pack): number | undefined {
  if (!role.line || !mayBuy(role, pack)) return undefined
  const { orders } = charges(role)
  const open = orders.find(order => order.pack.plan === pack.plan && order.pack.level === pack.level)
  if (open) return open.number
  const number = ++numbers(role.game).last
  orders.push({ number, pack: { ...pack }, paidAt: now() + PAYING })
  return number
}

export const nextPayment = (role: Role): number | undefined => charges(role).orders[0]?.paidAt

export function takePayments(role: Role): void {
  const { orders } = charges(role)
  while (orders[0] && orders[0].paidAt <= now()) {
    const { pack } = orders.shift()!
    if (mayBuy(role, pack)) deliver(role, pack)
  }
}
