import { MoneyID } from '../../../src/declarations/money'
import type { Role } from '../../role'
import { earn, type Money, pay, wallet } from './wallet'

/** Where goods lie that aren't in the bag. */
export interface Store {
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

/** By the item's id. */
export const stores = new Map<number, Store>([
  [MoneyID.Gold, inWallet('gold')],
  [MoneyID.Coin, inWallet('coin')],
  [MoneyID.Voucher, inWallet('voucher')],
])
