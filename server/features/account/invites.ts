/*
 * Serves invitations in two ways: web actions that read the state or bind a code, and game
 * messages that claim rewards. A web request finds its role by ticket and then its function in the
 * actions table. A gift takes both ways: the web only agrees to it, and message 1655 hands it
 * over. Both rest on the same invitation rules, which hold the bonds and claims.
 */
import table from '../../../assets/tables/config_invite_friend'
import { ConfigPhp } from '../../../src/declarations/ConfigPhp'
import {
  DAILY_SHARE,
  type InviteAction,
  type InviteReply,
  InviteRewardStatus,
  SUCCESS,
} from '../../../src/declarations/features/invites'
import { StructSize } from '../../../src/net/StructSize'
import type { Feature } from '../../game'
import type { Role } from '../../role'
import { playerOf } from '../../rules/account/tickets'
import type { Ledger } from '../../rules/economy/ledger'
import { Refusal, refuse } from '../../rules/notices'
import {
  bind,
  claimGift,
  claimShare,
  codeOf,
  effectiveCount,
  friendsOf,
  giftStatus,
  inviterOf,
  invites,
  tellGifts,
  tellShare,
  WELCOME,
} from '../../rules/social/invites'
import { inLocalNames } from '../../rules/social/local-names'
import { publicName } from '../../rules/social/names'

const { RS_UNREACH, RS_CAN_GET } = InviteRewardStatus
const REFUSED = { msg: 'refused' }

export const ledger: Ledger = {
  gives: [...table.invitation_gift.reward_info.map(([, gift]) => gift), ...WELCOME, ...table.share_reward.flat()],
}

const nameFor = (reader: Role, role: Role) => inLocalNames(reader, publicName(role))
/**
 * Takes the reader first, so that one reader can be fixed and the result passed straight to map.
 */
const listedFor = (reader: Role) => (role: Role) => ({
  role_id: role.id,
  nick_name: nameFor(reader, role),
  level: role.level,
})
const success = <Data>(data: Data) => ({ msg: SUCCESS, data })

/**
 * Without an inviter this is an empty object, not null, so the client can read fields from it
 * either way.
 */
function bondOf(role: Role) {
  const inviter = inviterOf(role)
  return inviter ? { code_role_id: inviter.id, code_role_name: nameFor(role, inviter) } : {}
}

/**
 * The mapped type demands a function for each action, with the reply that belongs to that action.
 */
const actions: { [Action in InviteAction]: (role: Role, query: URLSearchParams) => InviteReply<Action> } = {
  get_code: role => success({ code: codeOf(role) }),
  invite_statis: role =>
    success({
      invite_count: friendsOf(role).length,
      invite_level_info: { over_20: effectiveCount(role) },
      get_gift_info: [...invites(role).claimed],
    }),
  invite_list: role => {
    const inviter = inviterOf(role)
    const listed = listedFor(role)
    // A negative slice keeps the end of the list, or all of a shorter one. The count in
    // invite_statis is not cut this way.
    const list = friendsOf(role).slice(-StructSize.MAX_INVITE_FRIEND_SHOW_NUM).map(listed)
    return success({ invite_me: inviter ? listed(inviter) : {}, list })
  },
  // The order matters: bind runs before bondOf, so a bond just made is already in the answer.
  bind_code: (role, query) => ({ msg: bind(role, query.get('code') ?? ''), data: bondOf(role) }),
  check_bind: role => success({ is_bind: !!inviterOf(role), code_info: bondOf(role) }),
  // It only agrees and keeps nothing, so an answer that is lost costs no gift.
  get_gift: (role, query) => (giftStatus(role, Number(query.get('gift'))) === RS_UNREACH ? REFUSED : success({})),
}

/** Invitations and the daily share. Any browser can sign a request, so it is the ticket that counts. */
const feature: Feature = game => {
  game.onEnter(tellGifts)
  game.onEnterAndNewDay(tellShare)

  game.on(1654, (role, message) => {
    if (message.ReadFMT('i')[0] === DAILY_SHARE) claimShare(role)
  })
  game.on(1655, (role, message) => {
    const [tier] = message.ReadFMT('i')
    const status = giftStatus(role, tier)
    // A status that is neither of these two is passed over in silence, with no gift and no
    // refusal.
    if (status === RS_CAN_GET) claimGift(role, tier)
    else if (status === RS_UNREACH) refuse(role, Refusal.NotNow)
  })
  game.on(1657, tellGifts)

  for (const path of [ConfigPhp.InviteFriend, ConfigPhp.WXInviteFriend, ConfigPhp.ENInviteFriend]) {
    game.get(`managertool/${path}`, query => {
      const role = playerOf(game, query)
      const action = query.get('action') ?? ''
      // Checks own keys only, so an inherited name such as "toString" is refused instead of
      // called.
      const isAsked = role && Object.hasOwn(actions, action)
      return JSON.stringify(isAsked ? actions[action as InviteAction](role, query) : REFUSED)
    })
  }
}
export default feature
