import { assign, type EventType } from '../base'
import type { NodeEvent } from '../input'
import { Label } from '../text/label'
import { tween } from '../tween'
import type { UiNode } from './node'
import { Picture } from './picture'

const pressedScale = 0.9

/** Draws a node smaller while it is pressed; its own place, scale and pivot stay as they are. */
class PressEffect {
  /** The point that stays in place, as a fraction of the size. */
  x = 0.5
  y = 0.5
  ms = 0
  private _scale = 1

  constructor(private readonly node: UiNode) {}

  get destroyed(): boolean {
    return this.node.destroyed
  }

  get scale(): number {
    return this._scale
  }
  set scale(scale: number) {
    this._scale = scale
    this.node.drawScaled(scale, this.x * this.node.width, this.y * this.node.height)
  }

  shrink(): void {
    this.run(pressedScale)
  }

  grow(): void {
    if (this._scale !== 1) this.run(1)
  }

  private run(scale: number): void {
    if (this.ms > 0) tween(this, { scale }, this.ms)
    else this.scale = scale
  }
}

const effects = new WeakMap<UiNode, PressEffect>()

/** Gives any node the press effect of buttons. */
export function addPress(node: UiNode, ms = 0): void {
  const effect = effects.get(node) ?? new PressEffect(node)
  effects.set(node, effect)
  effect.ms = ms
  node.on('press', effect, effect.shrink).on('release', effect, effect.grow).on('leave', effect, effect.grow)
}

const POINTER_EVENTS = ['enter', 'press', 'release', 'tap', 'leave']

export class Button extends Picture {
  private readonly effect = new PressEffect(this)
  private _caption: Label | null = null
  private _disabled = false

  constructor() {
    super()
    this.touch = 'solid'
  }

  /** Fills the button until somebody moves it. */
  get caption(): Label {
    if (!this._caption) {
      this._caption = new Label()
      assign(this._caption, { left: 0, right: 0, top: 0, bottom: 0, align: 'center', valign: 'middle' })
      this.add(this._caption)
    }
    return this._caption
  }

  get label(): string {
    return this._caption?.text ?? ''
  }
  set label(text: string | number) {
    this.caption.text = text
  }

  get labelColor(): string {
    return this.caption.color
  }
  set labelColor(color: string) {
    this.caption.color = color
  }

  get labelSize(): number {
    return this.caption.size
  }
  set labelSize(size: number) {
    this.caption.size = size
  }

  get labelStroke(): number {
    return this.caption.stroke
  }
  set labelStroke(width: number) {
    this.caption.stroke = width
  }

  get labelStrokeColor(): string {
    return this.caption.strokeColor
  }
  set labelStrokeColor(color: string) {
    this.caption.strokeColor = color
  }

  get labelBold(): boolean {
    return this.caption.bold
  }
  set labelBold(bold: boolean) {
    this.caption.bold = bold
  }

  /** Grey, and keeps taps to itself. */
  get disabled(): boolean {
    return this._disabled
  }
  set disabled(disabled: boolean) {
    this._disabled = disabled
    this.gray = disabled
  }

  /** The point that stays in place under a press, as a fraction of the size. */
  pressAt(x: number, y: number): this {
    this.effect.x = x
    this.effect.y = y
    return this
  }

  /** The button's own part can't be lost with its listeners. */
  override emit(type: EventType, ...values: unknown[]): void {
    if (this.destroyed) return
    if (POINTER_EVENTS.includes(type) && !this.react(type, values[0] as NodeEvent)) return
    super.emit(type, ...values)
  }

  /** Tells whether the listeners hear of it. */
  private react(type: string, event: NodeEvent): boolean {
    // Also when a listener has disabled it in mid-press.
    if (type !== 'press') this.effect.grow()
    if (this._disabled) {
      if (type === 'tap') event.stop()
      return false
    }
    if (type === 'press') this.effect.shrink()
    return true
  }
}
