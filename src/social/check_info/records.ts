import { TimeUtil } from '../../core/TimeUtil'
import type { RoleInfoFunctionType } from '../../declarations/features/inspection'
import type { PetInfo } from '../../features/fight_pet/records'
import type { SCGetRoleManorFarmInfo } from '../../features/manor/farm/records'
import type { Protocal } from '../../net/Protocal'
import { RoleId } from '../../net/RoleId'
import { StructSize } from '../../net/StructSize'
import { type AttributePercent, AttributeSecond } from '../../role/AttributeSecond'
import { MiniEquipInfo } from '../../role/MiniEquipInfo'

/** Seconds for which an answer is shown again without asking. */
export const DATA_VALID_TIME = 10

/** What mount, wings or star stones give. */
export interface GainsInfo {
  attr_sec: AttributeSecond
  attr_per: AttributePercent
}

export interface HuntingInfo {
  animal: GainsInfo
  illustrate: GainsInfo
}

export interface TotemsInfo {
  /** By totem. */
  totems_level_list: number[]
}

export interface FighterInfo {
  pet_info: PetInfo
  pet_attr: AttributeSecond
}

export type FunctionInfo = GainsInfo | HuntingInfo | TotemsInfo | FighterInfo | SCGetRoleManorFarmInfo
export type StoredInfo = FunctionInfo & { save_end_time: number }

/** Another role's card. */
export class CheckRoleInfo {
  role_id = new RoleId()
  /** Who it is on the server where it was created. */
  original_user_id = new RoleId()
  role_name = ''
  level = 0
  avatar = 0
  vip = 0
  professional = 0
  title_type = 0
  title_id = 0
  /** The grade on the title's badge. */
  title_task_type = 0
  army_post = 0
  army_id = 0
  army_name = ''
  arena_score = 0
  helmet_avatar_id = 0
  armor_avatar_id = 0
  weapon_avatar_id = 0
  shield_avatar_id = 0
  hair_id = 0
  wing_id = 0
  mount_id = 0
  mount_level = 0
  mount_facade_id = 0
  pet_id = 0
  /** From 0, like the room's level; screens show one more. */
  pet_level = 0
  totems_id = -1
  totems_level = 0
  star_stone_map_id = 0
  hunting_room_level = 0
  attr_sec_base = new AttributeSecond()
  /** These three by position. */
  equip_list: MiniEquipInfo[] = []
  inject_soul_level: number[] = []
  inject_soul_end_time: number[] = []
  /** 0 for a card that only carries answers about features. */
  save_end_time = 0
  readonly function_info_map = new Map<RoleInfoFunctionType, StoredInfo>()

  ReadFromProtocal(protocal: Protocal): this {
    this.role_id.ReadFromProtocal(protocal)
    this.original_user_id.ReadFromProtocal(protocal)
    ;[this.role_name, this.level, this.avatar, this.vip, this.professional] = protocal.ReadFMT('s64iicc')
    ;[this.title_type, this.title_id, this.title_task_type] = protocal.ReadFMT('ccc')
    ;[this.army_post, this.army_id, this.army_name, this.arena_score] = protocal.ReadFMT('chs64i')
    ;[this.helmet_avatar_id, this.armor_avatar_id, this.weapon_avatar_id] = protocal.ReadFMT('hhh')
    ;[this.shield_avatar_id, this.hair_id, this.wing_id] = protocal.ReadFMT('hhhh')
    ;[this.mount_id, this.mount_level, this.mount_facade_id, this.pet_id, this.pet_level] = protocal.ReadFMT('hhhhh')
    ;[this.totems_id, this.totems_level, this.star_stone_map_id, this.hunting_room_level] = protocal.ReadFMT('cccc')
    this.attr_sec_base.ReadFromProtocal(protocal)
    this.equip_list = Array.from({ length: StructSize.MAX_EQUIP_POS }, () =>
      new MiniEquipInfo().ReadFromProtocal(protocal),
    )
    this.inject_soul_level = protocal.ReadFMT('H'.repeat(StructSize.MAX_EQUIP_POS))
    this.inject_soul_end_time = protocal.ReadFMT('I'.repeat(StructSize.MAX_EQUIP_POS))
    this.save_end_time = TimeUtil.ServerTime() + DATA_VALID_TIME
    return this
  }
}
