import { JsonConfigManager } from '../../../core/JsonConfigManager'
import { type AnswerType, QuestionType } from '../../../declarations/features/quiz'

export interface Question {
  id: number
  question: string
  answer_type: AnswerType
  answer: readonly string[]
}

export const QuestionsLibrary = {
  GetQuestionLib(question_type: QuestionType): Record<number, Question> {
    if (question_type !== QuestionType.QT_CROSS_QUESTION) return {}
    return JsonConfigManager.GetInstance().GetJson('config_questions')?.[question_type] ?? {}
  },

  GetQuestionById(question_type: QuestionType, question_id: number): Question | undefined {
    return QuestionsLibrary.GetQuestionLib(question_type)[question_id]
  },
}
