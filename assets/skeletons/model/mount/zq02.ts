import { steed } from '../../../kit/figures/mounts'
import { prowler } from '../../../kit/figures/steeds'

export default steed(prowler)
