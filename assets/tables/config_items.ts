import goods from '../items/goods'
import type { Items } from '../items/item'
import money from '../items/money'

/** General items by their number: one file a feature, merged here. */
const items: Items = { ...money, ...goods }
export default items
