import { drawing, line } from '../../../kit/draw/drawing'
import { fluent } from '../../../kit/draw/icons'
import { cloud } from '../../../kit/draw/scenery'
import { effect, type Film, type Sprite, type Step } from '../../../kit/effects/effect'
import { chance, rise, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const length = 16000
/** Height of the backdrop, whose lower left corner is the origin. */
const height = 1668

/**
 * Clouds move on to the place of the next one, so that the sky looks the same when the loop turns. The first comes and
 * the last goes slowly, because a wide window shows them beside the screen.
 */
const sky = [
  [-150, 560, 0.8],
  [160, 500, 0.65],
  [430, 590, 0.85],
  [680, 520, 0.6],
  [910, 560, 0.75],
] as const
const clouds = (alpha: number, tint: string): Sprite[] =>
  sky.slice(1).map(([x, y, size], i) => {
    const [before, top, small] = sky[i]!
    return {
      piece: 'cloud',
      steps: [
        [0, { x: before, y: top - height, size: small, alpha: i ? alpha : 0, tint }],
        [length * 0.3, { alpha }],
        [length * 0.7, { alpha }],
        [length, { x, y: y - height, size, alpha: i + 2 < sky.length ? alpha : 0 }],
      ],
    }
  })

/** Flutters in a crooked ring round a place. */
function butterfly(x: number, y: number, seed: number): Sprite {
  const beats = 64
  const steps = Array.from({ length: beats + 1 }, (_, i): Step => {
    const angle = (2 * Math.PI * i) / beats + seed
    return [
      (length * i) / beats,
      {
        x: x + 70 * Math.sin(angle) + 26 * Math.sin(3 * angle),
        y: y - height + 34 * Math.cos(2 * angle) + 12 * Math.sin(5 * angle),
        wide: i % 2 ? 0.62 : 1,
        turn: 16 * Math.cos(angle),
      },
    ]
  })
  return { piece: 'butterfly', steps }
}

/** A few birds cross the sky. */
const flock = [0, 1, 2].map(i => ({
  piece: 'bird',
  at: 2500 + 130 * i,
  steps: Array.from({ length: 41 }, (_, n): Step => {
    const t = n / 40
    return [
      12800 * t,
      {
        x: -360 - 34 * i + 1500 * t,
        y: 490 + 20 * i * (i - 1) - 130 * t - height,
        tall: n % 2 ? 0.5 : 1.1,
        size: n % 40 ? 0.9 - 0.12 * i : 0,
      },
    ]
  }),
}))

function firefly(i: number): Sprite {
  const [x, y] = [40 + 670 * ((i * 0.618) % 1), 1190 + 330 * chance(i)]
  const keys = 12
  return {
    piece: 'mote',
    steps: Array.from({ length: keys + 1 }, (_, n): Step => {
      const angle = (2 * Math.PI * n) / keys + i
      return [
        (length * n) / keys,
        {
          x: x + 44 * Math.sin(angle),
          y: y - height + 26 * Math.cos(2 * angle),
          size: 1.3,
          alpha: (n + i) % 3 ? 0.9 : 0.1,
          tint: '#e9ff8a',
        },
        'sineInOut',
      ]
    }),
  }
}

const shootingStar: Sprite = {
  piece: 'streak',
  at: 6000,
  steps: [
    [0, { x: 520, y: 300 - height, turn: 152, wide: 0.2, alpha: 0 }],
    [160, { x: 430, y: 348 - height, wide: 1.6, alpha: 1 }],
    [560, { x: 210, y: 465 - height, wide: 0.6, alpha: 0 }],
  ],
}
const stars = Array.from({ length: 10 }, (_, i) =>
  twinkle(
    { at: 300 + 1500 * i, x: 60 + 630 * ((i * 0.618) % 1), y: 330 + 300 * chance(i, 3) - height, tint: '#fff8d8' },
    0.8,
    1200,
  ),
)

/** Over the village's huts and the hunter's fire, which only a wide window shows. */
const beside = [
  ...[-320, -432].flatMap((x, seed) =>
    rise({
      piece: 'puff',
      x,
      y: 806 - height,
      width: 16,
      height: 90,
      count: 9,
      ms: 5200,
      over: length,
      size: 0.7,
      seed,
    }),
  ),
  ...rise({
    x: 1170,
    y: 1120 - height,
    width: 46,
    height: 120,
    count: 26,
    ms: 1900,
    over: length,
    tints: ['#ffe27a', '#ff9a3a'],
  }),
]

const film = (...sprites: Sprite[]): Film => ({ length, loop: true, sprites })

/** What moves behind the main screen, by day and by night. */
export default effect({
  pieces: {
    cloud: { drawing: drawing(220, 104, cloud(110, 58, 0.98, 1)) },
    butterfly: { drawing: fluent('butterfly', { size: 46 }) },
    bird: { drawing: drawing(40, 18, line('M4,6 Q12,3 20,14 Q28,3 36,6', '#4d7d9c', 3.6)), anchorY: 0.7 },
    ...take('mote', 'puff', 'star', 'streak'),
  },
  films: {
    stat: film(...clouds(0.92, '#ffffff'), ...flock, butterfly(150, 1290, 0), butterfly(575, 1310, 2.4)),
    beside: film(...beside),
    stat2: film(
      ...clouds(0.35, '#9fc0ff'),
      ...stars,
      shootingStar,
      ...Array.from({ length: 12 }, (_, i) => firefly(i)),
    ),
  },
})
