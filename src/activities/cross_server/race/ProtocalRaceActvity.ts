import { OptType } from '../../../declarations/features/race'
import { PublicClass } from '../../../declarations/PublicClass'
import { assign } from '../../../engine'
import type { Protocal } from '../../../net/Protocal'
import { ProtocalBase } from '../../../net/ProtocalBase'
import { ReadInt, ReadList } from '../../../net/ReadList'
import { StructSize } from '../../../net/StructSize'
import { CrossRaceActivityRankItem, CrossRacersItem, CrossSupportInfo } from './records'

const race = () => PublicClass.RaceActvityCtrl.GetInstance()
const data = () => race().GetData()

export class ProtocalRaceActvity extends ProtocalBase {
  private static _Instance: ProtocalRaceActvity | null = null

  static GetInstance(): ProtocalRaceActvity {
    ProtocalRaceActvity._Instance ??= new ProtocalRaceActvity()
    return ProtocalRaceActvity._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1640, protocal => race().SCRoleRaceActivityInfo(...protocal.ReadFMT('iihh')))
    this.RegisterProtocal(1641, protocal => race().SCRoleRaceActivityTaskInfo(protocal))
    this.RegisterProtocal(1642, protocal => race().SCRoleRaceActivityTaskInfoChange(...protocal.ReadFMT('iihh')))
    this.RegisterProtocal(1648, protocal => race().SCRoleRaceActivityClearInfo(...protocal.ReadFMT('Ihhi')))
    this.RegisterProtocal(15310, this.SCCrossRaceActivityStatus)
    this.RegisterProtocal(15311, this.SCCrossRaceActivityRacersInfo)
    this.RegisterProtocal(15312, this.SCCrossRaceActivityRacerInfoChange)
    this.RegisterProtocal(15313, this.SCCrossRaceActivityUserInfo)
    this.RegisterProtocal(15314, this.SCCrossRaceActivityUserRank)
    this.AnswerTo(1661, {
      [OptType.OT_JOIN_ACTIVITY]: () => data().CheckIsJoin(),
      [OptType.OT_GET_DAILY_REWARD]: () => data().GetDailyRewardStatus(),
      [OptType.OT_GET_MAIN_TASK_REWARD]: index => data().tasks.GetStage(index),
    })
  }

  CSRoleRaceActivityOperateReq(opt_type: OptType, opt_param1 = -1, opt_param2 = -1, opt_param3 = -1): void {
    this.Send(1661, 'iiii', opt_type, opt_param1, opt_param2, opt_param3)
  }

  CSCrossRaceActivitySupportReq(racer_index: number, ticket_num: number): void {
    this.Send(15300, 'ii', racer_index, ticket_num)
  }

  CSCrossRaceActivityUserRankReq(): void {
    this.Send(15301)
  }

  private SCCrossRaceActivityStatus(protocal: Protocal): void {
    const [, ...info] = protocal.ReadFMT('IiIIII')
    race().SCCrossRaceActivityStatus(info)
  }

  private SCCrossRaceActivityRacersInfo(protocal: Protocal): void {
    const [activity_id, winner_index, count] = protocal.ReadFMT('Ihh')
    const racers = ReadList(protocal, Math.min(count, StructSize.MAX_RACE_ACTIVITY_RACER_NUM), CrossRacersItem)
    for (const [slot, racer] of racers.entries()) racer.racer_index = slot
    race().SCCrossRaceActivityRacersInfo(activity_id, winner_index, racers)
  }

  private SCCrossRaceActivityRacerInfoChange(protocal: Protocal): void {
    const racer = assign(new CrossRacersItem(), { racer_index: ReadInt(protocal) })
    race().SCCrossRaceActivityRacerInfoChange(racer.ReadFromProtocal(protocal))
  }

  private SCCrossRaceActivityUserInfo(protocal: Protocal): void {
    const [reward_ticket, is_end, count] = protocal.ReadFMT('ihh')
    const most = Math.min(count, StructSize.MAX_RACE_ACTIVITY_SUPPORT_RACER_NUM)
    race().SCCrossRaceActivityUserInfo(reward_ticket, is_end === 1, ReadList(protocal, most, CrossSupportInfo))
  }

  private SCCrossRaceActivityUserRank(protocal: Protocal): void {
    const count = Math.min(ReadInt(protocal), StructSize.MAX_RACE_ACTIVITY_RANK_USER_NUM)
    race().SCCrossRaceActivityUserRank(ReadList(protocal, count, CrossRaceActivityRankItem))
  }
}
