/*
 * Draws the small signs of the interface, such as arrows, stars, a lock and speech bubbles, as
 * vector shapes. Most are designed on a fixed grid of about 30 or 40 units and scaled to the
 * wanted size, so strokes grow with them. The flourish and the bubbles instead compute their
 * points from width and height, which keeps their details the same size at any width.
 */
import type { Drawing } from '../recipe'
import { contour, gradient, raised, soft } from './defs'
import { box, drawing, group, line, path } from './drawing'
import { gold } from './palette'

/** An upright arrow: better, worse, more above, more below. */
export function arrow(
  direction: 'up' | 'down' | 'left' | 'right',
  colors: [string, string],
  size = 30,
  edge = '#5a2a10',
): Drawing {
  const turn = { up: 0, right: 90, down: 180, left: 270 }[direction]
  const d =
    'M0,-12 L12,1 C13,3 12,4 10,4 L6,4 L6,10 C6,12 5,13 3,13 L-3,13 C-5,13 -6,12 -6,10 L-6,4 L-10,4 C-12,4 -13,3 -12,1Z'
  // The first path is the edge: its 3.6 stroke shows 1.8 units round the coloured one. Only the
  // upright arrow gets the soft shading; the turned ones have the plain gradient.
  return drawing(
    size,
    size,
    group(
      `transform="translate(${size / 2} ${size / 2}) scale(${size / 32}) rotate(${turn})"`,
      path(d, edge, `stroke="${edge}" stroke-width="3.6" stroke-linejoin="round"`),
      path(d, gradient(colors), turn === 0 ? soft(1, { dark: 0.25, light: 0.6 }) : ''),
    ),
  )
}

/** An arrow head that opens or closes something. */
export const chevron = (direction: 'up' | 'down' | 'left' | 'right', color: string, size = 28, edge = '') => {
  const turn = { up: 0, right: 90, down: 180, left: 270 }[direction]
  const d = 'M-8,4 L0,-4.5 L8,4'
  // The edge is 4 units wider than the stroke over it, so 2 show on each side; an empty `edge`
  // leaves it out.
  return drawing(
    size,
    size,
    group(
      `transform="translate(${size / 2} ${size / 2}) scale(${size / 28}) rotate(${turn})"`,
      edge ? line(d, edge, 9) : '',
      line(d, color, 5),
    ),
  )
}

/**
 * Ten corners, 36 degrees apart, alternate between radius 13 and 6.2. Subtracting a quarter turn
 * puts the first at the top: `0.00,-13.00`, followed by `3.64,-5.02`. Worked out once and shared
 * by all stars.
 */
const starPath = (() => {
  const points = Array.from({ length: 10 }, (_, i) => {
    const r = i % 2 ? 6.2 : 13
    const a = (Math.PI * i) / 5 - Math.PI / 2
    return `${(r * Math.cos(a)).toFixed(2)},${(r * Math.sin(a)).toFixed(2)}`
  })
  return `M${points.join(' L')}Z`
})()

export function star(lit: boolean, size = 30): Drawing {
  const fill = lit ? gradient(gold) : gradient(['#8a6a48', '#6b4d30'])
  const edge = lit ? '#8a4a10' : '#4e3420'
  // The star reaches 13 units up but only about 10.5 down from its centre, so the centre sits a
  // little below half the height.
  return drawing(
    size,
    size,
    group(
      `transform="translate(${size / 2} ${size * 0.53}) scale(${size / 32})"`,
      path(starPath, edge, `stroke="${edge}" stroke-width="5" stroke-linejoin="round" ${lit ? '' : 'opacity=".7"'}`),
      path(
        starPath,
        fill,
        `stroke="${lit ? '#ffdb66' : '#7a5a3a'}" stroke-width="1.6" stroke-linejoin="round" ${lit ? soft(1, { light: 0.8 }) : ''}`,
      ),
    ),
  )
}

/**
 * The shackle is drawn first and ends at 19, below the body's upper edge at 17, so the body hides
 * its ends.
 */
export const lock = (size = 40): Drawing =>
  drawing(
    size,
    size,
    group(
      `transform="scale(${size / 40})"`,
      group(
        raised(1.5, 0.35),
        line('M13,19 V13 C13,3 27,3 27,13 V19', '#6b4a2c', 7),
        line('M13,19 V13 C13,3 27,3 27,13 V19', '#e9e1d2', 3.6),
        box(7, 17, 26, 20, 6, '#7a430f'),
        box(8.2, 18.2, 23.6, 17.2, 5, gradient(gold), soft(1.2, { dark: 0.35, light: 0.8 })),
      ),
      path('M20,22.5 a3.2,3.2 0 0 1 1.6,6 L22.4,32.5 H17.6 L18.4,28.5 A3.2,3.2 0 0 1 20,22.5Z', '#6b3a10'),
    ),
  )

export const video = (size = 40): Drawing =>
  drawing(
    size,
    size,
    group(
      `transform="scale(${size / 40})"`,
      box(3, 8, 34, 25, 8, '#3f2a5c'),
      box(5, 10, 30, 21, 6, gradient(['#b48cff', '#7446d0']), soft(1.2, { dark: 0.3, light: 0.6 })),
      path('M17,15 C17,14 18,13.6 19,14.2 L26,19.2 C27,20 27,21 26,21.8 L19,26.8 C18,27.4 17,27 17,26Z', '#fffbea'),
    ),
  )

/** A gold line that thins out to both sides, with a small leaf or jewel in the middle. */
export function flourish(w: number, h: number, color = '#d99a3a'): Drawing {
  const [c, m] = [w / 2, h / 2]
  // Appending `00` makes the colour transparent, which works only if `color` has the form
  // `#rrggbb`.
  const clear = `${color}00`
  // `s` mirrors the points by sign, not by a transform. The gradient still runs from left to
  // right, so its colours are swapped for the left arm. The thin line starts 22 from the centre
  // and ends 2 before the border, so `w` must be over 48.
  const arm = (s: 1 | -1) =>
    path(
      `M${c + s * 22},${m - 1.4} L${c + s * (w / 2 - 2)},${m} L${c + s * 22},${m + 1.4}Z`,
      gradient(s > 0 ? [color, clear] : [clear, color], [0, 0, 1, 0]),
    ) +
    path(
      `M${c + s * 12},${m} C${c + s * 16},${m - 7} ${c + s * 26},${m - 7} ${c + s * 34},${m - 1} C${c + s * 26},${m + 5} ${c + s * 17},${m + 5} ${c + s * 12},${m}Z`,
      color,
    )
  return drawing(
    w,
    h,
    arm(1),
    arm(-1),
    path(`M${c},${m - 7} L${c + 7},${m} L${c},${m + 7} L${c - 7},${m}Z`, gradient(gold), soft(0.8)),
  )
}

/** A speech bubble with its tail at the lower left. */
export function bubble(w: number, h: number, fill: [string, string], edge: string, tail = 10): Drawing {
  // Lower edge of the body; the tail takes up the rest of the height.
  const b = h - tail
  // Runs clockwise from the upper left. The lower edge stops at 28 for the tail, so `w` must be
  // over 42. The inset of 1.5 leaves room for the outer half of the 2.4 stroke.
  const d = `M14,1.5 H${w - 14} Q${w - 1.5},1.5 ${w - 1.5},14 V${b - 14} Q${w - 1.5},${b} ${w - 14},${b} H28 L19,${h - 1.5} L16,${b} H14 Q1.5,${b} 1.5,${b - 14} V14 Q1.5,1.5 14,1.5Z`
  return drawing(w, h, path(d, gradient(fill), `stroke="${edge}" stroke-width="2.4" stroke-linejoin="round"`))
}

/** What somebody at its left says. The tail points to the mouth, which is `mouth` below its top. */
export const speech = (width: number, height: number, mouth: number): Drawing =>
  drawing(
    width,
    height,
    group(
      contour(1, { width: 2.5, dark: 0.9 }),
      box(22, 6, width - 30, height - 18, 28, gradient(['#fffdf5', '#fbedcd'])),
      path(`M26,${mouth - 32} L4,${mouth} L26,${mouth + 6}Z`, '#fdf4dd'),
    ),
  )
