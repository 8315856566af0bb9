import { KaifuRankType } from '../../../declarations/features/rank_race'
import type { RewardStatus } from '../../../declarations/features/welfare'
import type { Protocal } from '../../../net/Protocal'
import { StructSize } from '../../../net/StructSize'

const SLOTS = StructSize.MAX_KAIFU_RANK_TASK_TYPE_NUM

export class KaifuRankInfo {
  open_type = KaifuRankType.KRT_INVALID
  /** The player's own ranked value. */
  target_data = 0
  target_status: RewardStatus[] = []

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.open_type, this.target_data] = protocal.ReadFMT('ii')
    this.target_status = protocal.ReadFMT('c'.repeat(StructSize.MAX_KAIFU_RANK_TARGET_NUM))
    return this
  }
}

/** By the slot: its progress, the level that it is at, and that level's status. */
export class SCKaifuRankTaskInfo {
  task_data: number[] = []
  task_level: number[] = []
  task_status: RewardStatus[] = []

  ReadFromProtocal(protocal: Protocal): this {
    this.task_data = protocal.ReadFMT('i'.repeat(SLOTS))
    this.task_level = protocal.ReadFMT('c'.repeat(SLOTS))
    this.task_status = protocal.ReadFMT('c'.repeat(SLOTS))
    return this
  }
}

export class KaifuRankDrawRecord {
  item_id = 0
  item_num = 0
  record_time = 0

  ReadFromProtocal(protocal: Protocal): this {
    ;[this.item_id, this.item_num, this.record_time] = protocal.ReadFMT('iiI')
    return this
  }
}
