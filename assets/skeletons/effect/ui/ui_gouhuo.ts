/*
 * Loops a campfire: a glow that swells and sinks, four flickering tongues, rising sparks and eight
 * scattered twinkles. Glow, tongues and sparks take their place from FIRE, while the twinkles have
 * fixed ranges of their own and would not follow if the fire moved.
 */
import { drawing, gradient, path } from '../../../kit/draw'
import { effect, type Sprite, type Step } from '../../../kit/effects/effect'
import { chance, rise, twinkle } from '../../../kit/effects/motions'
import { take } from '../../../kit/effects/sprites'
import { FIRE } from '../../../totems/layout'

const length = 2400
/**
 * Has to stay even. The last step must look like the first, and the parity of the step decides
 * between squat and stretched, so an odd count would make the flames jump at the seam of the loop.
 */
const FLICKERS = 10
const [x, y] = FIRE

const tongue = (...colors: string[]) => ({
  drawing: drawing(
    80,
    130,
    path(
      'M44,2 C46,30 78,52 76,92 C74,138 6,138 4,92 C3,70 16,62 18,44 C24,50 26,56 28,60 C36,44 30,22 44,2Z',
      gradient(colors),
    ),
  ),
  anchorY: 0.95,
})

const flickering = (piece: string, dx: number, size: number, seed: number): Sprite => ({
  piece,
  steps: Array.from({ length: FLICKERS + 1 }, (_, i): Step => {
    // The remainder gives step 10 the same whim as step 0, which closes the loop. The seed keeps
    // the four tongues from flickering alike.
    const whim = chance(i % FLICKERS, seed) - 0.5
    // Odd steps stretch and even ones squat. A whim of 0.25 on an odd step gives tall 1 + 0.08 +
    // 0.04 = 1.12 and lean 3.5.
    const look = { x: x + dx, y, size, tall: 1 + (i % 2 ? 0.08 : -0.08) + whim * 0.16, lean: whim * 14 }
    return [(length * i) / FLICKERS, look, 'sineInOut']
  }),
})

/** The fire in the ring of totems, and the fireflies round it. */
export default effect({
  pieces: {
    outer: tongue('#ff5a2a', '#ff9a2e'),
    inner: tongue('#ffc93e', '#fff6c8'),
    ...take('glow', 'mote', 'star'),
  },
  films: {
    ui_gouhuo: {
      length,
      loop: true,
      sprites: [
        {
          piece: 'glow',
          steps: [
            [0, { x, y: y - 40, size: 3.4, alpha: 0.55, tint: '#ffb53a' }],
            [length / 2, { size: 3.9, alpha: 0.75 }, 'sineInOut'],
            [length, { size: 3.4, alpha: 0.55 }, 'sineInOut'],
          ],
        },
        flickering('outer', -28, 0.7, 1),
        flickering('outer', 28, 0.75, 2),
        flickering('outer', 0, 1.2, 3),
        flickering('inner', 0, 0.72, 4),
        ...rise({
          x,
          y: y - 70,
          width: 90,
          height: 170,
          count: 9,
          ms: 1500,
          over: length,
          tints: ['#ffc93e', '#ff8a3a'],
        }),
        ...Array.from({ length: 8 }, (_, i) =>
          twinkle(
            { at: (length * i) / 8, x: 150 + 450 * chance(i, 5), y: 340 + 560 * chance(i, 6), tint: '#e8ff9a' },
            0.6,
            1100,
          ),
        ),
      ],
    },
  },
})
