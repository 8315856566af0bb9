import { ArmyTaskState, NO_ARMY_TASK } from '../../../declarations/features/army'
import type { ArmyTaskInfo } from '../records'

/** The hit points that stand for an unharmed boss. */
const FULL = -1
const TASK_ORDER = [ArmyTaskState.ATS_CAN_FINISH, ArmyTaskState.ATS_NOT_FINISH]

/** A task with the slot by which the server knows it. */
export interface SlottedTask {
  index: number
  task_info: ArmyTaskInfo
}

export const ListTasks = (slots: readonly ArmyTaskInfo[] = []): SlottedTask[] =>
  slots
    .map((task_info, index) => ({ index, task_info }))
    .filter(task => task.task_info.task_type_index !== NO_ARMY_TASK)

/** What can be handed in comes first, what is done last. */
export function ListAcceptedTasks(slots?: readonly ArmyTaskInfo[]): SlottedTask[] {
  const PlaceOf = ({ task_info }: SlottedTask) => {
    const place = TASK_ORDER.indexOf(task_info.task_state)
    return place < 0 ? TASK_ORDER.length : place
  }
  return ListTasks(slots).sort((a, b) => PlaceOf(a) - PlaceOf(b))
}

export const ByStars = <T extends { task_star: number }>(list: readonly T[]): T[] =>
  [...list].sort((a, b) => b.task_star - a.task_star)

/** Rounded down, so that a wounded boss never shows as whole. */
export function GetBloodPercent(current: number, full: number): number {
  if (current === FULL) return 100
  return full > 0 ? Math.min(100, Math.max(0, Math.floor((current * 10000) / full) / 100)) : 0
}

/** Rounded up, so that every blow shows. */
export const GetDamagePercent = (damage: number, full: number): number =>
  full > 0 ? Math.ceil((damage * 10000) / full) / 100 : 0
