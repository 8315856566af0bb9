import type { RaceActivityEnterViewScene } from '../../../../generated/scenes'
import { TimeUtil } from '../../../core/TimeUtil'
import { Caption } from '../../../declarations/captions'
import { RaceWord } from '../../../declarations/features/race'
import { clock, type Label, type UiNode } from '../../../engine'
import { WriteLines } from '../../../ui/layout/FitText'
import { SetButtonTextIcon, SetIcon } from '../../../ui/resources/Icon'
import { ShowDot } from '../../../ui/ShowDot'
import { Toast } from '../../../ui/Toast'
import { TimeToOpening } from '../time_texts'
import type { RaceActivityData } from './RaceActivityData'
import type { RaceActvityCtrl } from './RaceActvityCtrl'
import { RaceView } from './RaceView'
import { Snail } from './Snail'

/** What the snails in the picture do. */
const POSES = ['stat', 'run', 'win']

export interface RaceActivityEnterView extends RaceActivityEnterViewScene {}
/** The way onto the track, to the shop and to the day's tickets. */
export class RaceActivityEnterView extends RaceView {
  private join_activity_req = false

  constructor(ctrl: RaceActvityCtrl, data: RaceActivityData) {
    super('RaceActivityEnterView', ctrl, data)
  }

  /** For the guide: the day's tickets, and then the track. */
  get next_btn(): UiNode {
    return this.ctrl.GetDailyRewardRemind() ? this.btn_daily_reward : this.btn_enter
  }

  override InitUI(): void {
    const { data } = this
    this.Write(this.lbl_desc, RaceWord.About)
    this.Write(this.lbl_time, RaceWord.Hours)
    this.Write(this.lbl_enter_tips, RaceWord.EnterHint)
    SetIcon(this.img_ticket, data.GetTicketIcon())
    SetButtonTextIcon(this.btn_enter, Caption.EnterGame)
    for (const [racer_id, place] of this.box_racers.children.entries()) {
      new Snail(place).Wear(data.GetRacerModelSkinRes(racer_id)).Play(POSES[racer_id]!, true)
    }
    this.UpdateView()
    clock.loop(1000, this, this.UpdateCountdown)
  }

  override InitEvent(): void {
    this.Tap(this.btn_enter, this.OnClickEnter)
    this.Tap(this.btn_shop, () => this.ctrl.OpenRaceShopView())
    this.Tap(this.btn_daily_reward, this.OnClickDaily)
    this.Tap(this.box_tickets, this.ShowTicket)
  }

  override OnDisplay(): void {
    this.ctrl.IsNeedEndDialog()
  }

  UpdateView(): void {
    const { data } = this
    this.lbl_join_count.visible = data.IsInActivityTime()
    this.Write(this.lbl_join_count, RaceWord.JoinsLeft, data.GetJoinsLeft())
    this.lbl_tickets.text = data.GetRaceTicket()
    this.btn_enter.gray = !data.IsInActivityTime()
    ShowDot(this.btn_daily_reward, this.ctrl.GetDailyRewardRemind())
    this.UpdateCountdown()
  }

  /** True once after each request to join. */
  IsJoinActivityReq(): boolean {
    const has_asked = this.join_activity_req
    this.join_activity_req = false
    return has_asked
  }

  /** All of them may take a second line. */
  protected override Write(label: Label, word: RaceWord, ...args: unknown[]): void {
    WriteLines(label, this.data.GetWords(word, ...args))
  }

  private UpdateCountdown(): void {
    const { data, lbl_count_down: line } = this
    const [, open_time] = data.GetCrossActivityInfo()
    if (data.IsInActivityTime())
      this.Write(line, data.GetJoinTimeLeft() > 0 ? RaceWord.EntriesOpen : RaceWord.EntriesClosed)
    else if (open_time > 0) this.Write(line, RaceWord.OpensIn, TimeToOpening(open_time - TimeUtil.ServerTime()))
    else this.Write(line, RaceWord.Closed)
  }

  private OnClickEnter(): void {
    const { ctrl, data } = this
    const refusal = data.GetJoinRefusal()
    if (data.IsInActivityTime() && data.CheckIsJoin()) ctrl.OpenRaceMainView()
    else if (refusal) Toast(data.GetWords(refusal))
    else {
      this.join_activity_req = true
      this.SendOnce(() => ctrl.OnEnterActivityReq())
    }
  }

  private OnClickDaily(): void {
    if (this.ctrl.GetDailyRewardRemind()) this.SendOnce(() => this.ctrl.OnDailyReward())
    else Toast(this.data.GetWords(RaceWord.DailyClaimed))
  }
}
