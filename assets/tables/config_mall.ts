import { ShopType } from '../../src/declarations/shop'
import { offersOf } from '../mall/all'

/** The goods of each kind of shop. */
export default Array.from({ length: ShopType.ST_COUNT }, (_, shop) => ({
  items: offersOf(shop).map(({ goods }) => goods),
}))
