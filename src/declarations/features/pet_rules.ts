import { StructSize } from '../../net/StructSize'
import {
  AttributeType as AT,
  ATTRIBUTE_FIELDS,
  BASE_ATTRIBUTES,
  SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS,
} from '../attributes'
import {
  type BreakStage,
  type PassiveLevel,
  PET_ATTRIBUTES,
  PET_RESISTANCES,
  type PetCost,
  type PetGain,
  PET_RUNE_INT32_POS_TYPE as Place,
  PetRuneSkillID as Skill,
} from './pets'

/** What client and server must work out alike: a preview is what the pet then gets, a refund what it was shown. */

/** The entries of the pets' table that these rules read. */
export interface PetRules {
  upgrade_info: [costs: PetCost[]][]
  break_info: BreakStage[]
  upgrade_attr_fator: number[]
  passive_skill_level: number[]
  passive_skill_info: [pet_id: number, levels: PassiveLevel[]][]
  rune_attr_pool: Record<number, [unknown, unknown, values: number[]]>
  rune_skill_param: [skill_id: number, levels: number[][]][]
}

export interface PetKind {
  pet_id: number
  original_attr: number[]
  upgrade_attr: [first_level: number, gains: number[]][]
  /** By grade, in hundredths. */
  growth: number[]
  ignore_growth: number[]
}

export interface PetRank {
  /** From 0. */
  level: number
  break_level: number
}

export interface PetTalent {
  growth_color: number
  ignore_growth_color: number
  aptitude_list: number[]
}

export const Outranks = (one: PetRank, other: PetRank): boolean =>
  (one.break_level - other.break_level || one.level - other.level) > 0

/** Its level is the cap of its stage. */
export const IsBreakDue = (rules: PetRules, pet: PetRank): boolean =>
  rules.break_info[pet.break_level]?.[0] === pet.level + 1

/** The break-through or the level that comes next; nothing for a pet that has left the last stage. */
export function GetNextStep(rules: PetRules, { level, break_level }: PetRank) {
  const stage = rules.break_info[break_level]
  if (!stage) return undefined
  return IsBreakDue(rules, { level, break_level })
    ? { is_break: true, costs: stage[1], level, break_level: break_level + 1 }
    : { is_break: false, costs: rules.upgrade_info[level]?.[0] ?? [], level: level + 1, break_level }
}

export const IsAheadOfRole = ({ level }: PetRank, role_level: number, limit: number): boolean =>
  level + 1 - role_level >= Math.max(limit, 1)

/** All that its levels and break-throughs have cost, by item. */
export function GetRefund(rules: PetRules, { level, break_level }: PetRank): Map<number, number> {
  const paid = [
    ...rules.upgrade_info.slice(0, level).flatMap(([costs]) => costs),
    ...rules.break_info.slice(0, break_level).flatMap(([, costs]) => costs),
  ]
  const sums = new Map<number, number>()
  for (const [item_id, num] of paid) sums.set(item_id, (sums.get(item_id) ?? 0) + num)
  return sums
}

/** How many of a skill's ascending steps a shown pet level has reached. */
export const CountReached = (steps: readonly number[], shown_level: number): number =>
  steps.filter(step => step <= shown_level).length

export const GetPassiveLevels = (rules: PetRules, pet_id: number): PassiveLevel[] =>
  rules.passive_skill_info.find(([id]) => id === pet_id)?.[1] ?? []

/** A place that the table leaves empty adds nothing. */
const ByPlace = (values: readonly number[], first_id = 0): PetGain[] =>
  values.flatMap((value, place): PetGain[] => [[first_id + PET_ATTRIBUTES[place]!, value]])

function GetPassiveGains(rules: PetRules, pet_id: number, shown_level: number): PetGain[] {
  const levels = GetPassiveLevels(rules, pet_id)
  const reached = Math.min(CountReached(rules.passive_skill_level, shown_level), levels.length)
  const entry = levels.length > 1 ? levels[reached - 1] : undefined
  return entry ? [...ByPlace(entry[0], BONUS), ...new Map(entry[1].filter(Boolean))] : []
}

function GetLevelGains(rules: PetRules, kind: PetKind, pet: PetRank & PetTalent): PetGain[] {
  const has_aptitude = pet.aptitude_list.some(aptitude => aptitude > 0)
  const factors = rules.upgrade_attr_fator
  return PET_ATTRIBUTES.slice(0, BASE_ATTRIBUTES + PET_RESISTANCES.length).map((type, place) => {
    let value = 0
    for (const [i, [first, gains]] of kind.upgrade_attr.entries()) {
      const last = Math.min(pet.level, (kind.upgrade_attr[i + 1]?.[0] ?? Number.POSITIVE_INFINITY) - 1)
      value += (gains[place] ?? 0) * Math.max(0, last - first + 1)
    }
    const is_base = place < BASE_ATTRIBUTES
    const growth = (is_base ? kind.growth[pet.growth_color] : kind.ignore_growth[pet.ignore_growth_color]) ?? 0
    // Each step rounds down, so the order of the products counts.
    if (growth > 0) value = Math.floor(value * (growth * 0.01))
    if (is_base && has_aptitude) value = Math.floor(value * 0.0001 * (Math.max(0, pet.aptitude_list[place]!) * 10000))
    return [type, Math.floor(value * 0.0001 * (factors[place] || 1))]
  })
}

/** What each place in the values of a rune attribute raises. */
const RUNE_PLACES: readonly (readonly number[])[] = [
  ...PET_ATTRIBUTES.slice(0, BASE_ATTRIBUTES).map(type => [type]),
  ...PET_ATTRIBUTES.slice(0, BASE_ATTRIBUTES).map(type => [BONUS + type]),
  PET_RESISTANCES,
  [AT.AT_DAMAGE_ADD],
  [AT.AT_DAMAGE_SUB],
]

/** For each parameter of a skill: what it changes, and in which direction. */
const RUNE_SKILLS: Record<number, [param: number, id: number, sign?: number][]> = {
  [Skill.PRSI_1]: [
    [0, BONUS + AT.AT_ATTACK_SPEED],
    [1, AT.AT_ATTACK_SPEED],
  ],
  [Skill.PRSI_2]: [
    [0, BONUS + AT.AT_HP],
    [1, AT.AT_HP],
  ],
  [Skill.PRSI_5]: [[1, AT.AT_ATTACK]],
  [Skill.PRSI_21]: [
    [0, BONUS + AT.AT_ATTACK_SPEED, -1],
    [1, BONUS + AT.AT_HP],
  ],
  [Skill.PRSI_28]: [[0, BONUS + AT.AT_ATTACK]],
}

type RuneWords = readonly number[]

/** The level of each skill on the worn runes. One that both have counts once, at its higher level. */
export function GetRuneSkills(runes: readonly RuneWords[]): Map<number, number> {
  const levels = new Map<number, number>()
  for (const words of runes) {
    for (let i = 0; i < StructSize.MAX_PET_RUNE_SKILL_NUM; i++) {
      const [id = 0, level = 0] = [words[Place.IPT_SKILL_ID1 + i], words[Place.IPT_SKILL_LEVEL1 + i]]
      if (id > 0) levels.set(id, Math.max(level, levels.get(id) ?? 0))
    }
  }
  return levels
}

export function GetRuneGains(rules: PetRules, runes: readonly RuneWords[]): PetGain[] {
  const ids = runes.flatMap(words => words.slice(Place.IPT_ATTR_ID1, StructSize.MAX_PET_RUNE_ATTR_NUM))
  const of_attributes = ids.flatMap(attr_id => {
    const values = (attr_id > 0 && rules.rune_attr_pool[attr_id]?.[2]) || []
    return RUNE_PLACES.flatMap((raised, place) => raised.map((id): PetGain => [id, Math.trunc(values[place] ?? 0)]))
  })
  const of_skills = [...GetRuneSkills(runes)].flatMap(([skill_id, level]) => {
    const params = rules.rune_skill_param.find(([id]) => id === skill_id)?.[1][level] ?? []
    return (RUNE_SKILLS[skill_id] ?? []).map(([param, id, sign = 1]): PetGain => [id, sign * (params[param] ?? 0)])
  })
  return [...of_attributes, ...of_skills]
}

/** By `AttributeType`. `worn` is what its runes and gems give. */
export function GetPetAttributes(
  rules: PetRules,
  kind: PetKind,
  pet: PetRank & PetTalent,
  worn: readonly PetGain[],
): number[] {
  const stage = rules.break_info[pet.break_level] ?? rules.break_info.at(-1)
  const gains = [
    ...ByPlace(kind.original_attr),
    ...GetLevelGains(rules, kind, pet),
    ...ByPlace(stage?.[2] ?? []),
    ...GetPassiveGains(rules, kind.pet_id, pet.level + 1),
    ...worn,
  ]
  const SumOf = (wanted: number) => gains.reduce((sum, [id, value]) => (id === wanted ? sum + value : sum), 0)
  return ATTRIBUTE_FIELDS.map((_, type) => {
    const flat = SumOf(type)
    return type < BASE_ATTRIBUTES ? flat + Math.floor(flat * 0.0001 * SumOf(BONUS + type)) : flat
  })
}

/** The price of refreshing the exploration's shop, by the refreshes of the day. */
export function GetRefreshCost(ladder: readonly [from: number, ...PetCost][], refreshes: number): PetCost {
  const [, ...cost] = ladder.findLast(([from]) => from <= refreshes) ?? ladder[0]!
  return cost
}
