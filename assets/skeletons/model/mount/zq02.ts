/*
 * Hands the prowler figure to steed, which builds the mount.
 */
import { steed } from '../../../kit/figures/mounts'
import { prowler } from '../../../kit/figures/prowler'

export default steed(prowler)
