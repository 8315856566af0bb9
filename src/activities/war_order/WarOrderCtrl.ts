import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { ALL_LEVELS, ChangeType, OptType, type RewardStatus } from '../../declarations/features/war_order'
import { WAR_ORDER_GOALS } from '../../declarations/goals'
import type { IconConfig } from '../../declarations/IconConfig'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { clock } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { Popups } from '../../ui/base/Popups'
import { UICreater } from '../../ui/base/UICreater'
import { OneRequest } from '../../ui/OneRequest'
import { Toast } from '../../ui/Toast'
import { JumpToGoal } from '../../ui/widgets/tasks/TaskJumps'
import { CommonBGDialog, OpenFramed, Redraw } from '../../ui/windows/CommonBGDialog'
import { ProtocalWarOrder } from './ProtocalWarOrder'
import type { WarOrderActivityInfo, WarOrderTaskInfo } from './records'
import { WarOrderMainTaskDetailView, WarOrderMainTaskView, WarOrderWeekView } from './TaskViews'
import { WarOrderUnlockDialog, WarorderSuggessUnlockDialog } from './UnlockDialogs'
import { PAGES, WarOrderBGView } from './WarOrderBGView'
import { WarOrderBuyLevelView } from './WarOrderBuyLevelView'
import { IsFinished, type TaskEntry, WarOrderData } from './WarOrderData'
import { WarOrderRewardView } from './WarOrderRewardView'
import { Word } from './words'

const WINDOW = 'WarOrderBGView'
const DETAIL = 'WarOrderMainTaskDetailView'
const DETAIL_FRAME = 'WarOrderMainTaskDetailBGView'
const BUY = 'WarOrderBuyLevelView'
const BUY_FRAME = 'WarOrderBuyLevelViewBGView'
const UNLOCK = 'WarOrderUnlockDialog'
/** Of the icons' tips. */
const TIP_CLOSED = 15

/** The season's table follows the clock, which may reach midnight so many ms after the server's news. */
const CLOCK_LAG = 1500
/** So long an offer that a claim brings leaves the screen to the claim's rewards. */
const REWARDS_FIRST_MS = 500

const gate = () => PublicClass.NewFunctionNoticeCtrl.GetInstance()

/** The Battle Pass: tasks raise its level, and each level pays on a free lane and on a paid one. */
export class WarOrderCtrl extends H5BaseCtrl {
  private static _Instance: WarOrderCtrl | null = null
  private readonly data = new WarOrderData()
  private readonly claim = new OneRequest()

  static GetInstance(): WarOrderCtrl {
    WarOrderCtrl._Instance ??= new WarOrderCtrl()
    return WarOrderCtrl._Instance
  }

  private constructor() {
    super()
    UICreater.RegisterView(WINDOW, WarOrderBGView, this, this.data)
    UICreater.RegisterView(PAGES.rewards, WarOrderRewardView, this, this.data)
    UICreater.RegisterView(PAGES.week, WarOrderWeekView, this, this.data)
    UICreater.RegisterView(PAGES.main, WarOrderMainTaskView, this, this.data)
    UICreater.RegisterView(DETAIL, WarOrderMainTaskDetailView, this, this.data)
    UICreater.RegisterView(DETAIL_FRAME, CommonBGDialog, [DETAIL, '', 616, 799])
    UICreater.RegisterView(UNLOCK, WarOrderUnlockDialog, this.data)
    UICreater.RegisterView(BUY, WarOrderBuyLevelView, this, this.data)
    UICreater.RegisterView(BUY_FRAME, CommonBGDialog, [BUY, '', 616, 660])
  }

  GetData(): WarOrderData {
    return this.data
  }

  override ResetData(): void {
    clock.clear(this, this.Refresh)
    this.data.ResetData()
  }

  override OnLevelChange(): void {
    this.Refresh()
  }

  /** The next season may have begun. */
  override OnZeroHour(): void {
    this.Refresh()
  }

  IsActivityOpen(icon_cfg: IconConfig, need_tips = false): boolean {
    if (!gate().CheckFunctionOpenByLevel(icon_cfg, need_tips)) return false
    const { data } = this
    const is_open = data.IsRunning() && data.task_info.Valid() && data.level_reward_info.length > 0
    if (!is_open && need_tips) Toast(gate().GetData().GetIconTipsWord(TIP_CLOSED))
    return is_open
  }

  // Screens

  OpenView(tab_index?: number): void {
    if (this.data.IsRunning()) UICreater.OpenView(WINDOW, tab_index)
  }

  CloseView(): void {
    for (const view_key of [DETAIL_FRAME, WINDOW]) UICreater.DestroyView(view_key)
  }

  OpenMainTaskDetailView(task_index: number): void {
    OpenFramed(DETAIL_FRAME, task_index, this.data.GetWords(Word.DetailTitle))
  }

  OpenUnlockDialog(): void {
    if (GameUtil.IsWXSDKShowPay()) UICreater.OpenView(UNLOCK)
  }

  OpenBuyLevelDialog(): void {
    if (this.data.GetLevelsLeft() > 0) OpenFramed(BUY_FRAME, undefined, this.data.GetWords(Word.BuyTitle))
  }

  /** Offers the tiers to a role without one at certain levels, or when it has just claimed such a level among many. */
  OpenSuggessUnlockDialog(is_get_all = false, start_level = 0): void {
    const { data } = this
    if (!data.IsRunning() || data.HasTier()) return
    const { level } = data.activity_info
    const first = is_get_all ? start_level : level
    if (data.config?.suggess_dialog_show_config.some(shown => shown > first && shown <= level + 1))
      Popups.Show('WarorderSuggessUnlockDialog', () =>
        UICreater.CreateLocalView(WarorderSuggessUnlockDialog, data).OpenView(),
      )
  }

  Jump(task_type: number, param: number): void {
    if (JumpToGoal(WAR_ORDER_GOALS[task_type], param)) this.CloseView()
    else UICreater.DestroyView(DETAIL_FRAME)
  }

  // Red dots

  GetRemind(): boolean {
    if (!gate().CheckFunctionOpen(IconType.WarOrder)) return false
    return this.GetLevelRewardRemind() || this.GetWeekTaskRemind() || this.GetMainTaskRemind()
  }

  GetLevelRewardRemind(): boolean {
    return this.data.GetFirstClaimableLevel() >= 0
  }

  GetWeekTaskRemind(): boolean {
    return this.data.GetOpenWeekTasks().some(IsFinished)
  }

  GetMainTaskRemind(): boolean {
    return this.data.GetChains().flat().some(IsFinished)
  }

  // Requests

  ClaimLevel(index: number): void {
    this.claim.Send(() => {
      this.CSWarOrderOperateReq(OptType.OT_GET_LEVEL_REWARD, index)
      clock.once(REWARDS_FIRST_MS, this, this.OpenSuggessUnlockDialog)
    })
  }

  ClaimAllLevels(): void {
    this.claim.Send(() => {
      const first = this.data.GetFirstClaimableLevel()
      if (first < 0) return this.SayNothingToClaim()
      this.CSWarOrderOperateReq(OptType.OT_GET_LEVEL_REWARD, ALL_LEVELS)
      clock.once(REWARDS_FIRST_MS, this, this.OpenSuggessUnlockDialog, true, first)
    })
  }

  /** Those of the tasks that are finished, each with a request of its own. */
  ClaimTasks(op_type: OptType, tasks: TaskEntry[]): void {
    this.claim.Send(() => {
      const finished = tasks.filter(IsFinished)
      for (const { group, index } of finished) this.CSWarOrderOperateReq(op_type, group, index)
      if (!finished.length) this.SayNothingToClaim()
    })
  }

  CSWarOrderOperateReq(op_type: OptType, param1: number, param2 = 0): void {
    ProtocalWarOrder.GetInstance().CSWarOrderOperateReq(op_type, param1, param2)
  }

  // Messages

  SCWarOrderSystemInfoChange(change_type: ChangeType, param1: number, param2: number, param3: number): void {
    const old_level = this.data.activity_info.level
    this.data.SCWarOrderSystemInfoChange(change_type, param1, param2, param3)
    if (change_type === ChangeType.CT_LEVEL_EXP)
      UICreater.GetOpenedView<WarOrderBGView>(WINDOW)?.ShowFx(param1 !== old_level)
    this.Refresh()
    if (change_type === ChangeType.CT_CHARGE_TYPE) PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('battle_pass')
  }

  SCWarOrderActivityInfo(info: WarOrderActivityInfo): void {
    if (info.open_index !== this.data.activity_info.open_index) clock.once(CLOCK_LAG, this, this.Refresh)
    this.data.activity_info = info
    this.Refresh()
  }

  SCWarOrderLevelRewardInfo(list: RewardStatus[]): void {
    const is_first = !this.data.level_reward_info.length
    this.data.level_reward_info = list
    if (is_first) PublicClass.MainNavigate.GetInstance().UpdateMainIconStatus()
    this.Refresh()
  }

  SCWarOrderTaskInfo(info: WarOrderTaskInfo): void {
    const is_first = !this.data.task_info.Valid()
    this.data.task_info = info
    if (is_first) PublicClass.MainNavigate.GetInstance().UpdateMainIconStatus()
    this.Refresh()
  }

  private SayNothingToClaim(): void {
    Toast(this.data.GetWords(Word.NothingToClaim))
  }

  private Refresh(): void {
    Redraw(WINDOW, ...Object.values(PAGES), DETAIL, BUY)
    PublicClass.FunctionRemindCtrl.GetInstance().CheckRemind(FunctionRemindType.MAIN_NAVIGATE_ICON_WAR_ORDER)
  }
}
