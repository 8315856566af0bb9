import { SetLabelString } from '../../../core/text/LabelStyle'
import { PublicClass } from '../../../declarations/PublicClass'
import { assign, type Button, HBox, Label, Picture, type UiNode } from '../../../engine'
import { GetItemConfig } from '../../../role/ItemConfig'
import { SetIcon } from '../../../ui/resources/Icon'
import { UITool } from '../../../ui/UITool'
import { GetOwnedNum, PriceStyle } from '../../../ui/widgets/CostLine'
import { ShowReady } from '../../../ui/widgets/ShowReady'

/** The foot of a button, below its face. */
const FOOT = 8

export function ItemIcon(item_id: number): string {
  const config = GetItemConfig(item_id)
  return config ? PublicClass.GridCtrl.GetInstance().GetIconResByIconID(config.icon) : ''
}

class PriceTag extends HBox {
  readonly img = assign(new Picture(), { x: 3, y: 3, width: 36, height: 36 })
  readonly lbl = new Label()

  constructor(parent: UiNode) {
    super()
    assign<HBox>(this, { space: 8, align: 'middle', height: parent.height - FOOT, centerX: 0 })
    // Star dust is as golden as the button.
    const disc = assign(new Picture(), { skin: 'star_stone/price_disc.png', width: 42, height: 42 })
    parent.add(this.add(disc.add(this.img)).add(this.lbl))
  }
}

/** Writes a price on a button's face, red on wood where the player has too little. */
export function ShowPrice(button: Button, item_id: number, price: number, face: UiNode = button): UiNode {
  const tag = face.children.find(child => child instanceof PriceTag) ?? new PriceTag(face)
  const is_short = GetOwnedNum(item_id) < price
  SetIcon(tag.img, ItemIcon(item_id))
  SetLabelString(tag.lbl, UITool.FormatNum(price), PriceStyle(26, is_short))
  ShowReady(button, !is_short)
  return tag
}
