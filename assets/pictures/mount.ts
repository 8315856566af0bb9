/*
 * Draws the scenery and cards for mounts. One builder makes wide meadows, which differ in their
 * sky and in what stands on the grass; the other makes upright cards tinted by a single colour. A
 * table holds the pictures with fixed names, and a loop then adds two cards for each quality after
 * the first. The export comes after that loop, once the table is full.
 */
import { MOUNT_QUALITIES } from '../../src/declarations/features/mounts'
import {
  box,
  bush,
  centred,
  cloud,
  drawing,
  flower,
  fluentAt,
  glowing,
  gold,
  gradient,
  grass,
  group,
  hills,
  line,
  mix,
  oval,
  pine,
  qualities,
  rays,
  type Stop,
  sky,
  soft,
  sparkle,
  tree,
} from '../kit/draw'
import { framedLand, within } from '../kit/draw/framed-land'
import type { Drawing, Pictures } from '../kit/recipe'
import { CARD, PASTURE, PLINTH } from '../kit/stable'

const wood = gradient(['#d9a266', '#a8693a'])
/**
 * `y` is the ground: posts reach from 50 above it to 4 below and are painted over the rails. The
 * rails follow the width of the pasture, but the posts are always 11, at 62 apart, so a wider
 * pasture needs more of them.
 */
const fence = (y: number) =>
  group(
    soft(1.4, { light: 0.4 }),
    box(0, y - 38, PASTURE.width, 8, 3, wood),
    box(0, y - 20, PASTURE.width, 8, 3, wood),
    ...Array.from({ length: 11 }, (_, i) => box(14 + 62 * i, y - 50, 13, 54, 5, wood)),
  )

/** A fenced meadow at some hour of the day. */
function meadow(heaven: Stop[], above: string[], ...things: string[]): Drawing {
  const { width } = PASTURE
  // Painted from back to front. The nearer hill follows the pines so that it passes in front of
  // them, and the bushes and flowers follow `things` to stay in the foreground. The pines
  // alternate between scale 0.7 and 0.9.
  return framedLand(
    PASTURE,
    sky(width, 220, heaven),
    ...above,
    hills('M-40,150 C80,100 180,130 280,146 C400,110 540,104 700,150 L700,260 L-40,260Z', ['#a5d9c0', '#8ccf9c']),
    ...[34, 92, 330, 470, 610].map((x, i) => pine(x, 176, 0.7 + 0.2 * (i % 2))),
    hills('M-40,184 C120,164 420,166 700,180 L700,400 L-40,400Z', ['#a4dc78', '#7cc24e', '#5fa63e']),
    fence(190),
    ...things,
    bush(14, 384, 0.9),
    bush(640, 386, 1),
    flower(366, 350, '#ff9ac0', 1.3),
    flower(28, 300, '#ffffff', 1.2),
  )
}

const DAY: Stop[] = ['#6cc3f6', '#b6e6fb', '#fff4d4']
const clouds = [cloud(90, 100, 0.55), cloud(330, 86, 0.45), cloud(560, 60, 0.6)]
/**
 * The first oval is 4 wider and 5 lower than the sand, so it shows as a darker rim beneath it.
 */
const ring = [
  oval(196, 330, 164, 30, '#b8945a', 'opacity=".55"'),
  oval(196, 325, 160, 28, gradient(['#f0dca4', '#d8b878'])),
  oval(190, 328, 104, 13, '#7a5428', 'opacity=".25"'),
]
/**
 * Every place gives two parts, grass first, so the carrot is painted over its tuft. For 36,262 the
 * grass goes to 20,272.
 */
const carrots = [
  [36, 262],
  [200, 286],
  [356, 262],
  [214, 356],
].flatMap(([x, y]) => [grass(x! - 16, y! + 10, 1.3), fluentAt('carrot', 34, x!, y!)])

/** A card of a color: a mount stands in its light at `ground`; the plates are for words, by their top and height. */
function frame(
  { width, height }: typeof CARD,
  color: string,
  ground: number,
  plates: [y: number, height: number][],
  ...marks: string[]
): Drawing {
  const middle = width / 2
  const dark = mix(color, '#2e1a0c', 0.72)
  // Boxes nest inwards, and the gold one starts 2 before the window, leaving a thin gold line. The
  // light is centred 70 above `ground`, and the floor's far edge lies 20 above it. `marks` come
  // after the window, so they lie over the plates too.
  return drawing(
    width,
    height,
    box(0, 3, width, height - 3, 24, mix(color, '#3a1c08', 0.62)),
    box(
      2,
      1,
      width - 4,
      height - 7,
      22,
      gradient([mix(color, '#ffffff', 0.45), color, mix(color, '#5a2a10', 0.25)]),
      soft(2),
    ),
    box(8, 8, width - 16, height - 20, 16, gradient(gold)),
    within(
      10,
      10,
      width - 20,
      height - 24,
      14,
      sky(width, height, [mix(color, '#ffffff', 0.3), mix(color, '#ffffff', 0.8)]),
      rays(middle, ground - 70, 200, 14, '#ffffff'),
      glowing(middle, ground - 70, 100),
      oval(middle, ground + 70, width, 90, gradient([mix(color, '#ffffff', 0.45), color])),
      oval(middle, ground, 66, 9, dark, 'opacity=".25"'),
      ...plates.map(([y, tall]) => box(0, y, width, tall, 0, dark, 'opacity=".92"')),
    ),
    ...marks,
  )
}

/**
 * Starts 12 below the ground at 182 that the smaller cards use, so the plate stays clear of the
 * mount's feet.
 */
const NAME_BELOW: [number, number][] = [[194, 40]]
const pictures: Pictures = {
  'res/icon/mount/paddock.png': meadow(DAY, [glowing(196, 150, 170), ...clouds], ...ring),
  'res/icon/mount/pasture.png': meadow(DAY, clouds, ...carrots),
  'res/icon/mount/showground.png': meadow(
    ['#8f9cf0', '#e6b8f0', '#ffe2c4'],
    [rays(196, 200, 300), sparkle(60, 92, 8), sparkle(340, 84, 6)],
    ...ring,
  ),
  'res/icon/mount/welcome.png': meadow(
    DAY,
    clouds,
    tree(80, 260, 1.5),
    tree(584, 250, 1.3),
    oval(330, 316, 190, 34, gradient(['#f0dca4', '#d8b878'])),
    fluentAt('hut', 230, 330, 220),
    fluentAt('sheaf-of-rice', 84, 196, 300),
    fluentAt('basket', 76, 462, 306),
    fluentAt('carrot', 50, 456, 284),
  ),
  'res/icon/mount/advance_quality_unknow.png': frame(
    PLINTH,
    qualities[0]!.frame,
    182,
    NAME_BELOW,
    centred('?', PLINTH.width / 2, 108, { font: 'digits', size: 110, fill: '#ffffff', outline: '#6a5a48', stroke: 12 }),
  ),
  'mount_view/cancel.png': drawing(
    86,
    86,
    oval(43, 43, 26, 26, 'none', 'stroke="#8a6238" stroke-width="7"'),
    line('M25,61 L61,25', '#8a6238', 7),
  ),
}
// The entries are numbered before the first is dropped, so `color` starts at 1 and still matches
// its place in `MOUNT_QUALITIES`. Slicing first would restart it at 0 and shift the file names.
for (const [color, quality] of [...MOUNT_QUALITIES.entries()].slice(1)) {
  const tint = qualities[quality]!.frame
  // As many stars as the number of the quality, centred as a row: two sit at -12 and 12 from the
  // middle, three at -24, 0 and 24.
  const stars = Array.from({ length: color }, (_, i) =>
    sparkle(CARD.width / 2 + 24 * (i - (color - 1) / 2), 250, 11, '#fff6c8'),
  )
  // The stars at 250 need the gap between the ground at 222 and the lower plate at 268.
  pictures[`res/icon/mount/quality${color}.png`] = frame(
    CARD,
    tint,
    222,
    [
      [10, 44],
      [268, 50],
    ],
    ...stars,
  )
  pictures[`res/icon/mount/advance_quality${color}.png`] = frame(PLINTH, tint, 182, NAME_BELOW)
}
export default pictures
