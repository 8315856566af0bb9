/*
 * Plays one film of 1100 ms: a glow flies from the place of each material to the place of the
 * result, and a fan, a ripple and a burst break out there when the glows meet.
 */
import { effect, type Sprite } from '../../../kit/effects/effect'
import { burst, fan, flash, ripple } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { CRUCIBLE } from '../../../stars/scene-parts'

const [x, y] = CRUCIBLE.result
/**
 * The flight ends and the fan, ripple and burst begin at this same moment; the flash is given no
 * start of its own.
 */
const MEETING = 220
const tint = '#ffe9a8'

/**
 * Places are taken relative to the result, so the flight ends at 0, 0, where the bursts lie.
 */
const rush = ([left, top]: readonly [number, number]): Sprite => ({
  piece: 'glow',
  steps: [
    [0, { x: left - x, y: top - y, size: 1.2, tint }],
    [MEETING, { x: 0, y: 0, size: 0.7 }, 'circIn'],
    [MEETING + 40, { alpha: 0 }],
  ],
})

/** Three lights rush together and burst over the new stone. The tab places the origin at 318, 462. */
export default effect({
  pieces: take('glow', 'rays', 'ring', 'star'),
  origin: { x: 10 + x - 318, y: y - 462 },
  films: {
    ui_fuwen_01: {
      length: 1100,
      sprites: [
        ...CRUCIBLE.materials.map(rush),
        flash({ tint }, 2.4, 620),
        fan({ at: MEETING, tint }, 1.5, 800),
        ripple({ at: MEETING, tint }, 2.6, 600),
        ...burst({ at: MEETING, count: 14, reach: 190, ms: 760, size: 1.3, tints: [tint, '#ffffff', '#c9b8ff'] }),
      ],
    },
  },
})
