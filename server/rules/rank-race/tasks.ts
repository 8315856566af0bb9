/*
 * Keeps the tasks of a rank race: progress on goals raises a count for each slot, and the slot's
 * levels are claimed one after another against it. Count and next level live in the role's runner
 * state, so they begin anew with each race. Every change is told for its slot, and `tellTasks`
 * sends all slots at once.
 */
import { RewardStatus } from '../../../src/declarations/features/welfare'
import { RANK_RACE_GOALS } from '../../../src/declarations/goals'
import { StructSize } from '../../../src/net/StructSize'
import type { Role } from '../../role'
import { handOver, padded } from '../economy/offers'
import { Refusal } from '../notices'
import { onProgress } from '../progress/goals'
import { REASON, runner, type Theme, themeOf } from './race'

const { RS_UNREACH, RS_CAN_GET, RS_ALREADY_GET } = RewardStatus
const SLOTS = StructSize.MAX_KAIFU_RANK_TASK_TYPE_NUM

const slotsOf = (role: Role) => themeOf(role.game)?.[7] ?? []

/** The levels of a slot share one count. */
function countOf(role: Role, slot: number) {
  const { tasks } = runner(role)
  // The list starts empty and grows on demand, filling the slots before this one as well.
  while (tasks.length <= slot) tasks.push({ progress: 0, level: 0 })
  return tasks[slot]!
}

function stateOf(role: Role, slot: number): [progress: number, level: number, status: RewardStatus] {
  const { progress, level } = countOf(role, slot)
  const [task] = slotsOf(role)[slot]![level] ?? []
  // After three claimed levels `level` is 3, so the client is shown the last one, 2, as claimed.
  if (!task) return [progress, level - 1, RS_ALREADY_GET]
  return [progress, level, progress >= task[2] ? RS_CAN_GET : RS_UNREACH]
}

onProgress(RANK_RACE_GOALS, (role, advance) => {
  for (const [slot, levels] of slotsOf(role).entries()) {
    const own = countOf(role, slot)
    // Progress is measured by the last level and stops at its target. With levels of 5, 10 and 20,
    // a count of 12 lets the first two be claimed in turn, and claiming doesn't lower it.
    const [last] = levels.at(-1)!
    const progress = Math.min(advance(last, own.progress), last[2])
    if (progress === own.progress) continue
    own.progress = progress
    tellTask(role, slot)
  }
})

export function claimTask(role: Role, theme: Theme, slot: number): Refusal | undefined {
  const levels = theme[7][slot]
  // The slot has to be checked first, as `stateOf` relies on its existence.
  if (!levels || stateOf(role, slot)[2] !== RS_CAN_GET) return Refusal.NotNow
  // Pays the current level and moves on to the next before the reward is handed over.
  handOver(role, levels[countOf(role, slot).level++]![1], REASON)
  tellTask(role, slot)
}

function tellTask(role: Role, slot: number): void {
  role.push(6406, 'iihh', slot, ...stateOf(role, slot))
}

export function tellTasks(role: Role): void {
  const states = slotsOf(role).map((_, slot) => stateOf(role, slot))
  // The message goes by columns: all counts, then all levels, then all statuses, each padded to
  // `SLOTS`. Slots at count 7, level 1 and count 3, level 0 begin their columns with 7, 3 and 1,
  // 0.
  const columns = [0, 1, 2].flatMap(column =>
    padded(
      states.map(state => state[column]!),
      SLOTS,
    ),
  )
  role.push(6405, 'i'.repeat(SLOTS) + 'c'.repeat(2 * SLOTS), ...columns)
}
