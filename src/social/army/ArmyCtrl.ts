import { EventSystem } from '../../core/EventSystem'
import { TimeUtil } from '../../core/TimeUtil'
import { MessageBoxType } from '../../declarations/dialogs'
import { ArmyEventName } from '../../declarations/events'
import {
  type ApplyStatus,
  ArmyBaseWord,
  ArmyInfoChangeType,
  ArmyInfoOpr,
  ArmyMemberOpr,
  ArmyPost,
  type ArmyReqType,
  ArmyState,
  ArmyWord,
} from '../../declarations/features/army'
import { IconType } from '../../declarations/IconType'
import { ChatChannelType } from '../../declarations/messages'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { UICreater } from '../../ui/base/UICreater'
import { Toast } from '../../ui/Toast'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import { MessageBox } from '../../ui/windows/MessageBox'
import { ArmyScreens } from './ArmyScreens'
import { ProtocalArmy } from './ProtocalArmy'
import type {
  ArmyAssistInfo,
  ArmyAssistUserInfo,
  ArmyInfo,
  ArmyMemberApplyInfo,
  ArmyMemberChange,
  ArmyMemberInfo,
  ArmySettingInfo,
  ArmyVO,
} from './records'
import { Say } from './screen_parts'
import { CloseArmyPopups, OpenArmyPopup } from './screens'

const { AICT_ARMY_DETAIL_INFO, AICT_ARMY_MEMBER_INFO, AICT_ARMY_CHANGE_NOTICE, AICT_ARMY_DETAIL_AND_MEMBER } =
  ArmyInfoChangeType
const DETAIL_CHANGES = [AICT_ARMY_DETAIL_INFO, AICT_ARMY_CHANGE_NOTICE, AICT_ARMY_DETAIL_AND_MEMBER]
const MEMBER_CHANGES = [AICT_ARMY_MEMBER_INFO, AICT_ARMY_DETAIL_AND_MEMBER]

const CONFIRMATIONS: Record<number, ArmyBaseWord | undefined> = {
  [ArmyMemberOpr.AMO_KICK_USER]: ArmyBaseWord.Kicked,
  [ArmyMemberOpr.AMO_ALLOW_JOIN]: ArmyBaseWord.LetIn,
  [ArmyMemberOpr.AMO_APPOINT]: ArmyBaseWord.Appointed,
}

/** They close when the post is gone. */
const MANAGER_SCREENS = [
  'ArmyApplyBGView',
  'ArmyApplySettingBGView',
  'ArmyChangeNoticeViewBGView',
  'ArmyRenameViewBGView',
]

/** They show the requests for help, and ask for them when they open. */
const HELP_SCREENS = ['ArmyBaseView', 'ArmyAssistView', 'ChatView']

const server = () => ProtocalArmy.GetInstance()

function CloseManagerScreens(): void {
  for (const view_key of MANAGER_SCREENS) UICreater.DestroyView(view_key)
}

/** Keeps the role's membership in step with the server, which decides every outcome. */
export class ArmyCtrl extends ArmyScreens {
  private static _Instance: ArmyCtrl | null = null

  static GetInstance(): ArmyCtrl {
    ArmyCtrl._Instance ??= new ArmyCtrl()
    return ArmyCtrl._Instance
  }

  /** Screens outlast a reconnect, after which the post or the army may be another. */
  override ResetData(): void {
    super.ResetData()
    CloseArmyPopups()
    CloseManagerScreens()
  }

  override OnLoginComplete(): void {
    this.CheckOpen()
  }

  override OnLevelChange(): void {
    this.CheckOpen()
  }

  GetContribute(): number {
    return this._data.GetContribute()
  }

  GetArmyLilian(): number {
    return this._data.GetArmyLilian()
  }

  CanReqAssist(): boolean {
    return this._data.IsInArmy() && !this._data.IsMaxAssistCount()
  }

  CSArmyReq(type: ArmyReqType, param0 = 0): void {
    server().CSArmyReq(type, param0)
  }

  CSGetArmyAssistInfo(): void {
    if (this._data.IsInArmy()) server().CSGetArmyAssistInfo()
  }

  CSArmyAssistOther(assist_user_id: RoleId): void {
    if (this._data.IsInArmy()) server().CSArmyAssistOther(assist_user_id)
  }

  RequestArmyDetailInfo(): void {
    server().RequestArmyDetailInfo()
  }

  RequestMemberApplyList(): void {
    if (this._data.IsManager()) server().RequestMemberApplyList()
  }

  ApprovalApply(user_id: RoleId, operation: ApplyStatus): void {
    server().RequestApprovalApply(user_id, operation)
    this._data.DeleteApplyByRoleId(user_id)
    this.ShowApplications()
  }

  RequestExitArmy(): void {
    const leave = () => server().RequestExitArmy()
    if (!this._data.IsArmyLeader()) this.Ask(ArmyBaseWord.Leave, leave)
    else if (this._data.GetMemberNum() <= 1) this.Ask(ArmyBaseWord.Dissolve, leave)
    else this.Ask(ArmyBaseWord.LeaderMustStay)
  }

  RequestDeleteMember(user_id: RoleId): void {
    this.Ask(ArmyBaseWord.Kick, () => server().RequestDeleteMember(user_id))
  }

  AppointedMember(role_id: RoleId, position: ArmyPost): void {
    const appoint = () => server().AppointedMember(role_id, position)
    if (position === ArmyPost.AP_LEADER) this.Ask(ArmyBaseWord.Transfer, appoint)
    else appoint()
  }

  SynchronousArmyInfo(army_id: number, army_name: string, position: ArmyPost): void {
    const { army_id: old_id, position: old_post } = this._data.GetArmyVo()
    const was_looking = UICreater.IsViewOpen('ArmyListView')
    if (army_id < 1 || (old_id > 0 && army_id !== old_id)) this.LeaveArmy()
    if (army_id >= 1) {
      this._data.SetArmyDetailInfos(army_id, army_name, position)
      if (army_id !== old_id) this.EnterArmy(was_looking)
      else if (position !== old_post) this.ChangePost(old_post)
      Redraw('ArmyBaseView', 'ArmyMemberListView')
    }
    this.CheckReminds()
  }

  SetArmyDetailInfo(army_vo: ArmyVO): void {
    // An answer may come after the role has left.
    if (army_vo.army_id !== this._data.GetArmyVo().army_id) return
    this._data.SetArmyDetailInfo(army_vo)
    Redraw('ArmyBaseView', 'ArmyMemberListView')
  }

  SetArmyMemberList(list: readonly ArmyMemberInfo[]): void {
    this._data.SetArmyMemberList(list)
    Redraw('ArmyMemberListView', 'ArmyMemberTaskRankView')
  }

  UpdateArmyMemberOnline(list: readonly RoleId[]): void {
    for (const role_id of list) this.MarkMember(role_id, { online: true })
  }

  UpdateArmyMemberOffline(role_id: RoleId): void {
    this.MarkMember(role_id, { online: false, lastTime: TimeUtil.ServerTime() })
  }

  OnArmyMemberInfoChange(info: ArmyMemberChange): void {
    this._data.MemberInfoChange(info)
    Redraw('ArmyBaseView', 'ArmyMemberListView')
  }

  SCArmyMemberJoinBroadcast(): void {
    this.RequestArmyDetailInfo()
    if (UICreater.IsViewOpen('ArmyMemberListView')) server().RequestArmyMemberList()
  }

  SetArmyInfoChangeNotify(notify_type: ArmyInfoChangeType): void {
    if (DETAIL_CHANGES.includes(notify_type)) this.RequestArmyDetailInfo()
    if (MEMBER_CHANGES.includes(notify_type)) server().RequestArmyMemberList()
  }

  BackArmyMemberOperation(operation: ArmyMemberOpr): void {
    const word = CONFIRMATIONS[operation]
    if (word) Toast(this._data.GetBaseWords(word))
    server().RequestArmyMemberList()
  }

  BackArmyInfoOperation(operation: ArmyInfoOpr): void {
    if (operation === ArmyInfoOpr.AIO_CHANGE_NOTICE) Say(ArmyWord.NoticeChanged)
    else if (operation === ArmyInfoOpr.AIO_CHANGE_DESCRIBE) this.RequestArmyDetailInfo()
  }

  SetMemberApplyList(list: ArmyMemberApplyInfo[]): void {
    this._data.SetMemberApplyList(list)
    this.ShowApplications()
  }

  SCApplySettingInfo(info: ArmySettingInfo): void {
    this._data.SCApplySettingInfo(info)
    Redraw('ArmyApplySettingView')
  }

  SCArmyList(army_list: ArmyInfo[]): void {
    this._data.SetArmyList(army_list)
    Redraw('ArmyListView')
  }

  SetAppliedArmyList(army_ids: readonly number[]): void {
    this._data.SetAppliedArmyList(army_ids)
    Redraw('ArmyListView')
  }

  SCArmyInfo(contribute: number, army_lilian: number, _army_feats: number): void {
    this._data.SCArmyInfo(contribute, army_lilian)
    Redraw('ArmyShopDialog', 'ArmySkillDialog')
  }

  SCArmyAssistInfoGB(requests: ArmyAssistUserInfo[]): void {
    this._data.SetArmyAssistInfo(requests)
    this.UpdateChatViews()
  }

  SCArmyAssistInfoChange(assist_user_id: RoleId, assist_time: number, count: number, helpers: ArmyAssistInfo[]): void {
    this._data.ChangeArmyAssistInfo(assist_user_id, assist_time, count, helpers)
    if (count === 0 && !this._data.IsMainrole(assist_user_id)) this.SetNewArmyAssistStatus(true)
    this.UpdateChatViews()
  }

  SCArmyAssistInfoGW(send_assist_count: number): void {
    this._data.SetArmyAssistSendCount(send_assist_count)
    Redraw('BoxRewardView')
  }

  /** Known: the player's own, or read before. The flag comes first: a chat that is on show takes it down again. */
  OnAddNewArmyMsg(is_known: boolean): void {
    if (!is_known) this.SetNewArmyChatStatus(true)
    this.UpdateChatViews()
  }

  private CheckOpen(): void {
    if (this.is_army_open) return
    this.is_army_open = PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.Army)
    if (!this.is_army_open) return
    this.RequestMemberApplyList()
    // Left open through a reconnect, they were drawn without their red dots.
    Redraw('ArmyBaseView', 'ArmyBossView')
    PublicClass.MainNavigate.GetInstance().UpdateMainIconStatus()
  }

  /** The store is emptied first, so that no closing screen sends what it showed. */
  private LeaveArmy(): void {
    EventSystem.GetInstance().FireNextFrame(ArmyEventName.ARMY_CHANGE, ArmyState.AS_EXIT)
    this._data.ResetArmyData()
    this.CloseAllView()
    this.SetNewArmyChatStatus(false)
    this.SetNewArmyAssistStatus(false)
    this.SetArmyApplyStatus(false)
    this.ClearChannel()
  }

  private EnterArmy(was_looking: boolean): void {
    this.RequestArmyDetailInfo()
    // Requests for help take names and faces from the members.
    server().RequestArmyMemberList()
    EventSystem.GetInstance().FireNextFrame(ArmyEventName.ARMY_CHANGE, ArmyState.AS_JOIN)
    this.ClearChannel()
    if (HELP_SCREENS.some(view_key => UICreater.IsViewOpen(view_key))) this.CSGetArmyAssistInfo()
    if (!was_looking) return
    this.CloseAllView()
    this.OpenArmyView()
  }

  private ChangePost(old_post: ArmyPost): void {
    CloseArmyPopups()
    if (!this._data.IsManager(old_post)) this.RequestMemberApplyList()
    if (this._data.IsManager()) return
    this._data.ClearApplyList()
    this.SetArmyApplyStatus(false)
    CloseManagerScreens()
  }

  private ClearChannel(): void {
    PublicClass.ChatCtrl.GetInstance().GetData().ClearChatRecordByChannelType(ChatChannelType.Army)
    this._data.ClearArmyAssistInfo()
    this.UpdateChatViews()
  }

  private MarkMember(role_id: RoleId, presence: Partial<ArmyMemberInfo>): void {
    const member = this._data.GetArmyMmeberInfoByRoleId(role_id)
    if (!member) return
    Object.assign(member, presence)
    this.SetArmyMemberList(this._data.GetMemberList())
  }

  private ShowApplications(): void {
    Redraw('ArmyApplyView')
    this.SetArmyApplyStatus(this._data.GetMemberApplyList().length > 0)
  }

  /** With nothing to agree to, it only tells. */
  private Ask(word: ArmyBaseWord, agreed?: () => void): void {
    const type = agreed ? MessageBoxType.OK_CANCEL : MessageBoxType.OK_ONLY
    const box = UICreater.CreateLocalView(MessageBox, this._data.GetBaseWords(word), 'center', type)
    OpenArmyPopup(box.BindRightEvent(agreed ? new Handler(this, agreed) : null))
  }
}
