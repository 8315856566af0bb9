import { proclamation } from '../../../kit/effects/proclamation'
import { say } from '../../../kit/recipe'

/** A hunting tool has reached its next tier. */
export default proclamation('ui_tupochenggong', say('突破成功', '突破成功', 'Breakthrough!'), 1600)
