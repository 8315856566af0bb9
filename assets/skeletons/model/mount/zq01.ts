/*
 * Hands the mammoth figure to steed, which builds the mount.
 */
import { mammoth } from '../../../kit/figures/mammoth'
import { steed } from '../../../kit/figures/mounts'

export default steed(mammoth)
