/*
 * A green arrow grows from 0.15 to full size over a pale one. Both have the same shape, size and
 * foot as anchor, so at the end the green one covers the pale one.
 */
import { FramDefine } from '../../../../src/declarations/features/farm'
import { arrow } from '../../../kit/draw'
import { effect } from '../../../kit/effects/effect'

/**
 * Taken from the game's own definitions, so the arrow is full exactly when this time has passed.
 */
const { HOLD_TIME } = FramDefine
const SIZE = 110

/** Above a part that is being held: an arrow that fills until the part lifts. */
export default effect({
  pieces: {
    empty: { drawing: arrow('up', ['#fffaec', '#e2c592'], SIZE), anchorY: 1 },
    full: { drawing: arrow('up', ['#b8f56a', '#3fae28'], SIZE), anchorY: 1 },
  },
  films: {
    stat: {
      length: HOLD_TIME,
      sprites: [
        {
          piece: 'empty',
          steps: [
            [0, { alpha: 0.4 }],
            [100, { alpha: 1 }],
          ],
        },
        {
          piece: 'full',
          steps: [
            [0, { size: 0.15, y: -10 }],
            [HOLD_TIME, { size: 1, y: 0 }],
          ],
        },
      ],
    },
  },
})
