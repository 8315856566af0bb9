import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import QuestionActivityEndDialog from '../../../../assets/scenes/quiz/QuestionActivityEndDialog'
import QuestionActivityEnterView from '../../../../assets/scenes/quiz/QuestionActivityEnterView'
import QuestionActivityPlayView from '../../../../assets/scenes/quiz/QuestionActivityPlayView'
import table from '../../../../assets/tables/config_question_activity'
import config_questions from '../../../../assets/tables/config_questions'
import { DAY, HOUR } from '../../../../server/calendar'
import { advance, now } from '../../../../server/clock'
import type { Role } from '../../../../server/role'
import { tellResult, today } from '../../../../server/rules/quiz/contestant'
import { matching, tellTeam } from '../../../../server/rules/quiz/teams'
import { endPhase, roadOf, runOf } from '../../../../server/rules/quiz/test-run'
import { play } from '../../../../server/test-play'
import { EventSystem } from '../../../core/EventSystem'
import { SoundManager } from '../../../core/SoundManager'
import { TimeUtil } from '../../../core/TimeUtil'
import { BaseEventType } from '../../../declarations/events'
import { PlayMode, QuizWord, Road } from '../../../declarations/features/quiz'
import { assign, clock } from '../../../engine'
import { useLine } from '../../../social/test-line'
import { UICreater } from '../../../ui/base/UICreater'
import { english, useScreens } from '../../../ui/test-screens'
import { ProtocalQuestionActivity } from './ProtocalQuestionActivity'
import { QuestionActivityCtrl } from './QuestionActivityCtrl'
import type { QuestionActivityEndDialog as EndDialog } from './QuestionActivityEndDialog'
import type { QuestionActivityEnterView as Entrance } from './QuestionActivityEnterView'
import { CrossQuestionUserAnswerInfo } from './records'
import type { QuestionActivityPlayView as RunView } from './run/QuestionActivityPlayView'

const { PM_CHALLENGE, PM_ENDLESS } = PlayMode
const one = (fake: object) => ({ GetInstance: () => fake })
const said: string[] = []
const config = english(table)

// No skeleton ever arrives here: the run has to reach its end without them.
useScreens({
  scenes: { QuestionActivityEndDialog, QuestionActivityEnterView, QuestionActivityPlayView },
  tables: { config_question_activity: config, config_questions: english(config_questions) },
  classes: {
    ModelResMgr: one({ CreateSpineModel() {} }),
    GridPoolManager: one({ ShowItems: () => [] }),
    MainNavigate: one({ IsMainUIOpened: () => true }),
    SysInfoCtrl: one({ AppendMsg: (_type: number, text: string) => said.push(text) }),
  },
})
vi.spyOn(TimeUtil, 'ServerTime').mockImplementation(now)
vi.spyOn(SoundManager.prototype, 'PlayEffectSound').mockReturnValue()
const line = useLine()
ProtocalQuestionActivity.GetInstance()
const ctrl = QuestionActivityCtrl.GetInstance()
const data = ctrl.GetData()
const ended = vi.spyOn(ctrl, 'OpenQuestionActivityEndDialog')
let role: Role

const view = () => UICreater.GetOpenedView<RunView>('QuestionActivityPlayView')!

function watch(ms: number): void {
  line.deliver()
  for (let left = ms; left > 0; left -= 50) clock.step(50)
}

function start(mode = PM_CHALLENGE): void {
  ctrl.Enter(mode)
  advance(table.match_time)
  watch(500)
}

function nextPhase(ms = 500): void {
  endPhase(role)
  watch(ms)
}

function tapAnswer(is_right: boolean): void {
  const { btn_true, btn_false, btn0, btn1 } = view()
  const buttons = btn_true.visible ? [btn_true, btn_false] : [btn0, btn1]
  buttons[roadOf(role, is_right)]!.emit('tap')
  watch(500)
}

beforeEach(() => {
  role = play('rich').role
  line.connect(role)
  said.length = 0
  ended.mockClear()
  config.open_week_day = table.open_week_day
  clock.step(5000)
})
afterEach(() => {
  UICreater.CloseOtherView()
  ctrl.ResetData()
})

test('the controls come after the count-in, and the own figure leaps to the road that is tapped', () => {
  start()
  expect(view().ui_root.visible).toBe(false)
  const own = view().road2_pivot1.children[0]!
  watch(6000)
  expect([view().ui_root.visible, view().road2_pivot1.children.length]).toEqual([true, 20])
  nextPhase()
  for (const is_right of [true, false, false]) {
    tapAnswer(is_right)
    expect(own.x > 0).toBe(roadOf(role, is_right) === Road.Right)
  }
  // The join and two answers.
  expect(line.sent).toHaveLength(3)
})

test('the boulder takes the losers and leaves the survivors, until the own wrong answer ends the run', () => {
  start()
  nextPhase()
  for (let num = 1; num <= 3; num++) {
    tapAnswer(true)
    const survivors_road = roadOf(role, true)
    nextPhase()
    expect([view().stone1, view().stone2][survivors_road]!.visible).toBe(false)
    watch(3500)
    const figures = view().road2_pivot1.children
    expect(figures.map(({ x }) => Number(x > 0))).toEqual(runOf(role)!.runners.map(() => survivors_road))
    expect(new Set(figures.map(({ x, y }) => `${x} ${y}`)).size).toBe(figures.length)
    nextPhase()
  }
  tapAnswer(false)
  nextPhase()
  expect([ended.mock.calls.length, view().bottom_wid.visible]).toEqual([0, false])
  // A reconnect.
  ctrl.ResetData(false)
  watch(6000)
  expect([ended.mock.calls.length, view().lb_distence_now.text]).toEqual([1, '300'])
  expect(data.GetClearInfo()).toEqual([PM_CHALLENGE, 3])
})

test('the winners run off before the end dialog opens', () => {
  start()
  while (runOf(role)) {
    nextPhase()
    tapAnswer(true)
    nextPhase()
  }
  expect(ended).not.toHaveBeenCalled()
  watch(4000)
  expect([ended.mock.calls.length, view().road2_pivot1.children.at(-1)!.y > 1000]).toEqual([1, true])
})

test('survivors on a third answer are on the right road, so the boulder takes the left one', () => {
  start()
  nextPhase()
  const team = data.GetCrossQuestionTeamInfo()
  const survivor = assign(new CrossQuestionUserAnswerInfo(), { answer_index: 2 })
  ctrl.SCCrossQuestionTeamInfo(assign(team, { question_status: 0, user_answer_list: [survivor] }))
  expect([view().stone1.visible, view().stone2.visible]).toEqual([true, false])
})

test('who leaves stays out until going back in, and a lost line leads back into the run or to its result', () => {
  start(PM_ENDLESS)
  view().CloseView()
  nextPhase()
  ctrl.Enter(PM_CHALLENGE)
  expect([!!view(), said]).toEqual([false, [data.GetWords(QuizWord.InEndless)]])

  ctrl.Enter(PM_ENDLESS)
  watch(500)
  ctrl.ResetData()
  tellTeam(role, matching.teamOf(role)!)
  watch(500)
  tapAnswer(false)
  expect(view().ui_root.visible).toBe(true)

  ctrl.ResetData()
  role.line = null
  endPhase(role)
  line.connect(role)
  tellResult(role)
  watch(8000)
  expect([ended.mock.calls.length, data.GetClearInfo()]).toEqual([1, [PM_ENDLESS, 0]])
})

test('a login in mid-question leaves the way back to the entrance, and an end that nobody watches shows nothing', () => {
  start()
  view().CloseView()
  nextPhase()
  ctrl.ResetData()
  tellTeam(role, matching.teamOf(role)!)
  watch(500)
  expect(view()).toBeNull()
  while (runOf(role)) nextPhase()
  expect([data.IsInTeam(), ended.mock.calls.length]).toEqual([false, 0])
})

test('after a reconnect the run goes on though its team is told of last, and closes when there is none', () => {
  start()
  nextPhase()
  for (const has_team of [true, false]) {
    ctrl.ResetData(false)
    EventSystem.GetInstance().Fire(BaseEventType.REFILLED)
    watch(2000)
    if (has_team) tellTeam(role, matching.teamOf(role)!)
    watch(12_000)
    expect(!!view()).toBe(has_team)
  }
})

test('each team record renews the countdown, also before the first question', () => {
  start()
  const renewed = [0, 9].map(seconds => {
    const team = data.GetCrossQuestionTeamInfo()
    ctrl.SCCrossQuestionTeamInfo(assign(team, { question_status_end_time: now() + seconds }))
    return view().count_down_box.visible
  })
  expect(renewed).toEqual([false, true])
})

test('the entrance leads back into the last run of the day only while that lasts', () => {
  start()
  view().CloseView()
  data.SCRoleCrossQuestionInfo(0, table.max_daily_join_count, 0, 0)
  UICreater.CreateView('QuestionActivityEnterView')!.OpenView()
  const { btn_challenge } = UICreater.GetOpenedView<Entrance>('QuestionActivityEnterView')!
  ctrl.SCRoleCrossQuestionClearInfo(PM_CHALLENGE, 0)
  btn_challenge.emit('tap')
  expect([btn_challenge.gray, said]).toEqual([false, [data.GetWords(QuizWord.NoRunsLeft)]])
})

test('a notice that no run has ended leaves the running one alone', () => {
  start()
  ctrl.SCRoleCrossQuestionClearInfo(PM_CHALLENGE, -1)
  expect([view().bottom_wid.visible, data.IsInTeam(), ended.mock.calls.length]).toEqual([true, true, 0])
})

test('a run that was won before midnight is still won after it', () => {
  data.SCRoleCrossQuestionDailyRewardInfo(0, [])
  ctrl.SCRoleCrossQuestionClearInfo(PM_CHALLENGE, table.max_question_num[PM_CHALLENGE]!)
  ctrl.OpenQuestionActivityEndDialog()
  watch(500)
  const dialog = UICreater.GetOpenedView<EndDialog>('QuestionActivityEndDialog')!
  expect([dialog.lbl_desc.text, dialog.img_pro.value]).toEqual([data.GetWords(QuizWord.Cleared), 1])
})

test("the day's reward keeps nobody from running", () => {
  today(role).best = 1
  ctrl.OnGetDailyRewardReq(0)
  ctrl.Enter(PM_CHALLENGE)
  line.deliver()
  expect([data.GetNextDailyReward().index, data.GetActivityMatchStartTime()]).toEqual([1, now()])
})

test('a double tap joins without canceling, and a later tap cancels', () => {
  for (const pause of [100, 500]) {
    ctrl.Enter(PM_CHALLENGE)
    watch(pause)
  }
  expect(data.GetActivityMatchStartTime()).toBe(now())
  ctrl.Enter(PM_CHALLENGE)
  watch(100)
  expect([line.sent, data.GetActivityMatchStartTime()]).toEqual([[1662, 15320], 0])
})

test("a closed day goes by the server's clock and refuses the join", () => {
  config.open_week_day = [6, 0]
  ctrl.Enter(PM_ENDLESS)
  expect([line.sent, said]).toEqual([[], [data.GetWords(QuizWord.Closed)]])
  expect(ctrl.GetNextOpenTimeInterval()).toBe(5 * DAY - 10 * HOUR)
  advance(5 * DAY)
  expect(ctrl.CheckOpenTime()).toBe(true)
})
