/*
 * Draws the pictures of the arena: two stadiums, the winners' steps, small icons and the backdrop
 * of a result. Both stadiums come from one function and differ in their colors, sky and sign, so
 * their geometry is the same. The steps are a separate picture of the same width and height, with
 * positions taken from the arena's scenes, and can therefore lie on top of either stadium. Within
 * a picture, later parts cover earlier ones, so the order of the arguments is the order from back
 * to front.
 */
import { PODIUM, STEP_WIDTH, STEPS } from '../arena/scenes'
import {
  box,
  centred,
  cloud,
  dot,
  drawing,
  fitted,
  flipped,
  fluent,
  glowing,
  gold,
  gradient,
  group,
  ink,
  line,
  medal,
  mix,
  path,
  place,
  raised,
  type Stop,
  sky,
  soft,
  sparkle,
  sunburst,
} from '../kit/draw'
import { framedLand } from '../kit/draw/framed-land'
import type { Pictures } from '../kit/recipe'

const { width, height } = PODIUM
const MIDDLE = width / 2
/**
 * Where the steps end and their common shadow lies. The sand starts at 262 in the middle, so this
 * height is well inside it.
 */
const FLOOR = 322

/**
 * What sets one stadium apart from another. The tiers, haze, gates and edges of the stands are
 * mixed from stone, the banners, the lower rail and the sign from cloth, and trim draws the thin
 * lines on that cloth.
 */
interface Stadium {
  air: Stop[]
  stone: string
  sand: Stop[]
  cloth: string
  trim: string
  /** What stands in the sky. */
  far: string[]
}

/** The stands curve towards the viewer at both sides. */
const bend = (x: number, y: number) => y - 34 * ((x - MIDDLE) / MIDDLE) ** 2
/**
 * The same curve as bend, as a path. A quadratic curve passes halfway between its control point
 * and the middle of its ends: with the ends at y - 34 and the control point at y + 34, it is at y
 * in the centre. Change the 34 in both places, or the crowd and the gates leave their tiers.
 */
const arc = (y: number) => `M0,${y - 34} Q${MIDDLE},${y + 34} ${width},${y - 34}`
/**
 * Fills from the curve down to the lower edge of the picture, so a tier hides what was drawn below
 * its curve before. Tiers must come from the farthest to the nearest.
 */
const tier = (y: number, color: string) => path(`${arc(y)} V${height} H0Z`, color)

const SHIRTS = ['#f77a5c', '#62bdf5', '#ffc93e', '#8bd845', '#c78bff', '#fff3d9', '#ff9ec4']
const SKINS = ['#ffd9b0', '#e8b183', '#b97d52']

function crowd(y: number, row: number): string {
  const fans = Array.from({ length: 35 }, (_, i) => {
    // Odd rows move by 9, about half a seat, so that heads show in the gaps of the row behind.
    const x = i * 19.5 + (row % 2) * 9
    // Lifts a fan by 0 to 3 pixels. The figures come from i and row and not from a random source,
    // so the picture is the same each time it is drawn.
    const top = bend(x, y) - ((i * 7 + row * 3) % 4)
    // The shift by i >> 2 moves the sequence of colors on by one after four fans, which hides the
    // repetition. Fan 5 in row 1 gets (15 + 2 + 1) % 7 = 4, the violet shirt.
    const shirt = SHIRTS[(i * 3 + row * 2 + (i >> 2)) % SHIRTS.length]!
    // One fan in five raises an arm, and the row moves the choice by two seats so that the arms do
    // not line up.
    const cheers = (i + row * 2) % 5 === 0 ? line(`M${x + 6},${top - 4} l5,-14`, shirt, 3.4) : ''
    return box(x - 7, top - 8, 14, 18, 6, shirt) + dot(x, top - 12, 5.6, SKINS[(i + row) % SKINS.length]!) + cheers
  })
  return fans.join('')
}

/**
 * Rows of dark arches in the wall. With y at 220 their feet come to 264 in the middle, 2 pixels
 * below the edge of the sand, which is drawn later and covers them.
 */
function gates(y: number, stone: string): string {
  const arches = Array.from({ length: 13 }, (_, i) => {
    const x = 5 + i * 54
    return path(`M${x - 13},${bend(x, y) + 44} v-20 a13,14 0 0 1 26,0 v20Z`, mix(stone, '#3a1a08', 0.55))
  })
  return arches.join('')
}

/** A banner that hangs from the top. */
function banner(x: number, length: number, { cloth, trim }: Stadium, sign: string): string {
  // A strip with a notch 18 pixels deep in its lower end. It serves twice: for the cloth, and 6
  // pixels further in for the line of trim.
  const outline = (half: number, end: number) => `M${x - half},0 h${2 * half} V${end} l${-half},-18 l${-half},18Z`
  return group(
    raised(3),
    path(
      outline(30, length),
      gradient([mix(cloth, '#ffffff', 0.15), mix(cloth, '#200800', 0.2)]),
      soft(2, { light: 0.4 }),
    ),
    line(outline(24, length - 11), trim, 2),
    fitted(fluent(sign), 42, x, length - 62),
  )
}

function stadium(look: Stadium, sign: string) {
  const { air, stone, sand, cloth, trim, far } = look
  const shade = (part: number) => mix(stone, '#4a2410', part)
  // Just the left pair is built; flipped repeats it on the right as a mirror image, signs
  // included.
  const half = [banner(54, 158, look, sign), banner(140, 112, look, sign)]
  return framedLand(
    PODIUM,
    sky(width, height, air),
    ...far,
    ...[0, 1, 2].flatMap(row => {
      // The rows start at 124, 152 and 180 and get lighter towards the viewer.
      const y = 124 + 28 * row
      // The fans stand 22 below the edge of their tier and reach 10 further down, past the start
      // of the next tier at 28. That tier is drawn after them and cuts off their lower ends.
      return [tier(y, shade(0.42 - 0.08 * row)), line(arc(y), stone, 5), crowd(y + 22, row)]
    }),
    // Haze keeps the crowd behind the three.
    path(`${arc(120)} V${height} H0Z`, stone, 'opacity=".38"'),
    tier(208, gradient([stone, shade(0.45)])),
    line(arc(208), mix(stone, '#ffffff', 0.5), 7),
    line(arc(216), cloth, 6),
    gates(220, stone),
    tier(262, gradient(sand)),
    line(arc(263), shade(0.5), 4, 'opacity=".4"'),
    ...half,
    flipped(width, ...half),
    group(
      raised(3),
      path(`M${MIDDLE - 146},22 h292 l-16,22 l16,22 h-292 l16,-22Z`, mix(cloth, '#200800', 0.3)),
      box(MIDDLE - 116, 14, 232, 50, 10, gradient([mix(cloth, '#ffffff', 0.15), cloth]), soft(2, { light: 0.4 })),
      box(MIDDLE - 111, 19, 222, 40, 7, 'none', `stroke="${trim}" stroke-width="2"`),
    ),
  )
}

/**
 * Gold, silver and bronze, in the order of STEPS.
 */
const METALS = ['#f5b52e', '#aebdd2', '#d68a4e']

/**
 * Draws the step for a place counted from 0 and labels it with index + 1. The picture asks for 1,
 * 2, 0, so that the first place is drawn last and lies over its neighbours.
 */
function step(index: number): string {
  const [x, y] = STEPS[index]!
  // The x of a step is its middle, whereas a box is placed by its left edge.
  const [left, metal] = [x - STEP_WIDTH / 2, METALS[index]!]
  const [light, dark] = [mix(metal, '#ffffff', 0.55), mix(metal, '#3a1a08', 0.5)]
  // The height left for the digit below the top of the step. With y at 250 it is 322 - 250 - 36 =
  // 36, which gives a digit of size 44; from 48 upwards the size stays at 56.
  const room = FLOOR - y - 36
  // The ink box is 2 pixels larger than the body on each side and so forms its outline. It has to
  // come first.
  return [
    box(left - 2, y - 12, STEP_WIDTH + 4, FLOOR - y + 14, 12, ink),
    box(left, y - 10, STEP_WIDTH, FLOOR - y + 10, 10, gradient([metal, mix(metal, dark, 0.5)]), soft(2.4)),
    box(left, y - 10, STEP_WIDTH, 16, 8, light),
    `<ellipse cx="${x}" cy="${y - 2}" rx="44" ry="6" fill="${dark}" opacity=".45"/>`,
    centred(String(index + 1), x, y + 36 + room / 2 - 2, {
      font: 'digits',
      size: Math.min(56, room + 8),
      fill: '#fffbea',
      outline: dark,
    }),
  ].join('')
}

const onMedal = (icon: string) => drawing(80, 80, place(medal(78), 1, 0), fitted(fluent(icon), 54, 40, 36))

/**
 * One half of the backdrop, fading in from the left. Adding 00 makes the color fully transparent,
 * which works for six-digit hex colors. The other half is this shape turned by 180 degrees round
 * the centre of the picture: the slanted edges then run from 392 to 348 and from 402 to 358, with
 * an even gap of 10 between them.
 */
const wing = (color: string) =>
  path('M0,0 H392 L348,236 H0Z', gradient([`${color}00`, color], [0, 0, 1, 0]), 'opacity=".75"')

const pictures: Pictures = {
  'res/icon/arena/podium.png': stadium(
    {
      air: ['#58b4ef', '#d9f3ff', '#d9f3ff'],
      stone: '#f0cf9a',
      sand: ['#e9c084', '#f9e2ae'],
      cloth: '#d9402f',
      trim: '#ffdb66',
      far: [cloud(215, 92, 0.42), cloud(452, 84, 0.5)],
    },
    'crossed-swords',
  ),
  'res/icon/arena/podium_cross.png': stadium(
    {
      air: ['#2b2466', '#c566a0', '#ffb27a'],
      stone: '#cdb8e0',
      sand: ['#b48ab0', '#e3bfc0'],
      cloth: '#5548c8',
      trim: '#ffdb66',
      far: [sparkle(200, 84, 8), sparkle(246, 100, 5), sparkle(420, 92, 6), sparkle(468, 78, 9), sparkle(98, 36, 5)],
    },
    'globe-showing-europe-africa',
  ),
  'arena/steps.png': drawing(
    width,
    height,
    `<ellipse cx="${MIDDLE}" cy="${FLOOR}" rx="246" ry="11" fill="#4a2410" opacity=".3"/>`,
    ...[1, 2, 0].map(step),
  ),
  'arena/rays.png': drawing(
    200,
    200,
    glowing(100, 100, 96, '#fff2a8'),
    ...Array(3).fill(sunburst(100, 100, 98, '#fffbe0', 12)),
  ),
  'arena/crown.png': fluent('crown', { size: 60 }),
  'arena/daily.png': onMedal('wrapped-gift'),
  'arena/weekly.png': onMedal('trophy'),
  'arena/log.png': onMedal('scroll'),
  'arena/clock.png': fluent('alarm-clock', { size: 36 }),
  'arena/rest.png': drawing(152, 42, box(4, 2, 148, 38, 19, '#6b4526'), fitted(fluent('shield'), 42, 21, 21)),
  'res/icon/arena/result_bg.png': drawing(
    750,
    236,
    wing('#2f88dd'),
    group('transform="rotate(180 375 118)"', wing('#dc4232')),
    centred('VS', 375, 100, { font: 'digits', size: 92, fill: gold, outline: '#7a3208', stroke: 14, shadow: 4 }),
  ),
}
export default pictures
