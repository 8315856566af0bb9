/*
 * Sells the month card and, once it is owned, gives out its daily reward through the same button.
 * Ownership and the discount's end time are read from the shared data whenever they are needed,
 * and together they choose the charge plan, the price and the caption. The tap and the redraw use
 * the same helpers, so both follow the state of their moment. When the discount's countdown ends,
 * the view redraws itself.
 */
import type {
  PetBenefitCardViewListDescCell as BenefitCell,
  PetBenefitCardViewScene,
} from '../../../../../generated/scenes'
import { TimeUtil } from '../../../../core/TimeUtil'
import { SetLabelString } from '../../../../core/text/LabelStyle'
import { SetRichLabelStringEx } from '../../../../core/text/TextMarkup'
import { Caption } from '../../../../declarations/captions'
import { CHARGE_PLAN_TYPE as Plan } from '../../../../declarations/charge'
import { HUNTING_OPT_TYPE, HuntingGiftStatus, RewardStatus } from '../../../../declarations/features/hunting'
import { CARD_DAYS, LodgeWord } from '../../../../declarations/features/lodge'
import { PublicClass } from '../../../../declarations/PublicClass'
import { inks } from '../../../../declarations/presentation'
import { Handler } from '../../../../engine'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { RestPrices } from '../../../../ui/DoubleTap'
import { WriteWithin } from '../../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../../ui/resources/Icon'
import { ShowDot } from '../../../../ui/ShowDot'
import { ShowCountdown } from '../../../../ui/widgets/Countdown'
import { ShowRewards } from '../../../../ui/widgets/rewards/RewardCells'
import { Request } from '../../ProtocalHunting'
import { ctrl, data } from '../../screen_parts'
import { GetBasicConfig, type HuntingTable } from '../../tables'
import { DAYS_FORMAT, Say } from '../parts'

const REWARDS = { space: 16, is_centered: true }

const recharge = () => PublicClass.ChongZhiCtrl.GetInstance()
const config = () => GetBasicConfig('month_card_info')
/**
 * The claim button, its caption, the price and the discount all hang on this one status.
 */
const IsOwned = () => data().month_card.status === HuntingGiftStatus.GS_ALREADY_BUY
/**
 * An owned card is never on sale. The end is exclusive: with an end time of 1000 the discount
 * holds at 999 and is gone at 1000.
 */
const IsOnSale = () => !IsOwned() && data().month_card.discount_end_time > TimeUtil.ServerTime()
/**
 * Worked out at each call and not stored, so a tap after the discount has ended charges the
 * regular plan even if the view was drawn earlier.
 */
const GetPlan = () => (IsOnSale() ? Plan.CPT_HUNTING_MONTH_CARD_DISCOUNT : Plan.CPT_HUNTING_MONTH_CARD)
/** Nothing for what a table leaves empty. */
const Inked = (color: string, text: unknown) =>
  typeof text === 'string' ? `<span style='fontSize:26;color:${color}'>${text}&nbsp;</span>` : ''

export interface PetBenefitCardView extends PetBenefitCardViewScene {}

/** The month card, which also unlocks automatic hunting. */
export class PetBenefitCardView extends H5BaseView {
  constructor() {
    super('PetBenefitCardView')
  }

  override InitUI(): void {
    const { buy_reward, daily_reward, desc } = config()
    WriteWithin(this.lbl_buy_reward1, Say(LodgeWord.AtOnce))
    WriteWithin(this.lbl_every_day1, Say(LodgeWord.EveryDay))
    WriteWithin(this.lbl_get, Say(LodgeWord.Claimed))
    ShowRewards(this, this.box_buy_item, buy_reward, REWARDS)
    ShowRewards(this, this.box_daily, daily_reward, REWARDS)
    this.list_desc.render = new Handler(this, this.ShowBenefit)
    // Empty entries go before the list is filled, because ShowBenefit numbers the lines by their
    // position and would otherwise leave gaps.
    this.list_desc.items = desc.filter(Boolean)
    this.Tap(this.btn_left, () => {
      // Ownership is asked at the tap, so the button turns from buying to claiming without a new
      // handler.
      if (IsOwned()) this.SendOnce(() => Request(HUNTING_OPT_TYPE.OT_GET_MONTH_CARD_DAILY_REWARD))
      else recharge().DoChargePlan(GetPlan(), 0)
    })
    this.UpdateView()
  }

  UpdateView(): void {
    const { buy_time, daily_status } = data().month_card
    // Stays undefined when the plan has no package. The difference from 0 matters below, where an
    // undefined price hides the button for a player without the card.
    const price = recharge().GetChargePlanPackage(GetPlan(), 0)?.rmb_num
    const price_text = IsOwned() ? '' : recharge().GetDitchUseUnit(price ?? 0)
    // A discount ends by itself.
    if (price_text !== this.lbl_price.text) RestPrices()
    this.lbl_get.visible = daily_status === RewardStatus.RS_ALREADY_GET
    // Hidden once today's reward is taken. Before that, an owner can claim, and anyone else needs
    // a known price to buy.
    this.btn_left.visible = !this.lbl_get.visible && (IsOwned() || price !== undefined)
    // The caption is empty while the card is for sale, since lbl_price then carries the text. For
    // an owner it is the other way round.
    SetButtonTextIcon(this.btn_left, IsOwned() ? Caption.Claim : '')
    SetLabelString(this.lbl_price, price_text)
    ShowDot(this.btn_left, ctrl().lodge.GetMonthCardRemind())
    // Never below 0. If CARD_DAYS were 30, a card bought 12 days ago would have 18 days left, and
    // one bought 31 days ago would show 0 and not -1.
    const days_left = Math.max(0, CARD_DAYS - TimeUtil.GetDifDay(buy_time, TimeUtil.ServerTime()))
    // A buy_time of 0 means that there is no purchase to count from, so the label stays empty.
    SetLabelString(this.lbl_time, buy_time > 0 ? Say(LodgeWord.CardDays, days_left) : '')
    this.ShowDiscount()
  }

  private ShowBenefit(cell: BenefitCell<HuntingTable['month_card_info']['desc'][number]>, line: number): void {
    const [text, value, tail] = cell.item
    // The position counts from 0 and the printed number from 1. The value in the middle gets its
    // own colour, and a value or tail that is not a string adds nothing.
    const words = [Inked(inks.onWell, `${line + 1}. ${text}`), Inked(inks.goodOnWell, value), Inked(inks.onWell, tail)]
    SetRichLabelStringEx(cell.rlb_benefit, words.join(''))
  }

  private ShowDiscount(): void {
    this.img_discount.visible = IsOnSale()
    SetLabelString(this.lbl_old_price, recharge().GetDitchUseUnit(config().price_str))
    // Counts to the same end time that IsOnSale compares with, and puts the time left where {p0}
    // stands.
    ShowCountdown(this.lbl_discount_time, data().month_card.discount_end_time, {
      format: DAYS_FORMAT,
      words: `${Say(LodgeWord.EndsIn)} {p0}`,
      // The redraw asks IsOnSale again, which brings back the regular plan and its price.
      done: () => this.UpdateView(),
    })
  }
}
