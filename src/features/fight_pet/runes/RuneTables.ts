import { Lan } from '../../../core/text/Language'
import { RuneWord } from '../../../declarations/features/pet_exploration'
import type { PetCost } from '../../../declarations/features/pets'
import { Global } from '../../../declarations/Global'
import { ExploreTables } from '../explore/ExploreTables'

export interface RuneSkillInfo {
  icon: string
  /** With its level. */
  name: string
  color: number
  desc: string
}

/** What the tables say of runes. */
export class RuneTables extends ExploreTables {
  /** Of the first value above 0; nothing for an attribute without one. */
  GetRuneAttrShowInfo(attr_id = 0): { name: string; value_str: string } | undefined {
    const { rune_attr_pool, rune_attr_name, rune_attr_value_type } = this.GetFightPetConfig()
    const values = rune_attr_pool[attr_id]?.[2] ?? []
    const position = values.findIndex(value => value > 0)
    const value = values[position]
    if (value === undefined) return undefined
    const value_str = rune_attr_value_type[position] ? `${value / 100}%` : `${value}`
    return { name: rune_attr_name[position] ?? '', value_str }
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
}
