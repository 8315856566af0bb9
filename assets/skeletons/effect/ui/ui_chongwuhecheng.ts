import { effect } from '../../../kit/effects/effect'
import { burst, fan, flash, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/** Two pets merge: in a blaze, or in a puff of smoke. */
export default effect({
  pieces: take('glow', 'rays', 'ring', 'star', 'puff'),
  films: {
    ui_chongwuhecheng: {
      length: 1100,
      sprites: [
        fan({ at: 100, tint: '#ffe27a' }, 1.4, 950),
        flash({ at: 100 }, 2.4, 600),
        ripple({ at: 240, tint: '#fff6c8' }, 2, 500),
        ...burst({ at: 240, count: 14, reach: 140, ms: 750, size: 1.3, tints: ['#ffe27a', '#ffffff', '#ffa6da'] }),
      ],
    },
    ui_cwhechengshibai: {
      length: 700,
      sprites: burst({
        piece: 'puff',
        count: 9,
        reach: 70,
        least: 0.2,
        ms: 680,
        size: 1.5,
        fall: -26,
        tints: ['#c8c2bc', '#a09a96'],
      }),
    },
  },
})
