import { proclamation } from '../../../kit/effects/proclamation'
import { say } from '../../../kit/recipe'

/** A lucky draw has brought a grand prize. */
export default proclamation('ui_zhongjiang', say('大奖降临', '大獎降臨', 'Grand Prize!'), 1400)
