/*
 * Shows the gems of each suit for one star at a time, chosen by a row of tabs. ShowStar is the one
 * way in, both at opening and on a tap: it fills the list and marks the tab, and UpdateCell then
 * draws each suit. The chosen star is not stored.
 */
import type { GemstoneIllustratedViewListSuitCell, GemstoneIllustratedViewScene } from '../../../generated/scenes'
import { ConfigUIDepth } from '../../declarations/depths'
import { GemWord } from '../../declarations/features/gemstones'
import { Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteWithin } from '../../ui/layout/FitText'
import { ShowRewards } from '../../ui/widgets/rewards/RewardCells'
import type { GemstoneData } from './GemstoneData'
import { ShowSwitch, Word } from './screen_parts'

const CELL_SPACE = 8

export interface GemstoneIllustratedView extends GemstoneIllustratedViewScene {}
/** The gems of every suit, by their stars. */
export class GemstoneIllustratedView extends H5BaseView {
  constructor(private readonly data: GemstoneData) {
    super('GemstoneIllustratedView')
    this.depth = ConfigUIDepth.UI_MID
    this.is_need_black_bg = true
  }

  override InitUI(): void {
    this.list_suit.render = new Handler(this, this.UpdateCell)
    this.ShowStar(0)
  }

  override InitEvent(): void {
    // A tab's place among the children is its star index, so the order of the tabs in the scene
    // must follow the order of the stars in the data.
    for (const [star_index, tab] of this.box_tabs.children.entries()) this.Tap(tab, () => this.ShowStar(star_index))
    this.Tap(this.btn_close, this.CloseView)
  }

  private ShowStar(star_index: number): void {
    // Empty rows are dropped, so a cell's place in the list does not tell which suit it shows.
    this.list_suit.items = this.data.GetIllustratedData(star_index).filter(Boolean)
    for (const [index, tab] of this.box_tabs.children.entries()) {
      // All tabs are redrawn so that the one chosen before loses its mark. Index 0 is labelled as
      // star 1.
      ShowSwitch(tab, Word(GemWord.StarTab, index + 1), index === star_index)
    }
  }

  private UpdateCell(cell: GemstoneIllustratedViewListSuitCell<[string, ...number[]]>): void {
    // A row is the suit's name followed by its item ids. A name with two ids gives two item cells,
    // each with a count of 1.
    const [name, ...item_ids] = cell.item
    WriteWithin(cell.lbl_name, name)
    ShowRewards(
      this,
      cell.item_box,
      item_ids.map(item_id => [item_id, 1]),
      { space: CELL_SPACE },
    )
  }
}
