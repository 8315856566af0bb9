import { type Label, type NodeEvent, stage, type UiNode, type With } from '../../engine'

const FULL = 100
/** The fill keeps this from both ends of the track. */
const INSET = 2

export interface SliderEvents {
  /** With each new value during a drag. */
  change?(value: number): void
  /** Once, at the end of a drag. */
  settle(value: number): void
}

/** A volume from 0 to 100, set by dragging the knob along a track. */
export class MSlider {
  private readonly fill: UiNode
  private readonly knob: UiNode
  private readonly label: Label
  /** How far from the knob's middle it was taken. */
  private grip = 0

  constructor(
    private readonly track: With<{ progress: UiNode; bar: UiNode; num: Label }>,
    private value: number,
    private readonly events: SliderEvents,
  ) {
    this.fill = track.child('progress')
    this.knob = track.child('bar')
    this.label = track.child('num')
    this.Show((value / FULL) * track.width)
    this.knob.on('press', this, this.Begin)
  }

  /** A drag under way ends where it stands. */
  destroy(): void {
    if (this.label.visible) this.End()
  }

  private Begin({ x, y }: NodeEvent): void {
    this.grip = this.track.toLocal(x, y).x - this.knob.x
    this.label.visible = true
    stage.on('move', this, this.Move).on('release', this, this.End).on('leave', this, this.End)
  }

  private Move({ x, y }: NodeEvent): void {
    const { track } = this
    const place = Math.min(Math.max(track.toLocal(x, y).x - this.grip, 0), track.width)
    const before = this.value
    this.value = Math.round((place / track.width) * FULL)
    this.Show(place)
    if (this.value !== before) this.events.change?.(this.value)
  }

  private End(): void {
    stage.offOwner(this)
    this.label.visible = false
    this.events.settle(this.value)
  }

  private Show(place: number): void {
    this.knob.x = this.label.x = place
    this.label.text = String(this.value)
    this.fill.width = Math.min(Math.max(place - INSET, 0), this.track.width - 2 * INSET)
  }
}
