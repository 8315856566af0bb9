/*
 * Describes the gorilla to critter, without head or tail parts.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({ icon: 'gorilla', size: 245, foot: [17, 30], lying: { turn: 88, height: 90 } })
