/*
 * Two lights chase each other round a rounded bar while its frame pulses. `rim` turns a share of
 * the lap into a point, `bends` lists the shares where the direction changes, and `light` makes
 * keys from both. Each light is a glow with three ever fainter motes behind it, the last one 0.04
 * of a lap or 96 milliseconds late. The frame is drawn at half size and scaled by 2.
 */
import { box, drawing } from '../../../kit/draw/drawing'
import { effect, type Sprite, type Step } from '../../../kit/effects/effect'
import { take } from '../../../kit/effects/sprites'

/**
 * One lap of the lights and two pulses of the frame, which ends at the alpha 0.55 it began with.
 */
const length = 2400
const [width, height, radius] = [722, 84, 22]

/** Places along the rim of the task bar, clockwise from the upper left. */
const rim = (part: number): [x: number, y: number] => {
  // 700 and 62: the straight runs stop 11 short of the corners at both ends.
  const [w, h] = [width - radius, height - radius]
  // Wraps any share into 0 to 1, negative ones too, since the trailing motes start before 0. With
  // -0.04 it gives 0.96, which is 1463 of the 1524 units of a lap and lies at the start of the
  // left side.
  const way = (((part % 1) + 1) % 1) * 2 * (w + h)
  if (way < w) return [way - w / 2, -height / 2]
  // At 700 the point leaps from about (350, -42) to (361, -31), which cuts the corner.
  if (way < w + h) return [width / 2, way - w - h / 2]
  if (way < 2 * w + h) return [w / 2 - (way - w - h), height / 2]
  return [-width / 2, h / 2 - (way - 2 * w - h)]
}
/**
 * Must equal the values inside `rim`, or the keys miss the corners. `bends` has two entries one
 * unit apart at a corner, so that the leap across it takes no longer than that unit.
 */
const [w, h] = [width - radius, height - radius]
/** Where the way bends, so that a light needs few keys. */
const bends = [0, w, w + 1, w + h, w + h + 1, 2 * w + h, 2 * w + h + 1, 2 * (w + h) - 1].map(way => way / (2 * (w + h)))

const light = (from: number, piece: string, size: number, alpha: number): Sprite => {
  // Shifts the bends to the times at which a light that starts at `from` meets them; the 2 keeps
  // the remainder positive. For `from` 0.5 the bend at 0 comes at 0.5. The shift breaks the order,
  // hence the sorting, and the set drops a second 0. The key at 0.9999 carries the light almost to
  // the end of its lap.
  const times = [...new Set([0, ...bends.map(part => (part - from + 2) % 1), 0.9999])].sort((a, b) => a - b)
  const steps = times.map((part): Step => {
    const [x, y] = rim(from + part)
    // Time grows evenly with the way, so the light keeps its pace on long and short sides alike.
    return [length * part, { x, y, size, alpha, tint: '#fff6c4' }]
  })
  return { piece, steps }
}

/** The rim of a finished task glows while two lights run round it. The bar's middle lies at (3, 188). */
export default effect({
  pieces: {
    frame: {
      drawing: drawing(
        width / 2,
        height / 2,
        box(2, 2, width / 2 - 4, height / 2 - 4, radius / 2, 'none', 'stroke="#ffe27a" stroke-width="4" opacity=".45"'),
        box(2, 2, width / 2 - 4, height / 2 - 4, radius / 2, 'none', 'stroke="#fffbe0" stroke-width="1.6"'),
      ),
      scaleX: 2,
      scaleY: 2,
    },
    ...take('glow', 'mote'),
  },
  origin: { x: 3, y: 188 },
  films: {
    uirenwukuang: {
      length,
      sprites: [
        {
          piece: 'frame',
          steps: [
            [0, { alpha: 0.55 }],
            [length / 4, { alpha: 1 }, 'sineInOut'],
            [length / 2, { alpha: 0.55 }, 'sineInOut'],
            [(length * 3) / 4, { alpha: 1 }, 'sineInOut'],
            [length, { alpha: 0.55 }, 'sineInOut'],
          ],
        },
        ...[0, 0.5].flatMap(from => [
          light(from, 'glow', 0.62, 1),
          light(from - 0.012, 'mote', 1.3, 0.9),
          light(from - 0.026, 'mote', 1, 0.6),
          light(from - 0.04, 'mote', 0.7, 0.4),
        ]),
      ],
    },
  },
})
