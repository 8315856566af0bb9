/*
 * Draws a highlighted row, a burst of light, a ribbon and a medal in a wreath. Ribbon and wreath
 * are symmetrical: one half is drawn and then mirrored across the full width of the canvas.
 */
import {
  box,
  carved,
  confetti,
  contour,
  dot,
  drawing,
  flipped,
  gradient,
  group,
  line,
  path,
  soft,
  softScale,
  sunburst,
} from '../kit/draw'
import type { Pictures } from '../kit/recipe'

const GOLD = gradient(['#fff6c8', [0.35, '#ffdb66'], [0.75, '#f0a52e'], '#c8741a'])

/**
 * The left end of the ribbon, notched at 34,84. The dark triangle is the fold that seems to run
 * behind the band.
 */
const tail = [
  path('M6,48 L96,40 L96,112 L10,118 L34,84Z', gradient(['#d8402e', '#a3241c']), soft(2, { light: 0.3 })),
  path('M66,96 L96,112 L96,90Z', '#6f1712'),
].join('')

/**
 * Both tails come before the band, which hides their inner ends.
 */
const ribbon = drawing(
  520,
  128,
  group(
    contour(),
    tail,
    flipped(520, tail),
    path(
      'M62,20 Q260,-2 458,20 L454,98 Q260,78 66,98Z',
      gradient(['#ff8263', '#e8452f', '#c02c20']),
      soft(3, { light: 0.5 }),
    ),
    line('M70,28 Q260,7 450,28 M73,89 Q260,70 447,89', '#ffdb66', 3),
  ),
)

/** The left half of a wreath round the point 130, 104. */
const laurel = Array.from({ length: 8 }, (_, i) =>
  group(
    `transform="rotate(${14 + i * 17} 130 104) translate(130 192)"`,
    ...[-32, 24].map(turn =>
      path('M0,0 Q-16,-12 -36,0 Q-16,12 0,0Z', gradient(['#a6dd6a', '#4f9f34']), `transform="rotate(${turn})"`),
    ),
  ),
).join('')

/**
 * The leaf pairs sit 88 from the point 130,104 and climb the left side from 14 to 133 degrees,
 * leaving gaps at the bottom and top. The flip across 260 matches because 130 is its middle.
 */
const wreath = drawing(
  260,
  214,
  group(contour(), laurel, flipped(260, laurel)),
  group(contour(), dot(130, 98, 72, GOLD, soft(3))),
  dot(130, 98, 59, gradient(['#f0a52e', '#ffc94a']), carved(3)),
)

export default {
  'cross_server/own_row.png': drawing(64, 64, box(2, 2, 60, 60, 17, '#ffd54a26', 'stroke="#f0a52e" stroke-width="4"')),
  'res/icon/cross_server/light.png': softScale(
    drawing(740, 620, sunburst(370, 310, 310, '#ffe9a0'), confetti(740, 330, 30)),
  ),
  'res/icon/cross_server/ribbon.png': ribbon,
  'res/icon/cross_server/wreath.png': wreath,
} satisfies Pictures
