/*
 * Keeps the armies of all servers in one list per world and answers who belongs to which. A server
 * is filled with the bots' armies the first time `armiesOn` is asked about it, and `findArmy` goes
 * through there as well. Membership lives only in an army's `members`, so posts, managers and
 * leaders are looked up from that map whenever they are needed.
 */
import { levelOf } from '../../../assets/tables/config_icons'
import { ApplySetType, ArmyPost, IsManagingPost } from '../../../src/declarations/features/army'
import { IconType } from '../../../src/declarations/IconType'
import { StructSize } from '../../../src/net/StructSize'
import { now } from '../../clock'
import { type Game, perWorld } from '../../game'
import { luck } from '../../random'
import type { Role } from '../../role'
import { complete } from '../../states'
import type { Text } from '../account/languages'
import { botsOf } from '../social/bots'
import { setArmySource } from '../social/membership'
import { OLD_ARMIES } from './old-armies'

export interface HelpRequest {
  time: number
  /** The box's level at the time: a request is for one upgrade. */
  boxLevel: number
  helpers: number[]
}

/** Its maps go by role id. */
export interface Army {
  /** Unique over all servers, and never used again. */
  id: number
  server: number
  name: string
  notice: Text
  policy: ApplySetType
  leastLevel: number
  isSearchable: boolean
  members: Map<number, { post: ArmyPost; joined: number }>
  /** When each applied. */
  applications: Map<number, number>
  requests: Map<number, HelpRequest>
}

export const ARMY_LEVEL = levelOf(IconType.Army)
/** The other players join so many levels early, or a new server would have hardly a tribe to choose. */
const HEAD_START = 7
export const MOST_MEMBERS = StructSize.MAX_ARMY_MEMBER_NUM

/**
 * `renew` uses the same defaults to complete armies it already has, so a new field of `Army` gets
 * its starting value here.
 */
const newArmy = (id: number, server: number, name: string): Army => ({
  id,
  server,
  name,
  notice: '',
  policy: ApplySetType.AST_ARMY_AUTHORIZE,
  leastLevel: ARMY_LEVEL,
  isSearchable: true,
  members: new Map(),
  applications: new Map(),
  requests: new Map(),
})

/**
 * One counter serves all servers and is raised before use, so the first army gets 1001.
 */
const world = perWorld('armies', () => ({ lastId: 1000, armies: [] as Army[], settled: new Set<number>() }), {
  renew: ({ armies }) => complete(armies, ({ id, server, name }) => newArmy(id, server, name)),
})

/**
 * Doesn't look for an earlier membership: of two armies with the same role, `findArmy` would give
 * the one founded first.
 */
export function foundArmy(leader: Role, name: string): Army {
  const state = world(leader.game)
  const army = newArmy(++state.lastId, leader.server, name)
  army.members.set(leader.id, { post: ArmyPost.AP_LEADER, joined: now() })
  state.armies.push(army)
  return army
}

/**
 * `lastId` stays as it is, so the id isn't given out again.
 */
export function dissolveArmy(game: Game, army: Army): void {
  world(game).armies = world(game).armies.filter(other => other !== army)
}

/** The other players have had armies all along. Some of them are still looking for one. */
function settle(game: Game, server: number): void {
  const bots = botsOf(game, server)
  // Without bots the server isn't marked as settled, and the next lookup tries again.
  if (!bots.length) return
  // Marked before the founding, so that a lookup through `armiesOn` meanwhile can't settle the
  // server twice.
  world(game).settled.add(server)
  const lot = (bot: Role) => luck('army', bot.id)()
  const free = bots.filter(bot => bot.level >= ARMY_LEVEL - HEAD_START).sort((a, b) => lot(a) - lot(b))
  // Taken before the list shrinks, so shares refer to all the free bots: with 40 of them, a share
  // of 0.25 is 10 for a later army too.
  const count = free.length
  for (const { share, names, isRich, ...terms } of OLD_ARMIES) {
    const members = free.splice(0, Math.round(share * count)).sort((a, b) => b.level - a.level)
    // The rich role leads its army and all the bots there are plain members. Elsewhere the bot of
    // the highest level leads, and the next one becomes vice leader.
    const leader = isRich ? game.role('rich', server) : members.shift()
    if (!leader) continue
    // Names go round by server: with three of them, server 4 has the same as server 1. The
    // remaining terms replace the defaults of `newArmy`.
    const army = Object.assign(foundArmy(leader, names[(server - 1) % names.length]!), terms)
    for (const [place, { id }] of members.entries()) {
      army.members.set(id, { post: place || isRich ? ArmyPost.AP_MEMBER : ArmyPost.AP_VICE_LEADER, joined: now() })
    }
    if (isRich) for (const { id } of free.slice(0, 2)) army.applications.set(id, now())
  }
}

export function armiesOn(game: Game, server: number): Army[] {
  if (!world(game).settled.has(server)) settle(game, server)
  return world(game).armies.filter(army => army.server === server)
}

export const findArmy = (role: Role): Army | undefined =>
  armiesOn(role.game, role.server).find(army => army.members.has(role.id))

/**
 * No army and no membership in the given one both give `AP_INVALID`.
 */
export const postIn = (army: Army | undefined, role: Role): ArmyPost =>
  army?.members.get(role.id)?.post ?? ArmyPost.AP_INVALID

/**
 * In the order in which members were added, which in settled armies is the leader and then falling
 * levels.
 */
export const membersOf = (game: Game, army: Army): Role[] => [...army.members.keys()].map(id => game.roleById(id)!)

export const botsIn = (game: Game, army: Army): Role[] => membersOf(game, army).filter(member => member.isBot)

export const managersOf = (game: Game, army: Army): Role[] =>
  membersOf(game, army).filter(member => IsManagingPost(postIn(army, member)))

/**
 * Relies on there being a leader at all times: `foundArmy` sets one, and changes of post must keep
 * one.
 */
export const leaderOf = (game: Game, army: Army): Role =>
  membersOf(game, army).find(member => postIn(army, member) === ArmyPost.AP_LEADER)!

setArmySource(role => {
  const army = findArmy(role)
  return army && { id: army.id, name: army.name, post: postIn(army, role) }
})
