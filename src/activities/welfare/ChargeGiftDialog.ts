/*
 * Sells gifts on a row of tabs and keeps the tabs in line with what is still on sale. Opening the
 * dialog sets the list of types and the wanted selection; UpdateView then drops ended gifts,
 * settles the selection and redraws the tabs, time, price and contents from the welfare data. A
 * tap on a tab changes only the selection and takes the same path. The key of the last price is
 * remembered, so that a redraw can tell a new price from the same one.
 */
import type { ChargeGiftDialogScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { CHARGE_PLAN_TYPE } from '../../declarations/charge'
import { ConfigDialogDepth } from '../../declarations/depths'
import { ChargeGiftType } from '../../declarations/features/welfare'
import { PublicClass } from '../../declarations/PublicClass'
import { outlines } from '../../declarations/presentation'
import { assign, type Button, Handler } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { RestPrices } from '../../ui/DoubleTap'
import { WriteFitted } from '../../ui/layout/FitText'
import { SetIcon } from '../../ui/resources/Icon'
import { ShowCountdown, StopCountdown } from '../../ui/widgets/Countdown'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { Buy, PriceText } from './offers'
import type { ChargeGift } from './records'
import type { WelfareData } from './WelfareData'

const MAX_TAB_NUM = 5
/**
 * The selected tab sits 10 further down than the others, at 102 against 92.
 */
const TAB_ON = { y: 102, skin: 'charge_gift/tab_select.png', word: 1004, outline: outlines.gold }
const TAB_OFF = { y: 92, skin: 'charge_gift/tab_unselect.png', word: 1005, outline: '#54300f' }
const TAB_SIZE = 22

const WORD_PRICE = 1000
const WORD_FULL_PRICE = 1001
const WORD_DISCOUNT = 1002
const WORD_TIME = 1003
const TIME_FORMAT = 4
/** Discounts count in tenths. */
const FULL = 10

const welfare = () => PublicClass.WelfareCtrl.GetInstance()

export interface ChargeGiftDialog extends ChargeGiftDialogScene {}
/** Gifts that the player's progress has brought on sale, one on each tab. */
export class ChargeGiftDialog extends H5BaseDialog {
  private type_list: ChargeGiftType[] = []
  private select_type = ChargeGiftType.CGT_INVALID
  /** Type and level whose price is on the button. */
  private priced = ''

  constructor(private readonly data: WelfareData) {
    super('ChargeGiftDialog')
    this.is_undisturbed = true
    this.depth = ConfigDialogDepth.UID_POPUP
    // It may come up in the middle of the player's taps, and one of them shouldn't close it unseen.
    this.click_bg_handel = new Handler(this, () => {})
  }

  /** Of the given gifts, those on sale have a tab. */
  OpenChargeGiftDialog(type_list: readonly ChargeGiftType[] = [], select_type = ChargeGiftType.CGT_INVALID): void {
    const on_sale = type_list.filter(type => welfare().CheckChargeGiftActive(type))
    // Returns before anything is stored, so a call with nothing on sale leaves an open dialog as
    // it was.
    if (on_sale.length === 0) return
    this.type_list = on_sale
    // May be a type without a tab, or none at all; UpdateView then turns to the first tab.
    this.select_type = select_type
    if (this.is_open) this.UpdateView()
    else this.OpenDialog()
  }

  override InitEvent(): void {
    this.Tap(this.close_btn, () => this.CloseDialog())
    this.Tap(this.buy_btn, this.ClickBuy)
    for (let index = 0; index < MAX_TAB_NUM; index++) {
      this.Tap(this.Comp(`tab_btn${index}`), () => {
        // Looked up at the tap, because the list changes while the handlers stay. A tab without a
        // gift is hidden, so a tap finds an entry.
        this.select_type = this.type_list[index]!
        this.UpdateView()
        // Must follow UpdateView, whose UpdatePrice may itself call RestPrices with its default;
        // the 0 for a tab that the player picked comes second.
        RestPrices(0)
      })
    }
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  /** A gift that is named and no longer on sale loses its tab. */
  UpdateView(...changed: ChargeGiftType[]): void {
    // Only the named types are checked again. With tabs 1, 2 and 3 and a change of 2, tabs 1 and 3
    // stay unasked and 2 stays only if it is still active; without arguments the list is kept
    // whole.
    this.type_list = this.type_list.filter(type => !changed.includes(type) || welfare().CheckChargeGiftActive(type))
    if (this.type_list.length === 0) {
      this.CloseDialog()
      return
    }
    // The list can't be empty here, so there is a first tab to fall back on when the selected gift
    // has gone.
    if (!this.type_list.includes(this.select_type)) this.select_type = this.type_list[0]!
    this.UpdateTabBtnView()
    const gift = this.data.GetChargeGiftInfo(this.select_type)
    // Comes before the check for a gift: without one the time is 0, which hides the label and
    // stops the countdown of the gift shown before.
    this.UpdateTimeView(gift?.end_time ?? 0)
    if (!gift) return
    this.UpdatePrice(gift)
    this.UpdateGiftView(gift)
  }

  private UpdateTabBtnView(): void {
    for (let index = 0; index < MAX_TAB_NUM; index++) {
      // A place beyond the list asks for CGT_INVALID. Where no gift is found the tab is hidden and
      // its label is left alone.
      const gift = this.data.GetChargeGiftInfo(this.type_list[index] ?? ChargeGiftType.CGT_INVALID)
      const { y, skin, word, outline } = gift?.gift_type === this.select_type ? TAB_ON : TAB_OFF
      assign(this.Comp(`tab_btn${index}`) as Button, { visible: !!gift, y, skin })
      if (!gift) continue
      const label = this.Comp(`tab_lab${index}`)
      label.strokeColor = outline
      WriteFitted(
        label,
        this.data.GetWords(word, this.data.GetChargeGiftName(gift.gift_type, gift.gift_level)),
        TAB_SIZE,
      )
    }
  }

  private UpdatePrice({ gift_type, gift_level }: ChargeGift): void {
    const priced = `${gift_type} ${gift_level}`
    // Redraws also come when another gift changes, and they shouldn't rest a price that stays the
    // same. The key starts out empty, so the first price differs from it.
    if (priced !== this.priced) RestPrices()
    this.priced = priced
    const price = this.data.GetChargeGiftChargeGold(gift_type, gift_level)
    const discount = price === undefined ? 0 : this.data.GetChargeGiftDiscount(gift_type, gift_level)
    const write = (word: number, amount: number) => this.data.GetWords(word, PriceText(amount.toFixed(2)))
    // A gift without a known price can't be bought, and its price labels stay empty.
    this.buy_btn.disabled = price === undefined
    SetLabelString(this.money_lab, price === undefined ? '' : write(WORD_PRICE, price))
    // The full price is worked back from the reduced one: 6 at a discount of 5 tenths gives 6 * 10
    // / 5 = 12. A discount of 0 shows no full price, which also keeps it out of the division.
    SetLabelString(
      this.original_money_lab,
      price && discount > 0 ? write(WORD_FULL_PRICE, (price * FULL) / discount) : '',
    )
    this.discount_bg.visible = discount > 0
    // The second number is the percentage taken off: 7 tenths gives (10 - 7) * 10 = 30. Rounding
    // is needed for fractions, as 8.8 comes out a shade under 12.
    SetLabelString(this.discount_lab, this.data.GetWords(WORD_DISCOUNT, discount, Math.round((FULL - discount) * 10)))
  }

  private UpdateGiftView({ gift_type, gift_level }: ChargeGift): void {
    const rewards = this.data.GetChargeGiftRewardConfig(gift_type, gift_level) ?? []
    for (const [place, slot] of [this.item_bg0, this.item_bg1].entries()) {
      // Each slot gets a slice of at most one reward, so slot 1 takes rewards.slice(1, 2). With a
      // single reward that slice is empty, no grid comes back and the slot is hidden.
      const [grid] = ShowRewards(this, slot, rewards.slice(place, place + 1), { scale: 1.2 })
      grid?.moveTo(5, 5)
      slot.visible = !!grid
    }
    const look = this.data.GetChargeGiftIconConfig(gift_type)
    // The rewards are drawn before this check, so they appear even for a type that has no pictures
    // configured.
    if (!look) return
    SetIcon(this.name_img, look.name)
    SetIcon(this.word_img, `charge_gift/gift_word${gift_type}.png`)
    SetIcon(this.icon_img, `res/icon/charge_gift_icon/gift_icon${gift_type}.png`)
    this.icon_img.moveTo(...look.icon_pos)
    this.bg_img.visible = look.icon_bg
  }

  private UpdateTimeView(end_time: number): void {
    // Hides the parent and not just the label, so what surrounds the time goes with it.
    this.time_lab.parent!.visible = end_time > 0
    if (end_time > 0)
      ShowCountdown(this.time_lab, end_time, { format: TIME_FORMAT, words: this.data.GetWords(WORD_TIME) })
    else StopCountdown(this.time_lab)
  }

  private ClickBuy(): void {
    // Fetched again at the click, since the gift may have ended or changed level after the button
    // was drawn.
    const gift = this.data.GetChargeGiftInfo(this.select_type)
    if (gift && welfare().CanBuyChargeGift(gift.gift_type)) {
      // The type is part of the plan and the level goes separately: type 3 at level 2 buys plan
      // CPT_CHARGE_GIFT_BEGIN + 3 with 2.
      Buy(CHARGE_PLAN_TYPE.CPT_CHARGE_GIFT_BEGIN + gift.gift_type, gift.gift_level)
    }
  }
}
