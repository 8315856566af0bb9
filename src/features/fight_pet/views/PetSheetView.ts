/*
 * Draws a sheet about a pet, either one the player owns or a kind of pet from the tables, with the
 * same code for both. A subclass supplies the words and an UpdateView, which runs from InitUI and
 * can draw through ShowPet or ShowKind. Both hand ShowSheet a function that finds the value of an
 * attribute, and fill the talent card themselves afterwards. Whether a pet is passed on decides
 * the level of the skills and whether rune holes can be open.
 */
import type { FightPetInfoViewScene } from '../../../../generated/scenes'
import { AttributeType } from '../../../declarations/attributes'
import { FIRST_PASSIVE_SKILL, PET_ATTRIBUTES, PetWord } from '../../../declarations/features/pets'
import { PublicClass } from '../../../declarations/PublicClass'
import type { Picture } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteLines } from '../../../ui/layout/FitText'
import { SetIcon } from '../../../ui/resources/Icon'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import type { PetConfig } from '../FightPetTables'
import type { PetInfo } from '../records'
import {
  ctrl,
  data,
  GetMainAttrs,
  Say,
  ShowNameLine,
  ShowPetModel,
  ShowTalent,
  ShowTalentRanges,
  ShowValueRows,
  Word,
} from './screen_parts'

const RUNE_SCALE = 0.82

/** Each sheet has its own. */
interface SheetWords {
  /** Before the pet's position. */
  position: PetWord
  /** With an attribute's name in it. */
  attribute?: PetWord
  /** The name of all resistances. */
  resistances: PetWord
}

export interface PetSheetView extends FightPetInfoViewScene {}
/** All about one pet, or about a kind of pet: its look, talent, attributes, skills and rune holes. */
export abstract class PetSheetView extends H5BaseView {
  /**
   * Read at each drawing, the first of which runs from InitUI, so it must be set by then.
   */
  protected abstract readonly words: SheetWords
  /** Shown for all of them. */
  protected resistance = AttributeType.AT_IGNORE_ANTI_ATTACK

  override InitUI(): void {
    this.UpdateView()
  }

  abstract UpdateView(): void

  protected ShowPet(pet: PetInfo): void {
    const config = data().GetPetConfigById(pet.pet_id)!
    const attr = data().GetPetAttrByIndex(pet.index)
    // If the pet has no attributes in the store, each value is undefined, and the row's text is
    // made for 0.
    this.ShowSheet(config, type => attr?.GetAttrById(type), pet)
    ShowTalent(this.talent_card, config, pet)
  }

  /** As it hatches, with its skills at their best. */
  protected ShowKind(config: PetConfig): void {
    // `original_attr` is in the order of PET_ATTRIBUTES. A type outside that list gets index -1,
    // so undefined, and is shown as 0.
    this.ShowSheet(config, type => config.original_attr[PET_ATTRIBUTES.indexOf(type)])
    ShowTalentRanges(this.talent_card, config)
  }

  private ShowSheet(config: PetConfig, ValueOf: (type: number) => number | undefined, pet?: PetInfo): void {
    const { position, attribute, resistances } = this.words
    ShowPetModel(this.model_wid, config.pet_id)
    ShowNameLine(this.rlb_name, config.pet_id, pet?.level)
    this.img_color.skin = data().GetColorIcon(config.pet_id)
    WriteInRow(
      this.lb_pos.parent!,
      'lb_pos',
      `${data().GetQualityNameByColor(config.color)} · ${Word(position)}${data().GetBattlePosWord(config.battle_pos)}`,
    )
    WriteLines(this.lb_desc, config.describe)
    ShowValueRows(
      this.attr_rows,
      GetMainAttrs(resistances, this.resistance).map(({ type, name, Text }) => [
        attribute ? Word(attribute, name) : name,
        Text(ValueOf(type)),
      ]),
    )
    // The pet's own id is also the id of its second skill: `icon_skill0` shows `skill_id`,
    // `icon_skill1` the skill numbered like the pet.
    for (const [place, skill_id] of [config.skill_id, config.pet_id].entries()) {
      const best = data().GetSkillLevelNeedPetLevel(skill_id, data().GetSkillMaxLevel(skill_id)) ?? 0
      // Stored levels start at 0, so a pet stored with 3 is asked about as level 4, the same
      // number its name line shows.
      this.ShowSkill(this.Comp(`icon_skill${place}`), skill_id, pet ? pet.level + 1 : best)
    }
    for (const hole of [0, 1] as const) this.ShowHole(hole, pet)
  }

  private ShowSkill(icon: Picture, skill_id: number, pet_level: number): void {
    SetIcon(icon, data().GetSkillIcon(skill_id))
    // Ids below FIRST_PASSIVE_SKILL stay coloured at any level; the others turn gray while the
    // pet's level gives them skill level 0.
    icon.gray = skill_id >= FIRST_PASSIVE_SKILL && data().GetSkillLevel(skill_id, pet_level) === 0
    this.Tap(icon, () => ctrl().OpenFightPetSkillInfoBGView(skill_id, pet_level))
  }

  private ShowHole(hole: 0 | 1, pet?: PetInfo): void {
    const frame = this[`rune_bg${hole}`]
    const opens_at = data().GetRuneHoleUnlockLevel(hole)
    const is_open = !!pet && data().IsRuneHoleUnlock(pet.index, hole)
    // An entry can be there and still hold no rune, so an invalid one is treated like a missing
    // one.
    const rune = pet?.puton_rune_list[hole]?.Invalid() ? undefined : pet?.puton_rune_list[hole]
    frame.child('lock').visible = !is_open
    frame.child('add').visible = is_open && !rune
    WriteInRow(frame, 'level', is_open ? '' : Word(PetWord.HoleLevel, opens_at))
    const cell = PublicClass.GridPoolManager.GetInstance().ShowItem(this, frame, rune)
    cell?.UpdateLabel(false, '')
    // The cell takes no touches itself, which leaves a tap to the handler of the frame below.
    if (cell) cell.scaleTo(RUNE_SCALE).touch = 'none'
    // The handler keeps the state of this drawing, so the sheet must be drawn again after a rune
    // or hole changes. `is_open` can be true only with a pet, which is why `pet.index` needs no
    // check.
    this.Tap(frame, () => {
      if (!is_open) Say(PetWord.HoleLocked, opens_at)
      else if (rune) ctrl().OpenFightPetRuneInfoView(pet.index, hole)
      else ctrl().OpenRuneListView(pet.index, hole)
    })
  }
}
