/*
 * Describes the owl to critter; the head outline spans the full width and its lower edge dips from
 * 13.4 to 15.9.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'owl',
  size: 210,
  foot: [16, 30],
  head: {
    joint: [16, 13],
    round: 10.6,
    outline: [
      [0, 0],
      [32, 0],
      [32, 13.4],
      [27, 13.4],
      [24, 15],
      [16, 15.9],
      [8, 15],
      [5, 13.4],
      [0, 13.4],
    ],
  },
  lying: { turn: 88, height: 78 },
})
