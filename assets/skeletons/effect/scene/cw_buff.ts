/*
 * Holds two films around a fighter: a short wash of light, and a loop with a turning circle on the
 * ground, a pulsing glow and rising motes. Sprites that name the layer ground go to the bone of
 * that name, which is listed first in the order; the bone, the order and the layer name must stay
 * in step.
 */
import { ground, sigil, sigilTurn } from '../../../kit/effects/circles'
import { effect } from '../../../kit/effects/effect'
import { burst, flash, ripple, rise } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/**
 * The parts of buff_qusan last 290 ms to end within its 300. In buff_busi the glow goes from alpha
 * 0.22 to 0.48 and back, so the loop closes without a jump.
 */
export default effect({
  pieces: { sigil, ...take('glow', 'ring', 'star', 'mote') },
  bones: [ground],
  order: ['ground', 'front'],
  films: {
    /** Everything bad is washed off; it lasts no longer than the game shows it. */
    buff_qusan: {
      length: 300,
      sprites: [
        flash({ y: -85, tint: '#e0fbff' }, 1.9, 290, 0.9),
        ripple({ y: -85, tint: '#bdf3ff' }, 1.9, 290),
        ...burst({ y: -85, count: 8, reach: 110, ms: 290, size: 1, tints: ['#bdf3ff', '#ffffff'] }),
      ],
    },
    /** Refuses to fall. */
    buff_busi: {
      length: 2000,
      loop: true,
      sprites: [
        {
          piece: 'sigil',
          layer: 'ground',
          steps: [
            [0, { size: 0.9, turn: 0, tint: '#ffcf4a' }],
            [2000, { turn: sigilTurn }],
          ],
        },
        {
          piece: 'glow',
          steps: [
            [0, { y: -84, wide: 1.2, tall: 1.7, alpha: 0.22, tint: '#ffe27a' }],
            [1000, { alpha: 0.48 }, 'sineInOut'],
            [2000, { alpha: 0.22 }, 'sineInOut'],
          ],
        },
        ...rise({
          y: 2,
          width: 120,
          height: 170,
          count: 9,
          ms: 1100,
          over: 2000,
          size: 1.1,
          tints: ['#ffcf4a', '#fff4c4'],
        }),
      ],
    },
  },
})
