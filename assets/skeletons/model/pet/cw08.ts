/*
 * Describes the hedgehog to critter, without head or tail parts.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({ icon: 'hedgehog', size: 230, foot: [16, 29.6], lying: { turn: 178, height: 150 } })
