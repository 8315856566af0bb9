import {
  box,
  bush,
  cloud,
  contour,
  dot,
  fitted,
  flower,
  fluent,
  glowing,
  gradient,
  grass,
  group,
  hills,
  line,
  oval,
  path,
  pine,
  rock,
  scene,
  sky,
  soft,
  tree,
} from '../kit/draw'
import { chance } from '../kit/effects/motions'
import { at } from '../kit/figures/tack'
import { buildings, pile, timber } from './figures'

const [WIDTH, HEIGHT] = [750, 1668]
/** Where the design's upper edge lies in the backdrop. */
export const RISE = 167
/** In the backdrop: the neighbours' palisade and the yard's fence, with the tracks between them. */
const [GATE, FENCE] = [440, 1150]
export const TRACK = { first: 15, width: 120, top: GATE - RISE - 10, height: 740 }
export const CHIMNEY = [428, 1206] as const

const middles = Array.from({ length: 6 }, (_, i) => TRACK.first + TRACK.width * (i + 0.5))
const edges = Array.from({ length: 7 }, (_, i) => TRACK.first + TRACK.width * i)
const lit = soft(1.6, { light: 0.45, dark: 0.35 })
const thing = (name: string, size: number, x: number, foot: number) =>
  oval(x, foot - size * 0.1, size * 0.42, size * 0.1, '#6a421c44') + fitted(fluent(name), size, x, foot - size / 2)

/** Two ruts and some pebbles in the trodden earth. */
function track(x: number, i: number): string {
  const rut = (side: number) =>
    line(
      `M${x + side},${GATE + 40} q8,120 0,230 t0,220 t0,230`,
      '#c9a566',
      7,
      `opacity=".55" stroke-dasharray="150 18 70 14" stroke-dashoffset="${200 * chance(i, side)}"`,
    )
  const pebbles = Array.from({ length: 12 }, (_, k) =>
    oval(
      x + 64 * (chance(k, i) - 0.5),
      GATE + 30 + 57 * k,
      3 + 3 * chance(k, i + 9),
      2.6,
      k % 2 ? '#b8945a' : '#fbeec4',
    ),
  )
  return [rut(-27), rut(27), ...pebbles].join('')
}

const TUFTS = 20

/** A ragged strip of grass between two tracks, with what grows on it. */
function verge(x: number, i: number): string {
  const spotOf = (k: number) =>
    [x + 8 * (chance(k, i) - 0.5), GATE + 74 + ((FENCE - GATE - 96) * k) / (TUFTS - 1)] as const
  const turf = Array.from({ length: TUFTS }, (_, k) => oval(...spotOf(k), 15 + 7 * chance(k, i + 20), 34, '#86c95a'))
  const plants = Array.from({ length: TUFTS - 2 }, (_, k) => {
    const [spot, kind] = [spotOf(k), chance(k, i + 40)]
    if (kind < 0.1) return bush(...spot, 0.36)
    if (kind < 0.16) return rock(...spot, 0.36)
    if (kind < 0.36) return flower(...spot, ['#ffffff', '#ff9ac0', '#ffe27a'][k % 3]!, 1)
    return kind < 0.7 ? grass(...spot, 0.9) : ''
  })
  return group(soft(3, { shade: '#24602a', dark: 0.4, light: 0.3 }), ...turf) + plants.join('')
}

const stake = (x: number, height: number) =>
  path(`M${x},${GATE} V${GATE - height} l10,-14 l10,14 V${GATE}Z`, timber, `stroke="#7a4720" stroke-width="1.4" ${lit}`)

const roof = (x: number, y: number, color: string, scale: number) =>
  group(
    `transform="translate(${x} ${y}) scale(${scale})"`,
    box(-30, -38, 60, 50, 4, '#fbedcd', lit),
    path('M-42,-32 L0,-72 L42,-32Z', color, lit),
    dot(0, -18, 7, '#62bdf5', 'stroke="#a8693a" stroke-width="3"'),
  )

const neighbours = [
  ...[
    roof(92, 368, '#dc6a4a', 0.95),
    roof(206, 360, '#5a8fd0', 0.8),
    roof(552, 362, '#9a6ad0', 0.85),
    roof(662, 370, '#e0a23a', 1),
  ],
  box(0, GATE - 8, WIDTH, 22, 0, gradient(['#2f6a2a55', '#2f6a2a00'])),
  path(`M310,${GATE} L352,${GATE - 96} H398 L440,${GATE}Z`, '#e8cf94'),
  ...Array.from({ length: 38 }, (_, i) => (i > 14 && i < 23 ? '' : stake(-5 + 20 * i, 44 + 8 * chance(i)))),
  ...[0, 455].map(x => box(x, GATE - 28, 295, 8, 3, '#8a5230')),
  group(
    contour(),
    ...[290, 436].map(x => box(x, GATE - 112, 24, 116, 6, timber, lit)),
    path(
      `M268,${GATE - 100} Q375,${GATE - 132} 482,${GATE - 100} L470,${GATE - 128} Q375,${GATE - 156} 280,${GATE - 128}Z`,
      gradient(['#f77a5c', '#c43a2a']),
      lit,
    ),
    ...[0, 1, 2, 3, 4].map(i => path(`M${320 + 22 * i},${GATE - 113} h20 l-10,20Z`, i % 2 ? '#ffe27a' : '#fff3df')),
  ),
]

const post = (x: number) =>
  oval(x, FENCE + 2, 20, 5, '#2f6a2a44') +
  group(
    contour(),
    box(x - 17, FENCE - 32, 34, 8, 3, timber),
    box(x - 17, FENCE - 17, 34, 8, 3, timber),
    box(x - 7, FENCE - 46, 14, 48, 5, timber, lit),
  )

const pane = (x: number) =>
  box(x, -62, 34, 32, 6, gradient(['#fff6c8', '#ffc93e']), 'stroke="#8a5230" stroke-width="4"') +
  line(`M${x + 17},-62 v32 M${x},-46 h34`, '#8a5230', 2.5)

const cottage = at(
  375,
  1366,
  oval(6, 0, 128, 16, '#6a421c44'),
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

const haystack = at(
  214,
  1318,
  oval(2, 0, 48, 9, '#6a421c44'),
  path('M-44,0 C-46,-44 -20,-70 0,-72 C20,-70 46,-44 44,0 Q0,10 -44,0Z', gradient(['#ffe89a', '#dfa23c']), soft(3)),
  line('M-24,-20 l4,-16 M-2,-34 v-18 M20,-14 l-3,-18 M2,-4 v-12', '#c8841f', 2.5),
)

const building = (index: number, size: number, x: number, foot: number) =>
  fitted(buildings[index]!, size, x, foot - size / 2)

/** The neighbours' gate above, the farmyard below, and six tracks between. */
export const yard = scene(
  WIDTH,
  HEIGHT,
  sky(WIDTH, 380, ['#6cc3f6', '#b6e6fb', '#fff4d4']),
  glowing(110, 150, 230),
  cloud(150, 110, 0.8),
  cloud(590, 70, 0.9),
  cloud(400, 236, 0.6),
  hills('M-40,320 C80,250 190,280 290,310 C420,262 600,250 790,312 L790,420 L-40,420Z', ['#a5d9c0', '#8ccf9c']),
  ...[24, 150, 262, 492, 606, 728].map((x, i) => pine(x, 352, 0.6 + 0.18 * (i % 2))),
  hills(`M-40,356 C160,336 520,334 790,354 L790,${HEIGHT + 40} L-40,${HEIGHT + 40}Z`, [
    '#a4dc78',
    '#86c95a',
    '#6db545',
  ]),
  box(0, GATE - 12, WIDTH, FENCE - GATE + 40, 0, gradient(['#eed9a4', '#e8cf94'])),
  ...middles.map(track),
  ...neighbours,
  path(`M0,${FENCE} H${WIDTH} V1486 Q375,1560 0,1486Z`, gradient(['#e8cf94', '#e2c184', '#d6b070'])),
  ...edges.map(verge),
  ...edges.map(post),
  building(0, 176, 88, 1360),
  building(3, 190, 672, 1364),
  haystack,
  fitted(pile, 70, 548, 1300),
  thing('bucket', 40, 250, 1372),
  cottage,
  rock(700, 1560, 0.8),
  tree(-6, 1640, 1.3),
  tree(764, 1660, 1.4),
  ...[90, 250, 420, 590].map((x, i) => bush(x, 1672 - 14 * (i % 2), 1.6)),
  ...[170, 330, 500, 620].map((x, i) => flower(x, 1548 + 14 * (i % 2), i % 2 ? '#ff9ac0' : '#ffffff', 1.4)),
)
