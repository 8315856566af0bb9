import { effect, type Film, type Sprite } from '../../../kit/effects/effect'
import { elementNames, elementPieces, elements } from '../../../kit/effects/elements'
import { burst, flash, ripple, rise } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const flight = 500
const length = 900

/** Flies to the left for half a second while the game carries it, then bursts. */
function shot([color, bright]: string[], picture?: string): Film {
  const heart: Sprite[] = picture
    ? [
        {
          piece: picture,
          steps: [
            [0, { size: 0.4, turn: 0 }],
            [90, { size: 1 }, 'backOut'],
            [flight, { turn: picture === 'huo' ? 0 : -400 }],
            [flight + 60, { size: 0 }],
          ],
        },
      ]
    : [
        {
          piece: 'glow',
          steps: [
            [0, { size: 0.15, tint: bright! }],
            [90, { size: 0.42 }],
            [flight, {}],
            [flight + 50, { size: 0 }],
          ],
        },
        {
          piece: 'mote',
          steps: [
            [0, { size: 0.6 }],
            [90, { size: 2 }],
            [flight, {}],
            [flight + 50, { size: 0 }],
          ],
        },
      ]
  const trail = rise({
    count: 10,
    width: 26,
    height: 0,
    ms: 240,
    over: flight - 120,
    size: 1.7,
    tints: [color!, bright!],
  }).map(
    (sprite, i): Sprite => ({
      ...sprite,
      steps: sprite.steps.map(([ms, look]) => [ms, { ...look, x: 12 + ms * 0.42, y: ((i * 7) % 5) * 6 - 12 }]),
    }),
  )
  return {
    length,
    sprites: [
      {
        piece: 'glow',
        steps: [
          [0, { size: 0.3, alpha: 0, tint: color! }],
          [100, { size: 1, alpha: 0.95 }],
          [flight, {}],
          [flight + 60, { size: 0.4, alpha: 0 }],
        ],
      },
      {
        piece: 'streak',
        steps: [
          [0, { x: 0, wide: 0, tall: 3, turn: 180, alpha: 0.8, tint: color! }],
          [160, { x: 46, wide: 1 }],
          [flight, {}],
          [flight + 70, { x: 0, wide: 0 }],
        ],
      },
      ...trail,
      ...heart,
      flash({ at: flight, tint: color! }, 1.9, 300, 1),
      ripple({ at: flight, tint: bright! }, 1.5, 340),
      ...burst({ at: flight, count: 9, reach: 92, ms: 380, size: 1.1, tints: [color!, bright!] }),
    ],
  }
}

const colors = [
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
  films: {
    ...Object.fromEntries(colors.map((tints, i) => [`zidan${i + 1}`, shot(tints)])),
    ...Object.fromEntries(elementNames.map(name => [name, shot(elements[name].tints, name)])),
  },
})
