import { effect } from '../../../kit/effects/effect'
import { flash, rise } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const length = 1600

/** Calls for a tap on the handbook's claim button, whose middle is the origin. */
export default effect({
  pieces: take('glow', 'star', 'mote'),
  films: {
    ui_sclingqu: {
      length,
      loop: true,
      sprites: [
        ...[-80, 0, 80].map(x => flash({ x, tint: '#ffd04e' }, 1.6, length)),
        ...rise({
          y: 30,
          width: 300,
          height: 100,
          count: 12,
          ms: 900,
          over: length,
          size: 1.2,
          tints: ['#ffffff', '#ffc93e'],
        }),
      ],
    },
  },
})
