import { Global } from '../../declarations/Global'
import { clock, DialogView, dialogs, Handler, type Point, tween, tweenFrom } from '../../engine'
import { AddBackdrop } from '../layout/Backdrop'
import { ScreenAdaptation } from '../layout/ScreenAdaptation'
import { Openable } from './Openable'

const SHRUNKEN = 0.8
const EFFECT_TIME = 100
/** Height of the strip at the top by which pop-ups are dragged. */
const DRAG_STRIP = 30

/** A window above all views, in the middle of the screen. */
export class H5BaseDialog extends Openable(DialogView) {
  /** No backdrop, and with `is_need_drag` its top strip drags it. */
  is_popup = false
  is_need_drag = false
  override is_need_black_bg = true
  black_bg_alpha = Global.DialogBgAlpha
  black_bg_color = Global.DialogBgColor
  /** A tap beside the dialog closes it, or runs `click_bg_handel` instead. */
  is_need_click_bg = true
  click_bg_handel: Handler | null = null
  is_show_effect = true
  private is_growing = false

  constructor(scene_name: string) {
    super()
    this.scene_name = scene_name
    this.openEffect = new Handler(this, () => clock.later(this, this.GrowIn))
    this.closeEffect = new Handler(this, this.ShrinkOut)
  }

  /** The node is ignored: dialogs live in their own layer. Subclasses may give it arguments of their own. */
  // biome-ignore lint/suspicious/noExplicitAny: no other type lets a subclass take other arguments
  OpenView(...[_parent_node, parent_view = null]: any[]): void {
    if (!this.is_loading && !this.is_open) this.parent_view = parent_view
    this.OpenDialog()
  }

  OpenDialog(): void {
    this.Open()
  }

  override CloseView(close_type?: unknown): void {
    this.CloseDialog(close_type)
  }

  /** `RemoveFromStage` gets the reason, after the shrink-out. A dialog that closes in its own hooks never shows. */
  CloseDialog(close_type?: unknown): void {
    if (this.is_displayed) dialogs.close(this, close_type)
    else if (this.is_loading || this.is_open) this.Close(close_type)
  }

  override onClosed(close_type: unknown): void {
    this.Close(close_type)
  }

  /** Puts the dialog into the middle of the screen; call it again after a change of size. */
  CenterDialog(): void {
    const [extra_width, extra_height] = ScreenAdaptation.GetUISizeDetal()
    const x = (Global.UIStandardWidth - this.width) * 0.5 + this.pivotX + (extra_width >> 1)
    const y =
      (Global.UIStandardHeight - this.height) * 0.5 +
      this.pivotY +
      ScreenAdaptation.GetClientTopBorder() +
      (extra_height >> 1)
    // The opening animation still moves it to the former middle: this one replaces that.
    if (this.is_growing) tween(this, { x, y }, EFFECT_TIME)
    else this.moveTo(x, y)
  }

  /** A point of the stage in the space that dialogs are placed in. */
  GlobalToDialogMgr({ x, y }: Point): Point {
    return dialogs.layer.toLocal(x, y)
  }

  protected override Place(): void {
    if (!this.is_popup && (this.is_need_black_bg || this.is_need_click_bg)) this.AddBG()
    if (this.is_popup && this.is_need_drag) this.dragArea = { x: 0, y: 0, width: this.width, height: DRAG_STRIP }
    this.CenterDialog()
    dialogs.open(this, this.is_show_effect)
  }

  protected override GetPlacementTable(): string {
    return 'config_node_dialog'
  }

  private AddBG(): void {
    const tap = this.is_need_click_bg ? new Handler(this, this.ClickBG) : null
    const alpha = this.is_need_black_bg ? this.black_bg_alpha : 0
    this.black_bg = AddBackdrop(dialogs.layer, { depth: this.depth, color: this.black_bg_color, alpha, tap })
  }

  private ClickBG(): void {
    if (this.click_bg_handel) this.click_bg_handel.run()
    else this.CloseDialog()
  }

  /** Where the dialog stands when it is shrunken about its middle. */
  private GetPopupEffectProps() {
    const rest = 1 - SHRUNKEN
    return {
      x: this.x + (this.width / 2 - this.pivotX) * rest,
      y: this.y + (this.height / 2 - this.pivotY) * rest,
      scaleX: SHRUNKEN,
      scaleY: SHRUNKEN,
    }
  }

  /** Starts when the hooks have given the dialog its final place and size. */
  private GrowIn(): void {
    this.is_growing = true
    const done = () => {
      this.is_growing = false
      dialogs.finishOpen(this)
    }
    tweenFrom(this, this.GetPopupEffectProps(), EFFECT_TIME, { ease: 'backOut', done })
  }

  private ShrinkOut(): void {
    this.GuardUncovered()
    clock.clear(this, this.GrowIn)
    const done = () => dialogs.finishClose(this)
    tween(this, this.GetPopupEffectProps(), EFFECT_TIME, { ease: 'quintOut', done })
  }
}
