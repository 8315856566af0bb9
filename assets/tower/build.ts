import { AttributeType as AT } from '../../src/declarations/attributes'

/** A monster's attributes for each point of the power that beats it as often as not. */
const BUILD = { hp: 0.6, attack: 0.27, defense: 0.06 }

/** From the first to the last, each step grows by the same part. */
export const powerCurve = (first: number, last: number, count: number): number[] =>
  Array.from({ length: count }, (_, step) => first * (last / first) ** (step / (count - 1)))

/** About as quick as the heroes of that power. */
export const attributesFor = (power: number): [AT, number][] => [
  [AT.AT_ATTACK_SPEED, Math.round(12 * power ** 0.32)],
  [AT.AT_HP, Math.round(power * BUILD.hp)],
  [AT.AT_ATTACK, Math.round(power * BUILD.attack)],
  [AT.AT_DEFENSE, Math.round(power * BUILD.defense)],
]
