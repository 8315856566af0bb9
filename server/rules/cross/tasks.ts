import { TASK_SLOTS, type TaskChain, type TaskState, TaskStatus } from '../../../src/declarations/features/cross_tasks'
import { perRole, type Role } from '../../role'
import type { Good } from '../economy/goods'
import { handOver, padded } from '../economy/offers'
import { Refusal, refuse } from '../notices'

/** Whether a task with this parameter counts what was done. */
type Fits = (param: number) => boolean
const always: Fits = () => true

/** Progress travels in 32 bits. */
const MOST = 2 ** 31 - 1

/** The long tasks of a cross-server game. Progress runs on from level to level; `tell` pushes a task that changed. */
export function gameTasks(
  name: string,
  chains: readonly TaskChain[],
  tell: (role: Role, index: number, state: TaskState) => void,
) {
  const kept = perRole(`${name}.tasks`, () => new Map<number, { claimed: number; progress: number }>())

  function stateOf(role: Role, index: number): TaskState {
    const { claimed, progress } = kept(role).get(index) ?? { claimed: 0, progress: 0 }
    const target = chains[index]?.[claimed]?.[0][2]
    if (target === undefined) return { level: claimed, progress, status: TaskStatus.TS_ALREADY_GET }
    return { level: claimed, progress, status: progress >= target ? TaskStatus.TS_FINISH : TaskStatus.TS_UNREACH }
  }

  function advance(role: Role, type: number, fits: Fits, next: (progress: number) => number): void {
    if (role.isBot) return
    for (const [index, chain] of chains.entries()) {
      const { level, progress } = stateOf(role, index)
      const goal = chain[level]?.[0]
      if (goal?.[0] !== type || !fits(goal[1]) || next(progress) <= progress) continue
      kept(role).set(index, { claimed: level, progress: Math.min(MOST, next(progress)) })
      tell(role, index, stateOf(role, index))
    }
  }

  return {
    /** For the ledger. */
    rewards: chains.flatMap(chain => chain.flatMap(([, rewards]): readonly Good[] => rewards)),

    count(role: Role, type: number, num = 1, fits = always): void {
      advance(role, type, fits, progress => progress + num)
    },

    /** For records: the best value stands. */
    reach(role: Role, type: number, value: number, fits = always): void {
      advance(role, type, fits, () => value)
    },

    claim(role: Role, index: number): void {
      const { level, progress, status } = stateOf(role, index)
      if (status !== TaskStatus.TS_FINISH) {
        refuse(role, Refusal.NotNow)
        return
      }
      kept(role).set(index, { claimed: level + 1, progress })
      handOver(role, chains[index]![level]![1], name)
      tell(role, index, stateOf(role, index))
    },

    tellAll(role: Role, id: number): void {
      const states = chains.map((_, index) => stateOf(role, index))
      const column = (field: keyof TaskState) =>
        padded(
          states.map(state => state[field]),
          TASK_SLOTS,
        )
      role.push(id, message => {
        for (const progress of column('progress')) message.WriteFMT('i', [progress])
        for (const value of [...column('level'), ...column('status')]) message.WriteFMT('c', [value])
      })
    },
  }
}
