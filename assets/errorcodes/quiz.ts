import { QuizWord } from '../../src/declarations/features/quiz'
import { say } from '../kit/recipe'
import { refusal } from '../kit/rows'
import words from '../quiz/words'

export default {
  31201: refusal(words[QuizWord.Closed]),
  31202: refusal(words[QuizWord.NoRunsLeft]),
  31203: refusal(words[QuizWord.HowToUnlock]),
  31204: refusal(say('你已经报名了', '你已經報名了', 'You have joined a run already')),
  31205: refusal(say('来不及了，这道题已经结束', '來不及了，這道題已經結束', 'Too late: the question has closed')),
  31206: refusal(say('没有可领取的奖励', '沒有可領取的獎勵', 'There is no reward to claim')),
}
