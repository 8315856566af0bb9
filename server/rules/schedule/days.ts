import { dayOf, MIDNIGHT, timeOfDay, weekOf } from '../../calendar'
import { advance, now } from '../../clock'
import type { Game } from '../../game'
import { perRole, type Role } from '../../role'

/** The day of the server: 1 is the one on which it opened. */
export const serverDay = (game: Game, time = now()): number => dayOf(time) - dayOf(game.opened) + 1

/** When a day of the server begins, or that hour of it. */
export const startOfServerDay = (game: Game, day: number, hour = MIDNIGHT): number =>
  timeOfDay(dayOf(game.opened) + day - 1, hour)

/** Moves the world forward to the same hour of that day. It never goes back. */
export function goToDay(game: Game, day: number): void {
  const days = day - serverDay(game)
  if (days > 0) advance(timeOfDay(dayOf(now()) + days) - timeOfDay(dayOf(now())))
}

/**
 * State that begins anew whenever `periodOf` gives another number: a season, a round of an activity.
 * `end` gets the old state once, when the new one is first asked for.
 */
export function perPeriod<T extends object>(
  name: string,
  periodOf: (role: Role) => number,
  first: (role: Role) => T,
  end?: (role: Role, old: T, period: number) => void,
): (role: Role) => T {
  const state = perRole(name, role => ({ ...first(role), period: periodOf(role) }))
  return role => {
    const old = state(role)
    if (old.period === periodOf(role)) return old
    role.states.forget(name)
    end?.(role, old, old.period)
    return state(role)
  }
}

/** Counts of the day, as a record: `const today = perDay('tower.day', () => ({ resets: 0 }))`, `today(role).resets++`. */
export const perDay = <T extends object>(name: string, first: (role: Role) => T, hour = MIDNIGHT) =>
  perPeriod(name, () => dayOf(now(), hour), first)

/** Counts of the week, which begins on Monday. */
export const perWeek = <T extends object>(name: string, first: (role: Role) => T, hour = MIDNIGHT) =>
  perPeriod(name, () => weekOf(now(), hour), first)
