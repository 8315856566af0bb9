/*
 * Plays the weekend activity from the client's side, with a clock that the tests move by whole
 * days. Five days on from the start stands Saturday, so each test takes that step to reach the
 * weekend. What is checked is read back from the messages sent, from the gain in goods or from the
 * mail. The last test measures three incomes once on a plain day and once under the matching buff,
 * and compares the two.
 */
import { expect, test } from 'vitest'
import { ARENA_TICKET } from '../../../assets/arena/goods'
import { PICNIC_BASKET } from '../../../assets/opening/goods'
import animals from '../../../assets/tables/config_huntinganimals'
import { ManorOptType } from '../../../src/declarations/features/manor'
import { RandBuffType, ViewType } from '../../../src/declarations/features/weekend'
import { MoneyID } from '../../../src/declarations/money'
import { DAY, WEEK } from '../../calendar'
import { advance } from '../../clock'
import { local } from '../../rules/arena/leagues'
import { pay } from '../../rules/economy/wallet'
import { payFor } from '../../rules/hunting/hunter'
import { cartOf } from '../../rules/manor/yard'
import { Refusal } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { weekendPercent } from '../../rules/schedule/weekends'
import { mailsOf } from '../../rules/social/mail'
import { game, play } from '../../test-play'

test('the weekend comes and goes on time, also for a role that only then reaches its level', () => {
  const ann = play('ann', { level: 8 })
  // Drops the buff index, which leaves the weekend's index first and the counted sign-in days
  // second.
  const told = () => ann.last(5495, 'iii')!.slice(1)
  advance(5 * DAY)
  expect(told()[0]).toBe(-1)
  // Raising the level tells nobody by itself. The deed is what makes the feature send its state
  // again, and the day counted before the level was reached is already in it.
  did(ann.role, Deed.ReachLevel, ++ann.role.level)
  expect(told()).toEqual([1, 1])
  const claim = (row: number) => ann.gain([PICNIC_BASKET], () => ann.send(5490, 'ii', ViewType.Sign, row))[0]
  // One day is counted, so row 1 is out of reach, row 0 pays 10 baskets, and a second try at row 0
  // pays nothing.
  expect([claim(1), claim(0), claim(0)]).toEqual([0, 10, 0])
  pay(ann.role, 'gold', 100)
  advance(2 * DAY)
  expect(told()).toEqual([-1, 0])
  const left = mailsOf(ann.role).flatMap(({ goods }) => goods.filter(([id]) => id === PICNIC_BASKET))
  // The 10 baskets claimed above are not sent again, and what was left comes as one summed entry
  // of 20.
  expect(left).toEqual([[PICNIC_BASKET, 15 + 5]])
  // Far beyond the table's last row.
  game.opened -= 10 * WEEK
  // The first weekend had index 1. One week has passed since and ten were added, which makes 1 + 1
  // + 10 = 12.
  advance(5 * DAY)
  expect(told()[0]).toBe(12)
})

test('a daily limit of the exchange begins anew on Sunday, a total one does not', () => {
  const rich = play('rich')
  // The position of the first refusal equals the number of exchanges that went through before it.
  // Six tries are enough for limits of 3 and 5.
  const exchanges = (row: number) =>
    Array.from({ length: 6 }, () => rich.send(5490, 'ii', ViewType.Exchange, row).refusal).indexOf(Refusal.NoAttempts)
  advance(5 * DAY)
  expect([exchanges(1), exchanges(3)]).toEqual([3, 5])
  advance(DAY)
  // Row 1 is still used up from Saturday, while row 3 has its five exchanges back.
  expect([exchanges(1), exchanges(3)]).toEqual([0, 5])
})

/**
 * With a price of 100 or more, rounding to whole coins could shift the measured factor by about a
 * hundredth at most.
 */
const [animal] = Object.entries(animals).find(([, { sell_coin = 0 }]) => sell_coin >= 100)!

test.each<[string, RandBuffType, factor: number, measure: (account: string) => number]>([
  ['sales of the hunt', RandBuffType.RBT_HUNTTING, 1.25, account => payFor(play(account).role, Number(animal))],
  [
    'carts',
    RandBuffType.RBT_MANOR,
    1.3,
    account => {
      const player = play(account, { level: 20 }).send(4060, 'iiii', ManorOptType.OT_REFRESH_ALL_RESOURCE, 0, 0, 0)
      player.send(4061, 'hhiii', 1, player.role.server, player.role.id, 0, 1)
      return cartOf(player.role, 0)!.speed
    },
  ],
  [
    'coins of the arena',
    RandBuffType.RBT_ARENA,
    1.5,
    account => {
      const player = play(account, { level: 60, goods: [[ARENA_TICKET, 1]] })
        .send(13450)
        .send(4620, 'i', 0)
      const other = play('rich').send(13450).role
      // Plants the opponent, so that the fight below is against a known role and not one that was
      // drawn.
      local.entrant(player.role).opponents = [other.id]
      return player.gain([MoneyID.Coin], () => player.send(4621, 'ii', other.id, 0))[0]!
    },
  ],
])('the buff acts on %s', (_, type, factor, measure) => {
  const plain = measure('ann')
  advance(5 * DAY)
  // Whole weeks keep the weekday, so it stays Saturday while the search goes on for a weekend with
  // this buff.
  while (!weekendPercent(game, type)) game.opened -= WEEK
  expect(measure('bob') / plain).toBeCloseTo(factor, 1)
})
