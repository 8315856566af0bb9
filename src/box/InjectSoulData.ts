import { JsonConfigManager } from '../core/JsonConfigManager'
import { TimeUtil } from '../core/TimeUtil'
import { Lan } from '../core/text/Language'
import type { MINI_EQUIP_TYPE } from '../declarations/equipment'
import { StructSize } from '../net/StructSize'
import { CommonAttrUtil } from '../role/CommonAttrUtil'

export type ItemCost = [item_id: number, num: number]

/** Kind 0 adds a plain value to one attribute, all others a share to each of several. */
export type InjectSoulLevel = [
  kind: number,
  attr_types: number[],
  attr_value: number,
  need_items: ItemCost[],
  max_count: number,
]

export interface InjectSoulConfig {
  inject_soul: InjectSoulLevel[][]
  inject_soul_name: string[]
  inject_soul_desc: string[]
  open_level: number
  /** 0: none. */
  open_task: number
  max_inject_soul_count: number
  /** In seconds, as all durations here. */
  inject_soul_duration: number
  max_inject_soul_duration: number
  /** From which level on more time costs how much; rising. */
  add_duration_level_gold_map: [level: number, gold: number][]
  trans_material_id: number
  inject_soul_material_trans: [item_id: number, materials: ItemCost[]][]
  material_trans_show_id: number[]
  words: Record<number, string>
  tip_word: Record<number, string>
  confirm_word: Record<number, string>
}

export const IsEquipPos = (pos_type: number): boolean =>
  Number.isInteger(pos_type) && pos_type >= 0 && pos_type < StructSize.MAX_EQUIP_POS

/** A word of a list within a table. */
export function WordAt(
  list: Readonly<Record<number, string>> | undefined,
  index: number | null | undefined,
): string | undefined {
  return index == null || !list ? undefined : (list[index] ?? '')
}

/** Souls injected into the worn positions: what the server tells, and what the table makes of it. */
export class InjectSoulData {
  protected inject_soul_level: number[] = []
  protected inject_soul_count: number[] = []
  /** Server seconds; 0: no injection runs. */
  protected inject_soul_end_time: number[] = []

  SetInjectSoulInfoChange(pos_type: number, level: number, count: number, end_time: number): void {
    if (!IsEquipPos(pos_type)) return
    this.inject_soul_level[pos_type] = level
    this.inject_soul_count[pos_type] = count
    this.inject_soul_end_time[pos_type] = end_time
  }

  GetInjectSoulLevel(pos_type: number): number | undefined {
    return IsEquipPos(pos_type) ? (this.inject_soul_level[pos_type] ?? 0) : undefined
  }

  GetInjectSoulCount(pos_type: number): number | undefined {
    return IsEquipPos(pos_type) ? (this.inject_soul_count[pos_type] ?? 0) : undefined
  }

  GetInjectSoulEndTime(pos_type: number): number | undefined {
    return IsEquipPos(pos_type) ? (this.inject_soul_end_time[pos_type] ?? 0) : undefined
  }

  GetInjectSoulPosCount(): number {
    return this.inject_soul_end_time.filter(end_time => end_time > 0).length
  }

  /** Until the server ends it, whatever the clock says. */
  IsInjectSoulActive(pos_type: number): boolean | undefined {
    return IsEquipPos(pos_type) ? this.GetInjectSoulEndTime(pos_type)! > 0 : undefined
  }

  IsMaxInjectSoulPosCount(): boolean {
    return this.GetInjectSoulPosCount() >= (this.GetMaxInjectSoulPosCount() ?? 0)
  }

  IsInjectSoulMaxLevel(pos_type: number): boolean | undefined {
    return IsEquipPos(pos_type) ? this.GetInjectSoulLevel(pos_type)! >= this.GetInjectSoulMaxLevel(pos_type) : undefined
  }

  IsInjectSoulExpFull(pos_type: number): boolean | undefined {
    if (!IsEquipPos(pos_type)) return undefined
    const max_count = this.GetInjectSoulMaxCount(pos_type, this.GetInjectSoulLevel(pos_type)!)
    return (
      !!this.IsInjectSoulMaxLevel(pos_type) &&
      max_count !== undefined &&
      this.GetInjectSoulCount(pos_type)! >= max_count
    )
  }

  /** One more injection would last longer than allowed. */
  IsInjectSoulActiveTimeReadyFull(pos_type: number): boolean | undefined {
    return this.IsLongerThanAllowed(pos_type, this.GetInjectSoulDuration() ?? 0)
  }

  IsInjectSoulActiveTimeFull(pos_type: number): boolean | undefined {
    return this.IsLongerThanAllowed(pos_type, 0)
  }

  GetInjectSoulConfig(): InjectSoulConfig | undefined {
    return JsonConfigManager.GetInstance().GetJson('minigame/item/config_miniequip_injectsoul') as
      | InjectSoulConfig
      | undefined
  }

  GetInjectSoulOpenLevel(): number | undefined {
    return this.GetInjectSoulConfig()?.open_level
  }

  GetInjectSoulOpenTask(): number | undefined {
    return this.GetInjectSoulConfig()?.open_task
  }

  GetMaxInjectSoulPosCount(): number | undefined {
    return this.GetInjectSoulConfig()?.max_inject_soul_count
  }

  GetInjectSoulDuration(): number | undefined {
    return this.GetInjectSoulConfig()?.inject_soul_duration
  }

  GetMaxInjectSoulDuration(): number | undefined {
    return this.GetInjectSoulConfig()?.max_inject_soul_duration
  }

  GetInjectSoulTransMaterialShowId(): number[] | undefined {
    return this.GetInjectSoulConfig()?.material_trans_show_id
  }

  GetInjectSoulTransMaterialID(): number | undefined {
    return this.GetInjectSoulConfig()?.trans_material_id
  }

  GetInjectSoulTransMaterialList(): InjectSoulConfig['inject_soul_material_trans'] | undefined {
    return this.GetInjectSoulConfig()?.inject_soul_material_trans
  }

  GetInjectSoulTransMaterialNumByIndex(index: number): number {
    const material_id = this.GetInjectSoulTransMaterialID()
    const materials = this.GetInjectSoulTransMaterialList()?.[index]?.[1]
    return materials?.find(([item_id]) => item_id === material_id)?.[1] ?? 0
  }

  GetInjectSoulWords(index?: number | null): string | undefined {
    return WordAt(this.GetInjectSoulConfig()?.words, index)
  }

  GetInjectSoulTipWord(index?: number | null): string | undefined {
    return WordAt(this.GetInjectSoulConfig()?.tip_word, index)
  }

  GetInjectSoulConfirmWord(index?: number | null): string | undefined {
    return WordAt(this.GetInjectSoulConfig()?.confirm_word, index)
  }

  IsAddInjectSoulDurationOpen(inject_soul_level: number): boolean {
    const first = this.GetInjectSoulConfig()?.add_duration_level_gold_map[0]
    return first !== undefined && inject_soul_level >= first[0]
  }

  GetAddDurationNeedGold(inject_soul_level: number): number | undefined {
    const prices = this.GetInjectSoulConfig()?.add_duration_level_gold_map
    return prices?.findLast(([level]) => level <= inject_soul_level)?.[1]
  }

  GetInjectSoulBaseConfig(pos_type: number, cur_level: number): InjectSoulLevel | undefined {
    return this.GetInjectSoulConfig()?.inject_soul[pos_type]?.[cur_level]
  }

  GetInjectSoulMaxLevel(pos_type: number): number {
    return Math.max(0, (this.GetInjectSoulConfig()?.inject_soul[pos_type]?.length ?? 1) - 1)
  }

  GetInjectSoulMaxCount(pos_type: number, cur_level: number): number | undefined {
    return this.GetInjectSoulBaseConfig(pos_type, cur_level)?.[4]
  }

  GetInjectSoulLevelAttr(pos_type: number, cur_level: number): number | undefined {
    return this.GetInjectSoulBaseConfig(pos_type, cur_level)?.[2]
  }

  GetInjectSoulInjectSoulNeedItem(pos_type: number, cur_level: number): ItemCost[] | undefined {
    return this.GetInjectSoulBaseConfig(pos_type, cur_level)?.[3]
  }

  GetInjectSoulAttrType(pos_type: number): number | undefined {
    const [kind, attr_types] = this.GetInjectSoulBaseConfig(pos_type, 0) ?? []
    return kind === 0 ? attr_types?.[0] : undefined
  }

  GetInjectSoulAttrName(pos_type: number): string | undefined {
    const [kind, attr_types] = this.GetInjectSoulBaseConfig(pos_type, 0) ?? []
    if (!attr_types?.length) return undefined
    const [plain, share, shares] = this.GetInjectSoulConfig()?.inject_soul_name ?? []
    if (kind !== 0 && attr_types.length > 1) return shares
    return Lan(kind === 0 ? plain : share, CommonAttrUtil.GetInstance().GetAttrName(attr_types[0]))
  }

  GetInjectSoulAttrDesc(pos_type: MINI_EQUIP_TYPE): string | undefined {
    return this.GetInjectSoulConfig()?.inject_soul_desc[pos_type]
  }

  private IsLongerThanAllowed(pos_type: number, more: number): boolean | undefined {
    if (!IsEquipPos(pos_type)) return undefined
    const latest = TimeUtil.ServerTime() + (this.GetMaxInjectSoulDuration() ?? 0)
    return this.GetInjectSoulEndTime(pos_type)! + more > latest
  }
}
