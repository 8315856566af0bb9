import { AnswerType } from '../../src/declarations/features/quiz'
import { say, type Words } from '../kit/recipe'

export interface Question {
  question: Words
  answer_type: AnswerType
  answer: Words[]
  /** The place of the right answer; of a statement, 0 when it is true. For the server alone. */
  right: number
}

/** "simplified|traditional|English", or one text for all three. */
function spoken(text: string): Words {
  const [zh = '', tw = zh, en = zh] = text.split('|')
  return say(zh, tw, en)
}

/** The answers are put in the order of the alphabet, which says nothing of the right one. */
export function ask(question: string, right: string, wrong: string): Question {
  const answer = [spoken(right), spoken(wrong)]
  const isInOrder = answer[0]!.en < answer[1]!.en
  return {
    question: spoken(question),
    answer_type: AnswerType.AT_CHOICE,
    answer: isInOrder ? answer : answer.reverse(),
    right: isInOrder ? 0 : 1,
  }
}

const statement =
  (right: number) =>
  (question: string): Question => ({
    question: spoken(question),
    answer_type: AnswerType.AT_TRUE_OR_FALSE,
    answer: [],
    right,
  })
export const fact = statement(0)
export const fib = statement(1)
