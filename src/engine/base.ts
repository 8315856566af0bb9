/** Any function that takes fixed arguments first and an event's values after them. */
export type Fn<T = never> = (this: T, ...args: never[]) => unknown

/** Runs game code for the engine: what it throws goes to the page's error hook, never into the engine. */
export function call(owner: object, fn: Fn, args: readonly unknown[]): unknown {
  try {
    return Reflect.apply(fn, owner, args)
  } catch (error) {
    queueMicrotask(() => {
      throw error
    })
  }
}

/** A callback as a value. It may run any number of times. */
export class Handler<F extends Fn = Fn> {
  constructor(
    readonly owner: ThisParameterType<F> & object,
    readonly fn: F,
    readonly args: unknown[] = [],
  ) {}

  run(...values: unknown[]): unknown {
    return call(this.owner, this.fn, [...this.args, ...values])
  }
}

/** All that emitters tell, so that a misspelt one doesn't compile. */
export type EventType =
  // Pointers on nodes.
  | 'enter'
  | 'leave'
  | 'press'
  | 'move'
  | 'release'
  | 'tap'
  | 'drag'
  | 'drop'
  | 'wheel'
  // Fields, texts and sliders.
  | 'focus'
  | 'blur'
  | 'input'
  | 'submit'
  | 'link'
  // Scrollers.
  | 'scroll'
  | 'range'
  | 'past'
  | 'rest'
  // Scenes and skeletons.
  | 'built'
  | 'failed'
  | 'stopped'
  | 'event'
  // The stage, the loader and sockets.
  | 'resize'
  | 'visibility'
  | 'fail'
  | 'retry'
  | 'letters'
  | 'open'
  | 'data'
  | 'text'
  | 'error'
  | 'close'
  // What the game tells by its own nodes.
  | 'done'
  | 'fight_end'

export interface Listener {
  owner: object
  fn: Fn
  args: unknown[]
  once: boolean
  removed: boolean
}

export class Emitter {
  /** Lists are replaced, never changed, so an event under way keeps to the one that it started with. */
  private listeners: Map<EventType, readonly Listener[]> | null = null
  /** The emitters that this one listens to, so that it can leave them all at its end. */
  private heard: Set<Emitter> | null = null

  /** The same type, owner and function again replace the fixed arguments and never double the listener. */
  on<T extends object>(type: EventType, owner: T, fn: Fn<T>, ...args: unknown[]): this {
    this.listen(type, { owner, fn, args, once: false, removed: false })
    return this
  }

  once<T extends object>(type: EventType, owner: T, fn: Fn<T>, ...args: unknown[]): this {
    this.listen(type, { owner, fn, args, once: true, removed: false })
    return this
  }

  /** Without owner and function it removes all listeners of the type. */
  off(type: EventType, owner?: object, fn?: Fn): this {
    this.remove(type, listener => (!owner || listener.owner === owner) && (!fn || listener.fn === fn))
    return this
  }

  offOwner(owner: object): this {
    for (const type of this.listeners?.keys() ?? []) this.off(type, owner)
    return this
  }

  /** Whether anyone listens to the type. */
  hears(type: EventType): boolean {
    return this.listeners?.has(type) ?? false
  }

  emit(type: EventType, ...values: unknown[]): void {
    for (const listener of this.listeners?.get(type) ?? []) {
      if (listener.removed) continue
      if (listener.once) this.remove(type, other => other === listener)
      call(listener.owner, listener.fn, listener.args.length ? [...listener.args, ...values] : values)
    }
  }

  protected listen(type: EventType, listener: Listener): void {
    this.listeners ??= new Map()
    const list = this.listeners.get(type) ?? []
    const old = list.find(other => other.owner === listener.owner && other.fn === listener.fn)
    if (old) {
      old.args = listener.args
      old.once = listener.once
      return
    }
    this.listeners.set(type, [...list, listener])
    if (listener.owner instanceof Emitter && listener.owner !== this) (listener.owner.heard ??= new Set()).add(this)
    if (!list.length) this.onHears(type, true)
  }

  /** Called when a type gets its first listener or loses its last. */
  protected onHears(_type: EventType, _hears: boolean): void {}

  /** Ends all listeners on this emitter and all that it owns anywhere. */
  protected endListeners(): void {
    for (const type of this.listeners?.keys() ?? []) this.off(type)
    for (const emitter of this.heard ?? []) emitter.offOwner(this)
  }

  private remove(type: EventType, matches: (listener: Listener) => boolean): void {
    const list = this.listeners?.get(type)
    if (!list) return
    const gone = list.filter(matches)
    if (!gone.length) return
    for (const listener of gone) listener.removed = true
    const rest = list.filter(listener => !listener.removed)
    if (rest.length) this.listeners!.set(type, rest)
    else this.listeners!.delete(type)
    for (const { owner } of gone) if (owner instanceof Emitter && !this.isHeardBy(owner)) owner.heard?.delete(this)
    if (!rest.length) this.onHears(type, false)
  }

  private isHeardBy(owner: object): boolean {
    for (const list of this.listeners!.values()) if (list.some(listener => listener.owner === owner)) return true
    return false
  }
}

let source = Math.random

/** From 0 up to, but not including, 1. */
export function random(): number {
  return source()
}

/** A whole number from `from` up to, but not including, `below`. */
export function randomInt(from: number, below: number): number {
  return from + Math.floor(source() * (below - from))
}

/** Tests and replays set a source of their own; null gives back the usual one. */
export function setRandom(fn: (() => number) | null): void {
  source = fn ?? Math.random
}

/** `Object.assign` for known members only: a misspelt one doesn't compile. */
export function assign<T extends object>(target: T, ...values: Partial<NoInfer<T>>[]): T {
  return Object.assign(target, ...values)
}
