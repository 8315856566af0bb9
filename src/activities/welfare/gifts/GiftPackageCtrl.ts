/*
 * Ties the gift packs to the rest of the game: it registers their views, adds and removes their
 * icons on the main screen and takes in the server's messages. A message is first stored in the
 * single GiftPackageData, then the open view is redrawn and the reminder dots are worked out again
 * from the new data. Level changes, midnight and a completed login check the icons again, since
 * their conditions depend on level and date.
 */
import { FunctionRemindType } from '../../../declarations/FunctionRemindType'
import { ActivityStatus, type ChargeStatus, RewardStatus } from '../../../declarations/features/welfare'
import { IconType } from '../../../declarations/IconType'
import { PublicClass } from '../../../declarations/PublicClass'
import { IsPayHidden } from '../../../main/MainIcons'
import { GameUtil } from '../../../platform/GameUtil'
import { H5BaseCtrl } from '../../../ui/base/H5BaseCtrl'
import { UICreater } from '../../../ui/base/UICreater'
import type { PosterTab } from '../../../ui/widgets/poster/PosterWindow'
import { Redraw } from '../../../ui/windows/CommonBGDialog'
import { ActivityContinuousChargeView } from './ActivityContinuousChargeView'
import { DailyGiftPacksView } from './DailyGiftPacksView'
import { GiftPackageBGView } from './GiftPackageBGView'
import { type ContinuousCharge, GiftPackageData } from './GiftPackageData'
import { InvestPlan } from './InvestPlan'
import { BoxInverstView, LevelInverstView } from './InvestViews'
import { TimeLimitGiftView } from './TimeLimitGiftView'

/**
 * These names are the keys for registering, opening, redrawing and destroying a view, so each must
 * stay the same in all those calls.
 */
const WINDOW = 'GiftPackageBGView'
const DAILY = 'DailyGiftPacksView'
const LEVEL_PLAN = 'LevelInverstView'
const BOX_PLAN = 'BoxInverstView'
const TIME_LIMIT = 'TimeLimitGiftView'
const CONTINUOUS = 'ActivityContinuousChargeView'
const PICTURES = 'res/icon/gift_package'

/**
 * Looked up at each use, not once when the module loads.
 */
const hub = () => PublicClass.MainNavigate.GetInstance()
const IsIconOpen = (icon: IconType) => PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(icon, false)

/** Daily packs, the two investment plans, time-limited gifts and the continuous charge. */
export class GiftPackageCtrl extends H5BaseCtrl {
  private static _Instance: GiftPackageCtrl | null = null
  /**
   * The views are all handed this one object when they are registered. It must be refilled by
   * ResetData and not replaced, or they would go on reading the old one.
   */
  private readonly data = new GiftPackageData()

  static GetInstance(): GiftPackageCtrl {
    GiftPackageCtrl._Instance ??= new GiftPackageCtrl()
    return GiftPackageCtrl._Instance
  }

  private constructor() {
    super()
    UICreater.RegisterView(LEVEL_PLAN, LevelInverstView, this.data)
    UICreater.RegisterView(BOX_PLAN, BoxInverstView, this.data)
    UICreater.RegisterView(DAILY, DailyGiftPacksView, this.data)
    UICreater.RegisterView(TIME_LIMIT, TimeLimitGiftView, this.data)
    UICreater.RegisterView(CONTINUOUS, ActivityContinuousChargeView, this.data)
    // The word is passed as a function, so the table is read when the tab's text is asked for and
    // not while this constructor runs.
    const tab = (view_key: string, word: number, gizmo: string, title: string): PosterTab => [
      view_key,
      () => this.GetTabBtnWord(word),
      `${PICTURES}/gizmo_${gizmo}.png`,
      `${PICTURES}/title_${title}.png`,
    ]
    // The order here is the order of the tabs. The word keys 2, 0 and 1 follow the table instead,
    // so moving a tab must not renumber them.
    UICreater.RegisterView(WINDOW, GiftPackageBGView, [
      tab(DAILY, 2, 'daily_gift', 'daily_gift'),
      tab(LEVEL_PLAN, 0, 'level_invest', 'level_invest'),
      tab(BOX_PLAN, 1, 'box', 'box_invest'),
    ])
  }

  GetData(): GiftPackageData {
    return this.data
  }

  override ResetData(): void {
    this.data.ResetData()
  }

  GetTabBtnWord(key: number): string {
    return this.data.GetConfig('tab_btn_words')?.[key] ?? ''
  }

  /** Even the free packs count as paid content. */
  CheckSystemOpen(): boolean {
    // Both conditions must hold: payment may be shown, and the icon's function is open for this
    // role.
    return GameUtil.IsWXSDKShowPay() && IsIconOpen(IconType.Giftpackage)
  }

  OpenView(view_index?: number): void {
    if (!IsPayHidden()) UICreater.OpenView(WINDOW, view_index)
  }

  OpenTimeLimitGiftView(): void {
    if (!IsPayHidden()) UICreater.OpenView(TIME_LIMIT)
  }

  OpenContinuousChargeView(): void {
    UICreater.OpenView(CONTINUOUS)
  }

  /** A reconnect may have passed over midnight. */
  override OnLoginComplete(): void {
    // Before the main screen is open there is no place for the icon; OnMainUIOpened adds it then.
    if (hub().IsMainUIOpened()) this.UpdateContinuousChargeIcon()
  }

  OnMainUIOpened(): void {
    this.AddGiftPackageIcon()
    this.UpdateContinuousChargeIcon()
  }

  override OnLevelChange(): void {
    this.AddGiftPackageIcon()
    // The gate may just have opened.
    if (this.CheckContinuousChargeisOpen()) this.UpdateContinuousChargeIcon()
    this.UpdateTimeLimitGiftIcon()
  }

  override OnZeroHour(): void {
    // The event runs by whole days, so midnight can both start and end it.
    this.UpdateContinuousChargeIcon()
  }

  GetRemind(): boolean {
    return this.GetLevelInverstRemind() || this.GetBoxInverstRemind() || this.GetDailyGiftRemind()
  }

  GetDailyGiftRemind(): boolean {
    return !!this.data
      .GetConfig('daily_gift_info')
      ?.some(([gold], index) => gold <= 0 && this.data.CanBuyDailyGift(index))
  }

  GetLevelInverstRemind(): boolean {
    return this.data.level_plan.CanClaimAny()
  }

  GetBoxInverstRemind(): boolean {
    return this.data.box_plan.CanClaimAny()
  }

  CheckContinuousChargeisOpen(): boolean {
    // Goes by the days in the table and not by the server's open_index, so the icon doesn't have
    // to wait for SCContinuousChargeActInfo.
    return this.data.GetOpenIndexClient() >= 0
  }

  GetContinuousChargeRemind(): boolean {
    const { daily_reward_status, day_status_list } = this.data.continuous_charge
    // The daily reward and the rows count alike: one claimable status among them is enough, as
    // long as the system and the event are open.
    const is_claimable = [daily_reward_status, ...day_status_list].includes(RewardStatus.RS_CAN_GET)
    return is_claimable && this.CheckSystemOpen() && this.CheckContinuousChargeisOpen()
  }

  SCDailyGiftInfo(buy_count_list: number[]): void {
    this.data.SetDaliyGiftList(buy_count_list)
    this.UpdateTab(DAILY, FunctionRemindType.DAILY_GIFT)
  }

  SCLevelInvestInfo(charge_status: ChargeStatus, reward_status: RewardStatus[]): void {
    // Must be read before the plan is replaced, or the two would always be equal. A fresh plan
    // starts as CS_CAN_BUY, so the first message about a plan already bought counts as a change as
    // well.
    const is_changed = charge_status !== this.data.level_plan.charge_status
    // A plan is readonly, so a message replaces it whole. Code that shows it must fetch it again
    // from the data.
    this.data.level_plan = new InvestPlan(charge_status, reward_status)
    this.UpdateTab(LEVEL_PLAN, FunctionRemindType.LEVEL_INVERST)
    if (is_changed) PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('role_fund')
  }

  SCBoxInvestInfo(charge_status: ChargeStatus, reward_status: RewardStatus[]): void {
    const is_changed = charge_status !== this.data.box_plan.charge_status
    this.data.box_plan = new InvestPlan(charge_status, reward_status)
    this.UpdateTab(BOX_PLAN, FunctionRemindType.BOX_INVERST)
    if (is_changed) PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent('card_fund')
  }

  SCTimeLimitGiftInfo(activity_status: ActivityStatus, end_time: number, buy_count_list: number[]): void {
    this.data.SetTimeLimitGiftInfo(activity_status, end_time, buy_count_list)
    Redraw(TIME_LIMIT)
    this.UpdateTimeLimitGiftIcon()
  }

  SCTimeLimitGiftInfoChange(gift_type: number, buy_count: number): void {
    this.data.SetTimeLimitGiftInfoChange(gift_type, buy_count)
    // The icon depends on the activity's status and not on the counts, so it is left alone here.
    Redraw(TIME_LIMIT)
  }

  SCContinuousChargeActInfo(info: ContinuousCharge): void {
    this.data.continuous_charge = info
    this.UpdateMainNavigateRemind()
    // Without a table row for the server's open_index the view has nothing to show and is taken
    // down.
    if (this.data.GetContinuousChargeConfig()) Redraw(CONTINUOUS)
    else UICreater.DestroyView(CONTINUOUS)
  }

  /**
   * For messages that concern one tab: redraws it, checks its own reminder and then the dots of
   * the icons, which sum up several tabs.
   */
  private UpdateTab(view_key: string, remind: FunctionRemindType): void {
    Redraw(view_key)
    PublicClass.FunctionRemindCtrl.GetInstance().CheckRemind(remind)
    this.UpdateMainNavigateRemind()
  }

  private AddGiftPackageIcon(): void {
    if (!this.CheckSystemOpen()) return
    hub().AddIcon(IconType.Giftpackage, this, this.OpenView)
    this.UpdateMainNavigateRemind()
  }

  private UpdateContinuousChargeIcon(): void {
    if (!this.CheckSystemOpen()) return
    // Adds or removes by today's date. While the system is closed the method has already returned,
    // and the icon stays as it is.
    if (this.CheckContinuousChargeisOpen())
      hub().AddIcon(IconType.ContinuousCharge, this, this.OpenContinuousChargeView)
    else hub().RemoveIcon(IconType.ContinuousCharge)
    this.UpdateMainNavigateRemind()
  }

  private UpdateTimeLimitGiftIcon(): void {
    const is_running = this.data.GetTimeLimitGiftState() === ActivityStatus.AS_OPEN
    // This icon has a function gate of its own, so it doesn't go through CheckSystemOpen.
    if (is_running && !IsPayHidden() && IsIconOpen(IconType.TimeLimitGift)) {
      hub().AddIcon(IconType.TimeLimitGift, this, this.OpenTimeLimitGiftView)
    } else hub().RemoveIcon(IconType.TimeLimitGift)
  }

  private UpdateMainNavigateRemind(): void {
    hub().ShowActivityIconRemind(IconType.Giftpackage, this.GetRemind())
    hub().ShowActivityIconRemind(IconType.ContinuousCharge, this.GetContinuousChargeRemind())
  }
}
