import { expect, test } from 'vitest'
import packages from '../../../assets/charge/welfare'
import { starterPiece } from '../../../assets/items/trophies'
import gifts from '../../../assets/tables/config_gift_package'
import table from '../../../assets/tables/config_welfare'
import { ChargePlanKey, CHARGE_PLAN_TYPE as Plan } from '../../../src/declarations/charge'
import { ChargeGiftType } from '../../../src/declarations/features/welfare'
import { MoneyID } from '../../../src/declarations/money'
import { DAY, HOUR, MINUTE } from '../../calendar'
import { advance, now } from '../../clock'
import { placeOrder } from '../../rules/economy/charges'
import { type Good, give, sumsOf } from '../../rules/economy/goods'
import { boxes } from '../../rules/hero/boxes'
import { setLevel } from '../../rules/hero/level'
import { Refusal } from '../../rules/notices'
import { Deed, did } from '../../rules/progress/deeds'
import { type Player, play } from '../../test-play'

const { Gold } = MoneyID
const player = () => play('ann', { level: 30 })

/** Orders a plan's package and waits for the payment. Tells whether the order was taken. */
function buy(ann: Player, plan: number, level = 0): boolean {
  const { diamond_num: gems, rmb_num: price } = packages[ChargePlanKey(plan, level)]!
  ann.forget()
  const order = placeOrder(ann.role, { plan, level, gems, price })
  advance(2)
  return order !== undefined
}

function expectGain(ann: Player, goods: readonly Good[], act: () => unknown): void {
  const sums = sumsOf(goods)
  expect(ann.gain([...sums.keys()], act)).toEqual([...sums.values()])
}
const shellsBy = (ann: Player, act: () => unknown) => ann.gain([Gold], act)[0]

test.each([
  { plan: Plan.CPT_DAILY_GIFT_BEGIN + 2, row: gifts.daily_gift_info[2]!, renewed: DAY },
  { plan: Plan.CPT_TIME_LIMIT_GIFT_BEGIN + 1, row: gifts.time_limit_gift.gift_info[1]!, renewed: 3 * DAY },
])('the pack $plan brings just what it lists, up to its limit, and comes back', ({ plan, row, renewed }) => {
  const ann = player()
  const [, limit, , goods] = row
  for (let bought = 0; bought < limit; bought++) expectGain(ann, goods, () => buy(ann, plan))
  advance(renewed - DAY)
  expect(buy(ann, plan)).toBe(false)
  advance(DAY)
  expect(buy(ann, plan)).toBe(true)
})

test('only the free daily pack is had for the asking, once a day', () => {
  const ann = player()
  const ask = (index: number) => shellsBy(ann, () => ann.send(6059, 'i', Plan.CPT_DAILY_GIFT_BEGIN + index))
  expect([ask(1), ask(0), ask(0), ann.refusal]).toEqual([0, 10, 0, Refusal.NoAttempts])
  advance(DAY)
  expect([ann.last(4012, 'i'), ann.last(1611, 'c'), ask(0)]).toEqual([[1], [0], 10])
})

test('the month card pays on each of its thirty days, and is for sale again only then', () => {
  const ann = player()
  const { buy_reward, daily_reward } = table.month_card_info
  const claim = () => shellsBy(ann, () => ann.send(1652))
  expect(claim()).toBe(0)
  expectGain(ann, [...buy_reward, ...daily_reward], () => buy(ann, Plan.CPT_MONTH_CARD))
  expect([ann.last(1609, 'hcc'), claim(), buy(ann, Plan.CPT_FOREVER_CARD)]).toEqual([[1, 2, 1], 0, true])
  advance(29 * DAY)
  expect([ann.last(1609, 'hcc'), claim(), claim()]).toEqual([[1, 1, 0], 60, 0])
  expect(buy(ann, Plan.CPT_MONTH_CARD)).toBe(false)
  advance(DAY)
  expect([ann.last(1609, 'hccI'), ann.last(1610, 'hcc'), claim()]).toEqual([[0, 0, 0, 0], [1, 1, 0], 0])
  expect(buy(ann, Plan.CPT_MONTH_CARD)).toBe(true)
})

test.each([
  { steps: [1, 0], hasCard: false, paid: [0, 20] },
  { steps: [1], hasCard: false, paid: [0] },
  { steps: [0], hasCard: false, paid: [0] },
  { steps: [1, 0, 1, 0], hasCard: false, paid: [0, 20, 0, 0] },
  { steps: [1, 0], hasCard: true, paid: [20, 0] },
])('the steps $steps of a video pay $paid; card: $hasCard', ({ steps, hasCard, paid }) => {
  const ann = player()
  if (hasCard) buy(ann, Plan.CPT_MONTH_CARD)
  expect(steps.map(step => shellsBy(ann, () => ann.send(3850, 'hh', 0, step)))).toEqual(paid)
})

test('rewards for videos end with the views of the day', () => {
  const ann = player()
  const watch = () => {
    advance(HOUR)
    return shellsBy(ann, () => ann.send(3850, 'hh', 0, 1).send(3850, 'hh', 0, 0))
  }
  expect([watch(), watch(), watch(), watch(), ann.refusal]).toEqual([20, 20, 20, 0, Refusal.NoAttempts])
  advance(DAY)
  expect(watch()).toBe(20)
})

test("a holder's chest is sped up without the video", () => {
  const ann = player()
  buy(ann, Plan.CPT_MONTH_CARD)
  const end = now() + DAY
  boxes(ann.role).upgradeEnd = end
  ann.send(1453, 'hcc', -1, 0, 1)
  expect(boxes(ann.role).upgradeEnd).toBeLessThan(end)
})

test('the visitor pays what it showed for a video watched to its end, and comes back later', () => {
  const ann = player()
  const [, shown] = ann.last(1600, 'Hh')!
  const steps = (...all: number[]) => shellsBy(ann, () => all.map(step => ann.send(1466, 'i', step)))
  expect([steps(0, 2, 1), steps(0, 1), ann.last(1600, 'Hhhh')!.slice(2), steps(0, 1)]).toEqual([0, shown, [0, 1], 0])
  advance(15 * MINUTE)
  expect(ann.last(1600, 'Hhh')![2]).toBe(1)
})

test('starter packs come in their order, the sword waits for an empty chest, and an owned part pays its price', () => {
  const ann = player()
  const second = Plan.CPT_NEW_PLAYER_GIFT_BEGIN + 1
  const claim = () => ann.send(1495, 'i', 0).last(1608, 'ii')
  expect([buy(ann, second), claim(), claim()]).toEqual([false, [1, 0], undefined])
  const shells = shellsBy(ann, () => {
    expect([buy(ann, second), ann.last(1608, 'ii'), buy(ann, second)]).toEqual([true, [1, 1], false])
    ann.send(1451, 'i', 1)
    expect(claim()).toBeUndefined()
    ann.send(1497, 'i', 0)
    expect(claim()).toEqual([2, 1])
  })
  expect(table.new_player_gift.gift_bag_info[1]![1]).toContainEqual([Gold, shells])
  expect(boxes(ann.role).held!.id % 10).toBe(starterPiece.quality)
  const [[shield]] = table.new_player_gift.gift_bag_info[2]!
  give(ann.role, [[shield, 1]])
  expect(shellsBy(ann, claim)).toBe(30 + 280)
})

test('a fund pays each reward once, also those of levels passed before it was bought', () => {
  const ann = play('ann', { level: 12 })
  const claim = (row: number) => shellsBy(ann, () => ann.send(1650, 'i', row))
  expect([claim(2), claim(0), claim(0), ann.refusal]).toEqual([0, 20, 0, Refusal.NotNow])
  buy(ann, Plan.CPT_LEVEL_INVEST)
  expect([claim(-1), ann.last(1612, 'iccc'), claim(-1)]).toEqual([200 + 25 + 240, [1, 3, 3, 0], 0])
  setLevel(ann.role, 18)
  expect([ann.last(1612, 'iccc'), buy(ann, Plan.CPT_LEVEL_INVEST)]).toEqual([[1, 3, 3, 1], false])
})

test('a streak gains one row a day, however much is topped up', () => {
  const ann = player()
  const topUp = (gold: number) => {
    did(ann.role, Deed.TopUp, gold)
    return ann.last(1846, 'hccihh')!.slice(2)
  }
  expect([topUp(30), topUp(30), topUp(600)]).toEqual([
    [0, 30, 0, 0],
    [1, 60, 1, 0],
    [1, 660, 1, 0],
  ])
  const claim = (row: number) => ann.gain([3001], () => ann.send(1892, 'i', row))[0]
  expect([claim(1), claim(0), claim(0), claim(-1), claim(-1)]).toEqual([0, 60, 0, 10, 0])
  advance(2 * DAY)
  expect(topUp(60)).toEqual([1, 60, 2, 1])
  advance(5 * DAY)
  expect(ann.last(1846, 'hccihh')).toEqual([1, 1, 0, 0, 0, 0])
})

test("the hut's next gift comes with the purchase of the last, not only with the next login", () => {
  const rich = play('rich')
  expect([buy(rich, Plan.CPT_CHARGE_GIFT_BEGIN), rich.last(4038, 'hhh')]).toEqual([true, [0, 1, 1]])
})

test('a charge gift is sold at its own step, and goes with its limit or its time', () => {
  const rich = play('rich')
  const [mount, wing] = [ChargeGiftType.CGT_MOUNT_GIFT, ChargeGiftType.CGT_WING_GIFT1]
  const order = (type: number, level = 0) => buy(rich, Plan.CPT_CHARGE_GIFT_BEGIN + type, level)
  expect(order(mount, 1)).toBe(false)
  expectGain(rich, table.charge_gift_info[mount]![0]![5], () => order(mount))
  expect([order(mount), rich.last(4038, 'hhhH'), order(mount)]).toEqual([true, [mount, 0, 0, 2], false])
  did(rich.role, Deed.OpenBox, 40)
  expect(rich.last(4038, 'hhhHI')).toEqual([mount, 1, 1, 0, now() + 4 * HOUR])
  advance(2 * DAY)
  expect([order(mount, 1), order(wing)]).toEqual([false, false])
})
