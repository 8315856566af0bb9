/*
 * Hands the strider figure to role, which builds the rider's rig.
 */
import { role } from '../../../kit/figures/riding'
import { strider } from '../../../kit/figures/strider'

export default role(strider)
