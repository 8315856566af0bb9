/*
 * Plays hunting through its single message, which carries an operation and three numbers. Where
 * the kind of animal matters, it is put in the trap directly instead of being left to luck. The
 * tests follow power and bait, then the animals kept in the room, the building of that room and
 * the opening of the next ground.
 */
import { expect, test, vi } from 'vitest'
import { HuntRefusal } from '../../../assets/errorcodes/hunting'
import table from '../../../assets/tables/minigame/pet/config_pet'
import { HUNTING_OPT_TYPE as Op } from '../../../src/declarations/features/hunting'
import { advance } from '../../clock'
import { countOf, type Good, give } from '../../rules/economy/goods'
import { attributesOf } from '../../rules/hero/attributes'
import { hunter, trap } from '../../rules/hunting/catch'
import { lands } from '../../rules/hunting/grounds'
import { purse } from '../../rules/hunting/hunter'
import { room } from '../../rules/hunting/room'
import { Refusal } from '../../rules/notices'
import { play } from '../../test-play'

const [MOUSE, HARE, CHICK, COW, LADYBUG] = [7001, 7002, 7003, 7008, 7011]
const [COINS, SHELLS, HOURGLASS, BERRY] = [2045, 2003, 3002, 3501]
const [RECOVERY] = table.hunting_power_recover

function hunting(...goods: Good[]) {
  const ann = play('ann', { level: 30, goods })
  const ask = (op: Op, first = 0, second = 0, third = 0) => ann.send(3200, 'iiii', op, first, second, third)
  // Plants an animal as the waiting catch and then deals with it, so neither power nor bait is
  // needed.
  const take = (id: number, op: Op, slot = 0) => {
    trap(ann.role, id)
    return ask(op, slot)
  }
  return { ann, role: ann.role, ask, take }
}

test('power recovers while the player is away, up to its cap', () => {
  const { role, ask } = hunting()
  for (let tries = 0; tries < 3; tries++) {
    ask(Op.OT_CATCH_ANIMAL)
    // A catch that still waits blocks the next hunt, so each is sold before going on.
    ask(Op.OT_SELL_ANIMAL)
  }
  role.line = null
  advance(2 * RECOVERY)
  // Three hunts brought the power from 100 to 97, and two recovery periods give back 2.
  expect(purse(role).power).toBe(99)
  advance(10 * RECOVERY)
  // Ten more periods would lead past 100. The power stops there, and `recoverAt` is 0 because
  // nothing is left to recover.
  expect(purse(role)).toMatchObject({ power: 100, recoverAt: 0 })
})

test('a second tap neither hunts nor sells twice', () => {
  const { ann, role, ask } = hunting()
  ask(Op.OT_CATCH_ANIMAL)
  // The power is still 99, so the refused hunt cost nothing.
  expect([ask(Op.OT_CATCH_ANIMAL).refusal, purse(role).power]).toEqual([HuntRefusal.CatchWaits, 99])
  ask(Op.OT_SELL_ANIMAL)
  expect(ann.gain([COINS, 2047], () => ask(Op.OT_SELL_ANIMAL))).toEqual([0, 0])
})

test('the last bait gives way to the common one, and one that is not owned is refused', () => {
  const { role, ask } = hunting([BERRY, 1])
  ask(Op.OT_BAIT_CHANGE, BERRY)
  ask(Op.OT_CATCH_ANIMAL)
  // Bait 0 is the common one, which the hunter falls back to when the last berry is used.
  expect([countOf(role, BERRY), hunter(role).bait]).toEqual([0, 0])
  expect(ask(Op.OT_BAIT_CHANGE, BERRY).refusal).toBe(Refusal.NoItems)
})

test('a kept animal makes its keeper stronger; a full room takes another only in its place, and pays for it', () => {
  const { ann, role, ask, take } = hunting()
  const strength = () => Object.values(attributesOf(role)).reduce((sum, value) => sum + value)
  const before = strength()
  // Slot -1 asks for a free place, while a slot from 0 on asks to replace the animal there.
  take(MOUSE, Op.OT_PUT_ON_ANIMAL, -1)
  // Sets a known attribute, so that the gain in strength is exactly 50.
  room(role).kept[0]![0]!.attrs = [[2, 50]]
  expect(take(HARE, Op.OT_PUT_ON_ANIMAL, -1).refusal).toBe(HuntRefusal.RoomFull)
  // The room has a single place so far, so slot 1 is refused as well. The hare goes on waiting in
  // the trap.
  expect(ask(Op.OT_PUT_ON_ANIMAL, 1).refusal).toBe(HuntRefusal.RoomFull)
  ask(Op.OT_HUNTING_SETTING)
  expect(strength()).toBe(before + 50)
  // The 10 coins are paid for the mouse, which has to leave its place to the hare.
  expect(ann.gain([COINS], () => ask(Op.OT_PUT_ON_ANIMAL, 0))).toEqual([10])
  expect(ann.gain([COINS], () => ask(Op.OT_TAKE_OFF_ANIMAL, 0, 0))).toEqual([10])
  expect(strength()).toBe(before)
  // Refused although the place of the mouse and the hare is empty again, so the ladybug can't use
  // that one.
  expect(take(LADYBUG, Op.OT_PUT_ON_ANIMAL, -1).refusal).toBe(HuntRefusal.RoomFull)
})

test('the room grows by its steps and its build, which shells shorten only once in a while', () => {
  const { ann, role, ask } = hunting([SHELLS, 100], [HOURGLASS, 99])
  expect(ask(Op.OT_ANIMAL_ROOM_UPGRADE).refusal).toBe(Refusal.NoItems)
  give(role, [[COINS, 100_000]])
  const build = () => {
    // An upgrade may be only a step towards the next build, so this asks until one has begun. It
    // needs enough coins, or it would never end.
    while (!room(role).builtAt) ask(Op.OT_ANIMAL_ROOM_UPGRADE)
  }
  expect(ann.gain([COINS], build)).toEqual([-100])
  advance(120)
  expect(ann.last(3174, 'iiI')).toEqual([1, 0, 0])
  build()
  // Of the 99 hourglasses offered only 2 are taken, so the build uses no more than it needs.
  expect(ann.gain([HOURGLASS], () => ask(Op.OT_ANIMAL_ROOM_UPGRADE_SPEED_UP, 99))).toEqual([-2])
  build()
  // With -1 in place of a number of hourglasses, the build is paid for in shells.
  expect(ann.gain([SHELLS], () => ask(Op.OT_ANIMAL_ROOM_UPGRADE_SPEED_UP, -1, 1))).toEqual([-20])
  build()
  expect(ask(Op.OT_ANIMAL_ROOM_UPGRADE_SPEED_UP, -1, 1).refusal).toBe(Refusal.Wait)
  // Three builds were finished, by waiting, by hourglasses and by shells. The fourth is still
  // going on.
  expect(room(role).level).toBe(3)
})

test('the next ground opens when all its tasks are done, and has animals of its own', () => {
  const { role, ask, take } = hunting()
  for (let birds = 0; birds < 40; birds++) take(CHICK, Op.OT_SELL_ANIMAL)
  // The 40 birds are not all that is asked for, so the ground can be neither opened nor entered.
  expect([ask(Op.OT_HUNT_UPGRADE).refusal, ask(Op.OT_HUNT_CHANGE, 1).refusal]).toEqual([Refusal.NotNow, Refusal.NotNow])
  take(COW, Op.OT_SELL_ANIMAL)
  // Opening the ground and moving to it are two requests, and the result below shows both, as
  // `level` and `current`.
  ask(Op.OT_HUNT_UPGRADE)
  ask(Op.OT_HUNT_CHANGE, 1)
  expect(lands(role)).toEqual({ current: 1, level: 1, progress: [0, 0, 0, 30] })
  // With even luck the most common animal comes, and no rare beast.
  const chance = vi.spyOn(Math, 'random').mockReturnValue(0.5)
  const [id] = ask(Op.OT_CATCH_ANIMAL).last(3172, 'h')!
  // Put back before the check, so a failure there does not leave the other tests with fixed luck.
  chance.mockRestore()
  expect(table.hunting_info.animal_pool[1]!.map(([one]) => one)).toContain(id)
})
