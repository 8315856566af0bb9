/*
 * Two dialogs that list the items a pet gives back and run a callback once the player agrees.
 * SetSubData has to come before InitUI, which reads the refund to fill the list and asks the
 * subclass for its question. The level dialog adds a price and a button to decline.
 */
import type { FightPetComposeReturnViewScene, FightPetLevelBackViewScene } from '../../../../generated/scenes'
import { SetRichLabelStringEx } from '../../../core/text/TextMarkup'
import { Caption } from '../../../declarations/captions'
import { PetWord } from '../../../declarations/features/pets'
import { MoneyID } from '../../../declarations/money'
import { PublicClass } from '../../../declarations/PublicClass'
import { type Cell, Handler } from '../../../engine'
import type { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ShowCost } from '../../../ui/widgets/CostLine'
import { data, Word } from './screen_parts'

export interface Refund {
  pet_index: number
  items: ItemCommonInfo[]
  /**
   * Taken off its object before it is called, so it must not rely on `this`; an arrow function
   * works.
   */
  confirmed(): void
}

/** What doesn't fit scrolls. */
const ROOM = 500
const MOST_AT_REST = 4

export interface RefundView extends FightPetComposeReturnViewScene {}
/** Shows what comes back, and goes on when the player agrees. */
export abstract class RefundView extends H5BaseView {
  protected refund!: Refund

  SetSubData(refund: Refund): void {
    this.refund = refund
  }

  override InitUI(): void {
    const { items, confirmed } = this.refund
    const { item_list_panel: list } = this
    // Up to four items stand 24 apart; from the fifth on the gap is 12.
    list.spaceX = items.length > MOST_AT_REST ? 12 : 24
    list.render = new Handler(this, (cell: Cell<ItemCommonInfo>) =>
      PublicClass.GridPoolManager.GetInstance().ShowItem(this, cell, cell.item)?.SetDefaultClickEvent(),
    )
    list.items = items
    // Follows the filling of the list, whose length counts here: a length of 320 gives a width of
    // 320, one of 700 is held at 500 and scrolls.
    list.width = Math.min(ROOM, list.length)
    SetRichLabelStringEx(this.lab_desc, this.GetQuestion())
    SetButtonTextIcon(this.btn_ok, Caption.Ok)
    // The callback runs before the dialog closes; if it throws, the dialog stays open.
    this.Tap(this.btn_ok, () => {
      confirmed()
      this.CloseView()
    })
  }

  /**
   * Called from InitUI, when `refund` is already set, so an answer may read it.
   */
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
    // The defaults keep the destructuring from failing when no pet is at the index. The level is
    // stored from 0, so a stored 4 is named as 5.
    const { pet_id = 0, level = 0 } = data().GetPetInfoByIndex(this.refund.pet_index) ?? {}
    return Word(PetWord.LevelBackRefund, data().GetName(pet_id), level + 1)
  }
}
