/*
 * Shows which mounts are out gathering food, how fast the store fills, and the mounts that can be
 * sent. UpdateView redraws from MountData, and the two lists draw their cells through render
 * handlers. Tapping a stall sends its mount to the first free slot, and tapping a filled slot
 * calls the mount back. Both use the same request, with NONE in place of a mount to empty a slot.
 * The view does not change the data itself.
 */
import type {
  MountExploreViewExploreListCell,
  MountExploreViewMountListCell,
  MountExploreViewScene,
} from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { type MountInfo, MountReqType, MountWord, NONE } from '../../declarations/features/mounts'
import { Handler } from '../../engine'
import { StructSize } from '../../net/StructSize'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { OneRequest } from '../../ui/OneRequest'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { ShowReady } from '../../ui/widgets/ShowReady'
import type { MountCtrl } from './MountCtrl'
import type { MountData } from './MountData'
import { MountModel, OfferSlot, Say, ShowPortrait, ShowStall } from './screen_parts'

const DOT = [112, 6] as const
const GRAZING = 'stat2'

export interface MountExploreView extends MountExploreViewScene {}
/** The pasture: mounts that are sent out gather food until the store is full. */
export class MountExploreView extends H5BaseView {
  /**
   * A server index, so the mark stays on the same mount when its place in the list shifts.
   */
  private chosen_index = NONE
  private readonly sending = new OneRequest()
  private explorers: MountModel[] = []

  constructor(
    private readonly ctrl: MountCtrl,
    private readonly data: MountData,
  ) {
    super('MountExploreView')
  }

  override InitUI(): void {
    const { data } = this
    SetLabelString(this.lb_explore_reward_title, data.GetWords('lb_explore_reward_title'))
    SetLabelString(this.lb_progress_title, data.GetWords('lb_progress_title'))
    SetLabelString(this.lb_mount_list, data.GetWords('lb_mount_list_title'))
    SetLabelString(this.lb_tips, data.GetWords('lb_tips'))
    SetButtonTextIcon(this.btn_get, Caption.ClaimSmall)
    this.explorers = this.pasture.children.map(place => new MountModel(place, 0.4))
    // The handlers are set before the lists get their items, so that cells have something to draw
    // them.
    this.explore_list.render = new Handler(this, this.UpdateExploreCell)
    this.mount_list.render = new Handler(this, this.UpdateMountCell)
    // The items are just place numbers up to the maximum, so empty and locked stalls get a cell
    // too.
    this.mount_list.items = Array.from({ length: StructSize.MAX_MOUNT_NUM }, (_, i) => i)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_get, this.OnCollect)
  }

  UpdateView(): void {
    const { data } = this
    SetLabelString(this.lb_explore_reward, data.GetWords('food/time', data.GetSumExploreReward()))
    // A copy, so the list widget does not hold the stored array.
    this.explore_list.items = [...data.GetExploreList()]
    for (const [slot, model] of this.explorers.entries()) {
      model.Show(data.GetMountInfoConfig(this.GetExplorer(slot)?.mount_id ?? 0), GRAZING)
    }
    // The items are fixed place numbers, so a redraw is enough; each cell looks its mount up
    // again.
    this.mount_list.refresh()
    this.UpdateExploreProgress()
  }

  UpdateExploreProgress(): void {
    const [food, most] = [this.data.GetExploreFood(), this.data.GetMaxExploreFood()]
    SetLabelString(this.lb_progress_value, `${food}/${most}`)
    // Food of 30 in a store of 120 gives 0.25. At or above the maximum the bar is full, which also
    // avoids dividing by zero when the maximum is 0.
    this.progress.value = food < most ? food / most : 1
    ShowReady(this.btn_get, food > 0)
    ShowDot(this.btn_get, this.data.IsExploreFoodFull(), DOT)
  }

  /**
   * Null both for a slot past the end of the list and for one that holds NONE.
   */
  private GetExplorer(slot: number): MountInfo | null {
    return this.data.GetMountInfoByMountIndex(this.data.GetExploreList()[slot] ?? NONE)
  }

  private GetSpeedText(mount: MountInfo | null): string {
    return mount ? this.data.GetWords('food/time', this.data.GetSpeedOf(mount)) : ''
  }

  private UpdateExploreCell(cell: MountExploreViewExploreListCell, slot: number): void {
    const { data } = this
    const mount = this.GetExplorer(slot)
    const is_locked = slot >= data.GetExploreSlotNum()
    // False for an open slot, so the tap below has no level to announce.
    const opens_at = is_locked && data.GetExploreOpenLevel(slot)
    ShowPortrait(cell.child('portrait'), mount)
    cell.child('img_lock').visible = is_locked
    cell.child('sp_food').visible = !!mount
    cell.child('bg').alpha = mount ? 1 : 0.8
    WriteInRow(cell, 'lb_null', mount ? '' : data.GetWords('lb_null'))
    WriteInRow(cell, 'lb_explore_speed', this.GetSpeedText(mount))
    // A filled slot is emptied by sending NONE for it. A locked one names the level that opens it,
    // and an open, empty one does nothing, since mounts are sent from the stalls.
    this.Tap(cell, () => {
      if (mount) this.ctrl.CSMountReq(MountReqType.MRT_EXPLORE, slot, NONE)
      else if (opens_at) Say(MountWord.PlaceLocked, opens_at)
    })
  }

  private UpdateMountCell(cell: MountExploreViewMountListCell, index: number): void {
    const mount = this.data.GetMountInfoByIndex(index)
    // Places count from 0: with 4 places bought, 0 to 3 are open and 4 is the first locked one.
    const sp_lock = index >= this.data.GetMountListPostNum()
    ShowStall(cell, mount, {
      sp_lock,
      sp_explore: !!mount && this.data.IsExploring(mount.index),
      sp_select: mount?.index === this.chosen_index,
    })
    WriteInRow(cell, 'lb_speed', this.GetSpeedText(mount))
    // A locked stall offers to buy a place, and an empty one ignores the tap.
    this.Tap(cell, () => (sp_lock ? OfferSlot() : mount && this.SendExploring(mount)))
  }

  /**
   * The mount is marked first, so the tap shows even if it is already out or no slot is free.
   */
  private SendExploring(mount: MountInfo): void {
    const { data } = this
    this.chosen_index = mount.index
    this.mount_list.refresh()
    if (data.IsExploring(mount.index)) return
    // Cut to the open slots before searching, because locked ones can hold NONE as well. With
    // mount 7 in the first place and NONE after it, 1 open slot gives -1 and the notice, while 2
    // open slots give slot 1.
    const slot = data.GetExploreList().slice(0, data.GetExploreSlotNum()).indexOf(NONE)
    if (slot < 0) Say('explore_slot_full')
    else this.sending.Send(() => this.ctrl.CSMountReq(MountReqType.MRT_EXPLORE, slot, mount.index))
  }

  /**
   * An empty store only brings a notice, with no request sent.
   */
  private OnCollect(): void {
    if (this.data.GetExploreFood() > 0) this.SendOnce(() => this.ctrl.CSMountReq(MountReqType.MRT_EXPLORE_GET))
    else Say(MountWord.NothingFound)
  }
}
