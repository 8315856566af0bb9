import attributeTable from '../../../assets/tables/minigame/config_attr_common'
import {
  ATTRIBUTE_FIELDS,
  type Attributes,
  BASE_ATTRIBUTES,
  SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS,
  baseSlot,
  currentSlot,
  fightingCapacity,
} from '../../../src/declarations/attributes'
import type { Role } from '../../role'
import { Deed, did } from '../progress/deeds'

/** A flat amount of an attribute, or with the id 1000 + t a bonus to attribute t in ten-thousandths. */
export type AttributeGain = readonly [id: number, value: number]
type Source = (role: Role) => Iterable<AttributeGain>

const sources = new Set<Source>()

/** Adds what a feature gives to each role's attributes. After a change of it call `refreshAttributes`. */
export function addAttributeSource(source: Source): void {
  sources.add(source)
}

interface Strength {
  /** By attribute type. */
  values: number[]
  bonuses: number[]
  capacity: number
}

function strengthOf(role: Role): Strength {
  const values: number[] = ATTRIBUTE_FIELDS.map(() => 0)
  const bonuses: number[] = ATTRIBUTE_FIELDS.map(() => 0)
  for (const source of sources) {
    for (const [id, value] of source(role)) {
      const [list, type] = id < BONUS ? [values, id] : [bonuses, id - BONUS]
      if (type in list) list[type]! += value
    }
  }
  for (const type of values.keys()) values[type]! += Math.floor(values[type]! * 0.0001 * bonuses[type]!)
  const record = Object.fromEntries(ATTRIBUTE_FIELDS.map((field, type) => [field, values[type]])) as Attributes
  return { values, bonuses, capacity: Math.floor(fightingCapacity(record, attributeTable.fighting_capacity_factor)) }
}

/** Follows from the role's state, so it is never kept in the world's file. */
const strengths = new WeakMap<Role, Strength>()

function told(role: Role): Strength {
  if (!strengths.has(role)) strengths.set(role, strengthOf(role))
  return strengths.get(role)!
}

/** For a role without a player: it is computed anew when somebody asks. */
export const forgetAttributes = (role: Role): void => void strengths.delete(role)

export const capacityOf = (role: Role): number => told(role).capacity
/** Its attributes by their type, as other players and battles see them. */
export const attributesOf = (role: Role): readonly number[] => told(role).values
export const baseBonusesOf = (role: Role): readonly number[] => told(role).bonuses.slice(0, BASE_ATTRIBUTES)

let tellRecord: (role: Role) => void = () => {}
/** Only the role's whole record tells its bonuses, so it is told again when they change. */
export function tellBonusesBy(tell: typeof tellRecord): void {
  tellRecord = tell
}

/** Tells the player what has changed since the last time. */
export function refreshAttributes(role: Role): void {
  const before = told(role)
  const now = strengthOf(role)
  for (const [type, value] of now.values.entries()) {
    if (value === before.values[type]) continue
    role.push(1402, 'HHi', 0, baseSlot(type), value)
    role.push(1402, 'HHi', 0, currentSlot(type), value)
  }
  const bonuses = String(baseBonusesOf(role))
  const has_grown = now.capacity > before.capacity
  if (now.capacity !== before.capacity) role.push(1442, 'I', now.capacity)
  Object.assign(before, now)
  if (String(baseBonusesOf(role)) !== bonuses) tellRecord(role)
  if (has_grown) did(role, Deed.ReachPower, now.capacity)
}
