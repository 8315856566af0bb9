/*
 * Rolls single animals from the species table and writes them as the fixed-length record that the
 * client reads. One random growth factor drives both size and attributes, so a big animal also
 * lends more. The same record serves the catch that waits and the animals kept in the room, and an
 * absent animal has the same length as a present one.
 */
import animals from '../../../assets/tables/config_huntinganimals'
import table from '../../../assets/tables/minigame/pet/config_pet'
import { AttributeType, SEC_PERCENT_ATTR_START_CONFIG_INDEX as BONUS } from '../../../src/declarations/attributes'
import { AnimalType, ATTR_ENUM } from '../../../src/declarations/features/hunting'
import type { Protocal } from '../../../src/net/Protocal'
import { pick, type Random } from '../../random'

export interface Animal {
  id: number
  /** In hundredths. */
  size: number
  /** What it lends its keeper. */
  attrs: [type: number, value: number][]
  isFirst?: boolean
  isRecord?: boolean
}

const WORDS = 21
const BONUSES = [AttributeType.AT_HP, AttributeType.AT_ATTACK, AttributeType.AT_DEFENSE].map(type => BONUS + type)
const TALENTS = [
  AttributeType.AT_VAMPIRE,
  AttributeType.AT_ANTI_ATTACK,
  AttributeType.AT_DOUBLE_ATTACK,
  AttributeType.AT_SHUN,
  AttributeType.AT_CRIT,
]
/** From this quality on an animal has a talent beside its bonus. */
const TALENTED = 2

export const poolOf = (ground: number) => table.hunting_info.animal_pool[ground] ?? []

/** Better, bigger and from a further ground lends more. `bigger` is a share of the ordinary size. */
export function rollAnimal(id: number, ground: number, bigger = 0, random: Random = Math.random): Animal {
  const { size, quality, subtype } = animals[id]!
  // Two random numbers make middling sizes likelier than extremes. The range is 0.7 to just under
  // 1.3; with `bigger` at 0.2 it becomes 0.84 to 1.56.
  const growth = (0.7 + 0.3 * (random() + random())) * (1 + bigger)
  // At growth 1 on ground 3 the base doubles: quality 2 gives a bonus of 20 * 3 * 2 = 120 and a
  // talent of 6 * 2 * 2 = 24.
  const worth = (base: number) => Math.round(base * (1 + ground / 3) * growth)
  const attrs: Animal['attrs'] = []
  // Subtypes from `Critter` on lend nothing, so their list stays empty.
  if (subtype < AnimalType.Critter) {
    attrs.push([pick(BONUSES, random)!, worth(20 * (quality + 1))])
    if (quality >= TALENTED) attrs.push([pick(TALENTS, random)!, worth(6 * quality)])
  }
  return { id, size: Math.round(size * 100 * growth), attrs }
}

/** Without an animal the record is empty. */
export function writeAnimal(message: Protocal, animal?: Animal | null): void {
  const words: number[] = Array(WORDS).fill(0)
  words[ATTR_ENUM.IPT_NEW_ANIMAL] = Number(!!animal?.isFirst)
  words[ATTR_ENUM.IPT_NEW_SIZE] = Number(!!animal?.isRecord)
  words[ATTR_ENUM.IPT_SIZE] = animal?.size ?? 0
  // Types and values are each placed by the attribute's position, so the order in `attrs` is the
  // order the client sees.
  for (const [i, [type, value]] of (animal?.attrs ?? []).entries()) {
    words[ATTR_ENUM.IPT_ADD_ATTR_TYPE_ID1 + i] = type
    words[ATTR_ENUM.IPT_ADD_ATTR_VALUE1 + i] = value
  }
  message.WriteFMT(`HHhhI${'i'.repeat(WORDS)}ll`, [animal?.id ?? 0, Number(!!animal), 0, 0, 0, ...words, 0, 0])
}
