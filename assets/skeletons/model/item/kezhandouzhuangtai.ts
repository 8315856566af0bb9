/*
 * Turns a pick about a point near its lower right corner, in a loop, and throws out stars at the
 * moment of the blow.
 */
import { pick } from '../../../gems/art'
import { effect } from '../../../kit/effects/effect'
import { burst } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { act } from '../../../kit/rig'

const length = 1100
/**
 * The end of the swing and the star burst both hang on this moment. The swing sets off 140 ms
 * before it, at 460, so keep it above 140 and below the length.
 */
const strikes = 600

/** A pick that hacks at what lies below the origin: here is the next fight. */
export default effect({
  pieces: { pick: { drawing: pick(), anchorX: 0.85, anchorY: 0.85 }, ...take('star') },
  bones: [{ name: 'pick', parent: 'all', x: 62, y: 26 }],
  order: [{ name: 'pick', bone: 'pick', piece: 'pick' }, 'front'],
  films: {
    stat: {
      length,
      loop: true,
      move: act([
        [0, { pick: { turn: 0 } }],
        [strikes - 140, { pick: { turn: 36 } }],
        [strikes, { pick: { turn: -16 } }, 'circIn'],
        [length, { pick: { turn: 0 } }],
      ]),
      sprites: burst({ at: strikes, y: 26, count: 6, reach: 52, from: -100, to: 100, size: 0.8, tint: '#fff2b0' }),
    },
  },
})
