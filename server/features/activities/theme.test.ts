/*
 * Checks the weekly theme activity: the schedule and its published definitions, the rewards for
 * tasks, days and gifts, and the clover draw. Requests go out through `ask`, and most results are
 * read as the clovers gained or spent. The draw tests turn the pushed pool indexes back into goods
 * and compare these with what the player really received.
 */
import { expect, test } from 'vitest'
import { draws } from '../../../assets/theme/definitions'
import { CLOVER, GUARANTEE } from '../../../assets/theme/themes'
import { DailyActivityType } from '../../../src/declarations/features/scheduled'
import { ActivityThemeGetRewardType as Request } from '../../../src/declarations/features/theme'
import { DAY, WEEK } from '../../calendar'
import { advance, now } from '../../clock'
import { deliver, mayBuy } from '../../rules/economy/charges'
import { sumsOf } from '../../rules/economy/goods'
import { Refusal } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { game, type Player, play } from '../../test-play'

const { reward_pool: pool, special_reward_pool } = draws[0]!
/**
 * The grand prizes are the first entries of the pool, so an index below this number is one of
 * them.
 */
const GRAND_PRIZES = special_reward_pool[0]![1].length
const OPEN_BOXES = 1

const ask = (player: Player, kind: Request, param: number) => player.send(4861, 'ii', kind, param)
const clovers = (player: Player, kind: Request, param: number) =>
  player.gain([CLOVER], () => ask(player, kind, param))[0]
/**
 * The message has ten places, and those without a prize hold a negative number.
 */
const results = (player: Player) => player.last(4808, 'hhhhhhhhhh')!.filter(index => index >= 0)
const definition = (file: string) => game.handlerOf(`static/local/1/web/out/activity/${file}.json`)

test('one theme follows the other for ever, and the backend serves each announced run', async () => {
  const ann = play('ann')
  const seen: number[] = []
  for (let week = 0; week < 6; week++) {
    const [id, start, end, variant] = ann.send(4500, 'i', DailyActivityType.DAT_ACTIVITY_THEME_DRAW).last(4551, 'iIIh')!
    const served = JSON.parse(String(await definition(`${id}_activity_theme_draw_tova`)!(null!, null!)))
    expect([start <= now(), now() < end]).toEqual([true, true])
    expect([served.activity_open_time, served.activity_time]).toEqual([start, end - start])
    // The next run exists in the schedule, but its definition must stay hidden until it is
    // announced.
    expect(definition(`${id + 1}_activity_theme_draw_tova`)).toBeUndefined()
    seen.push(served.data[variant].theme_type)
    advance(WEEK)
  }
  // Six weeks go through the four themes and begin again with the first.
  expect(seen).toEqual([1, 2, 3, 4, 1, 2])
})

test('a task, a day and the free gift pay once when reached, and again in the next theme', () => {
  const ann = play('ann', { level: 13 })
  const claimAll = () => [
    clovers(ann, Request.ATGRT_TASK, OPEN_BOXES),
    clovers(ann, Request.ATGRT_LOGIN_REWARD, 1),
    clovers(ann, Request.ATGRT_FREE_GIFT, 0),
  ]
  // One chest short of the 200 needed. The free gift has no such condition and pays at once.
  did(ann.role, Deed.OpenBox, 199)
  expect(claimAll()).toEqual([0, 0, 1])
  did(ann.role, Deed.OpenBox)
  advance(DAY)
  expect(claimAll()).toEqual([1, 1, 0])
  expect(claimAll()).toEqual([0, 0, 0])
  // With the day above this makes a full week, so the next theme has begun. Its free gift is there
  // again, while the task and the day have to be earned anew.
  advance(6 * DAY)
  expect(claimAll()).toEqual([0, 0, 1])
})

test('a paid gift is sold up to its limit, and never given for nothing or below the level', () => {
  const pack = { plan: 192, level: 0, gems: 60, price: 6 }
  const young = play('bob', { level: 12 })
  expect([mayBuy(young.role, pack), ask(young, Request.ATGRT_FREE_GIFT, 0).refusal]).toEqual([false, Refusal.LowLevel])

  const ann = play('ann', { level: 13 })
  // Gift 1 is the paid one, and asking for it as a free gift must bring nothing.
  expect(clovers(ann, Request.ATGRT_FREE_GIFT, 1)).toBe(0)
  const gains = ann.gain([CLOVER, 2003], () => {
    // Buys until mayBuy says no, so the totals below are those of the full limit.
    while (mayBuy(ann.role, pack)) deliver(ann.role, pack)
  })
  expect(gains).toEqual([6, 120])
})

test('ten draws cost ten clovers and grant exactly the ten prizes that they name', () => {
  // Nineteen clovers pay for one round of ten and leave 9, one too few for a second.
  const ann = play('ann', { level: 13, goods: [[CLOVER, 19]] })
  const ids = [...new Set(pool.map(([, id]) => id))]
  const [spent, ...gains] = ann.gain([CLOVER, ...ids], () => ask(ann, Request.ATGRT_DRAW, 10))
  const won = results(ann).map(index => [pool[index]![1], pool[index]![2]] as const)
  expect([spent, won.length]).toEqual([-10, 10])
  // The same goods can be won several times, so the prizes are summed by id. An id not drawn must
  // show a gain of 0.
  expect(gains).toEqual(ids.map(id => sumsOf(won).get(id) ?? 0))
  expect([clovers(ann, Request.ATGRT_DRAW, 10), ann.refusal]).toEqual([0, Refusal.NoItems])
  // Nine clovers would cover five draws, so it is the number that is not accepted here.
  expect(clovers(ann, Request.ATGRT_DRAW, 5)).toBe(0)
})

test('a grand prize comes within the guarantee, also when all looks are won, and no look comes twice', () => {
  const count = 12 * GUARANTEE
  const ann = play('ann', { level: 13, goods: [[CLOVER, count]] })
  const won = Array.from({ length: count / 10 }, () => results(ask(ann, Request.ATGRT_DRAW, 10))).flat()
  // Grand prizes become '!' and split the series into the stretches between them: '..!...!' gives
  // lengths 2, 3 and 0. The longest must stay below GUARANTEE.
  const droughts = won
    .map(index => (index < GRAND_PRIZES ? '!' : '.'))
    .join('')
    .split('!')
  expect(Math.max(...droughts.map(({ length }) => length))).toBeLessThan(GUARANTEE)
  // A value above 0 in the fifth column marks a look. A set as large as the list means that none
  // came twice.
  const looks = won.filter(index => pool[index]![4] > 0)
  expect(new Set(looks).size).toBe(looks.length)
  // The record begins with its length, 20, followed by the id of the latest prize.
  expect(ask(ann, Request.ATGRT_DRAW_RECORD, 0).last(4809, 'ii')).toEqual([20, pool[won.at(-1)!]![1]])
})
