import { AttributeType } from '../../../src/declarations/attributes'
import { perRole, type Role } from '../../role'
import { Deed, did } from '../progress/deeds'
import { addAttributeSource } from './attributes'

const MAX_LEVEL = 200

/** Speed, health, attack and defence: at first, and more with each level. */
const growth: [type: AttributeType, first: number, more: number][] = [
  [AttributeType.AT_ATTACK_SPEED, 100, 2],
  [AttributeType.AT_HP, 500, 80],
  [AttributeType.AT_ATTACK, 60, 9],
  [AttributeType.AT_DEFENSE, 20, 4],
]

/** Until boxes open by themselves, a level takes a handful of them. */
const FIRST_LEVELS = [30, 70, 120, 180]

/** The way to the equipment of level 10 is short. After the first evening levels get dearer less quickly for a while. */
const easeAt = (level: number) => Math.min(1, level / 14, Math.max(0.66, (20 / level) ** 0.7))

/** What a level costs: some two boxes for each level that the role has at first, and up to nine later. */
export const experienceFor = (level: number): number =>
  FIRST_LEVELS[level - 1] ?? Math.round(32 * level ** 2 * easeAt(level))

const progress = perRole('experience', () => ({ exp: 0 }))
export const experienceOf = (role: Role): number => progress(role).exp

/** Levels rise one message each, as the player is to celebrate each. */
export function gainExperience(role: Role, amount: number, reason = ''): void {
  const state = progress(role)
  const capped = role.level >= MAX_LEVEL
  state.exp = Math.min(state.exp + amount, capped ? experienceFor(role.level) : Number.MAX_SAFE_INTEGER)
  while (role.level < MAX_LEVEL && state.exp >= experienceFor(role.level)) {
    state.exp -= experienceFor(role.level)
    setLevel(role, role.level + 1)
  }
  role.push(1405, 'lls32', state.exp, amount, reason)
}

export function setLevel(role: Role, level: number): void {
  const before = role.level
  role.level = Math.min(Math.max(level, 1), MAX_LEVEL)
  role.push(1406, 'ill', role.level, experienceOf(role), experienceFor(role.level))
  did(role, Deed.ReachLevel, role.level, Math.max(0, role.level - before - 1))
}

addAttributeSource('level', role => growth.map(([type, first, more]) => [type, first + more * (role.level - 1)]))
