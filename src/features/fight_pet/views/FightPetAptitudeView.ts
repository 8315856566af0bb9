/*
 * Compares the fighting pet's talent, on the left, with a roll that waits for a decision, on the
 * right. UpdateView draws everything anew from the pet data, and whether a roll is pending decides
 * if the button to take it shows and where the roll button stands. Taking sends PetChoice.Take;
 * rolling goes through PayAndAsk with the cost worked out here.
 */
import type { FightPetAptitudeViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { PetChoice, type PetCost, PetReqType, PetWord } from '../../../declarations/features/pets'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { PaidRollView } from './PaidRollView'
import { data, Say, ShowNameLine, ShowPetModel, ShowTalent, Word } from './screen_parts'

/** How far the button makes way for the other. */
const ASIDE = 132
const ARROW_GAP = 5

export interface FightPetAptitudeView extends FightPetAptitudeViewScene {}
/** The fighting pet's talent beside a new roll, which the player takes or rolls again. */
export class FightPetAptitudeView extends PaidRollView {
  constructor() {
    super('FightPetAptitudeView', PetReqType.PRT_PET_RESET, (_, ...lack) => Word(PetWord.BuyForReroll, ...lack))
  }

  override InitUI(): void {
    SetButtonTextIcon(this.btn_change, Caption.TakeNew)
    for (const label of [this.lb_score_l, this.lb_score_r]) WriteWithin(label, Word(PetWord.Score))
    this.Tap(this.btn_change, () => this.Send(PetChoice.Take))
  }

  UpdateView(): void {
    const pet = data().GetFightPetInfo()
    if (!pet) return
    const config = data().GetPetConfigById(pet.pet_id)!
    const pending = data().GetPendingTalent(pet)
    const cost: PetCost = [data().GetFightPetConfig().reset_consume_item_id, config.reset_item_num]
    ShowPetModel(this.model_wid, pet.pet_id)
    ShowNameLine(this.rlb_name, pet.pet_id, pet.level)
    ShowTalent(this.talent_l, config, pet)
    ShowTalent(this.talent_r, config, pending)
    // Without a pending roll the second argument is undefined, which ShowScores writes as not
    // rolled.
    this.ShowScores(data().GetAptitudeScore(config, pet), pending && data().GetAptitudeScore(config, pending))
    this.ShowPrice(cost, this.btn_aptitude)
    this.btn_change.visible = !!pending
    this.btn_aptitude.centerX = pending ? ASIDE : 0
    SetButtonTextIcon(this.btn_aptitude, pending ? Caption.RerollPetAgain : Caption.RerollPet)
    // The handler holds the config and cost of the pet that fights now, so it is set again at each
    // update.
    this.Tap(this.btn_aptitude, () => (config.can_reset === 1 ? this.PayAndAsk(cost) : Say(PetWord.CannotReroll)))
  }

  private ShowScores(score: number, pending: number | undefined): void {
    const { lb_score_val_r: label, arrow } = this
    this.lb_score_val_l.text = Math.floor(score)
    label.text = pending === undefined ? Word(PetWord.NotRolled) : Math.floor(pending)
    // Compares the scores before rounding: 80.2 against 80.6 reads 80 on both sides and still
    // shows the arrow.
    arrow.visible = pending !== undefined && pending !== score
    arrow.skin = `rsl_img/arrow1-${(pending ?? 0) > score ? 2 : 1}.png`
    // Has to come after the label's text is set, as textWidth depends on it.
    arrow.x = label.x + label.textWidth + ARROW_GAP
  }
}
