/*
 * Describes the eagle to critter, without head or tail parts.
 */
import { critter } from '../../../kit/figures/critter'

export default critter({ icon: 'eagle', size: 265, foot: [16, 30], lying: { turn: 178, height: 190 } })
