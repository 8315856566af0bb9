import { call, type Fn } from './base'

interface Pending {
  owner: object
  fn: Fn
  args: unknown[]
  /** When it runs next, and how far its turns lie apart; null for a single call. */
  due: number
  every: number | null
  order: number
  ended: boolean
}

/** Calls that wait for their time, one for each pair of owner and function. */
class Calls {
  private readonly owners = new Map<object, Map<Fn, Pending>>()
  private started = 0

  get empty(): boolean {
    return !this.owners.size
  }

  add(owner: object, fn: Fn, args: unknown[], due: number, every: number | null = null): void {
    this.end(owner, fn)
    const pending = { owner, fn, args, due, every, order: this.started++, ended: false }
    const owned = this.owners.get(owner)
    if (owned) owned.set(fn, pending)
    else this.owners.set(owner, new Map([[fn, pending]]))
  }

  end(owner: object, fn: Fn): void {
    const owned = this.owners.get(owner)
    const pending = owned?.get(fn)
    if (!pending) return
    pending.ended = true
    owned!.delete(fn)
    if (!owned!.size) this.owners.delete(owner)
  }

  endOwner(owner: object): void {
    for (const fn of this.owners.get(owner)?.keys() ?? []) this.end(owner, fn)
  }

  /** Runs what is due now; what these calls start waits for the next run. */
  run(now: number): void {
    const due: Pending[] = []
    for (const owned of this.owners.values()) {
      for (const pending of owned.values()) if (pending.due <= now) due.push(pending)
    }
    due.sort((a, b) => a.due - b.due || a.order - b.order)
    for (const pending of due) {
      if (pending.ended) continue
      const { owner, fn, args, every } = pending
      if (every === null) this.end(owner, fn)
      else pending.due += every * (Math.floor((now - pending.due) / every) + 1)
      call(owner, fn, args)
    }
  }
}

/** Calls that ask for each other for ever must not hold up the frame: after so many rounds the rest waits. */
const MAX_ROUNDS = 100

const timers = new Calls()
const frameCalls = new Calls()
const laterCalls = new Calls()

/** Milliseconds and frames that the clock ran without its pauses. */
let time = 0
let turn = 0

/** The parts of a frame that the modules above fill in, in the order in which they run. */
export const frame = {
  tweens: (_now: number) => {},
  skeletons: (_now: number) => {},
  draw: () => {},
  /** Milliseconds since the last frame began; 0 where only `step` moves the clock. */
  age: () => 0,
}

/** The present moment on the scale that stands still in a pause. */
export function playTime(): number {
  return clock.paused ? time : time + frame.age()
}

/** The one clock. Timers and frame calls replace the one that the same owner and function still have pending. */
export const clock = {
  /** Milliseconds since the start, and those of the last frame. */
  now: 0,
  delta: 0,
  paused: false,
  /** A frame runs, or what went wrong in it is told. */
  inFrame: false,

  once<T extends object>(ms: number, owner: T, fn: Fn<T>, ...args: unknown[]): void {
    frameCalls.end(owner, fn)
    timers.add(owner, fn, args, playTime() + ms)
  },

  /** Runs at most once a frame, keeps its average rate and makes up no missed turns. */
  loop<T extends object>(ms: number, owner: T, fn: Fn<T>, ...args: unknown[]): void {
    const every = Math.max(ms, 1)
    frameCalls.end(owner, fn)
    timers.add(owner, fn, args, playTime() + every, every)
  },

  /** Runs once, after n frames. */
  frames<T extends object>(n: number, owner: T, fn: Fn<T>, ...args: unknown[]): void {
    timers.end(owner, fn)
    frameCalls.add(owner, fn, args, turn + n)
  },

  everyFrames<T extends object>(n: number, owner: T, fn: Fn<T>, ...args: unknown[]): void {
    const every = Math.max(n, 1)
    timers.end(owner, fn)
    frameCalls.add(owner, fn, args, turn + every, every)
  },

  /** Runs once at the end of the frame, before drawing, however often it was asked for. */
  later<T extends object>(owner: T, fn: Fn<T>, ...args: unknown[]): void {
    laterCalls.add(owner, fn, args, 0)
  },

  clear(owner: object, fn: Fn): void {
    for (const calls of [timers, frameCalls, laterCalls]) calls.end(owner, fn)
  },

  clearAll(owner: object): void {
    for (const calls of [timers, frameCalls, laterCalls]) calls.endOwner(owner)
  },

  /** Stops timers, frame calls, tweens and skeletons; `later`, input and drawing go on. */
  pause(): void {
    clock.paused = true
  },

  resume(): void {
    clock.paused = false
  },

  /** Runs one frame. */
  step(ms: number): void {
    clock.now += ms
    clock.delta = ms
    if (!clock.paused) {
      time += ms
      turn++
      timers.run(time)
      frameCalls.run(turn)
    }
    if (!clock.paused) {
      frame.tweens(time)
      frame.skeletons(time)
    }
    for (let round = 0; !laterCalls.empty && round < MAX_ROUNDS; round++) laterCalls.run(0)
    frame.draw()
  },
}
