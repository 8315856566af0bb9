/*
 * Compares the time of the last press with the clock on each Update and lowers the brightness once
 * when the gap is long enough. The press handler records the time and undoes the darkening.
 */
import { PublicClass } from '../declarations/PublicClass'
import { stage } from '../engine'

const CHECK_TIME = 60
const REDUCE_BRIGHTNESS = 0.3

/** Darkens the device's screen when nobody has touched it for a minute; the next touch brightens it again. */
export class SleepMgr {
  private static _Instance: SleepMgr | null = null
  private lastClickTime: number | null = null
  private isRedice = false
  /**
   * Read once, at construction; both the dark level and the restored one derive from it.
   */
  private readonly originalBrightness = PublicClass.PlatformAdapter.GetBrightness()

  static GetInstance(): SleepMgr {
    SleepMgr._Instance ??= new SleepMgr()
    return SleepMgr._Instance
  }

  constructor() {
    stage.on('press', this, this.onMouseDown)
  }

  Update(): void {
    // Before the first press there is no time to measure from, so the screen stays as it is. The
    // flag keeps later updates from setting the brightness again.
    if (this.isRedice || this.lastClickTime === null || !this.hasNoClickFor(CHECK_TIME)) return
    this.isRedice = true
    PublicClass.PlatformAdapter.SetBrightness(REDUCE_BRIGHTNESS * this.originalBrightness)
  }

  onMouseDown(): void {
    this.lastClickTime = Date.now()
    if (!this.isRedice) return
    this.isRedice = false
    PublicClass.PlatformAdapter.SetBrightness(this.originalBrightness)
  }

  hasNoClickFor(seconds: number): boolean {
    // Exactly 60 seconds is not enough yet; one millisecond more is.
    return Date.now() - (this.lastClickTime ?? 0) > seconds * 1000
  }
}
