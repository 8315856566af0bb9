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
  repeated,
  rock,
  type Stop,
  scene,
  sky,
  soft,
  tree,
} from '../kit/draw'
import { chance } from '../kit/effects/motions'
import { buildings, pile, timber } from './figures'
import { cottage, haystack, hive, lit, puddle, scarecrow, signpost, thing } from './homestead'

const [WIDTH, HEIGHT] = [750, 1668]
/** Where the design's upper edge lies in the backdrop. */
export const RISE = 167
/** In the backdrop: the neighbours' palisade and the yard's fence, with the tracks between them. */
const [GATE, FENCE] = [440, 1150]
export const TRACK = { first: 15, width: 120, top: GATE - RISE - 10, height: 740 }
export const CHIMNEY = [428, 1206] as const

const HEADLAND = 44
const TUFTS = 20

/** Each lane has its own soil and what grows between its ruts. */
const crops: { soil: [string, string]; furrow: string; plant: string }[] = [
  { soil: ['#f0dca8', '#e3c88c'], furrow: '#c9a566', plant: 'seedling' },
  { soil: ['#cfe79a', '#b2d877'], furrow: '#8dbb55', plant: 'four-leaf-clover' },
  { soil: ['#dcb27a', '#c99660'], furrow: '#a87444', plant: 'leafy-green' },
  { soil: ['#bfe08a', '#9fce6a'], furrow: '#7dae4a', plant: 'shamrock' },
  { soil: ['#f0dca8', '#e3c88c'], furrow: '#c9a566', plant: 'sheaf-of-rice' },
  { soil: ['#cfe79a', '#b2d877'], furrow: '#8dbb55', plant: 'tulip' },
]

/** Two ruts for the wheels, and a row of plants between them that a cart passes over. */
function lane({ soil, furrow, plant }: (typeof crops)[number], i: number): string {
  const [left, top] = [TRACK.first + TRACK.width * i, GATE + HEADLAND]
  const x = left + TRACK.width / 2
  const rut = (side: number) =>
    line(
      `M${x + side},${top + 20} q5,110 0,220 t0,210 t0,190`,
      furrow,
      9,
      'opacity=".5" stroke-dasharray="120 20 60 16"',
    )
  const row = Array.from({ length: 15 }, (_, k) => {
    const y = top + 40 + 43 * k
    return (
      line(`M${x - 26},${y} q26,7 52,0`, furrow, 4, 'opacity=".5"') +
      fitted(fluent(plant), 25, x + 10 * (k % 2) - 5, y - 9)
    )
  })
  return [box(left, top, TRACK.width, FENCE - top + 14, 26, gradient(soil)), rut(-44), rut(44), ...row].join('')
}

/** A ragged strip of grass between two lanes, with what grows on it. */
function verge(x: number, i: number, width = 1): string {
  const spotOf = (k: number) =>
    [x + 8 * (chance(k, i) - 0.5), GATE + 74 + ((FENCE - GATE - 96) * k) / (TUFTS - 1)] as const
  const turf = Array.from({ length: TUFTS }, (_, k) =>
    oval(...spotOf(k), width * (13 + 5 * chance(k, i + 20)), 34, '#78bd4c'),
  )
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

/** The neighbours' fence, with a gap from one stake to another. */
const palisade = (from: number, to: number) =>
  repeated(38, i => (i >= from && i < to ? '' : stake(-5 + 20 * i, 44 + 8 * chance(i)))) +
  [
    [-10, 20 * from],
    [20 * to - 5, WIDTH + 10],
  ]
    .map(([left, right]) => box(left!, GATE - 28, right! - left!, 8, 3, '#8a5230'))
    .join('')

const roof = (x: number, y: number, color: string, scale: number) =>
  group(
    `transform="translate(${x} ${y}) scale(${scale})"`,
    box(-30, -38, 60, 50, 4, '#fbedcd', lit),
    path('M-42,-32 L0,-72 L42,-32Z', color, lit),
    dot(0, -18, 7, '#62bdf5', 'stroke="#a8693a" stroke-width="3"'),
  )

const gate = [
  path(`M310,${GATE} L352,${GATE - 96} H398 L440,${GATE}Z`, '#e8cf94'),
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

const building = (index: number, size: number, x: number, foot: number) =>
  fitted(buildings[index]!, size, x, foot - size / 2)

/** The valley below the mountains. Its edges are the same in every picture, so that they join. */
const valley = (...parts: string[]) =>
  scene(
    WIDTH,
    HEIGHT,
    sky(WIDTH, 380, ['#6cc3f6', '#b6e6fb', '#fff4d4']),
    cloud(590, 70, 0.9),
    cloud(400, 236, 0.6),
    hills('M-40,316 C80,250 190,280 290,310 C420,262 600,250 790,316 L790,420 L-40,420Z', ['#a5d9c0', '#8ccf9c']),
    ...[60, 150, 262, 492, 606, 690].map((x, i) => pine(x, 352, 0.6 + 0.18 * (i % 2))),
    hills(`M-40,354 C160,336 520,334 790,354 L790,${HEIGHT + 40} L-40,${HEIGHT + 40}Z`, [
      '#a4dc78',
      '#86c95a',
      '#6db545',
    ]),
    box(0, GATE - 12, WIDTH, FENCE - GATE + 40, 0, gradient(['#eed9a4', '#e8cf94'])),
    ...parts,
    ...[0, WIDTH].map((x, i) => verge(x, i, 1.6) + post(x)),
    tree(0, 1670, 1.3),
    tree(WIDTH, 1670, 1.3),
    ...[120, 270, 430, 620].map((x, i) => bush(x, 1672 - 14 * (i % 2), 1.6)),
  )
const ground = path(`M0,${FENCE} H${WIDTH} V1504 Q375,1570 0,1504Z`, gradient(['#e8cf94', '#e2c184', '#d6b070']))
const shade = box(0, GATE - 8, WIDTH, 22, 0, gradient(['#2f6a2a55', '#2f6a2a00']))
const verges = [1, 2, 3, 4, 5].map(i => TRACK.first + TRACK.width * i)

/** The neighbours' gate above, the farmyard below, and six lanes between. */
export const yard = valley(
  glowing(180, 150, 178),
  cloud(196, 116, 0.8),
  roof(92, 368, '#dc6a4a', 0.95),
  roof(206, 360, '#5a8fd0', 0.8),
  roof(552, 362, '#9a6ad0', 0.85),
  roof(662, 370, '#e0a23a', 1),
  shade,
  ...crops.map(lane),
  palisade(15, 23),
  ...gate,
  ground,
  ...verges.map((x, i) => verge(x, i) + post(x)),
  puddle(210, 560, 1.1),
  puddle(560, 640, 0.9),
  puddle(76, 700, 0.8),
  signpost(255, 560),
  scarecrow(495, 690),
  hive(136, 640),
  building(0, 176, 96, 1360),
  building(3, 180, 656, 1364),
  haystack(214, 1318),
  fitted(pile, 70, 548, 1300),
  thing('bucket', 40, 236, 1366),
  cottage(375, 1366),
  rock(690, 1560, 0.8),
  ...[170, 330, 500, 620].map((x, i) => flower(x, 1548 + 14 * (i % 2), i % 2 ? '#ff9ac0' : '#ffffff', 1.4)),
)

const field = (x: number, width: number, soil: Stop[], furrow: string, plant: string, size: number) =>
  box(x, GATE + HEADLAND, width, FENCE - GATE - HEADLAND + 14, 26, gradient(soil)) +
  repeated(15, row => {
    const y = GATE + HEADLAND + 46 + 43 * row
    const count = Math.round(width / 46)
    return (
      line(`M${x + 16},${y} H${x + width - 16}`, furrow, 7, 'opacity=".45"') +
      repeated(count, k => fitted(fluent(plant), size, x + (width * (k + 0.5)) / count, y - size * 0.36))
    )
  })

/** The neighbours' fields to both sides. */
export const fields = valley(
  roof(180, 366, '#4fae8a', 0.9),
  roof(560, 362, '#dc6a4a', 0.85),
  shade,
  field(24, 230, ['#dcb27a', '#c99660'], '#a87444', 'leafy-green', 38),
  field(268, 214, ['#f3dc94', '#e6bf62'], '#c9963c', 'sheaf-of-rice', 46),
  field(496, 230, ['#bfe08a', '#9fce6a'], '#7dae4a', 'sunflower', 42),
  palisade(38, 38),
  ground,
  ...[261, 489].map((x, i) => verge(x, i) + post(x)),
  scarecrow(380, 760),
  building(1, 170, 150, 1340),
  haystack(330, 1300, 1.3),
  haystack(410, 1330, 0.9),
  building(2, 180, 590, 1350),
  tree(480, 1330, 1.2),
  tree(270, 1476, 1.1),
  puddle(480, 1430, 2.6),
  thing('duck', 54, 460, 1432),
  thing('basket', 46, 214, 1462),
)
