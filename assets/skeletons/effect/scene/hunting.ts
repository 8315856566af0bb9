/*
 * Builds the field effects of the hunt, three in one record, with their origin at AT_TRAP. A
 * looping finger calls for a tap, rings and puffs spread from the bait, stars glitter over a rich
 * catch, and dust and sparks fly while the trap is shaken. The struggle comes in two films that
 * differ only in the side they begin on, so both are made by one function.
 */
import { AT_TRAP } from '../../../hunting/staging'
import { fluent } from '../../../kit/draw'
import { effect, type Film, type Sprite } from '../../../kit/effects/effect'
import { burst, dust, flash, ripple, rise } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const GOLD = ['#ffe27a', '#ffffff']

/** Shows where to tap. */
const finger: Sprite = {
  piece: 'finger',
  at: 1400,
  steps: [
    [0, { x: 10, y: 130, alpha: 0 }],
    [300, { y: 110, alpha: 1 }],
    [550, { y: 72, size: 0.9 }, 'circIn'],
    [850, { y: 105, size: 1 }],
    [1100, { y: 72, size: 0.9 }, 'circIn'],
    [1600, { y: 120, size: 1, alpha: 0 }],
  ],
}

/**
 * One loop is two jolts of 320 ms, the second mirrored. With side 1 the first burst sits at x 70
 * and fans from 10 to 80, and the one at 320 ms sits at x -70 and fans from -10 to -80. The last
 * burst ends at 640, exactly where the loop starts again.
 */
const struggle = (side: number): Film => ({
  length: 640,
  loop: true,
  sprites: [
    ...dust({ y: 12 }, 190, 1.2),
    ...dust({ at: 320, y: 12 }, 160, 1),
    ...[side, -side].flatMap((to, i) =>
      burst({
        at: 320 * i,
        x: 70 * to,
        y: -110,
        count: 3,
        reach: 90,
        ms: 320,
        from: 10 * to,
        to: 80 * to,
        tints: GOLD,
      }),
    ),
  ],
})

/**
 * The ripples of stat at 1950 and 2500 ms mark the finger's two presses: it starts at 1400 and is
 * smallest 550 and 1100 ms later. Shift one and the other must follow.
 */
export default {
  /** Round the trap: the call to tap, and the scent of the bait. */
  eff_shoulie: effect({
    pieces: { finger: { drawing: fluent('backhand-index-pointing-up') }, ...take('ring', 'puff') },
    origin: AT_TRAP,
    films: {
      stat: { length: 3200, sprites: [finger, ...[1950, 2500].map(at => ripple({ at, y: 30 }, 1.6, 500, 0.4))] },
      down: { length: 500, sprites: [ripple({ at: 100, tint: '#fff6c8' }, 3.4, 400, 0.4)] },
      it: {
        length: 1500,
        sprites: [
          ...[0, 450, 900].map(at => ripple({ at, tint: '#ffe27a' }, 4.6, 600, 0.4)),
          ...rise({ piece: 'puff', y: -40, width: 50, height: 90, count: 5, ms: 700, over: 800, size: 0.4 }),
        ],
      },
    },
  }),
  /** Something precious is in the trap. */
  eff_shoulie1: effect({
    pieces: take('glow', 'star'),
    origin: AT_TRAP,
    films: {
      get: {
        length: 600,
        loop: true,
        sprites: [
          flash({ y: -70, tint: '#ffd84e' }, 3.4, 600, 0.7),
          ...rise({ piece: 'star', width: 280, height: 260, count: 9, ms: 560, over: 600, size: 1.3, tints: GOLD }),
        ],
      },
    },
  }),
  eff_shoulie2: effect({
    pieces: take('puff', 'star'),
    origin: AT_TRAP,
    films: { stat: { length: 1000 }, hit_R: struggle(1), hit_L: struggle(-1) },
  }),
}
