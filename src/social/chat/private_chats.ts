/*
 * Rebuilds private chats from two stored values: a list of partners, and lists of messages under
 * each partner's key. The partners lead, so messages whose partner isn't listed are never looked
 * at. Damaged records are left out one by one, and the rest of the chats still come back.
 */
import { CookieKey } from '../../core/CookieKey'
import { CookieWrapper } from '../../core/CookieWrapper'
import { assign } from '../../engine'
import { RoleId } from '../../net/RoleId'
import { ChatMsg } from './ChatMsg'

/** A partner of a private chat. */
export interface ChatRoleInfo {
  role_id: RoleId
  role_name: string
  level: number
  avatar: number
  professional: number
  frame_type: number
}

export interface PrivateChat {
  partner: ChatRoleInfo
  /** Oldest first. */
  messages: ChatMsg[]
}

type StoredId = Partial<Pick<RoleId, 'platform_id' | 'server_id' | 'role_id'>>
type StoredPartner = Omit<ChatRoleInfo, 'role_id' | 'professional'> & { role_id?: StoredId; profession: number }
/**
 * The stored form differs from ChatMsg: the time is a text, a missing sound is null, and the
 * unread mark is a number.
 */
type StoredMsg = Pick<ChatMsg, 'msg_type' | 'msg' | 'frame_type' | 'bubble_type' | 'sound_text' | 'channel_type'> & {
  chat_time: string
  sound_id: number | null
  sound_len: number | null
  is_unread?: number
  role?: Pick<ChatMsg, 'avatar' | 'vip_type' | 'ip_level' | 'profession'> & { role_name: string; role_id?: StoredId }
}

/** What isn't a list, and what isn't a record in one, is damaged. */
const Records = <T>(stored: unknown): T[] => (Array.isArray(stored) ? stored.filter(record => !!record) : [])

/** The private chats in the role's storage, by the partner's key. Only partners of the role's own server count. */
export function ReadPrivateChats(own: RoleId): Map<string, PrivateChat> {
  const cookies = CookieWrapper.GetInstance()
  const stored_messages = cookies.GetRoleCookie(CookieKey.P2PCHAT_MSG_LIST)
  const chats = new Map<string, PrivateChat>()
  for (const stored of Records<StoredPartner>(cookies.GetRoleCookie(CookieKey.P2PCHAT_ROLE_LIST))) {
    const role_id = ReadId(stored.role_id)
    // A partner without a full id fails the first comparison, which is why the second can do
    // without the question mark.
    if (role_id?.platform_id !== own.platform_id || role_id.server_id !== own.server_id) continue
    const { role_name, level, avatar, profession: professional, frame_type } = stored
    // A partner listed twice keeps one entry, with the later details.
    chats.set(role_id.GetKey(), {
      partner: { role_id, role_name, level, avatar, professional, frame_type },
      messages: Records<StoredMsg>(stored_messages?.[role_id.GetKey()]).flatMap(ReadMsg),
    })
  }
  return chats
}

function ReadId(stored: StoredId | undefined): RoleId | undefined {
  const { platform_id, server_id, role_id } = stored ?? {}
  // One missing part makes the whole id useless, but a part of 0 is valid.
  if (platform_id === undefined || server_id === undefined || role_id === undefined) return undefined
  return assign(new RoleId(), { platform_id, server_id, role_id })
}

/**
 * Gives a list of one or none, so flatMap drops a message without a sender's record and keeps the
 * stored order.
 */
function ReadMsg({ role, chat_time, sound_id, sound_len, is_unread, ...same }: StoredMsg): ChatMsg[] {
  if (!role) return []
  const { role_id, role_name, ...looks } = role
  return [
    ChatMsg.Create({
      ...same,
      ...looks,
      from_uid: ReadId(role_id) ?? new RoleId(),
      username: role_name,
      chat_time: Number(chat_time),
      title_id: 0,
      sound_id: sound_id ?? undefined,
      sound_second: sound_len ?? undefined,
      is_unread: is_unread !== 0,
    }),
  ]
}
