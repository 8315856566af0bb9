import type { Game } from './game'

const kinds = ['fail', 'late', 'drop'] as const
/** `fail`: no answer to a message, status 500 to a web request. `late`: answered after `ms`. `drop`: the line is cut. */
export type FaultKind = (typeof kinds)[number]

export interface Fault {
  /** Message id or web path. */
  on: number | string
  kind: FaultKind
  ms: number
  /** How many more requests it meets. */
  times: number
}

/** Failures that a test orders ahead of the requests that shall meet them. */
export class Faults {
  private list: Fault[] = []

  order(on: number | string, kind: FaultKind, options: { ms?: number; times?: number } = {}): void {
    this.list.push({ on, kind, ms: options.ms ?? 1000, times: options.times ?? 1 })
  }

  clear(): void {
    this.list = []
  }

  take(on: number | string): Fault | undefined {
    const fault = this.list.find(entry => entry.on === on && entry.times > 0)
    if (fault) fault.times--
    return fault
  }
}

/** Lets a test in another process order them: GET /test/fault?on=1451&kind=late&ms=500&times=2, and /test/clear. */
export function openControl(game: Game): void {
  game.get('test/clear', () => {
    game.faults.clear()
    return 'cleared'
  })
  game.get('test/fault', query => {
    const on = query.get('on') ?? ''
    const kind = kinds.find(name => name === query.get('kind'))
    if (!on || !kind) throw new Error('needs "on" and "kind"')
    const numbers = { ms: Number(query.get('ms') ?? 1000), times: Number(query.get('times') ?? 1) }
    game.faults.order(Number(on) || on, kind, numbers)
    return 'ordered'
  })
}
