import { AttributeType as AT } from '../attributes'

export enum PetReqType {
  PRT_BAG_UNLOCK = 0,
  PRT_PET_DRAW = 1,
  PRT_PET_COMPOSE = 2,
  PRT_PET_EXCHANGE = 3,
  PRT_PET_UPGRADE = 4,
  PRT_PET_BREAK = 5,
  PRT_PET_RESET = 6,
  PRT_PET_FIGHT = 7,
  PRT_ILLUSTRATE_REWARD = 8,
  PRT_EXPLORE = 9,
  PRT_EXPLORE_REWARD = 10,
  PRT_HANG_REWARD_LIST = 11,
  PRT_GET_HANG_REWARD = 12,
  PRT_FAST_HANG = 13,
  PRT_PET_REVERT = 14,
  PRT_RUNE_PUTON = 15,
  PRT_RUNE_TAKEOFF = 16,
  PRT_RUNE_RECAST = 17,
  PRT_EXPLORE_SHOP_REFRESH = 18,
  PRT_EXPLORE_SHOP_BUY = 19,
  PRT_PET_CONVERT = 20,
}

/** The last parameter of a reroll, a recast or a conversion. Asking while a conversion waits turns it down. */
export enum PetChoice {
  Ask = 0,
  Take = 1,
}

export enum PetInfoChangeType {
  PICT_INVALID = 0,
  PICT_COMPOSE_SUCC = 1,
  PICT_COMPOSE_FAIL = 2,
}

export enum PetRuneChangeType {
  PRCT_INVALID = -1,
  PRCT_COMPOSE = 0,
}

/** Of a pet that the codex has. */
export enum RewardStatus {
  RS_CAN_GET = 0,
  RS_ALREADY_GET = 1,
}

export enum PetRuneQuality {
  PRQ_INVALID = -1,
  PRQ_GREEN = 0,
  PRQ_BLUE = 1,
  PRQ_PURPLE = 2,
  PRQ_ORANGE = 3,
  PRQ_RED = 4,
  PRQ_COUNT = 5,
}

/** Places among the words of a rune. From 10 on they repeat for a recast that waits. */
export enum PET_RUNE_INT32_POS_TYPE {
  IPT_ATTR_ID1 = 0,
  IPT_ATTR_ID2 = 1,
  IPT_SKILL_ID1 = 5,
  IPT_SKILL_ID2 = 6,
  IPT_SKILL_LEVEL1 = 8,
  IPT_SKILL_LEVEL2 = 9,
  IPT_RECAST_ATTR_ID1 = 10,
  IPT_RECAST_ATTR_ID2 = 11,
  IPT_RECAST_SKILL_ID1 = 15,
  IPT_RECAST_SKILL_ID2 = 16,
  IPT_RECAST_SKILL_LEVEL1 = 18,
  IPT_RECAST_SKILL_LEVEL2 = 19,
  IPT_COUNT = 20,
}

/** Rune skills count from 1 to 30. Those named here change a pet's attributes; the others act in its fights. */
export enum PetRuneSkillID {
  PRSI_INVALID = 0,
  PRSI_1 = 1,
  PRSI_2 = 2,
  PRSI_5 = 5,
  PRSI_21 = 21,
  PRSI_28 = 28,
  PRSI_COUNT = 31,
}

export enum PetTab {
  Base = 0,
  Aptitude = 1,
  Upgrade = 2,
  RuneCompose = 3,
}

/** No slot, no grade. */
export const NONE = -1
/** The slots that the collection shows. */
export const MAX_PET_GRID_NUM = 15
/** From here on a skill is passive, and has the id of its pet. */
export const FIRST_PASSIVE_SKILL = 600
/** Counted in the pet account like food and pet coins. */
export const RUNE_ESSENCE = 2178
/** Stands where a conversion has offered nothing yet. */
export const UNKNOWN_PET = 2185
/** The error code for merging a pet that wears a rune. */
export const WEARS_RUNE = 603

export const PET_RESISTANCES: readonly AT[] = [
  AT.AT_IGNORE_VAMPIRE,
  AT.AT_IGNORE_ANTI_ATTACK,
  AT.AT_IGNORE_DOUBLE_ATTACK,
  AT.AT_IGNORE_SHUN,
  AT.AT_IGNORE_CRIT,
  AT.AT_IGNORE_XUANYUN,
]

/** The order of every list of a pet's attributes. */
export const PET_ATTRIBUTES: readonly AT[] = [
  AT.AT_ATTACK_SPEED,
  AT.AT_HP,
  AT.AT_ATTACK,
  AT.AT_DEFENSE,
  ...PET_RESISTANCES,
  AT.AT_DAMAGE_ADD,
  AT.AT_DAMAGE_SUB,
]

export type PetCost = [item_id: number, num: number]
/** A flat amount of an attribute, or with the id 1000 + t a bonus to attribute t in ten-thousandths. */
export type PetGain = readonly [id: number, value: number]
/** The shown level up to which it reaches, the price of leaving it, and what it adds. */
export type BreakStage = [cap: number, costs: PetCost[], bonus: number[]]
export type PassiveLevel = [percents: number[], values: [type: number, value: number][]]

/** The words of the pets' own table. */
export enum PetWord {
  Score = 1,
  AutoBuy = 2,
  Aptitude = 3,
  Growth = 5,
  IgnoreGrowth = 6,
  NotRolled = 7,
  Graded = 8,
  DragHint = 9,
  Level = 10,
  NameLine = 11,
  CannotPayRoll = 12,
  CannotReroll = 13,
  BuyForReroll = 14,
  NotSold = 15,
  DoNotAsk = 16,
  Details = 17,
  Position = 18,
  Resistance = 19,
  ExchangeTitle = 20,
  CodexAttribute = 21,
  CodexPosition = 22,
  AllResistances = 23,
  Range = 24,
  CodexTitle = 25,
  InfoTitle = 26,
  InfoPosition = 27,
  InfoAttribute = 28,
  CannotPayExchange = 31,
  OutOf = 32,
  NoFighter = 33,
  SkillLevel = 34,
  SkillOpensAt = 35,
  SkillGrowsAt = 36,
  SkillUnlearned = 37,
  SkillEffect = 38,
  UpgradeTitle = 50,
  BreakTitle = 51,
  LevelCap = 52,
  LevelValue = 53,
  GrowthResistance = 54,
  CannotPayGrowth = 55,
  LevelCaption = 56,
  FullyGrown = 57,
  AheadOfRole = 59,
  MergeTitle = 60,
  MergeRefund = 61,
  LevelBackTitle = 62,
  LevelBackRefund = 63,
  LevelBack = 64,
  Exchanged = 97,
  BagFull = 100,
  BuyEgg = 101,
  BuySlot = 102,
  OtherColor = 103,
  NeedsFighter = 104,
  HoleLocked = 154,
  ConvertTitle = 260,
  BuyForConvert = 261,
  HowToFight = 275,
  GuideTitle = 270,
  /** Each page's text, and what stands in it. */
  GuidePage1 = 271,
  GuidePage2 = 272,
  GuideText1 = 273,
  GuideText2 = 274,
  HoleLevel = 300,
}
