/*
 * Lets the player gather gems from the bag and sends their keys to be dismantled. `chosen` is the
 * state that all parts share: taps change it through SetChosen, which redraws, and UpdateView
 * renews it from the bag before drawing anything. Filters and pages call the same UpdateView, so a
 * choice outlasts a change of either. Decompose leaves the choice alone; gems drop out at the
 * first redraw after they have left the bag.
 */
import type { GemStoneDecomposeViewScene } from '../../../generated/scenes'
import { SumPairs } from '../../core/lists'
import { Caption } from '../../declarations/captions'
import { GemWord } from '../../declarations/features/gemstones'
import { PublicClass } from '../../declarations/PublicClass'
import type { Rows, UiNode, With } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteWithin } from '../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { Pager, Sifts } from '../../ui/widgets/SiftBar'
import type { GemstoneCtrl } from './GemstoneCtrl'
import type { GemstoneData } from './GemstoneData'
import type { GemstoneItemInfo } from './records'
import { Say, Word } from './screen_parts'

const MOST_CHOSEN = 8
/**
 * Limits what is shown, not what is gained.
 */
const MOST_YIELDS = 3
const YIELD_SCALE = 0.8

export interface GemStoneDecomposeView extends GemStoneDecomposeViewScene {}
/** Turns up to eight gems of the bag into material. A gem is chosen until it is taken back or leaves the bag. */
export class GemStoneDecomposeView extends H5BaseView {
  /** In the order of choosing. */
  private chosen: GemstoneItemInfo[] = []
  private sifts!: Sifts
  private pager!: Pager

  constructor(
    private readonly ctrl: GemstoneCtrl,
    private readonly data: GemstoneData,
  ) {
    super('GemStoneDecomposeView')
  }

  override InitUI(): void {
    WriteWithin(this.lab_tip0, Word(GemWord.Yield))
    WriteWithin(this.lab_tip3, Word(GemWord.ChooseGems))
    SetButtonTextIcon(this.btn_synthesis, Caption.Dismantle)
    SetButtonTextIcon(this.btn_puton, Caption.AddAllSmall)
    const Filter = (name: 'sift_list_lab' | 'sift_list_2_lab') => ({ labels: this.data.GetBasicConfig(name) ?? [] })
    // The filter and the pager must both exist before the first UpdateView, which reads them to
    // find the page. A page holds as many gems as `box_bag` has slots.
    this.sifts = new Sifts(
      this,
      [Filter('sift_list_lab'), Filter('sift_list_2_lab')],
      () => this.UpdateView(),
      'always',
    )
    this.pager = new Pager(this, this.box_bag.children.length, () => this.UpdateView())
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_puton, this.ChooseAll)
    this.Tap(this.btn_synthesis, this.Decompose)
  }

  UpdateView(): void {
    // Looks each gem up again by its key. One that has left the bag gives an empty list, which
    // flatMap drops; one that stayed is replaced by the bag's present object, which matters
    // because the choice is compared by identity further on.
    this.chosen = this.chosen.flatMap(({ item_key }) => this.data.GetBagGemstone(item_key) ?? [])
    const page = this.pager.Take(this.GetSifted())
    this.box_bag.visible = page.length > 0
    this.lab_empty.visible = !this.box_bag.visible
    ShowReady(this.btn_synthesis, !!this.chosen.length)
    this.ShowSlots(this.box_chosen, this.chosen, this.TakeBack)
    this.ShowSlots(this.box_bag, page, this.Choose)
    // Slots beyond the end of the page compare undefined, which is not among the chosen, so their
    // mark is hidden.
    for (const [place, slot] of this.box_bag.children.entries())
      slot.child('chosen').visible = this.chosen.includes(page[place]!)
    // Gems for which the data has no pair are left out before adding up.
    const sums = SumPairs(this.chosen.map(gem => this.data.GetGemstoneDecomposeNum(gem)).filter(pair => !!pair))
    ShowRewards(this, this.box_yield, [...sums].slice(0, MOST_YIELDS), { scale: YIELD_SCALE, is_centered: true })
  }

  private GetSifted(): GemstoneItemInfo[] {
    return this.data.GetGemStoneList(...this.sifts.values)
  }

  /**
   * `tap` arrives as a bare method, so it is called with this view as `this`. Slots without a gem
   * are passed to ShowItem too, so a shorter page does not skip them.
   */
  private ShowSlots(
    box: Rows<With<{ item: UiNode }>>,
    gems: GemstoneItemInfo[],
    tap: (gem: GemstoneItemInfo) => void,
  ): void {
    for (const [place, slot] of box.children.entries()) {
      const gem = gems[place]
      PublicClass.GridPoolManager.GetInstance()
        .ShowItem(this, slot.child('item'), gem?.item_info)
        ?.bindClickEvent(() => tap.call(this, gem!))
    }
  }

  /**
   * Fullness is tested first: with eight chosen, a tap on one of them also says that the choice is
   * full.
   */
  private Choose(gem: GemstoneItemInfo): void {
    if (this.chosen.length >= MOST_CHOSEN) Say(GemWord.ChoiceFull)
    else if (this.chosen.includes(gem)) Say(GemWord.ChosenAlready)
    else this.SetChosen([...this.chosen, gem])
  }

  private TakeBack(gem: GemstoneItemInfo): void {
    this.SetChosen(this.chosen.filter(other => other !== gem))
  }

  /** The poorest first. */
  private ChooseAll(): void {
    // A Set keeps the first place of a duplicate, so gems already chosen stay in front and are not
    // added twice. The others come from all pages of the current filter, in reverse order. With
    // three chosen and ten others in the filter, five are added.
    this.SetChosen([...new Set([...this.chosen, ...this.GetSifted().reverse()])].slice(0, MOST_CHOSEN))
  }

  private SetChosen(gems: GemstoneItemInfo[]): void {
    this.chosen = gems
    this.UpdateView()
  }

  private Decompose(): void {
    // Only keys are sent, in the order of choosing; an empty choice gives a message instead of a
    // request.
    const keys = this.chosen.map(gem => gem.item_key)
    if (!keys.length) Say(GemWord.NoneChosen)
    else this.ctrl.Decompose(keys)
  }
}
