import { ALL_LEVELS, OptType } from '../../declarations/features/war_order'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { StructSize } from '../../net/StructSize'
import { WarOrderActivityInfo, WarOrderTaskInfo } from './records'

const ctrl = () => PublicClass.WarOrderCtrl.GetInstance()
const data = () => ctrl().GetData()

export class ProtocalWarOrder extends ProtocalBase {
  private static _Instance: ProtocalWarOrder | null = null

  static GetInstance(): ProtocalWarOrder {
    ProtocalWarOrder._Instance ??= new ProtocalWarOrder()
    return ProtocalWarOrder._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1621, this.SCWarOrderSystemInfoChange)
    this.RegisterProtocal(1622, this.SCWarOrderActivityInfo)
    this.RegisterProtocal(1623, this.SCWarOrderLevelRewardInfo)
    this.RegisterProtocal(1624, this.SCWarOrderTaskInfo)
    this.AnswerTo(1656, {
      [OptType.OT_GET_MAIN_TASK_REWARD]: (chain, index) => data().task_info.main_task_status[chain]?.[index],
      [OptType.OT_GET_WEEK_TASK_REWARD]: (week, index) => data().task_info.week_task_status[week]?.[index],
      [OptType.OT_GET_LEVEL_REWARD]: level =>
        level === ALL_LEVELS ? data().GetFirstClaimableLevel() : data().level_reward_info[level],
    })
  }

  CSWarOrderOperateReq(op_type: OptType, param1: number, param2 = 0, param3 = 0): void {
    this.Send(1656, 'iiii', op_type, param1, param2, param3)
  }

  private SCWarOrderSystemInfoChange(protocal: Protocal): void {
    ctrl().SCWarOrderSystemInfoChange(...protocal.ReadFMT('iiii'))
  }

  private SCWarOrderActivityInfo(protocal: Protocal): void {
    ctrl().SCWarOrderActivityInfo(new WarOrderActivityInfo().ReadFromProtocal(protocal))
  }

  private SCWarOrderLevelRewardInfo(protocal: Protocal): void {
    ctrl().SCWarOrderLevelRewardInfo(protocal.ReadFMT('c'.repeat(StructSize.MAX_WAR_ORDER_LEVEL_REWARD_NUM)))
  }

  private SCWarOrderTaskInfo(protocal: Protocal): void {
    ctrl().SCWarOrderTaskInfo(new WarOrderTaskInfo().ReadFromProtocal(protocal))
  }
}
