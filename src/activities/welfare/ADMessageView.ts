/*
 * Offers a small reward, which a card holder gets directly and others after a video. SetSubData
 * has to name the kind before the prompt is displayed, because OnDisplay checks it and prepares
 * the ad; a click then sends the request and closes the prompt. Whether the player has the card is
 * read once, at construction, so the look of the button and what it does can't drift apart while
 * the prompt is open.
 */
import type { ADMessageViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { ADCtrl, ADFromType } from '../../platform/ADCtrl'
import { GameUtil } from '../../platform/GameUtil'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { AdIndex } from './WelfareData'

const WORD_REWARD = 3000
export const WORD_AD_TIP = 39000
export const WORD_CARD_TIP = 39001
export const WORD_JUMP = 39002

const welfare = () => PublicClass.WelfareCtrl.GetInstance()

export interface ADMessageView extends ADMessageViewScene {}
/** A small reward for a video, which a holder of the month card takes without. */
export class ADMessageView extends H5BaseView {
  private ad_fromtype = ADFromType.ADFT_Invalid
  private readonly is_have_benefitcard = welfare().HasBenefitCard()

  constructor() {
    super('ADMessageView')
  }

  SetSubData(ad_fromtype: ADFromType): void {
    this.ad_fromtype = ad_fromtype
  }

  override InitEvent(): void {
    this.Tap(this.btn, this.ClickBtn)
    this.Tap(this.btn_jump, () => {
      welfare().OpenBenefitCardDialog()
      this.CloseView()
    })
  }

  override OnDisplay(): void {
    const { ad_fromtype: ad_type } = this
    // The first kind is included and ADFT_Count is not. For a kind outside the range no ad is
    // prepared and the button can't be pressed.
    if (ad_type >= ADFromType.ADFT_GetFreeRewardBegin && ad_type < ADFromType.ADFT_Count) {
      this.UpdateView()
      ADCtrl.GetInstance().InitAd({ ad_type })
    } else this.btn.disabled = true
  }

  UpdateView(): void {
    const data = welfare().GetData()
    const has_card = this.is_have_benefitcard
    SetRichLabelStringEx(this.html_msg, data.GetWords(WORD_REWARD, ...data.GetAdReward(this.ad_fromtype)))
    this.btn.skin = has_card ? 'rsl_img/btn1-1.png' : 'rsl_img/btn1-2.png'
    this.free.visible = !has_card
    this.direct_get.visible = has_card
    SetLabelString(this.lab_free_tips, Lan(has_card ? WORD_CARD_TIP : WORD_AD_TIP))
    SetLabelString(this.btn_jump, Lan(WORD_JUMP))
    // The jump leads to buying the card, so it shows only where payment may be shown and the card
    // is still lacking.
    this.btn_jump.visible = GameUtil.IsWXSDKShowPay() && !has_card
    // A card holder sees the tip even where payment is hidden.
    this.lab_free_tips.visible = GameUtil.IsWXSDKShowPay() || has_card
  }

  private ClickBtn(): void {
    const { ad_fromtype: ad_type } = this
    const protocal = PublicClass.ProtocalWelfare.GetInstance()
    // Sent on each click with 1. For a card holder this is the whole claim; for others a second
    // request with 0 follows when the video is complete.
    protocal.CSGetAdReward(AdIndex(ad_type), 1)
    if (!this.is_have_benefitcard) {
      const ads = ADCtrl.GetInstance()
      // Works from local values and not from fields of the view, which is closed before this runs.
      const complete = () => {
        ads.ADPlayCompleteLog(ad_type)
        protocal.CSGetAdReward(AdIndex(ad_type), 0)
      }
      ads.ADPlayStartLog(ad_type)
      // The video outlasts this prompt.
      ads.PlayAD({ ad_type }, new Handler(ads, complete))
    }
    this.CloseView()
  }
}
