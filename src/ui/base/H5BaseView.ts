import { Global } from '../../declarations/Global'
import { Handler, SceneView, stage, type UiNode } from '../../engine'
import { AddBackdrop } from '../layout/Backdrop'
import { GameUIManager } from './GameUIManager'
import { Openable } from './Openable'
import { OpenLoading } from './OpenLoading'

/** A full view: lives in the UI root, or below the node that its opener gives. */
export class H5BaseView extends Openable(SceneView) {
  /** With a backdrop: a tap beside the content closes the view. */
  is_need_close_bg = false
  black_bg_alpha = Global.ViewBgAlpha
  black_bg_color = Global.ViewBgColor
  /** Shows the spinner while files load. */
  is_use_open_loading = false
  private is_loading_anim = false
  private parent_node: UiNode | null = null

  constructor(scene_name: string) {
    super()
    this.scene_name = scene_name
  }

  /** Parent node and opening view, both optional. Subclasses give it arguments of their own and then call this one. */
  // biome-ignore lint/suspicious/noExplicitAny: no other type lets a subclass take other arguments
  OpenView(...[parent_node = null, parent_view = null]: any[]): void {
    if (this.is_loading || this.is_open) return
    this.parent_node = parent_node
    this.parent_view = parent_view
    this.Open(() => this.ShowOpenLoading())
  }

  override DoClear(): void {
    super.DoClear()
    this.RemoveOpenLoading()
  }

  protected override Place(): void {
    this.RemoveOpenLoading()
    const ui = GameUIManager.GetInstance()
    if (this.parent_node === stage) ui.AddToStageRoot(this)
    else if (this.parent_node) this.parent_node.add(this)
    else ui.OpenUIView(this)
    this.parent_node = null
    if (!this.is_need_black_bg) return
    const tap = this.is_need_close_bg ? new Handler(this, this.CloseView) : null
    this.black_bg = AddBackdrop(this, { depth: -100, color: this.black_bg_color, alpha: this.black_bg_alpha, tap })
  }

  private ShowOpenLoading(): void {
    if (!this.is_use_open_loading || !this.is_loading || this.is_loading_anim) return
    this.is_loading_anim = true
    OpenLoading.Show()
  }

  private RemoveOpenLoading(): void {
    if (!this.is_loading_anim) return
    this.is_loading_anim = false
    OpenLoading.Remove()
  }
}
