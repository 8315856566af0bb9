/*
 * Runs the weekly feature whose opening is decided by the daily activity schedule. The base
 * callbacks mark its start and end, and server messages reach `SCActivityWeekInfoChange`, which
 * writes one change into the data and then refreshes window and dots. Requests leave through
 * `ProtocalActivityWeek`. One shared instance is made on first use.
 */
import { UISoundType } from '../../core/SoundManager'
import { FunctionRemindType as Remind } from '../../declarations/FunctionRemindType'
import { DailyActivityType } from '../../declarations/features/scheduled'
import { ActivityWeekChangeType, RewardType } from '../../declarations/features/weekly'
import { PublicClass } from '../../declarations/PublicClass'
import { UICreater } from '../../ui/base/UICreater'
import type { ActivityOwner } from '../scheduled/owners'
import { ProtocalActivityWeek } from './protocals'
import { WeekCtrl } from './WeekCtrl'
import { ActivityWeekData } from './WeekData'

/** The week that the server's timetable schedules. */
export class ActivityWeekCtrl extends WeekCtrl<ActivityWeekData> implements ActivityOwner {
  private static _Instance: ActivityWeekCtrl | null = null
  readonly close_sound = UISoundType.UI_MIAN_ACTIVITY

  static GetInstance(): ActivityWeekCtrl {
    ActivityWeekCtrl._Instance ??= new ActivityWeekCtrl()
    return ActivityWeekCtrl._Instance
  }

  private constructor() {
    super(new ActivityWeekData(), 'ActivityWeek', [
      Remind.ACTIVITY_WEEK_TASK_TAB,
      Remind.ACTIVITY_WEEK_LEVEL_TAB,
      Remind.ACTIVITY_WEEK_SHOP_TAB,
    ])
  }

  IsActivityOpen(): boolean {
    return PublicClass.DailyActivityCtrl.GetInstance().GetOpenState(DailyActivityType.DAT_ACTIVITY_WEEK)
  }

  /** A window that outlasts a reconnect has the player's state before it has the week. */
  BasePHPFinishCallback(): void {
    this.Refresh()
  }

  BaseStartCallback(): void {
    this.UpdateWeekIcon()
  }

  BaseEndCallback(): void {
    // When the week ends its window is closed, and the icon passes to the other weekly feature if
    // that one is open, or goes.
    UICreater.DestroyView(this.frame_key)
    this.UpdateWeekIcon()
  }

  Claim(reward_type: RewardType, index: number): void {
    ProtocalActivityWeek.GetInstance().CSActivityWeekGetRewardReq(reward_type, index)
  }

  AwaitTask(index: number): void {
    ProtocalActivityWeek.GetInstance().Await(4860, RewardType.RT_TASK, index)
  }

  /**
   * The parameters depend on the kind: a level sends the new level in `param0`, the others an
   * index in `param0` and a count or status in `param1`.
   */
  SCActivityWeekInfoChange(change_type: ActivityWeekChangeType, param0: number, param1: number): void {
    const { data } = this
    switch (change_type) {
      case ActivityWeekChangeType.ICT_WEEK_LEVEL:
        // Compared before the new level is stored, or a rise could not be seen. 3 to 4 plays the
        // effect; an equal or lower level does not.
        if (param0 > data.week_level) this.PlayLevelEffect()
        data.week_level = param0
        break
      case ActivityWeekChangeType.ICT_SHOP:
        data.SetShopBuyInfoChange(param0, param1)
        break
      case ActivityWeekChangeType.ICT_LEVEL_REWARD:
        data.SetLevelRewardInfoChange(param0, param1)
        break
      case ActivityWeekChangeType.ICT_TASK_REWARD:
        // Changes the status alone; the task's progress stays.
        data.SetTaskChange(param0, { reward_status: param1 })
    }
    this.Refresh()
  }
}
