import { ChatMsgType } from '../../declarations/chat'
import { NO_TITLE } from '../../declarations/features/titles'
import { ChatChannelType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import { RoleId } from '../../net/RoleId'
import type { ChatMsgObj } from './ChatMsgBase'
import { StringUtil } from './StringUtil'

/** One chat message with its sender as they were when they sent it. */
export class ChatMsg {
  /** Its number of arrival in its channel, from 1. */
  client_index = -1
  from_uid = new RoleId()
  username = ''
  avatar = 0
  vip_type = 0
  ip_level = 0
  level = 0
  profession = 0
  channel_type = ChatChannelType.Invalid
  /** As on the wire: the kind of message, a bar, the words. */
  msg = ''
  chat_time = 0
  title_id = NO_TITLE
  /** The title's grade. */
  title_task = 0
  msg_type = ChatMsgType.Normal
  sound_id: number | undefined
  sound_second: number | undefined
  sound_text = ''
  frame_type = 0
  bubble_type = 0
  is_gm = false
  is_unread = true

  static Create(fields: Partial<ChatMsg>): ChatMsg {
    return Object.assign(new ChatMsg(), fields)
  }

  /** The player's own lines follow a rename. */
  GetUserName(): string {
    return this.IsFromMySelf() ? PublicClass.MainRoleInfo.GetInstance().GetMainRoleNickName() : this.username
  }

  /** The words as they were typed, without the kind before them. Any later bar belongs to the words. */
  GetShownText(): string {
    return StringUtil.RestoreEnChar(this.msg.slice(this.msg.indexOf('|') + 1))
  }

  /** What the cells of every channel show of it. */
  GetCellFields(): Omit<ChatMsgObj, 'MsgClass'> {
    const { from_uid: user_id, profession: professional, chat_time: msg_time, avatar, level, client_index } = this
    const [user_name, msg] = [this.GetUserName(), this.GetShownText()]
    return { user_id, user_name, avatar, professional, level, msg, msg_time, client_index }
  }

  IsFromMySelf(): boolean {
    return this.from_uid.Equal(PublicClass.MainRoleInfo.GetInstance().GetMainRoleId())
  }
}
