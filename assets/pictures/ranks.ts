/*
 * Makes medals and row tints for the first three ranks, along with the frames that tables of ranks
 * use. `medal` and `tint` both read one row of `METALS`, so a rank's medal and its row share a
 * base color.
 */
import { box, centred, dot, drawing, fluent, gradient, group, headFrame, path, place, raised, soft } from '../kit/draw'
import type { Pictures } from '../kit/recipe'

type Metal = [light: string, base: string, dark: string, ribbon: string]
/**
 * Ordered by rank: the row at position 0 gives `arena/1.png` and `arena/1_bg.png`.
 */
const METALS: Metal[] = [
  ['#fff6c8', '#ffc93e', '#b9690f', '#e5483a'],
  ['#ffffff', '#c3d0e0', '#62738f', '#3f8fe0'],
  ['#ffe0c2', '#e39a5c', '#8f4a1e', '#55ad48'],
]

function medal(rank: number, [light, base, dark, ribbon]: Metal) {
  // Twelve dots, 30 degrees apart, on a circle of 24 round 38, 33. They reach 24 + 7.5 = 31.5 from
  // the middle, 5.5 past the disc of 26 drawn over them in the same color, so together they form
  // one scalloped edge.
  const petals = Array.from({ length: 12 }, (_, i) => {
    const turn = (i * Math.PI) / 6
    return dot(38 + 24 * Math.sin(turn), 33 + 24 * Math.cos(turn), 7.5, base)
  })
  return drawing(
    76,
    78,
    path('M22,44 L10,70 L22,68 L28,77 L38,54 L48,77 L54,68 L66,70 L54,44Z', ribbon, soft(1.2)),
    group(raised(1.5), group(soft(1.4), ...petals, dot(38, 33, 26, base))),
    dot(38, 33, 22, dark),
    dot(38, 33, 20, gradient([light, base])),
    centred(String(rank), 38, 32, { font: 'digits', size: 36, fill: '#fffbea', outline: dark, stroke: 6 }),
  )
}

/**
 * Fades from the base color at the left to nothing at the right. Adding `00` makes the same color
 * fully transparent, which works because the bases are written with six hex digits.
 */
const tint = ([, base]: Metal) =>
  drawing(380, 104, box(0, 0, 380, 104, 16, gradient([base, `${base}00`], [0, 0, 1, 0]), 'opacity=".6"'))

/** What every table of ranks shows. */
const pictures: Pictures = {
  ...Object.fromEntries(
    METALS.flatMap((metal, i) => [
      [`arena/${i + 1}.png`, medal(i + 1, metal)],
      [`arena/${i + 1}_bg.png`, tint(metal)],
    ]),
  ),
  'arena/circle_bg.png': drawing(
    76,
    78,
    dot(38, 39, 36, '#a9773f'),
    dot(38, 37, 35, gradient(['#dcb279', '#bd8a4f']), soft(2, { dark: 0.3, light: 0.5 })),
  ),
  'arena/head_frame.png': drawing(84, 86, box(0, 0, 84, 84, 26, '#7a4a22'), place(headFrame(80), 2, 2)),
  'arena/cup.png': fluent('trophy', { size: 48 }),
}
export default pictures
