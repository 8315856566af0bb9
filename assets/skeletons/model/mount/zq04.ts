/*
 * Hands the strider figure to steed, which builds the mount.
 */
import { steed } from '../../../kit/figures/mounts'
import { strider } from '../../../kit/figures/strider'

export default steed(strider)
