import type { Tables } from '../../../../generated/tables'
import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { TimeUtil } from '../../../core/TimeUtil'
import { Lan } from '../../../core/text/Language'
import { type ActivityStatus, RewardStatus } from '../../../declarations/features/welfare'
import { InvestPlan } from './InvestPlan'

type Config = Tables['config_gift_package']

export interface ContinuousCharge {
  /** The row of the table that is in force; -1: none. */
  open_index: number
  daily_reward_status: RewardStatus
  /** Today counts as a charged day already. */
  daily_is_charge: boolean
  daily_charge_gold: number
  day_status_list: readonly RewardStatus[]
}

/** What the server told of packs, plans and charged days, with their table. */
export class GiftPackageData {
  level_plan = new InvestPlan()
  box_plan = new InvestPlan()
  continuous_charge: ContinuousCharge = {
    open_index: -1,
    daily_reward_status: RewardStatus.RS_UNREACH,
    daily_is_charge: false,
    daily_charge_gold: 0,
    day_status_list: [],
  }
  private daily_buy_count_list: readonly number[] = []
  private limit_activity_status = -1
  private limit_end_time = -1
  private limit_buy_count_list: number[] = []

  ResetData(): void {
    Object.assign(this, new GiftPackageData())
  }

  GetConfig<Name extends keyof Config>(name: Name): Config[Name] | undefined {
    return JsonConfigManager.GetInstance().GetJson('config_gift_package')?.[name]
  }

  /** With arguments the word's places are filled. */
  GetWords(key: number, ...args: unknown[]): string {
    return Lan(this.GetConfig('words')?.[key] ?? '', ...args)
  }

  SetDaliyGiftList(list: readonly number[]): void {
    this.daily_buy_count_list = list
  }

  GetDaliyGiftList(): readonly number[] {
    return this.daily_buy_count_list
  }

  /** Not before the server has told today's counts. */
  CanBuyDailyGift(index: number): boolean {
    const count = this.daily_buy_count_list[index]
    return count !== undefined && count < (this.GetConfig('daily_gift_info')?.[index]?.[1] ?? 0)
  }

  SetTimeLimitGiftInfo(activity_status: ActivityStatus, end_time: number, buy_count_list: number[]): void {
    this.limit_activity_status = activity_status
    this.limit_end_time = end_time
    this.limit_buy_count_list = buy_count_list
  }

  SetTimeLimitGiftInfoChange(gift_type: number, buy_count: number): void {
    if (buy_count >= 0 && gift_type in this.limit_buy_count_list) this.limit_buy_count_list[gift_type] = buy_count
  }

  GetTimeLimitGiftEndTime(): number {
    return this.limit_end_time
  }

  GetTimeLimitGiftState(): number {
    return this.limit_activity_status
  }

  GetTimeLimitGiftBuyCount(index: number): number {
    return this.limit_buy_count_list[index] ?? 0
  }

  /** The gifts that a role of this level sees today. Each keeps its index in the table, by which it is sold. */
  GetShownTimeLimitGifts(level: number) {
    return (this.GetConfig('time_limit_gift')?.gift_info ?? [])
      .map(([name, limit, [min_level, min_day], rewards], index) => ({
        index,
        name,
        limit,
        min_level,
        min_day,
        rewards,
      }))
      .filter(({ min_level, min_day }) => level >= min_level && TimeUtil.GetKaifuShowDay() >= min_day)
  }

  GetContinuousChargeConfig() {
    return this.GetConfig('continuous_charge_activity')?.[this.continuous_charge.open_index]
  }

  /** The row whose days hold today, whatever the server says; -1: none. */
  GetOpenIndexClient(): number {
    const day = TimeUtil.GetKaifuShowDay()
    return this.GetConfig('continuous_charge_activity')?.findIndex(([[first, end]]) => first <= day && day < end) ?? -1
  }

  GetRewardStatus(index: number): RewardStatus {
    return this.continuous_charge.day_status_list[index] ?? RewardStatus.RS_UNREACH
  }

  /** The row that today's top-ups work towards, or have reached. Rows count charged days, not those of the calendar. */
  GetContinuousChargeDay(): number {
    const { open_index, daily_is_charge, day_status_list } = this.continuous_charge
    if (open_index < 0) return 0
    const row = day_status_list.slice(daily_is_charge ? 1 : 0).indexOf(RewardStatus.RS_UNREACH)
    return row < 0 ? day_status_list.length : row
  }

  GetContinuousChargeTotalDay(): number {
    const { open_index, day_status_list } = this.continuous_charge
    return open_index < 0 ? 0 : [...day_status_list, RewardStatus.RS_UNREACH].indexOf(RewardStatus.RS_UNREACH)
  }
}
