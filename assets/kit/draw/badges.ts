/*
 * Draws small badges and plates as SVG, each from shapes laid over one another from back to front:
 * usually a dark or gold rim, then a face with a gradient. Sizes are in drawing units, and the
 * insets are fixed, so very small sizes leave no room for the inner shapes.
 */
import type { Drawing } from '../recipe'
import { carved, gradient, raised, soft } from './defs'
import { box, dot, drawing, group, path } from './drawing'
import { gold, ink, mix } from './palette'

/**
 * The shade equals the colour of the outermost disc, so the bevel of the face blends with the rim.
 */
const red = { shade: '#7c1610', dark: 0.3, light: 0.7 }

export const redDot = () =>
  drawing(
    26,
    28,
    dot(13, 14, 12, '#7c1610'),
    dot(13, 13, 11, '#fff6e2'),
    dot(13, 13, 8.6, gradient(['#ff8468', '#e5291d']), soft(1.2, red)),
  )

/**
 * Same layers as `redDot`, with a face of radius 12.5 instead of 8.6 to hold a number.
 */
export const numberDot = () =>
  drawing(
    34,
    36,
    dot(17, 18, 16, '#7c1610'),
    dot(17, 17, 15, '#fff6e2'),
    dot(17, 17, 12.5, gradient(['#ff8468', '#e5291d']), soft(1.2, red)),
  )

export const levelPlate = (w = 72, h = 24): Drawing =>
  drawing(
    w,
    h,
    box(0, 0, w, h, 8, gradient(['#6b4526', '#4a2c14']), 'opacity=".92"'),
    `<rect x="1.5" y="1.5" width="${w - 3}" height="${h - 3}" rx="7" fill="none" stroke="#d9a763" stroke-width="1.5" opacity=".7"/>`,
  )

export const nameRibbon = (w = 80, h = 25): Drawing =>
  drawing(
    w,
    h,
    box(0, 0, w, h, 9, ink, 'opacity=".85"'),
    box(1.5, 1, w - 3, h - 3, 8, gradient(['#a96c38', '#74431d'])),
  )

/** A pill in a gold rim: titles of roles, fighting capacity, marks. */
export function plaque(w: number, h: number, [top, bottom]: [string, string], radius = h / 2): Drawing {
  // The picture is 3 higher than `h`, which leaves room for the shadow. The inner boxes take 4 off
  // the radius to run parallel to the rim, so keep `radius` at 4 or more and `h` above 10. The
  // face ends 1.5 above the foot of its dark bed but only 0.5 from the other edges, which makes it
  // look raised.
  return drawing(
    w,
    h + 3,
    group(raised(2, 0.4), box(0.5, 0.5, w - 1, h - 1, radius, gradient(gold), soft(1.8, { dark: 0.5, light: 0.8 }))),
    box(4, 4, w - 8, h - 8, radius - 4, mix(bottom, '#1a0a10', 0.35)),
    box(
      4.5,
      4.5,
      w - 9,
      h - 10,
      radius - 4,
      gradient([top, bottom]),
      soft(1.2, { shade: '#200a20', dark: 0.3, light: 0.35 }),
    ),
  )
}

/** The dark plate behind an amount of money, with a fine gold rim. */
export const moneyPlate = (w = 140, h = 38): Drawing =>
  drawing(
    w,
    h,
    box(0, 0, w, h, h / 2, '#d9a763'),
    box(
      1.5,
      1.5,
      w - 3,
      h - 4,
      h / 2 - 1.5,
      gradient(['#4b2d17', '#6b4526']),
      carved(2.4, { shade: '#1d0d04', dark: 0.6 }),
    ),
  )

/** The pale plate behind a cost. */
export const costPlate = (w = 128, h = 36): Drawing =>
  drawing(
    w,
    h,
    box(0, 0, w, h, h / 2, '#d9b47a'),
    box(1.5, 1.5, w - 3, h - 3, h / 2 - 1.5, gradient(['#5a3720', '#7a5233']), carved(2.4, { dark: 0.4 })),
  )

/** Holds a few letters, such as a discount. */
export function rosette([top, bottom, edge]: [string, string, string], size = 76): Drawing {
  const middle = size / 2
  // 28 steps of π/14 make one full turn. Even points are tips and odd ones notches: at size 76
  // their radii are 35 and 30. The count must stay even, or two tips would meet where the outline
  // closes, and the step must change along with it.
  const points = Array.from({ length: 28 }, (_, i) => {
    const [angle, r] = [(i * Math.PI) / 14, middle - (i % 2 ? 8 : 3)]
    return `${middle + r * Math.sin(angle)},${middle - 1 + r * Math.cos(angle)}`
  })
  const outline = `stroke="${edge}" stroke-width="2" stroke-linejoin="round"`
  return drawing(size, size, group(soft(1.6), path(`M${points.join('L')}Z`, gradient([top, bottom]), outline)))
}
