/*
 * Lists every title of the table in two groups, the owned ones before the others, and shows the
 * details of the chosen one. InitUI settles the order and the first choice once; from then on
 * UpdateView redraws the screen from RoleTitleData and the current choice. A tap on an entry
 * clears its reminder, moves the choice and runs UpdateView again. Putting a title on only sends a
 * request, and nothing here changes the worn title by itself.
 */
import type { RoleTitleViewListLeftTitleCell, RoleTitleViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { type RoleTitleItem, TitleWord } from '../../declarations/features/titles'
import { PublicClass } from '../../declarations/PublicClass'
import { Handler } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { BeginAtDot, ShowDot } from '../../ui/ShowDot'
import { ShowAttrRows } from '../../ui/widgets/AttrRows'
import { WriteInRow } from '../../ui/widgets/GrowthRows'
import { ShowTitleBadge } from '../../ui/widgets/RoleTitleObject'
import { ProtocalRoleTitle } from './ProtocalRoleTitle'
import type { RoleTitleData } from './RoleTitleData'

/**
 * Just the two fields that name a title, so that owned items from the data and pairs built from
 * the table fit in one list.
 */
type Title = Pick<RoleTitleItem, 'type' | 'index'>
/** A title, or the heading above a group of them. */
type Entry = Title | string

/**
 * Merges with the class below, which gives it the typed children of the scene without declaring
 * them as fields.
 */
export interface RoleTitleView extends RoleTitleViewScene {}
/** All titles, the owned ones first: what each gives, how it is earned, and which one is worn. */
export class RoleTitleView extends H5BaseView {
  /** As they stood at the opening, so that nothing moves under the player's finger. */
  private show_title_list: Entry[] = []
  /**
   * One of the very objects in show_title_list, because the rows compare by identity: a copy with
   * equal fields would not be marked. Undefined if there are no titles.
   */
  private selected: Title | undefined

  constructor(private readonly data: RoleTitleData) {
    super('RoleTitleView')
  }

  override InitUI(): void {
    const { data } = this
    const words = [
      [this.lbl_attr_add, TitleWord.Attrs],
      [this.lbl_total_add, TitleWord.AllAttrs],
      [this.lbl_none, TitleWord.NoTotal],
      [this.lbl_none_right, TitleWord.NoAttrs],
      [this.lbl_none_title, TitleWord.NoTitle],
      [this.lbl_put_on, TitleWord.Wear],
    ] as const
    for (const [label, word] of words) SetLabelString(label, data.GetWords(word))

    // A title's type and index are its places in the nested table: the second title of the first
    // list becomes type 0, index 1.
    const all = data
      .GetBasicConfig('role_title_info')
      .flatMap((list, type) => list.map((_, index) => ({ type, index })))
    const owned = data.active_title_list
    const others = all.filter(({ type, index }) => !data.IsActivateTitle(type, index))
    // Both headings count against the whole table: with 3 of 20 titles owned, they end in (3/20)
    // and (17/20).
    const group = (word: TitleWord, titles: Title[]) => [
      `${data.GetWords(word)} (${titles.length}/${all.length})`,
      ...titles,
    ]
    this.show_title_list = [...group(TitleWord.Owned, owned), ...group(TitleWord.NotOwned, others)]
    this.selected = owned[0] ?? others[0]
    this.list_left_title.render = new Handler(this, this.UpdateEntry)
    this.list_left_title.items = this.show_title_list
    BeginAtDot(this.list_left_title, (entry: Entry) => typeof entry !== 'string' && data.NeedTitleRemind(entry.index))
    this.UpdateView()
  }

  override InitEvent(): void {
    this.Tap(this.btn_put_on, this.ClickPutOn)
  }

  UpdateView(): void {
    const { data } = this
    ShowAttrRows(this.list_down_attr, this.lbl_none, data.GetTitleAttrSums(), 'GetAttrName')
    // A negative index means that no title is worn; the note and the badge take turns.
    this.lbl_none_title.visible = data.put_on_index < 0
    this.box_title.visible = !this.lbl_none_title.visible
    ShowTitleBadge(this.box_title, data.put_on_index, data.cur_task_type)
    this.list_left_title.refresh()
    if (this.selected) this.ShowDetail(this.selected)
  }

  private ShowDetail({ type, index }: Title): void {
    const { data } = this
    const is_owned = data.IsActivateTitle(type, index)
    ShowTitleBadge(this.box_chosen, index)
    ShowAttrRows(this.box_right_attrs, this.lbl_none_right, data.GetTitleAttrList(type, index), 'GetAttrName')
    // An owned title that isn't worn gets the button. Otherwise the text shows in its place: the
    // word for a worn title, or how to obtain one that isn't owned.
    this.btn_put_on.visible = is_owned && index !== data.put_on_index
    this.lbl_get_desc.visible = !this.btn_put_on.visible
    const obtain = data.GetTitleConfigByIndex(type, index)?.obtain ?? ''
    SetLabelString(this.lbl_get_desc, is_owned ? data.GetWords(TitleWord.Worn) : obtain)
  }

  /**
   * Headings and titles share one kind of cell. The label is written in both cases, with an empty
   * text for a title, so that no heading lingers in a cell that changes its use.
   */
  private UpdateEntry(cell: RoleTitleViewListLeftTitleCell, place: number): void {
    const { data } = this
    const entry = this.show_title_list[place]!
    const button = cell.child('select_btn')
    button.visible = typeof entry !== 'string'
    WriteInRow(cell, 'lbl_get', typeof entry === 'string' ? entry : '')
    if (typeof entry === 'string') return
    const { type, index } = entry
    ShowTitleBadge(button.child('box_title'), index)
    button.child('img_select').visible = entry === this.selected
    button.child('img_unlock').visible = !data.IsActivateTitle(type, index)
    button.child('img_is_put_on').visible = index === data.put_on_index
    ShowDot(button, data.NeedTitleRemind(index))
    this.Tap(button, () => {
      // The reminder goes first, so that the redraw below already leaves out the dot.
      PublicClass.RoleTitleCtrl.GetInstance().DeleteTitleRemind(index)
      this.selected = entry
      this.UpdateView()
    })
  }

  /** The button shows for owned titles only. */
  private ClickPutOn(): void {
    if (this.selected) ProtocalRoleTitle.GetInstance().CSPutOnTitle(this.selected.type, this.selected.index)
  }
}
