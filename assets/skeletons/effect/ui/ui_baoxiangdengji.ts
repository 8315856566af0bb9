/*
 * Sends four motes round a small hexagon, each 45 ms behind the last, smaller and fainter, so that
 * they read as one light with a tail. The first is back at the top after 1200 ms, where a twinkle
 * meets it; the rest of the loop is nearly still.
 */
import { effect, type Sprite } from '../../../kit/effects/effect'
import { twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const length = 3600
/**
 * Seven points for six corners: the last repeats the first, (0, -33), and closes the path.
 */
const corners = Array.from(
  { length: 7 },
  (_, i) => [33 * Math.sin((i * Math.PI) / 3), -33 * Math.cos((i * Math.PI) / 3)] as const,
)

/** A light runs along the hexagon of the chest's level once, then it rests. The hexagon lies far from the origin. */
const runner = (late: number, size: number, alpha: number): Sprite => ({
  piece: 'mote',
  at: late,
  steps: [
    [0, { x: corners[0]![0], y: corners[0]![1], size: 0, tint: '#fffbe0' }],
    ...corners.map(([x, y], i): [number, object] => [60 + 190 * i, { x, y, size: i === 6 ? 0 : size, alpha }]),
  ],
})

export default effect({
  pieces: take('mote', 'star'),
  origin: { x: 116, y: 497 },
  films: {
    ui_baoxiangdengji: {
      length,
      loop: true,
      sprites: [
        runner(0, 1.5, 1),
        runner(45, 1.1, 0.7),
        runner(90, 0.8, 0.5),
        runner(135, 0.6, 0.35),
        twinkle({ at: 1180, y: -33 }, 0.8, 560),
        twinkle({ at: 2400, x: 26, y: 18 }, 0.6, 560),
      ],
    },
  },
})
