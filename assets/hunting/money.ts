/*
 * Draws the hunt's two currencies as pictures of 86 by 86. Both start with an outlined group for
 * the body, then add details, and end with a sparkle.
 */
import { contour, dot, drawing, glow, gradient, group, path, soft, sparkle } from '../kit/draw'

const STEEL = '#6f8299'
/**
 * Centres of the toes, mirrored about the coin's middle at x = 43 (28 and 58, 37 and 49), so they
 * move in pairs.
 */
const TOES = [
  [28, 39],
  [37, 30],
  [49, 30],
  [58, 39],
] as const

/** What animals are sold for: it bears a paw. */
export const silverCoin = drawing(
  86,
  86,
  group(
    contour(1, { color: '#2f3c4e', width: 1.5, dark: 0.8 }),
    dot(43, 43, 35, gradient(['#ffffff', '#a9b8ca']), soft(2.4, { shade: '#2f3c4e' })),
  ),
  dot(43, 43, 27, gradient(['#b7c4d4', '#f1f6fb'])),
  ...TOES.map(([x, y]) => dot(x, y, 5, STEEL)),
  path('M43 39Q50 39 56 52Q58 62 43 59Q28 62 30 52Q36 39 43 39Z', STEEL),
  sparkle(66, 20, 9),
)

/** What critters bring: it lies in half a clam. */
export const pearl = drawing(
  86,
  86,
  group(
    contour(1, { width: 1.5, dark: 0.8 }),
    path('M7 54Q43 38 79 54Q74 79 43 79Q12 79 7 54Z', gradient(['#b58cf0', '#7d55c7']), soft(2.4)),
    dot(43, 39, 29, glow(['#ffffff', [0.45, '#fff0f6'], '#e3b3dc'], [0.38, 0.3, 0.75])),
  ),
  dot(33, 27, 6, '#ffffff'),
  sparkle(68, 17, 10),
)
