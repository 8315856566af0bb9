/*
 * Turns the totem messages of the server into plain objects and hands them to TotemsCtrl, keeping
 * nothing itself. The constructor ties each message number to the method that reads it. In the
 * other direction, CSTotemsReq sends message 1467, whose first number tells what is wanted. A
 * message is read from front to back, so formats and reads must keep their order.
 */
import {
  MAX_TOTEMS_COLOR,
  MAX_TOTEMS_NUM,
  NO_TOTEM,
  type TotemsRecordInfo,
  TotemsReqType,
} from '../../declarations/features/totems'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt } from '../../net/ReadList'

/**
 * Looked up at each call, so that loading this module doesn't need the controller yet.
 */
const ctrl = () => PublicClass.TotemsCtrl.GetInstance()

/** One entry for each result; those of one draw share their index. */
const ReadRecordEntries = (protocal: Protocal) =>
  ReadEach(protocal, ReadInt(protocal), () => {
    const [reward_type, reward_value, return_draw_item_num, index, record_time] = protocal.ReadFMT('ccCcI')
    return { index, record_time, item: { reward_type, reward_value, return_draw_item_num } }
  })

/** What the server tells of the totems, and the one request that does everything with them. */
export class ProtocalTotems extends ProtocalBase {
  private static _Instance: ProtocalTotems | null = null

  static GetInstance(): ProtocalTotems {
    ProtocalTotems._Instance ??= new ProtocalTotems()
    return ProtocalTotems._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(1601, this.SCTotemsInfo)
    this.RegisterProtocal(1602, this.SCTotemsList)
    this.RegisterProtocal(1603, this.SCTotemsListChange)
    this.RegisterProtocal(1604, this.SCTotemsDrawInfo)
    this.RegisterProtocal(1605, this.SCTotemsSuitInfo)
    this.RegisterProtocal(1606, this.SCTotemsRecord)
    this.RegisterProtocal(1607, this.SCTotemsRecordChange)
    this.AnswerTo(1467, {
      [TotemsReqType.TRT_DRAW]: 1604,
      // A function in place of a message number: it gives the level that the data holds at the
      // time of the call.
      [TotemsReqType.TRT_UPGRADE]: id => ctrl().GetData().GetProgress(id).level,
    })
  }

  /**
   * Requests that concern no single totem leave `param0` out and send NO_TOTEM.
   */
  CSTotemsReq(_type: TotemsReqType, param0 = NO_TOTEM): void {
    this.Send(1467, 'ii', _type, param0)
  }

  private SCTotemsInfo(protocal: Protocal): void {
    ctrl().SCTotemsInfo(...protocal.ReadFMT('ii'))
  }

  private SCTotemsList(protocal: Protocal): void {
    // The number of entries is fixed and not part of the message, unlike in the draw and record
    // messages, which begin with a count.
    const totems_list = ReadEach(protocal, MAX_TOTEMS_NUM, () => {
      const [totems_level, totems_frag] = protocal.ReadFMT('hh')
      return { totems_level, totems_frag }
    })
    ctrl().SCTotemsList(totems_list)
  }

  private SCTotemsListChange(protocal: Protocal): void {
    ctrl().SCTotemsListChange(...protocal.ReadFMT('ihh'))
  }

  private SCTotemsDrawInfo(protocal: Protocal): void {
    // The count is an argument, so it is read before the first entry.
    const draw_list = ReadEach(protocal, ReadInt(protocal), () => {
      const [reward_type, reward_value, return_item_num] = protocal.ReadFMT('cch')
      return { reward_type, reward_value, return_item_num }
    })
    ctrl().SCTotemsDrawInfo(draw_list)
  }

  private SCTotemsSuitInfo(protocal: Protocal): void {
    const suit_list = ReadEach(protocal, MAX_TOTEMS_COLOR, () => {
      const [active, total_level, attr_value] = protocal.ReadFMT('hhi')
      return { is_active: active === 1, total_level, attr_value }
    })
    ctrl().SCTotemsSuitInfo(suit_list)
  }

  private SCTotemsRecord(protocal: Protocal): void {
    const records: TotemsRecordInfo[] = []
    // Gathers the entries of each draw under its index, with the time of the first one. Indexes 0,
    // 2, 2 give two records, of one and two items; the filter closes the gap at 1.
    for (const { index, record_time, item } of ReadRecordEntries(protocal)) {
      records[index] ??= { record_time, item_list: [] }
      records[index].item_list.push(item)
    }
    ctrl().SCRecordList(records.filter(Boolean))
  }

  private SCTotemsRecordChange(protocal: Protocal): void {
    const entries = ReadRecordEntries(protocal)
    // The whole message is taken as one draw, whatever the indexes of its entries, and the last
    // one gives the time. Without entries there is no record to add.
    const last = entries.at(-1)
    if (last) ctrl().SCRecordListChange({ record_time: last.record_time, item_list: entries.map(({ item }) => item) })
  }
}
