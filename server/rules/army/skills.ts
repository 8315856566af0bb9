/*
 * Keeps the levels of each role's tribe skills, raises them for cultivation funds and feeds them
 * into its attributes. raiseSkill serves as a member request, yet the levels count without an army
 * too.
 */
import { skills, skillTable } from '../../../assets/army/skills'
import { MoneyID } from '../../../src/declarations/money'
import { grown, perRole, type Role } from '../../role'
import { addRows } from '../../states'
import { takeAll } from '../economy/goods'
import { type AttributeGain, addAttributeSource } from '../hero/attributes'
import { Refusal } from '../notices'
import { ARMY_LEVEL } from './armies'
import type { MemberRequest } from './requests'

const { army_skill } = skillTable
/** Where the keenest of the other players stand. */
const USUAL_TOP = 20

/** They are the role's own, and stay when it leaves its army. */
export const learned = perRole(
  'army.skills',
  role => ({ levels: skills.map(() => grown(role, ARMY_LEVEL, USUAL_TOP)) }),
  { regrows: true, renew: addRows('levels') },
)

/**
 * One number for each skill, in the order of the skill list.
 */
export const tellSkills = (role: Role): void => role.push(2709, 'i'.repeat(skills.length), ...learned(role).levels)

export const raiseSkill: MemberRequest = (role, _army, skill) => {
  const { levels } = learned(role)
  // The row at the present level holds the next step: at level 3, row 3 gives the price for level
  // 4. Beyond the last row, or for an unknown skill, nothing is found and the request is refused.
  const next = army_skill[levels[skill]!]?.[skill]
  if (!next) return Refusal.NotNow
  if (!takeAll(role, [[MoneyID.ArmyLilian, next[1]]], 'ArmySkill')) return Refusal.NoItems
  // Raises the stored level and sends the new one in the same step, after the payment has gone
  // through.
  role.push(2710, 'ii', skill, ++levels[skill]!)
  return undefined
}

addAttributeSource('tribe skills', role =>
  skills.map(({ attribute, value }, skill): AttributeGain => [attribute, value(learned(role).levels[skill]!)]),
)
