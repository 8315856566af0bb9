/*
 * Loops sixteen seconds in which three clouds and a balloon drift slowly to a second place and
 * back.
 */
import { balloon, cloud, drawing } from '../../../kit/draw'
import { effect, type Sprite } from '../../../kit/effects/effect'

const length = 16_000

/**
 * Turns round at half-time and ends where it began, so the loop does not jump: the first cloud
 * goes from x 76 to 170 in 8000 ms and back, and the balloon climbs from y 560 to 460.
 */
const adrift = (piece: string, x: number, y: number, to: { x: number; y: number }): Sprite => ({
  piece,
  steps: [
    [0, { x, y }],
    [length / 2, to, 'sineInOut'],
    [length, { x, y }, 'sineInOut'],
  ],
})

/** What drifts past behind the tower. */
export default effect({
  pieces: {
    cloud: { drawing: drawing(150, 70, cloud(76, 44, 0.66)) },
    balloon: { drawing: drawing(64, 84, balloon(32, 34, '#f77a5c', 0.85)) },
  },
  films: {
    ui_tower_sky: {
      length,
      loop: true,
      sprites: [
        adrift('cloud', 76, 250, { x: 170, y: 250 }),
        adrift('cloud', 600, 470, { x: 676, y: 470 }),
        adrift('cloud', 170, 860, { x: 76, y: 860 }),
        adrift('balloon', 44, 560, { x: 52, y: 460 }),
      ],
    },
  },
})
