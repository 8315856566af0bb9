/*
 * Shows each resource notice from SettingData with its tick and level. A tap on the switch, or a
 * level picked in ResourceLevelSelectDialog, is written to the settings by row index, and
 * UpdateNoticeList then fetches the list again to redraw it.
 */
import type { ResourcesNoticeViewListNoticeCell, ResourcesNoticeViewScene } from '../../../generated/scenes'
import { Global } from '../../declarations/Global'
import { Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { SetIcon } from '../../ui/resources/Icon'
import { LevelText, ResourceLevelSelectDialog } from './ResourceLevelSelectDialog'
import type { ResourcesNoticeInfo, SettingData } from './SettingData'

export interface ResourcesNoticeView extends ResourcesNoticeViewScene {}
/** Which of the hut's resources are worth a notice, and from which level on. */
export class ResourcesNoticeView extends H5BaseView {
  constructor(private readonly settings: SettingData) {
    super('ResourcesNoticeView')
  }

  override InitUI(): void {
    this.list_notice.render = new Handler(this, this.ShowRow)
    this.UpdateNoticeList()
  }

  private UpdateNoticeList(): void {
    this.list_notice.items = this.settings.GetResourcesNoticeInfoList()
  }

  private ShowRow(cell: ResourcesNoticeViewListNoticeCell<ResourcesNoticeInfo>, index: number): void {
    const { res, resource_name, level, max_level, notice_switch } = cell.item
    SetIcon(cell.img_icon, `${Global.UIIconDirPath}setting/${res}.png`)
    cell.lab_name.text = resource_name
    cell.lab_level.text = LevelText(level)
    cell.img_tick.visible = notice_switch
    // The opposite of the drawn state is bound as an argument, so without a redraw the next tap
    // would repeat the same value.
    cell.btn_switch.on('tap', this, this.OnSwitchClick, index, !notice_switch)
    // Runs while the level dialog is still open, since that closes only after choose returns.
    const choose = (chosen: number) => {
      this.settings.SeResourcesNoticeLevel(index, chosen)
      this.UpdateNoticeList()
    }
    // Each drawing makes a new function, so the former one is taken off first; otherwise handlers
    // could pile up on a cell drawn again.
    cell.btn_level.off('tap', this).on('tap', this, () => {
      UICreater.CreateLocalView(ResourceLevelSelectDialog, cell.btn_level, max_level, choose).OpenView()
    })
  }

  private OnSwitchClick(index: number, is_on: boolean): void {
    this.settings.SeResourcesNoticeSwitch(index, is_on)
    this.UpdateNoticeList()
  }
}
