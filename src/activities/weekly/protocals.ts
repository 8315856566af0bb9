/*
 * Translates between the wire messages of the two weekly features and their controllers. Each
 * class registers its handlers when its single instance is made, so GetInstance has to run before
 * the first message arrives. A handler reads the fields in the order of the message and hands them
 * on as lists or numbers. The readers of claim results are shared, and each class binds them to
 * its own controller.
 */
import { FREE_PACK, OptType, RewardType } from '../../declarations/features/weekly'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { StructSize } from '../../net/StructSize'
import type { WeekCtrl } from './WeekCtrl'

const {
  MAX_ACTIVITY_WEEK_TASK_NUM: TASKS,
  MAX_ACTIVITY_WEEK_LEVEL_REWARD_NUM: STEPS,
  MAX_ACTIVITY_WEEK_SHOP_LIST_NUM: PACKS,
} = StructSize
/**
 * Fills the last two fields of the liveness request, whose claims need an operation and one
 * parameter.
 */
const UNUSED = -1

/**
 * The controller is looked up at each call, so it needn't exist yet when this module loads.
 */
const activity = () => PublicClass.ActivityWeekCtrl.GetInstance()
const liveness = () => PublicClass.WeeklyLivenessCtrl.GetInstance()

/** What the answers to claims change, in either feature. */
const TaskOf = (ctrl: () => WeekCtrl) => (index: number) => ctrl().GetData().GetSingleTaskInfo(index).reward_status
const StepOf = (ctrl: () => WeekCtrl) => (index: number) => ctrl().GetData().level_reward_status[index]
/**
 * Ignores the index of the claim, because the count that matters is that of FREE_PACK.
 */
const FreePackOf = (ctrl: () => WeekCtrl) => () => ctrl().GetData().GetSingleShopBuyNum(FREE_PACK)

export class ProtocalActivityWeek extends ProtocalBase {
  private static _Instance: ProtocalActivityWeek | null = null

  static GetInstance(): ProtocalActivityWeek {
    ProtocalActivityWeek._Instance ??= new ProtocalActivityWeek()
    return ProtocalActivityWeek._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(4800, this.SCActivityWeekTaskData)
    this.RegisterProtocal(4801, this.SCActivityWeekShopBuyInfo)
    this.RegisterProtocal(4802, this.SCActivityWeekLevelRewardInfo)
    this.RegisterProtocal(4803, this.SCActivityWeekInfoChange)
    // The keys are the values that CSActivityWeekGetRewardReq sends as its first field.
    this.AnswerTo(4860, {
      [RewardType.RT_TASK]: TaskOf(activity),
      [RewardType.RT_LEVEL]: StepOf(activity),
      [RewardType.RT_SHOP]: FreePackOf(activity),
    })
  }

  CSActivityWeekGetRewardReq(reward_type: RewardType, index: number): void {
    this.Send(4860, 'ii', reward_type, index)
  }

  private SCActivityWeekTaskData(protocal: Protocal): void {
    // A task is a pair here, state before progress, and the pairs follow one another. Array.from
    // calls its function in index order, so the reads keep step with the message.
    const records = Array.from({ length: TASKS }, () => protocal.ReadFMT('hh'))
    activity().SetTaskInfoList(records.map(([reward_status, task_data]) => ({ reward_status, task_data })))
  }

  private SCActivityWeekShopBuyInfo(protocal: Protocal): void {
    activity().SetShopBuyInfo(protocal.ReadFMT('i'.repeat(PACKS)))
  }

  private SCActivityWeekLevelRewardInfo(protocal: Protocal): void {
    activity().SetLevelRewardInfo(protocal.ReadFMT('i'.repeat(STEPS)))
  }

  private SCActivityWeekInfoChange(protocal: Protocal): void {
    activity().SCActivityWeekInfoChange(...protocal.ReadFMT('iii'))
  }
}

export class ProtocalWeeklyLiveness extends ProtocalBase {
  private static _Instance: ProtocalWeeklyLiveness | null = null

  static GetInstance(): ProtocalWeeklyLiveness {
    ProtocalWeeklyLiveness._Instance ??= new ProtocalWeeklyLiveness()
    return ProtocalWeeklyLiveness._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1631, this.SCWeeklyLivenessSystemInfoChange)
    this.RegisterProtocal(1632, this.SCWeeklyLivenessActivityInfo)
    this.RegisterProtocal(1633, this.SCWeeklyLivenessLevelRewardInfo)
    this.RegisterProtocal(1634, this.SCWeeklyLivenessChargeInfo)
    this.RegisterProtocal(1635, this.SCWeeklyLivenessTaskInfo)
    // Keyed by operation code and not by reward type, since that is what this request sends first.
    this.AnswerTo(1660, {
      [OptType.OT_GET_TASK_REWARD]: TaskOf(liveness),
      [OptType.OT_GET_LEVEL_REWARD]: StepOf(liveness),
      [OptType.OT_CHARGE_FREE]: FreePackOf(liveness),
    })
  }

  CSWeeklyLivenessOperateReq(op_type: OptType, param0: number): void {
    this.Send(1660, 'iiii', op_type, param0, UNUSED, UNUSED)
  }

  private SCWeeklyLivenessSystemInfoChange(protocal: Protocal): void {
    // The message has four fields; the fourth is read but not passed on.
    const [change_type, param0, param1] = protocal.ReadFMT('iiii')
    liveness().SCWeeklyLivenessSystemInfoChange(change_type, param0, param1)
  }

  private SCWeeklyLivenessActivityInfo(protocal: Protocal): void {
    liveness().SCWeeklyLivenessActivityInfo(...protocal.ReadFMT('hh'))
  }

  private SCWeeklyLivenessLevelRewardInfo(protocal: Protocal): void {
    // The same list as in the other feature, but with another format letter, so the two formats
    // can't be swapped.
    liveness().SetLevelRewardInfo(protocal.ReadFMT('c'.repeat(STEPS)))
  }

  private SCWeeklyLivenessChargeInfo(protocal: Protocal): void {
    liveness().SetShopBuyInfo(protocal.ReadFMT('c'.repeat(PACKS)))
  }

  private SCWeeklyLivenessTaskInfo(protocal: Protocal): void {
    // Unlike the pairs of the other feature, the whole list of progress comes before the whole
    // list of states, so these two reads can't change places. The lists are then joined by index:
    // task 2 gets progress[2] and states[2].
    const progress: number[] = protocal.ReadFMT('i'.repeat(TASKS))
    const states: number[] = protocal.ReadFMT('c'.repeat(TASKS))
    liveness().SetTaskInfoList(progress.map((task_data, index) => ({ task_data, reward_status: states[index]! })))
  }
}
