/*
 * Lets the player choose amounts for up to four products and converts a single material into them.
 * The counts array holds the chosen amounts, and both the buttons and the typed input end in
 * SetCount followed by UpdateCost, which keeps inputs, cost and button in agreement. OnTrans
 * checks the amount and the cost and asks for confirmation, and only then does Convert send the
 * requests and reset the counts.
 */
import type { InjectSoulTransDialogScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { Caption } from '../../declarations/captions'
import { BagEventName } from '../../declarations/events'
import { OwnWord } from '../../declarations/own_words'
import { PublicClass } from '../../declarations/PublicClass'
import { GridStyle } from '../../declarations/presentation'
import { Handler, type InputField } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { UICreater } from '../../ui/base/UICreater'
import { BindKeyBoard, UnBindKeyBoard } from '../../ui/layout/KeyBoard'
import { SetButtonTextIcon } from '../../ui/resources/Icon'
import { Toast } from '../../ui/Toast'
import { CheckCost, ShowCost } from '../../ui/widgets/CostLine'
import { ShowReady } from '../../ui/widgets/ShowReady'
import { MessageBox } from '../../ui/windows/MessageBox'
import type { MiniEquipmentCtrl } from '../MiniEquipmentCtrl'
import type { MiniEquipmentdata } from '../MiniEquipmentdata'
import { ProtocalEquipment } from '../ProtocalEquipment'
import { MaterialTips } from './MaterialTips'
import { GetTotal, ReadCount } from './soul_counts'

/**
 * The slot numbers double as suffixes of the component names and as indexes into counts and the
 * product list.
 */
const SLOTS = [0, 1, 2, 3]
const CELL_SCALE = 0.65

export interface InjectSoulTransDialog extends InjectSoulTransDialogScene {}

/** Turns souls into the flames that injections take. */
export class InjectSoulTransDialog extends H5BaseView {
  /**
   * Changed only through SetCount, which writes the matching input as well.
   */
  private readonly counts = SLOTS.map(() => 0)
  private materials: MaterialTips | null = null

  constructor(
    _ctrl: MiniEquipmentCtrl,
    private readonly _data: MiniEquipmentdata,
  ) {
    super('InjectSoulTransDialog')
  }

  override InitUI(): void {
    SetLabelString(this.lab_need_item, this._data.GetInjectSoulWords(8))
    SetButtonTextIcon(this.btn_trans, Caption.Convert)
    for (const slot of SLOTS) this.SetCount(slot, 0)
  }

  override InitEvent(): void {
    for (const slot of SLOTS) {
      this.Tap(this.Comp(`btn_add_${slot}`), () => this.Step(slot, 1))
      this.Tap(this.Comp(`btn_sub_${slot}`), () => this.Step(slot, -1))
      const input = this.GetInput(slot)
      // Typed text is read when the input loses focus, not at each key; the slot is handed on to
      // OnTyped.
      input.on('blur', this, this.OnTyped, slot)
      BindKeyBoard(this, input)
    }
    this.Tap(this.btn_trans, this.OnTrans)
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, (_slot, _index, _item, item_id) => this.OnBagChange(item_id))
  }

  override OnDisplay(): void {
    const cells = PublicClass.GridPoolManager.GetInstance()
    for (const slot of SLOTS) {
      const product = this.GetProduct(slot)
      const box = this.Comp(`box_${slot}`)
      // The whole column goes with its product.
      box.parent!.visible = !!product
      if (!product) continue
      const item = ItemCommonInfo.CreateItemInfo(product, 1)
      const cell = cells.ShowItem(this, box, item, GridStyle.GridStyle2)
      cell?.SetScale(CELL_SCALE, CELL_SCALE)
      cell?.SetNum('')
      cell?.SetDefaultClickEvent()
    }
    this.materials = new MaterialTips(this.box_material_list, this._data.GetInjectSoulTransMaterialShowId() ?? [])
    this.UpdateCost()
  }

  override RemoveFromStage(): void {
    // Undoes each BindKeyBoard of InitEvent, so the two loops must cover the same inputs.
    for (const slot of SLOTS) UnBindKeyBoard(this, this.GetInput(slot))
  }

  /**
   * The amount of material_id that all counts cost together. It is computed at each read, so it
   * drops as soon as counts are reset.
   */
  private get total(): number {
    return GetTotal(this.counts, slot => this._data.GetInjectSoulTransMaterialNumByIndex(slot))
  }

  private get material_id(): number {
    return this._data.GetInjectSoulTransMaterialID() ?? 0
  }

  private GetInput(slot: number): InputField {
    return this.Comp(`lab_num_${slot}`)
  }

  /**
   * The first element of a slot's entry is the item id. A missing list or a shorter one gives
   * undefined, which hides that column.
   */
  private GetProduct(slot: number): number | undefined {
    return this._data.GetInjectSoulTransMaterialList()?.[slot]?.[0]
  }

  private SetCount(slot: number, count: number): void {
    this.counts[slot] = count
    SetLabelString(this.GetInput(slot), count)
  }

  private UpdateCost(): void {
    const { material_id, total } = this
    const cost = ShowCost(this.box_need_item, material_id, total)
    // A total of 0 is always affordable, so it has to be excluded separately.
    ShowReady(this.btn_trans, total > 0 && cost.is_enough)
  }

  private OnBagChange(item_id: number): void {
    this.materials?.Update(item_id)
    if (item_id === this.material_id) this.UpdateCost()
  }

  private Step(slot: number, step: number): void {
    // Goes through the same ReadCount as typed text, so both ways obey the same limits. Stepping
    // down from 0 passes "-1", and the assertion relies on a number coming back for such a string.
    this.SetCount(slot, ReadCount(String(this.counts[slot]! + step))!)
    this.UpdateCost()
  }

  private OnTyped(slot: number): void {
    // Null marks text that can't be read as a count: the player gets a tip and the slot falls back
    // to 0.
    const count = ReadCount(this.GetInput(slot).text.toString())
    if (count === null) Toast(this._data.GetInjectSoulTipWord(8) ?? '')
    this.SetCount(slot, count ?? 0)
    this.UpdateCost()
  }

  private OnTrans(): void {
    // Tested before the cost, since a total of 0 would otherwise go on to the confirmation.
    if (this.total <= 0) {
      Toast(Lan(OwnWord.NoCount))
      return
    }
    if (!CheckCost(this.material_id, this.total, this._data.GetInjectSoulTipWord(1))) return
    UICreater.CreateLocalView(MessageBox, this._data.GetInjectSoulConfirmWord(4) ?? '', 'center')
      .BindRightEvent(new Handler(this, this.Convert))
      .OpenView()
  }

  private Convert(): void {
    // Sends one request per slot that has both a product and a count: counts of 2, 0, 5, 0 send
    // two. Every slot is reset without waiting for an answer, so a second confirmation can't send
    // the same amounts again.
    for (const slot of SLOTS) {
      const product = this.GetProduct(slot)
      const count = this.counts[slot]!
      if (product && count) ProtocalEquipment.GetInstance().CSInjectSoulMaterialTrans(product, count)
      this.SetCount(slot, 0)
    }
    // Comes after the loop, so the cost is drawn once, for a total of 0, and the button is no
    // longer ready.
    this.UpdateCost()
  }
}
