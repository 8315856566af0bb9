/*
 * Shows the ranking of the running theme and the player's own line. InitUI asks the server for the
 * list, while UpdateView draws what RankCtrl holds at that moment, so the tab needs another redraw
 * once the answer is in. The rows and the own line both go through ShowRow.
 */
import type { KaifuRankRankViewScene } from '../../../../generated/scenes'
import { Lan } from '../../../core/text/Language'
import { KaifuRankType, Pack, RaceWord, RankListOf } from '../../../declarations/features/rank_race'
import { PublicClass } from '../../../declarations/PublicClass'
import { type Cell, Handler } from '../../../engine'
import type { RankInfo } from '../../../social/rank/records'
import { GetOwnLooks, type Ranked, type RankRowCell, ShowRankRow } from '../../../ui/widgets/RankRow'
import type { KaifuRankData } from './KaifuRankData'
import { ctrl, RaceTab } from './RaceTab'

const ranks = () => PublicClass.RankCtrl.GetInstance()

export interface KaifuRankRankView extends KaifuRankRankViewScene {}
/** The ranking as it stands, and the player's own line. */
export class KaifuRankRankView extends RaceTab {
  constructor(data: KaifuRankData) {
    super('KaifuRankRankView', data)
  }

  override InitUI(): void {
    const type = this.data.GetActivityRankType()
    this.rank_list.render = new Handler(this, (row: RankRowCell & Cell, index: number) => {
      const info = row.item as RankInfo
      const { rank_value, rank_key_second } = info
      // GetValueText takes a single number, so the two parts of this theme's value are packed into
      // one.
      const value = type === KaifuRankType.KRT_ADVANTURE ? Pack(rank_value, rank_key_second) : rank_value
      this.ShowRow(row, index + 1, info, value)
    })
    ctrl().AskForRanking()
  }

  UpdateView(): void {
    const { data } = this
    const list = RankListOf(data.GetActivityRankType())
    const [rows, place] = [ranks().GetPersonalRankInfo(list), ranks().GetOwnRankIndex(list)]
    // Places count from 1. A place of 0 looks up rows[-1], which is undefined, and so counts as
    // not ranked, as does a place beyond the number shown.
    const is_ranked = !!rows[place - 1] && place <= data.GetRankShowNum()
    this.UpdateBanner(this)
    // A copy, so the list does not share its array with RankCtrl.
    this.rank_list.items = [...rows]
    this.lab_empty.visible = rows.length === 0
    // The own value comes from the race's info and not from the ranking, so a player without a
    // rank sees it too.
    this.ShowRow(
      this,
      is_ranked ? place : data.GetWords(RaceWord.NotRanked),
      GetOwnLooks(),
      data.activity_info.target_data,
    )
  }

  private ShowRow(row: RankRowCell, place: number | string, who: Ranked, value: number): void {
    ShowRankRow(row, place, who, this.data.GetValueText(value), Lan(this.data.GetWords(RaceWord.Level), who.level))
  }
}
