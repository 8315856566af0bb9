/*
 * Draws five backgrounds: two of a wood at dusk, a small alcove in the same light, an island, and
 * its sea alone. Helpers return pieces of SVG markup, and a picture is a list of them in painting
 * order, so a later piece covers an earlier one. land shifts the four tall pictures down by
 * OVERHANG, which lets their parts use screen coordinates from -OVERHANG to 1334 + OVERHANG. The
 * main and side pictures share forest or sea, and spots from the layout place the fire, the dais
 * and the trail.
 */
import {
  box,
  bush,
  cloud,
  define,
  dot,
  fitted,
  flower,
  fluent,
  glow,
  glowing,
  gradient,
  grass,
  group,
  hills,
  line,
  path,
  pine,
  rock,
  scene,
  soft,
  sparkle,
  svgFile,
} from '../../kit/draw'
import { chance } from '../../kit/effects/motions'
import type { Pictures } from '../../kit/recipe'
import { along, circle, coast, DANCE_FLOOR, DIE_REST, FIRE, type Spot, trail } from '../../totems/layout'
import { OVERHANG } from '../../totems/scenes'

const HEIGHT = 1334 + 2 * OVERHANG

/** Drawn in the places of the common screen. */
const land = (...parts: string[]) => scene(750, HEIGHT, group(`transform="translate(0 ${OVERHANG})"`, ...parts))
const oval = ([x, y]: Spot, rx: number, ry: number, fill: string, extra = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${extra}/>`
/**
 * Joins the spots with straight lines and closes the shape. down moves y alone, so the same
 * outline painted lower first gives a slab its side: [[1,2],[3,4]] with down 5 becomes M1,7L3,9Z.
 */
const outline = (spots: Spot[], down = 0) => `M${spots.map(([x, y]) => `${x},${y + down}`).join('L')}Z`
/**
 * The area is x, y, width, height. The count is also an argument of chance, so changing it alters
 * the calls for things already placed, besides adding or removing some at the end.
 */
const strewn = (count: number, [x, y, w, h]: number[], thing: (x: number, y: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => thing(x! + w! * chance(i, count), y! + h! * chance(i, count + 1), i)).join('')
/**
 * y is the ground under the thing. At size 150 and y 530 the shadow lies at 530 and the picture is
 * placed 60 higher, at 470.
 */
const standing = (name: string, size: number, x: number, y: number) =>
  oval([x + 4, y], size * 0.3, size * 0.08, '#2a2a18', 'opacity=".25"') + fitted(fluent(name), size, x, y - size * 0.4)

/**
 * Dims and shifts to blue: white comes out as .45, .46, .74 and black as .03, .02, .12, while the
 * last row keeps alpha as it is. Without the sRGB setting the filter would compute in linear light
 * and give other colors.
 */
const DUSK = define(
  id =>
    `<filter id="${id}" color-interpolation-filters="sRGB"><feColorMatrix values=".36 .06 0 0 .03  .04 .36 .04 0 .02  .1 .16 .36 0 .12  0 0 0 1 0"/></filter>`,
)
const atDusk = (...parts: string[]) => group(`filter="url(#${DUSK})"`, ...parts)
const eveningSky = gradient(['#241a55', [0.45, '#5b3585'], [0.72, '#d0608a'], [0.9, '#ffab6b'], '#ffd58a'])
const nightGrass = gradient(['#4f6a58', '#3a5550', '#25343f'])
const firelitEarth = glow(['#f6c27c', [0.45, '#c98a56'], '#7c5450'], [0.5, 0.36, 0.66])

function fireplace([x, y]: Spot): string {
  // 0.524 is about a twelfth of a full turn in radians. Stone 0 lies behind the fire at y - 30,
  // stone 3 beside it at x + 76, stone 6 in front at y + 30.
  const stones = Array.from(
    { length: 12 },
    (_, i): Spot => [x + 76 * Math.sin(i * 0.524), y - 30 * Math.cos(i * 0.524)],
  )
  const log = (turn: number) =>
    box(
      x - 54,
      y - 12,
      108,
      20,
      10,
      gradient(['#a8693a', '#5a3018']),
      `transform="rotate(${turn} ${x} ${y})" ${soft(2)}`,
    )
  // Sorting by y paints the far stones first, so nearer ones overlap them; the two logs cross on
  // top, turned 16 degrees either way.
  return [
    oval([x, y], 74, 29, '#4a2418'),
    ...stones.sort((a, b) => a[1] - b[1]).map(spot => oval(spot, 21, 15, gradient(['#f0d2b0', '#8f7478']), soft(2))),
    log(16),
    log(-16),
  ].join('')
}

const dais = ([x, y]: Spot) =>
  oval([x + 4, y + 20], 134, 42, '#3a1a20', 'opacity=".3"') +
  oval([x, y + 12], 126, 40, '#463a56', soft(2)) +
  oval([x, y], 126, 40, gradient(['#8f7686', '#665674']), soft(3)) +
  oval([x, y], 104, 31, 'none', 'stroke="#c9aeb0" stroke-width="3" stroke-dasharray="12 9" opacity=".6"')

/**
 * Spreads the pines from x -15 to 765, past both edges of the 750 wide land. count must be at
 * least 2, since the step divides by count - 1.
 */
const wood = (y: number, count: number, scale: number) =>
  Array.from({ length: count }, (_, i) =>
    pine((780 * i) / (count - 1) - 15, y + 22 * chance(i), scale * (0.75 + 0.5 * chance(i, 2))),
  )

/**
 * The sun goes in after the stars and before the clouds and hills, which may cover it. Calling
 * without one leaves the rest of the wood the same.
 */
const forest = (...sun: string[]) => [
  box(0, -OVERHANG, 750, OVERHANG + 220, 0, eveningSky),
  strewn(40, [0, 24 - OVERHANG, 750, 236], (x, y, i) =>
    i % 6 ? dot(x, y, 1.4, '#fff', 'opacity=".7"') : sparkle(x, y, 7, '#fff8d8'),
  ),
  ...sun,
  cloud(150, 118, 0.7, 0.55, ['#ffc4c0', '#c878a8']),
  cloud(660, 116, 0.5, 0.55, ['#ffd4b8', '#d880a0']),
  hills(
    'M-40,190 L70,128 L150,176 L270,118 L400,186 L480,168 L560,190 L670,140 L790,190 V300 H-40Z',
    ['#8a5596', '#5a3f7c'],
    4,
    '#2a1850',
  ),
  hills(`M-40,230 C200,196 550,196 790,230 V${HEIGHT} H-40Z`, ['#4f6a58', '#3a5550', '#25343f'], 4, '#14202a'),
  atDusk(...wood(214, 19, 0.62), pine(20, 320, 1.5), pine(735, 316, 1.4)),
  atDusk(
    strewn(30, [0, 1110, 750, 360], (x, y, i) => (i % 4 ? grass(x, y, 1.5) : flower(x, y, '#ffffff', 1.4))),
    rock(40, 1120, 1.1),
    bush(720, 1130, 1.3),
    ...[40, 230, 520, 720].map((x, i) => bush(x, 1400 + 70 * (i % 3), 2)),
    bush(-10, 1350, 1.6),
    bush(760, 1350, 1.7),
  ),
]

const clearing = land(
  ...forest(glowing(520, 170, 190, '#ffe2a0'), dot(520, 168, 44, '#fff0c0')),
  path(outline(along(circle(58), 160), 16), '#6f5a4c', 'opacity=".55"'),
  path(outline(along(circle(40), 160), 16), firelitEarth),
  strewn(46, [130, 330, 490, 680], (x, y, i) =>
    oval([x, y], 4 + (i % 4) * 2, 2.5 + (i % 3), '#6a4030', 'opacity=".22"'),
  ),
  oval(
    [FIRE[0], FIRE[1] + 6],
    170,
    72,
    'none',
    'stroke="#fff0c8" stroke-width="5" stroke-dasharray="2 16" stroke-linecap="round" opacity=".6"',
  ),
  standing('long-drum', 84, 196, 470),
  standing('amphora', 80, 556, 470),
  fireplace(FIRE),
  dais(DANCE_FLOOR),
)

/**
 * Rows run from far to near, and the pines grow with them, from scale 1.5 in the first row to 2.25
 * in the fourth. The later rows overlap the earlier ones, so the order of the y values matters.
 */
const deepForest = land(
  ...forest(),
  atDusk(
    ...[400, 600, 820, 1040].flatMap((y, row) =>
      [150, 380, 610].map((x, i) => pine(x + 140 * (chance(i, row) - 0.5), y + 110 * chance(row, i), 1.5 + 0.25 * row)),
    ),
  ),
)

const alcove = scene(
  540,
  340,
  group(
    `clip-path="url(#${define(id => `<clipPath id="${id}">${box(0, 0, 540, 340, 20, '#000')}</clipPath>`)})"`,
    box(0, 0, 540, 230, 0, eveningSky),
    strewn(22, [0, 0, 540, 110], (x, y) => dot(x, y, 1.4, '#fff', 'opacity=".7"')),
    hills('M-30,190 L80,140 L190,196 L330,150 L440,190 L570,140 V260 H-30Z', ['#8a5596', '#5a3f7c'], 4, '#2a1850'),
    path('M0,226 C150,204 390,204 540,226 V340 H0Z', nightGrass),
    atDusk(pine(30, 250, 1.4), pine(100, 228, 0.8), pine(510, 254, 1.5), pine(440, 226, 0.7)),
    glowing(270, 230, 220, '#ffd58a', 0.55),
    dais([270, 286]),
    atDusk(bush(20, 350, 1.2), bush(530, 350, 1.2)),
  ),
)

const shore = (...swell: Parameters<typeof coast>) => along(coast(...swell), 160)

const steppingStone = ([x, y]: Spot) =>
  oval([x + 2, y + 14], 39, 23, '#7a4a18', 'opacity=".25"') +
  oval([x, y + 9], 37, 24, gradient(['#a39a94', '#77706e'])) +
  oval([x, y], 37, 24, gradient(['#fbf6ec', '#cfc6ba']), soft(2, { shade: '#5a4a40', dark: 0.3 }))

/**
 * Anything added here shows up both behind the island and in the side picture. The water box is as
 * tall as the whole land though it starts at 150, so it runs past the lower edge and leaves no
 * gap.
 */
const sea = [
  box(0, -OVERHANG, 750, OVERHANG + 150, 0, gradient(['#58b8f5', '#d8f4ff'])),
  glowing(90, 40, 220),
  cloud(420, 96, 0.6),
  cloud(660, 50, 0.8),
  cloud(180, -80, 1),
  hills('M470,152 C500,112 540,104 570,132 C600,120 640,130 670,152Z', ['#8fcfc0', '#6ab4b8'], 3),
  box(0, 150, 750, HEIGHT, 0, gradient(['#8fe2f0', [0.15, '#3fbde0'], [0.6, '#2a9fd6'], '#1c74b8'])),
  strewn(70, [0, 165, 750, 1330], (x, y) => line(`M${x},${y} q9,-7 18,0 q9,7 18,0`, '#ffffff', 2.5, 'opacity=".28"')),
  ...[
    [20, 1352, 1.7],
    [120, 1372, 1.1],
    [735, 1350, 1.6],
    [640, 1374, 1.1],
  ].map(([x, y, size]) => oval([x!, y!], 48 * size!, 13 * size!, '#ffffff', 'opacity=".6"') + rock(x!, y!, size)),
]

/**
 * The shore is painted from the widest ring inward: shallows, foam, the side of the sand 24 lower,
 * then the sand itself. The grass repeats this with its side at 2 and its top at -8, a step of 10.
 * The stepping stones come last to cover the dotted trail.
 */
const island = land(
  ...sea,
  // Wider ones would end at the land's edge, where a wide window goes on.
  path(outline(shore(84, 66), 22), '#8ff0e8', 'opacity=".45"'),
  path(outline(shore(66, 61), 24), '#ffffff', 'opacity=".75"'),
  path(outline(shore(56), 24), gradient(['#d9a860', '#b57c40']), soft(3)),
  path(outline(shore(56)), gradient(['#fff0c0', '#f7d88e']), soft(4, { dark: 0.2 })),
  path(outline(shore(-58), 2), '#4f9a3a'),
  path(
    outline(shore(-58), -8),
    gradient(['#b4e27e', '#7cc24e', '#6ab446']),
    soft(4, { shade: '#24602a', dark: 0.25, light: 0.5 }),
  ),
  strewn(34, [180, 420, 390, 510], (x, y, i) => (i % 3 ? grass(x, y) : flower(x, y, i % 2 ? '#ffffff' : '#ff9ac0'))),
  standing('volcano', 230, 385, 530),
  bush(330, 536, 0.75),
  rock(440, 536, 0.8),
  standing('palm-tree', 150, 222, 530),
  standing('palm-tree', 120, 540, 560),
  oval([DIE_REST[0], DIE_REST[1] + 8], 158, 104, gradient(['#e8c47c', '#fdeab4']), soft(3, { dark: 0.15 })),
  oval(
    [DIE_REST[0], DIE_REST[1] + 8],
    136,
    86,
    'none',
    'stroke="#c9954a" stroke-width="4" stroke-dasharray="14 12" stroke-linecap="round" opacity=".7"',
  ),
  oval([478, 622], 56, 12, '#24602a', 'opacity=".25"'),
  fitted(svgFile('chest-open'), 110, 474, 582),
  rock(212, 640, 0.7),
  standing('palm-tree', 130, 216, 930),
  bush(520, 930, 0.75),
  standing('crab', 54, 508, 800),
  line(outline(trail), '#c9954a', 7, 'stroke-dasharray="1 13" opacity=".8"'),
  ...trail.map(steppingStone),
)

export default {
  'res/icon/totems/bg.png': clearing,
  'res/icon/totems/bg_side.png': deepForest,
  'res/icon/totems/bg3.png': alcove,
  'res/icon/treasure/bg.png': island,
  'res/icon/treasure/bg_side.png': land(...sea),
} satisfies Pictures
