/*
 * Follows pets through requests 2250: hatching, raising, merging, setting back and the codex. Most
 * tests start from a keeper, whose pets are put straight into chosen slots, and compare the goods
 * before and after a request. A refused request is also checked for leaving eggs or pets
 * untouched.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { PetRefusal } from '../../../assets/errorcodes/pets'
import { FANG, FOOD, GOLDEN_EGG, PAW_CHARM, PET_COIN, SPECKLED_EGG } from '../../../assets/pets/goods'
import { ObjectType } from '../../../src/declarations/battle'
import { PetInfoChangeType, PetReqType as Type, WEARS_RUNE } from '../../../src/declarations/features/pets'
import { MoneyID } from '../../../src/declarations/money'
import { countOf } from '../../rules/economy/goods'
import { sideOf } from '../../rules/hero/company'
import { setLevel } from '../../rules/hero/level'
import { Refusal } from '../../rules/notices'
import { den, FIGHTER, fighterOf, kindOf, newPet, OPENS_AT, type Pet } from '../../rules/pets/den'
import { type Player, play } from '../../test-play'

/**
 * OWL and SNAKE share a color and can merge, TIGER has another one, and DRAGON and PHOENIX share
 * the best.
 */
const [OWL, SNAKE, TIGER, DRAGON, PHOENIX] = [602, 603, 601, 623, 624]
const RUNE = { id: 8001, words: [] }
const ask = (player: Player, type: Type, first = 0, second = 0) => player.send(2250, 'iiii', type, first, second, 0)

function keeper(pets: Record<number, Pet> = {}): Player {
  const ann = play('ann', { level: OPENS_AT, goods: [[MoneyID.Gold, 120]] })
  // Object.entries gives the slots as text. They become numbers again because a Map tells 0 from
  // '0'.
  for (const [slot, pet] of Object.entries(pets)) den(ann.role).pets.set(Number(slot), pet)
  return ann
}

// One test fixes Math.random, and the tests after it need the real one back.
afterEach(() => vi.restoreAllMocks())

test('the opening brings enough, once, for a pet that fights and breaks through', () => {
  const ann = play('ann')
  expect(ask(ann, Type.PRT_PET_DRAW).refusal).toBe(Refusal.LowLevel)
  setLevel(ann.role, OPENS_AT)
  // The welcome came with the level before, so one more level brings no further eggs.
  expect(ann.gain([SPECKLED_EGG], () => setLevel(ann.role, OPENS_AT + 1))).toEqual([0])
  expect(ask(ann, Type.PRT_PET_DRAW).heard).toEqual(expect.arrayContaining([2202, 2204, 2206]))
  expect(ask(ann, Type.PRT_PET_FIGHT).last(2200, 'cc')).toEqual([8, FIGHTER])
  // Nine upgrades bring the new pet from level 0 to 9. There the next is refused until the
  // break-through, after which one more makes level 10.
  for (let level = 1; level < 10; level++) ask(ann, Type.PRT_PET_UPGRADE, FIGHTER)
  expect(ask(ann, Type.PRT_PET_UPGRADE, FIGHTER).refusal).toBe(Refusal.NotNow)
  ask(ann, Type.PRT_PET_BREAK, FIGHTER)
  ask(ann, Type.PRT_PET_UPGRADE, FIGHTER)
  const pet = fighterOf(ann.role)!
  expect(pet).toMatchObject({ level: 10, break_level: 1 })
  expect(sideOf(ann.role).fighters[1]).toMatchObject({ type: ObjectType.Pet, id: pet.id, skill: kindOf(pet).skill_id })
})

test('a golden egg is paid with the egg, then with shells; full nests take nothing', () => {
  const ann = keeper()
  const hatch = () => ann.gain([GOLDEN_EGG, MoneyID.Gold], () => ask(ann, Type.PRT_PET_DRAW, 1))
  // The welcome holds one golden egg, which pays for the first hatching. The second takes 100 of
  // the 120 gold that the keeper starts with.
  expect([hatch(), hatch()]).toEqual([
    [-1, 0],
    [0, -100],
  ])
  // Two pets now fill both slots, so no egg may be used up.
  den(ann.role).slots = 2
  expect(ann.gain([SPECKLED_EGG], () => ask(ann, Type.PRT_PET_DRAW))).toEqual([0])
  expect(ann.refusal).toBe(PetRefusal.NestsFull)
})

// The columns are the result of Math.random, the color of the merged pet, the charms given back,
// and the reason in the message. A failure keeps the color and returns one charm.
test.each([
  ['won', 0, 2, 0, PetInfoChangeType.PICT_COMPOSE_SUCC],
  ['failed', 0.99, 1, 1, PetInfoChangeType.PICT_COMPOSE_FAIL],
])('a %s merge keeps the higher level and gives back what the lower has cost', (_, luck, color, charms, reason) => {
  const ann = keeper({ 0: newPet(OWL, 12), 3: newPet(SNAKE, 2) })
  vi.spyOn(Math, 'random').mockReturnValue(luck)
  // The 24 food and 12 coins are what the two levels of the SNAKE have cost.
  expect(ann.gain([FOOD, PET_COIN, PAW_CHARM], () => ask(ann, Type.PRT_PET_COMPOSE, 0, 3))).toEqual([24, 12, charms])
  const pets = [...den(ann.role).pets].map(([slot, pet]) => [slot, kindOf(pet).color, pet.level, pet.break_level])
  // The merged pet stands in the second slot of the request, 3, with level 12 from the pet in slot
  // 0, which is empty afterwards.
  expect(pets).toEqual([[3, color, 12, 1]])
  expect(ann.last(2202, 'ih')).toEqual([reason, 3])
})

test.each([
  ['other colors', newPet(OWL), newPet(TIGER), PetRefusal.OtherColor],
  ['the best color', newPet(DRAGON), newPet(PHOENIX), PetRefusal.TopColor],
  ['a pet with a rune', newPet(OWL), { ...newPet(SNAKE), runes: [null, RUNE] }, WEARS_RUNE],
])('no merge of %s', (_, one, other, refusal) => {
  const ann = keeper({ 0: one, 1: other })
  expect(ask(ann, Type.PRT_PET_COMPOSE, 0, 1).refusal).toBe(refusal)
  expect([...den(ann.role).pets.values()]).toEqual([one, other])
})

test('setting a pet back returns its costs and its runes for the fee, once', () => {
  const ann = keeper({ [FIGHTER]: { ...newPet(OWL, 10), runes: [RUNE, null] } })
  const back = () => ann.gain([FOOD, PET_COIN, FANG, MoneyID.Gold], () => ask(ann, Type.PRT_PET_REVERT, FIGHTER))
  // The first result is kept apart, so that its message of goods can be read before the second
  // request.
  const first = back()
  expect(ann.last(1539, 'iHhHhHhHh')?.slice(-2)).toEqual([RUNE.id, 1])
  // The fee is 20 gold. The second request finds a pet at level 0 and neither takes the fee nor
  // returns anything.
  expect([first, back()]).toEqual([
    [280, 190, 2, -20],
    [0, 0, 0, 0],
  ])
  expect(fighterOf(ann.role)).toMatchObject({ level: 0, break_level: 0, runes: [null, null] })
  expect([...den(ann.role).runes.values()]).toEqual([RUNE])
})

test('a pet waits for its role, and the codex pays once for each kind', () => {
  // The pet is four levels above the role, so it must wait although nothing else is asked of it.
  const ann = keeper({ [FIGHTER]: newPet(OWL, OPENS_AT + 4) })
  expect(ask(ann, Type.PRT_PET_UPGRADE, FIGHTER).refusal).toBe(PetRefusal.AheadOfRole)
  ask(ann, Type.PRT_PET_DRAW)
  const { id } = den(ann.role).pets.get(0)!
  const gold = countOf(ann.role, MoneyID.Gold)
  expect(ask(ann, Type.PRT_ILLUSTRATE_REWARD, id).last(2206, 'hh')).toEqual([id, 1])
  expect(countOf(ann.role, MoneyID.Gold)).toBeGreaterThan(gold)
  // The first kind has been paid for already and the DRAGON was never owned. Both bring the notice
  // 700 alone, without a new state of the codex.
  for (const again of [id, DRAGON]) expect(ask(ann, Type.PRT_ILLUSTRATE_REWARD, again).heard).toEqual([700])
})
