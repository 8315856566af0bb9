/** Days and weeks of the machine's time zone, as functions of a time in seconds. Weeks begin on Monday. */

export const MINUTE = 60
export const HOUR = 3600
export const DAY = 24 * HOUR
export const WEEK = 7 * DAY

/** The hours at which a day can begin. */
export const MIDNIGHT = 0
export const DAWN = 5

/** Day 0 was a Thursday. */
const FIRST_MONDAY = 4

const dateOf = (time: number) => new Date(time * 1000)

/** Hours east of Greenwich. */
export const zoneAt = (time: number): number => -dateOf(time).getTimezoneOffset() / 60

/** A number that rises by one each day at that hour. */
export const dayOf = (time: number, hour = MIDNIGHT): number => Math.floor((time + (zoneAt(time) - hour) * HOUR) / DAY)

/** A number that rises by one each Monday at that hour. */
export const weekOf = (time: number, hour = MIDNIGHT): number => Math.floor((dayOf(time, hour) - FIRST_MONDAY) / 7)

/** Monday is 1, Sunday 7. */
export const weekdayOf = (time: number, hour = MIDNIGHT): number => ((dayOf(time, hour) - FIRST_MONDAY) % 7) + 1

/** That hour of a day as `dayOf` numbers it. */
export const timeOfDay = (day: number, hour = MIDNIGHT): number => new Date(1970, 0, 1 + day, hour).getTime() / 1000

/** The first time after this one at which it is that hour. */
export const nextDay = (time: number, hour = MIDNIGHT): number => timeOfDay(dayOf(time, hour) + 1, hour)

/** The first time after this one at which it is that hour of a Monday. */
export const nextWeek = (time: number, hour = MIDNIGHT): number =>
  timeOfDay((weekOf(time, hour) + 1) * 7 + FIRST_MONDAY, hour)

/** "2026-03-09 17:05:00", as the web backend writes times. */
export const timeText = (time: number): string =>
  dateOf(time + zoneAt(time) * HOUR)
    .toISOString()
    .slice(0, 19)
    .replace('T', ' ')

/** Ten o'clock on a Monday. A world that opens then has the same days, whenever a test or a tool starts it. */
export const A_MONDAY = new Date(2030, 0, 7, 10).getTime() / 1000
