/*
 * Draws one message in the army's chat: a head, a bubble and the sender's name. CreateMsgObj turns
 * a stored message into plain cell data that names this class as its MsgClass. The constructor
 * builds the nodes and takes that data; Show fills the nodes from it and mirrors them for the
 * player's own messages.
 */
import { inks } from '../../../declarations/presentation'
import { assign, Label } from '../../../engine'
import { HoldAtlas } from '../../../ui/resources/HoldAtlas'
import type { ChatMsg } from '../../chat/ChatMsg'
import { ChatMsgBase, type ChatMsgObj } from '../../chat/ChatMsgBase'
import { ChatBubble, ChatHead } from '../../chat/cell_parts'

const CELL_WIDTH = 648
const BUBBLE_Y = 28
const NAME = { x: 114, width: 422, height: 30, valign: 'middle', size: 20, color: inks.onWell } satisfies Partial<Label>

/** A message of the army's channel. */
export class ArmyChatMsg extends ChatMsgBase {
  private readonly bubble = new ChatBubble()
  private readonly head = new ChatHead()
  private readonly lab_name = assign(new Label(), NAME)

  static CreateMsgObj(chat_msg: ChatMsg): ChatMsgObj {
    return { ...chat_msg.GetCellFields(), MsgClass: ArmyChatMsg }
  }

  constructor(msg_obj: ChatMsgObj) {
    super()
    HoldAtlas(this, 'chat')
    this.width = CELL_WIDTH
    this.bubble.y = BUBBLE_Y
    this.add(this.bubble).add(this.head).add(this.lab_name)
    // Given only here, not through super(): the parts are field initialisers, which run after the
    // base constructor returns, and Show needs them.
    this.dataSource = msg_obj
  }

  protected override Show(msg_obj: ChatMsgObj, is_own: boolean): void {
    this.head.Show(msg_obj, is_own)
    this.bubble.Show(msg_obj.msg, is_own)
    assign(this.lab_name, { text: msg_obj.user_name, align: is_own ? 'right' : 'left' })
  }
}
