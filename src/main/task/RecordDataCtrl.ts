/*
 * Keeps one RecordItem per record id and tells listeners when counts change. A new record is
 * stored before its update callbacks run, so they can already read it here. Init callbacks are
 * separate and run when InitList is called after a full list. Clearing the records leaves both
 * kinds of callbacks bound.
 */
import { EventSystem } from '../../core/EventSystem'
import { BaseEventType } from '../../declarations/events'
import { PublicClass } from '../../declarations/PublicClass'
import { assign } from '../../engine'
import type { Protocal } from '../../net/Protocal'

/** How often something was done. */
export class RecordItem {
  record_id = 0
  /** Since the last day reset. */
  day_num = 0
  total_num = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.record_id, this.day_num, this.total_num] = protocal.ReadFMT('HHi')
    return this
  }
}

type InitCallback = () => void
type UpdateCallback = (record: RecordItem) => void

/** The server's counters. */
export class RecordDataCtrl {
  private static _Instance: RecordDataCtrl | null = null
  private readonly records = new Map<number, RecordItem>()
  private readonly init_callbacks = new Set<InitCallback>()
  private readonly update_callbacks = new Map<number, Set<UpdateCallback>>()

  static GetInstance(): RecordDataCtrl {
    RecordDataCtrl._Instance ??= new RecordDataCtrl()
    return RecordDataCtrl._Instance
  }

  /** What was never counted reads 0. */
  GetRecordData(record_id: number): RecordItem {
    // The zero record made for an unknown id is stored too, so later calls return the same object
    // until an update replaces it.
    let record = this.records.get(record_id)
    if (!record) {
      record = assign(new RecordItem(), { record_id })
      this.records.set(record_id, record)
    }
    return record
  }

  UpdateRecordData(record: RecordItem | null | undefined): void {
    if (!record) return
    // Replaces the object instead of changing it, so a RecordItem fetched earlier keeps its old
    // counts.
    this.records.set(record.record_id, record)
    this.RunUpdateCallbacks(record)
  }

  /** The whole list has come. */
  InitList(): void {
    for (const callback of this.init_callbacks) callback()
  }

  /**
   * Binding doesn't call back for a list that has already come; the callback waits for the next
   * InitList.
   */
  BindInit(callback: InitCallback | null | undefined): void {
    if (callback) this.init_callbacks.add(callback)
  }

  BindUpdate(record_id: number, callback: UpdateCallback | null | undefined): void {
    if (!callback) return
    const callbacks = this.update_callbacks.get(record_id)
    if (callbacks) callbacks.add(callback)
    else this.update_callbacks.set(record_id, new Set([callback]))
  }

  /**
   * Needs the same function object that was bound; an equal-looking new arrow function removes
   * nothing.
   */
  UnBindUpdate(record_id: number, callback: UpdateCallback | null | undefined): void {
    if (callback) this.update_callbacks.get(record_id)?.delete(callback)
  }

  /** Midnight: the counts of the day go on until the day reset. */
  ServerZeroClock(): void {
    EventSystem.GetInstance().FireNextFrame(BaseEventType.ZERO_CLOCK_RECORD_REFRESH)
  }

  ServerCustomZeroClock(): void {
    // Works on a sorted copy, so callbacks run by ascending id. While record 3 is handled, record
    // 7 still has its old day_num.
    for (const record of [...this.records.values()].sort((a, b) => a.record_id - b.record_id)) {
      // Changed in place, and total_num stays: 4 today and 10 in total become 0 and 10.
      record.day_num = 0
      this.RunUpdateCallbacks(record)
    }
    PublicClass.TaskCtrl.GetInstance().TaskRecordChange()
    EventSystem.GetInstance().FireNextFrame(BaseEventType.FIVE_CLOCK_RECORD_REFRESH)
  }

  ResetData(): void {
    this.records.clear()
  }

  private RunUpdateCallbacks(record: RecordItem): void {
    for (const callback of this.update_callbacks.get(record.record_id) ?? []) callback(record)
  }
}
