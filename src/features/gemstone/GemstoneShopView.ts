/*
 * Lists the goods of one suit at a time under a sliding row of tabs, and asks the server for the
 * one that is bought. The pool is read once at opening; the chosen tab picks the row of it that
 * fills the goods list and settles which money is shown. Goods are passed around by their index,
 * because tab index and goods index together are what the request names. Whether goods are locked
 * is worked out afresh whenever their cell is drawn.
 */
import type { GemstoneShopViewListTabCell, GemstoneShopViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { Lan } from '../../core/text/Language'
import { ConfigUIDepth } from '../../declarations/depths'
import { type GemGoods, GemWord } from '../../declarations/features/gemstones'
import { PublicClass } from '../../declarations/PublicClass'
import { type Cell, Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { GridTipObject } from '../../ui/GridTipObject'
import { UITool } from '../../ui/UITool'
import { CheckCost, GetOwnedNum, LackWord } from '../../ui/widgets/CostLine'
import { GoodsCell } from '../../ui/widgets/GoodsCell'
import { ShowTab } from '../../ui/windows/TabButton'
import type { GemstoneCtrl } from './GemstoneCtrl'
import type { GemstoneData } from './GemstoneData'
import { Say, Word } from './screen_parts'

const WORD_CLOSE_HINT = 40013
const MONEY_PLACE = [25, 224] as const
const TABS_IN_SIGHT = 5
const SLIDE_MS = 250

export interface GemstoneShopView extends GemstoneShopViewScene {}
/** Sells gems suit by suit, as far as the mine is cleared. */
export class GemstoneShopView extends H5BaseView {
  private pool_list: (readonly GemGoods[])[] = []
  private cur_tab_index = 0
  private money_grid!: GridTipObject

  constructor(
    private readonly ctrl: GemstoneCtrl,
    private readonly data: GemstoneData,
  ) {
    super('GemstoneShopView')
    this.depth = ConfigUIDepth.UI_MID
    this.is_need_black_bg = true
    this.is_need_close_bg = true
  }

  override InitUI(): void {
    SetLabelString(this.lb_tips, Lan(WORD_CLOSE_HINT))
    this.pool_list = this.data.GetShopItemPool()
    this.money_grid = new GridTipObject(this, 0).moveTo(...MONEY_PLACE)
    this.list_item.cell = GoodsCell
    this.list_item.render = new Handler(this, this.UpdateGoodsCell)
    this.list_tab.render = new Handler(this, this.UpdateTabCell)
    // Up to five tabs fit without sliding, so the arrows appear from the sixth on.
    this.btn_last_tabs.visible = this.btn_next_tabs.visible = this.pool_list.length > TABS_IN_SIGHT
    // Needs the pool, the money grid and both render handlers from the lines above, as it fills
    // the lists and writes the money. The arrows follow, since they read how far the filled row
    // can scroll.
    this.SwitchTab(0)
    this.UpdateArrows()
  }

  override InitEvent(): void {
    this.Tap(this.btn_close, this.CloseView)
    this.Tap(this.btn_last_tabs, () => this.SlideTabs(-1))
    this.Tap(this.btn_next_tabs, () => this.SlideTabs(1))
    this.list_tab.scroller.on('scroll', this, this.UpdateArrows)
  }

  UpdateView(): void {
    const goods = this.pool_list[this.cur_tab_index] ?? []
    // The money of the first goods present stands for the whole tab; a tab without goods hides the
    // grid.
    const money_id = goods.find(Boolean)?.[2][0]
    this.list_item.items = [...goods.keys()]
    this.money_grid.visible = !!money_id
    if (money_id) this.money_grid.ChangeGridTipInfo(money_id, GetOwnedNum(money_id))
  }

  private SlideTabs(direction: number): void {
    const { scroller, width } = this.list_tab
    // Turns the scroll position into pages, moves one page and counts in tabs again: one tab
    // scrolled is 0.2 pages, so a step forward gives 1.2 * 5 = 6. With 8 suits the clamp below
    // makes that 3, which leaves the last five in sight.
    const first = Math.round((scroller.value / width + direction) * TABS_IN_SIGHT)
    this.list_tab.scrollTo(Math.max(0, Math.min(first, this.pool_list.length - TABS_IN_SIGHT)), SLIDE_MS)
  }

  private UpdateArrows(): void {
    const { value, max } = this.list_tab.scroller
    this.btn_last_tabs.gray = value <= 0
    this.btn_next_tabs.gray = value >= max
  }

  private SwitchTab(tab_index: number): void {
    // Has to be set before the lists are filled, because the tab and goods cells read it while
    // they are drawn.
    this.cur_tab_index = tab_index
    this.list_tab.items = this.pool_list
    this.UpdateView()
  }

  private UpdateTabCell({ btn_tab }: GemstoneShopViewListTabCell, index: number): void {
    // Suit ids count from 1 and tabs from 0, so the first tab names suit 1.
    ShowTab(btn_tab, this.data.GetSuitNameBySuitId(index + 1), index === this.cur_tab_index)
    this.Tap(btn_tab, () => this.SwitchTab(index))
  }

  private UpdateGoodsCell(cell: GoodsCell & Cell<number>): void {
    const index = cell.item
    const [item_id, need, [money_id, price]] = this.pool_list[this.cur_tab_index]![index]!
    // Locked goods borrow the look of sold-out ones, with a note naming the chapter they need; a
    // tap on them answers with words and sends nothing.
    const is_locked = !this.data.HasReached(need)
    const chapter = UITool.AnyNumToWord(need[0])
    cell.Show(this, {
      item_id,
      item_num: 1,
      price,
      price_icon: PublicClass.BagCtrl.GetInstance().GetItemIcon36ById(money_id),
      is_short: GetOwnedNum(money_id) < price,
      note: is_locked ? Word(GemWord.GoodsLocked, chapter) : '',
      is_sold_out: is_locked,
      buy: () => {
        // The lock is judged before the money, so a player who lacks both hears about the chapter.
        if (is_locked) Say(GemWord.GoodsRefused, chapter)
        else if (CheckCost(money_id, price, LackWord.Item)) this.ctrl.OnShopBuyReq(this.cur_tab_index, index)
      },
    })
  }
}
