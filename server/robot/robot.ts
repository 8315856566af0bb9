import type { IconType } from '../../src/declarations/IconType'
import { MINUTE } from '../calendar'
import { advance, now } from '../clock'
import type { Role } from '../role'
import { countOf } from '../rules/economy/goods'
import { capacityOf } from '../rules/hero/attributes'
import { Player } from '../test-player'

/** What a player does with one feature at a visit. It reads what the screens would show, and only acts by requests. */
export interface Habit {
  name: string
  /** The habit begins when the first of them opens. */
  icons: [IconType, ...IconType[]]
  /** What else it waits for. */
  isOpen?(role: Role): boolean
  /** Seconds between two visits, if not the usual. */
  pause?: number
  /** Also for when nothing else is to be done, as long as its tries last. */
  isPastime?: true
  play(robot: Robot, role: Role): void
}

type Request = [id: number, format?: string, ...values: unknown[]]

/** Seconds: a tap with a look at its answer, a fight's way in and out, and each of its blows. */
const TAP = 1.5
const CURTAIN = 6
const BLOW = 1.3
/** An error code, and the lack of shells or coins. */
const REFUSALS = [700, 2003, 2004]
const FIGHT = 1300
/** After a defeat a player comes back so much stronger, or after so long. */
const STRONGER = 1.04
const SULK = 20 * MINUTE

/** A player whose every act takes the time that it would take a person. */
export class Robot {
  /** Requests that were granted. */
  acts = 0
  defeats = 0
  private player: Player
  private hasWon = false
  private readonly lost = new Map<string, { power: number; time: number }>()
  /** The clock only knows whole seconds. */
  private owed = 0

  constructor(readonly role: Role) {
    this.player = new Player(role)
  }

  comeBack(): void {
    this.player = new Player(this.role)
  }

  has(item: number): number {
    return countOf(this.role, item)
  }

  wait(seconds: number): void {
    this.owed += seconds
    const whole = Math.floor(this.owed)
    this.owed -= whole
    if (whole) advance(whole)
  }

  /** For what only shows something. Gives what was heard. */
  look(...request: Request): Player {
    return this.player.send(...request)
  }

  /** Tells whether the request was granted. One that isn't takes no time: a player sees that before tapping. */
  ask(...request: Request): boolean {
    return this.askWithin(TAP, ...request)
  }

  askWithin(seconds: number, ...request: Request): boolean {
    const { heard } = this.player.send(...request)
    if (!heard.length || heard.some(id => REFUSALS.includes(id))) return false
    const [, won, blows] = (heard.includes(FIGHT) && this.player.last(FIGHT, 'cch')) || []
    this.hasWon = won === 1
    this.acts++
    this.wait(blows ? CURTAIN + BLOW * blows : seconds)
    return true
  }

  /** As often as it is granted. */
  repeat(...request: Request): void {
    while (this.ask(...request));
  }

  /** Claims whatever is ready among so many rows. The row's number is the request's last value. */
  claimAny(rows: number, ...request: Request): void {
    for (let row = 0; row < rows; row++) this.repeat(...([...request, row] as Request))
  }

  /** Fights, unless the last defeat there is still fresh. Tells whether it has won. */
  dare(place: string, ...request: Request): boolean {
    const last = this.lost.get(place)
    const power = capacityOf(this.role)
    if (last && power < STRONGER * last.power && now() < last.time + SULK) return false
    if (!this.ask(...request)) return false
    if (this.hasWon) return true
    this.defeats++
    this.lost.set(place, { power, time: now() })
    return false
  }
}

export const best = <T>(list: Iterable<T>, worthOf: (entry: T) => number): T | undefined =>
  [...list].sort((a, b) => worthOf(b) - worthOf(a))[0]

/** The first so many entries that are alike. */
export function alike<T>(list: Iterable<T>, count: number, kindOf: (entry: T) => number): T[] | undefined {
  const all = [...list]
  return all
    .map(entry => all.filter(other => kindOf(other) === kindOf(entry)).slice(0, count))
    .find(group => group.length === count)
}
