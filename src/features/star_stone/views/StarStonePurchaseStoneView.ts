/*
 * Sells star stones from a list of offers and shows the player's own stones in a Warehouse
 * underneath. UpdateView hands the current offers to the list, which draws each cell through
 * UpdatePurchaseItem; that method also decides whether the cell's button plays an ad or buys for a
 * price. Priced taps end in Buy, which checks the funds and then sends the request through the
 * controller, either by way of the buy view or at once.
 */
import type {
  StarStonePurchaseStoneViewStarstonepurchaseListCell as OfferCell,
  StarStonePurchaseStoneViewScene,
} from '../../../../generated/scenes'
import { ADFromType } from '../../../declarations/ads'
import { StarWord } from '../../../declarations/features/star_stones'
import { Handler, type UiNode } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { UICreater } from '../../../ui/base/UICreater'
import { ShowQualityName } from '../../../ui/QualityName'
import { SetIcon } from '../../../ui/resources/Icon'
import { ShowDot } from '../../../ui/ShowDot'
import { ShowAdButton, StopAdButton } from '../../../ui/widgets/AdButton'
import { GetOwnedNum, ShowStock } from '../../../ui/widgets/CostLine'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { CommonInfoDialog } from '../../../ui/widgets/items/CommonInfoDialog'
import type { StarStoneCtrl } from '../StarStoneCtrl'
import type { StarStoneData } from '../StarStoneData'
import type { StarStoneBuyConfig } from '../StarStoneTables'
import { ShowPrice } from '../widgets/PriceTag'
import { CanPay, QualityFrame, ShowStoneCell } from '../widgets/screen_parts'
import { Warehouse } from '../widgets/Warehouse'

/** The item whose sources aren't shown when it runs short. */
const METEORITE = 2026

export interface StarStonePurchaseStoneView extends StarStonePurchaseStoneViewScene {}

/** The offers of stones, above the stones that the player has. */
export class StarStonePurchaseStoneView extends H5BaseView {
  private warehouse!: Warehouse

  constructor(
    private readonly ctrl: StarStoneCtrl,
    private readonly data: StarStoneData,
  ) {
    super('StarStonePurchaseStoneView')
  }

  /** For the guide: an offer that the player can pay without shells. */
  get next_btn(): UiNode | undefined {
    // The position found in the data serves as the cell's position, which holds because UpdateView
    // gives the list these same offers in the same order. With no fitting offer the index is -1,
    // and the optional chain lets a missing cell come out as undefined.
    const index = this.data
      .GetStarStoneBuyInfoList()
      .findIndex(
        ({ is_ad_free, consume_item_id: id, consume_item_num: num }) =>
          !is_ad_free && id !== this.data.GetBasicConfig('gem_id') && GetOwnedNum(id) >= num,
      )
    return this.starstonepurchase_list.cellAt(index)?.child('btn_buy')
  }

  override InitUI(): void {
    const holders = [this.item_consume1, this.item_consume2, this.item_consume3]
    // There are three holders, so GetBuyItems must give at most three entries; a fourth would
    // reach ShowStock without a holder.
    for (const [i, [item_id]] of this.data.GetBuyItems().entries()) ShowStock(holders[i]!, item_id)
    this.warehouse = new Warehouse(this, this.data, ShowStoneCell)
    this.starstonepurchase_list.render = new Handler(this, this.UpdatePurchaseItem)
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    this.starstonepurchase_list.items = this.data.GetStarStoneBuyInfoList()
    this.warehouse.Update()
  }

  /**
   * Runs again for a cell whenever the list redraws it, perhaps with another kind of offer. So
   * both kinds set the skin and the visibility of the button's parts, and each undoes what the
   * other left on the button.
   */
  private UpdatePurchaseItem(cell: OfferCell<StarStoneBuyConfig>): void {
    const offer = cell.item
    const { name, desc, quality, is_ad_free } = offer
    const [icon, button] = [cell.child('item_icon'), cell.child('btn_buy')]
    ShowQualityName(cell.child('lab_item_name'), quality, 22, name)
    SetIcon(icon, offer.icon_path)
    SetIcon(cell.child('img_quality'), QualityFrame(quality))
    button.skin = `rsl_img/btn1-${is_ad_free ? 1 : 4}_s.png`
    button.child('free').visible = is_ad_free
    button.child('box_item').visible = !is_ad_free
    this.Tap(icon, () => UICreater.CreateLocalView(CommonInfoDialog, icon, name, desc).OpenDialog())
    if (is_ad_free) {
      // Dropping this view's own tap handler first keeps a purchase wired for an earlier priced
      // offer from firing along with the ad.
      ShowAdButton(button.off('tap', this), cell.child('lab_note'), ADFromType.ADFT_StarStoneFree)
      return
    }
    // The reverse case: the cell may have shown the ad offer before, so its ad state is ended
    // before the price and the purchase tap are put on.
    StopAdButton(button)
    WriteInRow(cell, 'lab_note', offer.note ?? '')
    ShowPrice(button, offer.consume_item_id, offer.consume_item_num, button.child('box_item'))
    ShowDot(button, offer.may_remind && this.ctrl.HasPlenty(offer.consume_item_id))
    this.Tap(button, () => this.Buy(offer))
  }

  private Buy(offer: StarStoneBuyConfig): void {
    const { consume_item_id, consume_item_num, star_stone_buy_id } = offer
    // The last argument is false only for METEORITE, which turns off the display of sources for
    // that item.
    if (!CanPay(StarWord.CannotPay, consume_item_id, consume_item_num, consume_item_id !== METEORITE)) return
    const buy = () => this.ctrl.OnStarStoneBuyReq(star_stone_buy_id)
    // Spending gems goes through OpenBuyView, which receives the request as a callback. Other
    // currencies skip that view and send straight away under SendOnce.
    if (consume_item_id === this.data.GetBasicConfig('gem_id')) this.ctrl.OpenBuyView(offer, buy)
    else this.SendOnce(buy)
  }
}
