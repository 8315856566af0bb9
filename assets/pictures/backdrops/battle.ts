/*
 * Paints two battle grounds, each as a ring and as a side picture, and the pieces of a plank. The
 * function land builds the scenery that both views share, while ring and beside hand it what goes
 * between the back rim and the plants in front. Ring and side picture meet at their edges, so
 * ridges start and end at the same height, and the rows that stand on an edge have a matching
 * piece on the other one.
 */
import {
  box,
  bush,
  cloud,
  drawing,
  flower,
  fluentAt,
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
  scaled,
  scene,
  sheet,
  sky,
  soft,
  svgFile,
  tree,
} from '../../kit/draw'
import { chance } from '../../kit/effects/motions'
import type { Pictures } from '../../kit/recipe'

interface Ground {
  sky: Stop[]
  far: Stop[]
  land: Stop[]
  /**
   * The whole list colours the ring's surface; the third colour also draws the dashed line on it.
   */
  sand: [string, string, string]
  /**
   * Colours both trees and bushes. Its last entry also fills the band at the bottom, '#b8602a' in
   * autumn; without leaves, as in the meadow, that band becomes '#5f963d'.
   */
  leaves?: Stop[]
  flowers: [string, string, string]
  /** What stands behind the ring, also beside it. */
  rim: string
}

/** The design's width and height with 24 to spare all round, for the shake. */
const WIDTH = 798
const HEIGHT = 1716
/**
 * It is 399, and the flag strings in the audience have that length written into their path, so a
 * new WIDTH needs a new path there.
 */
const MIDDLE = WIDTH / 2

/** Looks the same at both edges, so that it goes on beside itself: a mirrored half completes what stands on an edge. */
function land({ sky: air, far, land: soil, leaves, flowers, rim }: Ground, ...parts: string[]) {
  // Rows that touch the edges divide WIDTH by one less than their count. Nine pines at WIDTH * i /
  // 8 put the first at 0 and the last at 798, and since 0 and 8 are both even, the two have the
  // same size and their halves fit together. An even count would break that match.
  return scene(
    WIDTH,
    HEIGHT,
    sky(WIDTH, HEIGHT, air),
    cloud(150, 330, 1.05),
    cloud(640, 410, 0.95),
    cloud(420, 130, 1),
    hills(
      'M-40,640 H0 C70,640 130,470 210,470 C280,470 300,560 380,580 C460,560 500,500 570,500 C660,500 720,640 798,640 H838 V900 H-40Z',
      far,
      5,
      '#6a9ab0',
    ),
    path(
      'M168,494 C184,476 198,470 210,470 C226,470 242,482 254,504 C240,498 230,514 218,502 C204,514 190,492 168,494Z',
      '#fff',
      'opacity=".8"',
    ),
    hills('M-40,700 H0 C200,700 240,660 400,660 C560,660 600,700 798,700 H838 V1000 H-40Z', soil.slice(0, 2)),
    repeated(9, i => pine((WIDTH * i) / 8, 738, 1.05 + 0.25 * (i % 2))),
    repeated(8, i => tree(50 + (WIDTH * i) / 8, 752, 1.1 + 0.2 * (i % 3), leaves)),
    hills('M-40,760 H0 C200,760 240,744 400,744 C560,744 600,760 798,760 H838 V1770 H-40Z', soil, 8),
    rim,
    ...parts,
    repeated(44, i => {
      // Steps of 0.618, taken modulo 1, spread the plants across the width without visible
      // columns. Plant 3 gets 1.854 % 1 = 0.854, so x is about 681, and as a multiple of 3 it is a
      // flower in the second colour.
      const [x, y] = [WIDTH * ((i * 0.618) % 1), 1385 + 130 * chance(i, 4)]
      return i % 3 ? grass(x, y, 1.6) : flower(x, y, flowers[(i / 3) % 3]!, 1.8)
    }),
    repeated(5, i => bush((WIDTH * i) / 4, 1560 + 24 * (i % 2), 2.1 + 0.3 * (i % 2), leaves)),
    // Only tall screens show these.
    box(0, 1566, WIDTH, 150, 0, leaves?.at(-1)?.toString() ?? '#5f963d'),
    repeated(5, i => bush((WIDTH * i) / 4, 1650, 2.1, leaves)),
    repeated(4, i => bush(100 + (WIDTH * i) / 4, 1726, 2.3, leaves)),
  )
}

/** The fighters stand on the sand. */
function ring(ground: Ground) {
  const [, , mark] = ground.sand
  // Hides the imported line within this function and draws ellipses instead. The factor 0.66 gives
  // them the proportions of the sand, which is 394 by 260: the dashed line with radius 340 is
  // about 224 high from its middle.
  const line = (r: number, color: string, width: number, extra: string) =>
    oval(MIDDLE, 1084, r, r * 0.66, 'none', `stroke="${color}" stroke-width="${width}" ${extra}`)
  // The shadow's radius of 398 around 399 reaches from x 1 to 797, so the ring just fits and
  // nothing of it is cut at the edges.
  return land(
    ground,
    oval(MIDDLE, 1095, 398, 268, '#3a5a1c', 'opacity=".25"'),
    oval(MIDDLE, 1084, 394, 260, gradient(ground.sand)),
    line(340, mark, 7, 'stroke-dasharray="44 34" stroke-linecap="round" opacity=".55"'),
    line(391, '#ffffff', 4, 'opacity=".35"'),
    rock(70, 1330, 0.8),
    rock(164, 1388, 1.1),
    rock(640, 1390, 1.15),
    rock(734, 1326, 0.75),
  )
}

/** What a wide window shows left and right of the ring. */
const beside = (ground: Ground) =>
  land(
    ground,
    repeated(40, i => {
      // None stands on the edge: the ring has no other half for it.
      const [x, y] = [30 + (WIDTH - 60) * ((i * 0.618) % 1), 870 + 490 * chance(i, 6)]
      // In the flower branch i is a multiple of 3, so i / 3 is a whole number and a valid index:
      // 15 gives 5 % 3 = 2, the third colour.
      return i % 3 ? grass(x, y, 1.3) : flower(x, y, ground.flowers[(i / 3) % 3]!, 1.4)
    }),
    tree(250, 960, 1.7, ground.leaves),
    tree(590, 1040, 2, ground.leaves),
    rock(420, 1010, 0.9),
    bush(130, 1130, 1.5, ground.leaves),
    rock(330, 1240, 1.4),
    bush(660, 1290, 1.7, ground.leaves),
    tree(150, 1390, 2.5, ground.leaves),
  )

/**
 * Takes the middle of the post and the y of its foot, and builds upwards. Posts at 0 and WIDTH are
 * cut in half, and the picture next to them supplies the other half.
 */
const post = (x: number, foot: number, height: number) =>
  box(x - 7, foot - height, 14, height, 5, gradient(['#c98a4e', '#8a5230'], [0, 0, 1, 0]), soft(1.6))

/** Boulders that stood there before anybody. */
const stones = repeated(5, i => {
  // Five boulders stand at 0, 199.5, 399, 598.5 and 798. The first and last are both even, so they
  // share height and foot and complete each other across the edge.
  const x = (WIDTH * i) / 4
  const high = 96 + 26 * (i % 2)
  // Moves the origin to the boulder's foot, so heights below are negative; odd boulders are 122
  // instead of 96 high and stand 10 further back.
  return group(
    `transform="translate(${x} ${822 - 10 * (i % 2)})"`,
    oval(0, 2, 46, 9, '#2f6a2a', 'opacity=".3"'),
    path(
      `M-34,0 C-38,${-high * 0.7} -26,${-high} 0,${-high} C26,${-high} 38,${-high * 0.7} 34,0 C14,8 -14,8 -34,0Z`,
      gradient(['#d3dad4', '#a4aea8', '#7c8784']),
      soft(4, { shade: '#3a4442', light: 0.5 }),
    ),
    path('M-10,-58 q10,-14 20,0 q-10,14 -20,0Z', 'none', 'stroke="#6a7674" stroke-width="5" opacity=".6"'),
  )
})

/**
 * The audience takes every third name, and since 3 and 10 have no common factor, all ten appear
 * before one repeats: seats 10 and 11 show the bear and the panda again. With a length divisible
 * by 3, only a third of the names would be seen.
 */
const CROWD = [
  'bear',
  'fox',
  'rabbit-face',
  'panda',
  'frog',
  'tiger-face',
  'pig-face',
  'koala',
  'hamster',
  'monkey-face',
]
/** Animals look over a fence with flags. */
const audience = [
  repeated(12, i => fluentAt(CROWD[(i * 3) % CROWD.length]!, 74, 33 + (WIDTH * i) / 12, 758 - 12 * (i % 2))),
  ...[0, 12].map(y => box(0, 778 + 2 * y, WIDTH, 15, 4, gradient(['#d9a266', '#a8693a']), soft(1.6))),
  repeated(9, i => post((WIDTH * i) / 8, 826, 62)),
  ...[0, MIDDLE, WIDTH].map(x => post(x, 828, 250)),
  ...[0, MIDDLE].map(x =>
    group(
      `transform="translate(${x} 586)"`,
      line('M0,0 Q199.5,90 399,0', '#8a5230', 4),
      repeated(9, i => {
        // Hangs the flags on the string's curve, in the middle of nine equal parts. For that curve
        // x is 399 * t and y is 2 * 90 * t * (1 - t), so flag 4 has t 0.5 and hangs at (199.5,
        // 45), the lowest point. Changing the string's sag of 90 means changing the 180 as well.
        const t = (i + 0.5) / 9
        return path(
          `M-15,0 H15 L0,32Z`,
          ['#ee6a58', '#ffd15a', '#5b9fe8', '#8bd845'][i % 4]!,
          `transform="translate(${399 * t} ${180 * t * (1 - t)})" ${soft(1.4)}`,
        )
      }),
    ),
  ),
].join('')

/**
 * Must come after stones, just as autumn must come after audience, because the finished strings
 * are copied in when the module loads.
 */
const meadow: Ground = {
  sky: [
    [0, '#55b0f0'],
    [0.2, '#8ad2fb'],
    [0.36, '#fff2d2'],
    [1, '#fff2d2'],
  ],
  far: ['#b8e2ee', '#bfe8d2'],
  land: ['#a8df8a', '#86c95a', '#64a844', '#4f9036'],
  sand: ['#f4e0a8', '#e8cb88', '#d2a660'],
  flowers: ['#ff9ac0', '#ffd15a', '#ffffff'],
  rim: stones,
}
const autumn: Ground = {
  sky: [
    [0, '#6a6fd8'],
    [0.2, '#d08fd0'],
    [0.34, '#ffd0a0'],
    [1, '#ffe2b8'],
  ],
  far: ['#c9a8dc', '#e8b8b8'],
  land: ['#d8cf7a', '#c2a850', '#a5823c', '#8a6a30'],
  sand: ['#f8dcb4', '#eabf8c', '#c98a58'],
  leaves: ['#f2b46a', '#e0863a', '#b8602a'],
  flowers: ['#ff8a6a', '#ffe27a', '#ffffff'],
  rim: audience,
}

/**
 * The call to plankEnd works above its definition because function declarations are hoisted; a
 * const arrow function would fail here. The cap in huawen3 repeats the plank's colours and its
 * gold lines at y 9 and 51, so both have to change together.
 */
const pictures: Pictures = {
  'res/icon/battle/bg_1.png': ring(meadow),
  'res/icon/battle/bg_1_side.png': beside(meadow),
  'res/icon/battle/bg_2.png': ring(autumn),
  'res/icon/battle/bg_2_side.png': beside(autumn),
  'res/icon/battle/huawen1.png': drawing(110, 60, plankEnd(110)),
  'res/icon/battle/huawen2.png': drawing(120, 60, plankEnd(120)),
  'res/icon/battle/huawen3.png': drawing(
    26,
    60,
    path('M-4,0 H6 C18,2 26,14 26,30 C26,46 18,58 6,60 H-4Z', '#4e2a12'),
    path('M-4,3 H6 C16,5 23,16 23,30 C23,44 16,55 6,57 H-4Z', gradient(['#c27c42', '#a9642f', '#93552a'])),
    line('M-4,9 H4 C12,11 17,19 17,30 C17,41 12,49 4,51 H-4', '#ffc94a', 2.4),
  ),
  'res/icon/battle/pass_di.png': scaled(sheet(svgFile('window-title'), 436, 92, -6, -6), 0.92),
}

/** A plank that meets its neighbours without a seam. */
function plankEnd(w: number): string {
  // Boxes and lines run past both sides, so their ends and the round line ends fall outside the
  // picture. What remains is the same at any x, and pieces of 110 and 120 therefore join in any
  // order.
  return [
    box(-1, 0, w + 2, 60, 0, '#4e2a12'),
    box(-1, 3, w + 2, 54, 0, gradient(['#c27c42', '#a9642f', '#93552a'])),
    line(`M-4,9 H${w + 4} M-4,51 H${w + 4}`, '#ffc94a', 2.4),
    line(`M-4,24 H${w + 4}`, '#6a3813', 1.6, 'opacity=".25"'),
  ].join('')
}
export default pictures
