import { JsonConfigManager } from '../core/JsonConfigManager'
import { LogUtil } from '../core/logs/LogUtil'
import type { ItemType } from '../declarations/items'
import { GetEquipConfig } from './EquipConfig'

/** What the tables say of an item. Each family has only its own fields. */
export interface ItemConfig {
  id: number
  name: string
  type: ItemType
  /** Equipment: where it is worn. Plain items: `ItemNologicSubType`. */
  subtype?: number
  quality?: number
  /** In place of the quality where there is none. */
  color?: number
  icon: string | number
  level?: number
  star?: number
  /** What a plain item stands for: a model, an appearance, a shown count. */
  value?: number
  exvalue?: number
  desc?: string
}

/** Tables have the id as the row's key only. */
const inTable = (name: string) => (id: number) => {
  const row = (JsonConfigManager.GetInstance().GetJson(name) as Record<string, ItemConfig> | undefined)?.[id]
  if (row) row.id ??= id
  return row
}

/** The first that knows the id wins. */
const SOURCES = [
  inTable('config_items'),
  (id: number) => GetEquipConfig(id) as ItemConfig | undefined,
  inTable('config_starstones'),
  inTable('config_huntinganimals'),
  inTable('config_pets'),
  inTable('config_petrunes'),
  inTable('config_gemstones'),
]

export function GetItemConfig(item_id: number | null | undefined): ItemConfig | undefined {
  if (!item_id) return undefined
  for (const source of SOURCES) {
    const config = source(item_id)
    if (config) return config
  }
  LogUtil.Error('BagCtrl GetItemConfig Can Not Find Config ID:', item_id)
  return undefined
}
