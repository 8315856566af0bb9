/*
 * A tinted sheet lights up and fades over a column of values while a bright band climbs across it
 * and sparks rise from its lower edge. The origin is moved to the middle of the sheet, (240,
 * -168), which puts its left edge at 100 and its lower edge at 0.
 */
import { box, drawing, gradient } from '../../../kit/draw'
import { effect } from '../../../kit/effects/effect'
import { rise } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

/**
 * The band, 80 high, travels between y 128 and -128; with half its height that is 168, exactly
 * half of this height, so it stays within the sheet. Change them together.
 */
const [width, height] = [280, 336]
/**
 * Sheet and band share the width and the corners, so their sides line up.
 */
const light = (h: number, ...stops: string[]) => ({
  drawing: drawing(width, h, box(0, 0, width, h, 16, gradient(stops))),
})

/** Light sweeps up over values that have grown. They lie from 100 to the right of the origin, and above it. */
export default effect({
  pieces: {
    sheet: light(height, '#ffe27a33', '#ffe27a99'),
    band: light(80, '#ffffff00', '#fffbe0dd', '#ffffff00'),
    ...take('star', 'mote'),
  },
  origin: { x: 100 + width / 2, y: -height / 2 },
  films: {
    ui_zuoqishengji: {
      length: 900,
      sprites: [
        {
          piece: 'sheet',
          steps: [
            [0, { alpha: 0 }],
            [140, { alpha: 1 }],
            [760, { alpha: 0 }],
          ],
        },
        {
          piece: 'band',
          steps: [
            [0, { y: 128, alpha: 0 }],
            [100, { y: 90, alpha: 1 }],
            [420, { y: -90 }],
            [540, { y: -128, alpha: 0 }],
          ],
        },
        ...rise({
          y: height / 2,
          width,
          height,
          count: 12,
          ms: 560,
          over: 320,
          size: 1.4,
          tints: ['#ffe27a', '#c9ff9e'],
        }),
      ],
    },
  },
})
