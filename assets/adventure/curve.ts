/** Passes of each chapter. */
export const PASSES = 10

/** Health, attack and defence. */
type Strength = readonly [hp: number, attack: number, defense: number]

/**
 * What a player has at the end of each chapter who follows the tasks: measured by playing them. Chapters 2, 3 and 5 end
 * with a new suit (levels 10, 20 and 30), chapter 4 with the better qualities of a grown box. The first entry is a hero
 * of level 2 in a few first pieces.
 */
const milestones: Strength[] = [
  [600, 70, 28],
  [2100, 230, 120],
  [4650, 500, 290],
  [8400, 910, 550],
  [10_300, 1120, 660],
  [16_100, 1750, 1065],
  [22_500, 2450, 1500],
]

/**
 * The strength that a pass is made for, both counted from 0. It grows by the same part with each pass: a new suit makes
 * the next passes easy, the chapter's last one asks for all that the box has to give by then.
 */
export function strengthAt(chapter: number, pass: number): Strength {
  const way = pass / (PASSES - 1)
  const [from, to] = [milestones[chapter]!, milestones[chapter + 1]!]
  return [0, 1, 2].map(type => from[type]! * (to[type]! / from[type]!) ** way) as unknown as Strength
}
