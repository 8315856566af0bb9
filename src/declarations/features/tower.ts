/**
 * Names the tower's fixed numbers: its coins, equipment limits, challenge states, requests and
 * text keys.
 */
export const TRIAL_COIN = 2017
export const CHALLENGE_COIN = 2018

export const MAX_EQUIP_NUM = 8
export const MAX_CHOOSE_EQUIP_NUM = 3

/**
 * NOT_START is 0 and so falsy, as a missing status would be.
 */
export enum ChallengeStatus {
  NOT_START = 0,
  CHALLENGE = 1,
  CHOOSE_EQUIP = 2,
  CHALLENGE_FAIL = 3,
}

/**
 * Totem requests share the TRT_ prefix, but there 0 is a draw.
 */
export enum TrainReqType {
  TRT_CHALLENGE = 0,
  TRT_CHOOSE_EQUIP = 1,
  TRT_START_TRAIN = 2,
  TRT_FINISH_TRAIN = 3,
  TRT_BUY_EQUIP_POS = 4,
  TRT_BUY_COIN = 5,
  TRT_ENTRUST = 6,
}

/** Keys of the tower's own texts. */
export enum TowerWord {
  /**
   * Keys run downwards while unnumbered members count up: one after Layer would get -2, which is
   * Best.
   */
  Best = -2,
  Layer = -3,
  Reset = -6,
  ResetsLeft = -7,
  EndsIn = -8,
  OpensIn = -9,
  Carried = -11,
  Offered = -12,
  ChooseOne = -13,
  WeekLimit = -14,
  SoldOut = -15,
  NoTrialCoins = -17,
  NoChallengeCoin = -18,
  RankLayer = -19,
  NotRanked = -20,
  Rank = -21,
  Reward = -22,
  RankTitle = -24,
  Closed = -26,
  DayLimit = -28,
  AllCleared = -29,
  AskReset = -30,
  NoResets = -32,
  AskSlot = -33,
  MarkSlot = -35,
  SlotsFull = -36,
  EmptySlot = -37,
  Cleared = -38,
  Times = -39,
  GoOn = -40,
  NoGold = -41,
  EquipTitle = -42,
  JumpOffer = -44,
  JumpTitle = -45,
  GiveUp = -46,
}
