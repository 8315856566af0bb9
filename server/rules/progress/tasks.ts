import { mainLine } from '../../../assets/tasks/main-line'
import { MAX_TASK_INFO_PARAM, UnitType } from '../../../src/declarations/tasks'
import { now } from '../../clock'
import { perRole, type Role } from '../../role'
import { give } from '../economy/goods'
import { furthestPass } from '../fights/adventure'
import { capacityOf } from '../hero/attributes'
import { boxes } from '../hero/boxes'
import { qualityOf, worn } from '../hero/equipment'
import { household, workersOf } from '../manor/household'
import { Deed, onDeed } from './deeds'
import { countRecord, records } from './records'

const SLOT = 0
const PASSES = 1000

interface State {
  /** Its id; 0 after the last. */
  task: number
  accepted: number
  /** Deeds since then. */
  counted: number
  progress: number
  is_ready: boolean
}

/** What is read off the role, as it may have fallen or never have been reported. */
const reached: Partial<Record<Deed, (role: Role) => number>> = {
  [Deed.ReachBoxLevel]: role => boxes(role).level + 1,
  [Deed.ReachLevel]: role => role.level,
  [Deed.WearPiece]: role => worn(role).pieces.filter(Boolean).length,
  [Deed.ReachPower]: capacityOf,
  [Deed.ReachWorkers]: role => workersOf(role),
  [Deed.ReachManorLevel]: role => household(role).level + 1,
}

/** These tell how far something has come, all others how often it was done. */
const RECORDS = new Set([
  Deed.ReachMountLevel,
  Deed.ReachWingStep,
  Deed.ReachPetLevel,
  Deed.ReachHandbookTier,
  Deed.ReachExploreFloor,
  Deed.ReachTowerFloor,
])
const ASKED = new Set(mainLine.flatMap(({ goal }) => (goal.unit === UnitType.UT_OPERATE ? goal.deed : [])))
/** All that a role has ever done of what tasks ask for. */
const tally = perRole('tasks.tally', () => new Map<Deed, number>())

/** The rich account has come to the last task. */
const tasks = perRole('tasks', role => begin(role, {}, mainLine.at(role.rich ? -1 : 0)!.id))

const taskOf = (state: State) => mainLine.find(({ id }) => id === state.task)

/** The task under way, and whether it waits to be handed in. */
export const currentTask = (role: Role) => ({ task: taskOf(tasks(role)), isReady: tasks(role).is_ready })

function begin(role: Role, old: Partial<State>, task = 0): State {
  const state = Object.assign(old, { task, accepted: now(), counted: 0, progress: 0, is_ready: false })
  measure(role, state)
  return state
}

/** What was reached once counts, whatever becomes of it. */
function measure(role: Role, state: State): void {
  const task = taskOf(state)
  if (!task) return
  const { unit, a, b, deed } = task.goal
  if (unit === UnitType.UT_PASS_BASE_FB) state.progress = furthestPass(role)
  else if (unit === UnitType.UT_ROLE_EQUIPS_QUALITY) {
    state.progress = worn(role).pieces.filter(piece => piece && qualityOf(piece) >= a).length
  } else if (unit === UnitType.UT_OPERATE_COUNT) state.progress = state.counted
  else state.progress = reached[deed]?.(role) ?? tally(role).get(deed) ?? 0
  state.is_ready ||= state.progress >= (unit === UnitType.UT_PASS_BASE_FB ? a * PASSES + b : b)
}

/** A slot as the messages carry it. A ready task stands in its second section, which shows the same progress. */
function slotOf(state: State | null): [format: string, ...values: number[]] {
  const progress = state?.task ? [state.progress, state.progress] : []
  const params = Array.from({ length: MAX_TASK_INFO_PARAM }, (_, section) => progress[section] ?? 0)
  const task = state?.task ? [0, state.task, 0, Number(state.is_ready), 0, state.accepted] : [1, 0, 0, 0, 0, 0]
  return [`ccHhCcl${'i'.repeat(params.length)}`, SLOT, ...task, ...params]
}

/** A kept world may be older than the main line: its task may be gone, or ask for other things, or more may follow. */
export function resumeTask(role: Role): void {
  const state = tasks(role)
  if (taskOf(state)) measure(role, state)
  else {
    const behind = state.task || Math.max(0, ...records(role).keys())
    begin(role, state, mainLine.find(({ id }) => id > behind)?.id)
  }
}

export function tellTasks(role: Role): void {
  const state = tasks(role)
  const [format, ...values] = slotOf(state)
  if (state.task) role.push(1803, `i${format}`, 1, ...values)
  else role.push(1803, 'i', 0)
}

/** Gives the reward, once, and the next task. */
export function handIn(role: Role, id: number): void {
  const state = tasks(role)
  const task = taskOf(state)
  if (task?.id !== id || !state.is_ready) return
  begin(role, state, mainLine[mainLine.indexOf(task) + 1]?.id)
  countRecord(role, id)
  role.push(1804, ...slotOf(null))
  give(role, [task.reward], 'TaskReward')
  if (state.task) role.push(1804, ...slotOf(state))
}

/** For testers: the task counts as done and waits to be handed in. */
export function finishTask(role: Role): void {
  const state = tasks(role)
  if (!state.task) return
  state.is_ready = true
  role.push(1804, ...slotOf(state))
}

onDeed((role, deed, num) => {
  if (role.isBot) return
  if (ASKED.has(deed) && !reached[deed]) {
    const sofar = tally(role).get(deed) ?? 0
    tally(role).set(deed, RECORDS.has(deed) ? Math.max(sofar, num) : sofar + num)
  }
  const state = tasks(role)
  if (!state.task || state.is_ready) return
  const before = state.progress
  if (taskOf(state)?.goal.deed === deed) state.counted += num
  measure(role, state)
  if (state.progress !== before || state.is_ready) role.push(1804, ...slotOf(state))
})
