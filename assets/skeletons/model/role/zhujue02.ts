import { role } from '../../../kit/figures/riding'
import { prowler } from '../../../kit/figures/steeds'

export default role(prowler)
