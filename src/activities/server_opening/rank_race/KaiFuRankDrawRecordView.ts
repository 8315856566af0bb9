import type {
  KaiFuRankDrawRecordViewScene,
  KaiFuRankDrawRecordViewRecordListCell as Row,
} from '../../../../generated/scenes'
import { TimeUtil } from '../../../core/TimeUtil'
import { Handler } from '../../../engine'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { FitHeight } from '../../../ui/layout/FitHeight'
import { WriteWithin } from '../../../ui/layout/FitText'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import type { KaifuRankDrawRecord } from './records'

const DATE_AND_TIME = 3
const CELL_SCALE = 0.9

export interface KaiFuRankDrawRecordView extends KaiFuRankDrawRecordViewScene {}
/** The player's latest prizes. */
export class KaiFuRankDrawRecordView extends H5BaseView {
  private records: KaifuRankDrawRecord[] = []

  constructor() {
    super('KaiFuRankDrawRecordView')
  }

  SetSubData(records: KaifuRankDrawRecord[] = []): void {
    this.records = records
  }

  override OnDisplay(): void {
    this.record_list.render = new Handler(this, this.UpdateCell)
    this.record_list.items = this.records
    this.box_empty.visible = this.records.length === 0
    FitHeight(this, this.record_list, this.record_list.length)
  }

  private UpdateCell({ item, item_wid, lab_name, lab_time }: Row<KaifuRankDrawRecord>): void {
    ShowRewards(this, item_wid, [[item.item_id, item.item_num]], { scale: CELL_SCALE })
    WriteWithin(lab_name, ItemCommonInfo.GetItemNameById(item.item_id) ?? '')
    WriteWithin(lab_time, TimeUtil.GetTimeFormat(item.record_time, TimeUtil.GetTimeDefaultFormat(DATE_AND_TIME)))
  }
}
