/*
 * Shows the past draws as a list: the item as a reward cell, its name and the time of the draw. On
 * display the row renderer is set first, then UpdateView takes the records from the controller's
 * data, so the list has its renderer by the time it gets items. UpdateView reads the data anew on
 * every call and may be repeated when records change.
 */
import type {
  ActivityThemeDrawRecordViewListRecordCell,
  ActivityThemeDrawRecordViewScene,
} from '../../../generated/scenes'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { ConfigUIDepth } from '../../declarations/depths'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { FitHeight } from '../../ui/layout/FitHeight'
import { WriteWithin } from '../../ui/layout/FitText'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import type { ActivityThemeCtrl } from './ActivityThemeCtrl'
import type { DrawRecord } from './ActivityThemeData'

const TIME_FORMAT = 3

type RecordRow = ActivityThemeDrawRecordViewListRecordCell<DrawRecord>

export interface ActivityThemeDrawRecordView extends ActivityThemeDrawRecordViewScene {}

/** What the latest draws have brought. */
export class ActivityThemeDrawRecordView extends H5BaseView {
  constructor(private readonly ctrl: ActivityThemeCtrl) {
    super('ActivityThemeDrawRecordView')
    this.depth = ConfigUIDepth.UI_UP
  }

  override OnDisplay(): void {
    this.list_record.render = new Handler(this, this.UpdateRow)
    this.UpdateView()
  }

  UpdateView(): void {
    const records = this.ctrl.GetData().draw_record_list
    this.list_record.items = records
    this.box_empty.visible = records.length === 0
    // Must follow the change of items, since the height is fitted to the list's new length.
    FitHeight(this, this.list_record, this.list_record.length)
  }

  private UpdateRow({ item, box_item, lbl_name, lbl_time }: RecordRow): void {
    ShowRewards(this, box_item, [[item.item_id, item.item_num]])
    // An item without a name leaves the label empty.
    WriteWithin(lbl_name, PublicClass.BagCtrl.GetInstance().GetItemNameById(item.item_id) ?? '')
    SetLabelString(lbl_time, TimeUtil.GetTimeFormat(item.record_time, TimeUtil.GetTimeDefaultFormat(TIME_FORMAT)))
  }
}
