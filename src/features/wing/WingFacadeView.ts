import type { WingFacadeViewAppearanceListCell, WingFacadeViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { NO_FACADE, WingWord } from '../../declarations/features/wings'
import { Handler } from '../../engine'
import { StructSize } from '../../net/StructSize'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteWithin } from '../../ui/layout/FitText'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { ShowAttrRows } from '../../ui/widgets/AttrRows'
import { ShowStock } from '../../ui/widgets/CostLine'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { Say, ShowName, ShowWingModel } from './screen_parts'
import type { Wing } from './Wing'
import type { WingData } from './WingData'

export interface WingFacadeView extends WingFacadeViewScene {}
/** The appearances that are worn over the skin, and what owning them gives. */
export class WingFacadeView extends H5BaseView {
  /** The ids in the list; the first stands for none. */
  private choices = [NO_FACADE]
  private select_index = 0

  constructor(
    private readonly ctrl: Wing,
    private readonly data: WingData,
  ) {
    super('WingFacadeView')
  }

  override InitUI(): void {
    const { data } = this
    SetLabelString(this.lab_all_attr, data.GetWordsConfig(WingWord.AllFacadeAttrs))
    WriteWithin(this.text_dress, data.GetWordsConfig(WingWord.FacadeAttrs))
    SetButtonTextIcon(this.btn_buy, Caption.WearLook)
    this.choices = [NO_FACADE, ...data.GetBasicConfig('wing_facade_info').flatMap(([id]) => id)]
    this.select_index = Math.max(0, this.choices.indexOf(data.wing_facade_index))
    this.appearance_list.render = new Handler(this, this.UpdateCell)
    this.appearance_list.items = this.choices
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_last, () => this.Select(this.select_index - 1))
    this.Tap(this.btn_next, () => this.Select(this.select_index + 1))
    this.Tap(this.btn_buy, this.ClickWear)
  }

  UpdateView(): void {
    const { data } = this
    const id = this.choices[this.select_index]!
    const [, attrs = [], look] = data.GetWingFacadeConfig(id) ?? []
    ShowStock(this.item_consume, data.GetBasicConfig('gem_id'))
    ShowName(this.lab_name, look?.name ?? data.GetWordsConfig(WingWord.OwnWings), look?.quality ?? 0)
    ShowAttrRows(this.box_top_attrs, this.lab_no_attr, attrs)
    ShowAttrRows(this.box_all_attrs, this.lab_no_all_attr, data.GetAllAppearanceAttrList())
    ShowWingModel(this.image_wing_model, look?.avatar ?? this.ctrl.GetWing(false).GetAvatar())
    this.btn_last.gray = this.select_index === 0
    this.btn_next.gray = this.select_index === this.choices.length - 1
    ShowReady(this.btn_buy, !this.IsWorn(id) && (id === NO_FACADE || data.GetWingFacadeIsActivite(id)))
    this.appearance_list.refresh()
  }

  private Select(index: number): void {
    if (!(index in this.choices)) return
    this.select_index = index
    this.UpdateView()
  }

  private IsWorn(id: number): boolean {
    return id === Math.max(NO_FACADE, this.data.wing_facade_index)
  }

  private UpdateCell(cell: WingFacadeViewAppearanceListCell, index: number): void {
    const { ctrl, data } = this
    const id = this.choices[index]!
    const [look, is_owned] = [data.GetWingFacadeConfig(id)?.[2], data.GetWingFacadeIsActivite(id)]
    const icon = look ? data.GetWingFacadeIcon(id) : 'equip_change/equip_change_default.png'
    SetIcon(cell.child('cell_bg'), `rsl_img/jiugong${is_owned ? 10 : 11}.png`)
    SetIcon(cell.child('cell_img_equip'), icon)
    WriteInRow(cell, 'cell_name', look?.name ?? data.GetWordsConfig(WingWord.NoFacade))
    cell.child('cell_img_lock').visible = !!look && !is_owned
    cell.child('cell_img_gou').visible = this.IsWorn(id)
    cell.child('cell_img_select').visible = index === this.select_index
    ShowDot(cell, ctrl.IsFacadeNew(id))
    this.Tap(cell, () => {
      ctrl.SetFacadeCooke(id)
      this.Select(index)
    })
  }

  private ClickWear(): void {
    const id = this.choices[this.select_index]!
    if (this.IsWorn(id)) Say(WingWord.FacadeWorn)
    else if (id === NO_FACADE) this.ctrl.ReqPutOnFacade(NO_FACADE)
    else if (this.data.GetWingFacadeIsActivite(id)) this.ctrl.ReqPutOnFacade(id - StructSize.WING_FACADE_START_INDEX)
    else Say(WingWord.FacadeLocked)
  }
}
