/*
 * Describes the rooster to critter, with a boxed head only.
 */
import { boxed, critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'rooster',
  size: 225,
  foot: [15, 30],
  head: boxed([0, 0, 14.5, 12], [7, 12], 4),
  lying: { turn: 88, height: 90 },
})
