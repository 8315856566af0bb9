/*
 * Records of the army's messages, mostly classes that fill themselves from a Protocal. Their
 * ReadFromProtocal methods take the fields in the order of the message, so formats, assignments
 * and calls may not be reordered on their own. They return the record itself, so that creating and
 * reading fit in one expression. Names of roles pass through ReadRoleName, and a few fields are
 * derived after reading.
 */
import { GetDefaultName } from '../../core/text/TextMarkup'
import { ApplySetType, ArmyPost, ArmyTaskState, NO_ARMY_TASK } from '../../declarations/features/army'
import type { Protocal } from '../../net/Protocal'
import { RoleId } from '../../net/RoleId'

/**
 * An empty name counts as missing too, hence || and not ??.
 */
export const ReadRoleName = (protocal: Protocal): string => protocal.ReadFMT('s64')[0] || GetDefaultName()

/** An army as those see it who look for one. */
export class ArmyInfo {
  army_id = 0
  army_name = ''
  apply_level = 0
  apply_type = ApplySetType.AST_ARMY_AUTHORIZE
  has_apply = false
  cur_member_num = 0
  max_member_num = 0
  leader_name = ''

  /**
   * A format yields one value for each of its parts, with s64 as a single part: is64hc fills the
   * number, the name, the level and the type. A changed format needs the same change in the list
   * of fields.
   */
  ReadFromProtocal(protocal: Protocal): this {
    ;[this.army_id, this.army_name, this.apply_level, this.apply_type] = protocal.ReadFMT('is64hc')
    this.has_apply = protocal.ReadFMT('c')[0] !== 0
    ;[this.cur_member_num, this.max_member_num] = protocal.ReadFMT('hh')
    this.leader_name = ReadRoleName(protocal)
    return this
  }

  IsFull(): boolean {
    // A record that has not been read yet counts as full, since 0 >= 0.
    return this.cur_member_num >= this.max_member_num
  }
}

/** The role's own army. The role's post comes in another message. */
export class ArmyVO {
  army_id = 0
  army_name = ''
  level = 0
  badge_type = 0
  cur_member_num = 0
  max_member_num = 0
  leader_id = new RoleId()
  leader_name = ''
  cur_apply_num = 0
  notice_type = 0
  has_push_count = 0
  cross_army_battle_dan_score = 0
  cross_army_battle_dan_score_change = 0
  cross_army_battle_rank_index = 0
  flag_level = 0
  flag_exp = 0
  notice = ''

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.army_id, this.army_name, this.level, this.badge_type] = protocal.ReadFMT('is64hh')
    ;[this.cur_member_num, this.max_member_num] = protocal.ReadFMT('hh')
    // Fills the RoleId already there instead of making a new one, so whoever holds on to leader_id
    // sees the change when the record is read again. It stands between the counts and the name
    // because the message does.
    this.leader_id.ReadFromProtocal(protocal)
    this.leader_name = ReadRoleName(protocal)
    ;[this.cur_apply_num, this.notice_type, this.has_push_count] = protocal.ReadFMT('hhi')
    ;[this.cross_army_battle_dan_score, this.cross_army_battle_dan_score_change] = protocal.ReadFMT('ih')
    ;[this.cross_army_battle_rank_index, this.flag_level, this.flag_exp, this.notice] = protocal.ReadFMT('ccls512')
    return this
  }
}

export interface ArmySettingInfo {
  type: ApplySetType
  apply_level: number
  can_search: boolean
}

export class ArmyMemberApplyInfo {
  professional = 0
  avatar = 0
  vip_type = 0
  level = 0
  apply_time = 0
  last_login_time = 0
  user_id = new RoleId()
  role_name = ''
  online = false

  /**
   * The first format takes four values and three are kept. The fourth still has to be read, or the
   * level would start at the wrong place and everything after it would be off.
   */
  ReadFromProtocal(protocal: Protocal): this {
    ;[this.professional, this.avatar, this.vip_type] = protocal.ReadFMT('cccc')
    ;[this.level, this.apply_time, this.last_login_time] = protocal.ReadFMT('iII')
    this.user_id.ReadFromProtocal(protocal)
    this.role_name = ReadRoleName(protocal)
    // Not part of the message: a last login time of 0 stands for a role that is online now.
    this.online = this.last_login_time === 0
    return this
  }
}

export class ArmyMemberInfo {
  role_id = new RoleId()
  role_name = ''
  level = 0
  avatar = 0
  professional = 0
  /**
   * Stays AP_INVALID until a message has been read.
   */
  position = ArmyPost.AP_INVALID
  vip_type = 0
  joinTime = 0
  /** When the member went offline. */
  lastTime = 0
  task_star = 0
  online = false

  /**
   * The gap after level skips the second value of the message. Without it that value would land in
   * avatar and the fields behind it would each get their neighbour's.
   */
  ReadFromProtocal(protocal: Protocal): this {
    this.role_id.ReadFromProtocal(protocal)
    this.role_name = ReadRoleName(protocal)
    ;[this.level, , this.avatar, this.professional, this.position, this.vip_type] = protocal.ReadFMT('hhcccc')
    ;[this.joinTime, this.lastTime, this.task_star] = protocal.ReadFMT('IIi')
    // Derived as for applicants: there is no time of leaving while the member is here. Code that
    // sets lastTime later has to keep online in step.
    this.online = this.lastTime === 0
    return this
  }
}

export interface ArmyMemberChange {
  user_id: RoleId
  role_name: string
  position: ArmyPost
  level: number
  professional: number
}

/** A member who has helped another. */
export class ArmyAssistInfo {
  user_id = new RoleId()
  user_name = ''
  level = 0
  professional = 0
  avatar = 0

  /**
   * Level comes before professional and avatar here, unlike in ArmyMemberApplyInfo, so the two
   * formats cannot be exchanged.
   */
  ReadFromProtocal(protocal: Protocal): this {
    this.user_id.ReadFromProtocal(protocal)
    this.user_name = ReadRoleName(protocal)
    ;[this.level, this.professional, this.avatar] = protocal.ReadFMT('hcc')
    return this
  }
}

/** A member's request for help with the box's upgrade. */
export class ArmyAssistUserInfo {
  assist_user_id = new RoleId()
  user_name = ''
  level = 0
  professional = 0
  avatar = 0
  assist_time = 0
  /** Helpers so far. */
  data_count = 0
  /** They follow later in the message. */
  assist_me_list: ArmyAssistInfo[] = []

  /**
   * Reads the request alone and leaves assist_me_list empty. The caller has to fill that list from
   * the later part of the message.
   */
  ReadFromProtocal(protocal: Protocal): this {
    this.assist_user_id.ReadFromProtocal(protocal)
    this.user_name = ReadRoleName(protocal)
    ;[this.level, this.professional, this.avatar, this.assist_time, this.data_count] = protocal.ReadFMT('hccIi')
    return this
  }
}

export class ArmySkillData {
  skill_level = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.skill_level] = protocal.ReadFMT('i')
    return this
  }
}

export interface ArmySkillInfo {
  skill_info_list: ArmySkillData[]
}

/** A star task, offered or accepted. */
export class ArmyTaskInfo {
  task_star = 0
  /**
   * NO_ARMY_TASK marks an empty slot, and GetAcceptCount relies on it.
   */
  task_type_index = NO_ARMY_TASK
  /** The progress. */
  task_param = 0
  task_state = ArmyTaskState.ATS_NOT_FINISH

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.task_star, this.task_type_index, this.task_param, this.task_state] = protocal.ReadFMT('hhhh')
    return this
  }
}

export class AcceptArmyTaskInfo {
  /** By slot, the empty ones too. */
  constructor(readonly task_list: ArmyTaskInfo[]) {}

  /**
   * Counts the taken slots, not the length of the list: three slots of which one holds
   * NO_ARMY_TASK give 2.
   */
  GetAcceptCount(): number {
    return this.task_list.filter(task => task.task_type_index !== NO_ARMY_TASK).length
  }
}

/** An army in the ranking of stars across servers. */
export class CrossArmyTaskRankItem {
  /**
   * With -1 here and in server_id, a record counts as an AI army until a message has filled it.
   */
  platform_id = -1
  server_id = -1
  army_id = 0
  army_name = ''
  task_star = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.platform_id, this.server_id, this.army_id, this.army_name, this.task_star] = protocal.ReadFMT('hhis64i')
    return this
  }

  /** It only fills the ranking, and has its name from the table. */
  IsAIArmy(): boolean {
    // One of the two being -1 is enough.
    return this.platform_id === -1 || this.server_id === -1
  }

  /**
   * Compares the identity only. The same army with another name or number of stars is still equal,
   * while the same army_id on another server is not.
   */
  Equal(other: CrossArmyTaskRankItem): boolean {
    return (
      this.platform_id === other.platform_id && this.server_id === other.server_id && this.army_id === other.army_id
    )
  }
}

export class ArmyBossDamageInfo {
  user_id = new RoleId()
  user_name = ''
  level = 0
  professional = 0
  boss_damange = 0

  /**
   * The professional value is read as h here, where the other records read it as c.
   */
  ReadFromProtocal(protocal: Protocal): this {
    this.user_id.ReadFromProtocal(protocal)
    this.user_name = ReadRoleName(protocal)
    ;[this.level, this.professional, this.boss_damange] = protocal.ReadFMT('hhi')
    return this
  }
}
