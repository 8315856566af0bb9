/*
 * Lists the bands of the ranking with the rewards of each. InitUI sets how a row is drawn, and
 * UpdateView hands over the bands.
 */
import type { KaiFuRankRewardViewScene } from '../../../../generated/scenes'
import { RaceWord, type RankBand } from '../../../declarations/features/rank_race'
import { type Cell, Handler } from '../../../engine'
import { type RankTierCell, ShowRankTier } from '../../../ui/widgets/RankRow'
import type { KaifuRankData } from './KaifuRankData'
import { RaceTab } from './RaceTab'

const SHOWN_REWARDS = 4

export interface KaiFuRankRewardView extends KaiFuRankRewardViewScene {}
/** What each place gets when the race ends. */
export class KaiFuRankRewardView extends RaceTab {
  protected override readonly time_word = RaceWord.TimeToWin

  constructor(data: KaifuRankData) {
    super('KaiFuRankRewardView', data)
  }

  override InitUI(): void {
    // The index must be that of GetBands, since GetBandPlace reads the following band too: if the
    // fourth band starts at place 4 and the fifth at 11, the fourth is worded with 4 and 10.
    this.reward_list.render = new Handler(this, (row: RankTierCell & Cell<RankBand>, index: number) =>
      ShowRankTier(this, row, this.data.GetBandPlace(index), row.item[1].slice(0, SHOWN_REWARDS)),
    )
  }

  UpdateView(): void {
    this.UpdateBanner(this)
    this.reward_list.items = this.data.GetBands()
  }
}
