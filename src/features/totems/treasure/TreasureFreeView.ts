/*
 * Offers one more free roll, either bought at the table's price or earned by a video, which
 * holders of a benefit card need not watch. What is shown depends on two things, the rolls left in
 * the role's data and the card, and UpdateView derives the whole layout from them. Requests go
 * through TreasureCtrl, whose answer redraws this dialog.
 */
import type { TreasureFreeViewScene } from '../../../../generated/scenes'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { Lan } from '../../../core/text/Language'
import { TreasureWord } from '../../../declarations/features/treasure'
import { PublicClass } from '../../../declarations/PublicClass'
import { Handler } from '../../../engine'
import { ADCtrl, ADFromType } from '../../../platform/ADCtrl'
import { GameUtil } from '../../../platform/GameUtil'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { IgnoreSecondTap } from '../../../ui/DoubleTap'
import { GetOwnedNum, ShowCost } from '../../../ui/widgets/CostLine'
import { OpenItemInfo } from '../screen_parts'
import type { TreasureCtrl } from './TreasureCtrl'
import { GetWords, TreasureTable } from './TreasureData'

const AD = { ad_type: ADFromType.ADFT_TreasureFree }
const [WORD_CARD_SKIPS, WORD_CARD_HELD, WORD_SEE_CARDS] = [39000, 39001, 39002]

const welfare = () => PublicClass.WelfareCtrl.GetInstance()
/**
 * A function, so that the tables are read when the price is needed and not while the module loads.
 */
const Price = () => [TreasureTable().gold_id, TreasureTable().buy_free_count_need_gold] as const

export interface TreasureFreeView extends TreasureFreeViewScene {}
/** One more roll, for shells or for a video. */
export class TreasureFreeView extends H5BaseView {
  constructor(private readonly ctrl: TreasureCtrl) {
    super('TreasureFreeView')
  }

  override InitUI(): void {
    ShowCost(this.box_item, ...Price(), this.dirc_btn)
    SetLabelString(this.lbl_desc_2, GetWords(TreasureWord.Renewed))
    SetLabelString(this.btn_jump, Lan(WORD_SEE_CARDS))
  }

  override InitEvent(): void {
    this.Tap(this.dirc_btn, this.Buy)
    this.Tap(this.free_btn, () => {
      // With the card a single request is enough. Without it the same request only opens the
      // exchange in WatchAd, and a second one follows the video.
      if (welfare().HasBenefitCard()) this.SendOnce(() => this.ctrl.GetFreeRoll(true, false))
      else this.WatchAd()
    })
    this.Tap(this.confirm_btn, this.CloseView)
    this.Tap(this.btn_jump, () => {
      welfare().OpenBenefitCardDialog()
      this.CloseView()
    })
  }

  override OnDisplay(): void {
    this.UpdateView()
    ADCtrl.GetInstance().InitAd(AD)
  }

  UpdateView(): void {
    const left = this.ctrl.GetData().buy_free_count
    const has_card = welfare().HasBenefitCard()
    SetLabelString(this.lbl_desc_0, GetWords(left > 0 ? TreasureWord.GetRoll : TreasureWord.NoneLeft))
    SetLabelString(this.lbl_desc_1, GetWords(TreasureWord.LeftToday, left))
    SetLabelString(this.lbl_tips, Lan(has_card ? WORD_CARD_HELD : WORD_CARD_SKIPS))
    // Exactly one of confirm_btn and free_btn is visible: with no rolls left the dialog can only
    // be confirmed.
    this.confirm_btn.visible = left <= 0
    this.free_btn.visible = left > 0
    this.dirc_btn.visible = this.box_item.visible = left > 0 && !has_card
    // A card hides the buying button, so the free button stands alone and moves to where the
    // confirm button sits.
    if (has_card) this.free_btn.x = this.confirm_btn.x
    this.btn_jump.visible = GameUtil.IsWXSDKShowPay() && !has_card
  }

  private Buy(): void {
    const [item_id, price] = Price()
    // Too little in hand opens the item's information instead; nothing is sent and the dialog
    // stays open.
    if (GetOwnedNum(item_id) < price) OpenItemInfo(item_id)
    else {
      this.ctrl.GetFreeRoll(false, false)
      this.CloseView()
    }
  }

  /** If it is broken off, there is no answer to wait for. */
  private WatchAd(): void {
    const { ctrl } = this
    IgnoreSecondTap()
    ctrl.GetFreeRoll(true, false)
    const ads = ADCtrl.GetInstance()
    // Sends the second half of the exchange: (true, false) went out at the start, and (true, true)
    // reports the end. It uses `ctrl` and `ads` from the closure and nothing of the dialog.
    const complete = () => {
      ctrl.GetFreeRoll(true, true)
      ads.ADPlayCompleteLog(AD.ad_type)
    }
    ads.ADPlayStartLog(AD.ad_type)
    // The video may outlast this dialog.
    ads.PlayAD(AD, new Handler(ads, complete))
  }
}
