import goods from '../items/goods'
import type { Items } from '../items/item'
import money from '../items/money'
import souls from '../items/souls'
import looks from '../items/suits'
import trophies from '../items/trophies'

/** General items by their number: one file a feature, merged here. */
const items: Items = { ...money, ...goods, ...souls, ...looks, ...trophies }
export default items
