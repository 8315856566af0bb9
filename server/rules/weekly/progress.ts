import { say } from '../../../assets/kit/recipe'
import table from '../../../assets/tables/config_activity_week'
import { levelOf } from '../../../assets/tables/config_icons'
import { activityWeeks, LIVENESS, variantOf, WEEK_DAYS } from '../../../assets/weekly/weeks'
import { DailyActivityType } from '../../../src/declarations/features/scheduled'
import { NO_WEEK, ReadWeekEntry, RewardState, type Week } from '../../../src/declarations/features/weekly'
import { IconType } from '../../../src/declarations/IconType'
import type { Game } from '../../game'
import type { Role } from '../../role'
import { sumsOf } from '../economy/goods'
import { perPeriod, serverDay } from '../schedule/days'
import { Timetable } from '../schedule/timetable'
import { sendMail } from '../social/mail'

const { RS_INVALID, RS_CAN_GET, RS_HAS_GOT } = RewardState

const ACTIVITY_LEVEL = levelOf(IconType.WeeklyActivity)
const livenessWeeks = table.activity_info.map(ReadWeekEntry)
export const allWeeks = [...activityWeeks, ...livenessWeeks]

/** Both features sell the same plans, so after its first week the activity rests until liveness is over. */
const timetable = new Timetable(DailyActivityType.DAT_ACTIVITY_WEEK, {
  firstDay: 1,
  days: WEEK_DAYS,
  secondDay: LIVENESS.firstDay + LIVENESS.weeks * WEEK_DAYS,
  openLevel: ACTIVITY_LEVEL,
  variants: activityWeeks.map(variantOf),
})

export function livenessIndex(game: Game): number {
  const day = serverDay(game)
  return table.activity_info.findIndex(([[first, last]]) => first <= day && day <= last)
}

/** Names the running week for good: the activity's run from 1 up, a week of liveness from -1 down, or 0 for none. */
const periodOf = (game: Game): number => (timetable.isRunning(game) ? timetable.run(game).id : -1 - livenessIndex(game))

const weekBy = (period: number): Week | undefined =>
  period > 0 ? activityWeeks[(period - 1) % activityWeeks.length] : livenessWeeks[-1 - period]

export const runningWeek = (game: Game): Week | undefined => weekBy(periodOf(game))
export const isLiveness = (game: Game): boolean => livenessIndex(game) !== NO_WEEK
const levelBy = (period: number): number => (period < 0 ? table.open_level : ACTIVITY_LEVEL)
export const openLevel = (game: Game): number => levelBy(periodOf(game))

/** All by their places in the week. */
export interface Progress {
  level: number
  counts: Map<number, number>
  claimedTasks: Set<number>
  claimedSteps: Set<number>
  bought: Map<number, number>
}

const LEFT_OVER = {
  title: say('每周活动奖励', '每週活動獎勵', 'Your weekly rewards'),
  text: say(
    '本周活动已结束，这些是你还没有领取的等级奖励。',
    '本週活動已結束，這些是你還沒有領取的等級獎勵。',
    "The week is over. Here are the level rewards that you hadn't claimed.",
  ),
}

/** The rich role has claimed some tasks, finished the next and begun the rest. */
function firstProgress(role: Role): Progress {
  const tasks = (role.rich && runningWeek(role.game)?.tasks) || []
  const [claimed, finished] = [tasks.slice(0, 5), 7]
  return {
    level: claimed.length,
    counts: new Map(
      tasks.map(({ task: [, , target] }, index) => [index, index < finished ? target : Math.floor(target / 3)]),
    ),
    claimedTasks: new Set(claimed.keys()),
    claimedSteps: new Set(role.rich ? [0] : []),
    bought: new Map(),
  }
}

export const progress = perPeriod(
  'week',
  role => periodOf(role.game),
  firstProgress,
  (role, old, period) => {
    const week = weekBy(period)
    if (!week || role.level < levelBy(period)) return
    // The levels of tasks that were done and not claimed count too.
    const done = week.tasks.filter((_, index) => taskState(old, week, index) === RS_CAN_GET)
    const level = done.reduce((sum, { reward_num }) => sum + reward_num, old.level)
    const left = week.steps.filter((_, index) => stepState({ ...old, level }, week, index) === RS_CAN_GET)
    if (left.length) sendMail(role, { ...LEFT_OVER, goods: [...sumsOf(left.flatMap(({ rewards }) => rewards))] })
  },
)

const stateOf = (isClaimed: boolean, value: number, needed = Number.POSITIVE_INFINITY): RewardState => {
  if (isClaimed) return RS_HAS_GOT
  return value >= needed ? RS_CAN_GET : RS_INVALID
}

export const taskState = (own: Progress, week: Week, index: number): RewardState =>
  stateOf(own.claimedTasks.has(index), own.counts.get(index) ?? 0, week.tasks[index]?.task[2])

export const stepState = (own: Progress, week: Week, index: number): RewardState =>
  stateOf(own.claimedSteps.has(index), own.level, week.steps[index]?.level)
