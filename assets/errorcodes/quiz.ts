/*
 * Maps quiz refusal numbers to messages, half of them shared with the quiz words and half written
 * here in three languages.
 */
import { QuizWord } from '../../src/declarations/features/quiz'
import { say } from '../kit/recipe'
import { type ErrorCode, refusal } from '../kit/rows'
import words from '../quiz/words'

export enum QuizRefusal {
  Closed = 31201,
  NoRunsLeft = 31202,
  Locked = 31203,
  Joined = 31204,
  TooLate = 31205,
  NoReward = 31206,
}

/**
 * Locked borrows the HowToUnlock text, so the player reads what to do and not just that the quiz
 * is shut.
 */
export default {
  [QuizRefusal.Closed]: refusal(words[QuizWord.Closed]),
  [QuizRefusal.NoRunsLeft]: refusal(words[QuizWord.NoRunsLeft]),
  [QuizRefusal.Locked]: refusal(words[QuizWord.HowToUnlock]),
  [QuizRefusal.Joined]: refusal(say('你已经报名了', '你已經報名了', 'You have joined a run already')),
  [QuizRefusal.TooLate]: refusal(
    say('来不及了，这道题已经结束', '來不及了，這道題已經結束', 'Too late: the question has closed'),
  ),
  [QuizRefusal.NoReward]: refusal(say('没有可领取的奖励', '沒有可領取的獎勵', 'There is no reward to claim')),
} satisfies Record<QuizRefusal, ErrorCode>
