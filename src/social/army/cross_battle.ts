/*
 * Decodes the records of the battle between armies of different servers and holds them. Each
 * ReadFromProtocal takes its fields from the stream in the order they were sent, lets nested
 * records read their own part, and returns this so that calls can be chained. The reads share one
 * moving position: a field that is left out, added or swapped shifts or mixes up what follows.
 * CrossArmyBattle gathers the decoded records in one place.
 */
import type { Protocal } from '../../net/Protocal'
import { RoleId } from '../../net/RoleId'

/** Which server, across all platforms. */
export class PServerID {
  /**
   * Both ids are -1 until a read fills them.
   */
  platform_id = -1
  server_id = -1

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.platform_id, this.server_id] = protocal.ReadFMT('hh')
    return this
  }
}

/** Which army, across all servers. */
export class PServerArmyID {
  ps_id = new PServerID()
  army_id = -1

  ReadFromProtocal(protocal: Protocal): this {
    // The semicolon that opens the next line is needed: without it the bracket would be taken as
    // an index into the result of this call.
    this.ps_id.ReadFromProtocal(protocal)
    ;[this.army_id] = protocal.ReadFMT('i')
    return this
  }
}

export class CrossArmyBattleFortInfo {
  /**
   * Nested records are made anew for each instance and filled in place. Reading into the same
   * instance again therefore changes what everybody who holds it sees.
   */
  ps_army_id = new PServerArmyID()
  army_name = ''
  owner_ps_army_id = new PServerArmyID()
  owner_army_name = ''
  boss_id = 0
  only_one_army = 0
  boss_power_value = 0
  base_score = 0
  user_num = 0
  luck_buff_score_percent = 0
  luck_buff_end_time = 0

  /**
   * The fort's own army and its owner are two separate pairs of id and name, read one after the
   * other. Most of the rest are plain numbers, so the compiler would not notice two of them being
   * swapped.
   */
  ReadFromProtocal(protocal: Protocal): this {
    this.ps_army_id.ReadFromProtocal(protocal)
    ;[this.army_name] = protocal.ReadFMT('s64')
    this.owner_ps_army_id.ReadFromProtocal(protocal)
    ;[this.owner_army_name, this.boss_id, this.only_one_army, this.boss_power_value] = protocal.ReadFMT('s64ihh')
    ;[this.base_score, this.user_num, this.luck_buff_score_percent, this.luck_buff_end_time] = protocal.ReadFMT('hhiI')
    return this
  }
}

export class CrossArmyBattleFortUserInfo {
  user_id = new RoleId()
  user_name = ''
  professional = 0
  avatar = 0
  level = 0
  power_value = 0
  ps_army_id = new PServerArmyID()
  army_name = ''

  ReadFromProtocal(protocal: Protocal): this {
    this.user_id.ReadFromProtocal(protocal)
    ;[this.user_name, this.professional, this.avatar, this.level, this.power_value] = protocal.ReadFMT('s64hhhh')
    this.ps_army_id.ReadFromProtocal(protocal)
    ;[this.army_name] = protocal.ReadFMT('s64')
    return this
  }
}

export class CrossArmyBattleArmyInfo {
  ps_army_id = new PServerArmyID()
  army_name = ''
  dan_score = 0
  score = 0

  ReadFromProtocal(protocal: Protocal): this {
    this.ps_army_id.ReadFromProtocal(protocal)
    ;[this.army_name, this.dan_score, this.score] = protocal.ReadFMT('s64ii')
    return this
  }
}

export class CrossArmyBattleUserInfo {
  score = 0
  camp_fort_index = 0
  fort_index = 0
  power_value = 0
  buy_power_count = 0
  left_sweep_count = 0
  power_recover_time = 0
  move_cd_time = 0

  /**
   * Two calls read one run of values; the second goes on where the first stopped. Keep names and
   * format characters in step when changing either.
   */
  ReadFromProtocal(protocal: Protocal): this {
    ;[this.score, this.camp_fort_index, this.fort_index, this.power_value] = protocal.ReadFMT('ihhh')
    ;[this.buy_power_count, this.left_sweep_count, this.power_recover_time, this.move_cd_time] =
      protocal.ReadFMT('CcII')
    return this
  }
}

/** What servers tell of the armies' battle across servers. It is kept as it comes; no screen shows it. */
export class CrossArmyBattle {
  army_open = 0
  next_fort_get_score_time = 0
  next_fort_refresh_buff_time = 0
  /**
   * The two lists can be replaced as a whole. The map below is readonly, so its entries have to be
   * changed in place.
   */
  battle_fort_list: CrossArmyBattleFortInfo[] = []
  battle_army_list: CrossArmyBattleArmyInfo[] = []
  battle_user_info = new CrossArmyBattleUserInfo()
  /** By the fort's index. */
  readonly fort_user_list = new Map<number, CrossArmyBattleFortUserInfo[]>()
}
