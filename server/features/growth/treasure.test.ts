/*
 * Walks the treasure island with a fixed random source, so every landing and prize is known in
 * advance. Rolling and settling are separate requests, and most cases check what happens when one
 * is repeated, left out or refused.
 */
import { afterEach, expect, test, vi } from 'vitest'
import table from '../../../assets/tables/minigame/box/config_treasure'
import { MoneyID } from '../../../src/declarations/money'
import { wallet } from '../../rules/economy/wallet'
import { Refusal } from '../../rules/notices'
import { type Player, play } from '../../test-play'
import { island } from './treasure'

const [DIE, CHEST] = [3019, 3001]
const roll = (player: Player) => player.send(6058, 'hh', 1, 0)
const settle = (player: Player) => player.send(6058, 'hh', 1, 1)

/** Every die shows a one, and every choice falls on the first. */
function walker(cell: number, freeRolls = 9): Player {
  const ann = play('ann', { level: table.unlock_level, goods: [[DIE, 1]] })
  // Set after entering, so it replaces the rolls that a new role starts with.
  Object.assign(island(ann.role), { cell, freeRolls })
  vi.spyOn(Math, 'random').mockReturnValue(0)
  return ann
}
afterEach(() => void vi.restoreAllMocks())

test('a roll is paid once and its prize given once, however often either is asked for', () => {
  const ann = walker(0, 0)
  // The second roll finds one still open and takes no die; the chest comes only with settling.
  expect(ann.gain([DIE, CHEST], () => roll(roll(ann)))).toEqual([-1, 0])
  expect(ann.gain([CHEST], () => settle(settle(ann)))).toEqual([10])
  expect(roll(ann).refusal).toBe(Refusal.NoItems)
})

test('whoever leaves in the middle of a roll gets its prize at the next login', () => {
  const ann = roll(walker(0))
  // Entering again settles the roll, so the state already shows cell 1 and no pips.
  expect(ann.gain([CHEST], () => expect(play('ann').last(4039, 'cccch')!.slice(3)).toEqual([1, 0]))).toEqual([10])
})

test('multipliers compound on a prize until it is taken', () => {
  const ann = walker(0)
  const land = (cell: number) => {
    // One cell before the goal on a board of 30, as the die shows a one; for cell 0 that is 29.
    island(ann.role).cell = (cell + 29) % 30
    return ann.gain([MoneyID.Coin], () => settle(roll(ann)))[0]
  }
  land(3)
  land(16)
  // Both multipliers fell on cell 0. The 600 means sixfold, so 1500 coins become 9000 once and the
  // next visit brings 1500 again.
  expect(ann.last(4040, 'ihh')).toEqual([1, 0, 600])
  expect([land(0), ann.last(4043, 'Hh'), land(0)]).toEqual([9000, [MoneyID.Coin, 9000], 1500])
})

test('more rolls cost shells or a whole video, a few times a day', () => {
  const ann = walker(0, 0)
  const ask = (isByAd: number, isOver: number) => ann.send(6057, 'hh', isByAd, isOver).refusal
  const rolls = () => island(ann.role).freeRolls
  wallet(ann.role).gold = table.buy_free_count_need_gold - 1
  // One shell short, then a video's end without its start, then a start alone: none of them adds a
  // roll.
  expect([ask(0, 0), ask(1, 1), ask(1, 0), rolls()]).toEqual([Refusal.NoItems, undefined, undefined, 0])
  wallet(ann.role).gold++
  expect([ask(0, 0), rolls(), wallet(ann.role).gold]).toEqual([undefined, 1, 0])
  for (let i = 1; i < table.daily_buy_free_count; i++) for (const isOver of [0, 1]) ask(1, isOver)
  expect([ask(1, 0), rolls()]).toEqual([Refusal.NoAttempts, table.daily_buy_free_count])
})
