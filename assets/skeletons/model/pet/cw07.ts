/*
 * Describes the duck to critter, with a boxed head only.
 */
import { boxed, critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'duck',
  size: 205,
  foot: [16, 30],
  head: boxed([0, 0, 16, 13], [8, 13], 3.4),
  lying: { turn: 178, height: 100 },
})
