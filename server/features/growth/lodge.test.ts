/*
 * Plays the long goals around the hunt through message 3200 and checks refusals, changes in goods
 * and the stored state. `ask` sends one operation with up to three numbers, and `gain` measures
 * what a series of requests adds or costs. `bag` traps chosen animals directly, so no test depends
 * on what a hunt happens to catch. Some tests also write to the server's state themselves, to
 * reach a situation without playing up to it.
 */
import { describe, expect, test } from 'vitest'
import { LodgeRefusal } from '../../../assets/errorcodes/lodge'
import { ORDER_BOOK, TOOL_OIL, WILD_HEART } from '../../../assets/hunting/lodge/goods'
import table from '../../../assets/tables/minigame/pet/config_pet'
import { AttributeType } from '../../../src/declarations/attributes'
import { ObjectType } from '../../../src/declarations/battle'
import {
  HuntingIntAttrs,
  HUNTING_OPT_TYPE as Op,
  HUNTING_PEARL as PEARL,
} from '../../../src/declarations/features/hunting'
import { MoneyID } from '../../../src/declarations/money'
import { ShopType } from '../../../src/declarations/shop'
import { DAY } from '../../calendar'
import { advance } from '../../clock'
import { seeded } from '../../random'
import { placeOrder } from '../../rules/economy/charges'
import type { Good } from '../../rules/economy/goods'
import { buy } from '../../rules/economy/mall'
import { type Beast, decide } from '../../rules/fights/combat'
import { attributesOf } from '../../rules/hero/attributes'
import { sideOf } from '../../rules/hero/company'
import { clearPending, trap } from '../../rules/hunting/catch'
import { lands } from '../../rules/hunting/grounds'
import { huntingAttrs } from '../../rules/hunting/hunter'
import { fightingBeast } from '../../rules/lodge/beast-skills'
import { lair } from '../../rules/lodge/beasts'
import { board } from '../../rules/lodge/orders'
import { stall } from '../../rules/lodge/shop'
import { toolbox } from '../../rules/lodge/tools'
import { Refusal } from '../../rules/notices'
import { type Player, play } from '../../test-play'

const [MOUSE, HARE, CHICK, MACAW, REX, DRAGON] = [7001, 7002, 7003, 7101, 7103, 7108]
const { Gold, HuntingCoin } = MoneyID

const hunter = (...goods: Good[]) => play('ann', { level: 30, goods })
const ask = (player: Player, op: Op, first = 0, second = 0, third = 0) =>
  player.send(3200, 'iiii', op, first, second, third)
/** Catches an animal and makes the choice; without one it is let go. */
function bag(player: Player, id: number, choice?: Op, times = 1): void {
  // Each round settles its animal before the next one is trapped.
  for (let i = 0; i < times; i++) {
    trap(player.role, id)
    // The choice goes out as a player's request with -1 as its first number. Without a choice the
    // catch is cleared on the server and no request is sent.
    if (choice) ask(player, choice, -1)
    else clearPending(player.role)
  }
}

describe('tools', () => {
  test('levels cost pearls, and a break-through waits for its task', () => {
    const ann = hunter([PEARL, 40])
    const upgrade = () => ask(ann, Op.OT_BUILDING_UPGRADE, 0).refusal
    // Four requests use up the 40 pearls. The fifth still answers TaskOpen and not NoItems, so the
    // task is looked at before the price.
    expect(ann.gain([PEARL], () => [1, 2, 3, 4].map(upgrade))).toEqual([-40])
    expect(upgrade()).toBe(LodgeRefusal.TaskOpen)
    bag(ann, MOUSE, undefined, 20)
    // After twenty mice the same request passes once, and the one after it fails for want of
    // items.
    expect([upgrade(), upgrade()]).toEqual([undefined, Refusal.NoItems])
    expect(huntingAttrs(ann.role)[HuntingIntAttrs.ATTR_STRENGTH]).toBe(30)
  })

  test('a reroll counts only once it is taken', () => {
    const ann = hunter([TOOL_OIL, 1])
    const before = huntingAttrs(ann.role)
    // Gold is measured beside the oil to show that a reroll paid with oil costs no gold as well.
    expect(ann.gain([TOOL_OIL, Gold], () => ask(ann, Op.OT_BUILDING_WASH_ATTR, 2))).toEqual([-1, 0])
    expect(huntingAttrs(ann.role)).toEqual(before)
    // Copied before the roll is taken, because the last check still needs the rolled rows
    // afterwards. The third number, 1, takes the roll; taking it again is refused.
    const rolled = [...toolbox(ann.role).tools[2]!.rolled]
    ask(ann, Op.OT_BUILDING_WASH_ATTR, 2, 0, 1)
    expect(ask(ann, Op.OT_BUILDING_WASH_ATTR, 2, 0, 1).refusal).toBe(Refusal.NotNow)
    expect(rolled.map(([attr]) => huntingAttrs(ann.role)[attr])).toEqual(rolled.map(([, , value]) => value))
  })
})

test('a set of the codex lends its bonus when its last animal is entered', () => {
  const ann = hunter()
  // An animal that was never caught cannot be entered.
  expect(ask(ann, Op.OT_ILLUSTRATE_ACTIVE, MOUSE).refusal).toBe(Refusal.NotNow)
  // Health is read after each of the three entries: the second leaves it as it was, because the
  // set is still incomplete, and the third raises it.
  const health = [MOUSE, HARE, CHICK].map(id => {
    bag(ann, id)
    ask(ann, Op.OT_ILLUSTRATE_ACTIVE, id)
    return attributesOf(ann.role)[AttributeType.AT_HP]!
  })
  expect(ann.last(3170, 'ii')).toEqual([12, 0])
  expect(health[1]).toBe(health[0])
  expect(health[2]).toBeGreaterThan(health[1]!)
})

test('an order wants its animals handed in, pays once, and all are renewed only when claimed', () => {
  const ann = hunter([ORDER_BOOK, 1])
  const { orders } = board(ann.role)
  // Puts a known order in the first place, which the claim below addresses by index 0.
  orders[0] = { id: MOUSE, star: 0, progress: 0, isClaimed: false }
  // One mouse kept and one sold do not fill the order; one more sale does. The two claims after it
  // bring 15 pearls together, so the repeated one adds nothing.
  bag(ann, MOUSE, Op.OT_PUT_ON_ANIMAL)
  bag(ann, MOUSE, Op.OT_SELL_ANIMAL)
  const claim = () => ask(ann, Op.OT_ORDER_TASK_GET_REWARD, 0)
  expect(claim().refusal).toBe(Refusal.NotNow)
  bag(ann, MOUSE, Op.OT_SELL_ANIMAL)
  expect(ann.gain([PEARL], () => [claim(), claim()])).toEqual([15])
  expect(ask(ann, Op.OT_ORDER_TASK_REFRESH, -1).refusal).toBe(LodgeRefusal.OrdersOpen)
  // With -1 the refresh asks for all orders at once and is refused while some are open. Marking
  // them as claimed here saves filling every one.
  for (const order of orders) order.isClaimed = true
  expect(ann.gain([ORDER_BOOK], () => ask(ann, Op.OT_ORDER_TASK_REFRESH, -1))).toEqual([-1])
  // A claimed order maps to false instead of its id, so claimed leftovers would fall together into
  // one value and the set would come out too small.
  expect(new Set(board(ann.role).orders.map(order => !order.isClaimed && order.id)).size).toBe(3)
})

test('the timed hunt counts bait that is bought, pays step by step, and ends', () => {
  const ann = hunter([Gold, 1000])
  // Looks the task up by its type, because the claim needs the row's index and that depends on the
  // order of the table.
  const task = table.time_limit_hunt.task_info.findIndex(([type]) => type === 4)
  const claim = () => ask(ann, Op.OT_GET_TIME_LIMIT_HUNT_TASK_REWARD, task)
  buy(ann.role, ShopType.ST_BAIT_SHOP, 3506, 20, 0)
  // One purchase of 20 reaches more than one step, and a claim does not pay them all at once, so
  // the request is repeated and the 30 pearls are counted over all three.
  expect(ann.gain([PEARL], () => [claim(), claim(), claim()])).toEqual([30])
  bag(ann, MOUSE, undefined, 3)
  // The mice caught before the end no longer help: once the 28 days are over, the claim for task 0
  // is refused.
  advance(28 * DAY)
  expect(ann.last(3181, 'i')).toEqual([0])
  expect(ask(ann, Op.OT_GET_TIME_LIMIT_HUNT_TASK_REWARD, 0).refusal).toBe(Refusal.NotNow)
})

describe('rare beasts', () => {
  test('the first of a kind joins the fight, the next ones raise it to a break-through', () => {
    const ann = hunter([WILD_HEART, 3])
    bag(ann, MACAW, Op.OT_RARE_BEAST_TAME, 4)
    // Five upgrades are asked for, but the beast stops at level 4 with star 0, because the star
    // has to rise before the next level.
    for (let i = 0; i < 5; i++) ask(ann, Op.OT_RARE_BEAST_UPGRADE, MACAW)
    expect(lair(ann.role).owned).toEqual([{ id: MACAW, level: 4, star: 0, chips: 8 }])
    expect(ann.gain([WILD_HEART], () => ask(ann, Op.OT_RARE_BEAST_UPGRADE_STAR, MACAW))).toEqual([-3])
    // No request to deploy was sent, so the macaw got the first of the three places on its own.
    expect(sideOf(ann.role).beasts).toEqual([{ id: MACAW, level: 1, skill: 43, percent: 22.5 }, null, null])
    // A beast that already fights cannot take a second place. Sending it to the place it holds
    // takes it out again, which leaves all three at 0.
    expect(ask(ann, Op.OT_RARE_BEAST_FIGHT, 1, MACAW).refusal).toBe(Refusal.NotNow)
    ask(ann, Op.OT_RARE_BEAST_FIGHT, 0, MACAW)
    expect(lair(ann.role).holes).toEqual([0, 0, 0])
  })

  test('a common animal cannot be tamed', () => {
    const ann = hunter()
    bag(ann, MOUSE, Op.OT_RARE_BEAST_TAME)
    expect(ann.refusal).toBe(Refusal.NotNow)
  })

  // Each row holds the beast, its level, the expected target and the factor on the first blow.
  // Target 0 is the owner and 6 is the foe.
  test.each([
    ['a roar strengthens its owner', REX, 4, 0, 1.3],
    ['a weaker one less', REX, 0, 0, 1.1],
    ['a curse falls on the foe', DRAGON, 4, 6, 1],
  ])('in a fight, %s', (_, id, level, target, times) => {
    const fighter = (speed: number) => ({ type: ObjectType.Player, attributes: [speed, 1e6, 10_000, 0] })
    // Both fights use the same seed, so the beast is the one thing that differs between them.
    const firstRound = (beasts: Beast[]) =>
      decide({ fighters: [fighter(2)], beasts }, { fighters: [fighter(1)] }, seeded(1)).rounds[0]!
    const { begin, main } = firstRound([fightingBeast(id, level)])
    expect(begin).toMatchObject([{ actor: 0, target, beast: 0 }])
    // Compares the first change with the beast to the one without it: a roar at level 4 gives 1.3
    // times as much, at level 0 it gives 1.1, and the curse leaves this blow as it was.
    expect(main[0]!.change / firstRound([]).main[0]!.change).toBeCloseTo(times)
  })
})

test('the coin shop opens with the second ground and holds its limits for a day', () => {
  const ann = hunter([HuntingCoin, 10_000])
  const buyFirst = () => ask(ann, Op.OT_COIN_SHOP_BUY, 0).refusal
  expect(buyFirst()).toBe(LodgeRefusal.ShopLocked)
  // Ground levels count from 0, so level 1 is the second ground.
  lands(ann.role).level = 1
  // The row is found through what this player's stall offers, so the expected numbers follow the
  // ware that is really on sale.
  const [id, num, price, , limit] = table.hunting_coin_shop.item_pool[stall(ann.role).rows[0]!]!
  // Four purchases are tried, but goods and price are expected for `limit` of them. The last must
  // end as SoldOut, so the check needs a limit below four.
  expect(ann.gain([id, HuntingCoin], () => [1, 2, 3, 4].map(buyFirst))).toEqual([num * limit, -price * limit])
  expect(ann.refusal).toBe(LodgeRefusal.SoldOut)
  advance(DAY)
  expect(buyFirst()).toBeUndefined()
})

test('only the free pack is free, once a day', () => {
  const ann = hunter()
  const take = (plan: number) => ask(ann, Op.OT_DAILY_GIFT_FREE, plan).refusal
  // Plan 33 is refused outright, while 32 is handed out once and then counts as taken until the
  // day changes.
  expect([33, 32, 32].map(take)).toEqual([Refusal.NotNow, undefined, LodgeRefusal.Taken])
  advance(DAY)
  expect(take(32)).toBeUndefined()
})

test('the month card pays on thirty days, and its discount is over by then', () => {
  const ann = hunter()
  const discounted = { plan: 49, level: 0, gems: 180, price: 18 }
  // The clock moves on by 2 so that the order can complete before the gold is counted. If the
  // order were not accepted, the clock would stay where it is.
  expect(ann.gain([Gold], () => placeOrder(ann.role, discounted) && advance(2))).toEqual([300])
  const [oil] = ann.gain([TOOL_OIL], () => {
    // Sixty-four half days make 32 days, with two claims tried on each. The 60 oil come to 2 for
    // each of the card's thirty days, so neither the second claim of a day nor the days after the
    // end add anything.
    for (let half = 0; half < 64; half++) {
      ask(ann, Op.OT_GET_MONTH_CARD_DAILY_REWARD)
      advance(DAY / 2)
    }
  })
  expect(oil).toBe(60)
  expect(placeOrder(ann.role, discounted)).toBeUndefined()
})
