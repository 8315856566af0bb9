/*
 * Takes a new name for the army and spends one rename item on it. InitUI shows the cost beside the
 * hint; Confirm lets only the leader pass, CheckName looks at the name, and Rename sends it once
 * the item is there.
 */
import type { ArmyRenameViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { ArmyWord, OwnArmyWord } from '../../../declarations/features/army'
import { CheckSupply, ShowCost } from '../../../ui/widgets/CostLine'
import { ArmyTextView } from '../ArmyTextView'
import { ProtocalArmy } from '../ProtocalArmy'
import { data, Say, Word, Write } from '../screen_parts'
import { GetArmyRenameItemId } from '../tables'

export interface ArmyRenameView extends ArmyRenameViewScene {}
/** The leader gives the army a new name, for an item. */
export class ArmyRenameView extends ArmyTextView {
  constructor() {
    super('ArmyRenameView', Caption.Ok)
  }

  override InitUI(): void {
    this.txt_input.prompt = Word(ArmyWord.NamePrompt)
    Write(this.lb_tips, ArmyWord.NameHint)
    ShowCost(this.box_cost, GetArmyRenameItemId(), 1, this.btn_ok)
  }

  protected override Confirm(name: string): void {
    if (data().IsArmyLeader()) this.CheckName(name, () => this.Rename(name))
    else Say(OwnArmyWord.OnlyLeader)
  }

  private Rename(name: string): void {
    // The item is checked last, after the name has passed, so the count is the one at the time of
    // sending. Without it the view stays open and keeps the typed name.
    if (!CheckSupply(GetArmyRenameItemId(), 1, Word(ArmyWord.NoRenameItem))) return
    ProtocalArmy.GetInstance().CSArmyResetNameReq(name)
    this.CloseView()
  }
}
