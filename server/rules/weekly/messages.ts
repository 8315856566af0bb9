import { ActivityWeekChangeType, ChangeType, NO_WEEK, type Week } from '../../../src/declarations/features/weekly'
import { StructSize } from '../../../src/net/StructSize'
import type { Role } from '../../role'
import { isLiveness, livenessIndex, progress, runningWeek, stepState, taskState } from './progress'

const {
  MAX_ACTIVITY_WEEK_TASK_NUM: TASKS,
  MAX_ACTIVITY_WEEK_LEVEL_REWARD_NUM: STEPS,
  MAX_ACTIVITY_WEEK_SHOP_LIST_NUM: PACKS,
} = StructSize

/** Each change as the weekly activity and as weekly liveness number it. */
const CHANGES = {
  level: [ActivityWeekChangeType.ICT_WEEK_LEVEL, ChangeType.CT_LEVEL],
  pack: [ActivityWeekChangeType.ICT_SHOP, ChangeType.CT_CHARGE_BUY_COUNT],
  step: [ActivityWeekChangeType.ICT_LEVEL_REWARD, ChangeType.CT_LEVEL_REWARD_STATUS],
  task: [ActivityWeekChangeType.ICT_TASK_REWARD, ChangeType.CT_TASK_STATUS],
}

const list = <T>(length: number, value: (index: number) => T) => Array.from({ length }, (_, index) => value(index))

export function tellChange(role: Role, what: keyof typeof CHANGES, first: number, second = 0): void {
  const [ofActivity, ofLiveness] = CHANGES[what]
  if (isLiveness(role.game)) role.push(1631, 'iiii', ofLiveness, first, second, 0)
  else role.push(4803, 'iii', ofActivity, first, second)
}

export function tellTasks(role: Role, week: Week): void {
  const own = progress(role)
  const counts = list(TASKS, index => own.counts.get(index) ?? 0)
  const states = list(TASKS, index => taskState(own, week, index))
  if (isLiveness(role.game)) role.push(1635, 'i'.repeat(TASKS) + 'c'.repeat(TASKS), ...counts, ...states)
  else role.push(4800, 'hh'.repeat(TASKS), ...states.flatMap((state, index) => [state, counts[index]]))
}

export function tellSteps(role: Role, week: Week): void {
  const own = progress(role)
  const [id, letter] = isLiveness(role.game) ? [1633, 'c'] : [4802, 'i']
  role.push(id, letter.repeat(STEPS), ...list(STEPS, index => stepState(own, week, index)))
}

export function tellWeek(role: Role): void {
  const [week, index, own] = [runningWeek(role.game), livenessIndex(role.game), progress(role)]
  role.push(1632, 'hh', index, index === NO_WEEK ? 0 : own.level)
  if (!week) return
  if (index === NO_WEEK) tellChange(role, 'level', own.level)
  tellTasks(role, week)
  tellSteps(role, week)
  const [id, letter] = index === NO_WEEK ? [4801, 'i'] : [1634, 'c']
  role.push(id, letter.repeat(PACKS), ...list(PACKS, pack => own.bought.get(pack) ?? 0))
}
