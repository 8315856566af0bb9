import type { QuestionActivityEnterViewScene } from '../../../../generated/scenes'
import { ONE_DAY, TimeUtil } from '../../../core/TimeUtil'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { Caption } from '../../../declarations/captions'
import { ConfigUIDepth } from '../../../declarations/depths'
import { TaskStatus } from '../../../declarations/features/cross_tasks'
import { PlayMode, QuizWord } from '../../../declarations/features/quiz'
import { PublicClass } from '../../../declarations/PublicClass'
import { clock } from '../../../engine'
import { MainRoleInfo } from '../../../role/MainRoleInfo'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteLines, WriteWithin } from '../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { CommonHead } from '../../../ui/widgets/CommonHead'
import { ShowRewardSlot } from '../../../ui/widgets/rewards/RewardCells'
import { Days, Hours } from '../time_texts'
import { ShowDailyBar } from './daily_bar'
import type { QuestionActivityCtrl } from './QuestionActivityCtrl'
import type { QuestionActivityData } from './QuestionActivityData'

const LABELS = [
  ['lbl_desc', QuizWord.About],
  ['lbl_challenge_title', QuizWord.Challenge],
  ['lbl_challenge_desc', QuizWord.AboutChallenge],
  ['lbl_endless_title', QuizWord.Endless],
  ['lbl_endless_lock', QuizWord.Locked],
  ['lbl_endless_lock_desc', QuizWord.HowToUnlock],
  ['lbl_endless_server', QuizWord.AboutEndless],
  ['lbl_endless_max', QuizWord.Champion],
  ['lbl_none_first', QuizWord.Nobody],
  ['lbl_max_server', QuizWord.From],
] as const

const BUTTONS = [
  ['btn_challenge', PlayMode.PM_CHALLENGE, 'rsl_img/btn1-1.png'],
  ['btn_endless', PlayMode.PM_ENDLESS, 'rsl_img/btn1-2.png'],
] as const
const CANCEL = 'rsl_img/btn1-3.png'

/** Several looks a second, so that no second is skipped. */
const LOOK_TIME = 250

export interface QuestionActivityEnterView extends QuestionActivityEnterViewScene {}
/** The way into both modes, with the day's progress and the best endless run of all servers. */
export class QuestionActivityEnterView extends H5BaseView {
  constructor(
    private readonly ctrl: QuestionActivityCtrl,
    private readonly data: QuestionActivityData,
  ) {
    super('QuestionActivityEnterView')
    this.depth = ConfigUIDepth.UI_MID
  }

  override InitUI(): void {
    for (const [label, word] of LABELS) WriteLines(this[label], this.data.GetWords(word))
    this.UpdateView()
    clock.loop(LOOK_TIME, this, this.UpdateCountdown)
  }

  override InitEvent(): void {
    for (const [button, mode] of BUTTONS) this.Tap(this[button], () => this.ctrl.Enter(mode))
    this.Tap(this.btn_shop, () => this.ctrl.OpenShopView())
  }

  UpdateView(): void {
    this.UpdateButtons()
    this.UpdateDay()
    this.UpdateEndless()
    this.UpdateCountdown()
  }

  private UpdateButtons(): void {
    const { data } = this
    const is_open_day = this.ctrl.CheckOpenTime()
    const is_matching = data.GetActivityMatchStartTime() > 0
    for (const [name, mode, skin] of BUTTONS) {
      const cancels = is_matching && mode === data.GetEnterMode()
      this[name].skin = cancels ? CANCEL : skin
      this[name].disabled = is_matching && !cancels
      this[name].gray = !is_open_day || this[name].disabled
      SetButtonTextIcon(this[name], cancels ? Caption.StopSearchSmall : Caption.StartQuiz)
    }
    const left = data.GetChallengesLeft()
    this.img_matching.visible = is_matching
    this.lbl_enter_count.visible = is_open_day && Number.isFinite(left)
    WriteWithin(this.lbl_enter_count, data.GetWords(QuizWord.RunsLeft, left))
  }

  private UpdateDay(): void {
    ShowDailyBar(this, this.data)
    const { index, status, reward } = this.data.GetNextDailyReward()
    const is_ready = status === TaskStatus.TS_FINISH
    ShowRewardSlot(this, this.box_reward, reward, {
      is_glowing: is_ready,
      is_claimed: status === TaskStatus.TS_ALREADY_GET,
      claim: is_ready ? () => this.ctrl.OnGetDailyRewardReq(index) : undefined,
    })
  }

  private UpdateEndless(): void {
    const { data } = this
    this.box_endless_unlock.visible = data.IsEndlessModeOpen()
    this.box_endless_lock.visible = !data.IsEndlessModeOpen()
    const first = data.GetEndlessModeFirstUserInfo()
    const has_first = !!first && !first.user_id.IsInvalid()
    this.lbl_none_first.visible = !has_first
    this.box_first.visible = has_first
    if (!has_first) return
    CommonHead.GetInstance().UpdateHead(this.img_max_head, first.user_id, first.avatar, first.professional)
    this.Tap(this.img_max_head, () => PublicClass.CheckInfoCtrl.GetInstance().CheckRoleInfoReq(first.user_id))
    WriteWithin(this.lbl_max_name, first.user_name || MainRoleInfo.GetDefaultRoleNickName())
    WriteWithin(this.lbl_max_lv, `Lv.${first.level}`)
    SetLabelString(this.lbl_max_server_num, data.GetWords(QuizWord.Server, first.user_id.GetServerId()))
    WriteWithin(this.lbl_endless_unlock_desc, data.GetWords(QuizWord.Record, data.GetDistance(first.rank_key)))
  }

  private UpdateCountdown(): void {
    const { ctrl, data } = this
    const is_open_day = ctrl.CheckOpenTime()
    const left = is_open_day ? TimeUtil.NextDayInterval(0, 0, 0) : ctrl.GetNextOpenTimeInterval()
    const time = left > ONE_DAY ? Days(left) : Hours(left)
    WriteLines(this.lbl_count_down, data.GetWords(is_open_day ? QuizWord.EndsIn : QuizWord.OpensIn, time))

    const wait = data.GetActivityMatchStartTime() + (data.GetBasicConfig('match_time') ?? 0) - TimeUtil.ServerTime()
    WriteWithin(this.lbl_matching, data.GetWords(QuizWord.Matching, Math.max(0, wait)))
  }
}
