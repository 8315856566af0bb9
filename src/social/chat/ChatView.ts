import type { ChatViewScene } from '../../../generated/scenes'
import { UISoundType } from '../../core/SoundManager'
import { Caption } from '../../declarations/captions'
import { ChatWord } from '../../declarations/chat'
import { ConfigUIDepth } from '../../declarations/depths'
import { ChatChannelType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { BindKeyBoard, UnBindKeyBoard } from '../../ui/layout/KeyBoard'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import type { ChatCtrl } from './ChatCtrl'
import type { ChatData } from './ChatData'
import { ChatInput } from './ChatInput'
import { ChatLog } from './ChatLog'
import type { ChatMsgObj } from './ChatMsgBase'

const { Army, CrossArea } = ChatChannelType

export interface ChatView extends ChatViewScene {}

/** The tribe's channel and the one where servers meet, with a line to type in. */
export class ChatView extends H5BaseView {
  private cur_channal = CrossArea
  private log!: ChatLog

  constructor(
    private readonly ctrl: ChatCtrl,
    private readonly data: ChatData,
  ) {
    super('ChatView')
    this.depth = ConfigUIDepth.UI_MID
    this.is_need_black_bg = true
    this.is_need_close_bg = true
  }

  override InitUI(): void {
    this.log = new ChatLog(this.panel_msg)
    this.lab_channal_1.text = this.data.GetChannalName(Army)
    this.lab_channal_2.text = this.data.GetChannalName(CrossArea)
    this.input_chat.prompt = this.data.GetWords(ChatWord.Prompt)
    this.lab_no_msg.text = this.data.GetWords(ChatWord.NoMessage)
    SetButtonTextIcon(this.btn_send, Caption.Send)
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
    const input = new ChatInput(this.input_chat, this.log, () => this.cur_channal)
    this.Tap(this.btn_send, () => input.Send())
    this.Tap(this.btn_channal, () => this.ShowPicker(!this.bg_channal_select.visible))
    this.Tap(this.btn_channal_1, () => this.SelectChannal(Army))
    this.Tap(this.btn_channal_2, () => this.SelectChannal(CrossArea))
    this.panel_msg.on('press', this, this.ShowPicker, false)
    BindKeyBoard(this, this.input_chat)
  }

  override OnDisplay(): void {
    this.SelectChannal(this.cur_channal)
  }

  override RemoveFromStage(): void {
    UnBindKeyBoard(this, this.input_chat)
  }

  /** News of the channel that isn't on show change nothing. */
  UpdateView(channel_type = this.cur_channal): void {
    if (channel_type !== this.cur_channal) return
    const msg_objs = this.GetMsgObjs()
    this.log.Show(msg_objs)
    if (channel_type === Army) this.ctrl.MarkArmyChatRead()
    this.box_no_msg.visible = msg_objs.length === 0
  }

  private GetMsgObjs(): ChatMsgObj[] {
    if (this.cur_channal === CrossArea) return this.ctrl.GetCrossAreaChatMsgObjList()
    return PublicClass.ArmyCtrl.GetInstance().GetData().help.GetArmyChatMsgObjList()
  }

  private SelectChannal(channel_type: ChatChannelType): void {
    this.cur_channal = channel_type
    if (channel_type === Army) PublicClass.ArmyCtrl.GetInstance().channel.CSGetArmyAssistInfo()
    this.lab_channal.text = this.data.GetChannalName(channel_type)
    this.img_picked_1.visible = channel_type === Army
    this.img_picked_2.visible = channel_type === CrossArea
    this.ShowPicker(false)
    this.log.WantEnd()
    this.UpdateView()
  }

  private ShowPicker(is_open: boolean): void {
    this.bg_channal_select.visible = is_open
    this.img_arrow.scaleY = is_open ? -1 : 1
  }
}
