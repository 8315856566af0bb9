/*
 * Paints a dressing room as one wide picture, from back to front: wall, rays, floor, dais,
 * curtains. The floor comes after the rays and covers what falls below the wall, and a clip path
 * rounds the corners of the whole scene. The right curtain is the left one mirrored at the full
 * width.
 */
import { box, drawing, gradient, group, line, path, rays, soft } from '../kit/draw'
import type { Drawing, Pictures } from '../kit/recipe'

/**
 * The dais, floorboards and curtains use literal coordinates made for 640 by 340, so changing
 * these constants alone would push them out of place.
 */
const WIDTH = 640
const HEIGHT = 340

/**
 * Hangs from the left border and narrows to x 40 at y 236. The golden band is painted last, over
 * the gathered folds.
 */
const curtain = (color: string[], folds: string) =>
  path('M0,0 L118,0 C112,96 86,180 40,236 C34,270 40,306 46,340 L0,340Z', gradient(color), soft(3, { dark: 0.35 })) +
  line(
    'M26,8 C26,110 18,190 12,234 M54,8 C54,110 40,180 24,236 M84,8 C82,100 62,176 34,236',
    folds,
    5,
    'opacity=".4"',
  ) +
  path('M0,226 C16,238 34,238 48,228 L50,246 C34,256 16,256 0,246Z', gradient(['#fff0a8', '#f0a52e']), soft(1.4))

/** Where the hero tries clothes on: curtains, a lit wall, a round dais below the middle. */
const room: Drawing = {
  ...drawing(
    WIDTH,
    HEIGHT,
    `<clipPath id="room"><rect width="${WIDTH}" height="${HEIGHT}" rx="20"/></clipPath>`,
    group(
      'clip-path="url(#room)"',
      box(0, 0, WIDTH, HEIGHT, 0, gradient(['#ffe9bd', '#fbd391', '#f3bd74'])),
      ...Array.from({ length: 11 }, (_, i) => box(10 + 60 * i, 0, 26, 262, 0, '#ffffff', 'opacity=".13"')),
      rays(WIDTH / 2, 150, 330, 18, '#fffbe0'),
      box(0, 258, WIDTH, 82, 0, gradient(['#c98a50', '#a5673a'])),
      box(0, 254, WIDTH, 8, 0, '#8a5230'),
      line('M90,262 L20,340 M200,262 L160,340 M440,262 L480,340 M550,262 L620,340', '#7d4520', 3, 'opacity=".4"'),
      `<ellipse cx="320" cy="296" rx="150" ry="30" fill="#8a4a24" opacity=".45"/>`,
      `<ellipse cx="320" cy="288" rx="140" ry="28" fill="${gradient(['#ffdb66', '#c8741a'])}" ${soft(2)}/>`,
      `<ellipse cx="320" cy="283" rx="128" ry="23" fill="${gradient(['#f4594a', '#b8322c'])}"/>`,
      `<ellipse cx="320" cy="283" rx="104" ry="17" fill="none" stroke="#ffd766" stroke-width="3" opacity=".8"/>`,
      curtain(['#e2604f', '#b83a34', '#8e2824'], '#6e1a18'),
      group(`transform="translate(${WIDTH} 0) scale(-1 1)"`, curtain(['#e2604f', '#b83a34', '#8e2824'], '#6e1a18')),
    ),
  ),
  scale: 1,
}

export default {
  'res/icon/equip_change/room.png': room,
} satisfies Pictures
