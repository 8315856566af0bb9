import type { Tables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Lan } from '../../core/text/Language'
import { RuneWord } from '../../declarations/features/pet_exploration'
import { CountReached, GetPassiveLevels, type PetTalent } from '../../declarations/features/pet_rules'
import { FIRST_PASSIVE_SKILL, NONE, type PetCost } from '../../declarations/features/pets'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'

export type PetConfig = Tables['config_pets'][number]

const TABLE = 'minigame/fight_pet/config_fight_pet'
const PLAIN_SKIN = 'cw01'
const WIDEST_APTITUDES = [0, 99999] as const
/** The places of the two growths among the factors of the score. */
const [GROWTH_FACTOR, IGNORE_GROWTH_FACTOR] = [100, 101]

const tables = () => JsonConfigManager.GetInstance()

/** Beyond its ends a list goes on with its first or last row. */
const Nearest = <T>(rows: readonly T[], index: number): T => rows[Math.max(0, Math.min(index, rows.length - 1))]!

export interface RuneSkillInfo {
  icon: string
  /** With its level. */
  name: string
  plain_name: string
  color: number
  desc: string
}

/** What the tables say of pets, their exploration and their runes. */
export class FightPetTables {
  GetFightPetConfig(): Tables[typeof TABLE] {
    return tables().GetJson(TABLE)!
  }

  /** With its places filled. */
  GetFightPetWord(key: number, ...args: unknown[]): string {
    return Lan(tables().GetJson(TABLE)?.FightPetWords[key] ?? '', ...args)
  }

  /** From 1. */
  GetFightPetTabName(index: number): string {
    return tables().GetJson(TABLE)?.FightPetTab[index] ?? ''
  }

  GetFightPetListConfig(): Record<number, PetConfig> {
    return tables().GetJson('config_pets') ?? {}
  }

  GetPetConfigById(pet_id: number): PetConfig | undefined {
    return this.GetFightPetListConfig()[pet_id]
  }

  GetName(pet_id: number): string {
    return this.GetPetConfigById(pet_id)?.name ?? ''
  }

  GetColor(pet_id: number): number | undefined {
    return this.GetPetConfigById(pet_id)?.color
  }

  GetIcon(pet_id: number): string | undefined {
    return this.GetPetConfigById(pet_id)?.icon
  }

  GetSkillId(pet_id: number): number | undefined {
    return this.GetPetConfigById(pet_id)?.skill_id
  }

  GetColorIcon(pet_id: number): string {
    return `fight_pet/color_${this.GetColor(pet_id) ?? 0}.png`
  }

  GetQualityNameByColor(color: number): string {
    return this.GetFightPetConfig().QualityName[color] || 'None'
  }

  GetAptitudeWord(grade: number): string {
    return this.GetFightPetConfig().aptitude_word[grade] ?? ''
  }

  GetBattlePosWord(battle_pos: number): string {
    return this.GetFightPetConfig().battle_pos_word[battle_pos] ?? 'None'
  }

  /** The name of its skeleton. */
  GetFightPetSkin(pet_id: number): string | undefined {
    if (pet_id <= 0) return undefined
    const avatar = this.GetPetConfigById(pet_id)?.avatar ?? 1
    return tables().GetJson(TABLE)?.advatar_info[avatar]?.join('_') ?? PLAIN_SKIN
  }

  GetPetAptitudeMaxAndMin(pet_id: number): readonly [lowest: number, highest: number] {
    const bounds = this.GetPetConfigById(pet_id)?.aptitude?.flatMap(([, ranges]) => ranges.flat())
    return bounds?.length ? [Math.min(...bounds), Math.max(...bounds)] : WIDEST_APTITUDES
  }

  /** Not rounded. */
  GetAptitudeScore(config: PetConfig, talent: PetTalent): number {
    const Factor = (place: number) => this.GetFightPetConfig().aptitude_score_info[place] || 1
    return (
      talent.aptitude_list.reduce((sum, aptitude, i) => sum + aptitude * Factor(i), 0) +
      ((config.growth[talent.growth_color] ?? 0) / 100) * Factor(GROWTH_FACTOR) +
      ((config.ignore_growth[talent.ignore_growth_color] ?? 0) / 100) * Factor(IGNORE_GROWTH_FACTOR) +
      config.score
    )
  }

  GetIllustrateReward(color: number): PetCost | undefined {
    return this.GetFightPetConfig().illustrate_reward[color]?.[0]
  }

  /** The shown pet level that opens it; -1 for a hole that never opens. */
  GetRuneHoleUnlockLevel(hole_index: number): number {
    return this.GetFightPetConfig().rune_hole_unlock_level[hole_index] ?? NONE
  }

  GetSkillIcon(skill_id: number): string {
    const icon = this.GetSkillRow(skill_id)?.[0]
    return icon === undefined ? '' : `${Global.UIIconDirPath}skill/${icon}.png`
  }

  GetSkillName(skill_id: number): string {
    return this.GetSkillRow(skill_id)?.[1] ?? ''
  }

  /** At a shown pet level; 0 while it isn't learned. */
  GetSkillLevel(skill_id: number, pet_level: number): number {
    return CountReached(this.GetSkillSteps(skill_id), pet_level)
  }

  GetSkillLevelNeedPetLevel(skill_id: number, skill_level: number): number | undefined {
    return this.GetSkillSteps(skill_id)[skill_level - 1]
  }

  GetSkillMaxLevel(skill_id: number): number {
    return this.GetSkillSteps(skill_id).length
  }

  GetSkillDesc(skill_id: number, skill_level: number): string {
    if (skill_id >= FIRST_PASSIVE_SKILL) return this.GetPassiveDesc(skill_id, skill_level)
    const row = tables().GetJson('config_skill_desc')?.[skill_id]
    const params = row?.[3][skill_level - 1]
    return params ? Lan(row[2], ...params) : ''
  }

  /** The price of the next quick haul, by those bought today. */
  GetExploreFastHangBuyNeedGold(buy_count: number): number {
    return Nearest(this.GetFightPetConfig().pet_explore_fast_hang_buy_need_gold, buy_count)
  }

  /** For each period, by the floors cleared. */
  GetExploreHangReward(explore_index: number): [food: number, coin: number] {
    const [, food, coin] = Nearest(this.GetFightPetConfig().pet_explore_hang_reward, explore_index)
    return [food, coin]
  }

  GetExploreHangDropIDList(): number[] {
    return this.GetFightPetConfig().pet_explore_hang_drop.flatMap(([item_id]) => item_id)
  }

  /** By its place in the shop's pool. */
  GetExploreShopItem(goods_index: number): PetCost | undefined {
    const goods = this.GetFightPetConfig().pet_explore_shop.item_pool[goods_index]
    return goods && [goods[0], goods[1]]
  }

  /** Of the first value above 0; nothing for an attribute without one. The list of the bag has words of its own. */
  GetRuneAttrShowInfo(attr_id = 0): { name: string; value_str: string; list_text: string } | undefined {
    const { rune_attr_pool, rune_attr_name, rune_attr_name2, rune_attr_value_type } = this.GetFightPetConfig()
    const values = rune_attr_pool[attr_id]?.[2] ?? []
    const position = values.findIndex(value => value > 0)
    if (position < 0) return undefined
    const is_percent = !!rune_attr_value_type[position]
    const value = is_percent ? values[position]! / 100 : values[position]
    const list_word = is_percent ? RuneWord.AttributePercent : RuneWord.Attribute
    return {
      name: rune_attr_name2[position] ?? '',
      value_str: is_percent ? `${value}%` : `${value}`,
      list_text: this.GetFightPetWord(list_word, rune_attr_name[position], value),
    }
  }

  /** At a level from 0; nothing for a skill or a level that the tables lack. */
  GetRuneSkillShowInfo(skill_id = 0, level = 0): RuneSkillInfo | undefined {
    const { rune_skill_desc, rune_skill_info, rune_skill_quality } = this.GetFightPetConfig()
    const skill = rune_skill_desc[skill_id]
    const params = rune_skill_info.find(([id]) => id === skill_id)?.[1][level]
    if (!skill || !params) return undefined
    return {
      icon: `${Global.UIIconDirPath}skill/${skill.icon}.png`,
      name: this.GetFightPetWord(RuneWord.SkillLevel + level, skill.name),
      plain_name: skill.name,
      color: rune_skill_quality[level] ?? 0,
      desc: Lan(skill.desc, ...params),
    }
  }

  /** Nothing for a quality that can't be combined. */
  GetRuneComposeConfig(quality: number) {
    return this.GetFightPetConfig().rune_compose_info[quality]
  }

  GetRuneRecastCosts(quality: number): PetCost[] | undefined {
    return this.GetFightPetConfig().recast_info.findLast(([own]) => own === quality)?.[1]
  }

  /** Its gains, the largest first. */
  private GetPassiveDesc(pet_id: number, skill_level: number): string {
    const table = this.GetFightPetConfig()
    const attrs = PublicClass.CommonAttrUtil.GetInstance()
    const [percents = [], values = []] = GetPassiveLevels(table, pet_id)[skill_level - 1] ?? []
    const templates = [
      table.passive_skill_desc0,
      table.passive_skill_desc1,
      table.passive_skill_desc2,
      table.passive_skill_desc3,
    ]
    const parts = [
      percents.map((value, place) => ({ size: value / 100, text: Lan(templates[place] ?? '', value / 100) })),
      values.map(([type, value]) => ({
        size: attrs.GetAttrValueReal(type, value),
        text: Lan(table.passive_skill_desc4, attrs.GetAttrValueShowStr(type, value), attrs.GetAttrName(type)),
      })),
    ].flat()
    const gains = parts.filter(({ size }) => size > 0).sort((a, b) => b.size - a.size)
    return gains
      .map(({ text }) => text)
      .join('，')
      .trim()
  }

  private GetSkillRow(skill_id: number) {
    if (skill_id < FIRST_PASSIVE_SKILL) return tables().GetJson('config_skill_desc')?.[skill_id]
    return this.GetFightPetConfig().passive_skill_desc_list[skill_id]
  }

  private GetSkillSteps(skill_id: number): number[] {
    const { active_skill_level, passive_skill_level } = this.GetFightPetConfig()
    return skill_id < FIRST_PASSIVE_SKILL ? active_skill_level : passive_skill_level
  }
}
