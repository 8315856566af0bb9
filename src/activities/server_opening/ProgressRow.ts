import { SetLabelString } from '../../core/text/LabelStyle'
import type { Label, Progress } from '../../engine'
import type { Openable } from '../../ui/base/Openable'
import { type RewardOffer, type RewardRow, ShowRewardRow } from '../../ui/widgets/rewards/RewardRow'

/** The members of a `progressRow` of the scenes. */
export interface ProgressRow extends RewardRow {
  bar_progress: Progress
  lab_progress: Label
}

/** The bar stands where further rewards would, so only the first shows. */
export function ShowProgressRow(
  view: Openable,
  row: ProgressRow,
  offer: RewardOffer,
  done: number,
  target: number,
): void {
  const most = Math.max(0, target)
  const shown = Math.max(0, Math.min(done, most))
  ShowRewardRow(view, row, { ...offer, rewards: offer.rewards.slice(0, 1) })
  row.bar_progress.value = most && shown / most
  SetLabelString(row.lab_progress, `${shown}/${most}`)
}
