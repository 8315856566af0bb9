import type { WarOrderBuyLevelViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { OptType } from '../../declarations/features/war_order'
import { MoneyID } from '../../declarations/money'
import { PublicClass } from '../../declarations/PublicClass'
import { type Cell, Handler, InputField } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { FitHeight } from '../../ui/layout/FitHeight'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowCost } from '../../ui/widgets/CostLine'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { Ask } from '../../ui/windows/Ask'
import { MessageBoxHtml } from '../../ui/windows/MessageBox'
import type { WarOrderCtrl } from './WarOrderCtrl'
import type { WarOrderData } from './WarOrderData'
import { Word } from './words'

/** A line that isn't full stands in the middle. */
const [FIRST_X, COLUMNS, STEP] = [19, 5, 114]

export interface WarOrderBuyLevelView extends WarOrderBuyLevelViewScene {}

/** Levels for shells, with all that they would pay. */
export class WarOrderBuyLevelView extends H5BaseView {
  private buy_level = 1
  private readonly season: number

  constructor(
    private readonly ctrl: WarOrderCtrl,
    private readonly data: WarOrderData,
  ) {
    super('WarOrderBuyLevelView')
    this.season = data.activity_info.open_index
  }

  override InitUI(): void {
    SetLabelString(this.lb_buy_level, this.data.GetWords(Word.BuyCount))
    SetButtonTextIcon(this.btn_cancel, Caption.Decline, 0, -4)
    SetButtonTextIcon(this.btn_ok, Caption.Ok, 0, -4)
    this.reward_list.render = new Handler(this, (cell: Cell<ItemPair>) => ShowRewards(this, cell, [cell.item]))
    this.SetCount(1)
  }

  override InitEvent(): void {
    this.Tap(this.btn_sub, () => this.SetCount(this.buy_level - 1))
    this.Tap(this.btn_add, () => this.SetCount(this.buy_level + 1))
    this.Tap(this.btn_cancel, this.CloseView)
    this.Tap(this.btn_ok, this.Buy)
    this.input_level.on('blur', this, this.OnBlur)
  }

  /** The count was chosen for this season, and for levels that are still to be had. */
  UpdateView(): void {
    if (this.season !== this.data.activity_info.open_index || this.data.GetLevelsLeft() <= 0) this.CloseView()
    // What is being typed counts once the field is left.
    else if (!InputField.focused) this.OnBlur()
  }

  private get cost(): number {
    return (this.data.config?.buy_level_consume_gold ?? 0) * this.buy_level
  }

  private OnBlur(): void {
    this.SetCount(Number(this.input_level.text))
  }

  /** What is no count leaves the old one; too many are as many as there are. */
  private SetCount(count: number): void {
    const { data } = this
    const { level } = data.activity_info
    if (count >= 1) this.buy_level = Math.min(Math.floor(count), data.GetLevelsLeft())
    this.input_level.text = String(this.buy_level)
    const target = [data.GetWords(Word.BeforeTarget), level + this.buy_level + 1, data.GetWords(Word.AfterTarget)]
    SetLabelString(this.lb_target, target.join(' '))
    const { reward_list } = this
    reward_list.items = data.GetRewardsAhead(level, this.buy_level)
    reward_list.x = FIRST_X + (Math.max(0, COLUMNS - reward_list.items.length) * STEP) / 2
    FitHeight(this, reward_list, reward_list.length)
    ShowCost(this.box_cost, MoneyID.Gold, this.cost, this.btn_ok)
  }

  private Buy(): void {
    this.OnBlur()
    const { buy_level, cost } = this
    if (PublicClass.MoneyCtrl.GetInstance().CheckGold(cost) && buy_level > 0) {
      const buy = () => {
        this.ctrl.CSWarOrderOperateReq(OptType.OT_BUY_LEVEL, buy_level)
        this.CloseView()
      }
      Ask(this, this.data.GetWords(Word.ConfirmBuy, buy_level, cost), buy, MessageBoxHtml)
    }
  }
}
