/*
 * Throws coins and a second, smaller burst upward out of one flash, all from a point 150 above the
 * origin.
 */
import { effect } from '../../../kit/effects/effect'
import { burst, flash } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/**
 * Shared by both bursts, so they keep one source and one arc. It is spread first, which lets a
 * burst override a value.
 */
const upward = { y: -150, from: -85, to: 85, ms: 1000, spin: 200 }

/** What flies out of the chest of the quick haul. */
export default effect({
  pieces: take('glow', 'star', 'coin'),
  films: {
    open10: {
      length: 1100,
      sprites: [
        flash({ y: -150, tint: '#ffe9a0' }, 4, 500),
        ...burst({ ...upward, piece: 'coin', count: 12, reach: 300, fall: 160, size: 1.3 }),
        ...burst({ ...upward, count: 8, reach: 220, size: 1.4, seed: 4 }),
      ],
    },
  },
})
