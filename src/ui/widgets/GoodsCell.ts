import { SetLabelString } from '../../core/text/LabelStyle'
import { UIFontStyleTemp } from '../../core/text/UIFontStyle'
import { PublicClass } from '../../declarations/PublicClass'
import { inks, outlines } from '../../declarations/presentation'
import { assign, Button, HBox, Label, Picture, RichText, UiNode } from '../../engine'
import { ItemCommonInfo } from '../../role/ItemCommonInfo'
import type { H5BaseView } from '../base/H5BaseView'
import { FitLines, FitText } from '../layout/FitText'
import { OnTap } from '../OnTap'
import { HoldAtlas } from '../resources/HoldAtlas'
import { SetIcon } from '../resources/Icon'
import { UITool } from '../UITool'
import { PriceStyle } from './CostLine'
import type { GridObjectBase } from './cells/GridObjectBase'
import { ShowReady } from './ShowReady'

export const GOODS_CELL = { width: 204, height: 287 }
/** Where the button stands, for cells that put one of their own there. */
export const GOODS_BUTTON = { x: 22, y: 206 }

const TEXT = { x: 12, width: 180, align: 'center', valign: 'middle' } satisfies Partial<Label>
const BADGE = 'shop/add_bg.png'
const BADGE_SIZE = 76
/** The button without its foot. */
const FACE_HEIGHT = 54

export interface GoodsLook {
  item_id: number
  item_num: number
  /** In place of the item's own. */
  name?: string
  /** A text for real money. */
  price: number | string
  price_icon?: string
  /** The player has too little to pay. */
  is_short?: boolean
  /** A line below the name, such as a limit. */
  note?: string
  /** The button is grey and the note red; a tap still counts, so that the player can be told why. */
  is_sold_out?: boolean
  /** A few letters on a rosette, such as a discount. */
  badge?: string
  badge_skin?: string
  buy(): void
}

/** One offer of a shop: item, name, a note and the price on its button. Fit to be the cell of a list. */
export class GoodsCell extends UiNode {
  readonly btn_buy = assign(new Button(), { skin: 'rsl_img/btn1-4_s.png', ...GOODS_BUTTON })
  readonly lb_item_name = assign(new Label(), TEXT, { y: 134, height: 30, wrap: true })
  readonly lb_limit = assign(new Label(), TEXT, { y: 166, height: 26 })
  readonly lb_price = new Label()
  private readonly money_sp = assign(new Picture(), { width: 42, height: 42 })
  private readonly item_wid = new UiNode().moveTo(53, 28)
  private readonly img_badge = assign(new Picture(), { x: 128 })
  private readonly lb_badge = assign(new Label(), TEXT, {
    x: BADGE_SIZE / 2,
    y: BADGE_SIZE / 2,
    width: BADGE_SIZE - 16,
    height: 28,
    anchorX: 0.5,
    anchorY: 0.5,
    rotation: -36,
  })

  constructor() {
    super()
    Object.assign(this, GOODS_CELL)
    HoldAtlas(this, 'shop')
    const price = assign(new HBox(), { space: 4, align: 'middle' as const, height: FACE_HEIGHT, centerX: 0 })
    this.add(assign(new Picture(), { skin: 'shop/bg1.png' }))
    this.add(this.item_wid).add(this.lb_item_name).add(this.lb_limit).add(this.img_badge.add(this.lb_badge))
    this.add(this.btn_buy.add(price.add(this.money_sp).add(this.lb_price)))
  }

  /** Nothing of the offer shown before stays. Gives the item's cell, whose tap tells what the item is. */
  Show(view: Pick<H5BaseView, 'scene_name' | 'view_key'>, look: GoodsLook): GridObjectBase | null {
    const { item_id, item_num, note = '', badge = '', badge_skin = BADGE, is_sold_out = false } = look
    const name = look.name ?? ItemCommonInfo.GetItemNameById(item_id) ?? ''
    SetLabelString(this.lb_item_name, name, UIFontStyleTemp.SetColorSize(inks.first, 24))
    SetLabelString(this.lb_limit, note, UIFontStyleTemp.SetColorSize(is_sold_out ? inks.bad : inks.second, 20))
    SetLabelString(this.lb_badge, badge, UIFontStyleTemp.SetColorSize(inks.onColor, 22).SetStroke(outlines.red))
    FitLines(this.lb_item_name)
    for (const label of [this.lb_limit, this.lb_badge]) FitText(label)
    this.img_badge.visible = !!badge
    this.img_badge.skin = badge_skin
    this.ShowPrice(look)
    const item = ItemCommonInfo.CreateItemInfo(item_id, item_num)
    const grid = PublicClass.GridPoolManager.GetInstance().ShowItem(view, this.item_wid, item)
    grid?.SetDefaultClickEvent()
    return grid
  }

  private ShowPrice({ price, price_icon = '', is_short = false, is_sold_out = false, buy }: GoodsLook): void {
    SetIcon(this.money_sp, price_icon)
    this.money_sp.visible = !!price_icon
    const text = typeof price === 'number' ? UITool.FormatNumWord(price) : price
    SetLabelString(this.lb_price, text, PriceStyle(28, is_short))
    ShowReady(this.btn_buy, !is_short)
    this.btn_buy.gray = is_sold_out
    OnTap(this.btn_buy, buy)
  }
}

/** An offer with a rich text in the note's place, for how many are left. */
export class LimitedGoodsCell extends GoodsCell {
  readonly rlb_limit = assign(new RichText(), {
    y: 166,
    width: GOODS_CELL.width,
    height: 26,
    align: 'center' as const,
    valign: 'middle' as const,
  })

  constructor() {
    super()
    this.add(this.rlb_limit)
  }
}
