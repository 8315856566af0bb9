import { RUNES } from '../../../assets/pets/goods'
import table from '../../../assets/pets/runes'
import { PET_RUNE_INT32_POS_TYPE as Place } from '../../../src/declarations/features/pets'
import { pick, type Random } from '../../random'

/** By quality: for each skill of a rune, the levels of which it gets one. */
const SKILL_LEVELS = [
  [[0]],
  [[0, 0, 1]],
  [[0, 1, 1, 2]],
  [
    [1, 1, 2],
    [0, 1],
  ],
  [[2], [1, 1, 2]],
]

export interface Rune {
  id: number
  /** By `PET_RUNE_INT32_POS_TYPE`; those left out are 0. */
  words: number[]
}

/** So many words are a rune's own; a reroll that waits follows them. */
export const OWN_WORDS = Place.IPT_RECAST_ATTR_ID1

export const qualityOf = ({ id }: Rune): number => (RUNES as readonly number[]).indexOf(id)

/** With two different attributes, and no skill twice. */
export function rollRune(quality: number, random: Random = Math.random): Rune {
  const words: number[] = Array(OWN_WORDS).fill(0)
  let pool = Object.entries(table.rune_attr_pool).filter(([, [own]]) => own === quality)
  for (const place of [Place.IPT_ATTR_ID1, Place.IPT_ATTR_ID2]) {
    const [id, [, position]] = pick(pool, random)!
    words[place] = Number(id)
    pool = pool.filter(([, [, other]]) => other !== position)
  }
  for (const [i, levels] of SKILL_LEVELS[quality]!.entries()) {
    const skills = table.rune_skill_param.filter(([id]) => id !== words[Place.IPT_SKILL_ID1])
    words[Place.IPT_SKILL_ID1 + i] = pick(skills, random)![0]
    words[Place.IPT_SKILL_LEVEL1 + i] = pick(levels, random)!
  }
  return { id: RUNES[quality]!, words }
}
