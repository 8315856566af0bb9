import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { EventSystem } from '../../core/EventSystem'
import { JsonConfigManager } from '../../core/JsonConfigManager'
import { BaseEventType, TaskEventName } from '../../declarations/events'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, clock, Handler, Skeleton, stage, UiNode } from '../../engine'
import { MainRoleInfo } from '../../role/MainRoleInfo'
import { UICreater } from '../../ui/base/UICreater'
import { ProtocalTask } from './ProtocalTask'
import { RecordDataCtrl, RecordItem } from './RecordDataCtrl'
import { TaskCtrl } from './TaskCtrl'
import { TaskItem } from './TaskItem'

const EMPTY = { unit: [''] }
const row = (id: number, sections: string[], more: object = {}, limits: object = {}) => ({
  id,
  type: 0,
  name: `Task ${id}`,
  reward_id: id,
  record_id: id,
  auto_accept: false,
  auto_commit: false,
  limits: { level: 1, total_count: 1, daily_count: 0, prerecordid: 0, prerecorddaycount: 0, ...limits },
  sections: [EMPTY, ...sections.map(text => ({ unit: [text] })), EMPTY],
  ...more,
})
const tables: Record<string, unknown> = {
  config_tasks: {
    1: row(1, ['Open<br>boxes|1#0#10']),
    2: row(2, ['Win|2#3#1'], { auto_accept: true }, { prerecordid: 1 }),
    3: row(3, ['First|0#4#2', 'Second|3#2#6'], { type: 1, auto_commit: true }, { level: 5 }),
    4: row(4, ['Daily|9#1#1'], { type: 1, auto_accept: true }, { total_count: 0, daily_count: 2 }),
  },
  config_task_client: {
    first_trunk_task_id: 1,
    new_player_guide: { 1: 0, 2: 1 },
    new_player_guide_perfab: {
      0: [
        ['hub', 'btn_box'],
        ['drop', 'btn_wear'],
      ],
      1: [
        ['main_navigate', 'task_bg'],
        ['hub', 'btn_box'],
      ],
    },
    force_new_player_guide_perfab: { 0: true },
    new_player_guide_view: {},
    new_player_guide_view_after: {},
  },
}

const sent: [string, number][] = []
const told: unknown[][] = []
const records = RecordDataCtrl.GetInstance()
const tasks = TaskCtrl.GetInstance()
const slot = (fields: Partial<TaskItem>) => Object.assign(new TaskItem(), fields)
const count = (record_id: number, day_num: number, total_num: number) =>
  records.UpdateRecordData(assign(new RecordItem(), { record_id, day_num, total_num }))

for (const event of Object.values(TaskEventName)) {
  EventSystem.GetInstance().Bind(
    event,
    new Handler(told, (id: string, args: unknown[]) => told.push([id, ...args])),
    told,
  )
}

beforeEach(() => {
  vi.spyOn(JsonConfigManager.GetInstance(), 'GetJson').mockImplementation((name: string) => tables[name])
  vi.spyOn(MainRoleInfo.GetInstance(), 'GetLevel').mockReturnValue(4)
  const protocal = ProtocalTask.GetInstance()
  vi.spyOn(protocal, 'CSAcceptTaskWithoutNpc').mockImplementation(id => sent.push(['accept', id]))
  vi.spyOn(protocal, 'CSTaskFinishAutoCommit').mockImplementation(id => sent.push(['hand in', id]))
  Object.assign(PublicClass, {
    TaskCtrl,
    BattleCtrl: { GetInstance: () => ({ IsInBattle: () => false }) },
    MainNavigate: { GetInstance: () => ({ StartAutoChangeNewPlayerTask() {}, UpdateTaskView() {} }) },
    EffectMgr: {
      GetInstance: () => ({
        CreateSpineEffect: (_name: string, _type: number, caller: object, done: (hand: Skeleton) => void) =>
          done.call(caller, new Skeleton(null)),
      }),
    },
  })
  records.ResetData()
  tasks.ResetData()
  EventSystem.GetInstance().Update()
  sent.length = told.length = 0
})
afterEach(() => vi.restoreAllMocks())

test.each([
  ['under way', { task_id: 1, param: [3] }, false, ['Open', 'boxes'], [3, 10]],
  ['done', { task_id: 1, cur_section: 1, param: [10, 10] }, true, ['Open', 'boxes'], [10, 10]],
  ['a pass', { task_id: 2, param: [2005] }, false, ['Win'], ['2-5', '3-1']],
  ['a second section', { task_id: 3, cur_section: 1, param: [2, 4] }, false, ['Second'], [4, 6]],
  ['its end', { task_id: 3, cur_section: 2, param: [2, 6, 6] }, true, ['Second'], [6, 6]],
  ['past its end', { task_id: 1, cur_section: 7, param: [] }, false, ['Open', 'boxes'], [0, 10]],
  ['an unknown condition', { task_id: 4 }, false, ['Daily'], undefined],
  ['an unknown task', { task_id: 99 }, false, undefined, ''],
])('a task and its progress: %s', (_case, fields, is_ready, lines, progress) => {
  const task = slot(fields)
  const data = tasks.GetData()
  expect(tasks.CheckIsTaskReadyToFinish(task)).toBe(is_ready)
  expect(data.GetTaskDes(task)).toEqual(lines)
  expect(data.GetTaskSectionTargetStr(task)).toEqual(progress)
})

test('slots follow the server, and what happens to a task is told', () => {
  tasks.SCTaskListAck([slot({ task_id: 1 }), slot({ index: 0 }), slot({ index: 50, task_id: 2 })])
  expect(tasks.GetData().GetCurTrunkTaskId()).toBe(1)
  tasks.SCTaskInfo(slot({ task_id: 1, cur_section: 1 }))
  tasks.SCTaskInfo(slot({ is_complete: true }))
  tasks.SCTaskInfo(slot({ task_id: 2 }))
  tasks.SCTaskInfo(slot({}))
  tasks.SCTaskInfo(slot({ index: 3, task_id: 3, cur_section: 2 }))
  EventSystem.GetInstance().Update()
  expect(told).toEqual([
    [TaskEventName.TASK_CAN_COMMIT, 1],
    [TaskEventName.TASK_COMPLETE, 1],
    [TaskEventName.TASK_ACCEPT, 2],
    [TaskEventName.TASK_ACCEPT, 3],
    [TaskEventName.TASK_CAN_COMMIT, 3],
  ])
  expect(sent).toEqual([['hand in', 3]])
})

test('tasks accept themselves when both lists are there and their time has come', () => {
  const acceptable = () => tasks.GetData().GetCanAcceptTaskList()
  records.InitList()
  expect(acceptable()).toEqual([])
  tasks.SCTaskListAck([])
  expect([acceptable(), sent.splice(0)]).toEqual([[1, 4], [['accept', 4]]])
  expect(tasks.GetData().GetCurTrunkTaskId()).toBe(1)

  count(1, 1, 1)
  count(4, 2, 2)
  tasks.TaskRecordChange()
  expect([acceptable(), tasks.HaveDoneTask(1), tasks.HaveDoneTask(2)]).toEqual([[2], true, false])
  // Midnight changes nothing; the day reset does.
  records.ServerZeroClock()
  expect(records.GetRecordData(4)).toMatchObject({ day_num: 2, total_num: 2 })
  records.ServerCustomZeroClock()
  expect(records.GetRecordData(4)).toMatchObject({ day_num: 0, total_num: 2 })
  expect(acceptable()).toEqual([2, 4])
})

/** A screen with one button, open from now on. */
function open(view_key: string, comp_name: string): UiNode {
  const button = assign(new UiNode(), { width: 101, height: 60 })
  const view = Object.assign(new UiNode(), { GetComp: (name: string) => (name === comp_name ? button : null) })
  view.add(button.moveTo(10, 20))
  stage.add(view)
  views.set(view_key, view)
  EventSystem.GetInstance().Fire(BaseEventType.VIEW_OPENED, view_key)
  clock.step(16)
  return button
}
const views = new Map<string, UiNode>()
const tap = (node: UiNode) => {
  let goes_on = true
  node.emit('tap', { stop: () => (goes_on = false) })
  if (goes_on && node !== stage) stage.emit('tap', {})
  clock.step(16)
}
const handIn = (view_key: string) => views.get(view_key)!.children.find(node => node instanceof Skeleton)

test('the hand leads from tap to tap, and a tap elsewhere sends it away', () => {
  vi.spyOn(UICreater, 'GetOpenedView').mockImplementation(key => (views.get(key!) as never) ?? null)
  const started = vi.fn()
  Object.assign(PublicClass, {
    MainNavigate: { GetInstance: () => ({ StartAutoChangeNewPlayerTask: started, UpdateTaskView() {} }) },
  })
  tasks.SCTaskListAck([slot({ task_id: 1 })])
  const box = open('hub', 'btn_box')
  expect(handIn('hub')).toMatchObject({ x: 60, y: 50 })
  box.moveTo(110, 20)
  clock.step(16)
  expect(handIn('hub')).toMatchObject({ x: 160, y: 50 })

  tap(box)
  expect([handIn('hub'), tasks.IsInTaskGuide()]).toEqual([undefined, true])
  // The next screen didn't come, and the player asks again.
  tasks.ChangeNewPlayerTask(true)
  expect(handIn('hub')).toBeDefined()
  tap(box)
  const wear = open('drop', 'btn_wear')
  expect(handIn('drop')).toBeDefined()
  tap(stage)
  expect([handIn('drop'), tasks.IsInTaskGuide(), started.mock.calls.length]).toEqual([undefined, false, 1])

  // The piece still lies there, so the way begins with it.
  tasks.ChangeNewPlayerTask()
  expect([handIn('hub'), handIn('drop')]).toEqual([undefined, expect.any(Skeleton)])
  tap(wear)
  expect([handIn('drop'), tasks.IsInTaskGuide()]).toEqual([undefined, false])

  // The task bar's own tap is the first step of this task, and another one changes nothing.
  const bar = open('main_navigate', 'task_bg')
  bar.on('tap', tasks, () => tasks.ChangeNewPlayerTask(true))
  tasks.SCTaskInfo(slot({ task_id: 2 }))
  for (let i = 0; i < 2; i++) {
    tap(bar)
    expect(handIn('hub')).toBeDefined()
  }
  EventSystem.GetInstance().Fire(BaseEventType.VIEW_CLOSE, 'drop', '', false)
  expect(tasks.IsInTaskGuide()).toBe(true)
  EventSystem.GetInstance().Fire(BaseEventType.VIEW_CLOSE, 'hub', '', false)
  expect(tasks.IsInTaskGuide()).toBe(false)
  tasks.SCTaskInfo(slot({ task_id: 2, cur_section: 1 }))
  tasks.ChangeNewPlayerTask(true)
  expect(tasks.IsInTaskGuide()).toBe(false)
})
