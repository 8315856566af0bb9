/*
 * Lists the summed attributes of the looks owned, one name and value to a line. The data object
 * supplies finished sums, so the window only turns type and value into words and fits its height
 * to the number of lines. Each display fetches the list again.
 */
import type { EquipAppearanceAttrViewListItemsCell, EquipAppearanceAttrViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { ConfigDialogDepth } from '../../declarations/depths'
import { Handler } from '../../engine'
import { CommonAttrUtil } from '../../role/CommonAttrUtil'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { FitHeight } from '../../ui/layout/FitHeight'
import type { MiniEquipmentCtrl } from '../MiniEquipmentCtrl'
import type { MiniEquipmentdata } from '../MiniEquipmentdata'
import { ShowPair } from './ShowPair'

const WIDTH = 256
const SIZE = 21

/**
 * Merges with the class of the same name, which gives the scene's nodes their types without
 * declaring them as fields.
 */
export interface EquipAppearanceAttrView extends EquipAppearanceAttrViewScene {}

/** What all looks of suits that the player owns give together. */
export class EquipAppearanceAttrView extends H5BaseView {
  constructor(
    _ctrl: MiniEquipmentCtrl,
    private readonly _data: MiniEquipmentdata,
  ) {
    super('EquipAppearanceAttrView')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitUI(): void {
    this.list_items.render = new Handler(this, this.UpdateCell)
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  UpdateView(): void {
    SetLabelString(this.lbl_title, this._data.GetEquipChangeWord(33))
    SetLabelString(this.lab_tip, this._data.GetEquipChangeWord(34))
    this.list_items.items = this._data.GetAllAppearanceAttrList()
    // The hint takes the place of the list and shows only when there is no attribute at all.
    this.lab_tip.visible = this.list_items.items.length === 0
    // Has to follow the new items, as the height depends on how many lines there are now.
    FitHeight(this, this.list_items, this.list_items.length)
  }

  private UpdateCell(cell: EquipAppearanceAttrViewListItemsCell<{ attr_type: number; attr_value: number }>): void {
    const { attr_type, attr_value } = cell.item
    const words = CommonAttrUtil.GetInstance()
    const texts: [string, string] = [words.GetAttrName(attr_type), words.GetAttrValueShowStr(attr_type, attr_value)]
    ShowPair(cell.lbl_attr_name, cell.lbl_attr_value, texts, WIDTH, SIZE)
  }
}
