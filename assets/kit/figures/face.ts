/*
 * Draws a bare head and, apart from it, the expressions that go over it. Both measure from the
 * neck, which sits at y 124 on the head's canvas and at 90 on the smaller one, so an expression
 * belongs 34 below the head's top edge. Eyes, brows and mouths are strings of markup that `look`
 * joins in painting order.
 */
import { oval } from '../draw'
import { glow, gradient, soft } from '../draw/defs'
import { drawing, group, line, path } from '../draw/drawing'

/** The bare head on a canvas of 144 x 128, the neck at (70, 124). */
export const head = drawing(
  144,
  128,
  group(
    'transform="translate(70 124)"',
    oval(55, -48, 12, 14, gradient(['#ffe6cf', '#f9c29b']), soft(2, { dark: 0.3, light: 0.5 })),
    oval(56, -47, 5.5, 7.5, '#ee9f78', 'opacity=".55"'),
    path(
      'M-58,-58 C-62,-98 -30,-118 2,-118 C38,-118 62,-94 60,-58 C58,-22 34,-2 -4,-2 C-40,-2 -56,-24 -58,-58Z',
      glow(
        [
          [0, '#ffe6cf'],
          [0.65, '#ffdcc0'],
          [1, '#f9c29b'],
        ],
        [0.4, 0.42, 0.72],
      ),
      soft(3, { shade: '#c2552c', dark: 0.28, light: 0.45 }),
    ),
    oval(-46, -34, 9, 6, '#ff8f78', 'opacity=".5"'),
    oval(16, -33, 11, 6.5, '#ff8f78', 'opacity=".5"'),
  ),
)

const dark = '#53301f'
const brow = '#7a4426'
const iris = gradient([
  [0, '#4a2817'],
  [0.55, '#53301f'],
  [1, '#836a5e'],
])
/**
 * The eyes' places from the neck. Brows and mouths have fixed coordinates of their own and do not
 * follow when these change.
 */
const [far, near, level] = [-37, 5, -52]

/**
 * Drawn about the eye's own middle. `width` squeezes only sideways, lashes included, so the far
 * eye at 0.9 stays as tall as the near one.
 */
const eye = (x: number, width: number, lashes: boolean) =>
  group(
    `transform="translate(${x} ${level}) scale(${width} 1)"`,
    oval(0, 0, 8.6, 12.4, iris),
    oval(-2.6, -4.6, 3.6, 4.4, '#fff'),
    oval(2.8, 5, 2, 2.4, '#fff', 'opacity=".75"'),
    lashes ? line('M-9,-9 C-12,-12 -13,-15 -13,-16 M-10,-5 C-13,-7 -15,-9 -16,-10', dark, 2.6) : '',
  )
const openEyes = (lashes = false) => eye(far, 0.9, lashes) + eye(near, 1, lashes)
/**
 * Repeats one path at both eyes without mirroring or squeezing it. That is why `hurt`, whose two
 * marks point at each other, places its eyes by hand.
 */
const both = (d: string, width = 4) =>
  [far, near].map(x => group(`transform="translate(${x} ${level})"`, line(d, dark, width))).join('')

const calmBrows = line('M-48,-70 Q-39,-76 -29,-71 M-5,-72 Q7,-78 17,-71', brow, 4.4)
/**
 * The inner ends drop to -65 while the outer ones stay near -75; the worried brows do the reverse.
 */
const fierceBrows = line('M-50,-74 Q-40,-72 -29,-65 M-6,-65 Q7,-73 19,-75', brow, 5)
const worriedBrows = line('M-49,-67 Q-39,-74 -30,-76 M-6,-77 Q6,-75 17,-68', brow, 4.4)

const smile =
  path('M-27,-30 Q-18,-18 -8,-30 Q-18,-33 -27,-30Z', '#a63a2e') +
  path('M-22,-25.5 Q-17.5,-21.5 -13,-25.5 Q-18,-28 -22,-25.5Z', '#ff8f83')
/**
 * The tongue is painted after the mouth, or it would be hidden. The lowest point is -13, and the
 * canvas ends at -6.
 */
const laugh =
  path('M-32,-34 Q-18,-38 -3,-34 Q-6,-13 -18,-13 Q-30,-14 -32,-34Z', '#a63a2e') +
  path('M-26,-20 Q-18,-26 -9,-20 Q-13,-14 -18,-14 Q-23,-14 -26,-20Z', '#ff8f83')
const shout =
  path('M-32,-33 Q-18,-41 -4,-33 Q-4,-14 -18,-14 Q-32,-14 -32,-33Z', '#a63a2e') +
  path('M-29,-33 Q-18,-38 -7,-33 L-9,-28 Q-18,-31 -27,-28Z', '#fff')
const wobble = line('M-30,-24 Q-25,-30 -20,-25 Q-15,-20 -10,-25 Q-7,-28 -4,-25', '#a63a2e', 4)

/** Eyes, brows and mouth on a canvas of 112 x 84, the neck at (70, 90). */
const look = (...parts: string[]) => drawing(112, 84, group('transform="translate(70 90)"', ...parts))
const spiral = 'M0,0 C3,-4 7,1 3,5 C-3,9 -10,3 -7,-4 C-4,-12 9,-12 11,-2'

/**
 * `blink` differs from `calm` in the eyes alone, so swapping the two moves nothing else. Lashes
 * appear only in `calm_nv`.
 */
export const looks = {
  calm: look(openEyes(), calmBrows, smile),
  calm_nv: look(openEyes(true), calmBrows, smile),
  blink: look(both('M-9,-1 Q0,7 9,-1'), calmBrows, smile),
  happy: look(both('M-9,4 Q0,-10 9,4', 4.6), calmBrows, laugh),
  fierce: look(openEyes(), fierceBrows, shout),
  hurt: look(
    group(`transform="translate(${far} ${level})"`, line('M-7,-7 L7,0 L-7,7', dark, 4.6)),
    group(`transform="translate(${near} ${level})"`, line('M8,-7 L-7,0 L8,7', dark, 4.6)),
    worriedBrows,
    shout,
  ),
  dizzy: look(both(spiral, 3.4), worriedBrows, wobble),
  fainted: look(both('M-7,-7 L7,7 M7,-7 L-7,7', 4.6), worriedBrows, wobble),
}
export type Look = keyof typeof looks
