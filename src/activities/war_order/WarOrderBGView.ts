import type { WarOrderBGViewScene } from '../../../generated/scenes'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { Caption } from '../../declarations/captions'
import { assign } from '../../engine'
import { GameUtil } from '../../platform/GameUtil'
import { UICreater } from '../../ui/base/UICreater'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowDot } from '../../ui/ShowDot'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import { type PosterTab, PosterWindow } from '../../ui/widgets/poster/PosterWindow'
import { QuestionDialog } from '../../ui/windows/QuestionDialog'
import type { WarOrderCtrl } from './WarOrderCtrl'
import type { WarOrderData } from './WarOrderData'
import { Word } from './words'

export const PAGES = { rewards: 'WarOrderRewardView', week: 'WarOrderWeekView', main: 'WarOrderMainTaskView' }

/** The effect is drawn for a bar of this width, whose middle lies so far from its origin. */
const FX_BAR = { width: 498, x: 98, y: -470 }

const Tab = (data: WarOrderData, page: keyof typeof PAGES, word: Word): PosterTab => [
  PAGES[page],
  data.GetWords(word),
  `res/icon/warorder/gizmo_${page}.png`,
]

export interface WarOrderBGView extends Omit<WarOrderBGViewScene, keyof PosterWindow> {}

/** The season and the role's level in it, above the rewards and both kinds of tasks. */
export class WarOrderBGView extends PosterWindow {
  private readonly fx_level = new EffectHolder()

  constructor(
    private readonly ctrl: WarOrderCtrl,
    private readonly data: WarOrderData,
  ) {
    super('WarOrderBGView', [
      Tab(data, 'rewards', Word.RewardsTab),
      Tab(data, 'week', Word.WeekTab),
      Tab(data, 'main', Word.MainTab),
    ])
  }

  override InitUI(): void {
    super.InitUI()
    SetLabelString(this.lb_level_word, this.data.GetWords(Word.Level))
    SetLabelString(this.lb_tips, this.data.GetWords(Word.Tips))
    SetButtonTextIcon(this.btn_unlock, Caption.UnlockPass, 0, -4)
    SetButtonTextIcon(this.btn_buy_level, Caption.BuyLevels, 0, -4)
    const scale = this.progress.width / FX_BAR.width
    this.fx_wid.add(this.fx_level.moveTo(-FX_BAR.x * scale, -FX_BAR.y * scale).scaleTo(scale))
    this.UpdateView()
  }

  override InitEvent(): void {
    super.InitEvent()
    this.Tap(this.btn_unlock, () => this.ctrl.OpenUnlockDialog())
    this.Tap(this.btn_buy_level, () => this.ctrl.OpenBuyLevelDialog())
    this.Tap(this.btn_question, () => UICreater.CreateLocalView(QuestionDialog, 'WAR_ORDER').OpenView())
  }

  UpdateView(): void {
    const { ctrl, data } = this
    this.ShowLevel()
    this.ShowSpan()
    this.btn_unlock.visible = GameUtil.IsWXSDKShowPay() && !data.HasTier()
    this.btn_buy_level.visible = data.GetLevelsLeft() > 0
    this.ShowTabDot(PAGES.rewards, ctrl.GetLevelRewardRemind())
    this.ShowTabDot(PAGES.week, ctrl.GetWeekTaskRemind())
    this.ShowTabDot(PAGES.main, ctrl.GetMainTaskRemind())
  }

  ShowFx(is_level_up: boolean): void {
    this.fx_level.Play('ui_zhanling', effect => effect.play(is_level_up ? 'ui_zhanlingshengji' : 'ui_jindutiao'))
  }

  private ShowLevel(): void {
    const { level, exp } = this.data.activity_info
    const [most = 0] = this.data.GetLevels()[level] ?? []
    const shown = Math.min(exp, most)
    SetLabelString(this.lb_level, level + 1)
    SetRichLabelStringEx(this.rlb_exp, most ? this.data.GetWords(Word.Exp, shown, most) : '')
    assign(this.progress, { visible: most > 0, value: most && shown / most })
  }

  /** The second date is the one with whose midnight the season ends. */
  private ShowSpan(): void {
    const [span] = this.data.GetActivityInfoConfig() ?? []
    if (!span) return
    const [first, end] = [span[0], span[1] + 1].map(day => TimeUtil.GetDate(this.data.GetDayStart(day)))
    const dates = [first!.month, first!.day, end!.month, end!.day, TimeUtil.GetMonthName(end!.month)]
    SetLabelString(this.lb_time, this.data.GetWords(Word.Span, ...dates))
  }

  private ShowTabDot(view_key: string, is_shown: boolean): void {
    const button = this.GetTabButtonByView(view_key)
    if (button) ShowDot(button, is_shown)
  }
}
