/*
 * Draws the people, carts, loads and buildings of the manor as SVG. Small helpers return markup,
 * `drawing` wraps it in a box of a given size, and `loadedCart` stacks finished drawings into a
 * larger one. Later parts are painted over earlier ones, so the order of arguments decides what
 * hides what. Most pictures are constants built while the module loads, so whatever they use has
 * to be defined above them.
 */
import {
  box,
  contour,
  dot,
  drawing,
  fitted,
  fluent,
  gradient,
  group,
  line,
  mix,
  oval,
  path,
  place,
  soft,
  svgFile,
} from '../kit/draw'
import type { Drawing } from '../kit/recipe'
import { Load } from './goods'

export const timber = gradient(['#d9a266', '#a8693a'])
export const skin = gradient(['#ffe2bd', '#f6bd8a'])
const straw = gradient(['#ffe89a', '#e9b64a'])
const INK = '#5a2a10'

/** From fresh to worn out: eyes, mouth, and the colour of the cheeks. */
const moods = [
  [dot(22, 36, 2.6, INK) + dot(38, 36, 2.6, INK), path('M24,42 Q30,51 36,42Z', '#b8402c'), '#ff9d8a'],
  [dot(22, 36, 2.4, INK) + dot(38, 36, 2.4, INK), line('M25,45 H35', INK, 2), '#ff9d8a'],
  [line('M18,34 L25,37 L18,39 M42,34 L35,37 L42,39', INK, 2), oval(30, 46, 4, 3.4, '#b8402c'), '#ff6a55'],
  [line('M18,37 Q22,40 26,37 M34,37 Q38,40 42,37', INK, 2), line('M24,47 Q27,43 30,46 T36,46', INK, 2), '#a9b8e8'],
] as const
/**
 * The indices 0 to 3, taken from the table so that a new row appears here as well. These are the
 * values `face` accepts.
 */
export const MOODS = [...moods.keys()]

/**
 * The drop is drawn around the origin with its tip up, then moved to the given point.
 */
const sweat = (x: number, y: number) =>
  path(
    'M0,-6 C4,0 5,2 4,4 C2,8 -4,7 -4,3 C-4,0 -2,-2 0,-6Z',
    '#8fdcff',
    `stroke="#2f88dd" transform="translate(${x} ${y})"`,
  )

/** A worker's head under its straw hat. A large one has a finer `contour`. */
export function face(mood: number, unit = 1): Drawing {
  // A mood without a row in `moods` makes this destructuring throw, since the `!` checks nothing
  // at run time.
  const [eyes, mouth, cheeks] = moods[mood]!
  // The hat comes last in the group because its brim, from y 14 to 30, has to cover the top of the
  // head while the eyes at 36 stay clear. The sweat lies outside the group and brings its own
  // stroke. Mood 0 has no drop, mood 1 has one on the right, and moods 2 and 3 have one on each
  // side.
  return drawing(
    60,
    58,
    group(
      contour(unit),
      oval(30, 35, 19, 18, skin, soft(1.4, { dark: 0.2, light: 0.4 })),
      ...[16.5, 43.5].map(x => oval(x, 42, 4, 2.8, cheeks, 'opacity=".75"')),
      eyes,
      mouth,
      oval(30, 22, 27, 8, straw, soft(1.2)),
      path('M15,21 C15,1 45,1 45,21 Q30,26 15,21Z', straw, soft(1.2)),
      path('M15.5,16 Q30,21 44.5,16 L45,21 Q30,26 15,21Z', '#4fae28'),
    ),
    mood > 0 ? sweat(50, 35) : '',
    mood > 1 ? sweat(9, 38) : '',
  )
}

/** A raider's head from behind, in a red scarf. */
export const nape = drawing(
  60,
  58,
  group(
    contour(),
    ...[11, 49].map(x => dot(x, 37, 4.5, skin)),
    oval(30, 34, 19, 19, gradient(['#8a5230', '#5f3a1e'])),
    path('M10,35 C6,6 54,6 50,35 Q30,42 10,35Z', gradient(['#f77a5c', '#dc4232']), soft(1.4)),
    ...[20, 30, 40].map((x, i) => dot(x, 25 - 5 * (i % 2), 2.2, '#fff3df')),
    path('M30,38 L20,50 L28,51 L30,42 L33,52 L41,48Z', '#dc4232'),
    dot(30, 38, 4, '#f77a5c'),
  ),
)

/**
 * Four copies: one on top, two at the sides and a slightly smaller one in front, painted last.
 * With square pictures they reach from y 0 to 70 and from x 1 to 91, which just fits the box.
 */
const heap = (one: Drawing) =>
  drawing(92, 70, fitted(one, 48, 46, 24), fitted(one, 48, 25, 44), fitted(one, 48, 67, 44), fitted(one, 44, 46, 48))
/**
 * Has the same box as a heap, so the cart can place either at the same point.
 */
const single = (one: Drawing) => drawing(92, 70, fitted(one, 76, 46, 36))

/**
 * Bark, cut wood and one ring, from the largest radius to the smallest, or the bark would hide the
 * rest.
 */
const log = (x: number, y: number) =>
  dot(x, y, 14, '#8a5230') +
  dot(x, y, 11, gradient(['#ffe2b0', '#e2b06e'])) +
  dot(x, y, 5.5, 'none', 'stroke="#c48a4a" stroke-width="1.6"')
/**
 * Neighbours stand 26 apart with a radius of 14, so they overlap by 2 and leave no gap. The lower
 * row is painted over the upper one.
 */
export const pile = drawing(92, 70, group(contour(), log(33, 28), log(59, 28), log(20, 50), log(46, 50), log(72, 50)))

/** An open sack. */
export const grain = drawing(
  86,
  86,
  group(
    contour(),
    path('M22,34 C8,56 10,78 26,79 H60 C76,78 78,56 64,34Z', gradient(['#f3dcae', '#c9a36b']), soft(2)),
    path('M20,32 C28,4 58,4 66,32Z', gradient(['#ffe680', '#f0a52e']), soft(1.4)),
    box(15, 28, 56, 12, 6, gradient(['#fbedcd', '#d9b476']), soft(1.2)),
  ),
  line('M43,72 V50 M43,56 l-7,-6 M43,56 l7,-6 M43,65 l-8,-6 M43,65 l8,-6', '#b4641a', 3.4),
)

/**
 * The `Record` type makes the compiler ask for a picture whenever `Load` gains a member.
 */
export const loads: Record<Load, Drawing> = {
  [Load.Chests]: single(svgFile('chest-closed')),
  [Load.Shells]: heap(fluent('spiral-shell')),
  [Load.Coins]: heap(fluent('coin')),
  [Load.Hourglasses]: heap(fluent('hourglass-not-done')),
  [Load.Wood]: pile,
  [Load.Stone]: heap(fluent('rock')),
  [Load.Grain]: heap(grain),
  [Load.Feed]: heap(fluent('carrot')),
  [Load.Mystery]: drawing(
    92,
    70,
    place(single(fluent('package', { hue: 240 }))),
    fitted(fluent('white-question-mark'), 40, 46, 32),
  ),
}

export const wheel = drawing(
  16,
  44,
  box(1, 1, 14, 42, 7, gradient(['#7d5a3c', '#4a2c14']), soft(1, { light: 0.35 })),
  line('M4,12 H12 M4,22 H12 M4,32 H12', '#c9a36b', 1.6),
)

/** The cart is seen from its front: the bed behind the load, the boards before it. */
export const bed = drawing(
  88,
  34,
  path(
    'M11,2 H77 L86,32 H2Z',
    gradient(['#8a5230', '#5f3a1e']),
    `stroke="#b27437" stroke-width="4" stroke-linejoin="round"`,
  ),
)
/**
 * The two iron bands sit 14 from either edge: the second starts at 72, is 8 wide and ends at 80 of
 * 94.
 */
export const boards = drawing(
  94,
  42,
  group(
    contour(),
    box(3, 3, 88, 16, 4, timber, soft(1.2)),
    box(6, 18, 82, 16, 4, timber, soft(1.2)),
    ...[14, 72].map(
      x => box(x, 2, 8, 33, 2, gradient(['#b9c2c6', '#737d7b'])) + dot(x + 4, 10, 1.6, INK) + dot(x + 4, 27, 1.6, INK),
    ),
  ),
)

/**
 * The order gives the depth: shadow, wheels, bed, load, boards. The load ends at y 76 and the
 * boards begin at 62, so its lowest part disappears behind them and it seems to lie inside the
 * cart.
 */
export const loadedCart = (load: Load): Drawing =>
  drawing(
    112,
    112,
    oval(56, 102, 52, 9, '#3a1a0833'),
    place(wheel, 1, 62),
    place(wheel, 95, 62),
    place(bed, 12, 38),
    place(loads[load], 10, 6),
    place(boards, 9, 62),
  )

const wall = (color: string) => gradient([mix(color, '#ffffff', 0.25), color])
const lit = soft(2, { light: 0.5, dark: 0.3 })
/**
 * The arch is a half circle of radius `w / 2`, so `h` must be at least that. For 28, 70, 34, 40
 * the sides rise from y 110 to 87, and the arch peaks at 70.
 */
const door = (x: number, y: number, w: number, h: number) =>
  path(`M${x},${y + h} V${y + w / 2} a${w / 2},${w / 2} 0 0 1 ${w},0 V${y + h}Z`, gradient(['#8a5230', '#5f3a1e']))
/**
 * The shadow is centred on y 110, so the walls and doors of each building have to end there.
 */
const house = (...parts: string[]) => drawing(120, 120, oval(60, 110, 54, 8, '#2f6a2a44'), group(contour(), ...parts))

/** Barn, smithy, watchtower and windmill. */
export const buildings = [
  house(
    path('M16,110 V56 L34,26 L60,14 L86,26 L104,56 V110Z', wall('#d4503a'), lit),
    line('M11,60 L32,24 L60,11 L88,24 L109,60', '#fff3df', 8),
    box(38, 66, 44, 42, 2, '#9c2620', 'stroke="#fff3df" stroke-width="4"'),
    line('M39,67 L81,107 M81,67 L39,107', '#fff3df', 4),
    dot(60, 42, 9, '#ffe27a', 'stroke="#fff3df" stroke-width="4"'),
  ),
  house(
    box(78, 12, 18, 40, 3, wall('#8a8f94'), lit),
    box(18, 56, 84, 54, 4, wall('#a9aeb0'), lit),
    path('M8,62 L28,28 H92 L112,62Z', wall('#3f6fa8'), lit),
    door(28, 70, 34, 40),
    fitted(fluent('fire', { plain: true }), 30, 45, 96),
    fitted(fluent('hammer'), 36, 83, 84),
  ),
  house(
    path('M34,110 L40,50 H80 L86,110Z', wall('#b5ab98'), lit),
    box(36, 30, 48, 18, 0, '#5f3a1e'),
    box(28, 44, 64, 16, 4, timber, lit),
    path('M22,34 L60,5 L98,34Z', wall('#4fae28'), lit),
    door(50, 82, 20, 28),
    line('M44,70 H54 M66,74 H76', '#8d8574', 3),
  ),
  house(
    path('M32,110 L44,42 H76 L88,110Z', wall('#f0dcb0'), lit),
    path('M38,46 Q60,4 82,46Z', wall('#d4503a'), lit),
    door(51, 86, 18, 24),
    ...[35, 125, 215, 305].map(turn =>
      group(
        `transform="translate(60 50) rotate(${turn})"`,
        box(1, -50, 16, 38, 2, '#fffaec', 'stroke="#b27437" stroke-width="2"'),
        line('M0,0 V-51', '#8a5230', 4),
      ),
    ),
    dot(60, 50, 6, '#f0a52e'),
  ),
]
