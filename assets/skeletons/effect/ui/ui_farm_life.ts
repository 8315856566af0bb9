/*
 * Makes two separate effects: a loop of 24 seconds with a boat and ducks on the river and four
 * butterflies, and a half-second ring of dust. The river traffic is made of sprites whose steps
 * lie on the map, while the butterflies hang on bones that stay put and are only swayed round
 * their places.
 */
import { onMap, RIVER } from '../../../farm/plan'
import { fluent } from '../../../kit/draw'
import { effect, type Sprite } from '../../../kit/effects/effect'
import { take } from '../../../kit/effects/sprites'
import { butterfly } from '../../../kit/figures/butterfly'
import { cycle, wave } from '../../../kit/rig'

const LENGTH = 24_000

/** Down the river, from one of its rows to another. */
function drift(piece: string, from: number, to: number, at: number): Sprite {
  // Turns a share of the way into a point on the river: from row 20 to 54, a part of 0.05 gives
  // row 20 + 34 * 0.05 = 21.7.
  const on = (part: number) => {
    const [x, y] = onMap(RIVER, from + (to - from) * part)
    return { x, y }
  }
  // Alpha is 0 at both ends, so the piece never pops in or out while it moves. The steps end at
  // 0.95 * 24,000 = 22,800.
  return {
    piece,
    at,
    steps: [
      [0, { ...on(0), alpha: 0 }],
      [0.05 * LENGTH, { ...on(0.05), alpha: 1 }],
      [0.9 * LENGTH, on(0.9)],
      [0.95 * LENGTH, { ...on(0.95), alpha: 0 }],
    ],
  }
}

/**
 * The bones, the order and the movement all read their names from this list, so another point here
 * is enough for another butterfly.
 */
const flutters = [onMap(9, 0), onMap(9, 17), onMap(27, 26), onMap(52, 46)].map(([x, y], i) => ({
  name: `butterfly${i}`,
  parent: 'all',
  x,
  y: y - 60,
}))

/**
 * Ten of these close a ring, as 0.63 is about a tenth of a full turn in radians. Halving y lays
 * the ring flat on the ground. The puffs are gone at 480, just before the film ends at 500.
 */
const dust = (i: number): Sprite => {
  const [x, y] = [Math.cos(i * 0.63), Math.sin(i * 0.63) / 2]
  return {
    piece: 'puff',
    steps: [
      [0, { x: 70 * x, y: 70 * y, size: 0.6, alpha: 0.95 }],
      [480, { x: 130 * x, y: 130 * y - 12, size: 1.4, alpha: 0 }, 'circOut'],
    ],
  }
}

/** What goes on by itself, seen from the map's corner; and the dust round a part that is set down. */
export default {
  ui_farm_life: effect({
    pieces: {
      duck: { drawing: fluent('duck', { size: 60 }), anchorY: 0.8 },
      boat: { drawing: fluent('sailboat', { size: 110 }), anchorY: 0.85 },
      butterfly: { drawing: butterfly('#fff27a', '#e09a1c') },
    },
    bones: flutters,
    order: ['front', ...flutters.map(({ name }) => ({ name, bone: name, piece: 'butterfly' }))],
    films: {
      ui_farm_life: {
        length: LENGTH,
        loop: true,
        sprites: [
          drift('boat', 20, 54, 0),
          drift('duck', 20, 54, 9000),
          drift('duck', 20, 54, 10_500),
          drift('duck', 61, 84, 4000),
        ],
        move: cycle(
          LENGTH,
          part =>
            Object.fromEntries(
              flutters.map(({ name }, i) => [
                name,
                {
                  x: 170 * wave(part, i / 4, 2),
                  y: 40 * wave(part, i / 7, 5),
                  wide: 0.7 + 0.3 * wave(part, 0.004, 60),
                },
              ]),
            ),
          120,
        ),
      },
    },
  }),
  ui_farm_dust: effect({
    pieces: take('puff'),
    films: { ui_farm_dust: { length: 500, sprites: Array.from({ length: 10 }, (_, i) => dust(i)) } },
  }),
}
