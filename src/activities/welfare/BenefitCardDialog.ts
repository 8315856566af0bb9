/*
 * Shows two cards side by side, each with its rewards, its privileges and one button. What differs
 * between them is held in CARDS, and the methods run over that table, using the side to find the
 * matching scene nodes. OnDisplay draws the fixed parts once, while UpdateView redraws only what a
 * purchase or a claim can change: the buttons, prices, red dots and days left. Ownership comes
 * from the shared welfare data each time and isn't kept here.
 */
import type { BenefitCardDialogScene } from '../../../generated/scenes'
import { SoundManager, UISoundType } from '../../core/SoundManager'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { Caption } from '../../declarations/captions'
import { CHARGE_PLAN_TYPE } from '../../declarations/charge'
import { ConfigDialogDepth } from '../../declarations/depths'
import { CardType, ChargeStatus, MONTH_CARD_DAYS, RewardStatus } from '../../declarations/features/welfare'
import { PublicClass } from '../../declarations/PublicClass'
import { inks } from '../../declarations/presentation'
import { assign, type Button, Label, Picture, RichText, UiNode } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { ShowPriceDigits } from '../../ui/widgets/PriceDigits'
import { RoleTitleObject } from '../../ui/widgets/RoleTitleObject'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { Buy, PriceOf } from './offers'
import type { CardConfig, WelfareData } from './WelfareData'

const WORD_AT_ONCE = 2000
const WORD_DAILY = 2001
const WORD_CLOSE = 2002
const WORD_DAYS_LEFT = 2007

const EFFECT = 'ui_quanyika'
/**
 * The number is centred in a square of 39 and the words start at 44, which leaves a gap of 5.
 */
const ROW = { space: 8, text_x: 44, height: 39, size: 21 }
const CELLS = { scale: 0.86, space: 10, is_centered: true }

const protocal = () => PublicClass.ProtocalWelfare.GetInstance()

/**
 * The side completes the names of scene nodes: 'left' leads to btn_left, box_left and
 * box_num_left. It has to stay a literal type, hence the "as const", or those lookups would lose
 * their types.
 */
const CARDS = [
  {
    type: CardType.CT_MONTH,
    side: 'left',
    plan: CHARGE_PLAN_TYPE.CPT_MONTH_CARD,
    // A function, so that the protocol instance is looked up at the tap and not while this module
    // loads.
    claim: () => protocal().CSGetMonthCardDailyRewardReq(),
    badge: 'benefitcard/blue_di.png',
    highlight: '#1c6fc4',
    effect: { animation: 'ui_quanyika_yue', x: 351, y: 581 },
  },
  {
    type: CardType.CT_FOREVER,
    side: 'right',
    plan: CHARGE_PLAN_TYPE.CPT_FOREVER_CARD,
    claim: () => protocal().CSGetForeverCardDailyRewardReq(),
    badge: 'benefitcard/yellow_di.png',
    highlight: inks.accent,
    effect: { animation: 'ui_quanyika_zun', x: 353, y: 578 },
  },
] as const
type CardLook = (typeof CARDS)[number]

export interface BenefitCardDialog extends BenefitCardDialogScene {}
/** The month card beside the lifetime card. The button of each buys it, and from then on claims its daily reward. */
export class BenefitCardDialog extends H5BaseDialog {
  constructor(private readonly data: WelfareData) {
    super('BenefitCardDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override CloseDialog(close_type?: unknown): void {
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_COMMON_VIEW)
    super.CloseDialog(close_type)
  }

  override InitEvent(): void {
    for (const card of CARDS) {
      // Ownership is asked at the moment of the tap, so the same handler goes from buying to
      // claiming once the card is bought. Only the claim goes through SendOnce.
      this.Tap(this[`btn_${card.side}`], () => (this.IsOwned(card) ? this.SendOnce(card.claim) : Buy(card.plan)))
    }
  }

  override OnDisplay(): void {
    SetLabelString(this.lbl_close, this.data.GetWords(WORD_CLOSE))
    for (const card of CARDS) this.InitStaticUI(card)
    this.UpdateView()
    // Set when the fixed contents are in place. The animated effects are added to the dialog
    // itself below, and so stay outside this box.
    this.base_box.cached = true
    for (const { effect } of CARDS) {
      const holder = new EffectHolder().moveTo(effect.x, effect.y)
      this.add(holder)
      // Both cards use the same effect, and the name of the animation tells them apart.
      holder.Play(EFFECT, model => model.play(effect.animation, true))
    }
  }

  UpdateView(): void {
    for (const card of CARDS) this.ShowButton(card, this[`btn_${card.side}`])
    const buy_time = this.data.GetMonthCardBuyTime()
    // With 3 days between the purchase and now, MONTH_CARD_DAYS - 3 are left. A buy time of 0
    // means that there is nothing to count, and the result is then dropped for an empty label.
    const days_left = MONTH_CARD_DAYS - TimeUtil.GetDifDay(buy_time, TimeUtil.ServerTime())
    SetLabelString(this.lbl_count_down, buy_time > 0 ? this.data.GetWords(WORD_DAYS_LEFT, days_left) : '')
  }

  private IsOwned({ type }: CardLook): boolean {
    return this.data.GetCard(type).status === ChargeStatus.CS_ALREADY_BUY
  }

  private ShowButton(card: CardLook, btn: Button): void {
    const is_owned = this.IsOwned(card)
    const { daily_status } = this.data.GetCard(card.type)
    // The daily status counts only for an owned card; otherwise it could block the purchase.
    btn.disabled = is_owned && daily_status === RewardStatus.RS_ALREADY_GET
    btn.skin = is_owned ? 'rsl_img/btn1-2.png' : 'rsl_img/btn1-1.png'
    // Reads the disabled state set above, which for an owned card means that the reward is already
    // taken. A card that isn't owned gets no caption, since the price digits take its place; for
    // an owned one they are given 0.
    SetButtonTextIcon(btn, is_owned ? (btn.disabled ? Caption.ClaimedSmall : Caption.Claim) : '')
    ShowPriceDigits(this[`box_num_${card.side}`], is_owned ? 0 : PriceOf(card.plan))
    ShowDot(btn, is_owned && daily_status === RewardStatus.RS_CAN_GET)
  }

  private InitStaticUI(card: CardLook): void {
    const box = this[`box_${card.side}`]
    const config = this.data.GetCardConfig(card.type)
    // Without a config the box stays as the scene has it. The button doesn't depend on this and is
    // still drawn.
    if (!config) return
    SetLabelString(box.child('lbl_buy_item'), this.data.GetWords(WORD_AT_ONCE))
    SetLabelString(box.child('lbl_daily'), this.data.GetWords(WORD_DAILY))
    ShowRewards(this, box.child('box_buy_item'), config.buy_reward, CELLS)
    ShowRewards(this, box.child('box_daily'), config.daily_reward, CELLS)
    CreatCardDesc(card, box.child('box_desc'), config)
  }
}

/** The privileges, numbered. Below its words a row has a value that stands out, or a title. */
function CreatCardDesc({ badge, highlight }: CardLook, box: UiNode, { desc, desc_pos_fix }: CardConfig): void {
  const { space, text_x, height, size } = ROW
  // The shift is relative and the rows below are appended, so a second run on the same box would
  // move it further and double its rows. UpdateView therefore leaves this part alone.
  box.moveTo(box.x + desc_pos_fix[0], box.y + desc_pos_fix[1])
  let y = 0
  // The type of the second value decides the form of the row: a string becomes a coloured line
  // under the words, a number a title plate, and without either the words stand alone.
  for (const [place, [text, extra]] of desc.entries()) {
    const number = assign(new Label(), { width: height, height, align: 'center', valign: 'middle' } as const)
    assign(number, { text: `${place + 1}`, size: 22, color: inks.onDark })
    box.add(assign(new Picture(), { skin: badge, y }).add(number))

    const words = assign(new RichText(), { x: text_x, wrap: true, leading: 2 })
    const value = typeof extra === 'string' ? `<br/><span style='color:${highlight}'>${extra}</span>` : ''
    // The text is laid out before it is placed, because its wrapped height decides both its own
    // position and that of the next row.
    const [, text_height] = SetRichLabelStringEx(
      words,
      `<span style='c108#${size}'>${text}${value}</span>`,
      box.width - text_x,
    )
    // Short words are centred on the badge: a height of 21 puts them (39 - 21) / 2 = 9 below the
    // top of the row. Words taller than 39 start at the top, where a negative offset would push
    // them into the row above.
    words.y = y + Math.max(0, (height - text_height) / 2)
    box.add(words)
    // The taller of badge and words sets the step: words 21 high give 39 + 8 = 47, words 60 high
    // give 68.
    y += Math.max(height, text_height) + space

    if (typeof extra !== 'number') continue
    // By now y is where the next row would begin, so taking the space off again puts the plate
    // directly under this one.
    const plate = assign(new UiNode(), { x: text_x, y: y - space, width: 200, height: 50 })
    box.add(plate)
    new RoleTitleObject(plate, extra)
    y += height
  }
}
