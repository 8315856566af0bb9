import type { ActivityDefinition, DailyActivityType } from '../../../src/declarations/features/scheduled'
import { now } from '../../clock'
import type { Game } from '../../game'
import type { Role } from '../../role'
import { serverDay, startOfServerDay } from './days'

interface Plan<Variant> {
  /** The day of the server on which the first run begins. */
  firstDay: number
  days: number
  /** Days between two runs. */
  pause?: number
  /** The day on which the second run begins, where that is later than the pause would have it. */
  secondDay?: number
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
    const day = serverDay(game, time)
    if (day < firstDay + days) return this.runById(game, 1)
    return this.runById(game, 2 + Math.max(0, Math.floor((day - this.secondDay + pause) / (days + pause))))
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

  private get secondDay(): number {
    const { firstDay, days, pause = 0, secondDay } = this.plan
    return secondDay ?? firstDay + days + pause
  }

  private runById(game: Game, id: number): Run {
    const { firstDay, days, pause = 0, variants } = this.plan
    const day = id > 1 ? this.secondDay + (id - 2) * (days + pause) : firstDay
    const variant = (id - 1) % variants.length
    return { id, start: startOfServerDay(game, day), end: startOfServerDay(game, day + days), variant }
  }
}
