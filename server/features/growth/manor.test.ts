/*
 * Plays the manor with one or more players: workers pulling carts, raids by neighbors, refreshes,
 * upgrades and treasure pools. `operate` sends the general requests of message 4060, and `send`
 * adds workers to a cart in someone's yard or calls them back with a negative number. Nothing
 * arrives until `advance` moves the clock, so each contest is set up first and then run to its
 * end.
 */
import { expect, test } from 'vitest'
import { CartRefusal } from '../../../assets/errorcodes/manor'
import { GRAIN, STONE, WOOD } from '../../../assets/manor/goods'
import { CHARGE_PLAN_TYPE as Plan } from '../../../src/declarations/charge'
import { ManorOptType as Type } from '../../../src/declarations/features/manor'
import { MoneyID } from '../../../src/declarations/money'
import { DAY, HOUR, MINUTE } from '../../calendar'
import { advance, now } from '../../clock'
import { placeOrder } from '../../rules/economy/charges'
import type { Good } from '../../rules/economy/goods'
import { capacityOf } from '../../rules/hero/attributes'
import { today, workersOf } from '../../rules/manor/household'
import { fillPool } from '../../rules/manor/pools'
import { busyOf, cartOf, yard } from '../../rules/manor/yard'
import { Refusal } from '../../rules/notices'
import { game, type Player, play } from '../../test-play'

const operate = (player: Player, type: Type, a = 0, b = 0, c = 0) => player.send(4060, 'iiii', type, a, b, c)
/**
 * Names the owner of a yard. The server skips the first number and looks at the server and the
 * role id.
 */
const idOf = ({ role }: Pick<Player, 'role'>) => [1, role.server, role.id]
const send = (player: Player, owner: Player, key: number, change: number) =>
  player.send(4061, 'hhiii', ...idOf(owner), key, change)
const claim = (player: Player, item: number) => player.gain([item], () => operate(player, Type.OT_COLLECT_REWARD))[0]

/** With the first carts: wood on track 0, grain on 1. */
function settler(name: string, goods: Good[] = []): Player {
  return operate(play(name, { level: 20, goods }), Type.OT_REFRESH_ALL_RESOURCE)
}

test.each([
  { owners: 1, raiders: 2, winner: 'bob' },
  { owners: 2, raiders: 2, winner: 'ann' },
])('$owners against $raiders: both see the contest and $winner alone gets the cart', ({ owners, raiders, winner }) => {
  const [ann, bob] = [settler('ann'), settler('bob')]
  // A look at his own yard makes bob find his neighbors, and ann must be among them.
  bob.send(9583, 'hhi', ...idOf(bob))
  expect(yard(bob.role).near).toContain(ann.role.id)
  send(ann, ann, 0, owners)
  // Gives ann's workers a head start of 5 before bob joins. With two on each side the cart stays
  // hers; with one against two she loses it in spite of the lead.
  advance(5)
  // Clears what was heard so far, so the two messages expected below must come from bob's move.
  ann.forget()
  send(bob, ann, 0, raiders)
  for (const player of [ann, bob]) expect(player.heard).toEqual(expect.arrayContaining([4036, 9539]))
  // The end is read after both sides have joined, since the number of workers changes it. The
  // clock then stops just as the cart arrives.
  advance(cartOf(ann.role, 0)!.endsAt - now())
  // Both claim twice in turn: the winner's first claim brings 12 wood and the other three bring
  // nothing.
  expect([claim(ann, WOOD), claim(bob, WOOD), claim(ann, WOOD), claim(bob, WOOD)]).toEqual(
    winner === 'ann' ? [12, 0, 0, 0] : [0, 12, 0, 0],
  )
  expect([busyOf(ann.role), busyOf(bob.role)]).toEqual([0, 0])
  // A lost cart makes the winner an enemy of its owner, while a raid that fails leaves no entry.
  expect(yard(ann.role).enemies).toEqual(winner === 'bob' ? [bob.role.id] : [])
})

test('workers go only where there is room for them', () => {
  const [ann, bob, cy] = [settler('ann'), settler('bob'), settler('cy')]
  send(bob, ann, 0, 1)
  // Bob already works at the cart, so cy is turned away, even with a negative number. The next
  // lines keep bob to one cart in ann's yard, to the workers he still has at home and to calling
  // back no more than he sent. Key 6 lies past the six carts of a yard, numbered from 0.
  expect(send(cy, ann, 0, 1).refusal).toBe(CartRefusal.Taken)
  expect(send(cy, ann, 0, -1).refusal).toBe(CartRefusal.Taken)
  expect(send(bob, ann, 1, 1).refusal).toBe(CartRefusal.OneAtATime)
  expect(send(bob, bob, 1, 2).refusal).toBe(CartRefusal.NoWorkers)
  expect(send(bob, ann, 0, -2).refusal).toBe(Refusal.NotNow)
  expect(send(bob, ann, 6, 1).refusal).toBe(CartRefusal.Gone)
  advance(10)
  send(bob, ann, 0, -1)
  // With its last worker gone the cart has no speed and no arrival, and the job is removed from
  // both yards.
  expect(cartOf(ann.role, 0)).toMatchObject({ distance: 700_000, speed: 0, endsAt: 0 })
  expect([yard(ann.role).jobs, yard(bob.role).jobs]).toEqual([[], []])
})

test('a cart comes home while its owner is away, its track is filled again, and the night rests the workers', () => {
  const ann = settler('ann')
  send(ann, ann, 1, 2)
  // Cuts the connection but keeps the role, so the clock goes on working for a player who is away.
  ann.role.line = null
  advance(HOUR)
  // Read after one hour, before the day turns and the workers are rested.
  expect(today(ann.role).fatigue).toBeGreaterThan(0)
  expect(yard(ann.role).carts).toHaveLength(6)
  advance(DAY)
  // Playing under the same name again returns to the stored role, and entering sends the goods
  // that came home meanwhile: one entry, 12 grain.
  const back = play('ann')
  expect(back.last(4041, 'iii')).toEqual([1, GRAIN, 12])
  expect(back.last(4032, 'cccch')).toEqual([0, 2, 0, 0, 0])
  expect(claim(back, GRAIN)).toBe(12)
  expect(back.last(4041, 'i')).toEqual([0])
})

test('neighbors work their carts when looked at, and raid all but newcomers', () => {
  const [ann, rich] = [settler('ann'), play('rich')]
  // Each looks at the own yard first, because that is what finds the neighbors.
  for (const player of [ann, rich]) player.send(9583, 'hhi', ...idOf(player))
  const bot = game.roleById(yard(rich.role).near.at(-1)!)!
  // Looking at a bot's yard is enough to set its workers going.
  rich.send(9583, 'hhi', ...idOf({ role: bot }))
  expect(busyOf(bot)).toBeGreaterThan(0)
  // Long enough for raids to fall due: rich has gained enemies by then, while ann, the newcomer,
  // has none.
  advance(200 * MINUTE)
  expect(yard(rich.role).enemies.length).toBeGreaterThan(0)
  expect(yard(ann.role).enemies).toEqual([])
})

test('a refresh leaves pulled carts alone, and is paid by shells or by a whole video', () => {
  const ann = settler('ann', [[MoneyID.Gold, 100]])
  send(ann, ann, 0, 1)
  const pulled = cartOf(ann.role, 0)
  // Returns the change in gold and whether message 9539, the sign of new carts here, was heard.
  const refresh = (...how: number[]) => [
    ...ann.gain([MoneyID.Gold], () => operate(ann, Type.OT_REFRESH_ALL_RESOURCE, ...how)),
    ann.heard.includes(9539),
  ]
  // The last three calls concern the video. (1, 1, 1) alone changes nothing; it brings new carts
  // once (1, 1, 0) has come before it.
  expect([refresh(0, 0, 0), refresh(1, 0, 0), refresh(1, 1, 1), refresh(1, 1, 0), refresh(1, 1, 1)]).toEqual([
    [-20, true],
    [-10, true],
    [0, false],
    [0, false],
    [0, true],
  ])
  // Compares by identity: the pulled cart must still be the same object, not a new one with equal
  // values.
  expect(cartOf(ann.role, 0)).toBe(pulled)
})

test('the manor and its buildings wait for each other, and buildings make strong', () => {
  const ann = settler('ann', [
    [WOOD, 999],
    [STONE, 999],
    [GRAIN, 999],
  ])
  const power = capacityOf(ann.role)
  const refusals = (count: number, type: Type) => Array.from({ length: count }, () => operate(ann, type).refusal)
  // Each list runs until the first refusal. The buildings come before the manor, which waits for
  // them just as they wait for it.
  expect(refusals(3, Type.OT_BUILDING_UPGRADE)).toEqual([undefined, undefined, Refusal.NotNow])
  expect(refusals(2, Type.OT_BUY_WORKER)).toEqual([undefined, Refusal.NotNow])
  expect(refusals(2, Type.OT_MANOR_UPGRADE)).toEqual([undefined, Refusal.NotNow])
  expect(workersOf(ann.role)).toBe(3)
  expect(capacityOf(ann.role)).toBeGreaterThan(power)
})

test('a full pool pays what it shows, once: the first for nothing, the second for its price', () => {
  const ann = settler('ann')
  // Forty fillings are enough for a full pool.
  const fill = () => Array.from({ length: 40 }, () => fillPool(ann.role))
  const shellsBy = (act: () => unknown) => ann.gain([MoneyID.Gold], act)[0]
  const free = (plan: Plan) => shellsBy(() => operate(ann, Type.OT_TREASURE_POOL_FREE, plan))
  expect(free(Plan.CPT_MANOR_TREASURE_POOL1)).toBe(0)
  fill()
  // The first pool pays 100 when full and is then empty, so claiming again at once brings nothing.
  expect([free(Plan.CPT_MANOR_TREASURE_POOL1), free(Plan.CPT_MANOR_TREASURE_POOL1)]).toEqual([100, 0])
  fill()
  // The second pool gives nothing through the free request, even when full. Its 900 shells come
  // from the order, after the clock has moved on.
  expect(free(Plan.CPT_MANOR_TREASURE_POOL2)).toBe(0)
  placeOrder(ann.role, { plan: Plan.CPT_MANOR_TREASURE_POOL2, level: 0, gems: 300, price: 30 })
  expect(shellsBy(() => advance(2))).toBe(900)
})
