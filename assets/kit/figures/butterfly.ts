import { dot, drawing, flipped, line } from '../draw'
import type { Drawing } from '../recipe'

/** So plain that it still reads from far away, with its wings half closed. */
export function butterfly(color: string, edge: string): Drawing {
  const wings = dot(10, 11, 9, color, `stroke="${edge}"`) + dot(12, 23, 6, '#fffaec', `stroke="${edge}"`)
  return drawing(38, 32, wings, flipped(38, wings), line('M19,8 V25', '#7d4520', 3))
}
