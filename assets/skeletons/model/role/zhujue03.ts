import { role } from '../../../kit/figures/riding'
import { dragon } from '../../../kit/figures/steeds'

export default role(dragon)
