import { glow } from '../draw/defs'
import { dot, drawing, group, line, path } from '../draw/drawing'
import type { Sprite } from './effect'

const spokes = 8
const wheel = (r: number, draw: (turn: number) => string) =>
  Array.from({ length: spokes }, (_, i) =>
    group(`transform="rotate(${(360 / spokes) * i}) translate(0 ${-r})"`, draw(i)),
  ).join('')

/** A white circle of signs, to be tinted and laid on the ground (200). It looks the same after an eighth of a turn. */
export const sigil = {
  drawing: drawing(
    200,
    200,
    dot(
      100,
      100,
      98,
      glow(
        [
          [0, 'rgba(255,255,255,.32)'],
          [0.7, 'rgba(255,255,255,.16)'],
          [1, 'rgba(255,255,255,0)'],
        ],
        [0.5, 0.5, 0.5],
      ),
    ),
    group(
      'transform="translate(100 100)"',
      dot(0, 0, 88, 'none', 'stroke="#ffffff" stroke-width="4"'),
      dot(0, 0, 66, 'none', 'stroke="#ffffff" stroke-width="2.4" opacity=".85"'),
      wheel(77, () => path('M0,-7 L5,0 L0,7 L-5,0Z', '#ffffff')),
      line(
        Array.from({ length: spokes + 1 }, (_, i) => {
          const angle = (2 * Math.PI * 3 * i) / spokes
          return `${i ? 'L' : 'M'}${(62 * Math.sin(angle)).toFixed(1)},${(-62 * Math.cos(angle)).toFixed(1)}`
        }).join(''),
        '#ffffff',
        3,
        'opacity=".9"',
      ),
      dot(0, 0, 20, 'none', 'stroke="#ffffff" stroke-width="2.4" opacity=".8"'),
    ),
  ),
}
/** By how much it turns until it looks the same. */
export const sigilTurn = 360 / spokes

/** The layer that lies on the ground: whatever is in it is seen from the side. */
export const ground = { name: 'ground', parent: 'all', scaleY: 0.34 }

/** A sigil that is drawn, turns and fades. */
export const cast = (tint: string, size: number, ms: number): Sprite => ({
  piece: 'sigil',
  layer: 'ground',
  steps: [
    [0, { size: size * 0.2, alpha: 0, turn: -60, tint }],
    [200, { size, alpha: 1, turn: 0 }, 'circOut'],
    [ms - 220, { turn: 50 }],
    [ms, { size: size * 1.15, turn: 70, alpha: 0 }],
  ],
})
