/** The texts of the long goals around the hunt, in the hunting word table. */
export enum LodgeWord {
  ToolLevel = 1001,
  Now = 1002,
  Next = 1003,
  BreakTask = 1005,
  NoBreak = 1006,
  ToolAtTop = 1007,
  NoPearls = 1008,
  BreakTip = 1009,
  UpgradeTab = 1010,
  BreakTab = 1011,
  CardDays = 1012,
  WashTab = 1014,
  Orders = 2000,
  Reward = 2001,
  OrderClaimed = 2002,
  NewOrdersIn = 2005,
  OrdersNote = 2006,
  OrderLine = 2009,
  NoRefreshItem = 2050,
  OrdersOpen = 2051,
  CodexAttrs = 3601,
  NoCodexAttrs = 3602,
  Record = 3603,
  AllBonuses = 3604,
  NewGoodsIn = 3650,
  Bought = 3652,
  EndsIn = 3654,
  BaitShop = 3656,
  CoinShop = 3657,
  CoinShopLocked = 3658,
  DailyPacks = 3659,
  PackTaken = 3660,
  Card = 3661,
  AtOnce = 3662,
  EveryDay = 3663,
  Claimed = 3664,
  Over = 3666,
  WashNow = 4000,
  WashNew = 4001,
  NoWash = 4002,
  WithShells = 4003,
  NoOil = 4005,
  NoShells = 4006,
  Free = 4007,
  Deploy = 4100,
  MyBeasts = 4101,
  Withdraw = 4102,
  BeastAttrs = 4103,
  BeastAttrsNote = 4104,
  AtLevel = 4105,
  SkillLevel = 4106,
  HolesFull = 4107,
  NoBeastGoods = 4108,
  NoBeasts = 4110,
  AnimalTitle = 4505,
  SetsTitle = 4506,
  /** Own words have numbers that no table has. */
  SoldOut = -9102,
  NoRefreshMoney = -9103,
  Top = -9104,
  Chips = -9105,
}

/** How long the month card lasts. */
export const CARD_DAYS = 30

/** In place of an order's position: all three. */
export const ALL_ORDERS = -1

/** The two attributes that a rare beast lends: their types, first values and steps. */
export interface BeastGifts {
  rba_id1?: number
  rba_value1?: number
  rba_upgrade1?: number
  rba_id2?: number
  rba_value2?: number
  rba_upgrade2?: number
}

/** Its levels raise them in turn. An attribute that it lacks has the type -1. */
export function GetBeastAttrs(gifts: BeastGifts, level: number): [type: number, value: number][] {
  const { rba_id1 = -1, rba_value1 = 0, rba_upgrade1 = 0, rba_id2 = -1, rba_value2 = 0, rba_upgrade2 = 0 } = gifts
  return [
    [rba_id1, rba_value1 + Math.floor((level + 1) / 2) * rba_upgrade1],
    [rba_id2, rba_value2 + Math.floor(level / 2) * rba_upgrade2],
  ]
}

/** Whether a tool's next level belongs to a higher stage. */
export function IsToolAtBreak(levels: readonly (readonly [stage: number, ...unknown[]])[], level: number): boolean {
  const [now, next] = [levels[level], levels[level + 1]]
  return level > 0 && !!now && !!next && next[0] > now[0]
}

/** What the next refresh of the coin shop costs. */
export function GetRefreshPrice(tiers: readonly [number, number, number][], made: number): [id: number, num: number] {
  const [, item_id, amount] = tiers.findLast(([from]) => from <= made) ?? tiers[0]!
  return [item_id, amount]
}
