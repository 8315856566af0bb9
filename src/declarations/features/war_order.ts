export enum ChargeType {
  CT_INVALID = -1,
  CT_LOW_LEVEL = 0,
  CT_HIGH_LEVEL = 1,
}

export enum OptType {
  OT_BUY_LEVEL = 0,
  OT_GET_MAIN_TASK_REWARD = 1,
  OT_GET_WEEK_TASK_REWARD = 2,
  OT_GET_LEVEL_REWARD = 3,
}

export enum ChangeType {
  CT_CHARGE_TYPE = 0,
  CT_LEVEL_EXP = 1,
  CT_MAIN_TASK_DATA = 2,
  CT_MAIN_TASK_STATUS = 3,
  CT_WEEK_TASK_DATA = 4,
  CT_WEEK_TASK_STATUS = 5,
  CT_LEVEL_REWARD_STATUS = 6,
}

export enum RewardStatus {
  RS_UNREACH = 0,
  RS_CAN_GET = 1,
  /** The free lane is claimed; the paid one waits for a tier. */
  RS_ALREADY_GET = 2,
  RS_GET_ALL_REWARD = 3,
}

export enum TaskStatus {
  TS_UNREACH = 0,
  TS_FINISH = 1,
  TS_ALREADY_GET = 2,
}

/** In place of a level's index. */
export const ALL_LEVELS = -1
/** The `open_index` while no war order runs. */
export const CLOSED = -1

type Pair = [item_id: number, num: number]
export type WarOrderTask = [task_type: number, param: number, target: number, exp: number]
/** `showcase` is the level whose rewards are held out while this one is in sight. */
export type LevelEntry = [exp: number, free: Pair[], paid: Pair[], showcase: number]
export type Season = [days: [first: number, last: number], levels: LevelEntry[]]

interface Calendar {
  activity_info: Season[]
  /** The seasons begin anew after so many days. Without it there is none after the last. */
  cycle_days?: number
}

/** The season on a day of the server, with the days that it spans this time. */
export function FindSeason({ activity_info, cycle_days }: Calendar, day: number): Season | null {
  const passed = cycle_days && day > 0 ? Math.floor((day - 1) / cycle_days) * cycle_days : 0
  const season = activity_info.find(([[first, last]]) => first + passed <= day && day <= last + passed)
  if (!season) return null
  const [[first, last], levels] = season
  return [[first + passed, last + passed], levels]
}
