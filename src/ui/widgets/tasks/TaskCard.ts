import { SetLabelString } from '../../../core/text/LabelStyle'
import type { Button, Label, Picture, Progress, UiNode } from '../../../engine'
import type { Openable } from '../../base/Openable'
import { FitLines, WriteWithin } from '../../layout/FitText'
import type { ItemPair } from '../items/GetNewItemView'
import { ShowRewards } from '../rewards/RewardCells'
import { type RewardOffer, ShowButton } from '../rewards/RewardRow'

/** The members of a `rowAction` of the scene kit. */
export interface ActionPlace {
  btn_action: Button
  img_claimed: Picture
  lab_state: Label
}

/** The members of a `taskCard` of the scene kit. */
export interface TaskCard extends ActionPlace {
  box_reward: UiNode
  lab_name: Label
  bar_progress: Progress
  lab_progress: Label
}

/** A button, the stamp, or words that tell why there is neither. */
export type RowAction = RewardOffer['action'] | { state: string }

export interface CardLine {
  name: string
  progress: number
  target: number
  reward: ItemPair
  action: RowAction
}

const NAME_SIZE = 24

export function ShowRowAction(place: ActionPlace, action: RowAction): void {
  const is_claimed = action === 'claimed'
  const has_words = !is_claimed && !!action && 'state' in action
  place.img_claimed.visible = is_claimed
  WriteWithin(place.lab_state, has_words ? action.state : '')
  ShowButton(place.btn_action, is_claimed || has_words ? null : action)
}

export function ShowTaskCard(
  view: Openable,
  card: TaskCard,
  { name, progress, target, reward, action }: CardLine,
): void {
  card.lab_name.size = NAME_SIZE
  SetLabelString(card.lab_name, name)
  FitLines(card.lab_name)
  card.bar_progress.value = target > 0 ? Math.min(1, progress / target) : 0
  SetLabelString(card.lab_progress, target > 0 ? `${progress}/${target}` : '0/0')
  ShowRewards(view, card.box_reward, [reward])
  ShowRowAction(card, action)
}
