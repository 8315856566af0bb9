/*
 * Translates between the server's messages about scheduled activities and DailyActivityCtrl. The
 * constructor ties message numbers to readers; each reader takes the fields in the order in which
 * they were sent and passes plain records on. Nothing is kept here. Since reading moves through
 * the message, changing the order of two reads or a format shifts every field after it.
 */
import { LogUtil } from '../../core/logs/LogUtil'
import type { DailyActivityType } from '../../declarations/features/scheduled'
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { ReadEach, ReadInt } from '../../net/ReadList'
import type { ActivityRecord, BroadcastRecord } from './DailyActivityData'

const activities = () => PublicClass.DailyActivityCtrl.GetInstance()

/** The timetable of the scheduled activities, and their records. */
export class ProtocalDailyActivity extends ProtocalBase {
  private static _Instance: ProtocalDailyActivity | null = null

  static GetInstance(): ProtocalDailyActivity {
    ProtocalDailyActivity._Instance ??= new ProtocalDailyActivity()
    return ProtocalDailyActivity._Instance
  }

  /**
   * Private, so that GetInstance is the only way to an instance and the handlers are registered
   * once.
   */
  private constructor() {
    super()
    this.RegisterProtocal(4550, this.SCDailyActivityInfo)
    this.RegisterProtocal(4551, this.SCActivityCommonInfo)
    this.RegisterProtocal(4552, this.SCDailyActivityRecordInfo)
    this.RegisterProtocal(12951, this.BCDailyActivityRecordList)
    this.RegisterProtocal(12952, this.BCDailyActivityAddRecord)
    this.RegisterProtocal(12202, this.BCDailyActivityReload)
    // The shell pool of all players: no activity here shows it.
    this.RegisterProtocal(12228, () => {})
  }

  CSActivityGetNewInfo(kind: DailyActivityType): void {
    this.Send(4500, 'i', kind)
  }

  private SCDailyActivityInfo(protocal: Protocal): void {
    activities().SetKaifuDay(ReadInt(protocal))
  }

  private SCActivityCommonInfo(protocal: Protocal): void {
    // The kind comes fifth in the message, after the times. The last field is only logged.
    const [activity_id, start_time, end_time, config_index, kind, close_for_merge] = protocal.ReadFMT('iIIhhi')
    LogUtil.Info('运营活动信息返回 = ', activity_id, kind, start_time, end_time, config_index, close_for_merge)
    activities().SetActivityInfo(kind, { activity_id, start_time, end_time, config_index })
  }

  private SCDailyActivityRecordInfo(protocal: Protocal): void {
    // Four single bytes, the third of which is skipped. The count must be read before the records,
    // as it says how many follow.
    const [kind, is_add, , count] = protocal.ReadFMT('cccc')
    const records = ReadEach(protocal, count, () => ReadRecord(protocal))
    activities().WCDailyActivityRecordInfo(kind, is_add !== 0, records)
  }

  private BCDailyActivityRecordList(protocal: Protocal): void {
    const [kind, count] = protocal.ReadFMT('hh')
    const records = ReadEach(protocal, count, () => ReadBroadcast(protocal))
    activities().BCDailyActivityRecordList(kind, records)
  }

  private BCDailyActivityAddRecord(protocal: Protocal): void {
    // Arguments are evaluated from left to right, so the kind is read before the record, as the
    // message has them.
    activities().BCDailyActivityAddRecord(ReadInt(protocal), ReadBroadcast(protocal))
  }

  /**
   * Brings no data itself, only a kind, whose state is then asked for anew.
   */
  private BCDailyActivityReload(protocal: Protocal): void {
    this.CSActivityGetNewInfo(ReadInt(protocal))
  }
}

function ReadRecord(protocal: Protocal): ActivityRecord {
  const [item_id, num, param0] = protocal.ReadFMT('Hhi')
  return { item_id, num, param0 }
}

function ReadBroadcast(protocal: Protocal): BroadcastRecord {
  // The name stands before the shared fields in the message, so it has to be read before
  // ReadRecord takes the rest.
  return { user_name: protocal.ReadFMT('s64')[0], ...ReadRecord(protocal) }
}
