/*
 * Tests star stones through requests 6056 and 6062: placing them in maps, combining, converting,
 * buying and naming schemes. Stones are addressed by keys, which gift reads from the sky right
 * after giving one. Several tests repeat a request or reuse a key to check that nothing is paid or
 * used twice.
 */
import { expect, test } from 'vitest'
import { NameRefusal } from '../../../assets/errorcodes/settings'
import { StarRefusal } from '../../../assets/errorcodes/stars'
import { METEORITE, STAR_DUST, stoneId } from '../../../assets/stars/stones'
import { OptType as Opt } from '../../../src/declarations/features/star_stones'
import { MoneyID } from '../../../src/declarations/money'
import { StructSize } from '../../../src/net/StructSize'
import { give } from '../../rules/economy/goods'
import { Refusal } from '../../rules/notices'
import { OPENS_AT, roomForStones, schemeOf, sky, starMaps, stoneAt } from '../../rules/stars/sky'
import { type Player, play } from '../../test-play'

const [ARCHER, POUCH, VIDEO] = [4, 3, 0]
const ask = (player: Player, type: Opt, first = 0, second = 0, third = 0) =>
  player.send(6056, 'iiii', type, first, second, third)

const stargazer = () =>
  play('ann', {
    level: OPENS_AT,
    goods: [
      [STAR_DUST, 100],
      [MoneyID.Gold, 1500],
    ],
  })

/** Gives the new stone's key. */
function gift({ role }: Player, shape: number, level: number): number {
  // A single stone is given, so lastKey is surely the key of this one.
  give(role, [[stoneId(shape, level), 1]])
  return sky(role).lastKey
}

test('holes of one shape stand so far apart that a drop means one of them', () => {
  // Keeps the maps in which two holes of one shape are less than 100 apart. Each hole is compared
  // only with those after it, so a pair is looked at once; the names in a failure tell which maps
  // to correct.
  const crowded = [...starMaps.values()].filter(({ hole_list }) =>
    hole_list.some(([shape, , a], i) =>
      hole_list
        .slice(i + 1)
        .some(([other, , b]) => other === shape && Math.hypot(a.axis_x - b.axis_x, a.axis_y - b.axis_y) < 100),
    ),
  )
  expect(crowded.map(map => map.name.en)).toEqual([])
})

test('a hole takes a stone of its shape and of a level that the map allows, and no stone twice', () => {
  const ann = stargazer()
  // The map is not bought yet, so it cannot be chosen. Asking twice to buy it afterwards costs
  // 1200 once.
  ask(ann, Opt.OT_CHANGE_STAR_MAP, ARCHER)
  expect(ann.refusal).toBe(Refusal.NotNow)
  const buyTwice = () => [0, 1].map(() => ask(ann, Opt.OT_STAR_MAP_BUY, ARCHER))
  expect(ann.gain([MoneyID.Gold], buyTwice)).toEqual([-1200])
  ask(ann, Opt.OT_CHANGE_STAR_MAP, ARCHER)
  const fitting = gift(ann, 4, 2)
  const put = (hole: number, key: number) => ask(ann, Opt.OT_PUT_ON_STAR_STONE, hole, key).refusal
  // The order matters. A wrong shape and too low a level leave hole 0 empty, the fitting stone
  // then fills it, and only so is the same stone in use when hole 5 asks for it.
  expect([put(0, gift(ann, 1, 2)), put(0, gift(ann, 4, 1)), put(0, fitting), put(5, fitting)]).toEqual([
    StarRefusal.NoFit,
    StarRefusal.NoFit,
    undefined,
    StarRefusal.InUse,
  ])
  // Changing the map empties the holes of the scheme.
  ask(ann, Opt.OT_CHANGE_STAR_MAP, 1)
  expect(schemeOf(ann.role).holes.filter(Boolean)).toEqual([])
})

test('a stone in any scheme is not used up before it is taken out of all', () => {
  const ann = stargazer()
  const keys = [1, 1, 1].map(shape => gift(ann, shape, 3))
  // The stone is placed before each change, so it ends up in two schemes while a third, empty one
  // is active. Looking at the active scheme alone would miss it.
  for (const scheme of [1, 2]) {
    ask(ann, Opt.OT_PUT_ON_STAR_STONE, 0, keys[0])
    ask(ann, Opt.OT_CHANGE_SCHEME, scheme)
  }
  expect(ask(ann, Opt.OT_STAR_STONE_COMPOSE, ...keys).refusal).toBe(StarRefusal.InUse)
  expect(ask(ann, Opt.OT_STAR_STONE_TRANSFORM, keys[0]).refusal).toBe(StarRefusal.InUse)
  ask(ann, Opt.OT_TAKE_OFF_STAR_STONE_FROM_ALL_SCHEME, keys[0])
  ask(ann, Opt.OT_STAR_STONE_COMPOSE, ...keys)
  // Three stones are reported with 0 because they are gone, then the new one of the same shape and
  // level 4.
  expect(ann.messages(5438).map(message => message.ReadFMT('iH')[1])).toEqual([0, 0, 0, stoneId(1, 4)])
})

// The picks are places in the list of given stones, so 0, 0, 0 sends the same key three times.
test.each([
  ['one stone three times', [2], [0, 0, 0]],
  ['mixed levels', [2, 2, 3], [0, 1, 2]],
  ['the top level', [9, 9, 9], [0, 1, 2]],
])('%s cannot be combined', (_, levels, picks) => {
  const ann = stargazer()
  const keys = levels.map(level => gift(ann, 1, level))
  ask(ann, Opt.OT_STAR_STONE_COMPOSE, ...picks.map(i => keys[i]!))
  expect(ann.heard).toEqual([700])
})

test('converting changes the shape alone, and a repeated request pays nothing', () => {
  const ann = stargazer()
  const key = gift(ann, 2, 4)
  // The first request replaces the stone by one with a new key. The second still names the old
  // key, finds nothing and costs no dust.
  expect(ann.gain([STAR_DUST], () => [0, 1].map(() => ask(ann, Opt.OT_STAR_STONE_TRANSFORM, key)))).toEqual([-10])
  const { level, subtype } = stoneAt(ann.role, sky(ann.role).lastKey)!
  expect([level, subtype === 2, stoneAt(ann.role, key)]).toEqual([4, false, undefined])
})

test('stones are sold for their price and only where all find room', () => {
  const ann = stargazer()
  const room = roomForStones(ann.role)
  const buy = (offer: number) => ann.gain([STAR_DUST, METEORITE], () => ask(ann, Opt.OT_STAR_STONE_BUY, offer))
  // The offer VIDEO changes nothing here, while POUCH costs 50 dust and fills ten places.
  expect([buy(VIDEO), buy(POUCH), roomForStones(ann.role)]).toEqual([[0, 0], [-50, 0], room - 10])
  // After the pouch, room - 10 places are left. Giving room - 19 stones leaves 9, one too few for
  // another pouch, so it is refused and not paid.
  give(ann.role, [[stoneId(1, 1), room - 19]])
  expect([buy(POUCH), ann.refusal]).toEqual([[0, 0], StarRefusal.NoRoom])
  // Nine of the ten stones fill the bag, and the tenth comes as 10 dust.
  expect(ann.gain([STAR_DUST], () => give(ann.role, [[stoneId(1, 2), 10]]))).toEqual([10])
  expect(sky(ann.role).stones.size).toBe(StructSize.MAX_STAR_STONE_BAG_ITEM_NUM)
})

test('a scheme takes any name that a role could bear', () => {
  const ann = stargazer()
  expect(ann.send(6062, 'is64', 1, '<b>').refusal).toBe(NameRefusal.Reserved)
  expect(ann.send(6062, 'is64', 1, 'Duels').last(5435, 'iis64')).toEqual([1, 1, 'Duels'])
})
