import { ChangeType, CrossOptType, OptType } from '../../../declarations/features/trade'
import { PublicClass } from '../../../declarations/PublicClass'
import type { Protocal } from '../../../net/Protocal'
import { ProtocalBase } from '../../../net/ProtocalBase'
import { ReadEach, ReadList } from '../../../net/ReadList'
import { CrossTradeActivityRankItem } from './records'

const trade = () => PublicClass.TradeCtrl.GetInstance()
const data = () => trade().GetData()
const Numbered = <T>(list: T[]) => list.map((entry, real_index) => ({ ...entry, real_index }))

export class ProtocalTrade extends ProtocalBase {
  private static _Instance: ProtocalTrade | null = null

  static GetInstance(): ProtocalTrade {
    ProtocalTrade._Instance ??= new ProtocalTrade()
    return ProtocalTrade._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1625, this.SCRoleTradeActivityInfoChange)
    this.RegisterProtocal(1626, protocal => trade().SCRoleTradeActivityInfo(...protocal.ReadFMT('ii')))
    this.RegisterProtocal(1627, protocal => trade().SCRoleTradeActivityTaskInfo(protocal))
    // No screen shows the invited friends.
    for (const id of [1628, 1629]) this.RegisterProtocal(id, () => {})
    this.RegisterProtocal(15290, protocal => trade().SCCrossTradeActivityStatus(...protocal.ReadFMT('iII')))
    this.RegisterProtocal(15291, this.SCCrossTradeActivityInfo)
    this.RegisterProtocal(15292, protocal => trade().SCCrossTradeActivityMatchInfo(...protocal.ReadFMT('I')))
    this.RegisterProtocal(15293, this.SCCrossTradeActivityTeamInfo)
    this.RegisterProtocal(15294, this.SCCrossTradeActivityUserInfo)
    this.RegisterProtocal(15295, this.SCCrossTradeActivityUserRank)
    // A team that is full may begin at once.
    const GetPlace = () => `${data().match_start_time}/${data().team.team_id}`
    this.AnswerTo(1658, {
      [OptType.OT_JOIN_ACTIVITY]: GetPlace,
      [OptType.OT_GET_MAIN_TASK_REWARD]: index => data().tasks.GetStage(index),
    })
    const GetDeals = () => data().deals
    this.AnswerTo(15280, {
      [CrossOptType.COT_CANCEL_MATCH]: GetPlace,
      [CrossOptType.COT_BUY_GOODS]: GetDeals,
      [CrossOptType.COT_SELL_GOODS]: GetDeals,
      [CrossOptType.COT_BUY_STORAGE_SPACE]: GetDeals,
    })
  }

  CSRoleTradeActivityOperateReq(operation: OptType, param1 = -1, param2 = -1, param3 = -1): void {
    this.Send(1658, 'iiii', operation, param1, param2, param3)
  }

  CSCrossTradeActivityOptReq(operation: CrossOptType, param1 = -1, param2 = -1, param3 = -1): void {
    this.Send(15280, 'iiii', operation, param1, param2, param3)
  }

  private SCRoleTradeActivityInfoChange(protocal: Protocal): void {
    const [change_type, first, second] = protocal.ReadFMT('iiii')
    if (change_type === ChangeType.CT_TRADE_MEDAL) trade().SetTradeMedal(first)
    else if (change_type === ChangeType.CT_JOIN_ACTIVITY_COUNT) trade().SetTradeJoinCount(first)
    else if (change_type === ChangeType.CT_MAIN_TASK_DATA) trade().ChangeTask(first, { progress: second })
    else if (change_type === ChangeType.CT_MAIN_TASK_LEVEL) trade().ChangeTask(first, { level: second })
    else if (change_type === ChangeType.CT_MAIN_TASK_STATUS) trade().ChangeTask(first, { status: second })
  }

  private SCCrossTradeActivityInfo(protocal: Protocal): void {
    const [round_count, next_round_time] = protocal.ReadFMT('iI')
    const event_list = protocal.ReadFMT('cccc')
    const [trigger_event_index, count] = protocal.ReadFMT('hh')
    const goods = ReadEach(protocal, count, () => {
      const [item_id, price] = protocal.ReadFMT('ii')
      return { item_id, price }
    })
    const goods_list = Numbered(goods)
    trade().SCCrossTradeActivityInfo({ round_count, next_round_time, event_list, trigger_event_index, goods_list })
  }

  private SCCrossTradeActivityTeamInfo(protocal: Protocal): void {
    const [team_id, start_round_count, , join_end_time] = protocal.ReadFMT('iiII')
    trade().SCCrossTradeActivityTeamInfo({ team_id, start_round_count, join_end_time })
  }

  private SCCrossTradeActivityUserInfo(protocal: Protocal): void {
    const [trade_coin, storage_space, use_storage_space, buy_storage_space_count, count] = protocal.ReadFMT('iiihh')
    const lines = ReadEach(protocal, count, () => {
      const [item_id, total_price, num] = protocal.ReadFMT('iii')
      return { item_id, total_price, num }
    })
    trade().SCCrossTradeActivityUserInfo({
      trade_coin,
      storage_space,
      use_storage_space,
      buy_storage_space_count,
      storage_goods_list: Numbered(lines),
    })
  }

  private SCCrossTradeActivityUserRank(protocal: Protocal): void {
    const [is_end, count] = protocal.ReadFMT('hh')
    trade().SCCrossTradeActivityUserRank(is_end !== 0, ReadList(protocal, count, CrossTradeActivityRankItem))
  }
}
