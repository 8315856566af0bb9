/*
 * Shows the chance of each card color for coin draws and for shell draws, with the heads of the
 * mounts that can come in that color. Everything is filled once in InitUI from the draw config.
 * ShowRates does the work for both columns, which differ in the color they start from.
 */
import type { MountDrawRateViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { MountDrawType } from '../../declarations/features/mounts'
import { PublicClass } from '../../declarations/PublicClass'
import { assign, type Label } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import { SetIcon } from '../../ui/resources/Icon'
import type { MountData } from './MountData'

const HEIGHT = 72
/**
 * Used as the end of a slice, which is exclusive. Place 0 holds color 1, so slice(0, 5) covers
 * colors 1 to 5 and slice(1, 5) colors 2 to 5.
 */
const BEST_COLOR = 5

export interface MountDrawRateView extends MountDrawRateViewScene {}
/** How likely a card is of each color. */
export class MountDrawRateView extends H5BaseView {
  constructor(private readonly data: MountData) {
    super('MountDrawRateView')
  }

  override InitUI(): void {
    const { data } = this
    SetLabelString(this.lb_coin_draw, data.GetWords('lb_rate_coin'))
    SetLabelString(this.lb_gold_draw, data.GetWords('lb_rate_gold'))
    SetLabelString(this.lb_tips, data.GetWords('lb_rate_view_tips'))
    this.ShowRates('lb_coin_rate', 1, data.GetMountDrawConfig(MountDrawType.MDT_COIN)[4].slice(0, BEST_COLOR))
    // Shells never bring the commonest color.
    this.ShowRates('lb_gold_rate', 2, data.GetMountDrawConfig(MountDrawType.MDT_GOLD)[4].slice(1, BEST_COLOR))
  }

  /**
   * Labels count from 1 whatever the first color is: in the shell column, label 1 stands for color
   * 2.
   */
  private ShowRates(labels: 'lb_coin_rate' | 'lb_gold_rate', first_color: number, rates: number[]): void {
    for (const [i, rate] of rates.entries()) {
      const name = `${labels}${i + 1}` as const
      const label = this.Comp(name)
      SetLabelString(label, `${rate}%`)
      const mounts = this.data.GetDrawnMounts(first_color + i)
      if (!mounts.length) assign<Label>(label, { x: 10, width: 218, align: 'center' })
      // Three or more heads shrink to 42 to fit the row. Centered in the height of 72, they sit at
      // y 15, and the third starts at x 84; one or two heads of 62 sit at y 5.
      const size = mounts.length > 2 ? 42 : 62
      // Walks the head nodes, not the mounts, so a node without a mount gets its icon emptied.
      for (const [place, head] of this.Comp(`${name}_heads`).children.entries()) {
        const id = mounts[place]
        assign(head, { x: size * place, y: (HEIGHT - size) / 2, width: size, height: size })
        SetIcon(head, id === undefined ? '' : PublicClass.MountCtrl.GetInstance().GetMountItemIcon(id))
      }
    }
  }
}
