/*
 * Compares a mount with its next form and sends the request to advance it. SetSubData must give
 * the mount's server index before InitUI runs, which fills both sides, the growth rows and the
 * price, or closes the view when there is no next step. Once the advance has come through,
 * UpdateView locks the button and shows the price of the step after it, while the comparison stays
 * as it was drawn.
 */
import type { MountAdvanceViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { TipNumShowType } from '../../declarations/dialogs'
import { BaseEventType } from '../../declarations/events'
import { MountReqType, MountTab, MountWord, NONE } from '../../declarations/features/mounts'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowCost } from '../../ui/widgets/CostLine'
import { Glow } from '../../ui/widgets/Glow'
import { type Growth, ShowGrowths } from '../../ui/widgets/GrowthRows'
import type { MountCtrl } from './MountCtrl'
import type { MountData } from './MountData'
import { AdvancedLines } from './mount_attrs'
import { AddStock, AttrName, CanPay, Percent, Plinth, Say } from './screen_parts'

export interface MountAdvanceView extends MountAdvanceViewScene {}
/** A mount beside the one that it can become. One opening takes one step. */
export class MountAdvanceView extends H5BaseView {
  private mount_index = NONE
  private readonly glow = new Glow()

  constructor(
    private readonly ctrl: MountCtrl,
    private readonly data: MountData,
  ) {
    super('MountAdvanceView')
  }

  SetSubData(mount_index: number): void {
    this.mount_index = mount_index
  }

  override InitUI(): void {
    const { data } = this
    const mount = data.GetMountInfoByMountIndex(this.mount_index)
    // The config holds the next form's id second and the price third, as arguments ready to be
    // spread. A missing mount is looked up as id 0, and the check below then closes the view.
    const [, next_id = 0, price] = data.GetMountAdvanceConfig(mount?.mount_id ?? 0)
    const next = data.GetMountInfoConfig(next_id)
    if (!mount || !next || !price) {
      this.CloseView()
      return
    }
    SetLabelString(this.lb_title1, data.GetWords(MountWord.Before))
    SetLabelString(this.lb_title2, data.GetWords(MountWord.After))
    SetLabelString(this.lb_title3, data.GetWords(MountWord.Changes))
    SetLabelString(this.lb_tips, data.GetWords(MountWord.AdvanceTip))
    SetButtonTextIcon(this.btn_advance, Caption.AdvanceMount)
    new Plinth(this.bg_old).Show(mount.mount_id)
    new Plinth(this.bg_new).Show(next_id)
    // In the order of the first lines of AdvancedLines, as they are matched by position.
    const before = [mount.hp, mount.attack, mount.defense]
    const growths = AdvancedLines(mount, next, data.GetMountLevel()).map((line, i): Growth => {
      const { attr_type, attr_value } = line
      const old_value = mount.rand_attr_list.includes(line) ? attr_value : (before[i] ?? 0)
      return [AttrName(attr_type), Percent(old_value), attr_value === old_value ? undefined : Percent(attr_value)]
    })
    ShowGrowths(this.attr_list, growths)
    this.ShowPrice()
    AddStock(this.stock_wid, data.GetMountDrawItemInfoConfig()[0], () => this.OnMore())
    this.Tap(this.btn_advance, () => {
      if (!CanPay(MountWord.AdvanceItemsShort, ...price)) return
      this.SendOnce(() => this.ctrl.CSMountReq(MountReqType.MRT_ADVANCE, mount.index))
    })
    // The answer may be lost with the line, and another tap would pay for the step after this one.
    const { mount_id } = mount
    this.Listen(BaseEventType.REFILLED, () => {
      // The id is compared with the one at opening, so an advance that was stored while the line
      // was down is noticed.
      const has_advanced = data.GetMountInfoByMountIndex(this.mount_index)?.mount_id !== mount_id
      if (has_advanced && !this.btn_advance.disabled) this.UpdateView()
    })
  }

  /** The mount has advanced; the step just taken stays on show. */
  UpdateView(): void {
    // The disabled button is also the mark that this step has been shown. The listener for
    // REFILLED looks at it and doesn't run this a second time.
    this.btn_advance.disabled = true
    this.ShowPrice()
    this.glow.OverAll(this.attr_list)
    Say(MountWord.Advanced)
  }

  /** Of the next step that the mount can take now; after the last one the old price stays. */
  private ShowPrice(): void {
    // Looked up afresh, because after an advance the mount has another id and with it another
    // entry in the config.
    const mount = this.data.GetMountInfoByMountIndex(this.mount_index)
    const [, , price] = this.data.GetMountAdvanceConfig(mount?.mount_id ?? 0)
    if (price) ShowCost(this.cost_wid, ...price, this.btn_advance, TipNumShowType.TNST_NEED)
  }

  private OnMore(): void {
    this.ctrl.SwitchTabView(MountTab.Draw)
    this.CloseView()
  }
}
