/*
 * A pointing hand moves in, presses and draws back, while a glow and two rings spread from the
 * touched point. The hand's anchor is a point of the picture near its upper edge, about 0.41
 * across and 0.14 down, so that turning and scaling leave the touching point in place. The hand
 * stands after `behind` in the order and so covers the rings and the glow.
 */
import { fluent } from '../../../kit/draw/icons'
import { effect } from '../../../kit/effects/effect'
import { take } from '../../../kit/effects/sprites'
import { act } from '../../../kit/rig'

/**
 * The last key of the hand falls on this time and repeats the first one, (17, 24) at size 1.06, so
 * the loop closes without a jump.
 */
const length = 1000
/**
 * The moment of deepest pressure, when the hand is at 0.92. It reaches the spot 60 earlier; the
 * glow starts 30 earlier, the yellow ring right here and the white one 150 later.
 */
const taps = 420

/** A hand taps on the origin from the lower right. */
export default effect({
  pieces: {
    hand: {
      drawing: fluent('backhand-index-pointing-up', { size: 116 }),
      anchorX: 0.08 + (0.84 * 12.6) / 32,
      anchorY: 0.08 + (0.84 * 2.4) / 32,
    },
    ...take('ring', 'glow'),
  },
  bones: [{ name: 'hand', parent: 'all', x: 2, y: 4, rotation: -32 }],
  order: ['behind', { name: 'hand', bone: 'hand', piece: 'hand' }],
  films: {
    zhiyin1: {
      length,
      loop: true,
      move: act([
        [0, { hand: { x: 17, y: 24, wide: 1.06, tall: 1.06 } }],
        [taps - 60, { hand: { x: 0, y: 0, wide: 1, tall: 1 } }, 'circIn'],
        [taps, { hand: { wide: 0.92, tall: 0.92 } }],
        [taps + 110, { hand: { x: 0, y: 0, wide: 0.95, tall: 0.95 } }],
        [length, { hand: { x: 17, y: 24, wide: 1.06, tall: 1.06 } }],
      ]),
      sprites: [
        {
          piece: 'glow',
          layer: 'behind',
          at: taps - 30,
          steps: [
            [0, { size: 0.3, alpha: 0, tint: '#fff2b0' }],
            [70, { size: 0.9, alpha: 1 }],
            [380, { size: 0.6, alpha: 0 }],
          ],
        },
        ...[0, 150].map(late => ({
          piece: 'ring',
          layer: 'behind',
          at: taps + late,
          steps: [
            [0, { size: 0.15, alpha: 1, tint: late ? '#ffffff' : '#ffd23e' }],
            [480, { size: 1.15, alpha: 0 }, 'quintOut'],
          ] as [number, object, 'quintOut'?][],
        })),
      ],
    },
  },
})
