/*
 * Shows the result that the controller has stored from the clear info, so that has to be there
 * before the dialog opens. OnDisplay picks the box for the mode and lets ShowChallenge or
 * ShowEndless fill it, and both end in ShowVerdict for title, text and sound. Distance and rewards
 * are then drawn the same way for both modes.
 */
import type { QuestionActivityEndDialogScene } from '../../../../generated/scenes'
import { SoundManager, UISoundType } from '../../../core/SoundManager'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { ConfigDialogDepth } from '../../../declarations/depths'
import { PlayMode, QuizWord } from '../../../declarations/features/quiz'
import { H5BaseDialog } from '../../../ui/base/H5BaseDialog'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetIcon } from '../../../ui/resources/Icon'
import { CommonNumView } from '../../../ui/widgets/CommonNumView'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import { ShowDailyBar } from './daily_bar'
import type { QuestionActivityCtrl } from './QuestionActivityCtrl'
import type { QuestionActivityData } from './QuestionActivityData'

export interface QuestionActivityEndDialog extends QuestionActivityEndDialogScene {}
/** How far a run has led and what it has earned. The run's scene closes with it. */
export class QuestionActivityEndDialog extends H5BaseDialog {
  constructor(
    private readonly ctrl: QuestionActivityCtrl,
    private readonly data: QuestionActivityData,
  ) {
    super('QuestionActivityEndDialog')
    this.is_undisturbed = true
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_show_effect = false
  }

  override OnDisplay(): void {
    const [play_mode, cleared] = this.data.GetClearInfo()
    this.box_challenge.visible = play_mode === PlayMode.PM_CHALLENGE
    this.box_endless.visible = play_mode === PlayMode.PM_ENDLESS
    // The boxes have just been set from the mode, so their visibility tells which one it is. With
    // any other mode both stay hidden and nothing more is drawn.
    if (this.box_challenge.visible) this.ShowChallenge(cleared)
    else if (this.box_endless.visible) this.ShowEndless(cleared)
    else return
    CommonNumView.CreateNum(this.box_dis_num, this.data.GetDistance(cleared), 'rsl_num', 'theme1_', -6, 'left')
    const rewards = this.data.GetRunReward(play_mode, cleared)
    ShowRewards(this, this.box_item, rewards, { is_centered: true })
    this.lab_not.visible = !rewards.length
  }

  override RemoveFromStage(): void {
    this.ctrl.CloseQuestionActivityPlayView()
  }

  /** The verdict is on the day, not on this run alone. Midnight takes the day's progress from a run seen later. */
  private ShowChallenge(cleared: number): void {
    // Comes before img_pro is read, since the role's place and the verdict go by the bar's value.
    // With 8 cleared and 20 on the day, 20 counts; if midnight has set the day back to 0, the 8
    // still do.
    ShowDailyBar(this, this.data, Math.max(cleared, this.data.GetDailyQuestionNum()))
    const { x, width, value } = this.img_pro
    // Puts the role at the tip of the bar: with x 100, width 400 and a value of 0.5 it stands at
    // 300.
    this.img_role.x = x + width * value
    this.img_light.visible = value >= 1
    // Only a full bar wins, which means that the day's last target is reached.
    if (value >= 1) this.ShowVerdict('title_font/win', QuizWord.Cleared, UISoundType.UI_VICTORY)
    else this.ShowVerdict('title_font/fail', QuizWord.NotCleared, UISoundType.UI_FAIL)
  }

  private ShowEndless(cleared: number): void {
    const { data } = this
    // Both numbers are in questions, so they are compared before the change to meters. Taking the
    // larger one shows a new best even if the stored record is still the old one: 12 cleared
    // against 9 gives the distance of 12.
    const record = data.GetDistance(Math.max(cleared, data.GetEndlessHistotyMaxDis()))
    SetLabelString(this.lbl_max_dis, data.GetWords(QuizWord.YourRecord))
    SetLabelString(this.lbl_max_dis_num, data.GetWords(QuizWord.Meters, record))
    this.ShowVerdict('question_activity/title2', QuizWord.EndlessOver, UISoundType.UI_GET_ITEM)
  }

  private ShowVerdict(title: string, word: QuizWord, sound: UISoundType): void {
    // The title is a path below res/icon without its ending.
    SetIcon(this.img_title, `res/icon/${title}.png`)
    WriteWithin(this.lbl_desc, this.data.GetWords(word))
    SoundManager.GetInstance().PlayUISound(sound)
  }
}
