import { MoneyID } from '../money'

export enum ArenaViewType {
  AVT_BASE_VIEW = 0,
  AVT_CHALLENGE_VIEW = 1,
  AVT_REWARD_VIEW = 2,
}

export enum ArenaRewardViewType {
  ARVT_DAILY = 0,
  ARVT_WEEK = 1,
}

export enum RankRewardType {
  RRT_DAILY = 0,
  RRT_WEEKLY = 1,
}

export enum RankRewardState {
  RRS_NOT_GET = 0,
  RRS_CAN_GET = 1,
  RRS_HAS_GET = 2,
}

export enum RecordChange {
  Update = 0,
  Add = 1,
}

/** The numbers of `arena_words`. */
export enum ArenaWord {
  Title = 1,
  MyRank = 2,
  Score = 3,
  Unranked = 4,
  Points = 5,
  Level = 6,
  WinReward = 7,
  RefreshIn = 8,
  LogTitle = 9,
  Won = 10,
  Lost = 11,
  Gain = 12,
  Loss = 13,
  Revenged = 14,
  RankColumn = 15,
  RewardColumn = 16,
  Claimed = 17,
  AlreadyClaimed = 18,
  NothingToClaim = 19,
  Today = 20,
  Yesterday = 21,
  ThisWeek = 22,
  LastWeek = 23,
  ClosesIn = 24,
  BuyTicket = 25,
  TicketsFull = 26,
  NoPurchasesLeft = 27,
  NoLastPlace = 28,
  NoLastSeason = 29,
  DailyPage = 100,
  WeeklyPage = 101,
  HomeTab = 102,
  ChallengeTab = 103,
  RewardTab = 104,
}

export const NO_OPPONENT = -1
export const NO_AREA = -1

/** The Honor Arena opens at this hour of the first Sunday after the server's first week. */
export const CROSS_OPENING = { after_days: 7, week_day: 0, hour: 22 }

type Rewards = readonly (readonly [item_id: number, num: number])[]
export type FightTier = readonly [min_score: number, win: Rewards, loss: Rewards]
/** It reaches to the place before the next tier's first. */
export type RankTier = readonly [first_place: number, rewards: Rewards]

/** A lost revenge earns nothing. */
export function GetFightReward(
  tiers: readonly FightTier[],
  score: number,
  is_win: boolean,
  is_revenge: boolean,
): Rewards {
  if (!is_win && is_revenge) return []
  const [, win = [], loss = []] = tiers.findLast(([min_score]) => min_score <= score) ?? tiers[0] ?? []
  return is_win ? win : loss
}

/** The part by which coins rise, from percents and the attribute's ten-thousandths. */
export const GetCoinBonus = (card_percent: number, rob: number, weekend_percent = 0): number =>
  card_percent / 100 + Math.max(0, rob) / 10000 + Math.max(0, weekend_percent) / 100

export const WithCoinBonus = (rewards: Rewards, bonus: number): [item_id: number, num: number][] =>
  rewards.map(([id, num]) => [id, id === MoneyID.Coin ? num + Math.floor(num * bonus) : num])
