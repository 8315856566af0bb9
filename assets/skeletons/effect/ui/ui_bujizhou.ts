/*
 * Provides two unrelated short films from one set of pieces: a glow that sweeps from right to left
 * and ends in sparks, and a flare around the origin.
 */
import { effect } from '../../../kit/effects/effect'
import { burst, fan, flash, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const tints = ['#ffe27a', '#ffffff']
/**
 * Half the length of the sweep. The glow starts at 280, is at -250 by 300 ms and fades out at
 * -280; the sparks start at 240, at -268, just before it arrives.
 */
const half = 280

/** Of the weekly events: light that runs along a claimed task, and a flash where the week's level rises. */
export default effect({
  pieces: take('glow', 'rays', 'ring', 'star'),
  films: {
    ui_lingqushuaxin: {
      length: 600,
      sprites: [
        {
          piece: 'glow',
          steps: [
            [0, { x: half, wide: 0.8, tall: 1.2, alpha: 0, tint: '#fff6c8' }],
            [60, { wide: 2, alpha: 1 }],
            [300, { x: -half + 30 }, 'sineInOut'],
            [400, { x: -half, wide: 0.6, alpha: 0 }],
          ],
        },
        ...burst({ at: 240, x: -half + 12, count: 9, reach: 80, ms: 340, size: 1, tints }),
      ],
    },
    ui_dengjitisheng: {
      length: 900,
      sprites: [
        flash({ tint: '#fff0b0' }, 2.2, 420),
        fan({ tint: '#ffe27a' }, 0.9, 800),
        ripple({ tint: '#ffffff' }, 2, 460),
        ...burst({ count: 12, reach: 120, least: 0.6, ms: 620, size: 1.2, tints }),
      ],
    },
  },
})
