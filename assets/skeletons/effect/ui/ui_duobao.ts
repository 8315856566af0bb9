/*
 * Plays one film of 600 ms in which a flash, a ripple and a burst of stars start together; the
 * longest, the ripple, takes 560, so nothing is cut off.
 */
import { effect } from '../../../kit/effects/effect'
import { burst, flash, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const tint = '#ffe27a'

/** A stepping stone lights up. */
export default effect({
  pieces: take('glow', 'ring', 'star'),
  films: {
    duobao1: {
      length: 600,
      sprites: [
        flash({ tint }, 1.3, 500),
        ripple({ tint }, 1.2, 560, 0.62),
        ...burst({ count: 6, reach: 64, from: -80, to: 80, ms: 520, size: 0.8, tints: [tint, '#ffffff'] }),
      ],
    },
  },
})
