import { NONE } from '../../../declarations/features/pets'
import { PetSheetView } from './PetSheetView'
import { data } from './screen_parts'

/** The pet in one of the player's slots. */
export class FightPetInfoView extends PetSheetView {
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
