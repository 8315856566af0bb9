/*
 * Hands the dragon figure to steed, which builds the mount.
 */
import { dragon } from '../../../kit/figures/dragon'
import { steed } from '../../../kit/figures/mounts'

export default steed(dragon)
