/*
 * Describes the skunk to critter, with a boxed tail only.
 */
import { boxed, critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'skunk',
  size: 225,
  foot: [16, 30],
  tail: boxed([6, 0, 32, 12.2], [27, 12.2], 3.6),
  lying: { turn: 178, height: 118 },
})
