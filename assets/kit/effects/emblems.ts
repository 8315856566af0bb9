/*
 * Composes the large pictures for a win, a loss and a level from icons, paths and gradients. Parts
 * are painted in the order they are passed, so later ones cover earlier ones, and the coordinates
 * are tied to the canvas size given first. Symmetrical parts are made once and mirrored by a side
 * of 1 or -1.
 */
import { contour, define, gradient, soft } from '../draw/defs'
import { dot, drawing, fitted, group, line, path, place } from '../draw/drawing'
import { fluent } from '../draw/icons'
import { gold } from '../draw/palette'
import { glowing } from '../draw/scenery'
import type { Drawing } from '../recipe'

/**
 * The leaf is drawn upright about its own middle and only then turned and moved, so x and y are
 * its centre and r is half its length.
 */
const leaf = (x: number, y: number, turn: number, r = 17) =>
  path(
    `M0,${-r} C${r * 0.62},${-r * 0.3} ${r * 0.5},${r * 0.5} 0,${r} C${-r * 0.5},${r * 0.5} ${-r * 0.62},${-r * 0.3} 0,${-r}Z`,
    gradient(['#fff0a0', '#ffc63a', '#d98a1f']),
    `transform="translate(${x} ${y}) rotate(${turn})" ${soft(1.6, { dark: 0.35, light: 0.6 })}`,
  )

/** Two golden twigs that nearly close to a ring. */
function laurel(cx: number, cy: number, r: number): string {
  const twig = (side: 1 | -1) =>
    [0, 1, 2, 3, 4, 5].flatMap(i => {
      // Angles count from the top, 0 being up. The six pairs of leaves sit at 168, 143 and so on
      // up to 43 degrees, which keeps the top free for the crown.
      const angle = 168 - i * 25
      const at = (far: number) => [
        cx + side * far * Math.sin((angle * Math.PI) / 180),
        cy - far * Math.cos((angle * Math.PI) / 180),
      ]
      // Each pair has a larger leaf outside the stem and a smaller one inside: at r 104 their
      // centres lie 113 and 93 from the middle.
      const [[x1, y1], [x2, y2]] = [at(r + 9), at(r - 11)] as [number[], number[]]
      return [leaf(x1!, y1!, side * (angle - 58)), leaf(x2!, y2!, side * (angle - 122), 13)]
    })
  const end = (side: 1 | -1, angle: number) =>
    `${cx + side * r * Math.sin((angle * Math.PI) / 180)},${cy - r * Math.cos((angle * Math.PI) / 180)}`
  // The two arcs run upward from near the bottom on opposite sides, so their sweep flags must
  // differ or one would bulge the wrong way.
  const stems = line(
    `M${end(1, 176)} A${r},${r} 0 0 0 ${end(1, 50)} M${end(-1, 176)} A${r},${r} 0 0 1 ${end(-1, 50)}`,
    '#d98a1f',
    4,
  )
  return group(contour(1), stems, ...twig(1), ...twig(-1))
}

/** Shield and swords in a laurel, a crown above (280 x 250). */
export const victory = drawing(
  280,
  250,
  glowing(140, 150, 100, '#fff0b0', 0.8),
  laurel(140, 140, 104),
  fitted(fluent('crossed-swords', { size: 200 }), 200, 140, 136),
  fitted(fluent('shield', { size: 150 }), 142, 140, 142),
  fitted(fluent('crown', { size: 110 }), 104, 140, 52),
)

/**
 * Only the wrapped picture loses colour, so the cracks drawn after it in defeat keep their full
 * contrast.
 */
const pale = (body: string) =>
  group(
    `filter="url(#${define(id => `<filter id="${id}" x="-5%" y="-5%" width="110%" height="110%"><feColorMatrix type="saturate" values=".3"/></filter>`)})"`,
    body,
  )

/** The shield is cracked, the sword has dropped (240 x 220). */
export const defeat = drawing(
  240,
  220,
  pale(fitted(fluent('crossed-swords', { size: 190 }), 190, 120, 112)),
  pale(fitted(fluent('shield', { size: 160 }), 156, 120, 112)),
  line('M126,46 L112,78 L134,98 L108,126 L124,150 L116,176', '#3a3340', 7),
  line('M112,78 L94,86 M134,98 L152,92 M108,126 L90,132', '#3a3340', 4.5),
  line('M129,48 L115,78 L137,98 L111,126 L127,150', '#ffffff', 1.8, 'opacity=".5"'),
)

/**
 * The first corner points straight up and the rest follow clockwise: for r 98 the second is
 * 84.9,-49.0.
 */
const hexagon = (r: number) =>
  `M${[0, 1, 2, 3, 4, 5]
    .map(i => [r * Math.sin((i * Math.PI) / 3), -r * Math.cos((i * Math.PI) / 3)].map(n => n.toFixed(1)).join(','))
    .join(' L')}Z`

/** The sign of a level with wings, empty for the number (420 x 230). */
export function levelSign(wing: Drawing): Drawing {
  // The tilt is applied inside the mirroring, so both wings lean outward alike. Their anchors are
  // at x 272 and 148, either side of the middle at 210.
  const side = (turn: 1 | -1) =>
    group(`transform="translate(${210 + turn * 62} 112) scale(${turn} 1) rotate(-8)"`, place(wing, -10, -112, 0.86))
  return drawing(
    420,
    230,
    side(1),
    side(-1),
    group(
      'transform="translate(210 115)"',
      path(
        hexagon(98),
        gradient(gold),
        `stroke="#ffdb66" stroke-width="14" stroke-linejoin="round" ${soft(4, { dark: 0.5 })}`,
      ),
      path(hexagon(84), '#123f78', 'stroke="#123f78" stroke-width="8" stroke-linejoin="round"'),
      path(
        hexagon(81),
        gradient(['#7cc8ff', '#3d86dc', '#2360ac']),
        `stroke="#3d86dc" stroke-width="5" stroke-linejoin="round" ${soft(4, { light: 0.4 })}`,
      ),
      dot(-40, -48, 7, '#ffffff', 'opacity=".5"'),
    ),
  )
}
