/*
 * Turns the server's counter messages into calls on the shared RecordDataCtrl. The constructor
 * ties each message number to a handler, so the first GetInstance call has to come before those
 * messages can be handled here. Counts are stored first, and only then are the tasks told to look
 * at them again.
 */
import { PublicClass } from '../../declarations/PublicClass'
import type { Protocal } from '../../net/Protocal'
import { ProtocalBase } from '../../net/ProtocalBase'
import { RecordDataCtrl, RecordItem } from './RecordDataCtrl'

/** The server's counters and its changes of day. */
export class ProtocalRecord extends ProtocalBase {
  private static _Instance: ProtocalRecord | null = null
  private readonly m_record_ctrl = RecordDataCtrl.GetInstance()

  static GetInstance(): ProtocalRecord {
    ProtocalRecord._Instance ??= new ProtocalRecord()
    return ProtocalRecord._Instance
  }

  private constructor() {
    super()
    this.RegisterProtocal(2726, this.RecordListResponse)
    this.RegisterProtocal(2727, this.RecordDataChange)
    this.RegisterProtocal(2730, this.SCCountRecorderZeroHour)
    this.RegisterProtocal(2731, this.SCCountRecorderCustomZeroHour)
  }

  private RecordListResponse(protocal: Protocal): void {
    // The tasks wait for this list from their making on.
    PublicClass.TaskCtrl.GetInstance()
    const [count] = protocal.ReadFMT('i')
    // Ends at the count or at the last byte, whichever comes first: a count of 5 with data for 3
    // stores 3 records.
    for (let i = 0; i < count && protocal.BytesLeft() > 0; i++) {
      this.m_record_ctrl.UpdateRecordData(new RecordItem().ReadFromProtocal(protocal))
    }
    // Comes after the loop, so the init callbacks find the full list stored.
    this.m_record_ctrl.InitList()
  }

  private RecordDataChange(protocal: Protocal): void {
    this.m_record_ctrl.UpdateRecordData(new RecordItem().ReadFromProtocal(protocal))
    PublicClass.TaskCtrl.GetInstance().TaskRecordChange()
  }

  private SCCountRecorderZeroHour(): void {
    this.m_record_ctrl.ServerZeroClock()
  }

  private SCCountRecorderCustomZeroHour(): void {
    this.m_record_ctrl.ServerCustomZeroClock()
  }
}
