/** Requests to the role's own server. */
export enum OptType {
  OT_JOIN_ACTIVITY = 0,
  OT_GET_MAIN_TASK_REWARD = 1,
  OT_ACTIVE_INVITE_ATTR = 2,
}

/** Requests to the server that runs the game. */
export enum CrossOptType {
  COT_CANCEL_MATCH = 0,
  COT_BUY_GOODS = 1,
  COT_SELL_GOODS = 2,
  COT_BUY_STORAGE_SPACE = 3,
  COT_USER_RANK = 4,
}

export enum ChangeType {
  CT_TRADE_MEDAL = 0,
  CT_JOIN_ACTIVITY_COUNT = 1,
  CT_MAIN_TASK_DATA = 2,
  CT_MAIN_TASK_LEVEL = 3,
  CT_MAIN_TASK_STATUS = 4,
  CT_INVITE_ATTR_STATUS = 5,
}

export enum TaskType {
  TT_JOIN_ACTIVITY_COUNT = 0,
  TT_TOTAL_GET_TRADE_COIN = 1,
  TT_SINGLE_ACTIVITY_GET_TRADE_COIN = 2,
  /** Games finished in the place that its parameter names, or better. */
  TT_ACTIVITY_RANK = 3,
}

export enum InviteAttrType {
  IAT_INVALID = -1,
  IAT_INIT_STORAGE_SPACE_ADD = 0,
  IAT_INIT_TRADE_COINT_ADD = 1,
  IAT_COUNT = 2,
}

/** The status of the event while it runs. */
export const TRADE_RUNNING = 1
export const NO_EVENT = -1

export enum TradeWord {
  ExtendTitle = 1,
  DealTitle = 2,
  About = 3,
  Length = 4,
  Hint = 5,
  ClosesIn = 6,
  ExtendAbout = 9,
  AtMost = 10,
  NotWanted = 11,
  GoodsAbout = 12,
  TooMany = 13,
  Paid = 14,
  Warehouse = 15,
  Round = 16,
  EndsIn = 17,
  RoundEndsIn = 18,
  News = 19,
  Gossip = 20,
  NoGamesLeft = 21,
  Closed = 22,
  GamesLeft = 23,
  YourPlace = 24,
  SeeRanking = 25,
  NoCoin = 26,
  WarehouseFull = 27,
  Matching = 28,
  OpensIn = 29,
  Locked = 30,
  AllExtended = 52,
  NoExtensionLeft = 53,
  PlaceHead = 100,
  TraderHead = 101,
  TradeCoins = 102,
  Level = 103,
  Claimed = 110,
  Unreached = 111,

  /** This comes with the client. */
  AboutToClose = -9999,
}

export enum TradeTabWord {
  Shop = 0,
  Tasks = 6,
  Entrance = 7,
}

/** Goods of one kind in a warehouse. */
export interface Stock {
  /** What was paid for all of them. */
  total_price: number
  num: number
}

export const GetAveragePrice = ({ total_price, num }: Stock): number => (num > 0 ? Math.floor(total_price / num) : 0)

/** What a sale brings: this round's price, or a part of what was paid for goods that aren't on the shelves. */
export function GetSalePrice(stock: Stock, count: number, price: number | undefined, percent: number): number {
  if (price !== undefined) return price * count
  return stock.num > 0 ? Math.floor((count * stock.total_price * percent) / (stock.num * 100)) : 0
}
