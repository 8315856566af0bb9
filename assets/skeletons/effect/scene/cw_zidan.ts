import { effect, type Film, type Sprite } from '../../../kit/effects/effect'
import { elementNames, elementPieces, elements } from '../../../kit/effects/elements'
import { burst, flash, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { act } from '../../../kit/rig'

const flight = 500
const length = 900
/** When the caster lifts the weapon. */
const release = 330

/**
 * The game carries the origin to the left, evenly, from the caster to the target. The ball lags behind it: it gathers
 * before the caster, and covers the whole way when it is let go.
 */
const lag = act([
  [0, { front: { x: -75, y: -30 } }],
  [release, { front: { x: 140, y: -40 } }, 'linear'],
  [flight, { front: { x: 0, y: 0 } }, 'circIn'],
])

/** Swells while it gathers, and is gone with the flight. */
const ball = (piece: string, size: number, tint = '#ffffff', spin = 0): Sprite => ({
  piece,
  steps: [
    [0, { size: 0, tint }],
    [120, { size: size * 0.7 }, 'backOut'],
    [release, { size: size * 1.15, turn: spin * 0.2 }],
    [flight, { size, turn: spin }],
    [flight + 50, { size: 0 }],
  ],
})

/** Motes that are drawn into the ball. */
const gathering = (tints: string[]): Sprite[] =>
  burst({ count: 8, reach: 74, least: 0.8, size: 1.5, tints }).map((sprite, i) => {
    const [{ x, y, tint }, out] = [sprite.steps[0]![1], sprite.steps[1]![1]]
    return {
      piece: 'mote',
      at: 20 * i,
      steps: [
        [0, { x: out.x!, y: out.y!, size: 0, tint: tint! }],
        [60, { size: 1.7 }],
        [170, { x: x!, y: y!, size: 0.5 }, 'circIn'],
        [171, { size: 0 }],
      ],
    }
  })

/** What stays behind in the air. */
const trail = (tints: string[]): Sprite[] =>
  Array.from({ length: 6 }, (_, i) => ({
    piece: 'mote',
    at: release + 30 + 25 * i,
    steps: [
      [0, { x: 14, y: ((i * 7) % 5) * 6 - 12, size: 1.8, tint: tints[i % 2]! }],
      [200, { x: 190, size: 0 }],
    ],
  }))

function shot(tints: [color: string, bright: string], picture?: string): Film {
  const [color, bright] = tints
  const heart = picture
    ? [ball(picture, 1, '#ffffff', picture === 'huo' ? 0 : -400)]
    : [ball('glow', 0.42, bright), ball('mote', 2)]
  return {
    length,
    move: lag,
    sprites: [
      ...gathering(tints),
      ball('glow', 1, color),
      {
        piece: 'streak',
        at: release,
        steps: [
          [0, { x: 0, wide: 0, tall: 4, turn: 180, alpha: 0.9, tint: color }],
          [90, { x: 74, wide: 1.7 }],
          [flight - release, {}],
          [flight - release + 70, { x: 0, wide: 0 }],
        ],
      },
      ...trail(tints),
      ...heart,
      flash({ at: release - 20, tint: bright }, 1.3, 160, 0.9),
      flash({ at: flight, tint: color }, 1.9, 300, 1),
      ripple({ at: flight, tint: bright }, 1.5, 340),
      ...burst({ at: flight, count: 9, reach: 92, ms: 380, size: 1.1, tints }),
    ],
  }
}

const colors: [string, string][] = [
  ['#7be05a', '#e9ffd0'],
  ['#5fc4ff', '#e4f8ff'],
  ['#b478ff', '#f0e0ff'],
  ['#ffa03a', '#fff0c4'],
  ['#ff6a52', '#ffe0d0'],
  ['#ffd23e', '#fffbe0'],
]

/** What pets shoot, by their colour, and what skills throw. */
export default effect({
  pieces: { ...elementPieces(64), ...take('glow', 'mote', 'star', 'ring', 'streak') },
  bones: [{ name: 'front', parent: 'all' }],
  films: {
    ...Object.fromEntries(colors.map((tints, i) => [`zidan${i + 1}`, shot(tints)])),
    ...Object.fromEntries(elementNames.map(name => [name, shot(elements[name].tints, name)])),
  },
})
