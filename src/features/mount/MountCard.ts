/*
 * Draws an offer on one card of the list. The constructor sets what stays the same for each offer:
 * the model's holder, the icon of the price and the place of the gleam. Show then replaces the
 * rest and can be called again with another offer or with none, while ShowPrice writes the price
 * on its own.
 */
import type { MountDrawViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { PublicClass } from '../../declarations/PublicClass'
import { inks } from '../../declarations/presentation'
import { random } from '../../engine'
import { ShowQualityName } from '../../ui/QualityName'
import { SetIcon } from '../../ui/resources/Icon'
import { GetOwnedNum } from '../../ui/widgets/CostLine'
import { EffectHolder } from '../../ui/widgets/models/EffectHolder'
import type { MountData } from './MountData'
import type { Offer } from './offers'
import { MountModel, ShowMountName } from './screen_parts'

/** Plain standing is twice as likely as each of the others. */
const IDLES = ['stat', 'stat', 'stat2', 'stat3', 'stat4']
/** By color. */
const GLEAMS = ['', 'ui_pinzhi_lv', 'ui_pinzhi_lan', 'ui_pinzhi_zise', 'ui_pinzhi_chengse', 'ui_pinzhi_hongse']
const NAME_SIZE = 22

/** One of the three cards of the draw tab. */
export class MountCard {
  private readonly model: MountModel
  private readonly gleam = new EffectHolder()

  constructor(
    private readonly card: MountDrawViewScene['draw_list']['children'][number],
    private readonly data: MountData,
  ) {
    this.model = new MountModel(card.child('img_mount'), 0.44)
    const price_icon = PublicClass.BagCtrl.GetInstance().GetItemIcon36ById(data.GetDrawBuyItemID())
    SetIcon(card.child('img_price'), price_icon)
    card.add(this.gleam.moveTo(card.width / 2, card.height / 2))
  }

  Show(offer: Offer | undefined): void {
    const { card, data } = this
    card.visible = !!offer
    // An offer of an item has no look, so the model gets null and the item's picture is set
    // instead.
    const look = offer && !offer.item ? data.GetMountInfoConfig(offer.mount.mount_id) : null
    // A random number of 0.5 gives floor(0.5 * 5) = 2, which is 'stat2'.
    this.model.Show(look, IDLES[Math.floor(random() * IDLES.length)])
    // The model has been given null by now, so a hidden card doesn't hold on to its last mount.
    if (!offer) return
    const { mount, item, color, is_bought } = offer
    card.gray = is_bought
    SetIcon(card, data.GetDrawIconFrameByQuality(color))
    SetIcon(card.child('sp_item'), item?.picture ?? '')
    const name = card.child('lb_name')
    if (item) ShowQualityName(name, item.quality, NAME_SIZE, item.name, true)
    else ShowMountName(name, mount.mount_id, NAME_SIZE, true)
    // The color picks the animation, so it must be an index of GLEAMS, 0 to 5: color 2 plays
    // 'ui_pinzhi_lan'. A bought card starts none.
    if (!is_bought) this.gleam.Play('ui_pinzhikuang', effect => effect.play(GLEAMS[color]!))
  }

  ShowPrice(price: number): void {
    const label = this.card.child('lb_item_num')
    SetLabelString(label, price)
    // Owning exactly the price is enough: 10 owned for a price of 10 gives the normal ink.
    label.color = GetOwnedNum(this.data.GetDrawBuyItemID()) >= price ? inks.onDark : inks.shortOnDark
  }
}
