import { beforeEach, expect, test, vi } from 'vitest'
import ArmyTaskScene from '../../../../assets/scenes/army/ArmyTaskDialog'
import config_army from '../../../../assets/tables/config_army'
import type { Role } from '../../../../server/role'
import { foundArmy } from '../../../../server/rules/army/armies'
import { tellMembership } from '../../../../server/rules/army/messages'
import { learned, tellSkills } from '../../../../server/rules/army/skills'
import { errands, tellTasks } from '../../../../server/rules/army/star-tasks'
import { give } from '../../../../server/rules/economy/goods'
import { Deed, did } from '../../../../server/rules/progress/deeds'
import { play } from '../../../../server/test-play'
import { NO_ARMY_TASK, ArmyTaskState as State } from '../../../declarations/features/army'
import { MoneyID } from '../../../declarations/money'
import { assign, type Button, type Cell, clock } from '../../../engine'
import { UICreater } from '../../../ui/base/UICreater'
import { english, useScreens } from '../../../ui/test-screens'
import { useLine } from '../../test-line'
import { ArmyCtrl } from '../ArmyCtrl'
import { ProtocalArmy } from '../ProtocalArmy'
import { ArmyTaskInfo } from '../records'
import type { ArmyTaskDialog } from './ArmyTaskDialog'
import { GetBloodPercent, GetDamagePercent, ListAcceptedTasks } from './rules'

const one = (fake: object) => ({ GetInstance: () => fake })
useScreens({
  scenes: { ArmyTaskDialog: ArmyTaskScene },
  tables: { config_army: english(config_army) },
  classes: {
    NewFunctionNoticeCtrl: one({ CheckFunctionOpen: () => true }),
    FunctionRemindCtrl: one({ CheckRemind: vi.fn() }),
    MainNavigate: one({ UpdateMainIconStatus: vi.fn() }),
  },
})
const line = useLine()
const ctrl = ArmyCtrl.GetInstance()
ProtocalArmy.GetInstance()
let role: Role

beforeEach(() => {
  role = play('ann', { level: 27 }).role
  line.connect(role)
  ctrl.ResetData()
  ctrl.OnLoginComplete()
  foundArmy(role, 'Otters')
  tellMembership(role)
  line.deliver()
})

const wait = () => {
  for (let frame = 0; frame < 10; frame++) clock.step(20)
}

test('an offer behind an empty slot is accepted by its own slot, and once by a double tap', () => {
  const { offers, accepted } = errands(role)
  offers[0]!.kind = NO_ARMY_TASK
  const wanted = offers[1]
  tellTasks(role)
  line.deliver()
  ctrl.activities.OpenArmyTaskView()
  wait()
  const { task_list } = UICreater.GetOpenedView<ArmyTaskDialog>('ArmyTaskDialog')!
  for (const _ of [1, 2]) {
    ;(task_list.cellAt(0) as Cell & { btn_task: Button }).btn_task.emit('tap')
    line.deliver()
  }
  expect([task_list.items.length, accepted]).toEqual([2, [wanted]])
  ctrl.SynchronousArmyInfo(0, '', 0)
  wait()
  expect(UICreater.IsViewOpen('ArmyTaskDialog')).toBe(false)
})

test('the task dot goes with a look and comes back when a task can be handed in', () => {
  expect([ctrl.reminds.GetArmyTaskRemind(), ctrl.reminds.GetArmyBossRemind()]).toEqual([true, true])
  ctrl.reminds.SetArmyTaskAllFinishStatus(false)
  errands(role).accepted.push({ stars: 1, kind: 7, progress: 0, state: State.ATS_NOT_FINISH })
  const dots = [49, 1].map(boxes => {
    did(role, Deed.OpenBox, boxes)
    line.deliver()
    return ctrl.reminds.GetArmyTaskRemind()
  })
  expect(dots).toEqual([false, true])
})

test('the skill dot passes over a skill at its top and needs just the price', () => {
  learned(role).levels[0] = 100
  const dots = [29, 1].map(lilian => {
    give(role, [[MoneyID.ArmyLilian, lilian]])
    tellSkills(role)
    line.deliver()
    return ctrl.reminds.GetArmySkillRemind()
  })
  expect(dots).toEqual([false, true])
})

test('accepted tasks keep their slots, the ready ones first and the done ones last', () => {
  const states = [State.ATS_FINISH, State.ATS_NOT_FINISH, State.ATS_CAN_FINISH, State.ATS_NOT_FINISH]
  const slots = states.map(task_state => assign(new ArmyTaskInfo(), { task_type_index: 0, task_state }))
  expect(ListAcceptedTasks([...slots, new ArmyTaskInfo()]).map(task => task.index)).toEqual([2, 1, 3, 0])
})

test.each([
  [GetBloodPercent, -1, 0, 100],
  [GetBloodPercent, 99_999, 100_000, 99.99],
  [GetBloodPercent, 700, 500, 100],
  [GetBloodPercent, 500, 0, 0],
  [GetDamagePercent, 1, 30_000, 0.01],
  [GetDamagePercent, 7, 100, 7],
])('%o of %i in %i is %d', (Percent, part, full, shown) => {
  expect(Percent(part, full)).toBe(shown)
})
