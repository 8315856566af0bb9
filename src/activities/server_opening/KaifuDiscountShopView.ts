import type { KaifuDiscountShopViewScene } from '../../../generated/scenes'
import { Lan } from '../../core/text/Language'
import { BagEventName } from '../../declarations/events'
import { MoneyID } from '../../declarations/money'
import { OwnWord } from '../../declarations/own_words'
import { PublicClass } from '../../declarations/PublicClass'
import { type Cell, Handler } from '../../engine'
import { ShopWord } from '../../shop/ShopData'
import { WriteWithin } from '../../ui/layout/FitText'
import { Toast } from '../../ui/Toast'
import { CheckCost, GetOwnedNum, ShowCost } from '../../ui/widgets/CostLine'
import { GoodsCell } from '../../ui/widgets/GoodsCell'
import { type DiscountGoods, GiftWord, type KaifuActivityData } from './KaifuActivityData'
import { OpeningTab } from './OpeningTab'
import { ProtocalKaifuActivity } from './ProtocalKaifuActivity'

const FULL_PRICE = 100
const SHELL = `res/icon/item/${MoneyID.Gold}.png`

export interface KaifuDiscountShopView extends KaifuDiscountShopViewScene {}
/** Bargains for shells. Others come each day, or at once for a price. */
export class KaifuDiscountShopView extends OpeningTab {
  constructor(data: KaifuActivityData) {
    super('KaifuDiscountShopView', data)
  }

  override InitUI(): void {
    this.list_shop.cell = GoodsCell
    this.list_shop.render = new Handler(this, this.UpdateCell)
  }

  override InitEvent(): void {
    this.Tap(this.btn_refresh, this.OnRefresh)
    this.Listen(BagEventName.MONEY_CHANGE, () => this.list_shop.refresh())
  }

  UpdateView(): void {
    const { data } = this
    const [made, most] = [data.GetDailyRefreshCount(), data.GetDailyRefreshMaxCount()]
    this.list_shop.items = data.GetAllDiscountShopList()
    this.btn_refresh.gray = most > 0 && made >= most
    WriteWithin(this.lb_refreshes, most > 0 ? Lan(OwnWord.LeftToday, Math.max(0, most - made)) : '')
    ShowCost(this.box_refresh_price, MoneyID.Gold, data.GetRefreshConsumeByCount(made), this.btn_refresh)
  }

  private UpdateCell(cell: GoodsCell & Cell<DiscountGoods>): void {
    const { data } = this
    const { slot, config } = cell.item
    const [item_id, item_num, price, discount, , limit, label] = config
    const bought = Math.min(data.GetShopBuyCountByIndex(slot), limit)
    const is_sold_out = limit > 0 && bought >= limit
    const is_marked = label !== 0 && discount < FULL_PRICE
    cell.Show(this, {
      item_id,
      item_num,
      price: is_sold_out ? data.GetGiftWord(GiftWord.SoldOut) : price,
      price_icon: is_sold_out ? '' : SHELL,
      is_short: !is_sold_out && GetOwnedNum(MoneyID.Gold) < price,
      is_sold_out,
      note: limit > 0 ? Lan(data.GetGiftWord(GiftWord.Limit), bought, limit) : '',
      badge: is_marked ? Lan(data.GetGiftWord(GiftWord.Discount), discount / 10, FULL_PRICE - discount) : '',
      badge_skin: `kaifu_activity/label${label === 1 ? 1 : 2}.png`,
      buy: () => {
        const buy = () => ProtocalKaifuActivity.GetInstance().CSKaifuShopBuy(slot)
        if (!is_sold_out) this.Pay(price, buy)
      },
    })
  }

  private OnRefresh(): void {
    const { data } = this
    const price = data.GetRefreshConsumeByCount(data.GetDailyRefreshCount())
    const refresh = () => ProtocalKaifuActivity.GetInstance().CSKaifuShopRefresh()
    if (this.btn_refresh.gray) Toast(data.GetGiftWord(GiftWord.Refreshes) + data.GetGiftWord(GiftWord.SoldOut))
    else this.Pay(price, refresh)
  }

  private Pay(price: number, request: () => void): void {
    const refusal = PublicClass.ShopCtrl.GetInstance().GetData().GetShopBaseWord(ShopWord.NoGold)
    if (CheckCost(MoneyID.Gold, price, refusal)) this.SendOnce(request)
  }
}
