import { JsonConfigManager } from '../../core/JsonConfigManager'
import { AttributeType } from '../../declarations/attributes'
import { NO_FACADE, WingWord } from '../../declarations/features/wings'
import { ItemType } from '../../declarations/items'
import { type AttrPair, SumAttrs } from '../../role/attr_sums'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'

export const WING_ICONS = 'res/icon/wing/'

const table = () => JsonConfigManager.GetInstance().GetJson('minigame/wing/config_wing')!
export type WingTable = ReturnType<typeof table>

export interface WingCost {
  item_id: number
  num: number
  coins: number
}
/** An attribute as it is, and as it will be. Those of steps have the names of the energy's slots. */
export type WingGain = readonly [attr_type: number, now: number, next: number, name?: string]

const BASE_TYPES = [AttributeType.AT_HP, AttributeType.AT_ATTACK, AttributeType.AT_DEFENSE]

/** The role's wings as the server has told of them, and what the table makes of that. */
export class WingData {
  /** Within its step. */
  wing_level = 0
  wing_step = 0
  wing_level_exp = 0
  /** The worn skin, and the owned ones. */
  wing_id = 0
  wing_list: number[] = []
  wing_energy_list: number[] = []
  /** The appearance that is worn over the skin, and the owned ones. */
  wing_facade_index = NO_FACADE
  facade_activite_set = new Set<number>()

  ResetData(): void {
    Object.assign(this, new WingData())
  }

  GetBasicConfig<K extends keyof WingTable>(config_name: K): WingTable[K] {
    return table()[config_name]
  }

  GetWordsConfig(key: WingWord, ...params: unknown[]): string {
    return CommonAttrUtil.GetInstance().FormatStringDesc(table()?.wing_words[key], params)
  }

  GetWingConfig(id: number) {
    const skin = table().wing_avatar_info[id]
    if (!skin) return undefined
    const [, cost, [attr_type, attr_value = 0, attr_add_value = 0]] = skin
    const name = table().wing_avatar_desc[id] ?? ''
    return { id, type: ItemType.Wing, name, cost, attr_type, attr_value, attr_add_value }
  }

  GetWingQuality(id = this.wing_id): number {
    return table().wing_quality_info[id] ?? 0
  }

  GetPageIcon(id = this.wing_id): string {
    return `${WING_ICONS}wing_page_${id}.png`
  }

  IsWingUnlock(id: number): boolean {
    return this.wing_list.includes(id) && id in table().wing_avatar_info
  }

  GetWingMaxStep(): number {
    return table().wing_advance_info.length - 1
  }

  IsWingMaxStep(): boolean {
    return this.wing_step >= table().wing_upgrade_info.length - 1
  }

  IsWingMaxLevelInThisStep(): boolean {
    return this.GetLevels().length === this.wing_level + 1
  }

  GetStageText(): string {
    return this.GetWordsConfig(WingWord.StepAndLevel, this.wing_step, this.wing_level)
  }

  GetLevelsLeftText(): string {
    return this.GetWordsConfig(WingWord.LevelsLeft, Math.max(0, this.GetLevels().length - 1 - this.wing_level))
  }

  GetExpNeed(): number {
    return this.GetNextLevel()?.[1][0] ?? 0
  }

  /** Of an upgrade or, at a step's last level, of the step up. */
  GetGrowthCost(): WingCost {
    const { wing_advance_info: steps, wing_advance_item_id, wing_upgrade_item_id } = table()
    if (!this.IsWingMaxLevelInThisStep()) return CostOf(wing_upgrade_item_id, this.GetNextLevel()?.[0])
    return CostOf(wing_advance_item_id, steps[this.wing_step + 1]?.[0], steps[this.wing_step]?.[0])
  }

  /** Health, attack and defense at this level and the next. Nothing for a level that the table lacks. */
  GetLevelGains(): WingGain[] {
    const [now, next] = [this.GetLevels()[this.wing_level]?.[2], this.GetNextLevel()?.[2]]
    return now && next ? BASE_TYPES.map((type, i) => [type, now[i]!, next[i]!]) : []
  }

  /** What this step and the next give, by the energy slots' attributes. */
  GetStepGains(): WingGain[] {
    const { wing_advance_info: steps, wing_energy_words: names } = table()
    const next = steps[this.GetNextStep()]?.[1]
    const values = steps[this.wing_step]?.[1] ?? []
    return values.map((now, slot) => [AttributeType.AT_IGNORE_VAMPIRE + slot, now, next?.[slot] || now, names[slot]])
  }

  /** What the worn skin gives at this step and the next. */
  GetSkinGain(): WingGain | undefined {
    const skin = this.GetWingConfig(this.wing_id)
    if (!skin?.attr_type) return undefined
    const at = (step: number) => skin.attr_value + skin.attr_add_value * step
    return [skin.attr_type, at(this.wing_step), at(this.GetNextStep())]
  }

  /** All that the next upgrade or step up changes or keeps, the worn skin's share included. */
  GetGrowthGains(): WingGain[] {
    const [skin_type, skin_now = 0, skin_next = 0] = this.GetSkinGain() ?? []
    const is_step_up = this.IsWingMaxLevelInThisStep()
    const of_step = this.GetStepGains().map(([type, now, next, name]): WingGain => {
      const [own, coming] = type === skin_type ? [now + skin_now, next + skin_next] : [now, next]
      return [type, own, is_step_up ? coming : own, name]
    })
    return [...this.GetLevelGains(), ...of_step]
  }

  /** 0 before the server has told. */
  GetWingEnergyLevel(slot: number): number {
    return this.wing_energy_list[slot] ?? 0
  }

  IsWingEnergyLevelMax(level: number): boolean {
    return level >= table().wing_enable_info.length
  }

  GetEnergyBonus(level: number): number {
    return table().wing_enable_info[level - 1]?.[2] ?? 0
  }

  GetEnergyCost(slot: number): WingCost {
    return CostOf(table().wing_enable_item_id, ...this.GetEnergyRows(slot))
  }

  /** In ten-thousandths. */
  GetEnergySucRate(slot: number): number {
    const [next, last] = this.GetEnergyRows(slot)
    return next?.[3] || last?.[3] || 0
  }

  GetWingFacadeConfig(facade_id: number) {
    return table().wing_facade_info.find(([id]) => id === facade_id)
  }

  GetWingFacadeAvatar(facade_id = this.wing_facade_index): number | undefined {
    return this.GetWingFacadeConfig(facade_id)?.[2].avatar
  }

  GetWingFacadeIcon(facade_id: number): string {
    return `${WING_ICONS}wing_facade_${this.GetWingFacadeConfig(facade_id)?.[2].icon ?? 1}.png`
  }

  GetWingFacadeIsActivite(facade_id: number): boolean {
    return this.facade_activite_set.has(facade_id)
  }

  GetAllAppearanceAttrList(): AttrPair[] {
    return SumAttrs([...this.facade_activite_set].flatMap(id => this.GetWingFacadeConfig(id)?.[1] ?? []))
  }

  private GetLevels(step = this.wing_step) {
    return table().wing_upgrade_info[step] ?? []
  }

  /** The next of this step, else the first of the next step, else the one reached. */
  private GetNextLevel() {
    const levels = this.GetLevels()
    return levels[this.wing_level + 1] ?? this.GetLevels(this.wing_step + 1)[0] ?? levels[this.wing_level]
  }

  private GetNextStep(): number {
    return Math.min(this.wing_step + 1, this.GetWingMaxStep())
  }

  /** The rows of the slot's next level and of the one that it has. */
  private GetEnergyRows(slot: number) {
    const [rows, level] = [table().wing_enable_info, this.GetWingEnergyLevel(slot)]
    return [rows[level], rows[level - 1]] as const
  }
}

/** Where the next row names no coins or materials, those of the last one hold. */
function CostOf(item_id: number, next?: readonly number[], last?: readonly number[]): WingCost {
  return { item_id, coins: next?.[0] || last?.[0] || 0, num: next?.[1] || last?.[1] || 0 }
}
