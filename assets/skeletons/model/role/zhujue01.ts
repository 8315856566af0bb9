/*
 * Hands the mammoth figure to role, which builds the rider's rig.
 */
import { mammoth } from '../../../kit/figures/mammoth'
import { role } from '../../../kit/figures/riding'

export default role(mammoth)
