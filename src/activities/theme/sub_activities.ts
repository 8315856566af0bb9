/*
 * Turns the definitions of the theme's tasks, gifts and login days, together with the progress
 * held in the main data, into lists that the tabs can show. Definition rows are arrays read by
 * position, with the rewards at their end. Nothing is cached: a list is built anew on each call,
 * and the reminders for tasks and days are derived from those same lists, so they agree with what
 * the tab shows.
 */
import { DailyActivityType } from '../../declarations/features/scheduled'
import {
  ActivityThemeRewardState,
  GetPairs,
  type GiftVariant,
  type LoginVariant,
  type TaskVariant,
} from '../../declarations/features/theme'
import { Goal, type Task, THEME_GOALS } from '../../declarations/goals'
import { GameUtil } from '../../platform/GameUtil'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { SortByClaim } from '../../ui/widgets/tasks/TaskRow'
import { GetRows } from '../scheduled/DailyActivityData'
import { ActivityThemeBase } from './ActivityThemeBase'
import { GetThemeTable } from './ActivityThemeData'

const { ATRS_CAN_GET, ATRS_HAS_GOT } = ActivityThemeRewardState

/** Of a task or a gift, and of a day. */
const SHOWN_REWARDS = 3
const DAY_REWARDS = 2

export interface ThemeTask {
  /** Its place in the definition, by which the server knows it. */
  index: number
  task: Task
  progress: number
  state: ActivityThemeRewardState
  rewards: ItemPair[]
}

export class ActivityThemeTask extends ActivityThemeBase<TaskVariant> {
  readonly activity_type = DailyActivityType.DAT_ACTIVITY_THEME_TASK
  readonly view_name = 'ActivityThemeTaskView'

  GetRemind(): boolean {
    return this.GetTaskConfigList().some(({ state }) => state === ATRS_CAN_GET)
  }

  /** What can be claimed comes first. Spending coins is never asked for. */
  GetTaskConfigList(): ThemeTask[] {
    const rows = GetRows(this.GetActivityIndexData()?.task_list)
    // The index is taken before rows are left out. Filtering first would shift it, and a later
    // task would read the progress of another one and claim that.
    const tasks = rows.flatMap(([, type = -1, param = 0, target = 0, ...rest], index): ThemeTask[] => {
      // A row without a type gets -1 and is skipped, as are tasks to spend coins.
      if (type < 0 || THEME_GOALS[type] === Goal.SpendCoins) return []
      const { reward_status: state, task_data: progress } = this.main_data.GetTask(index)
      return [{ index, task: [type, param, target], progress, state, rewards: GetPairs(rest).slice(0, SHOWN_REWARDS) }]
    })
    return SortByClaim(tasks, ({ state }) => state)
  }
}

export interface ThemeGift {
  gift_id: number
  count: number
  limit: number
  rewards: ItemPair[]
}

export class ActivityThemeChargeGift extends ActivityThemeBase<GiftVariant> {
  readonly activity_type = DailyActivityType.DAT_ACTIVITY_THEME_CHARGE_GIFT
  readonly view_name = 'ActivityThemeChargeGiftView'

  override IsActivityOpen(): boolean {
    // Without paid content the gifts count as closed, whatever the timetable says.
    return GameUtil.IsWXSDKShowPay() && super.IsActivityOpen()
  }

  GetRemind(): boolean {
    // The reminder looks at the theme table's own limits and not at gift_list. A gift with a limit
    // of 1 that has been taken 0 times asks for attention; without a table nothing does.
    const free_gifts = GetThemeTable()?.gift_buy_limit ?? []
    return free_gifts.some(([gift_id, limit]) => this.main_data.GetActivityThemeGiftBuyCount(gift_id) < limit)
  }

  GetGiftList(): ThemeGift[] {
    // The second and fourth columns are passed over; from the fifth on, the row holds the rewards.
    return GetRows(this.GetActivityIndexData()?.gift_list).map(([gift_id = 0, , limit = 0, , ...rest]) => ({
      gift_id,
      count: this.main_data.GetActivityThemeGiftBuyCount(gift_id),
      limit,
      rewards: GetPairs(rest).slice(0, SHOWN_REWARDS),
    }))
  }
}

export interface ThemeDay {
  /** From 1. */
  day: number
  state: ActivityThemeRewardState
  rewards: ItemPair[]
}

export class ActivityThemeLoginReward extends ActivityThemeBase<LoginVariant> {
  readonly activity_type = DailyActivityType.DAT_ACTIVITY_THEME_LOGIN_REWARD
  readonly view_name = 'ActivityThemeLoginRewardView'

  GetRemind(): boolean {
    return this.GetLoginRewardList().some(({ state }) => state === ATRS_CAN_GET)
  }

  GetLoginRewardList(): ThemeDay[] {
    return GetRows(this.GetActivityIndexData()?.login_reward).map(([day = 0, ...rest]) => ({
      day,
      state: this.main_data.GetActivityThemeLoginRewardInfo(day - 1),
      rewards: GetPairs(rest).slice(0, DAY_REWARDS),
    }))
  }

  /** The featured reward, if there is one. */
  GetShowItem(): ItemPair[] {
    // Wrapped in a list of one, so that the single featured row goes through the same reading as
    // the other definition lists.
    return GetRows([this.GetActivityIndexData()?.show_item]).flatMap(GetPairs)
  }

  /** The card that the strip begins with: the day to claim, or the one before the next. None when all are claimed. */
  GetScrollTarget(): number | undefined {
    const next = this.GetLoginRewardList().find(({ state }) => state !== ATRS_HAS_GOT)
    // Cards count from 0, so day 3 is card 2: if it can be claimed, the strip begins there, and if
    // it is still to come, at card 1. Day 1 still to come would give -1 and is raised to 0.
    return next && Math.max(0, next.day - (next.state === ATRS_CAN_GET ? 1 : 2))
  }
}
