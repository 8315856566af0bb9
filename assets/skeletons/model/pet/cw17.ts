/*
 * Describes the leopard to critter, with a boxed tail only.
 */
import { boxed, critter } from '../../../kit/figures/critter'

export default critter({
  icon: 'leopard',
  size: 255,
  foot: [16, 30],
  tail: boxed([26.3, 20, 32, 30], [27.3, 20], 1),
  lying: { turn: 178, height: 122 },
})
