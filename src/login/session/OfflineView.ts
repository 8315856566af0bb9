import type { OfflineViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { Caption } from '../../declarations/captions'
import { ConfigGlobalDepth } from '../../declarations/depths'
import { Global } from '../../declarations/Global'
import { PublicClass } from '../../declarations/PublicClass'
import { inks } from '../../declarations/presentation'
import { clock, stage } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../ui/resources/Icon'

export interface OfflineView extends OfflineViewScene {}
/** The game has lost its server: everything stands still until the player connects again or leaves. */
export class OfflineView extends H5BaseView {
  static readonly CAPTIONS = [Caption.Reconnect, Caption.LogOut].map(name => `res/icon/title_btn/${name}.png`)
  private reason = ''

  constructor() {
    super('OfflineView')
    this.depth = ConfigGlobalDepth.GLOBAL_OFFLINE
    this.is_need_black_bg = true
  }

  override InitUI(): void {
    clock.pause()
    Global.IsOffline = true
    // As if it was touched: a text that is being typed would show through.
    stage.emit('press', { target: this })
    this.width = stage.width
    this.height = stage.height
    this.base_box.scaleTo(Global.UI_SCALE)
    SetButtonTextIcon(this.btn_restart, Caption.Reconnect)
    SetButtonTextIcon(this.btn_back, Caption.LogOut)
    this.SetReason(this.reason)
  }

  override InitEvent(): void {
    const offline = PublicClass.OfflineCtrl.GetInstance()
    this.btn_restart.on('tap', this, () => {
      offline.Reconnect()
      this.CloseView()
    })
    // Who is refused again and again needs another account or server.
    this.btn_back.on('tap', this, () => offline.BackToLogin())
  }

  override RemoveFromStage(): void {
    Global.IsOffline = false
    clock.resume()
  }

  SetReason(reason: string): void {
    this.reason = reason
    if (this.is_open) SetLabelString(this.lab_reason, reason, UIFontStyleTemp.SetColorSize(inks.first, 28))
  }
}
