/*
 * Runs a set of hunting tasks with several steps each, open for a range of server days. A task has
 * one running progress and a count of claimed steps, and that count is also the index of the step
 * to claim next. Hunting events raise the progress, and claims move the count. Once the last day
 * is over, the first telling gathers the steps that were reached but not claimed and sends them as
 * left over.
 */
import { say } from '../../../assets/kit/recipe'
import table from '../../../assets/tables/minigame/pet/config_pet'
import {
  HUNTING_CHANGE_TYPE as Change,
  type HuntingGoal,
  HuntingTaskStatus as Status,
} from '../../../src/declarations/features/hunting'
import { StructSize } from '../../../src/net/StructSize'
import { perRole, type Role } from '../../role'
import { addRows } from '../../states'
import type { Good } from '../economy/goods'
import { handOver, padded } from '../economy/offers'
import { onHuntEvent, progressOf } from '../hunting/goals'
import { tellChange } from '../hunting/hunter'
import { Refusal, type Request } from '../notices'
import { serverDay } from '../schedule/days'
import { sendLeftOver } from '../social/left-over'

const { open_server_day, task_info } = table.time_limit_hunt
const SLOTS = StructSize.MAX_HUNTING_TIME_LIMIT_HUNT_TASK_NUM

/** Progress goes on past a step that is not claimed yet, up to the last. */
const lastGoals = task_info.map(([type, param, steps]): HuntingGoal => [type, param, steps.at(-1)![0]])

/**
 * Both arrays run parallel to task_info. A rich player's progress starts from a small part of the
 * last goal: a goal of 50 and a draw of 0.9 give floor(4.5), so 4.
 */
const timedHunt = perRole(
  'lodge.timed',
  (role, random) => ({
    /** By the task: the steps claimed. */
    claimed: task_info.map(() => 0),
    progress: lastGoals.map(goal => progressOf(role, goal, role.rich ? Math.floor(goal[2] * random() * 0.1) : 0)),
  }),
  { renew: addRows('claimed', 'progress') },
)

/**
 * The first and the last day both belong to the hunt.
 */
const isOn = ({ game }: Role) => serverDay(game) >= open_server_day[0] && serverDay(game) <= open_server_day[1]

function statusOf(role: Role, task: number): Status {
  const { claimed, progress } = timedHunt(role)
  // With steps at 10 and 30 and a progress of 35, the task is finished at 0 claimed and again at
  // 1. At 2 there is no step left, which reads as already got.
  const step = task_info[task]![2][claimed[task]!]
  if (!step) return Status.TS_ALREADY_GET
  return progress[task]! >= step[0] ? Status.TS_FINISH : Status.TS_UNREACH
}

/** What is left when the hunt is over. */
function takeLeft(role: Role): Good[] {
  const { claimed } = timedHunt(role)
  const goods: Good[] = []
  // Each pass raises claimed, so statusOf looks at the next step, until one is unreached or none
  // is left. As the steps are thereby marked as claimed, a second call returns nothing.
  for (const task of task_info.keys())
    while (statusOf(role, task) === Status.TS_FINISH) goods.push(...task_info[task]![2][claimed[task]!++]![1])
  return goods
}

export function tellTimedHunt(role: Role): void {
  // Must come before the arrays are written and the statuses computed, because takeLeft moves
  // claimed.
  if (serverDay(role.game) > open_server_day[1])
    sendLeftOver(role, say('限时狩猎', '限時狩獵', 'the Timed Hunt'), takeLeft(role))
  const { claimed, progress } = timedHunt(role)
  const statuses = task_info.map((_, task) => statusOf(role, task))
  role.push(3181, message => {
    message.WriteFMT('i', [Number(isOn(role))])
    message.WriteFMT('c'.repeat(SLOTS), padded(claimed, SLOTS))
    message.WriteFMT('i'.repeat(SLOTS), padded(progress, SLOTS))
    message.WriteFMT('c'.repeat(SLOTS), padded(statuses, SLOTS))
  })
}

export const claimTimedStep: Request = (role, task) => {
  // Unknown tasks are sorted out first, since statusOf indexes the table without a check. After
  // the last day a finished step is refused here and left to takeLeft.
  if (!task_info[task] || !isOn(role) || statusOf(role, task) !== Status.TS_FINISH) return Refusal.NotNow
  const { claimed } = timedHunt(role)
  // The increment yields the old count, which picks the step being paid. From here on
  // claimed[task] is the new count, and the status told below is that of the next step.
  const [, rewards] = task_info[task][2][claimed[task]!++]!
  tellChange(role, Change.CT_TIME_LIMIT_HUNT_TASK_LEVEL, task, claimed[task])
  tellChange(role, Change.CT_TIME_LIMIT_HUNT_TASK_STATUS, task, statusOf(role, task))
  handOver(role, rewards, 'OnTimedHunt')
  return undefined
}

onHuntEvent((role, event) => {
  if (!isOn(role)) return
  const { progress } = timedHunt(role)
  for (const [task, goal] of lastGoals.entries()) {
    // The status is taken before the progress changes, so that the comparison further down can
    // tell whether this event finished the step.
    const [after, status] = [progressOf(role, goal, progress[task], event), statusOf(role, task)]
    if (after === progress[task]) continue
    progress[task] = after
    tellChange(role, Change.CT_TIME_LIMIT_HUNT_TASK_DATA, task, after)
    if (statusOf(role, task) !== status) tellChange(role, Change.CT_TIME_LIMIT_HUNT_TASK_STATUS, task, Status.TS_FINISH)
  }
})
