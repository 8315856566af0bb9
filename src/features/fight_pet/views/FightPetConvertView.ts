import type { FightPetConvertViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { PetChoice, PetReqType, PetWord } from '../../../declarations/features/pets'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { PaidRollView } from './PaidRollView'
import { data, ShowPetCell, ShowPetName, Word } from './screen_parts'

/** How far the button makes way for the other. */
const ASIDE = 132

export interface FightPetConvertView extends FightPetConvertViewScene {}
/** Another pet of the fighter's color is offered; the player takes it or keeps the old one. */
export class FightPetConvertView extends PaidRollView {
  constructor() {
    super('FightPetConvertView', PetReqType.PRT_PET_CONVERT, (...lack) => Word(PetWord.BuyForConvert, ...lack))
  }

  override InitUI(): void {
    SetButtonTextIcon(this.btn_continue, Caption.KeepOldPet)
    this.Tap(this.btn_continue, () => this.Send(PetChoice.Ask))
  }

  UpdateView(): void {
    const [pet, rule] = [data().GetFightPetInfo(), data().GetFightPetConvertConfig()]
    if (!pet || !rule) {
      this.CloseView()
      return
    }
    const [cost, placeholder] = rule
    const is_offered = !this.CanAsk()
    ShowPetCell(this, this.cur_pet_wid, pet.pet_id)
    ShowPetName(this.lb_cur_name, pet.pet_id)
    ShowPetCell(this, this.new_pet_wid, is_offered ? pet.convert_pet_id : placeholder)
    ShowPetName(this.lb_new_name, pet.convert_pet_id)
    // An offer that waits is taken for nothing.
    this.ShowPrice([cost[0], is_offered ? 0 : cost[1]], this.btn_convert)
    this.cost_box.visible = !is_offered
    this.btn_continue.visible = this.lb_choose.visible = is_offered
    this.btn_convert.centerX = is_offered ? ASIDE : 0
    SetButtonTextIcon(this.btn_convert, is_offered ? Caption.TakeNewPet : Caption.Transform)
    this.Tap(this.btn_convert, () => (is_offered ? this.Send(PetChoice.Take) : this.PayAndAsk(cost)))
  }

  protected override CanAsk(): boolean {
    return (data().GetFightPetInfo()?.convert_pet_id ?? 0) <= 0
  }
}
