/*
 * Draws the gems, the coins of the suits, crystals and a pick as SVG. A gem starts from the
 * outline in cuts for its hole; a smaller copy of it becomes the flat top, and the ring between
 * the two is split into facets shaded by direction. cutOf gives the bare outline, round the
 * origin, so that it matches the stone.
 */
import {
  box,
  contour,
  dot,
  drawing,
  fitted,
  fluent,
  gold,
  gradient,
  group,
  mix,
  path,
  soft,
  sparkle,
} from '../kit/draw'
import type { Drawing } from '../kit/recipe'
import { stones, suits } from './stones'

type Point = [x: number, y: number]

/**
 * Starts at the top and goes clockwise, with turn in parts of a side: 0.5 turns eight corners by
 * 22.5 degrees, which lays a flat side on top.
 */
const polygon = (corners: number, rx: number, ry: number, turn = 0): Point[] =>
  Array.from({ length: corners }, (_, i) => {
    const angle = (2 * Math.PI * (i + turn)) / corners
    return [rx * Math.sin(angle), -ry * Math.cos(angle)]
  })

/** Each hole has a cut of its own, clockwise round its middle. */
const cuts: Point[][] = [
  [
    [-20, -27],
    [20, -27],
    [35, -8],
    [0, 33],
    [-35, -8],
  ],
  polygon(6, 34, 34),
  [
    [-14, -33],
    [14, -33],
    [26, -21],
    [26, 21],
    [14, 33],
    [-14, 33],
    [-26, 21],
    [-26, -21],
  ],
  [
    [0, -37],
    [25, 1],
    [26, 18],
    [12, 32],
    [-12, 32],
    [-26, 18],
    [-25, 1],
  ],
  polygon(8, 34, 34, 0.5),
  polygon(4, 32, 38),
]

const outline = (points: Point[]) => `M${points.map(([x, y]) => `${x.toFixed(1)},${y.toFixed(1)}`).join('L')}Z`
export const cutOf = (hole: number): string => outline(cuts[hole]!)

const TABLE = 0.52

/** A cut stone, 86 wide: its facets are the lighter the more they face the upper left. */
export function stone(hole: number): Drawing {
  // Holes count from 0, and the same number picks the cut and the colour.
  const rim = cuts[hole]!
  const { color } = stones[hole]!
  // Lifted by 2, which makes the lower facets a little deeper than the upper ones.
  const table = rim.map(([x, y]): Point => [x * TABLE, y * TABLE - 2])
  const facets = rim.map((from, i) => {
    const next = (i + 1) % rim.length
    const [x, y] = [from[0] + rim[next]![0], from[1] + rim[next]![1]]
    // x and y add up the two ends of an edge and so point from the middle through its centre; an
    // edge centred on the middle would divide by 0. The flat top of the first cut gives 0, -54 and
    // a light of 0.87, mixed with 52% white. Its lower right edge gives about -0.91 and is
    // darkened by 38%.
    const light = -(0.5 * x + 0.87 * y) / Math.hypot(x, y)
    const tone = light > 0 ? mix(color, '#ffffff', 0.6 * light) : mix(color, '#2a0c38', -0.42 * light)
    return path(
      outline([from, rim[next]!, table[next]!, table[i]!]),
      tone,
      `stroke="${tone}" stroke-width="1.5" stroke-linejoin="round"`,
    )
  })
  const top = path(
    outline(table),
    gradient([mix(color, '#ffffff', 0.55), color], [0, 0, 1, 1]),
    'stroke="#fff" stroke-opacity=".55"',
  )
  return drawing(86, 86, group(contour(), group('transform="translate(43 43)"', ...facets, top)), sparkle(34, 33, 8))
}

/** A suit's picture on a coin with a golden rim. */
export function suitSign(suit_id: number, size: number): Drawing {
  // The discs shrink from r to 0.95 and 0.8 of it, so at size 100 the gold shows as a ring 7.5
  // wide. Suit ids count from 1, hence the - 1 below.
  const r = size / 2
  return drawing(
    size,
    size,
    dot(r, r, r, '#4e2a12'),
    dot(r, r, r * 0.95, gradient(gold), soft(size / 40)),
    dot(r, r, r * 0.8, gradient(['#fffaec', '#ecd5a8'])),
    fitted(fluent(suits[suit_id - 1]!.icon), size * 0.72, r, r),
  )
}

/** Three crystals that grow from a point. */
export function crystals(x: number, y: number, scale: number, color: string, turn = 0): string {
  // The foot is at the origin and the tip h above it. The whole shape is laid down dark first,
  // then its left half in a lighter tone.
  const shard = (lean: number, w: number, h: number) =>
    group(
      `transform="rotate(${lean})"`,
      path(
        `M${-w * 0.6},4 L${-w},${-h * 0.72} L0,${-h} L${w},${-h * 0.72} L${w * 0.6},4Z`,
        gradient([color, mix(color, '#2a0c38', 0.5)]),
      ),
      path(`M${-w * 0.6},4 L${-w},${-h * 0.72} L0,${-h} L0,4Z`, gradient([mix(color, '#ffffff', 0.7), color])),
      path(`M${-w},${-h * 0.72} L0,${-h} L${w},${-h * 0.72} L0,${-h * 0.66}Z`, '#ffffff', 'opacity=".35"'),
    )
  // The scale applies first and the move last, so x and y aren't scaled. The tallest shard is
  // drawn last and stands in front.
  return group(
    `transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})"`,
    shard(-32, 10, 44),
    shard(30, 11, 50),
    shard(-2, 14, 72),
  )
}

/** A golden pick, 86 wide, its head at the upper left: steel wouldn't show in a cave or on a cost plate. */
export const pick = (): Drawing =>
  drawing(
    86,
    86,
    group(
      contour(),
      group(
        'transform="translate(43 43) rotate(-45)"',
        box(-5.5, -30, 11, 72, 5, gradient(['#e8b27a', '#a8693a']), soft(1.4)),
        path('M-40,-8 C-28,-38 28,-38 40,-8 C22,-19 -22,-19 -40,-8Z', gradient(gold), soft(1.6)),
        dot(0, -23, 5, '#f2415a', soft(1)),
      ),
    ),
  )
