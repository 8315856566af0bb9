import type { TradeExtendedWarehouseViewScene } from '../../../../generated/scenes'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { Caption } from '../../../declarations/captions'
import { TradeWord } from '../../../declarations/features/trade'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { SetButtonTextIcon, SetIcon } from '../../../ui/resources/Icon'
import { Toast } from '../../../ui/Toast'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import { ShowReady } from '../../../ui/widgets/ShowReady'
import { GetGoodsIcon, ShowPrice } from './screen_parts'
import type { TradeCtrl } from './TradeCtrl'
import { type TradeData, TradeTable } from './TradeData'

export interface TradeExtendedWarehouseView extends TradeExtendedWarehouseViewScene {}
/** Offers more room in the warehouse, dearer each time. */
export class TradeExtendedWarehouseView extends H5BaseView {
  constructor(
    private readonly ctrl: TradeCtrl,
    private readonly data: TradeData,
  ) {
    super('TradeExtendedWarehouseView')
  }

  override InitUI(): void {
    const { data } = this
    const { storage_item_id, trade_coin_id } = TradeTable()
    const price = data.GetExtensionPrice()
    const is_largest = price === undefined
    const is_short = !is_largest && price > data.account.trade_coin
    ShowRewards(this, this.item_wid, [[storage_item_id, 1]])
    SetLabelString(this.lb_desc, data.GetWords(TradeWord.ExtendAbout))
    SetButtonTextIcon(this.btn_buy, Caption.Buy)
    this.btn_buy.gray = is_largest
    ShowReady(this.btn_buy, !is_short)
    if (is_largest) SetLabelString(this.lb_price, data.GetWords(TradeWord.AllExtended))
    else ShowPrice(this.lb_price, price, is_short)
    SetIcon(this.sp_money, GetGoodsIcon(trade_coin_id))
    this.sp_money.visible = !is_largest
  }

  override InitEvent(): void {
    this.Tap(this.btn_buy, this.OnClickBuy)
  }

  private OnClickBuy(): void {
    const { data } = this
    const price = data.GetExtensionPrice()
    if (price === undefined) Toast(data.GetWords(TradeWord.NoExtensionLeft))
    else if (price > data.account.trade_coin) Toast(data.GetWords(TradeWord.NoCoin))
    else {
      this.ctrl.OnBuyStorageReq()
      this.CloseView()
    }
  }
}
