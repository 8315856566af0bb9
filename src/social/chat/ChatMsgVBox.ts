import { VBox } from '../../engine'
import type { ChatMsgBase, ChatMsgObj } from './ChatMsgBase'

const SPACE = 20

const IsSame = (shown: ChatMsgObj | undefined, wanted: ChatMsgObj): boolean =>
  wanted.client_index !== undefined && shown?.client_index === wanted.client_index && shown.MsgClass === wanted.MsgClass

/** The cells of a chat, one below the other. */
export class ChatMsgVBox extends VBox {
  private m_msg_box_list: ChatMsgBase[] = []

  constructor() {
    super()
    this.space = SPACE
  }

  get length(): number {
    return this.m_msg_box_list.length
  }

  AddMsg(cell: ChatMsgBase): void {
    this.m_msg_box_list.push(cell)
    this.add(cell)
  }

  Clear(): void {
    this.ShowMsgs([])
  }

  /** Shows just these, oldest first, and builds cells only for those that have none yet. */
  ShowMsgs(msg_objs: readonly ChatMsgObj[]): void {
    const old = this.m_msg_box_list
    const cells = msg_objs
      .toSorted((a, b) => a.msg_time - b.msg_time)
      .map(obj => old.find(cell => IsSame(cell.dataSource, obj)) ?? new obj.MsgClass(obj as never))
    for (const cell of old) if (!cells.includes(cell)) cell.destroy()
    for (const [index, cell] of cells.entries()) if (this.children[index] !== cell) this.add(cell, index)
    this.m_msg_box_list = cells
  }
}
