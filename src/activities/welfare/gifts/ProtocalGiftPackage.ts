/*
 * Turns the server's gift messages into calls on the gift package controller, and sends the
 * player's claims. The constructor ties message ids to the SC methods, which read the fields in
 * the order of the message and pass them on, so nothing is stored here. The CS methods send one
 * integer under a request id. For the same ids AnswerTo gets a function that looks up, in the
 * controller's data, the status that the request is about.
 */
import { CHARGE_PLAN_TYPE } from '../../../declarations/charge'
import { NO_ROW } from '../../../declarations/features/welfare'
import { PublicClass } from '../../../declarations/PublicClass'
import type { Protocal } from '../../../net/Protocal'
import { ProtocalBase } from '../../../net/ProtocalBase'
import { StructSize } from '../../../net/StructSize'
import type { InvestPlan } from './InvestPlan'

/**
 * Looked up at the moment of use, so loading this module doesn't ask for the controller yet.
 */
const gifts = () => PublicClass.GiftPackageCtrl.GetInstance()
const data = () => gifts().GetData()
/**
 * NO_ROW stands for no particular row, and the plan's own GetFirstClaimable() answers then. Other
 * values index reward_status directly.
 */
const StatusOf = (plan: InvestPlan, row: number) =>
  row === NO_ROW ? plan.GetFirstClaimable() : plan.reward_status[row]
/**
 * One 'c' field per entry: a count of 3 reads with the format 'ccc'.
 */
const ReadBytes = (protocal: Protocal, count: number) => protocal.ReadFMT('c'.repeat(count))

/** Daily packs, investment plans, time-limited gifts and the continuous charge. */
export class ProtocalGiftPackage extends ProtocalBase {
  private static _Instance: ProtocalGiftPackage | null = null

  static GetInstance(): ProtocalGiftPackage {
    ProtocalGiftPackage._Instance ??= new ProtocalGiftPackage()
    return ProtocalGiftPackage._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1611, this.SCDailyGiftInfo)
    this.RegisterProtocal(1612, this.SCLevelInvestInfo)
    this.RegisterProtocal(1613, this.SCBoxInvestInfo)
    this.RegisterProtocal(1614, this.SCTimeLimitGiftInfo)
    this.RegisterProtocal(1615, this.SCTimeLimitGiftInfoChange)
    this.RegisterProtocal(1846, this.SCContinuousChargeActInfo)
    // Requests carry the plan id, the list counts from 0: the plan CPT_DAILY_GIFT_BEGIN + 2 looks
    // at entry 2.
    this.AnswerTo(6059, plan => data().GetDaliyGiftList()[plan - CHARGE_PLAN_TYPE.CPT_DAILY_GIFT_BEGIN])
    this.AnswerTo(1650, row => StatusOf(data().level_plan, row))
    this.AnswerTo(1651, row => StatusOf(data().box_plan, row))
    // Here NO_ROW means the reward of the day, which has a status apart from the list of days.
    this.AnswerTo(1892, row => {
      const { daily_reward_status, day_status_list } = data().continuous_charge
      return row === NO_ROW ? daily_reward_status : day_status_list[row]
    })
  }

  CSDailyGiftFreeReq(charge_plan_type: number): void {
    this.Send(6059, 'i', charge_plan_type)
  }

  CSLevelInvestGetRewardReq(index: number): void {
    this.Send(1650, 'i', index)
  }

  CSBoxInvestGetRewardReq(index: number): void {
    this.Send(1651, 'i', index)
  }

  CSContinuousChargeGetRewardReq(index: number): void {
    this.Send(1892, 'i', index)
  }

  private SCDailyGiftInfo(protocal: Protocal): void {
    gifts().SCDailyGiftInfo(ReadBytes(protocal, StructSize.MAX_DAILY_GIFT_NUM))
  }

  private SCLevelInvestInfo(protocal: Protocal): void {
    // Must be read before the row statuses, which follow it in the message.
    const [charge_status] = protocal.ReadFMT('i')
    gifts().SCLevelInvestInfo(charge_status, ReadBytes(protocal, StructSize.MAX_LEVEL_INVEST_REWARD_NUM))
  }

  private SCBoxInvestInfo(protocal: Protocal): void {
    const [charge_status] = protocal.ReadFMT('i')
    gifts().SCBoxInvestInfo(charge_status, ReadBytes(protocal, StructSize.MAX_BOX_INVEST_REWARD_NUM))
  }

  private SCTimeLimitGiftInfo(protocal: Protocal): void {
    // The second field isn't used, but it has to stay in the format, or end_time would take its
    // value.
    const [activity_status, , end_time] = protocal.ReadFMT('iII')
    gifts().SCTimeLimitGiftInfo(activity_status, end_time, ReadBytes(protocal, StructSize.MAX_TIME_LIMIT_GIFT_NUM))
  }

  private SCTimeLimitGiftInfoChange(protocal: Protocal): void {
    gifts().SCTimeLimitGiftInfoChange(...protocal.ReadFMT('hh'))
  }

  private SCContinuousChargeActInfo(protocal: Protocal): void {
    // These four come off the message first; the day statuses are read after them, while the
    // object is being built.
    const [open_index, daily_reward_status, daily_is_charge, daily_charge_gold] = protocal.ReadFMT('hcci')
    gifts().SCContinuousChargeActInfo({
      open_index,
      daily_reward_status,
      daily_is_charge: daily_is_charge === 1,
      daily_charge_gold,
      day_status_list: protocal.ReadFMT('h'.repeat(StructSize.MAX_CONTINUOUS_CHARGE_DAY_NUM)),
    })
  }
}
