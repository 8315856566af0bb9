import type { MountDrawRateViewScene } from '../../../generated/scenes'
import { SetLabelString } from '../../core/text/LabelStyle'
import { MountDrawType } from '../../declarations/features/mounts'
import type { Label } from '../../engine'
import { H5BaseView } from '../../ui/base/H5BaseView'
import type { MountData } from './MountData'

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
    this.ShowRates('lb_coin_rate', data.GetMountDrawConfig(MountDrawType.MDT_COIN)[4])
    // Shells never bring the commonest color.
    this.ShowRates('lb_gold_rate', data.GetMountDrawConfig(MountDrawType.MDT_GOLD)[4].slice(1))
  }

  private ShowRates(labels: string, rates: number[]): void {
    for (const [i, rate] of rates.entries()) SetLabelString(this.Comp<Label>(`${labels}${i + 1}`), `${rate}%`)
  }
}
