/*
 * Takes the whole layout from the shared goods stall, with no settings of its own.
 */
import { goodsStall } from '../../kit/scene/buying'

export default goodsStall()
