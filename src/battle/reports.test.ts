/*
 * Sends hand-made battle reports, many of them inconsistent, into a fight and checks that it still
 * ends with the expected hit points. `send` pushes the two fighters (slots 0 and 6, 1000 hit
 * points each), then an optional brief that splits the entries into rounds, then the entries
 * themselves. The first two tests play the fight through and read the final state; the last one
 * reads only how the entries were split into turns.
 */
import { expect, test } from 'vitest'
import { BuffType as BT, FBType, ObjectType } from '../declarations/battle'
import { ctrl, hitPoints, is_ended, playToEnd, push } from './test-fights'

type Numbers = readonly number[]
interface Damaged {
  brief?: Numbers[]
  rounds?: number
  entries?: Numbers[]
  count?: number
}

/** Sends a report by hand: rounds as [begin, end, main], entries as [actor, target, skill, count, buff, result, change]. */
function send({ brief, rounds = brief?.length ?? 1, entries = [], count = entries.length }: Damaged): void {
  push(1301, message => {
    message.WriteFMT('ccH', [FBType.FT_ADVENTURE, 0, 1])
    message.WriteFMT('HhHhHhiiii', [0, 0, 0, 0, 0, 0, 1000, 1000, 0, 0])
    message.WriteFMT('hhhhhhhhcccc', [-1, -1, -1, -1, 0, -1, -1, 0, 0, 0, 0, -1])
    message.WriteFMT('Hcccchii', [1, 6, ObjectType.Monster, 0, 0, 0, 1000, 1000])
  })
  if (brief) {
    push(1302, message => {
      message.WriteFMT('i', [brief.length])
      for (const round of brief) message.WriteFMT('cch', round)
    })
  }
  // `rounds` and `count` go out as given, not as counted from the entries written below, so that a
  // case can make them disagree: the negative case announces -7 rounds and -1 entries but still
  // carries one blow.
  push(1300, message => {
    message.WriteFMT('cch', [rounds, 1, count])
    for (const [actor, target, skill, strike, buff, result, change] of entries) {
      message.WriteFMT('cchcccc', [actor, target, skill, strike, -1, buff, 1])
      message.WriteFMT('hcci', [0, 0, result, change])
    }
  })
}
/**
 * Slot 0 strikes slot 6 for 100, so two blows that count leave 800 of 1000.
 */
const blow = [0, 6, 0, 1, 0, 0, -100]

test.each<[string, Damaged, hp: number]>([
  ['no brief', { entries: [blow] }, 1000],
  ['no entries', { brief: [[0, 0, 3]] }, 1000],
  [
    'fewer entries than the brief says',
    {
      brief: [
        [0, 0, 2],
        [3, 3, 9],
        [0, 0, 1],
      ],
      entries: [blow, blow, blow],
    },
    800,
  ],
  [
    'fewer rounds than the brief says',
    {
      brief: [
        [0, 0, 1],
        [0, 0, 1],
      ],
      rounds: 1,
      entries: [blow, blow],
    },
    900,
  ],
  ['more rounds than the brief says', { brief: [[0, 0, 1]], rounds: 100, entries: [blow, blow] }, 900],
  [
    'negative counts',
    {
      brief: [
        [-3, -3, 1],
        [-1, 0, -5],
      ],
      rounds: -7,
      count: -1,
      entries: [blow],
    },
    1000,
  ],
  ['a strike from an empty slot', { brief: [[0, 0, 2]], entries: [[4, 6, 0, 1, 0, 0, -5], blow] }, 900],
  ['a counter-attack first', { brief: [[0, 0, 2]], entries: [[0, 6, 0, 0, 0, 0, -100], blow] }, 800],
  [
    'strikes of rare beasts',
    { brief: [[2, 0, 1]], entries: [[0, 6, 0, 1, 0, 0, -5], [7, 0, 0, 1, 0, 0, -5], blow] },
    900,
  ],
  [
    'thirty thousand empty entries',
    { brief: [[0, 0, 30_000]], entries: Array(30_000).fill([0, 6, 0, 1, 3, -1, 0]) },
    1000,
  ],
])('a report with %s ends in the result screen', (_, damaged, hp) => {
  send(damaged)
  playToEnd(50)
  expect(is_ended()).toBe(true)
  expect(hitPoints()).toEqual([
    [0, 1000],
    [6, hp],
  ])
})

test('no kind of buff stops a fight, as a step of its own or with a strike', () => {
  const heals = (buff: BT) => buff === BT.BT_REALIVE || (buff >= BT.BT_RECOVER_BEGIN && buff <= BT.BT_RECOVER_END)
  const kinds = Array.from({ length: BT.BT_COUNT }, (_, buff) => [buff, heals(buff) ? 900 : 0] as const)
  const steps = kinds.map(([buff, hp]) => [0, 6, 32, 1, buff, -1, hp])
  const attached = kinds.flatMap(([buff, hp]) => [blow, [0, 6, 0, -1, buff, 0, buff === BT.BT_HP_UPDATE ? 900 : hp]])
  // Each kind runs as a main step, attached to a blow, and before and after the main part of a
  // round. A brief names begin, end, main, but the entries lie as begin, main, end, hence `steps,
  // blow, steps` for the third round.
  send({
    brief: [
      [0, 0, steps.length],
      [0, 0, attached.length],
      [steps.length, steps.length, 1],
    ],
    entries: [...steps, ...attached, ...steps, blow, ...steps],
  })
  playToEnd()
  expect(is_ended()).toBe(true)
  expect(hitPoints()).toEqual([
    [0, 1000],
    [6, 900],
  ])
})

test('a pursuit and a new actor open a turn, a counter-attack stays in it', () => {
  send({
    brief: [
      [0, 0, 6],
      [0, 0, 0],
    ],
    entries: [blow, blow, [6, 0, 0, 0, 0, 0, -1], [6, 0, 0, 1, 0, 0, -1], [6, 0, 0, -2, 0, 0, -1], blow],
  })
  const data = ctrl.GetBattleData()
  // Six entries split as 3 + 1 + 1 + 1: two blows and the counter-attack (0), then slot 6 as new
  // actor, its pursuit (-2), and slot 0 again. Rounds are counted from 1, turns from 0.
  const turns = Array.from({ length: data.GetNowRoundSmallRoundCount(1) }, (_, i) => data.GetRoundAttackCount(1, i))
  expect([turns, data.GetNowRoundSmallRoundCount(2)]).toEqual([[3, 1, 1, 1], 0])
})
