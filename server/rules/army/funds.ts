/*
 * Holds each role's two army currencies and registers them as stores, so that the general goods
 * code can count, add and take them.
 */
import { MoneyID } from '../../../src/declarations/money'
import { perRole, type Role } from '../../role'
import { addStore } from '../economy/goods'

const RICH_FUNDS = 50_000

/** A role takes them along from army to army. */
const funds = perRole('army.funds', role => ({
  contribution: role.rich ? RICH_FUNDS : 0,
  cultivation: role.rich ? RICH_FUNDS : 0,
}))

export const tellFunds = (role: Role): void =>
  role.push(2708, 'iii', funds(role).contribution, funds(role).cultivation, 0)

for (const [id, fund] of [
  [MoneyID.ArmyContribute, 'contribution'],
  [MoneyID.ArmyLilian, 'cultivation'],
] as const) {
  // Taking is adding a negative number, so both ways end in tellFunds and the client sees the new
  // amounts.
  const change = (role: Role, num: number) => {
    funds(role)[fund] += num
    tellFunds(role)
  }
  addStore(id, { count: role => funds(role)[fund], add: change, take: (role, num) => change(role, -num) })
}
