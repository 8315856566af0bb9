import { SetLabelString } from '../../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../../core/text/UIFontStyle'
import { QuizWord } from '../../../declarations/features/quiz'
import type { Label, Picture, Progress } from '../../../engine'
import type { QuestionActivityData } from './QuestionActivityData'

const FLAGS = [0, 1, 2] as const
const FINISH = 2
const REACHED = { skin: 'question_activity/flag2.png', color: '#FEF26F', stroke: '#612812' }
const AHEAD = { skin: 'question_activity/flag1.png', color: '#40E56E', stroke: '#154D0F' }

type Flag = (typeof FLAGS)[number]
type DailyBar = { img_pro: Progress } & Record<`img_flag${Flag}`, Picture> & Record<`lbl_percent${Flag}`, Label>

/** How far the day's challenges have led, with a flag for each reward. */
export function ShowDailyBar(
  bar: DailyBar,
  data: QuestionActivityData,
  question_num = data.GetDailyQuestionNum(),
): void {
  bar.img_pro.value = data.GetDailyProgress(question_num)
  for (const flag of FLAGS) {
    const target = data.GetBasicConfig('daily_reward')?.[flag]?.[0] ?? 0
    const { skin, color, stroke } = question_num >= target ? REACHED : AHEAD
    const text = data.GetWords(flag === FINISH ? QuizWord.Finish : QuizWord.Meters, data.GetDistance(target))
    bar[`img_flag${flag}`].skin = skin
    SetLabelString(bar[`lbl_percent${flag}`], text, UIFontStyleTemp.SetColorSize(color, 20).SetStroke(stroke))
  }
}
