import type { Tables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { LogUtil } from '../../core/logs/LogUtil'
import { ONE_DAY, TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { RewardStatus } from '../../declarations/features/welfare'
import { PlatformConfig } from '../../platform/platform_config'

type Config = Tables['config_kaifu_activity']

export interface DiscountGoods {
  /** By which it is counted and bought; an empty slot may come before it. */
  slot: number
  config: Config['item_pool'][number]
}

/** After those of the tasks. */
export enum BoxTaskWord {
  Unreached = 3,
  Claimed = 4,
}

export enum GiftWord {
  SoldOut = 2,
  Limit = 3,
  Discount = 4,
  /** Goes before `SoldOut`. */
  Refreshes = 5,
}

export const SIGN_DAYS = 7

const GetConfig = () => JsonConfigManager.GetInstance().GetJson('config_kaifu_activity')

/** Rows may stand in a list or by their numbers. */
function OfChannel<Rows extends object>(by_channel: Record<string, Rows> = {}): Rows | undefined {
  const own = by_channel[PlatformConfig.DitchName]
  return own && Object.keys(own).length ? own : by_channel.default
}

/** What the server told of the activity of its first days, with its table. */
export class KaifuActivityData {
  private seven_day_reward_status: RewardStatus | null = null
  private seven_day_get_reward_day = 0
  private box_task_status: RewardStatus[] | null = null
  private box_task_data: number[] = []
  private gift_buy_count_list: number[] = []
  private daily_refresh_count = 0
  private goods_list: number[] = []
  private shop_buy_count_list: number[] = []

  /** Through a reconnect the rest stays until the server's next pushes replace it. */
  ResetData(back_to_login: boolean): void {
    this.seven_day_reward_status = null
    this.seven_day_get_reward_day = 0
    if (!back_to_login) return
    this.box_task_status = null
    this.box_task_data = []
    this.SCKaifuGiftInfo([])
    this.SCKaifuShopInfo(0, 0, [], [])
  }

  SCKaifuSignInfo(status: RewardStatus, day: number): void {
    this.seven_day_reward_status = status
    this.seven_day_get_reward_day = day
  }

  SCKaifuBoxTaskList(statuses: RewardStatus[], progress: number[]): void {
    this.box_task_status = statuses
    this.box_task_data = progress
  }

  SCKaifuBoxTaskInfoChange(index: number, status: RewardStatus, progress: number): void {
    if (!this.box_task_status || !(index in this.box_task_status)) return
    this.box_task_status[index] = status
    this.box_task_data[index] = progress
  }

  SCKaifuGiftInfo(counts: number[]): void {
    this.gift_buy_count_list = counts
  }

  SCKaifuShopInfo(refreshes: number, _goods_num: number, goods: number[], counts: number[]): void {
    this.daily_refresh_count = refreshes
    this.goods_list = goods
    this.shop_buy_count_list = counts
  }

  SCKaifuShopItemInfoChange(slot: number, count: number): void {
    if (slot in this.shop_buy_count_list) this.shop_buy_count_list[slot] = count
  }

  readonly GetSevenDayRewardState = () => this.seven_day_reward_status
  readonly GetSevenDayGetRewardDay = () => this.seven_day_get_reward_day
  readonly GetAllBoxTaskStatus = () => this.box_task_status
  readonly GetBoxTaskStatusByIndex = (index: number) => this.box_task_status?.[index] ?? 0
  readonly GetBoxTaskDataByIndex = (index: number) => this.box_task_data[index] ?? 0
  readonly GetGiftBuyCountByIndex = (index: number) => this.gift_buy_count_list[index] ?? 0
  readonly GetShopBuyCountByIndex = (slot: number) => this.shop_buy_count_list[slot] ?? 0
  readonly GetDailyRefreshCount = () => this.daily_refresh_count

  readonly GetTabBtnWord = (key: number) => GetConfig()?.tab_btn_words[key] ?? ''
  readonly GetWords = (key: number) => GetConfig()?.words[key] ?? ''
  readonly GetSevenDayRewards = () => GetConfig()?.seven_day_reward_info ?? []
  readonly GetSevenDayOpenKaifuDays = () => GetConfig()?.seven_day_open_kaifu_days ?? 0
  readonly GetSevenDayWords = (day: number) => GetConfig()?.seven_day_words[day] ?? ''
  readonly GetAllBoxTaskConfig = () => GetConfig()?.box_task_info ?? []
  readonly GetBoxTaskConfigByIndex = (index: number) => GetConfig()?.box_task_info[index]
  readonly GetBoxTaskWord = (key: number) => GetConfig()?.box_task_words[key] ?? ''
  readonly GetGiftWord = (key: number) => GetConfig()?.gift_words[key] ?? ''
  readonly GetShopConfig = () => GetConfig()?.item_pool ?? []
  readonly GetDailyRefreshMaxCount = () => GetConfig()?.daily_refresh_count ?? 0
  readonly GetAllGiftConfig = () => OfChannel(GetConfig()?.gift_info) ?? []
  readonly GetAllGiftClientConfig = () => OfChannel(GetConfig()?.gift_client_info)
  readonly GetGiftCleintConfigByIndex = (index: number) => this.GetAllGiftClientConfig()?.[index]

  GetEndTime(): number {
    return TimeUtil.GetKaifuTime() + this.GetSevenDayOpenKaifuDays() * ONE_DAY
  }

  /** From 0. A card stays today's after it is claimed. */
  GetTodayCard(): number {
    return this.seven_day_get_reward_day - Number(this.seven_day_reward_status === RewardStatus.RS_ALREADY_GET)
  }

  GetBoxTaskName(index: number): string {
    const task = this.GetBoxTaskConfigByIndex(index)
    return task ? Lan(this.GetBoxTaskWord(task[0] + 1), task[1]) : ''
  }

  GetAllDiscountShopList(): DiscountGoods[] {
    const pool = this.GetShopConfig()
    return this.goods_list.flatMap((index, slot) => {
      const config = pool[index]
      if (!config && index >= 0 && pool.length)
        LogUtil.Error('KaifuActivityData', `找不到折扣商品配置: index = ${index}`)
      return config ? [{ slot, config }] : []
    })
  }

  /** Of the next refresh, after so many today. */
  GetRefreshConsumeByCount(count: number): number {
    return GetConfig()?.refresh_consume.findLast(([from_count]) => from_count <= count)?.[1] ?? 0
  }
}
