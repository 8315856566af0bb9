/*
 * Paints the pet screens: meadow backdrops, nests, a stone dais, eggs, small icons and a badge for
 * each quality. `countryside` is the common ground of the backdrops, with everything below the sky
 * placed relative to a horizon, and the callers add their own things on top. The straw nest and
 * the dais are drawn once and reused, both as pictures of their own and inside the scenes. Sizes
 * and nest rows come from the shared pet layout.
 */
import {
  arrow,
  bush,
  centred,
  cloud,
  contour,
  dot,
  drawing,
  fitted,
  flipped,
  flower,
  fluent,
  fluentAt,
  glowing,
  glyph,
  gold,
  gradient,
  grass,
  group,
  hills,
  line,
  mix,
  oval,
  path,
  pine,
  place,
  qualities,
  rays,
  rock,
  sky,
  soft,
  sparkle,
  tree,
} from '../kit/draw'
import { goldenEgg, speckledEgg } from '../kit/draw/eggs'
import { framedLand } from '../kit/draw/framed-land'
import { chance } from '../kit/effects/motions'
import { DAIS, GLADE, GUIDE, LAWN, NEST, NEST_ROWS } from '../kit/pets'
import type { Drawing, Pictures } from '../kit/recipe'

const shadow = (x: number, y: number, rx: number, ry: number) => oval(x, y, rx, ry, '#24602a', 'opacity=".3"')

/** Straws that run round an oval. */
function straws(cx: number, cy: number, rx: number, ry: number, count: number, tones: string[]): string {
  // Gives a point in the direction `turn`, in radians; a reach of 1 lies on the oval itself and
  // less lies inside.
  const point = (turn: number, reach: number) =>
    `${(cx + Math.cos(turn) * rx * reach).toFixed(1)},${(cy + Math.sin(turn) * ry * reach).toFixed(1)}`
  return Array.from({ length: count }, (_, i) => {
    // Steps of 2.4 radians, about 137.5 degrees, spread the straws evenly without visible rows.
    // Dividing by rx keeps their length near 24: for rx 50 the span is 0.48 radians.
    const [turn, reach, span] = [i * 2.4, 0.72 + 0.28 * chance(i), 24 / rx]
    // The middle point lies slightly further out, so the straw bends with the rim. Its end may
    // drift in or out by about a tenth, which keeps the weave from looking regular.
    const d = `M${point(turn, reach)} Q${point(turn + span / 2, reach + 0.06)} ${point(turn + span, reach + 0.2 * (chance(i, 1) - 0.45))}`
    return line(d, tones[i % tones.length]!, 2.2)
  }).join('')
}

/**
 * The straws come last, over the rim. They begin at 0.72 of 50 by 22 or further out, so the dark
 * hollow of 37 by 13 stays mostly open.
 */
function nest(light: string, dark: string): Drawing {
  const middle = NEST.width / 2
  return drawing(
    NEST.width,
    NEST.height,
    shadow(middle, 45, 56, 18),
    oval(middle, 35, 53, 24, gradient([light, dark]), soft(2.4, { light: 0.4 })),
    oval(middle, 30, 37, 13, gradient([mix(dark, '#4e2a12', 0.5), dark])),
    straws(middle, 33, 50, 22, 46, [mix(light, '#ffffff', 0.4), dark, light]),
  )
}
const strawNest = nest('#f6d676', '#c08a30')

/**
 * The wall's arc has the same half width of 113 as the top oval, so the two meet at x 12 and 238;
 * the top is painted later and covers the wall's upper edge.
 */
const dais = drawing(
  DAIS.width,
  DAIS.height,
  shadow(125, 58, 124, 25),
  path(
    'M12,32 V52 A113,28 0 0 0 238,52 V32Z',
    gradient(['#a8aeb4', '#767e88']),
    soft(2, { shade: '#3a4450', light: 0.3 }),
  ),
  line('M44,54 V69 M96,61 V77 M154,61 V77 M206,54 V69', '#5c646e', 2.4, 'opacity=".6"'),
  oval(125, 32, 113, 29, gradient(['#f2f0ea', '#c6c8c8']), soft(2, { shade: '#5c646e', light: 0.7 })),
  oval(125, 32, 94, 21, 'none', 'stroke="#f0b93e" stroke-width="3.5"'),
  oval(125, 34, 62, 11, '#4a5058', 'opacity=".18"'),
)

/** Sky, far hills and a lawn that begins at `horizon`. */
const countryside = (width: number, height: number, horizon: number): string[] => [
  sky(width, horizon + 20, ['#6cc3f6', '#b6e6fb', '#fff4d4']),
  cloud(width * 0.26, horizon - 110, 0.55),
  cloud(width * 0.76, horizon - 124, 0.45),
  group(
    `transform="translate(0 ${horizon})"`,
    hills('M-40,-30 C80,-84 190,-50 290,-34 C410,-76 550,-80 720,-30 V60 H-40Z', ['#a5d9c0', '#8ccf9c']),
    ...[0.2, 0.27, 0.72, 0.8].map((part, i) => pine(width * part, 0, 0.62 + 0.2 * (i % 2))),
    hills(`M-40,6 C120,-16 440,-16 720,4 V${height} H-40Z`, ['#a9df7c', '#86c957', '#68b044']),
    tree(24, 30, 1.15),
    tree(width - 22, 26, 1.05),
  ),
]

const BLOOMS = ['#ffffff', '#ff9ac0', '#ffe27a']
/**
 * The pale strips and the plants follow NEST_ROWS, but the sandy mound from y 770 and the two
 * nests on it are fixed, so a change of the rows needs a look at these too. The shift of 75
 * belongs to the nest's scale of 1.3 and must change with it.
 */
const lawn = framedLand(
  LAWN,
  ...countryside(LAWN.width, LAWN.height, 170),
  rays(337, 150, 240, 14),
  glowing(337, 150, 160),
  ...[0, 1, 2].map(row => oval(337, NEST_ROWS.y + 72 + NEST_ROWS.pitch * row, 400, 40, '#c4ee92', 'opacity=".35"')),
  ...Array.from({ length: 18 }, (_, i) => {
    // Six columns and three rows: i = 8 falls in column 2, at x 274, and in row 1.
    const [x, y] = [22 + 126 * (i % 6), NEST_ROWS.y + 24 + NEST_ROWS.pitch * Math.floor(i / 6) + 14 * chance(i)]
    // Even numbers become flowers; i = 8 takes colour 2.
    return i % 2 ? grass(x, y + 10) : flower(x, y, BLOOMS[i % 3]!, 1)
  }),
  rock(132, 300, 0.6),
  flower(92, 286, '#ffffff'),
  flower(560, 292, '#ff9ac0'),
  grass(526, 280),
  hills('M-40,770 C120,726 540,726 720,770 V900 H-40Z', ['#f0dca4', '#d0aa68'], 6, '#7a5428'),
  ...[247, 427].map(x => place(strawNest, x - 75, 768, 1.3)),
  fluentAt('sheaf-of-rice', 96, 574, 764),
  fluentAt('basket', 70, 610, 808),
  bush(0, 872, 0.7),
  bush(676, 874, 0.8),
)

/**
 * The things on the right are measured from the right border, so both widths keep them in view.
 * The hills of `countryside` end at x 720, which limits the width.
 */
const glade = (width: number) =>
  framedLand(
    { width, height: GLADE.height },
    ...countryside(width, GLADE.height, 160),
    flower(36, 214, '#ffffff'),
    flower(width - 60, 222, '#ff9ac0'),
    grass(width - 110, 240),
    grass(84, 200),
  )

/**
 * The bushes come after the page's own things and so stand in front of them.
 */
const guidePage = (...things: string[]) =>
  framedLand(GUIDE, ...countryside(GUIDE.width, GUIDE.height, 180), ...things, bush(10, 410), bush(614, 412))
/**
 * At 60 on a canvas of 58 the icon fills the picture, and its box is trimmed by 1 on every side.
 */
const medalArt = (icon: Drawing) => drawing(58, 58, fitted(icon, 60, 29, 29))
/**
 * The inner disc is smaller and sits 1 higher, so the dark rim shows 1 at the top and 3 at the
 * bottom.
 */
const pageDot = (stops: Parameters<typeof gradient>[0]) =>
  drawing(44, 44, dot(22, 23, 21, '#4e2a12'), dot(22, 22, 19, gradient(stops), soft(1.4)))

/**
 * On the second guide page the dais is placed at x 315, which puts its middle, 125 further on, at
 * 440. The large tiger stands there too, and mirroring across 880 turns it round without moving
 * it.
 */
const pictures: Pictures = {
  'res/icon/fight_pet/lawn.png': lawn,
  'res/icon/fight_pet/glade_650.png': glade(650),
  'res/icon/fight_pet/glade_550.png': glade(550),
  'res/icon/fight_pet/guide_bg_1.png': guidePage(...[170, 450].map(x => place(strawNest, x - 104, 226, 1.8))),
  'res/icon/fight_pet/guide_bg_2.png': guidePage(
    place(strawNest, 50, 250, 1.4),
    fluentAt('tiger', 140, 132, 240),
    fitted(arrow('right', ['#fff0a0', '#f09a1c'], 64), 64, 260, 250),
    rays(440, 190, 200, 14),
    place(dais, 315, 250),
    flipped(880, fluentAt('tiger', 230, 440, 200)),
    sparkle(340, 130, 16),
    sparkle(540, 110, 12),
  ),
  'fight_pet/grid1.png': strawNest,
  'fight_pet/grid2.png': nest('#a8b878', '#74864e'),
  'fight_pet/dais.png': dais,
  'fight_pet/glow.png': drawing(170, 170, rays(85, 85, 84, 12, '#fffbd0'), glowing(85, 85, 84, '#fff27a', 1)),
  'fight_pet/no_pet.png': drawing(
    160,
    160,
    place(fluent('tiger', { size: 160, unknown: true })),
    centred('?', 84, 84, { font: 'digits', size: 64, fill: '#ffffff', outline: '#4a3a2c', stroke: 9 }),
  ),
  'fight_pet/egg0.png': speckledEgg,
  'fight_pet/egg1.png': goldenEgg,
  'fight_pet/codex.png': medalArt(fluent('green-book')),
  'fight_pet/exchange.png': medalArt(fluent('balance-scale')),
  'fight_pet/back.png': medalArt(fluent('baby-bottle')),
  'fight_pet/convert.png': medalArt(fluent('alembic')),
  'fight_pet/page_1.png': pageDot(gold),
  'fight_pet/page_2.png': pageDot(['#d9a266', '#955628']),
}
// Runs over the whole quality table, so an added quality gets its badge without a change here.
for (const [color, { frame }] of qualities.entries()) {
  pictures[`fight_pet/color_${color}.png`] = drawing(
    30,
    30,
    group(contour(), dot(15, 14, 13, '#fffbea')),
    dot(15, 14, 11.4, gradient([mix(frame, '#ffffff', 0.25), frame]), soft(1)),
    fitted(glyph('paw-print', '#fffbea'), 15, 15, 14),
  )
}
export default pictures
