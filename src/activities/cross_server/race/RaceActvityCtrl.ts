import { TimeUtil } from '../../../core/TimeUtil'
import { Lan } from '../../../core/text/Language'
import { FunctionRemindType } from '../../../declarations/FunctionRemindType'
import { OptType, RaceTabWord, RaceWord } from '../../../declarations/features/race'
import { IconType } from '../../../declarations/IconType'
import { MoneyType } from '../../../declarations/money'
import { PublicClass } from '../../../declarations/PublicClass'
import { ShopType } from '../../../declarations/shop'
import type { Protocal } from '../../../net/Protocal'
import { ShopBGView } from '../../../shop/ShopBGView'
import { H5BaseCtrl } from '../../../ui/base/H5BaseCtrl'
import { UICreater } from '../../../ui/base/UICreater'
import { CheckDots } from '../../../ui/ShowDot'
import { Toast } from '../../../ui/Toast'
import { Claimed } from '../../../ui/widgets/rewards/RewardRow'
import { Redraw } from '../../../ui/windows/CommonBGDialog'
import { CommonBGView } from '../../../ui/windows/CommonBGView'
import { CrossShopView } from '../CrossShopView'
import { CrossTaskView } from '../CrossTaskView'
import { ProtocalRaceActvity } from './ProtocalRaceActvity'
import { type ActivityInfo, RaceActivityData } from './RaceActivityData'
import { RaceActivityEndDialog } from './RaceActivityEndDialog'
import { RaceActivityEnterView } from './RaceActivityEnterView'
import { RaceActivityMainView } from './RaceActivityMainView'
import { RaceActivityRankView } from './RaceActivityRankView'
import { RACE_HELP } from './RaceView'
import type { CrossRaceActivityRankItem, CrossRacersItem, CrossSupportInfo } from './records'

const WINDOW = 'race_bg_view'
const SHOP_WINDOW = 'race_shop_view'
const ENTRANCE = 'RaceActivityEnterView'
const TRACK = 'RaceActivityMainView'
const SHOP = 'RaceActivityShopView'
const TASKS = 'RaceActivityTaskView'
const RANK = 'RaceActivityRankView'
const END = 'RaceActivityEndDialog'

const protocal = () => ProtocalRaceActvity.GetInstance()

function CheckReminds(tab: FunctionRemindType): void {
  const { RACE_ACTIVITY_MAIN_ICON, MAIN_NAVIGATE_ICON_OTHER_ICON } = FunctionRemindType
  CheckDots(RACE_ACTIVITY_MAIN_ICON, tab, MAIN_NAVIGATE_ICON_OTHER_ICON)
}

/** The snail race: players of all servers back five snails with tickets. */
export class RaceActvityCtrl extends H5BaseCtrl {
  private static _Instance: RaceActvityCtrl | null = null
  private readonly data = new RaceActivityData()

  static GetInstance(): RaceActvityCtrl {
    RaceActvityCtrl._Instance ??= new RaceActvityCtrl()
    return RaceActvityCtrl._Instance
  }

  private constructor() {
    super()
    const { data } = this
    UICreater.RegisterView(ENTRANCE, RaceActivityEnterView, this, data)
    UICreater.RegisterView(TRACK, RaceActivityMainView, this, data)
    UICreater.RegisterView(RANK, RaceActivityRankView, this, data)
    UICreater.RegisterView(END, RaceActivityEndDialog, this, data)
    UICreater.RegisterView(SHOP, CrossShopView, ShopType.ST_RACE_SHOP, 2)
    UICreater.RegisterView(TASKS, CrossTaskView, {
      banner: 'res/icon/raceactivity/dachengmubiao.png',
      tasks: data.tasks,
      GetChains: () => data.GetBasicConfig('main_task_info'),
      Describe: (type, param, target) => Lan(data.GetBasicConfig('task_description')[type] ?? '', target, param),
      GetUnreached: () => ({ state: data.GetWords(RaceWord.TaskOpen) }),
      GetClaimed: () => Claimed(data.GetWords(RaceWord.TaskClaimed)),
      Claim: index => this.OnGetMainTaskRewardReq(index),
    })
    UICreater.RegisterView(WINDOW, CommonBGView, [
      [ENTRANCE, 'race', data.GetTabBtnWord(RaceTabWord.Race), 690, RACE_HELP],
      [TASKS, 'race', data.GetTabBtnWord(RaceTabWord.Tasks), 870, RACE_HELP],
    ])
    UICreater.RegisterView(SHOP_WINDOW, ShopBGView, [
      [SHOP, data.GetTabBtnWord(RaceTabWord.Shop), MoneyType.RaceMedal, undefined, MoneyType.RaceTicket],
    ])
  }

  ResetData(): void {
    this.data.ResetData()
  }

  GetData(): RaceActivityData {
    return this.data
  }

  GetRaceMedal(): number {
    return this.data.GetRaceMedal()
  }

  GetRaceTicket(): number {
    return this.data.GetRaceTicket()
  }

  CheckSystemOpen(need_tips = false): boolean {
    const { data } = this
    const level = data.GetNeededLevel()
    const is_open =
      PublicClass.MainRoleInfo.GetInstance().GetMainRoleLevel() >= level &&
      (data.GetBasicConfig('open_kaifu_day') < TimeUtil.GetKaifuShowDay() ||
        PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.RaceActivity))
    if (!is_open && need_tips) Toast(data.GetWords(RaceWord.Locked, level))
    return is_open
  }

  GetRemind(): boolean {
    return this.CheckSystemOpen() && (this.GetTaskRemind() || this.GetDailyRewardRemind())
  }

  GetTaskRemind(): boolean {
    return this.data.tasks.HasFinished()
  }

  GetDailyRewardRemind(): boolean {
    return this.data.GetDailyRewardStatus() === 0
  }

  OpenView(): void {
    if (this.CheckSystemOpen(true)) UICreater.OpenView(WINDOW)
  }

  OpenRaceShopView(): void {
    const stall = UICreater.CreateView<ShopBGView>(SHOP_WINDOW)
    stall?.SubData([false])
    stall?.OpenView()
  }

  OpenRaceMainView(): void {
    UICreater.OpenView(TRACK)
  }

  CloseRaceMainView(): void {
    UICreater.DestroyView(TRACK)
  }

  /** Shows the result that the player hasn't seen yet. */
  IsNeedEndDialog(): void {
    if (this.data.GetClearInfo()[0] > 0) UICreater.OpenView(END)
  }

  /** The view opens with the answer. */
  OpenRaceRankView(): void {
    protocal().CSCrossRaceActivityUserRankReq()
  }

  UpdateShopView(): void {
    Redraw(SHOP)
  }

  OnEnterActivityReq(): void {
    protocal().CSRoleRaceActivityOperateReq(OptType.OT_JOIN_ACTIVITY)
  }

  OnDailyReward(): void {
    protocal().CSRoleRaceActivityOperateReq(OptType.OT_GET_DAILY_REWARD)
  }

  OnGetMainTaskRewardReq(task_index: number): void {
    protocal().CSRoleRaceActivityOperateReq(OptType.OT_GET_MAIN_TASK_REWARD, task_index)
  }

  /** The result goes at once, so that it doesn't show again before the server has answered. */
  OnActivityClearInfoAck(): void {
    this.data.SCRoleRaceActivityClearInfo()
    protocal().CSRoleRaceActivityOperateReq(OptType.OT_ACTIVITY_CLEAR_INFO_ACK)
  }

  SCRoleRaceActivityInfo(tickets: number, medals: number, daily_reward_status: number, join_count: number): void {
    this.data.SCRoleRaceActivityInfo(tickets, medals, daily_reward_status, join_count)
    CheckReminds(FunctionRemindType.RACE_ACTIVITY_ENTER_TAB)
    Redraw(ENTRANCE, TRACK, SHOP)
  }

  SCRoleRaceActivityTaskInfo(protocal: Protocal): void {
    this.data.tasks.Read(protocal)
    CheckReminds(FunctionRemindType.RACE_ACTIVITY_TASK_TAB)
    Redraw(TASKS)
  }

  SCRoleRaceActivityTaskInfoChange(index: number, progress: number, level: number, status: number): void {
    this.data.tasks.Change(index, { level, progress, status })
    CheckReminds(FunctionRemindType.RACE_ACTIVITY_TASK_TAB)
    Redraw(TASKS)
  }

  SCRoleRaceActivityClearInfo(activity_id: number, winner_index: number, winner_id: number, tickets: number): void {
    this.data.SCRoleRaceActivityClearInfo([activity_id, winner_id, winner_index, tickets])
  }

  SCCrossRaceActivityStatus(info: ActivityInfo): void {
    this.data.SetCrossRaceActivityStatus(info)
    Redraw(ENTRANCE, TRACK)
  }

  SCCrossRaceActivityRacersInfo(activity_id: number, winner_index: number, racers: readonly CrossRacersItem[]): void {
    this.data.SetCrossRaceActivityRacersInfo(activity_id, winner_index, racers)
    Redraw(TRACK)
  }

  SCCrossRaceActivityRacerInfoChange(racer: CrossRacersItem): void {
    this.data.SetCrossRaceActivityRacerInfoChange(racer)
    Redraw(TRACK)
  }

  /** Only the entrance's own request leads to the track: a new login in mid-race doesn't. */
  SCCrossRaceActivityUserInfo(reward_ticket: number, is_end: boolean, supports: readonly CrossSupportInfo[]): void {
    const was_joined = this.data.CheckIsJoin()
    this.data.SetCrossRaceActivityUserInfo(reward_ticket, is_end, supports)
    Redraw(ENTRANCE, TRACK)
    if (was_joined || !this.data.CheckIsJoin()) return
    if (UICreater.GetOpenedView<RaceActivityEnterView>(ENTRANCE)?.IsJoinActivityReq()) this.OpenRaceMainView()
  }

  SCCrossRaceActivityUserRank(rank_list: readonly CrossRaceActivityRankItem[]): void {
    this.data.SetCrossRaceActivityUserRank(rank_list)
    UICreater.OpenView(RANK)
  }
}
