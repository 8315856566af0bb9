import { TimeUtil } from '../../core/TimeUtil'
import { CROSS_OPENING } from '../../declarations/features/arena'
import type { IconConfig } from '../../declarations/IconConfig'
import { PublicClass } from '../../declarations/PublicClass'

const HOUR = 3600
const DAY = 24 * HOUR

/** Of the gate's tips. */
enum Tip {
  Level = 4,
  DaysAndLevel = 8,
  LevelAndTask = 13,
  Task = 14,
  Tonight = 16,
}

function GetCrossOpenTime(): number {
  const { after_days, week_day, hour } = CROSS_OPENING
  const opened = TimeUtil.GetKaifuTime()
  const week_over = opened + TimeUtil.CustomNextDayInterval(opened, 0, 0, 0) + (after_days - 1) * DAY
  return TimeUtil.GetNextWeekDayTime(week_day, week_over) + hour * HOUR
}

/** What keeps the Honor Arena closed, as a tip of the gate with its values. */
export function GetCrossObstacle({ level, finish_task_id = 0 }: IconConfig): [Tip, ...values: unknown[]] | null {
  const [now, open_time] = [TimeUtil.ServerTime(), GetCrossOpenTime()]
  if (now < open_time) {
    // By the date: the Sunday of the first week is not yet the one.
    if (TimeUtil.GetDifDay(now, open_time) === 0) return [Tip.Tonight, level]
    return [Tip.DaysAndLevel, Math.ceil((open_time - now) / DAY), level]
  }
  const has_level = PublicClass.MainRoleInfo.GetInstance().GetLevel() >= level
  const tasks = PublicClass.TaskCtrl.GetInstance()
  if (finish_task_id <= 0 || tasks.HaveDoneTask(finish_task_id)) return has_level ? null : [Tip.Level, level]
  const task_name = tasks.GetData().GetTaskName(finish_task_id)
  return has_level ? [Tip.Task, task_name] : [Tip.LevelAndTask, level, task_name]
}
