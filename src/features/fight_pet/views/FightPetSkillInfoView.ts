import type { FightPetSkillInfoViewScene } from '../../../../generated/scenes'
import { ConfigDialogDepth } from '../../../declarations/depths'
import { PetWord } from '../../../declarations/features/pets'
import { H5BaseDialog } from '../../../ui/base/H5BaseDialog'
import { SetIcon } from '../../../ui/resources/Icon'
import { data, Word } from './screen_parts'

const GAP = 17
/** What the panel has round its texts, and the dialog round its panel. */
const PANEL_MARGIN = 40
const DIALOG_MARGIN = 217

export interface FightPetSkillInfoView extends FightPetSkillInfoViewScene {}
/** A skill as it is at some level of its pet, and when it improves. */
export class FightPetSkillInfoView extends H5BaseDialog {
  private skill_id = 0
  private pet_level = 0

  constructor() {
    super('FightPetSkillInfoView')
    this.depth = ConfigDialogDepth.UID_POPUP
  }

  SetData(skill_id: number, pet_level: number): void {
    this.skill_id = skill_id
    this.pet_level = pet_level
    if (this.is_open) this.UpdateView()
  }

  override InitUI(): void {
    this.Tap(this.btn_close, () => this.CloseView())
    this.UpdateView()
  }

  UpdateView(): void {
    const { skill_id, lab_desc, lab_condition } = this
    const level = data().GetSkillLevel(skill_id, this.pet_level)
    const next_at = data().GetSkillLevelNeedPetLevel(skill_id, level + 1)
    SetIcon(this.skill_icon, data().GetSkillIcon(skill_id))
    this.lab_title.text = data().GetSkillName(skill_id)
    this.lab_level.text = level ? Word(PetWord.SkillLevel, level) : Word(PetWord.SkillUnlearned)
    lab_desc.text = Word(PetWord.SkillEffect) + data().GetSkillDesc(skill_id, level || 1)
    lab_condition.text = next_at ? Word(level ? PetWord.SkillGrowsAt : PetWord.SkillOpensAt, next_at) : ''
    lab_condition.y = lab_desc.y + lab_desc.textHeight + GAP
    this.img_desc_bg.height = lab_desc.textHeight + GAP + lab_condition.textHeight + PANEL_MARGIN
    this.height = this.img_desc_bg.height + DIALOG_MARGIN
    this.CenterDialog()
  }
}
