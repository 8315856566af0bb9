/*
 * Lets the player gather runes from the bag and have them combined. Taps change the choice held in
 * RuneMaterials, and UpdateView redraws the page, the slots, the price and the button from it.
 * Compose checks the choice and sends its keys; ShowResult then begins a new choice and shows the
 * rune that came of it.
 */
import type { FightPetRuneComposeViewScene } from '../../../../generated/scenes'
import { SoundManager } from '../../../core/SoundManager'
import { Caption } from '../../../declarations/captions'
import { RuneWord } from '../../../declarations/features/pet_exploration'
import type { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteWithin } from '../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { CheckSupply, ShowCost } from '../../../ui/widgets/CostLine'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { ShowReady } from '../../../ui/widgets/ShowReady'
import { Pager } from '../../../ui/widgets/SiftBar'
import type { FightPetRuneBagItem } from '../records'
import { ctrl, data, Say, Word } from '../views/screen_parts'
import { RuneMaterials } from './RuneMaterials'
import { ShowRuneCell } from './rune_parts'

const EFFECT = 'ui_mingwenhecheng'

export interface FightPetRuneComposeView extends FightPetRuneComposeViewScene {}
/** The altar on which five runes of one quality become one of the next. */
export class FightPetRuneComposeView extends H5BaseView {
  private materials = new RuneMaterials(data())
  private readonly fx_model = new EffectHolder()
  private pager!: Pager

  constructor() {
    super('FightPetRuneComposeView')
  }

  override InitUI(): void {
    // A page is as long as the list has cells, and turning it redraws the window.
    this.pager = new Pager(this, this.item_list.children.length, () => this.UpdateView())
    this.box_effect.add(this.fx_model)
    WriteWithin(this.lb_tips, Word(RuneWord.ComposeHint))
    SetButtonTextIcon(this.btn_compose, Caption.Combine)
    SetButtonTextIcon(this.btn_put_all, Caption.AddAll)
    this.Tap(this.btn_compose, this.Compose)
    this.Tap(this.btn_put_all, () => {
      this.materials.AddAll()
      this.ShowChoice()
    })
    this.UpdateView()
  }

  UpdateView(): void {
    const { materials } = this
    const page = this.pager.Take(data().GetRuneItemList())
    this.box_empty.visible = page.length === 0
    this.item_list.visible = page.length > 0
    for (const [i, cell] of this.item_list.children.entries()) {
      const rune = page[i]
      ShowRuneCell(this, cell.child('item_wid'), rune?.item_info, () => this.ClickRune(rune!))
      cell.child('select').visible = !!rune && materials.Has(rune)
    }
    for (const [slot, rune] of materials.GetSlots().entries())
      ShowRuneCell(this, this.box_slots.children[slot]!, rune?.item_info, () => this.ClickRune(rune!))
    // An empty choice has a quality below 0; the price of quality 0 is shown then.
    const rule = data().GetRuneComposeConfig(Math.max(materials.GetQuality(), 0))
    const cost = rule && ShowCost(this.box_cost, ...rule[1])
    // Both the price and the number must be met: with five runes required, four leave the button
    // unready however much the player owns.
    ShowReady(this.btn_compose, !!cost?.is_enough && materials.GetPlaced().length >= rule![2])
  }

  /**
   * The result stays in view because UpdateView does not touch its cell; the next change of the
   * choice clears it.
   */
  ShowResult(rune: ItemCommonInfo): void {
    // The keys of the runes that are gone may be given again.
    this.materials = new RuneMaterials(data())
    this.pager.Reset()
    this.UpdateView()
    ShowRuneCell(this, this.pos_result, rune)
    this.fx_model.Play(EFFECT, effect => effect.play(EFFECT))
  }

  private ShowChoice(): void {
    ShowRuneCell(this, this.pos_result, undefined)
    this.UpdateView()
  }

  /**
   * Serves the bag's cells and the altar's slots alike, so a tap on a placed rune takes it off
   * again. Toggle returns the reason if it refuses, and the choice then stays as it was.
   */
  private ClickRune(rune: FightPetRuneBagItem): void {
    SoundManager.GetInstance().PlayUISound()
    const refusal = this.materials.Toggle(rune)
    if (refusal) Say(refusal)
    else this.ShowChoice()
  }

  /**
   * The checks run from the choice to the price, and the first that fails is the one the player
   * hears of. Here the quality is not raised to 0, so an empty choice can end at the hint. With
   * three runes of five placed, the message asks for two more.
   */
  private Compose(): void {
    this.ShowChoice()
    const keys = this.materials.GetPlaced().map(({ item_key }) => item_key)
    const rule = data().GetRuneComposeConfig(this.materials.GetQuality())
    if (!rule) Say(RuneWord.ComposeHint)
    else if (keys.length < rule[2]) Say(RuneWord.MoreRunes, rule[2] - keys.length)
    else if (CheckSupply(...rule[1], Word(RuneWord.CannotPayCompose)))
      this.SendOnce(() => ctrl().CSPetRuneComposeReq(keys.length, keys))
  }
}
