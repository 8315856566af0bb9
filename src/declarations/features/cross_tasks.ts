/** The state of a task in any of the cross-server games. */
export enum TaskStatus {
  TS_INVALID = -1,
  TS_UNREACH = 0,
  TS_FINISH = 1,
  TS_ALREADY_GET = 2,
}

/** The messages of every game carry so many tasks, however many its table has. */
export const TASK_SLOTS = 20

type Reward = readonly [item_id: number, num: number]
export type TaskLevel = readonly [
  goal: readonly [type: number, param: number, target: number],
  rewards: readonly Reward[],
]
/** The levels of one task, claimed one after the other. */
export type TaskChain = readonly TaskLevel[]

export interface TaskState {
  level: number
  progress: number
  status: TaskStatus
}
