/*
 * Shows the skins, lets the player try them on the model and sends the request to wear one. A tap
 * on a cell sets `chosen_index` and runs UpdateView, which redraws the model, name, attributes and
 * list from it. What is worn is read from the data, so after OnWear the tick moves once the
 * server's answer is stored and MountCtrl redraws this view.
 */
import type { MountAvatarViewAvatarListCell as AvatarCell, MountAvatarViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { MountReqType, MountWord, NONE } from '../../declarations/features/mounts'
import { Handler } from '../../engine'
import { GetItemConfig } from '../../role/ItemConfig'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { ShowQualityName } from '../../ui/QualityName'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { ShowAttrRows } from '../../ui/widgets/AttrRows'
import { ShowReady } from '../../ui/widgets/ShowReady'
import type { MountCtrl } from './MountCtrl'
import type { MountData } from './MountData'
import { MountModel, Say, ShowMountName } from './screen_parts'

const NAME_SIZE = 26
const CELL_NAME_SIZE = 18

export interface MountAvatarView extends MountAvatarViewScene {}
/** The skins that the ridden mount can wear, and what owning them gives. */
export class MountAvatarView extends H5BaseView {
  private chosen_index = NONE
  private mount_model!: MountModel

  constructor(
    private readonly ctrl: MountCtrl,
    private readonly data: MountData,
  ) {
    super('MountAvatarView')
  }

  override InitUI(): void {
    const { data } = this
    SetLabelString(this.lb_attr_title, data.GetWords(MountWord.SkinAttrs))
    SetLabelString(this.lb_all_attr_title, data.GetWords(MountWord.AllSkinAttrs))
    SetLabelString(this.lb_no_attr, data.GetWords(MountWord.NoSkinAttrs))
    SetLabelString(this.lb_no_all_attr, data.GetWords(MountWord.NoSkinsOwned))
    SetButtonTextIcon(this.btn_ok, Caption.WearLook)
    this.mount_model = new MountModel(this.mount_bg, 0.72)
    // The model and the choice must be set before UpdateView, which uses both.
    this.chosen_index = this.GetWornIndex()
    this.avatar_list.render = new Handler(this, (cell: AvatarCell<number>) => this.UpdateCell(cell, cell.item))
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_ok, this.OnWear)
  }

  UpdateView(): void {
    const { ctrl, data, chosen_index } = this
    // An index is a place in the config list, a facade id the skin's own number, and the two
    // aren't interchangeable. An index without an entry, such as that of wearing no skin, gives
    // NONE and no attributes.
    const [facade_id = NONE, , attrs = []] = data.GetFacadeConfig(chosen_index) ?? []
    // Done before the dots below are worked out, so that the skin being looked at no longer counts
    // as new. A locked skin isn't marked and can still get its dot once it is owned.
    if (data.IsFacadeActivited(chosen_index)) ctrl.MarkFacadeSeen(facade_id)
    this.mount_model.Show(data.GetLook(chosen_index))
    const item = this.GetItem(chosen_index)
    if (item) ShowQualityName(this.lb_name, item.quality ?? 0, NAME_SIZE, item.name)
    else ShowMountName(this.lb_name, data.GetCurRideMountId(), NAME_SIZE)
    // The first cell stands for wearing no skin. The others hold their index in the config.
    this.avatar_list.items = [NONE, ...data.GetFacadeConfigList().keys()]
    ShowAttrRows(this.attr_list, this.lb_no_attr, attrs)
    ShowAttrRows(this.all_attr_list, this.lb_no_all_attr, data.GetFacadeAttrSums())
    // Ready just when a tap would change something. OnWear tests the same two conditions again and
    // has a message for each.
    ShowReady(this.btn_ok, this.IsWearable(chosen_index) && chosen_index !== this.GetWornIndex())
    ShowDot(this.btn_ok, ctrl.GetFacadeRemind())
  }

  private GetWornIndex(): number {
    return this.data.GetMountFacadeInfo().mount_facade_index
  }

  private IsWearable(index: number): boolean {
    return index === NONE || this.data.IsFacadeActivited(index)
  }

  private GetItem(index: number) {
    const facade = this.data.GetFacadeConfig(index)
    // The second entry of a facade's config is the id of the item whose name and quality are
    // shown.
    return facade && GetItemConfig(facade[1])
  }

  private UpdateCell(cell: AvatarCell, index: number): void {
    const { ctrl, data } = this
    const [facade_id = NONE] = data.GetFacadeConfig(index) ?? []
    // Without an item the cell gets quality 0 and the words for no skin.
    const { quality = 0, name = data.GetWords(MountWord.NoSkin) } = this.GetItem(index) ?? {}
    SetIcon(cell.child('bg'), `rsl_img/jiugong${this.IsWearable(index) ? 10 : 11}.png`)
    const is_none = facade_id === NONE
    SetIcon(cell.child('head'), is_none ? 'mount_view/cancel.png' : ctrl.GetMountItemIcon(0, facade_id))
    ShowQualityName(cell.child('lb_name'), quality, CELL_NAME_SIZE, name)
    cell.child('lock').visible = !this.IsWearable(index)
    cell.child('check').visible = index === this.GetWornIndex()
    cell.child('select').visible = index === this.chosen_index
    ShowDot(cell, !is_none && this.IsWearable(index) && ctrl.GetFacadeRemindBuId(facade_id))
    // Bound at each render, so that the tap goes with the index that the cell now shows.
    this.TapAnytime(cell, () => {
      this.chosen_index = index
      this.UpdateView()
    })
  }

  private OnWear(): void {
    const index = this.chosen_index
    if (!this.IsWearable(index)) Say(MountWord.SkinLocked)
    else if (index === this.GetWornIndex()) Say(MountWord.SkinWorn)
    else this.SendOnce(() => this.ctrl.CSMountReq(MountReqType.MRT_CHANGE_FACADE, index))
  }
}
