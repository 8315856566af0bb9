/*
 * Describes the peacock to critter, without head or tail parts.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({ icon: 'peacock', size: 265, foot: [16, 29.4], lying: { turn: 88, height: 90 } })
