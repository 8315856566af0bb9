import { MoneyID } from '../../src/declarations/money'
import { trophies } from '../items/trophies'
import { PASSES } from './curve'

export type Reward = [item_id: number, num: number]

const BOX = 3001
const HOURGLASS = 3002

/** Boxes for the next pieces, and coins for the box. Each fifth pass is worth a little more. */
export function passRewards(chapter: number, pass: number): Reward[] {
  const rewards: Reward[] = [
    [BOX, 10 + 5 * chapter],
    [MoneyID.Coin, 200 * (chapter + 1) ** 2 + 40 * (chapter + 1) * pass],
  ]
  return (pass + 1) % (PASSES / 2) ? rewards : [[MoneyID.Gold, 20 + 10 * chapter], ...rewards]
}

/** A piece that only this chapter has. */
export const chapterRewards = (chapter: number): Reward[] => [
  [trophies[chapter]!.id, 1],
  [MoneyID.Gold, 100 + 50 * chapter],
  [HOURGLASS, 5 + 3 * chapter],
]
