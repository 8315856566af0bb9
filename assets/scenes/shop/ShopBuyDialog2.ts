/*
 * Does the same with a count picker between item and price.
 */
import { node } from '../../kit/scene'
import { boughtItem, buyCount, priceAndBuy } from '../../kit/scene/buying'

export default node({ width: 515, height: 413 }, boughtItem(515, 160), buyCount(190), ...priceAndBuy())
