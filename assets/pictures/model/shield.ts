/*
 * Draws shields in three shapes, with a sign or a gem in the middle, and lists them as numbered
 * looks. The functions kite, round and tower pass their layers from the rim inwards to held, which
 * sets them on a common canvas. The signs are ready-made markup drawn around the origin, so they
 * fit the middle of the shapes that take one.
 */
import { contour, gradient, soft } from '../../kit/draw/defs'
import { box, dot, drawing, group, line, path } from '../../kit/draw/drawing'
import { brassy, deep, gem, lit, pale } from '../../kit/figures/tones'
import type { Pictures } from '../../kit/recipe'

const bevel = (r = 2.2, light = 0.6) => soft(r, { dark: 0.4, light })

/** The middle is at (48, 54) of the canvas. */
export const held = (...parts: string[]) =>
  drawing(96, 112, group('transform="translate(48 54)"', group(contour(1, { dark: 0.45 }), ...parts)))

const star = path(
  'M0,-20 L5,-6 L20,-6 L8,3 L12,18 L0,9 L-12,18 L-8,3 L-20,-6 L-5,-6Z',
  brassy,
  `${bevel(1.4)} stroke="#d98a1f" stroke-width="2" stroke-linejoin="round"`,
)
const moon = path('M6,-20 C-16,-22 -24,8 -6,18 C4,24 16,18 20,10 C2,12 -6,-8 6,-20Z', brassy, bevel(1.4))
const cross = path(
  'M-7,-22 L7,-22 L7,-7 L20,-7 L20,7 L7,7 L7,22 L-7,22 L-7,7 L-20,7 L-20,-7 L-7,-7Z',
  brassy,
  bevel(1.4),
)

/**
 * The inner outline repeats the outer one, smaller by 10 to 13, and the brass left showing is the
 * rim. With the middle at y 54 the outer one runs from 8 to 104, which keeps 8 clear at top and
 * bottom.
 */
export const kite = (color: string, sign: string) =>
  held(
    path(
      'M0,-46 C14,-36 30,-34 40,-36 C44,4 30,34 0,50 C-30,34 -44,4 -40,-36 C-30,-34 -14,-36 0,-46Z',
      brassy,
      bevel(2.6),
    ),
    path(
      'M0,-34 C10,-27 22,-25 30,-26 C32,4 22,24 0,37 C-22,24 -32,4 -30,-26 C-22,-25 -10,-27 0,-34Z',
      lit(color),
      bevel(2),
    ),
    sign,
  )
/**
 * The four rivets are one dot at (0, -38) turned about the middle of the shield. 38 is halfway
 * between the radii 33 and 43, so they sit centred on the rim and have to move when a radius
 * changes.
 */
export const round = (color: string, rim: string, stone: string) =>
  held(
    dot(0, 0, 43, lit(rim), bevel(2.6)),
    dot(0, 0, 33, lit(color), bevel(2)),
    line('M-12,-30 L-12,30 M12,-30 L12,30', deep(color, 0.4), 3, 'opacity=".5"'),
    ...[45, 135, 225, 315].map(turn => dot(0, -38, 3.4, pale(rim, 0.6), `transform="rotate(${turn})"`)),
    dot(0, 0, 16, brassy, bevel(2)),
    gem(0, 0, 10, stone),
  )
/**
 * The pale chevron ends exactly at x -28 and 28, the sides of the inner plate, and has to change
 * with its width.
 */
const tower = (color: string, sign: string) =>
  held(
    box(-36, -46, 72, 94, 18, brassy, bevel(2.6)),
    box(-28, -38, 56, 78, 12, lit(color), bevel(2)),
    path('M-28,-24 L0,-38 L28,-24 L28,-14 L0,-28 L-28,-14Z', gradient(['#ffffff', '#ffffff']), 'opacity=".3"'),
    sign,
  )

const folder = 'res/spine/model/change/shield'
/**
 * Look 0 is a blank canvas of the usual size. Look 1 also serves more-looks.ts as the pattern for
 * looks 9 to 12, so it must stay a drawing.
 */
export default {
  [`${folder}/0.png`]: drawing(96, 112),
  [`${folder}/1.png`]: kite('#4f8fe6', star),
  [`${folder}/2.png`]: round('#b4783f', '#9aa6ba', '#58d08a'),
  [`${folder}/3.png`]: kite('#d8473c', moon),
  [`${folder}/4.png`]: tower('#5cb254', cross),
  [`${folder}/5.png`]: round('#9a63e6', '#ffd04e', '#8ff0ff'),
  [`${folder}/6.png`]: tower('#f3f0e6', star),
  [`${folder}/7.png`]: kite('#4a3a68', moon),
  [`${folder}/8.png`]: round('#d8473c', '#ffd04e', '#ffe27a'),
  [`${folder}/101.png`]: round('#8a5a34', '#6f8f3a', '#ffe14a'),
  [`${folder}/102.png`]: round('#e0503f', '#fbeed8', '#fff6e2'),
  [`${folder}/103.png`]: tower('#9aa3b4', cross),
} satisfies Pictures
