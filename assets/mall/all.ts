import type { ShopType } from '../../src/declarations/shop'
import arena from './arena'
import army from './army'
import basics from './basics'
import hunting from './hunting'
import mounts from './mounts'
import type { Offer } from './offer'
import pets from './pets'
import quiz from './quiz'
import race from './race'
import stars from './stars'
import suits from './suits'
import totems from './totems'
import tower from './tower'
import trade from './trade'
import wings from './wings'

/** What all shops sell, in the order shown. */
export const offers: readonly Offer[] = [
  // A line for each file.
  ...basics,
  ...suits,
  ...mounts,
  ...tower,
  ...race,
  ...hunting,
  ...wings,
  ...arena,
  ...army,
  ...pets,
  ...quiz,
  ...totems,
  ...stars,
  ...trade,
]

export const offersOf = (shop: ShopType): Offer[] => offers.filter(offer => offer.shop === shop)

// Requests and limits name goods by their item.
for (const { shop, goods } of offers) {
  const alike = offersOf(shop).filter(other => other.goods.item_id === goods.item_id)
  if (alike.length > 1) throw new Error(`The shop ${shop} lists ${goods.item_id} twice`)
}
