import { assign, HBox, Picture, type UiNode } from '../../engine'
import { PlatformConfig } from '../../platform/platform_config'
import { RestPrices } from '../DoubleTap'
import { HoldAtlas } from '../resources/HoldAtlas'

const ATLAS = 'new_player_gift'

/** A price in real money, one picture a sign, in the middle of its parent. */
export class PriceDigits extends HBox {
  private price = 0

  constructor(parent: UiNode, price = 0) {
    super()
    this.centerX = this.centerY = 0
    HoldAtlas(this, ATLAS)
    parent.add(this)
    this.SetPrice(price)
  }

  /** What is free shows nothing. */
  SetPrice(price = 0): void {
    // A tap may still be meant for what stood there.
    if (price > 0 && price !== this.price) RestPrices()
    this.price = price
    for (const sign of [...this.children]) sign.destroy()
    if (price <= 0) return
    const digits = [...String(price)].map(sign => (sign === '.' ? 'dot' : sign))
    const is_unit_behind = PlatformConfig.DefaultLanguageInfo.language_path === 'zh'
    for (const name of is_unit_behind ? [...digits, 'money'] : ['money1', ...digits]) {
      this.add(assign(new Picture(), { skin: `${ATLAS}/${name}.png` }))
    }
  }
}

/** Shows a price in a holder, in place of the one that stood there. */
export function ShowPriceDigits(holder: UiNode, price: number | undefined): void {
  const digits = holder.children.find(child => child instanceof PriceDigits) ?? new PriceDigits(holder)
  digits.SetPrice(price)
}
