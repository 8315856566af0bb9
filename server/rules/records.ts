import { perRole, type Role } from '../role'

/** At this hour the counts of the day begin anew. */
export const RESET_HOUR = 5

interface Count {
  day: number
  total: number
}

const today = () => {
  const date = new Date()
  date.setHours(date.getHours() - RESET_HOUR)
  return date.toDateString()
}

const state = perRole(() => ({ date: today(), counts: new Map<number, Count>() }))

/** How often a role did things, by the number of the thing. */
export function records(role: Role): Map<number, Count> {
  const { counts, date } = state(role)
  if (date !== today()) {
    state(role).date = today()
    for (const count of counts.values()) count.day = 0
  }
  return counts
}

export function countRecord(role: Role, id: number): void {
  const { day, total } = records(role).get(id) ?? { day: 0, total: 0 }
  records(role).set(id, { day: day + 1, total: total + 1 })
  role.push(2727, 'HHi', id, day + 1, total + 1)
}
