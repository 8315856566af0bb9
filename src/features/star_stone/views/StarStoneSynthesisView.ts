/*
 * Combines stones into one of a higher level. The Crucible holds the state: which stones lie in
 * the holes, what was last sent and which result shows. Taps change the crucible and then redraw
 * everything from it through UpdateView, so the pictures keep no state of their own. Compose sends
 * the keys, and later calls to OnStoneCame let the crucible recognise the result among the changes
 * in the bag.
 */
import type { StarStoneSynthesisViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { StarWord } from '../../../declarations/features/star_stones'
import type { UiNode } from '../../../engine'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { WriteFitted } from '../../../ui/layout/FitText'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { EffectHolder } from '../../../ui/widgets/models/EffectHolder'
import { ShowReady } from '../../../ui/widgets/ShowReady'
import type { StarStoneItemInfo } from '../records'
import type { StarStoneCtrl } from '../StarStoneCtrl'
import type { StarStoneData } from '../StarStoneData'
import { Crucible } from '../widgets/Crucible'
import { OfferTakeOff, Say, ShowStone, ShowStoneCell, type StoneCell, Word } from '../widgets/screen_parts'
import { Warehouse } from '../widgets/Warehouse'

export interface StarStoneSynthesisView extends StarStoneSynthesisViewScene {}

/** Three stones of one level become one of the next. */
export class StarStoneSynthesisView extends H5BaseView {
  private readonly crucible: Crucible
  private readonly success = new EffectHolder().moveTo(318, 462)
  private warehouse!: Warehouse

  constructor(
    private readonly ctrl: StarStoneCtrl,
    private readonly data: StarStoneData,
  ) {
    super('StarStoneSynthesisView')
    this.crucible = new Crucible(data)
  }

  override InitUI(): void {
    this.warehouse = new Warehouse(this, this.data, (cell, stone) => this.ShowWarehouseCell(cell, stone))
    this.add(this.success)
    WriteFitted(this.lab_tip, Word(StarWord.TipSynthesis), 20)
    SetButtonTextIcon(this.btn_puton, Caption.AddAll)
    SetButtonTextIcon(this.btn_synthesis, Caption.Combine)
    SetButtonTextIcon(this.btn_transform, Caption.Transform)
  }

  override InitEvent(): void {
    const { crucible } = this
    for (const [hole, picture] of this.GetMaterialPictures().entries())
      this.TapAndRedraw(picture, () => crucible.TakeOut(hole))
    this.TapAndRedraw(this.img_hole_4, () => crucible.ClearResult())
    this.TapAndRedraw(this.btn_puton, () => {
      const refusal = crucible.Fill()
      if (refusal) Say(refusal)
    })
    this.Tap(this.btn_synthesis, this.Compose)
    this.Tap(this.btn_transform, () => this.ctrl.OpenStarStoneTransformView())
  }

  override OnDisplay(): void {
    this.UpdateView()
  }

  /** A stone is new or has changed; without a key, one has gone. */
  OnStoneCame(key?: number): void {
    // The result and the loss of the materials may be reported in separate calls. Say keys 11, 12,
    // 13 were sent and stone 20 arrives: TakeResult remembers 20 but returns false while 12 is
    // still in the bag. The call that follows the last loss returns true, and the effect plays
    // then.
    if (this.crucible.TakeResult(key)) this.success.Play('ui_fuwen', effect => effect.play('ui_fuwen_01'))
    this.UpdateView()
  }

  UpdateView(): void {
    // The stones, the marks and the pictures are matched by index, with the result in fourth
    // place, so all three lists must keep the same order.
    const stones = [...this.crucible.GetMaterials(), this.crucible.GetResult()]
    const marks = [this.img_add_1, this.img_add_2, this.img_add_3, this.img_question]
    for (const [i, picture] of [...this.GetMaterialPictures(), this.img_hole_4].entries()) {
      ShowStone(picture, stones[i])
      marks[i]!.visible = !stones[i]
    }
    ShowReady(this.btn_synthesis, this.crucible.IsFull())
    this.warehouse.Update()
  }

  private GetMaterialPictures() {
    return [this.img_hole_1, this.img_hole_2, this.img_hole_3]
  }

  /**
   * The redraw follows every such tap, even a refused one, so the change itself needn't call
   * UpdateView.
   */
  private TapAndRedraw(part: UiNode, change: () => void): void {
    this.Tap(part, () => {
      change()
      this.UpdateView()
    })
  }

  private ShowWarehouseCell(cell: StoneCell, stone: StarStoneItemInfo | undefined): void {
    // Zero stands for no stone. It differs from the -1 that the crucible keeps in an empty hole,
    // so a blank cell isn't marked as selected.
    const key = stone?.item_key ?? 0
    ShowStoneCell(cell, stone, { use: this.data.GetIsUsedInScheme(key), is_selected: this.crucible.Holds(key) })
    // A blank cell must lose its handler, or it would still toggle the stone that it showed
    // before.
    if (stone) this.TapAndRedraw(cell, () => this.Choose(stone))
    else cell.off('tap')
  }

  private Choose(stone: StarStoneItemInfo): void {
    const refusal = this.crucible.Toggle(stone)
    // Toggle returns nothing when it has put the stone in or taken it out. A stone used in a
    // scheme isn't just refused: the player is offered to take it off.
    if (refusal === StarWord.AskTakeOff) OfferTakeOff(this, stone)
    else if (refusal) Say(refusal)
  }

  /**
   * Begin runs inside the callback, so the crucible notes the sent keys, and which other stones to
   * ignore, only when the request really goes out.
   */
  private Compose(): void {
    if (!this.crucible.IsFull()) Say(StarWord.NeedThree)
    else this.SendOnce(() => this.ctrl.OnStarStoneComposeReq(...this.crucible.Begin()))
  }
}
