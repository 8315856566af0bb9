/*
 * Shows the current goods of the coin shop with their purchase limits, and offers new ones for a
 * price that depends on the manual refreshes so far. UpdateView takes countdown, refresh price and
 * goods from the shared data. A purchase passes through a dialog that can stay open for long, so
 * the goods are looked up again on confirmation and checked in their present state before the
 * request goes out.
 */
import type { PetCoinShopViewScene } from '../../../../../generated/scenes'
import { Caption } from '../../../../declarations/captions'
import { HUNTING_OPT_TYPE as Op } from '../../../../declarations/features/hunting'
import { GetRefreshPrice, LodgeWord } from '../../../../declarations/features/lodge'
import { PublicClass } from '../../../../declarations/PublicClass'
import { GetPriceIcon } from '../../../../declarations/shop'
import { type Cell, Handler } from '../../../../engine'
import { ShopWord } from '../../../../shop/ShopData'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../../../ui/resources/Icon'
import { Toast } from '../../../../ui/Toast'
import { CheckCost, ShowCost } from '../../../../ui/widgets/CostLine'
import { ShowCountdown } from '../../../../ui/widgets/Countdown'
import { GoodsCell } from '../../../../ui/widgets/GoodsCell'
import { Request } from '../../ProtocalHunting'
import { data } from '../../screen_parts'
import { GetBasicConfig } from '../../tables'
import type { CoinShopGoods } from '../LodgeData'
import { CLOCK_FORMAT, Say } from '../parts'

const shop = () => PublicClass.ShopCtrl.GetInstance()
/**
 * The price shown on the button and the price checked at the tap both come from here, so they
 * follow the same refresh count.
 */
const GetRefreshCost = () =>
  GetRefreshPrice(GetBasicConfig('hunting_coin_shop').refresh_consume, data().coin_shop.manual_refresh_count)

export interface PetCoinShopView extends PetCoinShopViewScene {}

/** The day's goods for hunting coins. */
export class PetCoinShopView extends H5BaseView {
  constructor() {
    super('PetCoinShopView')
  }

  override InitUI(): void {
    this.list_goods.cell = GoodsCell
    this.list_goods.render = new Handler(this, this.ShowGoods)
    SetButtonTextIcon(this.btn_refresh, Caption.Refresh, 0, -4)
    this.Tap(this.btn_refresh, () => {
      // When the cost can't be paid, no request is sent and the goods stay.
      if (CheckCost(...GetRefreshCost(), Say(LodgeWord.NoRefreshMoney)))
        this.SendOnce(() => Request(Op.OT_COIN_SHOP_REFRESH))
    })
    this.UpdateView()
  }

  UpdateView(): void {
    const words = `${Say(LodgeWord.NewGoodsIn)} {p0}`
    ShowCountdown(this.lbl_time, data().coin_shop.next_auto_refresh_time, { format: CLOCK_FORMAT, words })
    ShowCost(this.grid_box, ...GetRefreshCost(), this.btn_refresh)
    this.list_goods.items = data().GetCoinShopGoods()
  }

  private ShowGoods(cell: GoodsCell & Cell<CoinShopGoods>): void {
    const goods = cell.item
    // The goods' own fields are spread first, so the ones below win over any of the same name.
    // With a limit of 5, four purchases read 4/5 and can go on; the fifth makes the cell sold out.
    cell.Show(this, {
      ...goods,
      price_icon: GetPriceIcon(goods.price_type),
      note: `${Say(LodgeWord.Bought)}${goods.had_buy_count}/${goods.limit_buy_count}`,
      is_sold_out: goods.had_buy_count >= goods.limit_buy_count,
      buy: () => {
        // Taps do nothing while is_waiting is set. The goods handed to Buy are those of the
        // drawing, which is why Buy looks for them again.
        if (!this.is_waiting) shop().OpenBuyView(goods, () => Buy(goods))
      },
    })
  }
}

/**
 * Slot and item must both match: if slot 2 held one item and now holds another, nothing is found
 * and the player is told that it is sold out. After that comes the price, where 0 ends the
 * purchase silently, and then the limit. A player who is short of coins therefore hears of that
 * before a reached limit.
 */
function Buy({ goods_buy_index, item_id }: CoinShopGoods): void {
  // The goods may have changed at midnight while the dialog was open.
  const goods = data()
    .GetCoinShopGoods()
    .find(one => one.goods_buy_index === goods_buy_index && one.item_id === item_id)
  const refusal = shop().GetData().GetShopBaseWord(ShopWord.NoGold)
  if (!goods) Toast(Say(LodgeWord.SoldOut))
  else if (!goods.price || !CheckCost(GetBasicConfig('coin_item_id'), goods.price, refusal)) return
  else if (goods.had_buy_count >= goods.limit_buy_count) Toast(Say(LodgeWord.SoldOut))
  else Request(Op.OT_COIN_SHOP_BUY, goods_buy_index)
}
