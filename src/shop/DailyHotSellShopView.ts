/*
 * Builds the shop's goods group by group, one group per frame, and keeps each cell with its goods.
 * A wallet change redraws the existing cells in place, so neither layout nor scroll position is
 * lost. A purchase passes the level and money checks here before the request goes to the server.
 */
import type { DailyHotSellShopViewScene } from '../../generated/scenes'
import { SetLabelString } from '../core/text/LabelStyle'
import { Lan } from '../core/text/Language'
import { UIFontStyleTemp } from '../core/text/UIFontStyle'
import { BagEventName } from '../declarations/events'
import { MoneyID } from '../declarations/money'
import { PublicClass } from '../declarations/PublicClass'
import { inks } from '../declarations/presentation'
import { GetGoodsPrice, GetNeededLevel, GetPriceIcon, ShopType } from '../declarations/shop'
import { assign, clock, Label, Picture, UiNode } from '../engine'
import { ItemCommonInfo } from '../role/ItemCommonInfo'
import { H5BaseView } from '../ui/base/H5BaseView'
import { Toast } from '../ui/Toast'
import { GOODS_CELL, GoodsCell } from '../ui/widgets/GoodsCell'
import { type HotSellGoods, type ShopData, ShopWord } from './ShopData'

const MAX_COL_NUM = 3
const LINE_HEIGHT = 280
const TITLE_HEIGHT = 64
/**
 * Measured from the top of the group, so the cells start just below the title.
 */
const FIRST_LINE_Y = 68
const BOTTOM_PADDING = 14
/** Between the title and the vines beside it. */
const TITLE_GAP = 14

/** A group's title with room for its cells below. */
class ShopKindItem extends UiNode {
  constructor(title: string, cells: readonly GoodsCell[]) {
    super()
    this.width = MAX_COL_NUM * GOODS_CELL.width
    // Seven cells need three lines: 3 × 280 + 64 + 14 = 918.
    this.height = Math.ceil(cells.length / MAX_COL_NUM) * LINE_HEIGHT + TITLE_HEIGHT + BOTTOM_PADDING
    const label = assign(new Label(), { width: this.width, height: TITLE_HEIGHT })
    assign(label, { align: 'center', valign: 'middle' })
    // The text must be set before the loop below, which measures it to place the pictures.
    SetLabelString(label, title, UIFontStyleTemp.SetColorSize(inks.first, 30))
    this.add(label)
    // First the left picture, then the right one, mirrored by the negative scale so that its
    // anchored edge also faces the title.
    for (const side of [1, -1]) {
      const x = this.width / 2 - side * (label.textWidth / 2 + TITLE_GAP)
      this.add(assign(new Picture(), { skin: 'shop/title1.png', anchorX: 1, scaleX: side, x, y: 14 }))
    }
    // Cell 4 lands in the second column of the second line, at y = 68 + 280 = 348.
    for (const [i, cell] of cells.entries()) {
      const line = Math.floor(i / MAX_COL_NUM)
      this.add(cell.moveTo((i % MAX_COL_NUM) * GOODS_CELL.width, FIRST_LINE_Y + line * LINE_HEIGHT))
    }
  }
}

export interface DailyHotSellShopView extends DailyHotSellShopViewScene {}

/** The goods for shells, in groups. */
export class DailyHotSellShopView extends H5BaseView {
  /**
   * Keeps the order in which cells were added: the guide takes the first one, and the search for
   * the sought item goes from the top.
   */
  readonly cells = new Map<GoodsCell, HotSellGoods>()

  constructor(private readonly data: ShopData) {
    super('DailyHotSellShopView')
  }

  /** For the guide: the first goods. */
  get next_btn(): UiNode | undefined {
    // Undefined until the first group has been added.
    return this.cells.keys().next().value?.btn_buy
  }

  override InitEvent(): void {
    this.Listen(BagEventName.MONEY_CHANGE, this.UpdateView)
  }

  /** A frame late, so that the window is there at once. */
  override OnNextFrame(): void {
    this.AddGroup(0, this.data.sought_item_id)
    // Cleared once taken, so that a later opening doesn't scroll to it again. The number travels
    // on as an argument.
    this.data.sought_item_id = 0
  }

  /**
   * Groups still to come aren't touched; they read the wallet when their turn comes.
   */
  UpdateView(): void {
    for (const [cell, goods] of this.cells) this.ShowGoods(cell, goods)
  }

  /** A group a frame: all at once would stutter. In the end the item that the player comes for is brought into sight. */
  private AddGroup(index: number, sought_item_id: number): void {
    // Running past the last group ends the chain. Scrolling waits until then, when the list has
    // its full height.
    const group = this.data.GetHotSellGroups()[index]
    if (!group) {
      const sought = [...this.cells.keys()].find(cell => this.cells.get(cell)!.item_id === sought_item_id)
      if (sought) this.list_panel.scrollY.value = sought.toNode(0, 0, this.box_groups).y
      return
    }
    const cells = group.goods.map(goods => {
      const cell = new GoodsCell()
      this.cells.set(cell, goods)
      this.ShowGoods(cell, goods)
      return cell
    })
    this.box_groups.add(new ShopKindItem(group.title, cells))
    clock.frames(1, this, this.AddGroup, index + 1, sought_item_id)
  }

  /**
   * Goods without a limit never sell out. The money check is for a single purchase; the chosen
   * count is checked when buying.
   */
  private ShowGoods(cell: GoodsCell, goods: HotSellGoods): void {
    const price = GetGoodsPrice(goods)
    const limit = this.data.GetShownLimit(ShopType.ST_LIMIT_BUY, goods)
    const is_sold_out = !!limit && limit.left <= 0
    cell.Show(this, {
      item_id: goods.item_id,
      item_num: goods.item_num,
      // The sizes of one item stand side by side.
      name: goods.item_num > 1 ? `${ItemCommonInfo.GetItemNameById(goods.item_id)} ×${goods.item_num}` : undefined,
      price,
      price_icon: GetPriceIcon(goods.price_type),
      is_short: PublicClass.MoneyCtrl.GetInstance().GetGold() < price,
      is_sold_out,
      note: is_sold_out ? Lan(this.data.GetShopBaseWord(ShopWord.Limit), limit.left, limit.most) : '',
      buy: () => PublicClass.ShopCtrl.GetInstance().OpenBuyView(goods, count => this.Buy(count, goods), null, 2),
    })
  }

  /** The limits are the server's to check: it tells how many are left. */
  private Buy(count: number, goods: HotSellGoods): void {
    // The level is checked first, so a player who is too low learns that and not that money is
    // short.
    const level = GetNeededLevel(goods)
    if (PublicClass.MainRoleInfo.GetInstance().GetLevel() < level) {
      const text = Lan(this.data.GetShopBaseWord(ShopWord.NeedLevel), level)
      Toast(text)
    } else if (PublicClass.ShopCtrl.GetInstance().CanPay(MoneyID.Gold, GetGoodsPrice(goods, count))) {
      // The server gets units, not purchases: 3 purchases with a buy_count of 5 are sent as 15.
      PublicClass.ShopCtrl.GetInstance().CSShopBuyReq(goods.item_id, goods.buy_count * count, ShopType.ST_LIMIT_BUY)
    }
  }
}
