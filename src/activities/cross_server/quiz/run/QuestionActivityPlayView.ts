import type { QuestionActivityPlayViewScene } from '../../../../../generated/scenes'
import { SoundManager, UISoundType } from '../../../../core/SoundManager'
import { ConfigUIDepth } from '../../../../declarations/depths'
import { BaseEventType } from '../../../../declarations/events'
import { OtherRoad, QuestionStatus, RoadOf } from '../../../../declarations/features/quiz'
import { Global } from '../../../../declarations/Global'
import { clock, type Point, tween } from '../../../../engine'
import { StructSize } from '../../../../net/StructSize'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { Refill } from '../../../../ui/base/Refill'
import { ScreenAdaptation } from '../../../../ui/layout/ScreenAdaptation'
import { Puppet } from '../../Puppet'
import type { QuestionActivityCtrl } from '../QuestionActivityCtrl'
import type { QuestionActivityData } from '../QuestionActivityData'
import type { CrossQuestionTeamInfo, CrossQuestionUserAnswerInfo } from '../records'
import { AnswerPanel } from './AnswerPanel'
import { Crowd } from './Crowd'
import { Track } from './Track'

const MONSTER = 'tlxgxgzg'
/** The beast wakes up while the numbers count down. */
const COUNT_IN_MODELS = ['tlxgborn', 'ruve321go']

const COUNT_IN_TIME = 6000
const MONSTER_TIME = 2000
/** Between two questions it falls back so far. */
const MONSTER_GAP = 800
/** From the player's own fall to the end dialog. */
const FALL_TIME = 800
/** After a reconnect the team's own server may tell of it later than all others. */
const TEAM_TIME = 10_000

const Sound = (name: string) => SoundManager.GetInstance().PlayEffectSound(name)

export interface QuestionActivityPlayView extends QuestionActivityPlayViewScene {}
/** The run: a crowd on two roads, a beast behind it while a question is open, and a boulder for those who were wrong. */
export class QuestionActivityPlayView extends H5BaseView {
  private track!: Track
  private crowd!: Crowd
  private panel!: AnswerPanel
  private monster!: Puppet
  private my_user_key = -1
  /** Pixels a second. */
  private cur_scene_speed = 0
  private is_moving = false
  private outcome: 'won' | 'lost' | undefined

  constructor(
    private readonly ctrl: QuestionActivityCtrl,
    private readonly data: QuestionActivityData,
  ) {
    super('QuestionActivityPlayView')
    this.is_undisturbed = true
    this.depth = ConfigUIDepth.UI_MID_BG
    this.is_use_open_loading = true
  }

  override InitUI(): void {
    const team = this.data.GetCrossQuestionTeamInfo()
    this.my_user_key = team.my_user_key
    this.track = new Track(this)
    this.AdaptationScreen()
    this.crowd = new Crowd(this.road2_pivot1, this.box_fallen, team)
    this.monster = new Puppet(MONSTER).Play('stat', true)
    this.box_monster.add(this.monster)
    this.panel = new AnswerPanel(this, this.data)
    this.panel.Update(team)
    if (team.question_num <= 0) this.PlayReadyAnim()
    else {
      this.SetPace(team.question_num, team.question_status)
      this.StartMoveScene()
    }
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.Listen(BaseEventType.REFILLED, () => clock.once(TEAM_TIME, this, this.OnDisplay))
  }

  /** The run may have ended while the scene was loading, or while the line was cut. */
  override OnDisplay(): void {
    if (!this.data.IsInTeam() && !this.outcome && !Refill.IsRunning()) this.CloseView()
  }

  override RemoveFromStage(): void {
    // A scene that failed to load has no panel.
    this.panel?.Stop()
  }

  /** After a new team record, after one member's answer, or at the end of the player's run. */
  UpdateView(info?: CrossQuestionUserAnswerInfo, is_clear_info_back = false): void {
    const team = this.data.GetCrossQuestionTeamInfo()
    if (this.outcome) return
    if (!info && !is_clear_info_back) this.panel.Update(team)
    if (team.question_num <= 0 && !is_clear_info_back) return
    if (!this.is_moving) {
      this.EndCountIn()
      this.crowd.Reseat(team.user_answer_list)
      this.StartMoveScene()
    }
    if (is_clear_info_back) this.OnRunOver(team)
    else if (info) this.OnAnswer(info)
    else {
      this.SetPace(team.question_num, team.question_status)
      if (team.question_status === QuestionStatus.QS_READY) this.OnMeAlive(team)
    }
  }

  private AdaptationScreen(): void {
    const [from, to] = ScreenAdaptation.GetScreenDesignPoints(this) as [Point, Point]
    this.y += from.y
    this.height = to.y - from.y
    this.img_shade.y = ScreenAdaptation.GetScreenSpecialPoints(this)[0]!.y
    this.track.Widen(-from.x)
    const lower = Math.floor((this.height - Global.UIStandardHeight) / 2)
    for (const part of [this.road2_pivot1, this.box_monster, this.box_count_in]) part.y += lower
  }

  /** It ends by the clock, so that no missing skeleton can keep the controls away. */
  private PlayReadyAnim(): void {
    this.ui_root.visible = this.road2_pivot1.visible = false
    for (const name of COUNT_IN_MODELS) this.box_count_in.add(new Puppet(name).Play('stat'))
    Sound('quiz_count_in')
    clock.once(COUNT_IN_TIME, this, this.RunIn)
  }

  private RunIn(): void {
    this.EndCountIn()
    this.crowd.RunIn(this.height)
  }

  private EndCountIn(): void {
    clock.clear(this, this.RunIn)
    this.box_count_in.destroy()
    this.ui_root.visible = this.road2_pivot1.visible = true
  }

  private StartMoveScene(): void {
    this.is_moving = true
    clock.everyFrames(1, this, this.MoveSceneImp)
  }

  /** The beast closes in while a question is open. */
  private SetPace(question_num: number, status: QuestionStatus): void {
    this.cur_scene_speed = this.data.GetSceneMoveSpeed(question_num, status)
    const y = Global.UIStandardHeight - (status === QuestionStatus.QS_ANSWER ? 0 : MONSTER_GAP)
    tween(this.monster, { y }, MONSTER_TIME)
  }

  private OnAnswer(info: CrossQuestionUserAnswerInfo): void {
    if (this.crowd.Follow(info) && info.user_key === this.my_user_key) Sound('quiz_leap')
  }

  /** The team's list now holds the survivors only. */
  private OnMeAlive({ user_answer_list: survivors }: CrossQuestionTeamInfo): void {
    Sound('quiz_cheer')
    if (survivors.length >= StructSize.MAX_CROSS_QUESTION_TEAM_USER_NUM) return
    this.crowd.Spare(survivors)
    this.track.StartBoulder(OtherRoad(RoadOf(survivors.at(-1)?.answer_index ?? 0)), this.height)
  }

  private OnRunOver(team: CrossQuestionTeamInfo): void {
    const [, cleared] = this.data.GetClearInfo()
    this.outcome = cleared > 0 && cleared >= this.data.GetMaxQuestionNum(team.play_mode) ? 'won' : 'lost'
    this.SetPace(team.question_num, QuestionStatus.QS_READY)
    this.panel.Hide(team.play_mode, cleared)
    const members = team.user_answer_list
    if (this.outcome === 'won') {
      this.crowd.Spare(members)
      this.crowd.Win()
      this.track.StartBoulder(OtherRoad(RoadOf(members[0]?.answer_index ?? 0)), this.height)
    } else {
      const own_answer = team.GetMember(this.my_user_key)?.answer_index ?? 0
      this.crowd.Spare(members.filter(({ answer_index }) => answer_index !== own_answer))
      this.track.StartBoulder(RoadOf(own_answer), this.height)
    }
  }

  private MoveSceneImp(): void {
    const seconds = clock.delta / 1000
    this.track.Move(this.cur_scene_speed * seconds)
    this.crowd.Drift(this.cur_scene_speed * seconds)
    this.RollBoulder()
    const sprint = (this.data.GetBasicConfig('winner_model_move_speed') ?? this.cur_scene_speed) * seconds
    if (this.outcome === 'won' && this.crowd.RunOff(sprint, this.height)) this.Finish()
  }

  private RollBoulder(): void {
    const top = this.track.boulder_top
    if (top === undefined) return
    const hit = this.crowd.Crush(top)
    if (hit.length) Sound('quiz_crash')
    if (this.outcome === 'lost' && hit.includes(this.my_user_key)) clock.once(FALL_TIME, this, this.Finish)
    if (!this.track.IsBoulderGone()) return
    this.track.StopBoulder()
    // Also for a player who had no figure to be hit.
    if (this.outcome === 'lost') this.Finish()
  }

  private Finish(): void {
    clock.clearAll(this)
    this.track.StopBoulder()
    this.road2_pivot1.visible = false
    this.ctrl.OpenQuestionActivityEndDialog()
  }
}
