/*
 * Draws the scenery around the manor. Unlike the figures, these functions return bare markup
 * already moved to its place, for use inside a larger picture. Most things are drawn around an
 * origin at their foot, with negative y going up, and then shifted to the given point. Shadows
 * come first and stay outside the outlined groups, so they lie beneath and get no contour.
 */
import { box, bush, contour, dot, fitted, flipped, fluent, gradient, group, line, oval, path, soft } from '../kit/draw'
import { at } from '../kit/figures/tack'
import { timber } from './figures'

/** What stands in the farmyard and on the fields. Each thing has its foot on the given point. */
export const lit = soft(1.6, { light: 0.45, dark: 0.35 })
/**
 * Shared by the haystack, the scarecrow's hat and the hive.
 */
const STRAW = gradient(['#ffe89a', '#dfa23c'])
/**
 * The last two digits are the opacity, about 27 percent, so the ground shows through.
 */
const SHADOW = '#6a421c44'

/**
 * The picture is centred half its size above the foot. With size 100 and foot 500 it spans y 400
 * to 500, and its shadow lies around 490.
 */
export const thing = (name: string, size: number, x: number, foot: number) =>
  oval(x, foot - size * 0.1, size * 0.42, size * 0.1, SHADOW) + fitted(fluent(name), size, x, foot - size / 2)

/**
 * `x` is the left edge within the cottage. The bars cross in the middle, 17 from the side and 16
 * from the top. Calls with -74 and 40 place the two windows symmetrically.
 */
const pane = (x: number) =>
  box(x, -62, 34, 32, 6, gradient(['#fff6c8', '#ffc93e']), 'stroke="#8a5230" stroke-width="4"') +
  line(`M${x + 17},-62 v32 M${x},-46 h34`, '#8a5230', 2.5)

/**
 * The roof is painted after the chimney and the walls to hide the chimney's foot and the tops of
 * the walls. Its lower edge sags to about y -69 in the middle, which leaves the windows, starting
 * at -62, uncovered. The bushes come last and overlap the corners of the house.
 */
export const cottage = (x: number, y: number) =>
  at(
    x,
    y,
    oval(6, 0, 128, 16, SHADOW),
    group(
      contour(),
      box(40, -160, 26, 56, 4, gradient(['#c3b8a6', '#8d8574']), lit),
      box(-98, -86, 196, 86, 6, gradient(['#fff6de', '#ecd5a8']), lit),
      line('M-94,-82 V-4 M94,-82 V-4', '#a8693a', 8),
      path(
        'M-122,-76 C-110,-104 -92,-134 -72,-140 H72 C92,-134 110,-104 122,-76 Q0,-62 -122,-76Z',
        gradient(['#ffe08a', '#dfa23c']),
        soft(3, { light: 0.5 }),
      ),
      line(
        'M-70,-128 L-88,-86 M-36,-130 L-46,-82 M0,-130 V-80 M36,-130 L46,-82 M70,-128 L88,-86',
        '#c8841f',
        3,
        'opacity=".55"',
      ),
      box(-78, -146, 156, 13, 6, timber, lit),
      path('M-20,0 V-42 a20,20 0 0 1 40,0 V0Z', gradient(['#b56f38', '#7d4520']), lit),
      dot(11, -26, 3, '#ffdb66'),
      pane(-74),
      pane(40),
    ),
    bush(-104, 8, 0.42),
    bush(106, 8, 0.38),
  )

/**
 * Scaling happens before the shift, so the foot stays on the point at any `scale`. At 0.5 the
 * height of 72 becomes 36.
 */
export const haystack = (x: number, y: number, scale = 1) =>
  group(
    `transform="translate(${x} ${y}) scale(${scale})"`,
    oval(2, 0, 48, 9, SHADOW),
    path('M-44,0 C-46,-44 -20,-70 0,-72 C20,-70 46,-44 44,0 Q0,10 -44,0Z', STRAW, soft(3)),
    line('M-24,-20 l4,-16 M-2,-34 v-18 M20,-14 l-3,-18 M2,-4 v-12', '#c8841f', 2.5),
  )

/**
 * The right arm, from the shoulder at x 0 out to 46. `flipped` with 0 turns it into the left one.
 */
const sleeve = path('M0,-84 L40,-96 L46,-80 L10,-62Z', gradient(['#f77a5c', '#c43a2a']), lit)
/**
 * The straw begins at x 44, inside the cuff, so it must be painted before the sleeve that covers
 * its ends.
 */
const stalks = line('M44,-88 l14,-8 M45,-84 l16,0 M44,-80 l13,7', '#e9b64a', 3.4)

/** Two sticks in an old shirt, with a sack for a head. */
export const scarecrow = (x: number, y: number) =>
  at(
    x,
    y,
    oval(4, 0, 30, 7, SHADOW),
    group(
      contour(),
      box(-4, -60, 8, 60, 3, timber),
      stalks,
      flipped(0, stalks, sleeve),
      sleeve,
      path(
        'M-16,-88 H16 L20,-34 L12,-40 L6,-32 L0,-40 L-6,-32 L-12,-40 L-20,-34Z',
        gradient(['#f77a5c', '#c43a2a']),
        lit,
      ),
      box(-12, -62, 10, 11, 2, '#ffc93e'),
      oval(0, -104, 18, 17, gradient(['#f6dfb0', '#d9b476']), lit),
      dot(-6, -106, 2.6, '#5a2a10'),
      dot(6, -106, 2.6, '#5a2a10'),
      line('M-7,-97 q7,5 14,0', '#5a2a10', 2),
      oval(0, -116, 28, 6, STRAW, lit),
      path('M-15,-117 C-14,-136 14,-136 15,-117 Q0,-112 -15,-117Z', STRAW, lit),
      line('M-14,-119 Q0,-113 14,-119', '#4fae28', 4),
    ),
  )

/**
 * An arrow pointing right, 22 high, with `y` as its top edge. The signpost's boards at -96 and -66
 * therefore leave a gap of 8 between them. `lit` is a string of attributes and can be joined to
 * the stroke here.
 */
const board = (y: number, color: [string, string]) =>
  path(`M-34,${y} H24 L40,${y + 11} L24,${y + 22} H-34Z`, gradient(color), `stroke="#7a4720" stroke-width="1.6" ${lit}`)

/** One board points to the neighbours, the other one home. */
export const signpost = (x: number, y: number) =>
  at(
    x,
    y,
    oval(3, 0, 22, 6, SHADOW),
    group(
      contour(),
      box(-5, -104, 10, 104, 4, timber, lit),
      board(-96, ['#f6d9ac', '#d9a266']),
      flipped(0, board(-66, ['#fff3df', '#e2c184'])),
      line('M-20,-85 h30 M-12,-55 h26', '#8a5230', 3, 'opacity=".6"'),
    ),
  )

/** Rain that has stayed in a rut. */
export const puddle = (x: number, y: number, scale = 1) =>
  group(
    `transform="translate(${x} ${y}) scale(${scale})"`,
    path('M-34,2 C-36,-9 -16,-13 0,-11 C18,-15 38,-8 35,3 C30,12 -28,13 -34,2Z', '#b8945a'),
    path('M-30,1 C-31,-7 -14,-10 0,-8 C16,-12 33,-6 31,2 C26,9 -25,10 -30,1Z', gradient(['#d6f1fb', '#7cc4ea'])),
    line('M-16,-2 h12 M4,3 h14', '#ffffff', 2.4, 'opacity=".8"'),
  )

/** A hive under a little roof. */
export const hive = (x: number, y: number) =>
  at(
    x,
    y,
    oval(3, 0, 26, 6, SHADOW),
    group(
      contour(),
      line('M-14,0 V-14 M14,0 V-14', '#8a5230', 6),
      path('M-22,-12 C-28,-40 -14,-58 0,-58 C14,-58 28,-40 22,-12Z', STRAW, lit),
      line('M-22,-24 Q0,-17 22,-24 M-21,-37 Q0,-30 21,-37 M-14,-49 Q0,-43 14,-49', '#c8841f', 2.4),
      dot(0, -25, 6, '#5a3214'),
      path('M-32,-50 L0,-74 L32,-50 L26,-44 L0,-62 L-26,-44Z', gradient(['#f77a5c', '#c43a2a']), lit),
    ),
  )
