/*
 * Shows the name of a kept animal and what its sale brings, then sells it once the player
 * confirms. The slot arrives through SetSubData and is the basis of what InitUI shows and Sell
 * sends. The confirm button goes through ConfirmSale, which gets the sale itself as a callback.
 */
import type { PetSellConfirmViewScene } from '../../../../generated/scenes'
import { SetLabelString } from '../../../core/text/LabelStyle'
import { Caption } from '../../../declarations/captions'
import { HuntWord } from '../../../declarations/features/hunting'
import { Global } from '../../../declarations/Global'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { ShowQualityName } from '../../../ui/QualityName'
import { SetButtonTextIcon, SetIcon } from '../../../ui/resources/Icon'
import type { MiniPetInfo } from '../records'
import { ConfirmSale, ctrl, data, Write } from '../screen_parts'

const NAME_SIZE = 32

export interface PetSellConfirmView extends PetSellConfirmViewScene {}

/** What a kept animal would bring. */
export class PetSellConfirmView extends H5BaseView {
  declare private slot: MiniPetInfo

  constructor() {
    super('PetSellConfirmView')
  }

  SetSubData(slot: MiniPetInfo): void {
    this.slot = slot
  }

  override AfterLoad(): void {
    // The slot list can pass on an empty slot, for which there is nothing to sell.
    if (!this.slot) this.CloseView()
  }

  override InitUI(): void {
    const pet_id = this.slot.item_info.item_id
    const { name = '', quality = 0 } = this.slot.GetItemConfig() ?? {}
    // Without a sale entry both are undefined: the icon is left as it is and the value stays
    // blank, while an amount of 0 is still shown.
    const [item_id, amount] = data().GetSale(pet_id) ?? []
    ShowQualityName(this.lbl_name, quality, NAME_SIZE, name)
    Write(this.lbl_desc, HuntWord.SellFor)
    if (item_id) SetIcon(this.img_icon, `${Global.UIIconDirPath}item_36/${item_id}.png`)
    SetLabelString(this.lbl_value, amount ?? '')
    SetButtonTextIcon(this.btn_confirm, Caption.Ok)
    SetButtonTextIcon(this.btn_return, Caption.Cancel)
    this.Tap(this.btn_return, this.CloseView)
    this.Tap(this.btn_confirm, () => ConfirmSale(this, pet_id, () => this.Sell()))
  }

  private Sell(): void {
    ctrl().room.SellOwnPet(this.slot)
    this.CloseView()
  }
}
