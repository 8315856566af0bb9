import { GetDefaultName } from '../../core/text/TextMarkup'
import type { Protocal } from '../../net/Protocal'
import { RoleId } from '../../net/RoleId'

/** What a place shows in the ranks of one server and in those of several. */
export class RankRow {
  readonly role_id = new RoleId()
  rank_name = ''
  rank_value = 0
  professional = 0
  avatar = 0
  level = 0
  /** Below 0: none. */
  title_id = -1
  /** The title's grade. */
  title_task = 0
  army_id = 0
  army_name = ''
  extra_value = 0
  /** In the arena, above 0: the row is a robot with the name of this index. */
  extra_value2 = 0

  protected ReadRole(protocal: Protocal): void {
    this.role_id.ReadFromProtocal(protocal)
    this.rank_name = protocal.ReadFMT('s64')[0] || GetDefaultName()
  }

  protected ReadLooks(protocal: Protocal): void {
    ;[this.professional, this.avatar, this.level, this.title_id, this.title_task] = protocal.ReadFMT('cchcch')
  }
}

export class RankInfo extends RankRow {
  /** Decides between equal values. */
  rank_key_second = 0

  ReadFromProtocal(protocal: Protocal): this {
    this.ReadRole(protocal)
    ;[this.rank_value, this.rank_key_second] = protocal.ReadFMT('ii')
    this.ReadLooks(protocal)
    ;[this.army_id, this.army_name, this.extra_value, this.extra_value2] = protocal.ReadFMT('is64ii')
    return this
  }
}

export class CrossRankInfo extends RankRow {
  ReadFromProtocal(protocal: Protocal): this {
    this.ReadRole(protocal)
    ;[this.army_name, this.army_id] = protocal.ReadFMT('s64i')
    this.ReadLooks(protocal)
    ;[this.rank_value, this.extra_value, this.extra_value2] = protocal.ReadFMT('iii')
    return this
  }
}
