/*
 * Shows the visitor's reward with a button that plays a video for it, and a second button that
 * leads to the benefit card. The reward comes from the visitor's controller and the wording from
 * the state of the card. The player's steps are reported to the server as they happen, and the
 * dialog closes after a finished video or at once for a card holder.
 */
import type { DailyWelfareViewScene } from '../../../generated/scenes'
import { UISoundType } from '../../core/SoundManager'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { Caption } from '../../declarations/captions'
import { ConfigDialogDepth } from '../../declarations/depths'
import { VisitorStep } from '../../declarations/features/welfare'
import { PublicClass } from '../../declarations/PublicClass'
import { ModelType } from '../../declarations/presentation'
import { assign, Handler, Holder, type Skeleton } from '../../engine'
import { ADCtrl, ADFromType } from '../../platform/ADCtrl'
import { GameUtil } from '../../platform/GameUtil'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { WORD_AD_TIP, WORD_CARD_TIP, WORD_JUMP } from './ADMessageView'

const AD = { ad_type: ADFromType.ADFT_DailyWelfare }
const WORD_CLOSE = 40006
/** Turned towards its words. */
const MONKEY = { x: 160, y: 630, skewY: 180, depth: 100 } satisfies Partial<Holder>
/** Beside the mark of the video. */
const CAPTION_X = 25

const welfare = () => PublicClass.WelfareCtrl.GetInstance()
const visitor = () => PublicClass.DailyWelfareCrtl.GetInstance()
const Report = (step: VisitorStep) => PublicClass.ProtocalWelfare.GetInstance().CSRandowGoldReq(step)

export interface DailyWelfareView extends DailyWelfareViewScene {}
/** The visitor shows its gift, to be had for a video. */
export class DailyWelfareView extends H5BaseDialog {
  constructor() {
    super('DailyWelfareView')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitUI(): void {
    // There are three cases: with the card only the tip shows, without it and with payment on the
    // tip, the jump button and the video mark show, and with neither the button stands alone.
    const has_card = welfare().HasBenefitCard()
    const offers_card = GameUtil.IsWXSDKShowPay() && !has_card
    this.img_radio.visible = this.btn_jump.visible = offers_card
    this.tip.visible = offers_card || has_card
    SetLabelString(this.btn_jump, Lan(WORD_JUMP))
    SetLabelString(this.tip, Lan(offers_card ? WORD_AD_TIP : WORD_CARD_TIP))
    SetLabelString(this.tip1, Lan(WORD_CLOSE))
    SetButtonTextIcon(this.btn_receive, offers_card ? Caption.ClaimDaily : Caption.Free, offers_card ? CAPTION_X : 0)
    ShowRewards(this, this.reward_bg, [visitor().reward], { is_centered: true })
    this.ShowMonkey()
  }

  override InitEvent(): void {
    this.Tap(this.btn_receive, this.OnReceive)
    this.Tap(this.btn_jump, this.ClickJump)
    this.Tap(this.bg, () => this.CloseDialog(), UISoundType.UI_COMMON_VIEW)
  }

  override OnDisplay(): void {
    ADCtrl.GetInstance().InitAd(AD)
  }

  private ShowMonkey(): void {
    const monkey_model = assign(new Holder(), MONKEY)
    this.add(monkey_model)
    monkey_model.show<Skeleton>(
      'monkey',
      done => PublicClass.ModelResMgr.GetInstance().CreateSpineModel('monkey', ModelType.Item, this, done),
      model => model.play('stat5', true),
    )
  }

  private OnReceive(): void {
    // Reported before the card is looked at, so for a card holder this is the sole report, and the
    // dialog closes without a video.
    Report(VisitorStep.Pressed)
    if (welfare().HasBenefitCard()) {
      this.CloseDialog()
      return
    }
    const ads = ADCtrl.GetInstance()
    // The visitor goes at once here, without waiting for the server to say that the offer is over.
    const complete = () => {
      Report(VisitorStep.Watched)
      visitor().ShowVisitor(false)
      this.CloseDialog()
      ads.ADPlayCompleteLog(AD.ad_type)
    }
    // Serves as both of the last two callbacks of PlayAD. It leaves the dialog open and the
    // visitor in place, so the player can press again.
    const give_up = new Handler(ads, () => Report(VisitorStep.Cancelled))
    ads.ADPlayStartLog(AD.ad_type)
    ads.PlayAD(AD, new Handler(ads, complete), give_up, give_up)
  }

  private ClickJump(): void {
    welfare().OpenBenefitCardDialog()
    this.CloseDialog()
  }
}
