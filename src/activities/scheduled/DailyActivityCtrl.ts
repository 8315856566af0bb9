/*
 * Keeps the schedule, definition and records of each kind in DailyActivityData and reports changes
 * to the owners. A schedule from the server triggers a request for the definition, and a kind
 * starts only when both are there and level and time allow it. Place makes that decision alone; it
 * runs after a new schedule, a new definition or a level change, and on a regular pass that
 * notices when time alone opens or closes a kind.
 */
import { LogUtil } from '../../core/logs/LogUtil'
import { TimeUtil } from '../../core/TimeUtil'
import {
  type ActivityDefinition,
  type DailyActivityType,
  GetDefinitionFile,
} from '../../declarations/features/scheduled'
import { PublicClass } from '../../declarations/PublicClass'
import { PhpNet } from '../../net/PhpNet'
import { UserInfo } from '../../role/UserInfo'
import { H5BaseCtrl } from '../../ui/base/H5BaseCtrl'
import {
  type ActivityRecord,
  type ActivitySchedule,
  type BroadcastRecord,
  DailyActivityData,
  ParseDefinition,
} from './DailyActivityData'
import { owners } from './owners'

/** Seconds between two looks at the timetable. */
const PASS_INTERVAL = 1

/** Follows the server's timetable: fetches each run's definition and tells its owner when the run starts and ends. */
export class DailyActivityCtrl extends H5BaseCtrl {
  private static _Instance: DailyActivityCtrl | null = null
  /**
   * Replaced as a whole on a reset, which is how an answer to an older request is recognised as
   * outdated.
   */
  private data = new DailyActivityData()
  /** Started and not ended yet. */
  private readonly open_kinds = new Set<DailyActivityType>()
  private update_time = 0

  static GetInstance(): DailyActivityCtrl {
    DailyActivityCtrl._Instance ??= new DailyActivityCtrl()
    return DailyActivityCtrl._Instance
  }

  /**
   * Owners aren't told of an end here. A kind that still runs is started again once its schedule
   * and definition have come back.
   */
  ResetData(): void {
    this.data = new DailyActivityData()
    this.open_kinds.clear()
    this.update_time = 0
  }

  GetData(): DailyActivityData {
    return this.data
  }

  /**
   * After a pass at 10.0 the next one comes at 11.0 or later, however many frames lie between.
   */
  Update(_elapse_time: number, real_time: number): void {
    if (real_time < this.update_time) return
    this.update_time = real_time + PASS_INTERVAL
    this.PlaceAll()
  }

  override OnLevelChange(): void {
    this.PlaceAll()
  }

  /**
   * If run 7 is followed by run 8, the old definition goes first, so Place finds no variant and
   * ends the kind; run 8 starts when its own definition arrives. With an unchanged id the
   * definition stays in use while it is fetched again.
   */
  SetActivityInfo(kind: DailyActivityType, info: ActivitySchedule): void {
    // Another run must never be shown with the last one's definition.
    if (this.GetActivityInfo(kind)?.activity_id !== info.activity_id) this.data.data_list.delete(kind)
    this.data.activity_info.set(kind, info)
    this.Place(kind)
    if (info.activity_id > 0 && owners.has(kind)) this.ReqConfigData(kind, info.activity_id)
  }

  SetKaifuDay(day: number): void {
    this.data.kaifu_day = day
  }

  WCDailyActivityRecordInfo(kind: DailyActivityType, is_add: boolean, records: ActivityRecord[]): void {
    const { my_record_info } = this.data
    my_record_info.set(kind, is_add ? [...(my_record_info.get(kind) ?? []), ...records] : records)
    const owner = owners.get(kind)?.()
    // The else belongs to is_add: added records are reported one by one, a whole list by a single
    // call without a record. An empty addition reports nothing.
    if (is_add) for (const record of records) owner?.MyRecordCallback?.(record)
    else owner?.MyRecordCallback?.()
  }

  BCDailyActivityRecordList(kind: DailyActivityType, records: BroadcastRecord[]): void {
    this.data.global_record_info.set(kind, records)
    owners.get(kind)?.().GlobalRecordCallback?.()
  }

  /**
   * Goes through the list method with a new array, so the owner is told in the same way as for a
   * full list.
   */
  BCDailyActivityAddRecord(kind: DailyActivityType, record: BroadcastRecord): void {
    this.BCDailyActivityRecordList(kind, [...(this.data.GetDailyActivityRecordInfo(kind) ?? []), record])
  }

  /** By schedule and level alone; `GetOpenState` also waits for the definition. */
  IsActivityOpen(kind: DailyActivityType): boolean {
    return this.data.IsOpen(kind, PublicClass.MainRoleInfo.GetInstance().GetLevel() ?? 0, Now())
  }

  GetOpenState(kind: DailyActivityType): boolean {
    return this.open_kinds.has(kind)
  }

  GetActivityInfo(kind: DailyActivityType): ActivitySchedule | undefined {
    return this.data.activity_info.get(kind)
  }

  GetConfigData(kind: DailyActivityType): ActivityDefinition | undefined {
    return this.data.data_list.get(kind)
  }

  GetActivityConfigIndex(kind: DailyActivityType): number {
    return this.data.GetConfigIndex(kind)
  }

  /** The variant in use. It comes from outside, so any of its fields may be missing. */
  GetConfigIndexData<Variant extends object>(kind: DailyActivityType): Partial<Variant> | undefined {
    return this.data.GetVariant(kind)
  }

  GetActivityStartTime(kind: DailyActivityType): number | undefined {
    return this.GetConfigData(kind)?.activity_open_time || undefined
  }

  /** By the definition: 0 without one, negative once it is over. */
  GetActivityRemainTime(kind: DailyActivityType): number {
    const definition = this.GetConfigData(kind)
    // With an opening at 1000 and a length of 600, 100 is left at 1500 and -100 at 1700. A field
    // that is missing or no number makes the sum NaN, which becomes 0.
    return definition ? Number(definition.activity_open_time) + Number(definition.activity_time) - Now() || 0 : 0
  }

  private ReqConfigData(kind: DailyActivityType, activity_id: number): void {
    if (!UserInfo.plat_name) return
    const folder = `static/${encodeURIComponent(UserInfo.plat_name)}/${UserInfo.server_id}/web/out/activity/`
    const file = GetDefinitionFile(kind, activity_id)
    const { data } = this
    PhpNet.RequestPhp(PhpNet.GetBaseUrl() + folder + file, false, null, this, (_code, text) => {
      // The answer may come after a reset or after another run was scheduled, and must not be
      // stored then.
      const is_outdated = data !== this.data || this.GetActivityInfo(kind)?.activity_id !== activity_id
      if (!text || is_outdated) return
      const definition = ParseDefinition(text)
      // A broken text is only logged; a definition already stored for this run stays.
      if (!definition) return LogUtil.Warn('DailyActivityCtrl', 'Broken activity definition', file)
      data.data_list.set(kind, definition)
      // Comes before the owner's callback, so that a running activity has been started when the
      // owner hears of its definition.
      this.Place(kind)
      owners.get(kind)?.().BasePHPFinishCallback?.(kind)
    })
  }

  private PlaceAll(): void {
    for (const kind of owners.keys()) this.Place(kind)
  }

  /** Starts or ends a kind as things stand now, so that no change of schedule or level can be missed. */
  private Place(kind: DailyActivityType): void {
    const is_open = !!this.data.GetVariant(kind) && this.IsActivityOpen(kind)
    if (is_open === this.open_kinds.has(kind)) return
    // The end second counts as open but no longer starts a kind. With an end at 500, a kind that
    // was started before stays open at 500 and ends at 501, while one first seen at 500 never
    // starts.
    if (!is_open) {
      // The set changes before the owner is called, here and at the start, so GetOpenState already
      // gives the new state inside the callback.
      this.open_kinds.delete(kind)
      owners.get(kind)?.().BaseEndCallback(kind)
    } else if (Now() < this.GetActivityInfo(kind)!.end_time) {
      this.open_kinds.add(kind)
      owners.get(kind)?.().BaseStartCallback(kind)
    }
  }
}

const Now = () => TimeUtil.ServerTime()
