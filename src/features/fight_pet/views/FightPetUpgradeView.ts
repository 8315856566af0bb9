import type { FightPetUpgradeViewScene } from '../../../../generated/scenes'
import { AttributeType } from '../../../declarations/attributes'
import { Caption } from '../../../declarations/captions'
import { IsBreakDue } from '../../../declarations/features/pet_rules'
import { PetWord } from '../../../declarations/features/pets'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ShowDot } from '../../../ui/ShowDot'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { PetSheetView } from './PetSheetView'
import { ctrl, data, Word } from './screen_parts'

export interface FightPetUpgradeView extends FightPetUpgradeViewScene {}
/** The fighting pet, and the way to its next level. */
export class FightPetUpgradeView extends PetSheetView {
  protected override readonly words = { position: PetWord.Position, resistances: PetWord.Resistance }
  protected override resistance = AttributeType.AT_IGNORE_VAMPIRE

  constructor() {
    super('FightPetUpgradeView')
  }

  override InitEvent(): void {
    WriteInRow(this.btn_detail, 'text', Word(PetWord.Details))
    this.Tap(this.btn_upgrade, () => ctrl().OpenUpgradeAndBreakView())
    this.Tap(this.btn_detail, () => {
      const attr = data().GetPetAttrByIndex(data().GetBattleIndex())
      if (attr) ctrl().OpenAttrDetialView(attr)
    })
  }

  UpdateView(): void {
    const pet = data().GetFightPetInfo()
    if (!pet) return
    this.ShowPet(pet)
    SetButtonTextIcon(
      this.btn_upgrade,
      IsBreakDue(data().GetFightPetConfig(), pet) ? Caption.BreakLimit : Caption.Upgrade,
    )
    ShowDot(this.btn_upgrade, ctrl().reminds.GetUpgradeRemind())
    for (const [hole, frame] of [this.rune_bg0, this.rune_bg1].entries())
      ShowDot(frame, ctrl().reminds.GetRuneRemind(hole))
  }
}
