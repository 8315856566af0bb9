import { steed } from '../../../kit/figures/mounts'
import { dragon } from '../../../kit/figures/steeds'

export default steed(dragon)
