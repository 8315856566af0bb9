/*
 * Checks the states of the rows, the price with the red dot, and the change of role against the
 * real table. FieldBoss is one object for all tests, so each test sets the progress it needs. The
 * function check is faked as open, which leaves the dot to the count alone.
 */
import { expect, test, vi } from 'vitest'
import table from '../../../assets/tables/minigame/field_boss/config_field_boss'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { english, useScreens } from '../../ui/test-screens'
import { FieldBoss } from './FieldBoss'
import { BossState, GetBossState } from './tables'

const one = (fake: object) => ({ GetInstance: () => fake })
const SdkCustomEvent = vi.fn()

useScreens({
  tables: { 'minigame/field_boss/config_field_boss': english(table) },
  classes: {
    FunctionRemindCtrl: one({ CheckRemind() {} }),
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen: () => true }),
    WebLogCtrl: one({ SdkCustomEvent }),
  },
})
const bosses = FieldBoss.GetInstance()
const { Beaten, Highest, Next, Locked, LevelTooLow } = BossState

/**
 * Just enough for the second boss and too low for the third, so in the last case the level and not
 * the order closes the rows after it.
 */
const LEVEL_OF_SECOND = table.field_boss_unlock_level[table.field_boss.boss_info[1]![0]]!

test.each([
  [-1, 100, [Next, Locked, Locked, Locked]],
  [1, 100, [Beaten, Highest, Next, Locked]],
  [1, LEVEL_OF_SECOND, [Beaten, Highest, LevelTooLow, LevelTooLow]],
])('with boss %i beaten at level %i the rows are %j', (highest, level, states) => {
  expect(states.map((_, index) => GetBossState(index, highest, level))).toEqual(states)
})

// The first boss has two free mop-ups: one is left after 1, and after 2 the next costs 20. After 4
// the price is 50, and paid ones raise no dot.
test.each([
  [1, 0, true],
  [2, 20, false],
  [4, 50, false],
])('after %i sweeps the price is %i, the red dot %s', (done, price, has_dot) => {
  bosses.SetFieldBossMaxId(0)
  bosses.SetFieldBossMopUpCount(done)
  expect([bosses.GetFieldBossMopUpNeedGemCount(), bosses.GetRemind()]).toEqual([price, has_dot])
})

test("another role has none of the former one's progress, and reports its own once", () => {
  bosses.SetFieldBossMaxId(5)
  // Forgets the report that the 5 may have caused, so only those of the new role are counted.
  SdkCustomEvent.mockClear()
  // Changing the id of the main role is enough to get fresh progress; nothing resets FieldBoss
  // itself.
  MainRoleInfo.GetInstance().GetMainRoleId().SetRoleData(1, 1, 77)
  expect([bosses.GetFieldBossPassMaxIndex(), bosses.GetRemind()]).toEqual([-1, false])
  // The first 2 rises from -1 and is reported; the second changes nothing.
  bosses.SetFieldBossMaxId(2)
  bosses.SetFieldBossMaxId(2)
  expect(SdkCustomEvent.mock.calls).toEqual([['clearance_plot2', 2]])
})
