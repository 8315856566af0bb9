/*
 * Shows a pet's attributes in a popup, as rows of name and value. InitUI fills it once from the
 * PetAttr given to the constructor, and nothing here draws it again while it is open.
 */
import type { FightPetAttrPopupDialogScene } from '../../../../generated/scenes'
import { Lan } from '../../../core/text/Language'
import { ConfigDialogDepth } from '../../../declarations/depths'
import { PET_ATTRIBUTES } from '../../../declarations/features/pets'
import { PublicClass } from '../../../declarations/PublicClass'
import { H5BaseDialog } from '../../../ui/base/H5BaseDialog'
import { SetDialogTitle } from '../../../ui/windows/DialogTitle'
import type { PetAttr } from '../records'
import { ShowValueRows } from './screen_parts'

const WORD_TITLE = 10008

export interface FightPetAttrPopupDialog extends FightPetAttrPopupDialogScene {}
/** All twelve attributes of a pet. */
export class FightPetAttrPopupDialog extends H5BaseDialog {
  constructor(private readonly pet_attr: PetAttr) {
    super('FightPetAttrPopupDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  override InitUI(): void {
    const attrs = PublicClass.CommonAttrUtil.GetInstance()
    const Text = (type: number) => attrs.GetAttrValueShowStr(type, this.pet_attr.GetAttrById(type))
    SetDialogTitle(this.lab_title, this.title_bg, Lan(WORD_TITLE))
    // PET_ATTRIBUTES sets both the choice and the order of the rows. Name and value are looked up
    // by the same type, so a new type there adds a complete row.
    ShowValueRows(
      this.box_sv,
      PET_ATTRIBUTES.map(type => [attrs.GetAttrName2(type), Text(type)]),
    )
    this.Tap(this.btn_close, () => this.CloseView())
  }
}
