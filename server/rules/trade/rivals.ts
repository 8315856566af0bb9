import { events } from '../../../assets/trade/events'
import { wares } from '../../../assets/trade/goods'
import { luck, pick, type Random } from '../../random'
import { type Round, TRUE_GOSSIP } from './market'
import { buy, extend, sell, spaceOf, type Trader, usedSpaceOf } from './traders'

/** Other players heed the news in between so many of their rounds. */
const [DULLEST, KEENEST] = [0.2, 0.85]
/** They stake at least this part of what they could. */
const SHYEST = 0.6

/** What a price should be a round later, by what every player can read. */
function expectedPrice({ gossip }: Round, item: number): number {
  const event = events[gossip]
  const rise = event?.ware.item_id === item ? TRUE_GOSSIP * (event.factor - 1) : 0
  return wares.find(({ item_id }) => item_id === item)!.usual * (1 + rise)
}

/** The most that coins and space allow. */
export const mostOf = (trader: Trader, price: number): number =>
  Math.min(Math.floor(trader.coins / price), spaceOf(trader) - usedSpaceOf(trader))

/** The goods of a round with their prices, the most promising for this trader first. */
export function bargains(trader: Trader, round: Round): [item: number, price: number][] {
  const gainOf = ([item, price]: [number, number]) => (expectedPrice(round, item) - price) * mostOf(trader, price)
  return [...round.prices].sort((a, b) => gainOf(b) - gainOf(a))
}

/** One round of another player: sells all, then buys by the news or on a whim. */
export function playRival(trader: Trader, round: Round, random: Random): void {
  for (const [item, { num }] of [...trader.stock]) sell(trader, round, item, num)
  const wit = DULLEST + (KEENEST - DULLEST) * luck('trade.wit', trader.id)()
  const isKeen = random() < wit
  const offers = bargains(trader, round)
  const [item, price] = isKeen ? offers[0]! : pick(offers, random)!
  if (isKeen && trader.coins > 2 * price * spaceOf(trader)) extend(trader)
  buy(trader, round, item, Math.ceil(mostOf(trader, price) * (SHYEST + (1 - SHYEST) * random())))
}
