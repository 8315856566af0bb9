/*
 * Shows the bag as a scrolling grid with a capacity label, a tidy button and a close button. The
 * list is built on the first display and afterwards only refilled from the shared storage. Bag
 * events schedule a redraw of both grid and label, while the buttons pass their work on to the
 * protocol class and the controller.
 */
import type { BagViewScene } from '../../generated/scenes'
import { Lan } from '../core/text/Language'
import { SetLabelStringEx } from '../core/text/TextMarkup'
import { ConfigUIDepth } from '../declarations/depths'
import { BagEventName } from '../declarations/events'
import { PublicClass } from '../declarations/PublicClass'
import { assign, type Cell, clock, type List, Picture, UiNode } from '../engine'
import { H5BaseView } from '../ui/base/H5BaseView'
import { VScrollSVCreater } from '../ui/layout/SVCreater'
import type { BagCtrl, BagData } from './BagCtrl'
import type { ItemCommonInfo } from './ItemCommonInfo'

const COLUMNS = 5
const ROWS = 7
const CELL_SIZE = 134
/**
 * Inset of the ground and of the item grid alike, so they line up. It leaves 134 - 2 * 17 = 100 in
 * the middle of a cell.
 */
const GRID_POS = 17
const CAPACITY_WORD = '1'

/** One slot of the bag: the ground shows while it is empty. */
class GoodsCell extends UiNode {
  constructor() {
    super()
    this.width = this.height = CELL_SIZE
    this.add(assign(new Picture(), { skin: 'rsl_frame/quality_bg.png', x: GRID_POS, y: GRID_POS }))
  }
}

/**
 * Merged with the class below, this gives the compiler the types of scene nodes such as
 * `tidy_btn`; it creates nothing at run time.
 */
export interface BagView extends BagViewScene {}

/** Everything in the bag, slot by slot. */
export class BagView extends H5BaseView {
  private goods_list: List | null = null

  constructor(
    private readonly bag_ctrl: BagCtrl,
    private readonly bag_data: BagData,
  ) {
    super('BagView')
    this.depth = ConfigUIDepth.UI_MID + 1
    this.is_need_black_bg = true
  }

  override InitUI(): void {
    this.UpdateCapacity()
  }

  override InitEvent(): void {
    this.tidy_btn.on('tap', this, this.OnTidy)
    this.btn_close.on('tap', this, this.OnClickClose)
    this.Listen(BagEventName.CHANGE_WITH_PARAMS, this.UpdateAllGoods)
    this.Listen(BagEventName.BAG_TOTAL_UPDATE, this.UpdateAllGoods)
  }

  override OnDisplay(): void {
    this.UpdateGoodSV()
  }

  /** However much changes in a frame, the screen is drawn anew once. */
  private UpdateAllGoods(): void {
    clock.later(this, this.UpdateGoodSV)
    clock.later(this, this.UpdateCapacity)
  }

  private UpdateGoodSV(): void {
    this.goods_list ??= VScrollSVCreater(this, this.item_win, COLUMNS, ROWS, GoodsCell, this.GoodsListRenderFunc)
    // Free slots show too.
    const slots = this.bag_data.GetItemList()
    // With 3 slots held and a capacity of 50, there are 50 entries, the last 47 undefined. Should
    // the storage hold more slots than the capacity, the longer length wins and none is cut off.
    const length = Math.max(slots.length, this.bag_ctrl.GetMaxCapacity())
    this.goods_list.items = Array.from({ length }, (_, i) => slots[i])
  }

  private GoodsListRenderFunc(cell: Cell<ItemCommonInfo | undefined>): void {
    // Empty slots are passed on as undefined too, and the calls below are skipped when no grid
    // comes back.
    const grid = PublicClass.GridPoolManager.GetInstance().ShowItem(this, cell, cell.item)
    grid?.SetDefaultClickEvent()
    grid?.SetPosition(GRID_POS, GRID_POS)
  }

  private UpdateCapacity(): void {
    const words = this.bag_ctrl.GetBagWordsConfig()?.[CAPACITY_WORD]
    // The used count goes in before the maximum, so the configured text has to take them in that
    // order.
    SetLabelStringEx(this.capacity_lab, Lan(words, this.bag_ctrl.GetUseCapacity(), this.bag_ctrl.GetMaxCapacity()))
  }

  private OnTidy(): void {
    // Only sends the request. The grid changes when one of the bag events arrives.
    PublicClass.ProtocalItem.GetInstance().ReOrangizeBagReq()
  }

  private OnClickClose(): void {
    this.bag_ctrl.CloseBagView()
  }
}
