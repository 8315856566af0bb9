/*
 * Translates between the treasure board's network messages and TreasureCtrl. Incoming messages are
 * unpacked in the order of their format and handed on without being kept here; requests turn their
 * arguments into two short numbers or none. The controller is fetched through PublicClass at the
 * time of each call, since TreasureCtrl imports this class itself.
 */
import { PublicClass } from '../../../declarations/PublicClass'
import type { Protocal } from '../../../net/Protocal'
import { ProtocalBase } from '../../../net/ProtocalBase'
import { ReadEach, ReadInt, ReadList } from '../../../net/ReadList'
import { MiniTreasureEventInfo } from './MiniTreasureEventInfo'

const ctrl = () => PublicClass.TreasureCtrl.GetInstance()

/** The messages of the treasure board. */
export class ProtocalTreasure extends ProtocalBase {
  private static _Instance: ProtocalTreasure | null = null

  static GetInstance(): ProtocalTreasure {
    ProtocalTreasure._Instance ??= new ProtocalTreasure()
    return ProtocalTreasure._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(4039, this.SCLuckyDrawInfo)
    this.RegisterProtocal(4040, this.SCLuckyDrawGridDoubleList)
    this.RegisterProtocal(4042, this.SCLuckyDrawRecordList)
    this.RegisterProtocal(4043, this.SCLuckyDrawRewardRet)
    // These functions are run later and read the current role's data then: the rolls still to be
    // had for 6057, and whether a roll is pending for 6058.
    this.AnswerTo(6057, () => ctrl().GetData().buy_free_count)
    this.AnswerTo(6058, () => !!ctrl().GetData().roll)
  }

  CSLuckyDrawBuyFreeCountReq(is_watch_ad: number, watch_ad_end: number): void {
    this.Send(6057, 'hh', is_watch_ad, watch_ad_end)
  }

  /** Rolls the die, or with `is_clear` settles the roll that is pending. */
  CSLuckyDrawReq(is_free: number, is_clear: number): void {
    this.Send(6058, 'hh', is_free, is_clear)
  }

  CSLuckyDrawRecordListReq(): void {
    this.Send(6061)
  }

  private SCLuckyDrawInfo(protocal: Protocal): void {
    // The six values are passed on by position, so the format and the parameters of SetCommonInfo
    // must keep the same order.
    ctrl().SetCommonInfo(...protocal.ReadFMT('cccchh'))
  }

  private SCLuckyDrawGridDoubleList(protocal: Protocal): void {
    // The count stands first in the message and is read first, because arguments are evaluated
    // before ReadEach starts on the pairs.
    const items = ReadEach(protocal, ReadInt(protocal), () => {
      const [grid_index, double_num] = protocal.ReadFMT('hh')
      return { grid_index, double_num }
    })
    ctrl().SetSpecialInfo(items)
  }

  private SCLuckyDrawRecordList(protocal: Protocal): void {
    ctrl().SetRecordInfo(ReadList(protocal, ReadInt(protocal), MiniTreasureEventInfo))
  }

  private SCLuckyDrawRewardRet(protocal: Protocal): void {
    ctrl().DropInTreasureView(...protocal.ReadFMT('Hh'))
  }
}
