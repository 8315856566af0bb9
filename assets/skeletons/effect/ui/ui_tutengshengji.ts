import { effect } from '../../../kit/effects/effect'
import { fan, flash, ripple, rise } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const tint = '#ffe27a'

/** A totem has risen: light wells up round the role that stands on the origin. */
export default effect({
  pieces: take('glow', 'rays', 'ring', 'star'),
  films: {
    ui_tutengshengji: {
      length: 1100,
      sprites: [
        fan({ y: -110, tint }, 1.4, 1000),
        flash({ y: -100, tint }, 2.6, 600),
        ...[0, 200].map(at => ripple({ at, tint }, 2.8, 700, 0.32)),
        ...rise({ piece: 'star', width: 240, height: 270, count: 16, ms: 700, over: 380, tints: [tint, '#ffffff'] }),
      ],
    },
  },
})
