import type { TrialTowerMainViewScene } from '../../../generated/scenes'
import { UISoundType } from '../../core/SoundManager'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { BaseEventType } from '../../declarations/events'
import { ChallengeStatus, TowerWord, TrainReqType } from '../../declarations/features/tower'
import { PublicClass } from '../../declarations/PublicClass'
import { PersonalRankType } from '../../declarations/ranks'
import { ShopPriceType } from '../../declarations/shop'
import { assign, clock, type Point } from '../../engine'
import { live_views, open_views } from '../../ui/base/LiveViews'
import { GridTipObject } from '../../ui/GridTipObject'
import { WriteWithin } from '../../ui/layout/FitText'
import { ScreenAdaptation } from '../../ui/layout/ScreenAdaptation'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { CheckSupply } from '../../ui/widgets/CostLine'
import { OutdoorView } from '../../ui/widgets/OutdoorView'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { Ask } from '../../ui/windows/Ask'
import { CLIMB_TIME, Storeys } from './Storeys'
import { ctrl, Fight, Request, Say } from './screen_parts'
import type { TrialTowerData } from './TrialTowerData'
import { GetBestText, GetTowerWord, GetWindowIntervals, TowerTable } from './tables'

const SECOND = 1000
const TIME_FORMAT = 25
/** A window that follows the one just closed is open by then. */
const CLIMB_DELAY = 150
const NOTE_MARGIN = 41
/** Further down, the uppermost storey would come out of the clouds. */
const LOWEST = 260

export interface TrialTowerMainView extends TrialTowerMainViewScene {}
/** The tower above the clouds, and all that can be done in it. */
export class TrialTowerMainView extends OutdoorView {
  private storeys!: Storeys
  private coin_tips_obj!: GridTipObject
  private coin_need_obj!: GridTipObject

  constructor(private readonly m_data: TrialTowerData) {
    super('TrialTowerMainView', 'ui_tower_sky', 'res/icon/trialtower/side.png')
    this.is_use_open_loading = true
  }

  override InitUI(): void {
    super.InitUI()
    this.FitScreen()
    const { item_id } = TowerTable().challenge_coin_info
    this.storeys = new Storeys(this)
    this.coin_tips_obj = new GridTipObject(this.box_coin, item_id)
    this.coin_tips_obj.ShowAddBtn()
    this.coin_need_obj = new GridTipObject(this.box_need_coin, item_id, 0, 1)
    SetLabelString(this.lbl_max, GetTowerWord(TowerWord.Best))
    WriteWithin(this.lbl_reset, GetTowerWord(TowerWord.ResetsLeft))
    SetLabelString(this.lbl_reset_caption, GetTowerWord(TowerWord.Reset))
    this.UpdateTime()
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_challenge, this.OnChallenge)
    this.Tap(this.btn_reset, this.OnReset)
    this.Tap(this.btn_detail, this.OnDetail)
    this.Tap(this.btn_jump, () => ctrl().OpenJumpView())
    this.Tap(this.btn_shop, () => ctrl().OpenShopView())
    this.Tap(this.btn_rank, () => ctrl().OpenRankView())
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.btn_question.on('tap', this, () => ctrl().OpenTipsView())
    this.coin_tips_obj.BindAddBtnClickEvent(() => this.OnBuyCoin())
    this.Listen(BaseEventType.VIEW_CLOSE, () => clock.once(CLIMB_DELAY, this, this.ClimbInSight))
  }

  override OnDisplay(): void {
    clock.loop(SECOND, this, this.UpdateTime)
    PublicClass.RankCtrl.GetInstance().CSRankInfoReq(TowerTable().rank_show_num, PersonalRankType.PERSONAL_TRAIN_TOWER)
  }

  UpdateView(): void {
    const { cur_layer, max_layer, challenge_num, challenge_status } = this.m_data
    this.storeys.Show(cur_layer)
    clock.once(CLIMB_DELAY, this, this.ClimbInSight)
    this.UpdateChallengeCoin()
    SetLabelString(this.lbl_max_layer, GetBestText(TowerWord.Layer, max_layer))
    SetLabelString(this.lbl_reset_num, challenge_num + GetTowerWord(TowerWord.Times))
    SetButtonTextIcon(
      this.btn_challenge,
      challenge_status === ChallengeStatus.NOT_START ? Caption.StartTower : Caption.Continue,
    )
    this.btn_jump.visible = this.m_data.CanJump()
  }

  UpdateChallengeCoin(): void {
    const { challenge_coin, challenge_status } = this.m_data
    const { item_id } = TowerTable().challenge_coin_info
    this.coin_tips_obj.ChangeGridTipInfo(item_id, challenge_coin)
    this.coin_need_obj.ChangeGridTipInfo(item_id, challenge_coin, 1)
    const needs_coin = challenge_status === ChallengeStatus.CHALLENGE_FAIL
    this.box_need_coin.visible = needs_coin
    ShowReady(this.btn_challenge, !needs_coin || challenge_coin > 0)
  }

  /** Lets the player see a climb that is due before a window covers it. */
  AfterClimb(next: () => void): void {
    if (this.storeys.is_climb_due) clock.once(CLIMB_TIME, this, next)
    else next()
    this.storeys.Climb()
  }

  /** The chest that opens by itself behind this view has stopped. */
  NoticeOnCloseBtn(note: string): void {
    SetLabelString(this.lbl_note_tips, note)
    assign(this.img_note_tips, { width: this.lbl_note_tips.textWidth + NOTE_MARGIN, visible: true })
  }

  private FitScreen(): void {
    const [{ y: top }, { y: bottom }] = ScreenAdaptation.GetScreenDesignPoints(this) as [Point, Point]
    assign(this.box_sight, { y: top, height: bottom - top })
    this.box_land.y = Math.min(-top, LOWEST)
    this.box_top.y = top
    this.box_under.y = bottom - this.height
  }

  /** The news of a win comes while the fight still covers the tower, so the climb waits for a free view. */
  private ClimbInSight(): void {
    const is_covered = [...open_views].at(-1) !== this || [...live_views.values()].some(view => view.is_loading)
    if (!is_covered && !PublicClass.BattleCtrl.GetInstance().IsInBattle()) this.storeys.Climb()
  }

  private UpdateTime(): void {
    const { start, end } = GetWindowIntervals()
    const time = TimeUtil.GetCountdown(Math.min(start, end), TimeUtil.GetTimeDefaultFormat(TIME_FORMAT))
    WriteWithin(this.lbl_time, GetTowerWord(start < end ? TowerWord.OpensIn : TowerWord.EndsIn))
    SetLabelString(this.lbl_time1, time)
    this.btn_challenge.gray = !ctrl().IsTrialTowerOpen() || this.m_data.IsAtTop()
  }

  private OnChallenge(): void {
    const status = this.m_data.challenge_status
    if (!ctrl().IsTrialTowerOpen()) Say(TowerWord.Closed)
    else if (this.m_data.IsAtTop()) Say(TowerWord.AllCleared)
    else if (status === ChallengeStatus.CHOOSE_EQUIP) ctrl().OpenEquipView()
    else if (status === ChallengeStatus.NOT_START) this.SendOnce(() => Request(TrainReqType.TRT_START_TRAIN))
    else if (
      status === ChallengeStatus.CHALLENGE ||
      CheckSupply(TowerTable().challenge_coin_info.item_id, 1, GetTowerWord(TowerWord.NoChallengeCoin))
    ) {
      Fight()
    }
  }

  private OnReset(): void {
    if (this.m_data.challenge_num <= 0) Say(TowerWord.NoResets)
    else Ask(this, GetTowerWord(TowerWord.AskReset), () => Request(TrainReqType.TRT_FINISH_TRAIN))
  }

  private OnDetail(): void {
    ctrl().OpenMonsterDetailView(TowerTable().layer_info[this.m_data.cur_layer + 1]!.monster_id)
  }

  private OnBuyCoin(): void {
    const { item_id, buy_get_num, need_gold, can_buy_times } = TowerTable().challenge_coin_info
    ctrl().OpenTrialTowerShopBuyView({
      item: [item_id, buy_get_num],
      price: need_gold,
      price_type: ShopPriceType.SPT_GOLD_NOBIND,
      bought: this.m_data.challenge_coin_buy_count,
      limit: can_buy_times,
    })
  }
}
