/*
 * Offers to replace the idle carts, either free of the rising price a limited number of times or
 * at that price. UpdateView shows the remaining count and the price from manor_info. ClickPaid
 * goes straight to Refresh; ClickFree does so for holders of a benefit card, while for others
 * OfferChoice puts a fixed price beside a video played by PlayAD. The three numbers passed to the
 * controller differ by route, so they must be kept in step with it.
 */
import type { ManorRefreshResourceDialogScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { ADFromType } from '../../declarations/ads'
import { Caption } from '../../declarations/captions'
import { ConfigDialogDepth } from '../../declarations/depths'
import { ManorWord } from '../../declarations/features/manor'
import { MoneyID } from '../../declarations/money'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { ADCtrl } from '../../platform/ADCtrl'
import { GameUtil } from '../../platform/GameUtil'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { UICreater } from '../../ui/base/UICreater'
import { GridTipObject } from '../../ui/GridTipObject'
import { Toast } from '../../ui/Toast'
import { CheckSupply, GetOwnedNum } from '../../ui/widgets/CostLine'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { MessageBox } from '../../ui/windows/MessageBox'
import type { ManorCtrl } from './ManorCtrl'
import type { ManorData } from './ManorData'
import { GetManorTable, GetRefreshResourceNeedGold, GetWord } from './manor_table'

const AD = { ad_type: ADFromType.ADFT_ManorRefreshResource }
const WORD = { no_card: 39000, card: 39001, see_cards: 39002 }

const welfare = () => PublicClass.WelfareCtrl.GetInstance()

export interface ManorRefreshResourceDialog extends ManorRefreshResourceDialogScene {}
/** New carts for those that nobody pulls: a few times a day for a video or a few shells, at any time for more. */
export class ManorRefreshResourceDialog extends H5BaseDialog {
  /**
   * Created in InitUI ahead of the first UpdateView, which changes it in place.
   */
  private price!: GridTipObject

  constructor(
    private readonly ctrl: ManorCtrl,
    private readonly data: ManorData,
  ) {
    super('ManorRefreshResourceDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitUI(): void {
    const has_card = welfare().HasBenefitCard()
    SetLabelString(this.msg_lab, GetWord(ManorWord.RefreshMessage))
    SetLabelString(this.count_lab1, GetWord(ManorWord.FreeRefresh))
    SetLabelString(this.count_lab2, GetWord(ManorWord.PaidRefresh))
    SetLabelString(this.lbl_tips, Lan(has_card ? WORD.card : WORD.no_card))
    SetLabelString(this.btn_jump, Lan(WORD.see_cards))
    // The link to the cards appears only where payment may be shown and the player has no card
    // yet.
    this.btn_jump.visible = GameUtil.IsWXSDKShowPay() && !has_card
    this.price = new GridTipObject(this.money_box, MoneyID.Gold, GetOwnedNum(MoneyID.Gold), this.GetPrice())
    this.UpdateView()
    ADCtrl.GetInstance().InitAd(AD)
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, () => this.CloseDialog())
    this.Tap(this.left_btn, this.ClickFree)
    this.Tap(this.right_btn, this.ClickPaid)
    this.Tap(this.btn_jump, () => {
      welfare().OpenBenefitCardDialog()
      this.CloseDialog()
    })
  }

  UpdateView(): void {
    SetLabelString(this.count_num_lab, Lan(GetWord(ManorWord.FreeLeft), this.GetFreeCount()))
    const [shells, price] = [GetOwnedNum(MoneyID.Gold), this.GetPrice()]
    this.price.ChangeGridTipInfo(MoneyID.Gold, shells, price)
    ShowReady(this.left_btn, this.GetFreeCount() > 0)
    // The price is tested by itself because it can be undefined, or 0, which any number of shells
    // would cover. With a price of 50, exactly 50 shells are enough.
    ShowReady(this.right_btn, !!price && shells >= price)
  }

  private GetFreeCount(): number {
    // A missing count means that no free refresh is left.
    return this.data.manor_info.free_refresh_resource_count ?? 0
  }

  private GetPrice(): number | undefined {
    // The price depends on how many refreshes are already counted. When the lookup gives none,
    // ClickPaid answers with a message and sends nothing.
    return GetRefreshResourceNeedGold(this.data.manor_info.refresh_resource_count ?? 0)
  }

  /**
   * Takes its argument types from OnRefreshAllResourceReq, so a change to that signature shows up
   * at each call here. The dialog closes without waiting for an answer.
   */
  private Refresh(...how: Parameters<ManorCtrl['OnRefreshAllResourceReq']>): void {
    this.ctrl.RefreshCarts(...how)
    this.CloseDialog()
  }

  private ClickPaid(): void {
    const price = this.GetPrice()
    // The price is read again at the tap, not taken from the label. If CheckSupply fails, nothing
    // is sent and the dialog stays open.
    if (!price) Toast(GetWord(ManorWord.NoPaidRefresh))
    else if (CheckSupply(MoneyID.Gold, price)) this.Refresh(0, 0, 0)
  }

  private ClickFree(): void {
    // The count is checked before the card, so a card spares the holder the choice but not the
    // daily limit.
    if (this.GetFreeCount() <= 0) Toast(GetWord(ManorWord.NoFreeRefresh))
    else if (welfare().HasBenefitCard()) this.Refresh(1, 1, 0)
    else this.OfferChoice()
  }

  private OfferChoice(): void {
    const price = GetManorTable().free_refresh_resource_need_gold
    const box = UICreater.CreateLocalView(MessageBox, GetWord(ManorWord.RefreshChoice))
    const pay = () => {
      // The check comes before the box is closed: with too few shells the choice stays open and
      // the video can still be picked.
      if (!CheckSupply(MoneyID.Gold, price)) return
      box.CloseDialog()
      this.Refresh(1, 0, 0)
    }
    box.SetLeftBtnTextIcon(Caption.Refresh).SetLeftMoneyInfo(MoneyID.Gold, GetOwnedNum(MoneyID.Gold), price)
    // The handler is pay, which closes the box itself once the shells suffice.
    box.BindLeftEvent(new Handler(this, pay), false)
    box.SetRightBtnTextIcon('manor_watch').BindRightEvent(new Handler(this, this.PlayAD)).OpenDialog()
  }

  private PlayAD(): void {
    const ads = ADCtrl.GetInstance()
    // The controller owns it: a video that outlasts this dialog counts all the same.
    const watched = new Handler(this.ctrl, () => {
      // Differs from the request sent before the video in the last number alone, 1 in place of 0.
      this.ctrl.OnRefreshAllResourceReq(1, 1, 1)
      this.CloseDialog()
      ads.ADPlayCompleteLog(AD.ad_type)
    })
    // Sent before the video starts, so the controller hears of the attempt first and of its
    // completion later, from the handler above.
    this.ctrl.OnRefreshAllResourceReq(1, 1, 0)
    ads.ADPlayStartLog(AD.ad_type)
    ads.PlayAD(AD, watched)
  }
}
