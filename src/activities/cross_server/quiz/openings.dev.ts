import { TimeUtil } from '../../../core/TimeUtil'
import { PlayMode, QuestionStatus } from '../../../declarations/features/quiz'
import { byTap, type Openings } from '../../../dev/openings'
import { assign } from '../../../engine'
import { registry } from '../../../registry'
import { CrossQuestionTeamInfo, CrossQuestionUserAnswerInfo } from './records'

const quiz = () => registry.QuestionActivityCtrl.GetInstance()

/** A full team at its third question. A real one takes a quarter of a minute to get there. */
function openRun(): void {
  const team = assign(new CrossQuestionTeamInfo(), {
    team_id: 1,
    question_num: 3,
    question_status: QuestionStatus.QS_ANSWER,
    my_user_key: 4,
    question_id: 4,
    question_status_end_time: TimeUtil.ServerTime() + 9,
    answer_list: [0, 1, -1, -1],
    user_answer_list: Array.from({ length: 20 }, (_, user_key) =>
      assign(new CrossQuestionUserAnswerInfo(), { user_key, answer_index: Number(user_key % 5 < 2) }),
    ),
  })
  quiz().SCCrossQuestionTeamInfo(team)
  quiz().OpenQuestionActivityPlayView()
}

function openEnd(): void {
  quiz().SCRoleCrossQuestionClearInfo(PlayMode.PM_ENDLESS, 12)
  quiz().OpenQuestionActivityEndDialog()
}

export default {
  QuestionActivityShopView: byTap('QuestionActivityEnterView', 'btn_shop'),
  QuestionActivityPlayView: openRun,
  QuestionActivityEndDialog: openEnd,
} satisfies Openings
