/*
 * Holds the shared half of both weekly controllers: registering the views, storing the server's
 * lists, working out the dots and managing the common icon. Setters write to the data and then
 * call `Refresh`, which redraws the window and rechecks the dots from that data. The icon's owner
 * is static, so the two controllers see the same one, and just the owner may change the icon's
 * dot.
 */
import type { UISoundType } from '../../core/SoundManager'
import type { FunctionRemindType } from '../../declarations/FunctionRemindType'
import { RewardState, type RewardType } from '../../declarations/features/weekly'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { GameUtil } from '../../platform/GameUtil'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { UICreater } from '../../ui/base/UICreater'
import { SetIcon } from '../../ui/resources/Icon'
import { CheckDots } from '../../ui/ShowDot'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import { ActivityWeekTabView, TabKey } from './ActivityWeekTabView'
import { ActivityWeekTaskView } from './ActivityWeekTaskView'
import { ActivityWeekLevelView, ActivityWeekShopView } from './TrackViews'
import type { TaskInfo, WeekData } from './WeekData'

const hub = () => PublicClass.MainNavigate.GetInstance()

/** All that the two weekly features do alike. They share their views, and one icon that the running one holds. */
export abstract class WeekCtrl<Data extends WeekData = WeekData> extends H5BaseCtrl {
  /**
   * Undefined while neither week is open.
   */
  private static icon_owner: WeekCtrl | undefined
  /** Of its window. */
  abstract readonly close_sound: UISoundType

  protected constructor(
    protected readonly data: Data,
    /** What the keys of its views begin with. */
    readonly prefix: string,
    private readonly tab_reminds: readonly FunctionRemindType[],
  ) {
    super()
    // The keys depend on `prefix`, which is set once `super()` has returned. The prefix
    // "ActivityWeek" gives "ActivityWeekTabView" for the window, and the two features register the
    // same classes under different keys.
    UICreater.RegisterView(this.frame_key, ActivityWeekTabView, this)
    UICreater.RegisterView(TabKey(prefix, 'Task'), ActivityWeekTaskView, this)
    UICreater.RegisterView(TabKey(prefix, 'Level'), ActivityWeekLevelView, this)
    UICreater.RegisterView(TabKey(prefix, 'Shop'), ActivityWeekShopView, this)
  }

  abstract IsActivityOpen(): boolean
  /** Asks the server for a task's reward, a step's or the free pack. */
  abstract Claim(reward_type: RewardType, index: number): void
  /** For a claim that goes out a moment later. */
  abstract AwaitTask(index: number): void

  GetData(): Data {
    return this.data
  }

  /**
   * Clears the data without a redraw.
   */
  override ResetData(): void {
    this.data.ResetData()
  }

  OpenActivityWeekView(tab_index = 0): void {
    UICreater.OpenView(this.frame_key, tab_index)
  }

  UpdateWeekIcon(): void {
    const both: WeekCtrl[] = [PublicClass.ActivityWeekCtrl.GetInstance(), PublicClass.WeeklyLivenessCtrl.GetInstance()]
    // The present owner is asked first, so it keeps the icon while its week is open, even if the
    // other opens too. Otherwise the first open one of the two takes it.
    const owner = [WeekCtrl.icon_owner, ...both].find(ctrl => ctrl?.IsActivityOpen())
    // The old icon was added with the former owner's callbacks, so it has to go before the new
    // owner adds its own. If no week is open it is just removed.
    if (owner !== WeekCtrl.icon_owner) hub().RemoveIcon(IconType.WeeklyActivity)
    // Must be set before `RefreshIcon`, which shows the dot only for the owner.
    WeekCtrl.icon_owner = owner
    if (!owner) return
    if (hub().GetActivityIcon(IconType.WeeklyActivity)) owner.RefreshIcon()
    else hub().AddIcon(IconType.WeeklyActivity, owner, owner.OpenActivityWeekView, owner.RefreshIcon)
  }

  GetRemind(): boolean {
    return this.GetTaskRemind() || this.GetShopRemind() || this.GetLevelRewardRemind()
  }

  GetTaskRemind(): boolean {
    return this.data.task_info_list.some(({ reward_status }) => reward_status === RewardState.RS_CAN_GET)
  }

  GetLevelRewardRemind(): boolean {
    return this.data.level_reward_status.includes(RewardState.RS_CAN_GET)
  }

  /** Where paying is hidden, so is the tab with the free pack. */
  GetShopRemind(): boolean {
    // The open check matters because the buy counts alone do not tell whether a week runs.
    return GameUtil.IsWXSDKShowPay() && this.IsActivityOpen() && this.data.CanClaimFreePack()
  }

  /**
   * Replaces the whole list. Later single changes apply only to indexes this list contains.
   */
  SetTaskInfoList(list: TaskInfo[]): void {
    this.data.task_info_list = list
    this.Refresh()
  }

  SetShopBuyInfo(list: number[]): void {
    this.data.shop_buy_info = list
    this.Refresh()
  }

  SetLevelRewardInfo(list: RewardState[]): void {
    this.data.level_reward_status = list
    this.Refresh()
  }

  protected get frame_key(): string {
    return TabKey(this.prefix, 'Tab')
  }

  protected PlayLevelEffect(): void {
    UICreater.GetOpenedView<ActivityWeekTabView>(this.frame_key)?.PlayEffect()
  }

  /**
   * Call it after the data has been written, as the dots are computed from it on the spot.
   */
  protected Refresh(): void {
    Redraw(this.frame_key)
    CheckDots(...this.tab_reminds)
    this.UpdateMainNavigateRemind()
  }

  private RefreshIcon(): void {
    const [icon, picture] = [hub().GetActivityIcon(IconType.WeeklyActivity), this.data.GetCurIconRes()]
    // A week type without a picture leaves the icon as it is; the dot is updated in either case.
    if (icon && picture) SetIcon(icon, picture)
    this.UpdateMainNavigateRemind()
  }

  private UpdateMainNavigateRemind(): void {
    // Without this test the feature that is not running could switch off the dot of the one that
    // is.
    if (WeekCtrl.icon_owner === this) hub().ShowActivityIconRemind(IconType.WeeklyActivity, this.GetRemind())
  }
}
