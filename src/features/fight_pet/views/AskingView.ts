import { BaseEventType } from '../../../declarations/events'
import type { PetCost } from '../../../declarations/features/pets'
import { ItemCommonInfo } from '../../../role/ItemCommonInfo'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { OneRequest } from '../../../ui/OneRequest'
import { CheckCost, GetOwnedNum } from '../../../ui/widgets/CostLine'
import { type AnyPetWord, Word } from './screen_parts'

/** A screen whose requests cost something: one is under way at a time, so that a second tap doesn't pay again. */
export abstract class AskingView extends H5BaseView {
  protected readonly request = new OneRequest()

  override OnDisplay(): void {
    this.Listen(BaseEventType.REQUEST_REFUSED, this.OnRefused)
  }

  protected OnRefused(): void {
    this.request.Answered()
  }

  /** The refusal is filled with the item's name and the number that is lacking. */
  protected CanPay([item_id, num]: PetCost, refusal: AnyPetWord): boolean {
    return CheckCost(item_id, num, Word(refusal, ItemCommonInfo.GetItemNameById(item_id), num - GetOwnedNum(item_id)))
  }
}
