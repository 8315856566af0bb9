import { call } from './base'
import { frame, playTime } from './clock'

export type Ease = 'linear' | 'circIn' | 'circOut' | 'backOut' | 'quintOut' | 'sineInOut'

const OVERSHOOT = 1.70158

export const easings: Record<Ease, (t: number) => number> = {
  linear: t => t,
  circIn: t => 1 - Math.sqrt(1 - t * t),
  circOut: t => Math.sqrt(1 - (t - 1) ** 2),
  backOut: t => 1 + (OVERSHOOT + 1) * (t - 1) ** 3 + OVERSHOOT * (t - 1) ** 2,
  quintOut: t => 1 + (t - 1) ** 5,
  sineInOut: t => (1 - Math.cos(Math.PI * t)) / 2,
}

export interface TweenOptions {
  ease?: Ease
  done?: () => void
}

type Values = Record<string, number>

/** What moves from frame to frame. */
interface Motion {
  advance(now: number): void
}

const motions = new Set<Motion>()

frame.tweens = now => {
  for (const motion of [...motions]) if (motions.has(motion)) call(motion, motion.advance, [now])
}

function read(target: Values, names: Values): Values {
  const values: Values = {}
  for (const name in names) values[name] = target[name]!
  return values
}

/** Puts the values between two states; at 1 the end stands exactly. */
function blend(target: Values, from: Values, to: Values, part: number): void {
  for (const name in to) target[name] = part === 1 ? to[name]! : from[name]! + (to[name]! - from[name]!) * part
}

function partOf(spent: number, ms: number): number {
  return spent < ms ? Math.max(spent / ms, 0) : 1
}

/** Nodes take no more values once they are destroyed, and nobody waits for their tweens. */
function isDestroyed(target: object): boolean {
  return (target as { destroyed?: boolean }).destroyed === true
}

const tweensOf = new WeakMap<object, Set<Tween>>()

/** A running tween; `tween` and `tweenFrom` make it. */
export class Tween implements Motion {
  private readonly began = playTime()
  private readonly from: Values

  constructor(
    private readonly target: Values,
    private readonly to: Values,
    private readonly ms: number,
    private readonly options: TweenOptions,
  ) {
    this.from = read(target, to)
    if (isDestroyed(target)) return
    const others = tweensOf.get(target) ?? new Set()
    for (const other of others) other.yieldTo(to)
    tweensOf.set(target, others.add(this))
    motions.add(this)
  }

  stop(): void {
    motions.delete(this)
    tweensOf.get(this.target)?.delete(this)
  }

  advance(now: number): void {
    const part = partOf(now - this.began, this.ms)
    const { ease = 'linear', done } = this.options
    blend(this.target, this.from, this.to, part === 1 ? 1 : easings[ease](part))
    if (part < 1 || !motions.has(this)) return
    this.stop()
    if (done) call(this.target, done, [])
  }

  /** A newer tween takes its properties from this one, which ends when none is left. */
  private yieldTo(newer: Values): void {
    const taken = Object.keys(this.to).filter(name => name in newer)
    for (const name of taken) delete this.to[name]
    if (taken.length && !Object.keys(this.to).length) this.stop()
  }
}

/** Runs from the present values to the given ones. */
export function tween(target: object, to: Values, ms: number, options: TweenOptions = {}): Tween {
  return new Tween(target as Values, { ...to }, ms, options)
}

/** Sets the given values at once and runs back to the present ones. */
export function tweenFrom(target: object, from: Values, ms: number, options: TweenOptions = {}): Tween {
  const to = read(target as Values, from)
  Object.assign(target, from)
  return tween(target, to, ms, options)
}

export function stopTweens(target: object): void {
  for (const running of tweensOf.get(target) ?? []) running.stop()
}

export interface TimelineStep {
  props: Values
  duration: number
}

/** Runs its steps once, linearly, one after another. */
export class Timeline implements Motion {
  private readonly target: Values
  private at = 0
  private from: Values | null = null
  /** Milliseconds spent in the present step, and the moment up to which they are counted. */
  private spent = 0
  private counted = 0
  private ended = false

  constructor(
    target: object,
    private readonly steps: readonly TimelineStep[],
    private readonly done?: () => void,
  ) {
    this.target = target as Values
  }

  play(): void {
    if (this.ended || motions.has(this)) return
    this.counted = playTime()
    motions.add(this)
  }

  destroy(): void {
    this.ended = true
    motions.delete(this)
  }

  advance(now: number): void {
    if (isDestroyed(this.target)) this.destroy()
    this.spent += now - this.counted
    this.counted = now
    while (motions.has(this)) {
      const step = this.steps[this.at]
      if (!step) {
        this.destroy()
        if (this.done) call(this.target, this.done, [])
        return
      }
      this.from ??= read(this.target, step.props)
      const part = partOf(this.spent, step.duration)
      blend(this.target, this.from, step.props, part)
      if (part < 1) return
      this.spent -= step.duration
      this.at++
      this.from = null
    }
  }
}
