/*
 * Hands the prowler figure to role, which builds the rider's rig.
 */
import { prowler } from '../../../kit/figures/prowler'
import { role } from '../../../kit/figures/riding'

export default role(prowler)
