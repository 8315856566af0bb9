/*
 * Describes the parrot to critter, with boxes for both head and tail.
 */
import { boxed, critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'parrot',
  size: 230,
  foot: [14, 30],
  head: boxed([0, 0, 20, 11], [10.5, 11], 5.6),
  tail: boxed([21, 20, 32, 28], [21, 24], 3.6),
  lying: { turn: 88, height: 90 },
})
