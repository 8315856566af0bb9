/*
 * Builds the messages about armies and sends them to one role, to the managers or to all members.
 * Nearly all of them read the army when they are sent, so a change has to be stored before they
 * are called. Some carry the data themselves, others just a signal that makes the client ask
 * again. Two hooks let other modules plug in without being imported here: the star source, and the
 * listeners that tellMembership runs.
 */
import { ArmyInfoChangeType } from '../../../src/declarations/features/army'
import type { Protocal } from '../../../src/net/Protocal'
import { HOUR } from '../../calendar'
import { now } from '../../clock'
import type { Game } from '../../game'
import { luck } from '../../random'
import { perRole, type Role } from '../../role'
import { textFor } from '../account/languages'
import { idOf, publicName } from '../social/names'
import { type Army, armiesOn, findArmy, leaderOf, MOST_MEMBERS, managersOf, membersOf, postIn } from './armies'

const BOTS_ONLINE = 0.6
const LONGEST_AWAY = 40 * HOUR

/** When a player last left the game. */
export const presence = perRole('army.presence', () => ({ left: now() }))

/** 0 while online. The other players come and go by the hour. */
function lastSeen(role: Role): number {
  // Players have a line while they are connected; otherwise the stored time counts.
  if (!role.isBot) return role.line ? 0 : presence(role).left
  const hour = Math.floor(now() / HOUR)
  const random = luck('online', role.id, hour)
  // The first draw decides whether the bot is online in this hour. The second is squared, which
  // favours short absences: a draw of 0.5 gives 0.25 × 40 = 10 hours before the hour began.
  return random() < BOTS_ONLINE ? 0 : hour * HOUR - Math.ceil(random() ** 2 * LONGEST_AWAY)
}

/**
 * Zero for each member until the competition puts its own count here while it loads.
 */
let starsOf = (_member: Role) => 0

/** The star tasks say what each member has earned this week. */
export function setStarSource(source: typeof starsOf): void {
  starsOf = source
}

type SyncListener = (role: Role, army: Army | undefined) => void
const listeners: SyncListener[] = []

/** Runs when a role has been told which army it is in: at the login, and after it has joined or left one. */
export function onArmySync(listener: SyncListener): void {
  // Listeners run in the order in which they were added, and stay for good.
  listeners.push(listener)
}

export function tellPost(role: Role, army: Army | undefined): void {
  // Without an army the id is 0, which tells the client that the role belongs to none.
  role.push(9200, 'is64cch', army?.id ?? 0, army?.name, postIn(army, role), 0, 0)
}

export function tellMembership(role: Role): void {
  const army = findArmy(role)
  tellPost(role, army)
  // Listeners run after the post has been sent, so what they send reaches a client that knows its
  // army.
  for (const listener of listeners) listener(role, army)
}

export function tellArmy(game: Game, army: Army, ...message: Parameters<Role['push']>): void {
  for (const member of membersOf(game, army)) member.push(...message)
}

/** Has all members ask anew for what has changed. */
export function tellChange(game: Game, army: Army, kind: ArmyInfoChangeType): void {
  // The notice kind has one more text field in its format; it is left empty, since members fetch
  // the notice themselves.
  if (kind === ArmyInfoChangeType.AICT_ARMY_CHANGE_NOTICE) tellArmy(game, army, 12111, 'is64', kind, '')
  else tellArmy(game, army, 12111, 'i', kind)
}

export function tellMemberChange(army: Army, member: Role): void {
  const fields = [publicName(member), postIn(army, member), member.level, member.profession]
  tellArmy(member.game, army, 12117, 'hhis64hhi', ...idOf(member), ...fields)
}

export function tellManagers(game: Game, army: Army): void {
  // The message has no content. It makes the managers ask for the applications again.
  for (const manager of managersOf(game, army)) manager.push(12012)
}

/** A count, then a record for each. */
export const listOf =
  <T>(entries: readonly T[], format: string, fieldsOf: (entry: T) => unknown[]) =>
  (message: Protocal) => {
    // The fields have to match the format in number and order, and an empty list is just the count
    // 0.
    message.WriteFMT('i', [entries.length])
    for (const entry of entries) message.WriteFMT(format, fieldsOf(entry))
  }

export function tellMembers(role: Role, army: Army): void {
  const fieldsOf = (member: Role) => {
    const { post, joined } = army.members.get(member.id)!
    const looks = [member.level, 0, member.avatar, member.profession]
    // Follows 'hhis64hhccccIIi' field by field: identity, name, four looks, post, a zero, and then
    // the two times and the stars.
    return [...idOf(member), publicName(member), ...looks, post, 0, joined, lastSeen(member), starsOf(member)]
  }
  role.push(12021, listOf(membersOf(role.game, army), 'hhis64hhccccIIi', fieldsOf))
}

export function tellDetail(role: Role, army: Army): void {
  const leader = leaderOf(role.game, army)
  role.push(12022, message => {
    message.WriteFMT('is64hhhh', [army.id, army.name, 1, 0, army.members.size, MOST_MEMBERS])
    message.WriteFMT('hhis64h', [...idOf(leader), publicName(leader), army.applications.size])
    // The notice is sent in the reader's own language, so this message is built for one role and
    // not for the whole army.
    message.WriteFMT('hiihccls512', [0, 0, 0, 0, 0, 0, 0, textFor(role, army.notice)])
  })
}

export function tellApplications(role: Role, army: Army): void {
  const fieldsOf = ([id, time]: [number, number]) => {
    const who = role.game.roleById(id)!
    // Unlike in the members' list, the looks come first here, and identity and name last.
    return [who.profession, who.avatar, 0, 0, who.level, time, lastSeen(who), ...idOf(who), publicName(who)]
  }
  role.push(12000, listOf([...army.applications], 'cccciIIhhis64', fieldsOf))
}

export function tellApplied(role: Role): void {
  // Applications are stored with the armies and not with the role, so its own are gathered from
  // the whole server.
  const applied = armiesOn(role.game, role.server).filter(army => army.applications.has(role.id))
  role.push(
    12008,
    listOf(applied, 'i', army => [army.id]),
  )
}

export function tellArmies(role: Role, armies: readonly Army[]): void {
  const fieldsOf = (army: Army) => {
    // The last of the terms says whether this reader has applied, so the same list differs from
    // role to role.
    const terms = [army.leastLevel, army.policy, Number(army.applications.has(role.id))]
    return [army.id, army.name, ...terms, army.members.size, MOST_MEMBERS, publicName(leaderOf(role.game, army))]
  }
  role.push(12010, listOf(armies, 'is64hcchhs64', fieldsOf))
}

export const tellSettings = (role: Role, army: Army): void =>
  role.push(12102, 'iii', army.policy, army.leastLevel, Number(army.isSearchable))
