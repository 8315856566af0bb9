/*
 * Draws the waiting sign: eight dots on a circle of radius 56 light up in turn round a flipping
 * coin, over a dark disc. Dots and coin share one length, so both close the loop together.
 */
import { dot, drawing } from '../../../kit/draw/drawing'
import { effect, type Sprite, type Step } from '../../../kit/effects/effect'
import { take } from '../../../kit/effects/sprites'

const dots = 8
const length = 960

/** A coin turns over and over while a light runs round it. */
const running = Array.from({ length: dots }, (_, i): Sprite => {
  const angle = (2 * Math.PI * i) / dots
  const start = (length * i) / dots
  const bright = (ms: number) => {
    // The share of a lap since the light passed this dot. The second remainder lifts negative
    // values: with start 480, ms 0 gives -0.5 and then 0.5, so alpha 0.625.
    const behind = ((((ms - start) / length) % 1) + 1) % 1
    return { alpha: 1 - 0.75 * behind, size: 1.5 - 0.6 * behind }
  }
  // Two steps 1 ms apart make the dot jump from dimmest to brightest instead of fading in. The
  // first dot needs no pair, as its jump is the loop's own seam.
  const times = [0, ...(start > 0 ? [start - 1, start] : []), length - 1]
  const steps = times.map((ms): Step => [ms, bright(ms)])
  steps[0]![1] = { x: 56 * Math.sin(angle), y: -56 * Math.cos(angle), tint: '#ffe27a', ...bright(0) }
  return { piece: 'mote', steps }
})
/**
 * The cosine as width runs from 1 through 0, edge on, to -1, mirrored, and back; the 17th step
 * equals the first.
 */
const flips = Array.from(
  { length: 17 },
  (_, i): Step => [(length * i) / 16, { wide: Math.cos((2 * Math.PI * i) / 16), size: 1.5 }],
)

export default effect({
  pieces: {
    plate: { drawing: drawing(160, 160, dot(80, 80, 78, '#3b1d08', 'opacity=".55"')) },
    ...take('mote', 'coin'),
  },
  order: [{ name: 'plate', bone: 'all', piece: 'plate' }, 'front'],
  films: { stat: { length, sprites: [...running, { piece: 'coin', steps: flips }] } },
})
