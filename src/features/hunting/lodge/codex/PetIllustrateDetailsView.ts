/*
 * Fills one animal's page from two sources: the pet table for name, quality, type and text, and
 * the codex entry for the largest size. The id has to arrive through SetSubData before InitUI
 * reads it.
 */
import type { PetIllustrateDetailsViewScene } from '../../../../../generated/scenes'
import { SetLabelString } from '../../../../core/text/LabelStyle'
import { LodgeWord } from '../../../../declarations/features/lodge'
import { ItemCommonInfo } from '../../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { ShowQualityName } from '../../../../ui/QualityName'
import { cells, data } from '../../screen_parts'
import { GetAnimalTypeName, GetPetConfig } from '../../tables'
import { Say } from '../parts'

const NAME_SIZE = 28

export interface PetIllustrateDetailsView extends PetIllustrateDetailsViewScene {}

/** An animal's page in the codex. */
export class PetIllustrateDetailsView extends H5BaseView {
  private animal_id = 0

  constructor() {
    super('PetIllustrateDetailsView')
  }

  SetSubData(animal_id = 0): void {
    this.animal_id = animal_id
  }

  override InitUI(): void {
    const animal = GetPetConfig(this.animal_id)
    // An id that the table lacks leaves the page as the scene has it.
    if (!animal) return
    // An animal without a codex entry counts as 0. A `max_size` of 1250 is written as 12.5.
    const record = data().illustrate_map.get(this.animal_id)?.max_size ?? 0
    cells().ShowItem(this, this.box_animal, ItemCommonInfo.CreateItemInfo(this.animal_id, 0))
    ShowQualityName(this.lbl_name, animal.quality, NAME_SIZE, animal.name)
    SetLabelString(this.lbl_type, GetAnimalTypeName(animal.subtype))
    SetLabelString(this.lbl_record, Say(LodgeWord.Record, record / 100))
    SetLabelString(this.lbl_desc, animal.long_desc)
  }
}
