import { RoleInfoFunctionType as Type } from '../../declarations/features/inspection'
import { GAME_COLOR } from '../../declarations/items'
import { PublicClass } from '../../declarations/PublicClass'
import { assign } from '../../engine'
import { WingItemInfo } from '../../features/wing/WingItemInfo'
import { ObjInfo } from '../../ui/widgets/models/ObjInfo'
import type { CheckRoleInfo } from './records'

export interface SlotLook {
  icon: string
  frame: string
  /** As the player reads it. Below 0 or absent: no badge. */
  level?: number
}

const mounts = () => PublicClass.MountCtrl.GetInstance()
const FrameOf = (quality = 0) => PublicClass.GridCtrl.GetInstance().GetIconFrameByQuality(quality)

/** How a feature shows on a card; nothing where the role lacks it. */
export function GetSlotLook(card: CheckRoleInfo, type: Type): SlotLook | undefined {
  const { pet_id, mount_id, mount_facade_id, wing_id, star_stone_map_id, totems_id } = card
  if (type === Type.RIFT_HUNTING && card.hunting_room_level >= 0)
    return { icon: 'check_info/icon_hunting.png', frame: FrameOf(GAME_COLOR.G_COLOR_BLUE) }
  if (type === Type.RIFT_PET && pet_id > 0) {
    const pets = PublicClass.FightPetCtrl.GetInstance()
    const level = card.pet_level >= 0 ? card.pet_level + 1 : undefined
    return { icon: pets.GetPetIcon(pet_id), frame: pets.GetPetIconFrame(pet_id), level }
  }
  if (type === Type.RIFT_MOUNT && mount_id > 0) {
    const icon = mounts().GetMountItemIcon(mount_id, mount_facade_id)
    return { icon, frame: mounts().GetMountIconFrame(mount_id, mount_facade_id), level: card.mount_level }
  }
  if (type === Type.RIFT_WING && wing_id >= 0)
    return { icon: new WingItemInfo(wing_id).GetIcon(), frame: FrameOf(GAME_COLOR.G_COLOR_BLUE) }
  if (type === Type.RIFT_STAR_STONE && star_stone_map_id >= 0) {
    const quality = PublicClass.StarStoneCtrl.GetInstance().GetData().GetStarMapQuality(star_stone_map_id)
    return { icon: 'check_info/icon_star_stone.png', frame: FrameOf(quality) }
  }
  if (type === Type.RIFT_TOTEMS && totems_id >= 0) {
    const totems = PublicClass.TotemsCtrl.GetInstance()
    const icon = totems.GetTotemsIcon(totems_id)
    return { icon, frame: totems.GetTotemsIconFrame(totems_id), level: card.totems_level }
  }
  return undefined
}

/** How the role is dressed, and what it rides. */
export function GetFigure(card: CheckRoleInfo): ObjInfo {
  const worn = PublicClass.MiniEquipmentCtrl.GetInstance().GetData()
  return assign(new ObjInfo(), {
    helmet_avatar_id: worn.GetRealAppearance(card.helmet_avatar_id),
    armor_avatar_id: worn.GetRealAppearance(card.armor_avatar_id),
    weapon_avatar_id: worn.GetRealAppearance(card.weapon_avatar_id),
    shield_avatar_id: worn.GetRealAppearance(card.shield_avatar_id),
    hair_avatar_id: card.hair_id,
    wing_avatar_id: new WingItemInfo(card.wing_id).GetAvatar(),
    mount_res_id: mounts().GetMountResID(card.mount_id, card.mount_facade_id),
    mount_avatar_id: mounts().GetMountAvatar(card.mount_id, card.mount_facade_id),
    professional: card.professional,
  } satisfies Partial<ObjInfo>)
}
