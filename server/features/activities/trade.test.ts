import { expect, test } from 'vitest'
import { TradeRefusal } from '../../../assets/errorcodes/trade'
import table from '../../../assets/tables/config_trade'
import { FIRST_COINS, FIRST_SPACE, ROUND_SECONDS, ROUNDS } from '../../../assets/trade/rules'
import { CrossOptType, OptType } from '../../../src/declarations/features/trade'
import { MoneyID } from '../../../src/declarations/money'
import { DAY } from '../../calendar'
import { advance } from '../../clock'
import { pick, seeded } from '../../random'
import { countOf } from '../../rules/economy/goods'
import { roundOf } from '../../rules/trade/messages'
import { bargains, mostOf } from '../../rules/trade/rivals'
import { type Player, play } from '../../test-play'
import { matching } from './trade'

const { COT_BUY_GOODS: BUY, COT_SELL_GOODS: SELL, COT_BUY_STORAGE_SPACE: EXTEND, COT_CANCEL_MATCH } = CrossOptType
const GAME = ROUNDS * ROUND_SECONDS
const MEDALS = [MoneyID.TradeMedal]

const join = (player: Player) => player.send(1658, 'iiii', OptType.OT_JOIN_ACTIVITY, -1, -1, -1)
const ask = (player: Player, kind: CrossOptType, place = -1, count = -1) =>
  player.send(15280, 'iiii', kind, place, count, -1)

function seat(...accounts: string[]): Player[] {
  const players = accounts.map(account => join(play(account, { level: 30 })))
  advance(table.match_time)
  return players
}

function gameOf({ role }: Player) {
  const { play: state } = matching.teamOf(role)!
  return { round: roundOf(state), trader: state.traders.find(({ id }) => id === role.id)! }
}

/** The place, from 1, in the last ranking heard. */
function placeOf(player: Player): number {
  const message = player.messages(15295).at(-1)!
  const [, count] = message.ReadFMT('hh')
  const ids = Array.from({ length: count }, () => message.ReadFMT('hhis64HHiiIhhihhi')[2])
  return ids.indexOf(player.role.id) + 1
}

test('who heeds the news mostly wins, and who buys blindly mostly loses', () => {
  const random = seeded(1)
  const placesOf = (name: string, choose: (offers: [number, number][]) => [number, number]) =>
    Array.from({ length: 20 }, (_, game) => {
      const player = seat(`${name}${game}`)[0]!
      for (let left = ROUNDS; left > 0; left--) {
        const { round, trader } = gameOf(player)
        for (const { num } of [...trader.stock.values()]) ask(player, SELL, 0, num)
        const [item, price] = choose(bargains(trader, round))
        if (left > 2 && mostOf(trader, price) * price < trader.coins / 2) ask(player, EXTEND)
        ask(player, BUY, [...round.prices.keys()].indexOf(item), mostOf(trader, price))
        advance(ROUND_SECONDS)
      }
      return placeOf(player)
    })
  const keen = placesOf('keen', offers => offers[0]!)
  const blind = placesOf('blind', offers => pick(offers, random)!)
  expect(keen.filter(place => place === 1).length).toBeGreaterThan(10)
  expect(blind.filter(place => place > 5).length).toBeGreaterThan(10)
})

test.each([
  ['more than the coins pay for', BUY, 5, FIRST_SPACE, TradeRefusal.NoCoin],
  ['more than there is room for', BUY, 0, FIRST_SPACE + 1, TradeRefusal.NoSpace],
  ['a count below one', BUY, 0, -3, TradeRefusal.NoSuchGoods],
  ['a shelf that is not there', BUY, 6, 1, TradeRefusal.NoSuchGoods],
  ['a sale of goods not held', SELL, 0, 1, TradeRefusal.NoSuchGoods],
])('%s is refused and changes nothing', (_, kind, place, count, refusal) => {
  const ann = seat('ann')[0]!
  const { round, trader } = gameOf(ann)
  round.prices = new Map([...round.prices.keys()].map((item, shelf) => [item, 10 + 20 * shelf]))
  expect(ask(ann, kind, place, count).refusal).toBe(refusal)
  expect([trader.coins, trader.stock.size]).toEqual([FIRST_COINS, 0])
})

test('goods that have left the shelves fetch a part of what was paid for them', () => {
  const ann = seat('ann')[0]!
  const { round } = gameOf(ann)
  const [item] = round.prices.keys()
  for (const [price, count] of [
    [100, 1],
    [75, 2],
  ] as const) {
    round.prices.set(item!, price)
    ask(ann, BUY, 0, count)
  }
  round.prices.delete(item!)
  expect(ask(ann, SELL, 0, 2).last(15294, 'iiihhiii')).toEqual([750 + 133, FIRST_SPACE, 1, 0, 1, item, 83, 1])
})

test('two accounts trade in one game, and one that is away at its end is paid and told once', () => {
  const [ann, bob] = seat('ann', 'bob') as [Player, Player]
  expect(ann.last(15293, 'i')).toEqual(bob.last(15293, 'i'))
  ask(bob, BUY, 0, 2)
  advance(ROUND_SECONDS)

  const back = play('bob')
  expect([back.last(15293, 'i'), back.last(15291, 'i')]).toEqual([ann.last(15293, 'i'), ann.last(15291, 'i')])
  expect(back.last(15294, 'iii')![2]).toBe(2)

  bob.role.line = null
  advance(GAME)
  const late = play('bob')
  const [, rewards] = table.rank_reward.find(([bound]) => bound >= placeOf(late))!
  expect(late.last(15295, 'h')).toEqual([1])
  expect(placeOf(late)).not.toBe(placeOf(ann))
  expect(play('bob').heard).not.toContain(15295)
  expect(countOf(bob.role, MoneyID.TradeMedal)).toBe(rewards[0]![1])
})

test('only games that began count against the day, and each level of their task pays once', () => {
  expect(join(play('young', { level: 10 })).refusal).toBe(TradeRefusal.Locked)
  const ann = play('ann', { level: 30 })
  ask(join(ann), COT_CANCEL_MATCH)
  for (let games = 0; games < table.max_join_count; games++) {
    expect(join(join(ann)).refusal).toBeUndefined()
    advance(table.match_time + GAME)
  }
  expect(join(ann).refusal).toBe(TradeRefusal.NoGamesLeft)
  const claim = () => ann.gain(MEDALS, () => ann.send(1658, 'iiii', OptType.OT_GET_MAIN_TASK_REWARD, 0, -1, -1))[0]
  expect([claim(), claim(), claim()]).toEqual([40, 80, 0])
  advance(DAY)
  expect(join(ann).refusal).toBeUndefined()
})
