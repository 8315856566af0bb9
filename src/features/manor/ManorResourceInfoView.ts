/*
 * Lets the player pick how many workers pull one cart and shows the outlook for that choice.
 * SetSubData has to run before InitUI, which reads the info at once. The buttons change the
 * selection inside the shared ManorResourceInfo, and UpdateView then asks it for speed and end
 * time and redraws. Nothing goes to the server until the collect button hands the difference to
 * the controller.
 */
import type { ManorResourceInfoViewScene } from '../../../generated/scenes'
import { TimeStrType, TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { HIDDEN_RESOURCE, ManorWord } from '../../declarations/features/manor'
import { clock } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { GridTipObject } from '../../ui/GridTipObject'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { CommonInfoDialog } from '../../ui/widgets/items/CommonInfoDialog'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { IsBusy, type ManorResourceInfo } from './contest'
import type { ManorCtrl } from './ManorCtrl'
import { IsSelf } from './ManorData'
import { GetFormatWord } from './manor_table'
import { ShowResource, ShowSides } from './screen_parts'

const TICK = 250

export interface ManorResourceInfoView extends ManorResourceInfoViewScene {}
/** Sends workers to a cart or calls them back, and tells beforehand how long the cart will take. */
export class ManorResourceInfoView extends H5BaseView {
  private info!: ManorResourceInfo

  constructor(private readonly ctrl: ManorCtrl) {
    super('ManorResourceInfoView')
  }

  SetSubData(info: ManorResourceInfo): void {
    this.info = info
  }

  override InitUI(): void {
    const { slot, refusal, res_id, res_count, worker_max_count } = this.info
    ShowResource(this.box_resource, slot)
    this.btn_hidden.visible = slot.resource_id === HIDDEN_RESOURCE
    // A hidden resource gets a button with question marks in place of the reward tip, so its kind
    // and count stay untold.
    if (!this.btn_hidden.visible) new GridTipObject(this.box_item_reward, res_id, res_count, res_count)
    SetLabelString(this.lbl_item_worker_desc, GetFormatWord(ManorWord.WorkerLimit, worker_max_count))
    SetLabelString(this.lbl_cannot_collect_desc, refusal)
    // An empty refusal means that workers can be sent. Otherwise the reason stands there with a
    // confirm button that merely closes the view.
    this.box_worker_num_area.visible = this.btn_collect.visible = !refusal
    this.btn_confirm.visible = !!refusal
    SetButtonTextIcon(this.btn_confirm, Caption.Confirm)
    // Repeated because the time left runs down, and the contest may end, without a tap.
    clock.loop(TICK, this, this.UpdateView)
  }

  override InitEvent(): void {
    this.Tap(this.reduce_btn, () => this.Change(-1))
    this.Tap(this.add_btn, () => this.Change(1))
    this.Tap(this.btn_collect, this.ClickCollectBtn)
    this.Tap(this.btn_confirm, this.CloseView)
    this.Tap(this.btn_hidden, () =>
      UICreater.CreateLocalView(CommonInfoDialog, this.btn_hidden, '???', '???').OpenDialog(),
    )
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    const { slot, refusal, selected_count, sent_count, most } = this.info
    const { speed, end_time } = this.info.CalcCollectData()
    const left = end_time - TimeUtil.ServerTime()
    // An end of 0 means that nobody pulls. Without the first test, the time left would be far
    // below 0 and such a cart would close the view at once.
    if (end_time > 0 && left < 0) {
      this.CloseView()
      return
    }
    ShowSides(this.box_contest, [slot.own_info, slot.army_info], speed)
    SetLabelString(this.lbl_item_worker_count, GetFormatWord(ManorWord.Pair, selected_count, most))
    SetButtonTextIcon(this.btn_collect, selected_count < sent_count ? 'manor_recall' : Caption.Dispatch)
    // With 3 workers sent and 3 selected there is nothing to do; 2 selected makes it a recall, 4 a
    // dispatch.
    ShowReady(this.btn_collect, selected_count !== sent_count)
    const time = left > 0 ? TimeUtil.GetTimeStr(left, TimeStrType.TOTAL)!.time_str : ''
    SetLabelString(this.lbl_res_time, IsBusy(slot) ? time : '')
    SetLabelString(this.lbl_time, time)
    // A speed above 0 takes the cart towards the snatcher, below 0 towards the owner. A visitor
    // without selected workers isn't called losing.
    this.lbl_losing.visible = IsSelf(slot.own_info.user_id) ? speed > 0 : speed < 0 && selected_count > 0
    this.lbl_winning.visible = !this.lbl_losing.visible
    this.lbl_time.parent!.visible = !refusal && !!time
  }

  /**
   * Select keeps the number in range, so a tap beyond either end changes nothing.
   */
  private Change(by: number): void {
    this.info.Select(this.info.selected_count + by)
    this.UpdateView()
  }

  private ClickCollectBtn(): void {
    const { slot, selected_count, sent_count } = this.info
    // Sent as a change, not a total: 3 sent and 1 selected gives -2, which calls two back.
    this.ctrl.ClickCollect(slot.own_info.user_id, slot.resource_key, selected_count - sent_count)
    this.CloseView()
  }
}
