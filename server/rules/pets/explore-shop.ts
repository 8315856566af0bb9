/*
 * Gives each role a stock of goods for the day, drawn by weight from the table's pool, and answers
 * requests to redraw it or to buy from it. Both requests work on the state that `stall` returns
 * and take the price before they change it. A redraw then sends the whole stall, while a purchase
 * sends just the slot's new count.
 */
import table from '../../../assets/pets/exploration'
import { GetRefreshCost } from '../../../src/declarations/features/pet_rules'
import { StructSize } from '../../../src/net/StructSize'
import { dayOf, nextDay } from '../../calendar'
import { now } from '../../clock'
import { drawSome, luck } from '../../random'
import type { Role } from '../../role'
import { give, takeAll } from '../economy/goods'
import { Refusal, type Request } from '../notices'
import { Deed, did } from '../progress/deeds'
import { perDay } from '../schedule/days'

const SLOTS = StructSize.MAX_PET_EXPLORE_SHOP_ITEM_NUM
const { item_pool, refresh_consume, daily_refresh_count } = table.pet_explore_shop

/** Places in the pool, none twice, with how often each was bought. */
function newStock(role: Role, refreshes = 0) {
  // The refresh count goes in beside role and day, so that a refresh within the day asks for a
  // different draw.
  const random = luck('exploration.shop', role.id, dayOf(now()), refreshes)
  const goods = drawSome([...item_pool.keys()], SLOTS, place => item_pool[place]![4], random)
  return { goods: goods.sort((a, b) => a - b), bought: goods.map(() => 0), refreshes }
}

export const stall = perDay('exploration.shop', newStock)

export function tellStall(role: Role): void {
  const { goods, bought, refreshes } = stall(role)
  const format = `Ihh${'h'.repeat(SLOTS)}${'c'.repeat(SLOTS)}`
  role.push(2213, format, nextDay(now()), refreshes, SLOTS, ...goods, ...bought)
}

export const refreshStall: Request = role => {
  const state = stall(role)
  if (state.refreshes >= daily_refresh_count) return Refusal.NoAttempts
  if (!takeAll(role, [GetRefreshCost(refresh_consume, state.refreshes)], 'PetShopRefresh')) return Refusal.NoItems
  // Overwrites the day's own state in place, purchases included, so every slot can again be bought
  // up to its limit.
  Object.assign(state, newStock(role, state.refreshes + 1))
  tellStall(role)
}

export const buyAtStall: Request = (role, slot) => {
  const { goods, bought } = stall(role)
  const offer = item_pool[goods[slot]!]
  // A slot outside the stock finds no place in the pool, and so ends here too.
  if (!offer) return Refusal.NotNow
  const [id, num, price, , , limit] = offer
  if (bought[slot]! >= limit) return Refusal.NoAttempts
  if (!takeAll(role, [price], 'PetShopBuy')) return Refusal.NoItems
  bought[slot]!++
  give(role, [[id, num]], 'PetShopBuy', false)
  role.push(2214, 'hh', slot, bought[slot])
  did(role, Deed.BuyInShop)
}
