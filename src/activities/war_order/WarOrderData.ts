import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Replace, SumPairs } from '../../core/lists'
import { TimeUtil } from '../../core/TimeUtil'
import { Lan } from '../../core/text/Language'
import {
  ChangeType,
  ChargeType,
  CLOSED,
  FindSeason,
  type LevelEntry,
  RewardStatus,
  type Season,
  TaskStatus,
  type WarOrderTask,
} from '../../declarations/features/war_order'
import { WAR_ORDER_GOALS } from '../../declarations/goals'
import { StructSize } from '../../net/StructSize'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { GetTaskName } from '../../ui/widgets/tasks/TaskName'
import { WarOrderActivityInfo, WarOrderTaskInfo } from './records'

/** A task of a week, or a target of a chain. */
export interface TaskEntry {
  /** The week or the chain. */
  group: number
  index: number
  task: WarOrderTask
  progress: number
  status: TaskStatus
}

const WEEK_DAYS = 7

export const IsFinished = ({ status }: TaskEntry): boolean => status === TaskStatus.TS_FINISH

/** One entry an item, by rising id. */
const Sum = (rewards: ItemPair[]): ItemPair[] => [...SumPairs(rewards)].sort(([a], [b]) => a - b)

/** What the server has told of the war order, read together with its table. */
export class WarOrderData {
  activity_info = new WarOrderActivityInfo()
  task_info = new WarOrderTaskInfo()
  level_reward_info: RewardStatus[] = []

  ResetData(): void {
    this.activity_info = new WarOrderActivityInfo()
    this.task_info = new WarOrderTaskInfo()
    this.level_reward_info = []
  }

  SCWarOrderSystemInfoChange(change_type: ChangeType, param1: number, param2: number, param3: number): void {
    const { activity_info, task_info } = this
    switch (change_type) {
      case ChangeType.CT_CHARGE_TYPE:
        activity_info.charge_type = param1
        break
      case ChangeType.CT_LEVEL_EXP:
        activity_info.level = param1
        activity_info.exp = param2
        break
      case ChangeType.CT_MAIN_TASK_DATA:
        Replace(task_info.main_task_data, param1, param2)
        break
      case ChangeType.CT_MAIN_TASK_STATUS:
        Replace(task_info.main_task_status[param1], param2, param3)
        break
      case ChangeType.CT_WEEK_TASK_DATA:
        Replace(task_info.week_task_data[param1], param2, param3)
        break
      case ChangeType.CT_WEEK_TASK_STATUS:
        Replace(task_info.week_task_status[param1], param2, param3)
        break
      case ChangeType.CT_LEVEL_REWARD_STATUS:
        Replace(this.level_reward_info, param1, param2)
    }
  }

  get config() {
    return JsonConfigManager.GetInstance().GetJson('config_warorder')
  }

  GetWords(key: number, ...values: unknown[]): string {
    return Lan(this.config?.words[key] ?? '', ...values)
  }

  GetTaskName(task: WarOrderTask): string {
    return GetTaskName(this.config?.task_name_template ?? {}, WAR_ORDER_GOALS, task)
  }

  // The season

  /** Today's, by the device's calendar. */
  GetActivityInfoConfig(): Season | null {
    const [config, opened] = [this.config, TimeUtil.GetKaifuTime()]
    return config && opened ? FindSeason(config, TimeUtil.GetDifDay(opened, TimeUtil.ServerTime()) + 1) : null
  }

  IsRunning(): boolean {
    return this.activity_info.open_index !== CLOSED && !!this.GetActivityInfoConfig()
  }

  /** The midnight with which a day of the server begins. */
  GetDayStart(day: number): number {
    const { year, month, day: first } = TimeUtil.GetDate(TimeUtil.GetKaifuTime())
    return TimeUtil.GetTimeStamp(year, month - 1, first + day - 1, 0, 0, 0)
  }

  GetWeekStart(week_index: number): number {
    const [[first_day] = [1]] = this.GetActivityInfoConfig() ?? []
    return this.GetDayStart(first_day + WEEK_DAYS * week_index)
  }

  // Levels

  GetLevels(): LevelEntry[] {
    return this.GetActivityInfoConfig()?.[1] ?? []
  }

  /** Between the role's level and the last. */
  GetLevelsLeft(): number {
    return Math.max(0, this.GetLevels().length - 1 - this.activity_info.level)
  }

  HasTier(): boolean {
    return this.activity_info.charge_type !== ChargeType.CT_INVALID
  }

  CanClaimLevel(index: number): boolean {
    const status = this.level_reward_info[index]
    return status === RewardStatus.RS_CAN_GET || (status === RewardStatus.RS_ALREADY_GET && this.HasTier())
  }

  /** -1 when there is none. */
  GetFirstClaimableLevel(): number {
    return this.GetLevels().findIndex((_, index) => this.CanClaimLevel(index))
  }

  /** What the levels after `start_level` pay, so many of them, on the lanes that the role has. */
  GetRewardsAhead(start_level: number, count: number): ItemPair[] {
    const levels = this.GetLevels().slice(start_level + 1, start_level + 1 + count)
    return Sum(levels.flatMap(([, free, paid]) => (this.HasTier() ? free.concat(paid) : free)))
  }

  /** What a tier brings with so many more levels: the whole paid lane, and the free lane of those levels. */
  GetUnlockRewards(more_levels: number): ItemPair[] {
    const { level } = this.activity_info
    const levels = this.GetLevels().slice(0, level + more_levels + 1)
    return Sum(levels.flatMap(([, free, paid], index) => (index > level ? free.concat(paid) : paid)))
  }

  // Tasks

  GetWeeks() {
    return this.config?.week_task_info.slice(0, StructSize.MAX_WAR_ORDER_WEEK_NUM) ?? []
  }

  /** None of a week that hasn't begun. */
  GetWeekTasks(week_index: number): TaskEntry[] {
    if (week_index > this.activity_info.week_index) return []
    const { week_task_data, week_task_status } = this.task_info
    const progress_of = (index: number) => week_task_data[week_index]?.[index]
    return Entries(week_index, this.GetWeeks()[week_index]?.task, week_task_status[week_index], progress_of)
  }

  GetOpenWeekTasks(): TaskEntry[] {
    return this.GetWeeks().flatMap((_, week_index) => this.GetWeekTasks(week_index))
  }

  GetChainTargets(chain: number): TaskEntry[] {
    const { main_task_data, main_task_status } = this.task_info
    return Entries(chain, this.config?.main_task_info[chain], main_task_status[chain], () => main_task_data[chain])
  }

  GetChains(): TaskEntry[][] {
    return this.config?.main_task_info.map((_, chain) => this.GetChainTargets(chain)) ?? []
  }

  /** Of each chain the target that matters now: the first to claim, else the next to reach, else the last. */
  GetCurrentTargets(): TaskEntry[] {
    const is_ahead = ({ status }: TaskEntry) => status === TaskStatus.TS_UNREACH
    return this.GetChains().flatMap(targets => targets.find(IsFinished) ?? targets.find(is_ahead) ?? targets.slice(-1))
  }
}

/** Only what the server has a status for. */
function Entries(
  group: number,
  tasks: WarOrderTask[] = [],
  statuses: TaskStatus[] = [],
  progress_of: (index: number) => number | undefined,
): TaskEntry[] {
  return tasks
    .slice(0, statuses.length)
    .map((task, index) => ({ group, index, task, progress: progress_of(index) ?? 0, status: statuses[index]! }))
}
