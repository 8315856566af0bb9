/*
 * Describes the bison to critter, with a rectangular head outline and no tail part.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'bison',
  size: 250,
  foot: [16, 30.2],
  head: {
    joint: [8.6, 17],
    round: 5.7,
    outline: [
      [0, 13],
      [8, 13],
      [8, 23],
      [0, 23],
    ],
  },
  lying: { turn: 178, height: 168 },
})
