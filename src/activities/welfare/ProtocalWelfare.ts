/*
 * Translates between numbered network messages and calls on the controllers. The constructor ties
 * message numbers to the SC methods, which unpack the fields and hand them on, mostly to
 * WelfareCtrl, and keep nothing themselves. The CS methods go the other way and only send.
 */
import { CardType, type VisitorStep } from '../../declarations/features/welfare'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt, Times } from '../../net/ReadList'
import { StructSize } from '../../net/StructSize'
import { AdInfo, ReadChargeGift } from './records'

const welfare = () => PublicClass.WelfareCtrl.GetInstance()
const data = () => welfare().GetData()

/** Gifts, benefit cards, and the rewards that the game gives away. */
export class ProtocalWelfare extends ProtocalBase {
  private static _Instance: ProtocalWelfare | null = null

  static GetInstance(): ProtocalWelfare {
    ProtocalWelfare._Instance ??= new ProtocalWelfare()
    return ProtocalWelfare._Instance
  }

  private constructor() {
    super()
    // Each number belongs to the field layout that its method reads, so a number and its method
    // have to change together.
    this.RegisterProtocal(4037, this.SCChargeGiftList)
    this.RegisterProtocal(4038, this.SCChargeGiftInfoChange)
    this.RegisterProtocal(1609, this.SCRRMonthCardInfo)
    this.RegisterProtocal(1610, this.SCRRForeverCardInfo)
    this.RegisterProtocal(1608, this.SCNewPlayerGiftInfo)
    this.RegisterProtocal(1600, this.SCRandowGoldInfo)
    this.RegisterProtocal(1630, this.SCNewFunctionPreviewReward)
    this.RegisterProtocal(3801, this.SCAdInfo)
    this.RegisterProtocal(3802, this.SCAdInfoChange)
    // Given as functions, so the value is read from WelfareData when it is asked for and not fixed
    // while this object is built.
    this.AnswerTo(1495, () => data().GetNewPlayerGiftIndex())
    this.AnswerTo(1652, () => data().GetCard(CardType.CT_MONTH).daily_status)
    this.AnswerTo(1653, () => data().GetCard(CardType.CT_FOREVER).daily_status)
    this.AnswerTo(1659, 1630)
  }

  CSRandowGoldReq(type: VisitorStep): void {
    this.Send(1466, 'i', type)
  }

  CSGetMonthCardDailyRewardReq(): void {
    this.Send(1652)
  }

  CSGetForeverCardDailyRewardReq(): void {
    this.Send(1653)
  }

  CSGetNewPlayerGiftReq(type: number): void {
    this.Send(1495, 'i', type)
  }

  CSNewFunctionPreviewRewardReq(index = 0): void {
    this.Send(1659, 'i', index)
  }

  CSGetAdReward(type: number, start_play: 0 | 1): void {
    this.Send(3850, 'hh', type, start_play)
  }

  private SCChargeGiftList(protocal: Protocal): void {
    // Arguments are evaluated from left to right, so the count is read before the first gift. In
    // the map, a later gift of the same type replaces an earlier one.
    const gifts = ReadEach(protocal, ReadInt(protocal), () => ReadChargeGift(protocal))
    welfare().SetChargeGiftList(new Map(gifts.map(gift => [gift.gift_type, gift])))
  }

  private SCChargeGiftInfoChange(protocal: Protocal): void {
    welfare().SetChargeGiftInfoChange(ReadChargeGift(protocal))
  }

  private SCRRMonthCardInfo(protocal: Protocal): void {
    // The effect flag comes before the buying time in the message but after it in the call, so the
    // two orders mustn't be mixed up.
    const [status, daily_status, is_show_effect, buy_time] = protocal.ReadFMT('hccI')
    welfare().SetMonthCardInfo(status, daily_status, buy_time, is_show_effect === 1)
  }

  private SCRRForeverCardInfo(protocal: Protocal): void {
    const [status, daily_status, is_show_effect] = protocal.ReadFMT('hcc')
    welfare().SetForeverCardInfo(status, daily_status, is_show_effect === 1)
  }

  private SCNewPlayerGiftInfo(protocal: Protocal): void {
    welfare().SetNewPlayerGiftInfo(...protocal.ReadFMT('ii'))
  }

  private SCRandowGoldInfo(protocal: Protocal): void {
    // The four values are spread straight into the parameters, so the order there has to match the
    // message.
    PublicClass.DailyWelfareCrtl.GetInstance().SCRandowGoldInfo(...protocal.ReadFMT('Hhhh'))
  }

  private SCNewFunctionPreviewReward(protocal: Protocal): void {
    // One field is read for each possible preview: a maximum of 3 would give the format 'ccc'.
    const states = protocal.ReadFMT('c'.repeat(StructSize.MAX_NEW_FUNCTION_PREVIEW_NUM))
    PublicClass.NewFunctionNoticeCtrl.GetInstance().SCNewFunctionPreviewReward(states)
  }

  private SCAdInfo(protocal: Protocal): void {
    // No count is read here, unlike in the gift list: the number of records is fixed by the
    // constant.
    welfare().SCAdInfo(Times(StructSize.MAX_AD_TYPE_NUM, () => new AdInfo().ReadFromProtocal(protocal)))
  }

  private SCAdInfoChange(protocal: Protocal): void {
    // The type has to be read first, since it stands before the record; swapping the arguments
    // would misread both.
    welfare().SCAdInfoChange(ReadInt(protocal), new AdInfo().ReadFromProtocal(protocal))
  }
}
