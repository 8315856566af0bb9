import type { RaceActivityRankViewRankListCell, RaceActivityRankViewScene } from '../../../../generated/scenes'
import { ConfigUIDepth } from '../../../declarations/depths'
import { RaceWord } from '../../../declarations/features/race'
import { Handler } from '../../../engine'
import { AddBackdrop } from '../../../ui/layout/Backdrop'
import { SetIcon } from '../../../ui/resources/Icon'
import { ShowPlayer } from '../rank_entry'
import type { RaceActivityData } from './RaceActivityData'
import type { RaceActvityCtrl } from './RaceActvityCtrl'
import { RaceView } from './RaceView'
import type { CrossRaceActivityRankItem } from './records'
import { Snail } from './Snail'

type Row = RaceActivityRankViewRankListCell<CrossRaceActivityRankItem>

export interface RaceActivityRankView extends RaceActivityRankViewScene {}
/** The winner, what the player had placed, and all players by their winnings. */
export class RaceActivityRankView extends RaceView {
  /** Taken at once: the next race may be announced while this view still loads. */
  private readonly outcome

  constructor(ctrl: RaceActvityCtrl, data: RaceActivityData) {
    super('RaceActivityRankView', ctrl, data)
    this.depth = ConfigUIDepth.UI_UP_3
    this.is_need_black_bg = true
    this.outcome = {
      winner_index: data.GetWinnerIndex(),
      winner_id: data.GetCrossRacer(data.GetWinnerIndex())?.racer_id ?? 0,
      supports: data.GetSupportInfo(),
      tickets: Math.max(0, data.GetRewardTicket()),
    }
  }

  override InitUI(): void {
    const { winner_index, winner_id, supports, tickets } = this.outcome
    new Snail(this.model_box).Wear(this.data.GetRacerModelSkinRes(winner_id)).Play('win', true)
    this.Write(this.lab_tip1, RaceWord.RankHint)
    this.Write(this.lb_tips, RaceWord.CloseHint)
    this.Write(this.lab_ranking, RaceWord.Winner, winner_index + 1)
    this.Write(this.lb_not, RaceWord.NoBacking)
    this.lb_not.visible = !supports.length
    for (const [place, line] of [this.rlb_1, this.rlb_2].entries()) {
      const support = supports[place]
      line.visible = !!support
      if (support) this.Write(line, RaceWord.OwnBacking, support.racer_index + 1, support.support_num)
    }
    this.Write(this.rlb_3, RaceWord.OwnWinnings, tickets)
    this.rank_list.render = new Handler(this, this.UpdateRankItem)
    this.rank_list.items = [...this.data.GetRankList()]
  }

  override InitEvent(): void {
    this.Tap(this.close_box, this.Leave)
    AddBackdrop(this, { depth: -1, color: this.black_bg_color, alpha: 0, tap: new Handler(this, this.Leave) })
  }

  /** Only the player's own tap leads on to the result: a jump to another screen leaves it waiting. */
  private Leave(): void {
    this.ctrl.CloseRaceMainView()
    this.ctrl.IsNeedEndDialog()
    this.CloseView()
  }

  private UpdateRankItem(row: Row): void {
    ShowPlayer(row, this.data.GetWords(RaceWord.Level, row.item.level))
    SetIcon(row.img_ticket, this.data.GetTicketIcon())
    this.Write(row.lb_score, RaceWord.Score, row.item.reward_ticket)
  }
}
