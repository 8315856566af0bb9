import type { ActivityDefinition, DailyActivityType } from '../../src/declarations/scheduled'
import { now } from '../clock'
import type { Game } from '../game'
import type { Role } from '../role'
import { serverDay, startOfServerDay } from './days'

interface Plan<Variant> {
  /** The day of the server on which the first run begins. */
  firstDay: number
  days: number
  /** Days between two runs. */
  pause?: number
  openLevel: number
  /** The runs go through them in turn. */
  variants: readonly Variant[]
}

export interface Run {
  /** From 1. */
  id: number
  start: number
  end: number
  variant: number
}

export const timetables = new Map<DailyActivityType, Timetable<object>>()

/** When a kind of activity runs, for ever. Making one is enough: clients are told, and the backend serves it. */
export class Timetable<Variant extends object> {
  constructor(
    readonly kind: DailyActivityType,
    private readonly plan: Plan<Variant>,
  ) {
    if (timetables.has(kind)) throw new Error(`Two features schedule the activity ${kind}`)
    timetables.set(kind, this)
  }

  /** The run at that time, or else the next one. */
  run(game: Game, time = now()): Run {
    const { firstDay, days, pause = 0 } = this.plan
    const before = Math.floor((serverDay(game, time) - firstDay + pause) / (days + pause))
    return this.runById(game, Math.max(0, before) + 1)
  }

  variant(game: Game): Variant {
    return this.plan.variants[this.run(game).variant]!
  }

  isRunning(game: Game): boolean {
    return this.run(game).start <= now()
  }

  isOpenTo(role: Role): boolean {
    return role.level >= this.plan.openLevel && this.isRunning(role.game)
  }

  definition(game: Game, id: number): ActivityDefinition<Variant> {
    const { start, end } = this.runById(game, id)
    const { openLevel, variants } = this.plan
    return { activity_open_time: start, activity_time: end - start, open_level: openLevel, data: variants }
  }

  private runById(game: Game, id: number): Run {
    const { firstDay, days, pause = 0, variants } = this.plan
    const day = firstDay + (id - 1) * (days + pause)
    const variant = (id - 1) % variants.length
    return { id, start: startOfServerDay(game, day), end: startOfServerDay(game, day + days), variant }
  }
}
