/*
 * Plays one film of 1200 ms in which a fan, a flash, a ripple and two bursts start together: quick
 * stars of 560 ms, and confetti that falls and spins for 1100.
 */
import { effect } from '../../../kit/effects/effect'
import { burst, fan, flash, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/**
 * Colours of the confetti alone; the other motions name their own tint.
 */
const tints = ['#ffe27a', '#ff8f80', '#8ff06e', '#7cc8ff']

/** A tier of the handbook is claimed. */
export default effect({
  pieces: take('glow', 'rays', 'ring', 'star', 'confetti'),
  films: {
    ui_scsc_jinsheng: {
      length: 1200,
      sprites: [
        fan({ tint: '#fff0b0' }, 2.6, 1000),
        flash({ tint: '#ffffff' }, 5, 380),
        ripple({ tint: '#ffe27a' }, 4.5, 520),
        ...burst({ count: 12, reach: 240, ms: 560, size: 1.6, tint: '#ffe27a' }),
        ...burst({
          piece: 'confetti',
          count: 28,
          reach: 320,
          ms: 1100,
          size: 1.6,
          fall: 120,
          spin: 500,
          tints,
          seed: 3,
        }),
      ],
    },
  },
})
