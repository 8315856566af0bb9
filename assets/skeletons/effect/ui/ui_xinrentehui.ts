import { effect } from '../../../kit/effects/effect'
import { ripple, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const tint = '#ffe27a'

/** Calls the eye to the new players' icon. The origin lies at (262, 548) of the icon. */
export default effect({
  pieces: take('ring', 'star'),
  origin: { x: 42 - 262, y: 36 - 548 },
  films: {
    ui_xinrentehui: {
      length: 2400,
      loop: true,
      sprites: [
        ripple({ tint }, 0.85, 900),
        twinkle({ at: 300, x: -30, y: -20, tint }, 0.8, 700),
        twinkle({ at: 900, x: 32, y: 8 }, 0.7, 700),
        twinkle({ at: 1500, x: -24, y: 18 }, 0.6, 700),
      ],
    },
  },
})
