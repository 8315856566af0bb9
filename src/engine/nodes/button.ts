import { assign, type Handler } from '../base'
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

/** Rows of a button's picture; one with fewer shows its last. */
const STATES: Record<string, number> = { press: 2, enter: 1, release: 1, tap: 1, leave: 0 }
const PRESSED = 2

export class Button extends Picture {
  toggle = false
  /** Runs on each tap, before the listeners. */
  handler: Handler | null = null
  private readonly effect = new PressEffect(this)
  private _caption: Label | null = null
  private _states = 1
  private state = 0
  private _selected = false
  private _disabled = false

  constructor() {
    super()
    this.touch = 'solid'
  }

  /** How many states the picture holds, one below the other: normal, under the pointer, pressed. */
  get states(): number {
    return this._states
  }
  set states(states: number) {
    this._states = states
    this.showState()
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

  /** A selected button takes no taps, unless it toggles. */
  get selected(): boolean {
    return this._selected
  }
  set selected(selected: boolean) {
    this._selected = selected
    this.showState()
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
  override emit(type: string, ...values: unknown[]): void {
    if (this.destroyed) return
    if (type in STATES && !this.react(type, values[0] as NodeEvent)) return
    super.emit(type, ...values)
  }

  /** Tells whether the listeners hear of it. */
  private react(type: string, event: NodeEvent): boolean {
    // Also when a listener has selected or disabled it in mid-press.
    if (type !== 'press') this.effect.grow()
    if (this._disabled) {
      if (type === 'tap') event.stop()
      return false
    }
    if (this._selected && !this.toggle) return false
    this.state = STATES[type]!
    if (type === 'press') this.effect.shrink()
    if (type === 'tap' && this.toggle) this._selected = !this._selected
    this.showState()
    if (type === 'tap') this.handler?.run()
    return true
  }

  private showState(): void {
    const state = this._selected ? PRESSED : this.state
    this.picture.showRow(Math.min(state, this._states - 1), this._states)
  }
}
