import {
  box,
  bush,
  cloud,
  drawing,
  flower,
  glowing,
  gradient,
  grass,
  hills,
  line,
  path,
  pine,
  rock,
  type Stop,
  scaled,
  scene,
  sheet,
  sky,
  svgFile,
  tree,
} from '../../kit/draw'
import type { Pictures } from '../../kit/recipe'

interface Ground {
  sky: Stop[]
  far: Stop[]
  land: Stop[]
  sand: [string, string, string]
  leaves?: Stop[]
  flowers: [string, string, string]
}

/** 24 to spare all round, for the shake. The fighters stand on the sand. */
function arena({ sky: air, far, land, sand, leaves, flowers: [a, b, c] }: Ground) {
  const ring = (dash: string, r: number, color: string, width: number) =>
    `<ellipse cx="399" cy="1050" rx="${r}" ry="${r * 0.6}" fill="none" stroke="${color}" stroke-width="${width}" ${dash}/>`
  return scene(
    798,
    1716,
    sky(798, 1716, air),
    glowing(399, 520, 330),
    cloud(130, 340, 1.05),
    cloud(660, 384, 0.95),
    cloud(420, 130, 1),
    hills(
      'M-60,600 C90,440 190,440 330,530 C390,570 410,580 440,560 C560,440 690,450 860,590 L860,900 L-60,900Z',
      far,
      5,
      '#6a9ab0',
    ),
    hills('M-60,700 C180,640 560,640 860,690 L860,1000 L-60,1000Z', [land[0]!, land[1]!]),
    ...[30, 210, 400, 590, 770].map((x, i) => pine(x, 722, i % 2 ? 0.9 : 1.05)),
    ...[150, 280, 340, 470, 530, 650, 720].map((x, i) => tree(x, 730, i % 2 ? 0.85 : 1.08, leaves)),
    hills('M-60,740 C140,710 300,740 420,736 C560,730 700,720 860,745 L860,1770 L-60,1770Z', land, 8),
    `<ellipse cx="399" cy="1062" rx="436" ry="268" fill="#3a5a1c" opacity=".25"/>`,
    `<ellipse cx="399" cy="1050" rx="432" ry="260" fill="${gradient(sand)}"/>`,
    ring('stroke-dasharray="44 34" stroke-linecap="round" opacity=".55"', 376, sand[2], 7),
    ring('opacity=".35"', 429, '#ffffff', 4),
    rock(76, 1258, 0.7),
    rock(174, 1326, 1),
    rock(622, 1330, 1.06),
    rock(724, 1266, 0.62),
    ...(
      [
        [54, 1322, b],
        [114, 1362, a],
        [244, 1378, c],
        [404, 1398, c],
        [554, 1386, b],
        [694, 1362, a],
      ] as const
    ).map(([x, y, color]) => flower(x, y, color, 1.7)),
    ...(
      [
        [124, 1282],
        [284, 1342],
        [494, 1352],
        [664, 1302],
        [354, 1410],
      ] as const
    ).map(([x, y]) => grass(x, y, 1.6)),
    ...(
      [
        [40, 1560, 2.4],
        [250, 1590, 1.7],
        [440, 1610, 1.6],
        [560, 1590, 1.7],
        [760, 1560, 2.4],
      ] as const
    ).map(([x, y, s]) => bush(x, y, s)),
    box(0, 1556, 798, 160, 0, '#5f963d'),
    // Only tall screens show these.
    ...(
      [
        [30, 1640, 1.9],
        [190, 1634, 1.8],
        [330, 1636, 1.7],
        [480, 1634, 1.7],
        [620, 1638, 1.8],
        [770, 1640, 1.9],
        [110, 1722, 2.2],
        [400, 1730, 2.4],
        [690, 1722, 2.2],
      ] as const
    ).map(([x, y, s]) => bush(x, y, s)),
  )
}

const pictures: Pictures = {
  'res/icon/battle/bg_1.png': arena({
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
  }),
  'res/icon/battle/bg_2.png': arena({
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
  }),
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
  return [
    box(-1, 0, w + 2, 60, 0, '#4e2a12'),
    box(-1, 3, w + 2, 54, 0, gradient(['#c27c42', '#a9642f', '#93552a'])),
    line(`M-4,9 H${w + 4} M-4,51 H${w + 4}`, '#ffc94a', 2.4),
    line(`M-4,24 H${w + 4}`, '#6a3813', 1.6, 'opacity=".25"'),
  ].join('')
}
export default pictures
