import { CookieKey } from '../core/CookieKey'
import { CookieWrapper } from '../core/CookieWrapper'
import { JsonConfigManager } from '../core/JsonConfigManager'
import { Lan } from '../core/text/Language'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { StructSize } from '../net/StructSize'
import { type AttrPair, SumAttrs } from '../role/attr_sums'
import {
  type EquipConfig,
  GetEquipConfig,
  GetEquipIcon,
  GetEquipPosName,
  GetEquipQualityFrame,
} from '../role/EquipConfig'
import { MainRoleInfo } from '../role/MainRoleInfo'
import type { MiniEquipInfo } from '../role/MiniEquipInfo'
import { InjectSoulData, IsEquipPos, type ItemCost, WordAt } from './InjectSoulData'

/** From this index on an appearance belongs to a suit. */
export const SUIT_APPEARANCE_START_INDEX = 201
/** Choice of an outfit: the look of the worn piece itself. */
export const NO_APPEARANCE = -1
const WORD_NEW_APPEARANCE = 2000
const DEFAULT_EFFECT_MS = 10_000

/** One suit: its appearance, what each position costs and gives, and how the suit is shown. */
export type SuitAppearance = [
  appearance_index: number,
  parts: [pos_type: number, price: ItemCost, attrs: AttrPair[], info_item_id: number][],
  show: { name: string; quality: number; icon: number },
]

export interface MiniEquipmentConfig {
  equip_pos_name: string[]
  equip_change_tab_word: Record<number, string>
  has_equip_appearance: number[]
  equip_change_open_level: number
  /** Per position, as the next. */
  max_equip_appearance: number[]
  max_suit_appearance: number[]
  buy_appearance_info: SuitAppearance[]
  buy_appearance_consume_id: number
  quality_effect_duration: number
  quality_effect_name: string
  quality_effect_ani_name: Record<number, string>
}

/** The whole state as the server sends it at the login. */
export interface MiniEquipAllInfo {
  appearance_prefab_index: number
  treasure_equip: MiniEquipInfo[]
  equip_list: MiniEquipInfo[]
  appearance_prefab: number[][]
  appearance_active: number[][]
  inject_soul_level: number[]
  inject_soul_count: number[]
  inject_soul_end_time: number[]
}

/** Appearances that the player hasn't looked at yet: position to appearance to "is new". */
type NewMarks = Record<number, Record<number, boolean> | null>

const IsOutfit = (index: number) =>
  Number.isInteger(index) && index >= 0 && index < StructSize.MAX_EQUIP_APPEARANCE_PREFAB
const IsAppearance = (index: number) =>
  Number.isInteger(index) && index >= 0 && index < StructSize.MAX_EQUIP_APPEARANCE_TYPE
const CloneOf = (piece: MiniEquipInfo | undefined) => (piece?.GetItemID() ? piece.CloneCommonInfo() : null)
const ReadMarks = (): NewMarks => CookieWrapper.GetInstance().GetRoleCookie(CookieKey.EQUIP_APPEARANCE_ACTIVE) ?? {}

/** What the role wears, the drop that waits for its decision, and the appearances over it all, as the server tells. */
export class MiniEquipmentdata extends InjectSoulData {
  /** The outfit in use. */
  private appearance_prefab_index = 0
  private treasure_equip: MiniEquipInfo[] = []
  private equip_list: MiniEquipInfo[] = []
  /** Outfit, position: the chosen appearance. */
  private appearance_prefab: number[][] = []
  /** Position, appearance: 1 once unlocked. */
  private appearance_active: number[][] = []

  ResetData(): void {
    this.SetAllInfo({
      appearance_prefab_index: 0,
      treasure_equip: [],
      equip_list: [],
      appearance_prefab: [],
      appearance_active: [],
      inject_soul_level: [],
      inject_soul_count: [],
      inject_soul_end_time: [],
    })
  }

  SetAllInfo(all_info: MiniEquipAllInfo): void {
    Object.assign(this, all_info)
  }

  SetMiniEquipListInfoChange(pos_type: number, equip_info: MiniEquipInfo): void {
    if (IsEquipPos(pos_type)) this.equip_list[pos_type] = equip_info
  }

  SetTreasureEquipInfoChange(index: number, equip_info: MiniEquipInfo): void {
    if (index >= 0 && index < StructSize.MAX_TREASURE_GET_EQUIP_NUM) this.treasure_equip[index] = equip_info
  }

  SetAppearancePrefabIndex(prefab_index: number): void {
    this.appearance_prefab_index = prefab_index
  }

  SetSelectAppearance(prefab_index: number, pos_type: number, appearance_select: number): void {
    const outfit = this.appearance_prefab[prefab_index]
    if (outfit && IsOutfit(prefab_index) && IsEquipPos(pos_type)) outfit[pos_type] = appearance_select
  }

  SetAppearanceActiveChange(pos_type: number, index: number): void {
    const active = this.appearance_active[pos_type]
    if (!active || !IsEquipPos(pos_type) || !IsAppearance(index)) return
    if (active[index] !== 1) {
      this.SetAppearanceActiveNewActive(pos_type, index, true)
      if (index > 0 && this.IsHasEquipAppearance(pos_type)) {
        PublicClass.MainNavigate.GetInstance().TryUpdateMainRoleModel()
        this.NoticeAppearance(pos_type)
      }
    }
    active[index] = 1
  }

  /** Without an index all marks of the position go. */
  SetAppearanceActiveNewActive(pos_type: number, index: number | null, is_new: boolean): void {
    if (index === NO_APPEARANCE || !this.IsHasEquipAppearance(pos_type)) return
    const marks = ReadMarks()
    marks[pos_type] = index === null ? null : { ...marks[pos_type], [index]: is_new }
    CookieWrapper.GetInstance().SaveRoleAlwaysCookie(CookieKey.EQUIP_APPEARANCE_ACTIVE, marks)
  }

  IsHasEquip(pos_type: number): boolean {
    return !!this.equip_list[pos_type]?.GetItemID()
  }

  GetListEquipInfoClone(pos_type: number): MiniEquipInfo | null {
    return CloneOf(this.equip_list[pos_type])
  }

  /** The drop that is neither worn nor sold yet. */
  GetTreasureEquipInfoClone(index = 0): MiniEquipInfo | null {
    return CloneOf(this.treasure_equip[index])
  }

  /** The list itself: for reading only. */
  GetAppearanceActiveStatus(pos_type: number): readonly number[] | undefined {
    return this.appearance_active[pos_type]
  }

  IsAppearanceActive(pos_type: number, index: number): boolean | undefined {
    const flag = this.appearance_active[pos_type]?.[index]
    return flag === undefined ? undefined : flag === 1
  }

  GetCurSelectAppearancePrefab(): number {
    return this.appearance_prefab_index
  }

  GetSelectAppearanceInPrefab(prefab_index: number, pos_type: number): number {
    return this.appearance_prefab[prefab_index]?.[pos_type] ?? 0
  }

  IsNotShowAppearance(pos_type: number): boolean {
    return this.GetSelectAppearanceInPrefab(this.appearance_prefab_index, pos_type) === NO_APPEARANCE
  }

  GetSelectDefaultAppearance(pos_type: number): number {
    return this.IsHasEquip(pos_type) ? this.equip_list[pos_type]!.GetModelAppearance() : 0
  }

  /** What the figure shows at a position. */
  GetSelectAppearance(pos_type: number): number {
    const outfit = this.appearance_prefab[this.appearance_prefab_index]
    if (!outfit || !IsEquipPos(pos_type)) return 0
    const chosen = outfit[pos_type] ?? NO_APPEARANCE
    return this.GetRealAppearance(chosen === NO_APPEARANCE ? this.GetSelectDefaultAppearance(pos_type) : chosen)
  }

  GetRealAppearance(appearance: number | null | undefined): number {
    return appearance == null || appearance === NO_APPEARANCE ? 0 : appearance
  }

  IsNewAppearanceActiveByIndex(pos_type: number, index: number): boolean {
    return ReadMarks()[pos_type]?.[index] === true
  }

  IsNewAppearanceActiveByPosType(pos_type: number): boolean {
    const marks = ReadMarks()[pos_type]
    const plain = this.GetMaxEquipAppearance(pos_type) ?? 0
    const suits = SUIT_APPEARANCE_START_INDEX + (this.GetMaxSuitAppearance(pos_type) ?? 0)
    return Object.entries(marks ?? {}).some(([key, is_new]) => {
      const index = Number(key)
      return is_new && (index < plain || (index >= SUIT_APPEARANCE_START_INDEX && index < suits))
    })
  }

  GetAppearanceAttrList(appearance_index: number, pos_type: number): AttrPair[] | false {
    const suits = this.GetMiniEquipmentConfig()?.buy_appearance_info
    const suit = suits?.find(([index]) => index === appearance_index)
    return suit?.[1].find(([position]) => position === pos_type)?.[2] ?? false
  }

  /** What all unlocked suits give together. */
  GetAllAppearanceAttrList(): { attr_type: number; attr_value: number }[] {
    const attrs: AttrPair[] = []
    for (const pos_type of this.GetHasEquipAppearance() ?? []) {
      for (let place = 0; place < (this.GetMaxSuitAppearance(pos_type) ?? 0); place++) {
        const index = SUIT_APPEARANCE_START_INDEX + place
        const own = this.IsAppearanceActive(pos_type, index) && this.GetAppearanceAttrList(index, pos_type)
        if (own) attrs.push(...own.filter(Boolean))
      }
    }
    return SumAttrs(attrs).map(([attr_type, attr_value]) => ({ attr_type, attr_value }))
  }

  GetMiniEquipmentConfig(): Partial<MiniEquipmentConfig> | undefined {
    return JsonConfigManager.GetInstance().GetJson('minigame/item/config_mini_equipment') as
      | Partial<MiniEquipmentConfig>
      | undefined
  }

  GetEquipPosName(pos_type?: number | null): string | undefined {
    return GetEquipPosName(pos_type)
  }

  GetEquipChangeWord(index?: number | null): string | undefined {
    return WordAt(this.GetMiniEquipmentConfig()?.equip_change_tab_word, index)
  }

  GetHasEquipAppearance(): number[] | undefined {
    return this.GetMiniEquipmentConfig()?.has_equip_appearance
  }

  IsHasEquipAppearance(pos_type: number): boolean {
    return !!this.GetHasEquipAppearance()?.includes(pos_type)
  }

  GetEquipChangeOpenLevel(): number {
    return this.GetMiniEquipmentConfig()?.equip_change_open_level ?? 0
  }

  GetMaxEquipAppearance(pos_type: number): number | undefined {
    return this.GetMiniEquipmentConfig()?.max_equip_appearance?.[pos_type]
  }

  GetMaxSuitAppearance(pos_type: number): number | undefined {
    return this.GetMiniEquipmentConfig()?.max_suit_appearance?.[pos_type]
  }

  GetEquipQualityEffectDuration(): number {
    return this.GetMiniEquipmentConfig()?.quality_effect_duration || DEFAULT_EFFECT_MS
  }

  GetEquipQualityEffectName(): string {
    return this.GetMiniEquipmentConfig()?.quality_effect_name ?? ''
  }

  GetEquipQualityEffectAniName(quality: number): string | undefined {
    return this.GetMiniEquipmentConfig()?.quality_effect_ani_name?.[quality]
  }

  GetEquipConfig(equip_id: number): EquipConfig | undefined {
    return GetEquipConfig(equip_id)
  }

  GetEquipQualityFrame(item_id: number): string | undefined {
    return GetEquipQualityFrame(item_id)
  }

  GetEquipIcon(pos_type: number, appearance: number): string {
    return GetEquipIcon(pos_type, appearance)
  }

  /** Looks that belong to no suit are common. */
  GetSuitQuality(appearance: number): number {
    const suit = this.GetMiniEquipmentConfig()?.buy_appearance_info?.find(([index]) => index === appearance)
    return suit?.[2].quality ?? 0
  }

  GetEquipAppearanceSuitIcon(suit_id: number): string {
    return `${Global.UIEquipIconDirPath}suit/${suit_id}.png`
  }

  private NoticeAppearance(pos_type: number): void {
    if (MainRoleInfo.GetInstance().GetLevel() < this.GetEquipChangeOpenLevel()) return
    const text = Lan(WORD_NEW_APPEARANCE, this.GetEquipPosName(pos_type))
    PublicClass.SysInfoCtrl.GetInstance().AppendSystemNoticeMsg(text)
  }
}
