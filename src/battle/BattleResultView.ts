/*
 * Adds to the shared end-of-fight popup what the outcome calls for: a victory lists its rewards, a
 * defeat offers links to more strength. An adventure victory may also get a button that goes
 * straight on to the next challenge. That button and the strength links both pass through End,
 * which leaves the battle and then calls the feature that matches the kind of fight.
 */
import type { BattleResultViewScene } from '../../generated/scenes'
import { FBType } from '../declarations/battle'
import { Caption } from '../declarations/captions'
import { PublicClass } from '../declarations/PublicClass'
import { SetButtonTextIcon } from '../ui/resources/Icon'
import type { BattleCtrl } from './BattleCtrl'
import type { BattleData } from './BattleData'
import { FightResultPopup } from './FightResultPopup'
import { GetFightRewards } from './fight_rewards'

/** Below the button that goes on. */
const CLOSE_Y = 630
const COUNTDOWN_Y = 650

export interface BattleResultView extends BattleResultViewScene {}
/** How a fight ended, with its rewards or, when it was lost, with ways to more strength. Closing it ends the battle. */
export class BattleResultView extends FightResultPopup {
  constructor(ctrl: BattleCtrl, data: BattleData) {
    super('BattleResultView', ctrl, data)
  }

  override InitUI(): void {
    super.InitUI()
    if (this.ctrl.IsMyVictory()) this.Victory()
    else this.ShowWaysToStrength(this.lab_up, this.item_list_box)
  }

  /** The features that started the fight go on when the battle has ended. */
  protected override End(): void {
    // Everything needed later is read before ExitBattle, because the kind of fight falls back to
    // None a frame after the battle is left.
    const { ctrl, data } = this
    const { fb_type, fb_result } = data.GetCompleteFBResultInfo()
    const is_victory = ctrl.IsMyVictory()
    ctrl.ExitBattle()
    if (fb_type === FBType.FT_ADVENTURE) PublicClass.ChanceCtrl.GetInstance().UpdateChanceView()
    else if (fb_type === FBType.FT_TRAIN_TOWER && is_victory) PublicClass.TrialTowerCtrl.GetInstance().OpenEquipView()
    // A result without is_win counts as not won here, since the missing field is undefined.
    if (!fb_result.is_win) PublicClass.WelfareCtrl.GetInstance().CheckPopNewPlayerGiftView()
  }

  private Victory(): void {
    const result = this.data.GetCompleteFBResultInfo()
    if (result.fb_type === FBType.FT_ADVENTURE && PublicClass.ChanceCtrl.GetInstance().NeedNextPass())
      this.ShowContinue()
    this.ShowRewards(GetFightRewards(result))
  }

  private ShowContinue(): void {
    this.btn_continue.visible = true
    SetButtonTextIcon(this.btn_continue, Caption.Continue)
    this.Tap(this.btn_continue, this.OnContinueCilck)
    // Both labels move only when the button shows; otherwise they keep the places that the scene
    // gives them.
    this.lab_close.y = CLOSE_Y
    this.lab_countdown.y = COUNTDOWN_Y
  }

  private OnContinueCilck(): void {
    // The battle has to be left first: CSAdventureReq sends nothing while IsInBattle holds.
    this.End()
    PublicClass.ChanceCtrl.GetInstance().OnContinueChallenge()
  }
}
