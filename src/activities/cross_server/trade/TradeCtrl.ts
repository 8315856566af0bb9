import { TimeUtil } from '../../../core/TimeUtil'
import { Lan } from '../../../core/text/Language'
import { Caption } from '../../../declarations/captions'
import { FunctionRemindType } from '../../../declarations/FunctionRemindType'
import type { TaskState } from '../../../declarations/features/cross_tasks'
import { CrossOptType, OptType, TradeTabWord, TradeWord } from '../../../declarations/features/trade'
import { IconType } from '../../../declarations/IconType'
import { MoneyType } from '../../../declarations/money'
import { PublicClass } from '../../../declarations/PublicClass'
import { ShopType } from '../../../declarations/shop'
import { clock } from '../../../engine'
import type { Protocal } from '../../../net/Protocal'
import { ShopBGView } from '../../../shop/ShopBGView'
import { H5BaseCtrl } from '../../../ui/base/H5BaseCtrl'
import { UICreater } from '../../../ui/base/UICreater'
import { IN_RHYTHM, OneRequest } from '../../../ui/OneRequest'
import { CheckDots } from '../../../ui/ShowDot'
import { Toast } from '../../../ui/Toast'
import type { RowAction } from '../../../ui/widgets/rewards/RewardRow'
import { CommonBGDialog, OpenFramed, Redraw } from '../../../ui/windows/CommonBGDialog'
import { CommonBGView } from '../../../ui/windows/CommonBGView'
import { CrossShopView } from '../CrossShopView'
import { CrossTaskView } from '../CrossTaskView'
import { ProtocalTrade } from './ProtocalTrade'
import type { CrossTradeActivityRankItem, TradeAccount, TradeRound, TradeTeam } from './records'
import { TradeData, TradeTable } from './TradeData'
import { TradeEndDialog } from './TradeEndDialog'
import { TradeEnterView } from './TradeEnterView'
import { TradeExtendedWarehouseView } from './TradeExtendedWarehouseView'
import { TradeItemView } from './TradeItemView'
import { TradeMainView } from './TradeMainView'
import { TradeRankView } from './TradeRankView'

const VIEWS = {
  TradeEnterView,
  TradeMainView,
  TradeItemView,
  TradeExtendedWarehouseView,
  TradeRankView,
  TradeEndDialog,
}
const ENTRANCE = 'TradeEnterView'
const FLOOR = 'TradeMainView'
const TASKS = 'TradeTaskView'
const SHOP = 'TradeShopView'
const END = 'TradeEndDialog'

const WINDOW = 'trade_bg_view'
const DEAL_FRAME = 'trade_item_dialog'
const EXTENSION_FRAME = 'trade_extend_warehouse_dialog'
const RANK_FRAME = 'trade_rank_view'
const SHOP_FRAME = 'TradeShopBGView'

const BOX_PERIOD = 1000

const protocal = () => ProtocalTrade.GetInstance()

/** The trading game between servers: its screens, requests and red dots. */
export class TradeCtrl extends H5BaseCtrl {
  private static _Instance: TradeCtrl | null = null
  private readonly data = new TradeData()
  /** Each may move the goods in the warehouse, and the next price: no other is offered until its answer. */
  private readonly deal = new OneRequest(IN_RHYTHM)

  static GetInstance(): TradeCtrl {
    TradeCtrl._Instance ??= new TradeCtrl()
    return TradeCtrl._Instance
  }

  private constructor() {
    super()
    for (const [key, View] of Object.entries(VIEWS)) UICreater.RegisterView(key, View, this, this.data)
    this.RegisterTabs()
    this.RegisterFrames()
    clock.loop(BOX_PERIOD, this, this.UpdateTradeBox)
  }

  ResetData(back_to_login?: boolean): void {
    this.data.ResetData(back_to_login)
  }

  GetData(): TradeData {
    return this.data
  }

  GetTradeMedal(): number {
    return this.data.trade_medal
  }

  CheckSystemOpen(need_tips = false): boolean {
    const is_open =
      TradeTable()?.open_kaifu_day < TimeUtil.GetKaifuShowDay() ||
      PublicClass.NewFunctionNoticeCtrl.GetInstance().CheckFunctionOpen(IconType.Trade)
    if (!is_open && need_tips) Toast(this.data.GetWords(TradeWord.Locked))
    return is_open
  }

  GetTaskRemind(): boolean {
    return this.data.tasks.HasFinished()
  }

  GetRemind(): boolean {
    return this.CheckSystemOpen() && (this.GetTaskRemind() || (this.data.IsRunning() && this.data.GetGamesLeft() > 0))
  }

  OpenView(): void {
    if (this.CheckSystemOpen(true)) UICreater.OpenView(WINDOW)
  }

  OpenTradeShopView(): void {
    UICreater.OpenView(SHOP_FRAME)
  }

  UpdateShopView(): void {
    Redraw(SHOP)
  }

  OpenTradeMainView(): void {
    UICreater.OpenView(FLOOR)
  }

  /** With the dialogs that trade on it. */
  CloseTradeMainView(): void {
    for (const view_key of [DEAL_FRAME, EXTENSION_FRAME, FLOOR]) UICreater.DestroyView(view_key)
  }

  OpenTradeItemView(is_buy: boolean, item_id: number): void {
    if (!this.deal.is_waiting) OpenFramed(DEAL_FRAME, [is_buy, item_id])
  }

  CloseTradeItemView(): void {
    UICreater.DestroyView(DEAL_FRAME)
  }

  OpenTradeExtendedWarehouseView(): void {
    if (!this.deal.is_waiting) OpenFramed(EXTENSION_FRAME)
  }

  OpenTradeRankView(): void {
    UICreater.OpenView(RANK_FRAME)
  }

  OpenTradeEndView(): void {
    this.data.is_end = false
    UICreater.OpenView(END)
  }

  /** Shows the end of a game that hasn't been seen yet. */
  CheckNeedOpenEndView(): void {
    if (this.data.is_end) this.ShowEnd()
  }

  OnEnterActivityReq(): void {
    protocal().CSRoleTradeActivityOperateReq(OptType.OT_JOIN_ACTIVITY)
  }

  OnCancelMatchReq(): void {
    protocal().CSCrossTradeActivityOptReq(CrossOptType.COT_CANCEL_MATCH)
  }

  OnGetUserRankReq(): void {
    protocal().CSCrossTradeActivityOptReq(CrossOptType.COT_USER_RANK)
  }

  OnBuyStorageReq(): void {
    this.Deal(CrossOptType.COT_BUY_STORAGE_SPACE)
  }

  OnBuyGoodsReq(item_id: number, count: number): void {
    const goods = this.data.GetTradeRoundGoods(item_id)
    if (goods) this.Deal(CrossOptType.COT_BUY_GOODS, goods.real_index, count)
  }

  OnSellGoodsReq(item_id: number, count: number): void {
    const line = this.data.GetUserStorageGoods(item_id)
    if (line) this.Deal(CrossOptType.COT_SELL_GOODS, line.real_index, count)
  }

  SCRoleTradeActivityInfo(trade_medal: number, join_activity_count: number): void {
    this.SetTradeMedal(trade_medal)
    this.SetTradeJoinCount(join_activity_count)
  }

  SetTradeMedal(trade_medal: number): void {
    this.data.trade_medal = trade_medal
    Redraw(SHOP)
  }

  SetTradeJoinCount(count: number): void {
    this.data.join_activity_count = count
    Redraw(ENTRANCE)
    this.CheckReminds()
  }

  SCRoleTradeActivityTaskInfo(protocal: Protocal): void {
    this.data.tasks.Read(protocal)
    Redraw(TASKS)
    this.CheckReminds()
  }

  ChangeTask(index: number, change: Partial<TaskState>): void {
    this.data.tasks.Change(index, change)
    Redraw(TASKS)
    this.CheckReminds()
  }

  SCCrossTradeActivityStatus(...status: TradeData['activity_status']): void {
    this.data.activity_status = status
    Redraw(ENTRANCE)
    this.UpdateTradeBox()
    this.CheckReminds()
  }

  SCCrossTradeActivityMatchInfo(match_start_time: number): void {
    this.data.match_start_time = match_start_time
    Redraw(ENTRANCE)
  }

  SCCrossTradeActivityInfo(round: TradeRound): void {
    if (round.round_count !== this.data.round.round_count) this.CloseTradeItemView()
    this.data.SetRound(round)
  }

  SCCrossTradeActivityTeamInfo(team: TradeTeam): void {
    const was_in_game = this.data.IsInGame()
    this.data.SetTeam(team)
    Redraw(ENTRANCE)
    if (!this.data.IsInGame()) this.CloseTradeMainView()
    else if (!was_in_game && UICreater.IsViewOpen(ENTRANCE)) this.OpenTradeMainView()
  }

  SCCrossTradeActivityUserInfo(account: TradeAccount): void {
    this.data.SetAccount(account)
    Redraw(FLOOR)
  }

  /** An end that comes while neither screen is open waits for the entrance. */
  SCCrossTradeActivityUserRank(is_end: boolean, list: CrossTradeActivityRankItem[]): void {
    this.data.SetRankList(list)
    this.data.is_end = is_end
    if (is_end && (UICreater.IsViewOpen(ENTRANCE) || UICreater.IsViewOpen(FLOOR))) this.ShowEnd()
    Redraw('TradeRankView')
  }

  private Deal(kind: CrossOptType, place?: number, count?: number): void {
    this.deal.Send(() => protocal().CSCrossTradeActivityOptReq(kind, place, count))
  }

  private ShowEnd(): void {
    this.CloseTradeMainView()
    const entrance = UICreater.GetOpenedView<TradeEnterView>(ENTRANCE)
    if (entrance) entrance.PlayEndEffect()
    else this.OpenTradeEndView()
  }

  private UpdateTradeBox(): void {
    UICreater.GetOpenedView<InstanceType<typeof PublicClass.MainNavigate>>('main_navigate')?.UpdateTradeBox()
  }

  private CheckReminds(): void {
    const { MAIN_NAVIGATE_ICON_TRADE, TRADE_TASK_TAB, MAIN_NAVIGATE_ICON_OTHER_ICON } = FunctionRemindType
    CheckDots(MAIN_NAVIGATE_ICON_TRADE, TRADE_TASK_TAB, MAIN_NAVIGATE_ICON_OTHER_ICON)
  }

  private RegisterTabs(): void {
    const { data } = this
    const Refusing = (caption: Caption, word: TradeWord): RowAction => ({
      color: 'green',
      caption,
      is_gray: true,
      tap: () => Toast(data.GetWords(word)),
    })
    UICreater.RegisterView(SHOP, CrossShopView, ShopType.ST_TRADE_SHOP, 1)
    UICreater.RegisterView(TASKS, CrossTaskView, {
      banner: 'res/icon/trade/banner_target.png',
      tasks: data.tasks,
      GetChains: () => TradeTable().main_task_info,
      Describe: (type: number, param: number, target: number) =>
        Lan(TradeTable().task_description[type] ?? '', target, param),
      GetUnreached: () => Refusing(Caption.ClaimSmall, TradeWord.Unreached),
      GetClaimed: () => Refusing(Caption.ClaimedTask, TradeWord.Claimed),
      Claim: (index: number) => protocal().CSRoleTradeActivityOperateReq(OptType.OT_GET_MAIN_TASK_REWARD, index),
    })
  }

  private RegisterFrames(): void {
    const { data } = this
    UICreater.RegisterView(WINDOW, CommonBGView, [
      [ENTRANCE, 'trade', data.GetTabBtnWord(TradeTabWord.Entrance), 690, 'QT_TRADE'],
      [TASKS, 'trade', data.GetTabBtnWord(TradeTabWord.Tasks), 900, 'QT_TRADE'],
    ])
    UICreater.RegisterView(RANK_FRAME, CommonBGView, [['TradeRankView', 'rank', '', 870, 'QT_TRADE_RANK']])
    UICreater.RegisterView(SHOP_FRAME, ShopBGView, [
      [SHOP, data.GetTabBtnWord(TradeTabWord.Shop), MoneyType.TradeMedal],
    ])
    UICreater.RegisterView(DEAL_FRAME, CommonBGDialog, ['TradeItemView', data.GetWords(TradeWord.DealTitle), 515, 413])
    UICreater.RegisterView(EXTENSION_FRAME, CommonBGDialog, [
      'TradeExtendedWarehouseView',
      data.GetWords(TradeWord.ExtendTitle),
      515,
      313,
    ])
  }
}
