/*
 * Shows one purchase with its icon, frame, price and text, and leaves the buying to the callback
 * that came with it. SetSubData has to bring the purchase before InitUI runs; without one the
 * window stays unfilled and its button gets no handler.
 */
import type { StarStoneBuyDialogScene } from '../../../../generated/scenes'
import { Caption } from '../../../declarations/captions'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { FitLines } from '../../../ui/layout/FitText'
import { SetButtonTextIcon, SetIcon } from '../../../ui/resources/Icon'
import { UITool } from '../../../ui/UITool'
import { ItemIcon } from '../widgets/PriceTag'
import { QualityFrame } from '../widgets/screen_parts'

export interface Purchase {
  goods: {
    name: string
    icon_path: string
    quality: number
    desc: string
    consume_item_id: number
    consume_item_num: number
  }
  buy(): void
}

export interface StarStoneBuyDialog extends StarStoneBuyDialogScene {}

/** Asks before shells are spent on a star map or on stones. */
export class StarStoneBuyDialog extends H5BaseView {
  private purchase?: Purchase

  constructor() {
    super('StarStoneBuyDialog')
  }

  SetSubData(purchase?: Purchase): void {
    this.purchase = purchase
  }

  override InitUI(): void {
    if (!this.purchase) return
    // The callback is taken off its object and called alone, so it must not rely on "this".
    const { goods, buy } = this.purchase
    SetButtonTextIcon(this.btn_buy, Caption.Buy)
    SetIcon(this.item_wid, goods.icon_path)
    SetIcon(this.item_quality, QualityFrame(goods.quality))
    SetIcon(this.sp_money, ItemIcon(goods.consume_item_id))
    this.lb_price.text = UITool.FormatNum(goods.consume_item_num)
    this.lb_desc.text = goods.desc
    // Has to follow the text, since it fits what the label holds.
    FitLines(this.lb_desc)
    this.Tap(this.btn_buy, () => {
      buy()
      this.CloseView()
    })
  }
}
