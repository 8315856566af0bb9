import animals from '../../../assets/tables/config_huntinganimals'
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/minigame/pet/config_pet'
import {
  type HUNTING_CHANGE_TYPE,
  type HUNTING_OPT_TYPE,
  HuntingIntAttrs,
  HuntingValueChangeType,
  WithBonus,
} from '../../../src/declarations/features/hunting'
import { IconType } from '../../../src/declarations/IconType'
import { now } from '../../clock'
import { perRole, type Role } from '../../role'
import { addStore } from '../economy/goods'
import type { Request } from '../notices'

export const OPENS_AT = levelOf(IconType.Huntting)
/** As much as its message can tell. */
const MOST = 2 ** 31 - 1
const [RECOVER_SECONDS, RECOVER_POWER] = table.hunting_power_recover

/** What answers each op of the hunting request. The role's level is checked before. */
export const huntingRequests = new Map<HUNTING_OPT_TYPE, Request>()

export const purse = perRole('hunting.purse', role => ({
  power: table.max_hunting_power,
  /** 0 while the power is full. */
  recoverAt: 0,
  coins: role.rich ? 200_000 : 0,
  pearls: role.rich ? 50_000 : 0,
}))

export function tellValues(role: Role, reason = HuntingValueChangeType.HVCT_INVALID): void {
  const { power, coins, pearls, recoverAt } = purse(role)
  role.push(3171, 'iiiiI', reason, power, coins, pearls, recoverAt)
}

export function tellChange(role: Role, change: HUNTING_CHANGE_TYPE, first: number, second = 0, third = 0): void {
  role.push(3170, 'iiii', change, first, second, third)
}

/** Without telling the player. Power may pass its cap, and recovers only below it. */
export function changePurse(role: Role, what: 'power' | 'coins' | 'pearls', by: number): void {
  const own = purse(role)
  own[what] = Math.min(MOST, own[what] + by)
  if (own.power >= table.max_hunting_power) own.recoverAt = 0
  else own.recoverAt ||= now() + RECOVER_SECONDS
}

export function recover(role: Role): void {
  purse(role).recoverAt += RECOVER_SECONDS
  changePurse(role, 'power', Math.min(RECOVER_POWER, table.max_hunting_power - purse(role).power))
  tellValues(role)
}

for (const [id, what] of [
  [table.energy_item_id, 'power'],
  [table.coin_item_id, 'coins'],
  [table.rate_item_id, 'pearls'],
] as const) {
  const add = (role: Role, num: number) => {
    changePurse(role, what, num)
    tellValues(role)
  }
  addStore(id, { count: role => purse(role)[what], add, take: (role, num) => add(role, -num) })
}

type AttrSource = (role: Role) => Iterable<readonly [attr: HuntingIntAttrs, value: number]>
const attrSources = new Set<AttrSource>()

/** Adds to the hunting attributes. After a change of it call `tellHuntingAttrs`. */
export function addHuntingAttrs(source: AttrSource): void {
  attrSources.add(source)
}

/** By `HuntingIntAttrs`. */
export function huntingAttrs(role: Role): number[] {
  const values: number[] = Array(HuntingIntAttrs.ATTR_COUNT).fill(0)
  for (const source of attrSources) for (const [attr, value] of source(role)) if (attr in values) values[attr]! += value
  return values
}

export function tellHuntingAttrs(role: Role): void {
  role.push(3182, 'i'.repeat(HuntingIntAttrs.ATTR_COUNT), ...huntingAttrs(role))
}

const saleBonuses = new Set<(role: Role) => number>([role => huntingAttrs(role)[HuntingIntAttrs.ATTR_SELL_COIN_ADD]!])

/** A further bonus on sold animals, in ten-thousandths. */
export function addSaleBonus(source: (role: Role) => number): void {
  saleBonuses.add(source)
}

/** Pays for an animal without telling the player, and gives the coins that it brought. */
export function payFor(role: Role, id: number): number {
  const { sell_coin = 0, sell_exp = 0 } = animals[id] ?? {}
  const bonus = [...saleBonuses].reduce((sum, source) => sum + source(role), 0)
  const paid = WithBonus(sell_coin || sell_exp, bonus)
  changePurse(role, sell_coin ? 'coins' : 'pearls', paid)
  return sell_coin ? paid : 0
}
