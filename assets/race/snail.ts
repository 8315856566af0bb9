/*
 * Builds the snail as vector drawings cut into parts, and puts the parts together again as a still
 * picture. Each part keeps the point at which it hangs as a fraction of its size, and the joints
 * say where that point goes on the body. The shell takes its colors and pattern from the skin;
 * foot, head and eyes are the same for all skins.
 */
import { contour, dot, drawing, glow, gradient, group, line, mix, oval, path, place, soft } from '../kit/draw'
import type { Drawing } from '../kit/recipe'
import { SHELLS, SKINS, type Skin } from './racers'

/** The snail looks to the right and stands on the origin. Its parts hang at these points. */
export const JOINTS = { shell: [-14, -42], head: [30, -34], eyes: [36, -58] } as const

const FLESH = gradient(['#fff3d2', '#f8d497', '#e6ac66'])
const INK = '#53301f'
const bevel = soft(2, { shade: '#a85a20', dark: 0.4, light: 0.7 })

/** A drawing with the point at which it hangs. */
export interface Part {
  drawing: Drawing
  anchorX: number
  anchorY: number
}

/**
 * The shapes are drawn around (0, 0), which is moved to (x, y) inside the picture; the anchor is
 * that point as a fraction. The foot's 68 of 128 gives an anchorX of 0.53125.
 */
export const part = (width: number, height: number, x: number, y: number, ...shapes: string[]): Part => ({
  drawing: drawing(width, height, group(`transform="translate(${x} ${y})"`, ...shapes)),
  anchorX: x / width,
  anchorY: y / height,
})

export const foot = part(
  128,
  60,
  68,
  50,
  group(
    contour(),
    path(
      'M-62,-3 C-48,-8 -40,-18 -20,-20 L14,-22 C14,-34 20,-42 32,-42 C46,-42 46,-26 46,-16 C54,-10 54,0 42,0 L-56,1 C-62,1 -64,-1 -62,-3Z',
      FLESH,
      bevel,
    ),
  ),
  line('M-44,-3 q6,-5 12,0 q6,-5 12,0 q6,-5 12,0 q6,-5 12,0 q6,-5 12,0 q6,-5 12,0 q6,-5 12,0', '#d99a55', 1.8),
)

export const head = part(
  56,
  54,
  22,
  38,
  group(contour(1, { dark: 0.4 }), oval(6, -11, 20, 19, gradient(['#fff6dc', '#f8d497']), bevel)),
  oval(-2, -7, 5.5, 3.8, '#ff8f78', 'opacity=".6"'),
  path('M6,-11 Q15,-8 23,-13 Q22,0 14,0 Q7,-1 6,-11Z', '#a63a2e'),
  oval(14, -2.6, 4, 2.2, '#ff8f83'),
)

/**
 * One eye is drawn around (0, 0) and placed twice, on the middle of each white ball. As every mood
 * has the same size and anchor, they can be swapped at one joint.
 */
const stalks = (eye: string) =>
  part(
    62,
    54,
    29,
    44,
    group(
      contour(1, { dark: 0.5 }),
      line('M-5,2 Q-7,-10 -11,-20 M6,2 Q9,-10 13,-20', '#fbe2b0', 5.5),
      dot(-12, -27, 11, '#fff'),
      dot(14, -26, 11, '#fff'),
    ),
    group('transform="translate(-12 -27)"', eye),
    group('transform="translate(14 -26)"', eye),
  )

export const eyes = {
  keen: stalks(dot(3, 0, 6, INK) + dot(1.4, -2.4, 2.2, '#fff')),
  glad: stalks(line('M-6,3 Q0,-7 6,3', INK, 3.2)),
  shut: stalks(dot(0, 0, 11, '#f8d497') + line('M-7,0 Q0,7 7,0', INK, 3)),
  dizzy: stalks(line('M0,0 C2,-3 5,1 2,4 C-2,6 -7,2 -5,-3 C-2,-9 7,-8 7,-1', INK, 2.2)),
  sad: stalks(dot(1, 3, 5, INK) + path('M-11,0 A11,11 0 0 1 10,-5Z', '#f8d497') + line('M-11,0 L10,-5', INK, 2)),
}

const SPIRAL =
  'M2,1 C6,-2 3,-8 -3,-6 C-11,-3 -10,8 -1,11 C11,14 19,3 16,-8 C12,-21 -6,-24 -16,-15 C-27,-5 -25,14 -13,24'

/** Neighbors in the table differ in their pattern too. */
export function shell(skin: Skin): Part {
  // The seven marks below go from -10 to 194 degrees in steps of 34, so the shell's left side
  // stays bare.
  const [light, dark, mark] = SHELLS[skin]
  const shape = SKINS.indexOf(skin) % 2 ? line('M0,-23 V-30', mark, 4.5) : dot(0, -27, 3.4, mark)
  return part(
    82,
    84,
    41,
    40,
    group(
      contour(),
      dot(0, 0, 34, glow([light, dark], [0.36, 0.3, 0.8]), soft(3, { shade: mix(dark, '#200800', 0.5) })),
    ),
    ...[-10, 24, 58, 92, 126, 160, 194].map(turn => group(`transform="rotate(${turn})"`, shape)),
    line(SPIRAL, mix(dark, '#200800', 0.4), 3.6),
    line('M-26,-14 Q-21,-25 -12,-28', '#fff', 3.6, 'opacity=".6"'),
  )
}

/**
 * Turns the anchor back into pixels, so that the part's own origin lands on the joint: the foot at
 * [0, 0] is placed at -68, -50.
 */
const hung = ({ drawing: art, anchorX, anchorY }: Part, [x, y]: readonly [number, number]) =>
  place(art, x - anchorX * art.width, y - anchorY * art.height)

/** The whole snail as a still picture. */
export const snail = (skin: Skin): Drawing =>
  drawing(
    136,
    116,
    group(
      'transform="translate(68 104)"',
      hung(foot, [0, 0]),
      hung(shell(skin), JOINTS.shell),
      hung(eyes.keen, JOINTS.eyes),
      hung(head, JOINTS.head),
    ),
  )
