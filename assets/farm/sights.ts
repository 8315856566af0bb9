/*
 * Draws a tent, a fountain and an urn as SVG markup, built once at load and kept in BUILT under
 * the motif they stand for. Each is a list from the shadow upwards, in which later shapes cover
 * earlier ones. Up is negative y, while the helpers here take heights as positive numbers.
 */
import { gradient, group, line, oval, path, repeated } from '../kit/draw'
import { dark, drum, EDGE, lit, pennant, SHADOW, turned } from './blocks'

/** Sights that are built like the houses around them: 285 high at most, with the middle of their foot at the origin. */

type Ring = [radius: number, height: number]

const MARBLE = turned('#d9dde0')
const WATER = gradient(['#c8f0ff', '#6cc4f0'])

/** Striped cloth between two rings, as far as it faces the viewer. */
function stripes(count: number, below: Ring, above: Ring, colors: [string, string]): string {
  // Goes round the front half of the ring from left to right, as turn falls from pi to 0. The ring
  // is seen half as deep as it is wide: radius 92 at height 0 runs from -92,0 through about 0,46
  // to 92,0.
  const on = ([radius, height]: Ring, i: number) => {
    const turn = Math.PI * (1 - i / count)
    return `${(radius * Math.cos(turn)).toFixed(1)},${((radius / 2) * Math.sin(turn) - height).toFixed(1)}`
  }
  return repeated(count, i =>
    path(
      `M${on(below, i)} L${on(above, i)} L${on(above, i + 1)} L${on(below, i + 1)}Z`,
      lit(dark(colors[i % 2]!, (0.28 * i) / count)),
      EDGE,
    ),
  )
}

/**
 * The roof comes after the doorway because its hem, wider than the wall, hangs over the top of the
 * door. With eleven stripes both outer ones get the first colour.
 */
const tent = [
  oval(10, 4, 108, 54, SHADOW),
  stripes(11, [92, 0], [92, 78], ['#fffaec', '#e2573f']),
  path('M-26,44 V-8 Q0,-40 26,-8 V44 Q0,48 -26,44Z', '#5a2418', EDGE),
  path('M-26,44 V-8 Q-6,-30 0,-24 Q-4,16 -26,44Z M26,44 V-8 Q6,-30 0,-24 Q4,16 26,44Z', lit('#ffd23e'), EDGE),
  stripes(11, [108, 70], [14, 196], ['#e2573f', '#fffaec']),
  drum(14, 2, 194, 214, turned('#ffd23e')),
  pennant(0, -212, '#4fb4f5'),
]

/**
 * Rises from the middle at height from and comes down at x, at height to.
 */
const jet = (x: number, from: number, to: number) =>
  line(`M0,${-from} Q${x * 0.7},${-from - 26} ${x},${-to}`, '#e8faff', 7, 'opacity=".9"')

const fountain = [
  oval(10, 4, 112, 56, SHADOW),
  drum(104, 108, 0, 34, MARBLE),
  oval(0, -34, 108, 54, '#eef1f2', EDGE),
  oval(0, -33, 92, 45, WATER, EDGE),
  drum(22, 13, 30, 112, MARBLE),
  drum(14, 62, 96, 124, MARBLE),
  oval(0, -124, 62, 30, '#eef1f2', EDGE),
  oval(0, -123, 52, 24, WATER),
  drum(10, 7, 118, 168, MARBLE),
  drum(8, 30, 160, 176, MARBLE),
  oval(0, -176, 30, 14, WATER, EDGE),
  ...[-84, 84, -50, 50].map((x, i) => jet(x, 126, i < 2 ? 34 : 14)),
  ...[-44, 44].map(x => jet(x, 182, 124)),
  line('M0,-180 V-214', '#e8faff', 8),
]

const handle = 'M-30,-196 C-86,-204 -82,-142 -52,-138'
/**
 * One handle is drawn twice, mirrored by a scale of -1, and before the body, which covers the
 * lower ends. The wide dark line under the narrower one leaves an edge of 2.5 on either side.
 */
const urn = [
  oval(12, 4, 76, 38, SHADOW),
  drum(66, 66, 0, 30, MARBLE),
  oval(0, -30, 66, 33, '#eef1f2', EDGE),
  ...[1, -1].map(side =>
    group(`transform="scale(${side} 1)"`, line(handle, '#5a2a10', 15), line(handle, '#c9743c', 10)),
  ),
  path(
    'M-26,-34 C-26,-50 -64,-90 -62,-132 C-60,-168 -30,-168 -28,-200 H28 C30,-168 60,-168 62,-132 C64,-90 26,-50 26,-34 Q0,-20 -26,-34Z',
    turned('#e08a48'),
    EDGE,
  ),
  path('M-62,-140 Q0,-110 62,-140 L61,-116 Q0,-86 -61,-116Z', lit('#5a3a6e'), EDGE),
  line('M-50,-124 l11,14 l11,-8 l11,12 l11,-10 l11,10 l11,-12 l11,8 l11,-14', '#ffd23e', 4),
  line('M-46,-78 Q0,-56 46,-78', '#8a4420', 5),
  oval(0, -202, 38, 15, lit('#e8a060'), EDGE),
  oval(0, -202, 26, 9, '#6f3418'),
]

export const BUILT: Partial<Record<string, string>> = {
  'circus-tent': tent.join(''),
  fountain: fountain.join(''),
  amphora: urn.join(''),
}
