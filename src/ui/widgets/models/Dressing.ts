import { SlotPosition } from '../../../declarations/presentation'
import type { ModelInfo } from './ModelInfo'
import { ModelPathHelper } from './ModelPathHelper'

/** Slot name to the path of the picture that it shows. */
export type SlotPictures = Record<string, string>

const SKINS: Partial<Record<number, string>> = { 0: 'nan', 1: 'nv' }

/** The same picture for all slots of a numbered group: each shows its own part of it. */
export function GroupPictures(prefix: string, count: number, path: string): SlotPictures {
  return Object.fromEntries(Array.from({ length: count }, (_, i) => [`${prefix}${i + 1}`, path]))
}

export function MountPictures(path: string): SlotPictures {
  return GroupPictures(SlotPosition.Mount, SlotPosition.MountSlotCount, path)
}

/** A pair hangs on the first two slots, a wing in one piece on the third. */
export function WingPictures(avatar: number, path: string): SlotPictures {
  const slots = GroupPictures(SlotPosition.Wing, SlotPosition.WingSlotCount, path)
  const type = ModelPathHelper.GetWingType(avatar)
  const bare = type === 0 ? [3] : type === 1 ? [1, 2] : []
  for (const slot of bare) slots[SlotPosition.Wing + slot] = ModelPathHelper.GetDefaultPath()
  return slots
}

export function RolePictures(model_info: ModelInfo): SlotPictures {
  const { Armor, ArmorSlotCount, WeaponEffect, WeaponEffectCount } = SlotPosition
  return {
    [SlotPosition.Helmet]: model_info.GetHelmetPath(),
    [SlotPosition.Hair]: model_info.GetHairPath(),
    [SlotPosition.Weapon]: model_info.GetWeaponPath(),
    [SlotPosition.Shield]: model_info.GetShieldPath(),
    ...GroupPictures(Armor, ArmorSlotCount, model_info.GetArmorPath()),
    ...GroupPictures(WeaponEffect, WeaponEffectCount, model_info.GetWeaponEffectPath()),
    ...MountPictures(model_info.GetMountPath()),
    ...WingPictures(model_info.obj_info.wing_avatar_id, model_info.GetWingPath()),
  }
}

/** The face; nothing for a record without profession, which keeps the present one. */
export function RoleSkin(model_info: ModelInfo): string | undefined {
  return SKINS[model_info.obj_info.professional]
}
