import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { LAUREL_TICKET } from '../../../../assets/opening/goods'
import CommonBGView from '../../../../assets/scenes/common/CommonBGView'
import KaiFuRankDrawView from '../../../../assets/scenes/rank_race/KaiFuRankDrawView'
import KaifuRankTargetView from '../../../../assets/scenes/rank_race/KaifuRankTargetView'
import config_kaifu_rank from '../../../../assets/tables/config_kaifu_rank'
import config_items from '../../../../generated/items'
import { runner } from '../../../../server/rules/rank-race/race'
import { goToDay } from '../../../../server/rules/schedule/days'
import { game, play } from '../../../../server/test-play'
import { DrawStep, KaifuRankType, NO_INDEX, type RaceTarget } from '../../../declarations/features/rank_race'
import { IconType } from '../../../declarations/IconType'
import { assign, clock } from '../../../engine'
import { useLine } from '../../../social/test-line'
import { UICreater } from '../../../ui/base/UICreater'
import { english, useScreens } from '../../../ui/test-screens'
import { KaifuRankCtrl } from './KaifuRankCtrl'
import { ProtocalKaifuRank } from './ProtocalKaifuRank'
import { Screen } from './screens'

const one = (fake: object) => ({ GetInstance: () => fake })
const icons = new Set<IconType>()
const [popup, adventure] = [vi.fn(), vi.fn()]

useScreens({
  scenes: { CommonBGView, KaiFuRankDrawView, KaifuRankTargetView },
  tables: english({ config_items, config_kaifu_rank }),
  classes: {
    MainNavigate: one({
      IsMainUIOpened: () => true,
      AddIcon: (icon: IconType) => icons.add(icon),
      RemoveIcon: (icon: IconType) => icons.delete(icon),
      ShowActivityIconRemind() {},
    }),
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen: (icon: IconType) => icon !== IconType.Arena1 }),
    FunctionRemindCtrl: one({ CheckRemind() {}, ShowRemind() {} }),
    GetNewItemCtrl: one({ OpenView: popup }),
    ChanceCtrl: one({ OpenChanceView: adventure }),
    SysInfoCtrl: one({ AppendMsg() {} }),
  },
})
const line = useLine()
const server = ProtocalKaifuRank.GetInstance()
const ctrl = KaifuRankCtrl.GetInstance()
const data = ctrl.GetData()

function settle(): void {
  line.deliver()
  for (let frame = 0; frame < 5; frame++) clock.step(20)
}

beforeEach(() => {
  const { role } = play('ann', { level: 50, goods: [[LAUREL_TICKET, 5]] })
  line.connect(role)
  game.enter(role)
  settle()
})
afterEach(() => {
  UICreater.CloseOtherView()
  ctrl.ResetData()
})

test('a prize won out of sight is shown once when the draw opens, also over a reconnect, and collected after that', () => {
  server.CSKaifuRankDraw(DrawStep.Draw)
  settle()
  expect([popup.mock.calls.length, ctrl.GetDrawRemind()]).toEqual([0, true])
  ctrl.OpenView()
  settle()
  ctrl.OpenView(3)
  settle()
  ctrl.OnItemChange(LAUREL_TICKET)
  ctrl.ResetData(false)
  game.enter(game.role('ann')!)
  settle()
  expect(popup).toHaveBeenCalledOnce()
  const [, , caller, closed] = popup.mock.calls[0]!
  closed.call(caller)
  settle()
  expect([runner(game.role('ann')!).prize, popup.mock.calls.length]).toEqual([NO_INDEX, 1])
})

test('an index for which the pool has nothing is no prize that waits', () => {
  data.task_info.task_status = []
  ctrl.SCKaifuRankDrawInfo(99, 0, [])
  expect(ctrl.GetDrawRemind()).toBe(false)
})

test('window and icon follow the theme, and go with the race', () => {
  const shown = () => [[Screen.Window, Screen.ShortWindow].filter(key => UICreater.IsViewOpen(key)), [...icons]]
  ctrl.OpenView()
  settle()
  expect(shown()).toEqual([[Screen.Window], [IconType.KaifuRankAdventure]])
  goToDay(game, 10)
  settle()
  expect(shown()).toEqual([[Screen.ShortWindow], [IconType.KaifuRankHomeLevel]])
  goToDay(game, 25)
  settle()
  expect(shown()).toEqual([[], []])
})

test('"Go" leaves the race for the place of its task, unless that is closed', () => {
  const [passes, , , arena] = data.GetTasks()
  ctrl.OpenView()
  settle()
  ctrl.Jump(arena!.task)
  expect(UICreater.IsViewOpen(Screen.Window)).toBe(true)
  ctrl.Jump(passes!.task)
  expect([UICreater.IsViewOpen(Screen.Window), adventure.mock.calls.length]).toEqual([false, 1])
})

test('a reset leaves no icon behind', () => {
  ctrl.ResetData()
  expect(icons.size).toBe(0)
})

test.each<[RaceTarget, number[]]>([
  [
    [5, 20, []],
    [12, 20],
  ],
  [
    [4, 20, []],
    [20, 20],
  ],
  [
    [6, 1, []],
    [0, 1],
  ],
  [
    [5, 10, []],
    [10, 10],
  ],
  [
    [4, 0, []],
    [4, 4],
  ],
])('wings at 5-12 stand towards %j at %j', (target, progress) => {
  assign(data.activity_info, { open_type: KaifuRankType.KRT_WING_LEVEL, target_data: 5012 })
  expect(data.GetTargetProgress(target)).toEqual(progress)
})
