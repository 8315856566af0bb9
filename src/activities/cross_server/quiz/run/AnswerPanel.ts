import type { QuestionActivityPlayViewScene } from '../../../../../generated/scenes'
import { SoundManager } from '../../../../core/SoundManager'
import { TimeUtil } from '../../../../core/TimeUtil'
import { SetLabelString } from '../../../../core/text/LabelStyle'
import {
  AnswerType,
  OptType,
  PlayMode,
  QuestionStatus,
  QuestionType,
  QuizWord,
} from '../../../../declarations/features/quiz'
import { assign, type Button, clock, tweenFrom } from '../../../../engine'
import { WriteLines } from '../../../../ui/layout/FitText'
import { CommonNumView } from '../../../../ui/widgets/CommonNumView'
import { ProtocalQuestionActivity } from '../ProtocalQuestionActivity'
import type { QuestionActivityData } from '../QuestionActivityData'
import { QuestionsLibrary } from '../QuestionsLibrary'
import type { CrossQuestionTeamInfo } from '../records'

const NONE = -1
const ROW_SPACE = 8
/** Several looks a second, so that no second is skipped. */
const LOOK_TIME = 100
/** The last seconds of a question are counted aloud. */
const HURRY = 3

const CAPTIONS = [
  ['lb_distence', QuizWord.Distance],
  ['lb_count_down', QuizWord.TimeLeft],
  ['lb_question_title', QuizWord.Question],
  ['lb_owner_max_dis', QuizWord.Best],
] as const

/** The controls of the run: the question with its answers, the countdown and the distances. */
export class AnswerPanel {
  private readonly verdicts: Button[]
  private readonly choices: Button[]
  private readonly count_down_num_view: CommonNumView
  private select_index = NONE
  private count_down = 0

  constructor(
    private readonly scene: QuestionActivityPlayViewScene,
    private readonly data: QuestionActivityData,
  ) {
    this.verdicts = [scene.btn_true, scene.btn_false]
    this.choices = [scene.btn0, scene.btn1, scene.btn2, scene.btn3]
    this.count_down_num_view = CommonNumView.CreateNum(scene.box_count_down_num, 0, 'rsl_num', 'theme1_', -8)
    for (const [label, word] of CAPTIONS) SetLabelString(scene[label], data.GetWords(word))
    for (const buttons of [this.verdicts, this.choices]) {
      for (const [index, button] of buttons.entries()) button.on('tap', this, () => this.Answer(buttons, index))
    }
  }

  Update(team: CrossQuestionTeamInfo): void {
    const is_open = team.question_status === QuestionStatus.QS_ANSWER
    if (is_open) this.ShowQuestion(team)
    else this.ShowPause()
    this.scene.lb_hint.visible = !is_open
    this.ShowCountDown(team.question_status_end_time, is_open)
    this.ShowDistances(team.play_mode, team.question_num - Number(is_open))
  }

  /** The run is over, after so many questions. */
  Hide(play_mode: PlayMode, cleared: number): void {
    this.Stop()
    this.scene.bottom_wid.visible = false
    this.ShowDistances(play_mode, cleared)
  }

  Stop(): void {
    clock.clearAll(this)
  }

  private ShowPause(): void {
    WriteLines(this.scene.lb_question, this.data.GetWords(QuizWord.BetweenQuestions))
    this.select_index = NONE
    this.scene.img_chosen.visible = false
    for (const button of [...this.verdicts, ...this.choices]) assign(button, { visible: false, gray: false })
  }

  private ShowQuestion({ question_id, answer_list }: CrossQuestionTeamInfo): void {
    const { scene } = this
    const question = QuestionsLibrary.GetQuestionById(QuestionType.QT_CROSS_QUESTION, question_id)
    if (!question?.id) return
    WriteLines(scene.lb_question, question.question)
    const is_statement = question.answer_type === AnswerType.AT_TRUE_OR_FALSE
    for (const button of this.verdicts) button.visible = is_statement

    const texts = answer_list.map(number => (is_statement ? undefined : question.answer[number]))
    const room = scene.btn_true.height
    const height = texts.slice(2).some(Boolean) ? (room - ROW_SPACE) / 2 : room
    for (const [index, label] of [scene.lb0, scene.lb1, scene.lb2, scene.lb3].entries()) {
      assign(this.choices[index]!, { visible: !!texts[index], height })
      WriteLines(label, texts[index] ?? '')
    }
  }

  /** The figure leaps once the server has told of the answer. */
  private Answer(buttons: Button[], index: number): void {
    if (index === this.select_index) return
    this.select_index = index
    for (const [place, button] of buttons.entries()) button.gray = place === index
    assign(this.scene.img_chosen.moveTo(buttons[index]!.x, buttons[index]!.y), { visible: true })
    ProtocalQuestionActivity.GetInstance().CSRoleCrossQuestionOperateReq(OptType.OT_QUESTION_ANSWER, index)
  }

  private ShowCountDown(end_time: number, is_open: boolean): void {
    this.scene.count_down_box.visible = end_time > TimeUtil.ServerTime()
    this.count_down = NONE
    clock.loop(LOOK_TIME, this, this.DoCountDown, end_time, is_open)
    this.DoCountDown(end_time, is_open)
  }

  private DoCountDown(end_time: number, is_open: boolean): void {
    const left = Math.max(0, end_time - TimeUtil.ServerTime())
    if (left === this.count_down) return
    this.count_down = left
    this.count_down_num_view.UpdateNumView(left)
    if (!left) this.Stop()
    else if (is_open && left <= HURRY) {
      tweenFrom(this.scene.count_down_box.scaleTo(1), { scaleX: 1.3, scaleY: 1.3 }, 300, { ease: 'backOut' })
      SoundManager.GetInstance().PlayEffectSound('quiz_tick')
    }
  }

  private ShowDistances(play_mode: PlayMode, cleared: number): void {
    const { scene, data } = this
    const is_challenge = play_mode === PlayMode.PM_CHALLENGE
    const distance = data.GetDistance(cleared)
    const goal = data.GetDistance(data.GetMaxQuestionNum(PlayMode.PM_CHALLENGE))
    const best = data.GetDistance(is_challenge ? data.GetDailyQuestionNum() : data.GetEndlessHistotyMaxDis())
    SetLabelString(scene.lb_distence_now, is_challenge ? distance : data.GetWords(QuizWord.RunMeters, distance))
    SetLabelString(scene.lb_distence_max, is_challenge ? data.GetWords(QuizWord.Goal, goal) : '')
    SetLabelString(scene.lb_owner_max_dis_val, data.GetWords(QuizWord.RunMeters, Math.max(best, distance)))
  }
}
