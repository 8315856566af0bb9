/*
 * Shows one offer with its price and limit, and sends the purchase when the player confirms. The
 * caller must hand over the offer with `SetShowItemAndPrice` before `InitUI` runs, because drawing
 * and buying both read it. The currency decides the rest: the limit's period, the check of the
 * purse and the request that goes out. Bought count and limit stay as they were handed over, while
 * the owned money is read again on the tap.
 */
import type { TrialTowerShopBuyDialogScene } from '../../../generated/scenes'
import { UISoundType } from '../../core/SoundManager'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { ConfigDialogDepth } from '../../declarations/depths'
import { TowerWord, TrainReqType } from '../../declarations/features/tower'
import { PublicClass } from '../../declarations/PublicClass'
import { GetPriceItemId, ShopPriceType, ShopType } from '../../declarations/shop'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { GridTipObject } from '../../ui/GridTipObject'
import { WriteLines } from '../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { CheckCost, CheckSupply, GetOwnedNum } from '../../ui/widgets/CostLine'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { SetDialogTitle } from '../../ui/windows/DialogTitle'
import { Request } from './screen_parts'
import { GetTowerWord } from './tables'

export interface TowerPurchase {
  /**
   * The item's id, then how many pieces one purchase gives.
   */
  item: ItemPair
  /**
   * The cost of the whole purchase, not of a single piece.
   */
  price: number
  /** Gold buys challenge coins, trial coins buy the shop's goods. */
  price_type: ShopPriceType.SPT_GOLD_NOBIND | ShopPriceType.SPT_TRAIN_COIN
  /**
   * Counted over the same period as `limit`: the day when paying with gold, the week with trial
   * coins.
   */
  bought: number
  /** 0: none. */
  limit: number
}

export interface TrialTowerShopBuyDialog extends TrialTowerShopBuyDialogScene {}
/** Confirms one purchase. Limits are the server's to check. */
export class TrialTowerShopBuyDialog extends H5BaseDialog {
  private purchase!: TowerPurchase

  constructor() {
    super('TrialTowerShopBuyDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_multi_open = true
  }

  /**
   * Only stores the offer. A call after `InitUI` would change what `ClickBuy` buys but not what is
   * on screen.
   */
  SetShowItemAndPrice(purchase: TowerPurchase): void {
    this.purchase = purchase
  }

  override InitUI(): void {
    const { price, price_type, bought, limit } = this.purchase
    const item = ItemCommonInfo.CreateItemInfo(...this.purchase.item)
    const money_id = GetPriceItemId(price_type)
    const is_for_gold = price_type === ShopPriceType.SPT_GOLD_NOBIND
    PublicClass.GridPoolManager.GetInstance().ShowItem(this, this.item_wid, item)
    SetDialogTitle(this.lab_title, this.title_bg, item.GetItemConfig()?.name ?? '')
    WriteLines(this.lb_desc, item.GetItemConfig()?.desc ?? '')
    SetLabelString(this.lbl_limit, GetTowerWord(is_for_gold ? TowerWord.DayLimit : TowerWord.WeekLimit))
    SetLabelString(this.lbl_limit_num, `${bought}/${limit}`)
    // The numbers are written even without a limit, so the line has to be hidden or it would read
    // like 0/0.
    this.lbl_limit.visible = this.lbl_limit_num.visible = limit > 0
    SetButtonTextIcon(this.btn_buy, Caption.Buy)
    // With a limit of 5 the button turns grey at 5 bought; a limit of 0 never greys it.
    this.btn_buy.gray = limit > 0 && bought >= limit
    new GridTipObject(this.consume_box, money_id, GetOwnedNum(money_id), price)
    ShowReady(this.btn_buy, GetOwnedNum(money_id) >= price)
  }

  override InitEvent(): void {
    this.Tap(this.btn_buy, this.ClickBuy)
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
  }

  private ClickBuy(): void {
    const { item, price, price_type } = this.purchase
    const is_for_gold = price_type === ShopPriceType.SPT_GOLD_NOBIND
    // The check and its refusal text are picked as a pair, so a failed check always names the
    // currency that is lacking.
    const [Check, refusal] = is_for_gold ? [CheckCost, TowerWord.NoGold] : [CheckSupply, TowerWord.NoTrialCoins]
    // Leaves the dialog open, with nothing sent.
    if (!Check(GetPriceItemId(price_type), price, GetTowerWord(refusal))) return
    // The gold request carries no item or price, so those serve only the display and the check.
    // The shop request names the item's id and a count of 1; the number of pieces in `item[1]` is
    // not sent.
    if (is_for_gold) Request(TrainReqType.TRT_BUY_COIN)
    else PublicClass.ShopCtrl.GetInstance().CSShopBuyReq(item[0], 1, ShopType.ST_TRAIN_SHOP)
    // Closes at once, without waiting for the server's answer.
    this.CloseView()
  }
}
