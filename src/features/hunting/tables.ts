/*
 * Reads the hunting tables and turns ids, attribute numbers and goals into names, skins and texts.
 * The tables are looked up in JsonConfigManager on each call, so a result follows what is loaded
 * at that moment. Lookups of words and animals fall back to an empty text, undefined or a default,
 * while the getters built on GetBasicConfig need its table to be there.
 */
import type { Tables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { Lan } from '../../core/text/Language'
import { type HuntingGoal, HuntingIntAttrs, HuntingTaskType } from '../../declarations/features/hunting'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import { UITool } from '../../ui/UITool'

export type HuntingTable = Tables['minigame/pet/config_pet']
export type AnimalConfig = Tables['config_huntinganimals'][number]

const FALLBACK_SKIN = 'lw01_01'

const json = () => JsonConfigManager.GetInstance()
const words = () => json().GetJson('minigame/pet/config_pet_words')
const attrs = () => CommonAttrUtil.GetInstance()

/**
 * The cast drops the undefined that comes before the table is loaded. GetAnimalTypeName and
 * GetPetSkin index the result at once, so they may run only after loading.
 */
export const GetBasicConfig = <K extends keyof HuntingTable>(key: K): HuntingTable[K] =>
  json().GetJson('minigame/pet/config_pet')?.[key] as HuntingTable[K]

export const GetWords = (key: number): string => words()?.words[key] ?? ''
/** For words with {0}, {1} ... Those with {p0} go through `Lan`. */
export const GetFormatWords = (key: number, args: readonly unknown[]): string =>
  attrs().FormatStringDesc(GetWords(key), args)
export const GetToolsName = (tool: number): string => words()?.tools_name[tool] ?? ''
/** Plain baits have none. */
export function GetFoodWords(food_id: number): string | undefined {
  const effects = words()?.food_words ?? {}
  return food_id in effects ? effects[food_id] : undefined
}

export const IsHuntingAttrIndex = (attr: number): boolean => attr >= 0 && attr < HuntingIntAttrs.ATTR_COUNT
export const GetAttrName = (attr: number): string => words()?.attr_name[attr] ?? ''

export function GetHuntAttrValueShowStr(attr: number, value: number): string {
  if (!IsHuntingAttrIndex(attr)) return ''
  // Strength is shown as the plain number, the other attributes as a percentage.
  return attr === HuntingIntAttrs.ATTR_STRENGTH ? String(value) : attrs().GetNumPercentageDesc(value)
}

export const GetPetConfig = (id: number): AnimalConfig | undefined => json().GetJson('config_huntinganimals')?.[id]
export const GetPetSubType = (id: number): number => GetPetConfig(id)?.subtype ?? -1
export const GetAnimalTypeName = (type: number): string => GetBasicConfig('animal_type')[type] ?? ''

/** The name of its skeleton. */
export function GetPetSkin(id: number): string {
  // An entry ['lw02', '03'] gives 'lw02_03', and ['lw02'] gives 'lw02'. An unknown animal takes
  // avatar 1, and an avatar without an entry takes the fallback skin.
  const [base = FALLBACK_SKIN, variant] = GetBasicConfig('advatar_info')[GetPetConfig(id)?.avatar ?? 1] ?? []
  return variant ? `${base}_${variant}` : base
}

/**
 * An unknown animal has no path at all, instead of one with the -1 of GetPetSubType in it.
 */
export const GetPetShadowSkin = (id: number): string => (GetPetConfig(id) ? `pet/shadow_${GetPetSubType(id)}.png` : '')

export const NeedShowHighQualityInNewView = (quality = 1): boolean =>
  quality >= GetBasicConfig('GetNewPetShowEffectNeedQuality')

/** What a goal asks for, in the common words of its type unless others are given. */
export function GetTaskDes([type, param, target]: HuntingGoal, template = GetBasicConfig('task_desc')[type]): string {
  // A type that the enum lacks has no text, even when a template is given.
  if (!template || !(type in HuntingTaskType)) return ''
  if (type === HuntingTaskType.TT_CATCH_ANIMAL) return Lan(template, target, GetPetConfig(param)?.name)
  if (type === HuntingTaskType.TT_CATCH_TYPE_ANIMAL) return Lan(template, target, GetAnimalTypeName(param))
  // The order is turned for this type: param fills the first place of the template and target the
  // second.
  if (type === HuntingTaskType.TT_CLEAR_SINGLE_FB_LAYER) return Lan(template, param, target)
  return Lan(template, UITool.FormatNum(target))
}
