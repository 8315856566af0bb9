/*
 * Checks how deeds move a task of each kind of goal. One listener, registered once for all goals,
 * applies every advance to the shared `task` and `count`; each case sets these two, acts on a rich
 * player and compares the count. Some cases report deeds directly, while others go through
 * payments, requests or the clock and so also test that the deed is reported there.
 */
import { expect, test } from 'vitest'
import { Load } from '../../../assets/manor/goods'
import { Goal } from '../../../src/declarations/goals'
import { MoneyID } from '../../../src/declarations/money'
import { DAY } from '../../calendar'
import { advance } from '../../clock'
import type { Role } from '../../role'
import { type Player, play } from '../../test-play'
import { give, takeAll } from '../economy/goods'
import { pay } from '../economy/wallet'
import { Deed, did } from './deeds'
import { onProgress } from './goals'

/**
 * A numeric enum lists its names among its values, hence the filter. The cases use a goal as its
 * own index into this list, which holds as long as goals are numbered from 0 without gaps.
 */
const EVERY_GOAL = Object.values(Goal).filter(goal => typeof goal === 'number')
let task: [Goal, number, number] = [Goal.TopUp, 0, 0]
let count = 0
onProgress(EVERY_GOAL, (_role, advance) => {
  count = advance(task, count)
})

const deeds =
  (deed: Deed, ...values: [num: number, what?: number][]) =>
  (role: Role) => {
    for (const [num, what] of values) did(role, deed, num, what)
  }

function spend(role: Role): void {
  pay(role, 'gold', 5)
  takeAll(role, [
    [MoneyID.Gold, 7],
    [MoneyID.Coin, 100],
    [3002, 2],
  ])
  // More than the player is meant to have: a payment that fails must not count, so the item's
  // total stays at 2 and that of shells at 5 + 7 = 12.
  takeAll(role, [[3002, 1_000_000]])
}

test.each<[string, Goal, number, (role: Role, player: Player) => unknown, number]>([
  ['shells by either way of paying, once', Goal.SpendShells, 0, spend, 12],
  ['the named item, if the price was paid', Goal.UseItem, 3002, spend, 2],
  ['chests that come as a reward', Goal.GainBox, 0, role => give(role, [[3001, 8]]), 8],
  ['carts of one load', Goal.CollectCartOf, Load.Wood, deeds(Deed.CollectCart, [1, Load.Wood], [1, Load.Stone]), 1],
  ['animals from a quality on', Goal.CatchFineAnimal, 2, deeds(Deed.CatchAnimal, [1, 1], [1, 2], [1, 4]), 2],
  ['the stars of orders', Goal.EarnOrderStars, 0, deeds(Deed.FinishHuntingOrder, [1, 2], [1, 3]), 5],
  ['the best score', Goal.ReachArenaScore, 0, deeds(Deed.ReachArenaScore, [1100], [1050]), 1100],
  ['floors cleared, not their numbers', Goal.ClearTrailFloor, 0, deeds(Deed.ReachExploreFloor, [40], [41]), 2],
  ['a stage fought', Goal.FightPass, 0, (_, player) => player.send(1457, 'hh', 0, 0), 1],
  ['a boss challenged', Goal.ChallengeBoss, 0, (_, player) => player.send(1460, 'i', 0), 1],
  ['no second login on a day', Goal.LogIn, 0, () => play('rich'), 0],
  ['each day that begins in the game', Goal.LogIn, 0, () => advance(2 * DAY), 2],
])('a task counts %s', (_, goal, param, act, expected) => {
  const player = play('rich')
  task = [goal, param, 0]
  // Reset only after `play`, since entering the game may itself report deeds, and the listener
  // doesn't tell players apart.
  count = 0
  act(player.role, player)
  expect(count).toBe(expected)
})
