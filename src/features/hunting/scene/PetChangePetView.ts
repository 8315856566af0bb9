import type { PetChangePetViewListOldCell, PetChangePetViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { HuntWord } from '../../../declarations/features/hunting'
import { Handler } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { Ask } from '../../../ui/windows/Ask'
import { MiniPetInfo } from '../records'
import { ctrl, data, ShowAnimalRow, ShowTypeHeading } from '../screen_parts'
import { GetFormatWords, GetPetConfig } from '../tables'

export interface PetChangePetView extends PetChangePetViewScene {}

/** The new animal beside those of its type that are kept: it may take the place of one. */
export class PetChangePetView extends H5BaseView {
  constructor() {
    super('PetChangePetView')
  }

  override InitUI(): void {
    const item = data().new_pet.pet_item_info
    const type = GetPetConfig(item.item_id)?.subtype
    if (type === undefined) {
      this.CloseView()
      return
    }
    ShowAnimalRow(this, this.box_new, new MiniPetInfo(item), HuntWord.NewSize)
    ShowTypeHeading(this.box_heading, type)
    this.list_old.render = new Handler(this, this.ShowKept)
    this.list_old.items = ctrl().room.GetSlots(type)
  }

  private ShowKept(cell: PetChangePetViewListOldCell<MiniPetInfo | undefined>, hole_index: number): void {
    const slot = cell.item
    const button = cell.child('animal').child('action')
    ShowAnimalRow(this, cell, slot)
    SetButtonTextIcon(button, Caption.Replace)
    const question = GetFormatWords(HuntWord.ReplaceQuestion, [slot?.GetItemConfig()?.name])
    this.Tap(button, () => Ask(this, question, () => ctrl().loop.ClickSavePet(hole_index)))
  }
}
