import { JsonConfigManager } from '../../../core/JsonConfigManager'

const CHANGE = 'res/spine/model/change/'

/** The pictures that dress skeletons, and what the tables know of them. */
export const ModelPathHelper = {
  GetChangePath(part: 'helmet' | 'hair' | 'weapon' | 'shield' | 'armor', name: number | string): string {
    return `${CHANGE}${part}/${name}.png`
  },

  GetMountPath(res_id: number, avatar: number): string {
    return `${CHANGE}mount/${res_id}_${avatar}.png`
  },

  GetWingPath(avatar: number): string {
    return `${CHANGE}wing/${avatar}.png`
  },

  GetBaitPath(avatar: number): string {
    return `res/spine/model/item/youer/${avatar}.png`
  },

  GetHuntingAnimalsPath(avatar: number): string {
    return `res/spine/model/prey/${avatar}.png`
  },

  /** What the slots of an absent part show. */
  GetDefaultPath(): string {
    return `${CHANGE}default.png`
  },

  /** 0 where the weapon has no effect. */
  GetWeaponEffect(avatar: number): number {
    const effects: Partial<Record<string, number>> | undefined =
      JsonConfigManager.GetInstance().GetJson('config_weapon')
    return effects?.[avatar] || 0
  },

  /** 0: a pair; 1: one piece, such as a cape; else both. */
  GetWingType(avatar: number): number {
    const types: Partial<Record<string, number>> | undefined =
      JsonConfigManager.GetInstance().GetJson('minigame/wing/config_wing')?.wing_type
    return types?.[avatar] || 0
  },
}
