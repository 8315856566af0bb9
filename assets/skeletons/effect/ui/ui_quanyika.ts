import { effect, type Film } from '../../../kit/effects/effect'
import { rise, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const length = 3000

/** Sparks round the emblem of a card, whose middle lies at x. */
const glitter = (x: number, tint: string): Film => ({
  length,
  loop: true,
  sprites: [
    ...rise({ x, y: 70, count: 8, width: 280, height: 150, ms: 1800, over: length, tint }),
    twinkle({ at: 200, x: x - 62, y: -38, tint }, 1.3, 800),
    twinkle({ at: 1200, x: x + 66, y: -12 }, 1.1, 800),
    twinkle({ at: 2100, x: x + 10, y: 44, tint }, 0.9, 800),
  ],
})

/** The origin lies in the middle of the dialog, between the two benefit cards. */
export default effect({
  pieces: take('mote', 'star'),
  origin: { y: -470 },
  films: { ui_quanyika_yue: glitter(-180, '#c9ecff'), ui_quanyika_zun: glitter(180, '#fff0a0') },
})
