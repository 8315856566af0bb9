/*
 * Shows an item above the shared price and buy parts, which are spread in as its siblings.
 */
import { node } from '../../kit/scene'
import { boughtItem, priceAndBuy } from '../../kit/scene/buying'

export default node({ width: 515, height: 313 }, boughtItem(515, 140), ...priceAndBuy())
