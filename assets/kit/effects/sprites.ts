import { glow, gradient, soft } from '../draw/defs'
import { box, dot, drawing, path, sparkle } from '../draw/drawing'
import type { Rig } from '../recipe'

type Pieces = Rig['pieces']

const white = (at: number, opacity: number): [number, string] => [at, `rgba(255,255,255,${opacity})`]
const radial = (...stops: [number, string][]) => glow(stops, [0.5, 0.5, 0.5])

/** A soft picture may be drawn small: it is stretched to `size`. */
const stretched = (size: number, ...parts: string[]) => ({
  drawing: drawing(64, 64, ...parts),
  scaleX: size / 64,
  scaleY: size / 64,
})

const wedge = (turn: number, half: number) => {
  const point = (degrees: number) =>
    `${(64 + 64 * Math.sin((degrees * Math.PI) / 180)).toFixed(2)},${(64 - 64 * Math.cos((degrees * Math.PI) / 180)).toFixed(2)}`
  return `M64,64 L${point(turn - half)} L${point(turn + half)}Z`
}
const halo = radial(white(0, 0.95), white(0.3, 0.5), white(0.65, 0.14), white(1, 0))
const fade = radial(white(0, 1), white(0.3, 0.7), white(1, 0))

/** Only the upper half of the circle lies on the canvas. */
const sunrise = (turns: number[]) => ({
  drawing: drawing(
    128,
    64,
    path(turns.map((turn, i) => wedge(turn, i % 2 ? 7 : 11) + wedge(turn + 180, 1)).join(''), fade, 'opacity=".9"'),
  ),
  scaleX: 2,
  scaleY: 2,
  anchorY: 1,
})

/** White sprites take any tint; in brackets their size in design units. */
export const sprites = {
  /** Soft light (128). */
  glow: stretched(128, dot(32, 32, 32, halo)),
  /** A fan of beams round its centre, the same after a quarter of a turn (256). */
  rays: {
    drawing: drawing(
      128,
      128,
      path([0, 90, 180, 270].map(turn => wedge(turn, 12) + wedge(turn + 47, 7)).join(''), `${fade}`, 'opacity=".9"'),
    ),
    scaleX: 2,
    scaleY: 2,
  },
  /** Beams that rise from a line, two fans that fill each other's gaps (256 x 128). */
  dawn: sunrise([-74, -30, 14, 58]),
  dusk: sunrise([-52, -8, 36, 78]),
  /** One beam that stands on its foot (40 x 160). */
  beam: {
    drawing: drawing(40, 80, path('M15,80 L2,0 H38 L25,80Z', gradient([white(0, 0), white(0.5, 0.35), white(1, 0.9)]))),
    scaleY: 2,
    anchorY: 1,
  },
  /** A wave that runs outward (128). */
  ring: {
    drawing: drawing(96, 96, dot(48, 48, 48, radial(white(0.74, 0), white(0.88, 0.75), white(0.93, 1), white(1, 0)))),
    scaleX: 4 / 3,
    scaleY: 4 / 3,
  },
  /** A star with four points (32). */
  star: { drawing: drawing(32, 32, dot(16, 16, 11, halo, 'opacity=".6"'), sparkle(16, 16, 15.5)) },
  /** A glowing mote (16). */
  mote: {
    drawing: drawing(16, 16, dot(8, 8, 8, radial(white(0, 1), white(0.4, 0.95), white(0.6, 0.35), white(1, 0)))),
  },
  /** A line of speed, its head at the right (96 x 8). */
  streak: {
    drawing: drawing(
      48,
      8,
      path('M0,4 L40,1 C50,1 50,7 40,7Z', gradient([white(0, 0), white(0.7, 0.7), white(1, 1)], [0, 0, 1, 0])),
    ),
    scaleX: 2,
  },
  /** A cloudlet of dust or smoke (56 x 50). */
  puff: {
    drawing: drawing(
      56,
      50,
      path(
        'M12,40 C0,40 0,24 11,23 C10,10 26,4 32,14 C42,8 52,16 48,26 C58,30 54,42 44,41 C38,48 20,48 12,40Z',
        gradient(['#ffffff', '#f3ead9']),
        soft(2.4, { shade: '#a98a66', dark: 0.4, light: 0.6 }),
      ),
    ),
  },
  /** A slip of paper (12 x 8). */
  confetti: { drawing: drawing(12, 8, box(0.5, 0.5, 11, 7, 2.4, gradient(['#ffffff', '#dcdcdc']))) },
  /** A gold coin, seen from the front (36). */
  coin: {
    drawing: drawing(
      36,
      36,
      dot(18, 18, 17, '#a85d12'),
      dot(18, 17.4, 16, gradient(['#fff3a8', '#ffcf45', '#ee9c24']), soft(1.4, { dark: 0.4, light: 0.8 })),
      dot(18, 17.4, 10.6, gradient(['#f0a52e', '#ffd257']), 'stroke="#c97b18" stroke-width="1.2"'),
      sparkle(18, 17.4, 8, '#fff6c8'),
    ),
  },
} satisfies Pieces

export type SpriteName = keyof typeof sprites

/** Only the sprites that a rig uses, so that its sheet stays small. */
export const take = <K extends SpriteName>(...names: K[]): Pick<typeof sprites, K> =>
  Object.fromEntries(names.map(name => [name, sprites[name]])) as Pick<typeof sprites, K>
