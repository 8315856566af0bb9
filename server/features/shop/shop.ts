/*
 * Passes purchases, coin buying and questions about limits on to the mall rules. At each new day
 * everybody online is told the limits of every kind of shop that has an offer.
 */
import { offers } from '../../../assets/mall/all'
import { GetPriceItemId } from '../../../src/declarations/shop'
import type { Feature } from '../../game'
import type { Ledger } from '../../rules/economy/ledger'
import { buy, buyCoins, tellLimits } from '../../rules/economy/mall'

/**
 * Many offers can share a shop, and a set keeps each kind once, so its limits are told once.
 */
const stocked = new Set(offers.map(({ shop }) => shop))

/** One mall for every kind of shop. */
const shop: Feature = game => {
  game.on(2854, (role, message) => tellLimits(role, ...message.ReadFMT('i')))
  game.on(2850, (role, message) => {
    // The message has the item first, while buy wants the kind first.
    const [item_id, count, kind, is_auto] = message.ReadFMT('HHhh')
    buy(role, kind, item_id, count, is_auto)
  })
  game.on(1461, (role, message) => buyCoins(role, ...message.ReadFMT('i')))
  // The client has no day of its own.
  game.agenda.eachDay(() => {
    for (const role of game.online()) for (const kind of stocked) tellLimits(role, kind)
  })
}
export default shop

export const ledger: Ledger = {
  gives: offers.map(({ goods }) => goods.item_id),
  takes: offers.map(({ goods }) => GetPriceItemId(goods.price_type)),
}
