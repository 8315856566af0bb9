/*
 * Shows the player's pets in their nests and the fighter on the dais, and turns drags between them
 * into moves, merges and changes of fighter. PetDrag gets this view as its rules, with IsOpen,
 * IsPartner, OnTap and OnDrop. A nest's position in the array is its pet's index in the data,
 * while the dais stands for the battle index. Changes to the pet list come back through
 * OnPetListChange, which draws the one nest concerned and plays the merge effect if merge_target
 * was waiting for it. InitUI has to build nests and dais before the drag and the first UpdateView.
 */
import type { FightPetBaseViewScene } from '../../../../generated/scenes'
import { SoundManager } from '../../../core/SoundManager'
import { ADFromType } from '../../../declarations/ads'
import { BagEventName } from '../../../declarations/events'
import { Outranks } from '../../../declarations/features/pet_rules'
import {
  MAX_PET_GRID_NUM,
  NONE,
  PetInfoChangeType,
  PetReqType,
  PetWord,
  WEARS_RUNE,
} from '../../../declarations/features/pets'
import { MoneyID } from '../../../declarations/money'
import { PublicClass } from '../../../declarations/PublicClass'
import { assign, clock, type UiNode } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteWithin } from '../../../ui/layout/FitText'
import { ShowAdButton } from '../../../ui/widgets/AdButton'
import { CheckCost, GetOwnedNum } from '../../../ui/widgets/CostLine'
import { FightingCapacityNumView } from '../../../ui/widgets/FightingCapacityNumView'
import { WriteInRow } from '../../../ui/widgets/GrowthRows'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { AskToSpend } from '../../../ui/windows/Ask'
import { Egg, IsHatching } from './Egg'
import { IsExchanging } from './FightPetExchangeView'
import { Nest } from './Nest'
import { type DragRules, PetDrag } from './PetDrag'
import { ctrl, data, Say, ShowNameLine, Word } from './screen_parts'

const MERGE_EFFECT = 'ui_chongwuhecheng'
const FAILED_MERGE = 'ui_cwhechengshibai'
/** The new pet comes when the light is brightest. */
const REVEAL_MS = 250

export interface FightPetBaseView extends FightPetBaseViewScene {}
/** The collection: nests on a lawn, the fighter on its dais, and the eggs. */
export class FightPetBaseView extends H5BaseView implements DragRules {
  private nests: Nest[] = []
  private eggs: Egg[] = []
  private dais!: Nest
  private drag!: PetDrag
  private capacity!: FightingCapacityNumView
  private readonly merge_effect = assign(new EffectHolder(), { depth: 10 })
  /** Where the merge that the server hasn't answered for yet went to. */
  private merge_target = NONE

  constructor() {
    super('FightPetBaseView')
    this.is_use_open_loading = true
  }

  /** For the guide: an egg that the player has, the plain one first. */
  get next_btn(): UiNode {
    const owns = ([item_id, num]: readonly number[]) => GetOwnedNum(item_id!) >= num!
    // findIndex gives -1 when the stock is too small for either egg; Math.max turns that into 0,
    // the first egg.
    return this.Comp(`img_egg${Math.max(0, data().GetFightPetConfig().draw_consume.findIndex(owns))}`)
  }

  override InitUI(): void {
    this.nests = Array.from(
      { length: MAX_PET_GRID_NUM },
      (_, i) => new Nest(this.Comp(`pet_box${i}`), this.Comp(`pet_pos${i}`)),
    )
    this.dais = new Nest(this.pet_box_fight, this.img_dais)
    this.drag = new PetDrag([this.dais, ...this.nests], this)
    this.eggs = [this.img_egg0, this.img_egg1].map((stand, i) => new Egg(stand, i))
    this.capacity = new FightingCapacityNumView(this.capacity_wid)
    this.add(this.merge_effect)
    this.merge_effect.Play(MERGE_EFFECT, () => {})
    WriteWithin(this.lab_desc, Word(PetWord.DragHint))
    WriteWithin(this.lab_fight_desc, Word(PetWord.NoFighter))
    WriteInRow(this.btn_back, 'text', Word(PetWord.LevelBack))
    // One figure a frame keeps the opening quick.
    for (const [index, nest] of this.nests.entries()) clock.frames(index + 1, this, () => nest.Show(index))
    // Locks, dais and eggs are right at once, while the figures in the nests still follow frame by
    // frame.
    this.UpdateView()
  }

  override InitEvent(): void {
    for (const [i, egg] of this.eggs.entries()) this.Tap(this.Comp(`img_egg${i}`), () => egg.OnTap())
    for (const i of this.nests.keys()) this.Tap(this.Comp(`lock${i}`), this.OnClickUnLock)
    this.Tap(this.btn_illustrate, () => ctrl().OpenIllustrateView())
    this.Tap(this.btn_exchange, () => ctrl().OpenExchangeView())
    this.Tap(this.btn_convert, () => ctrl().OpenConvertView())
    this.Tap(this.btn_back, this.OnClickBack)
    this.Tap(this.img_no_pet, () => Say(PetWord.HowToFight))
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, this.UpdateEggs)
    this.Listen(BagEventName.MONEY_CHANGE, this.UpdateEggs)
  }

  override RemoveFromStage(): void {
    // A pet may still be held when the view leaves the stage.
    this.drag.Cancel()
  }

  UpdateView(): void {
    for (const [i, nest] of this.nests.entries()) {
      this.Comp(`lock${i}`).visible = !this.IsOpen(nest)
      nest.ground.skin = `fight_pet/grid${this.IsOpen(nest) ? 1 : 2}.png`
    }
    this.UpdateFightPet()
    this.UpdateEggs()
    ShowAdButton(this.btn_ad, this.lab_ad_tip, ADFromType.ADFT_FightPetFree)
  }

  /** In all nests. */
  ShowPets(): void {
    for (const [index, nest] of this.nests.entries()) nest.Show(index)
  }

  OnPetListChange(index: number, change_type: PetInfoChangeType): void {
    // The battle index belongs to the dais, any other to the nest at that position; an index with
    // neither is ignored.
    const nest = index === data().GetBattleIndex() ? this.dais : this.nests[index]
    if (!nest) return
    // Ends a drag of this nest before it is redrawn, since the pet in hand may no longer be the
    // one that the data holds.
    this.drag.Cancel(nest)
    // For a merge from nest 2 into nest 5, the change at 2 merely redraws that nest, and the one
    // at 5 plays the effect. Clearing merge_target makes it play once; any valid change other than
    // PICT_COMPOSE_SUCC plays the failed variant.
    if (change_type !== PetInfoChangeType.PICT_INVALID && index === this.merge_target) {
      this.merge_target = NONE
      this.PlayComposeEffect(nest, index, change_type === PetInfoChangeType.PICT_COMPOSE_SUCC)
    } else nest.Show(index, true)
    if (nest === this.dais) this.UpdateFightPet()
  }

  IsOpen(nest: Nest): boolean {
    // Nests open from the front: with 8 positions, nests 0 to 7 are open and nest 8 is locked. The
    // dais is open at any count.
    return nest === this.dais || this.nests.indexOf(nest) < data().GetPosNum()
  }

  IsPartner(held: Nest, other: Nest): boolean {
    // An empty place is looked up with pet id 0. The dais is a partner only if no color is found
    // there; between nests the colors have to be equal. OnDrop makes its own checks and doesn't
    // ask this method.
    const [color, other_color] = [held, other].map(nest => data().GetColor(this.PetIn(nest)?.pet_id ?? 0))
    if (other === this.dais) return other_color === undefined
    return held !== this.dais && color === other_color
  }

  OnTap(nest: Nest): void {
    const pet = this.PetIn(nest)
    SoundManager.GetInstance().PlayUISound()
    if (pet) ctrl().OpenPetInfoView(pet.index)
  }

  OnDrop(held: Nest, target: Nest): void {
    // indexOf gives -1 for the dais, so a request about the fighter has to name the other end.
    // From nest 3 to the dais that is from, from the dais to nest 3 it is to, and both send 3.
    const [from, to] = [this.nests.indexOf(held), this.nests.indexOf(target)]
    const [dragged, other] = [this.PetIn(held), this.PetIn(target)]
    const color = data().GetColor(dragged?.pet_id ?? 0)
    const Compose = () => {
      // Compose serves moves as well as merges. Only with a pet at the target is there a merge to
      // wait for, so a plain move plays no effect.
      if (other) this.merge_target = to
      ctrl().ReqPetCompose(from, to)
    }
    // While another request, a hatching or an exchange is under way, a drop changes nothing, as
    // the nests may be about to change.
    if (!dragged || this.is_waiting || IsHatching() || IsExchanging()) return
    if (held === this.dais || target === this.dais)
      this.SendOnce(() => ctrl().CSPetReq(PetReqType.PRT_PET_FIGHT, held === this.dais ? to : from))
    else if (!other) {
      // Both nests are drawn right after the request, without waiting for OnPetListChange.
      Compose()
      held.Show(from)
      target.Show(to)
    } else if (color !== data().GetColor(other.pet_id)) Say(PetWord.OtherColor)
    else if (dragged.GetWornRunes().length || other.GetWornRunes().length) {
      // A rune on either of the two pets stops the merge before the confirmation opens.
      PublicClass.SysInfoCtrl.GetInstance().AppendErrorMsg(WEARS_RUNE, 0, 0)
    } else ctrl().OpenComposeReturnView(Outranks(other, dragged) ? from : to, Compose)
  }

  private PetIn(nest: Nest) {
    return nest === this.dais ? data().GetFightPetInfo() : data().GetPetInfoByIndex(this.nests.indexOf(nest))
  }

  private UpdateEggs(): void {
    for (const egg of this.eggs) egg.UpdateView()
  }

  private UpdateFightPet(): void {
    const pet = data().GetFightPetInfo()
    this.dais.Show(data().GetBattleIndex())
    this.img_no_pet.visible = this.lab_fight_desc.visible = !pet
    this.html_fight_name.visible = this.capacity_wid.visible = !!pet
    this.btn_back.visible = !!pet && pet.level > 0
    this.btn_convert.visible = !!data().GetFightPetConvertConfig()
    if (!pet) return
    ShowNameLine(this.html_fight_name, pet.pet_id, pet.level)
    this.capacity.UpdateNumView(data().GetPetAttrByIndex(pet.index)?.GetFightCapacity() ?? 0)
  }

  private PlayComposeEffect(nest: Nest, index: number, is_won: boolean): void {
    // Centers the effect on the nest: a home x of 100 and a width of 80 give 140.
    this.merge_effect.moveTo(nest.home.x + nest.box.width / 2, nest.home.y + nest.box.height / 2)
    this.merge_effect.Play(MERGE_EFFECT, effect => effect.play(is_won ? MERGE_EFFECT : FAILED_MERGE))
    // After a success the nest keeps its old look for 250 ms; a failure passes a delay of 0.
    clock.once(is_won ? REVEAL_MS : 0, this, () => nest.Show(index, true))
  }

  private OnClickUnLock(): void {
    const price = data().GetFightPetConfig().bag_unlock_need_gold
    // The gold is checked after the player agrees, against the same price that the question named.
    AskToSpend(Word(PetWord.BuySlot, price), price, () => {
      if (CheckCost(MoneyID.Gold, price)) this.SendOnce(() => ctrl().CSPetReq(PetReqType.PRT_BAG_UNLOCK))
    })
  }

  private OnClickBack(): void {
    const index = data().GetBattleIndex()
    // The request keeps the index read at the tap, even if another pet fights by the time the
    // player confirms.
    ctrl().OpenLevelBackView(index, () => ctrl().CSPetReq(PetReqType.PRT_PET_REVERT, index))
  }
}
