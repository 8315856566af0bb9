/*
 * Keeps three kinds of money for each role, with a larger start for rich ones. Every change
 * through earn or pay sends all three amounts to the client, so that its display follows the
 * balance.
 */
import { MoneyID } from '../../../src/declarations/money'
import { perRole, type Role } from '../../role'
import { Deed, did } from '../progress/deeds'

export type Money = 'gold' | 'coin' | 'voucher'

const ITEMS = { gold: MoneyID.Gold, coin: MoneyID.Coin, voucher: MoneyID.Voucher }

export const isMoney = (id: number): boolean => Object.values(ITEMS).includes(id)

export const wallet = perRole(
  'wallet',
  (role): Record<Money, number> =>
    role.rich ? { gold: 999_999, coin: 88_888_888, voucher: 5000 } : { gold: 100, coin: 1000, voucher: 0 },
)

/** `notice` shows the player what came; `reason` names from where. */
export function tellWallet(role: Role, reason = '', notice = false): void {
  const { gold, coin, voucher } = wallet(role)
  role.push(2000, 'lllis32', gold, coin, voucher, notice ? 1 : 0, reason)
}

export function earn(role: Role, money: Money, amount: number, reason = '', notice = true): void {
  wallet(role)[money] += amount
  tellWallet(role, reason, notice)
}

/** Takes the whole price, or nothing: then the player hears what is short. */
export function pay(role: Role, money: Money, price: number, reason = ''): boolean {
  const own = wallet(role)
  // Written as a negation, the test also turns down NaN. A negative price would add money.
  if (!(price >= 0 && own[money] >= price)) {
    // Too few vouchers give false without a message.
    if (money !== 'voucher') role.push(money === 'gold' ? 2003 : 2004)
    return false
  }
  own[money] -= price
  tellWallet(role, reason)
  // The item's id lets listeners tell the kinds of money apart.
  did(role, Deed.Spend, price, ITEMS[money])
  return true
}
