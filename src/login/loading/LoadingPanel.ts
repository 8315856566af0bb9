import type { LoadingPanelScene } from '../../../generated/scenes'
import { ConfigDialogDepth } from '../../declarations/depths'
import { clock, Handler, tween } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { OpenLoading } from '../../ui/base/OpenLoading'
import { AddBackdrop } from '../../ui/layout/Backdrop'

/** Degrees in a second. */
const SPEED = 300
/** Short waits stay unseen. */
const GRACE = 400
const FADE_TIME = 200

export interface LoadingPanel extends LoadingPanelScene {}
/** Keeps the player waiting for the server. */
export class LoadingPanel extends H5BaseDialog {
  private show_circle = false

  constructor() {
    super('LoadingPanel')
    this.depth = ConfigDialogDepth.UID_LOAD
    this.is_show_effect = false
    // It has a backdrop of its own, which fades in with it.
    this.is_need_black_bg = this.is_need_click_bg = false
  }

  OpenLoadingPanel(show_circle: boolean): void {
    this.show_circle = show_circle
    this.OpenDialog()
  }

  override InitUI(): void {
    this.circle.visible = this.show_circle
    clock.everyFrames(1, this, this.Turn)
    this.Turn()
    const { black_bg_color: color, black_bg_alpha: alpha } = this
    AddBackdrop(this, { depth: -1, color, alpha, tap: new Handler(this, this.ClickBackdrop) })
    this.alpha = 0
    clock.once(GRACE, this, () => tween(this, { alpha: 1 }, FADE_TIME))
  }

  /** The way into the game has a spinner of its own. */
  private Turn(): void {
    this.visible = !OpenLoading.IsShown()
    this.circle.rotation += (clock.delta * SPEED) / 1000
  }

  /** Taps that were meant for the screen below don't end the wait. */
  private ClickBackdrop(): void {
    if (this.alpha === 1) this.CloseView()
  }
}
