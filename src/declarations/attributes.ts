/** The combat attributes, in wire order. */
export enum AttributeType {
  AT_INVALID = -1,
  AT_ATTACK_SPEED = 0,
  AT_HP = 1,
  AT_ATTACK = 2,
  AT_DEFENSE = 3,
  AT_VAMPIRE = 4,
  AT_ANTI_ATTACK = 5,
  AT_DOUBLE_ATTACK = 6,
  AT_SHUN = 7,
  AT_CRIT = 8,
  AT_XUANYUN = 9,
  AT_IGNORE_VAMPIRE = 10,
  AT_IGNORE_ANTI_ATTACK = 11,
  AT_IGNORE_DOUBLE_ATTACK = 12,
  AT_IGNORE_SHUN = 13,
  AT_IGNORE_CRIT = 14,
  AT_IGNORE_XUANYUN = 15,
  AT_TYRANNY = 16,
  AT_CHARITY = 17,
  AT_DAMAGE_ADD = 18,
  AT_DAMAGE_SUB = 19,
  AT_MUDDY = 20,
  AT_FORBID_RECOVER = 21,
  AT_RECOVER = 22,
  AT_BULLY = 23,
  AT_ROB = 24,
  AT_GLADIATOR = 25,
  AT_SPEEDUP = 26,
  AT_COUNT = 27,
}

/** Where each attribute stands in a record and in the table of capacity factors: the place is its `AttributeType`. */
export const ATTRIBUTE_FIELDS = [
  'attack_speed',
  'hp',
  'attack',
  'defense',
  'vampire',
  'anti_attack',
  'double_attack',
  'shun',
  'crit',
  'xuanyun',
  'ignore_vampire',
  'ignore_anti_attack',
  'ignore_double_attack',
  'ignore_shun',
  'ignore_crit',
  'ignore_xuanyun',
  'tyranny',
  'charity',
  'damage_add',
  'damange_sub',
  'muddy',
  'forbid_recover',
  'recover',
  'bully',
  'rob',
  'gladiator',
  'speedup',
] as const
export type AttributeField = (typeof ATTRIBUTE_FIELDS)[number]
export type Attributes = Record<AttributeField, number>

/** The first four have flat amounts and bonuses; the others are chances and strengths. */
export const BASE_ATTRIBUTES = 4

/** In tables and lists the id 1000 + t is a bonus to attribute t, in ten-thousandths. */
export const SEC_PERCENT_ATTR_START_CONFIG_INDEX = 1000

/** The id under which changes of the fighting capacity are shown. */
export const CAPACITY_ATTR_INDEX = 9999

/** How the server numbers a role's values: the level, then each attribute's current and base value. */
export enum CharIntAttrsIndex {
  ATTR_LEVEL = 0,
  ATTR_ATTACK_SPEED = 1,
  ATTR_ATTACK_SPEED_BASE = 2,
  ATTR_HP = 3,
  ATTR_HP_BASE = 4,
  ATTR_ATTACK = 5,
  ATTR_ATTACK_BASE = 6,
  ATTR_DEFENSE = 7,
  ATTR_DEFENSE_BASE = 8,
  ATTR_VAMPIRE = 9,
  ATTR_VAMPIRE_BASE = 10,
  ATTR_ANTI_ATTACK = 11,
  ATTR_ANTI_ATTACK_BASE = 12,
  ATTR_DOUBLE_ATTACK = 13,
  ATTR_DOUBLE_ATTACK_BASE = 14,
  ATTR_SHUN = 15,
  ATTR_SHUN_BASE = 16,
  ATTR_CRIT = 17,
  ATTR_CRIT_BASE = 18,
  ATTR_XUANYUN = 19,
  ATTR_XUANYUN_BASE = 20,
  ATTR_IGNORE_VAMPIRE = 21,
  ATTR_IGNORE_VAMPIRE_BASE = 22,
  ATTR_IGNORE_ANTI_ATTACK = 23,
  ATTR_IGNORE_ANTI_ATTACK_BASE = 24,
  ATTR_IGNORE_DOUBLE_ATTACK = 25,
  ATTR_IGNORE_DOUBLE_ATTACK_BASE = 26,
  ATTR_IGNORE_SHUN = 27,
  ATTR_IGNORE_SHUN_BASE = 28,
  ATTR_IGNORE_CRIT = 29,
  ATTR_IGNORE_CRIT_BASE = 30,
  ATTR_IGNORE_XUANYUN = 31,
  ATTR_IGNORE_XUANYUN_BASE = 32,
  ATTR_TYRANNY = 33,
  ATTR_TYRANNY_BASE = 34,
  ATTR_CHARITY = 35,
  ATTR_CHARITY_BASE = 36,
  ATTR_DAMAGE_ADD = 37,
  ATTR_DAMAGE_ADD_BASE = 38,
  ATTR_DAMAGE_SUB = 39,
  ATTR_DAMAGE_SUB_BASE = 40,
  ATTR_MUDDY = 41,
  ATTR_MUDDY_BASE = 42,
  ATTR_FORBID_RECOVER = 43,
  ATTR_FORBID_RECOVER_BASE = 44,
  ATTR_RECOVER = 45,
  ATTR_RECOVER_BASE = 46,
  ATTR_BULLY = 47,
  ATTR_BULLY_BASE = 48,
  ATTR_ROB = 49,
  ATTR_ROB_BASE = 50,
  ATTR_GLADIATOR = 51,
  ATTR_GLADIATOR_BASE = 52,
  ATTR_SEPEEDUP = 53,
  ATTR_SEPEEDUP_BASE = 54,
  ATTR_COUNT = 55,
}

export const CurrentSlot = (type: AttributeType): CharIntAttrsIndex => 2 * type + 1
export const BaseSlot = (type: AttributeType): CharIntAttrsIndex => 2 * type + 2

/** By attribute: what a point is worth by itself, and which share of the flat sum it adds. */
export type CapacityFactors = Partial<Record<AttributeField, readonly number[]>>

/** How strong a role, pet or monster is. Not rounded: whoever shows or compares it rounds down. */
export function FightingCapacity(values: Attributes, factors: CapacityFactors | null | undefined): number {
  if (!factors) return 0
  const flat = (sum: number, field: AttributeField) => sum + values[field] * (factors[field]?.[0] ?? 0)
  const special = ATTRIBUTE_FIELDS.slice(BASE_ATTRIBUTES)
  const sum = ATTRIBUTE_FIELDS.slice(0, BASE_ATTRIBUTES).reduce(flat, 0) + special.reduce(flat, 0)
  return sum + special.reduce((part, field) => part + sum * values[field] * (factors[field]?.[1] ?? 0), 0)
}
