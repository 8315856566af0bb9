/*
 * A glow and a streak run from the left end of a bar to the right, where a flash and sparks go off
 * as they arrive. `sweep` is a film of its own for plain progress, and its sprites are spread into
 * the longer film for a new level, so a change to it shows in both. That second film adds flash,
 * fan, ripple and sparks around the sign at x -279, starting at 380, shortly before the sweep
 * reaches the far end.
 */
import { effect, type Film } from '../../../kit/effects/effect'
import { burst, fan, flash, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/**
 * Half the bar's length: x runs from -249 to 249 with the middle at 0. The sparks at the right end
 * start at 430 and take 360, so they are over at 790, just within the sweep's 800.
 */
const half = 249

/** Light sweeps along a bar of 498 x 22. */
const sweep: Film = {
  length: 800,
  sprites: [
    {
      piece: 'glow',
      steps: [
        [0, { x: -half, wide: 0.6, tall: 0.24, alpha: 0, tint: '#f4ffd0' }],
        [90, { wide: 1.5, alpha: 1 }],
        [430, { x: half - 30, wide: 1.7 }, 'sineInOut'],
        [560, { x: half, wide: 0.4, alpha: 0 }],
      ],
    },
    {
      piece: 'streak',
      steps: [
        [0, { x: -half, wide: 0.4, tall: 1.6, alpha: 0 }],
        [90, { wide: 1.6, alpha: 1 }],
        [430, { x: half - 80, wide: 1.9 }, 'sineInOut'],
        [540, { x: half - 16, wide: 0.2, alpha: 0 }],
      ],
    },
    flash({ at: 420, x: half - 6, tint: '#f4ffd0' }, 0.9, 320),
    ...burst({ at: 430, x: half - 6, count: 7, reach: 58, ms: 360, size: 0.9, tints: ['#e2ffb0', '#ffffff'] }),
  ],
}

/** The bar lies far above the origin; the sign of the level stands at its left end. */
export default effect({
  pieces: take('glow', 'rays', 'ring', 'star', 'streak'),
  origin: { x: 98, y: -470 },
  films: {
    ui_jindutiao: sweep,
    ui_zhanlingshengji: {
      length: 1200,
      sprites: [
        ...sweep.sprites!,
        flash({ at: 380, x: -half - 30, tint: '#fff0b0' }, 2.4, 420),
        fan({ at: 380, x: -half - 30, tint: '#ffe27a' }, 1, 800, 0.8, 50),
        ripple({ at: 390, x: -half - 30, tint: '#ffffff' }, 2.2, 460),
        ...burst({
          at: 390,
          x: -half - 30,
          count: 12,
          reach: 130,
          least: 0.6,
          ms: 620,
          size: 1.3,
          tints: ['#ffe27a', '#ffffff'],
        }),
      ],
    },
  },
})
