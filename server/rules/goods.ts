import { MoneyID } from '../../src/declarations/money'
import type { Role } from '../role'
import { countInBag, putInBag, takeFromBag } from './bag'
import { Refusal, refuse } from './notices'
import { earn, type Money, pay, wallet } from './wallet'

export type Good = readonly [id: number, num: number]

/** Where goods lie that aren't in the bag. */
interface Store {
  count(role: Role): number
  add(role: Role, num: number, reason: string, notice: boolean): void
  /** Only ever asked for what is there. */
  take(role: Role, num: number, reason: string): void
}

const inWallet = (money: Money): Store => ({
  count: role => wallet(role)[money],
  add: (role, num, reason, notice) => earn(role, money, num, reason, notice),
  take: (role, num, reason) => pay(role, money, num, reason),
})

const stores = new Map<number, Store>([
  [MoneyID.Gold, inWallet('gold')],
  [MoneyID.Coin, inWallet('coin')],
  [MoneyID.Voucher, inWallet('voucher')],
])

/** A feature that counts a currency of its own enters it here; rewards and prices then reach it by the item's id. */
export function addStore(id: number, store: Store): void {
  stores.set(id, store)
}

export const countOf = (role: Role, id: number): number => stores.get(id)?.count(role) ?? countInBag(role, id)

/** Hands out goods of any kind, without a notice when a screen of their own shows them. Gives what found no room. */
export function give(role: Role, goods: Iterable<Good>, reason = '', notice = true): Good[] {
  const left: Good[] = []
  for (const [id, num] of goods) {
    const store = stores.get(id)
    if (store) store.add(role, num, reason, notice)
    else {
      const rest = putInBag(role, id, num, { notice })
      if (rest) left.push([id, rest])
    }
  }
  if (left.length) refuse(role, Refusal.BagFull)
  return left
}

/** Takes the whole price or nothing. */
export function takeAll(role: Role, price: readonly Good[], reason = ''): boolean {
  const sums = new Map<number, number>()
  for (const [id, num] of price) sums.set(id, (sums.get(id) ?? 0) + num)
  for (const [id, num] of sums) if (!(num >= 0) || countOf(role, id) < num) return false
  for (const [id, num] of sums) {
    const store = stores.get(id)
    if (store) store.take(role, num, reason)
    else takeFromBag(role, id, num)
  }
  return true
}

/** Shows the player a window with what came. */
export function showRewards(role: Role, goods: readonly Good[]): void {
  role.push(1539, message => {
    message.WriteFMT('i', [goods.length])
    for (const good of goods) message.WriteFMT('Hh', good)
  })
}
