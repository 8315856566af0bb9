/*
 * Shows the weekly ranking and the reward tiers as two tabs of one popup. The tiers come from the
 * tower table and are put in their list once, while the ranking is read from RankCtrl each time
 * the rank tab is drawn. `InitUI` sets both row renderers, draws what RankCtrl already holds and
 * then asks the server for the ranks. `tab_index` is the only state of its own, and `UpdateView`
 * derives from it which box is visible.
 */
import type { TrialTowerRankDialogScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { ConfigDialogDepth } from '../../declarations/depths'
import { BaseEventType } from '../../declarations/events'
import { TowerWord } from '../../declarations/features/tower'
import { PublicClass } from '../../declarations/PublicClass'
import { PersonalRankType } from '../../declarations/ranks'
import { type Cell, Handler } from '../../engine'
import type { RankInfo } from '../../social/rank/records'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { UICreater } from '../../ui/base/UICreater'
import { GetOwnLooks, type RankRowCell, type RankTierCell, ShowRankRow, ShowRankTier } from '../../ui/widgets/RankRow'
import { QuestionDialog } from '../../ui/windows/QuestionDialog'
import { ShowTab } from '../../ui/windows/TabButton'
import type { TrialTowerData } from './TrialTowerData'
import { GetBestText, GetTowerWord, TowerTable } from './tables'

enum TabType {
  TT_RANK,
  TT_REWARD,
}

const RANK = PersonalRankType.PERSONAL_TRAIN_TOWER
/**
 * The first three tiers are labelled by position, 1 to 3; from the fourth row on the label is the
 * `rank` of the table entry.
 */
const MEDALS = 3

const ranks = () => PublicClass.RankCtrl.GetInstance()
/**
 * `best` counts from 0, so a best of 4 is written with the number 5, and a negative one gives the
 * dash.
 */
const LayerText = (best: number) => GetBestText(TowerWord.RankLayer, best)
const AskRanks = () => ranks().CSRankInfoReq(TowerTable().rank_show_num, RANK)

export interface TrialTowerRankDialog extends TrialTowerRankDialogScene {}
/** Who has climbed highest this week, and what each place will get. */
export class TrialTowerRankDialog extends H5BaseDialog {
  private tab_index = TabType.TT_RANK

  constructor(private readonly m_data: TrialTowerData) {
    super('TrialTowerRankDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitUI(): void {
    // Empty table entries are dropped here, and the same filtered array feeds both the list and
    // its renderer. Rendering from the raw table instead would put rows and rewards out of step
    // after the first gap.
    const rank_reward = TowerTable().rank_reward.filter(Boolean)
    SetLabelString(this.lab_title, GetTowerWord(TowerWord.RankTitle))
    SetLabelString(this.lbl_rank, GetTowerWord(TowerWord.Rank))
    SetLabelString(this.lbl_reward, GetTowerWord(TowerWord.Reward))
    // The place is the row's position in the list, so the ranks must be held in order, best first.
    this.rank_list.render = new Handler(this, (row: RankRowCell & Cell, index: number) => {
      const info = row.item as RankInfo
      ShowRankRow(row, index + 1, info, LayerText(info.rank_value))
    })
    this.reward_list.render = new Handler(this, (row: RankTierCell, index: number) => {
      const { rank, reward } = rank_reward[index]!
      ShowRankTier(this, row, index < MEDALS ? index + 1 : rank, reward)
    })
    this.reward_list.items = rank_reward
    this.UpdateView()
    // Asked for last, so the ranks already held are on screen while the answer is under way.
    AskRanks()
  }

  override InitEvent(): void {
    this.btn_tab_rank.on('tap', this, () => this.SwitchTab(TabType.TT_RANK))
    this.btn_tab_reward.on('tap', this, () => this.SwitchTab(TabType.TT_REWARD))
    this.btn_close.on('tap', this, () => this.CloseView())
    this.Tap(this.btn_tip, () => UICreater.CreateLocalView(QuestionDialog, 'QT_TRIAL_TOWER_RANK').OpenView())
    this.Listen(BaseEventType.REFILLED, AskRanks)
  }

  UpdateView(): void {
    const is_rank = this.tab_index === TabType.TT_RANK
    const place = ranks().GetOwnRankIndex(RANK)
    const rows = ranks().GetPersonalRankInfo(RANK)
    ShowTab(this.btn_tab_rank, GetTowerWord(TowerWord.Rank), is_rank)
    ShowTab(this.btn_tab_reward, GetTowerWord(TowerWord.Reward), !is_rank)
    this.rank_box.visible = is_rank
    this.reward_box.visible = !is_rank
    // The rank list keeps its old rows while the reward tab is shown; switching back fills it
    // anew.
    if (!is_rank) return
    const own_place = place > 0 ? place : GetTowerWord(TowerWord.NotRanked)
    // The dialog itself serves as the player's own row. The layer comes from the tower data, not
    // from the ranking, so it is filled in even for a player without a place.
    ShowRankRow(this, own_place, GetOwnLooks(), LayerText(this.m_data.max_layer))
    this.rank_list.items = [...rows]
    this.lbl_empty.visible = rows.length === 0
  }

  /**
   * The tab must be set before the redraw, which reads it. Switching sends no request.
   */
  private SwitchTab(tab_index: TabType): void {
    this.tab_index = tab_index
    this.UpdateView()
  }
}
