import table from '../../../assets/tables/config_warorder'
import { ChangeType, TaskStatus, type WarOrderTask } from '../../../src/declarations/features/war_order'
import { Goal, WAR_ORDER_GOALS } from '../../../src/declarations/goals'
import { StructSize } from '../../../src/net/StructSize'
import type { Role } from '../../role'
import { give } from '../economy/goods'
import { padded } from '../economy/offers'
import { Refusal } from '../notices'
import { type Advance, onProgress } from '../progress/goals'
import { perPeriod } from '../schedule/days'
import { firstDayOf, OPEN_LEVEL, tellChange, weekOf } from './pass'

const chains = table.main_task_info
const weeks = table.week_task_info.map(({ task }) => task)

const RICH_COUNTS: [string, number][] = [
  ['main 0', 720],
  ['main 2', 14],
  ['main 3', 3],
  ['week 0 0', 600],
  ['week 0 3', 3],
]

interface Book {
  /** By `countKey`. */
  counts: Map<string, number>
  /** By `claimKey`. */
  claimed: Set<string>
}

const book = perPeriod(
  'warOrder.tasks',
  role => firstDayOf(role.game),
  (role): Book => ({ counts: new Map<string, number>(role.rich ? RICH_COUNTS : []), claimed: new Set<string>() }),
)

/** The chains or the weeks. All targets of a chain share one count. */
export interface TaskKind {
  name: string
  groups: WarOrderTask[][]
  countKey(group: number, index: number): string
  statusChange: ChangeType
}

export const MAIN: TaskKind = {
  name: 'main',
  groups: chains,
  countKey: chain => `main ${chain}`,
  statusChange: ChangeType.CT_MAIN_TASK_STATUS,
}
export const WEEKLY: TaskKind = {
  name: 'week',
  groups: weeks,
  countKey: (week, index) => `week ${week} ${index}`,
  statusChange: ChangeType.CT_WEEK_TASK_STATUS,
}

const claimKey = ({ name }: TaskKind, group: number, index: number) => `${name} ${group} ${index}`
const countOf = (own: Book, kind: TaskKind, group: number, index = 0) =>
  own.counts.get(kind.countKey(group, index)) ?? 0

function statusOf(own: Book, kind: TaskKind, group: number, index: number): TaskStatus {
  const task = kind.groups[group]?.[index]
  if (own.claimed.has(claimKey(kind, group, index))) return TaskStatus.TS_ALREADY_GET
  return task && countOf(own, kind, group, index) >= task[2] ? TaskStatus.TS_FINISH : TaskStatus.TS_UNREACH
}

export function tellTasks(role: Role): void {
  const { MAX_WAR_ORDER_MAIN_TASK_TYPE_NUM: CHAINS, MAX_WAR_ORDER_WEEK_NUM: WEEKS } = StructSize
  const { MAX_WAR_ORDER_MAIN_TASK_TARGET_NUM: TARGETS, MAX_WAR_ORDER_WEEK_TASK_NUM: TASKS } = StructSize
  const own = book(role)
  role.push(1624, message => {
    const write = (letter: string, kind: TaskKind, rows: number, columns: number, value: typeof statusOf) => {
      for (let group = 0; group < rows; group++) {
        const values = kind.groups[group]?.map((_, index) => value(own, kind, group, index)) ?? []
        message.WriteFMT(letter.repeat(columns), padded(values, columns))
      }
    }
    write('i', MAIN, CHAINS, 1, countOf)
    write('c', MAIN, CHAINS, TARGETS, statusOf)
    write('i', WEEKLY, WEEKS, TASKS, countOf)
    write('c', WEEKLY, WEEKS, TASKS, statusOf)
  })
}

export function claimTask(role: Role, kind: TaskKind, group: number, index: number): Refusal | undefined {
  if (statusOf(book(role), kind, group, index) !== TaskStatus.TS_FINISH) return Refusal.NotNow
  book(role).claimed.add(claimKey(kind, group, index))
  tellChange(role, kind.statusChange, group, index, TaskStatus.TS_ALREADY_GET)
  give(role, [[table.item_exp, kind.groups[group]![index]![3]]])
  return undefined
}

/** One deed, as it goes through a role's tasks. */
interface Counting {
  role: Role
  own: Book
  advance: Advance
}

/** Gives the count before and after, if the deed moved it and the player has the Pass to see that in. */
function count({ role, own, advance }: Counting, key: string, task: WarOrderTask): [number, number] | undefined {
  const before = own.counts.get(key) ?? 0
  const after = Math.min(task[2], advance(task, before))
  if (after <= before) return undefined
  own.counts.set(key, after)
  return role.level >= OPEN_LEVEL ? [before, after] : undefined
}

function advanceChain(counting: Counting, chain: number): void {
  const { role } = counting
  const targets = chains[chain]!
  const moved = count(counting, MAIN.countKey(chain, 0), targets.at(-1)!)
  if (!moved) return
  const [before, after] = moved
  tellChange(role, ChangeType.CT_MAIN_TASK_DATA, chain, after)
  for (const [index, [, , target]] of targets.entries())
    if (before < target && target <= after) tellChange(role, MAIN.statusChange, chain, index, TaskStatus.TS_FINISH)
}

function advanceWeek(counting: Counting, week: number, isPast: boolean): void {
  const { role } = counting
  for (const [index, task] of weeks[week]?.entries() ?? []) {
    // A top-up counts in its own week alone.
    if (isPast && WAR_ORDER_GOALS[task[0]] === Goal.TopUp) continue
    const [, after] = count(counting, WEEKLY.countKey(week, index), task) ?? []
    if (after) tellChange(role, ChangeType.CT_WEEK_TASK_DATA, week, index, after)
    if (after === task[2]) tellChange(role, WEEKLY.statusChange, week, index, TaskStatus.TS_FINISH)
  }
}

onProgress(WAR_ORDER_GOALS, (role, advance) => {
  const counting = { role, own: book(role), advance }
  for (const chain of chains.keys()) advanceChain(counting, chain)
  const current = weekOf(role.game)
  for (let week = 0; week <= current; week++) advanceWeek(counting, week, week < current)
})
