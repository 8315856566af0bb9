import type { OfflineViewScene } from '../../generated/scenes'
import { SetLabelString } from '../core/LabelStyle'
import { UIFontStyleTemp } from '../core/UIFontStyle'
import { ConfigGlobalDepth } from '../declarations/depths'
import { Global } from '../declarations/Global'
import { PublicClass } from '../declarations/PublicClass'
import { clock, stage } from '../engine'
import { H5BaseView } from '../ui/H5BaseView'
import { SetButtonTextIcon } from '../ui/Icon'

export interface OfflineView extends OfflineViewScene {}
/** The game has lost its server: everything stands still until the player connects again. */
export class OfflineView extends H5BaseView {
  static readonly CAPTION = 'res/icon/title_btn/lbl_115.png'
  private reason = ''

  constructor() {
    super('OfflineView')
    this.depth = ConfigGlobalDepth.GLOBAL_OFFLINE
    this.is_need_black_bg = true
  }

  override InitUI(): void {
    clock.pause()
    Global.IsOffline = true
    this.width = stage.width
    this.height = stage.height
    this.base_box.scaleTo(Global.UI_SCALE)
    SetButtonTextIcon(this.btn_restart, 'lbl_115')
    this.SetReason(this.reason)
  }

  override InitEvent(): void {
    this.btn_restart.on('tap', this, () => {
      PublicClass.OfflineCtrl.GetInstance().Reconnect()
      this.CloseView()
    })
  }

  override RemoveFromStage(): void {
    Global.IsOffline = false
    clock.resume()
  }

  SetReason(reason: string): void {
    this.reason = reason
    if (this.is_open) SetLabelString(this.lab_reason, reason, UIFontStyleTemp.SetColorSize('#745246', 28))
  }
}
