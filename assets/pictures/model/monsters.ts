/*
 * Makes nine monsters, numbered 104 to 112, as pairs of a head picture and an armor picture. Heads
 * combine pieces defined here with those of helmet.ts and share its coordinates, with the neck as
 * origin. The table of kinds binds a finished head to five colours and to the name of one of three
 * clothing cuts. The export at the end turns each row into two paths, calling armor with colours
 * and cut merged into one outfit.
 */
import { soft } from '../../kit/draw/defs'
import { dot, line, path } from '../../kit/draw/drawing'
import { deep, lit, pale } from '../../kit/figures/tones'
import type { Drawing, Pictures } from '../../kit/recipe'
import { armor, type Outfit } from './armor'
import { crown, glare, goblin, horns, mushroom, stone, worn } from './helmet'

const bevel = (r = 3, light = 0.55) => soft(r, { dark: 0.4, light })
const eye = (x: number, y: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="8" ry="11.5" fill="#3f281c"/>${dot(x - 2.5, y - 4, 3.2, '#fff')}`
/**
 * The spots at x -58 and 22 have their middle at -18, in step with the faces, which are turned to
 * the left.
 */
const cheeks = (color: string) =>
  [-58, 22].map(x => `<ellipse cx="${x}" cy="-30" rx="10" ry="6.5" fill="${color}" opacity=".6"/>`).join('')

/**
 * The arm is painted before the body, which hides where it joins. The flower is one petal turned
 * in steps of 72 degrees about (6, -166), and the yellow dot covers the point where the five
 * overlap. The upper petal reaches y -195, just 5 below the upper edge of the canvas, so the plant
 * cannot grow much taller.
 */
const cactus = (color: string, bloom: string) =>
  path(
    'M68,-58 C92,-56 96,-74 94,-94 C92,-110 116,-110 118,-92 C120,-58 104,-34 70,-34Z',
    lit(deep(color, 0.08)),
    bevel(),
  ) +
  path(
    'M-72,-44 C-78,-110 -50,-160 4,-160 C60,-160 88,-110 82,-44 C78,-8 44,4 4,4 C-36,4 -68,-8 -72,-44Z',
    lit(color),
    bevel(3.6),
  ) +
  line(
    'M-44,-138 C-54,-112 -56,-92 -55,-78 M4,-156 L4,-88 M52,-138 C62,-112 64,-60 58,-20',
    deep(color, 0.3),
    5,
    'opacity=".5"',
  ) +
  line(
    'M-66,-104 L-78,-110 M-24,-132 L-30,-144 M34,-126 L40,-138 M74,-96 L86,-100 M-20,-102 L-26,-112 M28,-98 L34,-108',
    '#fff6d8',
    4,
  ) +
  [0, 72, 144, 216, 288]
    .map(turn => `<ellipse cx="6" cy="-180" rx="11" ry="15" fill="${bloom}" transform="rotate(${turn} 6 -166)"/>`)
    .join('') +
  dot(6, -166, 9, '#ffe27a', soft(1.2)) +
  eye(-38, -58) +
  eye(8, -58) +
  line('M-54,-78 L-30,-72 M0,-72 L24,-80', deep(color, 0.6), 6) +
  cheeks('#ff9a86') +
  path('M-34,-30 C-22,-38 -6,-38 4,-30 C-2,-20 -28,-20 -34,-30Z', '#7a3a2c')

/**
 * Horns go first, so the fur hides their roots. The jagged outline gets a stroke 6 wide in the fur
 * colour, which rounds the tips and makes the shape 3 larger on each side.
 */
const yeti = (fur: string, face: string) =>
  horns('#cbb68f') +
  path(
    'M-80,-40 L-92,-58 L-82,-66 L-92,-88 L-76,-94 L-78,-118 L-56,-118 L-50,-142 L-28,-134 L-8,-154 L10,-138 L34,-150 L44,-130 L68,-132 L70,-110 L92,-104 L86,-82 L100,-68 L88,-54 L96,-34 L78,-26 L76,-6 L52,-8 L34,8 L10,-2 L-14,8 L-30,-4 L-54,2 L-60,-18 L-84,-20Z',
    lit(fur),
    `${bevel(3.6)} stroke="${fur}" stroke-width="6" stroke-linejoin="round"`,
  ) +
  path(
    'M-62,-56 C-64,-92 -30,-96 -16,-84 C0,-96 38,-92 36,-56 C36,-26 12,-14 -14,-14 C-40,-14 -62,-28 -62,-56Z',
    lit(face),
    bevel(2.4),
  ) +
  eye(-38, -60) +
  eye(10, -60) +
  line('M-56,-84 L-30,-76 M-2,-76 L26,-86', deep(face, 0.6), 7) +
  path('M-42,-34 C-26,-42 -4,-42 12,-34 C8,-22 -36,-22 -42,-34Z', '#4a3440') +
  path('M-34,-36 L-29,-24 L-24,-37Z M-6,-37 L-1,-24 L4,-36Z', '#fffdf2')

/**
 * The bolt comes after the cloud and so lies on its front, standing out above it from about y -138
 * to -176. Bolt and eyes share the colour glow.
 */
const cloudling = (color: string, glow: string) =>
  path(
    'M-70,-20 C-102,-26 -100,-70 -72,-76 C-78,-114 -36,-132 -18,-114 C-6,-148 48,-146 54,-108 C86,-118 112,-84 92,-60 C112,-36 88,-8 62,-14 C44,10 6,8 -6,-4 C-28,10 -58,2 -70,-20Z',
    lit(color),
    bevel(4.5),
  ) +
  path('M14,-176 L-12,-134 L6,-134 L-2,-108 L32,-148 L12,-148 L24,-176Z', lit(glow), bevel(2)) +
  glare(-40, -58, 14, glow) +
  glare(10, -58, 15, glow) +
  cheeks('#ff9ac0') +
  path('M-28,-26 C-20,-34 -6,-34 2,-26 C-4,-16 -22,-16 -28,-26Z', '#5a4a8a')

/**
 * The horns must come before goblin, whose skull then covers their roots; the other way round they
 * would lie on the forehead.
 */
const imp = (color: string) => horns('#4a2c34') + goblin(color)

/** A kind of monster: its head, its clothes, and the skin of its hands. */
type Kind = [
  head: Drawing,
  outfit: Pick<Outfit, 'cloth' | 'skirt' | 'trim' | 'skin' | 'boots'>,
  like: keyof typeof cuts,
]
/**
 * Checking with satisfies keeps the three names, from which Kind takes the allowed values of like.
 * Monsters share cuts: 105, 106 and 109 use goblin.
 */
const cuts = {
  goblin: { chest: 'strap', shoulder: 'bare', hem: 'strips' },
  mushroom: { chest: 'fur', shoulder: 'bare', hem: 'robe' },
  stone: { chest: 'plate', shoulder: 'bare', hem: 'strips' },
} satisfies Record<string, Pick<Outfit, 'chest' | 'shoulder' | 'hem'>>

/**
 * Five strings in a row look alike to the type checker, so a swapped pair of colours goes
 * unnoticed.
 */
const tones = (cloth: string, skirt: string, trim: string, skin: string, boots: string) => ({
  cloth,
  skirt,
  trim,
  skin,
  boots,
})

/**
 * Rows 105 and 109 give head and skin the same colour, #e0a850 and #e8584a, so the hands match the
 * face. In 112 the crown comes before the stone head, which covers its foot and nearly all of its
 * dome, while the points still rise above it to y -178.
 */
const kinds: Record<number, Kind> = {
  104: [worn(mushroom('#8a63d8')), tones('#f3e2c4', '#8a63d8', '#fff6e2', '#f6e3c8', '#6a48b4'), 'mushroom'],
  105: [worn(goblin('#e0a850')), tones('#b5562f', '#e9d6a4', '#fff0c8', '#e0a850', '#8a5230'), 'goblin'],
  106: [worn(cactus('#5fb55a', '#ff86b4')), tones('#5fb55a', '#c9833e', '#f2d58a', '#6fc268', '#a8683a'), 'goblin'],
  107: [worn(yeti('#f4f9ff', '#a9c8e8')), tones('#e6f1fb', '#5f8fc8', '#ffffff', '#dcebf8', '#7fa2c8'), 'mushroom'],
  108: [worn(stone('#7fc4ec', '#ffffff')), tones('#7fc4ec', '#4f8fc4', '#ffffff', '#a6dcf6', '#5a9ccc'), 'stone'],
  109: [worn(imp('#e8584a')), tones('#4a2c34', '#f2902c', '#ffd04e', '#e8584a', '#3a2228'), 'goblin'],
  110: [worn(stone('#5c4c56', '#ff8a2a')), tones('#5c4c56', '#ff8a2a', '#ffb43c', '#7a6470', '#463840'), 'stone'],
  111: [
    worn(cloudling('#f2f0ff', '#ffd84a')),
    tones('#cfc6ff', '#8f86e8', '#ffe27a', '#f0ecff', '#a89cf0'),
    'mushroom',
  ],
  112: [
    worn(crown('#f0c04a', '#b07cff'), stone(pale('#f0c04a', 0.1), '#b07cff')),
    tones('#f0c04a', '#8a63d8', '#fff0b0', '#ffe08a', '#c88a2a'),
    'stone',
  ],
}

const folder = 'res/spine/model/change'
/**
 * Row 104 gives helmet/104.png and armor/104.png below the folder. The outfit and the cut have no
 * field in common, so the order of the two spreads does not matter.
 */
export default Object.fromEntries(
  Object.entries(kinds).flatMap(([id, [head, outfit, like]]) => [
    [`${folder}/helmet/${id}.png`, head],
    [`${folder}/armor/${id}.png`, armor({ ...outfit, ...cuts[like] })],
  ]),
) satisfies Pictures
