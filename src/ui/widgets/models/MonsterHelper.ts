import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { LogUtil } from '../../../core/logs/LogUtil'
import { assign } from '../../../engine'
import { ModelInfo } from './ModelInfo'

const reported = new Set<number>()

/** How a monster looks; the fields mean what those of `ObjInfo` mean. */
function GetConfig(monster_id: number) {
  const tables = JsonConfigManager.GetInstance()
  const avatar = tables.GetJson('config_monsters')?.[monster_id]?.avatar
  const look = tables.GetJson('config_monster_res')?.[avatar ?? '']
  if (!look && !reported.has(monster_id)) {
    reported.add(monster_id)
    LogUtil.Error('MonsterHelper', `no looks for monster ${monster_id}`)
  }
  return look
}

export const MonsterHelper = {
  IsRide(monster_id: number): boolean {
    return !!GetConfig(monster_id)?.mount
  },

  /** A monster that the tables lack wears nothing. */
  GetModelInfo(monster_id: number): ModelInfo {
    const info = new ModelInfo()
    const look = GetConfig(monster_id)
    info.obj_info.professional = 0
    if (!look) return info
    assign(info.obj_info, {
      armor_avatar_id: look.armor,
      weapon_avatar_id: look.weapon,
      helmet_avatar_id: look.helmet,
      shield_avatar_id: look.shield,
      mount_avatar_id: look.mount,
      mount_res_id: look.mount_res,
      wing_avatar_id: look.wing,
    })
    return info
  },
}
