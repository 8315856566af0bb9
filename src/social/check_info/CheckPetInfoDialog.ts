import type { CheckPetInfoDialogScene } from '../../../generated/scenes'
import { CheckWord } from '../../declarations/features/inspection'
import { PublicClass } from '../../declarations/PublicClass'
import { Holder, type Skeleton } from '../../engine'
import { ShowQualityName } from '../../ui/QualityName'
import { SetIcon } from '../../ui/resources/Icon'
import type { CheckInfoData } from './CheckInfoData'
import { InspectionDialog, type OfCard } from './InspectionDialog'
import type { FighterInfo } from './records'
import { ListGains } from './summaries'

const NAME_SIZE = 24
const RUNE_SCALE = 0.95
const PET_POS = [120, 200] as const

const pets = () => PublicClass.FightPetCtrl.GetInstance()

export interface CheckPetInfoDialog extends CheckPetInfoDialogScene {}
/** Another player's fighting pet with its skills, runes and attributes. */
export class CheckPetInfoDialog extends InspectionDialog<OfCard<FighterInfo>> {
  private readonly model = new Holder()

  constructor(data: CheckInfoData) {
    super('CheckPetInfoDialog', data)
  }

  override InitUI(): void {
    this.model_bg.add(this.model.moveTo(...PET_POS))
  }

  protected override UpdateView(): void {
    const { card, pet_info, pet_attr } = this.subject
    this.UpdatePetInfo(card.pet_id, card.pet_level + 1)
    this.UpdateRuneInfo()
    this.model.show<Skeleton>(
      String(pet_info.pet_id),
      done => PublicClass.ModelResMgr.GetInstance().CreatePet(pet_info.pet_id, this, done),
      model => model.play('stat', true),
    )
    this.ShowAttrs(this.attr_list, ListGains(pet_attr), [CheckWord.AttrName, CheckWord.AttrValue], this.none_lab)
  }

  private UpdatePetInfo(pet_id: number, level: number): void {
    const data = pets().GetData()
    const quality = data.GetColor(pet_id) ?? 0
    ShowQualityName(this.name_lab, quality, NAME_SIZE, data.GetName(pet_id))
    ShowQualityName(this.level_lab, quality, NAME_SIZE, this.m_data.GetWords(CheckWord.PetLevel, level))
    // The second skill is the pet's very own and bears its id.
    for (const [i, skill_id] of [data.GetSkillId(pet_id) ?? 0, pet_id].entries()) {
      const icon = this.Comp(`skill_icon${i}`)
      icon.gray = data.GetSkillLevel(skill_id, level) <= 0
      SetIcon(icon, data.GetSkillIcon(skill_id))
      this.Tap(icon, () => pets().OpenFightPetSkillInfoBGView(skill_id, level))
    }
  }

  private UpdateRuneInfo(): void {
    const cells = PublicClass.GridPoolManager.GetInstance()
    for (const [hole, rune] of this.subject.pet_info.puton_rune_list.entries()) {
      const cell = cells.ShowItem(this, this.Comp(`rune_bg${hole}`), rune.Invalid() ? null : rune)
      cell?.scaleTo(RUNE_SCALE).bindClickEvent(() => pets().OpenFightPetRuneInfoView(0, 0, true, rune))
    }
  }
}
