/*
 * Draws the things worn on the back, each on a square canvas of 192. Two layouts exist: one wing
 * growing from a root near the left edge, or a single piece hanging from the shoulders. Shapes are
 * written relative to that anchor, with x to the right and negative y upwards. The feathered,
 * leafy, crystal, fiery and starry wings repeat one blade shape at several lengths and turns,
 * while the others are drawn as whole outlines.
 */
import { contour, gradient, soft } from '../../kit/draw/defs'
import { dot, drawing, group, line, path, sparkle } from '../../kit/draw/drawing'
import { brassy, deep, gem, lit, pale } from '../../kit/figures/tones'
import type { Drawing } from '../../kit/recipe'

/**
 * Here the second argument is the dark, not the light, so `bevel(3.4, 0.4)` deepens the shadow.
 */
const bevel = (r = 2, dark = 0.28, light = 0.5) => soft(r, { dark, light })
/**
 * The anchor decides how much room the parts have: a pair may use x -16 to 176 and y -126 to 66, a
 * single piece x -96 to 96 and y -56 to 136.
 */
const canvas = (x: number, y: number, ...parts: string[]) =>
  drawing(192, 192, group(`transform="translate(${x} ${y})"`, group(contour(1, { dark: 0.35 }), ...parts)))
/** One wing of a pair: its root at (16, 126), spread to the right. */
const pair = (...parts: string[]) => canvas(16, 126, ...parts)
/** One piece that hangs from the shoulders, which are at (96, 56). */
const single = (...parts: string[]) => canvas(96, 56, ...parts)

/**
 * Lies along the x axis with its root at 0,0, so a turn swings it about the root; positive turns
 * point down. For length 100 and width 20 the upper edge is pulled to -21, the lower to 15, and
 * the tip sits at 100,-2.4.
 */
const plume = (length: number, width: number, turn: number, fill: string) =>
  path(
    `M0,0 C${length * 0.25},${-width} ${length * 0.72},${-width * 1.05} ${length},${-width * 0.12} C${length * 0.8},${width * 0.75} ${length * 0.35},${width * 0.7} 0,0Z`,
    fill,
    `transform="rotate(${turn})" ${bevel()}`,
  )
const feathers = (outer: string, inner: string, stone: string) => {
  // One gradient serves a whole row, so the six long feathers share one and the five short ones
  // the other.
  const [long, short] = [
    gradient([pale(outer, 0.7), outer], [0, 0, 1, 0.3]),
    gradient(['#ffffff', inner], [0, 0, 1, 0.3]),
  ]
  // Both rows run from the lowest feather to the highest, so each overlaps the one below it. The
  // short row then covers the inner part of the long one, and the gem hides the point where the
  // roots meet. The `!` is there because a row is typed as `number[]`, which does not promise
  // three values.
  return pair(
    ...[
      [92, 20, 34],
      [116, 22, 17],
      [138, 24, 0],
      [156, 25, -17],
      [164, 25, -34],
      [150, 22, -51],
    ].map(([l, w, turn]) => plume(l!, w!, turn!, long)),
    ...[
      [62, 17, 24],
      [78, 18, 4],
      [90, 19, -17],
      [94, 18, -38],
      [84, 16, -58],
    ].map(([l, w, turn]) => plume(l!, w!, turn!, short)),
    gem(4, -3, 14, stone),
  )
}
/**
 * The lower wing is painted over the upper one in a slightly deeper shade, which keeps the two
 * apart where they overlap.
 */
const butterfly = (color: string, spot: string) =>
  pair(
    path('M0,0 C20,-70 90,-120 150,-108 C164,-70 120,-14 0,0Z', lit(color), bevel(3)),
    path('M0,0 C50,-6 100,6 112,36 C96,62 30,50 0,0Z', lit(deep(color, 0.12)), bevel(3)),
    path('M30,-24 C52,-62 96,-92 132,-90 C138,-64 102,-32 30,-24Z', lit(spot), bevel(2)),
    dot(84, 28, 12, lit(spot), bevel(1.4)),
    ...[
      [138, -94],
      [134, -70],
      [118, -50],
    ].map(([x, y]) => dot(x!, y!, 5, '#fff', 'opacity=".85"')),
    gem(4, -3, 11, spot),
  )
/**
 * The four ribs end just inside the corners of the skin: the first at 138,-114 for the corner at
 * 140,-118. Whoever moves a corner has to move its rib as well.
 */
const dragon = (color: string, skin: string) =>
  pair(
    path(
      'M0,0 C30,-60 80,-108 140,-118 C150,-84 156,-52 168,-30 C146,-34 130,-28 122,-10 C104,-18 88,-8 82,14 C62,2 44,8 38,30 C26,18 10,12 0,0Z',
      lit(skin),
      bevel(3),
    ),
    line(
      'M4,-4 C40,-60 86,-104 138,-114 M10,-6 C60,-46 110,-48 164,-32 M10,-2 C50,-22 90,-18 120,-12 M8,2 C40,-4 64,0 80,12',
      color,
      8,
    ),
    path('M132,-122 L152,-126 L142,-106Z', lit('#fff3dc'), bevel(1)),
    dot(4, -2, 11, lit(color), bevel()),
  )
/**
 * The folds are faint darker lines over the cloth. The brass collar comes last to cover the upper
 * edge and the tops of the folds.
 */
const cape = (color: string, lining: string) =>
  single(
    path(
      'M-44,-46 C-72,-10 -78,54 -72,104 C-62,112 -52,104 -44,110 C-34,118 -22,108 -12,114 C0,120 12,108 24,114 C36,118 46,106 56,110 C64,112 70,106 74,102 C78,52 70,-10 44,-46 C20,-56 -20,-56 -44,-46Z',
      lit(color),
      bevel(3.4, 0.4),
    ),
    line(
      'M-26,-34 C-40,10 -42,60 -38,100 M0,-40 L0,104 M26,-34 C40,10 42,60 38,100',
      deep(color, 0.4),
      3.4,
      'opacity=".4"',
    ),
    line('M-70,92 C-50,104 -30,98 -12,102 C10,108 40,96 72,90', lining, 6, 'opacity=".9"'),
    path('M-26,-48 C-14,-58 14,-58 26,-48 C20,-34 -20,-34 -26,-48Z', brassy, bevel(1.8)),
  )
/**
 * The rim is a larger copy of the shell's outline painted beneath it, of which 14 units show at
 * the top and 16 at the bottom. The plate lines stop within the inner outline.
 */
const shell = (color: string, rim: string) =>
  single(
    path(
      'M0,-54 C52,-54 84,-14 82,34 C80,84 42,116 0,116 C-42,116 -80,84 -82,34 C-84,-14 -52,-54 0,-54Z',
      lit(rim),
      bevel(3.4, 0.4),
    ),
    path(
      'M0,-40 C42,-40 68,-8 66,32 C64,74 34,100 0,100 C-34,100 -64,74 -66,32 C-68,-8 -42,-40 0,-40Z',
      lit(color),
      bevel(2.6, 0.4),
    ),
    line(
      'M-24,2 L0,-14 L24,2 L24,42 L0,58 L-24,42Z M0,-14 L0,-38 M24,2 L52,-12 M24,42 L54,60 M0,58 L0,98 M-24,42 L-54,60 M-24,2 L-52,-12',
      deep(color, 0.45),
      5,
      'opacity=".55"',
    ),
  )

/** Lengths and turns of a fan of five, the uppermost last. */
const FAN = [
  [96, 30],
  [124, 10],
  [150, -10],
  [166, -30],
  [146, -50],
] as const
/**
 * The blade only gets a length; turning is done here, so blades must lie along the x axis from
 * 0,0. `scale` shrinks width and length alike: at 0.55 the longest blade, 166, reaches about 91,
 * which makes a second row over the first.
 */
const fanned = (blade: (length: number) => string, scale = 1) =>
  FAN.map(([length, turn]) => group(`transform="rotate(${turn}) scale(${scale})"`, blade(length))).join('')

/**
 * Takes the colour first and the length later, which is the form `fanned` asks for. The veins
 * start at half and at 0.7 of the length but keep a fixed size, so they look alike on all five
 * leaves.
 */
const leaf = (color: string) => (l: number) =>
  path(`M0,0 C${l * 0.3},-26 ${l * 0.75},-30 ${l},0 C${l * 0.75},26 ${l * 0.3},22 0,0Z`, lit(color), bevel()) +
  line(`M8,0 H${l * 0.9} M${l * 0.5},0 l16,-12 m-16,12 l16,11 M${l * 0.7},0 l12,-9 m-12,9 l12,8`, deep(color), 2)
/**
 * The upper half is painted again in a paler tone, which gives the crystal a ridge. It is widest
 * at 0.72 of its length, x 108 for a length of 150.
 */
const shard = (color: string) => (l: number) =>
  path(`M0,0 L${l * 0.72},-16 L${l},0 L${l * 0.72},16Z`, color, bevel(1.2)) +
  path(`M0,0 L${l * 0.72},-16 L${l},0Z`, pale(color, 0.65))
/**
 * The upper edge has a notch that makes a second tongue: for length 150 it peaks at 93,-24 and
 * drops to 102,-10.
 */
const flame = (root: string, tip: string) => (l: number) =>
  path(
    `M0,0 C${l * 0.2},-22 ${l * 0.5},-6 ${l * 0.62},-24 L${l * 0.68},-10 C${l * 0.8},-2 ${l * 0.92},-8 ${l},-16 C${l * 0.96},26 ${l * 0.4},30 0,0Z`,
    gradient([root, tip], [0, 0, 1, 0]),
    bevel(1.6, 0.2),
  )
/**
 * The plumes get turn 0 because `fanned` already rotates them. Five of the six sparkles sit on
 * points of the thin line, so line and list must change together.
 */
const starry = () =>
  pair(
    fanned(l => plume(l, 27, 0, gradient(['#2a2380', '#6a48e0', '#e98cf5'], [0, 0, 1, 0]))),
    line('M40,-18 L70,-58 L104,-52 L128,-76 M70,-58 L84,-14 L112,12', '#ffe9a0', 1.6, 'opacity=".8"'),
    ...[
      [70, -58, 10],
      [104, -52, 7],
      [128, -76, 9],
      [84, -14, 9],
      [112, 12, 7],
      [58, 28, 6],
    ].map(([x, y, r]) => sparkle(x!, y!, r!, '#fff6c8')),
    gem(4, -3, 13, '#8ff0ff'),
  )

export const WING_FOLDER = 'res/spine/model/change/wing'
/** By the number of the picture: those of the skins, then those of the appearances. */
const looks: Record<number, Drawing> = {
  1: feathers('#a9ccf5', '#dfeeff', '#5fb0ff'),
  2: feathers('#f0a6dc', '#ffdcf2', '#c58aff'),
  3: cape('#e0493c', '#ffd04e'),
  4: butterfly('#5b6fe0', '#8ff0ff'),
  5: dragon('#7a3a8a', '#c9486a'),
  6: shell('#5cb254', '#e3c27a'),
  7: feathers('#f5b83a', '#fff0b0', '#ff5a48'),
  8: butterfly('#f08a2c', '#ffe27a'),
  257: pair(fanned(leaf('#4fb03c')), fanned(leaf('#a6dc54'), 0.55), gem(4, -3, 12, '#ff8fb8')),
  258: pair(fanned(shard('#58b4f0')), fanned(shard('#a8e8ff'), 0.58), sparkle(120, -74, 11), gem(4, -3, 12, '#ffffff')),
  259: pair(fanned(flame('#ff9a1e', '#e02a1e')), fanned(flame('#fff6c0', '#ffb52e'), 0.62), gem(4, -3, 12, '#e0302a')),
  260: starry(),
}
/**
 * The keys of `looks` become the file names, so number 257 ends up as `257.png` in the wing
 * folder.
 */
export default Object.fromEntries(Object.entries(looks).map(([avatar, look]) => [`${WING_FOLDER}/${avatar}.png`, look]))
