import table from '../../../assets/pets/exploration'
import { GetRefreshCost } from '../../../src/declarations/pet_rules'
import { StructSize } from '../../../src/net/StructSize'
import { nextDay } from '../../calendar'
import { now } from '../../clock'
import type { Role } from '../../role'
import { perDay } from '../days'
import { Deed, did } from '../deeds'
import { give, takeAll } from '../goods'
import { Refusal } from '../notices'
import { weighted } from './den'
import type { PetRequest } from './requests'

const SLOTS = StructSize.MAX_PET_EXPLORE_SHOP_ITEM_NUM
const { item_pool, refresh_consume, daily_refresh_count } = table.pet_explore_shop

/** Places in the pool, none twice, with how often each was bought. */
function newStock() {
  const weights = item_pool.map(([, , , , weight]) => weight)
  const goods = Array.from({ length: SLOTS }, () => {
    const place = weighted(weights)
    weights[place] = 0
    return place
  })
  return { goods: goods.sort((a, b) => a - b), bought: goods.map(() => 0) }
}

export const stall = perDay('exploration.shop', () => ({ ...newStock(), refreshes: 0 }))

export function tellStall(role: Role): void {
  const { goods, bought, refreshes } = stall(role)
  const format = `Ihh${'h'.repeat(SLOTS)}${'c'.repeat(SLOTS)}`
  role.push(2213, format, nextDay(now()), refreshes, SLOTS, ...goods, ...bought)
}

export const refreshStall: PetRequest = role => {
  const state = stall(role)
  if (state.refreshes >= daily_refresh_count) return Refusal.NoAttempts
  if (!takeAll(role, [GetRefreshCost(refresh_consume, state.refreshes)], 'PetShopRefresh')) return Refusal.NoItems
  Object.assign(state, newStock(), { refreshes: state.refreshes + 1 })
  tellStall(role)
}

export const buyAtStall: PetRequest = (role, slot) => {
  const { goods, bought } = stall(role)
  const offer = item_pool[goods[slot]!]
  if (!offer) return Refusal.NotNow
  const [id, num, price, , , limit] = offer
  if (bought[slot]! >= limit) return Refusal.NoAttempts
  if (!takeAll(role, [price], 'PetShopBuy')) return Refusal.NoItems
  bought[slot]!++
  give(role, [[id, num]], 'PetShopBuy', false)
  role.push(2214, 'hh', slot, bought[slot])
  did(role, Deed.BuyInShop)
}
