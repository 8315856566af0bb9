import { contour, dot, drawing, gold, gradient, group, line, mix, path, soft, sparkle } from '../kit/draw'
import type { Drawing } from '../kit/recipe'
import { shapes } from './stones'

type Corner = readonly [x: number, y: number]

const round = (count: number, wide: number, tall: number, first: number, down = 0): Corner[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((first + (360 * i) / count) * Math.PI) / 180
    return [wide * Math.sin(angle), down - tall * Math.cos(angle)]
  })

/** Hexagon, square, triangle and diamond, within a circle of about 1. */
const OUTLINES = [
  round(6, 0.98, 0.98, 0),
  round(4, 1.08, 1.08, 45),
  round(3, 1.14, 1.14, 0, 0.18),
  round(4, 0.86, 1.08, 0),
]

const pointsOf = (shape: number, r: number) =>
  OUTLINES[shape - 1]!.map(([x, y]) => `${(x * r).toFixed(1)},${(y * r).toFixed(1)}`)

/** A shape round the origin, as a path. */
export const outline = (shape: number, r: number): string => `M${pointsOf(shape, r).join(' L')}Z`

/** The same filled, with rounded corners. */
export const slab = (shape: number, r: number, fill: string, edge = 6, extra = ''): string =>
  path(outline(shape, r), fill, `stroke="${fill}" stroke-width="${edge}" stroke-linejoin="round" ${extra}`)

/** A drawing of things that lie round the origin. */
export const aroundMiddle = (size: number, ...parts: string[]): Drawing =>
  drawing(size, size, group(`transform="translate(${size / 2} ${size / 2})"`, ...parts))

/** Star, moon, sun and comet. */
const RUNES = [
  (color: string) => sparkle(0, 0, 15, color),
  (color: string) => path('M4,-12 A12.5,12.5 0 1 0 12,5 A10,10 0 0 1 4,-12Z', color),
  (color: string) =>
    group(
      'transform="translate(0 4)"',
      dot(0, 0, 5.5, color),
      ...round(8, 1, 1, 0).map(([x, y]) => line(`M${x * 8.5},${y * 8.5} L${x * 10.5},${y * 10.5}`, color, 2.4)),
    ),
  (color: string) => dot(-3, 5, 5.5, color) + path('M-8,2 L5,-14 L2,-4 L10,-7 L2,8Z', color),
]

/** From this quality on a stone has a setting: bronze, silver, gold, gold. */
const SETTINGS = [undefined, undefined, '#c98a4e', '#dbe4f0', '#ffd257', '#ffd257']

/** A cut stone with its rune, 86 x 86. The better it is, the finer its setting. */
export function runestone(shape: number, quality: number): Drawing {
  const { color } = shapes[shape - 1]!
  const setting = SETTINGS[quality]
  const [outer, inner] = [pointsOf(shape, 30), pointsOf(shape, 20)]
  const facets = outer.map((corner, i) => {
    const next = (i + 1) % outer.length
    const [[x1, y1], [x2, y2]] = [OUTLINES[shape - 1]![i]!, OUTLINES[shape - 1]![next]!]
    // The light comes from the top left.
    const light = -(0.6 * (x1 + x2) + (y1 + y2)) / 3.2
    const tone = light > 0 ? mix(color, '#ffffff', light) : mix(color, '#1c1048', -light * 0.8)
    return path(`M${corner} L${outer[next]} L${inner[next]} L${inner[i]}Z`, tone)
  })
  const studs = quality < 5 ? [] : OUTLINES[shape - 1]!.map(([x, y]) => dot(x * 33, y * 33, 4.6, gradient(gold)))
  const glints = [sparkle(-24, -25, 8), sparkle(27, -17, 5.5)].slice(0, Math.max(0, quality - 3))
  return aroundMiddle(
    86,
    group(
      contour(),
      setting ? slab(shape, 32, setting, 8, soft(1.4)) : '',
      slab(shape, 30, mix(color, '#1c1048', 0.5), 3),
      ...facets,
      slab(shape, 19.5, gradient([mix(color, '#ffffff', 0.2), mix(color, '#1c1048', 0.15)]), 1),
      group('transform="translate(0.6 1.4)"', RUNES[shape - 1]!(mix(color, '#1c1048', 0.55))),
      RUNES[shape - 1]!('#fffbea'),
      ...studs,
    ),
    ...glints,
  )
}

/** The empty socket for a shape. */
export function socket(shape: number, size: number): Drawing {
  const { color } = shapes[shape - 1]!
  return aroundMiddle(
    size,
    slab(shape, 22, color, 12, 'opacity=".22"'),
    slab(shape, 22, '#f0c468', 6, soft(1)),
    slab(shape, 19.5, mix(color, '#0e0c2c', 0.76), 3),
    group('transform="scale(.72)" opacity=".8"', RUNES[shape - 1]!(mix(color, '#ffffff', 0.25))),
  )
}
