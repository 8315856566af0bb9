/*
 * Shows one offer of the draw tab and sends the request to buy it. SetData must give the card's
 * index before the dialog opens, because InitUI looks the offer up by it and closes at once when
 * there is none. A purchase closes the dialog without waiting for the answer, which reaches
 * MountCtrl instead.
 */
import type { BuyMountDialogScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Caption } from '../../declarations/captions'
import { ConfigDialogDepth } from '../../declarations/depths'
import { MountReqType, MountWord } from '../../declarations/features/mounts'
import { PublicClass } from '../../declarations/PublicClass'
import { H5BaseDialog } from '../../ui/base/H5BaseDialog'
import { ShowQualityName } from '../../ui/QualityName'
import { SetButtonTextIcon, SetIcon } from '../../ui/resources/Icon'
import { CheckSupply, ShowCost } from '../../ui/widgets/CostLine'
import type { MountCtrl } from './MountCtrl'
import type { MountData } from './MountData'
import { CardLines } from './mount_attrs'
import { GetOffer, type Offer } from './offers'
import { CanPay, ShowAttrLines, ShowMountName, ShowPortrait } from './screen_parts'

const NAME_SIZE = 28

/**
 * Merged with the class of the same name, which gives the class the scene's nodes as typed fields.
 */
export interface BuyMountDialog extends BuyMountDialogScene {}
/** One card of the draw tab: what it gives and costs. */
export class BuyMountDialog extends H5BaseDialog {
  private index = 0

  constructor(
    private readonly ctrl: MountCtrl,
    private readonly data: MountData,
  ) {
    super('BuyMountDialog')
    this.depth = ConfigDialogDepth.UID_POPUP
    this.is_show_effect = false
  }

  SetData(card_index: number): void {
    this.index = card_index
  }

  override InitUI(): void {
    const offer = GetOffer(this.data, this.index)
    if (!offer) {
      this.CloseDialog()
      return
    }
    SetLabelString(this.lab_title, this.data.GetWords(MountWord.BuyTitle))
    SetButtonTextIcon(this.btn_buy, offer.is_free ? Caption.Free : Caption.BuyMount)
    this.ShowOffer(offer)
    if (!offer.is_free) ShowCost(this.cost_wid, this.data.GetDrawBuyItemID(), offer.price, this.btn_buy)
    // The tap keeps the offer that was drawn, for the check of the price, while the request itself
    // names just the card's index.
    this.Tap(this.btn_buy, () => this.OnBuy(offer))
    this.Tap(this.btn_close, () => this.CloseDialog())
  }

  private ShowOffer({ mount, item }: Offer): void {
    // An offer of an item clears the attribute lines. It carries a mount too, but that one isn't
    // shown.
    ShowAttrLines(this.attr_list, item ? [] : CardLines(mount))
    if (!item) {
      ShowPortrait(this.portrait, mount)
      ShowMountName(this.lb_name, mount.mount_id, NAME_SIZE)
      return
    }
    SetIcon(this.portrait.child('quality'), PublicClass.GridCtrl.GetInstance().GetIconFrameByQuality(item.quality))
    SetIcon(this.portrait.child('head'), item.picture)
    ShowQualityName(this.lb_name, item.quality, NAME_SIZE, item.name)
    SetLabelString(this.lb_item_desc, item.desc ?? '')
  }

  private OnBuy({ price, is_free }: Offer): void {
    // When the player can't pay, nothing is sent and the dialog stays open.
    if (!CanPay(MountWord.BuyItemsShort, this.data.GetDrawBuyItemID(), price, CheckSupply)) return
    // Has to be set before the answer comes: SCMountDrawInfo of MountCtrl reads it to know that
    // the first mount was bought.
    if (is_free) this.ctrl.SetFirstBuyMountFlag(true)
    this.ctrl.CSMountReq(MountReqType.MRT_DRAW_BUY, this.index)
    this.CloseDialog()
  }
}
