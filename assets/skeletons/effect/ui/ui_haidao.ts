/*
 * Loops 4800 ms of life on the water: a boat and a whale rock in place, puffs rise from one spot,
 * and twelve twinkles start 400 apart, by turns in a band from y 160 and one from y 1170.
 */
import { cut, fluent } from '../../../kit/draw'
import { effect, type Sprite } from '../../../kit/effects/effect'
import { chance, rise, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/**
 * Sets the pace of the rocking and the spacing of the twinkles, but not how long a single puff or
 * twinkle lasts.
 */
const length = 4800

/**
 * Rocks the piece 14 to the right and 6 down and back. The last step repeats the first, so the
 * loop closes without a jump.
 */
const afloat = (piece: string, x: number, y: number): Sprite => ({
  piece,
  steps: [
    [0, { x, y, turn: -4 }],
    [length / 2, { x: x + 14, y: y + 6, turn: 4 }, 'sineInOut'],
    [length, { x, y, turn: -4 }, 'sineInOut'],
  ],
})

/** What moves round the treasure island: a boat, a whale, the volcano's smoke and the sun on the water. */
export default effect({
  pieces: {
    boat: { drawing: cut(fluent('sailboat', { size: 92 }), [0, 0, 92, 68]), anchorY: 0.85 },
    whale: { drawing: fluent('spouting-whale', { size: 84 }), anchorY: 0.85 },
    ...take('star', 'puff'),
  },
  films: {
    ui_haidao: {
      length,
      loop: true,
      sprites: [
        afloat('boat', 84, 204),
        afloat('whale', 684, 1180),
        ...rise({ piece: 'puff', x: 385, y: 372, width: 24, height: 70, count: 4, ms: 2600, over: length, size: 0.9 }),
        ...Array.from({ length: 12 }, (_, i) =>
          twinkle({ at: (length * i) / 12, x: 750 * chance(i), y: (i % 2 ? 160 : 1170) + 50 * chance(i, 1) }, 0.7, 900),
        ),
      ],
    },
  },
})
