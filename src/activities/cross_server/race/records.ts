import type { Protocal } from '../../../net/Protocal'
import { RoleId } from '../../../net/RoleId'

/** One snail of a race. */
export class CrossRacersItem {
  /** Its slot, from 0; the reader of the message sets it. */
  racer_index = 0
  racer_id = 0
  proficiency = 0
  luck = 0
  /** Tickets paid for each that was placed on it. */
  price = 0
  /** 0: nothing befalls it now. */
  event_id = 0
  support_num = 0
  /** Units a second. */
  cur_speed = 0
  /** As measured at `start_time`. */
  cur_dis = 0
  start_time = 0
  finish_time = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.racer_id, this.proficiency, this.luck, this.price, this.event_id] = protocal.ReadFMT('hhCCh')
    ;[this.support_num, this.cur_speed, this.cur_dis, this.start_time, this.finish_time] = protocal.ReadFMT('iiiII')
    return this
  }
}

export class CrossRaceActivityRankItem {
  readonly user_id = new RoleId()
  user_name = 'default'
  professional = 0
  avatar = 0
  level = 0
  reward_ticket = 0

  ReadFromProtocal(protocal: Protocal): this {
    this.user_id.ReadFromProtocal(protocal)
    ;[this.user_name, this.professional, this.avatar, this.level, this.reward_ticket] = protocal.ReadFMT('s64HHii')
    return this
  }
}

/** The player's tickets on one racer. */
export class CrossSupportInfo {
  racer_index = -1
  support_num = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.racer_index, this.support_num] = protocal.ReadFMT('ii')
    return this
  }
}
