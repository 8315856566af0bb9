import { VBox } from '../../engine'
import type { ChatMsgBase, ChatMsgObj } from './ChatMsgBase'

const SPACE = 20

function IsSame(shown: ChatMsgObj | undefined, wanted: ChatMsgObj): boolean {
  if (shown?.MsgClass !== wanted.MsgClass) return false
  if (wanted.client_index === undefined) return shown.user_id.Equal(wanted.user_id)
  return shown.client_index === wanted.client_index
}

/** The cells of a chat, one below the other. */
export class ChatMsgVBox extends VBox {
  private m_msg_box_list: ChatMsgBase[] = []

  constructor() {
    super()
    this.space = SPACE
  }

  Clear(): void {
    this.ShowMsgs([])
  }

  /**
   * Shows just these, oldest first, and builds cells only for those that have none yet: the newest `most_new` of them.
   * Tells whether all have their cell.
   */
  ShowMsgs(msg_objs: readonly ChatMsgObj[], most_new = Number.POSITIVE_INFINITY): boolean {
    const old = this.m_msg_box_list
    const cells: ChatMsgBase[] = []
    let left = most_new
    for (const obj of [...msg_objs].sort((a, b) => a.msg_time - b.msg_time).reverse()) {
      const cell = old.find(shown => IsSame(shown.dataSource, obj))
      if (cell && obj.client_index === undefined) cell.dataSource = obj
      if (cell) cells.unshift(cell)
      else if (left-- > 0) cells.unshift(new obj.MsgClass(obj as never))
    }
    for (const cell of old) if (!cells.includes(cell)) cell.destroy()
    for (const [index, cell] of cells.entries()) if (this.children[index] !== cell) this.add(cell, index)
    this.m_msg_box_list = cells
    return cells.length === msg_objs.length
  }
}
