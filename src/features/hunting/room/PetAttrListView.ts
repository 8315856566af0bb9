/*
 * Lists pairs of name and value that the opener supplies, or shows a notice when there are none.
 * SetSubData keeps the pairs, and InitUI and the row renderer read them from there, so they have
 * to be set before InitUI runs; without them the list counts as empty.
 */
import type { PetAttrListViewListAttrCell, PetAttrListViewScene } from '../../../../generated/scenes'
import { HuntWord } from '../../../declarations/features/hunting'
import { Handler } from '../../../engine'
import { GameUtil } from '../../../platform/GameUtil'
import { H5BaseView } from '../../../ui/base/H5BaseView'
import { FitHeight } from '../../../ui/layout/FitHeight'
import { WriteFitted } from '../../../ui/layout/FitText'
import { Write } from '../screen_parts'

const [SIZE, ENGLISH_SIZE] = [24, 18]

export type AttrListData = [name: string, value: string][]

export interface PetAttrListView extends PetAttrListViewScene {}

/** The attributes that it is handed: those of the hunt, or what the kept animals lend. */
export class PetAttrListView extends H5BaseView {
  private lines: AttrListData = []

  constructor() {
    super('PetAttrListView')
  }

  SetSubData(lines: AttrListData = []): void {
    this.lines = lines
  }

  override InitUI(): void {
    Write(this.lbl_title, HuntWord.Attributes)
    Write(this.lbl_empty, HuntWord.NoAttributes)
    this.lbl_empty.visible = this.lines.length === 0
    this.list_attr.render = new Handler(this, this.ShowLine)
    this.list_attr.items = this.lines
    // Comes after the items are set, since the height follows from the list's length.
    FitHeight(this, this.list_attr, this.list_attr.length)
  }

  private ShowLine(cell: PetAttrListViewListAttrCell, index: number): void {
    // The rows come from the same array, so the index finds a pair.
    const [name, value] = this.lines[index]!
    const size = GameUtil.IsENPlatform() ? ENGLISH_SIZE : SIZE
    WriteFitted(cell.child('name'), name, size)
    WriteFitted(cell.child('value'), value, size)
  }
}
