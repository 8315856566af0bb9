/*
 * Shows a worn rune's present values beside those of a reroll and lets the player roll again or
 * take the new ones. Whether a roll is pending is read from the rune itself, and UpdateView
 * chooses the buttons by it. Rolling and taking go out as the same request through Choose, told
 * apart by the choice.
 */
import type { FightPetRuneRecastViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { TipNumShowType } from '../../../declarations/dialogs'
import { RuneWord } from '../../../declarations/features/pet_exploration'
import { NONE, PetChoice, type PetCost, PetReqType } from '../../../declarations/features/pets'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ShowCost } from '../../../ui/widgets/CostLine'
import { GetRuneQuality } from '../FightPetData'
import { CanPay, ctrl, data, Word } from '../views/screen_parts'
import { GetWornRune, IsRecastPending, ReadRune, type RuneHole, ShowRuneHead, ShowRuneSheet } from './rune_parts'

const HEADINGS = [RuneWord.RecastAttributes, RuneWord.RecastSkills] as const

export interface FightPetRuneRecastView extends FightPetRuneRecastViewScene {}
/** Rerolls a worn rune. The new attributes and skills stand beside the old ones until the player takes them. */
export class FightPetRuneRecastView extends H5BaseView {
  private hole: RuneHole = { pet_index: NONE, hole_index: 0 }

  constructor() {
    super('FightPetRuneRecastView')
  }

  SetSubData(hole: RuneHole): void {
    this.hole = hole
  }

  override InitUI(): void {
    WriteWithin(this.lab_tip1, Word(RuneWord.Current))
    WriteWithin(this.lab_tip2, Word(RuneWord.Pending))
    WriteWithin(this.lab_unknown, Word(RuneWord.NotRolled))
    SetButtonTextIcon(this.btn_cancel, Caption.TakeNew)
    SetButtonTextIcon(this.btn_confirm, Caption.RerollRuneAgain)
    SetButtonTextIcon(this.btn_recast, Caption.RerollRune)
    // Only one of the two is visible at a time, and both ask for a roll.
    for (const button of [this.btn_recast, this.btn_confirm]) this.Tap(button, this.OnRecastClick)
    // Despite its name this button accepts the new values. There is none for refusing: the old
    // ones stay until a roll is taken.
    this.Tap(this.btn_cancel, () => this.Choose(PetChoice.Take))
    this.UpdateView()
  }

  UpdateView(): void {
    const rune = GetWornRune(this.hole)
    // An empty hole leaves the window as it was.
    if (!rune) return
    const is_recast = IsRecastPending(rune)
    ShowRuneHead(this, rune)
    ShowRuneSheet(this.box_current, ReadRune(rune), HEADINGS)
    ShowRuneSheet(this.box_pending, ReadRune(rune, true), HEADINGS)
    this.btn_cancel.visible = this.btn_confirm.visible = is_recast
    this.btn_recast.visible = this.box_unknown.visible = !is_recast
    // The prices are tied to whichever roll button is visible now.
    const button = is_recast ? this.btn_confirm : this.btn_recast
    for (const [i, cost] of this.GetCosts()?.entries() ?? [])
      ShowCost(this.box_costs.children[i]!, ...cost, button, TipNumShowType.CUR_NEED)
  }

  /**
   * The price depends on the quality of the rune in the hole; without a rune there is none.
   */
  private GetCosts(): PetCost[] | undefined {
    const rune = GetWornRune(this.hole)
    return rune && data().GetRuneRecastCosts(GetRuneQuality(rune))
  }

  private OnRecastClick(): void {
    // Stops at the first cost that cannot be paid, so later ones are not checked. Without a rune
    // nothing is sent.
    if (this.GetCosts()?.every(cost => CanPay(cost, RuneWord.CannotPayRecast))) this.Choose(PetChoice.Ask)
  }

  private Choose(choice: PetChoice): void {
    const { pet_index, hole_index } = this.hole
    this.SendOnce(() => ctrl().CSPetReq(PetReqType.PRT_RUNE_RECAST, pet_index, hole_index, choice))
  }
}
