/*
 * Shows one rune and leads on to what can be done with it. The caller names the rune through
 * SetSubData before InitUI wires the buttons. Taking off sends a request, while composing,
 * recasting and replacing open windows of their own. For another player's rune the buttons are
 * hidden and the record comes with the subject.
 */
import type { FightPetRuneInfoViewScene } from '../../../../generated/scenes'
import { RuneWord } from '../../../declarations/features/pet_exploration'
import { NONE, PetReqType } from '../../../declarations/features/pets'
import type { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { ShowDot } from '../../../ui/ShowDot'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { ctrl, Word } from '../views/screen_parts'
import { ChangeOf, GetWornRune, ReadRune, type RuneHole, ShowRuneHead, ShowRuneSheet } from './rune_parts'

export interface ShownRune extends RuneHole {
  is_check_other: boolean
  /** Of another player. */
  item_info?: ItemCommonInfo
}

export interface FightPetRuneInfoView extends FightPetRuneInfoViewScene {}
/** A worn rune, with all that can be done with it if it is the player's own. */
export class FightPetRuneInfoView extends H5BaseView {
  private subject: ShownRune = { pet_index: NONE, hole_index: 0, is_check_other: false }

  constructor() {
    super('FightPetRuneInfoView')
  }

  /**
   * Has to come before InitUI, which reads the hole once and keeps it for the buttons.
   */
  SetSubData(subject: ShownRune): void {
    this.subject = subject
  }

  override InitUI(): void {
    const { pet_index, hole_index, is_check_other } = this.subject
    this.box_btn.visible = this.btn_skill_info.visible = !is_check_other
    // Without its buttons the window ends where their box would begin.
    if (is_check_other) this.parent_view?.UpdateSize?.(null, this.box_btn.y)
    const captions = [
      [this.btn_skill_info, RuneWord.AllSkills],
      [this.btn_compose, RuneWord.Compose],
      [this.btn_recast, RuneWord.Recast],
      [this.btn_take_off, RuneWord.TakeOff],
      [this.btn_replace, RuneWord.Replace],
    ] as const
    for (const [button, word] of captions) WriteInRow(button, 'text', Word(word))
    this.UpdateView()
    this.Tap(this.btn_skill_info, () => ctrl().OpenFightPetSkillView())
    this.Tap(this.btn_compose, () => ctrl().OpenRuneComposeView())
    this.Tap(this.btn_recast, () => {
      // No recast while a change of this hole awaits its answer, as the rune may be about to leave
      // it.
      if (!ChangeOf(this.subject).is_waiting) ctrl().OpenRuneRecastView(pet_index, hole_index)
    })
    this.Tap(this.btn_take_off, () => {
      // Closing is part of what Send is given, so the window stays if the request is not made.
      ChangeOf(this.subject).Send(() => {
        ctrl().CSPetReq(PetReqType.PRT_RUNE_TAKEOFF, pet_index, hole_index)
        this.CloseView()
      })
    })
    this.Tap(this.btn_replace, () => {
      ctrl().OpenRuneListView(pet_index, hole_index)
      this.CloseView()
    })
  }

  UpdateView(): void {
    const { subject } = this
    // Another player's rune is not among the player's own pets and can only come from the subject.
    const rune = subject.is_check_other ? subject.item_info : GetWornRune(subject)
    // The hole may have been emptied meanwhile; the last rune then stays on display.
    if (!rune) return
    ShowRuneHead(this, rune)
    ShowRuneSheet(this.box_sheet, ReadRune(rune), [RuneWord.Attributes, RuneWord.RuneSkills])
    ShowDot(this.btn_replace, ctrl().reminds.GetRuneRemind(subject.hole_index))
  }
}
