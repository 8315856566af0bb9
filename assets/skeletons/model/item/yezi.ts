/*
 * Draws one leaf and spreads 32 copies of it over a green ground as a curtain, in eight rows of
 * four, swaying by a small turn.
 */
import { gradient, soft } from '../../../kit/draw/defs'
import { drawing, group, line, path } from '../../../kit/draw/drawing'
import { curtain } from '../../../kit/effects/curtain'
import { chance } from '../../../kit/effects/motions'

/** A broad leaf with slits; its stalk points to the right. */
const leaf = drawing(
  260,
  150,
  group(
    'transform="translate(130 75)"',
    path(
      'M118,4 C100,-34 70,-52 50,-56 L44,-34 L30,-62 C14,-66 0,-66 -14,-64 L-14,-38 L-34,-60 C-54,-56 -70,-46 -82,-36 L-72,-18 L-98,-22 C-110,-12 -120,-2 -126,8 C-116,14 -106,20 -92,26 L-70,14 L-76,34 C-62,44 -46,52 -30,56 L-14,34 L-10,60 C6,64 22,64 36,60 L46,34 L56,54 C82,46 104,30 118,4Z',
      gradient(['#a9dd74', '#66b54a', '#3d8a3c']),
      soft(3.4, { shade: '#174a22', dark: 0.45, light: 0.5 }),
    ),
    line('M116,4 C60,-4 -40,-2 -108,7', '#d3f0a0', 4.5, 'opacity=".75"'),
    line(
      'M60,0 L40,-40 M20,-1 L-4,-48 M-24,0 L-54,-38 M56,2 L44,40 M14,3 L-2,44 M-28,4 L-48,36',
      '#d3f0a0',
      2.6,
      'opacity=".5"',
    ),
  ),
)

const tints = ['#ffffff', '#d9f2c8', '#b4dba6']
/**
 * The first pair of a row stands near the middle, the second far out. Rows run from y -770 to 770,
 * with every right-hand leaf shifted by 60. Left leaves are turned by about 180 degrees, so that
 * the stalks point outwards on both sides.
 */
const clumps = Array.from({ length: 8 }, (_, row) =>
  [-1, 1, -1, 1].map((side, i) => {
    // Differs for each leaf, from 0 to 31: row 2 with i 3 gives 11, which takes the third tint.
    const seed = row * 4 + i
    return {
      x: side * (i < 2 ? 175 : 620) + 60 * (chance(seed) - 0.5),
      y: -770 + row * 220 + (i % 2) * 60,
      size: 2.7 + 0.6 * chance(seed, 1),
      turn: (side < 0 ? 180 : 0) + side * (14 + 24 * chance(seed, 2)),
      tint: tints[seed % 3]!,
    }
  }),
).flat()

export default curtain({ piece: leaf, ground: '#3f7f38', clumps, sway: { turn: 2.5 } })
