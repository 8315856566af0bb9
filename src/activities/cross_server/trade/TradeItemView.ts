import type { TradeItemViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { TradeWord } from '../../../declarations/features/trade'
import { PublicClass } from '../../../declarations/PublicClass'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteRich } from '../../../ui/layout/FitText'
import { BindKeyBoard, UnBindKeyBoard } from '../../../ui/layout/KeyBoard'
import { SetButtonTextIcon, SetIcon } from '../../../ui/resources/Icon'
import { Toast } from '../../../ui/Toast'
import { ShowReady } from '../../../ui/widgets/ShowReady'
import { GetGoodsDesc, GetGoodsIcon, ShowPrice } from './screen_parts'
import type { TradeCtrl } from './TradeCtrl'
import { type TradeData, TradeTable } from './TradeData'

export interface TradeItemView extends TradeItemViewScene {}
/** Buys goods of the round or sells goods of the warehouse, in a count of the player's choice. */
export class TradeItemView extends H5BaseView {
  private is_buy = false
  private item_id = 0
  private cur_num = 1

  constructor(
    private readonly ctrl: TradeCtrl,
    private readonly data: TradeData,
  ) {
    super('TradeItemView')
  }

  SetSubData([is_buy, item_id]: [boolean, number]): void {
    this.is_buy = is_buy
    this.item_id = item_id
  }

  override InitUI(): void {
    const { data, item_id } = this
    const is_unwanted = !this.is_buy && !data.GetTradeRoundGoods(item_id)
    PublicClass.GridPoolManager.GetInstance().ShowItem(this, this.item_wid, ItemCommonInfo.CreateItemInfo(item_id, 0))
    SetButtonTextIcon(this.btn_buy, this.is_buy ? Caption.Buy : Caption.SellGoods)
    SetIcon(this.sp_money, GetGoodsIcon(TradeTable().trade_coin_id))
    const about = data.Say(is_unwanted ? TradeWord.NotWanted : TradeWord.GoodsAbout, GetGoodsDesc(item_id))
    WriteRich(this.lb_desc, `<span style='c108#24'>${about}</span>`)
    this.lbl_cur_num.prompt = String(this.cur_num)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_add, () => this.Raise(this.cur_num + 1))
    this.Tap(this.btn_max, () => this.Raise(this.GetCap()))
    this.Tap(this.btn_sub, () => this.SetNum(Math.max(1, this.cur_num - 1)))
    this.Tap(this.btn_buy, this.OnClickConfirm)
    this.lbl_cur_num.on('input', this, this.OnInput)
    this.lbl_cur_num.on('blur', this, () => this.SetNum(this.cur_num))
    BindKeyBoard(this, this.lbl_cur_num)
  }

  override RemoveFromStage(): void {
    UnBindKeyBoard(this, this.lbl_cur_num)
  }

  UpdateView(): void {
    const { data, cur_num } = this
    const line = this.is_buy ? undefined : data.GetUserStorageGoods(this.item_id)
    const price = line
      ? data.GetSalePrice(line, cur_num)
      : (data.GetTradeRoundGoods(this.item_id)?.price ?? 0) * cur_num
    ShowPrice(this.lb_price, price, this.is_buy && price > data.account.trade_coin)
    ShowReady(this.btn_buy, cur_num > 0 && cur_num <= this.GetCap())
  }

  /** What the coins pay for, or what is in stock. */
  private GetMost(): number {
    const { data, item_id } = this
    if (!this.is_buy) return data.GetUserStorageGoods(item_id)?.num ?? 0
    const goods = data.GetTradeRoundGoods(item_id)
    return goods ? data.GetCoinCap(goods) : 0
  }

  private GetCap(): number {
    return this.is_buy ? Math.min(this.GetMost(), this.data.GetFreeSpace()) : this.GetMost()
  }

  private Raise(count: number): void {
    if (this.cur_num >= this.GetCap()) Toast(this.data.GetWords(TradeWord.AtMost))
    else this.SetNum(count)
  }

  private SetNum(count: number): void {
    this.cur_num = count
    this.lbl_cur_num.text = String(count)
    this.UpdateView()
  }

  /** The field keeps what was typed until it is left. */
  private OnInput(): void {
    const text = String(this.lbl_cur_num.text)
    const typed = Math.min(Number(text.replace(/\D/g, '')), this.GetMost())
    this.cur_num = text === '' || text === '0' ? 0 : Math.max(1, typed)
    this.lbl_cur_num.prompt = '0'
    this.UpdateView()
  }

  private OnClickConfirm(): void {
    const { ctrl, data, item_id, cur_num } = this
    if (this.is_buy && data.GetFreeSpace() <= 0) Toast(data.GetWords(TradeWord.WarehouseFull))
    else if (cur_num > this.GetMost()) Toast(data.GetWords(TradeWord.TooMany))
    else if (cur_num > 0) {
      if (this.is_buy) ctrl.OnBuyGoodsReq(item_id, cur_num)
      else ctrl.OnSellGoodsReq(item_id, cur_num)
      this.CloseView()
    }
  }
}
