import { clock, frame, playTime } from '../clock'
import { UiNode } from '../nodes/node'
import { applyLook } from '../pixi/looks'
import { stopTweens } from '../tween'
import { Figure } from './figure'
import { type Clip, Rig } from './pose'
import type { SkeletonFile } from './skeleton-format'

/** What plays; `clip` is null where the file lacks the name. */
interface Play {
  clip: Clip | null
  loop: boolean
  from: number
  to: number
}

/** A node as it comes into the world, but hidden: what waits in a pool isn't shown. */
const untouched = {
  name: '',
  x: 0,
  y: 0,
  scaleX: 1,
  scaleY: 1,
  rotation: 0,
  skewX: 0,
  skewY: 0,
  pivotX: 0,
  pivotY: 0,
  left: null,
  right: null,
  top: null,
  bottom: null,
  centerX: null,
  centerY: null,
  alpha: 1,
  depth: 0,
  gray: false,
  colors: null,
  clip: false,
  touch: 'auto',
  hitRect: null,
  visible: false,
} as const

/** All whose time runs. */
const running = new Set<Skeleton>()

frame.skeletons = now => {
  for (const skeleton of [...running]) if (running.has(skeleton)) skeleton.advance(now)
}

/** An animated figure. Events: stopped, at the natural end of an animation played once; event (name). */
export class Skeleton extends UiNode {
  rate = 1
  animations: string[] = []
  private figure: Figure | null = null
  private rig: Rig | null = null
  /** How it was dressed while it had no file. */
  private clothes: (() => void)[] = []
  private playback: Play | null = null
  /** What it was last told to play. */
  private last = ''
  private time = 0
  /** The moment on the clock up to which the animation has run. */
  private reached = 0

  /** `file` is what the loader holds; without one the skeleton shows nothing, but its animations end all the same. */
  constructor(file: SkeletonFile | null) {
    super()
    if (file) this.take(file)
  }

  /** For a file that comes late: the skeleton goes on with what it plays and wears, or stands as it ended. */
  take(file: SkeletonFile): void {
    this.animations = Object.keys(file.animations)
    this.rig = Rig.of(file)
    this.figure = new Figure(this.rig)
    this.view2d.addChild(this.figure.view)
    this.onLook(this.look)
    for (const wear of this.clothes.splice(0)) wear()
    const clip = this.rig.clips.get(this.last)
    if (this.playback) this.play(this.last, this.playback.loop)
    else if (clip) this.figure.showAt(clip, clip.length)
  }

  get playing(): boolean {
    return running.has(this)
  }

  /** Milliseconds; 0 for a name that the file lacks. */
  lengthOf(name: string): number {
    return this.rig?.clips.get(name)?.length ?? 0
  }

  /** Starts anew, also when the same animation plays already. `from` and `to` choose a part, in milliseconds. */
  play(name: string, loop = false, from = 0, to = Number.POSITIVE_INFINITY): void {
    if (this.destroyed) return
    const clip = this.rig?.clips.get(name) ?? null
    const end = Math.min(to, clip?.length ?? 0)
    this.last = name
    this.playback = { clip, loop, from: Math.min(from, end), to: end }
    this.time = this.playback.from
    if (!running.has(this)) {
      this.reached = playTime()
      running.add(this)
    }
    this.show()
  }

  /** Ends the animation where it stands. */
  stop(): void {
    this.playback = null
    running.delete(this)
  }

  /** @internal One step of the frame; `now` is the clock's time at its start. */
  advance(now: number): void {
    const { playback } = this
    if (!playback || now <= this.reached) return
    const { clip, loop, from, to } = playback
    const before = this.time
    const length = to - from
    const time = before + (now - this.reached) * this.rate
    this.reached = now
    const ended = time >= to
    this.time = !ended ? time : loop && length > 0 ? from + ((time - from) % length) : to
    this.show()
    for (const [ms, name] of clip?.events ?? []) {
      const passed = ended ? ms >= before || (loop && ms < this.time) : ms >= before && ms < this.time
      if (passed && ms >= from && ms <= to) this.emit('event', name)
      if (this.playback !== playback) return
    }
    if (!ended || loop) return
    this.stop()
    this.emit('stopped')
  }

  /** Slots that the skin doesn't name keep their own piece. */
  showSkin(name: string): void {
    if (this.figure) this.figure.showSkin(name)
    else this.clothes.push(() => this.showSkin(name))
  }

  /** Shows another picture in a slot of this skeleton alone: null empties it, undefined gives back its own. */
  setSlot(name: string, path: string | null | undefined): void {
    if (this.destroyed) return
    if (this.figure) this.figure.setSlot(this.rig!.slotIndex(name), path)
    else this.clothes.push(() => this.setSlot(name, path))
  }

  /** Makes it as good as new for its next user. Slots and skin stay. */
  reset(): void {
    if (this.destroyed) return
    this.stop()
    this.removeSelf()
    for (const child of [...this.children]) child.destroy()
    this.endListeners()
    clock.clearAll(this)
    stopTweens(this)
    Object.assign(this, untouched)
    this.show()
  }

  protected override onLook(index: number): void {
    if (this.figure) applyLook(this.figure.view, index)
  }

  protected override onDestroy(): void {
    this.stop()
    this.figure?.leavePictures()
  }

  private show(): void {
    this.figure?.showAt(this.playback?.clip ?? null, this.time)
  }
}
