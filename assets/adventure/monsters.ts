import { AttributeType as AT } from '../../src/declarations/attributes'
import { type Build, chapters, type Foe, type Gift } from './chapters'
import { PASSES, strengthAt } from './curve'

const FIRST = 101
export const monsterOf = (chapter: number, pass: number): number => FIRST + PASSES * chapter + pass

/** Parts of the strength of a pass. What one kind has more, it lacks elsewhere. */
const builds: Record<Build, { speed: number; hp: number; attack: number; defense: number }> = {
  quick: { speed: 1.1, hp: 0.46, attack: 1.45, defense: 0.5 },
  plump: { speed: 0.85, hp: 0.6, attack: 1.25, defense: 0.5 },
  solid: { speed: 0.6, hp: 0.54, attack: 1.25, defense: 0.75 },
}

/** What is left of a monster's own health and attack when it has other ways to win. */
type Rest = readonly [hp: number, attack: number]

/** Chances in ten-thousandths. */
const gifts: Record<Gift, [type: AT, chance: number, rest: Rest]> = {
  crit: [AT.AT_CRIT, 2500, [0.97, 0.95]],
  dodge: [AT.AT_SHUN, 1800, [0.88, 0.97]],
  counter: [AT.AT_ANTI_ATTACK, 3000, [0.93, 0.92]],
  combo: [AT.AT_DOUBLE_ATTACK, 3000, [0.94, 0.87]],
  stun: [AT.AT_XUANYUN, 1500, [0.92, 0.95]],
  leech: [AT.AT_VAMPIRE, 2500, [0.86, 0.98]],
}
/** By the first skill of its kind: bolts, storms, blows, heals, shields, and what changes attributes. */
const skills: [first: number, rest: Rest][] = [
  [1, [0.97, 0.9]],
  [11, [1.06, 1.12]],
  [21, [0.97, 0.9]],
  [31, [0.66, 1.1]],
  [32, [0.6, 1.15]],
  [41, [1.1, 1.2]],
]
const PET_REST: Rest = [0.95, 0.92]
const BEAST_REST: Rest = [0.97, 0.98]
/** The last of a chapter asks for more than its neighbours. */
const BOSS: Rest = [1.1, 1.12]

/** Roles get quicker by about this much with each pass. */
const speedAt = (chapter: number, pass: number) => 100 + 3 * (PASSES * chapter + pass)

function attributesOf(foe: Foe, chapter: number, pass: number): [AT, number][] {
  const { kind, gifts: own = [], skill = 0, pets = [], beasts = [] } = foe
  const [hp, attack, defense] = strengthAt(chapter, pass)
  const build = builds[kind.build]
  const rests = [
    ...own.map(gift => gifts[gift][2]),
    ...skills
      .filter(([first]) => first <= skill)
      .slice(-1)
      .map(([, rest]) => rest),
    ...pets.map(() => PET_REST),
    ...beasts.map(() => BEAST_REST),
    ...(pass === PASSES - 1 ? [BOSS] : []),
  ]
  const left = (part: 0 | 1) => rests.reduce((product, rest) => product * rest[part], 1)
  return [
    [AT.AT_ATTACK_SPEED, Math.round(speedAt(chapter, pass) * build.speed)],
    [AT.AT_HP, Math.round(hp * build.hp * left(0))],
    [AT.AT_ATTACK, Math.round(attack * build.attack * left(1))],
    [AT.AT_DEFENSE, Math.round(defense * build.defense)],
    ...own.map((gift): [AT, number] => [gifts[gift][0], gifts[gift][1]]),
  ]
}

const all = chapters.flatMap((foes, chapter) =>
  foes.map((foe, pass) => ({ foe, id: monsterOf(chapter, pass), attr_second: attributesOf(foe, chapter, pass) })),
)

/** The adventure's rows in the table of monsters. Each has looks of its own. */
export const monsters = Object.fromEntries(
  all.map(({ foe, id, attr_second }) => [id, { name: foe.name, avatar: id, attr_second }]),
)
export const looks = Object.fromEntries(
  all.map(({ foe: { kind, weapon, mount: [mount, mount_res] = [0, 1], wing = 0 }, id }) => {
    const { body, shield } = kind
    return [id, { armor: body, weapon, helmet: body, shield, mount, mount_res, wing }]
  }),
)
