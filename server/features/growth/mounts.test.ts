/*
 * Sends mount requests as a test player and compares the answers, the goods gained or lost and the
 * state of the role. The requests go through ask, rider sets up the usual herd, and herdOf reads
 * the herd back as slot numbers with mount ids. Waiting is played by advance, so gathered food and
 * the free draw depend on the test clock. Expected prices and limits come partly from the mount
 * table and partly as plain numbers.
 */
import { expect, test } from 'vitest'
import { MountRefusal } from '../../../assets/errorcodes/mount'
import { mountItem } from '../../../assets/mounts/herd'
import table from '../../../assets/tables/config_mount_view'
import { ATTRIBUTE_FIELDS, AttributeType, BASE_ATTRIBUTES } from '../../../src/declarations/attributes'
import { MountDrawType, NONE, MountReqType as Type } from '../../../src/declarations/features/mounts'
import { MoneyID } from '../../../src/declarations/money'
import { HOUR } from '../../calendar'
import { advance } from '../../clock'
import { give } from '../../rules/economy/goods'
import { attributesOf, baseBonusesOf, capacityOf } from '../../rules/hero/attributes'
import { companyOf } from '../../rules/hero/company'
import { FREE_DRAW_WAIT } from '../../rules/mounts/cards'
import { OPENS_AT, stable } from '../../rules/mounts/stable'
import { Refusal } from '../../rules/notices'
import { type Player, play } from '../../test-play'

const [FOOD, SADDLE, HORSESHOE] = [2006, 3012, 3013]
/**
 * The message has three integers, so numbers that a request does not need go out as 0.
 */
const ask = (player: Player, type: Type, first = 0, second = 0) => player.send(3150, 'iii', type, first, second)
const herdOf = ({ role }: Player) => Object.fromEntries([...stable(role).mounts].map(([slot, { id }]) => [slot, id]))

/** Rides a wolf in slot 0, has the foal in slot 1, and the given mounts after them. */
function rider(...mount_ids: number[]): Player {
  // The draw comes before the gifts, so that given mounts start at slot 2. With rider(12, 8, 8),
  // slot 2 holds mount 12 and slots 3 and 4 hold mounts 8; the tests address them by these
  // numbers.
  const ann = play('ann', { level: OPENS_AT })
  ask(ann, Type.MRT_DRAW_BUY, 1)
  give(
    ann.role,
    mount_ids.map(id => [mountItem(id), 1]),
  )
  return ann
}

test('a new role hears of its mounts at the login, and can do nothing with them yet', () => {
  const ann = play('ann')
  expect(ann.heard).toEqual(expect.arrayContaining([3100, 3101, 3103, 3104, 3107, 3108]))
  expect([ask(ann, Type.MRT_DRAW_BUY).refusal, herdOf(ann)]).toEqual([Refusal.LowLevel, {}])
})

test('the first card is free, carries its owner and gives what it showed; the second has its price', () => {
  const ann = play('ann', { level: OPENS_AT })
  // Five fields are skipped to reach the mount id, its three base bonuses, and the talent with its
  // value. The talent is an index into the attributes, so its old value has to be read before the
  // purchase.
  const [, , , , , mount_id, hp, attack, defense, talent, value] = ann.last(3104, 'iiIIhhiiiii')!
  const [power, talent_before] = [capacityOf(ann.role), attributesOf(ann.role)[talent]!]
  ask(ann, Type.MRT_DRAW_BUY, 0)
  // The slice runs from AT_HP to the end, so the check also fixes that these three stand last and
  // in this order.
  expect(baseBonusesOf(ann.role).slice(AttributeType.AT_HP)).toEqual([hp, attack, defense])
  const record = ann.last(1400, 'l'.repeat(2 * ATTRIBUTE_FIELDS.length + BASE_ATTRIBUTES))!
  expect(record.slice(-BASE_ATTRIBUTES)).toEqual(baseBonusesOf(ann.role))
  expect([attributesOf(ann.role)[talent], companyOf(ann.role).looks.mount]).toEqual([talent_before + value, mount_id])
  expect(ann.last(1442, 'I')![0]).toBeGreaterThan(power)
  expect(ann.last(3104, 'i')).toEqual([0])
  // Card 0 is bought already and card 1 is asked for twice, yet the three requests cost 5 saddles
  // together.
  expect(ann.gain([SADDLE], () => [0, 1, 1].map(card => ask(ann, Type.MRT_DRAW_BUY, card)))).toEqual([-5])
})

test('a full stable buys no mount until it has a new slot', () => {
  // Four mounts after the first two fill six slots, which is why the price of the next slot is
  // looked up under 7.
  const ann = rider(2, 2, 2, 2)
  expect(ann.gain([SADDLE], () => ask(ann, Type.MRT_DRAW_BUY, 0))).toEqual([0])
  expect(ann.refusal).toBe(MountRefusal.StableFull)
  expect(ann.gain([MoneyID.Gold], () => ask(ann, Type.MRT_BUY_POS))).toEqual([-table.warehouse_buy_info[7]!])
  expect(ask(ann, Type.MRT_DRAW_BUY, 0).refusal).toBeUndefined()
})

test('coins draw for free when the wait is over, else up to the limit of the day; a full score offers the item', () => {
  const rich = play('rich')
  const [price, , , limit] = table.mount_draw[MountDrawType.MDT_COIN]!
  const paid = (times: number) =>
    rich.gain([MoneyID.Coin], () => Array.from({ length: times }, () => ask(rich, Type.MRT_DRAW)))
  // The free draw does not count towards the limit: after it, limit + 1 further draws pay for
  // limit of them and the last one is refused.
  expect([paid(1), paid(limit + 1), rich.refusal]).toEqual([[0], [-price * limit], Refusal.NoAttempts])
  advance(FREE_DRAW_WAIT)
  expect(paid(1)).toEqual([0])
  // The last three of the 40 integers are the offered items, with zeros where there are none. Only
  // one HORSESHOE may remain from all eight draws.
  const items = Array.from({ length: 8 }, () =>
    ask(rich, Type.MRT_DRAW, MountDrawType.MDT_GOLD).last(3104, 'i'.repeat(40))!.slice(-3),
  )
  expect(items.flat().filter(Boolean)).toEqual([HORSESHOE])
})

test('food gathers by who is out, also while the player is away, up to the cap, and is collected once', () => {
  const ann = rider(12)
  // The mount in slot 0 gathers 60 in an hour. The one in slot 2 then takes over its place and
  // adds 70 in half an hour, so the first collection brings 130 and the second nothing.
  ask(ann, Type.MRT_EXPLORE, 0, 0)
  advance(HOUR)
  expect(ann.last(3106, 'i')).toEqual([60])
  ask(ann, Type.MRT_EXPLORE, 0, 2)
  advance(HOUR / 2)
  expect(ann.gain([FOOD], () => [1, 2].map(() => ask(ann, Type.MRT_EXPLORE_GET)))).toEqual([130])
  // Without a line the role counts as away. It gathers on for twelve hours, and the next login
  // shows the store at its cap.
  ann.role.line = null
  advance(12 * HOUR)
  expect(play('ann').last(3100, 'hhhh')![3]).toBe(table.max_explore_food)
})

test('advancing and swallowing take exactly what was chosen', () => {
  const ann = rider(12, 8, 8)
  expect(ann.gain([SADDLE], () => ask(ann, Type.MRT_ADVANCE, 1))).toEqual([-3])
  ask(ann, Type.ART_SWALLOW, 2, 4)
  // The swallowing reports slot 4, whose mount is gone, and then slot 2, whose mount has eaten it.
  // The equal mount in slot 3 has to stay.
  expect(ann.messages(3102).map(message => message.ReadFMT('ih'))).toEqual([
    [2, 4],
    [3, 2],
  ])
  expect(ann.last(3102, 'i'.repeat(13))!.slice(-2)).toEqual([AttributeType.AT_DAMAGE_ADD, 125])
  expect(herdOf(ann)).toEqual({ 0: 3, 1: 4, 2: 12, 3: 8 })
})

// The numbers refer to the herd set up below: slot 0 is green, slot 1 the foal, slot 2 idle, slot
// 3 ridden, and slot 4 forages in place 0.
test.each<[string, Type, number, number, number]>([
  ['feeding the ridden mount', Type.ART_SWALLOW, 2, 3, MountRefusal.Busy],
  ['feeding one that forages', Type.ART_SWALLOW, 2, 4, MountRefusal.Busy],
  ['feeding a mount to itself', Type.ART_SWALLOW, 2, 2, Refusal.NotNow],
  ['feeding a green one', Type.ART_SWALLOW, 2, 0, Refusal.NotNow],
  ['releasing the ridden mount', Type.MRT_SELL, 3, 0, MountRefusal.Busy],
  ['releasing the foal', Type.MRT_SELL, 1, 0, MountRefusal.TooYoung],
  ['advancing without saddles', Type.MRT_ADVANCE, 3, 0, Refusal.NoItems],
  ['a place that is locked', Type.MRT_EXPLORE, 1, 0, Refusal.NotNow],
  ['a skin that is not owned', Type.MRT_CHANGE_FACADE, 0, 0, Refusal.NotNow],
])('%s is refused', (_, type, first, second, refusal) => {
  const ann = rider(12, 8, 8)
  ask(ann, Type.MRT_RIDE, 3)
  ask(ann, Type.MRT_EXPLORE, 0, 4)
  // A copy is needed because stable gives the live object; without it, the state after the request
  // would be compared with itself.
  const before = structuredClone(stable(ann.role))
  expect([ask(ann, type, first, second).refusal, stable(ann.role)]).toEqual([refusal, before])
})

test('a skin gives its attributes when it is owned, and shows when it is worn', () => {
  const ann = rider()
  // The request names the skin by its row in the table, here 1, while the looks hold the facade id
  // of that row.
  const [facade_id, item_id] = table.mount_facade_info[1]!
  const power = capacityOf(ann.role)
  give(ann.role, [[item_id, 1]])
  expect([capacityOf(ann.role) > power, companyOf(ann.role).looks.mountSkin]).toEqual([true, NONE])
  ask(ann, Type.MRT_CHANGE_FACADE, 1)
  expect(companyOf(ann.role).looks.mountSkin).toBe(facade_id)
})
