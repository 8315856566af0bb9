import { effect } from '../../../kit/effects/effect'
import { flash, rise } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const tints = ['#ffe27a', '#c9ff9e']

/** A building's row has gained a level. The origin is the row's corner. */
export default effect({
  pieces: take('glow', 'star', 'mote'),
  films: {
    xunlianshengji: {
      length: 1000,
      sprites: [
        flash({ x: 76, y: 72, tint: tints[0] }, 2, 600),
        ...rise({ x: 240, y: 136, width: 440, height: 130, count: 16, ms: 600, over: 380, size: 1.5, tints }),
      ],
    },
  },
})
