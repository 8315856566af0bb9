/*
 * Plays the exploration of the pets, its shop and their runes through requests, and checks what is
 * paid, refused and reported. An explorer starts without gold and with an empty chest, so that
 * income and prices can be counted exactly. A keeper has a pet in the fighting slot for the tests
 * of the runes. Some tests write floors, cards or shop goods straight into the state of the role
 * to reach a situation quickly.
 */
import { expect, test } from 'vitest'
import { PetRefusal } from '../../../assets/errorcodes/pets'
import table from '../../../assets/pets/exploration'
import { FOOD, PET_COIN, RUNES } from '../../../assets/pets/goods'
import { AttributeType } from '../../../src/declarations/attributes'
import { PetChoice, PetRuneChangeType, RUNE_ESSENCE, PetReqType as Type } from '../../../src/declarations/features/pets'
import { CardType } from '../../../src/declarations/features/welfare'
import { MoneyID } from '../../../src/declarations/money'
import { DAY, HOUR, MINUTE } from '../../calendar'
import { advance, now } from '../../clock'
import { cards } from '../../rules/economy/cards'
import { countOf, type Good, give, takeAll } from '../../rules/economy/goods'
import { sideOf } from '../../rules/hero/company'
import { setLevel } from '../../rules/hero/level'
import { Refusal } from '../../rules/notices'
import { den, FIGHTER, fighterOf, newPet } from '../../rules/pets/den'
import { stall } from '../../rules/pets/explore-shop'
import { EXPLORES_FROM, trail } from '../../rules/pets/exploring'
import { MOST_RUNES } from '../../rules/pets/runes'
import { type Player, play } from '../../test-play'

const [GREEN, BLUE, , , RED] = RUNES
const ask = (player: Player, type: Type, first = 0, second = 0, third = 0) =>
  player.send(2250, 'iiii', type, first, second, third)
/**
 * Gives the change in the counted goods, in the order of ids, so a refused request shows as zeros.
 */
const paid = (player: Player, type: Type, ids: number[] = [FOOD]) => player.gain(ids, () => ask(player, type))

function explorer(goods: Good[] = []): Player {
  const ann = play('ann', { level: EXPLORES_FROM })
  // The gold that a new role owns is taken away first, so that only the goods of the test can pay.
  takeAll(ann.role, [[MoneyID.Gold, countOf(ann.role, MoneyID.Gold)]])
  give(ann.role, goods)
  // The chest opens with 30 food in it. It is emptied here, or the first income in each test would
  // be 30 too high.
  ask(ann, Type.PRT_GET_HANG_REWARD)
  return ann
}

test('the exploration opens at its level, with something in the chest', () => {
  const ann = play('ann', { level: EXPLORES_FROM - 1 })
  expect(ask(ann, Type.PRT_FAST_HANG).refusal).toBe(Refusal.LowLevel)
  setLevel(ann.role, EXPLORES_FROM)
  expect(ann.heard).toEqual(expect.arrayContaining([2207, 2208, 2213]))
  expect(paid(ann, Type.PRT_GET_HANG_REWARD)).toEqual([30])
  // The goods are shown by 2210 before 2207 reports the new state.
  expect(ann.heard.filter(id => id === 2210 || id === 2207)).toEqual([2210, 2207])
})

// Ten minutes bring 5 food. A night of 480 minutes has 48 periods and brings 240, or a fifth more
// with the card: 288. The chest is full at 360, after 72 periods or twelve hours.
test.each([
  ['less than a period', 9 * MINUTE, false, 0],
  ['a night', 8 * HOUR, false, 240],
  ['more than the chest holds', 3 * DAY, false, 360],
  ['a night with the Lifetime Card', 8 * HOUR, true, 288],
])('the income of %s is paid once', (_, time, hasCard, food) => {
  const ann = explorer()
  // The card is written in before the time passes, so that it covers the whole night.
  if (hasCard) cards(ann.role).boughtAt[CardType.CT_FOREVER] = now()
  advance(time)
  expect(paid(ann, Type.PRT_GET_HANG_REWARD)).toEqual([food])
  expect(paid(ann, Type.PRT_GET_HANG_REWARD)).toEqual([0])
})

test('collecting loses nothing of a period that has begun', () => {
  const ann = explorer()
  // After 19 minutes one period is paid and 9 minutes are left over. One more minute completes the
  // second period, which would pay nothing if collecting started the count anew.
  for (const minutes of [19, 1]) {
    advance(minutes * MINUTE)
    expect(paid(ann, Type.PRT_GET_HANG_REWARD)).toEqual([5])
  }
})

test('quick hauls are free, then dearer each time, and more with the Monthly Card', () => {
  const ann = explorer([[MoneyID.Gold, 100]])
  const haul = () => paid(ann, Type.PRT_FAST_HANG, [FOOD, MoneyID.Gold])
  // One haul is free, and the next three use up the 100 gold with 20, 30 and 50. The fifth is
  // refused for its number, not for the missing gold, so the attempts are checked first.
  expect([haul(), haul(), haul(), haul(), haul()].join(' ')).toBe('60,0 60,-20 60,-30 60,-50 0,0')
  expect(ann.refusal).toBe(Refusal.NoAttempts)
  cards(ann.role).boughtAt[CardType.CT_MONTH] = now()
  // The card adds another free haul at once. The one after it would be allowed again but has to be
  // paid, and no gold is left.
  expect([haul(), haul()].join(' ')).toBe('60,0 0,0')
  expect(ann.refusal).toBe(PetRefusal.NoShells)
  advance(DAY)
  expect(ann.last(2207, 'hcci')).toEqual([0, 2, 5, 0])
})

test('a floor that is won opens its target, once; a lost one nothing', () => {
  const [ann, rich] = [explorer(), play('rich')]
  // With 59 floors behind her, ann fights for the 60th and loses, so the count stays and the
  // target of floor 60 remains closed.
  trail(ann.role).floors = 59
  expect(ask(ann, Type.PRT_EXPLORE).last(1426, 'iihh')).toEqual([6, 0, 59, 0])
  expect(ask(ann, Type.PRT_EXPLORE_REWARD, 60).refusal).toBe(Refusal.NotNow)
  // A role of the default level of 'rich' wins the first floor, and its target pays 6 runes a
  // single time.
  trail(rich.role).floors = 0
  expect(ask(rich, Type.PRT_EXPLORE).last(2207, 'h')).toEqual([1])
  const claim = () => rich.gain([GREEN], () => ask(rich, Type.PRT_EXPLORE_REWARD, 1))
  expect([claim(), claim()]).toEqual([[6], [0]])
  trail(rich.role).floors = table.max_pet_explore_fb_count
  expect(ask(rich, Type.PRT_EXPLORE).refusal).toBe(Refusal.NotNow)
})

test('the shop keeps its limits, and its refreshes grow dearer until the day ends', () => {
  const ann = explorer([
    [MoneyID.Gold, 200],
    [PET_COIN, 1000],
  ])
  // Fixes what place 5 sells, so that its price of 120 and its limit are known.
  stall(ann.role).goods[5] = 0
  const buy = () => ann.gain([GREEN, PET_COIN], () => ask(ann, Type.PRT_EXPLORE_SHOP_BUY, 5))
  // Three purchases cost 360 of the 1000 coins, so the fourth fails by the limit and not for want
  // of coins.
  expect([buy(), buy(), buy(), buy()].join(' ')).toBe('1,-120 1,-120 1,-120 0,0')
  const refresh = () => paid(ann, Type.PRT_EXPLORE_SHOP_REFRESH, [MoneyID.Gold])
  // Six refreshes cost 140 of the 200 gold. The seventh is refused although 60 are left, so their
  // number is limited too.
  expect(Array.from({ length: 7 }, refresh).flat()).toEqual([-10, -10, -20, -20, -40, -40, 0])
  expect(stall(ann.role).bought[5]).toBe(0)
  advance(DAY)
  expect(refresh()).toEqual([-10])
})

function keeper(goods: Good[]): Player {
  const ann = play('ann', { level: EXPLORES_FROM })
  den(ann.role).pets.set(FIGHTER, newPet(601, 9))
  give(ann.role, goods)
  return ann
}

// Runes get their keys in the order in which they are given: 1 to 5 are GREEN, 6 is BLUE, and 7 to
// 11 are RED. The last column tells how many BLUE runes come out.
test.each<[string, number[], number]>([
  ['five of a quality', [1, 2, 3, 4, 5], 1],
  ['one rune five times', [1, 1, 1, 1, 1], 0],
  ['two qualities', [1, 2, 3, 4, 6], 0],
  ['a key that is no rune', [1, 2, 3, 4, 99], 0],
  ['the best quality', [7, 8, 9, 10, 11], 0],
])('combining %s', (_, keys, made) => {
  const ann = keeper([
    [GREEN, 5],
    [BLUE, 1],
    [RED, 5],
    [RUNE_ESSENCE, 500],
  ])
  const gains = ann.gain([GREEN, BLUE, RED, RUNE_ESSENCE], () => ann.send(2251, 'iiiiii', 5, ...keys))
  // Five GREEN runes and 10 essence make one BLUE rune; a refused request takes neither.
  expect(gains).toEqual(made ? [-5, 1, 0, -10] : [0, 0, 0, 0])
  if (made) expect(ann.last(2212, 'i')).toEqual([PetRuneChangeType.PRCT_COMPOSE])
})

test('a rune goes into an open hole only, and the one that it replaces back into the bag', () => {
  const ann = keeper([
    [GREEN, 1],
    [BLUE, 1],
  ])
  const counts = () => [GREEN, BLUE].map(id => countOf(ann.role, id))
  // The second hole of this pet is still closed.
  expect(ask(ann, Type.PRT_RUNE_PUTON, FIGHTER, 1, 1).refusal).toBe(Refusal.NotNow)
  // Rune 2 replaces rune 1, which returns to the bag. Asking for rune 2 again finds it no longer
  // there and changes nothing.
  for (const key of [1, 2, 2]) ask(ann, Type.PRT_RUNE_PUTON, FIGHTER, 0, key)
  expect(counts()).toEqual([1, 0])
  // The second tap meets an empty hole and must not give the rune twice.
  for (let tap = 0; tap < 2; tap++) ask(ann, Type.PRT_RUNE_TAKEOFF, FIGHTER, 0)
  expect(counts()).toEqual([1, 1])
})

test('a skill acts in the fight, and a reroll only once it is taken', () => {
  const ann = keeper([
    [RUNE_ESSENCE, 5],
    [PET_COIN, 40],
  ])
  const combo = () => sideOf(ann.role).fighters[1]!.attributes[AttributeType.AT_DOUBLE_ATTACK]
  const rune = { id: GREEN, words: [1, 4, 0, 0, 0, 4, 0, 0, 2, 0] }
  // The test keeps the same object that the pet wears, so it can read its words after each
  // request.
  fighterOf(ann.role)!.runes[0] = rune
  const recast = (choice: PetChoice) => ask(ann, Type.PRT_RUNE_RECAST, FIGHTER, 0, choice).refusal
  expect(recast(PetChoice.Take)).toBe(Refusal.NotNow)
  // The first reroll uses up all the essence and coins, so a second one fails. The old words still
  // act in the fight while the new ones wait.
  recast(PetChoice.Ask)
  expect(recast(PetChoice.Ask)).toBe(Refusal.NoItems)
  expect(combo()).toBe(1800)
  // A waiting reroll stands behind the ten numbers in use. It is copied before it is taken,
  // because taking it replaces the whole list.
  const pending = rune.words.slice(10)
  recast(PetChoice.Take)
  expect(rune.words).toEqual(pending)
})

test('runes that find no room come as essence', () => {
  // Room is left for a single rune. Of three BLUE ones, one goes into the bag and two become 25
  // essence each.
  const ann = keeper([[GREEN, MOST_RUNES - 1]])
  expect(ann.gain([BLUE, RUNE_ESSENCE], () => give(ann.role, [[BLUE, 3]]))).toEqual([1, 50])
})
