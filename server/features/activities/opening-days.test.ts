/*
 * Plays the activity of a server's first days through a test client, moving the clock where days
 * matter. The tests cover the daily cards, the chest tasks and the bargains, and compare gains and
 * refusals with the activity's table.
 */
import { expect, test } from 'vitest'
import table from '../../../assets/tables/config_kaifu_activity'
import { MoneyID } from '../../../src/declarations/money'
import { DAY } from '../../calendar'
import { advance } from '../../clock'
import { Refusal } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { play } from '../../test-play'

test('seven cards are claimed one a day, and a missed day loses none', () => {
  const ann = play('ann', { level: 5 })
  for (const [card, [reward]] of table.seven_day_reward_info.entries()) {
    expect(ann.last(6390, 'hh')).toEqual([1, card])
    // The claim is sent twice, but the reward may come only once.
    expect(ann.gain([reward![0]], () => ann.send(6370).send(6370))).toEqual([reward![1]])
    // Two days pass after the third card, and the next round still expects card 3.
    advance(card === 2 ? 2 * DAY : DAY)
  }
  expect([ann.last(6390, 'hh'), ann.send(6370).refusal]).toEqual([[2, 7], Refusal.NotNow])
})

test('a chest task pays once, and nothing pays after the last day', () => {
  const ann = play('ann', { level: 5 })
  did(ann.role, Deed.OpenBox, 99)
  // 99 boxes are too few for the first task. After 201 more it pays 20, once for two claims.
  expect(ann.send(6371, 'i', 0).refusal).toBe(Refusal.NotNow)
  did(ann.role, Deed.OpenBox, 201)
  expect(ann.gain([MoneyID.Gold], () => ann.send(6371, 'i', 0).send(6371, 'i', 0))).toEqual([20])
  advance(11 * DAY)
  expect([ann.send(6371, 'i', 1).refusal, ann.send(6370).refusal]).toEqual([Refusal.NotNow, Refusal.NotNow])
})

test('a bargain is bought by its slot up to its limit, and refreshes get dearer until they run out', () => {
  const rich = play('rich')
  // Two values precede the slots, so the fifth is the third slot, which is bought as index 2.
  const [, , , , third] = rich.last(6394, 'hhhhh')!
  const [id, num, price, , , limit] = table.item_pool[third]!
  const repeat = (times: number, act: () => unknown) => () => Array.from({ length: times }, act)
  const buy = () => rich.send(6373, 'i', 2)
  // One purchase more than the limit must change neither goods nor gold.
  expect(rich.gain([id, MoneyID.Gold], repeat(limit + 1, buy))).toEqual([num * limit, -price * limit])
  expect(
    rich.gain(
      [MoneyID.Gold],
      repeat(7, () => rich.send(6372)),
    ),
  ).toEqual([-160])
  // The refusal of the seventh refresh is read before buying again, and the renewed slot counts
  // its purchases from 1.
  expect([rich.refusal, buy().last(6395, 'hh')]).toEqual([Refusal.NoAttempts, [2, 1]])
})
