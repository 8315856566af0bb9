export enum GemstoneOptType {
  OT_PUT_ON_GEMSTONE = 0,
  OT_TAKE_OFF_GEMSTONE = 1,
  OT_WASH_GEMSTONE = 2,
  OT_WASH_BAG_GEMSTONE = 3,
  OT_FB_CHALLENGE = 4,
  OT_FB_BUY_DAILY_PASS_COUNT = 5,
  OT_FB_GET_CHAPTER_REWARD = 6,
  OT_FB_GET_DAILY_REWARD = 7,
  OT_SHOP_BUY = 8,
  OT_DRAW = 9,
}

/** Who owns a set of holes. */
export enum ObjectType {
  OBJ_ROLE = 0,
  OBJ_PET = 1,
}

/** No owner, no hole, no key in the bag. */
export const NONE = -1

/** Which random attributes a wash keeps. */
export enum LockIndexType {
  LIT_UNLOCK = -1,
  LIT_0 = 0,
  LIT_1 = 1,
  LIT_LOCK_ALL = 2,
}

export enum GemstoneRewardStatus {
  RS_NOT_GET = 0,
  RS_ALREADY_GET = 1,
}

export enum GemstoneBagViewType {
  BY_POS_TYPE = 0,
  BY_SUIT_ID = 1,
  COUNT = 2,
}

/** The filter by level. */
export enum SiftType {
  ALL = 0,
  LEVEL_1 = 1,
  LEVEL_2 = 2,
  LEVEL_3 = 3,
  Count = 4,
}

/** The filter by stars. */
export enum SiftType_2 {
  ALL = 0,
  ONE = 1,
  TWO = 2,
  THREE = 3,
  FOUR = 4,
  FIVE = 5,
  Count = 6,
}

/** Places in a gem's 32-bit attribute words. */
export enum INT32_POS_TYPE {
  IPT_ATTR_ID1 = 0,
  IPT_ATTR_ID2 = 1,
  IPT_ATTR_VALUE1 = 5,
  IPT_ATTR_VALUE2 = 6,
  IPT_ATTR_ADD_NUM1 = 10,
  IPT_ATTR_ADD_NUM2 = 11,
  IPT_WASH_NUM = 15,
  IPT_COUNT = 16,
}

export const SUIT_NUM = 12
export const MAX_FB_SECTION_NUM = 10
export const TEN_DRAWS = 10

export type AttrPair = readonly [attr_id: number, value: number]
/** A place in the mine, as the tables write it. */
export type Position = readonly [chapter: number, section: number]
/** Either a skill or attributes. */
export type SuitEffect = readonly [pieces: number, skill_id: number, attrs: readonly AttrPair[]]
export type GemGoods = readonly [item_id: number, need: Position, price: readonly [item_id: number, num: number]]

/** An effect of a suit that is at work. Stars count from 1. */
export interface GemstoneSuitInfo {
  suit_id: number
  star: number
  suit_index: number
}

/** The entries of `words` in config_gemstone. */
export enum GemWord {
  /** Own words have numbers that no table has. */
  InfoTitle = -9001,
  BaseTitle = 2,
  RandTitle = 3,
  SuitTitle = 4,
  Replace = 5,
  Wash = 6,
  CannotWash = 7,
  TakeOff = 9,
  NoRandAttr1 = 10,
  NoRandAttr2 = 11,
  EffectUnmet = 12,
  SuitOfGem = 13,
  RandAttr = 14,
  SuitCount = 15,
  SkillEffect = 16,
  ActiveSuits = 17,
  SuitName = 18,
  SuitPieces = 19,
  SuitAttr = 20,
  NoSuit = 21,
  Role = 22,
  Pet = 23,
  StarTab = 24,
  BaseAttrName = 25,
  RandAttrName = 26,
  NoGems = 27,
  EffectMet = 28,
  WashBase = 700,
  WashRand = 701,
  Lock = 702,
  LockCost = 706,
  LockRule = 707,
  NothingToWash = 708,
  WashShort = 709,
  Yield = 710,
  ChooseGems = 711,
  ChoiceFull = 712,
  ChosenAlready = 713,
  NoneChosen = 714,
  RewardsTitle = 801,
  Unreached = 802,
  RewardGoal = 803,
  GoalReached = 804,
  GoalAhead = 805,
  GoodsLocked = 810,
  GoodsRefused = 811,
  MineTab = 820,
  DrawTab = 821,
  GoldDraws = 822,
  LuckyIn = 823,
  LuckyNext = 824,
  AskGoldDraw = 825,
  DontAsk = 826,
  Chapter = 1001,
  Section = 1002,
  Passed = 1003,
  Attempts = 1004,
  AskAttempt = 1005,
  AllPassed = 1100,
  NoAttempts = 1101,
  NoPurchases = 1102,
  Claimed = 1103,
  TooFar = 1104,
  DailyClaimed = 1105,
}
