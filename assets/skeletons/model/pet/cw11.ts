/*
 * Describes the penguin to critter, without head or tail parts.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({ icon: 'penguin', size: 230, foot: [16, 30], lying: { turn: 88, height: 66 } })
