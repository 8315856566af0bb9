/*
 * Keeps what the server last sent about charge gifts, the two cards, the new player packs and the
 * rewarded videos, and joins it with the table config_welfare. The setters replace or patch that
 * state without drawing or announcing anything, so callers must refresh what they show themselves.
 * The getters find a table row by type and level, or by the kind of video, and most of them fall
 * back to a neutral value such as 0 or an empty text. Videos are stored by their place from
 * AdIndex, and counts, waits and button captions are worked out from that list when asked for.
 */
import type { Tables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { CHARGE_PLAN_TYPE } from '../../declarations/charge'
import {
  CardType,
  type ChargeGiftTriggerType,
  type ChargeGiftType,
  ChargeStatus,
  NewPlayerGiftState,
  RewardStatus,
} from '../../declarations/features/welfare'
import { PublicClass } from '../../declarations/PublicClass'
import { ADFromType } from '../../platform/ADCtrl'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { PriceOf } from './offers'
import type { AdInfo, ChargeGift } from './records'

type Config = Tables['config_welfare']
export type CardConfig = Config['month_card_info']

export interface Card {
  status: ChargeStatus
  daily_status: RewardStatus
}

const WORD_AD_WAIT = 3002
const WORD_AD_COUNT = 3003
const WORD_AD_LEVEL = 3006
const AD_TIME_FORMAT = 8
/** Of a kind that isn't counted here. */
const DEFAULT_AD_VIEWS = 5

/**
 * Both cards start on this one object. The setters put a new object in its place instead of
 * writing to its fields; a write to a field would change both cards at once.
 */
const NO_CARD: Card = { status: ChargeStatus.CS_CAN_BUY, daily_status: RewardStatus.RS_UNREACH }

/** The place of a kind in the messages and in the table. */
export const AdIndex = (kind: ADFromType): number => kind - ADFromType.ADFT_GetFreeRewardBegin

/** What the server told of gifts, cards and rewarded videos, with their table. */
export class WelfareData {
  private charge_gift_list = new Map<ChargeGiftType, ChargeGift>()
  private month_card = NO_CARD
  private month_buy_time = 0
  private forever_card = NO_CARD
  private new_player_gift_index = 0
  private new_player_gift_state = NewPlayerGiftState.NPGS_NOT_GET
  private new_player_login_remind = false
  private ad_info_list: AdInfo[] = []

  ResetData(): void {
    // Copies the fields of a fresh instance over this one, so whoever holds this object keeps a
    // working reference. The map and the list are new each time, and the login reminder is false
    // again.
    Object.assign(this, new WelfareData())
  }

  GetConfig<Name extends keyof Config>(name: Name): Config[Name] | undefined {
    // Undefined when the table isn't there, which is why the lookups in this class chain with ?.
    // and bring their own fallback.
    return JsonConfigManager.GetInstance().GetJson('config_welfare')?.[name]
  }

  /** With arguments the word's places are filled. */
  GetWords(key: number, ...args: unknown[]): string {
    return Lan(this.GetConfig('words')?.[key] ?? '', ...args)
  }

  GetChargeGiftConfig(type: ChargeGiftType, level: number) {
    // The row is found by type first, then by level. Place 1 holds the buy limit, 3 the trigger
    // type and 5 the rewards, so a change to the table's order has to be followed in the getters
    // below.
    return this.GetConfig('charge_gift_info')?.[type]?.[level]
  }

  GetChargeGiftBuyCountLimit(type: ChargeGiftType, level: number): number {
    return this.GetChargeGiftConfig(type, level)?.[1] ?? 0
  }

  GetChargeGiftTriggerType(type: ChargeGiftType, level: number): ChargeGiftTriggerType | undefined {
    return this.GetChargeGiftConfig(type, level)?.[3]
  }

  GetChargeGiftRewardConfig(type: ChargeGiftType, level: number): readonly ItemPair[] | undefined {
    return this.GetChargeGiftConfig(type, level)?.[5]
  }

  GetChargeGiftIconConfig(type: ChargeGiftType) {
    return this.GetConfig('charge_gift_icon')?.[type]
  }

  GetChargeGiftNameConfig(type: ChargeGiftType, level: number) {
    return this.GetConfig('charge_gift_name')?.[type]?.[level]
  }

  GetChargeGiftName(type: ChargeGiftType, level: number): string {
    return this.GetChargeGiftNameConfig(type, level)?.[0] ?? ''
  }

  /** Tenths of the full price; 0: no discount. */
  GetChargeGiftDiscount(type: ChargeGiftType, level: number): number {
    return this.GetChargeGiftNameConfig(type, level)?.[1] ?? 0
  }

  GetChargeGiftChargeGold(type: ChargeGiftType, level: number): number | undefined {
    // Each gift type has a charge plan of its own, counted from CPT_CHARGE_GIFT_BEGIN: type 2 asks
    // for the plan at that number plus 2, and the level is passed on to choose within it.
    return PriceOf(CHARGE_PLAN_TYPE.CPT_CHARGE_GIFT_BEGIN + type, level)
  }

  SetChargeGiftList(gifts: Map<ChargeGiftType, ChargeGift>): void {
    // The map is kept, not copied, and SetChargeGiftInfoChange writes into it later.
    this.charge_gift_list = gifts
  }

  SetChargeGiftInfoChange(gift: ChargeGift): void {
    // A negative level takes the gift off the list, while level 0 is an ordinary level and is
    // stored.
    if (gift.gift_level < 0) this.charge_gift_list.delete(gift.gift_type)
    else this.charge_gift_list.set(gift.gift_type, gift)
  }

  GetChargeGiftInfo(type: ChargeGiftType): ChargeGift | undefined {
    return this.charge_gift_list.get(type)
  }

  SetMonthCardInfo(status: ChargeStatus, daily_status: RewardStatus, buy_time: number): void {
    this.month_card = { status, daily_status }
    this.month_buy_time = buy_time
  }

  SetForeverCardInfo(status: ChargeStatus, daily_status: RewardStatus): void {
    this.forever_card = { status, daily_status }
  }

  GetCard(type: CardType): Card {
    // Whatever isn't CT_MONTH counts as the forever card, here and in GetCardConfig.
    return type === CardType.CT_MONTH ? this.month_card : this.forever_card
  }

  GetCardConfig(type: CardType): CardConfig | undefined {
    return this.GetConfig(type === CardType.CT_MONTH ? 'month_card_info' : 'forever_card_info')
  }

  GetMonthCardBuyTime(): number {
    return this.month_buy_time
  }

  GetForeverCardConfig<Key extends keyof Config['forever_card_info']>(key: Key) {
    return this.GetConfig('forever_card_info')?.[key]
  }

  SetNewPlayerGiftInfo(index: number, status: NewPlayerGiftState): void {
    this.new_player_gift_index = index
    this.new_player_gift_state = status
  }

  GetNewPlayerGiftIndex(): number {
    return this.new_player_gift_index
  }

  GetNewPlayerGiftStatus(): NewPlayerGiftState {
    return this.new_player_gift_state
  }

  /** The last pack stays on show when the chain is finished. */
  GetNewPlayerCurGiftConfig() {
    const packs = this.GetConfig('new_player_gift')?.gift_bag_info ?? []
    // With three packs and index 3 this takes place 2, the last one. With no packs the place is
    // -1, which gives undefined.
    return packs[Math.min(this.new_player_gift_index, packs.length - 1)]
  }

  IsBuyAllNewPlayerGift(): boolean {
    // The index counts from 0, so with three packs the chain is finished from index 3 on. Without
    // the table the length counts as 0 and the answer is true.
    return this.new_player_gift_index >= (this.GetConfig('new_player_gift')?.gift_bag_info.length ?? 0)
  }

  SetNewPlayerGiftAlreadyRemind(): void {
    this.new_player_login_remind = true
  }

  /** The dialog has been open since the login. */
  GetNewPlayerGiftLoginRemind(): boolean {
    return this.new_player_login_remind
  }

  SCAdInfo(list: AdInfo[]): void {
    this.ad_info_list = list
  }

  SCAdInfoChange(type: number, info: AdInfo): void {
    // The type is already a place in the list, not an ADFromType, so AdIndex must not be applied
    // to it. Places outside 0 to ADFT_GetFreeRewardCount - 1 are dropped.
    if (type >= 0 && type < ADFromType.ADFT_GetFreeRewardCount) this.ad_info_list[type] = info
  }

  GetADInfoList(): readonly AdInfo[] {
    return this.ad_info_list
  }

  GetAdReward(kind: ADFromType): ItemPair {
    // Only the first reward of the row is used; [0, 0] stands for no reward.
    return this.GetAdConfig(kind)?.[4][0] ?? [0, 0]
  }

  GetAdCount(kind: ADFromType): [used: number, allowed: number] {
    return [this.ad_info_list[AdIndex(kind)]?.day_count ?? 0, this.GetAdConfig(kind)?.[3] ?? DEFAULT_AD_VIEWS]
  }

  /** Seconds until the next view; nothing for a kind that the server hasn't told of. */
  GetAdWait(kind: ADFromType): number | undefined {
    const info = this.ad_info_list[AdIndex(kind)]
    // With a next view at 1000 and server time 940 this gives 60; at 1010 it gives 0, not -10.
    // Callers must tell 0, which means ready, from undefined.
    return info && Math.max(info.next_ad_time - TimeUtil.ServerTime(), 0)
  }

  /** The text is the caption of the kind's button: the wait, or the views of today. */
  GetAdCoolTime(kind: ADFromType): [is_waiting: boolean, text: string] {
    const wait = this.GetAdWait(kind)
    if (wait === undefined) return [false, '']
    const [used, allowed] = this.GetAdCount(kind)
    // Used-up views win over a wait that is still running. With 2 of 5 views used, the word is
    // filled with 2, 5 and 3. A false flag therefore doesn't mean that a view is left; GetAdCount
    // tells that.
    if (wait === 0 || used === allowed) return [false, this.GetWords(WORD_AD_COUNT, used, allowed, allowed - used)]
    const time = TimeUtil.GetCountdown(wait, TimeUtil.GetTimeDefaultFormat(AD_TIME_FORMAT))
    return [true, this.GetWords(WORD_AD_WAIT, time)]
  }

  CheckADLevel(kind: ADFromType): [is_allowed: boolean, text: string] {
    // A kind without a row needs level 0. The text is filled only on refusal.
    const level = this.GetAdConfig(kind)?.[1] ?? 0
    const is_allowed = PublicClass.MainRoleInfo.GetInstance().GetMainRoleLevel() >= level
    return [is_allowed, is_allowed ? '' : this.GetWords(WORD_AD_LEVEL, level)]
  }

  private GetAdConfig(kind: ADFromType) {
    // The one place where a kind becomes a row of ad_info. Place 1 of the row is the needed level,
    // 3 the views allowed and 4 the rewards.
    return this.GetConfig('ad_info')?.[AdIndex(kind)]
  }
}
