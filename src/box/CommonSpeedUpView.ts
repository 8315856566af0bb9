import type { CommonSpeedUpViewScene } from '../../generated/scenes'
import { SoundManager } from '../core/SoundManager'
import { TimeStrType, TimeUtil } from '../core/TimeUtil'
import { SetLabelString } from '../core/text/LabelStyle'
import { Caption } from '../declarations/captions'
import { BagEventName } from '../declarations/events'
import { PublicClass } from '../declarations/PublicClass'
import { CommonAttrUtil } from '../role/CommonAttrUtil'
import { ItemCommonInfo } from '../role/ItemCommonInfo'
import { H5BaseView } from '../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../ui/resources/Icon'

export interface ItemSpeedUpData {
  /** With the number that the player owns. */
  speed_up_item: ItemCommonInfo
  /** Server seconds. */
  end_time: number
  /** Seconds. */
  single_reduce_time: number
  desc_1: string
  /** {0}: the chosen number, {1}: the largest. */
  desc_2: string
  confirm_func(count: number): void
}

export interface CommonSpeedUpView extends CommonSpeedUpViewScene {}

/** How many items to spend on a shorter wait; starts with as many as make sense. */
export class CommonSpeedUpView extends H5BaseView {
  private max_num = 0
  private select_num = 0
  declare private data: ItemSpeedUpData

  constructor() {
    super('CommonSpeedUpView')
  }

  SetSubData(data: ItemSpeedUpData): void {
    this.data = data
  }

  override AfterLoad(): void {
    if (!this.data) this.CloseView()
  }

  override InitEvent(): void {
    this.reduce_btn.on('tap', this, this.ClickReduceBtn)
    this.add_btn.on('tap', this, this.ClickAddBtn)
    this.confirm_btn.on('tap', this, this.ClickConfirmBtn)
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, this.Recount)
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(chosen = Number.POSITIVE_INFINITY): void {
    const { speed_up_item, end_time, single_reduce_time, desc_1 } = this.data
    SetButtonTextIcon(this.confirm_btn, Caption.Confirm)
    PublicClass.GridPoolManager.GetInstance().ShowItem(this, this.box_item, speed_up_item)?.SetDefaultClickEvent()
    const needed = Math.ceil((end_time - TimeUtil.ServerTime()) / single_reduce_time)
    this.max_num = Math.max(0, Math.min(speed_up_item.num, needed))
    this.select_num = Math.min(chosen, this.max_num)
    SetLabelString(this.lbl_time_static_desc, desc_1)
    this.UpdateSpeedTime()
  }

  UpdateSpeedTime(): void {
    const { desc_2, single_reduce_time } = this.data
    const count = CommonAttrUtil.GetInstance().FormatStringDesc(desc_2, [this.select_num, this.max_num])
    SetLabelString(this.number_label, count)
    const saved = TimeUtil.GetTimeStr(single_reduce_time * this.select_num, TimeStrType.TOTAL)
    SetLabelString(this.lbl_time_desc, saved?.time_str)
  }

  ClickReduceBtn(): void {
    this.Select(this.select_num - 1)
  }

  ClickAddBtn(): void {
    this.Select(this.select_num + 1)
  }

  ClickConfirmBtn(): void {
    SoundManager.GetInstance().PlayUISound()
    this.data.confirm_func(this.select_num)
    this.CloseView()
  }

  private Recount(): void {
    const { item_id, num } = this.data.speed_up_item
    this.data.speed_up_item = ItemCommonInfo.TryGetItemInfo(item_id, true)
    if (this.data.speed_up_item.num !== num)
      this.UpdateView(this.select_num < this.max_num ? this.select_num : undefined)
  }

  private Select(num: number): void {
    SoundManager.GetInstance().PlayUISound()
    if (num < 0 || num > this.max_num) return
    this.select_num = num
    this.UpdateSpeedTime()
  }
}
