/*
 * Draws hand weapons and sheets of small sparks, and lends its weapon parts to other modules.
 * Weapon parts share one set of coordinates, with the grip at 0,0 and negative y upwards, and
 * `held` moves them onto the canvas together. Sparks are instead drawn around the centre of their
 * own cell, and `sparks` lays out the cells. Shared strings such as the pommel and the wrap are
 * made once at load, so they must stand above the drawings that use them.
 */
import { contour, glow, gradient, soft } from '../../kit/draw/defs'
import { box, dot, drawing, group, line, path, sparkle } from '../../kit/draw/drawing'
import { brassy, deep, gem, lit, pale } from '../../kit/figures/tones'
import type { Drawing, Pictures } from '../../kit/recipe'

const bevel = (r = 2, light = 0.6) => soft(r, { dark: 0.4, light })

/** The grip is at (48, 172) of the canvas, the tip points up. */
export const held = (...parts: string[]) =>
  drawing(96, 208, group('transform="translate(48 172)"', group(contour(1, { dark: 0.45 }), ...parts)))

/**
 * The top at -18 lies under the guard, and the default length ends at 16, under the pommel, which
 * begins at 10.5. A length below 28.5 would leave a gap there.
 */
export const grip = (length = 34, color = '#9a5a30') => box(-7, -18, 14, length, 6, lit(color), bevel(1.4))
export const pommel = dot(0, 20, 9.5, brassy, bevel(1.6))
/**
 * In the middle it covers about -29 to -15, enough to hide the foot of a blade at -26 and the top
 * of the grip at -18, so it has to be painted after both.
 */
export const guard = (stone: string) =>
  path(
    'M-36,-24 C-40,-38 -26,-42 -20,-34 C-8,-28 8,-28 20,-34 C26,-42 40,-38 36,-24 C28,-12 -28,-12 -36,-24Z',
    brassy,
    bevel(2),
  ) + gem(0, -25, 9.5, stone)

/**
 * Each outline starts and ends at y -26, where the guard hides the cut. The canvas has 172 units
 * above the grip, so the flame's tip at -168 is nearly as high as a blade can go.
 */
const blades = {
  straight: 'M-15,-26 L-17,-120 C-16,-140 -6,-154 0,-164 C6,-154 16,-140 17,-120 L15,-26Z',
  leaf: 'M-10,-26 C-12,-60 -24,-84 -22,-112 C-20,-138 -8,-152 0,-166 C8,-152 20,-138 22,-112 C24,-84 12,-60 10,-26Z',
  flame:
    'M-13,-26 C-22,-44 -6,-58 -15,-74 C-26,-92 -10,-104 -17,-122 C-20,-138 -8,-150 2,-168 C4,-152 18,-142 16,-124 C14,-108 26,-96 16,-78 C8,-62 22,-46 13,-26Z',
}
/**
 * `shape` accepts just the keys of `blades`, so a new outline there can be used here at once. The
 * white streak is laid on the blade before the guard covers the lower end.
 */
export const sword = (shape: keyof typeof blades, color: string, stone: string) =>
  held(
    path(blades[shape], gradient([pale(color, 0.6), color, deep(color, 0.22)], [0, 0, 1, 0.4]), bevel(2.4)),
    path('M-4,-34 L-4,-118 Q0,-130 4,-118 L4,-34Z', '#fff', 'opacity=".55"'),
    grip(),
    pommel,
    guard(stone),
  )

/**
 * The height is worked out from `top` so that the lower end stays at 28: a top of -150 gives 178.
 * `top` must therefore be less than 28.
 */
export const shaft = (top: number, color = '#a8683a') =>
  box(-6.5, top, 13, 28 - top, 6, gradient([pale(color, 0.2), color, deep(color, 0.2)], [0, 0, 1, 0]), bevel(1.6))
/**
 * Three slanted turns, 12 wide, that fit on the shaft's 13; they must be added after the shaft or
 * they disappear behind it.
 */
const wrap = line('M-6,-10 L6,-6 M-6,-2 L6,2 M-6,6 L6,10', '#fff0d0', 3, 'opacity=".75"')

/**
 * The two heads start at x -2 and 2, leaving a strip of shaft between them, which the gem partly
 * covers.
 */
const axe = (color: string, stone: string) =>
  held(
    shaft(-150),
    path(
      'M-2,-146 C-20,-150 -36,-160 -44,-158 C-48,-130 -46,-104 -38,-84 C-28,-90 -14,-100 -2,-104Z',
      lit(color),
      bevel(2.4, 0.8),
    ),
    path(
      'M2,-140 C16,-142 26,-148 32,-148 C34,-130 32,-114 28,-104 C20,-108 12,-110 2,-110Z',
      lit(color),
      bevel(2, 0.8),
    ),
    line('M-41,-150 C-44,-128 -42,-108 -36,-92', '#fff', 4, 'opacity=".7"'),
    gem(0, -125, 10, stone),
    wrap,
  )
/**
 * The shaft ends at -130, inside the head, which spans -160 to -108 and hides the end. The brass
 * bands stick out 4 above and below the head and 2 at the sides.
 */
const hammer = (color: string, stone: string) =>
  held(
    shaft(-130),
    box(-42, -160, 84, 52, 12, lit(color), bevel(3, 0.7)),
    box(-44, -164, 16, 60, 7, brassy, bevel(1.8)),
    box(28, -164, 16, 60, 7, brassy, bevel(1.8)),
    gem(0, -134, 13, stone),
    wrap,
  )
/**
 * The orb is painted over the brass prongs, whose base hides the shaft's top at -120.
 */
export const staff = (color: string, wood: string) =>
  held(
    shaft(-120, wood),
    path(
      'M-4,-112 C-40,-118 -40,-164 -6,-166 C-24,-152 -20,-132 0,-128 C22,-132 24,-152 8,-166 C40,-162 40,-118 4,-112Z',
      brassy,
      bevel(2),
    ),
    dot(1, -146, 16, glow(['#ffffff', pale(color, 0.3), color], [0.38, 0.34, 0.75]), bevel(1.6)),
    sparkle(-5, -152, 7),
    wrap,
  )
/**
 * A spike points up at turn 0, left at -90 and right at 90; each row holds its place and then its
 * turn.
 */
const club = held(
  path(
    'M-8,22 L-8,-40 C-26,-70 -28,-130 -10,-152 C0,-160 14,-158 20,-146 C32,-120 24,-70 8,-40 L8,22Z',
    lit('#a06a3a'),
    bevel(3),
  ),
  ...[
    [-22, -120, -90],
    [-20, -88, -100],
    [26, -112, 84],
    [22, -82, 100],
    [4, -158, 0],
  ].map(([x, y, turn]) =>
    path('M-7,2 L0,-15 L7,2Z', lit('#fff3dc'), `transform="translate(${x} ${y}) rotate(${turn})" ${bevel(1)}`),
  ),
  line('M-4,-130 C-8,-110 -6,-90 0,-76 M10,-120 C14,-100 10,-84 8,-76', '#6b4020', 3, 'opacity=".5"'),
  wrap,
)

/** Seven sparks of 64 x 64 that rise along the blade. */
const sparks = (draw: (i: number) => string): Drawing =>
  drawing(
    256,
    128,
    ...Array.from({ length: 7 }, (_, i) =>
      group(`transform="translate(${(i % 4) * 64 + 32} ${Math.floor(i / 4) * 64 + 32})"`, draw(i)),
    ),
  )
/**
 * Fades to full transparency at its edge. Radius 28 leaves 4 units free in a cell whose half is
 * 32, so neighbouring sparks do not touch.
 */
const halo = (color: string, r = 28) =>
  dot(
    0,
    0,
    r,
    `${glow(
      [
        [0, pale(color, 0.4)],
        [0.3, color],
        [1, '#ffffff00'],
      ],
      [0.5, 0.5, 0.5],
    )}`,
    'opacity=".5"',
  )
/**
 * Tilt and size come from the index, not from chance, so each build gives the same sheet. The
 * tilts run -15, -8, -1, 6, 13, -10, -3; the scale cycles through 0.8, 0.92 and 1.04, at which the
 * halo still reaches only about 29.
 */
const flames = (color: string, core: string) =>
  sparks(i =>
    group(
      `transform="rotate(${((i * 37) % 30) - 15}) scale(${0.8 + (i % 3) * 0.12})"`,
      halo(color),
      path(
        'M0,22 C-18,20 -18,2 -6,-8 C-6,-16 -2,-22 4,-28 C4,-16 18,-8 16,6 C15,17 8,22 0,22Z',
        lit(color),
        soft(1.6, { dark: 0.1, light: 0.6 }),
      ),
      path('M0,19 C-9,17 -9,6 -1,-2 C1,4 9,6 8,12 C7,17 4,19 0,19Z', core),
    ),
  )
/**
 * A flake looks the same after 60 degrees, yet steps of 17 give seven different poses: the last,
 * 102, looks like 42.
 */
const flakes = (color: string) =>
  sparks(i =>
    group(
      `transform="rotate(${i * 17})"`,
      halo(color),
      ...[0, 60, 120].map(turn =>
        line('M0,-19 L0,19 M-5,-15 L0,-10 L5,-15 M-5,15 L0,10 L5,15', '#f4fdff', 4, `transform="rotate(${turn})"`),
      ),
    ),
  )
const stars = (color: string) =>
  sparks(i => halo(color) + sparkle(0, 0, 26 - (i % 3) * 5, pale(color, 0.55)) + sparkle(0, 0, 13, '#fff'))
/**
 * Seven steps of 51 degrees come close to a full turn, so the leaves point all ways round.
 */
const leaves = (color: string) =>
  sparks(i =>
    group(
      `transform="rotate(${i * 51})"`,
      halo(color, 24),
      path('M-20,6 C-12,-16 10,-20 22,-14 C20,6 0,18 -20,6Z', lit(color), bevel(1.4)),
      line('M-16,5 C-4,0 8,-6 17,-11', pale(color, 0.6), 2),
    ),
  )

const folder = 'res/spine/model/change/weapon'
/**
 * Number 0 is an empty canvas of the weapons' size. The keys with an underscore are spark sheets,
 * which measure 256 by 128 instead of 96 by 208.
 */
export default {
  [`${folder}/0.png`]: drawing(96, 208),
  [`${folder}/1.png`]: sword('straight', '#8fc6f5', '#ff9a6a'),
  [`${folder}/2.png`]: axe('#b9c4d4', '#58d08a'),
  [`${folder}/3.png`]: sword('leaf', '#8fe07a', '#ffe27a'),
  [`${folder}/4.png`]: hammer('#8f9ab0', '#5fd0ff'),
  [`${folder}/5.png`]: sword('flame', '#ff8a5c', '#ffe27a'),
  [`${folder}/5_1.png`]: flames('#ff8a2a', '#fff2a0'),
  [`${folder}/6.png`]: staff('#5fc8ff', '#6f7fb8'),
  [`${folder}/6_2.png`]: flakes('#6fd0ff'),
  [`${folder}/7.png`]: sword('leaf', '#e48af0', '#8ff0ff'),
  [`${folder}/7_3.png`]: stars('#ff9ae8'),
  [`${folder}/8.png`]: axe('#ffd04e', '#ff5a48'),
  [`${folder}/8_4.png`]: leaves('#8fdc4a'),
  [`${folder}/101.png`]: club,
  [`${folder}/102.png`]: staff('#ff8a6a', '#a8683a'),
  [`${folder}/103.png`]: hammer('#8e97a8', '#7cb35a'),
} satisfies Pictures
