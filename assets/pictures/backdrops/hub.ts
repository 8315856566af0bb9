/*
 * Paints a meadow by day in three portrait views, a middle one and one for either side, then
 * derives a night version of each. `land` lays the sky and then the given parts in order, so later
 * parts cover earlier ones, and `country` supplies the hills and edge trees the three views share.
 * `night` takes a finished day drawing, darkens it and puts stars and lights on top, so a change
 * to a day view also reaches its night view.
 */
import {
  bush,
  campfire,
  cloud,
  dot,
  drawing,
  flower,
  fluentAt,
  glowing,
  gradient,
  grass,
  group,
  hills,
  line,
  oval,
  path,
  pine,
  place,
  repeated,
  rock,
  scene,
  sky,
  soft,
  sparkle,
  tree,
} from '../../kit/draw'
import { chance } from '../../kit/effects/motions'
import type { Drawing, Pictures } from '../../kit/recipe'

/**
 * `country` writes its right edge as 750, so changing this constant alone would part the hills and
 * edge trees from the border.
 */
const WIDTH = 750
const HEIGHT = 1668
/**
 * Picked by an index modulo 3, so the list must keep three entries.
 */
const PETALS = ['#ff9ac0', '#ffffff', '#ffd15a']
const YOUNG = ['#a3d487', '#7cc253', '#6fa044']

/** The mirrored land beside it completes what stands on an edge. */
const land = (...parts: string[]) =>
  scene(
    WIDTH,
    HEIGHT,
    sky(WIDTH, HEIGHT, [
      [0, '#4fb2f2'],
      [0.22, '#86d2fb'],
      [0.38, '#cdeffc'],
      [0.47, '#fff2d2'],
      [1, '#fff2d2'],
    ]),
    ...parts,
  )

/**
 * Each ridge runs level where it crosses x 0 and x 750 and goes on 40 beyond, so it meets its
 * mirror image without a kink or a gap. Trees and bushes centred on 0 or 750 are cut in half by
 * the border on purpose.
 */
const country = [
  hills(
    'M-40,752 H0 C60,752 110,639 150,639 C190,639 230,709 290,739 C350,689 390,659 430,669 C480,681 520,749 580,729 C630,712 680,700 750,700 H790 V949 H-40Z',
    ['#b8e2ee', '#bfe8d2'],
    6,
    '#2b7a9a',
  ),
  path(
    'M118,661 C132,643 142,639 150,639 C162,639 176,649 190,669 C176,665 168,677 156,669 C144,679 134,661 118,661Z M396,677 C410,665 422,667 432,669 C448,673 458,685 468,697 C454,693 446,701 434,693 C422,699 412,681 396,677Z',
    '#fff',
    'opacity=".85"',
  ),
  hills(
    'M-40,782 H0 C80,782 120,757 190,757 C250,757 290,780 320,795 C440,752 650,772 750,772 H790 V1109 H-40Z',
    ['#a8df8a', '#8acb72'],
    7,
  ),
  ...[40, 84, 128, 640, 682, 724].map((x, i) => pine(x, i % 3 === 1 ? 771 : 777, [0.55, 0.7, 0.5][i % 3])),
  hills(
    'M-40,850 H0 C100,850 150,820 240,820 C300,820 340,838 380,849 C430,832 500,818 570,820 C660,822 680,850 750,850 H790 V1709 H-40Z',
    [[0, '#9fda72'], [0.25, '#86c95a'], '#5da23e'],
    8,
  ),
  tree(0, 890, 1.05),
  tree(750, 886, 1.05),
  tree(66, 913, 0.6, YOUNG),
  tree(686, 909, 0.6, YOUNG),
  bush(0, 1214, 1.1),
  bush(0, 1309, 1.3),
  bush(750, 1209, 1.1),
  bush(750, 1319, 1.3),
]

/**
 * Shared by the clearing here, the pond's shore and the ground before the tent, so that they
 * match.
 */
const SAND = gradient(['#f4e0a8', '#e8cb88', '#dcb76e'])
/**
 * The path widens from 18 at the ridge to 290 at y 1389, where the sand oval, painted after it,
 * hides its cut end. The darker oval is 8 wider and lies 8 lower, which leaves a shaded rim. The
 * clouds come before `country` so that hills cover whatever hangs low.
 */
const home = land(
  glowing(520, 559, 230, '#fff3b8'),
  cloud(130, 189, 1.1, 0.9),
  cloud(600, 269, 1.1, 0.9),
  cloud(250, 544, 0.9),
  cloud(650, 574, 0.8),
  ...country,
  path(
    'M374,847 C330,899 440,959 372,1039 C300,1109 250,1209 230,1389 L520,1389 C510,1239 480,1129 452,1049 C440,969 408,909 392,847Z',
    gradient(['#f3e0a8', '#ecd295', '#e6c884']),
    soft(6, { shade: '#7a4a16', dark: 0.16, light: 0.35 }),
  ),
  oval(375, 1421, 320, 118, '#8a7a38', 'opacity=".4"'),
  oval(375, 1413, 312, 112, SAND, soft(6, { shade: '#7a4a16', dark: 0.18, light: 0.4 })),
  ...[
    [96, 1227],
    [118, 1249],
    [642, 1245],
    [664, 1221],
    [150, 1477],
    [604, 1485],
    [90, 1379],
    [668, 1391],
    [210, 959],
    [120, 969],
    [560, 949],
  ].map(([x, y], i) => flower(x!, y!, PETALS[i % 3]!)),
  ...[
    [260, 929],
    [520, 924],
    [180, 1239],
    [140, 1299],
    [600, 1214],
    [110, 1439],
    [650, 1459],
    [210, 1489],
    [560, 1499],
  ].map(([x, y]) => grass(x!, y!)),
)

/**
 * The brown heads start near the tips of the stems, for instance at -12,-50 for the stem ending at
 * -12,-52, so both lines must be changed together.
 */
const reeds = (x: number, y: number) =>
  group(
    `transform="translate(${x} ${y})"`,
    line('M0,0 Q-4,-30 -12,-52 M6,0 Q6,-36 8,-64 M12,0 Q18,-26 28,-44', '#4c8a37', 4),
    line('M-12,-50 L-14,-66 M8,-62 V-80 M28,-42 L33,-56', '#8a5230', 8),
  )

/**
 * Coordinates count from the middle of the water, so the whole pond moves with x and y. The sand
 * reaches 208 sideways and the water 190, leaving a shore 18 wide; reeds and rocks come last to
 * stand in front of it.
 */
const pond = (x: number, y: number) =>
  group(
    `transform="translate(${x} ${y})"`,
    oval(0, 8, 214, 72, '#4c8a37', 'opacity=".5"'),
    oval(0, 2, 208, 68, SAND, soft(3, { light: 0.5 })),
    oval(0, 4, 190, 57, gradient(['#b4ecfa', '#6cc8f0', '#3fa2dc'])),
    line('M-120,-12 H-50 M-20,22 H60 M70,-16 H118 M-90,30 H-60', '#ffffff', 4, 'opacity=".6"'),
    oval(104, 28, 24, 9, '#5fb04a'),
    oval(62, 36, 17, 6, '#7cc253'),
    flower(106, 24, '#ff9ac0', 1.3),
    reeds(-178, 16),
    reeds(158, -6),
    rock(-150, 46, 0.6),
    rock(186, 36, 0.45),
  )

/**
 * Takes the height of the feet, not of the middle. A ewe of 92 with its foot at 1330 gets a shadow
 * of radii 38.64 by 8.28 there, and its picture is positioned at y 1289.52. The shadow comes first
 * so that it stays beneath.
 */
const stands = (name: string, size: number, x: number, foot: number) =>
  oval(x, foot, size * 0.42, size * 0.09, '#2f6a2a', 'opacity=".3"') + fluentAt(name, size, x, foot - size * 0.44)

/** Grows towards the viewer. */
const scattered = (seed: number) =>
  repeated(60, i => {
    // The second seed keeps y independent of x; with the same seed the plants would line up on one
    // diagonal. For chances from 0 to 1, x runs from 40 to 710 and y from 930 to 1530.
    const [x, y] = [40 + 670 * chance(i, seed), 930 + 600 * chance(i, seed + 1)]
    // Grows with y from about 0.83 at 930 to 1.5 at 1530.
    const size = 0.8 + (y - 900) / 900
    // Flowers appear where i is a multiple of 3, so i / 3 is whole and steps through the colours:
    // i = 6 gives index 2. Using i % 3 there would pick the first colour every time.
    return i % 3 ? grass(x, y, size) : flower(x, y, PETALS[(i / 3) % 3]!, size)
  })

/**
 * Read by the village for its huts and again by the night view for their lamps, so a moved hut
 * keeps its light.
 */
const HUTS = [320, 432]
/** What a wide window shows of it on one side: a village by a pond. */
const village = land(
  cloud(180, 500, 1),
  cloud(560, 600, 0.8),
  ...country,
  tree(250, 868, 0.75, YOUNG),
  tree(512, 872, 0.7, YOUNG),
  ...HUTS.map((x, i) => stands('hut', 92 - 18 * i, x, 882 - 14 * i)),
  tree(196, 1010, 1.2),
  tree(590, 984, 1.1),
  scattered(3),
  pond(380, 1150),
  fluentAt('duck', 62, 340, 1128),
  stands('ewe', 92, 596, 1330),
  stands('rabbit', 66, 300, 1392),
  tree(120, 1480, 1.9),
  bush(470, 1530, 1.8),
)

/**
 * `as const` makes this a pair of fixed length, which TypeScript needs to accept it spread into
 * positional arguments.
 */
const FIRE = [330, 1180] as const
/**
 * Moved left by 38, half of its size of 76, and up by 64, so that FIRE marks the spot near its
 * foot. The tent view and its night version both use this one result.
 */
const fire = place(campfire(76), FIRE[0] - 38, FIRE[1] - 64)
/**
 * The origin is the middle of the ground line. The poles are painted first, so the canvas hides
 * their lower ends, and the pale flap shares the left edge of the dark doorway to look folded
 * back.
 */
const tipi = (x: number, y: number) =>
  group(
    `transform="translate(${x} ${y})"`,
    oval(0, 0, 104, 17, '#2f6a2a', 'opacity=".35"'),
    line('M-14,-186 L14,-150 M16,-190 L-10,-150 M0,-194 V-150', '#8a5230', 7),
    path('M0,-166 L86,-4 Q0,20 -86,-4Z', gradient(['#fff0cc', '#ecc98e', '#c9955a']), soft(4, { light: 0.5 })),
    path('M-60,-54 Q0,-40 60,-54 L73,-28 Q0,-10 -73,-28Z', '#d8604a'),
    line('M-52,-38 l10,-8 l10,12 l11,-10 l11,12 l11,-12 l11,12 l11,-10 l10,12 l10,-8', '#ffe6a8', 4),
    path('M0,-104 Q20,-50 26,6 Q0,10 -26,6 Q-20,-50 0,-104Z', '#5a3018'),
    path('M0,-104 Q-20,-50 -26,6 L-44,2 Q-26,-60 0,-104Z', '#f6dcae', soft(2)),
  )
/** On the other side: a hunter's tent by the wood. */
const tent = land(
  cloud(330, 560, 1),
  cloud(620, 470, 0.7),
  ...country,
  ...[180, 226, 276, 330, 470, 520, 574].map((x, i) => pine(x, 880 + 18 * (i % 3), 1 + 0.2 * (i % 2))),
  pine(420, 950, 1.5),
  pine(150, 1010, 1.7),
  scattered(7),
  oval(390, 1186, 236, 62, SAND),
  tipi(500, 1186),
  oval(...FIRE, 54, 15, '#5f4032', 'opacity=".5"'),
  fire,
  stands('wood', 62, 236, 1204),
  stands('deer', 118, 486, 1352),
  stands('mushroom', 46, 170, 1330),
  stands('mushroom', 34, 206, 1340),
  rock(386, 1450, 1.1),
  stands('hedgehog', 64, 300, 1452),
  tree(650, 1500, 1.8),
  bush(220, 1530, 1.9),
)

/** It stands below the clouds, where neither low nor tall screens have anything before it. */
const moon = group(
  'transform="translate(524 648)"',
  glowing(0, 0, 150, '#d8e8ff', 0.6),
  dot(0, 0, 40, '#fff6d6'),
  dot(-12, -9, 7, '#e8d8a8', 'opacity=".6"'),
  dot(11, 9, 10, '#e8d8a8', 'opacity=".5"'),
)

/** The same land in moonlight. */
function night({ width, height, svg }: Drawing, ...lights: string[]): Drawing {
  // Each row gives one output channel from red, green, blue, alpha and a constant: white becomes
  // .42, .61, .88 and black 0, .01, .1, hence the blue cast. Without sRGB the filter would
  // calculate in linear light and give other tones, and the region in user space is fixed to the
  // picture's size instead of to the bounds of its content.
  const dim = `<filter id="moonlight" filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}" color-interpolation-filters="sRGB"><feColorMatrix values=".3 .1 .02 0 0  .12 .42 .06 0 .01  .1 .26 .42 0 .1  0 0 0 1 0"/></filter>`
  // Places are calculated from the index, so every run paints the same sky. For i = 4 and a width
  // of 750, x is 819 % 750 = 69 and y is 804 % 620 = 184. The limit of 620 keeps the centres above
  // the far peaks, which rise to 639.
  const stars = Array.from({ length: 46 }, (_, i) => {
    const x = (i * 197 + 31) % width
    // Very tall displays stretch the upper edge.
    const y = Math.max(60, (i * i * 37 + i * 53) % 620)
    // Every seventh star, beginning with the first, is a sparkle; the others vary in radius from 1
    // to 2 and in opacity from 0.45 to 0.81.
    return i % 7
      ? dot(x, y, 1 + (i % 3) * 0.5, '#fff', `opacity="${0.45 + (i % 4) * 0.12}"`)
      : sparkle(x, y, 7, '#fff8d8')
  })
  // Only the land sits inside the filtered group. Stars and lights come after it and keep their
  // own colours. `scale` follows the spread so that it wins.
  return {
    ...drawing(width, height, `<defs>${dim}</defs>`, group('filter="url(#moonlight)"', svg), ...stars, ...lights),
    scale: 1,
  }
}

/**
 * The night tent gets its fire a second time, exactly over the darkened one, because a flame under
 * the filter would look unlit.
 */
const pictures: Pictures = {
  'res/icon/mini_main_ui_icon/bg_light.png': home,
  'res/icon/mini_main_ui_icon/bg_light_left.png': village,
  'res/icon/mini_main_ui_icon/bg_light_right.png': tent,
  'res/icon/mini_main_ui_icon/bg_night.png': night(home, moon),
  'res/icon/mini_main_ui_icon/bg_night_left.png': night(village, ...HUTS.map(x => glowing(x, 864, 46, '#ffd070', 0.9))),
  'res/icon/mini_main_ui_icon/bg_night_right.png': night(tent, glowing(...FIRE, 190, '#ffb050', 0.75), fire),
}
export default pictures
