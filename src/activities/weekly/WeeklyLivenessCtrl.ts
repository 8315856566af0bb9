/*
 * Applies the server's messages about the young server's weeks to the shared data, and sends the
 * player's claims back. State comes either as the current week and level together or as single
 * changes, and both ways end in Refresh. Whether the feature is open depends on the week and on
 * the role's level, so the icon is looked at again when either arrives.
 */
import { UISoundType } from '../../core/SoundManager'
import { CHARGE_PLAN_TYPE } from '../../declarations/charge'
import { FunctionRemindType as Remind } from '../../declarations/FunctionRemindType'
import { ChangeType, OptType, RewardType } from '../../declarations/features/weekly'
import { PublicClass } from '../../declarations/PublicClass'
import { assign } from '../../engine'
import { ProtocalWeeklyLiveness } from './protocals'
import { WeekCtrl } from './WeekCtrl'
import { WeeklyLivenessData } from './WeekData'

/**
 * Claims are made by reward type, but the request carries an operation code, so Claim translates
 * here.
 */
const OPERATIONS = {
  [RewardType.RT_TASK]: OptType.OT_GET_TASK_REWARD,
  [RewardType.RT_LEVEL]: OptType.OT_GET_LEVEL_REWARD,
  [RewardType.RT_SHOP]: OptType.OT_CHARGE_FREE,
}

/** The weeks of a young server, which follow the client's own table. */
export class WeeklyLivenessCtrl extends WeekCtrl<WeeklyLivenessData> {
  private static _Instance: WeeklyLivenessCtrl | null = null
  readonly close_sound = UISoundType.UI_COMMON_VIEW

  static GetInstance(): WeeklyLivenessCtrl {
    WeeklyLivenessCtrl._Instance ??= new WeeklyLivenessCtrl()
    return WeeklyLivenessCtrl._Instance
  }

  private constructor() {
    super(new WeeklyLivenessData(), 'WeeklyLiveness', [
      Remind.WEEKLY_LIVENESS_TASK_TAB,
      Remind.WEEKLY_LIVENESS_LEVEL_TAB,
      Remind.WEEKLY_LIVENESS_SHOP_TAB,
    ])
  }

  IsActivityOpen(): boolean {
    const { data } = this
    // Week 0 counts as open and a negative index doesn't. A role level that is still unknown
    // counts as 0, and a missing config demands no level.
    return (
      data.open_index >= 0 && (PublicClass.MainRoleInfo.GetInstance().GetLevel() ?? 0) >= (data.config?.open_level ?? 0)
    )
  }

  override OnLevelChange(): void {
    this.UpdateWeekIcon()
  }

  /** The role's level may have come after the week. */
  override OnLoginComplete(): void {
    this.UpdateWeekIcon()
  }

  /** The free pack is named by its charge plan. */
  Claim(reward_type: RewardType, index: number): void {
    // Index 2 in the shop becomes CPT_ACTIVITY_WEEK_SHOP + 2, while for a task or a level it stays
    // 2.
    const param = reward_type === RewardType.RT_SHOP ? CHARGE_PLAN_TYPE.CPT_ACTIVITY_WEEK_SHOP + index : index
    ProtocalWeeklyLiveness.GetInstance().CSWeeklyLivenessOperateReq(OPERATIONS[reward_type], param)
  }

  AwaitTask(index: number): void {
    ProtocalWeeklyLiveness.GetInstance().Await(1660, OptType.OT_GET_TASK_REWARD, index)
  }

  SCWeeklyLivenessActivityInfo(open_index: number, week_level: number): void {
    assign(this.data, { open_index, week_level })
    this.UpdateWeekIcon()
    this.Refresh()
  }

  SCWeeklyLivenessSystemInfoChange(change_type: ChangeType, param0: number, param1: number): void {
    const { data } = this
    // For the level, param0 is the new value and param1 is ignored. For the other types param0
    // says which entry changes and param1 is its new value.
    switch (change_type) {
      case ChangeType.CT_LEVEL:
        data.week_level = param0
        this.PlayLevelEffect()
        break
      case ChangeType.CT_CHARGE_BUY_COUNT:
        data.SetShopBuyInfoChange(param0, param1)
        break
      case ChangeType.CT_LEVEL_REWARD_STATUS:
        data.SetLevelRewardInfoChange(param0, param1)
        break
      case ChangeType.CT_TASK_STATUS:
        data.SetTaskChange(param0, { reward_status: param1 })
        break
      case ChangeType.CT_TASK_DATA:
        data.SetTaskChange(param0, { task_data: param1 })
    }
    this.Refresh()
  }
}
