/*
 * Describes the chipmunk to critter, with a boxed head only.
 */
import { boxed, critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'chipmunk',
  size: 215,
  foot: [18, 30],
  head: boxed([0, 0, 16, 14], [11, 14], 4),
  lying: { turn: 88, height: 90 },
})
