import type { TradeEnterViewScene } from '../../../../generated/scenes'
import { TimeUtil } from '../../../core/TimeUtil'
import { Caption } from '../../../declarations/captions'
import { ConfigUIDepth } from '../../../declarations/depths'
import { TradeWord } from '../../../declarations/features/trade'
import { clock, tween } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteLines, WriteWithin } from '../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { Toast } from '../../../ui/Toast'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { Puppet } from '../Puppet'
import { Hours, TimeToOpening } from '../time_texts'
import { TRADER_MODEL } from './screen_parts'
import type { TradeCtrl } from './TradeCtrl'
import { type TradeData, TradeTable } from './TradeData'

const END_EFFECT = 'ui_maoyiijiesuan'
/** Milliseconds into the end effect. */
const RANK_AT = 550
const RANK_FADE = 200
const DIALOG_AT = 1500
const END_CHECK_FRAMES = 10
const TICK = 250

export interface TradeEnterView extends TradeEnterViewScene {}
/** Where a game is joined, found again and ends. */
export class TradeEnterView extends H5BaseView {
  private readonly end_effect = new EffectHolder()

  constructor(
    private readonly ctrl: TradeCtrl,
    private readonly data: TradeData,
  ) {
    super('TradeEnterView')
    this.depth = ConfigUIDepth.UI_MID
  }

  override InitUI(): void {
    WriteLines(this.lbl_desc, this.data.GetWords(TradeWord.About))
    WriteLines(this.lbl_time, this.data.GetWords(TradeWord.Length))
    WriteLines(this.lbl_enter_tips, this.data.GetWords(TradeWord.Hint))
    this.box_end.add(this.end_effect, 0)
    this.box_trader.add(new Puppet(TRADER_MODEL).Play('stat', true))
    this.UpdateView()
    clock.loop(TICK, this, this.UpdateCountdown)
    clock.frames(END_CHECK_FRAMES, this, () => this.ctrl.CheckNeedOpenEndView())
  }

  override InitEvent(): void {
    this.Tap(this.btn_enter, this.OnClickEnter)
    this.Tap(this.btn_shop, () => this.ctrl.OpenTradeShopView())
  }

  UpdateView(): void {
    const { data } = this
    this.img_matching.visible = data.IsMatching()
    this.btn_enter.skin = data.IsMatching() ? 'rsl_img/btn1-3.png' : 'rsl_img/btn1-1.png'
    this.btn_enter.gray = !data.IsRunning()
    SetButtonTextIcon(this.btn_enter, data.IsMatching() ? Caption.StopSearch : Caption.EnterGame)
    WriteWithin(this.lbl_join_count, data.IsRunning() ? data.Say(TradeWord.GamesLeft, data.GetGamesLeft()) : '')
    this.UpdateCountdown()
  }

  /** The end dialog follows by the clock, also when the effect never loads. */
  PlayEndEffect(): void {
    if (this.box_end.visible) return
    this.box_end.visible = true
    this.lbl_rank.alpha = 0
    WriteWithin(this.lbl_rank, this.data.GetMyRank() || '-')
    this.end_effect.Play(END_EFFECT, effect => effect.play(END_EFFECT))
    clock.once(RANK_AT, this, () => tween(this.lbl_rank, { alpha: 1 }, RANK_FADE))
    clock.once(DIALOG_AT, this, this.FinishEndEffect)
  }

  private FinishEndEffect(): void {
    this.box_end.visible = false
    this.ctrl.OpenTradeEndView()
  }

  private UpdateCountdown(): void {
    const { data } = this
    const [, open_time, close_time] = data.GetActivityStatusInfo()
    const now = TimeUtil.ServerTime()
    const text = data.IsRunning()
      ? data.Say(TradeWord.ClosesIn, Hours(close_time - now))
      : data.Say(TradeWord.OpensIn, TimeToOpening(open_time - now))
    WriteLines(this.lbl_count_down, text)
    const matching_left = Math.max(0, data.match_start_time + TradeTable().match_time - now)
    if (data.IsMatching()) WriteWithin(this.lbl_matching, data.Say(TradeWord.Matching, matching_left))
  }

  private OnClickEnter(): void {
    const { ctrl, data } = this
    const refusal = this.GetRefusal()
    if (refusal) Toast(data.GetWords(refusal))
    else if (data.IsInGame()) ctrl.OpenTradeMainView()
    else this.SendOnce(() => (data.IsMatching() ? ctrl.OnCancelMatchReq() : ctrl.OnEnterActivityReq()))
  }

  private GetRefusal(): TradeWord | undefined {
    const { data } = this
    if (!data.IsRunning()) return TradeWord.Closed
    if (data.IsInGame() || data.IsMatching()) return undefined
    const [, , close_time] = data.GetActivityStatusInfo()
    if (close_time - TimeUtil.ServerTime() <= TradeTable().round_time_out) return TradeWord.AboutToClose
    return data.GetGamesLeft() ? undefined : TradeWord.NoGamesLeft
  }
}
