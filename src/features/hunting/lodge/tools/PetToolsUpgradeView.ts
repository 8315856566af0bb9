/*
 * Shows what a tool's next level gives and costs, with one button that has three outcomes.
 * Depending on the shared data it leads to the break tab, says that the tool is at the top, or
 * requests the upgrade. The drawing and the tap each ask for that state anew, so the tap acts on
 * the data of its own moment and not on what was last drawn.
 */
import type { PetToolsUpgradeViewScene } from '../../../../../generated/scenes'
import { Caption } from '../../../../declarations/captions'
import { HUNTING_OPT_TYPE } from '../../../../declarations/features/hunting'
import { LodgeWord } from '../../../../declarations/features/lodge'
import { WriteWithin } from '../../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../../ui/resources/Icon'
import { Toast } from '../../../../ui/Toast'
import { CheckSupply, ShowCost, ShowStock } from '../../../../ui/widgets/CostLine'
import { ShowGrowths } from '../../../../ui/widgets/GrowthRows'
import { Request } from '../../ProtocalHunting'
import { data } from '../../screen_parts'
import { GetBasicConfig } from '../../tables'
import { Say } from '../parts'
import { GetToolsWindow, PetToolsView } from './PetToolsView'

/**
 * Position of the break tab in the tools window. It is passed to JumpToTab along with the tool, so
 * the player arrives with the same tool chosen.
 */
const BREAK_TAB = 1

export interface PetToolsUpgradeView extends PetToolsUpgradeViewScene {}

/** A tool's next level, for pearls. */
export class PetToolsUpgradeView extends PetToolsView {
  constructor() {
    super('PetToolsUpgradeView')
  }

  override InitEvent(): void {
    WriteWithin(this.lbl_now, Say(LodgeWord.Now))
    WriteWithin(this.lbl_next, Say(LodgeWord.Next))
    WriteWithin(this.lbl_break_tip, Say(LodgeWord.BreakTip))
    this.Tap(this.btn_upgrade, this.Upgrade)
  }

  protected ShowTab(): void {
    const [is_break, is_top] = [data().IsToolsNeedBreak(this.tool), data().IsToolsLevelMax(this.tool)]
    ShowStock(this.box_held0, GetBasicConfig('rate_item_id'))
    ShowGrowths(this.box_attrs, this.GetGrowths())
    ShowCost(this.box_cost, ...this.GetCost(), this.btn_upgrade)
    // ShowCost still runs in the other two states, but its price means nothing there and is
    // hidden.
    this.box_cost.visible = !is_break && !is_top
    this.lbl_break_tip.visible = is_break
    // Gray and not disabled, as the top level has its own answer to a tap in Upgrade.
    this.btn_upgrade.gray = is_top
    SetButtonTextIcon(this.btn_upgrade, is_break ? Caption.BreakThrough : Caption.Upgrade)
  }

  private GetCost(): [item_id: number, num: number] {
    // Column 2 of the level row is the number of pearls. Without a row the count is 0.
    return [GetBasicConfig('rate_item_id'), data().GetToolsLevelConfig(this.tool)?.[2] ?? 0]
  }

  private Upgrade(): void {
    // The order matters: a pending break is handled before the top level, and the supply is
    // checked only when a level can really be bought.
    if (data().IsToolsNeedBreak(this.tool)) GetToolsWindow()?.JumpToTab(BREAK_TAB, this.tool)
    else if (data().IsToolsLevelMax(this.tool)) Toast(Say(LodgeWord.ToolAtTop))
    else if (CheckSupply(...this.GetCost(), Say(LodgeWord.NoPearls)))
      this.SendOnce(() => Request(HUNTING_OPT_TYPE.OT_BUILDING_UPGRADE, this.tool))
  }
}
