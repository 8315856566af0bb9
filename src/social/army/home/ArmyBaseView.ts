/*
 * Runs the army's camp screen: buttons that lead to the other army screens, a board with the
 * army's details, and a chat that is either collapsed or expanded. UpdateView redraws the board
 * and the buttons that depend on rank, while SwitchChat redraws the chat; neither does the other's
 * work, so a change in both needs both calls. _chat_show_detail holds the state of the chat and is
 * changed through ExpandChat. InitUI has to run before InitEvent, which hands the log on to the
 * input.
 */
import type { ArmyBaseViewScene } from '../../../../generated/scenes'
import { UISoundType } from '../../../core/SoundManager'
import { Caption } from '../../../declarations/captions'
import { ArmyWord, MAX_NOTICE_LENGTH } from '../../../declarations/features/army'
import { Global } from '../../../declarations/Global'
import { ChatChannelType } from '../../../declarations/messages'
import { PublicClass } from '../../../declarations/PublicClass'
import { assign, type NodeEvent } from '../../../engine'
import { UICreater } from '../../../ui/base/UICreater'
import { BindKeyBoard, UnBindKeyBoard } from '../../../ui/layout/KeyBoard'
import { ScreenAdaptation } from '../../../ui/layout/ScreenAdaptation'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { OutdoorView } from '../../../ui/widgets/OutdoorView'
import { ChatInput } from '../../chat/ChatInput'
import { ChatLog } from '../../chat/ChatLog'
import { ChatMsgVBox } from '../../chat/ChatMsgVBox'
import { GuideStep, ViceLeaderGuide } from '../members/ViceLeaderGuide'
import { ProtocalArmy } from '../ProtocalArmy'
import { ctrl, data, Word, Write, WritePlain, WriteRich } from '../screen_parts'

const CHAT_HEIGHT = { collapsed: 250, expanded: 662 }
const RENAME_GAP = 10
const NOTE_MARGIN = 41

export interface ArmyBaseView extends ArmyBaseViewScene {}
/** The army's camp: its tents lead to all that members do, and they talk by the fire. */
export class ArmyBaseView extends OutdoorView {
  private _chat_show_detail = false
  /**
   * The collapsed chat has its own box for the newest entry, apart from the log that shows the
   * full list.
   */
  private readonly preview = new ChatMsgVBox()
  private readonly guide = new ViceLeaderGuide(GuideStep.Home)
  private log!: ChatLog

  constructor() {
    super('ArmyBaseView', 'ui_gouhuo', 'res/icon/army/bg_side.png')
    this.is_use_open_loading = true
  }

  override InitUI(): void {
    super.InitUI()
    this.FitScreen()
    this.log = new ChatLog(this.panel_msg)
    this.box_chat_1.add(this.preview)
    this.input_chat.prompt = Word(ArmyWord.ChatPrompt)
    Write(this.lab_no_msg, ArmyWord.NoMessage)
    SetButtonTextIcon(this.btn_send, Caption.Send)
    this.UpdateView()
    this.SwitchChat()
    // The answer comes later; until then the chat shows what is already stored.
    ctrl().channel.CSGetArmyAssistInfo()
    this.guide.PointAt(this.btn_member)
  }

  override InitEvent(): void {
    this.Tap(this.btn_back, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.Tap(this.btn_member, this.OpenMembers)
    this.Tap(this.btn_help, () => UICreater.OpenView('ArmyAssistView'))
    this.Tap(this.btn_shop, () => UICreater.OpenView('ArmyShopDialog'))
    this.Tap(this.btn_skill, () => ctrl().activities.OpenSkillView())
    this.Tap(this.btn_task, () => ctrl().activities.OpenArmyTaskView())
    this.Tap(this.btn_boss, () => UICreater.OpenView('ArmyBossView'))
    this.Tap(this.btn_setting, () => ctrl().OpenApplySettingView())
    for (const part of [this.lb_army_name, this.btn_rename]) this.Tap(part, () => ctrl().OpenArmyRenameView())
    this.Tap(this.welcome_click_area, () => ctrl().OpenChangeNoticeView())
    // A tap on the background only opens the chat. While it is open the left side is true and
    // nothing happens, so reading does not close it by accident.
    this.chat_bg.on('tap', this, () => this._chat_show_detail || this.ExpandChat(true))
    // The tap must not travel on to chat_bg: after a collapse the handler there would find the
    // chat closed and open it again at once.
    this.Tap(this.btn_up_down, (event: NodeEvent) => {
      event.stop()
      this.ExpandChat(!this._chat_show_detail)
    })
    // Takes the log as it is now, so InitUI must have created it. The channel is passed as a
    // function and asked for when needed.
    const input = new ChatInput(this.input_chat, this.log, () => ChatChannelType.Army)
    this.Tap(this.btn_send, () => input.Send())
    BindKeyBoard(this, this.input_chat)
  }

  /**
   * Undoes what the opening set up outside the normal taps: the guide's pointer and the keyboard
   * binding.
   */
  override RemoveFromStage(): void {
    this.guide.Clear()
    UnBindKeyBoard(this, this.input_chat)
  }

  UpdateView(): void {
    const army = data().GetArmyVo()
    const { lb_army_name } = this
    WritePlain(lb_army_name, army.army_name)
    WriteRich(this.rlb_army_id, ArmyWord.Id, army.army_id)
    WriteRich(this.rlb_army_master, ArmyWord.Leader, army.leader_name)
    WriteRich(this.rlb_member_num, ArmyWord.Members, army.cur_member_num, army.max_member_num)
    // Cut to the limit in case a longer notice is stored. An empty one brings up the standard
    // welcome instead.
    const notice = army.notice.slice(0, MAX_NOTICE_LENGTH)
    WriteRich(this.rlb_welcome, notice ? ArmyWord.Notice : ArmyWord.Welcome, notice)
    this.btn_setting.visible = this.welcome_click_area.visible = data().IsManager()
    this.btn_rename.visible = data().IsArmyLeader()
    // Puts the button just right of the centred name, so the name must be written first. With x
    // 100, width 300 and a text 120 wide, the text ends at 100 + (300 + 120) / 2 = 310 and the
    // button stands at 320.
    this.btn_rename.x = lb_army_name.x + (lb_army_name.width + lb_army_name.textWidth) / 2 + RENAME_GAP
  }

  /** Shows the whole chat, which counts as read then, or only its newest entry. */
  SwitchChat(): void {
    const is_expanded = this._chat_show_detail
    this.chat_bg.height = is_expanded ? CHAT_HEIGHT.expanded : CHAT_HEIGHT.collapsed
    this.img_arrow.scaleY = is_expanded ? -1 : 1
    this.box_chat_1.visible = !is_expanded
    this.box_chat_2.visible = is_expanded
    const latest = data().help.GetLatestMsgObj()
    // Always a list, with one entry or none when collapsed, so that the test for the empty hint
    // below works for both states.
    const msg_objs = is_expanded ? data().help.GetArmyChatMsgObjList() : latest ? [latest] : []
    // Only opening the whole chat counts as reading it. The marks are cleared before img_chat_tip
    // asks for the reminders below; in the other order the tip would show their old state.
    if (is_expanded) {
      PublicClass.ChatCtrl.GetInstance().MarkArmyChatRead()
      ctrl().reminds.SetNewArmyAssistStatus(false)
      this.log.Show(msg_objs)
    } else this.preview.ShowMsgs(msg_objs)
    this.lab_no_msg.visible = msg_objs.length === 0
    this.img_chat_tip.visible = ctrl().reminds.GetArmyAssistRemind() || ctrl().reminds.GetArmyChatRemind()
  }

  /** The chest that opens by itself behind this view has stopped. */
  NoticeOnCloseBtn(desc: string): void {
    // The text goes in first, because the width of the background is measured from it.
    this.lbl_note_tips.text = desc
    assign(this.img_note_tips, { width: this.lbl_note_tips.textWidth + NOTE_MARGIN, visible: true })
  }

  /** The camp stays in the middle; board and chat go to the edges of a tall screen. */
  private FitScreen(): void {
    // Gives the visible area's corners in the design's coordinates. If either is missing, the
    // scene's own layout stays. With from.y at -100 and to.y 100 beyond the standard height, the
    // top part moves to -100 and the bottom part to +100.
    const [from, to] = ScreenAdaptation.GetScreenDesignPoints(this)
    if (!from || !to) return
    this.top_wid.y = from.y
    this.bottom_wid.y = to.y - Global.UIStandardHeight
    this.hitRect = { x: from.x, y: from.y, width: to.x - from.x, height: to.y - from.y }
  }

  private ExpandChat(is_expanded: boolean): void {
    this._chat_show_detail = is_expanded
    // Asked for before SwitchChat hands over the entries, so that the log knows of it when it
    // shows them.
    this.log.WantEnd()
    this.SwitchChat()
  }

  private OpenMembers(): void {
    // Both lists are asked for on every opening. The view opens without waiting and starts with
    // what is stored.
    ctrl().RequestMemberApplyList()
    // Nobody tells of the levels that members gain.
    ProtocalArmy.GetInstance().RequestArmyMemberList()
    this.guide.Clear()
    UICreater.OpenView('ArmyMemberListBGView')
  }
}
