import { beforeEach, expect, test, vi } from 'vitest'
import { setArmySource } from '../../../server/rules/social/membership'
import { addCrossRank, addRank } from '../../../server/rules/social/ranks'
import { game } from '../../../server/test-play'
import { CROSS_RANK_AREA_TYPE, PersonalRankType } from '../../declarations/ranks'
import { useScreens } from '../../ui/test-screens'
import { useLine } from '../test-line'
import { ProtocalRank } from './ProtocalRank'
import { RankCtrl } from './RankCtrl'

/** No feature has this number. */
const RANK: number = 99
const points: Record<string, number> = { me: 5, best: 9, far: 7 }
addRank(RANK, role => points[role.account] && [points[role.account]!, 2])
addCrossRank(RANK, role => points[role.account])

const refresh = vi.fn()
const shows = (...methods: string[]) => ({
  GetInstance: () => Object.fromEntries(methods.map(name => [name, (...args: unknown[]) => refresh(name, ...args)])),
})
useScreens({
  tables: { config_rolecreate: { default_name: 'Newcomer' } },
  classes: {
    ArenaCtrl: shows('UpdateBaseViewRank', 'UpdateRewardViewRank'),
    KaifuRankCtrl: shows('UpdateRankView'),
    TrialTowerCtrl: shows('UpdateRankView'),
  },
})
const line = useLine()
const ctrl = RankCtrl.GetInstance()
ProtocalRank.GetInstance()

beforeEach(() => {
  ctrl.ResetData()
  refresh.mockClear()
  setArmySource(role => (role.account === 'best' ? { id: 3, name: 'Owls' } : undefined))
  line.connect(game.createRole('me', 'Me'))
  game.createRole('best', '').level = 40
  game.createRole('far', 'Far', 2)
})

test("a server's table has its own roles, and the own place counts from 1 also beyond the rows", () => {
  ctrl.CSRankInfoReq(1, RANK)
  line.deliver()
  expect(ctrl.GetPersonalRankInfo(RANK)).toMatchObject([
    {
      rank_name: 'Newcomer',
      rank_value: 9,
      rank_key_second: 2,
      level: 40,
      title_id: -1,
      army_id: 3,
      army_name: 'Owls',
    },
  ])
  expect(ctrl.GetOwnRankIndex(RANK)).toBe(2)
  ctrl.ResetData()
  expect([ctrl.GetPersonalRankInfo(RANK), ctrl.GetOwnRankIndex(RANK)]).toEqual([[], -1])
})

test('the table across servers has the roles of all', () => {
  ctrl.CSCrossAreaRankInfoReq(10, RANK)
  line.deliver()
  const rows = ctrl.GetCrossAreaRankInfo(RANK).map(row => [row.role_id.server_id, row.rank_value, row.army_name])
  expect(rows).toEqual([
    [1, 9, 'Owls'],
    [2, 7, ''],
    [1, 5, ''],
  ])
  expect(ctrl.GetData().GetOwnCrossAreaRankIndex(RANK)).toBe(3)
})

test('a count beyond the message ends with the message', () => {
  game.role('me')!.push(13575, 'ihhhhi', -1, RANK, 30_000, 1, 1, 7)
  line.deliver()
  expect([ctrl.GetPersonalRankInfo(RANK).length, ctrl.GetOwnRankIndex(RANK)]).toEqual([1, 0])
})

test.each<[type: number, is_cross: boolean, refreshed: unknown[][]]>([
  [PersonalRankType.PERSONAL_TRAIN_TOWER, false, [['UpdateRankView']]],
  [PersonalRankType.PERSONAL_CHALLENGE_RANK, false, [['UpdateBaseViewRank', false]]],
  [PersonalRankType.PERSONAL_CHALLENGE_RANK_LAST_WEEK, false, [['UpdateRewardViewRank', false]]],
  [PersonalRankType.PERSONAL_LEVEL, false, []],
  [PersonalRankType.PERSONAL_KAIFU_PET_EXPLORE_FB, false, [['UpdateRankView']]],
  [CROSS_RANK_AREA_TYPE.CRAT_CHALLENGE_RANK, true, [['UpdateBaseViewRank', true]]],
  [CROSS_RANK_AREA_TYPE.CRAT_CHALLENGE_RANK_LAST_DAY, true, [['UpdateRewardViewRank', true]]],
])('rank %i (across servers: %s) refreshes %j', (type, is_cross, refreshed) => {
  if (is_cross) ctrl.CSCrossAreaRankInfoReq(10, type)
  else ctrl.CSRankInfoReq(10, type)
  line.deliver()
  expect(refresh.mock.calls).toEqual(refreshed)
})
