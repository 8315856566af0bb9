import { assign, type UiNode } from '../../engine'
import { GridTipObject } from '../../ui/GridTipObject'
import { GetOwnedNum } from '../../ui/widgets/CostLine'

const GAP = 3
const DISTANCE = 133
/** With more, the row closes up. */
const ROOMY = 4

/** How many the player has of each flame and soul, side by side. They go with their parent. */
export class MaterialTips {
  private readonly tips: GridTipObject[]

  constructor(parent: UiNode, item_ids: readonly number[]) {
    const distance = DISTANCE * Math.min(1, ROOMY / item_ids.length)
    this.tips = item_ids.map((item_id, index) => {
      const tip = new GridTipObject(parent, item_id, GetOwnedNum(item_id))
      return assign(tip, { x: distance * index, width: distance - GAP })
    })
  }

  /** After a change of the bag. */
  Update(item_id: number): void {
    this.tips.find(tip => tip.item_id === item_id)?.ChangeGridTipInfo(item_id, GetOwnedNum(item_id))
  }
}
