/*
 * Carries out what changes an army's members, posts, name and notice. Joining runs through create,
 * or through apply and decide to admit, and ends in welcome; leaving and kicking both end in part.
 * The exported actions return a refusal code, or undefined when done. They change the army first
 * and send messages afterwards, because the messages read the army's present state. Whether the
 * caller's post allows an action isn't checked here.
 */
import { ArmyNews, ArmyRefusal } from '../../../assets/errorcodes/army'
import table from '../../../assets/tables/config_army'
import {
  ApplySetType,
  ArmyInfoChangeType,
  ArmyInfoOpr,
  ArmyMemberOpr,
  ArmyPost,
  MAX_NOTICE_LENGTH,
} from '../../../src/declarations/features/army'
import { MoneyID } from '../../../src/declarations/money'
import { now } from '../../clock'
import { perRole, type Role } from '../../role'
import { type Good, give, showRewards, takeAll } from '../economy/goods'
import { inform, Refusal } from '../notices'
import { Deed, did } from '../progress/deeds'
import { tellArmyChannel } from '../social/chat'
import { faultOfSpelling, idOf, isBanned, publicName } from '../social/names'
import { type Army, armiesOn, dissolveArmy, foundArmy, MOST_MEMBERS, membersOf, postIn } from './armies'
import { tellRequests } from './help'
import { tellApplied, tellArmy, tellChange, tellManagers, tellMemberChange, tellMembership, tellPost } from './messages'

const { AP_LEADER, AP_VICE_LEADER, AP_ELITE, AP_MEMBER } = ArmyPost
const { AICT_ARMY_DETAIL_AND_MEMBER, AICT_ARMY_CHANGE_NOTICE } = ArmyInfoChangeType

/** For a role's first army, so that the shop can be used at once. */
export const WELCOME_GIFT: Good[] = [[MoneyID.ArmyContribute, 200]]
/**
 * Seasoned roles count as welcomed from the start and get no gift.
 */
const record = perRole('army.record', role => ({ isWelcomed: role.isSeasoned }))

/** Tells all who are concerned of a role that has just become a member. */
function welcome(role: Role, army: Army): void {
  const { game } = role
  // The new member's applications are removed on the whole server, including the one just
  // accepted. delete returns true just where there was one, so no other managers are told.
  for (const other of armiesOn(game, role.server)) if (other.applications.delete(role.id)) tellManagers(game, other)
  // Relies on the role being in the army already: admit adds it beforehand, and create founds the
  // army beforehand.
  tellMembership(role)
  tellArmyChannel(role)
  tellArmy(game, army, 12020, 'hhis64', ...idOf(role), publicName(role))
  tellChange(game, army, AICT_ARMY_DETAIL_AND_MEMBER)
  if (!role.isBot) did(role, Deed.JoinArmy)
  if (record(role).isWelcomed) return
  // The mark belongs to the role, not the army, so leaving and joining again brings no second
  // gift.
  record(role).isWelcomed = true
  give(role, WELCOME_GIFT, 'army', false)
  showRewards(role, WELCOME_GIFT)
}

/**
 * Doesn't check for room or policy; apply and decide do that before they call it.
 */
function admit(role: Role, army: Army): undefined {
  army.members.set(role.id, { post: AP_MEMBER, joined: now() })
  inform(role, ArmyNews.Admitted)
  welcome(role, army)
}

/**
 * Names are compared without regard to case across the server, so "River folk" is refused where
 * "River Folk" stands.
 */
const faultOfName = ({ game, server }: Role, name: string): number | undefined =>
  faultOfSpelling(name) ??
  (armiesOn(game, server).some(army => army.name.toLowerCase() === name.toLowerCase())
    ? ArmyRefusal.NameTaken
    : undefined)

/** Like all requests here, it tells why it can't be. */
export function create(role: Role, name: string): number | undefined {
  const fault = faultOfName(role, name)
  if (fault) return fault
  // Payment is the last check, so a refused name costs nothing.
  if (!takeAll(role, [[MoneyID.Gold, table.army_base_info.army_create_gold]], 'army')) return ArmyRefusal.NoShells
  welcome(role, foundArmy(role, name))
  return undefined
}

export function apply(role: Role, army: Army): number | undefined {
  if (army.members.size >= MOST_MEMBERS) return ArmyRefusal.Full
  if (army.policy === ApplySetType.AST_ARMY_REFUSE) return ArmyRefusal.Closed
  if (role.level < army.leastLevel) return Refusal.NotNow
  // An open army admits at once and keeps no application. The checks for room, a closed army and
  // level come first and hold for this way too.
  if (army.policy === ApplySetType.AST_ARMY_AGREE) return admit(role, army)
  if (army.applications.has(role.id)) return ArmyRefusal.HasApplied
  army.applications.set(role.id, now())
  tellApplied(role)
  tellManagers(role.game, army)
  return undefined
}

export function withdraw(role: Role, army: Army): undefined {
  if (army.applications.delete(role.id)) tellManagers(role.game, army)
  tellApplied(role)
}

export function decide(manager: Role, army: Army, id: number, isAccepted: boolean): number | undefined {
  const applicant = army.applications.has(id) ? manager.game.roleById(id) : undefined
  // The application may have been withdrawn, or the role may have joined another army. A full army
  // can still turn applicants down; when it refuses an acceptance, the application stays for
  // later.
  if (!applicant || (isAccepted && army.members.size >= MOST_MEMBERS)) {
    // The manager's list has dropped the application already.
    manager.push(12012)
    return applicant ? ArmyRefusal.Full : ArmyRefusal.NoApplication
  }
  applicant.push(12048, 'is64', Number(isAccepted), army.name)
  if (!isAccepted) {
    inform(applicant, ArmyNews.TurnedDown)
    // withdraw removes the application and tells both sides, so turning down needs no more than
    // that.
    return withdraw(applicant, army)
  }
  manager.push(12003, 'ii', ArmyMemberOpr.AMO_ALLOW_JOIN, id)
  return admit(applicant, army)
}

function part(role: Role, army: Army, remover?: Role): undefined {
  const { game } = role
  // Comes before the messages: tellMembership then finds no army for the role, and tellArmy
  // reaches just those who stay. When the last member goes, the army is dissolved and nobody is
  // left to tell.
  army.members.delete(role.id)
  const hadAsked = army.requests.delete(role.id)
  if (!army.members.size) dissolveArmy(game, army)
  tellMembership(role)
  tellArmyChannel(role, army.id)
  const how = [Number(!!remover), remover && publicName(remover)]
  tellArmy(game, army, 12044, 'hhis64is64', ...idOf(role), publicName(role), ...how)
  tellChange(game, army, AICT_ARMY_DETAIL_AND_MEMBER)
  // A request vanishes with its asker, so the remaining members get the whole list anew.
  if (hadAsked) for (const member of membersOf(game, army)) tellRequests(member, army)
}

export function leave(role: Role, army: Army): number | undefined {
  // A leader with others in the army has to appoint a successor first. One who is alone may go,
  // and part then dissolves the army.
  return postIn(army, role) === AP_LEADER && army.members.size > 1 ? ArmyRefusal.LeaderMustStay : part(role, army)
}

/**
 * Gives undefined for the caller's own id, so nobody can kick or appoint themselves.
 */
const otherMember = (role: Role, army: Army, id: number) =>
  id !== role.id && army.members.has(id) ? role.game.roleById(id) : undefined

export function kick(manager: Role, army: Army, id: number): number | undefined {
  const member = otherMember(manager, army, id)
  if (!member) return ArmyRefusal.NoMember
  if (postIn(army, member) === AP_LEADER) return ArmyRefusal.NoPost
  manager.push(12003, 'ii', ArmyMemberOpr.AMO_KICK_USER, id)
  inform(member, ArmyNews.Removed)
  return part(member, army, manager)
}

function setPost(member: Role, army: Army, post: ArmyPost): void {
  // The role has to be a member. The post changes first, as both messages read it from the army.
  army.members.get(member.id)!.post = post
  tellMemberChange(army, member)
  tellPost(member, army)
}

export function appoint(leader: Role, army: Army, id: number, post: ArmyPost): number | undefined {
  const member = otherMember(leader, army, id)
  if (!member) return ArmyRefusal.NoMember
  // The number comes with the request, so posts outside these four are turned away before they are
  // stored.
  if (![AP_LEADER, AP_VICE_LEADER, AP_ELITE, AP_MEMBER].includes(post)) return Refusal.NotNow
  setPost(member, army, post)
  // Handing over the lead makes the old leader a plain member. The successor is set first, so the
  // army isn't without a leader in between.
  if (post === AP_LEADER) setPost(leader, army, AP_MEMBER)
  leader.push(12003, 'ii', ArmyMemberOpr.AMO_APPOINT, id)
  return undefined
}

export function renameArmy(leader: Role, army: Army, name: string): number | undefined {
  const fault = faultOfName(leader, name)
  if (fault) return fault
  if (!takeAll(leader, [[table.army_remane_item_id, 1]], 'army')) return Refusal.NoItems
  army.name = name
  // tellPost also carries the army's name, so it brings the new one to each member.
  for (const member of membersOf(leader.game, army)) tellPost(member, army)
  return undefined
}

export function changeNotice(leader: Role, army: Army, text: string): number | undefined {
  // Runs of white space, line breaks included, become one space before the length is measured: "a
  // \n b" counts as the three characters "a b". The check for control characters then meets just
  // those that aren't white space.
  const notice = text.replace(/\s+/g, ' ').trim()
  if (notice.length > MAX_NOTICE_LENGTH || /\p{Cc}/u.test(notice) || isBanned(notice)) return ArmyRefusal.BadNotice
  army.notice = notice
  leader.push(12004, 'i', ArmyInfoOpr.AIO_CHANGE_NOTICE)
  tellChange(leader.game, army, AICT_ARMY_CHANGE_NOTICE)
  return undefined
}
