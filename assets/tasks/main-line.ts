import { Deed } from '../../src/declarations/deeds'
import type { Words } from '../kit/recipe'
import type { Reward } from '../offers/goods'
import { firstEvening } from './first-evening'
import type { Goal } from './goals'
import { laterDays } from './later-days'

export interface Task {
  id: number
  goal: Goal
  reward: Reward
  /** What the player reads below the goal. */
  hint: Words
}

/** In the order in which they are done. Each chapter has a hundred of its own, so that it can grow. */
export const mainLine: Task[] = [...firstEvening, ...laterDays].flatMap((tasks, chapter) =>
  tasks.map(([goal, reward, hint], place) => ({ id: (chapter + 1) * 100 + place + 1, goal, reward, hint })),
)

const firstOf = (deed: Deed) => mainLine.find(({ goal }) => goal.deed === deed)!.id

export const FIRST_CART_TASK = firstOf(Deed.CollectOwnCart)
export const FIRST_PET_TASK = firstOf(Deed.ReachPetLevel)
