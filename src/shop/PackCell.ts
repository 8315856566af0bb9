import { Caption } from '../declarations/captions'
import { assign, Button, type Cell, Handler, type List, Picture, type UiNode } from '../engine'
import type { ADFromType } from '../platform/ADCtrl'
import type { H5BaseView } from '../ui/base/H5BaseView'
import { SetButtonTextIcon } from '../ui/resources/Icon'
import { ShowAdButton, StopAdButton } from '../ui/widgets/AdButton'
import { GOODS_BUTTON, GoodsCell, type GoodsLook } from '../ui/widgets/GoodsCell'

/** The caption shares its button with the sign for a video. */
const CAPTION_SCALE = 0.88

export interface PackLook extends GoodsLook {
  /** The first purchase brings twice as much. */
  is_double?: boolean
  /** The pack isn't sold but given for an ad of this kind. */
  ad?: ADFromType
}

/** A pack of coins or shells, for a price or for an ad. */
export class PackCell extends GoodsCell {
  readonly btn_ad = assign(new Button(), { skin: 'rsl_img/btn1-1_s.png', ...GOODS_BUTTON })
  readonly img_double = assign(new Picture(), { skin: 'shop/double.png' })

  constructor() {
    super()
    this.btn_ad.add(assign(new Picture(), { skin: 'rsl_img/video.png', x: 10, y: 12, scaleX: 0.8, scaleY: 0.8 }))
    SetButtonTextIcon(this.btn_ad, Caption.GetFree, 16, -3)
    this.btn_ad.find('title_icon')?.scaleTo(CAPTION_SCALE)
    this.add(this.btn_ad).add(this.img_double)
  }

  ShowPack(view: H5BaseView, look: PackLook): void {
    const { ad, is_double = false } = look
    this.Show(view, look)
    this.img_double.visible = is_double
    this.btn_buy.visible = ad === undefined
    this.btn_ad.visible = ad !== undefined
    StopAdButton(this.btn_ad)
    if (ad !== undefined) ShowAdButton(this.btn_ad, this.lb_limit, ad)
  }
}

/** Fills a list of the scene with packs. Each cell gets all it shows and does from its own entry. */
export function ShowPacks(view: H5BaseView, list: List, packs: PackLook[]): void {
  if (!list.render) {
    list.cell = PackCell
    list.render = new Handler(view, (cell: Cell<PackLook>) => (cell as UiNode as PackCell).ShowPack(view, cell.item))
  }
  list.items = packs
}
