import type { KaifuSevenDaySignupViewScene } from '../../../generated/scenes'
import { ONE_DAY, TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { RewardStatus } from '../../declarations/features/welfare'
import { inks } from '../../declarations/presentation'
import { SetIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { Toast } from '../../ui/Toast'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { type KaifuActivityData, SIGN_DAYS } from './KaifuActivityData'
import { OpeningTab } from './OpeningTab'
import { ProtocalKaifuActivity } from './ProtocalKaifuActivity'

enum Word {
  Future = 2,
  Signed = 3,
  Claim = 4,
  IsSigned = 5,
  IsFuture = 6,
}

const COLORS = { [Word.Future]: '#fef0a4', [Word.Signed]: '#A8FF81', [Word.Claim]: inks.onDark }
/** By the card. The last is wide, and keeps its picture on its day. */
const PAPERS = [1, 2, 3, 2, 1, 3, 4]

export interface KaifuSevenDaySignupView extends KaifuSevenDaySignupViewScene {}
/** Seven cards, one for each day on which the player comes. */
export class KaifuSevenDaySignupView extends OpeningTab {
  constructor(data: KaifuActivityData) {
    super('KaifuSevenDaySignupView', data)
  }

  override InitEvent(): void {
    for (let day = 0; day < SIGN_DAYS; day++) this.Tap(this.Comp(`btn_get_${day + 1}`), () => this.OnGetReward(day))
  }

  UpdateView(): void {
    for (let day = 0; day < SIGN_DAYS; day++) this.UpdateCard(day)
  }

  private GetState(day: number): keyof typeof COLORS {
    if (day < this.data.GetSevenDayGetRewardDay()) return Word.Signed
    const is_open = this.data.GetSevenDayRewardState() !== RewardStatus.RS_UNREACH
    return is_open && day === this.data.GetTodayCard() ? Word.Claim : Word.Future
  }

  /** The first day on which a card can be claimed. None after the activity's last day, on which the countdown ends. */
  private GetFutureText(card: number): string {
    const days = card - this.data.GetTodayCard()
    if (TimeUtil.GetKaifuDay() + days > this.data.GetSevenDayOpenKaifuDays()) return ''
    const { month, day } = TimeUtil.GetDate(TimeUtil.ServerTime() + days * ONE_DAY)
    return Lan(this.data.GetWords(Word.Future), month, day, TimeUtil.GetMonthName(month))
  }

  private UpdateCard(day: number): void {
    const { data } = this
    const [card, state, is_today] = [day + 1, this.GetState(day), day === data.GetTodayCard()]
    const paper = is_today && card < SIGN_DAYS ? '_today' : PAPERS[day]
    SetIcon(this.Comp(`img_paper_${card}`), `res/icon/kaifu_activity/paper${paper}.png`)
    this.Comp(`select_${card}`).visible = is_today
    this.Comp(`sp_sign_${card}`).visible = state === Word.Signed
    ShowDot(this.Comp(`btn_get_${card}`), state === Word.Claim)
    SetLabelString(this.Comp(`lb_day_${card}`), data.GetSevenDayWords(day))
    this.Comp(`lb_sign_${card}`).color = COLORS[state]
    SetLabelString(this.Comp(`lb_sign_${card}`), state === Word.Future ? this.GetFutureText(day) : data.GetWords(state))
    const [grid] = ShowRewards(this, this.Comp(`item_wid_${card}`), data.GetSevenDayRewards()[day]?.slice(0, 1) ?? [])
    if (state === Word.Claim) grid?.bindClickEvent(() => this.OnGetReward(day))
  }

  private OnGetReward(day: number): void {
    const state = this.GetState(day)
    if (state === Word.Claim) this.SendOnce(() => ProtocalKaifuActivity.GetInstance().CSKaifuSignGetReward())
    else Toast(this.data.GetWords(state === Word.Signed ? Word.IsSigned : Word.IsFuture))
  }
}
