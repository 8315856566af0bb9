import { ChatMsgType, ChatWord } from '../../declarations/chat'
import { ChatChannelType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import type { InputField } from '../../engine'
import { Toast } from '../../ui/Toast'
import type { ChatLog } from './ChatLog'

const MAX_CHARS = 33

const IsArmyMissing = (channel_type: ChatChannelType): boolean =>
  channel_type === ChatChannelType.Army && !PublicClass.ArmyCtrl.GetInstance().GetData().IsInArmy()

/** The line to type in below a chat. A text that was not sent stays. */
export class ChatInput {
  constructor(
    private readonly field: InputField,
    private readonly log: ChatLog,
    private readonly GetChannel: () => ChatChannelType,
  ) {
    field.maxChars = MAX_CHARS
    field.on('submit', field, () => this.OnSubmit())
  }

  Send(): void {
    const chat = PublicClass.ChatCtrl.GetInstance()
    const cleaned = chat.CheckSystemString(this.field.text)
    const text = cleaned.length === 1 ? `${cleaned} ` : cleaned
    this.field.text = text
    if (IsArmyMissing(this.GetChannel())) Toast(chat.GetData().GetWords(ChatWord.NoArmy))
    else this.OnAnswer(chat.SendText(text, this.GetChannel(), ChatMsgType.Normal, this, this.OnAnswer))
  }

  /** Who sends with the keyboard goes on typing. */
  private OnSubmit(): void {
    if (!this.field.text) return
    this.Send()
    this.field.focus()
  }

  private OnAnswer(is_taken: boolean | undefined): void {
    if (!is_taken || this.field.destroyed) return
    this.log.WantEnd()
    this.field.text = ''
  }
}
