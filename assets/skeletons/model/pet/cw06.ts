/*
 * Describes the rabbit to critter, with a boxed head only.
 */
import { boxed, critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'rabbit',
  size: 205,
  foot: [17, 29.6],
  head: boxed([0, 0, 24, 12.4], [9, 12], 5.6),
  lying: { turn: 178, height: 110 },
})
