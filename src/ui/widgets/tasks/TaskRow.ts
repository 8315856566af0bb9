import { Lan } from '../../../core/text/Language'
import type { Goals, Task } from '../../../declarations/goals'
import type { Openable } from '../../base/Openable'
import type { ItemPair } from '../items/GetNewItemView'
import {
  ClaimAction,
  ClaimState,
  type ClaimWords,
  type RewardRow,
  type RowAction,
  ShowRewardRow,
} from '../rewards/RewardRow'
import { HasJump } from './TaskJumps'

export interface TaskLine {
  goals: Goals
  task: Task
  name: string
  progress: number
  state: ClaimState | number
  rewards: readonly ItemPair[]
  /** `progress` is a template: {p0} is how far the player has come, {p1} the target. */
  words?: ClaimWords & { progress?: string }
  claim(): void
  /** The owner's jump: `JumpToGoal`, and closing its windows. */
  go(): void
}

/** What can be claimed comes first, what was claimed last; else the order stays. */
export function SortByClaim<T>(lines: readonly T[], state_of: (line: T) => number): T[] {
  const first = [ClaimState.Claimable, ClaimState.Unreached]
  const rank = (line: T) => (first.includes(state_of(line)) ? first.indexOf(state_of(line)) : first.length)
  // `toSorted` would make entries of the gaps that a table's list may have.
  return lines.slice().sort((a, b) => rank(a) - rank(b))
}

/** Only a task that leads somewhere offers to go there. */
export function TaskAction({
  goals,
  task: [task_type, param],
  state,
  words,
  claim,
  go,
}: Omit<TaskLine, 'name' | 'progress' | 'rewards'>): RowAction {
  return ClaimAction(state, claim, words, HasJump(goals[task_type], param) ? go : undefined)
}

/** Draws a task into a `rewardRow` of the scene kit: name, progress, rewards and button. */
export function ShowTaskRow(view: Openable, row: RewardRow, line: TaskLine | null | undefined): void {
  ShowRewardRow(view, row, line && { title: TitleOf(line), rewards: line.rewards, action: TaskAction(line) })
}

function TitleOf({ name, progress, task: [, , target], words }: TaskLine): string {
  return `${name} ${Lan(words?.progress ?? '({p0}/{p1})', Math.min(progress, target), target)}`
}
