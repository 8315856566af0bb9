/*
 * Draws the landscapes, the deck, the altar and the runes of an exploration screen and gathers
 * them in a table from path to picture. `far` and `near` are layers whose left and right ends must
 * match, which `round`, `along` and `ridge` see to. The backdrops and decks come in pairs of equal
 * size, made by `heaven` and `deck` from different contents. Runes join a color and a sign by
 * position, and the altar uses the same signs for its sockets. Sizes and places come from the
 * exploration constants, so the drawings follow when those change.
 */
import {
  box,
  bush,
  carved,
  centred,
  cloud,
  contour,
  dot,
  drawing,
  fitted,
  flower,
  fluent,
  fluentAt,
  glowing,
  gold,
  gradient,
  grass,
  group,
  hills,
  itemIcons,
  line,
  mix,
  oval,
  path,
  pine,
  qualities,
  raised,
  rays,
  rock,
  scaled,
  scene,
  sky,
  soft,
  sparkle,
  tree,
  wood,
} from '../kit/draw'
import { framedLand } from '../kit/draw/framed-land'
import { skillIcon } from '../kit/draw/skill-icon'
import { chance } from '../kit/effects/motions'
import { ALTAR, ALTAR_MIDDLE, CAMP, DECK, FAR, NEAR, OVERHANG, SOCKETS } from '../kit/exploration'
import type { Drawing, Pictures } from '../kit/recipe'
import { times } from '../kit/recipe'
import { runeSkills } from '../pets/rune-skills'
import { crate } from '../trade/art'

/**
 * The length after which a layer repeats. Both layers are drawn this wide, and `round` and `ridge`
 * use it as their period.
 */
const WAY = NEAR.width

/** A thing at an end of a layer shows at the other end too. */
const round = (x: number, thing: (x: number) => string) =>
  [x - WAY, x, x + WAY]
    .filter(at => at > -200 && at < WAY + 200)
    .map(thing)
    .join('')
/** So many things along a layer, each a little off its even place. */
const along = (count: number, seed: number, thing: (x: number, luck: number, i: number) => string) =>
  times(count, i => round((WAY * (i + 0.8 * chance(i, seed))) / count, x => thing(x, chance(i, seed + 1), i)))

/** Land below a line that ends as it begins. */
function ridge(y: number, swing: number, waves: number, bottom: number): string {
  // Points run from x = -40 to 1560 in steps of 20, so the layer may be at most 1560 wide. Both
  // sines make whole turns over `WAY` as long as `waves` is a whole number: with 3 waves the
  // second one makes 7. That is why the height at `WAY` equals the height at 0. The line strays
  // from `y` by at most 1.4 times `swing`.
  const points = times(81, i => {
    const turn = (2 * Math.PI * (i - 2) * 20) / WAY
    return `${(i - 2) * 20},${(y + swing * (Math.sin(turn * waves) + 0.4 * Math.sin(turn * (2 * waves + 1) + 1))).toFixed(1)}`
  })
  return `M${points.join(' L')} V${bottom + 40} H-40Z`
}

/**
 * `x` is the middle of the peak and the foot always lies at y = 330. A height of 200 puts the top
 * at 130 and spreads the foot 190 to either side.
 */
function mountain(x: number, height: number): string {
  const [foot, top, half] = [330, 330 - height, height * 0.95]
  // How far the snow reaches down from the top, and also half its width there. Its ragged lower
  // edge goes 1.4 times this to the left in three strokes, and closing the path covers the
  // remaining 0.6.
  const snow = height * 0.3
  return [
    path(
      `M${x - half},${foot} L${x - 14},${top + 10} Q${x},${top - 4} ${x + 14},${top + 10} L${x + half},${foot}Z`,
      gradient(['#93a9dc', '#b4d6e4']),
    ),
    path(
      `M${x + 8},${top + 4} L${x + half},${foot} H${x + half * 0.2} L${x + 22},${top + height * 0.45}Z`,
      '#6a7cc0',
      'opacity=".25"',
    ),
    path(
      `M${x - snow},${top + snow} L${x - 14},${top + 10} Q${x},${top - 4} ${x + 14},${top + 10} L${x + snow},${top + snow} l${-snow * 0.55},-14 l${-snow * 0.4},24 l${-snow * 0.45},-26Z`,
      gradient(['#ffffff', '#e4eefc']),
    ),
  ].join('')
}

/**
 * The mountains are placed by hand, without `round`. The first, at 130 with a half width of 190,
 * reaches x = -60, so it is drawn again one `WAY` further on to fill the other end with the part
 * cut off here. The ridge at 290 with a swing of 18 never drops below 315.2, so the hills hide the
 * mountains' feet at 330.
 */
const far = scene(
  WAY,
  FAR.height,
  ...[
    [130, 200],
    [400, 290],
    [640, 180],
    [900, 250],
    [1130, 170],
    [1320, 180],
  ].map(([x, height]) => mountain(x!, height!)),
  mountain(130 + WAY, 200),
  ...along(4, 3, (x, luck) => cloud(x, 170 + 50 * luck, 0.6 + 0.3 * luck, 0.85)),
  hills(ridge(290, 18, 3, FAR.height), ['#a5d9c0', '#8ccf9c']),
  ...along(22, 5, (x, luck) => group('opacity=".7"', pine(x, 325 + 16 * luck, 0.36 + 0.2 * luck))),
)

/**
 * For trees whose place divides by 4. Of the nine places in `near`, 1, 4 and 7 hold pines, so the
 * trees at 0 and 8 get these colors.
 */
const AUTUMN = ['#ffd27a', '#f0a040', '#d07a2c']
/**
 * The flowers behind the path pick by `i % 3` and use all three colors; those in front pick by `i
 * % 2` and use the first two.
 */
const BLOOMS = ['#ffffff', '#ff9ac0', '#ffe27a']
/**
 * The pattern below knows the moon by the start of its path. With other art it would match
 * nothing, and `replace` would then return the tent unchanged.
 */
const tentAtNight = fluent('tent')
/** All that is drawn along its moon's outline is left out. */
const tent = { ...tentAtNight, svg: tentAtNight.svg.replace(/<path [^>]*d="M28\.662[^>]*>/g, '') }
/**
 * The tent must come first, because `near` gives place 0 the larger size. It ends at 206 + 70 =
 * 276 and the others at 244 + 31 = 275, so they stand on nearly one line. They are placed 350
 * apart without `round` and must stay clear of the layer's ends.
 */
const SIGHTS = [tent, ...['mushroom', 'wood', 'placard'].map(name => fluent(name))]
/**
 * Parts are listed from back to front, as later ones cover earlier ones: trees, bushes, sights,
 * the path, then the grass before it. `along` uses its seed and the number after it, so the rows
 * here and in `far` take different odd seeds; two rows with one seed would be scattered alike.
 */
const near = scene(
  WAY,
  NEAR.height,
  hills(ridge(212, 9, 2, NEAR.height), ['#a9df7c', '#86c957', '#68b044']),
  ...along(9, 1, (x, luck, i) =>
    i % 3 === 1 ? pine(x, 238, 1.4 + 0.5 * luck) : tree(x, 240, 1.2 + 0.45 * luck, i % 4 ? undefined : AUTUMN),
  ),
  ...along(8, 7, (x, luck, i) => (i % 3 ? bush(x, 262, 0.6 + 0.3 * luck) : rock(x, 262, 0.7 + 0.3 * luck))),
  ...SIGHTS.map((sight, i) => fitted(sight, i ? 62 : 140, 260 + 350 * i, i ? 244 : 206)),
  hills(ridge(288, 5, 5, NEAR.height), ['#f3dfa6', '#e2c080', '#cfa562'], 4, '#7a5428'),
  ...along(12, 9, (x, luck) => oval(x, 320 + 110 * luck, 46, 7, '#fff3cc', 'opacity=".4"')),
  ...along(34, 11, (x, luck) => oval(x, 306 + 136 * luck, 4 + 4 * chance(x), 3, '#a87c44', 'opacity=".5"')),
  ...along(26, 13, (x, luck, i) => (i % 2 ? grass(x, 284 + 6 * luck, 1.3) : flower(x, 262 + 8 * luck, BLOOMS[i % 3]!))),
  hills(ridge(456, 6, 6, NEAR.height), ['#7cc24e', '#4f9a3a']),
  ...along(22, 15, (x, luck, i) => (i % 3 ? grass(x, 460, 1.5 + luck) : flower(x, 446, BLOOMS[i % 2]!, 1.5))),
)

/**
 * A height of 1334 with `OVERHANG` added above and below. Positions written as `OVERHANG + n`
 * therefore count from the top of the 1334 part.
 */
const TALL = 1334 + 2 * OVERHANG
/** The way covers its lower part. */
const heaven = (...parts: string[]) =>
  scene(750, TALL, sky(750, OVERHANG + 620, ['#4fb0f2', '#8fd6fa', '#d8f2fb', '#fff4d4']), ...parts)
/**
 * Rays, glow and disc share the middle 300, `OVERHANG + 270`, and have to be moved together.
 */
const backdrop = heaven(
  rays(300, OVERHANG + 270, 300, 16),
  glowing(300, OVERHANG + 270, 190),
  dot(300, OVERHANG + 270, 44, '#fffbe0'),
  cloud(120, 90, 0.9),
  cloud(560, 150, 0.7),
  cloud(560, OVERHANG + 290, 0.8),
)
/**
 * The same sky and size without a sun, with its clouds in other places.
 */
const besideBackdrop = heaven(cloud(200, 120, 0.8), cloud(530, OVERHANG + 120, 1), cloud(220, OVERHANG + 290, 0.7))

/**
 * The height from `DECK` down to the lower end of the backdrop, plus 24 above the boards into
 * which the rail reaches.
 */
const BOARDS = 1334 + OVERHANG - DECK + 24
/**
 * The boards begin at y = 24 and the rail is drawn over their upper edge. Seams lie 78 apart, from
 * 100 to 646, and each joint runs down 78 to meet the next seam. `things` come last so that they
 * stand on top of the boards.
 */
const deck = (...things: string[]) =>
  drawing(
    750,
    BOARDS,
    box(0, 24, 750, BOARDS, 0, gradient([...wood])),
    ...times(8, i =>
      line(`M0,${100 + 78 * i} H750 M${90 + 570 * chance(i)},${100 + 78 * i} v78`, '#5f3414', 2.5, 'opacity=".4"'),
    ),
    ...times(18, i =>
      line(`M${50 + 570 * chance(i, 2)},${60 + 33 * i} h${50 + 80 * chance(i, 3)}`, '#ffd9a0', 2, 'opacity=".16"'),
    ),
    box(-10, 12, 770, 30, 0, gradient([...wood]), raised()),
    box(-10, 10, 770, 4, 0, '#4e2a12'),
    box(-10, 36, 770, 6, 0, gradient(gold)),
    ...times(6, i => dot(40 + 134 * i, 25, 5, gradient(gold), soft(1))),
    ...things,
  )
/**
 * Holds just the light and the shadow, without the thing that stands in them.
 */
const underChest = glowing(140, 190, 140, '#ffe9a0', 0.5) + oval(130, 260, 112, 20, '#3a1a08', 'opacity=".35"')

/**
 * `foot` is the height at which the thing stands, while `fitted` wants its middle. A crate of 130
 * at foot 220 gets its middle at 159 and ends at 224, a little below the middle of its shadow at
 * 216, so it doesn't seem to float.
 */
const stowed = (art: Drawing, x: number, foot: number, size: number) =>
  oval(x, foot - 4, size * 0.46, size * 0.09, '#3a1a08', 'opacity=".35"') + fitted(art, size, x, foot - size / 2 + 4)
const gear = (name: string, x: number, foot: number, size: number) => stowed(fluent(name), x, foot, size)
/** What the explorers carry along. */
const luggage = [
  stowed(crate, 150, 220, 130),
  stowed(crate, 270, 232, 104),
  gear('backpack', 156, 116, 90),
  gear('amphora', 420, 236, 110),
  gear('amphora', 500, 246, 84),
  gear('world-map', 612, 250, 120),
  gear('compass', 560, 390, 66),
  gear('luggage', 200, 420, 130),
  gear('canned-food', 360, 400, 60),
  gear('knot', 440, 420, 76),
]

/**
 * The herb ends near x = 57 and the compass begins at 248, which leaves the middle of the sign
 * free.
 */
const floorSign = drawing(
  300,
  108,
  group(contour(), box(8, 10, 284, 84, 28, gradient(gold), soft(2))),
  box(16, 18, 268, 68, 21, gradient([...wood]), carved(2)),
  fluentAt('herb', 58, 28, 30),
  fluentAt('compass', 48, 272, 78),
)

/**
 * Light at 298, 110 and a shadow at 298, 172 mark one spot, and the tent, trees and backpack are
 * kept to the sides of it.
 */
const camp = framedLand(
  CAMP,
  sky(CAMP.width, 130, ['#6cc3f6', '#b6e6fb', '#fff4d4']),
  cloud(170, 40, 0.45),
  cloud(450, 34, 0.4),
  hills('M-40,100 C80,50 190,86 290,96 C410,56 520,60 640,100 V200 H-40Z', ['#a5d9c0', '#8ccf9c']),
  hills('M-40,126 C120,106 440,106 640,124 V220 H-40Z', ['#a9df7c', '#68b044']),
  rays(298, 110, 220, 14),
  glowing(298, 110, 130),
  tree(30, 140, 1),
  fitted(tent, 120, 122, 116),
  pine(556, 146, 1.1),
  pine(500, 134, 0.8),
  fluentAt('backpack', 62, 440, 148),
  oval(298, 172, 104, 13, '#24602a', 'opacity=".3"'),
  flower(196, 164, '#ffffff'),
  grass(510, 174),
)

/** Strokes in a square of 40 round the origin. */
const SIGNS = [
  'M0,-18 V18 M0,0 L-12,-14 M0,0 L12,-14',
  'M-14,-8 l7,-7 l7,7 l7,-7 l7,7 M-14,12 l7,-7 l7,7 l7,-7 l7,7',
  'M0,-18 L12,0 L0,18 L-12,0Z M0,-2 V2',
  'M6,-18 L-9,2 H9 L-6,18',
  'M-13,-15 V15 L13,-15 V15Z',
]
/**
 * Quality 4 is left out, so positions and qualities part ways: position 3 holds quality 5 and
 * position 4 holds quality 6. The list must stay as long as `SIGNS`, which is read by the same
 * position.
 */
const RUNE_COLORS = [1, 2, 3, 5, 6].map(quality => qualities[quality]!.frame)

/**
 * The outer shape runs from light to dark and the inner one from dark to light, which makes the
 * inner field look sunken. `face` is SVG drawn over both, in coordinates of the 86 square whose
 * middle is 43, 43.
 */
function rune(color: string, face: string) {
  const outline = 'M43,6 L73,22 V62 L43,80 L13,62 V22Z'
  return drawing(
    86,
    86,
    group(contour(), path(outline, gradient([mix(color, '#ffffff', 0.5), mix(color, '#2a1018', 0.35)]), soft(2))),
    path('M43,15 L65,27 V58 L43,71 L21,58 V27Z', gradient([mix(color, '#2a1018', 0.4), color]), carved(1.4)),
    face,
    sparkle(24, 20, 8),
  )
}
/**
 * Moves a sign from the origin to the rune's middle and draws it twice. The faint stroke of 9
 * stands out 2.25 on either side of the bright one of 4.5, like a glow.
 */
const carving = (sign: string) =>
  group('transform="translate(43 43)"', line(sign, '#ffffff', 9, 'opacity=".25"'), line(sign, '#fffbea', 4.5))

const { x: MX, y: MY } = ALTAR_MIDDLE
/**
 * `x` and `y` are the middle. The dark field is 7 smaller than the golden frame on every side,
 * which leaves an even rim.
 */
const socket = (x: number, y: number) =>
  box(x - 56, y - 57, 112, 114, 25, gradient(gold), soft(2)) +
  box(x - 49, y - 50, 98, 100, 19, gradient(['#241c3c', '#453868']), carved(3))
/**
 * The beams start at the middle and are drawn before the sockets, which cover their ends. Every
 * socket takes the sign at its own position, so `SOCKETS` may hold no more entries than the five
 * in `SIGNS`.
 */
const altar = framedLand(
  ALTAR,
  sky(ALTAR.width, ALTAR.height, ['#1f2350', '#38407c', '#2c5a5c']),
  ...times(26, i => sparkle(ALTAR.width * chance(i), 300 * chance(i, 1), 2 + 4 * chance(i, 2), '#dfe6ff')),
  hills('M-40,400 C120,350 540,350 720,400 V540 H-40Z', ['#3c7a5c', '#1f4a3c']),
  ...[
    [30, 410, 1.7],
    [96, 440, 1.1],
    [646, 410, 1.8],
    [584, 440, 1],
  ].map(([x, y, size]) => group('opacity=".55"', pine(x!, y!, size))),
  glowing(MX, MY, 320, '#9fd8ff', 0.55),
  oval(MX, MY + 12, 232, 194, '#2c2a48'),
  oval(MX, MY, 232, 194, gradient(['#a9aec8', '#6c7094']), soft(4, { shade: '#2c2a48', light: 0.5 })),
  oval(MX, MY, 196, 164, 'none', 'stroke="#ffd97a" stroke-width="4"'),
  oval(MX, MY, 112, 98, gradient(['#565a84', '#7c80a8']), carved(3)),
  ...SOCKETS.map(
    ({ x, y }) =>
      line(`M${MX},${MY} L${x},${y}`, '#9fe8ff', 12, 'opacity=".3"') + line(`M${MX},${MY} L${x},${y}`, '#e4faff', 3.5),
  ),
  glowing(MX, MY, 120, '#bff0ff', 0.9),
  ...[...SOCKETS, ALTAR_MIDDLE].map(({ x, y }) => socket(x, y)),
  ...SOCKETS.map(({ x, y }, i) =>
    group(`transform="translate(${x} ${y}) scale(1.2)" opacity=".35"`, line(SIGNS[i]!, '#bfd0ff', 4)),
  ),
  centred('?', MX, MY, { font: 'digits', size: 60, fill: '#ffe9a0', outline: '#241c3c', stroke: 6 }),
  fluentAt('mushroom', 44, 44, 452),
  fluentAt('mushroom', 34, 636, 460),
)

/**
 * Art of 60 in a picture of 58 loses 1 at each edge, so it fills the picture.
 */
const medalArt = (name: string) => drawing(58, 58, fluentAt(name, 60, 29, 29))

/**
 * The gray rune with the question mark is drawn at 86 like the others and then scaled by 110 / 86,
 * which makes it 110 wide.
 */
const pictures: Pictures = {
  'res/icon/fight_pet/explore_bg.png': backdrop,
  'res/icon/fight_pet/explore_bg_side.png': besideBackdrop,
  'res/icon/fight_pet/explore_deck.png': deck(underChest),
  'res/icon/fight_pet/explore_deck_side.png': deck(...luggage),
  'res/icon/fight_pet/roll3.png': far,
  'res/icon/fight_pet/roll2.png': near,
  'res/icon/fight_pet/camp.png': camp,
  'res/icon/fight_pet/altar.png': altar,
  'pet_explore/floor_sign.png': floorSign,
  'pet_explore/targets.png': medalArt('triangular-flag'),
  'pet_explore/shop.png': medalArt('shopping-bags'),
  'pet_explore/card.png': medalArt('credit-card'),
  'pet_explore/quick.png': medalArt('stopwatch'),
  'pet_explore/placed.png': drawing(
    98,
    100,
    box(1, 1, 96, 98, 19, '#241205', 'opacity=".45"'),
    line('M28,52 L44,68 L72,34', '#2c701a', 15),
    line('M28,52 L44,68 L72,34', '#8ff06e', 9),
  ),
  'pet_explore/unknown.png': scaled(
    rune('#a79f92', centred('?', 43, 43, { font: 'digits', size: 40, fill: '#fffbea', outline: '#5c4a3b', stroke: 5 })),
    110 / 86,
  ),
}
// `quality` is a position from 0 to 4 here, and that number goes into the icon's name: `rune_3`
// has the color of quality 5.
for (const [quality, color] of RUNE_COLORS.entries()) {
  const icon = rune(color, carving(SIGNS[quality]!))
  Object.assign(pictures, itemIcons(`rune_${quality}`, icon))
}
for (const [id, { glyph, color }] of Object.entries(runeSkills))
  pictures[`res/icon/skill/rune_${id}.png`] = skillIcon(glyph, color)
export default pictures
