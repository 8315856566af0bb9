import { type Button, type Cell, Handler, type Label, type List, type UiNode, type With } from '../../engine'
import { OnTap } from '../OnTap'
import { WriteInRow } from './GrowthRows'

type SiftButton = With<{ text: Label }, Button>
type SiftCell = With<{ btn_sift: SiftButton }, Cell>

/** The members that `siftBar` of the kit gives a scene. */
export interface SiftParts {
  btn_sift: SiftButton
  sift_bg1: UiNode
  img_sift_list: UiNode
  sift_list: List<SiftCell>
  btn_sort: SiftButton
  sift_bg2: UiNode
  img_sift_list_2: UiNode
  sift_list_2: List<SiftCell>
}

export interface PagerParts {
  btn_last_page: Button
  btn_next_page: Button
  lab_page_num: Label
}

export interface Filter {
  /** By the filter's value; 0 lets everything pass. */
  labels: readonly string[]
  /** On the button while everything passes, in place of the first label. */
  all?: string
}

/** Which taps on an option close its drop-down. */
export type Closing = 'on_change' | 'always' | 'never'

const OPTION_SKIN = 'rsl_img/btn-wood_xs.png'
const CHOSEN_SKIN = 'rsl_img/btn-gold_xs.png'

class DropDown {
  value = 0

  constructor(
    private readonly parts: { button: SiftButton; backdrop: UiNode; sheet: UiNode; list: List<SiftCell> },
    private readonly filter: Filter,
    private readonly changed: () => void,
    private readonly closing: Closing,
  ) {
    OnTap(parts.button, () => this.Show(!parts.sheet.visible))
    OnTap(parts.backdrop, () => this.Show(false))
    parts.list.render = new Handler(this, this.ShowOption)
    this.ShowValue()
  }

  Show(is_open: boolean): void {
    this.parts.sheet.visible = this.parts.backdrop.visible = is_open
  }

  private ShowValue(): void {
    const { labels, all } = this.filter
    WriteInRow(this.parts.button, 'text', (this.value === 0 && all) || (labels[this.value] ?? ''))
    this.parts.list.items = [...labels]
  }

  private ShowOption(cell: SiftCell, value: number): void {
    const button = cell.child('btn_sift')
    button.skin = value === this.value ? CHOSEN_SKIN : OPTION_SKIN
    WriteInRow(button, 'text', this.filter.labels[value]!)
    OnTap(button, () => this.Choose(value))
  }

  private Choose(value: number): void {
    const is_new = value !== this.value
    if (this.closing === 'always' || (this.closing === 'on_change' && is_new)) this.Show(false)
    if (!is_new) return
    this.value = value
    this.ShowValue()
    this.changed()
  }
}

/** The two filters of a `siftBar`. Both begin at 0. */
export class Sifts {
  private readonly drop_downs: [DropDown, DropDown]

  constructor(
    view: SiftParts,
    filters: readonly [Filter, Filter],
    changed: () => void,
    closing: Closing = 'on_change',
  ) {
    const first = { button: view.btn_sift, backdrop: view.sift_bg1, sheet: view.img_sift_list, list: view.sift_list }
    const second = {
      button: view.btn_sort,
      backdrop: view.sift_bg2,
      sheet: view.img_sift_list_2,
      list: view.sift_list_2,
    }
    this.drop_downs = [
      new DropDown(first, filters[0], changed, closing),
      new DropDown(second, filters[1], changed, closing),
    ]
  }

  get values(): [number, number] {
    return [this.drop_downs[0].value, this.drop_downs[1].value]
  }

  Close(): void {
    for (const drop_down of this.drop_downs) drop_down.Show(false)
  }
}

/** Shows a long list page by page. `turned` redraws the list with what `Take` then gives. */
export class Pager {
  private page = 0
  private page_count = 1

  constructor(
    private readonly view: PagerParts,
    private readonly page_size: number,
    private readonly turned: () => void,
  ) {
    OnTap(view.btn_last_page, () => this.Turn(-1))
    OnTap(view.btn_next_page, () => this.Turn(1))
  }

  /** What is on the shown page. A list that has shrunk below that page shows its last one. */
  Take<T>(items: readonly T[]): T[] {
    const { view, page_size } = this
    this.page_count = Math.max(1, Math.ceil(items.length / page_size))
    this.page = Math.min(this.page, this.page_count - 1)
    view.lab_page_num.text = `${this.page + 1}/${this.page_count}`
    view.btn_last_page.gray = !this.HasPage(this.page - 1)
    view.btn_next_page.gray = !this.HasPage(this.page + 1)
    return items.slice(this.page * page_size, (this.page + 1) * page_size)
  }

  /** The next `Take` gives the first page. */
  Reset(): void {
    this.page = 0
  }

  private HasPage(page: number): boolean {
    return page >= 0 && page < this.page_count
  }

  private Turn(step: number): void {
    if (!this.HasPage(this.page + step)) return
    this.page += step
    this.turned()
  }
}
