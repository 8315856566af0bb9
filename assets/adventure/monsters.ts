import { AttributeType as AT } from '../../src/declarations/attributes'
import { Skill } from '../skills'
import { chapters } from './chapters'
import { PASSES, powerAt } from './curve'
import type { Build, Foe, Gift } from './foes'

const FIRST = 101
export const monsterOf = (chapter: number, pass: number): number => FIRST + PASSES * chapter + pass

/** Who has this part of the expected power wins as often as not. A little more and he nearly always does. */
const ENOUGH = 0.69
/** A hero's attributes for each point of power that doesn't come from speed. */
const hero = { hp: 1.4, attack: 0.15, defense: 0.083 }
const SPEED_POWER = 3
/** What each chapter adds to the part of a hero's power that is chances. */
const CHANCES = 0.015
/** And what it adds to their resistance against a monster's gift. */
const RESISTED = 100
/** Heroes get quicker by about this much with each pass. */
const speedAt = (chapter: number, pass: number) => 120 + 3.1 * (PASSES * chapter + pass)

/** Parts of a hero's attributes that make an equal opponent, who hits harder and falls sooner. */
const builds: Record<Build, { speed: number; hp: number; attack: number; defense: number }> = {
  quick: { speed: 1.1, hp: 0.39, attack: 2.2, defense: 0.55 },
  plump: { speed: 0.85, hp: 0.52, attack: 1.96, defense: 0.55 },
  solid: { speed: 0.6, hp: 0.39, attack: 1.96, defense: 0.98 },
}

/** Chances in ten-thousandths, and how many times stronger each makes its owner. */
const gifts: Record<Gift, [type: AT, chance: number, worth: number]> = {
  crit: [AT.AT_CRIT, 3000, 1.08],
  dodge: [AT.AT_SHUN, 2000, 1.1],
  counter: [AT.AT_ANTI_ATTACK, 3500, 1.12],
  combo: [AT.AT_DOUBLE_ATTACK, 3500, 1.12],
  stun: [AT.AT_XUANYUN, 2000, 1.07],
  leech: [AT.AT_VAMPIRE, 3500, 1.21],
}
/** By the first skill of its kind: bolts, storms, blows, heals, shields, and what changes attributes. */
const skills: [first: Skill, worth: number][] = [
  [Skill.Fire, 1.09],
  [Skill.FireRain, 0.95],
  [Skill.Claw, 1.09],
  [Skill.Heal, 0.9],
  [Skill.Bubble, 0.94],
  [Skill.Strength, 0.87],
]
const PET_WORTH = 1.12

const worthOf = ({ gifts: own = [], skill, pets = [] }: Foe): number =>
  [
    ...own.map(gift => gifts[gift][2]),
    (skill && skills.findLast(([first]) => first <= skill)?.[1]) ?? 1,
    ...pets.map(() => PET_WORTH),
  ].reduce((product, worth) => product * worth)

/** What a monster's gifts and helpers are worth, it lacks in strength of its own. */
function attributesOf(foe: Foe, chapter: number, pass: number): [AT, number][] {
  const build = builds[foe.kind.build]
  const speed = speedAt(chapter, pass)
  const power = (powerAt(chapter, pass) - SPEED_POWER * speed) * (1 - CHANCES * chapter)
  const strength = (power * ENOUGH) / worthOf(foe)
  return [
    [AT.AT_ATTACK_SPEED, Math.round(speed * build.speed)],
    [AT.AT_HP, Math.round(strength * hero.hp * build.hp)],
    [AT.AT_ATTACK, Math.round(strength * hero.attack * build.attack)],
    [AT.AT_DEFENSE, Math.round(strength * hero.defense * build.defense)],
    ...(foe.gifts ?? []).map((gift): [AT, number] => [gifts[gift][0], gifts[gift][1] + RESISTED * chapter]),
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
