/*
 * Decodes opponents and fight records from arena messages into objects that share the fields of
 * Rival. Each ReadFromProtocal takes its fields in the order of the message and returns the object
 * itself, so creating and reading fit in one expression. Times of protection are turned into
 * server times on the way in.
 */
import { TimeUtil } from '../../core/TimeUtil'
import { GetDefaultName } from '../../core/text/TextMarkup'
import type { Protocal } from '../../net/Protocal'
import { RoleId } from '../../net/RoleId'

/** Protection comes as seconds left and is kept as the time of its end. */
export const ToProtectTime = (seconds: number, now = TimeUtil.ServerTime()): number =>
  seconds > 0 ? now + seconds : seconds

/** Another role, as opponents and records show it. */
export class Rival {
  user_id = new RoleId()
  level = 0
  avatar = 0
  professional = 0
  protect_time = 0
}

export class ChallengeRankItem extends Rival {
  /** What a challenge sends back. */
  index = 0
  name = ''
  arena_score = 0
  monster_id = 0
  robot_name_index = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.index] = protocal.ReadFMT('i')
    this.user_id.ReadFromProtocal(protocal)
    // An empty name is replaced by the default one, so views needn't check for it.
    this.name = protocal.ReadFMT('s64')[0] || GetDefaultName()
    ;[this.professional, this.avatar, this.level] = protocal.ReadFMT('cch')
    this.protect_time = ToProtectTime(protocal.ReadFMT('i')[0])
    ;[this.arena_score, this.monster_id, this.robot_name_index] = protocal.ReadFMT('iii')
    return this
  }
}

export class ArenaChallengeRecord extends Rival {
  user_name = ''
  score_change = 0
  challenge_time = 0
  is_win = 0
  is_revenge = 0

  ReadFromProtocal(protocal: Protocal): this {
    this.user_id.ReadFromProtocal(protocal)
    this.user_name = protocal.ReadFMT('s64')[0] || GetDefaultName()
    ;[this.level, this.score_change, this.challenge_time] = protocal.ReadFMT('hhI')
    ;[this.is_win, this.is_revenge, this.avatar, this.professional] = protocal.ReadFMT('hhhh')
    return this
  }

  /** Protection has messages of its own. */
  Copy(record: ArenaChallengeRecord): void {
    // The last object wins in assign, so this record keeps its own protect_time and gets a clone
    // of the id. Without the clone both records would share one RoleId.
    Object.assign(this, record, { user_id: record.user_id.Clone(), protect_time: this.protect_time })
  }
}
