import type { FightPetComposeReturnViewScene, FightPetLevelBackViewScene } from '../../../../generated/scenes'
import { SetRichLabelStringEx } from '../../../core/text/TextMarkup'
import { Caption } from '../../../declarations/captions'
import { PetWord } from '../../../declarations/features/pets'
import { MoneyID } from '../../../declarations/money'
import { PublicClass } from '../../../declarations/PublicClass'
import type { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ShowCost } from '../../../ui/widgets/CostLine'
import { data, Word } from './screen_parts'

export interface Refund {
  pet_index: number
  items: ItemCommonInfo[]
  confirmed(): void
}

/** From one cell to the next, where there is room. */
const STEP = 122

export interface RefundView extends FightPetComposeReturnViewScene {}
/** Shows what comes back, and goes on when the player agrees. */
export abstract class RefundView extends H5BaseView {
  protected refund!: Refund

  SetSubData(refund: Refund): void {
    this.refund = refund
  }

  override InitUI(): void {
    const { items, confirmed } = this.refund
    const { width } = this.item_box
    const step = Math.min(STEP, width / items.length)
    for (const [i, cell] of PublicClass.GridPoolManager.GetInstance().ShowItems(this, this.item_box, items).entries()) {
      const scale = Math.min(1, step / cell.width)
      cell.scaleTo(scale).moveTo((width - cell.width * scale) / 2 + step * (i - (items.length - 1) / 2), 0)
      cell.SetDefaultClickEvent()
    }
    SetRichLabelStringEx(this.lab_desc, this.GetQuestion())
    SetButtonTextIcon(this.btn_ok, Caption.Ok)
    this.Tap(this.btn_ok, () => {
      confirmed()
      this.CloseView()
    })
  }

  protected abstract GetQuestion(): string
}

export class FightPetComposeReturnView extends RefundView {
  constructor() {
    super('FightPetComposeReturnView')
  }

  protected GetQuestion(): string {
    return Word(PetWord.MergeRefund)
  }
}

export interface FightPetLevelBackView extends FightPetLevelBackViewScene {}
export class FightPetLevelBackView extends RefundView {
  constructor() {
    super('FightPetLevelBackView')
  }

  override OnDisplay(): void {
    ShowCost(this.money_box, MoneyID.Gold, data().GetFightPetConfig().revert_consume_gold, this.btn_ok)
    SetButtonTextIcon(this.btn_cancle, Caption.Decline)
    this.Tap(this.btn_cancle, this.CloseView)
  }

  protected GetQuestion(): string {
    const { pet_id = 0, level = 0 } = data().GetPetInfoByIndex(this.refund.pet_index) ?? {}
    return Word(PetWord.LevelBackRefund, data().GetName(pet_id), level + 1)
  }
}
