/*
 * Draws the tracks and fills of bars as separate pictures, so that a fill can be laid over its
 * track. Both are pills, with a corner radius of half their height or close to it.
 */
import type { Drawing } from '../recipe'
import { gradient, soft } from './defs'
import { box, drawing } from './drawing'

export type BarColor = 'green' | 'gold' | 'blue' | 'red'
/**
 * The first three colours run from the top down in the gradient; the fourth shades the bevel.
 */
const fills: Record<BarColor, [string, string, string, string]> = {
  green: ['#e6ffb0', '#9be04c', '#55b52c', '#4d8721'],
  gold: ['#fff3a0', '#ffc933', '#ef9418', '#b96f13'],
  blue: ['#b8e6ff', '#55b4f5', '#2b80d8', '#1d5797'],
  red: ['#ffb9a6', '#f2604a', '#d23327', '#8f231e'],
}

/** The dark track of a bar, in a fine gold rim. */
export const track = (w: number, h: number): Drawing =>
  drawing(
    w,
    h,
    box(0, 0, w, h, h / 2, '#e0b06a'),
    box(1.5, 1.5, w - 3, h - 4, h / 2 - 1.5, gradient(['#3d2311', '#5f3a1e'])),
  )

/**
 * The pale streak scales with the height: at 20 high it starts 5 from the left, 1.6 from the top,
 * and is 3.8 thick. `w` must exceed half of `h`, or the streak has no width left.
 */
export const fill = (color: BarColor, w: number, h: number): Drawing => {
  const [light, base, dark, shade] = fills[color]
  return drawing(
    w,
    h,
    box(0, 0, w, h, h / 2, gradient([light, base, dark]), soft(1.2, { shade, dark: 0.3, light: 0.5 })),
    box(h * 0.25, h * 0.08, w - h * 0.5, h * 0.19, h * 0.1, '#fff', 'opacity=".55"'),
  )
}

/** Health bars are drawn at twice their size and hold their fill 4 inside. */
export const healthTrack = (w = 180, h = 30): Drawing =>
  drawing(w, h, box(0, 0, w, h, h / 2, '#2c1509'), box(2, 2, w - 4, h - 4, h / 2 - 2, gradient(['#3d2311', '#5f3a1e'])))

/**
 * The default size is that of `healthTrack` less 4 on every side: 180 - 8 = 172 and 30 - 8 = 22.
 * Change both together.
 */
export function healthFill(color: 'blue' | 'red' | 'yellow' | 'white', w = 172, h = 22): Drawing {
  // These two stay flat, without bevel or streak.
  if (color === 'yellow' || color === 'white')
    return drawing(w, h, box(0, 0, w, h, h / 2, color === 'white' ? '#ffffff' : gradient(['#ffe36a', '#ffc933'])))
  const [top, middle, bottom] = color === 'blue' ? ['#a9dcff', '#55b4f5', '#2b80d8'] : ['#ff9d8a', '#f0503c', '#c92a20']
  return drawing(
    w,
    h,
    box(0, 0, w, h, h / 2, gradient([top!, middle!, bottom!]), soft(1.4, { dark: 0.25, light: 0.4 })),
    box(7, 2.5, w - 14, 4, 2, '#fff', 'opacity=".5"'),
  )
}
