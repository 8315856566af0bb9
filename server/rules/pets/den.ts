/*
 * Keeps what a role owns for its pets, rolls new pets, and works out how the fighting one enters
 * battle. `den` holds the pets by slot, with the fighter in the same map under `FIGHTER`. `newPet`
 * builds a pet around the talents from `rollTalent`. For a fight, `inFight` takes the numbers from
 * `attributesOfPet`, adds what rune skills bring, and passes the result on to the role's company.
 * Gains that other features register as sources reach the fighter alone.
 */
import { FOOD, PET_COIN } from '../../../assets/pets/goods'
import { runeSkills, SKILL_POWER } from '../../../assets/pets/rune-skills'
import { strengthOf } from '../../../assets/pets/skills'
import { levelOf } from '../../../assets/tables/config_icons'
import kinds from '../../../assets/tables/config_pets'
import table from '../../../assets/tables/minigame/fight_pet/config_fight_pet'
import { ObjectType } from '../../../src/declarations/battle'
import {
  CountReached,
  GetPetAttributes,
  GetRuneGains,
  GetRuneSkills,
  type PetRank,
  type PetTalent,
} from '../../../src/declarations/features/pet_rules'
import {
  MAX_PET_GRID_NUM,
  NONE,
  type PetGain,
  RewardStatus,
  RUNE_ESSENCE,
} from '../../../src/declarations/features/pets'
import { IconType } from '../../../src/declarations/IconType'
import { StructSize } from '../../../src/net/StructSize'
import { pick, type Random } from '../../random'
import { grown, perRole, type Role } from '../../role'
import { complete } from '../../states'
import type { Fighter } from '../fights/combat'
import { addCompany } from '../hero/company'
import { type Rune, rollRune } from './rune-rolls'

export const OPENS_AT = levelOf(IconType.Pet)
/** The slot after those that the collection shows. */
export const FIGHTER = MAX_PET_GRID_NUM
export const TOP_LEVEL = table.upgrade_info.length
const TOP_COLOR = Math.max(...Object.values(kinds).map(({ color }) => color))
const FIRST_NESTS = 8
/** Of the growth grades in a roll. */
const GRADE_WEIGHTS = [36, 30, 20, 10, 4]

export interface Pet extends PetRank, PetTalent {
  id: number
  /** A reroll and a conversion that wait for the player's choice. */
  rolled: PetTalent | null
  /**
   * Starts at 0, when nothing is on offer.
   */
  offered: number
  /** By their hole. */
  runes: (Rune | null)[]
}

export const kindOf = ({ id }: Pick<Pet, 'id'>) => kinds[id]!
export const idsOfColor = (color: number): number[] =>
  Object.values(kinds).flatMap(kind => (kind.color === color ? [kind.pet_id] : []))

/** A place in the list, each as likely as its weight. */
export function weighted(weights: readonly number[], random: Random = Math.random): number {
  // With `GRADE_WEIGHTS` a roll of 70 leaves 34, then 4, and falls below zero at the third weight,
  // so the result is 2. A weight of 0 is passed over, and weights that sum to 0 give -1.
  let left = random() * weights.reduce((sum, weight) => sum + weight, 0)
  return weights.findIndex(weight => {
    left -= weight
    return left < 0
  })
}

export function rollTalent(id: number, random: Random = Math.random): PetTalent {
  const { aptitude } = kindOf({ id })
  // Each aptitude is rolled on its own: a row by its weight, then one of that row's ranges, then a
  // number in the range.
  const rollAptitude = () => {
    const [, ranges] =
      aptitude[
        weighted(
          aptitude.map(([weight]) => weight),
          random,
        )
      ]!
    const [low, high] = pick(ranges, random)!
    // Both ends are possible: from 10 to 12 the factor is 3, so 0, 1 or 2 is added to 10.
    return low + Math.floor(random() * (high - low + 1))
  }
  return {
    growth_color: weighted(GRADE_WEIGHTS, random),
    ignore_growth_color: weighted(GRADE_WEIGHTS, random),
    aptitude_list: Array.from({ length: StructSize.MAX_PET_APTITIDE_NUM }, rollAptitude),
  }
}

/** At a level from 0, with the break-throughs that lie before it. */
export function newPet(id: number, level = 0, random: Random = Math.random): Pet {
  // If the caps were 10 and 20, level 10 would count one break-through and level 9 none.
  const break_level = table.break_info.filter(([cap]) => cap <= level).length
  return { id, level, break_level, ...rollTalent(id, random), rolled: null, offered: 0, runes: [null, null] }
}

/** Pairs to merge, some of them raised, and nests to spare. */
const RICH_PETS = [
  [624, 29],
  [617, 11],
  [620, 4],
  [604, 0],
  [615, 0],
  [611, 2],
  [612, 0],
  [601, 0],
  [610, 0],
  [606, 0],
] as const
const RICH_FIGHTER = 623
const RICH_SLOTS = 13
/** By their quality: enough to combine, and more than a page. */
const RICH_RUNES = [0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 2, 2, 3, 4]

function firstPets(role: Role, random: Random): Map<number, Pet> {
  // The place in the list becomes the slot, from 0 on.
  const pets = new Map(role.rich ? RICH_PETS.map(([id, level]) => newPet(id, level, random)).entries() : [])
  const color = grown(role, OPENS_AT, TOP_COLOR)
  // A color of 0 means that there is no fighter yet; a rich role still gets its collection.
  if (!color) return pets
  const id = role.rich ? RICH_FIGHTER : pick(idsOfColor(color), random)!
  // Two levels below the grown value, but not below 0: 10 gives 8, and 1 gives 0.
  const fighter = newPet(id, Math.max(0, grown(role, OPENS_AT, TOP_LEVEL) - 2), random)
  // The first hole holds a rune if the level has opened it. Its quality lies two below the color:
  // color 5 gives 3, while colors 1 and 2 give 0.
  if (fighter.level >= table.rune_hole_unlock_level[0]!) fighter.runes[0] = rollRune(Math.max(0, color - 2), random)
  return pets.set(FIGHTER, fighter)
}

/** A role's pets with all that is theirs. */
export const den = perRole(
  'pets',
  (role, random) => {
    // The codex below is filled from these, the fighter included, so each kind owned at the start
    // can be claimed.
    const pets = firstPets(role, random)
    // Their keys start at 1: the 16 runes of the rich role take 1 to 16, and `lastRuneKey` starts
    // at 16.
    const runes = role.rich ? RICH_RUNES.map(quality => rollRune(quality, random)) : []
    const plenty = role.rich ? 50_000 : 0
    return {
      /** By their slot. */
      pets,
      slots: role.rich ? RICH_SLOTS : FIRST_NESTS,
      /** By the item's id. */
      purse: { [FOOD]: plenty, [PET_COIN]: plenty, [RUNE_ESSENCE]: plenty } as Record<number, number>,
      codex: new Map<number, RewardStatus>([...pets.values()].map(({ id }) => [id, RewardStatus.RS_CAN_GET])),
      /** Those that no pet wears, by their key. */
      runes: new Map(runes.map((rune, i) => [i + 1, rune])),
      lastRuneKey: runes.length,
      isWelcomed: role.isSeasoned,
    }
  },
  { regrows: true, renew: ({ pets }) => complete(pets.values(), ({ id }) => newPet(id)) },
)

export const fighterOf = (role: Role): Pet | undefined => den(role).pets.get(FIGHTER)
/**
 * Empty holes are dropped, so a position in the result is not the number of a hole.
 */
export const wornRunes = (pet: Pet): Rune[] => pet.runes.filter(rune => rune !== null)

/** -1 when every open slot is taken. */
export function freeSlot(role: Role): number {
  // Looks from 0 up to the last open slot, so the lowest gap is filled first and `FIGHTER` is not
  // given out.
  const { pets, slots } = den(role)
  return [...Array(slots).keys()].find(slot => !pets.has(slot)) ?? NONE
}

type Source = (role: Role) => readonly PetGain[]
/**
 * A set, so a source that is added twice still counts once.
 */
const sources = new Set<Source>()

/** Adds what a feature gives to whichever pet fights. After a change of it call `refreshFighter`. */
export function addPetAttributeSource(source: Source): void {
  sources.add(source)
}

/** By attribute type. */
export function attributesOfPet(role: Role, pet: Pet): number[] {
  const runes = GetRuneGains(
    table,
    wornRunes(pet).map(rune => rune.words),
  )
  // Compares the object and not its id: another pet of the fighter's kind is lent nothing, and
  // neither is a copy of the fighter.
  const lent = pet === fighterOf(role) ? [...sources].flatMap(source => source(role)) : []
  return GetPetAttributes(table, kindOf(pet), pet, [...runes, ...lent])
}

function inFight(role: Role, pet: Pet): Fighter {
  const skill = kindOf(pet).skill_id
  // Pet levels count from 0, hence the added 1.
  let skillPower = strengthOf(skill, CountReached(table.active_skill_level, pet.level + 1)) / 100
  const attributes = attributesOfPet(role, pet)
  // A rune skill raises the skill's power or one attribute; without an `in_fight` entry it changes
  // nothing here. Gains in power are ten-thousandths and multiply: 500 and 1000 give 1.05 times
  // 1.1, which is 1.155.
  for (const [id, level] of GetRuneSkills(wornRunes(pet).map(rune => rune.words))) {
    const raised = runeSkills[id]?.in_fight
    const gain = table.rune_skill_param.find(([own]) => own === id)?.[1][level]?.[0] ?? 0
    if (raised === SKILL_POWER) skillPower *= 1 + gain / 10000
    else if (raised !== undefined) attributes[raised]! += gain
  }
  return { type: ObjectType.Pet, id: pet.id, attributes, skill, skillPower }
}

addCompany((role, { looks, pets }) => {
  const pet = fighterOf(role)
  // Without a fighter the looks and the list of pets stay as they came.
  if (!pet) return
  looks.pet = pet.id
  looks.petLevel = pet.level
  pets.push(inFight(role, pet))
})
