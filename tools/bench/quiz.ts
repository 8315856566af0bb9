/*
 * Measures the quiz run with a team that never stops leaping. It opens the screen, waits for the
 * runners, hides everything else and then sends changed answers through the controller on a timer
 * while the frames are measured.
 */
import { CrossQuestionUserAnswerInfo } from '../../src/activities/cross_server/quiz/records'
import type { QuestionActivityPlayView } from '../../src/activities/cross_server/quiz/run/QuestionActivityPlayView'
import { openScreen, until } from '../../src/dev/openings'
import { clock, stage } from '../../src/engine'
import { registry } from '../../src/registry'
import { UICreater } from '../../src/ui/base/UICreater'
import { measureFrames } from './frames'

const RUN = 'QuestionActivityPlayView'
/** Milliseconds between two leaps: several times what a real team does. */
const LEAP_TIME = 100

/** A full team at an open question, always with some in the air. */
export async function measureQuiz(): Promise<Record<'ours' | 'direct', number>> {
  await openScreen(RUN)
  const view = UICreater.GetOpenedView<QuestionActivityPlayView>(RUN)!
  // These holders are collected once, right after the opening. Each counts as arrived when it has
  // a child of its own.
  const figures = [...view.road2_pivot1.children, ...view.box_monster.children]
  await until(
    () => figures.every(figure => figure.children.length),
    () => "The runners didn't come",
  )
  UICreater.CloseOtherView([RUN])
  // What doesn't contain the view is not drawn, so the figures cover the quiz alone.
  for (const other of stage.children) other.visible = other.contains(view)

  const ctrl = registry.QuestionActivityCtrl.GetInstance()
  const members = ctrl.GetData().GetCrossQuestionTeamInfo().user_answer_list
  let leaps = 0
  clock.loop(LEAP_TIME, view, () => {
    // The members leap in turn, each to the other of the answers 0 and 1.
    const { user_key, answer_index } = members[leaps++ % members.length]!
    const leap = Object.assign(new CrossQuestionUserAnswerInfo(), { user_key, answer_index: 1 - answer_index })
    ctrl.SCCrossQuestionAnswerInfoChange(leap)
  })
  return measureFrames(view)
}
