import type { WingChangeViewListWingListCell, WingChangeViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { WingWord } from '../../declarations/features/wings'
import { Handler } from '../../engine'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { ShowCost } from '../../ui/widgets/CostLine'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { Percent, Say, ShowFeathers, ShowSkinName, ShowWingModel } from './screen_parts'
import type { Wing } from './Wing'
import type { WingData } from './WingData'
import { WingItemInfo } from './WingItemInfo'

export interface WingChangeView extends WingChangeViewScene {}
/** The skins: to look at, to buy and to wear. The server alone decides about both. */
export class WingChangeView extends H5BaseView {
  private selected_wing_index = 0

  constructor(
    private readonly ctrl: Wing,
    private readonly data: WingData,
  ) {
    super('WingChangeView')
  }

  override InitUI(): void {
    const { data } = this
    SetLabelString(this.lbl_handle_type_desc, data.GetWordsConfig(WingWord.Skins))
    SetLabelString(this.lbl_put_on_desc, data.GetWordsConfig(WingWord.Worn))
    SetLabelString(this.lbl_attr_add_desc, data.GetWordsConfig(WingWord.EachStep))
    SetButtonTextIcon(this.btn_change, Caption.Wear)
    SetButtonTextIcon(this.btn_buy, Caption.Buy)
    this.selected_wing_index = data.wing_id
    this.list_wing_list.render = new Handler(this, this.UpdateItem)
    this.list_wing_list.items = data.GetBasicConfig('wing_avatar_info')
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_change, this.ClickChange)
    this.Tap(this.btn_buy, () => this.SendOnce(() => this.ctrl.BuyWing(this.selected_wing_index)))
  }

  UpdateView(): void {
    const { data, selected_wing_index: id } = this
    const { attr_type, attr_value = 0, attr_add_value = 0, cost = 0 } = data.GetWingConfig(id) ?? {}
    SetLabelString(this.lbl_wing_level_desc, data.GetStageText())
    this.imp_put_on.visible = id === data.wing_id
    ShowFeathers(this.box_item_1, this.box_item_2)
    ShowWingModel(this.img_equip_wing, new WingItemInfo(id).GetAvatar())
    ShowSkinName(this.lbl_wing_name, id)

    this.img_attr_1.visible = attr_value !== 0
    SetLabelString(this.lbl_attr_desc, CommonAttrUtil.GetInstance().GetAttrName(attr_type))
    SetLabelString(this.lbl_attr_value, `+${Percent(attr_value)}`)
    SetLabelString(this.lbl_attr_add_value, `+${Percent(attr_add_value)}`)

    this.btn_change.visible = data.IsWingUnlock(id)
    ShowReady(this.btn_change, id !== data.wing_id)
    this.btn_buy.visible = this.box_item_3.visible = !this.btn_change.visible
    ShowCost(this.box_item_3, data.GetBasicConfig('gem_id'), cost, this.btn_buy)
    this.list_wing_list.refresh()
  }

  private ClickChange(): void {
    if (this.selected_wing_index === this.data.wing_id) Say(WingWord.FacadeWorn)
    this.ctrl.ChangeWing(this.selected_wing_index)
  }

  private UpdateItem(cell: WingChangeViewListWingListCell, id: number): void {
    const { data } = this
    SetIcon(cell.child('img_quality'), `rsl_frame/quality${data.GetWingQuality(id)}.png`)
    SetIcon(cell.child('img_wing'), data.GetPageIcon(id))
    cell.child('img_selected').visible = id === this.selected_wing_index
    cell.child('img_using').visible = id === data.wing_id
    cell.child('img_locked').visible = !data.IsWingUnlock(id)
    this.TapAnytime(cell, () => {
      this.selected_wing_index = id
      this.UpdateView()
    })
  }
}
