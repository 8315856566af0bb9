/** The first field of a theme's request. */
export enum ActivityThemeGetRewardType {
  /** With the task's place in the definition. */
  ATGRT_TASK = 0,
  /** With the day, counted from 0. */
  ATGRT_LOGIN_REWARD = 1,
  /** With the gift's id. */
  ATGRT_FREE_GIFT = 2,
  /** With the number of draws. */
  ATGRT_DRAW = 3,
  ATGRT_DRAW_REWARD = 4,
  ATGRT_BUY_DRAW_ITEM = 5,
  ATGRT_DRAW_RECORD = 6,
}

export enum ActivityThemeRewardState {
  ATRS_INVALID = 0,
  ATRS_CAN_GET = 1,
  ATRS_HAS_GOT = 2,
}

/** How many draws one request may ask for. */
export const DRAW_COUNTS = [1, 10] as const

export interface ThemeVariant {
  theme_type: number
}

/** In all rows, `rewards` are an item's id and its count, again and again. */
export interface TaskVariant extends ThemeVariant {
  task_list: [index: number, task_type: number, param: number, target: number, ...rewards: number[]][]
}

export interface GiftVariant extends ThemeVariant {
  gift_list: [gift_id: number, unused: number, limit: number, unused: number, ...rewards: number[]][]
}

export interface LoginVariant extends ThemeVariant {
  login_reward: [day: number, ...rewards: number[]][]
  show_item: number[]
}

/** A limit of 0: it can be won again and again. */
export type PoolEntry = [index: number, item_id: number, num: number, weight: number, limit: number]

export interface DrawVariant extends ThemeVariant {
  draw_item_id: number
  draw_item_num: number
  reward_pool: PoolEntry[]
  /** After so many draws one of these entries is certain. Those of the first list are the big rewards. */
  special_reward_pool: [guarantee: number, entries: [index: number][]][]
  /** Looks of helmet, armor, weapon and shield; the mount's rig and coat; the wings. */
  show_avatar: number[]
}

/** The rewards at the end of a row. One without an item or a count is none. */
export function GetPairs(numbers: readonly number[]): [item_id: number, num: number][] {
  return numbers.flatMap((item_id, i): [number, number][] => {
    const num = numbers[i + 1]
    return i % 2 === 0 && item_id && num ? [[item_id, num]] : []
  })
}

export enum ThemeWord {
  Ended = 1,
  EndsAfter = 2,
  BeforeDay = 3,
  AfterDay = 4,
  Awaiting = 5,
  SignedIn = 6,
  Claimed = 7,
  Remain = 51,
  NoDrawItems = 52,
  Free = 102,
  Bought = 103,
  Limit = 104,

  /** These come with the client. */
  SureWithin = -9999,
  SureNow,
}
