/*
 * Tests the titles mostly by calling the controller's server handlers and reading the outcome from
 * the data, the reminders or the spies. Cookies live in a map, while sounds and sending are
 * replaced, so nothing leaves the test. Controller and data are shared by all tests; beforeEach
 * resets them and empties the map.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import RoleHandbookView from '../../../assets/scenes/title/RoleHandbookView'
import table from '../../../assets/tables/minigame/roletitle/config_role_title'
import { CookieWrapper } from '../../core/CookieWrapper'
import { SoundManager } from '../../core/SoundManager'
import { AttributeType } from '../../declarations/attributes'
import { TitleTaskState as State, TitleStatus } from '../../declarations/features/titles'
import { clock, UiNode } from '../../engine'
import { ProtocalBase } from '../../net/ProtocalBase'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import { ShowTitleBadge } from '../../ui/widgets/RoleTitleObject'
import { RoleTitleCtrl } from './RoleTitleCtrl'
import { ProgressOf } from './RoleTitleData'

/**
 * Gives a fake the shape of a singleton class, for code that calls GetInstance() on it.
 */
const one = (fake: object) => ({ GetInstance: () => fake })
useScreens({
  scenes: { RoleHandbookView },
  tables: english({ 'minigame/roletitle/config_role_title': table }),
  classes: { EffectMgr: one({ CreateSpineEffect() {} }), GridPoolManager: one({ ShowItems: () => [] }) },
})
/**
 * Outlives ctrl.ResetData(), which lets a test play a second login with the cookies of the first.
 */
const stored = new Map<string, unknown>()
vi.spyOn(CookieWrapper.prototype, 'GetRoleCookie').mockImplementation(key => stored.get(key))
vi.spyOn(CookieWrapper.prototype, 'SaveRoleAlwaysCookie').mockImplementation((key, value) => stored.set(key, value))
const sounds = vi.spyOn(SoundManager.prototype, 'PlayOtherGuideSound').mockReturnValue()
const sent = vi.spyOn(ProtocalBase.prototype, 'Send').mockReturnValue()

const ctrl = RoleTitleCtrl.GetInstance()
/**
 * One reference serves all tests, since RoleTitleData resets itself in place with Object.assign.
 */
const data = ctrl.GetData()
const TIERS = table.title_task.task_reward.length
const title = (index: number, active_count = 1) => ({ type: 0, index, end_time: 0, active_count })
const task = (single_task_state: State) => ({ single_task_state, task_param1: 0, task_param2: 0 })

beforeEach(() => {
  ctrl.ResetData()
  stored.clear()
  sounds.mockClear()
})

test('a title granted twice is owned once, stays new over a login until one tap, and can be withdrawn', () => {
  // The second grant has the same type and index, so it replaces the first and leaves one entry
  // with count 2. Title 6 was never granted, and withdrawing it changes nothing.
  for (const count of [1, 2]) ctrl.SCRoleTitleActivate(TitleStatus.TS_ACTIVE, title(5, count))
  ctrl.SCRoleTitleActivate(TitleStatus.TS_INVALID, title(6))
  expect(data.active_title_list).toEqual([title(5, 2)])
  ctrl.SCRoleTitleActivate(TitleStatus.TS_INVALID, title(5))
  expect(data.GetTitleActiveCount(5)).toBe(0)
  // The reset empties the memory but not the cookies, so the reminder can only come back from
  // there, even though title 5 itself was withdrawn.
  ctrl.ResetData()
  ctrl.OnLoginComplete()
  expect(ctrl.GetHandBookRemind()).toBe(true)
  ctrl.DeleteTitleRemind(5)
  ctrl.OnLoginComplete()
  expect(ctrl.GetHandBookRemind()).toBe(false)
})

// GetSaleBonus reads the tier below the one in progress: row 1 for tier 2, and no row, hence 0,
// for tier 0. Health adds up all tasks of earlier tiers and the finished ones of the shown tier.
// Once every tier is claimed, the shown tasks are left out, as they would count twice.
test.each([
  ['the first tier', 0, 0, 200, true],
  ['the third tier', 2, 500, 1200, true],
  ['every tier claimed', TIERS, 3000, 15_600, false],
])('with %s: the bonus of claimed tiers, the sum of finished tasks, the red dot', (_, tier, bonus, health, is_on) => {
  ctrl.SCTitleTaskInfo(tier, State.TTS_FINISH)
  // Of the three tasks only the first counts towards the sum; one that can be finished has granted
  // nothing yet.
  ctrl.SCSingleTitleTaskInfo([State.TTS_FINISH, State.TTS_CAN_FINISH, State.TTS_NOT_FINISH].map(task))
  const facts = [ctrl.GetHuntingCoinFactor(), data.GetTaskAttrSums()[0], ctrl.GetHandBookTabRemind()]
  expect(facts).toEqual([bonus, [AttributeType.AT_HP, health], is_on])
})

// First case: 3/5 is 0.6 and 7/10 is 0.7, and half their sum is 0.65. Second: 6 is beyond 5, so
// the bar is full whatever the other number. Third: without a second target, 7/5 is clamped to 1.
test.each([
  [[3, 7, 5, 10], '3-7/5-10', 0.65],
  [[6, 1, 5, 10], '6-1/5-10', 1],
  [[7, 0, 5, 0], '7/5', 1],
] as const)('the progress %j reads %s', ([first, second, target1, target2], text, fraction) => {
  expect(ProgressOf(first, second, target1, target2)).toEqual({ text, fraction: expect.closeTo(fraction) })
})

test('a title that the tables lack shows no badge, nor the one that stood there before', () => {
  const place = new UiNode()
  const known = table.role_title_info.flat()[0]!.id
  // The same node serves all four rounds. It must hold exactly one badge after each, hidden for
  // 999 and shown again for the known id, so a badge is reused and not added. The table must not
  // contain 999.
  for (const id of [999, known, 999, known]) {
    expect([ShowTitleBadge(place, id), place.children.map(badge => badge.visible)]).toEqual([
      id === known,
      [id === known],
    ])
  }
})

test('only the first task ever that gets ready has its sound', () => {
  for (const state of [State.TTS_NOT_FINISH, State.TTS_CAN_FINISH, State.TTS_CAN_FINISH]) {
    ctrl.SCSingleTitleTaskInfoChange(0, task(state))
  }
  // The second ready state is silent. The list stays empty because a change to an index that it
  // lacks is ignored.
  expect([sounds.mock.calls, data.task_list]).toEqual([[['first_finish_handbook_task']], []])
})

test('each ready task is asked for once, despite double taps and a window that closes at once', () => {
  ctrl.SCSingleTitleTaskInfo([State.TTS_CAN_FINISH, State.TTS_NOT_FINISH, State.TTS_CAN_FINISH].map(task))
  const view = UICreater.CreateView('RoleHandbookView')!
  view.OpenView()
  const rows = view.GetComp('list_task')!.children
  // Taps each row twice and then the button for all, and closes the view before the clock moves
  // on, so that requests still waiting must outlive it.
  for (const part of [...rows, ...rows, view.GetComp('btn_get')!]) part.emit('tap', {})
  view.CloseView()
  clock.step(300)
  // Skips the message number and the format. The task in the middle isn't ready and must not be
  // asked for.
  expect(sent.mock.calls.map(([, , index]) => index)).toEqual([0, 2])
})
