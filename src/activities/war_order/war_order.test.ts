import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import WarOrderBuyLevelView from '../../../assets/scenes/war_order/WarOrderBuyLevelView'
import config_warorder from '../../../assets/tables/config_warorder'
import config_items from '../../../generated/items'
import { now } from '../../../server/clock'
import type { Role } from '../../../server/role'
import { Deed, did } from '../../../server/rules/progress/deeds'
import { goToDay } from '../../../server/rules/schedule/days'
import { pass, raise, tellPass } from '../../../server/rules/war-order/pass'
import { tellTasks } from '../../../server/rules/war-order/tasks'
import { game, play } from '../../../server/test-play'
import { TimeUtil } from '../../core/TimeUtil'
import { FindSeason, OptType, type Season, TaskStatus } from '../../declarations/features/war_order'
import { Goal, WAR_ORDER_GOALS } from '../../declarations/goals'
import { clock } from '../../engine'
import { useLine } from '../../social/test-line'
import { UICreater } from '../../ui/base/UICreater'
import { english, useScreens } from '../../ui/test-screens'
import { ProtocalWarOrder } from './ProtocalWarOrder'
import type { WarOrderBuyLevelView as BuyView } from './WarOrderBuyLevelView'
import { WarOrderCtrl } from './WarOrderCtrl'

const one = (fake: object) => ({ GetInstance: () => fake })
const [CheckFunctionOpen, OpenManorMainView] = [vi.fn(), vi.fn()]

useScreens({
  scenes: { WarOrderBuyLevelView },
  tables: english({ config_items, config_warorder }),
  classes: {
    FunctionRemindCtrl: one({ CheckRemind() {} }),
    MainNavigate: one({ UpdateMainIconStatus() {} }),
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen }),
    ManorCtrl: one({ OpenManorMainView, GetManorResName: (id: number) => `load ${id}` }),
  },
})
const line = useLine()
ProtocalWarOrder.GetInstance()
vi.spyOn(TimeUtil, 'ServerTime').mockImplementation(now)
const ctrl = WarOrderCtrl.GetInstance()
const data = ctrl.GetData()
let role: Role

beforeEach(() => {
  role = play('ann', { level: 20 }).role
  TimeUtil.SetKaifuTime(game.opened)
  line.connect(role)
  tellPass(role)
  tellTasks(role)
  line.deliver()
  clock.step(5000)
})
afterEach(() => {
  UICreater.CloseOtherView()
  ctrl.ResetData()
})

test.each<[day: number, cycle_days: number | undefined, span: number[] | undefined]>([
  [7, undefined, [1, 7]],
  [8, undefined, undefined],
  [22, undefined, undefined],
  [22, 21, [22, 28]],
  [42, 21, [36, 42]],
])('day %i with a cycle of %s days lies in the season %j', (day, cycle_days, span) => {
  const activity_info: Season[] = [
    [[1, 7], []],
    [[15, 21], []],
  ]
  expect(FindSeason({ activity_info, cycle_days }, day)?.[0]).toEqual(span)
})

test.each<[Goal, number, string]>([
  [Goal.OpenBox, 0, 'Open 5 chests'],
  [Goal.UseItem, 3001, 'Use 5 × Chest'],
  [Goal.UseItem, 2000, 'Use 5 × 2000'],
  [Goal.CollectCartOf, 3, 'Bring home 5 carts: load 3'],
  [Goal.HelpWithRoom, 0, ''],
])('the task %i with the parameter %i is named "%s"', (goal, param, name) => {
  expect(data.GetTaskName([WAR_ORDER_GOALS.indexOf(goal), param, 5, 0])).toBe(name)
})

test('a chain shows the target that matters, and a double tap on claim-all asks once for each', () => {
  const shown = () => data.GetCurrentTargets()[0]
  did(role, Deed.OpenBox, 520)
  line.deliver()
  expect([shown(), ctrl.GetMainTaskRemind()]).toMatchObject([{ index: 0, status: TaskStatus.TS_FINISH }, true])
  for (let tap = 0; tap < 2; tap++) ctrl.ClaimTasks(OptType.OT_GET_MAIN_TASK_REWARD, data.GetChains().flat())
  line.deliver()
  expect(line.sent).toEqual([1656, 1656])
  expect([shown(), ctrl.GetMainTaskRemind()]).toMatchObject([{ index: 2, progress: 520 }, false])
  expect(data.activity_info.exp).toBe(pass(role).exp)
})

test('the client follows the server into the next week and the next season', () => {
  raise(role, 5)
  goToDay(game, 8)
  line.deliver()
  expect([data.activity_info.level, data.GetWeekTasks(1).length, data.GetWeekTasks(2).length]).toEqual([5, 9, 0])
  goToDay(game, 29)
  line.deliver()
  expect([data.activity_info.level, data.GetWeekTasks(1).length, data.GetActivityInfoConfig()?.[0]]).toEqual([
    0,
    0,
    [29, 56],
  ])
})

test('Go leaves the window only for a feature that is open', () => {
  const close = vi.spyOn(ctrl, 'CloseView')
  const go = (goal: Goal, is_open: boolean) => {
    CheckFunctionOpen.mockReturnValue(is_open)
    ctrl.Jump(WAR_ORDER_GOALS.indexOf(goal), 0)
    return [OpenManorMainView.mock.calls.length, close.mock.calls.length]
  }
  expect(go(Goal.CollectCart, false)).toEqual([0, 0])
  expect(go(Goal.LogIn, true)).toEqual([0, 0])
  expect(go(Goal.CollectCart, true)).toEqual([1, 1])
  expect(go(Goal.OpenBox, false)).toEqual([1, 2])
})

test.each([
  [false, 2, 0, false],
  [false, 4, 0, true],
  [true, 6, 2, true],
  [true, 8, 5, false],
])('after a claim (all: %s) at level index %i from %i the tiers are offered: %s', (is_all, level, from, is_offered) => {
  const create = vi.spyOn(UICreater, 'CreateLocalView').mockReturnValue({ OpenView() {} } as never)
  data.activity_info.level = level
  ctrl.OpenSuggessUnlockDialog(is_all, from)
  expect(create.mock.calls.length > 0).toBe(is_offered)
  create.mockRestore()
})

test('a typed count of levels stops at the last level, and what is no count changes nothing', () => {
  data.activity_info.level = 10
  const view = UICreater.CreateView<BuyView>('WarOrderBuyLevelView')!
  view.OpenView()
  for (let frame = 0; frame < 20; frame++) clock.step(20)
  const typed = ['2', '', '0', '999'].map(text => {
    view.input_level.text = text
    view.input_level.emit('blur')
    return view.input_level.text
  })
  expect(typed).toEqual(['2', '2', '2', '39'])
  expect(view.lb_target.text).toBe('At level 50 you get')
})
