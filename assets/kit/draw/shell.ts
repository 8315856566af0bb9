import type { Drawing } from '../recipe'
import { contour, gradient, soft } from './defs'
import { drawing, group, line, path, place, sparkle } from './drawing'

const centre = { x: 47, y: 38 }
/** The outer edge ends at the mouth, at the lower left, and shrinks by this factor with each turn inwards. */
const widest = 43
const perTurn = 0.36
const mouthAt = (150 * Math.PI) / 180
const pearl = gradient(['#ffffff', '#c9f6ff', '#8fd4f7', '#c3a5f5'], [0.15, 0, 0.75, 1])
const rib = '#4f8fc9'

/** A point of the spiral, so many turns back from the mouth, and so far out. */
function at(turns: number, share = 1): string {
  const [angle, radius] = [mouthAt - turns * 2 * Math.PI, widest * perTurn ** turns * share]
  return `${(centre.x + Math.cos(angle) * radius).toFixed(2)},${(centre.y + Math.sin(angle) * radius).toFixed(2)}`
}

const spiral = (from: number, to: number) =>
  `M${Array.from({ length: 81 }, (_, i) => at(from + ((to - from) * i) / 80)).join(' L')}`

/** The precious money: a pearly spiral shell. */
export function shell(size = 86): Drawing {
  const ribs = Array.from({ length: 11 }, (_, i) => 0.12 + i * 0.105).map(turns =>
    line(`M${at(turns + 1)} Q${at(turns + 0.035, 0.7)} ${at(turns, 0.97)}`, rib, 1.5, 'opacity=".55"'),
  )
  const [lip, root] = [at(0), at(1)]
  const body = group(
    contour(1, { width: 1.5, dark: 0.8 }),
    path(`${spiral(0, 1)}Z`, pearl, soft(2.6, { shade: '#3a4fa0', dark: 0.4 })),
    ...ribs,
    line(spiral(1, 2.9), '#3f74b8', 2.4),
    path(
      `M${lip} Q${at(0.07, 0.7)} ${root} Q${at(-0.085, 0.68)} ${lip}Z`,
      gradient(['#e8609c', '#ffc2d8']),
      'stroke="#fff6fb" stroke-width="3" stroke-linejoin="round"',
    ),
  )
  return drawing(size, size, place(drawing(86, 86, body, sparkle(64, 20, 10)), 0, 0, size / 86))
}
