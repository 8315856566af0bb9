import { effect } from '../../../kit/effects/effect'
import { burst, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const tint = '#ffe27a'

/** Over a relic that has risen by a level. */
export default effect({
  pieces: take('star', 'ring'),
  films: {
    ui_shilianta: {
      length: 700,
      sprites: [ripple({ tint }, 1.8, 550), ...burst({ count: 10, reach: 90, ms: 650, size: 1, tint })],
    },
  },
})
