/*
 * Measures one icon in two halves: a load prints the megabytes held under the icon folder, a clear
 * prints them again along with the difference. Two fields carry the state between the taps:
 * is_load lets a load start just once until it is cleared, and open_mem tells Print which half it
 * is in.
 */
import type { IconTestViewScene } from '../../../generated/scenes'
import { LogUtil } from '../../core/logs/LogUtil'
import { ConfigUIDepth } from '../../declarations/depths'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { DisposeIcon, SetIcon } from '../../ui/resources/Icon'
import { UIResourceManager } from '../../ui/resources/UIResourceManager'
import { ICON_FOLDER, MegabytesIn } from './memory'

const TAG = '[IconTest]'

const resources = () => UIResourceManager.GetInstance()

export interface IconTestView extends IconTestViewScene {}
/** Logs what all icons take with one more and without it, so that its cost can be read off. */
export class IconTestView extends H5BaseView {
  private icon_path = ''
  /** From the start of the load on. */
  private is_load = false
  /** Megabytes with the icon, until they are compared. */
  private open_mem: number | null = null

  constructor() {
    super('IconTestView')
    this.depth = ConfigUIDepth.UI_UP_3
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView)
    this.Tap(this.btn_create, this.ResetIcon)
    this.Tap(this.btn_clear, this.ClearIcon)
  }

  /**
   * TestToolDialog calls this too when the view is already open; without a path, or once a load
   * has begun, nothing happens.
   */
  UpdateView(): void {
    const path = this.icon_path
    if (!path || this.is_load) return
    this.is_load = true
    resources().QuickFreeResource()
    resources().LoadAtlas(path, this, () => {
      // The load may end after a clear, or after a clear and the start of another path. Its
      // picture is then no longer wanted, and printing would spoil the comparison.
      if (!this.is_load || this.icon_path !== path) return
      SetIcon(this.img_test, path)
      this.Print()
    })
  }

  override RemoveFromStage(): void {
    this.ClearIcon()
  }

  private ResetIcon(): void {
    if (this.is_load) return
    this.icon_path = String(this.input_0.text)
    this.UpdateView()
  }

  private ClearIcon(): void {
    if (!this.is_load) return
    this.is_load = false
    DisposeIcon(this.img_test)
    resources().ClearAtlas(this.icon_path)
    resources().QuickFreeResource()
    // A clear before the load has ended finds no first figure. Print would then take the present
    // one for the figure with the icon.
    if (this.open_mem !== null) this.Print()
  }

  private Print(): void {
    const figure = MegabytesIn(ICON_FOLDER)
    if (this.open_mem === null) {
      LogUtil.Info(TAG, `Load  : ${figure} M`)
      this.open_mem = figure
      return
    }
    LogUtil.Info(TAG, `Clear : ${figure} M`)
    // With 0.3 before and 0.1 after, the plain difference is 0.19999999999999998; the rounding
    // makes it 0.2.
    LogUtil.Info(TAG, `内存占用 : ${Number((this.open_mem - figure).toFixed(2))} M`)
    this.open_mem = null
  }
}
