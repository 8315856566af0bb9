/*
 * Lays out a purchase dialog from shared buying parts, with one card of its own for attributes
 * between the bought item and the count.
 */
import { card, node, text } from '../../kit/scene'
import { boughtItem, buyCount, priceAndBuy } from '../../kit/scene/buying'

export default node(
  { width: 522, height: 513 },
  boughtItem(522, 150),
  card(
    { y: 176, width: 522, height: 84 },
    text.enough('', { var: 'lab_attr', x: 20, width: 482, height: 84, size: 22, wrap: true }),
  ),
  buyCount(288),
  ...priceAndBuy(),
)
