import { NONE, PetWord } from '../../../declarations/features/pets'
import { PetSheetView } from './PetSheetView'
import { data } from './screen_parts'

/** The pet in one of the player's slots. */
export class FightPetInfoView extends PetSheetView {
  protected override readonly words = {
    position: PetWord.InfoPosition,
    attribute: PetWord.InfoAttribute,
    resistances: PetWord.AllResistances,
  }
  private pet_index = NONE

  constructor() {
    super('FightPetInfoView')
  }

  SetSubData(pet_index: number): void {
    this.pet_index = pet_index
  }

  UpdateView(): void {
    const pet = data().GetPetInfoByIndex(this.pet_index)
    if (pet) this.ShowPet(pet)
    else this.CloseView()
  }
}
