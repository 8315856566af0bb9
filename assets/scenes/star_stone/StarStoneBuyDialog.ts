/*
 * Lays out the purchase of a star stone: the icon drawn over its quality ground, a description
 * beside it, and the shared price and buy button below.
 */
import { node, picture, text, well } from '../../kit/scene'
import { priceAndBuy } from '../../kit/scene/buying'

export default node(
  { width: 465, height: 380 },
  well(
    { y: 10, width: 465, height: 200 },
    picture('', { var: 'item_quality', x: 20, y: 50 }),
    picture('', { var: 'item_wid', x: 26, y: 55, width: 86, height: 86 }),
    text.body('', { var: 'lb_desc', x: 136, y: 12, width: 313, height: 176, align: 'left', wrap: true }),
  ),
  ...priceAndBuy(),
)
