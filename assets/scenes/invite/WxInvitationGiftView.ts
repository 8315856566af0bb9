/*
 * Shows the shared gift poster at the origin, with no extra children.
 */
import { giftPoster } from '../../kit/invite'
import { node } from '../../kit/scene'

export default node({ width: 726, height: 1086 }, giftPoster({ x: 0, y: 0 }, 8))
