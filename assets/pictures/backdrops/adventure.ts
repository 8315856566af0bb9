/*
 * Paints one framed landscape for each of the twelve chapters. A chapter is plain data, a Land
 * with its colours and two lists of ready SVG strings, and landscape stacks these from back to
 * front around a fixed spot for the monster. The hills, the spot and the frame have the same shape
 * in all chapters, so the scenery in the lists is placed to suit those fixed lines. The export
 * numbers the pictures by their position in the list, starting at one.
 */
import {
  bush,
  cloud,
  define,
  dot,
  fitted,
  flower,
  fluent,
  glowing,
  gradient,
  grass,
  group,
  hills,
  pine,
  rays,
  rock,
  type Stop,
  scene,
  sky,
  sparkle,
  tree,
} from '../../kit/draw'
import type { Pictures } from '../../kit/recipe'

/** As wide as the window's content, with a margin at both sides; the monster's feet stand at (340, 380). */
const [width, height] = [674, 452]
/**
 * Applies to the left and right only: the frame keeps 10 clear at both sides but reaches the top
 * and bottom of the picture.
 */
const margin = 10
/**
 * Cuts the scenery to a rounded window at x 13, y 3, 648 wide and 446 high. Hills and clouds run
 * past the picture's edges and would otherwise show in the margins. The cut lies 3 inside the
 * frame's outer edge, under the brown stroke that covers 0 to 5, so it stays hidden. The string is
 * made once, when the module loads, and all landscapes share it.
 */
const inside = `clip-path="url(#${define(id => `<clipPath id="${id}"><rect x="${margin + 3}" y="3" width="${width - 2 * margin - 6}" height="${height - 6}" rx="20"/></clipPath>`)})"`

/**
 * The order within a list matters, since later strings cover earlier ones; the desert puts its sun
 * disc after the rays for that reason.
 */
interface Land {
  sky: Stop[]
  far: Stop[]
  land: Stop[]
  /** The place where the monster stands. */
  spot: [light: string, dark: string]
  /**
   * Goes to both the far and the near hill. The first two chapters leave it out, and hills then
   * receives undefined.
   */
  shade?: string
  /** Behind the hill that the monster stands on, and round the monster. */
  behind: string[]
  /**
   * Painted last inside the window, so it can cover the spot, whose light oval spans x 150 to 530
   * and y 338 to 418. Large things belong at the sides, where they leave the monster's place free.
   */
  around: string[]
}

/**
 * Places a picture by the point it stands on instead of by its centre, which is what fitted takes.
 * A cactus of size 110 with its foot at 410 is centred at y 410 - 55 = 355 and reaches from 300 to
 * 410. Things of different sizes can therefore share a ground line by sharing a foot value.
 */
const art = (name: string, size: number, x: number, foot: number, hue = 0) =>
  fitted(fluent(name, { size, hue }), size, x, foot - size / 2)

/**
 * A stroke lies half on either side of its outline, so the inset marks the middle of the band. The
 * brown rim with inset 2.5 and width 5 covers 0 to 5, and the gold one with inset 6 and width 2.4
 * covers 4.8 to 7.2; the small overlap keeps the scenery from showing between them. Taking the
 * inset off the radius, 20.5 and 17 here, keeps the corners parallel.
 */
const rim = (inset: number, stroke: number, color: string) =>
  `<rect x="${margin + inset}" y="${inset}" width="${width - 2 * (margin + inset)}" height="${height - 2 * inset}" rx="${23 - inset}" fill="none" stroke="${color}" stroke-width="${stroke}"/>`

/**
 * The sky colours are renamed to air because the function sky is called below. The near hill is
 * painted after the things behind it and hides whatever reaches below its ridge at about y 285 to
 * 300, which is why trees there have feet at 304 or lower and still look rooted. The darker oval
 * sits 6 lower and is slightly larger than the light one, so it shows as the spot's edge. Both
 * rims stay outside the clipped group, since the clip would cut off their outer 3.
 */
function landscape({ sky: air, far, land, spot: [light, dark], shade, behind, around }: Land) {
  return scene(
    width,
    height,
    group(
      inside,
      sky(width, height, air),
      hills(
        'M-40,250 C60,150 150,160 240,220 C300,250 340,250 380,220 C470,130 600,160 720,250 L720,470 L-40,470Z',
        far,
        5,
        shade,
      ),
      ...behind,
      hills('M-40,310 C100,276 240,290 340,286 C470,280 580,284 720,306 L720,470 L-40,470Z', land, 6, shade),
      `<ellipse cx="340" cy="384" rx="196" ry="44" fill="${dark}" opacity=".55"/>`,
      `<ellipse cx="340" cy="378" rx="190" ry="40" fill="${gradient([light, dark])}"/>`,
      ...around,
    ),
    rim(2.5, 5, '#a8683a'),
    rim(6, 2.4, '#ffd97a'),
  )
}

/**
 * Spreads 26 stars without random numbers, so a rebuild does not change the picture. Star 5 gets x
 * 685 % 674 = 11, y 14 + 355 % 190 = 179 and size 3 + 1 * 2 = 5. The heights stay between 14 and
 * 203, and chapters that use this differ only in the colour of their stars.
 */
const stars = (color: string) =>
  Array.from({ length: 26 }, (_, i) => sparkle((i * 137) % width, 14 + ((i * 71) % 190), 3 + (i % 4) * 2, color))

/**
 * The position decides the chapter: the first entry becomes bg_1 and the last bg_12, so inserting
 * one in the middle renumbers those after it. Some feet lie far below the ridge on purpose. The
 * snowy mountain of size 330 with its foot at 416 reaches from y 86 to 416, and the near hill
 * hides its lower part. In the cave the twelve hanging rocks are 62 wide but only 58 apart, so
 * they overlap by 4 and leave no gap from x 0 to 700, past the width of 674.
 */
const lands: Land[] = [
  {
    sky: ['#6cc3f6', '#b6e6fb', '#fff4d4'],
    far: ['#a5d9c0', '#8ccf9c'],
    land: ['#a4dc78', '#7cc24e', '#5fa63e'],
    spot: ['#f0dca4', '#d8b878'],
    behind: [
      glowing(340, 150, 190),
      cloud(120, 74, 0.8),
      cloud(560, 96, 0.7),
      ...[40, 112, 176, 500, 566, 640].map((x, i) => pine(x, 306, 1 + (i % 2) * 0.25)),
      tree(78, 312, 1.25),
      tree(602, 310, 1.3),
    ],
    around: [
      bush(30, 452, 1.2),
      bush(640, 454, 1.25),
      flower(118, 404, '#ff9ac0', 1.4),
      flower(566, 410, '#ffd15a', 1.4),
      grass(186, 424, 1.4),
      grass(512, 428, 1.4),
    ],
  },
  {
    sky: ['#8f9cf0', '#d9b8f4', '#ffe6e0'],
    far: ['#c5a8e4', '#a9b8dc'],
    land: ['#a8d890', '#78b868', '#569a58'],
    spot: ['#e8dcc0', '#c8a888'],
    behind: [
      glowing(340, 160, 190, '#fff0fa'),
      cloud(560, 70, 0.75),
      art('mushroom', 190, 110, 318),
      art('mushroom', 130, 206, 312, 300),
      art('mushroom', 220, 586, 322, 260),
      art('mushroom', 110, 476, 310),
    ],
    around: [
      art('mushroom', 62, 60, 428, 40),
      art('mushroom', 46, 106, 436),
      art('mushroom', 70, 618, 432, 300),
      grass(170, 424, 1.4),
      flower(540, 420, '#d9a8ff', 1.4),
    ],
  },
  {
    sky: ['#58b8f0', '#ffdf9c', '#ffe9bc'],
    far: ['#f4cd86', '#e8b468'],
    land: ['#f8dc9a', '#eebf68', '#d89c48'],
    spot: ['#fff0c4', '#e6bc74'],
    shade: '#a8622a',
    behind: [
      rays(560, 74, 260, 14),
      dot(560, 74, 34, gradient(['#fff3b0', '#ffc94a'])),
      `<path d="M60,300 L150,156 L246,300Z" fill="${gradient(['#f2cc7c', '#d9a252'], [0, 0, 1, 0])}"/>`,
      '<path d="M150,156 L246,300 L172,300Z" fill="#b97a38" opacity=".5"/>',
      `<path d="M208,300 L268,206 L334,300Z" fill="${gradient(['#f2cc7c', '#d9a252'], [0, 0, 1, 0])}"/>`,
      '<path d="M268,206 L334,300 L284,300Z" fill="#b97a38" opacity=".5"/>',
      art('palm-tree', 170, 590, 322),
    ],
    around: [art('cactus', 110, 82, 410), art('cactus', 70, 604, 424), rock(156, 432, 0.8), rock(520, 438, 0.6)],
  },
  {
    sky: ['#5f9fe0', '#a9d4f6', '#eef9ff'],
    far: ['#d4e9fa', '#a9cdec'],
    land: ['#ffffff', '#e4f2fd', '#bcdcf4'],
    spot: ['#f4fbff', '#a9cfea'],
    shade: '#4f7fb0',
    behind: [
      art('snow-capped-mountain', 330, 110, 416, 170),
      art('snow-capped-mountain', 290, 590, 402, 170),
      ...[226, 288, 440, 492].map((x, i) => pine(x, 304, 0.9 + (i % 2) * 0.2)),
    ],
    around: [
      art('snowman', 106, 88, 424),
      art('evergreen-tree', 110, 606, 424, 60),
      ...Array.from({ length: 30 }, (_, i) =>
        dot((i * 127) % width, 10 + ((i * 83) % 420), 2 + (i % 3), '#fff', 'opacity=".85"'),
      ),
    ],
  },
  {
    sky: ['#4a2848', '#a8405a', '#ff9a5a'],
    far: ['#7a3a4c', '#5c2c40'],
    land: ['#8a5a54', '#6a4044', '#4c2c34'],
    spot: ['#b07a68', '#7a4a48'],
    shade: '#2c1018',
    behind: [
      glowing(340, 170, 200, '#ffb45a'),
      art('volcano', 330, 140, 330),
      art('volcano', 230, 586, 318),
      ...[300, 350, 404, 452].map((x, i) => dot(x, 70 + ((i * 47) % 90), 3 + (i % 3) * 1.5, '#ffcf5a')),
    ],
    around: [
      art('fire', 74, 66, 412),
      art('fire', 60, 612, 418),
      rock(140, 434, 0.9),
      rock(552, 440, 0.8),
      `<path d="M-10,440 C90,420 160,452 250,440 C330,430 420,452 500,440 C580,430 640,446 690,436 L690,470 L-10,470Z" fill="${gradient(['#ffd04a', '#ff7a2a'])}"/>`,
    ],
  },
  {
    sky: ['#2c2a6e', '#6a58b8', '#f0a8d8'],
    far: ['#a890e0', '#8878cc'],
    land: ['#ffffff', '#ece4ff', '#c4b4f0'],
    spot: ['#fffdf2', '#d4c4f4'],
    shade: '#5a48a0',
    behind: [
      ...stars('#fff6c8'),
      art('crescent-moon', 84, 420, 120),
      art('castle', 220, 140, 316),
      art('rainbow', 230, 582, 330),
    ],
    around: [
      cloud(50, 418, 1.05),
      cloud(630, 420, 1.1),
      cloud(190, 446, 0.7),
      cloud(490, 448, 0.7),
      art('star', 46, 590, 376),
    ],
  },
  {
    sky: ['#4fb8f4', '#a8e4fc', '#f0fcff'],
    far: ['#4cc4e0', '#2c9cd0'],
    land: ['#fff0c0', '#f8dc98', '#e8c070'],
    spot: ['#fff8dc', '#ecd090'],
    shade: '#a8823a',
    behind: [
      glowing(340, 150, 190),
      cloud(250, 70, 0.7),
      art('sailboat', 84, 470, 250),
      art('palm-tree', 230, 100, 330),
      art('palm-tree', 170, 600, 324),
    ],
    around: [
      art('crab', 66, 80, 428),
      art('coral', 96, 606, 428),
      art('spiral-shell', 40, 160, 438),
      rock(520, 440, 0.6),
    ],
  },
  {
    sky: ['#f4a860', '#ffd8a0', '#fff2d4'],
    far: ['#e89858', '#d8783c'],
    land: ['#ecc468', '#d8a044', '#b87c30'],
    spot: ['#fae8b8', '#dcb470'],
    shade: '#8a4a1a',
    behind: [
      glowing(340, 160, 190),
      cloud(540, 70, 0.7),
      art('deciduous-tree', 220, 96, 322, 290),
      art('deciduous-tree', 130, 214, 308, 315),
      art('deciduous-tree', 200, 590, 320, 270),
      ...[200, 290, 440, 500].map((x, i) => art('maple-leaf', 30, x, 70 + ((i * 53) % 110))),
    ],
    around: [art('sheaf-of-rice', 90, 70, 424), art('chestnut', 44, 146, 438), art('fallen-leaf', 66, 606, 430)],
  },
  {
    sky: ['#1e4a5c', '#3a8078', '#b4dca0'],
    far: ['#3c7868', '#2c5c54'],
    land: ['#6c9c58', '#4c7c48', '#345c3c'],
    spot: ['#b0b078', '#7c8454'],
    shade: '#14302c',
    behind: [
      glowing(340, 170, 190, '#e4ffb0'),
      art('deciduous-tree', 240, 90, 326, 50),
      art('hut', 150, 580, 312),
      ...stars('#eaff8a'),
    ],
    around: [art('frog', 58, 84, 428), art('lotus', 70, 604, 430), grass(156, 428, 1.8), grass(530, 432, 1.8)],
  },
  {
    sky: ['#241c48', '#40347c', '#7c68c0'],
    far: ['#54489c', '#3c3474'],
    land: ['#7c70b4', '#5c5094', '#403870'],
    spot: ['#b4a8e0', '#7c70b0'],
    shade: '#181038',
    behind: [
      glowing(340, 170, 200, '#a8f0ff'),
      ...Array.from(
        { length: 12 },
        (_, i) => `<path d="M${i * 58},0 h62 l-31,${44 + ((i * 37) % 70)}Z" fill="#1c163c"/>`,
      ),
      art('gem-stone', 140, 110, 316),
      art('gem-stone', 80, 214, 304, 80),
      art('gem-stone', 160, 580, 320, 110),
    ],
    around: [rock(70, 430, 1.2), art('pick', 66, 140, 436), art('gem-stone', 50, 610, 428, 200), rock(540, 440, 0.7)],
  },
  {
    sky: ['#2a1c48', '#6c3c78', '#f09060'],
    far: ['#54386c', '#3c2c54'],
    land: ['#7c7450', '#5c5840', '#403c34'],
    spot: ['#c0a878', '#887450'],
    shade: '#201430',
    behind: [
      ...stars('#ffe8b8'),
      art('full-moon', 110, 480, 150),
      art('bat', 60, 230, 110),
      art('derelict-house', 200, 116, 316),
      pine(570, 308, 1.1),
      pine(634, 310, 1.35),
    ],
    around: [
      art('jack-o-lantern', 90, 76, 428),
      art('jack-o-lantern', 52, 150, 440),
      art('jack-o-lantern', 76, 606, 430),
    ],
  },
  {
    sky: ['#141c4c', '#1c6c84', '#8cf0c8'],
    far: ['#5c90c0', '#40689c'],
    land: ['#f0fcff', '#c8e8f4', '#98c4e0'],
    spot: ['#fffadc', '#c4d8e8'],
    shade: '#284878',
    behind: [
      rays(340, 230, 330, 18),
      ...stars('#ffffff'),
      art('comet', 90, 540, 120),
      art('snow-capped-mountain', 280, 90, 400, 170),
      art('classical-building', 170, 586, 316),
    ],
    around: [art('gem-stone', 50, 70, 424), art('crown', 62, 610, 428), rock(146, 438, 0.7), rock(534, 440, 0.6)],
  },
]

/** A landscape for each chapter of the adventure. */
export default {
  ...Object.fromEntries(lands.map((land, chapter) => [`res/icon/chance/bg_${chapter + 1}.png`, landscape(land)])),
} satisfies Pictures
