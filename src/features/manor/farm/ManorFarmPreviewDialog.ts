import type { ManorFarmPreviewDialogContentListCell, ManorFarmPreviewDialogScene } from '../../../../generated/scenes'
import { ConfigDialogDepth } from '../../../declarations/depths'
import { addPress, Handler, type UiNode } from '../../../engine'
import { H5BaseDialog } from '../../../ui/base/H5BaseDialog'
import { UICreater } from '../../../ui/base/UICreater'
import { SetIcon } from '../../../ui/resources/Icon'
import type { FarmPartPreview } from './FarmData'
import { GetPartsDescriptor } from './farm_table'
import type { ManorFarmView } from './ManorFarmView'
import { data, PRESS_TIME } from './screen_parts'

const GAP = 4

export interface ManorFarmPreviewDialog extends ManorFarmPreviewDialogScene {}
/** Hangs below a building's button, with the parts of the farm that hang on the building. */
export class ManorFarmPreviewDialog extends H5BaseDialog {
  private building_index = 0
  private parent_node!: UiNode

  constructor() {
    super('ManorFarmPreviewDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_show_effect = this.is_need_black_bg = false
  }

  SetBuilding(building_index: number, parent_node: UiNode): void {
    this.building_index = building_index
    this.parent_node = parent_node
  }

  override InitUI(): void {
    const { building_index, parent_node: button } = this
    const level = data().GetBuildingLevelList()[building_index]
    this.content_list.render = new Handler(this, this.UpdateItem)
    this.content_list.items = level === undefined ? [] : data().GetFarmPartData(building_index, level + 1)
    const { x, y } = this.GlobalToDialogMgr(button.toStage(button.width / 2, button.height))
    this.moveTo(x - this.width / 2, y + GAP)
  }

  private UpdateItem(cell: ManorFarmPreviewDialogContentListCell<FarmPartPreview>): void {
    const { part_index, facade_index, is_new } = cell.item
    const icon = cell.child('icon')
    SetIcon(icon, GetPartsDescriptor(part_index, facade_index)?.icon ?? '')
    cell.child('arrow').visible = is_new
    addPress(cell, PRESS_TIME)
    this.Tap(icon, () => this.GoToPart(part_index))
  }

  private GoToPart(part_index: number): void {
    const farm = UICreater.GetOpenedView<ManorFarmView>('ManorFarmView')
    farm?.ShowElementList(part_index)
    if (farm) UICreater.DestroyView('manor_train_view')
    this.CloseDialog()
  }
}
