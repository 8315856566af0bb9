import { mainLine } from '../../../assets/tasks/main-line'
import { DAWN } from '../../calendar'
import { perRole, type Role } from '../../role'
import { perDay } from '../schedule/days'

interface Count {
  day: number
  total: number
}

/** The rich account has come to the last task. */
const totals = perRole('records', ({ rich }) => new Map(rich ? mainLine.slice(0, -1).map(({ id }) => [id, 1]) : []))
const today = perDay('records.day', () => ({ counts: new Map<number, number>() }), DAWN)

/** How often a role did things, by the number of the thing. */
export function records(role: Role): Map<number, Count> {
  const { counts } = today(role)
  return new Map([...totals(role)].map(([id, total]) => [id, { day: counts.get(id) ?? 0, total }]))
}

export function countRecord(role: Role, id: number): void {
  const { day, total } = records(role).get(id) ?? { day: 0, total: 0 }
  today(role).counts.set(id, day + 1)
  totals(role).set(id, total + 1)
  role.push(2727, 'HHi', id, day + 1, total + 1)
}
