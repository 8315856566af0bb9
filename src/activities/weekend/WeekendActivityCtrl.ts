import { TimeUtil } from '../../core/TimeUtil'
import { type ClaimType, RandBuffType, ViewType, WeekendWord } from '../../declarations/features/weekend'
import { RewardStatus } from '../../declarations/features/welfare'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { UICreater } from '../../ui/base/UICreater'
import { Toast } from '../../ui/Toast'
import { Redraw } from '../../ui/windows/CommonBGDialog'
import { type ExchangeCounts, type RewardInfo, WeekendActivityData, type WeekendInfo } from './WeekendActivityData'
import { TABS, WeekendActivityView } from './WeekendActivityView'
import { CanExchange, WeekendExchangeView, WeekendRewardsView } from './WeekendTabs'

const WINDOW = 'WeekendActivityView'

const hub = () => PublicClass.MainNavigate.GetInstance()

/** The weekend's rewards and exchange, and the buff that arena, manor and hunting ask for. */
export class WeekendActivityCtrl extends H5BaseCtrl {
  private static _Instance: WeekendActivityCtrl | null = null
  private readonly data = new WeekendActivityData()

  static GetInstance(): WeekendActivityCtrl {
    WeekendActivityCtrl._Instance ??= new WeekendActivityCtrl()
    return WeekendActivityCtrl._Instance
  }

  private constructor() {
    super()
    UICreater.RegisterView(WINDOW, WeekendActivityView, this.data)
    for (const { view_key, type } of TABS) {
      if (type === ViewType.Exchange) UICreater.RegisterView(view_key, WeekendExchangeView, this.data)
      else UICreater.RegisterView(view_key, WeekendRewardsView, this.data, type)
    }
  }

  GetData(): WeekendActivityData {
    return this.data
  }

  override ResetData(): void {
    this.data.ResetData()
  }

  /** Over a reconnect the weekend may be told only later. */
  OnMainUIOpened(): void {
    if (this.data.GetOpenActivityConfig()) this.UpdateIcon()
  }

  override OnZeroHour(): void {
    if (TimeUtil.ServerTime() >= this.data.GetActivityEndTime()) this.End()
  }

  override OnItemChange(change_item_id: number): void {
    if (this.data.GetExchangeRows().some(({ price }) => price[0] === change_item_id)) this.UpdateView()
  }

  OpenView(tab_index?: number): void {
    UICreater.OpenView(WINDOW, tab_index)
  }

  readonly GetArenaRewardCoinPrecent = () => this.data.GetBuffPercent(RandBuffType.RBT_ARENA)
  readonly GetManorRunSpeedPrecent = () => this.data.GetBuffPercent(RandBuffType.RBT_MANOR)
  readonly GetHunttingRewardCoinPrecent = () => this.data.GetBuffPercent(RandBuffType.RBT_HUNTTING)

  GetTabRemind(type: ViewType): boolean {
    if (type === ViewType.Exchange) return this.data.GetExchangeRows().some(CanExchange)
    return this.data.GetClaimRows(type).some(({ status }) => status === RewardStatus.RS_CAN_GET)
  }

  SetWeekendActivityInfo(info: WeekendInfo): void {
    this.data.info = info
    this.UpdateIcon()
    this.UpdateView()
  }

  SetWeekendActivityReward(type: ClaimType, reward: RewardInfo): void {
    this.data.info.rewards[type] = reward
    this.UpdateView()
  }

  SetWeekendActivityShopExchangeCount(counts: ExchangeCounts): void {
    this.data.info.counts = counts
    this.UpdateView()
  }

  ChangeWeekendActivityShopExchangeCount(index: number, daily_count: number, sum_count: number): void {
    const { daily, total } = this.data.info.counts
    if (index in daily) [daily[index], total[index]] = [daily_count, sum_count]
    this.UpdateView()
  }

  private UpdateView(): void {
    Redraw(WINDOW, ...TABS.map(({ view_key }) => view_key))
    this.UpdateMainIconRemind()
  }

  private UpdateIcon(): void {
    if (!this.data.GetOpenActivityConfig()) this.End()
    else if (hub().IsMainUIOpened())
      hub().AddIcon(IconType.WeekendActivity, this, this.OpenView, this.UpdateMainIconRemind)
  }

  private End(): void {
    hub().RemoveIcon(IconType.WeekendActivity)
    if (!UICreater.IsViewOpen(WINDOW)) return
    UICreater.DestroyView(WINDOW)
    Toast(this.data.GetWords(WeekendWord.IsOver))
  }

  private UpdateMainIconRemind(): void {
    const has_remind = TABS.some(({ type }) => this.GetTabRemind(type))
    hub().ShowActivityIconRemind(IconType.WeekendActivity, has_remind)
  }
}
