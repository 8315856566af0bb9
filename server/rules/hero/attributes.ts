import attributeTable from '../../../assets/tables/minigame/config_attr_common'
import {
  ATTRIBUTE_FIELDS,
  type Attributes,
  BASE_ATTRIBUTES,
  BaseSlot,
  SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS,
  CurrentSlot,
  FightingCapacity,
} from '../../../src/declarations/attributes'
import type { Role } from '../../role'
import { Deed, did } from '../progress/deeds'

/** A flat amount of an attribute, or with the id 1000 + t a bonus to attribute t in ten-thousandths. */
export type AttributeGain = readonly [id: number, value: number]
type Source = (role: Role) => Iterable<AttributeGain>

const sources: [name: string, source: Source][] = []

/** Adds what a feature gives to each role's attributes. They are summed up anew after each request. */
export function addAttributeSource(name: string, source: Source): void {
  sources.push([name, source])
}

/** All that a role's attributes are made of. */
export function* gainsOf(role: Role): Iterable<[source: string, ...AttributeGain]> {
  for (const [name, source] of sources) for (const gain of source(role)) yield [name, ...gain]
}

interface Strength {
  /** By attribute type. */
  values: number[]
  /** Of the base attributes. */
  bonuses: number[]
  capacity: number
}

function strengthOf(role: Role): Strength {
  const values: number[] = ATTRIBUTE_FIELDS.map(() => 0)
  const bonuses: number[] = ATTRIBUTE_FIELDS.map(() => 0)
  for (const [, id, value] of gainsOf(role)) {
    const [list, type] = id < BONUS ? [values, id] : [bonuses, id - BONUS]
    if (type in list) list[type]! += value
  }
  for (const type of values.keys()) values[type]! += Math.floor(values[type]! * 0.0001 * bonuses[type]!)
  const record = Object.fromEntries(ATTRIBUTE_FIELDS.map((field, type) => [field, values[type]])) as Attributes
  return {
    values,
    bonuses: bonuses.slice(0, BASE_ATTRIBUTES),
    capacity: Math.floor(FightingCapacity(record, attributeTable.fighting_capacity_factor)),
  }
}

/** The other players grow once a day, and are asked for often. */
const strengthOfBots = new WeakMap<Role, Strength>()
export const forgetAttributes = (bot: Role): void => void strengthOfBots.delete(bot)

function strength(role: Role): Strength {
  if (!role.isBot) return strengthOf(role)
  if (!strengthOfBots.has(role)) strengthOfBots.set(role, strengthOf(role))
  return strengthOfBots.get(role)!
}

export const capacityOf = (role: Role): number => strength(role).capacity
/** Its attributes by their type, as other players and battles see them. */
export const attributesOf = (role: Role): readonly number[] => strength(role).values
export const baseBonusesOf = (role: Role): readonly number[] => strength(role).bonuses

/** As each player has last heard them. */
const told = new WeakMap<Role, Strength>()

/** The whole record tells them; later only changes are told. */
export const noteAttributes = (role: Role): void => void told.set(role, strengthOf(role))

/** Tells the player what has changed since the last time. Gives whether a bonus has: only the whole record tells those. */
export function refreshAttributes(role: Role): boolean {
  const before = told.get(role)
  if (!before) return false
  const now = strengthOf(role)
  told.set(role, now)
  for (const [type, value] of now.values.entries()) {
    if (value === before.values[type]) continue
    role.push(1402, 'HHi', 0, BaseSlot(type), value)
    role.push(1402, 'HHi', 0, CurrentSlot(type), value)
  }
  if (now.capacity !== before.capacity) role.push(1442, 'I', now.capacity)
  if (now.capacity > before.capacity) did(role, Deed.ReachPower, now.capacity)
  return String(now.bonuses) !== String(before.bonuses)
}
