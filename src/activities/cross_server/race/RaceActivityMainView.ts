import type { RaceActivityMainViewScene } from '../../../../generated/scenes'
import { UISoundType } from '../../../core/SoundManager'
import { TimeUtil } from '../../../core/TimeUtil'
import { BaseEventType } from '../../../declarations/events'
import { RaceWord } from '../../../declarations/features/race'
import { EffectType } from '../../../declarations/presentation'
import { clock, type UiNode } from '../../../engine'
import { UICreater } from '../../../ui/base/UICreater'
import { ScreenAdaptation } from '../../../ui/layout/ScreenAdaptation'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { QuestionDialog } from '../../../ui/windows/QuestionDialog'
import { Puppet } from '../Puppet'
import { GameTime } from '../time_texts'
import type { RaceActivityData } from './RaceActivityData'
import type { RaceActvityCtrl } from './RaceActvityCtrl'
import { RaceBoard } from './RaceBoard'
import { RACE_HELP, RaceView } from './RaceView'
import type { CrossRacersItem } from './records'
import { Snail } from './Snail'
import { TrackLand } from './TrackLand'
import { TrackMotion } from './TrackMotion'

const FINISH_EFFECT = 'wwkp01'
/** Seconds before the start at which the signal begins, and at which the racers begin to strain. */
const SIGNAL_LEAD = 4
const STRAIN_LEAD = 1
/** Often enough that the signal keeps time with the server's seconds. */
const COUNTDOWN_PERIOD = 100
const RANK_DELAY = 1000
/** After a longer pause of the page, in ms, the racers stand where the server has them by now. */
const LONGEST_FRAME = 2000
/** So far from the window's left edge a racer is out of sight. */
const LEFT_BEHIND_X = -50

interface Lane {
  box: RaceActivityMainViewScene['box_racers']['children'][number]
  marker: UiNode
  figure: Snail
}

export interface RaceActivityMainView extends RaceActivityMainViewScene {}
/** The track: five snails in their lanes, the order in which they run, and below them the board to back them on. */
export class RaceActivityMainView extends RaceView {
  private readonly motion: TrackMotion
  private land!: TrackLand
  private board!: RaceBoard
  private readonly signal = new Puppet('321go')
  private lanes: Lane[] = []
  private has_ended = false
  /** The server's second that the countdown shows. */
  private shown_time = 0

  constructor(ctrl: RaceActvityCtrl, data: RaceActivityData) {
    super('RaceActivityMainView', ctrl, data)
    this.is_undisturbed = true
    this.motion = new TrackMotion(data.GetBasicConfig('total_race_distance'))
    // Unseen: it keeps taps on the land beside the column from the window below.
    this.is_need_black_bg = true
    this.black_bg_alpha = 0
  }

  override InitUI(): void {
    const { data } = this
    ScreenAdaptation.ToBeCenter(this)
    this.land = new TrackLand(this)
    this.board = new RaceBoard(this, data)
    this.box_signal.add(this.signal)
    this.lanes = this.box_racers.children.map((box, slot) => {
      const marker = this.box_markers.children[slot]!
      this.Write(marker.child('lbl_obj_tips'), RaceWord.Racer, slot + 1)
      return { box, marker, figure: new Snail(box) }
    })
    this.img_end.x = this.motion.finish_x
    this.box_markers.x = this.land.left
    this.Write(this.lbl_rank, RaceWord.Order)
    this.has_ended = data.GetIsEnd()
    if (this.has_ended) clock.once(RANK_DELAY, this, () => this.ctrl.OpenRaceRankView())
    this.UpdateView()
    clock.everyFrames(1, this, this.Update)
    clock.loop(COUNTDOWN_PERIOD, this, () => {
      if (TimeUtil.ServerTime() === this.shown_time) return
      this.UpdateCountDown()
      this.UpdateRank()
    })
    clock.loop(data.GetBasicConfig('audience_stat_refresh_interval'), this, () => this.land.UpdateAudienceStat())
  }

  override InitEvent(): void {
    const OpenHelp = () => UICreater.CreateLocalView(QuestionDialog, RACE_HELP).OpenView()
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.Tap(this.btn_tips, OpenHelp, UISoundType.UI_COMMON_VIEW)
    this.Tap(this.box_tickets, this.ShowTicket)
    this.Listen(BaseEventType.REFILLED, this.PlaceAnew)
  }

  UpdateView(): void {
    const { data, motion } = this
    const [, , , started_at] = data.GetCrossActivityInfo()
    if (data.IsRaceFinish()) motion.Take(data.GetCrossRacerList(), data.GetFinishTime(), started_at)
    else if (data.IsInReadyStatus()) motion.Reset()
    else motion.Take(data.GetCrossRacerList(), TimeUtil.ServerTime(), started_at)
    for (const [slot, { box, figure }] of this.lanes.entries()) {
      const racer = data.GetCrossRacer(slot)
      box.visible = !!racer
      box.child('img_own').visible = data.GetSupportRacerTicketByIndex(slot) > 0
      if (racer) figure.Wear(data.GetRacerModelSkinRes(racer.racer_id))
    }
    this.PlaceRacers()
    this.UpdateRank()
    this.board.UpdateView()
    this.UpdateCountDown()
    if (data.IsRaceFinish()) this.PlayEnd()
  }

  private Update(): void {
    const is_running = this.data.IsInOpenStatus() && !this.data.IsRaceFinish()
    if (is_running && clock.delta > LONGEST_FRAME) {
      this.PlaceAnew()
      return
    }
    this.motion.Step(clock.delta / 1000, is_running)
    this.PlaceRacers()
  }

  /** The racers stood still while the page was hidden, or until a reconnect had told of the race. */
  private PlaceAnew(): void {
    this.motion.Reset()
    this.UpdateView()
  }

  private PlaceRacers(): void {
    this.land.ScrollTo(this.motion.scroll)
    for (const [slot, { box, marker }] of this.lanes.entries()) {
      box.x = this.motion.GetX(slot)
      marker.visible = box.visible && box.x < this.land.left + LEFT_BEHIND_X
    }
  }

  private UpdateRank(): void {
    const { data, motion } = this
    const order = [...data.GetCrossRacerList()].sort(
      (a, b) => motion.GetDistance(b.racer_index) - motion.GetDistance(a.racer_index) || a.racer_index - b.racer_index,
    )
    for (const [place, chip] of this.box_order.children.entries()) {
      const racer = order[place]
      chip.visible = !!racer
      if (!racer) continue
      const lbl_finish = chip.child('lbl_finish')
      const has_arrived = data.HasArrived(racer)
      chip.child('img_head').skin = data.GetRacerHeadRes(racer.racer_id)
      chip.child('img_own').visible = data.GetSupportRacerTicketByIndex(racer.racer_index) > 0
      this.Write(chip.child('lbl_name'), RaceWord.Racer, racer.racer_index + 1)
      lbl_finish.visible = has_arrived || !data.IsRaceFinish()
      this.Write(lbl_finish, has_arrived ? RaceWord.Finished : RaceWord.Running)
    }
  }

  private UpdateCountDown(): void {
    const { data, lbl_time } = this
    this.shown_time = TimeUtil.ServerTime()
    const to_start = data.GetCrossActivityInfo()[4] - this.shown_time
    if (data.IsRaceFinish()) this.Write(lbl_time, RaceWord.Decided)
    else if (data.IsInReadyStatus()) this.Write(lbl_time, RaceWord.StartsIn, GameTime(to_start))
    else if (data.IsBackingOpen()) this.Write(lbl_time, RaceWord.BackingEndsIn, GameTime(data.GetJoinTimeLeft()))
    else if (data.IsInOpenStatus()) this.Write(lbl_time, RaceWord.Racing)
    else lbl_time.text = ''
    if (data.IsInReadyStatus() && to_start === SIGNAL_LEAD) this.signal.KeepPlaying('stat', false)
    for (const racer of data.GetCrossRacerList()) {
      this.lanes[racer.racer_index]?.figure.KeepPlaying(...this.GetAction(racer, to_start))
    }
    this.board.UpdateButtons()
  }

  private GetAction(racer: CrossRacersItem, to_start: number): [action: string, is_loop?: boolean] {
    const { data } = this
    if (data.IsRaceFinish()) return [racer.racer_index === data.GetWinnerIndex() ? 'win' : 'swim']
    if (!data.IsInOpenStatus()) return [data.IsInReadyStatus() && to_start <= STRAIN_LEAD ? 'run' : 'stat']
    const event = data.GetEventMsgConfig(racer.event_id)
    return event?.ani_name ? [event.ani_name, event.is_loop === 1] : ['run']
  }

  private PlayEnd(): void {
    if (this.has_ended) return
    this.has_ended = true
    const holder = new EffectHolder()
    this.box_obj.add(holder)
    holder.Play(
      FINISH_EFFECT,
      effect => {
        effect.once('stopped', this, () => this.ctrl.OpenRaceRankView())
        effect.play(FINISH_EFFECT)
      },
      EffectType.Scene,
    )
  }
}
