/*
 * Loops six seconds in a yard: puffs of smoke leave the chimney one after another as sprites,
 * while a rooster, a chick and a butterfly move on bones of their own.
 */
import { fluent } from '../../../kit/draw'
import { effect, type Sprite } from '../../../kit/effects/effect'
import { take } from '../../../kit/effects/sprites'
import { butterfly } from '../../../kit/figures/butterfly'
import { cycle, wave } from '../../../kit/rig'
import { CHIMNEY } from '../../../manor/yard'

/**
 * The starts of the six puffs are written out for this length, one for each second, and have to be
 * changed along with it.
 */
const LENGTH = 6000
const [x, y] = CHIMNEY

/**
 * A puff lasts 2800 but the next one starts after 1000, so they overlap into a plume. It grows and
 * thins out as it drifts up and to the right.
 */
const smoke = (at: number): Sprite => ({
  piece: 'puff',
  at,
  steps: [
    [0, { x, y, size: 0.25, alpha: 0 }],
    [400, { x: x + 3, y: y - 10, size: 0.4, alpha: 0.85 }],
    [2800, { x: x + 26, y: y - 66, size: 0.85, alpha: 0 }],
  ],
})

/**
 * The slower wave is cut off below 0, which leaves pauses between bouts of pecking; the faster one
 * makes the single pecks. The turn never goes above 0, so the bird tips one way only. The chick
 * passes another delay to stay out of step with the rooster.
 */
const peck = (part: number, late: number) => -34 * Math.max(0, wave(part, late, 2)) * Math.abs(wave(part, late, 6))

/** What goes on in the yard by itself. The origin is the backdrop's corner. */
export default effect({
  pieces: {
    ...take('puff'),
    rooster: { drawing: fluent('rooster', { size: 54 }), anchorY: 0.9 },
    chick: { drawing: fluent('baby-chick', { size: 30 }), anchorY: 0.9 },
    butterfly: { drawing: butterfly('#8fd0ff', '#2f6fc0') },
  },
  bones: [
    { name: 'rooster', parent: 'all', x: 570, y: 1262 },
    { name: 'chick', parent: 'all', x: 522, y: 1256 },
    { name: 'butterfly', parent: 'all', x: 190, y: 1200 },
  ],
  order: [...['rooster', 'chick', 'butterfly'].map(name => ({ name, bone: name, piece: name })), 'front'],
  films: {
    ui_manor_life: {
      length: LENGTH,
      loop: true,
      sprites: [0, 1000, 2000, 3000, 4000, 5000].map(smoke),
      move: cycle(
        LENGTH,
        part => ({
          rooster: { turn: peck(part, 0) },
          chick: { turn: peck(part, 0.2), x: 8 * wave(part) },
          butterfly: { x: 60 * wave(part), y: 16 * wave(part, 0.1, 3), wide: 0.8 + 0.2 * wave(part, 0, 24) },
        }),
        96,
      ),
    },
  },
})
