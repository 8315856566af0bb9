/*
 * Celebrates with a trophy that spins up to full size in front of turning light, holds, and
 * shrinks away by 3100 ms, while confetti pops three times around it.
 */
import { fluent } from '../../../kit/draw'
import { effect } from '../../../kit/effects/effect'
import { burst, fan } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'

const tints = ['#ffd23e', '#ff6a8a', '#62bdf5', '#8bd845', '#ffffff']
/**
 * The start time doubles as the seed, so pops at different times get different seeds. The last one
 * starts at 1200 and runs 1700 ms, ending at 2900, inside the film's 3200.
 */
const popper = (at: number, x: number, y: number) =>
  burst({
    piece: 'confetti',
    at,
    x,
    y,
    count: 22,
    reach: 260,
    least: 0.25,
    ms: 1700,
    size: 2,
    fall: 220,
    spin: 700,
    tints,
    seed: at,
  })

/** The winner has crossed the line. */
export default effect({
  pieces: { cup: { drawing: fluent('trophy', { size: 190 }) }, ...take('confetti', 'rays') },
  films: {
    wwkp01: {
      length: 3200,
      sprites: [
        fan({ y: -120, tint: '#fff0b0' }, 2.2, 3000),
        {
          piece: 'cup',
          steps: [
            [0, { y: -120, size: 0.1, turn: -30 }],
            [400, { size: 1, turn: 0 }, 'backOut'],
            [2800, { size: 1.08 }],
            [3100, { size: 0 }],
          ],
        },
        ...popper(0, 170, 60),
        ...popper(500, -170, -20),
        ...popper(1200, 40, -80),
      ],
    },
  },
})
