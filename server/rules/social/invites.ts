import table from '../../../assets/tables/config_invite_friend'
import box from '../../../assets/tables/minigame/box/config_box'
import { ALREADY_BOUND, DAILY_SHARE, InviteRewardStatus, SUCCESS } from '../../../src/declarations/features/invites'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import { perRole, type Role } from '../../role'
import { handOver } from '../economy/offers'
import { perDay } from '../schedule/days'

/** What the invited player gets for entering a code. */
export const WELCOME: [id: number, num: number][] = [
  [MoneyID.Gold, 60],
  [box.box_id, 30],
]
const { RS_UNREACH, RS_CAN_GET, RS_ALREADY_GET } = InviteRewardStatus
const TIERS = StructSize.MAX_INVITE_FRIEND_REWARD_NUM
/** One in so many of the other players came by the rich role's invitation. */
const RICH_FRIENDS = 8
/** Codes have eight digits. The stride shares no factor with their count, so no two roles get the same. */
const CODES = { first: 10_000_000, count: 90_000_000, stride: 48_271_357 }

export const invites = perRole('invites', role => {
  const rich = role.isBot && role.id % RICH_FRIENDS === 0 ? role.game.role('rich', role.server) : undefined
  return { inviter: rich?.id ?? 0, claimed: new Set<number>() }
})
const today = perDay('invites.day', () => ({ shared: false }))

export const codeOf = (role: Role): string => String(CODES.first + ((role.id * CODES.stride) % CODES.count))
export const inviterOf = (role: Role): Role | undefined => role.game.roleById(invites(role).inviter)
export const friendsOf = (role: Role): Role[] =>
  [...role.game.everyRole()].filter(other => invites(other).inviter === role.id)

/** Friends who have played long enough. What a client reports has no say in it. */
export const effectiveCount = (role: Role): number =>
  friendsOf(role).filter(friend => friend.level >= table.invite_level).length

export function giftStatus(role: Role, tier: number, count = effectiveCount(role)): InviteRewardStatus {
  if (invites(role).claimed.has(tier)) return RS_ALREADY_GET
  const [needed = Number.POSITIVE_INFINITY] = table.invitation_gift.reward_info[tier] ?? []
  return count >= needed ? RS_CAN_GET : RS_UNREACH
}

export function tellGifts(role: Role): void {
  const count = effectiveCount(role)
  const statuses = Array.from({ length: TIERS }, (_, tier) => giftStatus(role, tier, count))
  role.push(1620, `hh${'c'.repeat(TIERS)}`, count, 0, ...statuses)
}

export const tellShare = (role: Role): void =>
  role.push(1619, 'hh', today(role).shared ? RS_ALREADY_GET : RS_UNREACH, RS_UNREACH)

export function claimGift(role: Role, tier: number): void {
  invites(role).claimed.add(tier)
  handOver(role, [table.invitation_gift.reward_info[tier]![1]], '')
  tellGifts(role)
}

/** Nobody can tell whether a player has shared: asking for the reward counts as that. */
export function claimShare(role: Role): void {
  if (today(role).shared) return
  today(role).shared = true
  handOver(role, table.share_reward[DAILY_SHARE]!, '')
  tellShare(role)
}

/** Gives the endpoint's word. The same code again is a success that brings nothing: the first answer may be lost. */
export function bind(role: Role, code: string): string {
  const inviter = [...role.game.everyRole()].find(other => codeOf(other) === code)
  if (invites(role).inviter) return inviter === inviterOf(role) ? SUCCESS : ALREADY_BOUND
  const isFriend = inviter && inviter.account !== role.account && inviterOf(inviter) !== role
  if (!isFriend || role.level >= table.invite_level) return 'refused'
  invites(role).inviter = inviter.id
  handOver(role, WELCOME, '')
  return SUCCESS
}
