/*
 * Fills a curtain with 28 copies of one cloud in seven rows of four, two near the middle and two
 * far out. They sway by shifting, not by turning.
 */
import { drawing } from '../../../kit/draw/drawing'
import { cloud } from '../../../kit/draw/scenery'
import { curtain } from '../../../kit/effects/curtain'
import { chance } from '../../../kit/effects/motions'

/** Rows of clouds, each over the upper edge of the next. */
const clumps = Array.from({ length: 7 }, (_, row) =>
  [-1, 1, -1, 1].map((side, i) => ({
    x: side * (i < 2 ? 190 : 640) + 50 * (chance(row * 4 + i) - 0.5),
    y: -760 + row * 250 + (i % 2) * 70,
    size: 2.7 + 0.5 * chance(row * 4 + i, 1),
  })),
).flat()

export default curtain({
  piece: drawing(240, 120, cloud(120, 66, 1, 1)),
  ground: '#e2f4fd',
  clumps,
  sway: { x: 14, y: 4 },
})
