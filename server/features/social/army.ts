/*
 * Handles membership in armies: listing, founding, joining, leaving, managing and asking for help.
 * Each message is unpacked here, passed through a guard and handed to the rules, whose returned
 * notice becomes the refusal. Roles without an army go through asOutsider and members through
 * asMember, with a list of posts where rank matters, while plain questions use ifMember or
 * ifManager and stay silent when they don't apply. Requests from outsiders, calls for help and new
 * members also set the other players to work through arrange.
 */
import { ArmyRefusal } from '../../../assets/errorcodes/army'
import table from '../../../assets/tables/config_army'
import {
  ApplySetType,
  ApplyStatus,
  ArmyPost,
  ArmyReqType,
  IsManagingPost,
} from '../../../src/declarations/features/army'
import { MoneyID } from '../../../src/declarations/money'
import { now } from '../../clock'
import type { Feature } from '../../game'
import { drawSome } from '../../random'
import type { Role } from '../../role'
import { ARMY_LEVEL, type Army, armiesOn, findArmy, leaderOf, postIn } from '../../rules/army/armies'
import { arrange, nextErrand, runErrands, stir } from '../../rules/army/companions'
import { tellFunds } from '../../rules/army/funds'
import { askForHelp, help, tellAsked, tellRequests } from '../../rules/army/help'
import * as members from '../../rules/army/members'
import * as messages from '../../rules/army/messages'
import { armyRequests, asMember } from '../../rules/army/requests'
import type { Ledger } from '../../rules/economy/ledger'
import { answerRequest, type Notice, Refusal, refuse } from '../../rules/notices'
import { Deed, onDeed } from '../../rules/progress/deeds'
import { isKnown } from '../../rules/social/bots'
import { inLocalNames } from '../../rules/social/local-names'
import { idOf } from '../../rules/social/names'

const LEADER = [ArmyPost.AP_LEADER]
/**
 * Passed to asMember as the posts that may make a request; without such a list every member may.
 */
const MANAGERS = [ArmyPost.AP_LEADER, ArmyPost.AP_VICE_LEADER]
const MOST_LISTED = 20
const HIGHEST_REQUIREMENT = 999

/** Answers a request that only a role without an army may make. */
function asOutsider(role: Role, leastLevel: number, request: () => Notice | undefined): void {
  // Having an army is checked before the level. An army's own requirement can raise the general
  // minimum but never lower it.
  if (findArmy(role)) refuse(role, ArmyRefusal.HasArmy)
  else answerRequest(role, Math.max(ARMY_LEVEL, leastLevel), request)
}

/** A question that crossed the news of the role's removal needs no answer. */
const ifMember = (tell: (role: Role, army: Army) => void) => (role: Role) => {
  const army = findArmy(role)
  if (army) tell(role, army)
}

/**
 * A member without a managing post gets no answer at all, unlike with asMember, which refuses.
 */
const ifManager = (tell: (role: Role, army: Army) => void) =>
  ifMember((role, army) => IsManagingPost(postIn(army, role)) && tell(role, army))

/**
 * The default empty search matches every army, since every name includes the empty string. An id
 * must match in full, while part of a name is enough, in any case and as the name reads for this
 * role.
 */
function listArmies(role: Role, search = ''): void {
  const matches = ({ id, name }: Army) =>
    `${id}` === search || inLocalNames(role, name).toLowerCase().includes(search.toLowerCase())
  const found = armiesOn(role.game, role.server).filter(
    army => army.isSearchable && isKnown(leaderOf(role.game, army)) && matches(army),
  )
  // The draw comes before the sort, so with more than twenty matches the list is a random
  // selection and not the largest armies. Sorting puts more members first and, between equals, the
  // lower id.
  const listed = drawSome(found, MOST_LISTED, () => 1).sort((a, b) => b.members.size - a.members.size || a.id - b.id)
  messages.tellArmies(role, listed)
}

function join(role: Role, id: number, isWithdrawn: boolean): void {
  const army = armiesOn(role.game, role.server).find(army => army.id === id)
  // An army that isn't found counts as requiring level 0, so the request gets as far as the
  // Dissolved refusal below.
  asOutsider(role, army?.leastLevel ?? 0, () => {
    if (!army) return ArmyRefusal.Dissolved
    // Withdrawing returns before arrange, so no answer from the other players is set up for it.
    if (isWithdrawn) return members.withdraw(role, army)
    arrange('accept', role, army)
    return members.apply(role, army)
  })
}

function changeSettings(army: Army, policy: ApplySetType, leastLevel: number, searchable: number): number | undefined {
  // The enum's numeric values are also its keys at run time, so this rejects any policy number
  // that it doesn't define. A negative level is refused, whereas one too high is lowered: 1500
  // becomes 999.
  if (!(policy in ApplySetType) || leastLevel < 0) return Refusal.NotNow
  Object.assign(army, { policy, leastLevel: Math.min(leastLevel, HIGHEST_REQUIREMENT), isSearchable: searchable !== 0 })
  return undefined
}

armyRequests.set(ArmyReqType.ART_BOX_ASSIST, (role, army) => {
  arrange('help', role, army)
  return askForHelp(role, army)
})

onDeed((role, deed) => {
  // The assertion holds only if the deed is raised after the role has been entered in its army.
  if (deed === Deed.JoinArmy) arrange('greet', role, findArmy(role)!)
})

const army: Feature = game => {
  game.onEnter(role => {
    tellFunds(role)
    messages.tellMembership(role)
    // The wrapper returns a function, which is called at once; a role without an army announces
    // nothing.
    ifMember((_, army) => messages.tellArmy(game, army, 9602, 'ihhi', 1, ...idOf(role)))(role)
  })
  game.onLeave(role => {
    messages.presence(role).left = now()
    ifMember((_, army) => messages.tellArmy(game, army, 9603, 'hhi', ...idOf(role)))(role)
  })
  game.onEnterAndNewDay(tellAsked)
  game.agenda.worldDue(nextErrand, runErrands)

  game.on(12061, role => listArmies(role))
  game.on(12062, (role, message) => listArmies(role, message.ReadFMT('s64')[0].trim()))
  game.on(12067, messages.tellApplied)
  // The level comes from the table and there is no army yet to ask for more. Spaces around the
  // name are cut before any rule sees it.
  game.on(2755, (role, message) => {
    const [, name] = message.ReadFMT('is64')
    asOutsider(role, table.create_army_level, () => members.create(role, name.trim()))
  })
  game.on(2797, (role, message) => {
    const [id, isWithdrawn] = message.ReadFMT('ii')
    join(role, id, isWithdrawn !== 0)
  })

  game.on(12057, ifMember(messages.tellMembers))
  game.on(12058, ifMember(messages.tellDetail))
  game.on(
    12064,
    ifMember((role, army) => {
      stir(role, army)
      tellRequests(role, army)
    }),
  )
  game.on(12054, role => asMember(role, army => members.leave(role, army)))
  game.on(12063, (role, message) => asMember(role, army => help(role, army, message.ReadFMT('hhi')[2])))
  game.on(2798, (role, message) => {
    const [kind, value] = message.ReadFMT('ii')
    // The map is read for each message and not when the feature starts, so handlers that other
    // modules add are found whatever the load order. An unknown kind is refused with NotNow.
    const request = armyRequests.get(kind)
    asMember(role, army => (request ? request(role, army, value) : Refusal.NotNow))
  })

  game.on(12050, ifManager(messages.tellApplications))
  game.on(12156, ifManager(messages.tellSettings))
  game.on(12155, (role, message) => asMember(role, army => changeSettings(army, ...message.ReadFMT('iii')), MANAGERS))
  game.on(12051, (role, message) => {
    // Only the third number of the target's identity is used to find it. Any answer other than
    // AS_APPLY counts as a rejection.
    const [, , id, answer] = message.ReadFMT('hhii')
    asMember(role, army => members.decide(role, army, id, answer === ApplyStatus.AS_APPLY), MANAGERS)
  })
  game.on(12055, (role, message) =>
    asMember(role, army => members.kick(role, army, message.ReadFMT('hhi')[2]), MANAGERS),
  )

  // Unlike accepting or removing members, giving out posts is reserved for the leader, as are the
  // name and the notice below.
  game.on(12056, (role, message) => {
    const [, , id, post] = message.ReadFMT('hhii')
    asMember(role, army => members.appoint(role, army, id, post), LEADER)
  })
  game.on(12082, (role, message) => {
    asMember(role, army => members.renameArmy(role, army, message.ReadFMT('s64')[0].trim()), LEADER)
  })
  game.on(12084, (role, message) => {
    asMember(role, army => members.changeNotice(role, army, ...message.ReadFMT('s512')), LEADER)
  })
}
export default army

export const ledger: Ledger = { gives: members.WELCOME_GIFT, takes: [MoneyID.Gold, table.army_remane_item_id] }
