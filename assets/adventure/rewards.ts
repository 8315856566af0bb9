import { MoneyID } from '../../src/declarations/money'
import { trophies } from '../items/trophies'
import { PASSES } from './curve'

export type Reward = [item_id: number, num: number]

const BOX = 3001
const HOURGLASS = 3002
const FEATHER = 3010
/** From this chapter on, players have wings to grow. */
const WINGED = 2
/** Beyond this chapter coins grow evenly. */
const RICHEST = 6

/** Boxes for the next pieces, and coins for the box. Each fifth pass is worth a little more. */
export function passRewards(chapter: number, pass: number): Reward[] {
  const rewards: Reward[] = [
    [BOX, 8 + 2 * chapter],
    [MoneyID.Coin, 200 * (chapter + 1) * Math.min(chapter + 1, RICHEST) + 40 * (chapter + 1) * pass],
  ]
  if ((pass + 1) % (PASSES / 2) === 0) return [[MoneyID.Gold, 20 + 5 * chapter], ...rewards]
  return chapter < WINGED ? rewards : [...rewards, [FEATHER, 2 * chapter]]
}

/** A piece that only this chapter has. */
export const chapterRewards = (chapter: number): Reward[] => [
  [trophies[chapter]!.id, 1],
  [MoneyID.Gold, 80 + 20 * chapter],
  [HOURGLASS, 5 + 2 * chapter],
]
