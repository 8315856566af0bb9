import type { DailyActivityType } from '../../declarations/features/scheduled'
import { ActivityThemeGetRewardType, type ActivityThemeRewardState } from '../../declarations/features/theme'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { UICreater } from '../../ui/base/UICreater'
import { OneRequest } from '../../ui/OneRequest'
import { SetIcon } from '../../ui/resources/Icon'
import { CommonBGDialog, OpenFramed, Redraw } from '../../ui/windows/CommonBGDialog'
import type { ActivityOwner } from '../scheduled/owners'
import type { ActivityThemeBase } from './ActivityThemeBase'
import { ActivityThemeBGView, FRAME } from './ActivityThemeBGView'
import { ActivityThemeData, type ActivityThemeTaskData, type DrawRecord, GetThemeTable } from './ActivityThemeData'
import { ActivityThemeDraw } from './ActivityThemeDraw'
import { ActivityThemeDrawRecordView } from './ActivityThemeDrawRecordView'
import { ActivityThemeDrawView } from './ActivityThemeDrawView'
import { ActivityThemeLoginRewardView } from './ActivityThemeLoginRewardView'
import { KeyOf, LOOKS, LookOf } from './looks'
import { ProtocalDailyTheme } from './ProtocalDailyTheme'
import { ActivityThemeChargeGift, ActivityThemeLoginReward, ActivityThemeTask } from './sub_activities'
import { ActivityThemeChargeGiftView, ActivityThemeTaskView } from './tab_views'

const RECORD_VIEW = 'ActivityThemeDrawRecordView'
const RECORD_POPUP = 'ActivityThemeDrawRecordViewPopup'
const RECORD_TITLE = 40300

const hub = () => PublicClass.MainNavigate.GetInstance()

/** Shows whichever of a theme's four activities run as the tabs of one window, behind one icon. */
export class ActivityThemeCtrl extends H5BaseCtrl implements ActivityOwner {
  private static _Instance: ActivityThemeCtrl | null = null
  readonly tasks = new ActivityThemeTask()
  readonly gifts = new ActivityThemeChargeGift()
  readonly logins = new ActivityThemeLoginReward()
  readonly draw = new ActivityThemeDraw()
  /** In the order of the tabs. */
  private readonly activities: ActivityThemeBase[] = [this.tasks, this.gifts, this.logins, this.draw]
  private readonly claim = new OneRequest()
  private data = new ActivityThemeData()

  static GetInstance(): ActivityThemeCtrl {
    ActivityThemeCtrl._Instance ??= new ActivityThemeCtrl()
    return ActivityThemeCtrl._Instance
  }

  private constructor() {
    super()
    const { tasks, gifts, logins, draw } = this
    for (const look of LOOKS) {
      UICreater.RegisterView(KeyOf(FRAME, look), ActivityThemeBGView, this, look)
      UICreater.RegisterView(KeyOf(tasks.view_name, look), ActivityThemeTaskView, this, tasks, look)
      UICreater.RegisterView(KeyOf(gifts.view_name, look), ActivityThemeChargeGiftView, this, gifts, look)
      UICreater.RegisterView(KeyOf(logins.view_name, look), ActivityThemeLoginRewardView, this, logins, look)
      UICreater.RegisterView(KeyOf(draw.view_name, look), ActivityThemeDrawView, this, draw, look)
    }
    UICreater.RegisterView(RECORD_VIEW, ActivityThemeDrawRecordView, this)
    UICreater.RegisterView(RECORD_POPUP, CommonBGDialog, [RECORD_VIEW, RECORD_TITLE, 466, 690])
  }

  ResetData(back_to_login = true): void {
    this.data = new ActivityThemeData()
    if (back_to_login) this.CloseActivityThemeView()
    hub().RemoveIcon(IconType.ThemeActivity)
  }

  /** The theme may have ended while the line was gone. */
  override OnLoginComplete(): void {
    Redraw(...LOOKS.map(look => KeyOf(FRAME, look)))
  }

  GetData(): ActivityThemeData {
    return this.data
  }

  GetOpenActivityList(): ActivityThemeBase[] {
    return this.activities.filter(activity => activity.IsActivityOpen())
  }

  /** Of one kind, or of the whole theme, which waits for the definitions of all kinds that run. */
  IsActivityOpen(kind?: DailyActivityType): boolean {
    const open = this.GetOpenActivityList().filter(({ activity_type }) => !kind || activity_type === kind)
    return open.length > 0 && open.every(activity => activity.GetActivityIndexData())
  }

  /** The theme's number; 0 while none is known. */
  GetActivityTheme(): number {
    const themes = this.GetOpenActivityList().map(activity => activity.GetActivityTheme())
    return themes.find(theme => theme !== undefined) ?? 0
  }

  GetCurMainUIIcon(): string {
    const info = GetThemeTable()?.theme_info[this.GetActivityTheme()]
    return info ? `mini_main_icon/${info.main_ui_icon}.png` : ''
  }

  GetRemind(): boolean {
    return this.GetOpenActivityList().some(activity => activity.GetRemind())
  }

  OpenActivityThemeView(kind?: DailyActivityType): void {
    if (this.IsActivityOpen(kind)) UICreater.CreateView<ActivityThemeBGView>(this.GetFrameKey())?.OpenView(kind)
  }

  CloseActivityThemeView(): void {
    this.CloseFramesBut(null)
    UICreater.DestroyView(RECORD_POPUP)
  }

  /** It shows what is held at once, and the server's answer when that comes. */
  OpenActivityThemeDrawRecordView(): void {
    this.CSActivityThemeGetRewardReq(ActivityThemeGetRewardType.ATGRT_DRAW_RECORD)
    OpenFramed(RECORD_POPUP)
  }

  CSActivityThemeGetRewardReq(reward_type: ActivityThemeGetRewardType, param0 = 0): void {
    ProtocalDailyTheme.GetInstance().CSActivityThemeGetRewardReq(reward_type, param0)
  }

  /** A list moves with the answer, so the second half of a double tap would meet another row. */
  Claim(reward_type: ActivityThemeGetRewardType, param0: number): void {
    this.claim.Send(() => this.CSActivityThemeGetRewardReq(reward_type, param0))
  }

  BasePHPFinishCallback(): void {
    this.UpdateTheme()
    for (const activity of this.activities) this.Refresh(activity)
  }

  BaseStartCallback(): void {
    this.UpdateTheme()
  }

  BaseEndCallback(kind: DailyActivityType): void {
    // The next theme's pool has other prizes under the same numbers.
    if (kind === this.draw.activity_type) this.data.draw_results.length = 0
    if (!this.IsActivityOpen()) this.CloseActivityThemeView()
    this.UpdateTheme()
  }

  override OnItemChange(change_item_id: number): void {
    if (change_item_id === this.draw.GetLeftTopBoxItem()) this.Refresh(this.draw)
  }

  SCActivityThemeTaskAllData(list: ActivityThemeTaskData[]): void {
    this.data.task_data_list = new Map(list.entries())
    this.Refresh(this.tasks)
  }

  SCActivityThemeTaskDataChange(index: number, task: ActivityThemeTaskData): void {
    this.data.task_data_list.set(index, task)
    this.Refresh(this.tasks)
  }

  SCActivityThemeGiftBuyInfo(counts: number[]): void {
    this.data.gift_buy_count = counts
    this.Refresh(this.gifts)
  }

  SCActivityThemeLoginRewardInfo(login_day: number, states: ActivityThemeRewardState[]): void {
    this.data.login_day = login_day
    this.data.login_reward_status = states
    this.Refresh(this.logins)
  }

  SCActivityThemeDrawInfo(index_list: number[], count_list: number[], must_count_list: number[]): void {
    this.data.SetActivityThemeDrawInfo(index_list, count_list, must_count_list)
    this.Refresh(this.draw)
  }

  SCActivityThemeDrawRecordList(records: DrawRecord[]): void {
    this.data.draw_record_list = records
    Redraw(RECORD_VIEW)
  }

  private GetFrameKey(): string {
    return KeyOf(FRAME, LookOf(this.GetActivityTheme()))
  }

  private CloseFramesBut(kept_key: string | null): void {
    for (const key of LOOKS.map(look => KeyOf(FRAME, look))) if (key !== kept_key) UICreater.DestroyView(key)
  }

  private Refresh(activity: ActivityThemeBase): void {
    if (this.IsActivityOpen(activity.activity_type)) Redraw(activity.view_key)
    if (this.IsActivityOpen()) Redraw(this.GetFrameKey())
    this.RefreshIcon()
  }

  /** Window and icon follow what runs now. */
  private UpdateTheme(): void {
    if (!this.IsActivityOpen()) hub().RemoveIcon(IconType.ThemeActivity)
    else if (this.GetActivityTheme() > 0) {
      this.CloseFramesBut(this.GetFrameKey())
      Redraw(this.GetFrameKey())
      hub().AddIcon(IconType.ThemeActivity, this, this.OpenActivityThemeView, this.RefreshIcon)
      this.RefreshIcon()
    }
  }

  private RefreshIcon(): void {
    const icon = hub().GetActivityIcon(IconType.ThemeActivity)
    if (!icon) return
    SetIcon(icon, this.GetCurMainUIIcon() || null)
    hub().ShowActivityIconRemind(IconType.ThemeActivity, this.GetRemind())
  }
}
