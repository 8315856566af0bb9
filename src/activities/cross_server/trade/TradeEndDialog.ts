import type { TradeEndDialogScene } from '../../../../generated/scenes'
import { ConfigDialogDepth } from '../../../declarations/depths'
import { TradeWord } from '../../../declarations/features/trade'
import { H5BaseDialog } from '../../../ui/base/H5BaseDialog'
import { WriteWithin } from '../../../ui/layout/FitText'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import type { TradeCtrl } from './TradeCtrl'
import type { TradeData } from './TradeData'

export interface TradeEndDialog extends TradeEndDialogScene {}
/** The player's place in the game that has ended, and what it brings. */
export class TradeEndDialog extends H5BaseDialog {
  constructor(
    private readonly ctrl: TradeCtrl,
    private readonly data: TradeData,
  ) {
    super('TradeEndDialog')
    this.is_undisturbed = true
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_show_effect = false
  }

  override InitUI(): void {
    const { data } = this
    const rank = data.GetMyRank()
    const rewards = rank > 0 ? data.GetRankReward(rank - 1) : []
    this.img_light.visible = rank >= 1 && rank <= 3
    WriteWithin(this.lbl_rank, data.GetWords(TradeWord.YourPlace))
    WriteWithin(this.lbl_rank_num, rank || '-')
    WriteWithin(this.lab_check_rank, data.GetWords(TradeWord.SeeRanking))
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
