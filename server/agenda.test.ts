/*
 * Checks that the agenda does its jobs at the right world time when the clock is moved far ahead,
 * and that daily and weekly counts end on the second.
 */
import { expect, test } from 'vitest'
import { A_MONDAY, DAWN, DAY, HOUR, nextWeek, timeText, weekdayOf } from './calendar'
import { advance, now } from './clock'
import { perRole } from './role'
import { goToDay, perDay, perWeek, serverDay } from './rules/schedule/days'
import { game, log, play } from './test-play'

test('eight days pass with the messages of each sent once, and the player gets the new time', () => {
  const player = play()
  const mondays: string[] = []
  game.agenda.repeat(nextWeek, () => mondays.push(timeText(now())))
  player.forget()
  goToDay(game, 9)
  expect(player.heard.filter(id => id === 2730 || id === 2731)).toEqual(Array(8).fill([2730, 2731]).flat())
  // From Monday the 7th at ten to Tuesday the 15th, one Monday midnight is passed.
  expect(mondays).toEqual(['2030-01-14 00:00:00'])
  expect([serverDay(game), weekdayOf(now()), player.last(9001, 'I')]).toEqual([9, 2, [A_MONDAY + 8 * DAY]])
})

const alarm = perRole('alarm', () => ({ at: 0 }))

test('jobs run in order at the time that their state has then; one that fails stops no other', () => {
  const [ann, bob] = [play('ann').role, play('bob').role]
  const done: string[] = []
  const note = (name: string) => done.push(`${name} ${now() - A_MONDAY}`)
  game.agenda.due(
    role => alarm(role).at,
    role => {
      note(role.name)
      if (role === ann) alarm(role).at = 0
    },
  )
  game.agenda.worldDue(
    () => JSON.parse('a damaged state'),
    () => {},
  )
  game.agenda.after(20, () => game.agenda.after(5, () => note('later')))
  game.agenda.after(22, () => note('called off'))()
  // At second 15 this sets ann's alarm to a time long gone. The job then runs at 15, not at -85,
  // and her alarm at 40 is no more.
  game.agenda.after(15, () => {
    alarm(ann).at = now() - 100
  })
  alarm(ann).at = now() + 40
  alarm(bob).at = now() + 10
  advance(HOUR)
  expect(done).toEqual(['bob 10', 'ann 15', 'later 25'])
  // The unreadable state is logged once though it is read before each job. Bob's alarm is never
  // cleared, so it is logged and not run again.
  expect(log.splice(0)).toEqual([
    expect.stringContaining('Reading a due time'),
    expect.stringContaining('left its time standing'),
  ])
})

// Seconds left from Monday at ten: 14 hours to midnight, 19 to five the next morning, 6 days and
// 14 hours to the next Monday.
test.each([
  ['day', perDay('test.day', () => ({ count: 0 })), 14 * HOUR],
  ['day from dawn', perDay('test.dawn', () => ({ count: 0 }), DAWN), 19 * HOUR],
  ['week', perWeek('test.week', () => ({ count: 0 })), 6 * DAY + 14 * HOUR],
])('a count of the %s lasts to its last second', (_, counts, left) => {
  const { role } = play()
  counts(role).count++
  advance(left - 1)
  expect(counts(role).count).toBe(1)
  advance(1)
  expect(counts(role).count).toBe(0)
})
