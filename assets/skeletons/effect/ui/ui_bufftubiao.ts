import { effect } from '../../../kit/effects/effect'
import { burst, fan, flash, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/** A rare beast lends its power: light flares round its icon, which lies up and to the left of the origin. */
export default effect({
  pieces: take('glow', 'rays', 'ring', 'star'),
  origin: { x: -75, y: -320 },
  films: {
    ui_bufftubiao: {
      length: 700,
      sprites: [
        flash({ tint: '#fff0a0' }, 1.5, 340, 0.8),
        fan({ tint: '#ffe27a' }, 0.85, 620, 0.8, 50),
        ripple({ tint: '#ffffff' }, 1.5, 420),
        ripple({ at: 130, tint: '#ffe27a' }, 1.7, 420),
        ...burst({ count: 9, reach: 92, least: 0.7, ms: 520, size: 1, tints: ['#ffe27a', '#ffffff'] }),
      ],
    },
  },
})
