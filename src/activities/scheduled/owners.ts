import { DailyActivityType } from '../../declarations/features/scheduled'
import { PublicClass } from '../../declarations/PublicClass'
import type { ActivityRecord } from './DailyActivityData'

/** A controller that shows a scheduled kind. */
export interface ActivityOwner {
  /** The definition has arrived. A running activity has been started before. */
  BasePHPFinishCallback?(kind: DailyActivityType): void
  BaseStartCallback(kind: DailyActivityType): void
  BaseEndCallback(kind: DailyActivityType): void
  /** With each of the player's new records, or with none when the whole list has come. */
  MyRecordCallback?(record?: ActivityRecord): void
  /** The records of all players have changed. */
  GlobalRecordCallback?(): void
}

const theme = () => PublicClass.ActivityThemeCtrl.GetInstance()

/** Who shows which kind, in the order in which kinds start and end. Any other kind's schedule is only kept. */
export const owners = new Map<DailyActivityType, () => ActivityOwner>([
  [DailyActivityType.DAT_ACTIVITY_WEEK, () => PublicClass.ActivityWeekCtrl.GetInstance()],
  [DailyActivityType.DAT_ACTIVITY_THEME_TASK, theme],
  [DailyActivityType.DAT_ACTIVITY_THEME_CHARGE_GIFT, theme],
  [DailyActivityType.DAT_ACTIVITY_THEME_LOGIN_REWARD, theme],
  [DailyActivityType.DAT_ACTIVITY_THEME_DRAW, theme],
])
