/*
 * Describes the tiger to critter, with outlines for head and tail; each part has a joint near the
 * edge facing the body.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'tiger',
  size: 240,
  foot: [15, 30],
  head: {
    joint: [9.2, 16.8],
    round: 4.7,
    outline: [
      [0, 5],
      [11.5, 5],
      [13.4, 14.2],
      [8, 19.4],
      [0, 19.4],
    ],
  },
  tail: {
    joint: [25.2, 16.8],
    round: 1.9,
    outline: [
      [26, 14],
      [32, 14],
      [32, 30],
      [26, 30],
    ],
  },
  lying: { turn: 178, height: 136 },
})
