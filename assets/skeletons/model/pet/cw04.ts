/*
 * Describes the dinosaur to critter; the joints of head and tail lie just outside their outlines,
 * on the side of the body.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({
  icon: 't-rex',
  size: 250,
  foot: [15, 30],
  head: {
    joint: [10.8, 12.6],
    round: 4.7,
    outline: [
      [0, 0],
      [16, 0],
      [16, 12.4],
      [0, 12.4],
    ],
  },
  tail: {
    joint: [21, 21],
    round: 3.3,
    outline: [
      [21.05, 8],
      [32, 8],
      [32, 26],
      [24, 26],
      [21.05, 24.3],
    ],
  },
  lying: { turn: -86, height: 98 },
})
