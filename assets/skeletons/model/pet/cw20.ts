/*
 * Describes the sauropod to critter, with boxes for both head and tail.
 */
import { boxed, critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'sauropod',
  size: 260,
  foot: [16, 30],
  head: boxed([0, 0, 12, 10], [7, 10], 1.9),
  tail: boxed([24, 6, 32, 13], [29, 13], 1.3),
  lying: { turn: 178, height: 130 },
})
