/*
 * Takes in the state of the hunt's long-running goals, stores it on the shared `PetData` and
 * refreshes whatever depends on it. Most setters follow one path: write the record, redraw the
 * views that show it, then recheck the red dots, so the write has to come first. The
 * `Get...Remind` methods and `GetLimitTaskIsOpen` only read that stored state and answer whether
 * something waits for the player. The `Open...` methods lead to the windows, and opening a beast
 * also clears its mark as new. Those marks outlive the session in a role cookie, which
 * `OnLoginComplete` reads and `NotifyBeastChange` writes.
 */
import { CookieKey } from '../../../core/CookieKey'
import { CookieWrapper } from '../../../core/CookieWrapper'
import { TimeUtil } from '../../../core/TimeUtil'
import { FunctionRemindType as Remind } from '../../../declarations/FunctionRemindType'
import { HuntingGiftStatus, HuntingTaskStatus, RewardStatus } from '../../../declarations/features/hunting'
import { StructSize } from '../../../net/StructSize'
import { GameUtil } from '../../../platform/GameUtil'
import type { ShopBGView } from '../../../shop/ShopBGView'
import { UICreater } from '../../../ui/base/UICreater'
import { CheckDots } from '../../../ui/ShowDot'
import { Redraw } from '../../../ui/windows/CommonBGDialog'
import type { PetData } from '../PetData'
import type {
  CoinShopInfo,
  HuntingBuildingWashAttr,
  HuntingRareBeastInfo,
  IllustrateEntry,
  LimitHuntInfo,
  MonthCardInfo,
  OrderTask,
  ToolsInfo,
} from '../records'
import { GetBasicConfig } from '../tables'
import { GetScene, OpenWindow } from '../windows'
import { GetBeastStep } from './beasts/beast_steps'
import { SetWithin } from './LodgeData'
import { RegisterLodgeScreens } from './screens'

const { TS_FINISH } = HuntingTaskStatus
const TOOLS = StructSize.MAX_HUNTING_BUILDING_NUM
/**
 * Both show levels, break tasks and money, so they are redrawn together by the tool setters and by
 * `UpdateMoney`.
 */
const TOOL_VIEWS = ['PetToolsUpgradeView', 'PetToolsBreakView']

/** The long goals around the hunt: their pushes, windows and red dots. */
export class LodgeCtrl {
  constructor(private readonly data: PetData) {
    RegisterLodgeScreens()
  }

  OnLoginComplete(): void {
    // Anything but an array, such as a cookie that was not written yet, gives an empty set. The
    // set is replaced whole, so marks held in memory before this call are dropped.
    const marked = CookieWrapper.GetInstance().GetRoleCookie(CookieKey.FIRST_ACTIVE_RARE_BEAST_REMIND)
    this.data.rare_beast_remind_list = new Set(Array.isArray(marked) ? marked : [])
  }

  OpenPetToolsTabView(tool = 0): void {
    OpenWindow('pet_tools_tab_view', [tool, tool, tool])
  }

  OpenOrderTaskView(): void {
    OpenWindow('PetOrderTaskViewBG')
  }

  OpenIllustrateView(): void {
    OpenWindow('PetIllustrateView')
  }

  OpenTimeLimitHuntView(): void {
    OpenWindow('limit_hunt_bg_view')
  }

  OpenRareBeastFightView(): void {
    OpenWindow('RareBeastFightBGView')
  }

  /** A beast that has been looked at is no longer new. */
  OpenRareBeastInfoView(id: number): void {
    OpenWindow('RareBeastInfoViewBG', id)
    // `delete` answers true only if the beast was still marked, so the cookie is saved and the
    // views are redrawn on the first look and not on later ones.
    if (this.data.rare_beast_remind_list.delete(id)) this.NotifyBeastChange()
  }

  OpenShopView(): void {
    OpenWindow('PetShopBaseView')
  }

  OpenGiftPacksView(): void {
    if (this.HasGiftPacks()) OpenWindow('PetGiftPacksBGView')
  }

  /** Where nothing may be sold the whole window is gone, with its free pack and its dots. */
  HasGiftPacks(): boolean {
    return GameUtil.IsWXSDKShowPay() && !GameUtil.IsIosShenhefu()
  }

  /** What a beast waits for may have come or gone. */
  OnItemChange(item_id: number): void {
    // Compares with the item of each beast's current step, so an item that no owned beast needs
    // now causes no cookie write or redraw.
    if (this.data.rare_beast_list.some(beast => GetBeastStep(beast).item_id === item_id)) this.NotifyBeastChange()
  }

  /** Coins or pearls have changed. */
  UpdateMoney(): void {
    Redraw(...TOOL_VIEWS)
    UICreater.GetOpenedView<ShopBGView>('PetShopBaseView')?.UpdateMoney()
  }

  SCToolsinfoList(tools: ToolsInfo): void {
    this.data.tools = tools
    Redraw(...TOOL_VIEWS, 'PetToolsAptitudeView', 'PetMainView')
  }

  SetToolsLevelChange(tool: number, level: number): void {
    // `SetWithin` drops a tool index outside 0 to `TOOLS` - 1, so a bad index cannot stretch the
    // list. The redraw runs either way.
    SetWithin(this.data.tools.levels, TOOLS, tool, level)
    Redraw(...TOOL_VIEWS, 'PetMainView')
  }

  /**
   * No dots are checked here, because the tool reminders read `task_status` and not the progress.
   */
  SetToolsTaskChange(tool: number, progress: number): void {
    SetWithin(this.data.tools.task_data, TOOLS, tool, progress)
    Redraw(...TOOL_VIEWS)
  }

  SetToolsTaskStatusChange(tool: number, status: HuntingTaskStatus): void {
    SetWithin(this.data.tools.task_status, TOOLS, tool, status)
    Redraw(...TOOL_VIEWS)
    CheckDots(Remind.HUNTING_TOOLS_TASK_FINISH, Remind.HUNTING_MAINUI_ICON)
    GetScene()?.UpdateToolsInfo()
  }

  /**
   * The attributes in force and the newly rolled ones are kept in separate lists under the same
   * tool index, and both are written before the one redraw.
   */
  SCHuntingBuildingWashAttrChange(tool: number, current: HuntingBuildingWashAttr[], rolled: typeof current): void {
    SetWithin(this.data.tools.wash_attrs, TOOLS, tool, current)
    SetWithin(this.data.tools.wash_new_attrs, TOOLS, tool, rolled)
    Redraw('PetToolsAptitudeView')
  }

  SetHuntingCoinShopInfo(shop: CoinShopInfo): void {
    this.data.coin_shop = shop
    Redraw('PetCoinShopView')
  }

  SetCoinShopItemChange(slot: number, count: number): void {
    // The bound is the fixed number of slots and not the length of the list, so a count is stored
    // even while `buy_count_list` is still shorter than that.
    SetWithin(this.data.coin_shop.buy_count_list, StructSize.MAX_HUNTING_COIN_SHOP_ITEM_NUM, slot, count)
    Redraw('PetCoinShopView')
  }

  SetDailyGiftInfo(gift_list: number[]): void {
    this.data.gift_list = gift_list
    Redraw('PetGiftPacksView')
    CheckDots(Remind.HUNTING_MAINUI_ICON, Remind.HUNTING_GIFT_ICON, Remind.HUNTING_DAILY_GIFT_TAB)
  }

  SCMonthCardInfo(card: MonthCardInfo): void {
    this.data.month_card = card
    Redraw('PetBenefitCardView')
    CheckDots(Remind.HUNTING_MAINUI_ICON, Remind.HUNTING_GIFT_ICON, Remind.HUNTING_MONTH_CARD_TAB)
  }

  SCHuntingTimeLimitHuntInfo(hunt: LimitHuntInfo): void {
    this.data.limit_hunt = hunt
    this.NotifyLimitHuntChange()
  }

  /**
   * One setter for the three parallel lists, which share the task's slot as index. The bound is
   * the current length, so until `SCHuntingTimeLimitHuntInfo` has filled the lists a change is
   * dropped: with an empty list even task 0 is out of range.
   */
  SetLimitHuntTaskChange(field: 'levels' | 'task_data' | 'task_status', task: number, value: number): void {
    const list: number[] = this.data.limit_hunt[field]
    SetWithin(list, list.length, task, value)
    this.NotifyLimitHuntChange()
  }

  private NotifyLimitHuntChange(): void {
    Redraw('PetTimeLimitHuntView')
    CheckDots(Remind.HUNTING_MAINUI_ICON, Remind.HUNTING_LIMIT_HUNT)
  }

  SetOrderTaskList(tasks: OrderTask[]): void {
    this.data.order_task_list = tasks
    Redraw('PetOrderTaskView')
    GetScene()?.UpdateTaskArea()
    CheckDots(Remind.HUNTING_MAINUI_ICON)
  }

  SetOrderTaskInfo(index: number, task: OrderTask): void {
    // Builds a new list with one place swapped and sends it through `SetOrderTaskList`, so a
    // single change refreshes the same things as a full one. An index outside the list changes no
    // order.
    this.SetOrderTaskList(this.data.order_task_list.map((held, place) => (place === index ? task : held)))
  }

  SetIllustrateMap(entries: Map<number, IllustrateEntry>): void {
    this.data.illustrate_map = entries
    this.NotifyCodexChange()
  }

  SetIllustrateInfo(animal_id: number, entry: IllustrateEntry): void {
    this.data.illustrate_map.set(animal_id, entry)
    this.NotifyCodexChange()
  }

  private NotifyCodexChange(): void {
    Redraw('PetIllustrateFettersView', 'PetIllustrateView')
    CheckDots(Remind.HUNTING_MAINUI_ICON, Remind.HUNTING_ILLUSTARTE)
  }

  SetActiveIllustrateMap(sets: Set<number>): void {
    this.data.active_illustrate_map = sets
  }

  SetActiveIllustrateInfo(set: number): void {
    this.data.active_illustrate_map.add(set)
    CheckDots(Remind.HUNTING_MAINUI_ICON, Remind.HUNTING_ILLUSTARTE)
  }

  /**
   * Replaces both lists but marks no beast as new. Only a single beast arriving through
   * `SCHuntingRareBeastInfoChange` gets that mark.
   */
  SCHuntingRareBeastInfo(holes: number[], beasts: HuntingRareBeastInfo[]): void {
    this.data.rare_beast_fight_list = holes
    this.data.rare_beast_list = beasts
    Redraw('RareBeastFightView', 'RareBeastInfoView', 'PetMainView')
  }

  SetRareBeastHoleChange(hole: number, id: number): void {
    const holes = this.data.rare_beast_fight_list
    SetWithin(holes, holes.length, hole, id)
    Redraw('RareBeastFightView', 'RareBeastInfoView')
  }

  SCHuntingRareBeastInfoChange(beast: HuntingRareBeastInfo): void {
    // The data method may add a mark for a new beast, so it must run before `NotifyBeastChange`
    // saves the marks.
    this.data.SCHuntingRareBeastInfoChange(beast)
    this.NotifyBeastChange()
  }

  private NotifyBeastChange(): void {
    // Spread into an array because that is the only form `OnLoginComplete` accepts when it reads
    // the cookie back.
    const marked = [...this.data.rare_beast_remind_list]
    CookieWrapper.GetInstance().SaveRoleAlwaysCookie(CookieKey.FIRST_ACTIVE_RARE_BEAST_REMIND, marked)
    Redraw('RareBeastFightView', 'RareBeastInfoView')
    GetScene()?.UpdateDownArea()
    CheckDots(Remind.HUNTING_MAINUI_ICON)
  }

  GetLimitTaskIsOpen(): boolean {
    const [first, last] = GetBasicConfig('time_limit_hunt').open_server_day
    const day = TimeUtil.GetKaifuShowDay()
    // Both ends of the range count: with days 3 to 9, the hunt is open on day 3 and on day 9 and
    // closed on day 10. A zero `activity_status` closes it whatever the day.
    return this.data.limit_hunt.activity_status !== 0 && day >= first && day <= last
  }

  GetOrderTaskRemind(): boolean {
    return this.data.order_task_list.some(task => task.task_status === TS_FINISH)
  }

  GetIllustrateRemind(): boolean {
    // Status 0 is an animal that is caught but not yet entered. One that belongs to no book of the
    // codex is passed over.
    return [...this.data.illustrate_map].some(([id, { status }]) => status === 0 && this.data.AnimalIsInIllstrate(id))
  }

  GetLimitHuntRemind(): boolean {
    // Finished tasks raise no dot once the hunt is closed, even though their records are still
    // held.
    return this.GetLimitTaskIsOpen() && this.data.GetLimitHuntLines().some(({ status }) => status === TS_FINISH)
  }

  GetMonthCardRemind(): boolean {
    const { status, daily_status } = this.data.month_card
    // Needs both a bought card and a daily reward that is ready to be taken.
    return status === HuntingGiftStatus.GS_ALREADY_BUY && daily_status === RewardStatus.RS_CAN_GET
  }

  GetDailyGiftRemind(): boolean {
    // Looks only at packs that cost nothing. A missing entry in `gift_list` is not 1, so a free
    // pack counts as untaken until its entry says otherwise.
    return GetBasicConfig('daily_gift_info').some(([price], pack) => price === 0 && this.data.gift_list[pack] !== 1)
  }

  GetToolsRemind(tool: number): boolean {
    return this.data.tools.task_status[tool] === TS_FINISH
  }

  GetToolsBreakRemind(): boolean {
    return this.data.tools.task_status.includes(TS_FINISH)
  }

  GetRareBeastRemind(): boolean {
    const steps = this.data.rare_beast_list.map(GetBeastStep)
    // Either an unseen beast or a step that can be taken is enough. A step whose `need` is 0 does
    // not count, even when it is ready.
    return this.data.rare_beast_remind_list.size > 0 || steps.some(({ is_ready, need }) => is_ready && need > 0)
  }
}
