import { beforeEach, expect, test } from 'vitest'
import { advance, now } from '../../clock'
import { game, play } from '../../test-play'
import { Matching } from './matching'

const WAIT = 5
const ROUND = 10
const seated: string[] = []

const matching: Matching<{ rounds: number }> = new Matching('test', {
  size: 3,
  level: 1,
  wait: WAIT,
  begin: () => ({ play: { rounds: 0 }, dueAt: now() + ROUND }),
  seated: role => seated.push(role.account),
  step(team, world) {
    team.dueAt += ROUND
    if (++team.play.rounds === 2) matching.disband(world, team)
  },
})

beforeEach(() => {
  seated.length = 0
  matching.open(game)
})

test('those who wait together play together, and other players take the free places', () => {
  const [ann, bob, cat] = [play('ann').role, play('bob').role, play('cat').role]
  matching.join(ann)
  matching.join(cat, 1)
  advance(WAIT - 1)
  matching.join(bob)
  expect(matching.join(bob)).toBe(false)
  advance(1)

  const team = matching.teamOf(ann)!
  expect(seated).toEqual(['ann', 'bob', 'cat'])
  expect(matching.membersOf(game, team).map(role => role.isBot)).toEqual([false, false, true])
  expect(matching.teamOf(cat)).not.toBe(team)
  expect([matching.waitingSince(bob), matching.join(bob)]).toEqual([0, false])

  advance(2 * ROUND)
  expect(matching.teams(game)).toEqual([])
})

test('a full queue starts at once, without whoever has left it', () => {
  const roles = ['ann', 'bob', 'cat', 'dan'].map(account => play(account).role)
  matching.join(roles[0]!)
  matching.cancel(roles[0]!)
  for (const role of roles.slice(1)) matching.join(role)
  expect(seated).toEqual(['bob', 'cat', 'dan'])
})
