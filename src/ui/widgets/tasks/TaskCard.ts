import { SetLabelString } from '../../../core/text/LabelStyle'
import type { Label, Progress, UiNode } from '../../../engine'
import type { Openable } from '../../base/Openable'
import { WriteLines } from '../../layout/FitText'
import type { ItemPair } from '../items/GetNewItemView'
import { ShowRewards } from '../rewards/RewardCells'
import { type ActionPlace, type RowAction, ShowRowAction } from '../rewards/RewardRow'

/** The members of a `taskCard` of the scene kit. */
export interface TaskCard extends ActionPlace {
  box_reward: UiNode
  lab_name: Label
  bar_progress: Progress
  lab_progress: Label
}

export interface CardLine {
  name: string
  progress: number
  target: number
  reward: ItemPair
  action: RowAction
}

export function ShowTaskCard(
  view: Openable,
  card: TaskCard,
  { name, progress, target, reward, action }: CardLine,
): void {
  WriteLines(card.lab_name, name)
  card.bar_progress.value = target > 0 ? Math.min(1, progress / target) : 0
  SetLabelString(card.lab_progress, target > 0 ? `${progress}/${target}` : '0/0')
  ShowRewards(view, card.box_reward, [reward])
  ShowRowAction(card, action)
}
