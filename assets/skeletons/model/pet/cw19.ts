/*
 * Describes the octopus to critter, without head or tail parts.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({ icon: 'octopus', size: 225, foot: [16, 30], lying: { turn: 178, height: 180 } })
