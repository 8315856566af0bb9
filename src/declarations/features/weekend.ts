import { StructSize } from '../../net/StructSize'

/** The lists of a weekend, and the kinds of request that name a row of them. */
export enum ViewType {
  Sign = 0,
  Recharge = 1,
  Consume = 2,
  Exchange = 3,
}
/** The lists whose rows are claimed once. */
export type ClaimType = Exclude<ViewType, ViewType.Exchange>
export const CLAIM_TYPES: readonly ClaimType[] = [ViewType.Sign, ViewType.Recharge, ViewType.Consume]

/** How many statuses a message holds, by the `ClaimType`. */
export const STATUS_COUNTS = [
  StructSize.MAX_WEEKEND_ACTIVITY_LOGIN_REWARD_NUM,
  StructSize.MAX_WEEKEND_ACTIVITY_RECHARGE_REWARD_NUM,
  StructSize.MAX_WEEKEND_ACTIVITY_CONSUME_REWARD_NUM,
] as const

export enum ShopExchangeLimitType {
  /** For the whole weekend. */
  SELT_0 = 0,
  /** For each day. */
  SELT_1 = 1,
}

export enum RandBuffType {
  RBT_NULL = 0,
  RBT_ARENA = 1,
  RBT_MANOR = 2,
  RBT_HUNTTING = 3,
}

export const NO_WEEKEND = -1

type Reward = [item_id: number, num: number]
export type ClaimRow = [target: number, rewards: Reward[]]
export type ExchangeRow = [...got: Reward, limit_type: ShopExchangeLimitType, limit: number, ...paid: Reward]
export type BuffRow = [type: RandBuffType, weight: number, params: [percent: number, second: number]]

interface Lists {
  1: ClaimRow[]
  2: ClaimRow[]
  3: ClaimRow[]
  4: ExchangeRow[]
  5: BuffRow[]
}
/** Weekend 1 is the first after the server's opening. Its days count from Saturday. */
export type Weekend = [
  index: number,
  days: number,
  params: number[],
  lists: { [Key in keyof Lists]: [Key, Lists[Key]] }[keyof Lists][],
]

interface Calendar {
  activity_info: readonly Weekend[]
  /** After so many weekends the first comes again; without it, none comes after the table's last. */
  cycle_weekends?: number
}

export function FindWeekend({ activity_info, cycle_weekends }: Calendar, index: number): Weekend | undefined {
  const row = cycle_weekends && index > 0 ? ((index - 1) % cycle_weekends) + 1 : index
  return activity_info.find(([one]) => one === row)
}

const ListOf = <Key extends keyof Lists>(weekend: Weekend | undefined, key: Key) =>
  (weekend?.[3].find(([one]) => one === key)?.[1] ?? []) as Lists[Key]

export const ClaimRowsOf = (weekend: Weekend | undefined, type: ClaimType) => ListOf(weekend, (type + 1) as 1 | 2 | 3)
export const ExchangeRowsOf = (weekend: Weekend | undefined) => ListOf(weekend, 4)
export const BuffsOf = (weekend: Weekend | undefined) => ListOf(weekend, 5)

export enum WeekendWord {
  Unreached = 1,
  Claimed = 2,
  Sign = 3,
  Exchange = 4,
  Recharge = 5,
  Consume = 6,
  IsOver = 7,
  Time = 8,

  /** Comes with the client. */
  LimitReached = -9999,
}
