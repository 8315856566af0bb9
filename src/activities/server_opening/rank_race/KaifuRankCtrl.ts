/*
 * Keeps the state of the race and lets the screens follow it. ProtocalKaifuRank calls the SC
 * methods with decoded messages; they write to KaifuRankData first and then call Update, which
 * redraws the screens concerned, the icon on the main screen and the reminder dots. The icon is
 * added when a theme is running and its function is open. An open window belongs to one theme, so
 * it is closed when the server names another. A won prize is held in the data until its popup
 * hands over to Collect.
 */
import { FunctionRemindType as Remind } from '../../../declarations/FunctionRemindType'
import {
  DrawStep,
  KaifuRankType,
  NO_INDEX,
  RACE_ICONS,
  RaceWord,
  RankListOf,
} from '../../../declarations/features/rank_race'
import { RewardStatus } from '../../../declarations/features/welfare'
import { Goal, RANK_RACE_GOALS, type Task } from '../../../declarations/goals'
import type { IconType } from '../../../declarations/IconType'
import { PublicClass } from '../../../declarations/PublicClass'
import { EffectAction } from '../../../declarations/presentation'
import { assign } from '../../../engine'
import { GameUtil } from '../../../platform/GameUtil'
import { H5BaseCtrl } from '../../../ui/base/H5BaseCtrl'
import { UICreater } from '../../../ui/base/UICreater'
import { CheckDots } from '../../../ui/ShowDot'
import { Toast } from '../../../ui/Toast'
import { JumpToGoal } from '../../../ui/widgets/tasks/TaskJumps'
import { OpenFramed, Redraw } from '../../../ui/windows/CommonBGDialog'
import type { CommonBGView } from '../../../ui/windows/CommonBGView'
import { KaifuRankData } from './KaifuRankData'
import { ProtocalKaifuRank } from './ProtocalKaifuRank'
import type { KaifuRankDrawRecord, KaifuRankInfo, SCKaifuRankTaskInfo } from './records'
import { RegisterScreens, Screen, TABS } from './screens'

const { RS_CAN_GET } = RewardStatus
const REMINDS = [
  Remind.KAIFU_RANK_TARGET,
  Remind.KAIFU_RANK_TARGET_WITH_GIFT,
  Remind.KAIFU_RANK_GIFT,
  Remind.KAIFU_RANK_DRAW,
  Remind.KAIFU_RANK_DRAW_TASK_BTN,
]

const hub = () => PublicClass.MainNavigate.GetInstance()

/** The rank race of a new server: one theme after the other, each with targets, a ranking, gifts, a draw and tasks. */
export class KaifuRankCtrl extends H5BaseCtrl {
  private static _Instance: KaifuRankCtrl | null = null
  private readonly data = new KaifuRankData()
  private icon: IconType | undefined
  /** The theme for which the window was opened. */
  private shown_type = KaifuRankType.KRT_INVALID
  /**
   * Set from the opening of the popup until the prize is collected, and keeps ShowPrize from
   * opening a second popup over the first. A draw message without a prize and a return to the
   * login clear it too.
   */
  private is_prize_shown = false

  static GetInstance(): KaifuRankCtrl {
    KaifuRankCtrl._Instance ??= new KaifuRankCtrl()
    return KaifuRankCtrl._Instance
  }

  private constructor() {
    super()
    // The screens receive this one data object, so ResetData empties it in place and never
    // replaces it.
    RegisterScreens(this.data)
  }

  GetData(): KaifuRankData {
    return this.data
  }

  override ResetData(back_to_login = true): void {
    // The prize's popup outlasts a reconnect.
    if (back_to_login) this.is_prize_shown = false
    this.data.ResetData()
    // The icon comes back through CheckAddIcon when the server next sends the race's info.
    this.RemoveIcon()
  }

  OnMainUIOpened(): void {
    this.CheckAddIcon()
  }

  override OnLevelChange(): void {
    this.CheckAddIcon()
  }

  override OnItemChange(change_item_id: number): void {
    // The number of tickets decides both the count on the draw tab and the draw reminder. Without
    // a draw the ticket is undefined, which matches no item.
    if (change_item_id === this.data.GetDrawNeedItem()?.[0]) this.Update(Screen.Draw)
  }

  /** Opens the theme's window on its first tab, or switches an open one. */
  OpenView(index = 0): void {
    if (!this.data.GetRankConfig()) return
    // A theme without gifts opens in the short window. The result can be a window that is already
    // open, hence the check of is_open.
    const window = UICreater.CreateView<CommonBGView>(this.HasGifts() ? Screen.Window : Screen.ShortWindow)
    if (window?.is_open) window.JumpToTab(index)
    else window?.OpenView()
  }

  /** Every tab calls it when it opens, since the window clears its title for each. */
  LoadTitle(): void {
    // Remembered so that SCKaifuRankInfo can tell when the open window belongs to a theme that is
    // over.
    this.shown_type = this.data.GetActivityRankType()
    this.GetWindow()?.ChangeTitle(this.data.GetTitle(this.shown_type))
  }

  OpenTaskView(): void {
    OpenFramed(Screen.TasksDialog)
  }

  /** Where paying is hidden, the tasks are the only way to tickets. */
  OpenTicketSource(): void {
    if (GameUtil.IsWXSDKShowPay()) this.OpenView(TABS.indexOf(Screen.Gifts))
    else this.OpenTaskView()
  }

  AskForRanking(): void {
    const type = this.data.GetActivityRankType()
    // Without a running theme there is no ranking to ask for.
    if (type !== KaifuRankType.KRT_INVALID)
      PublicClass.RankCtrl.GetInstance().CSRankInfoReq(this.data.GetRankShowNum(), RankListOf(type))
  }

  /**
   * Skips Update, since neither the icon nor the dots depend on the ranking.
   */
  UpdateRankView(): void {
    Redraw(Screen.Rank)
  }

  Jump([task_type, param]: Task): void {
    const goal = RANK_RACE_GOALS[task_type]
    // This goal is reached in the race's own window, so just the task dialog goes away. For other
    // goals all race windows close, but not before JumpToGoal reports that the jump worked.
    if (goal === Goal.DrawInRankRace) UICreater.DestroyView(Screen.TasksDialog)
    else if (JumpToGoal(goal, param)) this.CloseView()
  }

  /** Shows the won prize and collects it after that. While the draw is out of sight, the prize waits. */
  ShowPrize(): void {
    const [item_id, num] = this.data.GetWonPrize() ?? []
    // An item or amount of 0 counts as no prize.
    if (!item_id || !num || this.is_prize_shown || !UICreater.IsViewOpen(Screen.Draw)) return
    this.is_prize_shown = true
    PublicClass.GetNewItemCtrl.GetInstance().OpenView([[item_id, num]], EffectAction.EA_GET_ITEM, this, this.Collect)
  }

  /** For a prize whose popup never came to be shown. */
  ShowPrizeAgain(): void {
    // ShowPrize would return at once while the flag is still set.
    this.is_prize_shown = false
    this.ShowPrize()
  }

  GetTargetRemind(): boolean {
    // Statuses go by the index of the target. Walking the table's targets leaves out statuses that
    // the server sends beyond them.
    return this.data.GetTargets().some((_, index) => this.data.activity_info.target_status[index] === RS_CAN_GET)
  }

  GetGiftRemind(): boolean {
    const [, price, limit = 0] = this.data.GetGifts()[0] ?? []
    // Looks at the first gift alone, and lights up if it is free and not used up. With a limit of
    // 1, a count of 0 gives a reminder and a count of 1 gives none. Before the counts arrive, the
    // limit stands in for the count, and 1 < 1 is false.
    return GameUtil.IsWXSDKShowPay() && price === 0 && (this.data.gift_buy_count_list[0] ?? limit) < limit
  }

  GetDrawRemind(): boolean {
    // A prize that waits to be collected keeps the reminder on, even when no tickets are left.
    return this.CanDraw() || this.GetTaskRemind() || (this.HasGifts() && !!this.data.GetWonPrize())
  }

  GetTaskRemind(): boolean {
    // Draw and tasks count only for a theme with gifts, the kind that opens in the full window.
    return this.HasGifts() && this.data.task_info.task_status.includes(RS_CAN_GET)
  }

  CanDraw(): boolean {
    const ticket = this.data.GetDrawNeedItem()
    // The ticket is a pair of item and amount: with 2 needed for a draw, owning 2 is enough and
    // owning 1 is not.
    return this.HasGifts() && !!ticket && PublicClass.BagCtrl.GetInstance().GetBagItemNumById(ticket[0]) >= ticket[1]
  }

  SCKaifuRankInfo(info: KaifuRankInfo): void {
    this.data.activity_info = info
    // Has to come after the new info is stored and before GoOnToNextRace, which reads the icon to
    // decide whether to open the window again.
    this.CheckAddIcon()
    // With no window open there is nothing to move on, and shown_type may be out of date.
    if (this.GetWindow() && info.open_type !== this.shown_type) this.GoOnToNextRace()
    // A reconnect has emptied the list.
    if (UICreater.IsViewOpen(Screen.Rank)) this.AskForRanking()
    this.Update(...TABS)
  }

  SCKaifuRankTargetInfoChange(target_data: number, target_index: number, target_status: RewardStatus): void {
    this.data.SCKaifuRankTargetInfoChange(target_data, target_index, target_status)
    this.Update(Screen.Targets)
  }

  SCKaifuRankGiftInfo(buy_count_list: number[]): void {
    this.data.gift_buy_count_list = buy_count_list
    this.Update(Screen.Gifts)
  }

  SCKaifuRankDrawInfo(draw_index: number, special_draw_count: number, reward_draw_count: number[]): void {
    // The server holds no prize, so the flag must not block the popup of the next one.
    if (draw_index === NO_INDEX) this.is_prize_shown = false
    assign(this.data, { draw_index, special_draw_count, reward_draw_count })
    // The redraw leads to ShowPrize by way of the draw tab, so the new draw_index has to be in the
    // data by now.
    this.Update(Screen.Draw)
  }

  /**
   * The records go straight to the dialog and are not kept in the data.
   */
  SCKaifuRankDrawRecordList(record_list: KaifuRankDrawRecord[]): void {
    OpenFramed(Screen.RecordsDialog, record_list)
  }

  SCKaifuRankTaskInfo(task_info: SCKaifuRankTaskInfo): void {
    this.data.task_info = task_info
    this.Update(Screen.Tasks)
  }

  SCKaifuRankTaskInfoChange(slot: number, progress: number, level: number, status: RewardStatus): void {
    this.data.SCKaifuRankTaskInfoChange(slot, progress, level, status)
    this.Update(Screen.Tasks)
  }

  private HasGifts(): boolean {
    return this.data.GetGifts().length > 0
  }

  private GetWindow(): CommonBGView | null {
    // OpenView picks one of two windows by whether the theme has gifts, so both have to be looked
    // for.
    return UICreater.GetOpenedView<CommonBGView>(Screen.Window) ?? UICreater.GetOpenedView(Screen.ShortWindow)
  }

  private CloseView(): void {
    for (const key of [Screen.TasksDialog, Screen.Window, Screen.ShortWindow]) UICreater.DestroyView(key)
  }

  /** The next race has a title, tabs and a gate of its own. */
  private GoOnToNextRace(): void {
    // Closing comes first: OpenView would merely switch tabs in a window that is still open, and
    // the old theme's title and tabs would stay.
    this.CloseView()
    Toast(this.data.GetWords(RaceWord.IsOver))
    // No icon means that no theme is running or that its function is not open yet. The player then
    // sees just the notice.
    if (this.icon !== undefined) this.OpenView()
  }

  private Collect(): void {
    this.is_prize_shown = false
    // Cleared without waiting for the server, or a redraw before its answer would show the same
    // prize again.
    this.data.draw_index = NO_INDEX
    ProtocalKaifuRank.GetInstance().CSKaifuRankDraw(DrawStep.Collect)
  }

  private Update(...view_keys: Screen[]): void {
    Redraw(...view_keys)
    // The icon's reminder is worked out from the data anew each time, so the data must be changed
    // before Update is called.
    this.ShowMainUIIconRemind()
    CheckDots(...REMINDS)
  }

  private CheckAddIcon(): void {
    // Info can arrive before the main screen is up. OnMainUIOpened then makes up for it.
    if (!hub().IsMainUIOpened()) return
    // Removed first, because the new theme may have another icon or none, and the same icon must
    // not be added twice.
    this.RemoveIcon()
    const icon = RACE_ICONS[this.data.GetActivityRankType()]
    // A level change runs this check again, so a function that opens later still gets its icon.
    if (icon === undefined || !PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(icon, false)) return
    this.icon = icon
    hub().AddIcon(icon, this, this.OpenView, this.ShowMainUIIconRemind)
  }

  private RemoveIcon(): void {
    if (this.icon !== undefined) hub().RemoveIcon(this.icon)
    // An undefined icon means that none is on the main screen; ShowMainUIIconRemind and
    // GoOnToNextRace rely on it.
    this.icon = undefined
  }

  private ShowMainUIIconRemind(): void {
    if (this.icon === undefined) return
    hub().ShowActivityIconRemind(this.icon, this.GetTargetRemind() || this.GetGiftRemind() || this.GetDrawRemind())
  }
}
