/*
 * Keeps the role's totems in memory and joins them with the config table. The Set methods replace
 * what is held, and ResetData puts everything back to its empty start. A totem's id is its index
 * in totems_list and a suit's number is its index in suit_list, so the order of both lists
 * matters. GetProgress is where a level, its fragments and the table's costs meet; IsTotemsActive
 * and CanAnyRise both go through it, so a change there reaches them too.
 */
import type { Tables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Lan } from '../../core/text/Language'
import {
  MAX_TOTEMS_NUM,
  NO_TOTEM,
  type TotemsLevelInfo,
  type TotemsRecordInfo,
  type TotemsSuitEntry,
  type TotemWord,
} from '../../declarations/features/totems'
import { StructSize } from '../../net/StructSize'

const TABLE = 'minigame/totems/config_totems'
export type TotemsTable = Tables[typeof TABLE]

/**
 * Asked for anew at each call and possibly undefined, which is why most lookups below use optional
 * chaining.
 */
const table = () => JsonConfigManager.GetInstance().GetJson(TABLE)

/** Where a totem stands on its way up. */
export interface TotemProgress {
  level: number
  fragments: number
  /** Fragments that the next level takes; none at the highest. */
  need: number | undefined
  /**
   * False at the highest level however many fragments are left, because need is undefined there.
   */
  can_rise: boolean
}

/** The role's totems as the server has told them, and their table. */
export class TotemsData {
  private daily_free_count = 0
  private put_on_totems_id = NO_TOTEM
  private totems_list: TotemsLevelInfo[] = []
  private suit_list: TotemsSuitEntry[] = []
  /** The newest first. */
  private record_list: TotemsRecordInfo[] = []

  ResetData(): void {
    this.SetTotemsInfo(0, NO_TOTEM)
    this.totems_list = []
    this.suit_list = []
    this.record_list = []
  }

  /**
   * Asserts that the table is present, so this and GetBasicConfig are for use once the configs
   * have loaded.
   */
  GetTable(): TotemsTable {
    return table()!
  }

  GetBasicConfig<K extends keyof TotemsTable>(config_name: K): TotemsTable[K] {
    return this.GetTable()[config_name]
  }

  GetWords(key: TotemWord, ...args: unknown[]): string {
    return Lan(table()?.words[key] ?? '', ...args)
  }

  GetTotemsItemId(totems_id: number): number | undefined {
    return table()?.totems_info[totems_id]?.item_id
  }

  GetTotemsSkillId(totems_id: number): number | undefined {
    return table()?.totems_info[totems_id]?.skill_id
  }

  /** For each level from 1, the two values in the description of the totem's item. */
  GetTotemsSkillConfig(skill_id: number | undefined): number[][] | undefined {
    // The row for level 1 sits at index 0, so a caller has to subtract one from the level.
    return skill_id === undefined ? undefined : table()?.totems_skill_info[skill_id]
  }

  SetTotemsInfo(daily_free_count: number, put_on_totems_id: number): void {
    this.daily_free_count = daily_free_count
    this.put_on_totems_id = put_on_totems_id
  }

  SetTotemsSuitInfo(suit_list: TotemsSuitEntry[]): void {
    this.suit_list = suit_list
  }

  SetTotemsList(totems_list: TotemsLevelInfo[]): void {
    this.totems_list = totems_list
  }

  SetTotemsListChange(totems_index: number, totems_level: number, totems_frag: number): void {
    // A change for an index that the list doesn't hold is dropped, so an early change can't leave
    // holes before the full list is set.
    if (this.totems_list[totems_index]) this.totems_list[totems_index] = { totems_level, totems_frag }
  }

  SetRecordList(record_list: TotemsRecordInfo[]): void {
    this.record_list = record_list
  }

  SetRecordListChange(record_info: TotemsRecordInfo): void {
    // Builds a new array with the newest in front and cuts the oldest off past the limit; an array
    // handed out earlier by GetRecordList stays as it was.
    this.record_list = [record_info, ...this.record_list].slice(0, StructSize.MAX_TOTEMS_RECORD)
  }

  GetTotemsDailyFreeCount(): number {
    return this.daily_free_count
  }

  GetPutOnTotemsID(): number {
    return this.put_on_totems_id
  }

  GetTotemsList(): readonly TotemsLevelInfo[] {
    return this.totems_list
  }

  GetTotemsSuitInfo(): readonly TotemsSuitEntry[] {
    return this.suit_list
  }

  GetRecordList(): TotemsRecordInfo[] {
    return this.record_list
  }

  IsTotemsActive(totems_id: number): boolean {
    return this.GetProgress(totems_id).level > 0
  }

  GetProgress(totems_id: number): TotemProgress {
    // A totem without an entry counts as level 0 with 0 fragments, so callers need no check of
    // their own.
    const { totems_level: level = 0, totems_frag: fragments = 0 } = this.totems_list[totems_id] ?? {}
    // Indexed by the present level: entry 0 is the cost of waking, entry 1 the cost from level 1
    // to 2. Past the end it gives undefined, which marks the top.
    const need = table()?.totems_info[totems_id]?.upgrade_list[level]
    return { level, fragments, need, can_rise: need !== undefined && fragments >= need }
  }

  /** By its own fragments: shards don't count. */
  CanAnyRise(): boolean {
    // The slice starts at 0, so the index within it is still the totem's id.
    return this.totems_list.slice(0, MAX_TOTEMS_NUM).some((_, id) => this.GetProgress(id).can_rise)
  }
}
