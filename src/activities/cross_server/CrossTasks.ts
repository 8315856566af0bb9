import { TASK_SLOTS, type TaskState, TaskStatus } from '../../declarations/features/cross_tasks'
import type { Protocal } from '../../net/Protocal'

const UNTOUCHED: TaskState = { level: 0, progress: 0, status: TaskStatus.TS_UNREACH }

/** How far the role is with the tasks of one cross-server game. */
export class CrossTasks {
  private states: TaskState[] = []

  Reset(): void {
    this.states = []
  }

  /** The whole list: all progress, then all levels, then all states. */
  Read(protocal: Protocal): void {
    const [progress, levels, statuses] = (['i', 'c', 'c'] as const).map(format =>
      Array.from({ length: TASK_SLOTS }, () => protocal.ReadFMT(format)[0]),
    )
    this.states = levels!.map((level, index) => ({ level, progress: progress![index]!, status: statuses![index]! }))
  }

  /** A task that the list doesn't have stays unknown. */
  Change(index: number, change: Partial<TaskState>): void {
    const state = this.states[index]
    if (state) Object.assign(state, change)
  }

  Get(index: number): Readonly<TaskState> {
    return this.states[index] ?? UNTOUCHED
  }

  /** Of a finished task, only its claim changes this. */
  GetStage(index: number): string {
    const { level, status } = this.Get(index)
    return `${level}/${status}`
  }

  HasFinished(): boolean {
    return this.states.some(({ status }) => status === TaskStatus.TS_FINISH)
  }
}
