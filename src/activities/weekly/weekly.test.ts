/*
 * Plays both weekly controllers against the server's own rules, with a test line carrying the
 * messages, and checks their data, red dots, window and icon. The surroundings are fakes: the
 * schedule, whose open state and definition the tests set as they need, and a navigation bar that
 * remembers who owns the icon. The controllers are singletons shared by all the tests, so their
 * data is reset after each one.
 */
import { afterEach, expect, test, vi } from 'vitest'
import tab_scene from '../../../assets/scenes/weekly/ActivityWeekTabView'
import task_scene from '../../../assets/scenes/weekly/ActivityWeekTaskView'
import config_activity_week from '../../../assets/tables/config_activity_week'
import { activityWeeks, variantOf } from '../../../assets/weekly/weeks'
import { Deed, did } from '../../../server/rules/progress/deeds'
import { goToDay } from '../../../server/rules/schedule/days'
import { tellWeek } from '../../../server/rules/weekly/messages'
import { game, play } from '../../../server/test-play'
import { NO_WEEK, RewardState, RewardType } from '../../declarations/features/weekly'
import { clock } from '../../engine'
import { useLine } from '../../social/test-line'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import { ActivityWeekCtrl } from './ActivityWeekCtrl'
import type { ActivityWeekTaskView } from './ActivityWeekTaskView'
import { ProtocalActivityWeek, ProtocalWeeklyLiveness } from './protocals'
import { WeeklyLivenessCtrl } from './WeeklyLivenessCtrl'

/**
 * Wraps a fake so that code which asks a class for its instance gets it.
 */
const one = (fake: object) => ({ GetInstance: () => fake })
const schedule = {
  GetOpenState: vi.fn(),
  IsActivityOpen: () => true,
  GetConfigIndexData: vi.fn(),
  GetActivityRemainTime: () => 60,
}
let icon_owner: unknown = null

useScreens({
  scenes: { ActivityWeekTabView: tab_scene, ActivityWeekTaskView: task_scene },
  tables: english({ config_activity_week }),
  classes: {
    FunctionRemindCtrl: one({ CheckRemind() {}, ShowRemind() {} }),
    DailyActivityCtrl: one(schedule),
    MainNavigate: one({
      // The first caller keeps the icon: a second AddIcon changes nothing until RemoveIcon has
      // cleared the owner.
      AddIcon: (_: number, caller: unknown) => (icon_owner ??= caller),
      RemoveIcon: () => (icon_owner = null),
      GetActivityIcon: () => null,
      ShowActivityIconRemind() {},
    }),
  },
})
const line = useLine()
// Making the instances registers the handlers through which the line's messages reach the
// controllers.
for (const messages of [ProtocalActivityWeek, ProtocalWeeklyLiveness]) messages.GetInstance()
const [activity, liveness] = [ActivityWeekCtrl.GetInstance(), WeeklyLivenessCtrl.GetInstance()]

afterEach(() => {
  for (const ctrl of [activity, liveness]) ctrl.ResetData()
})

test("a definition's flat rows become the week that the server plays, and a damaged one an empty week", () => {
  schedule.GetConfigIndexData.mockReturnValue(variantOf(activityWeeks[1]!))
  expect(activity.GetData().GetWeek()).toEqual(activityWeeks[1])
  // The type is a word, one list is a number, another is null and the third is absent, yet a whole
  // week with empty lists is expected.
  schedule.GetConfigIndexData.mockReturnValue({ week_type: 'x', task_list: 7, shop_list: null })
  expect(activity.GetData().GetWeek()).toEqual({ week_type: 0, tasks: [], steps: [], packs: [] })
})

test.each([
  [1, activity],
  [9, liveness],
])('on day %i the claims and their red dots go round the server', (day, ctrl) => {
  // The schedule reports the activity as open just for its own case; day 9 lies outside days 1 to
  // 7 and belongs to the twin.
  schedule.GetOpenState.mockReturnValue(ctrl === activity)
  schedule.GetConfigIndexData.mockReturnValue(variantOf(activityWeeks[0]!))
  goToDay(game, day)
  const { role } = play('ann', { level: 20 })
  line.connect(role)
  tellWeek(role)
  did(role, Deed.OpenBox, 150)
  // Delivers the waiting messages first, so the dots show the server's answer. Their order is
  // task, level, shop.
  const dots = () => {
    line.deliver()
    return [ctrl.GetTaskRemind(), ctrl.GetLevelRewardRemind(), ctrl.GetShopRemind()]
  }
  expect(dots()).toEqual([true, false, true])
  ctrl.Claim(RewardType.RT_TASK, 0)
  // Claiming the task puts out its own dot and lights that of the level reward, which the claim
  // has brought within reach.
  expect(dots()).toEqual([false, true, true])
  // 150 boxes were opened, but the progress expected is 100: it isn't counted beyond the goal.
  expect(ctrl.GetData().GetSingleTaskInfo(0)).toEqual({ reward_status: RewardState.RS_HAS_GOT, task_data: 100 })
  ctrl.Claim(RewardType.RT_LEVEL, 0)
  ctrl.Claim(RewardType.RT_SHOP, 0)
  // The spread of dots() is evaluated first and delivers the answers, so week_level is read after
  // they have arrived.
  expect([...dots(), ctrl.GetData().week_level]).toEqual([false, false, false, 1])
})

test('a window that waits for its definition, as after a reconnect, keeps what it shows until that comes', () => {
  const [week, next] = [activityWeeks[0]!, activityWeeks[1]!]
  schedule.GetConfigIndexData.mockReturnValue(variantOf(week))
  activity.OpenActivityWeekView()
  clock.step(100)
  const { list_task } = UICreater.GetOpenedView<ActivityWeekTaskView>('ActivityWeekTaskView')!
  schedule.GetConfigIndexData.mockReturnValue(undefined)
  // Gives the window a reason to redraw while there is no definition; the tasks of the old week
  // must survive it.
  activity.SetTaskInfoList([])
  expect(list_task.items).toMatchObject(week.tasks)
  schedule.GetConfigIndexData.mockReturnValue(variantOf(next))
  activity.BasePHPFinishCallback()
  expect(list_task.items).toMatchObject(next.tasks)
})

test('the icon passes to the twin when its owner ends, and goes with the last', () => {
  line.connect(play('ann', { level: 20 }).role)
  schedule.GetOpenState.mockReturnValue(true)
  activity.BaseStartCallback()
  // The twin opens with week 0 while the activity holds the icon, so the owner must not change
  // yet.
  liveness.SCWeeklyLivenessActivityInfo(0, 0)
  expect(icon_owner).toBe(activity)
  schedule.GetOpenState.mockReturnValue(false)
  activity.BaseEndCallback()
  expect(icon_owner).toBe(liveness)
  liveness.SCWeeklyLivenessActivityInfo(NO_WEEK, 0)
  expect(icon_owner).toBe(null)
})
