/*
 * Builds two finished egg pictures once, when the module loads, from one helper that fixes
 * outline, shading and highlight. Each egg supplies its shell colours and its markings as SVG
 * strings, which are painted after the shell and before the white highlight.
 */
import type { Drawing } from '../recipe'
import { contour, glow, soft } from './defs'
import { dot, drawing, group, line, path, sparkle } from './drawing'

const OUTLINE = 'M48,5 C72,5 89,46 89,72 C89,98 71,113 48,113 C25,113 7,98 7,72 C7,46 24,5 48,5Z'

/**
 * The marks are not clipped to the outline, so their coordinates must stay inside the shell.
 */
const egg = (colors: string[], ...marks: string[]): Drawing =>
  drawing(
    96,
    120,
    group(contour(), path(OUTLINE, glow(colors, [0.36, 0.3, 0.8]), soft(4, { dark: 0.3, light: 0.6 }))),
    ...marks,
    '<ellipse cx="33" cy="30" rx="7" ry="13" fill="#fff" opacity=".7" transform="rotate(24 33 30)"/>',
  )

const SPECKS = [
  [58, 30, 7],
  [26, 62, 9],
  [68, 66, 11],
  [42, 90, 8],
  [48, 52, 4],
  [66, 96, 5],
  [21, 86, 4],
] as const

export const speckledEgg = egg(
  ['#fffef6', '#f4ecd4', '#d8c49a'],
  ...SPECKS.map(([x, y, r]) => dot(x, y, r, '#58b8c8', 'opacity=".85"')),
)

export const goldenEgg = egg(
  ['#fff6c0', '#ffcf45', '#e88a1c'],
  line('M12,68 L24,78 L36,66 L48,78 L60,66 L72,78 L84,68', '#d8503a', 7),
  line('M12,66 L24,76 L36,64 L48,76 L60,64 L72,76 L84,66', '#ff8a66', 2.4),
  ...[30, 48, 66].map(x => dot(x, x === 48 ? 98 : 94, 3.6, '#fff6c8')),
  sparkle(66, 36, 11),
)
