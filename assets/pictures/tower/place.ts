/*
 * Draws a tower in layers that are meant to be stacked: storeys in three states, roof, ground, sky
 * and banks of cloud. A storey is built from one stone color, from which wall, trim and ledge mix
 * their own shades. Sky and clouds are lists of parts in screen coordinates, and band cuts out the
 * strip a picture needs, so the side picture can reuse the same parts and match the others at its
 * edge.
 */
import {
  box,
  bush,
  carved,
  cloud,
  dot,
  drawing,
  flower,
  glow,
  glowing,
  gold,
  gradient,
  grass,
  group,
  hills,
  island,
  line,
  mix,
  path,
  pine,
  scene,
  soft,
  sparkle,
  tree,
} from '../../kit/draw'
import { within } from '../../kit/draw/framed-land'
import { chance } from '../../kit/effects/motions'
import type { Pictures } from '../../kit/recipe'
import { OVERHANG } from '../../totems/scenes'
import { BANK_Y, DOOR_X, FLOOR_Y, STOREY } from '../../tower/layout'

const HEIGHT = 1334 + 2 * OVERHANG
/**
 * Leaves 20 free on both sides, so the ledge, which takes the full width, juts out beyond the
 * wall.
 */
const WALL = { x: 20, width: STOREY.width - 40 }
const BLOCK = { width: 77, height: 35.4 }

interface Light {
  stone: string
  /** Of door and window, from the middle outward. */
  inside: [string, string]
  /**
   * Adds the glow round door and window, and turns the keystone and the rim of the sign golden.
   */
  is_lit: boolean
}

/**
 * half is both half the width and the radius of the round top, and top is the crown. arch(72, 66,
 * 19, 130) goes from 53,130 up to 85, over to 91,85 and back down. bottom must lie below top +
 * half.
 */
const arch = (x: number, top: number, half: number, bottom: number) =>
  `M${x - half},${bottom} V${top + half} A${half},${half} 0 0 1 ${x + half},${top + half} V${bottom}Z`
const bevel = (r: number) => soft(r, { shade: '#3a2a3c', dark: 0.35, light: 0.55 })
/**
 * The last two digits of a color are its opacity: light at the left edge, clear from 0.2 to 0.7,
 * then dark to the right. Laid over the flat blocks, it makes the wall look round.
 */
const roundness = gradient(['#ffffff44', [0.2, '#ffffff00'], [0.7, '#2a1c4400'], '#2a1c4466'], [0, 0, 1, 0])

function wall(stone: string, rows: number): string {
  const blocks = Array.from({ length: rows * 8 }, (_, i) => {
    // Eight blocks make a row, and odd rows move left by half a block. Block 9 is the second of
    // row 1, so its x is 20 + 77 * 0.5 = 58.5. The first block of such a row starts outside the
    // wall and is cut by the clip.
    const row = Math.floor(i / 8)
    const x = WALL.x + BLOCK.width * ((i % 8) - (row % 2) / 2)
    const color = mix(stone, chance(i) < 0.5 ? '#ffffff' : '#5a4660', 0.16 * chance(i, 1))
    return box(x + 1.5, BLOCK.height * row + 1.5, BLOCK.width - 3, BLOCK.height - 3, 7, color)
  })
  const whole = (fill: string) => box(WALL.x, 0, WALL.width, BLOCK.height * rows, 0, fill)
  // The dark fill underneath shows as mortar in the gaps of 3 between blocks, and the shading has
  // to come last to cover both.
  return within(
    WALL.x,
    0,
    WALL.width,
    BLOCK.height * rows,
    0,
    whole(mix(stone, '#3a2a3c', 0.35)),
    group(bevel(1.4), ...blocks),
    whole(roundness),
  )
}

function ledge(stone: string, y: number): string {
  const face = gradient([mix(stone, '#ffffff', 0.45), stone, mix(stone, '#3a2a3c', 0.3)])
  const joints = Array.from({ length: 7 }, (_, i) => `M${72.5 * (i + 1)},${y + 5} v22`).join('')
  return box(0, y, STOREY.width, 32, 10, face, bevel(2)) + line(joints, '#3a2a3c', 2, 'opacity=".2"')
}

/**
 * A leaf sits every 13 along the stem, to the right and left in turn, each 0.35 smaller than the
 * one before. Length 110 gives 8 leaves, the last with radius 5.55. From length 312 on, the radius
 * would fall below zero.
 */
const ivy = (x: number, length: number) =>
  line(`M${x},0 q-10,${length / 3} 0,${length / 2} t0,${length / 2}`, '#3f7a34', 3) +
  Array.from({ length: Math.floor(length / 13) }, (_, i) =>
    dot(x + (i % 2 ? 7 : -8), 8 + 13 * i, 8 - i * 0.35, gradient(['#8fd06a', '#4c9a37'])),
  ).join('')

/**
 * Door and window are two arches each, the trim first and the opening over it, 16 smaller round
 * the door and 8 round the window. The ledge is painted last and starts 4 above FLOOR_Y, so it
 * hides the foot of the door.
 */
function storey({ stone, inside, is_lit }: Light) {
  const trim = gradient([mix(stone, '#ffffff', 0.5), mix(stone, '#3a2a3c', 0.12)])
  const depth = glow(inside, [0.5, 0.75, 0.75])
  return drawing(
    STOREY.width,
    STOREY.height,
    wall(stone, 6),
    box(WALL.x, 0, WALL.width, 26, 0, gradient(['#2a1c4466', '#2a1c4400'])),
    is_lit ? glowing(DOOR_X, 140, 130, '#ffd36a', 0.6) + glowing(72, 96, 60, '#ffd36a', 0.7) : '',
    path(arch(DOOR_X, 40, 78, FLOOR_Y), trim, bevel(2.4)),
    path(arch(DOOR_X, 56, 62, FLOOR_Y), depth, carved(4)),
    path(`M${DOOR_X - 14},34 h28 l-4,26 h-20Z`, is_lit ? gradient(gold) : trim, bevel(1.4)),
    path(arch(72, 58, 27, 138), trim, bevel(1.6)),
    path(arch(72, 66, 19, 130), depth, carved(2)),
    line('M72,67 V129 M54,98 H90', '#5a3720', 3),
    box(292, 94, 260, 100, 16, mix(stone, '#2a1c34', 0.5), carved(3)),
    box(
      332,
      36,
      180,
      46,
      12,
      gradient(['#5a3720', '#3d2311']),
      `stroke="${is_lit ? '#f0b94a' : '#8d8698'}" stroke-width="3"`,
    ),
    ivy(34, 110),
    ivy(542, 70),
    ledge(stone, FLOOR_Y - 4),
  )
}

const STONE = '#dcc5a0'

const roof = drawing(
  STOREY.width,
  300,
  line('M290,70 V8', '#7d4520', 6),
  path(
    'M292,8 C320,0 330,24 362,16 L346,32 L362,48 C330,54 320,32 292,42Z',
    gradient(['#ff8a6a', '#dc4232']),
    soft(1.6),
  ),
  path(
    'M290,56 C250,160 150,230 30,268 H550 C430,230 330,160 290,56Z',
    gradient(['#8fb4ff', '#5a64d8', '#43389c'], [0, 0, 1, 1]),
    bevel(4),
  ),
  line('M232,146 Q290,166 348,146 M176,194 Q290,224 404,194 M106,236 Q290,270 474,236', '#2f2878', 3, 'opacity=".4"'),
  dot(290, 62, 15, gradient(gold), soft(2)),
  ledge(STONE, 268),
)

/** The peak that the tower stands on. */
const ground = scene(
  750,
  600,
  pine(52, 92, 0.8),
  tree(700, 100, 0.72),
  hills(
    'M4,190 C10,80 60,50 150,46 H600 C690,50 740,80 746,190 V600 H4Z',
    ['#a4dc78', [0.356, '#6fb848'], [0.711, '#4f9a3a']],
    5,
  ),
  ...[0, 1, 2, 3]
    .map(i => box(215 - 12 * i, 48 + 22 * i, 140 + 24 * i, 26, 8, gradient(['#f0e2c6', '#b9a07c']), bevel(2)))
    .reverse(),
  bush(110, 84, 0.8),
  bush(620, 86, 0.9),
  ...[150, 430, 500, 560].map(
    (x, i) => flower(x, 104 + 16 * (i % 2), i % 2 ? '#ffffff' : '#ff9ac0') + grass(x + 28, 122),
  ),
  // Only tall screens see what grows further down.
  tree(92, 290, 0.8),
  bush(250, 262, 0.9),
  bush(500, 284, 0.8),
  pine(650, 280, 0.9),
  ...[170, 340, 410, 570].map(
    (x, i) => flower(x, 222 + 30 * (i % 2), i % 2 ? '#ff9ac0' : '#ffffff') + grass(x + 30, 240),
  ),
)

const PEACH = ['#fff6f0', '#ffe6e0', '#e6d2f0']
/**
 * Six clouds, 150 apart, start at shift. y is also an argument of chance, so moving a row can
 * change its pattern too.
 */
const row = (y: number, scale: number, shift: number, colors?: string[]) =>
  Array.from({ length: 6 }, (_, i) =>
    cloud(shift + 150 * i, y + 26 * chance(i, y), scale * (0.85 + 0.3 * chance(i, 2)), 1, colors),
  ).join('')

/** In the places of the common screen. */
const cloudsBelow = [
  row(BANK_Y + 96, 1.3, 0, PEACH),
  row(BANK_Y + 170, 1.6, -60),
  box(0, BANK_Y + 190, 750, 260, 0, '#e4f0fb'),
  row(BANK_Y + 270, 1.8, 10),
  row(BANK_Y + 390, 1.9, -50),
]
/** Upside down, so that their round sides hang over the tower. */
const cloudsAbove = [
  group('transform="scale(1 -1)"', row(-34, 1.2, -20, PEACH), row(20, 1.6, 30)),
  box(0, -OVERHANG, 750, OVERHANG - 30, 0, '#e4f0fb'),
  group('transform="scale(1 -1)"', row(60, 1.7, -40), row(140, 1.7, 20)),
]

const sky = [
  box(
    0,
    -OVERHANG,
    750,
    HEIGHT,
    0,
    gradient(['#5f8fe8', [0.35, '#7cc0f5'], [0.62, '#c4e6fa'], [0.78, '#ffe2c8'], '#ffd0b8']),
  ),
  hills(
    'M-20,1040 L50,900 L120,990 L240,860 L380,1010 L520,890 L620,980 L700,880 L770,1030 V1300 H-20Z',
    ['#b4b8ec', '#dcd4f2'],
    4,
    '#6a64b0',
  ),
  cloud(40, 420, 0.7, 0.8),
  cloud(720, 620, 0.8, 0.8),
  cloud(380, 250, 1, 0.7),
  island(34, 660, 0.36, pine(0, 0, 0.8)),
  island(716, 790, 0.32, tree(0, 0, 0.8)),
  island(400, 560, 0.7, tree(-20, 0, 0.7), pine(34, 4, 0.6)),
  row(1060, 1, 20, PEACH),
  box(0, 1080, 750, 420, 0, PEACH[2]!),
]

/**
 * Shifts the parts so that top becomes the upper edge. With top -OVERHANG they move down by
 * OVERHANG; with BANK_Y, what lies at BANK_Y lands at 0.
 */
const band = (top: number, height: number, parts: string[]) =>
  scene(750, height, group(`transform="translate(0 ${-top})"`, ...parts))

/**
 * The box keeps 12 free at the sides and 10 above and below. The widest stroke, 18, spreads 9
 * outward and still fits.
 */
const outline = (width: number, color: string, opacity: number) =>
  box(
    12,
    10,
    STOREY.width - 4,
    STOREY.height,
    16,
    'none',
    `stroke="${color}" stroke-width="${width}" opacity="${opacity}"`,
  )
const frame = drawing(
  STOREY.width + 20,
  STOREY.height + 20,
  outline(18, '#ffd23e', 0.25),
  outline(8, '#f0a52e', 1),
  outline(3.5, '#fff6c8', 1),
  sparkle(16, 14, 14),
  sparkle(584, 246, 12),
)

const folder = 'res/icon/trialtower'
/**
 * The sky and cloud strips use the same lists as the side picture, so a change to one of them
 * shows in both places.
 */
export default {
  [`${folder}/tower1.png`]: storey({ stone: '#ecd6ae', inside: ['#ff9a5a', '#6a2448'], is_lit: true }),
  [`${folder}/tower2.png`]: storey({ stone: STONE, inside: ['#fff6c8', '#ffb43c'], is_lit: true }),
  [`${folder}/tower3.png`]: storey({ stone: '#9c9cb8', inside: ['#4a4470', '#221c38'], is_lit: false }),
  [`${folder}/frame.png`]: frame,
  [`${folder}/roof.png`]: roof,
  [`${folder}/ground.png`]: ground,
  [`${folder}/sky.png`]: band(-OVERHANG, HEIGHT, sky),
  [`${folder}/side.png`]: band(-OVERHANG, HEIGHT, [...sky, ...cloudsAbove, ...cloudsBelow]),
  [`${folder}/clouds_above.png`]: band(-OVERHANG, OVERHANG + 130, cloudsAbove),
  [`${folder}/clouds_below.png`]: band(BANK_Y, 1334 + OVERHANG - BANK_Y, cloudsBelow),
} as Pictures
