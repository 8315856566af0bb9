/*
 * Checks how farm parts are placed and how lands, parts and facades are unlocked. Message 4062
 * moves a part and message 4060 carries the other operations; the results are read from refusals,
 * changes in goods and the stored farm. The last test leaves the messages aside and runs the
 * placing rule on the farms of bots.
 */
import { expect, test } from 'vitest'
import { FarmRefusal } from '../../../assets/errorcodes/farm'
import { GRAIN, STONE, WOOD } from '../../../assets/manor/goods'
import table from '../../../assets/tables/minigame/manor/config_role_home'
import { FarmUnlockStatus, ManorOptType as Type } from '../../../src/declarations/features/manor'
import { MoneyID } from '../../../src/declarations/money'
import { farm, fashionOf, placePart, writeVisitedFarm } from '../../rules/manor/farm'
import { hasManor } from '../../rules/manor/neighbors'
import { Refusal } from '../../rules/notices'
import { game, type Player, play } from '../../test-play'

const [FARMHOUSE, BARN, FIELD, ORCHARD, BAKERY, VEGETABLES] = [0, 1, 5, 8, 12, 13]
/**
 * Cells are numbered row by row with sixteen to a row, so cell(11, 16) is 16 * 16 + 11 = 267.
 */
const cell = (x: number, y: number) => 16 * y + x
const operate = (player: Player, type: Type, a = 0, b = 0) => player.send(4060, 'iiii', type, a, b, 0)
const farmer = (stock = 500) => play('ann', { level: 20, goods: [WOOD, STONE, GRAIN].map(id => [id, stock]) })

// Each row gives the part, facade, land, target cell and expected refusal. The edge case starts at
// cell 252, and its row ends at 255: a part that is too wide would run on at 256, the start of the
// next row, so a plain cell number does not show the overflow.
test.each([
  ['over its own cells', FIELD, 0, 0, cell(11, 16), undefined],
  ['onto a part that is not built yet', FIELD, 0, 0, cell(10, 11), FarmRefusal.NoRoom],
  ['round the edge of the land', FIELD, 0, 0, cell(12, 15), FarmRefusal.NoRoom],
  ['beyond its last row', FIELD, 0, 0, cell(7, 39), FarmRefusal.NoRoom],
  ['onto a locked land', FIELD, 0, 1, cell(0, 7), FarmRefusal.LockedLand],
  ['in a facade that is not owned', FIELD, 1, 0, cell(10, 15), Refusal.NotNow],
  ['that is not built', ORCHARD, 0, 0, cell(11, 7), Refusal.NotNow],
  ['that never moves', FARMHOUSE, 0, 0, cell(2, 15), Refusal.NotNow],
])('a part placed %s is answered with the place that holds', (_, part, facade, land, to, refusal) => {
  const ann = farmer()
  // Noted before the request, because a refused part must be reported where it stood and an
  // accepted one at its new cell.
  const before = farm(ann.role).places[part]!.cell
  ann.send(4062, 'iiiii', part, facade, land, to, 0)
  expect(ann.refusal).toBe(refusal)
  expect(ann.last(4046, 'ihhhh')).toEqual([part, 0, 0, refusal ? before : to, 0])
})

test('a part needs its land and its building, and is paid once', () => {
  const ann = farmer()
  const build = (part: number) => operate(ann, Type.OT_FARM_PARTS_FACADE_UNLOCK, part)
  expect(build(VEGETABLES).refusal).toBe(FarmRefusal.LockedLand)
  // Land 1 is asked for twice, and the wood falls by 40 in all, so the second request costs
  // nothing.
  expect(ann.gain([WOOD], () => [1, 1].map(land => operate(ann, Type.OT_FARM_LAND_UNLOCK, land)))).toEqual([-40])
  expect(build(BAKERY).refusal).toBe(FarmRefusal.LowBuilding)
  // Facade 1 is refused while the part itself is still unbuilt.
  expect(operate(ann, Type.OT_FARM_PARTS_FACADE_UNLOCK, VEGETABLES, 1).refusal).toBe(Refusal.NotNow)
  const fashion = fashionOf(ann.role)
  // Building the same part twice costs 30 stone and brings 10 gold in total; the fashion value
  // likewise rises by 20 once.
  expect(ann.gain([STONE, MoneyID.Gold], () => [VEGETABLES, VEGETABLES].map(build))).toEqual([-30, 10])
  expect(fashionOf(ann.role)).toBe(fashion + 20)
})

test('a land rewards once, when its last part is built', () => {
  const ann = farmer()
  const claim = () => ann.gain([MoneyID.Gold], () => operate(ann, Type.OT_FARM_ALL_UNLOCK_REWARD, 0))[0]
  expect(claim()).toBe(0)
  // The second entry of the row lists the parts that belong to land 0. The reward stays at 0 until
  // they are built, and a repeated claim gives nothing.
  for (const part of table.land_parts_info[0]![1]) operate(ann, Type.OT_FARM_PARTS_FACADE_UNLOCK, part)
  expect([claim(), claim()]).toEqual([50, 0])
})

test("a building's level brings its facade, which is new until it is seen", () => {
  const ann = farmer()
  const status = () => farm(ann.role).facades[BARN]![1]
  operate(ann, Type.OT_MANOR_UPGRADE)
  operate(ann, Type.OT_BUILDING_UPGRADE, 0)
  // Looking at a facade that is still locked must not change it. The first building level leaves
  // it locked, the second makes it new, and only then does a look mark it as seen.
  operate(ann, Type.OT_FARM_PARTS_FACADE_CHECK, BARN, 1)
  expect(status()).toBe(FarmUnlockStatus.FUS_LOCK)
  operate(ann, Type.OT_BUILDING_UPGRADE, 0)
  expect(status()).toBe(FarmUnlockStatus.FUS_NEW_UNLOCK)
  operate(ann, Type.OT_FARM_PARTS_FACADE_CHECK, BARN, 1)
  expect(status()).toBe(FarmUnlockStatus.FUS_ALREADY_UNLOCK)
})

test("other players' farms differ, and every part of them stands where it may", () => {
  const ann = farmer()
  const owners = [...game.everyRole()].filter(role => role.isBot && hasManor(role))
  for (const owner of owners) {
    // Parts whose first facade is not unlocked are skipped. The others are placed again exactly
    // where they stand, and undefined means that the rule for players accepts the place.
    for (const [part, place] of farm(owner).places.entries())
      if (farm(owner).facades[part]![0]) expect(placePart(owner, part, place, 0)).toBeUndefined()
  }
  // Each layout becomes a string, since a set would otherwise compare the arrays by identity and
  // find all of them different.
  expect(new Set(owners.map(owner => JSON.stringify(farm(owner).places))).size).toBe(owners.length)
  ann.role.push(3800, message => writeVisitedFarm(message, owners[0]!))
  // The format is one integer, 132 single characters and four short numbers. The check uses the
  // first value and the last four, and passes over the characters between them.
  const seen = ann.last(3800, `i${'c'.repeat(12 + 120)}hhhh`)!
  const { land, cell, facade } = farm(owners[0]!).places[0]!
  expect([seen[0], ...seen.slice(-4)]).toEqual([fashionOf(owners[0]!), land, 0, cell, facade])
})
