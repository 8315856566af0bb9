import type { Task } from '../goals'

export enum RewardState {
  RS_INVALID = 0,
  RS_CAN_GET = 1,
  RS_HAS_GOT = 2,
}

/** What the weekly activity is asked for. */
export enum RewardType {
  RT_TASK = 0,
  RT_LEVEL = 1,
  RT_SHOP = 2,
}

export enum ActivityWeekChangeType {
  ICT_WEEK_LEVEL = 0,
  ICT_SHOP = 1,
  ICT_LEVEL_REWARD = 2,
  ICT_TASK_REWARD = 3,
}

/** What weekly liveness is asked for. */
export enum OptType {
  OT_CHARGE_FREE = 0,
  OT_GET_TASK_REWARD = 1,
  OT_GET_LEVEL_REWARD = 2,
}

/** What weekly liveness tells of. */
export enum ChangeType {
  CT_CHARGE_BUY_COUNT = 0,
  CT_LEVEL = 1,
  CT_TASK_DATA = 2,
  CT_TASK_STATUS = 3,
  CT_LEVEL_REWARD_STATUS = 4,
}

/** The `open_index` while no week of liveness runs. */
export const NO_WEEK = -1
/** The place of the pack that is claimed and not bought. */
export const FREE_PACK = 0

type Pair = [item_id: number, num: number]

export interface WeekTask {
  /** Its type counts from 0. */
  task: Task
  /** The week levels that it pays. */
  reward_num: number
}

export interface WeekStep {
  level: number
  rewards: Pair[]
}

export interface WeekPack extends WeekStep {
  /** Counted from the first of the weekly charge plans. */
  plan: number
  limit: number
}

/** A week as both weekly features play it, whatever form it came in. */
export interface Week {
  week_type: number
  tasks: WeekTask[]
  steps: WeekStep[]
  packs: WeekPack[]
}

/** A week in the definition of the weekly activity. Steps and packs have a row for each of their rewards. */
export interface WeekVariant {
  week_type: number
  task_list: [id: number, task_type: number, target: number, reward_num: number][]
  level_reward_list: [level: number, item_id: number, num: number][]
  shop_list: [
    pack: number,
    limit_type: number,
    limit: number,
    level: number,
    gold: number,
    item_id: number,
    num: number,
  ][]
}

/** A week in the table of weekly liveness. */
export type WeekEntry = [
  header: [start_day: number, end_day: number, week_type: number],
  tasks: [task: Task, reward_num: number][],
  steps: [level: number, rewards: Pair[]][],
  packs: [limit_type: number, limit: number, level: number, rewards: Pair[]][],
]

export function ReadWeekEntry([[, , week_type], tasks, steps, packs]: WeekEntry): Week {
  return {
    week_type,
    tasks: tasks.map(([task, reward_num]) => ({ task, reward_num })),
    steps: steps.map(([level, rewards]) => ({ level, rewards })),
    packs: packs.map(([, limit, level, rewards], plan) => ({ plan, limit, level, rewards })),
  }
}
