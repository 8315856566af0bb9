import { expect, test } from 'vitest'
import { ShopRefusal } from '../../../assets/errorcodes/shop'
import { partItem } from '../../../assets/items/suits'
import { packages } from '../../../assets/tables/config_chong_zhi'
import { ChargePlanKey } from '../../../src/declarations/charge'
import { MoneyID } from '../../../src/declarations/money'
import { ReadEach } from '../../../src/net/ReadList'
import { DAY } from '../../calendar'
import { advance } from '../../clock'
import { game, type Player, play } from '../../test-play'
import { issueTicket } from '../account/tickets'
import { Refusal } from '../notices'

const { Gold, Coin, Voucher } = MoneyID
/** Ten for 20 shells, twenty times a day. */
const BOX = 3001
/** Once a week. */
const NAME_CARD = 3007
const SUIT_PART = partItem(0, 0)

const buy = (player: Player, item: number, count: number, shop = 0) => player.send(2850, 'HHhh', item, count, shop, 0)

/** The day's purchases left of some goods, by the latest list of the daily shop. */
const listedLeft = (player: Player, item: number) =>
  player
    .messages(2800)
    .map(list => ({
      shop: list.ReadFMT('i')[0],
      limits: ReadEach(list, list.ReadFMT('i')[0], () => list.ReadFMT('Hhi')),
    }))
    .findLast(({ shop }) => shop === 0)
    ?.limits.find(([id]) => id === item)?.[1]

test('goods are sold at the price shown up to the limit of the day, which the next day renews', () => {
  const ann = play('ann', { goods: [[Gold, 1000]] })
  expect(ann.gain([Gold, BOX], () => buy(ann, BOX, 18))).toEqual([-360, 180])
  expect([ann.last(2801, 'iHhi'), ann.last(2808, 'HHi')]).toEqual([
    [0, BOX, 2, 0],
    [BOX, 180, 0],
  ])
  expect(buy(ann, BOX, 3).last(700, 'ii')).toEqual([ShopRefusal.FewerToday, 20])
  buy(ann, BOX, 2)
  expect(buy(ann, BOX, 1).refusal).toBe(ShopRefusal.NoneToday)
  expect(listedLeft(ann.send(2854, 'i', 0), BOX)).toBe(0)
  advance(DAY)
  expect(listedLeft(ann, BOX)).toBe(20)
  expect(ann.gain([BOX], () => buy(ann, BOX, 1))).toEqual([10])
})

test('the limit of a week outlasts the day; a part of a suit is sold once for good', () => {
  const ann = play('ann', { level: 4, goods: [[Gold, 1000]] })
  const refusals = () => [buy(ann, NAME_CARD, 1).refusal, buy(ann, SUIT_PART, 1).refusal]
  expect(ann.gain([NAME_CARD, SUIT_PART], refusals)).toEqual([1, 1])
  advance(DAY)
  expect(refusals()).toEqual([ShopRefusal.NoneThisWeek, ShopRefusal.Owned])
  advance(6 * DAY)
  expect(refusals()).toEqual([undefined, ShopRefusal.Owned])
})

test.each([
  ['nothing', BOX, 0, 0, [Refusal.NotNow, 0]],
  ['more than the shells reach for', BOX, 6, 0, [ShopRefusal.TooDear, 20]],
  ['goods of a higher level', SUIT_PART, 1, 0, [Refusal.LowLevel, 4]],
  ['what no shop sells', Coin, 1, 0, [ShopRefusal.NotOnSale, 0]],
  ['in a shop that there is not', BOX, 1, -1, [ShopRefusal.NotOnSale, 0]],
])('buying %s is refused with the reason and costs nothing', (_, item, count, shop, refusal) => {
  const ann = play()
  expect(ann.gain([Gold, item], () => buy(ann, item, count, shop))).toEqual([0, 0])
  expect(ann.last(700, 'ii')).toEqual(refusal)
})

test.each([
  [9, 0, [-20, 3000]],
  [10, 1, [-50, 12_000]],
  [10, -1, [0, 0]],
  [10, 4, [0, 0]],
])('at level %i the pack of coins %i brings %j', (level, index, gain) => {
  const ann = play('ann', { level })
  expect(ann.gain([Gold, Coin], () => ann.send(1461, 'i', index))).toEqual(gain)
})

/** Orders the pack of 300 shells. */
function order({ role }: Player, changes = {}) {
  const query = { ticket: issueTicket(game, role.account), s_id: role.server, role_id: role.id, ...changes }
  const texts = Object.entries({ charge_id: 2, gold: 300, money: 30, ...query }).map(([key, value]) => [
    key,
    `${value}`,
  ])
  return game.paths.get('managertool/api/charge/66.php')!(new URLSearchParams(texts), null as never)
}

test('a pack of shells counts double once and brings its extra from then on; a double tap is one order', () => {
  const ann = play()
  const pay = () => {
    expect(order(ann)).toBe(order(ann))
    advance(5)
  }
  expect([ann.gain([Gold], pay), ann.last(2010, 'll')?.[1], ann.last(1431, 'ii')]).toEqual([[600], 600, [1, 300]])
  expect([ann.gain([Gold], pay), ann.last(2010, 'll')?.[1]]).toEqual([[315], 315])
  expect(play().last(1431, 'ii')).toEqual([1, 300])
})

test.each([{ money: 1 }, { gold: 6480 }, { charge_id: 999 }, { ticket: 'forged' }, { role_id: 1 }])(
  'an order with %j gets no number and brings nothing',
  changes => {
    const ann = play()
    expect(order(ann, changes)).toBe('')
    expect(ann.gain([Gold], () => advance(5))).toEqual([0])
  },
)

test('vouchers pay the price of the table, or nothing', () => {
  const ann = play('ann', { goods: [[Voucher, 40]] })
  const pay = (price: number) => ann.gain([Voucher, Gold], () => ann.send(2052, 'iihh', 1, 0, 300, price))
  expect([pay(1), ann.refusal]).toEqual([[0, 0], ShopRefusal.PackClosed])
  expect(pay(30)).toEqual([-30, 600])
  expect([pay(30), ann.refusal]).toEqual([[0, 0], ShopRefusal.TooDear])
})

test('an order finds its package by the product, and a plan by its key', () => {
  const rows = Object.entries(packages)
  expect(new Set(rows.map(([, row]) => row.charge_id)).size).toBe(rows.length)
  expect(packages[ChargePlanKey(13, 2)]).toMatchObject({ charge_id: 2302, charge_plan: 13 })
})
