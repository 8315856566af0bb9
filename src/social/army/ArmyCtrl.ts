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
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import type { RoleId } from '../../net/RoleId'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { UICreater } from '../../ui/base/UICreater'
import { Toast } from '../../ui/Toast'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import { MessageBox } from '../../ui/windows/MessageBox'
import { ArmyActivities } from './ArmyActivities'
import { ArmyChannel } from './ArmyChannel'
import { ArmyData } from './ArmyData'
import { ArmyReminds } from './ArmyReminds'
import { ProtocalArmy } from './ProtocalArmy'
import type {
  ArmyInfo,
  ArmyMemberApplyInfo,
  ArmyMemberChange,
  ArmyMemberInfo,
  ArmySettingInfo,
  ArmyVO,
} from './records'
import { RegisterArmyScreens } from './register_screens'
import { Say } from './screen_parts'
import { CloseArmyPopups, CloseArmyScreens, OpenArmyPopup } from './screens'
import { GetBaseWords } from './tables'

const { AICT_ARMY_DETAIL_INFO, AICT_ARMY_MEMBER_INFO, AICT_ARMY_CHANGE_NOTICE, AICT_ARMY_DETAIL_AND_MEMBER } =
  ArmyInfoChangeType
const DETAIL_CHANGES = [AICT_ARMY_DETAIL_INFO, AICT_ARMY_CHANGE_NOTICE, AICT_ARMY_DETAIL_AND_MEMBER]
const MEMBER_CHANGES = [AICT_ARMY_MEMBER_INFO, AICT_ARMY_DETAIL_AND_MEMBER]

const CONFIRMATIONS: Record<number, ArmyBaseWord | undefined> = {
  [ArmyMemberOpr.AMO_KICK_USER]: ArmyBaseWord.Kicked,
  [ArmyMemberOpr.AMO_ALLOW_JOIN]: ArmyBaseWord.LetIn,
  [ArmyMemberOpr.AMO_APPOINT]: ArmyBaseWord.Appointed,
}

/** What others may have changed while the line was lost. */
const LISTS_AND_SETTINGS = ['ArmyApplyBGView', 'ArmyApplySettingBGView']
/** They close when the post is gone. */
const MANAGER_SCREENS = [...LISTS_AND_SETTINGS, 'ArmyChangeNoticeViewBGView', 'ArmyRenameViewBGView']

/** They show the requests for help, and ask for them when they open. */
const HELP_SCREENS = ['ArmyBaseView', 'ArmyAssistView', 'ChatView']

const server = () => ProtocalArmy.GetInstance()

function CloseManagerScreens(view_keys = MANAGER_SCREENS): void {
  for (const view_key of view_keys) UICreater.DestroyView(view_key)
}

/** Keeps the role's membership in step with the server, which decides every outcome. */
export class ArmyCtrl extends H5BaseCtrl {
  private static _Instance: ArmyCtrl | null = null
  private readonly _data = new ArmyData()
  readonly reminds = new ArmyReminds(this._data)
  readonly activities = new ArmyActivities(this._data, this.reminds)
  readonly channel = new ArmyChannel(this._data, this.reminds)
  /** The army whose screens may be open, also through a reconnect. */
  private last_id = 0

  static GetInstance(): ArmyCtrl {
    ArmyCtrl._Instance ??= new ArmyCtrl()
    return ArmyCtrl._Instance
  }

  private constructor() {
    super()
    RegisterArmyScreens()
  }

  GetData(): ArmyData {
    return this._data
  }

  /** Screens outlast a reconnect, after which the post or the army may be another. */
  ResetData(back_to_login = true): void {
    if (back_to_login) this.last_id = 0
    this.reminds.ResetData()
    this._data.ResetData(back_to_login)
    CloseArmyPopups()
    CloseManagerScreens(LISTS_AND_SETTINGS)
  }

  override OnLoginComplete(): void {
    this.CheckOpen()
  }

  override OnLevelChange(): void {
    this.CheckOpen()
  }

  OpenArmyView(): void {
    UICreater.OpenView(this._data.IsInArmy() ? 'ArmyBaseView' : 'ArmyListBGView')
  }

  OpenApplySettingView(): void {
    if (this._data.IsManager()) UICreater.OpenView('ArmyApplySettingBGView')
  }

  OpenChangeNoticeView(): void {
    if (this._data.IsManager()) UICreater.OpenView('ArmyChangeNoticeViewBGView')
  }

  OpenArmyRenameView(): void {
    if (this._data.IsArmyLeader()) UICreater.OpenView('ArmyRenameViewBGView')
  }

  UpdateArmyShopView(): void {
    Redraw('ArmyShopDialog')
  }

  CloseAllView(): void {
    CloseArmyScreens()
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
    const is_other = army_id !== this.last_id
    const was_looking = is_other && UICreater.IsViewOpen(this.last_id > 0 ? 'ArmyBaseView' : 'ArmyListView')
    if (is_other && this.last_id > 0) this.LeaveArmy()
    this.last_id = army_id
    if (army_id >= 1) {
      this._data.SetArmyDetailInfos(army_id, army_name, position)
      if (!this._data.IsManager()) CloseManagerScreens()
      if (army_id !== old_id) this.EnterArmy(was_looking)
      else if (position !== old_post) this.ChangePost(old_post)
      Redraw('ArmyBaseView', 'ArmyMemberListView')
    }
    this.reminds.CheckReminds()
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
    if (word) Toast(GetBaseWords(word))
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
    const is_first = !this._data.HasLilian()
    this._data.SCArmyInfo(contribute, army_lilian)
    // The skills may have been told before what they are paid with.
    if (is_first) this.reminds.SetArmySkillStatus(this._data.CanRaiseAnySkill())
    Redraw('ArmyShopDialog', 'ArmySkillDialog')
  }

  SCArmyAssistInfoGW(send_assist_count: number): void {
    this._data.SetArmyAssistSendCount(send_assist_count)
    // The message may come before the chest's screens are registered.
    if (UICreater.IsViewOpen('BoxRewardView')) Redraw('BoxRewardView')
  }

  private CheckOpen(): void {
    if (this.reminds.is_army_open) return
    this.reminds.is_army_open = PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.Army)
    if (!this.reminds.is_army_open) return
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
    this.reminds.SetNewArmyChatStatus(false)
    this.reminds.SetNewArmyAssistStatus(false)
    this.reminds.SetArmyApplyStatus(false)
    this.channel.Clear()
  }

  private EnterArmy(was_looking: boolean): void {
    this.RequestArmyDetailInfo()
    // Requests for help take names and faces from the members.
    server().RequestArmyMemberList()
    EventSystem.GetInstance().FireNextFrame(ArmyEventName.ARMY_CHANGE, ArmyState.AS_JOIN)
    this.channel.Clear()
    // The membership may be told after the rest.
    this.reminds.SetBossFreeStatus(this._data.activities.GetArmyBossFreeCount() > 0)
    if (this.reminds.is_army_open) this.RequestMemberApplyList()
    if (HELP_SCREENS.some(view_key => UICreater.IsViewOpen(view_key))) this.channel.CSGetArmyAssistInfo()
    if (!was_looking) return
    this.CloseAllView()
    this.OpenArmyView()
  }

  private ChangePost(old_post: ArmyPost): void {
    CloseArmyPopups()
    if (!this._data.IsManager(old_post)) this.RequestMemberApplyList()
    if (this._data.IsManager()) return
    this._data.ClearApplyList()
    this.reminds.SetArmyApplyStatus(false)
  }

  private MarkMember(role_id: RoleId, presence: Partial<ArmyMemberInfo>): void {
    const member = this._data.GetArmyMmeberInfoByRoleId(role_id)
    if (!member) return
    Object.assign(member, presence)
    this.SetArmyMemberList(this._data.GetMemberList())
  }

  private ShowApplications(): void {
    Redraw('ArmyApplyView')
    this.reminds.SetArmyApplyStatus(this._data.GetMemberApplyList().length > 0)
  }

  /** With nothing to agree to, it only tells. */
  private Ask(word: ArmyBaseWord, agreed?: () => void): void {
    const type = agreed ? MessageBoxType.OK_CANCEL : MessageBoxType.OK_ONLY
    const box = UICreater.CreateLocalView(MessageBox, GetBaseWords(word), 'center', type)
    OpenArmyPopup(box.BindRightEvent(agreed ? new Handler(this, agreed) : null))
  }
}
