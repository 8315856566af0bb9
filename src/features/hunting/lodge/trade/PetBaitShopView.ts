/*
 * Lists the bait on sale and takes a purchase from the cell through a dialog to the shop request.
 * Each cell is drawn with its price icon, a shortage mark and a callback that opens the dialog.
 * The dialog is given a buy function that checks the total price for the chosen count before
 * anything is sent. A change of money redraws the cells.
 */
import type { PetBaitShopViewScene, PetBuyDialogScene } from '../../../../../generated/scenes'
import { BagEventName } from '../../../../declarations/events'
import { HuntWord } from '../../../../declarations/features/hunting'
import { PublicClass } from '../../../../declarations/PublicClass'
import { GetGoodsPrice, GetPriceIcon, GetPriceItemId, type ShopGoods, ShopType } from '../../../../declarations/shop'
import { type Cell, Handler } from '../../../../engine'
import { ItemCommonInfo } from '../../../../role/ItemCommonInfo'
import { ShopBuyDialog2 } from '../../../../shop/ShopBuyDialog'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { WriteLines } from '../../../../ui/layout/FitText'
import { GetOwnedNum } from '../../../../ui/widgets/CostLine'
import { GoodsCell } from '../../../../ui/widgets/GoodsCell'
import { OpenFramed } from '../../../../ui/windows/CommonBGDialog'
import { GetFoodWords, GetWords } from '../../tables'

const shop = () => PublicClass.ShopCtrl.GetInstance()

export interface PetBaitShopView extends PetBaitShopViewScene {}

/** Bait for shells. */
export class PetBaitShopView extends H5BaseView {
  constructor() {
    super('PetBaitShopView')
  }

  override InitUI(): void {
    this.list_goods.cell = GoodsCell
    this.list_goods.render = new Handler(this, this.ShowGoods)
    this.list_goods.items = shop().GetData().GetShopItemList(ShopType.ST_BAIT_SHOP)
    // The goods stay the same; refreshing them works out is_short again from the new balance.
    this.Listen(BagEventName.MONEY_CHANGE, () => this.list_goods.refresh())
  }

  private ShowGoods(cell: GoodsCell & Cell<ShopGoods>): void {
    const goods = cell.item
    const buy = () => OpenBaitDialog(goods)
    // Judged for a single piece: at a price of 30, owning 29 is short and owning 30 is not. Larger
    // counts are judged in OpenBaitDialog.
    const is_short = GetOwnedNum(GetPriceItemId(goods.price_type)) < goods.price
    // The cell gets the same callback for its own use and for a click on what Show returns. If
    // Show returns nothing, there is nothing to bind.
    cell.Show(this, { ...goods, price_icon: GetPriceIcon(goods.price_type), is_short, buy })?.bindClickEvent(buy)
  }
}

export function OpenBaitDialog(goods: ShopGoods): void {
  const buy_func = (count = 1) => {
    // A price of 0 ends the purchase without a request. Otherwise the price for the whole count
    // must be payable, not just that of one piece.
    if (!goods.price || !shop().CanPay(GetPriceItemId(goods.price_type), GetGoodsPrice(goods, count))) return
    shop().CSShopBuyReq(goods.item_id, count, ShopType.ST_BAIT_SHOP)
  }
  OpenFramed('PetBuyBGDialog', { shop_item_info: goods, buy_func }, ItemCommonInfo.GetItemNameById(goods.item_id))
}

export interface PetBuyDialog extends PetBuyDialogScene {}

/** The dialog with a count, and with what the bait draws. */
export class PetBuyDialog extends ShopBuyDialog2 {
  constructor() {
    super('PetBuyDialog')
  }

  override InitUI(): void {
    super.InitUI()
    // Bait that has no words in the table gets the plain-bait text instead.
    WriteLines(this.lab_attr, GetFoodWords(this.shop_item_info.item_id) ?? GetWords(HuntWord.PlainBait))
  }
}
