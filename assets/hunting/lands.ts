/*
 * Paints the scenery of the five hunting grounds as SVG. Small painters return markup for props,
 * water, grass and trees, and each land combines such pieces with its own colours. The pieces are
 * simply joined, so whatever comes later in a list covers what came before. `country` lays down
 * sky, far things and ground; `distance` adds the clearing around the trap, and `groundPicture`
 * puts the foreground over that. `besideGround` starts from the same `country` but fills it
 * without a clearing, for the land next to it.
 */
import {
  box,
  bush,
  cloud,
  dot,
  fitted,
  flower,
  fluent,
  glowing,
  gradient,
  grass,
  group,
  hills,
  line,
  oval,
  path,
  pine,
  rock,
  type Stop,
  scene,
  sky,
  soft,
  sparkle,
  tree,
} from '../kit/draw'
import { chance } from '../kit/effects/motions'
import type { Drawing } from '../kit/recipe'
import { TRAP } from './staging'

/**
 * The canvas that all coordinates here are measured on, with y growing downward. The ground begins
 * at about y 545.
 */
export const [WIDTH, HEIGHT] = [750, 1668]

/** An icon that stands on the ground. */
export const prop = (name: string, x: number, y: number, size: number, hue = 0) =>
  oval(x, y - size * 0.03, size * 0.34, size * 0.07, '#20140a', 'opacity=".18"') +
  fitted(fluent(name, { hue }), size, x, y - size * 0.44)
/** Things strewn between two heights, larger the nearer they are. */
export const strewn = (count: number, top: number, bottom: number, seed: number, draw: Thing) =>
  Array.from({ length: count }, (_, i) => {
    // Splits the height into `count` bands and shifts each thing within its own, given that
    // `chance` lies between 0 and 1. With 26 flowers from 900 to 1560 a band is about 25 high.
    // Thus y grows with `i`, and nearer things are drawn later, over the farther ones.
    const y = top + ((bottom - top) * (i + chance(i, seed))) / count
    // Uses the next seed, so that x doesn't repeat the pattern of y. Two calls whose seeds differ
    // by just one would share a sequence, which is why the seeds in use are at least two apart.
    // The scale is 1.4 at y 900 and 2.1 at y 1600.
    return draw(Math.round(WIDTH * chance(i, seed + 1)), Math.round(y), 0.5 + y / 1000, i)
  }).join('')
/**
 * `i` is there for painters that take turns, such as flowers that change colour by `i % 3`. A
 * painter may leave out the arguments it has no use for.
 */
type Thing = (x: number, y: number, scale: number, i: number) => string

/** Land from a wavy line down. */
export const ridge = (y: number, [a, b, c]: [number, number, number], colors: Stop[], shade: string, depth = 500) =>
  hills(
    `M-40,${y - a} C90,${y - a - 50} 210,${y - b + 30} 375,${y - b} S650,${y - c - 40} 790,${y - c} V${y + depth} H-40Z`,
    colors,
    6,
    shade,
  )

/**
 * The bank goes first and is larger than the surface, so its rim stays visible. As it also sits 3
 * lower, the rim is 11 wide at the near side and 5 at the far side. The two white strokes are
 * measured by the radii and so fit a pond of any size.
 */
export const water = (x: number, y: number, rx: number, ry: number, colors: Stop[], bank: string) =>
  oval(x, y + 3, rx + 10, ry + 8, bank) +
  oval(x, y, rx, ry, gradient(colors)) +
  line(`M${x - rx * 0.5},${y - ry * 0.2} h${rx * 0.4} M${x},${y + ry * 0.3} h${rx * 0.45}`, '#fff', 3, 'opacity=".5"')

/** Three colours of a blade, from its tip down. */
export type Blades = [string, string, string]
/** A fan of long blades that grows from the point. */
export const blades = (x: number, y: number, height: number, leans: number[], colors: Blades) =>
  leans
    .map((lean, i) => {
      // A blade has 70 to 100 percent of the full height, with its lean as the seed, so the blades
      // of a fan differ. The foot moves by only a quarter of the lean: a lean of -60 puts the tip
      // 60 to the left and the foot 15, which spreads the fan from a narrow base.
      const [tall, foot] = [height * (0.7 + 0.3 * chance(i, lean)), x + lean * 0.25]
      // The width follows the full height and not the blade's own, so short blades look sturdier.
      // `bend` is the height of both control points, 60 percent of the way up.
      const [half, bend] = [height * 0.06, y - tall * 0.6]
      // Goes up the left side to the tip and down the right. The control points stand nearly above
      // the foot, so a blade rises straight and leans only further up. The factor 1.4 pushes the
      // right side out a little and gives the blade a belly.
      return path(
        `M${foot - half},${y} Q${foot - half},${bend} ${x + lean},${y - tall} Q${foot + half * 1.4},${bend} ${foot + half},${y}Z`,
        gradient(colors),
        `stroke="${colors[2]}" stroke-width="1.2"`,
      )
    })
    .join('')

/**
 * `w` is half the width at the foot. The second path lies over the right flank and darkens it, as
 * if the light came from the left, where the suns of the other lands stand too.
 */
const peak = (x: number, y: number, w: number, h: number) =>
  path(
    `M${x - w},${y} L${x - 12},${y - h} Q${x},${y - h - 12} ${x + 12},${y - h} L${x + w},${y}Z`,
    gradient(['#ffffff', [0.35, '#e4efff'], '#8fa8d8']),
  ) +
  path(
    `M${x + 6},${y - h - 4} L${x + w},${y} H${x + w * 0.15} L${x + w * 0.22},${y - h * 0.5}Z`,
    '#5f74b8',
    'opacity=".3"',
  )
/**
 * The snow is drawn around a foot at 0,0 and then moved and scaled like the tree beneath it. Its
 * numbers have to fit the outline that `pine` draws, so a change of that shape needs one here.
 */
const snowPine = (x: number, y: number, scale: number) =>
  pine(x, y, scale) +
  group(
    `transform="translate(${x} ${y}) scale(${scale})"`,
    path(
      'M0,-110 Q8,-96 17,-80 Q8,-74 2,-80 Q-8,-72 -17,-80 Q-8,-96 0,-110Z M-27,-42 Q0,-30 27,-42 Q0,-22 -27,-42Z',
      '#fff',
    ),
  )
/**
 * The head spans 104 to 74 above the foot and is drawn last, so it hides the end of the stem at
 * 92.
 */
const cattail = (x: number, y: number, scale: number) =>
  blades(x, y, 80 * scale, [-22, 16, -6], ['#b7d468', '#74a648', '#467a3c']) +
  line(`M${x},${y} v${-92 * scale}`, '#5f8a3c', 3 * scale) +
  box(x - 5 * scale, y - 104 * scale, 10 * scale, 30 * scale, 9, '#8a5230')
/**
 * Every seventh, beginning with the first, is a sparkle: `i` 0, 7, 14 and so on to 56, nine of the
 * 60. The scale is left unused, because it grows toward the viewer and would make the low stars
 * larger.
 */
const stars = (bottom: number) =>
  strewn(60, 16, bottom, 5, (x, y, _, i) =>
    i % 7 ? dot(x, y, 1.6, '#fff', 'opacity=".7"') : sparkle(x, y, 8, '#fff8d8'),
  )
/**
 * Two hex digits of opacity are appended to the colour: none at one end, about half (88) at 65
 * percent and a fifth (33) at the other end. So the colour must be given as # and six digits; a
 * name or the short form would no longer be a valid colour.
 */
const aurora = (y: number, color: string) =>
  path(
    `M-20,${y} C150,${y - 90} 300,${y + 60} 470,${y - 30} S700,${y - 70} 780,${y - 20} v-170 C600,${y - 260} 300,${y - 80} -20,${y - 190}Z`,
    gradient([`${color}00`, [0.65, `${color}88`], `${color}33`]),
  )
/**
 * The glow is centred half the height above the foot and comes first, so that it shines from
 * behind the cap.
 */
const toadstool = (x: number, y: number, size: number) =>
  glowing(x, y - size / 2, size, '#8ff6f2', 0.6) + prop('mushroom', x, y, size, 200)
/**
 * Shared by the trees behind the clearing and those of the land beside it, which have to match
 * where the two pictures meet.
 */
const NIGHT_LEAVES = ['#3f7f86', '#27596b', '#1c3f58']
/**
 * Strewn flowers take turns with `i % 3`, so a fourth colour would not show among them until that
 * 3 is raised as well.
 */
const PETALS = ['#ffffff', '#ff9ec4', '#ffd84e']

/** Three rows of trees, none of which reaches an edge. */
const woods = (draw: Thing) =>
  [150, 400, 610, 240, 500, 150, 600, 610].map((x, i) =>
    draw(x, [620, 634, 612, 730, 760, 900, 930, 1400][i]!, [1.2, 1.1, 1.3, 1.4, 1.45, 1.6, 1.65, 1.9][i]!, i),
  )

/**
 * `sun`, `far`, `back`, `front`, `strewn` and `beside` hold finished markup, made once when the
 * module loads. The other fields are just colours, which the functions at the end turn into
 * shapes.
 */
interface Land {
  /**
   * A stop is a bare colour or a pair that also fixes its place, such as the 0.55 in the sky of
   * the dunes.
   */
  sky: Stop[]
  /** Stands over the clearing only. */
  sun?: string
  /** What lies behind the ground. */
  far: string[]
  /**
   * Fills everything from the wavy line down. The shape ends at 545 + 1148 = 1693, beyond the
   * lower edge at 1668, so no gap can show there.
   */
  ground: Stop[]
  /**
   * Goes to `ridge` along with the ground colours, and also tints the faint specks on the
   * clearing.
   */
  shade: string
  /**
   * Both make the gradient of the clearing. The second is used again, faintly, for a larger oval
   * beneath it, which softens the border toward the ground.
   */
  clearing: [string, string]
  /** What stands behind the clearing, and what before it. */
  back: string[]
  /**
   * Covers whatever is strewn, and is in turn covered by the near edge. Its things stand at y 990
   * or lower in the picture, clear of those behind the clearing.
   */
  front: string[]
  /** What is strewn over the whole land, and what stands beside the clearing in a wide window. */
  strewn: string
  /**
   * What crosses x 0 or 750 here meets its mirror image or the main picture at the seam. The night
   * wood therefore repeats the two great trees of its `back`, with the same place, size and
   * colours; otherwise they would be cut in half.
   */
  beside: string[]
  /** Of the tall grass, and of the near edge. */
  blades: Blades
}

/**
 * In the same order as the list of grounds: meadow, marsh, dunes, snowfield, night wood. Within
 * each list the things go from far to near, and a new one belongs where its depth puts it. Small
 * offsets by index keep rows from looking ruled: the three flowers behind the meadow's clearing
 * stand at 585, 594 and 603.
 */
export const lands: Land[] = [
  {
    sky: ['#5fb8f5', '#a6dcfb', '#eaf8f0'],
    sun: glowing(200, 370, 200),
    far: [
      cloud(560, 420, 0.9),
      cloud(210, 400, 0.6),
      cloud(420, 130, 1.2),
      ridge(500, [20, 30, 50], ['#b5e0c8', '#8fcdaa'], '#4a8a70'),
      ...[70, 250, 300, 520, 660].map((x, i) => pine(x, 505 + 6 * (i % 2), 0.55)),
    ],
    ground: ['#b0e27c', [0.3, '#86c95a'], '#4f9e3c'],
    shade: '#24602a',
    clearing: ['#f3e3a0', '#ddc47a'],
    back: [
      tree(120, 575, 1.25),
      tree(640, 580, 1.4),
      tree(540, 545, 0.8),
      bush(240, 560, 0.7),
      rock(500, 600, 0.6),
      ...[210, 330, 430].map((x, i) => flower(x, 585 + 9 * i, PETALS[i]!, 0.9)),
    ],
    front: [prop('sunflower', 650, 1030, 96), prop('wood', 560, 1250, 130)],
    strewn:
      strewn(36, 900, 1600, 1, (x, y, scale) => grass(x, y, scale)) +
      strewn(26, 900, 1560, 3, (x, y, scale, i) => flower(x, y, PETALS[i % 3]!, scale * 1.1)),
    beside: [
      ...woods((x, y, scale, i) => (i % 3 ? tree(x, y, scale) : pine(x, y, scale * 1.2))),
      bush(250, 1010, 1.2),
      rock(520, 960, 1.1),
      prop('sunflower', 430, 1150, 110),
    ],
    blades: ['#c4ec72', '#6fbf44', '#35822f'],
  },
  {
    sky: ['#7fb4c8', '#cfe3cf', '#fff0c8'],
    sun: glowing(220, 440, 220, '#fff2c0'),
    far: [
      cloud(580, 410, 0.8, 0.6),
      ridge(490, [10, 20, 30], ['#a9c9b4', '#8db6a0'], '#4a7a6a'),
      box(0, 488, WIDTH, 80, 0, gradient(['#d8efe0', '#6fb7b8'])),
      ...[90, 300, 470, 700].map(x => tree(x, 494, 0.55, ['#9cc4a4', '#7bab8c', '#6a9a80'])),
    ],
    ground: ['#a2c46e', [0.3, '#6fa258'], '#3c7450'],
    shade: '#1f4a38',
    clearing: ['#c9b680', '#a8935e'],
    back: [
      tree(644, 590, 1.6, ['#8fbf7a', '#4f9460', '#36734e']),
      water(250, 570, 150, 24, ['#bfeae0', '#58adb4'], '#5f7a48'),
      ...[110, 135, 400, 430, 540].map((x, i) => cattail(x, 575 + 8 * (i % 2), 0.8)),
      prop('lotus', 260, 580, 48),
    ],
    front: [
      water(540, 1010, 180, 52, ['#a6e0d8', '#3f97a6'], '#55703f'),
      oval(620, 1020, 34, 12, '#5fb04a'),
      prop('lotus', 540, 1020, 76),
      water(250, 1330, 220, 70, ['#a6e0d8', '#3f97a6'], '#55703f'),
      prop('lotus', 300, 1345, 90, 300),
      ...[700, 420, 480].map((x, i) => cattail(x, 1040 + 170 * i, 1.4)),
    ],
    strewn: strewn(24, 900, 1600, 7, (x, y, scale) => grass(x, y, scale)),
    beside: [
      ...woods((x, y, scale) => tree(x, y, scale, ['#8fbf7a', '#4f9460', '#36734e'])),
      water(400, 900, 220, 46, ['#bfeae0', '#58adb4'], '#5f7a48'),
      water(300, 1180, 220, 56, ['#a6e0d8', '#3f97a6'], '#55703f'),
      prop('lotus', 370, 1190, 90),
      prop('lotus', 330, 905, 70, 300),
      ...[190, 610, 100, 500].map((x, i) => cattail(x, 920 + 90 * i, 1.3)),
    ],
    blades: ['#d2dc7c', '#7fae4e', '#3a6f44'],
  },
  {
    sky: ['#7a6cc4', [0.55, '#f79a7a'], '#ffe2a0'],
    sun: glowing(230, 450, 230, '#fff0b0') + dot(230, 455, 58, '#fff4c4'),
    far: [
      cloud(570, 410, 0.75, 0.8, ['#ffe2c8', '#ffc0a0', '#f09a8c']),
      path('M470,510 L500,430 H570 L585,465 H640 L670,510Z', gradient(['#d9805e', '#c06a52'])),
      ridge(510, [10, 20, 10], ['#f2ad6c', '#dc8a52'], '#8a4420'),
    ],
    ground: ['#ffdb94', [0.3, '#f3bf70'], '#d68e48'],
    shade: '#8a4420',
    clearing: ['#ffeab8', '#f8d48c'],
    back: [
      prop('palm-tree', 110, 585, 190),
      prop('cactus', 630, 580, 130),
      prop('cactus', 520, 545, 66),
      prop('rock', 270, 565, 60),
    ],
    front: [prop('cactus', 660, 1040, 150), prop('bone', 470, 990, 56), prop('amphora', 560, 1300, 130)],
    strewn: strewn(22, 890, 1600, 9, (x, y, scale) =>
      line(`M${x},${y} q${26 * scale},-12 ${52 * scale},0 t${52 * scale},0`, '#c98340', 3, 'opacity=".45"'),
    ),
    beside: [
      ...woods((x, y, scale, i) =>
        prop(i % 4 === 1 ? 'palm-tree' : i % 4 === 3 ? 'rock' : 'cactus', x, y, (i % 2 ? 150 : 120) * scale),
      ),
      water(380, 1080, 210, 50, ['#c8f4f2', '#4fb4c8'], '#e2a860'),
      prop('camel', 470, 900, 190),
    ],
    blades: ['#fbe79a', '#d9b04e', '#9a6a2c'],
  },
  {
    sky: ['#27407f', '#5f86c8', '#d2e4f8'],
    far: [
      stars(420),
      aurora(420, '#6ff2c0'),
      aurora(300, '#c29cff'),
      peak(120, 540, 190, 150),
      peak(620, 540, 210, 170),
      peak(380, 540, 170, 105),
    ],
    ground: ['#ffffff', [0.3, '#e2eefc'], '#a9c4ec'],
    shade: '#5f7ab8',
    clearing: ['#d4e6fa', '#b9d3f3'],
    back: [...[70, 165, 570, 680].map((x, i) => snowPine(x, 580 - 20 * (i % 3 ? 1 : 0), i % 3 ? 1 : 1.5))],
    front: [water(530, 1290, 200, 56, ['#e2fbff', '#8fd0f0'], '#ffffff'), prop('snowman-without-snow', 650, 1040, 130)],
    strewn:
      strewn(16, 900, 1600, 11, (x, y, scale) => oval(x, y, 60 * scale, 12 * scale, '#fff', 'opacity=".7"')) +
      strewn(70, 300, 1600, 13, (x, y, scale) => dot(x, y, 2.6 * scale, '#fff', 'opacity=".85"')),
    beside: [
      ...woods((x, y, scale) => snowPine(x, y, scale * 1.15)),
      water(380, 1090, 220, 52, ['#e2fbff', '#8fd0f0'], '#ffffff'),
      prop('penguin', 300, 1010, 110),
      prop('penguin', 370, 1020, 84),
    ],
    blades: ['#ffffff', '#a9d4e2', '#5a8caa'],
  },
  {
    sky: ['#141a48', '#2c3478', '#55609f'],
    sun: glowing(250, 420, 200, '#d8e8ff', 0.6) + dot(250, 420, 42, '#fff6d6'),
    far: [
      stars(480),
      ...[0, 130, 380, 480, 590, 750].map((x, i) => tree(x, 545, 1 + 0.3 * (i % 2), ['#3a4f8a', '#2c3c74', '#243264'])),
    ],
    ground: ['#3f8a84', [0.3, '#2b6670'], '#16344e'],
    shade: '#0c1c38',
    clearing: ['#8fb8a8', '#5f9490'],
    back: [
      tree(0, 604, 2.2, NIGHT_LEAVES),
      tree(750, 604, 2.2, NIGHT_LEAVES),
      toadstool(215, 590, 54),
      toadstool(545, 600, 66),
    ],
    front: [toadstool(660, 1030, 110), toadstool(580, 1040, 60), toadstool(520, 1320, 120)],
    strewn:
      strewn(20, 900, 1600, 15, (x, y, scale) =>
        blades(x, y, 26 * scale, [-12, 0, 12], ['#5fb0a0', '#357f80', '#245a68']),
      ) + strewn(30, 470, 1500, 17, (x, y, scale) => glowing(x, y, 15 * scale, '#f2ff9a') + dot(x, y, 2.2, '#fcffd8')),
    beside: [
      ...[0, 750].map(x => tree(x, 604, 2.2, NIGHT_LEAVES)),
      ...woods((x, y, scale) => tree(x, y, scale * 1.2, NIGHT_LEAVES)),
      toadstool(300, 960, 110),
      toadstool(380, 980, 70),
      toadstool(560, 1200, 130),
    ],
    blades: ['#8fe6c8', '#3a9a94', '#1c4c64'],
  },
]

/** Tall blades along the lower edge. */
export const nearEdge = (colors: Blades) =>
  Array.from({ length: 9 }, (_, i) =>
    blades(i * 94, HEIGHT + 10, 190 + 14 * (i - 4) ** 2, [-70, 60, -35, 30, 0], colors),
  ).join('')

/** The same at the edges of the clearing and of the land beside it, which is mirrored there. */
const country = (land: Land, ...things: string[]): Drawing =>
  scene(
    WIDTH,
    HEIGHT,
    sky(WIDTH, 560, land.sky),
    ...land.far,
    ridge(545, [10, 22, 6], land.ground, land.shade, HEIGHT - 520),
    ...things,
  )

/** All but the foreground. */
export const distance = (land: Land): Drawing =>
  country(
    land,
    land.sun ?? '',
    oval(TRAP.x, TRAP.y, 318, 142, land.clearing[1], 'opacity=".4"'),
    oval(TRAP.x, TRAP.y, 286, 122, gradient(land.clearing), soft(5, { dark: 0.12, light: 0.3 })),
    strewn(9, TRAP.y - 70, TRAP.y + 80, 21, (x, y) => oval(180 + x / 2, y, 7, 3.5, land.shade, 'opacity=".18"')),
    ...land.back,
  )

/**
 * Reuses the markup of `distance` as its lowest layer, so the picture with a foreground and the
 * one without agree in all that lies behind. The near edge must come last. Its fans are 190 high
 * in the middle and 190 + 14 * 16 = 414 at the sides, so they frame the view and leave its centre
 * open.
 */
export const groundPicture = (land: Land): Drawing =>
  scene(WIDTH, HEIGHT, distance(land).svg, land.strewn, ...land.front, nearEdge(land.blades))

/**
 * Shares `country`, `strewn` and the near edge with the main picture, so that horizon, ground and
 * grass run on across the seam. Sun and clearing are left out because they must appear only once.
 * `back` and `front` are missing too, so anything there that reaches an edge needs its counterpart
 * in `beside`.
 */
export const besideGround = (land: Land): Drawing => country(land, land.strewn, ...land.beside, nearEdge(land.blades))
