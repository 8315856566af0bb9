import { NameRefusal } from '../../../assets/errorcodes/settings'
import rolecreate from '../../../assets/tables/config_rolecreate'
import chatMasks from '../../../assets/tables/language/language_mask'
import nameMasks from '../../../assets/tables/language/language_name_mask'
import { HasReservedCharacter, MAX_NAME_LENGTH, NameLength } from '../../../src/declarations/names'
import {
  ChatWeightMask,
  NameInputWeightMask,
  NameWeightMask,
  WEIGHT_LIMIT,
  WeightOf,
} from '../../../src/declarations/weight_masks'
import { now } from '../../clock'
import { perRole, type Role } from '../../role'
import { PLATFORM } from '../../world'
import { takeAll } from '../economy/goods'
import { isLocalName } from './local-names'

const banned = [...chatMasks.MASK, ...nameMasks.NameMask].map(source => new RegExp(source))
const defaults: string[] = Object.values(rolecreate.default_name)

/** `named`: its player has chosen a name. */
export const identity = perRole('identity', role => ({ named: role.isSeasoned, created: now() }))

/** The name that others see. Until one is chosen a role goes by its account, which is nobody else's business. */
export const publicName = (role: Role): string => (identity(role).named ? role.name : '')

export const isBanned = (name: string): boolean =>
  banned.some(pattern => pattern.test(name)) ||
  NameInputWeightMask.test(name) ||
  name.replace(/\D/g, '').length >= nameMasks.NumInNameTimes ||
  WeightOf(name, [NameWeightMask, ChatWeightMask]) >= WEIGHT_LIMIT

/** What is wrong with the letters of any name that a player gives. */
export function faultOfSpelling(name: string): NameRefusal | undefined {
  if (!name) return NameRefusal.Empty
  if (HasReservedCharacter(name)) return NameRefusal.Reserved
  if (NameLength(name) > MAX_NAME_LENGTH) return NameRefusal.TooLong
  if (isLocalName(name)) return NameRefusal.Taken
  return isBanned(name) ? NameRefusal.Banned : undefined
}

function faultOf(role: Role, name: string): NameRefusal | undefined {
  const fault = defaults.includes(name) ? NameRefusal.Default : faultOfSpelling(name)
  if (fault) return fault
  if (name === publicName(role)) return NameRefusal.Same
  const isTaken = [...role.game.everyRole()].some(other => publicName(other) === name)
  return isTaken ? NameRefusal.Taken : undefined
}

/** The first name is free, each later one takes a card. Tells why it can't be. */
export function rename(role: Role, name: string): NameRefusal | undefined {
  const fault = faultOf(role, name)
  if (fault) return fault
  if (identity(role).named && !takeAll(role, [[rolecreate.rename_item_id, 1]])) return NameRefusal.NoCard
  role.name = name
  identity(role).named = true
  role.push(1413, 's64', name)
}

/** The fields 'hhi' by which messages name a role. */
export const idOf = (role: Role) => [PLATFORM, role.server, role.id] as const
