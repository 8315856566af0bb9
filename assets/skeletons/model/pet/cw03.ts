/*
 * Describes the snake to critter; the head outline is stepped to leave out what lies below left,
 * and the tail's joint sits on its left edge.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'snake',
  size: 230,
  foot: [16, 30],
  head: {
    joint: [27.4, 14],
    round: 3,
    outline: [
      [13, 0],
      [32, 0],
      [32, 14],
      [24.4, 14],
      [24.4, 9.8],
      [20, 9.8],
      [17, 7.6],
      [14, 6.7],
      [13, 6.6],
    ],
  },
  tail: {
    joint: [21, 27.6],
    round: 2.7,
    outline: [
      [21, 24.4],
      [32, 24.4],
      [32, 32],
      [21, 32],
    ],
  },
  lying: { turn: 92, height: 104 },
})
