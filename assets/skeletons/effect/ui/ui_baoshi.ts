import { effect } from '../../../kit/effects/effect'
import { burst, chance, ripple, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const length = 6000
const GLINTS = 16
const tint = '#ffe27a'

/** Glints all over a cave of gems; the light behind the sign of a suit, and its flare when the suit closes. */
export default effect({
  pieces: take('star', 'rays', 'ring'),
  films: {
    glints: {
      length,
      loop: true,
      sprites: Array.from({ length: GLINTS }, (_, i) =>
        twinkle(
          { at: (length * i) / GLINTS, x: 560 * (chance(i) - 0.5), y: 540 * (chance(i, 1) - 0.5) },
          0.6 + 0.6 * chance(i, 2),
          900,
        ),
      ),
    },
    lit: {
      length,
      loop: true,
      sprites: [
        {
          piece: 'rays',
          steps: [
            [0, { size: 1.1, turn: 0, tint }],
            [length, { turn: 90 }],
          ],
        },
      ],
    },
    flare: {
      length: 700,
      sprites: [ripple({ tint }, 3.4, 650), ...burst({ count: 14, reach: 200, ms: 650, size: 1.4, tint })],
    },
  },
})
