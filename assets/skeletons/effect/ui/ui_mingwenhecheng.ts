/*
 * Plays one film of 1100 ms: a glow leaves each socket and reaches the middle of the altar at 260,
 * where a fan, a ripple and a burst take over.
 */
import { effect, type Sprite } from '../../../kit/effects/effect'
import { burst, fan, flash, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { ALTAR_MIDDLE, SOCKETS } from '../../../kit/exploration'

/**
 * Ties the end of the flight to the start of those three; the glows fade in the 60 ms after it.
 */
const MEET = 260
const tint = '#bff0ff'

/**
 * Subtracting the middle makes it 0, 0: a socket 100 to its right starts at x 100 and ends at 0.
 */
const spark = ({ x, y }: typeof ALTAR_MIDDLE): Sprite => ({
  piece: 'glow',
  steps: [
    [0, { x: x - ALTAR_MIDDLE.x, y: y - ALTAR_MIDDLE.y, size: 1.6, tint }],
    [MEET, { x: 0, y: 0, size: 0.9 }, 'circIn'],
    [MEET + 60, { alpha: 0 }],
  ],
})

/** Five runes run together as light. The origin is the middle of the altar. */
export default effect({
  pieces: take('glow', 'rays', 'ring', 'star'),
  films: {
    ui_mingwenhecheng: {
      length: 1100,
      sprites: [
        ...SOCKETS.map(spark),
        flash({ tint }, 3.4, 700),
        fan({ at: MEET, tint }, 1.4, 800),
        ripple({ at: MEET, tint }, 3.6, 500),
        ...burst({ at: MEET, count: 12, reach: 190, ms: 700, spin: 90, tints: [tint, '#ffe9a0'] }),
      ],
    },
  },
})
