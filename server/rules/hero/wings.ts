/*
 * Keeps a role's wing progress in one record and serves it three ways: as messages to the client,
 * as attribute gains and as the wing others see. Upgrades, skins and energies index straight into
 * the rows of the wing table, while facades go by their place in `facades`, both in the record and
 * in the messages. A facade is gained through the goods store, which adds it to the owned set.
 * Gains and looks are worked out from the record when asked for.
 */
import { levelOf } from '../../../assets/tables/config_icons'
import table from '../../../assets/tables/minigame/wing/config_wing'
import { facades } from '../../../assets/wings/kinds'
import { AttributeType } from '../../../src/declarations/attributes'
import { NO_FACADE, WingEnableType, WingEnergyResult } from '../../../src/declarations/features/wings'
import { IconType } from '../../../src/declarations/IconType'
import { grown, perRole, type Role } from '../../role'
import { addStore } from '../economy/goods'
import { type AttributeGain, addAttributeSource } from './attributes'
import { addCompany } from './company'

export const OPENS_AT = levelOf(IconType.Wing)
/** Each step has as many. */
const LEVELS = table.wing_upgrade_info[0]!.length
/** The rich role and the other players grow towards so many steps. */
const USUAL = 10
const BASE_TYPES = [AttributeType.AT_HP, AttributeType.AT_ATTACK, AttributeType.AT_DEFENSE]

export const wings = perRole(
  'wings',
  (role, random) => {
    // Counts levels across all steps and is split below: with ten levels to a step, 94 would
    // become step 9, level 4.
    const reached = grown(role, OPENS_AT, LEVELS * USUAL - 6)
    const best = grown(role, OPENS_AT, table.wing_avatar_info.length - 1)
    // The added 1 lets `best` itself be drawn, since the random number stays below 1.
    const skin = role.rich ? best : Math.floor(random() * (best + 1))
    // Each slot then gets between half and all of this, rounded up: 8 gives 5 to 8.
    const energy = grown(role, OPENS_AT, table.wing_enable_info.length - 1)
    return {
      step: Math.floor(reached / LEVELS),
      level: reached % LEVELS,
      exp: 0,
      skin,
      skins: new Set(role.rich ? [0, 1, 3, skin] : [0, skin]),
      energy: Array.from({ length: WingEnableType.WET_COUNT }, () => Math.ceil(energy * (1 - random() / 2))),
      /** By their index. */
      facade: NO_FACADE,
      facades: new Set(role.rich ? [0, 2] : []),
    }
  },
  { regrows: true },
)

export function tellGrowth(role: Role): void {
  const { level, step, exp } = wings(role)
  role.push(1427, 'hhi', level, step, exp)
}

export function tellSkins(role: Role): void {
  const { skin, skins } = wings(role)
  role.push(1428, `hh${'h'.repeat(skins.size)}`, skin, skins.size, ...skins)
}

export function tellEnergy(role: Role, result = WingEnergyResult.None): void {
  // The format has room for exactly six energies, so the record must hold as many.
  role.push(1429, 'ihhhhhh', result, ...wings(role).energy)
}

export const tellFacade = (role: Role): void => role.push(1637, 'i', wings(role).facade)

export function tellFacades(role: Role): void {
  const owned = [...wings(role).facades]
  role.push(1638, `i${'hh'.repeat(owned.length)}`, owned.length, ...owned.flatMap(index => [index, 0]))
}

for (const [index, { item_id }] of facades.entries()) {
  addStore(item_id, {
    // An owned facade counts as one and `take` leaves it in place, so it cannot be used up; adding
    // it again changes nothing in the set.
    count: role => Number(wings(role).facades.has(index)),
    add(role) {
      wings(role).facades.add(index)
      role.push(1639, 'hh', index, 0)
    },
    take() {},
  })
}

export function wingGains(role: Role): AttributeGain[] {
  if (role.level < OPENS_AT) return []
  const own = wings(role)
  const [, , totals] = table.wing_upgrade_info[own.step]![own.level]!
  const [, bySlot] = table.wing_advance_info[own.step]!
  const [, , [type, base, eachStep]] = table.wing_avatar_info[own.skin]!
  // Energy counts from 1 in the table: energy 1 reads row 0, and energy 0 finds no row and adds
  // nothing.
  const charged = (slot: number) => table.wing_enable_info[own.energy[slot]! - 1]?.[2] ?? 0
  // The slots map to consecutive attribute types from `AT_IGNORE_VAMPIRE` on, so their order must
  // match the enum. The skin's gain rises with the step: base 100 and 20 a step make 160 at step
  // 3.
  return [
    ...totals.map((value, i): AttributeGain => [BASE_TYPES[i]!, value]),
    ...bySlot.map((value, slot): AttributeGain => [AttributeType.AT_IGNORE_VAMPIRE + slot, value + charged(slot)]),
    [type, base + eachStep * own.step],
    ...[...own.facades].flatMap(index => facades[index]?.attrs ?? []),
  ]
}
addAttributeSource('wings', wingGains)

// A worn facade hides the skin; if `facade` points at no entry, the skin shows.
addCompany((role, { looks }) => {
  if (role.level >= OPENS_AT) looks.wing = facades[wings(role).facade]?.id ?? wings(role).skin
})
