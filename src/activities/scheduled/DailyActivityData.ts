import type { ActivityDefinition, DailyActivityType } from '../../declarations/features/scheduled'

/** One run of a kind, as the server has planned it. */
export interface ActivitySchedule {
  /** 0 or less: the kind doesn't run. */
  activity_id: number
  start_time: number
  end_time: number
  /** Negative: the kind is closed. */
  config_index: number
}

export interface ActivityRecord {
  item_id: number
  num: number
  param0: number
}

export interface BroadcastRecord extends ActivityRecord {
  user_name: string
}

/** Schedules, definitions and records, each by kind. */
export class DailyActivityData {
  kaifu_day: number | undefined
  readonly activity_info = new Map<DailyActivityType, ActivitySchedule>()
  readonly data_list = new Map<DailyActivityType, ActivityDefinition>()
  readonly my_record_info = new Map<DailyActivityType, ActivityRecord[]>()
  readonly global_record_info = new Map<DailyActivityType, BroadcastRecord[]>()

  /** The end second itself still counts. A kind whose definition hasn't come asks for no level. */
  IsOpen(kind: DailyActivityType, level: number, now: number): boolean {
    const info = this.activity_info.get(kind)
    if (!info || info.activity_id <= 0 || !info.start_time || info.config_index < 0) return false
    return level >= (this.data_list.get(kind)?.open_level ?? 0) && info.start_time <= now && now <= info.end_time
  }

  GetConfigIndex(kind: DailyActivityType): number {
    return this.activity_info.get(kind)?.config_index ?? 0
  }

  GetVariant(kind: DailyActivityType): object | undefined {
    const index = this.GetConfigIndex(kind)
    const variant = index < 0 ? undefined : this.data_list.get(kind)?.data[index]
    return IsObject(variant) ? variant : undefined
  }

  GetDailyActivityRecordInfo(kind: DailyActivityType): BroadcastRecord[] | undefined {
    return this.global_record_info.get(kind)
  }
}

/** Nothing for a text that is no definition. */
export function ParseDefinition(text: string): ActivityDefinition | undefined {
  try {
    const definition = JSON.parse(text)
    return IsObject(definition.data) ? definition : undefined
  } catch {
    return undefined
  }
}

/** The rows of numbers in a variant's list. Definitions are written by hand: whatever else stands there is empty. */
export function GetRows(list: unknown): number[][] {
  return Array.isArray(list) ? list.map(row => (Array.isArray(row) ? row.map(value => Number(value) || 0) : [])) : []
}

const IsObject = (value: unknown): value is object => typeof value === 'object' && value !== null
