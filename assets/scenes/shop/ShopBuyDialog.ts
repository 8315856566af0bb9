/*
 * Stacks the bought item above the shared price and buy button.
 */
import { node } from '../../kit/scene'
import { boughtItem, priceAndBuy } from '../../kit/scene/buying'

export default node({ width: 475, height: 393 }, boughtItem(475, 210), ...priceAndBuy())
