/*
 * Builds the pictures of seven suits, four for each: weapon, shield, helmet and armor. The first
 * three are drawn where a suit is declared, while armor stays a set of colours and shape names
 * until the export passes it to `armor`. Everything runs when the module loads, so a constant must
 * stand above the suits that use it. Within a drawing the order of parts matters, since SVG paints
 * later parts over earlier ones.
 */
import { gradient, soft } from '../../kit/draw/defs'
import { box, dot, group, line, path, sparkle } from '../../kit/draw/drawing'
import { brassy, gem, lit, pale } from '../../kit/figures/tones'
import type { Drawing, Pictures } from '../../kit/recipe'
import { armor, type Outfit } from './armor'
import { band, crown, dome, hood, horns, worn } from './helmet'
import { held as heldShield, kite, round } from './shield'
import { grip, guard, held, pommel, shaft, staff, sword } from './weapon'

/**
 * Gives the text of SVG attributes, so it can be joined to a transform or stroke in one string, or
 * put straight into a tag. Here the second argument is the light; the dark stays at 0.38.
 */
const bevel = (r = 2.2, light = 0.55) => soft(r, { dark: 0.38, light })

interface Suit {
  weapon: Drawing
  /**
   * Comes from `round`, `kite` or `heldShield`. The last is the shield module's `held`, renamed
   * because the weapon module's `held` is imported too.
   */
  shield: Drawing
  helmet: Drawing
  /**
   * Not a drawing yet, unlike the other three. Scarf, trim, sleeve and gem may be left out: the
   * farmer has neither scarf nor gem.
   */
  armor: Outfit
}

/**
 * The stem end lies at 0,0, and SVG applies the rotation before the translation, so x and y say
 * where the leaf is attached whatever its turn. Unturned it points right; -128 swings it up to the
 * left.
 */
const leaf = (x: number, y: number, turn: number) =>
  path('M0,0 C8,-14 26,-16 38,-6 C28,6 12,8 0,0Z', lit('#6cc24a'), `transform="translate(${x} ${y}) rotate(${turn})"`)

/**
 * The stalk runs from y -160 to 30, with rings every 40 units painted over it. Each eye is two
 * dots joined into one string, the white one 2 left and 1 up of the dark one's centre.
 */
const panda: Suit = {
  weapon: held(
    box(-9, -160, 18, 190, 7, gradient(['#c9ee8a', '#86cf4e', '#4f9a2e'], [0, 0, 1, 0]), bevel()),
    ...[-128, -88, -48, -8].map(y => box(-11, y, 22, 7, 3.5, lit('#5fae38'), bevel(1))),
    leaf(4, -142, -38),
    leaf(2, -112, 20),
    leaf(-4, -150, -128),
  ),
  shield: round('#fbf7ee', '#7cc85a', '#3a3644'),
  helmet: worn(
    hood('#fdfaf2', '#3a3644'),
    ...[-46, 52].map(x => dot(x, -134, 23, lit('#3f3a4a'), bevel())),
    ...[-31, 19].map(x => dot(x, -112, 11, '#3f3a4a') + dot(x - 2, -113, 4, '#ffffff')),
  ),
  armor: {
    cloth: '#4c4759',
    skirt: '#f7f1e4',
    scarf: '#7cc85a',
    trim: '#f7e7c0',
    leggings: '#5a5468',
    boots: '#3f3a4a',
    chest: 'strap',
    shoulder: 'round',
    hem: 'pleats',
  },
}

/**
 * Each bar is 100 long and centred on 0,0, so four bars 45 degrees apart show eight ends. A fifth
 * at 180 would only cover the first.
 */
const spokes = [0, 45, 90, 135].map(turn =>
  box(-5, -50, 10, 100, 5, lit('#c98a4a'), `transform="rotate(${turn})" ${bevel(1.4)}`),
)
/**
 * The blade ends at y -26 and the grip starts at -18; the guard comes last to hide both ends. On
 * the shield the brass disc of radius 37 covers the middle of the spokes, which reach 50, so 13
 * units of each end stick out.
 */
const captain: Suit = {
  weapon: held(
    path(
      'M-9,-26 C-10,-80 -2,-130 34,-164 C32,-120 24,-70 12,-26Z',
      gradient(['#ffffff', '#d7e6f2', '#9db6cc'], [0, 0, 1, 0.2]),
      bevel(2.4),
    ),
    line('M-2,-34 C-2,-80 6,-118 24,-146', '#fff', 4, 'opacity=".7"'),
    grip(34, '#2f5f9a'),
    pommel,
    guard('#3fb6e8'),
  ),
  shield: heldShield(
    ...spokes,
    dot(0, 0, 37, brassy, bevel(2.4)),
    dot(0, 0, 27, lit('#3f8fd8'), bevel(2)),
    path(
      'M-3.5,-15 L3.5,-15 L3.5,12 C10,11 13,6 13,1 L19,4 C18,14 10,21 0,21 C-10,21 -18,14 -19,4 L-13,1 C-13,6 -10,11 -3.5,12Z M-10,-10 L10,-10 L10,-4 L-10,-4Z',
      '#fff6dc',
      bevel(1),
    ),
    dot(0, -19, 5, '#fff6dc'),
  ),
  helmet: worn(
    dome('#e2503f'),
    path(
      'M-108,-78 C-104,-128 -62,-186 4,-186 C72,-186 114,-126 112,-76 C76,-104 44,-112 4,-112 C-36,-112 -74,-104 -108,-78Z',
      lit('#2f5f9a'),
      bevel(3),
    ),
    line('M-106,-80 C-74,-106 -36,-114 4,-114 C44,-114 76,-106 110,-78', '#ffd766', 7),
    gem(2, -146, 17, '#ffffff'),
  ),
  armor: {
    cloth: '#2f6fb8',
    skirt: '#244f86',
    scarf: '#ffffff',
    leggings: '#f3ead8',
    boots: '#6a4228',
    gem: '#5fd0ff',
    chest: 'yoke',
    shoulder: 'round',
    hem: 'robe',
  },
}

/**
 * Scales about 0,0, between the eyes and the mouth, so the face stays centred at any size; placing
 * it is left to a group around it, as on the pumpkin shield.
 */
const grin = (scale: number) =>
  group(
    `transform="scale(${scale})"`,
    path('M-20,-14 L-8,-4 L-22,0Z M20,-14 L8,-4 L22,0Z', '#5a2208'),
    path('M-24,8 C-14,14 14,14 24,8 C18,26 -18,26 -24,8Z', '#5a2208'),
    path('M-8,11 L-3,17 L2,11Z M6,11 L10,16 L14,10Z', '#ffd766'),
  )
/**
 * The ribs go from the outside in, so the middle one ends up on top. Their half-height falls with
 * the distance from the centre: 40 at x 0, 37 at 12 and 34 at 24.
 */
const pumpkin: Suit = {
  weapon: staff('#ffa534', '#7a4fa8'),
  shield: heldShield(
    ...[-24, 24, -12, 12, 0].map(
      x => `<ellipse cx="${x}" cy="4" rx="21" ry="${40 - Math.abs(x) / 4}" ${fillOf('#f98f24')} ${bevel(2)}/>`,
    ),
    path('M-5,-34 C-8,-46 -2,-52 8,-52 L8,-44 C5,-42 5,-38 6,-34Z', lit('#6fae3a'), bevel(1.2)),
    group('transform="translate(0 6)"', grin(1)),
  ),
  helmet: worn(
    dome('#f59a3c'),
    path('M-62,-96 C-50,-142 -22,-178 74,-192 C46,-174 56,-136 68,-94Z', lit('#7a4fc0'), bevel(3)),
    path('M-112,-76 C-70,-112 76,-114 120,-74 C78,-62 -66,-60 -112,-76Z', lit('#8a5fd0'), bevel(3)),
    line('M-60,-99 C-30,-108 36,-108 66,-97', '#f59a3c', 12),
    box(-14, -117, 26, 24, 6, brassy, bevel(1.6)),
    box(-7, -110, 12, 10, 3, '#7a4fc0'),
  ),
  armor: {
    cloth: '#7a4fc0',
    skirt: '#5a3a98',
    scarf: '#f9a03a',
    trim: '#f9a03a',
    leggings: '#4a3078',
    boots: '#3f2a60',
    gem: '#ffe27a',
    chest: 'yoke',
    shoulder: 'round',
    hem: 'robe',
  },
}

/**
 * Three lines through the centre make six arms, each with a barb near its end. For r 20 a barb
 * runs from 6,-16 to 0,-10 and the stroke is 3.8 wide. The lines are joined into one string
 * because `kite` is given its emblem as one argument.
 */
const snow = (r: number) =>
  [0, 60, 120]
    .map(turn =>
      line(
        `M0,${-r} L0,${r} M${-r * 0.3},${-r * 0.8} L0,${-r * 0.5} L${r * 0.3},${-r * 0.8} M${-r * 0.3},${r * 0.8} L0,${r * 0.5} L${r * 0.3},${r * 0.8}`,
        '#ffffff',
        r * 0.19,
        `transform="rotate(${turn})"`,
      ),
    )
    .join('')
const frost: Suit = {
  weapon: held(
    path(
      'M-12,-24 L-24,-74 L-15,-82 L-22,-122 L-10,-130 L1,-168 L12,-130 L23,-118 L15,-82 L24,-70 L12,-24Z',
      gradient(['#ffffff', '#bdeeff', '#5fb8f0'], [0, 0, 1, 0.5]),
      `${bevel(2.4, 0.8)} stroke="#8fd8ff" stroke-width="3" stroke-linejoin="round"`,
    ),
    path('M-3,-34 L-5,-110 L1,-146 L5,-108 L4,-34Z', '#fff', 'opacity=".7"'),
    grip(34, '#4f7fc8'),
    pommel,
    guard('#5fd0ff'),
  ),
  shield: kite('#5fb8f0', snow(20)),
  helmet: worn(crown('#8fd0f8', '#5fb8f0'), band('#bdf0ff')),
  armor: {
    cloth: '#bfe6fb',
    skirt: '#5f9fe0',
    scarf: '#f4fbff',
    trim: '#eaf6ff',
    leggings: '#6f9fd0',
    boots: '#8fb8e0',
    gem: '#3fb0f0',
    chest: 'plate',
    shoulder: 'feather',
    hem: 'robe',
  },
}

/**
 * The dome is painted over the horns, and the band over the feet of the spikes. Each spike takes
 * its height from the second list by index, so both lists must keep the same length.
 */
const dragon: Suit = {
  weapon: sword('flame', '#ff5a3c', '#ffe27a'),
  shield: kite(
    '#c92a30',
    path('M-18,-4 C-8,-20 8,-20 18,-4 C8,12 -8,12 -18,-4Z', gradient(['#fff0a0', '#ffc02e', '#f08018']), bevel(1.4)) +
      path('M0,-16 C5,-8 5,0 0,8 C-5,0 -5,-8 0,-16Z', '#4a1410'),
  ),
  helmet: worn(
    horns('#ffe9a8'),
    dome('#c92a30'),
    ...[-34, -4, 28].map((x, i) =>
      path(
        'M-11,4 L1,-26 L13,4Z',
        lit('#ffb02e'),
        `transform="translate(${x} ${[-136, -146, -138][i]})" ${bevel(1.6)}`,
      ),
    ),
    band('#ffe27a'),
  ),
  armor: {
    cloth: '#c92a30',
    skirt: '#7a1a24',
    scarf: '#ffb02e',
    trim: '#ffd766',
    leggings: '#5a1a24',
    boots: '#8a2a24',
    gem: '#ffe27a',
    chest: 'plate',
    shoulder: 'spike',
    hem: 'strips',
  },
}

/**
 * Read in order twice: from the outermost ring inwards on the shield, and from the top down in the
 * mane.
 */
const rainbow = ['#ff7a9c', '#ffb35a', '#ffe66a', '#7fdc8a', '#6ac8ff', '#b48aff']
/**
 * Ten corners, 36 degrees apart, alternate between r and half of r, starting at the top; the
 * cosine is negated because y grows downwards. With r 34 the path starts M0.0,-34.0 L10.0,-13.8.
 */
const star = (r: number, fill: string) =>
  path(
    `${Array.from({ length: 10 }, (_, i) => {
      const [angle, far] = [(i * Math.PI) / 5, i % 2 ? r * 0.5 : r]
      return `${i ? 'L' : 'M'}${(Math.sin(angle) * far).toFixed(1)},${(-Math.cos(angle) * far).toFixed(1)}`
    }).join(' ')}Z`,
    fill,
    `${bevel(1.8)} stroke="#f0a52e" stroke-width="3" stroke-linejoin="round"`,
  )
/**
 * The rings shrink by 5 from 41 to 16, then a white dot of 11 fills the middle; a seventh colour
 * would get radius 11 and vanish under it. The mane's dots are 20 apart in height with radius 21,
 * so they overlap, and the hood is painted over them. The star hides the top of the shaft at -118,
 * as its lower notch reaches -117.
 */
const unicorn: Suit = {
  weapon: held(
    shaft(-118, '#f7b8e0'),
    group('transform="translate(0 -134)"', star(34, brassy), sparkle(-8, -8, 12)),
    line('M-8,-96 C8,-90 8,-84 -8,-78 M-8,-60 C8,-54 8,-48 -8,-42', '#ffffff', 4, 'opacity=".8"'),
    pommel,
  ),
  shield: heldShield(
    dot(0, 0, 46, brassy, bevel(2.4)),
    ...rainbow.map((color, i) => dot(0, 0, 41 - 5 * i, color)),
    dot(0, 0, 11, '#ffffff'),
    star(17, brassy),
  ),
  helmet: worn(
    ...rainbow.map((color, i) => dot(66 + 12 * Math.sin(i), -128 + 20 * i, 21, lit(color), bevel())),
    hood('#ffffff', '#ffc2dc'),
    path('M-20,-136 L-10,-196 L4,-138Z', lit('#ffd766'), bevel(2)),
    line('M-18,-148 L2,-152 M-15,-164 L-2,-168', '#fff6d0', 4),
  ),
  armor: {
    cloth: '#ffffff',
    skirt: '#c8a8ff',
    scarf: '#ff9cc8',
    trim: '#ffd766',
    sleeve: '#fff0f8',
    leggings: '#f0c8ec',
    boots: '#b48aff',
    gem: '#6ac8ff',
    chest: 'yoke',
    shoulder: 'feather',
    hem: 'robe',
  },
}

const straw = '#f4d27a'
/**
 * Fourteen petals stand 360 / 14, about 25.7 degrees, apart. Their inner ends at 22 lie under the
 * brown disc of radius 27, which therefore comes after them. The nine seeds form a grid of three
 * by three that stays inside that disc.
 */
const farmer: Suit = {
  weapon: held(
    shaft(-104, '#b9783f'),
    path(
      'M-30,-166 L-22,-166 L-22,-124 C-21,-116 -12,-114 -4,-114 L-4,-168 L4,-168 L4,-114 C12,-114 21,-116 22,-124 L22,-166 L30,-166 L30,-120 C29,-104 14,-100 7,-98 L-7,-98 C-14,-100 -29,-104 -30,-120Z',
      gradient(['#ffffff', '#cfdbe6', '#8fa3b8'], [0, 0, 1, 0.2]),
      bevel(2),
    ),
    box(-9, -104, 18, 14, 5, brassy, bevel(1.4)),
  ),
  shield: heldShield(
    ...Array.from({ length: 14 }, (_, i) =>
      path(
        'M-10,-22 C-13,-38 -6,-48 0,-52 C6,-48 13,-38 10,-22Z',
        lit('#ffc62e'),
        `transform="rotate(${(i * 360) / 14})" ${bevel(1.4)}`,
      ),
    ),
    dot(0, 0, 27, lit('#8a5230'), bevel(2.4)),
    ...[-12, 0, 12].flatMap(x => [-12, 0, 12].map(y => dot(x, y, 3, '#5f3418'))),
  ),
  helmet: worn(
    dome('#c9824a'),
    path('M-60,-92 C-60,-142 -34,-164 4,-164 C42,-164 68,-142 68,-92Z', lit(straw), bevel(3)),
    line('M-44,-136 C-20,-124 28,-124 54,-136 M-52,-118 C-24,-106 34,-106 62,-118', '#d9a544', 3, 'opacity=".7"'),
    path('M-116,-74 C-74,-112 80,-114 124,-72 C80,-58 -68,-56 -116,-74Z', lit('#f9e09a'), bevel(3)),
    line('M-92,-75 C-50,-92 60,-93 100,-73', '#d9a544', 3, 'opacity=".6"'),
    line('M-60,-100 C-30,-109 38,-109 68,-98', '#e2503f', 14),
    dot(44, -112, 13, lit('#ffc62e'), bevel(1.6)),
    dot(44, -112, 6, '#8a5230'),
  ),
  armor: {
    cloth: '#e2604a',
    skirt: '#4a7fc4',
    trim: '#f7e3b8',
    sleeve: '#f08a70',
    leggings: '#4a7fc4',
    boots: '#8a5a34',
    chest: 'bib',
    shoulder: 'round',
    hem: 'pleats',
  },
}

/**
 * Has to remain a function declaration: the pumpkin above calls it while the module loads, and a
 * `const` down here would not be initialised yet.
 */
function fillOf(color: string): string {
  // The last stop is a fixed dark orange that does not follow `color`, so this suits orange shades
  // only.
  return `fill="${gradient([pale(color), color, '#d2640e'])}"`
}

/** The looks of whole suits, in the order of their numbers. */
export const suits = { 201: panda, 202: captain, 203: pumpkin, 204: frost, 205: dragon, 206: unicorn, 207: farmer }

const folder = 'res/spine/model/change'
/**
 * Each suit gives four pairs of path and drawing, so 201 yields `weapon/201.png` and its namesakes
 * in the other three folders. A new entry in `suits` needs no change here.
 */
export default Object.fromEntries(
  Object.entries(suits).flatMap(([id, suit]) => [
    [`${folder}/weapon/${id}.png`, suit.weapon],
    [`${folder}/shield/${id}.png`, suit.shield],
    [`${folder}/helmet/${id}.png`, suit.helmet],
    [`${folder}/armor/${id}.png`, armor(suit.armor)],
  ]),
) as Pictures
