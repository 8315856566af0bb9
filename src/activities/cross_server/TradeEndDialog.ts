/*
 * Shows the player's final place and its rewards, read once from the data object when InitUI runs.
 * A tap on the ranking button opens the full list and closes this dialog.
 */
import type { TradeEndDialogScene } from '../../../generated/scenes'
import { ConfigDialogDepth } from '../../declarations/depths'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { WriteWithin } from '../../ui/layout/FitText'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'

enum Word {
  /**
   * Passed to GetWords as they are, so they have to stay in step with the game's word table.
   */
  YourPlace = 24,
  SeeRanking = 25,
}

interface TradeResult {
  GetWords(word: number): string
  /** From 1; 0 for a role that isn't in the list. */
  GetMyRank(): number
  GetRankReward(index: number): readonly ItemPair[]
}

export interface TradeEndDialog extends TradeEndDialogScene {}
/** The player's place in the game that has ended, and what it brings. */
export class TradeEndDialog extends H5BaseDialog {
  constructor(
    private readonly ctrl: { OpenTradeRankView(): void },
    private readonly data: TradeResult,
  ) {
    super('TradeEndDialog')
    this.is_undisturbed = true
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_show_effect = false
  }

  override InitUI(): void {
    const { data } = this
    const rank = data.GetMyRank()
    // Places count from 1 and rewards from 0, so place 3 reads GetRankReward(2). Place 0 gets no
    // rewards, which shows lab_not, and a dash for its number.
    const rewards = rank > 0 ? data.GetRankReward(rank - 1) : []
    WriteWithin(this.lbl_rank, data.GetWords(Word.YourPlace))
    WriteWithin(this.lbl_rank_num, rank || '-')
    WriteWithin(this.lab_check_rank, data.GetWords(Word.SeeRanking))
    ShowRewards(this, this.box_item, rewards, { is_centered: true })
    this.lab_not.visible = !rewards.length
  }

  override InitEvent(): void {
    this.Tap(this.btn_check_rank, () => {
      this.ctrl.OpenTradeRankView()
      this.CloseView()
    })
  }
}
