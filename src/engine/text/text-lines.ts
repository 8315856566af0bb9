import { UiNode } from '../nodes/node'
import { applyLook } from '../pixi/looks'
import { TextView } from '../pixi/text-cache'
import type { Align, Valign } from '../scenes/scene-format'
import { drawLater } from './text-drawing'

/** What all texts share: how their lines break and stand, and the views that draw them. */
export abstract class TextLines extends UiNode {
  private _leading = 0
  private _bold = false
  protected _wrap = false
  private _align: Align = 'left'
  private _valign: Valign = 'top'
  /** The width to which the text is broken. */
  protected limit = Number.NaN
  private readonly parts: TextView[] = []

  /** Called at the end of a frame in which something changed. */
  abstract drawText(): void

  /** Room between lines, on top of their height. */
  get leading(): number {
    return this._leading
  }
  set leading(value: number) {
    this._leading = value || 0
    this.changed()
  }

  get bold(): boolean {
    return this._bold
  }
  set bold(value: boolean) {
    if (value === this._bold) return
    this._bold = value
    this.changed()
  }

  /** Whether lines break where the width ends, not at "\n" alone. */
  get wrap(): boolean {
    return this._wrap
  }
  set wrap(value: boolean) {
    this._wrap = value
    this.changed()
  }

  get align(): Align {
    return this._align
  }
  set align(value: Align) {
    this._align = value
    this.redraw()
  }

  get valign(): Valign {
    return this._valign
  }
  set valign(value: Valign) {
    this._valign = value
    this.redraw()
  }

  protected override onSize(): void {
    this.redraw()
  }

  protected override onLook(look: number): void {
    for (const part of this.parts) applyLook(part, look)
  }

  protected override onDestroy(): void {
    this.limit = Number.NaN
  }

  /** Called when the text or the size of its letters has changed. */
  protected changed(): void {
    this.limit = Number.NaN
    this.measure()
    this.redraw()
  }

  protected redraw(): void {
    if (!this.destroyed) drawLater(this)
  }

  /** As many views as are needed now; those there already stay. */
  protected takeViews(count: number): readonly TextView[] {
    const { parts } = this
    while (parts.length > count) parts.pop()!.destroy()
    while (parts.length < count) {
      const part = new TextView()
      applyLook(part, this.look)
      parts.push(this.view2d.addChild(part))
    }
    return parts
  }
}
