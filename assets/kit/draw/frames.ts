/*
 * Draws the cell behind an item, its empty counterpart and the ring that marks a selection. A
 * quality number picks one base colour from the palette, and the border, rim and centre are mixed
 * from it unless a table here overrides them. Ornaments are then added by threshold, so a higher
 * quality keeps what the lower ones have.
 */
import type { Drawing } from '../recipe'
import { carved, glow, gradient, soft } from './defs'
import { box, dot, drawing, group, path, sparkle } from './drawing'
import { gold, mix, type Quality, qualities } from './palette'

/**
 * Each entry is the argument list of `gradient`, spread into the call: stops or colours first,
 * then an optional direction. A quality without an entry gets a rim mixed from its own colour.
 */
const rims: Partial<Record<Quality, Parameters<typeof gradient>>> = {
  7: [
    [
      [0, '#fffbd0'],
      [0.4, '#ffdf4f'],
      [1, '#e39c12'],
    ],
  ],
  8: [
    ['#ff9ad5', '#b48cff', '#4fd2ff', '#5ff0b0', '#ffe06a'],
    [0, 0, 1, 1],
  ],
}
/**
 * Colours of the centre from the middle outwards.
 */
const centres: Partial<Record<Quality, [string, string, string]>> = {
  0: ['#f3f0e5', '#d5cdbb', '#b2a999'],
  7: ['#fffae3', '#fff0b7', '#ffe992'],
  8: ['#f3faf4', '#d6f1ef', '#b3eaf9'],
}

const stud = (x: number, y: number) => dot(x, y, 5.5, gradient(gold), soft(1, { dark: 0.5, light: 0.9 }))

/** The frame of an item cell, 98 x 100: richer with each quality. */
export function frame(quality: Quality): Drawing {
  const color = qualities[quality]!.frame
  const dark = mix(color, '#5a3a20', 0.42)
  const rim = rims[quality] ?? [
    [
      [0, mix(color, '#f4eee6', 0.48)],
      [0.45, color],
      [1, mix(color, '#5a2a10', 0.28)],
    ],
  ]
  // The share of near-white falls towards the edge. For quality 2, `#2f93ee` mixed at 0.87 gives
  // `#e4edf1` in the middle, while 0.12 leaves the edge close to the frame colour.
  const [middle, half, edge] = centres[quality] ?? [
    mix(color, '#fffaf2', 0.87),
    mix(color, '#fff4ec', 0.55),
    mix(color, '#fff4ec', 0.12),
  ]
  // Parts paint in this order, each over the ones before. Studs start at quality 3, the gold tips
  // at 5, the jewel at 6 and the sparkles at 7. The jewel lies on the upper tip, so it must follow
  // it.
  return drawing(
    98,
    100,
    box(1, 2, 96, 97, 19, mix(color, '#3a1c08', 0.62)),
    group(soft(2, { dark: 0.4, light: 0.75 }), box(3, 3, 92, 92, 17, gradient(...rim))),
    box(9.5, 9.5, 79, 79, 12, dark, 'opacity=".85"'),
    box(
      11,
      11.5,
      76,
      76,
      11,
      glow(
        [
          [0, middle],
          [0.6, half],
          [1, edge],
        ],
        [0.5, 0.42, 0.72],
      ),
    ),
    path('M14,22 C14,16 17,14 22,14 L76,14 C81,14 84,17 84,22 L84,34 C60,42 38,42 14,34Z', '#fff', 'opacity=".28"'),
    quality < 3 ? '' : stud(11.5, 11.5) + stud(86.5, 11.5) + stud(11.5, 86.5) + stud(86.5, 86.5),
    quality < 5
      ? ''
      : path(
          'M37,7 L49,1 L61,7 L57,14 L41,14Z M41,90 L57,90 L61,94.5 L49,99 L37,94.5Z',
          gradient(gold),
          soft(1.2, { dark: 0.45, light: 0.9 }),
        ),
    quality < 6
      ? ''
      : dot(
          49,
          7.5,
          4.2,
          glow(['#ffffff', mix(color, '#ffffff', 0.1), mix(color, '#5a2010', 0.25)], [0.4, 0.35, 0.75]),
        ),
    quality < 7 ? '' : sparkle(83, 20, 9) + sparkle(20, 74, 6),
  )
}

/** Worn where nothing lies yet. */
export const emptyFrame = () =>
  drawing(
    98,
    100,
    box(1, 2, 96, 96, 19, '#a97f50', 'opacity=".55"'),
    box(4, 5, 90, 90, 16, gradient(['#c9a573', '#e0c394']), carved(3, { dark: 0.5 })),
  )

/** The gold ring round the chosen cell, 6 wider than the cell on each side. */
export const selectRing = (w = 110, h = 112) =>
  drawing(
    w,
    h,
    `<rect x="4" y="4" width="${w - 8}" height="${h - 8}" rx="24" fill="none" stroke="#ff9d2e" stroke-width="7" opacity=".35"/>`,
    `<rect x="4" y="4" width="${w - 8}" height="${h - 8}" rx="24" fill="none" stroke="#f0901c" stroke-width="5"/>`,
    `<rect x="4" y="4" width="${w - 8}" height="${h - 8}" rx="24" fill="none" stroke="#fff0a8" stroke-width="2.4"/>`,
  )
