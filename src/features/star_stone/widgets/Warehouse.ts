import type { Rows, UiNode } from '../../../engine'
import { Pager, type PagerParts, type SiftParts, type Sifts } from '../../../ui/widgets/SiftBar'
import type { StarStoneItemInfo } from '../records'
import type { StarStoneData } from '../StarStoneData'
import { MakeSifts, type StoneCell } from './screen_parts'

/** The members that `warehouse` gives a scene. */
interface WarehouseParts extends SiftParts, PagerParts {
  box_stones: Rows<StoneCell>
  lab_no_stones: UiNode
}

/** The player's stones in a tab: filtered, the best first, a page at a time. */
export class Warehouse {
  private readonly sifts: Sifts
  private readonly pager: Pager
  private page: StarStoneItemInfo[] = []

  /** `show` fills a cell, also an empty one. */
  constructor(
    private readonly view: WarehouseParts,
    private readonly data: StarStoneData,
    private readonly show: (cell: StoneCell, stone: StarStoneItemInfo | undefined) => void,
  ) {
    this.pager = new Pager(view, view.box_stones.children.length, () => this.Update())
    this.sifts = MakeSifts(view, () => {
      this.pager.Reset()
      this.Update()
    })
  }

  Update(): void {
    const { box_stones, lab_no_stones } = this.view
    this.page = this.pager.Take(this.data.GetStarStoneList(...this.sifts.values))
    this.sifts.Close()
    box_stones.visible = this.page.length > 0
    lab_no_stones.visible = !box_stones.visible
    for (const [index, cell] of box_stones.children.entries()) this.show(cell, this.page[index])
  }

  FindCell(fits: (stone: StarStoneItemInfo) => boolean): UiNode | undefined {
    return this.view.box_stones.children[this.page.findIndex(fits)]
  }
}
