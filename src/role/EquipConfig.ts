import { JsonConfigManager } from '../core/JsonConfigManager'
import { MINI_EQUIP_TYPE } from '../declarations/equipment'
import { Global } from '../declarations/Global'
import { ItemType } from '../declarations/items'
import { PublicClass } from '../declarations/PublicClass'

/** A piece of equipment as the table tells it. */
export interface EquipConfig {
  id: number
  name: string
  type: ItemType
  subtype: MINI_EQUIP_TYPE
  quality: number
  level: number
  /** A look that the icon shows whatever the figure wears. */
  icon?: number
  /** By attribute: what the server's roll starts from. */
  base_attr?: number[][]
  sp_count?: number
  /** Special attributes that don't vary: [attribute, value]. */
  sp_attr?: [id: number, value: number][]
}

/** The table is large, so it may use short keys. */
interface Row extends Partial<EquipConfig> {
  st?: number
  qa?: number
  lv?: number
  sp_c?: number
  cn?: string
}

const json = (name: string) => JsonConfigManager.GetInstance().GetJson(name)

export function GetEquipConfig(equip_id: number): EquipConfig | undefined {
  const row = (json('config_equipment') as Record<string, Row> | undefined)?.[equip_id]
  if (!row) return undefined
  row.id ??= Number(equip_id)
  row.type ??= ItemType.Equipment
  row.subtype ??= row.st
  row.quality ??= row.qa
  row.level ??= row.lv
  row.sp_count ??= row.sp_c
  row.name ??= row.cn ?? GetEquipPosName(row.subtype)
  return row as EquipConfig
}

export function GetEquipPosName(pos_type: number | null | undefined): string | undefined {
  const table = json('minigame/item/config_mini_equipment') as { equip_pos_name?: string[] } | undefined
  return pos_type == null || !table?.equip_pos_name ? undefined : (table.equip_pos_name[pos_type] ?? '')
}

/** A head without helmet shows the role's own hair. */
export function GetEquipIcon(pos_type: number, appearance: number): string {
  const bare = pos_type === MINI_EQUIP_TYPE.ME_TYPE_HELMET && appearance === 0
  const picture = bare ? `0_${PublicClass.MainRoleInfo.GetInstance().GetMainRoleProfessional()}` : appearance
  return `${Global.UIEquipIconDirPath}${pos_type}/${picture}.png`
}

export function GetEquipQualityFrame(equip_id: number): string | undefined {
  const config = GetEquipConfig(equip_id)
  return config && `rsl_frame/quality${config.quality}.png`
}
