/*
 * Drives the feature gate through a small made-up world and checks whether a feature is open,
 * which tip the player reads, which openings are celebrated, and how the preview sorts its rows
 * and offers gifts. The variables day, level and is_task_done are that world. Spies and fakes read
 * them at each call, so a test changes a variable first and then tells the gate through the
 * matching event. One gate serves the whole run, which is why beforeEach resets it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { TimeUtil } from '../../core/TimeUtil'
import { type IconConfig, IconOpenType } from '../../declarations/IconConfig'
import { IconType } from '../../declarations/IconType'
import { PublicClass } from '../../declarations/PublicClass'
import { clock } from '../../engine'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { UICreater } from '../../ui/base/UICreater'
import { TaskData } from '../task/TaskData'
import { FunctionPreviewData } from './FunctionPreviewData'
import { NewFunctionNoticeCtrl } from './NewFunctionNoticeCtrl'

const { Level, TaskOpen, TaskComplete, Custom, Manually } = IconOpenType
const TASK = 7

/** The state of the world. */
let day = 1
/**
 * Unlike is_task_done, day and level are not reset between tests, so a test must set both before
 * it asks the gate anything.
 */
let level = 1
let is_task_done = false
/**
 * The fake AppendMsg keeps pushing into this very array, so it has to be emptied in place and not
 * replaced.
 */
const told: string[] = []

/**
 * Spread into the entries whose opening is celebrated. Wing writes its own level after the spread,
 * so its 6 wins over this 5.
 */
const celebrated = { new_function_unlock: 1, level: 5 }
const icons: Partial<Record<IconType, Omit<IconConfig, 'id'>>> = {
  [IconType.Mount]: { open_type: TaskComplete, finish_task_id: TASK, ...celebrated },
  [IconType.Shop]: { open_type: Level, ...celebrated },
  [IconType.Mail]: { open_type: Level, level: 5 },
  [IconType.Home]: { open_type: Level, kaifu_begin_day: 3, ...celebrated },
  [IconType.Wing]: { open_type: Level, ...celebrated, level: 6 },
  [IconType.Army]: { open_type: Manually, level: 5 },
  [IconType.Pet]: { open_type: TaskOpen, level: 50 },
  [IconType.Roll]: { open_type: Level, level: 10_000 },
  [IconType.Trade]: { open_type: Custom, level: 1 },
  [IconType.Explore]: { open_type: Level, level: 5, kaifu_begin_day: 3, kaifu_end_day: 4 },
  [IconType.Totems]: { open_type: TaskComplete, level: 5, finish_task_id: TASK, kaifu_begin_day: 3, kaifu_end_day: 4 },
  [IconType.StarStone]: { open_type: TaskComplete, level: 5, finish_task_id: TASK, kaifu_begin_day: 3 },
}
const values = ['', ' {p0}', ' {p0} {p1}', ' {p0} {p1} {p2}', ' {p0} {p1} {p2} {p3}']
/**
 * A tip starts with its own key, followed by as many placeholders as its count says: key 9 has
 * count 4 and becomes '9 {p0} {p1} {p2} {p3}'. An answer therefore shows both which tip was chosen
 * and in which order its values were filled in.
 */
const tips = [0, 0, 0, 0, 1, 2, 3, 1, 2, 4, 3, 3, 2, 2, 1, 0].map((count, key) => `${key}${values[count]}`)
/**
 * Keyed by the names that GetJson is asked for. Object.entries yields integer keys in ascending
 * order, so Icons ends up sorted by feature id, not in the order written above.
 */
const tables: Record<string, unknown> = {
  config_icons: {
    Icons: [[Object.entries(icons).map(([id, entry]) => ({ id: Number(id), ...entry }))]],
    IconsTips: tips,
  },
  config_tasks: { [TASK]: { name: 'a deed' } },
  config_new_function_preview: {
    preview_function: [IconType.Mail, IconType.Roll, IconType.Pet, IconType.Army].map((icon_id, reward_index) => ({
      icon_id,
      reward_index,
    })),
  },
}

const one = (fake: object) => ({ GetInstance: () => fake })
const open_view = vi.fn()
Object.assign(PublicClass, {
  SysInfoCtrl: one({ AppendMsg: (_kind: number, text: string) => told.push(text) }),
  TaskCtrl: one({ HaveDoneTask: () => is_task_done, GetData: () => new TaskData() }),
  MainNavigate: one({ UpdateMainIconStatus() {}, IsMainUIOpened: () => false }),
  FunctionRemindCtrl: one({ CheckRemind() {} }),
  BattleCtrl: one({ IsInBattle: () => false }),
  NewFunctionNoticeCtrl,
})
const gate = NewFunctionNoticeCtrl.GetInstance()

beforeEach(() => {
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockImplementation((name: string) => tables[name])
  vi.spyOn(TimeUtil, 'GetKaifuShowDay').mockImplementation(() => day)
  vi.spyOn(MainRoleInfo.GetInstance(), 'GetLevel').mockImplementation(() => level)
  vi.spyOn(UICreater, 'CreateView').mockReturnValue({ OpenView: open_view } as never)
  gate.ResetData()
  told.length = 0
  is_task_done = false
})
afterEach(() => vi.restoreAllMocks())

// A string means closed with exactly this tip, true means open, and false means closed without a
// word. '9 3 4 5 a deed' is tip 9 with first day, last day, level and task name. Where a feature
// is too early, the first value is the number of days left: begin day 3 on day 1 gives 2.
test.each<[string, IconType, [day: number, level: number, done?: boolean], string | boolean]>([
  ['its level is reached', IconType.Mail, [1, 5], true],
  ['its level is missing', IconType.Mail, [1, 4], '4 5'],
  ['it comes with its feature', IconType.Army, [1, 4], '4 5'],
  ['it opens at once', IconType.Pet, [1, 1], true],
  ['it is still to come', IconType.Roll, [99, 200], '15'],
  ['nobody knows it', IconType.Notice, [1, 1], '15'],
  ['the first of its days', IconType.Explore, [3, 5], true],
  ['the last of its days', IconType.Explore, [4, 5], true],
  ['its days are over', IconType.Explore, [5, 5], '5 3 4'],
  ['its days are over, and the level is missing', IconType.Explore, [5, 4], '6 3 4 5'],
  ['its days are over, and all is missing', IconType.Totems, [5, 4], '9 3 4 5 a deed'],
  ['its days are over, and the task is missing', IconType.Totems, [5, 5], '10 3 4 a deed'],
  ['too early, and all is missing', IconType.StarStone, [1, 4], '11 2 5 a deed'],
  ['too early, and the task is missing', IconType.StarStone, [1, 5], '12 2 a deed'],
  ['too early, and the level is missing', IconType.StarStone, [1, 4, true], '8 2 5'],
  ['only too early', IconType.StarStone, [2, 5, true], '7 1'],
  ['level and task are missing', IconType.StarStone, [3, 4], '13 5 a deed'],
  ['only the task is missing', IconType.StarStone, [3, 5], '14 a deed'],
  ['all is there', IconType.StarStone, [9, 5, true], true],
  ['a test of its own that nobody has', IconType.Trade, [9, 200], false],
])('a feature and what the player reads: %s', (_case, icon, [today, own_level, done = false], answer) => {
  ;[day, level, is_task_done] = [today, own_level, done]
  // The silent question comes first, because told is not emptied in between: only the second call,
  // which asks for the tip, may add a line.
  expect(gate.CheckFunctionOpen(icon)).toBe(answer === true)
  expect(told).toEqual([])
  expect(gate.CheckFunctionOpen(icon, true)).toBe(answer === true)
  expect(told).toEqual(typeof answer === 'string' ? [answer] : [])
})

/** Whose openings the player is shown now. */
function notices(): IconType[] {
  // Lets time pass first, so that a notice held back by a timer is due.
  clock.step(5000)
  const shown: IconType[] = []
  // Ends only because TakeNotice removes what it returns and gives nothing once the queue is
  // empty.
  for (let next = gate.TakeNotice(); next; next = gate.TakeNotice()) shown.push(next.id)
  return shown
}

test('what opens is celebrated once, with its level, its task or its day', () => {
  ;[day, level] = [2, 4]
  gate.OnLoginComplete()
  expect(notices()).toEqual([])
  is_task_done = true
  gate.OnTaskComplete(TASK)
  // The task alone is not enough: Mount also asks for level 5, and the role is still at 4.
  expect(notices()).toEqual([])
  level = 5
  gate.OnLevelChange(5)
  // Mail opens at level 5 too but carries no new_function_unlock, Wing waits for level 6 and Home
  // for day 3.
  expect(notices()).toEqual([IconType.Shop, IconType.Mount])
  expect(open_view).toHaveBeenCalledOnce()
  // The same level reported again must not bring Shop and Mount back. Only Home is new when day 3
  // begins.
  gate.OnLevelChange(5)
  day = 3
  gate.OnZeroHour()
  expect(notices()).toEqual([IconType.Home])

  // Who has all of it already hears nothing.
  gate.ResetData()
  gate.OnLoginComplete()
  expect(notices()).toEqual([])
})

test('the preview: what is claimed stands last, and a gift waits when its feature is open', () => {
  const preview = new FunctionPreviewData()
  const order = () => preview.GetSortedRows().map(({ icon_id }) => icon_id)
  ;[day, level] = [1, 5]
  // Until a reward state has been set there are no rows and no reward.
  expect([order(), preview.HasReward()]).toEqual([[], false])
  preview.new_function_preview_reward_state = [1, 0, 0, 1]
  // A row's reward_index points into the state, so [1, 0, 0, 1] marks Mail and Army as claimed.
  // The unclaimed rows go first, and both groups keep the order of the table.
  expect(order()).toEqual([IconType.Roll, IconType.Pet, IconType.Mail, IconType.Army])
  // In table order: Mail is claimed, Roll lacks its level of 10,000, Pet is open and unclaimed,
  // Army is claimed.
  expect(preview.GetRows().map(row => preview.CanClaim(row))).toEqual([false, false, true, false])
  expect(preview.HasReward()).toBe(true)
})
