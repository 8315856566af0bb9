/*
 * Derives lighter and darker tones from one colour and builds gradients and a set stone from them.
 */
import { gradient, soft } from '../draw/defs'
import { dot } from '../draw/drawing'
import { mix } from '../draw/palette'

export const pale = (color: string, by = 0.32) => mix(color, '#ffffff', by)
/** Darker and fuller, as a colour looks in its own shade. */
export function deep(color: string, by = 0.36): string {
  // The default gives depth 1; a by of 0 gives depth 0 and leaves the colour as it is.
  const depth = by / 0.36
  // Expects six hex digits after the #; the short form yields NaN.
  const part = (i: number) => Number.parseInt(color.slice(1 + 2 * i, 3 + 2 * i), 16) / 255
  // The power lowers weak channels more than strong ones, which makes the colour fuller: at depth
  // 1, ff becomes db, but 80 becomes 4e.
  return `#${[0, 1, 2]
    .map(i => Math.round(255 * part(i) ** (1 + 0.5 * depth) * (1 - 0.14 * depth)))
    .map(value => value.toString(16).padStart(2, '0'))
    .join('')}`
}

/** One colour lit from above. */
export const lit = (color: string) => gradient([pale(color), color, deep(color)])

export const skin = '#ffdcc0'
export const brass = '#ffd04e'
export const brassy = gradient([
  [0, '#fff0b8'],
  [0.5, '#ffd04e'],
  [1, '#d98a1f'],
])

export function gem(x: number, y: number, r: number, color: string): string {
  return (
    dot(x, y, r, brassy, soft(r * 0.16)) +
    dot(x, y, r * 0.56, color) +
    dot(x - r * 0.17, y - r * 0.2, r * 0.2, '#fff', 'opacity=".85"')
  )
}
