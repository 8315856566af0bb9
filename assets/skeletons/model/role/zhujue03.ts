/*
 * Hands the dragon figure to role, which builds the rider's rig.
 */
import { dragon } from '../../../kit/figures/dragon'
import { role } from '../../../kit/figures/riding'

export default role(dragon)
