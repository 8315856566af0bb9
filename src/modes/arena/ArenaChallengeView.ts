import type { ArenaChallengeViewScene } from '../../../generated/scenes'
import { TimeUtil } from '../../core/TimeUtil'
import { SetLabelString } from '../../core/text/LabelStyle'
import { PlayerText } from '../../core/text/TextMarkup'
import { Caption } from '../../declarations/captions'
import { ArenaWord, WithCoinBonus } from '../../declarations/features/arena'
import { MoneyID } from '../../declarations/money'
import { type Cell, clock, Handler, type Label, type UiNode } from '../../engine'
import { GridTipObject } from '../../ui/GridTipObject'
import { WriteWithin } from '../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowCost } from '../../ui/widgets/CostLine'
import { ShowCountdown, StopCountdown } from '../../ui/widgets/Countdown'
import type { ArenaCtrl } from './ArenaCtrl'
import type { ArenaData } from './ArenaData'
import { ArenaView, type RivalRow, TIME_FORMAT } from './ArenaView'
import { ProtocalArena } from './ProtocalArena'
import type { ChallengeRankItem } from './records'
import { LONGEST_WAIT } from './screen_parts'

const MOST_REWARDS = 2
const REWARD_DISTANCE = 136

type Row = Cell & RivalRow & { lab_score_title: Label; lab_score: Label }

export interface ArenaChallengeView extends ArenaChallengeViewScene {}
/** Five opponents to choose from. */
export class ArenaChallengeView extends ArenaView {
  constructor(ctrl: ArenaCtrl, data: ArenaData, is_cross: boolean) {
    super('ArenaChallengeView', ctrl, data, is_cross)
  }

  /** For the guide: the opponent with the lowest score who isn't protected. */
  get next_btn(): UiNode | undefined {
    return this.box_list.items.map((_, place) => this.box_list.cellAt(place)?.btn_fight).findLast(fight => fight?.shown)
  }

  override InitUI(): void {
    this.Write(this.lab_reward_title, ArenaWord.WinReward)
    this.Write(this.lab_my_score_title, ArenaWord.Score)
    SetButtonTextIcon(this.btn_refresh, Caption.Refresh)
    this.ShowTickets(this.box_item, this.UpdateChallengeList)
    ShowCost(this.box_coin, this.is_cross ? MoneyID.Gold : MoneyID.Coin, this.data.GetFlushNeedCoin(this.is_cross))
    this.box_list.render = new Handler(this, this.UpdateChallengeItem)
    this.lab_empty.visible = false
    this.AskServer()
  }

  protected override AskServer(): void {
    if (this.data.IsChallengeListEmpty(this.is_cross)) {
      ProtocalArena.GetInstance().CSChallengeGetChallengeList(this.is_cross)
      clock.once(LONGEST_WAIT, this, this.ShowEmptiness)
    }
    // After a reconnect the score comes before the card that raises the coins.
    this.UpdateRewardItem()
  }

  override InitEvent(): void {
    // The red price only warns: the server decides.
    this.Tap(this.btn_refresh, () =>
      this.SendOnce(() => ProtocalArena.GetInstance().CSFlushChallengeList(this.is_cross)),
    )
    this.Tap(this.btn_log, () => this.ctrl.OpenLogView(this.is_cross))
  }

  override OnDisplay(): void {
    this.UpdateRefreshStatus()
    this.UpdateChallengeList()
  }

  UpdateChallengeList(): void {
    this.box_list.items = this.data.GetChallengeList(this.is_cross)
    // Nobody is known to be missing before the answer.
    if (!this.data.IsChallengeListEmpty(this.is_cross)) this.ShowEmptiness()
  }

  UpdateRefreshStatus(): void {
    const seconds = this.data.GetFlushTimeout(this.is_cross)
    this.btn_refresh.disabled = this.btn_refresh.gray = seconds > 0
    if (seconds > 0) {
      const words = this.data.GetArenaWords(ArenaWord.RefreshIn)
      const done = () => this.UpdateRefreshStatus()
      ShowCountdown(this.lab_countdown, TimeUtil.ServerTime() + seconds, { format: TIME_FORMAT, words, done })
    } else {
      StopCountdown(this.lab_countdown)
      SetLabelString(this.lab_countdown, '')
    }
  }

  /** The score, and what a win brings at it. */
  UpdateRewardItem(): void {
    WriteWithin(this.lab_my_score, this.data.GetArenaScore(this.is_cross))
    const rewards = WithCoinBonus(this.data.GetChallengeReward(this.is_cross), this.ctrl.GetArenaRewardAddPercent())
    for (const tip of [...this.box_reward.children]) tip.destroy()
    for (const [slot, [item_id, num]] of rewards.slice(0, MOST_REWARDS).entries()) {
      new GridTipObject(this.box_reward, item_id, num).moveTo(slot * REWARD_DISTANCE, 0)
    }
  }

  private ShowEmptiness(): void {
    this.lab_empty.visible = !this.box_list.items.length
  }

  private UpdateChallengeItem(row: Row): void {
    const opponent = row.item as ChallengeRankItem
    this.ShowRival(row, opponent, PlayerText(opponent.name))
    this.Write(row.lab_score_title, ArenaWord.Score)
    WriteWithin(row.lab_score, opponent.arena_score)
    SetButtonTextIcon(row.btn_fight, Caption.Fight)
    this.Tap(row.btn_fight, () =>
      this.Fight(() => ProtocalArena.GetInstance().CSChallengeUser(opponent.index, this.is_cross)),
    )
  }
}
