import { JsonConfigManager } from '../../core/JsonConfigManager'
import { SumPairs } from '../../core/lists'
import { TimeUtil } from '../../core/TimeUtil'
import type { TowerWord } from '../../declarations/features/tower'
import { PublicClass } from '../../declarations/PublicClass'
import { AttributeSecond } from '../../role/AttributeSecond'
import { GetEquipConfig } from '../../role/EquipConfig'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'

export const MAX_SHOW_LAYER = 5
const MIN_SHOW_LAYER = 3

const tables = () => JsonConfigManager.GetInstance()

export const TowerTable = () => tables().GetJson('minigame/trialtower/config_trial_tower')!

export const GetTowerWord = (key: TowerWord, ...args: unknown[]): string =>
  PublicClass.CommonAttrUtil.GetInstance().FormatStringDesc(TowerTable()?.words[key], args)

/** Bests count from 0; below that no layer is cleared yet. */
export const GetBestText = (word: TowerWord, best: number): string => (best < 0 ? '–' : GetTowerWord(word, best + 1))

export const GetLayerCount = (): number => Object.keys(TowerTable().layer_info).length

/** Seconds until the tower next opens, and until it next closes. */
export function GetWindowIntervals(): { start: number; end: number } {
  const { activity_start_time, activity_end_time } = TowerTable()
  return {
    start: TimeUtil.NextWeekInterval(...activity_start_time, 0),
    end: TimeUtil.NextWeekInterval(...activity_end_time, 0),
  }
}

/** The layers on screen, the lowest first. One that is cleared stays below the next. */
export function GetShownLayers(cur_layer: number, layer_count: number): number[] {
  const lowest = Math.min(Math.max(1, cur_layer), layer_count - MIN_SHOW_LAYER + 1)
  return Array.from({ length: Math.min(MAX_SHOW_LAYER, layer_count - lowest + 1) }, (_, slot) => lowest + slot)
}

/** What these layers give together, each item where it first appears. */
export function SumLayerRewards(first: number, last: number): ItemPair[] {
  const rewards = Array.from({ length: last - first + 1 }, (_, i) => TowerTable().layer_info[first + i]?.reward ?? [])
  return [...SumPairs(rewards.flat())]
}

/** Its own attributes and those of all that it wears. An unknown monster has none. */
export function GetMonsterAttrs(monster_id: number): AttributeSecond {
  const { attr_second = [], equip = [] } = tables().GetJson('config_monsters')?.[monster_id] ?? {}
  const attrs = new AttributeSecond()
  for (const [type, value] of attr_second.filter(Boolean)) attrs.SetBaseAttrById(type, value)
  for (const equip_id of equip[0]?.filter(id => id > 0) ?? []) {
    const { base_attr = [], sp_attr = [], sp_count = 0 } = GetEquipConfig(equip_id) ?? {}
    for (const [type, entry] of base_attr.entries()) attrs.AddBaseAttrById(type, entry?.[0] ?? 0)
    for (const [type, value] of sp_attr.slice(0, sp_count).filter(Boolean)) attrs.AddBaseAttrById(type, value)
  }
  return attrs
}

/** The head that the monster wears in a fight. */
export function GetMonsterPortrait(monster_id: number): string {
  const avatar = tables().GetJson('config_monsters')?.[monster_id]?.avatar ?? ''
  const looks = tables().GetJson('config_monster_res')?.[avatar]
  return looks ? `res/icon/trialtower/head_${looks.helmet}.png` : ''
}
