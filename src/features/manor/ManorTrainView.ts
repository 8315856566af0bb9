/*
 * Draws the buildings in two lists that share one array from GetTrainInfo: a work list with
 * attribute, gain and buttons, and a type list with icon, name and level. UpdateView builds that
 * array anew and the render handlers fill the cells from it. Taps go to the controller; the view
 * changes no level itself. What it does remember is the attribute value last drawn for a building,
 * so that a later drawing can tell a growth and light it up.
 */
import type {
  ManorTrainViewScene,
  ManorTrainViewListTypeListCell as TypeCell,
  ManorTrainViewListWorkListCell as WorkCell,
} from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { ManorWord } from '../../declarations/features/manor'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler, type UiNode } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { ShowStock } from '../../ui/widgets/CostLine'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { CanTake, GetBuildingName, GetTrainInfo, type ManorTrainItem } from './household'
import type { ManorCtrl } from './ManorCtrl'
import type { ManorData } from './ManorData'
import { GetFormatWord, GetManorTable, GetWord } from './manor_table'
import { ShowStep } from './screen_parts'

/** No part of the farm hangs on this building. */
const WITHOUT_PREVIEW = 3
const DOT_MARGINS = [-10, -10] as const

export interface ManorTrainView extends ManorTrainViewScene {}
/** The four buildings. Each lends the hero an attribute. */
export class ManorTrainView extends H5BaseView {
  /** By building: the value last shown, and the light that tells of a new one. */
  private readonly seen = new Map<number, { value: number; glow: EffectHolder }>()

  constructor(
    private readonly ctrl: ManorCtrl,
    private readonly data: ManorData,
  ) {
    super('ManorTrainView')
  }

  /** For the guide: a building that can grow now, else the first. */
  get next_btn(): UiNode | undefined {
    // Where no building can grow, findIndex gives -1 and the maximum below turns it into 0, the
    // first cell. The result is undefined as long as the list has no such cell.
    const index = GetTrainInfo(this.data).findIndex(({ step }) => CanTake(step))
    return this.list_work_list.cellAt(Math.max(0, index))?.child('btn_upgrade')
  }

  override InitUI(): void {
    // Both handlers are in place before UpdateView gives the lists their items.
    this.list_work_list.render = new Handler(this, this.UpdateTrainItem)
    this.list_type_list.render = new Handler(this, this.UpdateItem)
    this.UpdateView()
  }

  UpdateView(): void {
    // The level is counted from 0 in the data and shown one higher, so 0 reads as 1.
    SetLabelString(
      this.lbl_upgrade_static_desc,
      GetFormatWord(ManorWord.BuildingsAt, this.data.GetSelfManorLevel() + 1),
    )
    ShowStock(this.box_item, GetManorTable().item_wood_id)
    this.list_work_list.items = this.list_type_list.items = GetTrainInfo(this.data)
  }

  private UpdateItem(cell: TypeCell<ManorTrainItem>): void {
    const { key, level, max_level } = cell.item
    cell.child('img_type_icon').skin = `manor/type_s_${key}.png`
    WriteInRow(cell, 'lbl_0', GetBuildingName(key))
    WriteInRow(cell, 'lbl_1', GetFormatWord(ManorWord.Pair, level, max_level))
  }

  private UpdateTrainItem(cell: WorkCell<ManorTrainItem>): void {
    const { key, level, attr_type, attr_value, gain, step } = cell.item
    cell.child('img_type_icon').skin = `manor/type_${key}.png`
    WriteInRow(cell, 'lbl_type_desc', GetBuildingName(key))
    WriteInRow(cell, 'lbl_type_level', GetFormatWord(ManorWord.Level, level))
    WriteInRow(cell, 'lbl_attr_desc', PublicClass.CommonAttrUtil.GetInstance().GetAttrName(attr_type))
    WriteInRow(cell, 'lbl_attr_val', GetFormatWord(ManorWord.Gain, attr_value))
    // Without a next step there is no gain to promise, so the brackets go too.
    WriteInRow(cell, 'lbl_attr_val_add', step ? `(${GetFormatWord(ManorWord.Gain, gain)})` : '')
    const [upgrade, preview] = [cell.child('btn_upgrade'), cell.child('btn_cos')]
    ShowStep(cell.child('box_upgrade_item'), upgrade, cell.child('lbl_max'), step)
    SetButtonTextIcon(upgrade, Caption.UpgradeSmall)
    ShowDot(upgrade, CanTake(step), null, DOT_MARGINS)
    // Bound while the cell is drawn, so that the tap carries the key of the building that the cell
    // shows now.
    this.Tap(upgrade, () => this.ctrl.ClickUpgrade(key))
    preview.visible = key !== WITHOUT_PREVIEW
    WriteInRow(preview, 'lbl_cos', GetWord(ManorWord.Preview))
    this.Tap(preview, () => this.ctrl.OpenManorFarmPreviewDialog(preview, key))
    this.PlayUpgradeEff(cell, key, attr_value)
  }

  /**
   * On the first drawing `before` takes the present value, so opening the view lights nothing. If
   * a building was drawn with 10 and comes back with 12, the effect plays once; the next drawing
   * with 12 compares equal and stays dark.
   */
  private PlayUpgradeEff(cell: UiNode, key: number, value: number): void {
    const { value: before = value, glow = new EffectHolder() } = this.seen.get(key) ?? {}
    // The new value is stored on each drawing, while `before` still holds the old one for the
    // comparison below.
    this.seen.set(key, { value, glow })
    // The light belongs to the building, not to the cell. If the building is drawn in another
    // cell, its light moves there.
    if (glow.parent !== cell) cell.add(glow)
    if (value !== before) glow.Play('ui_jiayuan', effect => effect.play('xunlianshengji'))
  }
}
