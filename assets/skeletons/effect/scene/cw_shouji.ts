/*
 * Makes the films of a hit: a plain one in gold, one of three cuts, and one per element. The plain
 * and the element films share a builder, which adds flying bits only when it is given the key of a
 * piece.
 */
import { effect, type Film, type Sprite } from '../../../kit/effects/effect'
import { elementNames, elementPieces, elements } from '../../../kit/effects/elements'
import { burst, flash, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/** A blow lands on the origin: light, a wave, and bits of what it was made of. */
function impact([color, bright]: string[], picture?: string): Film {
  // Burst picks its own piece, so each sprite is copied with the element's piece put in its place.
  // Without a picture the list stays empty and the spread below adds nothing.
  const bits: Sprite[] = picture
    ? burst({ count: 5, reach: 105, least: 0.7, ms: 560, size: 0.8, from: -110, to: 110, fall: 60, spin: 260 }).map(
        sprite => ({ ...sprite, piece: picture }),
      )
    : []
  // The bits last longest, 560 ms, and so end before the 700 of the film.
  return {
    length: 700,
    sprites: [
      flash({ tint: color! }, 2.1, 320, 1),
      ripple({ tint: bright! }, 1.9, 380),
      {
        piece: 'star',
        steps: [
          [0, { size: 1, turn: 10, tint: '#ffffff' }],
          [60, { size: 4, turn: 24 }, 'circOut'],
          [210, { size: 0, turn: 46 }],
        ],
      },
      ...burst({ count: 8, reach: 120, ms: 420, size: 1.1, tints: [color!, bright!] }),
      ...bits,
    ],
  }
}

/** Three cuts across the body. */
const claws: Film = {
  length: 600,
  sprites: [
    flash({ tint: '#ff7a5c' }, 1.7, 300, 0.8),
    ...[-26, 0, 26].map(
      (x, i): Sprite => ({
        piece: 'streak',
        at: 25 * i,
        steps: [
          [0, { x: x + 34, y: -52, turn: 118, wide: 0.1, tall: 2.6, tint: '#fff0dc' }],
          [90, { x, y: 0, wide: 1.7 }, 'circOut'],
          [330, { x: x - 10, y: 18, wide: 0.7, tall: 0.4, alpha: 0 }],
        ],
      }),
    ),
    ...burst({ at: 50, count: 6, reach: 95, ms: 340, size: 0.9, tints: ['#ff9f8a', '#ffffff'] }),
  ],
}

/**
 * An element's name serves as film name, as piece key and as key of its tints, so the three must
 * agree.
 */
export default effect({
  pieces: { ...elementPieces(44), ...take('glow', 'star', 'ring', 'streak') },
  films: {
    guang: impact(['#ffe27a', '#ffffff']),
    zhua: claws,
    ...Object.fromEntries(elementNames.map(name => [name, impact(elements[name].tints, name)])),
  },
})
