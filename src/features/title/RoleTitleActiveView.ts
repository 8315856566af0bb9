/*
 * Lists the titles of one collection with the progress towards each and a mark on those obtained.
 * SetSubData chooses the collection but redraws nothing, so it has to run before InitUI or be
 * followed by UpdateView. UpdateView hands the config rows to the list, whose renderer,
 * UpdateCell, fills a cell from the title data.
 */
import type { RoleTitleActiveViewListTitleCell, RoleTitleActiveViewScene } from '../../../generated/scenes'
import { MultTitleType, TitleType, TitleWord } from '../../declarations/features/titles'
import { Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { ShowTitleBadge } from '../../ui/widgets/RoleTitleObject'
import { ProgressOf, type RoleTitleData } from './RoleTitleData'

export interface RoleTitleActiveView extends RoleTitleActiveViewScene {}
/** The titles that winning a mode's title again and again earns, and how far the role is. */
export class RoleTitleActiveView extends H5BaseView {
  private _type = MultTitleType.MTT_CHALLENGE

  constructor(private readonly data: RoleTitleData) {
    super('RoleTitleActiveView')
  }

  SetSubData(type = MultTitleType.MTT_CHALLENGE): void {
    this._type = type
  }

  override InitUI(): void {
    // Set before UpdateView assigns the items, so that the list can already fill its cells.
    this.list_title.render = new Handler(this, this.UpdateCell)
    this.UpdateView()
  }

  UpdateView(): void {
    this.list_title.items = this.data.GetMultTitleConfig(this._type)
  }

  private UpdateCell(cell: RoleTitleActiveViewListTitleCell, place: number): void {
    const { data } = this
    const [target, [needed, enough], desc] = data.GetMultTitleConfig(this._type)[place]!
    const count = data.GetTitleActiveCount(needed)
    const { text, fraction } = ProgressOf(count, 0, enough)
    const mark = cell.child('img_got')
    ShowTitleBadge(cell.child('box_title'), target, data.cur_task_type)
    WriteInRow(cell, 'lbl_desc', desc)
    WriteInRow(cell, 'lbl_num', text)
    cell.child('img_pro').value = fraction
    WriteInRow(mark, 'lbl_got', data.GetWords(TitleWord.Obtained))
    // Both must hold: with 3 wins needed and 5 counted, the mark still waits until the target
    // title itself is active.
    mark.visible = count >= enough && data.IsActivateTitle(TitleType.TT_FOREVER, target)
  }
}
