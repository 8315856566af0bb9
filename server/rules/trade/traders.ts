import { TradeRefusal } from '../../../assets/errorcodes/trade'
import table from '../../../assets/tables/config_trade'
import { FIRST_COINS, FIRST_SPACE } from '../../../assets/trade/rules'
import { GetSalePrice, type Stock } from '../../../src/declarations/features/trade'
import { now } from '../../clock'
import type { Round } from './market'

/** What one player has in a game. */
export interface Trader {
  id: number
  coins: number
  extensions: number
  /** By item, in the order of the warehouse's lines. */
  stock: Map<number, Stock>
  tradedAt: number
}

export const newTrader = (id: number): Trader => ({
  id,
  coins: FIRST_COINS,
  extensions: 0,
  stock: new Map(),
  tradedAt: now(),
})

export const spaceOf = ({ extensions }: Trader): number =>
  table.buy_storage_space.slice(0, extensions).reduce((sum, [space]) => sum + space, FIRST_SPACE)

export const usedSpaceOf = ({ stock }: Trader): number => [...stock.values()].reduce((sum, { num }) => sum + num, 0)

const saleOf = ({ prices }: Round, item: number, stock: Stock, count: number) =>
  GetSalePrice(stock, count, prices.get(item), table.undersell_goods_price_percent)

/** The coins, and what all goods would fetch now. */
export const fortuneOf = ({ coins, stock }: Trader, round: Round): number =>
  [...stock].reduce((sum, [item, line]) => sum + saleOf(round, item, line, line.num), coins)

function pay(trader: Trader, coins: number): void {
  trader.coins -= coins
  trader.tradedAt = now()
}

export function buy(trader: Trader, round: Round, item: number, count: number): TradeRefusal | undefined {
  const price = round.prices.get(item)
  if (!price || count < 1) return TradeRefusal.NoSuchGoods
  if (price * count > trader.coins) return TradeRefusal.NoCoin
  if (usedSpaceOf(trader) + count > spaceOf(trader)) return TradeRefusal.NoSpace
  const { total_price = 0, num = 0 } = trader.stock.get(item) ?? {}
  trader.stock.set(item, { total_price: total_price + price * count, num: num + count })
  pay(trader, price * count)
}

export function sell(trader: Trader, round: Round, item: number, count: number): TradeRefusal | undefined {
  const line = trader.stock.get(item)
  if (!line || count < 1 || count > line.num) return TradeRefusal.NoSuchGoods
  pay(trader, -saleOf(round, item, line, count))
  line.total_price -= Math.ceil((line.total_price * count) / line.num)
  line.num -= count
  if (!line.num) trader.stock.delete(item)
}

export function extend(trader: Trader): TradeRefusal | undefined {
  const price = table.buy_storage_space[trader.extensions]?.[1]
  if (price === undefined) return TradeRefusal.NoExtensionLeft
  if (price > trader.coins) return TradeRefusal.NoCoin
  trader.extensions++
  pay(trader, price)
}
