/*
 * Reads the manor's table and turns its rows into words, names, icons and rules for the rest of
 * the manor. Nothing is kept here: each call fetches the table again. Lookups by id answer an
 * unknown one with undefined or an empty string. Lists that go by threshold take the last row
 * whose start has been reached, so their rows must stand in ascending order.
 */
import type { Tables } from '../../../generated/tables'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { LogUtil } from '../../core/logs/LogUtil'
import { Lan } from '../../core/text/Language'
import { ManorWord, type ResourceLevelRow, type ResourceRow } from '../../declarations/features/manor'
import { PublicClass } from '../../declarations/PublicClass'
import { random } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'

type ManorTable = Tables['minigame/manor/config_manor']

export const GetManorTable = (): ManorTable => JsonConfigManager.GetInstance().GetJson('minigame/manor/config_manor')!

/**
 * Empty for an unknown key, and also while there is no table, hence the `?.` despite the type.
 */
export const GetWord = (key: number | string): string => GetManorTable()?.manor_words[key] ?? ''

export const GetFormatWord = (key: ManorWord, ...args: (string | number)[]): string =>
  PublicClass.CommonAttrUtil.GetInstance().FormatStringDesc(GetWord(key), args)

/**
 * An unknown id is logged and gives undefined, which the callers here pass on with `?.`.
 */
export function GetManoResConfig(resource_id: number): ResourceRow | undefined {
  const row = GetManorTable().refresh_resource_info.find(([id]) => id === resource_id)
  if (!row) LogUtil.Info('ManorCtrl', `[GetManoResConfig] ERROR res_id = ${resource_id}`)
  return row
}

export const GetResLevelConfig = (resource_id: number, level: number): ResourceLevelRow | undefined =>
  GetManoResConfig(resource_id)?.[2][level]

/** The level is the one that players see. */
export function GetManorResName(resource_id: number, level?: number): string {
  const item_id = GetManoResConfig(resource_id)?.[1]
  if (item_id === undefined) return ''
  // Item id 0 marks a resource whose content isn't told, which is why undefined was sorted out
  // before.
  const name = item_id ? (ItemCommonInfo.GetItemNameById(item_id) ?? '') : GetWord(ManorWord.Mystery)
  // Compared with undefined, so level 0 still gets its prefix; an empty name stays empty.
  return name && level !== undefined ? Lan(GetWord(ManorWord.LevelPrefix), level) + name : name
}

export const GetManorResIcon = (resource_id: number): string => `manor/res_${resource_id}.png`

/** How tired workers are, from 0. */
export const GetWorkerStatus = (fatigue: number): number =>
  Math.max(
    0,
    GetManorTable().worker_fatigue_collect_speed_percent.findLastIndex(([from]) => from <= fatigue),
  )

/**
 * With rows from 0 and from 5, a count of 4 takes the first and 5 the second. Below the first row
 * there is no price.
 */
export const GetRefreshResourceNeedGold = (refresh_count: number): number | undefined =>
  GetManorTable().refresh_resource_need_gold.findLast(([from]) => from <= refresh_count)?.[1]

/** Seconds between two sayings of a gang, how long one stays, and how often one is made. 0 stands for the usual. */
export function GetBubbleRules(): { wait: number; stay: number; rate: number } {
  const { worker_bubble_check_time, worker_bubble_stay_time, worker_bubble_rate } = GetManorTable()
  return { wait: worker_bubble_check_time || 10, stay: worker_bubble_stay_time || 5, rate: worker_bubble_rate || 1 }
}

/** What workers with so much energy left may say. */
export function GetWorkerBubbleInfo(energy: number): string {
  for (const [[low, high], entries] of GetManorTable().worker_bubble_words.filter(Boolean)) {
    if (energy < low || energy > high) continue
    // A draw by weight. With weights 1 and 3 and a roll of 2.5, the first entry is passed and
    // leaves 1.5, which is less than 3, so the second is said.
    let roll = random() * entries.reduce((sum, [weight]) => sum + weight, 0)
    for (const [weight, text] of entries.filter(Boolean)) {
      if (weight > roll) return text
      roll -= weight
    }
  }
  return ''
}
