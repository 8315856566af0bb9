/*
 * Builds headgear and the heads of creatures out of small functions that return the markup of one
 * piece, drawn around the neck as origin. Pieces are joined in painting order, so what comes later
 * covers what came before, and worn sets the joined result on the canvas. The table at the end
 * combines pieces into numbered looks; monsters.ts borrows several pieces for further heads, and
 * more-looks.ts dyes the first look. The heads are turned to the left, so faces centre near x -15
 * and not on 0.
 */
import { contour, gradient, soft } from '../../kit/draw/defs'
import { dot, drawing, group, line, path } from '../../kit/draw/drawing'
import { brassy, deep, gem, lit, pale } from '../../kit/figures/tones'
import type { Pictures } from '../../kit/recipe'

/** The neck is at (110, 200) of the canvas. */
export const worn = (...parts: string[]) =>
  drawing(240, 220, group('transform="translate(110 200)"', group(contour(1, { dark: 0.45 }), ...parts)))
/**
 * Gives attribute text, which is why feathers and stone can put it inside a longer attribute
 * string.
 */
const bevel = (r = 3, light = 0.55) => soft(r, { dark: 0.4, light })

/**
 * The lower edge stays high at the brow, near y -75, and hangs down to -30 at the back, so that
 * the face is left free. Looks with a band paint it afterwards, over this edge.
 */
export const dome = (color: string) =>
  path(
    'M-72,-74 C-76,-122 -38,-148 2,-148 C46,-148 80,-120 74,-72 C74,-48 68,-34 58,-30 C54,-48 54,-62 48,-80 C16,-72 -26,-72 -56,-82 C-60,-70 -60,-60 -62,-54 C-68,-56 -71,-64 -72,-74Z',
    lit(color),
    bevel(),
  ) + line('M-40,-128 C-18,-140 14,-140 34,-130', '#fff', 8, 'opacity=".45"')
/**
 * Follows the brow edge of dome from x -73 to 75 and hides it, so it has to come after the dome.
 * The gem sits at x -14, the middle of the turned face.
 */
export const band = (stone: string) =>
  path(
    'M-73,-88 C-40,-72 40,-70 75,-86 C76,-80 76,-74 75,-68 C42,-54 -36,-56 -72,-72 C-73,-78 -73,-84 -73,-88Z',
    brassy,
    bevel(2, 0.6),
  ) + gem(-14, -76, 12, stone)

/**
 * It starts at y -142, below the top of the dome at -148. Painted before the dome, its root
 * disappears behind it; painted after, it would lie on the front.
 */
const plume = (color: string) =>
  path('M-4,-142 C-6,-184 46,-194 80,-156 C94,-140 94,-114 86,-100 C80,-124 58,-138 34,-138Z', lit(color), bevel()) +
  line('M14,-152 C36,-166 62,-156 74,-136', pale(color, 0.4), 4, 'opacity=".6"')
/**
 * The two horns are separate paths and not a mirrored pair, as the right one stands a little
 * further out and higher. Their roots lie between y -110 and -132, where a dome or head painted
 * afterwards covers them.
 */
export const horns = (color: string) =>
  path('M-56,-110 C-88,-110 -106,-134 -98,-164 C-86,-144 -66,-142 -44,-132Z', lit(color), bevel()) +
  path('M56,-110 C92,-112 110,-138 100,-168 C88,-146 68,-144 46,-132Z', lit(color), bevel())
/**
 * A feather is drawn from its root at (0, 0) pointing right; the transform first turns it about
 * that root and then moves it into place. The turns 18, -4 and -26 less 34 give -16, -38 and -60
 * degrees, a fan that rises step by step. The exclamation mark is for the type checker alone,
 * since an entry of a number list may count as undefined.
 */
const feathers = (color: string) =>
  [
    [44, -104, 18],
    [46, -116, -4],
    [44, -126, -26],
  ]
    .map(([x, y, turn]) =>
      path(
        'M0,0 C14,-20 40,-24 62,-12 C50,8 22,14 0,0Z',
        lit(color),
        `transform="translate(${x} ${y}) rotate(${turn! - 34})" ${bevel(2)}`,
      ),
    )
    .join('')

/** A hood with the ears of a beast, its face above the brow. */
export const hood = (fur: string, inner: string) =>
  [-46, 52].map(x => dot(x, -132, 22, lit(fur), bevel()) + dot(x, -130, 11, inner)).join('') +
  path(
    'M-76,-58 C-84,-122 -40,-150 2,-150 C50,-150 88,-120 80,-52 C76,-22 64,-8 48,-4 C60,-34 58,-62 44,-84 C14,-94 -24,-94 -48,-84 C-60,-62 -60,-40 -54,-22 C-68,-28 -74,-42 -76,-58Z',
    lit(fur),
    bevel(),
  ) +
  dot(-30, -112, 5, '#4a2817') +
  dot(18, -113, 5, '#4a2817') +
  `<ellipse cx="-7" cy="-102" rx="9" ry="6.5" fill="#4a2817"/>`

/**
 * Brings its own dome, painted last over the foot of the crown, so a look made with it needs no
 * other. The points at y -162, -178 and -166 stay visible above the top of the dome at -148. The
 * jewels repeat the coordinates of those points and have to move with them.
 */
export const crown = (color: string, stone: string) =>
  path(
    'M-58,-116 L-66,-162 L-36,-140 L-8,-178 L18,-140 L56,-166 L56,-114 C30,-126 -30,-128 -58,-116Z',
    brassy,
    bevel(2.4, 0.7),
  ) +
  [
    [-66, -162],
    [-8, -178],
    [56, -166],
  ]
    .map(([x, y]) => dot(x!, y!, 6.5, lit(stone), soft(1)))
    .join('') +
  dome(color)

// Heads of those that are no people. They cover the face and the hair of the figure below.
const skull = 'M-74,-52 C-80,-106 -36,-132 6,-132 C56,-132 92,-104 86,-52 C82,-12 44,4 4,4 C-38,4 -70,-12 -74,-52Z'
/**
 * Pupil and glint are placed in fractions of the radius, so the eye keeps its look when the size
 * changes. With x -42, y -62 and r 15 the pupil lands at (-44.25, -60.5) with radius 7.5 and the
 * glint at (-47.25, -66.5) with 3.6. Both lean left, the way the head is turned.
 */
export const glare = (x: number, y: number, r: number, color: string) =>
  dot(x, y, r, color, soft(1)) +
  dot(x - r * 0.15, y + r * 0.1, r * 0.5, '#3a1f14') +
  dot(x - r * 0.35, y - r * 0.3, r * 0.24, '#fff')
/**
 * The ears come first so that the skull covers their roots, and the left one is deepened by 0.12
 * to set it back. The brows follow the eyes and cut across their upper rims, which gives the
 * scowl; the teeth come after the mouth they stand in.
 */
export const goblin = (color: string) =>
  path('M66,-70 C92,-104 124,-104 128,-88 C118,-56 92,-36 70,-38Z', lit(color), bevel()) +
  path('M78,-66 C94,-84 108,-88 116,-84 C106,-64 92,-52 78,-50Z', '#f08f78', 'opacity=".7"') +
  path('M-62,-74 C-84,-104 -104,-102 -106,-88 C-100,-62 -84,-46 -68,-46Z', lit(deep(color, 0.12)), bevel()) +
  path(skull, lit(color), bevel(3.4)) +
  path('M-8,-130 C-4,-164 22,-164 30,-148 C22,-148 18,-140 20,-128Z', lit('#5a3a20'), bevel(2)) +
  glare(-42, -62, 15, '#ffe14a') +
  glare(10, -62, 16, '#ffe14a') +
  line('M-60,-84 L-30,-74 M-4,-74 L28,-86', deep(color, 0.62), 7) +
  path('M-26,-50 C-34,-40 -30,-32 -20,-32 C-10,-32 -8,-42 -14,-50Z', lit(pale(color, 0.1)), bevel(1.6)) +
  path('M-50,-24 C-30,-14 6,-14 24,-28 C20,-6 -4,0 -18,0 C-34,0 -48,-10 -50,-24Z', '#7a2a24') +
  path('M-42,-20 L-36,-8 L-30,-17Z M4,-18 L10,-7 L16,-22Z', '#fff8e6')
/**
 * The stem carries the face and is painted before the cap, which overlaps it down to about y -55.
 * The eyes, centred at y -38, have to stay below that line or they would sit on the cap.
 */
export const mushroom = (cap: string) =>
  path('M-64,-56 C-66,-14 -40,4 4,4 C48,4 76,-14 74,-56 C60,-90 -52,-90 -64,-56Z', lit('#fbeed8'), bevel(3.4)) +
  path('M-98,-70 C-102,-138 -46,-176 8,-176 C66,-176 118,-136 110,-70 C70,-50 -58,-50 -98,-70Z', lit(cap), bevel(3.6)) +
  [
    [-54, -112, 15],
    [4, -140, 20],
    [62, -108, 17],
    [10, -88, 11],
    [-20, -158, 7],
    [88, -82, 8],
    [-80, -80, 7],
  ]
    .map(([x, y, r]) => dot(x!, y!, r!, lit('#fff3e0'), soft(1.2, { dark: 0.25, light: 0.5 })))
    .join('') +
  [-40, 4]
    .map(x => `<ellipse cx="${x}" cy="-38" rx="7.5" ry="11" fill="#53301f"/>${dot(x - 2.4, -42, 3, '#fff')}`)
    .join('') +
  line('M-54,-54 L-32,-48 M-6,-48 L18,-55', '#7a4426', 5) +
  line('M-28,-16 Q-18,-24 -8,-16', '#a63a2e', 4.4) +
  [-54, 18].map(x => `<ellipse cx="${x}" cy="-22" rx="9" ry="6" fill="#ff8f78" opacity=".5"/>`).join('')
/**
 * The angular outlines of the block and of the eye slot get a stroke in their own colour with
 * round joins. It softens the corners and adds 4 units on each side, so the shapes are larger than
 * their paths say.
 */
export const stone = (color: string, moss: string) =>
  path(
    'M-76,-36 L-80,-92 L-52,-130 L6,-138 L60,-126 L88,-86 L84,-30 L52,2 L-42,2Z',
    lit(color),
    `${bevel(4)} stroke="${color}" stroke-width="8" stroke-linejoin="round"`,
  ) +
  path(
    'M-56,-128 C-30,-152 40,-152 64,-124 C60,-108 48,-116 42,-106 C34,-96 24,-112 14,-104 C4,-96 -6,-112 -16,-106 C-28,-98 -34,-116 -44,-112 C-52,-110 -58,-118 -56,-128Z',
    lit(moss),
    bevel(2),
  ) +
  path('M-66,-78 L32,-78 L28,-48 L-60,-48Z', '#3c4456', 'stroke="#3c4456" stroke-width="8" stroke-linejoin="round"') +
  [-42, 4]
    .map(x => dot(x, -62, 10, gradient(['#d8fbff', '#5fe0ff', '#2aa7d8']), soft(1)) + dot(x - 3, -65, 3, '#fff'))
    .join('') +
  line('M-40,-22 L-26,-26 L-14,-20 L2,-26 L14,-22', '#4e5668', 5) +
  line('M50,-112 L42,-92 L54,-76 M64,-40 L54,-26', '#5c6578', 4, 'opacity=".7"')

/**
 * Look 1 has a second use: more-looks.ts takes it as the pattern for looks 9 to 12 and throws if
 * it is absent or a function. Looks 101 to 103 are whole heads without dome or band, and
 * monsters.ts goes on from 104.
 */
export default {
  'res/spine/model/change/helmet/1.png': worn(plume('#ea5042'), dome('#4f8fe6'), band('#ff9a6a')),
  'res/spine/model/change/helmet/2.png': worn(horns('#f7ead0'), dome('#d8473c'), band('#f56a5c')),
  'res/spine/model/change/helmet/3.png': worn(feathers('#fdfbff'), dome('#9a63e6'), band('#5fe0ff')),
  'res/spine/model/change/helmet/4.png': worn(hood('#a86a3c', '#f3c79a')),
  'res/spine/model/change/helmet/5.png': worn(crown('#3fae6a', '#ea5042'), band('#ea5042')),
  'res/spine/model/change/helmet/6.png': worn(hood('#f4f0ff', '#ffb4cf')),
  'res/spine/model/change/helmet/7.png': worn(horns('#ffd766'), dome('#4a3a68'), band('#c58aff')),
  'res/spine/model/change/helmet/8.png': worn(plume('#ffffff'), feathers('#fff3c8'), dome('#f0b53a'), band('#ff5a48')),
  'res/spine/model/change/helmet/101.png': worn(goblin('#8cc152')),
  'res/spine/model/change/helmet/102.png': worn(mushroom('#e0503f')),
  'res/spine/model/change/helmet/103.png': worn(stone('#9aa3b4', '#7cb35a')),
} satisfies Pictures
