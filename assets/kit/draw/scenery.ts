/*
 * Builds the pieces of a landscape as SVG markup and joins them into one picture. Most pieces are
 * drawn round their own origin at a fixed size and then handed to `at`, which moves and scales the
 * whole group. Sky, hills and glow take picture coordinates directly. Nothing is sorted: whatever
 * comes later in a list is painted over what came before, both inside a piece and in `scene`, so
 * callers pass the background first.
 */
import type { Drawing } from '../recipe'
import { glow, gradient, type Stop, soft } from './defs'
import { box, dot, drawing, group, path } from './drawing'

/** Parts of landscapes. Each stands with its foot on the given point. */
const at = (x: number, y: number, scale: number, ...parts: string[]) =>
  group(`transform="translate(${x} ${y}) scale(${scale})"`, ...parts)
/**
 * Sizes are in the piece's own units, so the shadow grows with `scale`. It has to come first in a
 * piece, or it would darken the trunk.
 */
const shadow = (rx: number, ry: number) => `<ellipse cy="2" rx="${rx}" ry="${ry}" fill="#2f6a2a" opacity=".3"/>`

/**
 * The origin lies inside the cloud, not at its foot: the puffs rise above `y` and the flat
 * underside is 30 units below it.
 */
export const cloud = (
  x: number,
  y: number,
  scale = 1,
  opacity = 0.95,
  colors: Stop[] = ['#ffffff', '#f2fbff', '#cfeaf8'],
) =>
  at(
    x,
    y,
    scale,
    path(
      'M-86,20 C-112,20 -112,-14 -82,-16 C-80,-44 -36,-50 -24,-30 C-10,-58 42,-52 44,-22 C66,-32 92,-14 84,4 C108,8 102,30 80,30 L-70,30 C-78,30 -84,26 -86,20Z',
      gradient(colors),
      `${soft(4, { shade: '#7ab0cc', dark: 0.25, light: 0.7 })} opacity="${opacity}"`,
    ),
  )

export function pine(x: number, y: number, scale = 1): string {
  // One tier: its tip is at `top`, its corners 48 lower, and its hem sags a little further. With
  // -62 and 37 the corners are at (±37, -14), low enough to hide the trunk's upper end at -18.
  const layer = (top: number, w: number) =>
    path(
      `M0,${top} C${w * 0.45},${top + 22} ${w * 0.92},${top + 38} ${w},${top + 48} C${w * 0.46},${top + 56} ${-w * 0.46},${top + 56} ${-w},${top + 48} C${-w * 0.92},${top + 38} ${-w * 0.45},${top + 22} 0,${top}Z`,
      gradient(['#88c6a1', '#55ad78', '#4f8d5f']),
      soft(2, { shade: '#1f5a3c', dark: 0.35, light: 0.4 }),
    )
  // Tiers go from the lowest to the highest, so each hem covers the tip of the tier beneath.
  return at(
    x,
    y,
    scale,
    shadow(30, 7),
    box(-6, -18, 12, 20, 3, '#8a5230'),
    layer(-62, 37),
    layer(-86, 31),
    layer(-108, 24),
  )
}

/**
 * The trunk reaches up to -48 and the crown dips to -44 in the middle, so the crown must follow it
 * to hide the cut end.
 */
export const tree = (x: number, y: number, scale = 1, leaves: Stop[] = ['#8fc880', '#5fb04a', '#58923d']) =>
  at(
    x,
    y,
    scale,
    shadow(40, 9),
    path(
      'M-9,0 C-7,-20 -8,-34 -10,-48 L10,-48 C8,-34 8,-20 10,0Z',
      gradient(['#a8693a', '#6f4020']),
      soft(2, { light: 0.3 }),
    ),
    path(
      'M-44,-62 C-62,-84 -44,-112 -26,-108 C-22,-136 24,-138 28,-110 C50,-112 62,-82 42,-62 C44,-42 14,-36 0,-44 C-16,-36 -44,-42 -44,-62Z',
      gradient(leaves),
      soft(4, { shade: '#24602a', dark: 0.35, light: 0.4 }),
    ),
    '<ellipse cx="-16" cy="-92" rx="12" ry="7" fill="#fff" opacity=".18"/><ellipse cx="14" cy="-74" rx="9" ry="5" fill="#fff" opacity=".14"/>',
  )

export const bush = (x: number, y: number, scale = 1, leaves: Stop[] = ['#96ce82', '#69b94c', '#5f963d']) =>
  at(
    x,
    y,
    scale,
    path(
      'M-60,0 C-72,-20 -54,-38 -38,-34 C-32,-54 -2,-56 4,-40 C18,-56 46,-46 44,-28 C64,-28 68,-8 58,0 C30,6 -30,6 -60,0Z',
      gradient(leaves),
      soft(4, { shade: '#24602a', dark: 0.35, light: 0.4 }),
    ),
  )

/**
 * Here `y` is the middle of the blossom. The stem ends 15 units lower, which is 16.5 at the
 * default scale.
 */
export function flower(x: number, y: number, color: string, scale = 1.1): string {
  // Each petal touches the origin with its inner end, so a plain rotation fans the five out
  // evenly.
  const petals = [0, 72, 144, 216, 288].map(
    turn => `<ellipse cy="-5" rx="3.6" ry="5" fill="${color}" transform="rotate(${turn})"/>`,
  )
  return at(
    x,
    y,
    scale,
    '<path d="M0,0 C-1,6 0,10 1,15" stroke="#4f9a3a" stroke-width="2.6" fill="none"/>',
    ...petals,
    dot(0, 0, 2.8, '#ffe27a'),
  )
}

export const grass = (x: number, y: number, scale = 1.1) =>
  at(
    x,
    y,
    scale,
    path(
      'M-10,0 C-10,-6 -13,-10 -15,-12 C-9,-11 -6,-7 -5,0 M-4,0 C-4,-9 -2,-15 1,-19 C2,-12 2,-6 2,0 M4,0 C5,-7 9,-11 14,-13 C11,-8 10,-4 10,0Z',
      '#4c9a37',
      'opacity=".75"',
    ),
  )

export const rock = (x: number, y: number, scale = 1) =>
  at(
    x,
    y,
    scale,
    '<ellipse cy="2" rx="40" ry="7" fill="#2f6a2a" opacity=".3"/>',
    path(
      'M-36,0 C-38,-22 -18,-36 2,-35 C24,-34 38,-18 36,0 C18,6 -18,6 -36,0Z',
      gradient(['#c3cbc6', '#98a29e', '#737d7b']),
      soft(3, { shade: '#3a4442', light: 0.5 }),
    ),
  )

/** A floating island; things stand on its middle. */
export const island = (x: number, y: number, scale = 1, ...things: string[]) =>
  at(
    x,
    y,
    scale,
    path(
      'M-66,8 C-40,40 -24,62 -14,96 C-8,108 -2,116 2,118 C8,108 12,98 22,82 C34,58 56,40 68,8Z',
      gradient(['#b98a64', '#8d5c3f']),
      soft(4, { light: 0.3 }),
    ),
    path(
      'M-90,0 C-84,-16 -40,-22 0,-22 C42,-22 86,-16 90,0 C92,12 66,18 50,16 C40,26 22,20 10,22 C-8,30 -24,20 -38,20 C-62,22 -92,14 -90,0Z',
      gradient(['#a4dc78', '#7cc24e', '#5fa63e']),
      soft(4, { shade: '#24602a', dark: 0.35, light: 0.45 }),
    ),
    ...things,
  )

/**
 * The origin is inside the envelope; the basket's bottom hangs 51 units below it. The ropes start
 * at 24, behind the envelope's lower edge at 28.
 */
export const balloon = (x: number, y: number, color: string, scale = 1) =>
  at(
    x,
    y,
    scale,
    '<path d="M-11,24 L-6,40 M11,24 L6,40" stroke="#8a5a34" stroke-width="1.6"/>',
    box(-8, 40, 16, 11, 3, '#a8693a'),
    path(
      'M0,-36 C24,-36 34,-18 32,-2 C30,12 16,22 10,28 L-10,28 C-16,22 -30,12 -32,-2 C-34,-18 -24,-36 0,-36Z',
      '#fff3df',
      soft(3, { light: 0.5, dark: 0.3 }),
    ),
    path(
      'M0,-36 C8,-30 10,8 5,28 L-5,28 C-10,8 -8,-30 0,-36Z M-16,-32 C-28,-20 -26,8 -10,28 L-14,24 C-34,8 -36,-20 -16,-32Z M16,-32 C28,-20 26,8 10,28 L14,24 C34,8 36,-20 16,-32Z',
      color,
      'opacity=".9"',
    ),
  )

/** Land that fills everything below a line of hills. */
export const hills = (d: string, colors: Stop[], depth = 6, shade = '#24602a') =>
  path(d, gradient(colors), soft(depth, { shade, dark: 0.18, light: 0.4 }))

export const sky = (w: number, h: number, colors: Stop[]) =>
  `<rect width="${w}" height="${h}" fill="${gradient(colors)}"/>`

/**
 * `color` must be six-digit hex, because two alpha digits are appended to it.
 */
export function rays(cx: number, cy: number, length: number, count = 16, color = '#fff6bf'): string {
  const fade = gradient(
    [
      [0, `${color}99`],
      [0.5, `${color}55`],
      [1, `${color}00`],
    ],
    [0, 0, 1, 0],
  )
  // Drawn along the x axis, 14 wide at the centre and 0.17 of the length at the far end: 68 for a
  // length of 400.
  const beam = `M0,-7 L${length},${-length * 0.085} L${length},${length * 0.085} L0,7Z`
  return at(
    cx,
    cy,
    1,
    ...Array.from({ length: count }, (_, i) => path(beam, fade, `transform="rotate(${(360 / count) * i})"`)),
  )
}

export function glowing(cx: number, cy: number, r: number, color = '#fffbe0', opacity = 0.9): string {
  // Alpha as two hex digits: 0.55 at opacity 0.9 gives 126, so `7e`. Zero needs the padding, and
  // an opacity above 1 could yield three digits and spoil the colour.
  const seen = (part: number) =>
    `${color}${Math.round(255 * opacity * part)
      .toString(16)
      .padStart(2, '0')}`
  // The last stop is fully clear, so the disc shows no edge.
  return dot(
    cx,
    cy,
    r,
    glow(
      [
        [0, seen(1)],
        [0.3, seen(0.55)],
        [1, seen(0)],
      ],
      [0.5, 0.5, 0.5],
    ),
  )
}

/**
 * `scale` comes after the spread, so 1 wins over any value from `drawing`.
 */
export const scene = (w: number, h: number, ...parts: string[]): Drawing => ({ ...drawing(w, h, ...parts), scale: 1 })
