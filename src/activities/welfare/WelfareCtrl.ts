/*
 * Ties together the stored welfare data, the dialogs that show it and the icons on the main
 * screen. Messages arrive through the setters, which write to WelfareData first and refresh
 * dialogs, icons and reminders afterwards, so that these read the new state. The dialogs and icons
 * ask back here whether something is open, active or claimable. Charge gifts and new players'
 * packs can also offer themselves through Popups.
 */
import { CookieKey } from '../../core/CookieKey'
import { CookieWrapper } from '../../core/CookieWrapper'
import { TimeUtil } from '../../core/TimeUtil'
import { FunctionRemindType } from '../../declarations/FunctionRemindType'
import {
  CardType,
  ChargeGiftStatus,
  ChargeGiftTriggerType,
  ChargeGiftType,
  ChargeStatus,
  type NewPlayerGiftState,
  RewardStatus,
} from '../../declarations/features/welfare'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { EffectAction } from '../../declarations/presentation'
import { IsPayHidden } from '../../main/MainIcons'
import { ADFromType } from '../../platform/ADCtrl'
import { GameUtil } from '../../platform/GameUtil'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import { Popups } from '../../ui/base/Popups'
import { UICreater } from '../../ui/base/UICreater'
import { Toast } from '../../ui/Toast'
import { CommonBGDialog, OpenFramed, Redraw } from '../../ui/windows/CommonBGDialog'
import { ADMessageView } from './ADMessageView'
import { AdReminds } from './AdReminds'
import { BenefitCardDialog } from './BenefitCardDialog'
import { ChargeGiftDialog } from './ChargeGiftDialog'
import { ChargeGiftIcon } from './ChargeGiftIcon'
import { NewPlayerGiftDialog } from './NewPlayerGiftDialog'
import { NewPlayerIcon } from './NewPlayerIcon'
import type { AdInfo, ChargeGift } from './records'
import { type Card, WelfareData } from './WelfareData'

const CHARGE_GIFT = 'ChargeGiftDialog'
const BENEFIT_CARD = 'BenefitCardDialog'
const NEW_PLAYER = 'NewPlayerGiftDialog'
const AD_WINDOW = 'ad_message_view'
const AD_VIEW = 'ADMessageView'

const WORD_GIFT_OVER = 1100
const WORD_GIFT_SOLD_OUT = 1101
const WORD_AD_TITLE = 3001
const CARD_EVENTS = { [CardType.CT_MONTH]: 'month_card', [CardType.CT_FOREVER]: 'lifelong_card' }

/**
 * A count of 3 gives 0, 1 and 2, so the gift types have to be numbered from 0 without gaps.
 */
const GIFT_TYPES: ChargeGiftType[] = [...Array(ChargeGiftType.CGT_COUNT).keys()]
const { CGTT_COUNT } = ChargeGiftTriggerType
const RoleLevel = () => PublicClass.MainRoleInfo.GetInstance().GetMainRoleLevel()

/** Charge gifts, benefit cards, the new players' packs and the rewards for videos. */
export class WelfareCtrl extends H5BaseCtrl {
  private static _Instance: WelfareCtrl | null = null
  /**
   * Has to stay above the reminders and the new players' icon: field initialisers run in order,
   * and both are handed this object.
   */
  private readonly data = new WelfareData()
  private readonly ads = new AdReminds(this.data)
  /**
   * Both callbacks work out the gifts anew on each call, so the countdown and the opened list
   * follow the current data.
   */
  private readonly charge_gift_icon = new ChargeGiftIcon(
    () => this.GetActiveChargeGiftMinEndTime(CGTT_COUNT),
    () => this.OpenChargeGiftDialog(this.GetActiveChargeGiftList(CGTT_COUNT)),
  )
  private readonly new_player_icon = new NewPlayerIcon(this.data, () => this.OpenNewPlayerGiftDialog())

  static GetInstance(): WelfareCtrl {
    WelfareCtrl._Instance ??= new WelfareCtrl()
    return WelfareCtrl._Instance
  }

  private constructor() {
    super()
    UICreater.RegisterView(CHARGE_GIFT, ChargeGiftDialog, this.data)
    UICreater.RegisterView(BENEFIT_CARD, BenefitCardDialog, this.data)
    UICreater.RegisterView(NEW_PLAYER, NewPlayerGiftDialog, this.data)
    UICreater.RegisterView(AD_VIEW, ADMessageView)
    UICreater.RegisterView(AD_WINDOW, CommonBGDialog, [AD_VIEW, '', 502, 330])
  }

  GetData(): WelfareData {
    return this.data
  }

  override ResetData(): void {
    this.data.ResetData()
    this.ads.Clear()
    // This also stops the icon's timer, which would otherwise go on ticking after the reset.
    this.charge_gift_icon.Remove()
    this.new_player_icon.ClearEffect()
  }

  override OnLoginComplete(): void {
    this.UpdateNewPlayerIcon()
  }

  override OnLevelChange(level: number): void {
    this.UpdateNewPlayerIcon()
    this.CheckPopNewPlayerGiftView(level)
  }

  SetChargeGiftList(gifts: Map<ChargeGiftType, ChargeGift>): void {
    this.data.SetChargeGiftList(gifts)
    // The whole list has been replaced, so an open dialog is told to refresh every type.
    UICreater.GetOpenedView<ChargeGiftDialog>(CHARGE_GIFT)?.UpdateView(...GIFT_TYPES)
    this.charge_gift_icon.Update()
  }

  SetChargeGiftInfoChange(gift: ChargeGift): void {
    const { gift_type, gift_level } = gift
    // Has to be read before the new gift is stored, because afterwards the former state can't be
    // told.
    const was_active = this.CheckChargeGiftActive(gift_type)
    this.data.SetChargeGiftInfoChange(gift)
    const is_active = this.CheckChargeGiftActive(gift_type)
    const is_counted = this.data.GetChargeGiftTriggerType(gift_type, gift_level) === CGTT_COUNT
    // A counted gift that has just become active offers itself, and one that isn't counted closes
    // the dialog when it is no longer active. Other changes, such as a counted gift running out,
    // only refresh a dialog that is open.
    if (is_counted && is_active && !was_active) {
      const offer = () => this.OpenChargeGiftDialog(this.GetActiveChargeGiftList(CGTT_COUNT), gift_type)
      Popups.Show(CHARGE_GIFT, offer)
    } else if (!is_counted && !is_active) UICreater.DestroyView(CHARGE_GIFT)
    else UICreater.GetOpenedView<ChargeGiftDialog>(CHARGE_GIFT)?.UpdateView(gift_type)
    this.charge_gift_icon.Update()
  }

  /** The second at which a gift ends still counts. */
  CheckChargeGiftActive(gift_type: ChargeGiftType): boolean {
    // An unknown gift has no status and so isn't active. An end time of 0 means that it never
    // ends; with an end of 100 it is active at 100 but not at 101.
    const gift = this.data.GetChargeGiftInfo(gift_type)
    if (gift?.gift_status !== ChargeGiftStatus.CGS_CAN_BUY) return false
    return gift.end_time === 0 || TimeUtil.ServerTime() <= gift.end_time
  }

  CanBuyChargeGift(gift_type: ChargeGiftType, send_info = true): boolean {
    // Left undefined when the gift isn't active, which lets the message below tell a gift that is
    // over from one that is sold out. With a limit of 3, a count of 2 may still buy and a count of
    // 3 may not.
    const gift = this.CheckChargeGiftActive(gift_type) ? this.data.GetChargeGiftInfo(gift_type) : undefined
    if (gift && gift.buy_count < this.data.GetChargeGiftBuyCountLimit(gift_type, gift.gift_level)) return true
    if (send_info) Toast(this.data.GetWords(gift ? WORD_GIFT_SOLD_OUT : WORD_GIFT_OVER))
    return false
  }

  GetActiveChargeGiftList(trigger_type?: ChargeGiftTriggerType): ChargeGiftType[] {
    // Keeps the order of the types. Without a trigger type, all active gifts are returned.
    return GIFT_TYPES.filter(type => this.CheckChargeGiftActive(type)).filter(
      type => trigger_type === undefined || this.data.GetChargeGiftTriggerType(type, 0) === trigger_type,
    )
  }

  /** -1: none of them ends. */
  GetActiveChargeGiftMinEndTime(trigger_type?: ChargeGiftTriggerType): number {
    // Ends of 0, 500 and 300 give 300, as 0 is dropped. If no end remains, the -1 makes the time
    // left negative, and ChargeGiftIcon removes itself.
    const ends = this.GetActiveChargeGiftList(trigger_type)
      .map(type => this.data.GetChargeGiftInfo(type)!.end_time)
      .filter(end => end > 0)
    return ends.length ? Math.min(...ends) : -1
  }

  OpenChargeGiftDialog(type_list: readonly ChargeGiftType[] | undefined, select_type?: ChargeGiftType): void {
    if (!IsPayHidden())
      UICreater.CreateView<ChargeGiftDialog>(CHARGE_GIFT)?.OpenChargeGiftDialog(type_list, select_type)
  }

  SetMonthCardInfo(status: ChargeStatus, daily_status: RewardStatus, buy_time: number, is_show_effect: boolean): void {
    // Taken before the change so that OnCardChange can compare. This needs the setter to store a
    // new card and not alter this one in place.
    const old = this.data.GetCard(CardType.CT_MONTH)
    this.data.SetMonthCardInfo(status, daily_status, buy_time)
    this.OnCardChange(CardType.CT_MONTH, old, is_show_effect)
  }

  SetForeverCardInfo(status: ChargeStatus, daily_status: RewardStatus, is_show_effect: boolean): void {
    const old = this.data.GetCard(CardType.CT_FOREVER)
    this.data.SetForeverCardInfo(status, daily_status)
    this.OnCardChange(CardType.CT_FOREVER, old, is_show_effect)
  }

  IsMonthCardAlreadyBuy(): boolean {
    return this.data.GetCard(CardType.CT_MONTH).status === ChargeStatus.CS_ALREADY_BUY
  }

  IsForeverCardAlreadyBuy(): boolean {
    return this.data.GetCard(CardType.CT_FOREVER).status === ChargeStatus.CS_ALREADY_BUY
  }

  /** Whether videos are skipped, which only the month card does. */
  HasBenefitCard(): boolean {
    return this.IsMonthCardAlreadyBuy()
  }

  IsBenefitCardOpen(): boolean {
    const gate = PublicClass.NewFunctionNoticeCtrl.GetInstance()
    return GameUtil.IsWXSDKShowPay() && gate.CheckFunctionOpen(IconType.BenefitCard, false)
  }

  GetBenefitCardRemind(): boolean {
    const is_claimable = (type: CardType) => this.data.GetCard(type).daily_status === RewardStatus.RS_CAN_GET
    // One claimable card is enough, but nothing is reminded of while the cards aren't open.
    return this.IsBenefitCardOpen() && [CardType.CT_MONTH, CardType.CT_FOREVER].some(is_claimable)
  }

  OpenBenefitCardDialog(): void {
    if (!IsPayHidden()) UICreater.OpenView(BENEFIT_CARD)
  }

  SetNewPlayerGiftInfo(index: number, status: NewPlayerGiftState): void {
    this.data.SetNewPlayerGiftInfo(index, status)
    Redraw(NEW_PLAYER)
    this.UpdateNewPlayerIcon()
  }

  CheckNewPlayerGiftOpen(): boolean {
    const config = this.data.GetConfig('new_player_gift')
    // A missing config counts as closed, and so does a chain that is bought to its end. Both
    // limits below are inclusive: with an open level of 10, level 10 is enough.
    if (!config || this.data.IsBuyAllNewPlayerGift()) return false
    return RoleLevel() >= config.open_level && TimeUtil.GetKaifuShowDay() >= config.kaifu_day
  }

  OpenNewPlayerGiftDialog(): void {
    if (IsPayHidden()) return
    UICreater.OpenView(NEW_PLAYER)
    // The mark has to be set before the icon is refreshed, since UpdateRemind reads it to decide
    // on the dot.
    this.data.SetNewPlayerGiftAlreadyRemind()
    this.new_player_icon.UpdateRemind()
  }

  /** The packs offer themselves at one level, and without a level after a lost fight, though not after each. */
  CheckPopNewPlayerGiftView(cur_level?: number): void {
    const config = this.data.GetConfig('new_player_gift')
    if (!config || !GameUtil.IsWXSDKShowPay() || this.data.IsBuyAllNewPlayerGift()) return
    const offer = () => Popups.Show(NEW_PLAYER, () => this.OpenNewPlayerGiftDialog())
    // A call with a level ends here whether it matched or not, so it neither checks nor restarts
    // the waiting time below.
    if (cur_level !== undefined) {
      if (cur_level === config.pop_view_level) offer()
      return
    }
    const cookies = CookieWrapper.GetInstance()
    // If no time was saved, this gives 0 or NaN, and neither holds the offer back.
    const last_time = Number(cookies.GetRoleCookie(CookieKey.NEW_PLAYER_GIFT_POP_VIEW))
    const now = TimeUtil.ServerTime()
    // With a last time of 1000 and an interval of 600, the offer is held back at 1599 and made at
    // 1600. Players above the lower level limit don't get it at all.
    if (RoleLevel() > config.pop_lower_level || last_time + config.pop_view_interval > now) return
    offer()
    // Saved as soon as the offer is handed to Popups, so the waiting time doesn't depend on what
    // the player does with it.
    cookies.SaveRoleAlwaysCookie(CookieKey.NEW_PLAYER_GIFT_POP_VIEW, now)
  }

  SCAdInfo(list: AdInfo[]): void {
    this.data.SCAdInfo(list)
    this.ads.UpdateAll()
  }

  SCAdInfoChange(type: number, info: AdInfo): void {
    this.data.SCAdInfoChange(type, info)
    // The message counts its types from 0, while the reminders use ADFromType, where these kinds
    // start at an offset: type 2 becomes the start plus 2. The data keeps the plain type.
    this.UpdateADRemind(type + ADFromType.ADFT_GetFreeRewardBegin)
  }

  /** Whether the reward of that kind can be had now. */
  CheckADRemind(ad_fromtype: ADFromType, is_check_cool_time = true): boolean {
    return this.ads.Check(ad_fromtype, is_check_cool_time)
  }

  UpdateADRemind(...ad_fromtypes: ADFromType[]): void {
    this.ads.Update(...ad_fromtypes)
  }

  OpenAdMessageView(ad_fromtype: ADFromType): void {
    OpenFramed(AD_WINDOW, ad_fromtype, this.data.GetWords(WORD_AD_TITLE))
  }

  CloseAdMessageView(): void {
    UICreater.DestroyView(AD_WINDOW)
  }

  private OnCardChange(type: CardType, old: Card, is_show_effect: boolean): void {
    const { status, daily_status } = this.data.GetCard(type)
    const { buy_reward = [], daily_reward = [] } = this.data.GetCardConfig(type) ?? {}
    // A changed status shows the buying reward together with the daily one; if only the daily
    // status changed, the daily reward is shown alone. Without the effect flag neither is shown.
    const is_new = status !== old.status
    if (is_show_effect && (is_new || daily_status !== old.daily_status)) {
      const items = is_new ? buy_reward.concat(daily_reward) : daily_reward
      PublicClass.GetNewItemCtrl.GetInstance().OpenView(items, EffectAction.EA_CONGRATULATIONS)
    }
    Redraw(BENEFIT_CARD)
    PublicClass.FunctionRemindCtrl.GetInstance().CheckRemind(FunctionRemindType.BENEFIT_CARD_BTN)
    // Tied to the change, so a repeated message about a card already bought isn't logged again.
    if (is_new && status === ChargeStatus.CS_ALREADY_BUY) {
      PublicClass.WebLogCtrl.GetInstance().SdkCustomEvent(CARD_EVENTS[type])
    }
  }

  private UpdateNewPlayerIcon(): void {
    // Run after the login, a new level and news of a pack, since each of these can change whether
    // the chain is open.
    this.new_player_icon.Show(GameUtil.IsWXSDKShowPay() && this.CheckNewPlayerGiftOpen())
  }
}
