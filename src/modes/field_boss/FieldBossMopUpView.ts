/*
 * Shows what one more mop-up brings and costs, and sends the request for it. Price, count and
 * rewards come from FieldBoss at each UpdateView, so the view has nothing to keep in step. A tap
 * only asks the server; the numbers on show change when its answer leads to the next update.
 */
import type { FieldBossMopUpViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { SetRichLabelStringEx } from '../../core/text/TextMarkup'
import { Caption } from '../../declarations/captions'
import { BossWord } from '../../declarations/features/field_boss'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { Toast } from '../../ui/Toast'
import { CheckCost, LACK_PLACES, ShowCost } from '../../ui/widgets/CostLine'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import type { FieldBoss } from './FieldBoss'
import { BossTable, GetBossWord } from './tables'

const SHOWN_REWARDS = 4

export interface FieldBossMopUpView extends FieldBossMopUpViewScene {}
/** The rewards of the highest boss beaten, without a fight. */
export class FieldBossMopUpView extends H5BaseView {
  constructor(private readonly bosses: FieldBoss) {
    super('FieldBossMopUpView')
  }

  override InitUI(): void {
    SetLabelString(this.lbl_mop_up_desc_1, GetBossWord(BossWord.Rewards))
    SetRichLabelStringEx(this.lbl_mop_up_desc_2, GetBossWord(BossWord.ResetNote))
    SetButtonTextIcon(this.btn_mop_up, Caption.Sweep)
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_mop_up, this.OnMopUp)
  }

  UpdateView(): void {
    SetRichLabelStringEx(this.lbl_mop_up_desc_3, Lan(GetBossWord(BossWord.MopUpsLeft), this.GetLeft()))
    const price = this.bosses.GetFieldBossMopUpNeedGemCount()
    // Either the cost or the word for free is shown, never both. When all are used, the last price
    // stays if there was one; if all were free, both are hidden.
    ShowCost(this.box_item, BossTable().gem_id, price, this.btn_mop_up).visible = price > 0
    this.lbl_free.visible = !price && this.GetLeft() > 0
    this.btn_mop_up.gray = this.GetLeft() < 1
    ShowRewards(this, this.box_rewards, this.bosses.GetFieldBossMopUpRewardList().slice(0, SHOWN_REWARDS), {
      space: 8,
      is_centered: true,
    })
  }

  private GetLeft(): number {
    // With 4 prices and 1 mop-up done, 3 are left. With no boss beaten the limit is 0, so none are
    // left.
    return this.bosses.GetFieldBossMaxMopUpCount() - this.bosses.GetFieldBossMopUpCount()
  }

  private OnMopUp(): void {
    const refusal = GetBossWord(BossWord.NoGold, ...LACK_PLACES)
    // The cost is checked before the number left, and a lack of gems ends the tap here.
    if (!CheckCost(BossTable().gem_id, this.bosses.GetFieldBossMopUpNeedGemCount(), refusal)) return
    if (this.GetLeft() < 1) Toast(GetBossWord(BossWord.NoMopUps))
    else this.SendOnce(() => this.bosses.ClickMopUpFieldBoss())
  }
}
