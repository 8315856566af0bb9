/*
 * Draws the farm's open parts, from crop rows and animal pens to trees, water and show pieces on a
 * base, each as a string of SVG markup. Later markup covers earlier markup, so a part lays its
 * ground first and then what stands on it. A Style gives the size in cells, the motif to show and
 * the look that picks colours and extras.
 */
import { box, dot, fitted, fluent, glow, gradient, group, line, oval, repeated } from '../kit/draw'
import {
  type Area,
  at,
  blossoms,
  bunting,
  type Corner,
  EDGE,
  figure,
  firTree,
  lit,
  onGround,
  patch,
  roundTree,
  shifted,
  slab,
  through,
} from './blocks'
import { paving, type Style } from './buildings'
import { sightSize } from './parts'
import { CELL, slant } from './plan'
import { BUILT } from './sights'

const areaOf = ({ columns, rows }: Style, inset = 0.15): Area => [inset, inset, columns - inset, rows - inset]

export function field(style: Style): string {
  const { columns, rows, motif } = style
  const [across, furrows] = [columns - 1, rows - 1]
  // Spreads the furrows evenly from 0.9 to rows - 0.9: six rows give five furrows, 1.05 cells
  // apart. Dividing by furrows - 1, and by across - 1 below, needs at least three rows and three
  // columns.
  const rowOf = (furrow: number) => 0.9 + (furrow * (rows - 1.8)) / (furrows - 1)
  const plant = fluent(motif, { plain: true })
  return (
    slab(areaOf(style), 20, 8, '#96602f', '#6f4020') +
    repeated(furrows, furrow =>
      line(through([0.7, rowOf(furrow), 9], [columns - 0.7, rowOf(furrow), 9]), '#b57c48', 17),
    ) +
    repeated(furrows, furrow =>
      repeated(across, i =>
        at(
          [0.9 + (i * (columns - 1.8)) / (across - 1), rowOf(furrow), 9],
          oval(0, 0, 15, 7, '#4f8f34'),
          fitted(plant, 54, 0, -19),
        ),
      ),
    )
  )
}

/**
 * Runs along one axis, towards the larger coordinate, since the count of posts is the sum of both
 * differences. A side from 0.3 to 4.7 rounds to 4 gaps and so 5 posts, 1.1 cells apart, with one
 * at each end.
 */
export function fence([x, y]: Corner, [toX, toY]: Corner, color: string): string {
  const posts = Math.round(toX - x + toY - y)
  const rails = [14, 28].map(z => through([x, y, z], [toX, toY, z])).join(' ')
  return (
    line(rails, '#5a2a1099', 8) +
    line(rails, color, 5) +
    repeated(posts + 1, i =>
      at([x + ((toX - x) * i) / posts, y + ((toY - y) * i) / posts], box(-4.5, -38, 9, 40, 4, lit(color), EDGE)),
    )
  )
}

/** Places on a part's cells, as fractions, from the back to the front. */
const HERD = [
  [0.34, 0.36],
  [0.74, 0.4],
  [0.36, 0.76],
] as const

/**
 * The two back fences come before the animals and the trough, the two front ones after them, so
 * that the herd stands inside.
 */
export function pen(style: Style): string {
  const { columns, rows, motif, look } = style
  const [x, y, toX, toY] = areaOf(style, 0.3)
  const color = ['#cb8a4e', '#fffaec', '#f2bd45'][look]!
  return [
    patch(areaOf(style), 18, '#e3d78a'),
    patch(areaOf(style, 0.9), 50, '#efe2a2'),
    fence([x, y], [toX, y], color) + fence([x, y], [x, toY], color),
    ...HERD.map(([across, down], i) => figure(motif, 22 + 11 * columns, [columns * across, rows * down], i === 2)),
    at([columns * 0.76, rows * 0.78], oval(0, 0, 24, 12, '#96602f', EDGE), oval(0, -4, 19, 8, '#7fd0f2')),
    fence([x, toY], [toX, toY], color) + fence([toX, y], [toX, toY], color),
  ].join('')
}

const LEAVES = ['#5fb843', '#f0953a', '#f79ac4', '#3f9f68']

export function grove(style: Style): string {
  const { columns, rows, look, tone, motif } = style
  // Counts on through LEAVES from the tone and wraps round: tone 3 gives the fir at look 0 and the
  // first green at look 1.
  const shade = (tone + look) % LEAVES.length
  const fruit = motif && fluent(motif, { plain: true })
  // Four fruits at fixed points of the round crown. An empty motif leaves it bare, and the fir
  // gets none.
  const crop = fruit ? [-28, -2, 26, 4].map((x, i) => fitted(fruit, 24, x, [-68, -102, -72, -58][i]!)).join('') : ''
  const tree = shade === 3 ? firTree(LEAVES[shade]!) : roundTree(LEAVES[shade]!) + crop
  // From the back to the front, so that a near tree covers a far one.
  const stands: Corner[] = [
    [1.3, 1.3],
    [columns - 1.2, 1.2],
    [1.2, rows - 1.2],
    [columns - 1.3, rows - 1.3],
  ]
  return (
    patch(areaOf(style), 44, '#76b84a') +
    stands.map(corner => at(corner, tree, look ? blossoms(-4, 14, 3) : '')).join('')
  )
}

export function pond(style: Style): string {
  const { columns, rows, motif, look } = style
  // In pixels on the ground before it is slanted. Both come from columns alone, so a pond has to
  // be square to fill its cells.
  const [middle, radius] = [(columns * CELL) / 2, (columns * CELL) / 2 - 12]
  const STONES = columns * 5
  const stone = (i: number) => {
    const turn = (2 * Math.PI * i) / STONES
    const [x, y] = [Math.cos(turn), Math.sin(turn)].map(part => (middle + radius * part) / CELL) as [number, number]
    return at([x, y], oval(0, -3, 14 + (i % 3) * 2, 10, lit(['#b9c2c0', '#e8d9b8', '#fbeff2'][look]!), EDGE))
  }
  return [
    onGround(
      dot(middle, middle, radius + 10, '#d9c890'),
      dot(middle, middle, radius, glow(['#3fa9e6', '#62c4f0', '#a8e6fa'], [0.5, 0.5, 0.5])),
      repeated(2, i => dot(middle * 1.1, middle * 0.7, 20 + 14 * i, 'none', 'stroke="#ffffff66" stroke-width="3"')),
      repeated(3, i => dot(middle * (1.1 + 0.17 * i), middle * (1.5 - 0.2 * i), 12 - 2 * i, '#5fb843')),
    ),
    repeated(STONES, stone),
    figure(motif, 20 + 9 * columns, [columns * 0.58, rows * 0.38]),
    figure(motif, 10 + 7 * columns, [columns * 0.36, rows * 0.66], true),
  ].join('')
}

export function sight(style: Style): string {
  const { columns, rows, motif, look } = style
  const [x, y, toX, toY] = areaOf(style, 0.5)
  const built = BUILT[motif]
  // Built sights are drawn for a height of 285, so five columns, which allow 250, scale them by
  // about 0.88. A motif without an entry in BUILT becomes a figure of this height instead.
  const height = sightSize([columns, rows])
  const top = gradient(look > 1 ? ['#fff0b0', '#f7d070'] : ['#f4f1ea', '#d9d4c8'])
  return [
    paving(style),
    shifted([0, -5], slab([x, y, toX, toY], 22, 16, top, '#a79f92')),
    built
      ? at([columns / 2, rows / 2, 21], group(`transform="scale(${height / 285})"`, built))
      : figure(motif, height, [columns * 0.6, rows * 0.6, 21]),
    look ? at([0.4, rows - 0.3], blossoms(0, 0)) + at([columns - 0.3, 0.4], blossoms(0, 0)) : '',
    look > 1 ? bunting(slant(x + 0.3, toY, 22), slant(toX - 0.3, toY, 22)) : '',
  ].join('')
}
