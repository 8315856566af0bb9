/*
 * Founds a new army for a price in gold. InitUI shows the price; Confirm checks the player's
 * level, then CheckName the name, and Create checks the gold before it sends the request and
 * closes the view.
 */
import type { ArmyCreateViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { ArmyWord } from '../../../declarations/features/army'
import { MoneyID } from '../../../declarations/money'
import { GetOwnedNum, ShowCost } from '../../../ui/widgets/CostLine'
import { ArmyTextView, Warn } from '../ArmyTextView'
import { ProtocalArmy } from '../ProtocalArmy'
import { GetRoleLevel, Word, Write } from '../screen_parts'
import { GetArmyBaseInfo, GetCreateArmyNeedLevel } from '../tables'

/**
 * Looked up on each use, so the price shown and the price checked come from the same table entry.
 */
const GetPrice = () => GetArmyBaseInfo().army_create_gold

export interface ArmyCreateView extends ArmyCreateViewScene {}
/** The name and the price of a new army. */
export class ArmyCreateView extends ArmyTextView {
  constructor() {
    super('ArmyCreateView', Caption.Create)
  }

  override InitUI(): void {
    this.txt_input.prompt = Word(ArmyWord.NamePrompt)
    Write(this.lb_tips, ArmyWord.NameHint)
    ShowCost(this.box_cost, MoneyID.Gold, GetPrice(), this.btn_ok)
  }

  protected override Confirm(name: string): void {
    const level = GetCreateArmyNeedLevel()
    // Level comes before the name, so a player who is too low hears of that first, whatever was
    // typed.
    if (GetRoleLevel() < level) Warn(ArmyWord.CreateLevel, level)
    else this.CheckName(name, () => this.Create(name))
  }

  private Create(name: string): void {
    // Too little gold leaves the view open with the name still in it; having exactly the price is
    // enough.
    if (GetOwnedNum(MoneyID.Gold) < GetPrice()) {
      Warn(ArmyWord.NoShells)
      return
    }
    ProtocalArmy.GetInstance().CreateArmyFromWindow(name)
    this.CloseView()
  }
}
