/*
 * Shows the shop for star stones: the player's purses, the list of offers and the warehouse of
 * stones below. `UpdateView` refreshes all three from StarStoneData, and each offer's cell is then
 * filled by `UpdatePurchaseItem`. A tap on an offer either leads to a video or sends a purchase
 * through the controller. Purchases share one OneRequest, which has to be told when an answer or a
 * refusal has come.
 */
import type { StarStonePurchaseStoneViewScene } from '../../../generated/scenes'
import { ADFromType } from '../../declarations/ads'
import { BaseEventType } from '../../declarations/events'
import { PublicClass } from '../../declarations/PublicClass'
import { StarWord } from '../../declarations/star_stones'
import { type Button, clock, Handler, type Label, type Picture, type UiNode } from '../../engine'
import { GridTipObject } from '../../ui/GridTipObject'
import { H5BaseView } from '../../ui/H5BaseView'
import { SetIcon } from '../../ui/Icon'
import { OneRequest } from '../../ui/OneRequest'
import { ShowDot } from '../../ui/ShowDot'
import { Toast } from '../../ui/Toast'
import { UICreater } from '../../ui/UICreater'
import { GetOwnedNum } from '../../ui/widgets/CostLine'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { CommonInfoDialog } from '../../ui/widgets/items/CommonInfoDialog'
import { ShowPrice } from './PriceTag'
import type { StarStoneCtrl } from './StarStoneCtrl'
import type { StarStoneData } from './StarStoneData'
import type { StarStoneBuyConfig } from './StarStoneTables'
import { CanPay, QualityFrame, ShowQualityName, ShowStoneCell } from './screen_parts'
import { Warehouse } from './Warehouse'

const AD = ADFromType.ADFT_StarStoneFree
/** Words of the welfare table. */
const [WORD_AD_USED_UP, WORD_AD_WAITING] = [3004, 3005]
/** The item whose sources aren't shown when it runs short. */
const METEORITE = 2026

const welfare = () => PublicClass.WelfareCtrl.GetInstance()

function IsAdUsedUp(): boolean {
  const [used, allowed] = welfare().GetData().GetAdCount(AD)
  return used === allowed
}

/**
 * Gives the reason why no video can be watched now, or an empty text if one can. The level is
 * tested first, then the wait, then the daily count, so a player who is both waiting and out of
 * videos reads about the wait.
 */
function GetAdRefusal(): string {
  const ads = welfare().GetData()
  const [has_level, too_low] = ads.CheckADLevel(AD)
  if (!has_level) return too_low
  if (ads.GetAdCoolTime(AD)[0]) return ads.GetWords(WORD_AD_WAITING)
  return IsAdUsedUp() ? ads.GetWords(WORD_AD_USED_UP) : ''
}

export interface StarStonePurchaseStoneView extends StarStonePurchaseStoneViewScene {}

/** The offers of stones, above the stones that the player has. */
export class StarStonePurchaseStoneView extends H5BaseView {
  private warehouse!: Warehouse
  private purses: GridTipObject[] = []
  private readonly request = new OneRequest()

  constructor(
    private readonly ctrl: StarStoneCtrl,
    private readonly data: StarStoneData,
  ) {
    super('StarStonePurchaseStoneView')
  }

  override InitUI(): void {
    // Items and holders are matched by position, so there may be at most three items that buy
    // stones.
    const holders = [this.item_consume1, this.item_consume2, this.item_consume3]
    this.purses = this.data.GetBuyItems().map(([item_id], i) => new GridTipObject(holders[i]!, item_id))
    this.warehouse = new Warehouse(this, this.data, ShowStoneCell)
    this.starstonepurchase_list.render = new Handler(this, this.UpdatePurchaseItem)
  }

  override InitEvent(): void {
    // A refusal need not bring any new data, so the request is released here instead of waiting
    // for `UpdateView`.
    this.Listen(BaseEventType.REQUEST_REFUSED, () => this.request.Answered())
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    // Any refresh of the view counts as the answer to a pending purchase.
    this.request.Answered()
    for (const purse of this.purses) purse.ChangeGridTipInfo(purse.item_id, GetOwnedNum(purse.item_id))
    this.starstonepurchase_list.items = this.data.GetStarStoneBuyInfoList()
    this.warehouse.Update()
  }

  private UpdatePurchaseItem(cell: UiNode, index: number): void {
    const offer = this.starstonepurchase_list.items[index] as StarStoneBuyConfig
    const { name, desc, quality, is_ad_free } = offer
    const [icon, button] = [cell.child('item_icon') as Picture, cell.child('btn_buy') as Button]
    ShowQualityName(cell.child('lab_item_name') as Label, quality, 22, name)
    SetIcon(icon, offer.icon_path)
    SetIcon(cell.child('img_quality') as Picture, QualityFrame(quality))
    button.skin = `rsl_img/btn1-${is_ad_free ? 1 : 4}_s.png`
    // Gray marks that the videos are used up. The tap is still bound below, and `WatchAd` then
    // tells the reason.
    button.gray = is_ad_free && IsAdUsedUp()
    // Both parts are set for every offer, so a cell that showed the other kind before comes out
    // right.
    button.child('free')!.visible = is_ad_free
    button.child('box_item')!.visible = !is_ad_free
    if (is_ad_free) this.UpdateItemFree(cell)
    else {
      WriteInRow(cell, 'lab_note', offer.note)
      ShowPrice(button.child('box_item')!, offer.consume_item_id, offer.consume_item_num)
    }
    ShowDot(button, this.GetOfferRemind(offer, index))
    this.Tap(icon, () => UICreater.CreateLocalView(CommonInfoDialog, icon, name, desc).OpenDialog())
    this.Tap(button, () => (is_ad_free ? this.WatchAd() : this.Buy(offer)))
  }

  private GetOfferRemind({ is_ad_free, consume_item_id }: StarStoneBuyConfig, index: number): boolean {
    if (is_ad_free) return welfare().CheckADRemind(AD)
    // The setting is a list by the offer's position: 0 turns its dot off, and an offer without an
    // entry counts as 1 and may have one.
    const may_remind = this.data.GetBasicConfig('star_stone_buy_info_is_need_remind')?.[index] ?? 1
    return may_remind > 0 && this.ctrl.HasPlenty(consume_item_id)
  }

  /** Today's videos, or the wait for the next one, second by second. */
  private UpdateItemFree(cell: UiNode): void {
    const [is_waiting, text] = welfare().GetData().GetAdCoolTime(AD)
    WriteInRow(cell, 'lab_note', text)
    // The timer runs once and is set again by each call, so the countdown ends by itself when the
    // wait is over.
    if (is_waiting) clock.once(1000, this, this.UpdateItemFree, cell)
  }

  private WatchAd(): void {
    const refusal = GetAdRefusal()
    if (refusal) Toast(refusal)
    else welfare().OpenAdMessageView(AD)
  }

  private Buy(offer: StarStoneBuyConfig): void {
    const { consume_item_id, consume_item_num, star_stone_buy_id } = offer
    // Whether the player can pay is settled before anything is asked or sent.
    if (!CanPay(StarWord.CannotPay, consume_item_id, consume_item_num, consume_item_id !== METEORITE)) return
    const buy = () => this.request.Send(() => this.ctrl.OnStarStoneBuyReq(star_stone_buy_id))
    // Only offers priced in the item set as `gem_id` ask for confirmation; others are bought at
    // the first tap.
    if (consume_item_id === this.data.GetBasicConfig('gem_id')) this.ctrl.OpenBuyView(offer, buy)
    else buy()
  }
}
