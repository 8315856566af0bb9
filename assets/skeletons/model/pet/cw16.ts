/*
 * Describes the flamingo to critter, with a boxed head only.
 */
import { boxed, critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'flamingo',
  size: 250,
  foot: [16, 30],
  head: boxed([0, 0, 15, 8], [10.4, 8], 1.9),
  lying: { turn: 88, height: 90 },
})
