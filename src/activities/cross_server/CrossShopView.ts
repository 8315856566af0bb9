/*
 * Lists the goods of one shop type and guards each purchase before it is requested. InitUI
 * prepares the list and asks the server for the limits; the goods are filled in by the first
 * UpdateView, and later calls redraw the cells. A cell's button opens the buying dialog, whose
 * confirmation leads through Buy and GetRefusal to either a toast or the request. Limits and money
 * are read afresh at each drawing and again at the purchase, since both may change while the
 * dialog is open.
 */
import type { TradeShopViewScene } from '../../../generated/scenes'
import { Lan } from '../../core/text/Language'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { BagEventName } from '../../declarations/events'
import { PublicClass } from '../../declarations/PublicClass'
import {
  GetGoodsPrice,
  GetNeededLevel,
  GetPriceIcon,
  type ShopGoods,
  ShopPriceType,
  ShopType,
} from '../../declarations/shop'
import { type Cell, Handler } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import type { ShopBGView } from '../../shop/ShopBGView'
import { ShopWord } from '../../shop/ShopData'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { Toast } from '../../ui/Toast'
import { LimitedGoodsCell } from '../../ui/widgets/GoodsCell'

/** The first of four words: some left today, none today, some this week, none this week. */
const LIMIT_WORDS = { chinese: 15, english: 25 }

const shop = () => PublicClass.ShopCtrl.GetInstance()
/**
 * Having exactly the price is enough.
 */
const IsShort = (goods: ShopGoods, count: number) =>
  shop().GetMoneyItemNumByPriceType(goods.price_type) < GetGoodsPrice(goods, count)

export interface CrossShopView extends TradeShopViewScene {}
/** What a cross-server game sells for its own money. Its goods show once the server has told their limits. */
export class CrossShopView extends H5BaseView {
  /** Dialog type 1 confirms a single purchase, type 2 asks for a count. */
  constructor(
    private readonly shop_type: ShopType,
    private readonly dialog_type: 1 | 2,
  ) {
    super('TradeShopView')
    this.is_multi_open = true
  }

  override InitUI(): void {
    this.list_wid.cell = LimitedGoodsCell
    this.list_wid.render = new Handler(this, this.UpdateCell)
    // A change of money can alter which prices count as too high, so the cells are drawn again.
    this.Listen(BagEventName.MONEY_CHANGE, () => this.list_wid.refresh())
    shop().ReqShopLimitItemInfo(this.shop_type)
  }

  UpdateView(): void {
    const stall = this.parent_view as ShopBGView | null
    stall?.UpdateMoney()
    // Once filled, the list keeps its items and only redraws them; an empty one is filled again at
    // the next call.
    if (this.list_wid.items.length) this.list_wid.refresh()
    else this.list_wid.items = this.GetGoods()
  }

  /** The trade shop takes its medals alone, whatever its goods name. */
  private GetGoods(): ShopGoods[] {
    const goods = shop().GetData().GetShopItemList(this.shop_type)
    if (this.shop_type !== ShopType.ST_TRADE_SHOP) return goods
    // Copies are changed, so the shop's own data keeps the price type it came with. The icon and
    // the money check both follow the replaced type.
    return goods.map(one => ({ ...one, price_type: ShopPriceType.SPT_TRADE_MEDAL }))
  }

  private UpdateCell(cell: LimitedGoodsCell & Cell<ShopGoods>): void {
    const goods = cell.item
    const limit = shop().GetData().GetShownLimit(this.shop_type, goods)
    // Goods without a limit never count as sold out.
    const is_sold_out = !!limit && limit.left <= 0
    cell.Show(this, {
      item_id: goods.item_id,
      item_num: goods.item_num,
      price: GetGoodsPrice(goods),
      price_icon: GetPriceIcon(goods.price_type),
      is_short: !is_sold_out && IsShort(goods, 1),
      is_sold_out,
      buy: () => this.AskToBuy(goods),
    })
    cell.rlb_limit.visible = !!limit
    if (!limit) return
    const first = GameUtil.IsENPlatform() ? LIMIT_WORDS.english : LIMIT_WORDS.chinese
    // Weekly limits lie two words further on and used-up ones one more: on the English platform,
    // none left this week is 25 + 2 + 1 = 28.
    const word = first + 2 * Number(limit.is_weekly) + Number(is_sold_out)
    SetRichLabelStringEx(cell.rlb_limit, Lan(shop().GetData().GetShopBaseWord(word), limit.left, limit.most))
  }

  private AskToBuy(goods: ShopGoods): void {
    // This dialog's answer is not used for the count, which is fixed at 1; the other dialog passes
    // on the number chosen.
    if (this.dialog_type === 1) shop().OpenBuyView(goods, () => this.Buy(goods, 1))
    else shop().OpenBuyView(goods, count => this.Buy(goods, count), undefined, 2)
  }

  private Buy(goods: ShopGoods, count: number): void {
    // Goods with no price or a price of 0 are dropped without a message.
    if (!goods.price) return
    const refusal = this.GetRefusal(goods, count)
    if (refusal) Toast(Lan(shop().GetData().GetShopBaseWord(refusal), GetNeededLevel(goods)))
    else shop().CSShopBuyReq(goods.item_id, count, this.shop_type)
  }

  /**
   * The first reason that applies wins: level, then money, then limit. Undefined means that the
   * purchase may be requested.
   */
  private GetRefusal(goods: ShopGoods, count: number): ShopWord | undefined {
    if (PublicClass.MainRoleInfo.GetInstance().GetLevel() < GetNeededLevel(goods)) return ShopWord.NeedLevel
    if (IsShort(goods, count)) return ShopWord.NoMoney
    const limit = shop().GetData().GetShownLimit(this.shop_type, goods)
    if (!limit || limit.left >= count) return undefined
    // With 3 left and 5 wanted the answer is OverLimit. With none left it is SoldOut in the
    // counting dialog, but OverLimit in the single one.
    return limit.left <= 0 && this.dialog_type === 2 ? ShopWord.SoldOut : ShopWord.OverLimit
  }
}
