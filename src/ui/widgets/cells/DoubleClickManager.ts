import { clock, type UiNode } from '../../../engine'

type ClickCallback = (is_double: boolean) => void

const DOUBLE_CLICK_TIME = 250

/** Tells single taps from double ones: a double tap is known at once, a single one when its time has passed. */
export class DoubleClickManager {
  private static _Instance: DoubleClickManager | null = null
  /** The latest first tap; one on another button takes its place. */
  private pending: { button: UiNode; click_callback: ClickCallback } | null = null

  static GetInstance(): DoubleClickManager {
    DoubleClickManager._Instance ??= new DoubleClickManager()
    return DoubleClickManager._Instance
  }

  AddClickCount(button: UiNode | null | undefined, click_callback: ClickCallback | null | undefined): void {
    if (!button || !click_callback) return
    if (this.pending?.button === button) {
      this.Report(true)
      return
    }
    this.pending = { button, click_callback }
    clock.once(DOUBLE_CLICK_TIME, this, this.Report, false)
  }

  /** The button has changed hands: a tap that waits isn't the new user's. */
  Forget(button: UiNode): void {
    if (this.pending?.button !== button) return
    this.pending = null
    clock.clear(this, this.Report)
  }

  private Report(is_double: boolean): void {
    const { pending } = this
    this.pending = null
    clock.clear(this, this.Report)
    pending?.click_callback(is_double)
  }
}
