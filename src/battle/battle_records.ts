import { FBType, ObjectType } from '../declarations/battle'
import { PublicClass } from '../declarations/PublicClass'
import type { Protocal } from '../net/Protocal'
import { ReadList } from '../net/ReadList'
import { StructSize } from '../net/StructSize'
import { ObjInfo } from '../ui/widgets/models/ObjInfo'
import { BeastInfo } from './battle_contents'

export class HPInfo {
  cur_hp = 0
  max_hp = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.cur_hp, this.max_hp] = protocal.ReadFMT('ii')
    return this
  }
}

/** A monster or a pet. */
export class OtherObjInfo {
  monster_pet_id = 0
  obj_id = 0
  obj_type = ObjectType.Invalid
  professional = 0
  readonly hp_info = new HPInfo()

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.monster_pet_id, this.obj_id, this.obj_type] = protocal.ReadFMT('Hcc')
    ;[this.professional] = protocal.ReadFMT('cch')
    this.hp_info.ReadFromProtocal(protocal)
    return this
  }
}

/** Who fights. */
export class BattleStartInfo {
  fb_type = FBType.None
  my_obj_id = 0
  enemy_obj_id = 0
  readonly my_hp_info = new HPInfo()
  readonly enemy_hp_info = new HPInfo()
  /** How the enemy player looks. */
  readonly obj_info = new ObjInfo()
  readonly enemy_rare_beast_list: BeastInfo[] = []
  other_obj_list: OtherObjInfo[] = []

  ReadFromProtocal(protocal: Protocal): this {
    const [fb_type, my_obj_id, count] = protocal.ReadFMT('ccH')
    this.fb_type = fb_type
    this.my_obj_id = my_obj_id
    for (let hole = 0; hole < StructSize.MAX_HUNTING_RARE_BEAST_FIGHT_HOLE_NUM; hole++) {
      this.enemy_rare_beast_list.push(new BeastInfo(...protocal.ReadFMT('Hh')))
    }
    this.my_hp_info.ReadFromProtocal(protocal)
    this.enemy_hp_info.ReadFromProtocal(protocal)
    this.ReadLooks(protocal)
    this.other_obj_list = ReadList(protocal, count, OtherObjInfo)
    return this
  }

  private ReadLooks(protocal: Protocal): void {
    const info = this.obj_info
    const [helmet, armor, weapon, shield] = protocal.ReadFMT('hhhh')
    const [mount_id, facade_id, wing] = protocal.ReadFMT('hhhh')
    const [hair, professional, totem_id, enemy_obj_id] = protocal.ReadFMT('cccc')
    info.helmet_avatar_id = Math.max(helmet, 0)
    info.armor_avatar_id = Math.max(armor, 0)
    info.weapon_avatar_id = Math.max(weapon, 0)
    info.shield_avatar_id = Math.max(shield, 0)
    const mounts = PublicClass.MountCtrl.GetInstance()
    info.mount_res_id = mounts.GetMountResID(mount_id, facade_id) || info.mount_res_id
    info.mount_avatar_id = mounts.GetMountAvatar(mount_id, facade_id)
    info.wing_avatar_id = wing + 1
    info.hair_avatar_id = hair
    info.professional = professional
    info.totem_id = totem_id
    this.enemy_obj_id = enemy_obj_id
  }
}

/** How many entries of the report belong to a round. */
export class RoundBriefInfo {
  /** Before the fighters' turns, in them, and after them. */
  begin_info_count = 0
  info_count = 0
  end_info_count = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.begin_info_count, this.end_info_count, this.info_count] = protocal.ReadFMT('cch')
    return this
  }
}

export class BattleRoundBriefInfo {
  /** The first round comes first. */
  round_content_ist: RoundBriefInfo[] = []

  ReadFromProtocal(protocal: Protocal): this {
    this.round_content_ist = ReadList(protocal, protocal.ReadFMT('i')[0], RoundBriefInfo)
    return this
  }
}

/** One entry of the report. */
export class AttackInfo {
  obj_id = 0
  target_obj_id = 0
  /** 0 is the plain attack. */
  skill_id = 0
  /** Number of the strike in a series; 0 a counter-attack, -1 belongs to the strike before it, -2 a pursuit. */
  attack_count = 0
  /** Whose rare beast it is, or -1. */
  beast_hole_index = -1
  target_buff = 0
  target_buff_value = 0
  /** Part of the damage that the attacker gains. */
  vampire_factor = 0
  attack_info_count = 0
  /** 1 a critical hit, -1 no strike at all. */
  attack_res_type = 0
  injure = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.obj_id, this.target_obj_id, this.skill_id] = protocal.ReadFMT('cch')
    ;[this.attack_count, this.beast_hole_index, this.target_buff, this.target_buff_value] = protocal.ReadFMT('cccc')
    const [vampire_factor, attack_info_count, attack_res_type, injure] = protocal.ReadFMT('hcci')
    this.vampire_factor = vampire_factor / 10000
    this.attack_info_count = attack_info_count
    this.attack_res_type = attack_res_type
    this.injure = injure
    return this
  }
}

/** What happens: the entries of all rounds, one after another. */
export class BattleRoundInfo {
  round_count = 0
  is_win = 0
  attack_info_list: AttackInfo[] = []

  ReadFromProtocal(protocal: Protocal): this {
    const [round_count, is_win, data_count] = protocal.ReadFMT('cch')
    this.round_count = round_count
    this.is_win = is_win
    this.attack_info_list = ReadList(protocal, data_count, AttackInfo)
    return this
  }
}
