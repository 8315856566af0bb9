import { effect } from '../../../kit/effects/effect'
import { flash, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const STEPS = 9
const at = (i: number) => ({ at: 35 * i, x: 70 * (i - (STEPS - 1) / 2) })

/** Light runs along a finished task of the handbook, whose middle is the origin. */
export default effect({
  pieces: take('glow', 'star'),
  films: {
    ui_scwancheng: {
      length: 750,
      sprites: Array.from({ length: STEPS }, (_, i) => [
        flash({ ...at(i), tint: '#ffd95a' }, 1.5, 320, 0.8),
        twinkle({ ...at(i), y: i % 2 ? 30 : -30, tint: '#ffffff' }, 1.6, 420),
      ]).flat(),
    },
  },
})
