/*
 * Describes the turtle to critter, without head or tail parts.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({ icon: 'turtle', size: 235, foot: [16, 30], lying: { turn: 178, height: 124 } })
