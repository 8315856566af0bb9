import type {
  WarOrderUnlockDialogListReward1Cell,
  WarOrderUnlockDialogScene,
  WarorderSuggessUnlockDialogScene,
} from '../../../generated/scenes'
import { SoundManager, UISoundType } from '../../core/SoundManager'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { CHARGE_PLAN_TYPE } from '../../declarations/charge'
import { ConfigDialogDepth } from '../../declarations/depths'
import { type Cell, Handler, type List, type UiNode } from '../../engine'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { IsPriceSeen } from '../../ui/DoubleTap'
import { WriteLines } from '../../ui/layout/FitText'
import type { ItemPair } from '../../ui/widgets/items/GetNewItemView'
import { ShowPriceDigits } from '../../ui/widgets/PriceDigits'
import { ShowTitleBadge } from '../../ui/widgets/RoleTitleObject'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { Buy, PriceOf } from '../welfare/offers'
import type { WarOrderData } from './WarOrderData'
import { Word } from './words'

const PLANS = [CHARGE_PLAN_TYPE.CPT_WAR_ORDER1, CHARGE_PLAN_TYPE.CPT_WAR_ORDER2]
/** Of the common words. */
const WORD_TAP_TO_CLOSE = 40013
const SMALL = { scale: 0.8 }

type Scenes = WarOrderUnlockDialogScene | WarorderSuggessUnlockDialogScene

/** Sells both tiers. Their parts in the scene are numbered from 1. */
class TierDialog extends H5BaseDialog {
  declare lb_tips: Scenes['lb_tips'];
  [name: `lb_note${number}`]: Scenes[`lb_note${number}`]
  [name: `box_price${number}`]: Scenes[`box_price${number}`]
  [name: `btn_buy${number}`]: Scenes[`btn_buy${number}`]

  constructor(
    scene_name: string,
    protected readonly data: WarOrderData,
    private readonly notes: readonly [Word, Word],
  ) {
    super(scene_name)
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitUI(): void {
    SetLabelString(this.lb_tips, Lan(WORD_TAP_TO_CLOSE))
    for (const [tier, plan] of PLANS.entries()) {
      SetLabelString(this.Comp(`lb_note${tier + 1}`), this.data.GetWords(this.notes[tier]!))
      ShowPriceDigits(this.Comp(`box_price${tier + 1}`), PriceOf(plan) ?? this.data.config?.unlock_info[tier]?.price)
      this.Tap(this.Comp(`btn_buy${tier + 1}`), () => {
        if (!IsPriceSeen()) return
        Buy(plan)
        this.CloseDialog()
      })
    }
  }
}

export interface WarOrderUnlockDialog extends WarOrderUnlockDialogScene {}

/** Both tiers side by side, with all that they bring. */
export class WarOrderUnlockDialog extends TierDialog {
  constructor(data: WarOrderData) {
    super('WarOrderUnlockDialog', data, [Word.TierNote, Word.TierNote])
  }

  override CloseDialog(close_type?: unknown): void {
    SoundManager.GetInstance().PlayUISound(UISoundType.UI_COMMON_VIEW)
    super.CloseDialog(close_type)
  }

  override InitUI(): void {
    super.InitUI()
    const { data } = this
    const tiers = data.config?.unlock_info ?? []
    SetLabelString(this.lb_name1, data.GetWords(Word.LowTier))
    SetLabelString(this.lb_name2, data.GetWords(Word.HighTier))
    SetLabelString(this.lb_levels, data.GetWords(Word.TierLevels, tiers[1]?.level))
    for (const [tier, { role_title_id, reward }] of tiers.entries()) {
      ShowTitleBadge(this.Comp(`box_title${tier + 1}`), role_title_id)
      const list = this.Comp(`list_reward${tier + 1}`)
      list.render = new Handler(this, this.UpdateLine)
      list.items = reward
    }
  }

  private UpdateLine({
    item,
    box_item,
    lab_desc,
  }: WarOrderUnlockDialogListReward1Cell<{ item: number[]; desc: string }>): void {
    ShowRewards(this, box_item, [[item.item[0] ?? 0, 0]], SMALL)
    WriteLines(lab_desc, item.desc)
  }
}

/** The lower panel looks so far ahead. */
const MORE_LEVELS = 10
const COLUMNS = 6
/** What a panel grows by for a second line of rewards; further ones scroll. */
const LINE_HEIGHT = 88
const PANEL_GAP = 6

export interface WarorderSuggessUnlockDialog extends WarorderSuggessUnlockDialogScene {}

/** What a tier would pay at once, and some levels later. */
export class WarorderSuggessUnlockDialog extends TierDialog {
  constructor(data: WarOrderData) {
    super('WarorderSuggessUnlockDialog', data, [Word.SuggestLow, Word.SuggestHigh])
  }

  override InitUI(): void {
    super.InitUI()
    this.ShowPanel(this.box_now, this.list_now, this.data.GetUnlockRewards(0))
    this.ShowPanel(this.box_later, this.list_later, this.data.GetUnlockRewards(MORE_LEVELS))
    this.box_later.y = this.box_now.y + this.box_now.height + PANEL_GAP
    this.CenterDialog()
  }

  private ShowPanel(panel: UiNode, list: List, rewards: ItemPair[]): void {
    const growth = rewards.length > COLUMNS ? LINE_HEIGHT : 0
    panel.height += growth
    this.height += growth
    list.render = new Handler(this, (cell: Cell<ItemPair>) => ShowRewards(this, cell, [cell.item], SMALL))
    list.items = rewards
  }
}
