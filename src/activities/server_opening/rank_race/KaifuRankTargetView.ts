/*
 * Lists the theme's targets with the player's progress and a button to claim each reward. The
 * targets come from the table and their statuses from the server, matched by index. A claim sends
 * that index, and the change of status that the server reports redraws the tab.
 */
import type { KaifuRankTargetViewScene } from '../../../../generated/scenes'
import { type RaceTarget, RaceWord } from '../../../declarations/features/rank_race'
import { RewardStatus } from '../../../declarations/features/welfare'
import { type Cell, Handler } from '../../../engine'
import { BeginAtDot } from '../../../ui/ShowDot'
import { ClaimAction, ClaimState } from '../../../ui/widgets/rewards/RewardRow'
import { type ProgressRow, ShowProgressRow } from '../ProgressRow'
import type { KaifuRankData } from './KaifuRankData'
import { RaceTab, server } from './RaceTab'

export interface KaifuRankTargetView extends KaifuRankTargetViewScene {}
/** What the player's own value earns, whatever the others do. */
export class KaifuRankTargetView extends RaceTab {
  constructor(data: KaifuRankData) {
    super('KaifuRankTargetView', data)
  }

  override InitUI(): void {
    this.target_list.render = new Handler(this, this.UpdateCell)
  }

  override OnDisplay(): void {
    // Has to run first: it calls UpdateView, which fills the list that BeginAtDot then works on.
    // Later redraws skip this step, so they do not move the list to another row.
    super.OnDisplay()
    const { target_status } = this.data.activity_info
    BeginAtDot(this.target_list, (_, index) => target_status[index] === RewardStatus.RS_CAN_GET)
  }

  UpdateView(): void {
    this.UpdateBanner(this)
    this.target_list.items = this.data.GetTargets().slice()
  }

  private UpdateCell(row: ProgressRow & Cell<RaceTarget>, index: number): void {
    const [{ data }, target] = [this, row.item]
    // A target for which the server sent no status counts as unreached.
    const status = data.activity_info.target_status[index] ?? ClaimState.Unreached
    const claim = () => this.SendOnce(() => server().CSKaifuRankGetTargetReward(index))
    const words = { claimed: data.GetWords(RaceWord.Claimed), unreached: data.GetWords(RaceWord.Unreached) }
    const action = ClaimAction(status, claim, words)
    const offer = { title: data.GetTargetName(target), rewards: target[2], action }
    // The progress arrives as a pair, done and target. For a plain value, 30 against a target of
    // 50 gives 30 and 50, and 80 gives 50 and 50.
    ShowProgressRow(this, row, offer, ...data.GetTargetProgress(target))
  }
}
