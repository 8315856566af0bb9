import { beforeEach, expect, test, vi } from 'vitest'
import table from '../../../../assets/tables/minigame/manor/config_role_home'
import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { LogUtil } from '../../../core/logs/LogUtil'
import { FarmUnlockStatus } from '../../../declarations/features/manor'
import { assign } from '../../../engine'
import { FarmData, GetRobotFarmInfo } from './FarmData'
import { GetFootprint, PosToGrid, SortBackToFront } from './FramFunc'
import { ManorFarmPartsPosInfo } from './records'

const [BARN, FIELD, COOP] = [1, 5, 6]
const at = (land_index: number, grid_index: number) => assign(new ManorFarmPartsPosInfo(), { land_index, grid_index })
let data: FarmData

beforeEach(() => {
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockReturnValue(table)
  data = new FarmData()
  data.SCManorFarmInfo(GetRobotFarmInfo())
})

/** How many cells under the field, which is 5 by 6, are blocked there. */
const blocked = (land_index: number, x: number, y: number) =>
  data.CalMoveStatus(FIELD, { land_index, x, y, width: 5, height: 6 }).filter(is_free => !is_free).length

test('a cell owns its far edges', () => {
  expect([PosToGrid(36, 36), PosToGrid(37, 0), PosToGrid(0.4, 72.5)]).toEqual([
    [0, 0],
    [1, -1],
    [-1, 2],
  ])
})

test.each([
  ['over its own cells', 0, 11, 16, 0],
  ['with a corner on the coop', 0, 7, 19, 2],
  ['partly beside the land', 0, -1, 0, 30],
  ['on a locked land', 4, 9, 0, 30],
  ['over no land', -2, -5, -6, 30],
])('a part held %s', (_, land, x, y, count) => {
  expect(blocked(land, x, y)).toBe(count)
})

test('a moved part frees its cells, and a broken placement takes none', () => {
  const error = vi.spyOn(LogUtil, 'Error').mockImplementation(() => {})
  expect(blocked(0, 10, 24)).toBe(25)
  data.SCManorFarmPartsInfoChange(COOP, at(0, -1))
  data.SCManorFarmPartsInfoChange(120, at(0, 16 * 24 + 10))
  expect(blocked(0, 10, 24)).toBe(0)
  expect(error).toHaveBeenCalledExactlyOnceWith('[ManorFarm]', expect.stringContaining('part_index:6'))
})

test('a cut line forgets the own farm, but not the one that is being visited', () => {
  data.SetOtherUserFarmInfo(GetRobotFarmInfo())
  data.ResetData()
  expect([data.IsLandUnlocked(0), data.IsLandUnlocked(0, true)]).toEqual([false, true])
})

test('every part has room where the table puts it', () => {
  for (const land of table.land_info.keys()) data.FarmLandStatusChange(land, FarmUnlockStatus.FUS_ALREADY_UNLOCK)
  const cramped = [...table.parts_facade_info.keys()].filter(part =>
    data.CalMoveStatus(part, GetFootprint(part)!).includes(false),
  )
  expect(cramped).toEqual([])
})

test('parts are drawn from the back, also where a long one stands between two', () => {
  const part = (name: string, x: number, y: number, height = 1) => ({
    name,
    footprint: { land_index: 0, x, y, width: 1, height },
  })
  const parts = [part('front', 2, 3), part('right', 2, 0), part('long', 1, 0, 3), part('left', 0, 2)]
  expect(SortBackToFront(parts).map(({ name }) => name)).toEqual(['left', 'long', 'right', 'front'])
})

test("a building's preview shows what its next level brings first", () => {
  expect(data.GetFarmPartData(0, 1)[0]).toEqual({ part_index: BARN, facade_index: 0, is_new: false })
  expect(
    data
      .GetFarmPartData(0, 3)
      .map(({ part_index, facade_index }) => [part_index, facade_index])
      .slice(0, 2),
  ).toEqual([
    [BARN, 1],
    [14, 1],
  ])
  const statuses = data.GetManorFarmInfo()!.parts_facade_status
  statuses[BARN]!.push(FarmUnlockStatus.FUS_ALREADY_UNLOCK)
  expect(
    data
      .GetFarmPartData(0, 3)
      .map(({ is_new }) => is_new)
      .slice(0, 2),
  ).toEqual([true, false])
})
