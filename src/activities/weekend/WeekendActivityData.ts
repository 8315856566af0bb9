/*
 * Joins what the server has told of the weekend, kept in `info`, with the weekend table in JSON.
 * `activity_index` picks the table entry, and end time, claim rows, exchange rows and buff are
 * worked out from that entry on each call, so nothing has to be kept in step when `info` changes.
 * Words missing from the table come out as empty strings.
 */
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { ONE_DAY, TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import {
  BuffsOf,
  ClaimRowsOf,
  type ClaimType,
  ExchangeRowsOf,
  FindWeekend,
  NO_WEEKEND,
  type RandBuffType,
  ShopExchangeLimitType,
  type ViewType,
  type WeekendWord,
} from '../../declarations/features/weekend'
import { RewardStatus } from '../../declarations/features/welfare'

/** The days signed in, or the shells topped up or spent, with the status of each row. */
export interface RewardInfo {
  amount: number
  statuses: RewardStatus[]
}

/** By the row of the exchange. */
export interface ExchangeCounts {
  daily: number[]
  total: number[]
}

export interface WeekendInfo {
  activity_index: number
  buff_index: number
  /** By their `ClaimType`. */
  rewards: RewardInfo[]
  counts: ExchangeCounts
}

const SATURDAY = 6
const WEEK = 7 * ONE_DAY

const GetJson = () => JsonConfigManager.GetInstance().GetJson('minigame/config_weekend_activity')
/**
 * Builds a new object on each call, so that arrays filled for one session are not shared with the
 * state after a reset.
 */
const NoWeekend = (): WeekendInfo => ({
  activity_index: NO_WEEKEND,
  buff_index: 0,
  rewards: [],
  counts: { daily: [], total: [] },
})

/** What the server told of this weekend, with its table. */
export class WeekendActivityData {
  info = NoWeekend()

  ResetData(): void {
    this.info = NoWeekend()
  }

  readonly GetWords = (key: WeekendWord) => GetJson()?.words[key] ?? ''
  readonly GetBannerWords = (type: ViewType) => GetJson()?.banner_words[type] ?? ''
  readonly GetFarewell = () => GetJson()?.farewell ?? ''
  readonly GetNameTemplate = (type: ClaimType) => GetJson()?.name_template[type] ?? ''
  readonly GetExchangeShowItem = () => GetJson()?.exchange_show_item ?? 0
  readonly GetExchangeLimitName = (type: ShopExchangeLimitType) => GetJson()?.exchange_limit_name[type] ?? ''
  readonly GetOpenActivityConfig = () => FindWeekend(GetJson() ?? { activity_info: [] }, this.info.activity_index)

  /**
   * Weekends are counted from 1, one week apart, from the first Saturday found. With index 3 and 2
   * days the end is first + 14 + 2 days. Without an open weekend the result is 0.
   */
  GetActivityEndTime(): number {
    const [, days] = this.GetOpenActivityConfig() ?? []
    if (days === undefined) return 0
    const first = TimeUtil.GetNextWeekDayTime(SATURDAY, TimeUtil.GetKaifuTime())
    return first + (this.info.activity_index - 1) * WEEK + days * ONE_DAY
  }

  /**
   * The amount stops at the target, so 7 days against a target of 5 show as 5. `index` is the
   * row's place in the table, which a claim needs after the list has been sorted.
   */
  GetClaimRows(type: ClaimType) {
    const { amount = 0, statuses = [] } = this.info.rewards[type] ?? {}
    return ClaimRowsOf(this.GetOpenActivityConfig(), type).map(([target, rewards], index) => ({
      index,
      target,
      rewards,
      amount: Math.min(amount, target),
      status: statuses[index] ?? RewardStatus.RS_UNREACH,
    }))
  }

  /**
   * `SELT_0` reads the count over the whole activity, another limit type that of the day. A row
   * without a count has used 0.
   */
  GetExchangeRows() {
    const { daily, total } = this.info.counts
    return ExchangeRowsOf(this.GetOpenActivityConfig()).map(
      ([got, got_num, limit_type, limit, paid, paid_num], index) => ({
        index,
        goods: [got, got_num] as const,
        price: [paid, paid_num] as const,
        limit_type,
        limit,
        used: (limit_type === ShopExchangeLimitType.SELT_0 ? total : daily)[index] ?? 0,
      }),
    )
  }

  /** Nothing unless the table knows its type. */
  GetCurBuff() {
    const weekend = this.GetOpenActivityConfig()
    const buff = BuffsOf(weekend)[this.info.buff_index]
    const texts = buff && GetJson()?.buff_info[buff[0]]
    if (!weekend || !buff || !texts) return null
    const [type, , params] = buff
    return { type, percent: params[0], name: texts[0], desc: Lan(texts[1], ...params, weekend[2][2]) }
  }

  /**
   * Gives 0 without a buff or with one of another type, so callers need no null check.
   */
  GetBuffPercent(type: RandBuffType): number {
    const buff = this.GetCurBuff()
    return buff?.type === type ? buff.percent : 0
  }
}
