/*
 * Keeps the player's state in the running week and turns two sources of week definitions into one
 * `Week` shape. The base class holds level, tasks, buy counts and reward statuses, whose indexes
 * match the lists of `GetWeek`. `ActivityWeekData` builds its week from the schedule's definition,
 * `WeeklyLivenessData` reads it from the table by `open_index`. The week is built anew on each
 * call, so a definition that arrives late shows at the next redraw.
 */
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { ONE_DAY, TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import { DailyActivityType } from '../../declarations/features/scheduled'
import {
  FREE_PACK,
  NO_WEEK,
  ReadWeekEntry,
  RewardState,
  type Week,
  type WeekVariant,
} from '../../declarations/features/weekly'
import { PublicClass } from '../../declarations/PublicClass'
import { GetRows } from '../scheduled/DailyActivityData'

export interface TaskInfo {
  reward_status: RewardState
  task_data: number
}

/** The numbers of the weekly words. */
export enum Word {
  Level = 1,
  TimeLeft = 2,
  Ended = 3,
  Unmet = 4,
  Claimed = 5,
  LevelHead = 6,
  RewardHead = 7,
  Limit = 8,
  SoldOut = 10,
}

/**
 * One object shared by both features, so those who get it must not write to its lists.
 */
const EMPTY_WEEK: Week = { week_type: 0, tasks: [], steps: [], packs: [] }

/** What the server has told of the running week. Both weekly features keep the same, and read their week differently. */
export abstract class WeekData {
  week_level = 0
  task_info_list: TaskInfo[] = []
  shop_buy_info: number[] = []
  level_reward_status: RewardState[] = []

  protected abstract readonly task_texts: 'task_desc' | 'task_desc_internal'

  /** Without tasks, steps and packs while none runs. */
  abstract GetWeek(): Week
  abstract GetRemainTimeNum(): number

  /** The week runs, and its definition is yet to come. */
  IsAwaited(): boolean {
    return false
  }

  ResetData(): void {
    this.week_level = 0
    this.task_info_list = []
    this.shop_buy_info = []
    this.level_reward_status = []
  }

  SetTaskChange(index: number, change: Partial<TaskInfo>): void {
    // An unknown index writes to a throwaway object and the change is lost. Fields missing from
    // `change` keep their value.
    Object.assign(this.task_info_list[index] ?? {}, change)
  }

  SetShopBuyInfoChange(index: number, count: number): void {
    // Changes existing places only, so a message ahead of the full list cannot leave one with
    // gaps.
    if (index in this.shop_buy_info) this.shop_buy_info[index] = count
  }

  SetLevelRewardInfoChange(index: number, state: RewardState): void {
    if (index in this.level_reward_status) this.level_reward_status[index] = state
  }

  get config() {
    return JsonConfigManager.GetInstance().GetJson('config_activity_week')
  }

  GetWords(key: Word, ...values: unknown[]): string {
    return Lan(this.config?.words[key] ?? '', ...values)
  }

  /** The table counts task types from 1. */
  GetTaskDesc(task_type: number, target: number): string {
    // Task types are held from 0, hence the + 1: type 2 reads text 3.
    return Lan(this.config?.[this.task_texts][task_type + 1] ?? '', target)
  }

  /**
   * Undefined for a type without a picture, which the window also takes as the sign to keep its
   * own images.
   */
  GetCurIconRes(): string | undefined {
    return this.config?.icon_config[this.GetWeek().week_type]
  }

  GetSingleTaskInfo(index: number): TaskInfo {
    return this.task_info_list[index] ?? { reward_status: RewardState.RS_INVALID, task_data: 0 }
  }

  GetSingleShopBuyNum(index: number): number {
    return this.shop_buy_info[index] ?? 0
  }

  CanClaimFreePack(): boolean {
    const pack = this.GetWeek().packs[FREE_PACK]
    // A pack for level 0 can be claimed from the start of the week, until its count rises above 0.
    return !!pack && pack.level <= this.week_level && this.GetSingleShopBuyNum(FREE_PACK) <= 0
  }
}

/** Rows that begin with the same number, in the order in which those first appear. */
function Groups(list: unknown): number[][][] {
  const groups = new Map<number | undefined, number[][]>()
  // Rows starting 5, 7, 5 give two groups: both rows of 5, then the one of 7. A `Map` keeps a
  // key's first place when it is set again, which holds the order.
  for (const row of GetRows(list)) groups.set(row[0], [...(groups.get(row[0]) ?? []), row])
  return [...groups.values()]
}

const schedule = () => PublicClass.DailyActivityCtrl.GetInstance()

/** Its weeks come with the definition from the web backend. */
export class ActivityWeekData extends WeekData {
  protected readonly task_texts = 'task_desc'

  override IsAwaited(): boolean {
    const kind = DailyActivityType.DAT_ACTIVITY_WEEK
    // Open by the timetable but still without its definition, which is the gap after a reconnect.
    return schedule().IsActivityOpen(kind) && !schedule().GetConfigIndexData(kind)
  }

  GetWeek(): Week {
    const variant = schedule().GetConfigIndexData<WeekVariant>(DailyActivityType.DAT_ACTIVITY_WEEK)
    if (!variant) return EMPTY_WEEK
    // Reads item and number from two neighbouring columns starting at `place`; a missing column
    // counts as 0.
    const rewards = (rows: number[][], place: number) =>
      rows.map((row): [number, number] => [row[place] ?? 0, row[place + 1] ?? 0])
    // Task types arrive counted from 1 and are stored from 0, so the row [9, 3, 20, 2] becomes
    // task [2, 0, 20] with reward 2. Level rows [5, 101, 2] and [5, 102, 1] become one step at
    // level 5 with two rewards.
    return {
      week_type: Number(variant.week_type) || 0,
      tasks: GetRows(variant.task_list).map(([, task_type = 0, target = 0, reward_num = 0]) => ({
        task: [task_type - 1, 0, target],
        reward_num,
      })),
      steps: Groups(variant.level_reward_list).map(rows => ({ level: rows[0]![0] ?? 0, rewards: rewards(rows, 1) })),
      packs: Groups(variant.shop_list).map(rows => {
        // Plan, limit, level and gold are taken from the group's first row; further rows add only
        // the reward pair in columns 5 and 6.
        const [plan = 0, , limit = 0, level = 0, gold = 0] = rows[0]!
        // Gold becomes an ordinary reward at the end of the pack, and none is added for 0.
        const shells = gold > 0 ? [[this.config?.gold_item_id ?? 0, gold]] : []
        return { plan, limit, level, rewards: [...rewards(rows, 5), ...rewards(shells, 0)] }
      }),
    }
  }

  GetRemainTimeNum(): number {
    return schedule().GetActivityRemainTime(DailyActivityType.DAT_ACTIVITY_WEEK)
  }
}

/** Its weeks stand in the table, and the server names the one that runs. */
export class WeeklyLivenessData extends WeekData {
  protected readonly task_texts = 'task_desc_internal'
  open_index = NO_WEEK

  override ResetData(): void {
    super.ResetData()
    this.open_index = NO_WEEK
  }

  GetWeek(): Week {
    // An index without an entry in the table, or a table not loaded, gives the empty week.
    const entry = this.config?.activity_info[this.open_index]
    return entry ? ReadWeekEntry(entry) : EMPTY_WEEK
  }

  GetRemainTimeNum(): number {
    // The defaults let a missing entry fall through to undefined instead of failing.
    const [[, end_day] = []] = this.config?.activity_info[this.open_index] ?? []
    if (end_day === undefined) return 0
    // With an end day of 14 and 10 days gone since `GetKaifuTime`, 4 days are left. Past the end
    // the result is negative.
    return TimeUtil.GetKaifuTime() + end_day * ONE_DAY - TimeUtil.ServerTime()
  }
}
