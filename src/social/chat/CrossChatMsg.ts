import { ChatWord } from '../../declarations/chat'
import { NO_TITLE } from '../../declarations/features/titles'
import { PublicClass } from '../../declarations/PublicClass'
import { inks } from '../../declarations/presentation'
import { assign, Label, UiNode } from '../../engine'
import { FitText } from '../../ui/layout/FitText'
import { ShowTitleBadge } from '../../ui/widgets/RoleTitleObject'
import type { ChatMsg } from './ChatMsg'
import { ChatMsgBase, type ChatMsgObj } from './ChatMsgBase'
import { ChatBubble, ChatHead } from './cell_parts'

export interface CrossChatMsgObj extends ChatMsgObj {
  title_id: number
  title_task: number
}

const CELL_WIDTH = 648
const BUBBLE_Y = 32
/** The line above the bubble: server, name and title. */
const LINE = { start: 110, end: 532, height: 35 }
const NAME = { height: LINE.height, valign: 'middle', size: 20 } satisfies Partial<Label>
/** The badge with its crest, which hangs over it, is small here, and its letters as large as it can hold. */
const TITLE = { width: 182, scale: 0.7, gap: 10, size: 24 }
const TITLE_ROOM = TITLE.width * TITLE.scale + TITLE.gap

/** A message of the channel where several servers meet. */
export class CrossChatMsg extends ChatMsgBase<CrossChatMsgObj> {
  private readonly bubble = new ChatBubble()
  private readonly head = new ChatHead()
  private readonly lab_server = assign(new Label(), NAME, { color: inks.speaker })
  private readonly lab_name = assign(new Label(), NAME, { color: inks.onWell })
  private readonly box_title = new UiNode().scaleTo(TITLE.scale)

  static CreateMsgObj(chat_msg: ChatMsg): CrossChatMsgObj {
    const { title_id, title_task } = chat_msg
    return { ...chat_msg.GetCellFields(), MsgClass: CrossChatMsg, title_id, title_task }
  }

  constructor(msg_obj: CrossChatMsgObj) {
    super()
    this.width = CELL_WIDTH
    this.bubble.y = BUBBLE_Y
    this.add(this.bubble).add(this.head).add(this.lab_server).add(this.lab_name).add(this.box_title)
    this.dataSource = msg_obj
  }

  protected override Show(msg_obj: CrossChatMsgObj, is_own: boolean): void {
    this.head.Show(msg_obj, is_own)
    this.bubble.Show(msg_obj.msg, is_own)
    this.ShowTitle(msg_obj)
    this.ShowName(msg_obj, is_own)
  }

  private ShowTitle({ title_id, title_task }: CrossChatMsgObj): void {
    const has_title = title_id !== NO_TITLE && ShowTitleBadge(this.box_title, title_id, title_task, TITLE.size)
    this.box_title.visible = has_title
  }

  /** The line runs away from the sender's head. */
  private ShowName({ user_id, user_name }: CrossChatMsgObj, is_own: boolean): void {
    const { lab_server, lab_name, box_title } = this
    lab_server.text = PublicClass.ChatCtrl.GetInstance().GetData().GetWords(ChatWord.Server, user_id.GetServerId())
    assign(lab_name, { size: NAME.size, text: user_name })
    FitText(lab_name, CELL_WIDTH - LINE.start - lab_server.width - (box_title.visible ? TITLE_ROOM : 0))
    const parts: [UiNode, width: number][] = [
      [lab_server, lab_server.width],
      [lab_name, lab_name.width],
      [box_title, TITLE_ROOM],
    ]
    let used = 0
    for (const [part, width] of parts) {
      part.x = is_own ? LINE.end - used - width : LINE.start + used
      used += width
    }
  }
}
