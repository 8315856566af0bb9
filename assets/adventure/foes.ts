/*
 * Holds the building blocks of the chapters' monsters. A chapter list calls `foe` with the name of
 * a kind and gets a record that carries that kind's whole entry, so readers take build and
 * pictures straight from it. Strength isn't set here; `monsters.ts` works it out from the foe's
 * place, build, gifts and helpers.
 */
import { say, type Words } from '../kit/recipe'
import type { Skill } from '../skills'

/** How a monster is built, and the number of the pictures that dress it. */
const kinds = {
  goblin: { build: 'quick', body: 101, shield: 101 },
  mushroom: { build: 'plump', body: 102, shield: 102 },
  stone: { build: 'solid', body: 103, shield: 103 },
  toadstool: { build: 'plump', body: 104, shield: 102 },
  sandling: { build: 'quick', body: 105, shield: 101 },
  cactus: { build: 'plump', body: 106, shield: 2 },
  yeti: { build: 'plump', body: 107, shield: 1 },
  ice: { build: 'solid', body: 108, shield: 103 },
  imp: { build: 'quick', body: 109, shield: 4 },
  lava: { build: 'solid', body: 110, shield: 103 },
  cloud: { build: 'plump', body: 111, shield: 5 },
  star: { build: 'solid', body: 112, shield: 8 },
} as const
type Kind = keyof typeof kinds

/**
 * Follows from the table above, so a new build there won't compile until `builds` in `monsters.ts`
 * has its entry too.
 */
export type Build = (typeof kinds)[Kind]['build']
export type Gift = 'crit' | 'dodge' | 'counter' | 'combo' | 'stun' | 'leech'

/** A pet by its number. */
type Helper = [id: number, skill: Skill]

interface More {
  gifts?: Gift[]
  /** Used in every other round. */
  skill?: Skill
  pets?: Helper[]
  /** Rare beasts by their number. */
  beasts?: number[]
  /**
   * Left out, `looks` takes [0, 1], and 0 for the wing.
   */
  mount?: [avatar: number, res: number]
  wing?: number
}

export interface Foe extends More {
  name: Words
  kind: (typeof kinds)[Kind]
  weapon: number
}

/**
 * Foes of one kind share one entry of `kinds`; it isn't copied.
 */
export const foe = (kind: Kind, weapon: number, zh: string, tw: string, en: string, more: More = {}): Foe => ({
  name: say(zh, tw, en),
  kind: kinds[kind],
  weapon,
  ...more,
})
export const [TIGER, OWL, SNAKE, DINOSAUR, BISON] = [601, 602, 603, 604, 605]
export const [GALE_MACAW, MOSSBACK, EMBER_REX, REDMOON_BAT] = [7101, 7102, 7103, 7105]
