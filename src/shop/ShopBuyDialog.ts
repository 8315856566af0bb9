import type { ShopBuyDialog2Scene, ShopBuyDialogScene } from '../../generated/scenes'
import { SetLabelString } from '../core/text/LabelStyle'
import { Caption } from '../declarations/captions'
import { PublicClass } from '../declarations/PublicClass'
import { inks } from '../declarations/presentation'
import { GetGoodsPrice, GetPriceIcon, GetPriceItemId, MAX_BOUGHT_ITEMS, type PricedGoods } from '../declarations/shop'
import { assign } from '../engine'
import { ItemCommonInfo } from '../role/ItemCommonInfo'
import { H5BaseView } from '../ui/base/H5BaseView'
import { WriteLines } from '../ui/layout/FitText'
import { SetButtonTextIcon, SetIcon } from '../ui/resources/Icon'
import { GetOwnedNum } from '../ui/widgets/CostLine'
import { ShowReady } from '../ui/widgets/ShowReady'

export const MAX_BUY_COUNT = 9999
const LARGE_STEP = 10

interface BuyRequest {
  shop_item_info: PricedGoods
  /** Gets the count first where the dialog has one, then `args`. */
  buy_func(first: unknown, second?: unknown): void
  args: unknown
}

export interface ShopBuyDialog extends ShopBuyDialogScene {}

/** Shows goods with their price and asks whether to buy. Money, limits and level are the shop's to check. */
export class ShopBuyDialog extends H5BaseView {
  protected request!: BuyRequest

  constructor(scene_name = 'ShopBuyDialog') {
    super(scene_name)
  }

  get shop_item_info(): PricedGoods {
    return this.request.shop_item_info
  }

  SetSubData(request: BuyRequest): void {
    this.request = request
  }

  SetMoneyImage(res: string): void {
    SetIcon(this.sp_money, res)
  }

  OnClickBuy(): void {
    this.Buy()
    this.CloseView()
  }

  override InitUI(): void {
    const { item_id, item_num, price_type } = this.shop_item_info
    const item = ItemCommonInfo.CreateItemInfo(item_id, item_num)
    PublicClass.GridPoolManager.GetInstance().ShowItem(this, this.item_wid, item)?.SetDefaultClickEvent()
    SetButtonTextIcon(this.btn_buy, Caption.Buy)
    WriteLines(this.lb_desc, item.GetItemConfig()?.desc ?? '')
    this.SetMoneyImage(GetPriceIcon(price_type))
    this.ShowPrice(1)
  }

  override InitEvent(): void {
    this.Tap(this.btn_buy, this.OnClickBuy)
  }

  protected Buy(): void {
    this.request.buy_func(this.request.args)
  }

  protected ShowPrice(count: number): void {
    const price = GetGoodsPrice(this.shop_item_info, count)
    const is_enough = GetOwnedNum(GetPriceItemId(this.shop_item_info.price_type)) >= price
    SetLabelString(assign(this.lb_price, { color: is_enough ? inks.first : inks.bad }), price)
    ShowReady(this.btn_buy, is_enough)
  }
}

export interface ShopBuyDialog2 extends ShopBuyDialog2Scene {}

/** The same with a count and its total. */
export class ShopBuyDialog2 extends ShopBuyDialog {
  private buy_count = 1

  constructor(scene_name = 'ShopBuyDialog2') {
    super(scene_name)
  }

  /** Never more than a request can carry: it would arrive as another amount than the total shows. */
  SetNum(count: number): void {
    const most = Math.min(MAX_BUY_COUNT, Math.floor(MAX_BOUGHT_ITEMS / this.shop_item_info.item_num))
    this.buy_count = Math.max(1, Math.min(count, most))
    this.lb_in_put.text = String(this.buy_count)
    this.ShowPrice(this.buy_count)
  }

  override InitUI(): void {
    super.InitUI()
    this.SetNum(1)
  }

  override InitEvent(): void {
    super.InitEvent()
    const steps = [
      [this.btn_min, -LARGE_STEP],
      [this.btn_sub, -1],
      [this.btn_add, 1],
      [this.btn_max, LARGE_STEP],
    ] as const
    for (const [button, step] of steps) this.Tap(button, () => this.SetNum(this.buy_count + step))
    this.lb_in_put.on('blur', this, this.OnBlur)
  }

  protected override Buy(): void {
    this.request.buy_func(this.buy_count, this.request.args)
  }

  private OnBlur(): void {
    const digits = String(this.lb_in_put.text).replace(/\D/g, '')
    this.SetNum(digits ? Number(digits) : this.buy_count)
  }
}
