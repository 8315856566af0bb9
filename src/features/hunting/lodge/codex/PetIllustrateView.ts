/*
 * Shows the codex books with the share of each that is caught, and leads to their sets and to the
 * list of bonuses. InitUI prepares the list and the buttons, then UpdateView fills in the books.
 * The treasure book has a box of its own, the others are list cells, and both kinds are drawn by
 * ShowBook.
 */
import type {
  PetIllustrateViewListBooksCell as BookCell,
  PetIllustrateViewScene,
} from '../../../../../generated/scenes'
import { UISoundType } from '../../../../core/SoundManager'
import { ConfigUIDepth } from '../../../../declarations/depths'
import { LodgeWord } from '../../../../declarations/features/lodge'
import { Handler } from '../../../../engine'
import { H5BaseView } from '../../../../ui/base/H5BaseView'
import { SetIcon } from '../../../../ui/resources/Icon'
import { ShowDot } from '../../../../ui/ShowDot'
import { WriteInRow } from '../../../../ui/widgets/GrowthRows'
import { data } from '../../screen_parts'
import { GetBasicConfig } from '../../tables'
import { OpenWindow } from '../../windows'
import { GetShare, Say } from '../parts'

export interface PetIllustrateView extends PetIllustrateViewScene {}

/** The codex: its books, and how much of each is caught. */
export class PetIllustrateView extends H5BaseView {
  constructor() {
    super('PetIllustrateView')
    this.depth = ConfigUIDepth.UI_UP
    this.is_need_black_bg = this.is_need_close_bg = true
  }

  override InitUI(): void {
    this.list_books.render = new Handler(this, (cell: BookCell<number>) => this.ShowBook(cell.child('book'), cell.item))
    this.Tap(this.btn_close, this.CloseView, UISoundType.UI_COMMON_VIEW)
    this.Tap(this.btn_attrs, () => OpenWindow('pet_illstrate_attr_view'))
    WriteInRow(this.btn_attrs, 'text', Say(LodgeWord.AllBonuses))
    this.UpdateView()
  }

  UpdateView(): void {
    const treasure = GetBasicConfig('treasure_illustrate_id')
    // The table has a row for each set, so a type can repeat: rows of types 1, 1 and 2 give the
    // books 1 and 2, in table order.
    const types = new Set(GetBasicConfig('illustrate_info').flatMap(([type]) => type))
    this.ShowBook(this.box_treasure, treasure)
    // Left out here, or the treasure book would appear twice.
    this.list_books.items = [...types].filter(type => type !== treasure)
  }

  private ShowBook(book: PetIllustrateViewScene['box_treasure'], type: number): void {
    const { name = '', icon_path } = GetBasicConfig('illustrate_resource_conifg')[type] ?? {}
    const { caught, total, has_new } = data().GetIllustrateCount(type)
    // 3 caught of 12 fill the bar to 0.25, and the count reads 3/12.
    book.child('bar').value = GetShare(caught, total)
    SetIcon(book.child('cover'), icon_path)
    WriteInRow(book, 'name', name)
    WriteInRow(book, 'count', `${caught}/${total}`)
    ShowDot(book, has_new)
    this.Tap(book, () => OpenWindow('pet_illstrate_fetters_view', type))
  }
}
