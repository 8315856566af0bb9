import type { FightPetExchangeViewExchangeListCell, FightPetExchangeViewScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { BagEventName } from '../../../declarations/events'
import { type PetCost, PetReqType, PetWord } from '../../../declarations/features/pets'
import { MoneyID } from '../../../declarations/money'
import { Handler } from '../../../engine'
import { GetItemConfig } from '../../../role/ItemConfig'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { OneRequest } from '../../../ui/OneRequest'
import { ShowQualityName } from '../../../ui/QualityName'
import { SetButtonTextIcon } from '../../../ui/resources/Icon'
import { ShowDot } from '../../../ui/ShowDot'
import { GetOwnedNum } from '../../../ui/widgets/CostLine'
import { ShowRewards } from '../../../ui/widgets/rewards/RewardCells'
import type { PetInfo } from '../records'
import { CanPay, ctrl, data, RichName, Say, ShowPetCell, ShowPetName } from './screen_parts'

/** The server puts the pet into the first free nest. It may outlast the view. */
const request = new OneRequest()

export const IsExchanging = (): boolean => request.is_waiting

export interface FightPetExchangeView extends FightPetExchangeViewScene {}
/** Pets and other goods of the player's choice, for items. */
export class FightPetExchangeView extends H5BaseView {
  /** The next new pet is the one that was asked for. */
  private is_exchanging = false

  constructor() {
    super('FightPetExchangeView')
  }

  override InitUI(): void {
    this.exchange_list.render = new Handler(this, this.ShowOffer)
    this.exchange_list.items = [...data().GetFightPetConfig().exchange_info.keys()]
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, () => this.exchange_list.refresh())
  }

  /** A pet has come into an empty slot. */
  RemindExchangeSuc(pet: PetInfo): void {
    if (this.is_exchanging) Say(PetWord.Exchanged, RichName(pet.pet_id))
    this.is_exchanging = false
  }

  private ShowOffer(cell: FightPetExchangeViewExchangeListCell<number>): void {
    const index = cell.item
    const { exchange_info, exchange_get_item_id } = data().GetFightPetConfig()
    const [[item_id, num]] = exchange_info[index]!
    const gain_id = exchange_get_item_id[index] || MoneyID.Gold
    const [owned, button] = [GetOwnedNum(item_id), cell.child('btn_receive')]
    ShowRewards(this, cell.child('img_consume'), [[item_id, 0]])[0]!.SetNum(owned, num)
    const [place, label] = [cell.child('img_get'), cell.child('name')]
    if (data().GetPetConfigById(gain_id)) {
      ShowPetCell(this, place, gain_id)
      ShowPetName(label, gain_id)
    } else {
      const { name = '', quality = 0 } = GetItemConfig(gain_id) ?? {}
      ShowRewards(this, place, [[gain_id, 0]])
      ShowQualityName(label, quality, label.size, name)
    }
    SetButtonTextIcon(button, Caption.Exchange)
    button.gray = owned < num
    ShowDot(button, owned >= num)
    this.Tap(button, () => this.Exchange(index, [item_id, num]))
  }

  private Exchange(index: number, cost: PetCost): void {
    if (!CanPay(cost, PetWord.CannotPayExchange)) return
    if (data().IsPetBagFull()) {
      Say(PetWord.BagFull)
      return
    }
    const exchange = () => {
      this.is_exchanging = true
      ctrl().CSPetReq(PetReqType.PRT_PET_EXCHANGE, index)
    }
    request.Send(exchange, () => {
      this.is_exchanging = false
    })
  }
}
