import { MAX_LIST_NUM } from '../../src/declarations/features/totems'
import { MAX_GRID_SIZE } from '../../src/declarations/features/treasure'

export type Spot = [x: number, y: number]
type Curve = (angle: number) => Spot

/** Between an ellipse and a rectangle, clockwise from the top. `bulge` may swell it here and there. */
const rounded =
  ([cx, cy]: Spot, [rx, ry]: Spot, power: number, bulge = (_angle: number) => 1): Curve =>
  angle => {
    const [x, y] = [Math.sin(angle), -Math.cos(angle)]
    const reach = bulge(angle) / (Math.abs(x) ** power + Math.abs(y) ** power) ** (1 / power)
    return [cx + rx * reach * x, cy + ry * reach * y]
  }

/** Spots at equal distances along a closed curve. */
export function along(curve: Curve, count: number, first_angle = 0): Spot[] {
  const fine = Array.from({ length: 1441 }, (_, i) => curve(first_angle + (i * Math.PI) / 720))
  let length = 0
  const ways = fine.map(([x, y], i) => {
    const [last_x, last_y] = fine[i - 1] ?? [x, y]
    length += Math.hypot(x - last_x, y - last_y)
    return length
  })
  return Array.from({ length: count }, (_, i) => {
    const [x, y] = fine[ways.findIndex(way => way >= (length * i) / count)]!
    return [Math.round(x), Math.round(y)]
  })
}

/** The side of the square that holds a carved stone or a stepping stone. */
export const BOX = 98

/** Runs through the middles of the stones, on a screen of 750 x 1334. */
export const circle = (swell: number): Curve => rounded([375, 650], [314 + swell, 408 + swell], 2.7)
export const ring = along(circle(0), MAX_LIST_NUM)
export const FIRE: Spot = [375, 486]
export const DANCE_FLOOR: Spot = [375, 800]

/** The trail round the island; the coast runs outside it, the meadow inside. */
export const coast = (swell: number, to_the_sides = swell): Curve =>
  rounded([375, 668], [292 + to_the_sides, 382 + swell], 3, angle => 1 + 0.045 * Math.sin(5 * angle + 0.6))
export const trail = along(coast(0), MAX_GRID_SIZE, Math.PI)
export const DIE_REST: Spot = [375, 760]
