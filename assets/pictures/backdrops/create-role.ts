/*
 * Paints one evening clearing in a tall and a wide format. All scenery uses the coordinates of a
 * middle part 750 wide; clearing works out how much room is left at either side, shifts the scene
 * by it and passes it to land, which adds more trees and clouds when there is any.
 */
import {
  bush,
  cloud,
  flower,
  glowing,
  gradient,
  grass,
  group,
  hills,
  path,
  pine,
  rays,
  scene,
  sky,
  tree,
} from '../../kit/draw'
import type { Drawing, Pictures } from '../../kit/recipe'

/** What only screens wider than a phone show, left and right of the middle. */
const sides = [
  ...[-180, -300, -520, -680, -760, 930, 1060, 1250, 1390, 1500].map((x, i) =>
    pine(x, 884 + (i % 3) * 8, 0.8 + (i % 3) * 0.15),
  ),
  tree(-210, 1080, 1.7),
  tree(-480, 1040, 1.5),
  tree(-740, 1100, 1.8),
  tree(960, 1080, 1.7),
  tree(1240, 1040, 1.5),
  tree(1500, 1100, 1.8),
  ...[-120, -350, -600, 870, 1100, 1380].map((x, i) => bush(x, 1230 + (i % 3) * 50, 1.3)),
  ...[-200, -420, -560, -700, 900, 1010, 1180, 1320, 1480].map((x, i) =>
    flower(x, 1300 + ((i * 61) % 160), ['#ff9ac0', '#ffffff', '#ffd15a'][i % 3]!, 1.6),
  ),
]

/** A clearing in the evening light with room for two figures; `top` is cut off. */
function clearing(width: number, height: number, top = 0): Drawing {
  // The tall picture gets 0 and the wide one (2400 - 750) / 2 = 825, which moves the middle from x
  // 375 to 1200.
  const side = (width - 750) / 2
  return scene(width, height, group(`transform="translate(${side} ${-top})"`, ...land(side)))
}

/**
 * The sky is shifted back by side so that it begins at the picture's left edge and fills its full
 * width. A side of 0 counts as false and drops the outer clouds and plants. The hills run from x
 * -900 to 1650, so they cover a side of up to 900; a picture wider than 2550 would show their
 * ends.
 */
const land = (side: number) => [
  group(
    `transform="translate(${-side} 0)"`,
    sky(750 + 2 * side, 1668, [
      [0, '#4a6fd0'],
      [0.2, '#8f9fe6'],
      [0.36, '#ffd6b0'],
      [0.46, '#fff0cc'],
      [1, '#fff0cc'],
    ]),
  ),
  glowing(375, 700, 380, '#fff2c0'),
  rays(375, 700, 600, 14, '#fff2c0'),
  cloud(130, 330, 1.1, 0.85),
  cloud(640, 420, 1, 0.8),
  ...(side ? [-640, -260, 960, 1330].map((x, i) => cloud(x, 300 + ((i * 130) % 220), 1.2, 0.8)) : []),
  hills(
    'M-900,800 C-760,710 -640,720 -520,790 C-400,850 -240,740 -90,820 C60,690 140,690 260,770 C380,850 450,720 580,710 C680,700 760,760 840,800 C980,850 1080,730 1220,720 C1380,710 1500,780 1650,800 L1650,1100 L-900,1100Z',
    ['#a9b8e0', '#b8d8d0'],
    5,
    '#6a7ab0',
  ),
  hills(
    'M-900,860 C-700,820 -500,822 -340,850 C-240,870 -160,890 -90,870 C120,810 300,820 420,860 C560,820 700,820 840,860 C980,890 1100,824 1260,822 C1400,820 1520,850 1650,860 L1650,1200 L-900,1200Z',
    ['#9fd08a', '#82bd72'],
  ),
  ...[40, 110, 640, 712].map((x, i) => pine(x, 880, i % 2 ? 1.05 : 0.8)),
  hills(
    'M-900,960 C-640,920 -340,1000 -90,960 C160,910 560,910 840,950 C1100,990 1400,920 1650,960 L1650,1740 L-900,1740Z',
    ['#a0d878', '#80c258', '#5f9f42', '#4a8434'],
    8,
  ),
  ...(side ? sides : []),
  tree(30, 1040, 1.6),
  tree(728, 1036, 1.6),
  `<ellipse cx="375" cy="1120" rx="400" ry="130" fill="#3a5a1c" opacity=".2"/>`,
  `<ellipse cx="375" cy="1110" rx="392" ry="124" fill="${gradient(['#f4e0a8', '#e8cb88', '#d8b06a'])}"/>`,
  path(
    'M260,1225 C230,1340 200,1480 190,1740 L560,1740 C550,1480 520,1340 490,1225Z',
    gradient(['#ddb872', '#e6c884']),
  ),
  bush(50, 1290, 1.3),
  bush(706, 1300, 1.3),
  ...(
    [
      [120, 1330, '#ff9ac0'],
      [160, 1400, '#ffffff'],
      [620, 1360, '#ffd15a'],
      [660, 1440, '#ff9ac0'],
      [80, 1500, '#ffd15a'],
    ] as const
  ).map(([x, y, color]) => flower(x, y, color, 1.6)),
  grass(180, 1300, 1.5),
  grass(580, 1290, 1.5),
]

/**
 * The 167 is half of 1668 - 1334, so the wide picture loses the same amount at top and bottom and
 * shows the scenery from y 167 to 1501.
 */
const pictures: Pictures = {
  'res/icon/create_role/bg.png': clearing(750, 1668),
  'res/icon/create_role/bg_wide.png': clearing(2400, 1334, 167),
}
export default pictures
