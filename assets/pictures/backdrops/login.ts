/*
 * Paints the login backdrop in a tall and a wide format, and the game's logo. Both backdrops come
 * from one scene whose coordinates belong to a middle strip 750 wide: `background` works out how
 * much lies to either side, shifts the scene and lets `land` add the outer scenery when there is
 * room. The logo is made once and filed under three channels.
 */
import { Channel } from '../../../src/declarations/channels'
import {
  balloon,
  bush,
  cloud,
  contour,
  fitted,
  flipped,
  flower,
  fluent,
  glowing,
  gradient,
  grass,
  group,
  hills,
  island,
  logo,
  path,
  pine,
  rays,
  riding,
  scene,
  sky,
  tree,
  worded,
} from '../../kit/draw'
import { type Drawing, type Pictures, say } from '../../kit/recipe'

/**
 * Draws the figure at the same size it is fitted to, centred on cx, cy.
 */
const animal = (name: string, size: number, cx: number, cy: number, hue = 0) =>
  fitted(fluent(name, { size, hue }), size, cx, cy)

/** What only screens wider than a phone show, left and right of the middle. */
const sides = [
  cloud(-180, 560, 1.3),
  cloud(-420, 330, 1.1),
  cloud(-700, 620, 1.2),
  cloud(900, 520, 1.2),
  cloud(1160, 360, 1.2),
  cloud(1440, 600, 1.1),
  island(-470, 700, 1.1, tree(-36, -8, 0.7), tree(30, -12, 0.9)),
  island(1230, 690, 1.15, pine(-40, -8, 0.6), pine(0, -12, 0.8), pine(38, -8, 0.55)),
  balloon(-250, 760, '#f2b13c', 0.9),
  balloon(1010, 700, '#8ac05a', 1.1),
]
/**
 * Coordinates are those of the middle strip, so negative x lies left of it and x above 750 right
 * of it. The remainders scatter heights in a repeatable way: the flower with i = 3 stands at 1290
 * + 201 % 170 = 1321.
 */
const sideMeadow = [
  ...[-130, -200, -260, -560, -620, -690, 880, 950, 1020, 1340, 1400, 1470].map((x, i) =>
    pine(x, 962 + (i % 3) * 8, 0.75 + (i % 3) * 0.14),
  ),
  tree(-170, 1130, 1.3),
  tree(-480, 1110, 1.5),
  tree(-760, 1180, 1.6),
  tree(960, 1140, 1.35),
  tree(1260, 1110, 1.5),
  tree(1520, 1190, 1.6),
  ...[-330, -620, 860, 1110, 1400].map((x, i) => bush(x, 1190 + (i % 2) * 60, 1.1)),
  ...[-90, -240, -380, -540, -700, 830, 980, 1150, 1300, 1460].map((x, i) =>
    flower(x, 1290 + ((i * 67) % 170), ['#ff9ac0', '#ffffff', '#ffd15a'][i % 3]!, 1.6),
  ),
  ...[-150, -450, -640, 900, 1210, 1380].map((x, i) => grass(x, 1330 + ((i * 53) % 120), 1.4)),
]

/** More sky above and more meadow below than a common phone shows; `top` is cut off. */
function background(width: number, height: number, top = 0): Drawing {
  // A width of 2400 leaves 825 on either side, so x 0 of the scene lands at 825. A width of 750
  // gives 0 and leaves the side scenery out.
  const side = (width - 750) / 2
  const isWide = side > 0
  return scene(width, height, group(`transform="translate(${side} ${-top})"`, ...land(side, isWide)))
}

/**
 * The order sets the depth: `sides` come before the hills, which can cover them, and `sideMeadow`
 * after the nearest hill, so that it stands on the grass. The sky is shifted back by `side` to
 * begin at the picture's own left border. The hills span -900 to 1650, enough for a picture up to
 * 2550 wide. `flipped(134, ...)` turns x into 134 - x, so the t-rex drawn at 0 stands at 134. The
 * last path darkens the bottom, fading in from fully clear at y 1480.
 */
const land = (side: number, isWide: boolean) => [
  group(
    `transform="translate(${-side} 0)"`,
    sky(750 + 2 * side, 1800, [
      [0, '#3fa2ec'],
      [0.16, '#58b6f4'],
      [0.3, '#98dafa'],
      [0.44, '#e2f5ef'],
      [1, '#fff2d2'],
    ]),
  ),
  glowing(375, 790, 360),
  rays(375, 520, 620, 16, '#fff6bf'),
  cloud(90, 380, 1.15),
  cloud(672, 350, 1.1),
  cloud(30, 730, 1),
  cloud(700, 760, 0.95),
  cloud(520, 665, 0.7, 0.8),
  cloud(240, 130, 1),
  cloud(560, 60, 0.8),
  island(122, 648, 1, fitted(fluent('castle', { size: 104 }), 104, 0, -52)),
  island(636, 604, 0.86, tree(-40, -8, 0.62), tree(34, -12, 0.74)),
  balloon(300, 680, '#ee6a58'),
  balloon(470, 628, '#5b9fe8', 0.7),
  ...(isWide ? sides : []),
  hills(
    'M-900,900 C-700,830 -560,840 -440,880 C-300,920 -190,990 -90,960 C60,800 120,796 210,806 C310,820 400,900 500,850 C600,800 690,850 840,900 C960,940 1080,850 1200,840 C1360,830 1500,890 1650,900 L1650,1200 L-900,1200Z',
    ['#b8e2ee', '#bfe8d2'],
    5,
    '#6a9ab0',
  ),
  hills(
    'M-900,940 C-700,900 -500,905 -380,930 C-280,950 -180,996 -90,960 C80,890 200,890 320,946 C450,900 600,885 840,950 C960,980 1080,910 1240,915 C1400,920 1500,950 1650,940 L1650,1260 L-900,1260Z',
    ['#a8df8a', '#8acb72'],
  ),
  pine(52, 920, 0.75),
  pine(100, 924, 0.95),
  pine(150, 932, 0.65),
  pine(610, 920, 0.75),
  pine(664, 924, 0.98),
  pine(716, 932, 0.7),
  hills(
    'M-900,1040 C-700,1000 -500,1000 -360,1020 C-260,1034 -160,1052 -90,1030 C120,980 260,985 380,1010 C520,980 650,985 840,1020 C960,1040 1100,1000 1260,1004 C1400,1008 1520,1030 1650,1040 L1650,1860 L-900,1860Z',
    ['#a4dc78', '#86c95a', '#64a844', '#4f9036'],
    8,
  ),
  ...(isWide ? sideMeadow : []),
  path(
    'M420,1160 C330,1230 250,1280 200,1420 C160,1540 130,1680 110,1860 L660,1860 C650,1660 640,1500 590,1380 C560,1290 520,1230 500,1160Z',
    gradient(['#f0dca0', '#e6c884', '#dcb870']),
  ),
  tree(34, 1104, 1.45),
  tree(722, 1100, 1.45),
  bush(80, 1130, 0.95),
  bush(668, 1134, 1.05),
  '<ellipse cx="400" cy="1200" rx="180" ry="22" fill="#3f7a2c" opacity=".3"/>',
  group(contour(1, { width: 1.4, dark: 0.45 }), flipped(360, riding(0, 1200, 0.94))),
  flipped(134, animal('t-rex', 170, 0, 1120)),
  animal('tiger', 124, 650, 1152),
  animal('chipmunk', 84, 222, 1190),
  animal('hedgehog', 70, 572, 1206),
  ...(
    [
      [68, 1240, '#ff9ac0'],
      [110, 1276, '#ffffff'],
      [664, 1240, '#ffd15a'],
      [702, 1280, '#ff9ac0'],
      [44, 1440, '#ffd15a'],
      [712, 1460, '#ffffff'],
      [96, 1590, '#ff9ac0'],
      [668, 1610, '#ffd15a'],
      [40, 1680, '#ffffff'],
      [718, 1700, '#ff9ac0'],
    ] as const
  ).map(([x, y, color]) => flower(x, y, color, 1.6)),
  grass(140, 1232, 1.4),
  grass(60, 1292, 1.4),
  grass(622, 1282, 1.4),
  path(
    `M${-side},1480 H${750 + side} V1800 H${-side}Z`,
    gradient([
      [0, '#2c4a1800'],
      [0.3, '#2c4a1878'],
      [1, '#24401aa0'],
    ]),
  ),
]

/**
 * The callback runs with a name and its language. English gets an empty second line, since the
 * name itself already is the English one that the others carry below theirs.
 */
const brand = worded(say('宝箱奇旅', '寶箱奇旅', 'Treasure Trail'), (name, language) =>
  logo(name, language, language === 'en' ? '' : 'TREASURE TRAIL'),
)

/**
 * The wide picture shows the scene from y 233 to 1567, which cuts 233 off both the top and the
 * bottom of the 1800.
 */
const pictures: Pictures = {
  'res/icon/login/login_bg.png': background(750, 1800),
  'res/icon/login/login_bg_wide.png': background(2400, 1334, 233),
  // One for the browser's edition, one for each further language's.
  ...Object.fromEntries(
    [Channel.Default, Channel.Traditional, Channel.English].map(channel => [
      `resource/${channel}/loading_logo.png`,
      brand,
    ]),
  ),
}
export default pictures
