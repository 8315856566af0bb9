import { effect } from '../../../kit/effects/effect'
import { burst, dust } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/** A new cart lands on its track. */
export default effect({
  pieces: take('puff', 'star'),
  films: {
    ui_jiayuantuoche: {
      length: 1000,
      sprites: [
        ...dust({ at: 230, y: -8, tint: '#fbeec4' }, 64),
        ...burst({ piece: 'star', at: 240, y: -56, count: 7, reach: 76, tints: ['#ffe27a'] }),
      ],
    },
  },
})
