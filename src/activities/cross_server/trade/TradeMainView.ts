import type {
  TradeMainViewListShopCell,
  TradeMainViewListWarehouseCell,
  TradeMainViewScene,
} from '../../../../generated/scenes'
import { UISoundType } from '../../../core/SoundManager'
import { TimeUtil } from '../../../core/TimeUtil'
import { GetAveragePrice, TradeWord } from '../../../declarations/features/trade'
import { assign, clock, Handler, tween, type UiNode } from '../../../engine'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetIcon } from '../../../ui/resources/Icon'
import { OutdoorView } from '../../../ui/widgets/OutdoorView'
import { Puppet } from '../Puppet'
import { GameTime, Minutes } from '../time_texts'
import type { RoundGoods, StorageGoods } from './records'
import { GetGoodsIcon, GetGoodsName, TRADER_MODEL } from './screen_parts'
import type { TradeCtrl } from './TradeCtrl'
import { type TradeData, TradeTable } from './TradeData'

const DOOR_CLOSE_POS_X = [18, 313] as const
const DOOR_OPEN_POS_X = [-399, 730] as const
const FIRST_OPENING = 1300
const TICK = 200
/** The doors close a second early, so that no deal meets the next round's prices. */
const CLOSING_LEAD = 1

/** Shut doors are `ready` once the trader is back; they open as soon as a round runs. */
type Doors = 'open' | 'closing' | 'shut' | 'waiting' | 'ready'

type GoodsCell = TradeMainViewListShopCell<RoundGoods>
type WarehouseCell = TradeMainViewListWarehouseCell<StorageGoods>

export interface TradeMainView extends TradeMainViewScene {}
/** The trading floor: news above the counter, the round's goods behind its doors, the warehouse in front. */
export class TradeMainView extends OutdoorView {
  private readonly trader = new Puppet(TRADER_MODEL).Play('come')
  private doors: Doors = 'waiting'
  /** The round that the doors opened on. */
  private shown_round = 0
  private opening: UiNode['clip'] = false

  constructor(
    private readonly ctrl: TradeCtrl,
    private readonly data: TradeData,
  ) {
    super('TradeMainView', 'ui_jishi', 'res/icon/trade/bg_side.png')
    this.is_undisturbed = true
  }

  /** The doors stand wide open. */
  get is_trading(): boolean {
    return this.doors === 'open' && this.img_door1.x === DOOR_OPEN_POS_X[0]
  }

  override InitUI(): void {
    super.InitUI()
    WriteWithin(this.lbl_leave, this.data.GetWords(TradeWord.RoundEndsIn))
    WriteWithin(this.lbl_my_warehouse, this.data.GetWords(TradeWord.Warehouse))
    WriteWithin(this.lbl_count_down, this.data.GetWords(TradeWord.EndsIn))
    this.box_top.add(this.trader)
    this.list_shop.render = new Handler(this, this.UpdateGoodsCell)
    this.list_warehouse.render = new Handler(this, this.UpdateWarehouseCell)
    this.opening = this.box_vault.clip
    // Each clip splits the drawing, so only what is long enough to scroll has one.
    const { list_shop, list_warehouse, msg_panel } = this
    for (const [part, scroller] of [
      [list_shop, list_shop.scroller],
      [list_warehouse, list_warehouse.scroller],
      [msg_panel, msg_panel.scrollY],
    ] as const) {
      const Fit = () => (part.clip = scroller.max > 0)
      scroller.on('range', this, Fit)
      Fit()
    }
  }

  override InitEvent(): void {
    const { ctrl } = this
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.Tap(this.btn_add_warehouse, () => ctrl.OpenTradeExtendedWarehouseView())
    this.Tap(this.btn_rank, () => {
      ctrl.OnGetUserRankReq()
      ctrl.OpenTradeRankView()
    })
  }

  override OnDisplay(): void {
    this.UpdateView()
    this.UpdateCountDown()
    clock.loop(TICK, this, this.UpdateCountDown)
    clock.once(FIRST_OPENING, this, this.GetReady)
  }

  /** A new round's prices and news stay hidden until the doors open on it. */
  UpdateView(): void {
    const { data } = this
    const { trade_coin, use_storage_space, storage_space, storage_goods_list } = data.account
    const { round_num } = TradeTable()
    const is_shown = this.doors === 'open' && this.shown_round === data.round.round_count
    if (is_shown) this.list_shop.items = data.round.goods_list
    this.list_warehouse.items = storage_goods_list
    this.lbl_empty.visible = !storage_goods_list.length
    this.img_msg.visible = is_shown && this.UpdataMsg()
    WriteWithin(this.lbl_trade_coin, trade_coin)
    WriteWithin(this.lbl_warehouse_num, `${use_storage_space}/${storage_space}`)
    const round = Math.max(1, Math.min(data.GetRoundCount(), round_num))
    WriteWithin(this.lbl_round, data.Say(TradeWord.Round, round, round_num))
  }

  /** Goes by the server's clock, so that a hidden page or a late round never leaves the doors behind. */
  private UpdateCountDown(): void {
    const { round, team } = this.data
    const now = TimeUtil.ServerTime()
    const leave_time = round.next_round_time - now - CLOSING_LEAD
    WriteWithin(this.lbl_leave_time, Minutes(leave_time))
    WriteWithin(this.lbl_end_time, GameTime(team.join_end_time - now))
    this.img_pro.value = Math.max(0, Math.min(1, leave_time / TradeTable().round_time_out))

    if (this.doors === 'open' && (leave_time <= 0 || round.round_count !== this.shown_round)) this.PlayCloseDoor()
    else if (this.doors === 'shut' && !this.trader.is_playing) this.CallTraderBack()
    else if (this.doors === 'ready' && leave_time > 0) this.PlayOpenDoor()
    this.box_leave.visible = this.doors === 'open'
  }

  private PlayCloseDoor(): void {
    this.doors = 'closing'
    this.img_msg.visible = false
    this.ctrl.CloseTradeItemView()
    this.trader.Play('out')
    this.ShowDoors(true)
    this.MoveDoors(DOOR_CLOSE_POS_X, () => {
      this.doors = 'shut'
    })
  }

  private CallTraderBack(): void {
    this.doors = 'waiting'
    this.trader.Play('come')
    clock.once(TradeTable().door_open_wait_time, this, this.GetReady)
  }

  private GetReady(): void {
    this.doors = 'ready'
    this.UpdateCountDown()
  }

  private PlayOpenDoor(): void {
    this.doors = 'open'
    this.shown_round = this.data.round.round_count
    this.UpdateView()
    this.MoveDoors(DOOR_OPEN_POS_X, () => {
      this.trader.Play('stat', true)
      this.ShowDoors(false)
    })
  }

  /** Doors that have slid into the wall need neither drawing nor clipping. */
  private ShowDoors(is_shown: boolean): void {
    this.img_door1.visible = this.img_door2.visible = is_shown
    this.box_vault.clip = is_shown && this.opening
  }

  private MoveDoors([left, right]: readonly [number, number], done: () => void): void {
    const { door_speed, door_move_px } = TradeTable()
    const ms = (Math.abs(left - this.img_door1.x) / door_move_px) * door_speed
    tween(this.img_door2, { x: right }, ms, { ease: 'sineInOut' })
    tween(this.img_door1, { x: left }, ms, { ease: 'sineInOut', done })
  }

  /** Tells whether there is anything to read. */
  private UpdataMsg(): boolean {
    const { data } = this
    const [gossip, news] = [data.GetGossip(), data.GetNews().join('\n')]
    const blocks = [
      [this.lbl_gossip_title, gossip && data.GetWords(TradeWord.Gossip)],
      [this.lbl_gossip, gossip],
      [this.lbl_news_title, news && data.GetWords(TradeWord.News)],
      [this.lbl_news, news],
    ] as const
    for (const [label, text] of blocks) assign(label, { text, visible: !!text })
    return blocks.some(([, text]) => text)
  }

  private UpdateGoodsCell(cell: GoodsCell): void {
    this.ShowGoods(cell, true, cell.item.price)
  }

  private UpdateWarehouseCell(cell: WarehouseCell): void {
    const line = cell.item
    this.ShowGoods(cell, false, GetAveragePrice(line))
    WriteWithin(cell.lbl_buy_price, this.data.GetWords(TradeWord.Paid))
    WriteWithin(cell.lbl_num, `x${line.num}`)
  }

  private ShowGoods(cell: GoodsCell | WarehouseCell, is_buy: boolean, price: number): void {
    const { item_id } = cell.item
    SetIcon(cell.img_item, GetGoodsIcon(item_id))
    WriteWithin(cell.lbl_name, GetGoodsName(item_id))
    WriteWithin(cell.lbl_price, price)
    this.Tap(cell.img_bg, () => {
      if (this.doors === 'open' || !is_buy) this.ctrl.OpenTradeItemView(is_buy, item_id)
    })
  }
}
