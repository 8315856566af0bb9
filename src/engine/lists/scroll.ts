import { Emitter } from '../base'
import { clock, playTime } from '../clock'
import { input, type NodeEvent } from '../input'
import { Box } from '../nodes/box'
import { UiNode } from '../nodes/node'
import type { Direction } from '../scenes/scene-format'
import { stopTweens } from '../tween'
import { coast, easeTo, give, type Motion, pullOf, slideTo, springTo } from './scroll-motion'

/** A pointer pressed on the grip. Places count along the axis, in the host's own space. */
interface Finger {
  pointer: number
  at: number
  /** Where on the stage it was pressed. */
  start: number
  following: boolean
  /** Where it was lately, which tells its speed. */
  trail: { time: number; at: number }[]
}

/** Travel in page pixels from which a press is no tap any more. */
const tapTravel = 8
/** How much of a finger's way tells its speed, in ms. */
const trailTime = 80
/** In units a millisecond: what is let go slower than this stays where it is. */
const leastSpeed = 0.05
/** The most speed that an elastic end takes up. */
const mostBounce = 3
/** A press catches what still has this far to run; what is all but at rest takes taps again. */
const caughtWay = 20

/** Content that goes on beyond an edge fades there. */
const fadeDepth = 24

/** The grips that have taken a pointer: both scrollers of a panel follow it, no others. */
const holders = new Map<number, UiNode>()

/**
 * Moves the content of its host along one axis: by finger with momentum, by wheel and from code.
 * Events: scroll (value), range (max), past (a pull beyond the elastic end), rest (all motion has ended).
 */
export class Scroller extends Emitter {
  /** Whether a pull goes beyond the ends and springs back. */
  elastic = false
  wheel = true
  private _value = 0
  private _max = 0
  private _axis: 'x' | 'y' | null = null
  private _grip: UiNode | null
  private finger: Finger | null = null
  private motion: Motion | null = null
  private motionTime = 0

  /** `place` moves the content, before anybody hears of the new value. */
  constructor(
    private readonly host: UiNode,
    private readonly place: () => void,
  ) {
    super()
    this._grip = host
  }

  /** How far it is scrolled, 0 to `max`. */
  get value(): number {
    return this._value
  }
  set value(value: number) {
    if (this.motion) this.settle(value)
    else this.change(this.within(value))
  }

  get max(): number {
    return this._max
  }

  setMax(max: number, value = this._value): void {
    const old = this._max
    this._max = Math.max(0, max)
    // A pull beyond the end goes on: it springs back to the new one.
    const pulled = this.elastic && (this.motion || this.finger?.following)
    if (!pulled || value !== this._value) this.change(this.within(value))
    if (this._max === old) return
    this.fade()
    this.emit('range', this._max)
  }

  /** The way that fingers and the wheel move it; null leaves it to code. */
  get axis(): 'x' | 'y' | null {
    return this._axis
  }
  set axis(axis: 'x' | 'y' | null) {
    this._axis = axis
    this.bind()
    this.fade()
  }

  /** The node that fingers scroll by: the host, unless set. */
  get grip(): UiNode | null {
    return this._grip
  }
  set grip(grip: UiNode | null) {
    if (grip === this._grip) return
    this.stop()
    this._grip?.off('press', this, this.press)
    this._grip = grip
    this.bind()
  }

  /** Runs to a value by itself. */
  slide(value: number, ms: number): void {
    this.run(slideTo(this._value, this.within(value), ms))
  }

  /** For content that has grown or shrunk before what is in sight: that stays there, and motion goes on. */
  shift(way: number): void {
    const { motion } = this
    if (motion) this.motion = { end: motion.end + way, at: ms => motion.at(ms) + way }
    this.change(this.within(this._value + way))
  }

  /** Ends all motion, and lets go of the finger that scrolls. */
  stop(): void {
    stopTweens(this)
    const moving = this.motion || this.finger?.following
    this.letGo()
    if (moving) this.settle(this._value)
  }

  private bind(): void {
    if (this._axis) {
      this._grip?.on('press', this, this.press)
      this.host.on('wheel', this, this.turn)
    } else {
      this._grip?.off('press', this, this.press)
      this.host.off('wheel', this, this.turn)
    }
  }

  private press(event: NodeEvent): void {
    if (this.finger || !this._max || this.host.destroyed) return
    const at = this.placeOf(event)
    const { pointer } = event
    this.finger = { pointer, at, start: event[this._axis!], following: false, trail: [{ time: playTime(), at }] }
    input.stage.on('move', this, this.follow).on('release', this, this.release)
    if (this.motion && Math.abs(this.motion.end - this._value) > caughtWay) this.take(this.finger)
  }

  private follow(event: NodeEvent): void {
    const { finger } = this
    if (event.pointer !== finger?.pointer || this.host.destroyed) return
    const at = this.placeOf(event)
    if (!finger.following) {
      const part = (tapTravel * input.pagePixel) / Math.abs(event[this._axis!] - finger.start)
      if (!(part <= 1 || holders.has(finger.pointer)) || !this.take(finger)) return
      // The way that told the scroll from a tap is left out, or the content would jump.
      finger.at += (at - finger.at) * Math.min(1, part)
    }
    const way = finger.at - at
    finger.at = at
    const time = playTime()
    finger.trail = [...finger.trail.filter(point => time - point.time <= trailTime), { time, at }]
    this.pull(way)
  }

  private release({ pointer }: NodeEvent): void {
    const { finger } = this
    if (pointer !== finger?.pointer) return
    this.letGo()
    if (!finger.following || this.host.destroyed) return
    const time = playTime()
    const from = finger.trail.find(point => time - point.time <= trailTime)
    const speed = from && time > from.time ? (from.at - finger.at) / (time - from.time) : 0
    const end = this.within(this._value)
    if (end !== this._value) this.run(springTo(end, this._value, 0))
    else if (Math.abs(speed) >= leastSpeed) this.run(coast(end, speed))
    else this.settle(end)
  }

  /** The wheel at an end is left to the scroller around this one. */
  private turn(event: NodeEvent): void {
    if (!this.wheel || this.finger?.following) return
    const isSideways = this._axis === 'x' && Math.abs(event.sideways) > Math.abs(event.wheel)
    const way = (isSideways ? event.sideways : event.wheel) / this.host.stageScale()[this._axis!]
    const end = this.within((this.motion?.end ?? this._value) + way)
    if (end === this._value) return
    event.stop()
    this.run(easeTo(this._value, end))
  }

  /** Makes the press a scroll: what was pressed hears `leave`, and no tap follows. */
  private take(finger: Finger): boolean {
    const { pointer } = finger
    const grip = this._grip!
    if (holders.get(pointer) !== grip && !input.take(pointer, grip)) return false
    holders.set(pointer, grip)
    finger.following = true
    stopTweens(this)
    this.halt()
    return true
  }

  private letGo(): void {
    if (!this.finger) return
    holders.delete(this.finger.pointer)
    this.finger = null
    input.stage.off('move', this, this.follow).off('release', this, this.release)
  }

  private pull(way: number): void {
    const inside = this.within(this._value)
    const to = inside + pullOf(this._value - inside, this.room) + way
    const end = this.within(to)
    if (!this.elastic) {
      this.change(end)
      return
    }
    const wasPast = this._value > this._max
    this.change(end + give(to - end, this.room))
    if (!wasPast && this._value > this._max) this.emit('past')
  }

  private run(motion: Motion): void {
    this.motion = motion
    this.motionTime = 0
    clock.everyFrames(1, this, this.step)
  }

  private step(): void {
    const motion = this.motion!
    this.motionTime += clock.delta
    const value = motion.at(this.motionTime)
    const speed = value - motion.at(this.motionTime - 1)
    const end = this.within(value)
    const hitsEnd = value !== end && motion.end !== end
    if (this.host.destroyed) this.halt()
    else if (hitsEnd && this.elastic) {
      this.run(springTo(end, value, Math.max(-mostBounce, Math.min(mostBounce, speed))))
      this.change(value)
    } else if (hitsEnd || (Math.abs(value - motion.end) < 0.3 && Math.abs(speed) < 0.01)) this.settle(motion.end)
    else this.change(value)
  }

  private halt(): void {
    this.motion = null
    clock.clear(this, this.step)
  }

  private settle(value: number): void {
    this.halt()
    this.change(this.within(value))
    this.emit('rest')
  }

  private change(value: number): void {
    if (value === this._value) return
    this._value = value
    this.place()
    this.fade()
    this.emit('scroll', value)
  }

  private fade(): void {
    const depth = (rest: number) => Math.max(0, Math.min(fadeDepth, rest))
    const { axis, host, value, max } = this
    if (axis) host.fadeEdges({ axis, start: depth(value), end: depth(max - value) })
  }

  private within(value: number): number {
    return Math.max(0, Math.min(this._max, value)) || 0
  }

  private placeOf({ x, y }: NodeEvent): number {
    return this.host.toLocal(x, y)[this._axis!]
  }

  private get room(): number {
    return this._axis === 'x' ? this.host.width : this.host.height
  }
}

/** A window on content that may be larger than itself. */
export class Panel extends UiNode {
  readonly content = new Box()
  readonly scrollX = new Scroller(this, () => this.placeContent())
  readonly scrollY = new Scroller(this, () => this.placeContent())
  private _direction: Direction = 'none'

  constructor() {
    super()
    this.clip = true
    super.add(this.content)
  }

  get direction(): Direction {
    return this._direction
  }
  set direction(direction: Direction) {
    this._direction = direction
    this.scrollX.axis = direction === 'x' || direction === 'both' ? 'x' : null
    this.scrollY.axis = direction === 'y' || direction === 'both' ? 'y' : null
    this.measureRange()
  }

  override add(child: UiNode, index?: number): this {
    this.content.add(child, index)
    return this
  }

  override find(name: string): UiNode | null {
    return this.content.find(name)
  }

  protected override onSize(): void {
    this.measureRange()
  }

  protected override onChildren(): void {
    this.measureRange()
  }

  private measureRange(): void {
    this.scrollX.setMax(this.content.displayWidth - this.width)
    this.scrollY.setMax(this.content.displayHeight - this.height)
    this.content.cached = [this.scrollX, this.scrollY].some(({ axis, max }) => axis && max > 0)
  }

  private placeContent(): void {
    this.content.moveTo(-this.scrollX.value, -this.scrollY.value)
  }
}
