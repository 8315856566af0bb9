import { PublicClass } from '../../declarations/PublicClass'
import { Box } from '../../engine'
import type { RoleId } from '../../net/RoleId'

/** What a cell of a chat is made of. Each kind of cell adds its own fields. */
export interface ChatMsgObj {
  /** A constructor that takes this very object. */
  MsgClass: new (
    msg_obj: never,
  ) => ChatMsgBase
  user_id: RoleId
  user_name: string
  avatar: number
  professional: number
  level: number
  msg: string
  /** Cells stand in the order of their times. */
  msg_time: number
  /** Of a message that never changes. Without it, it is the only one of its kind and sender, and may show something new. */
  client_index?: number
}

/** A cell of a chat. Its class makes objects for it with a static `CreateMsgObj`, and its constructor shows one. */
export abstract class ChatMsgBase<T extends ChatMsgObj = ChatMsgObj> extends Box {
  private msg_obj: T | undefined

  get dataSource(): T | undefined {
    return this.msg_obj
  }

  set dataSource(msg_obj: T | undefined) {
    if (!msg_obj) return
    this.msg_obj = msg_obj
    this.Show(msg_obj, msg_obj.user_id.Equal(PublicClass.MainRoleInfo.GetInstance().GetMainRoleId()))
  }

  protected abstract Show(msg_obj: T, is_own: boolean): void
}
