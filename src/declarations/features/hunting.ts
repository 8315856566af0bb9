/** The bait that never runs out. On the wire it is 0. */
export const COMMON_FOOD_ID = 2027
export const HUNTING_PEARL = 2047
/** Bonuses and hunting attributes count in these parts. */
export const WHOLE = 10_000

export enum HUNTING_OPT_TYPE {
  OT_HUNT_UPGRADE = 0,
  OT_BAIT_CHANGE = 1,
  OT_HUNTING_SETTING = 2,
  OT_CATCH_ANIMAL = 3,
  OT_SELL_ANIMAL = 4,
  OT_ANIMAL_ROOM_UPGRADE = 5,
  OT_ANIMAL_ROOM_UPGRADE_SPEED_UP = 6,
  OT_PUT_ON_ANIMAL = 7,
  OT_TAKE_OFF_ANIMAL = 8,
  OT_BUILDING_UPGRADE = 9,
  OT_COIN_SHOP_REFRESH = 10,
  OT_COIN_SHOP_BUY = 11,
  OT_GET_MONTH_CARD_DAILY_REWARD = 12,
  OT_GET_TIME_LIMIT_HUNT_TASK_REWARD = 13,
  OT_ORDER_TASK_REFRESH = 14,
  OT_ORDER_TASK_GET_REWARD = 15,
  OT_ILLUSTRATE_ACTIVE = 16,
  OT_HUNT_CHANGE = 17,
  OT_DAILY_GIFT_FREE = 18,
  OT_BUILDING_WASH_ATTR = 19,
  OT_RARE_BEAST_TAME = 20,
  OT_RARE_BEAST_FIGHT = 21,
  OT_RARE_BEAST_UPGRADE = 22,
  OT_RARE_BEAST_UPGRADE_STAR = 23,
}

export enum HUNTING_CHANGE_TYPE {
  CT_SELECT_BAIT = 0,
  CT_HUNT_INDEX = 1,
  CT_HUNT_UPGRADE_TASK_DATA = 2,
  CT_HUNT_UPGRADE_TASK_STATUS = 3,
  CT_BUILDING_LEVEL = 4,
  CT_BUILDING_BREAK_TASK_DATA = 5,
  CT_BUILDING_BREAK_TASK_STATUS = 6,
  CT_COIN_SHOP_BUY_COUNT = 7,
  CT_TIME_LIMIT_HUNT_TASK_LEVEL = 8,
  CT_TIME_LIMIT_HUNT_TASK_DATA = 9,
  CT_TIME_LIMIT_HUNT_TASK_STATUS = 10,
  CT_ILLUSTRA_INFO = 11,
  CT_ILLUSTRA_ACTIVE = 12,
  CT_RARE_BEAST_FIGHT_HOLE = 13,
}

export enum HuntingValueChangeType {
  HVCT_INVALID = -1,
  HVCT_SELL_ANIMAL = 0,
}

/** What the 32-bit words of an animal's item mean. */
export enum ATTR_ENUM {
  IPT_NEW_ANIMAL = 3,
  IPT_NEW_SIZE = 4,
  IPT_SIZE = 5,
  IPT_ADD_ATTR_TYPE_ID1 = 6,
  IPT_ADD_ATTR_TYPE_ID2 = 7,
  IPT_ADD_ATTR_VALUE1 = 11,
  IPT_ADD_ATTR_VALUE2 = 12,
}

/** In ten-thousandths, but for the strength. */
export enum HuntingIntAttrs {
  ATTR_INVALID = -1,
  ATTR_BIG_SIZE = 0,
  ATTR_SPEED = 1,
  ATTR_LUCK = 2,
  ATTR_GET_ITEM_SUB = 3,
  ATTR_ANIMAL_ESCAPE_SUB = 4,
  ATTR_UNUSE_BAIT = 5,
  ATTR_SELL_COIN_ADD = 6,
  ATTR_GET_MIN_ANIMAL_ADD = 7,
  ATTR_GET_MID_ANIMAL_ADD = 8,
  ATTR_GET_MAX_ANIMAL_ADD = 9,
  ATTR_GET_OTHER_ANIMAL_ADD = 10,
  ATTR_BAIT_ATTR_ADD = 11,
  ATTR_GET_ITEM_ADD = 12,
  ATTR_GET_MIN_ANIMAL_SUB = 13,
  ATTR_GET_MID_ANIMAL_SUB = 14,
  ATTR_GET_MAX_ANIMAL_SUB = 15,
  ATTR_STRENGTH = 16,
  ATTR_COUNT = 17,
}

/** An animal's `subtype`. The first four can be kept. */
export enum AnimalType {
  Small = 0,
  Medium = 1,
  Large = 2,
  Bird = 3,
  /** Sold for pearls. */
  Critter = 4,
  RareBeast = 5,
}

export enum HuntingTaskType {
  TT_CATCH_ANIMAL = 0,
  TT_CATCH_TYPE_ANIMAL = 1,
  TT_SELL_HUNTING_COIN = 2,
  TT_CATCH_ANIMAL_COUNT = 3,
  TT_BUY_BAIT_COIN = 4,
  TT_ROLE_LEVEL = 5,
  /** The parameter is a chapter of the adventure, the target a stage in it; both from 1. */
  TT_CLEAR_SINGLE_FB_LAYER = 6,
}
export type HuntingGoal = [type: HuntingTaskType, param: number, target: number]

export enum HuntingTaskStatus {
  TS_INVALID = -1,
  TS_UNREACH = 0,
  TS_FINISH = 1,
  TS_ALREADY_GET = 2,
}

export enum HuntingGiftStatus {
  GS_CAN_BUY = 0,
  GS_ALREADY_BUY = 1,
}

/** Of the month card's daily reward. */
export enum RewardStatus {
  RS_UNREACH = 0,
  RS_CAN_GET = 1,
  RS_ALREADY_GET = 2,
}

/** The settings of automatic hunting. */
export enum AUTO_SETTING_ENUM {
  /** Stop above the quality at `SELECT_INDEX`. */
  CONDITION0 = 0,
  /** Stop at a size record. */
  CONDITION1 = 1,
  /** Stop at a new species. */
  CONDITION2 = 2,
  /** Go on at an animal that an order wants. */
  CONDITION3 = 3,
  SELECT_INDEX = 4,
}

/** What an animal in the room does. */
export enum STATE_TYPE {
  STAT = 0,
  RUN = 1,
  WALK = 2,
}

/** The texts of the hunt, the room and the grounds in the hunting word table. */
export enum HuntWord {
  SellFor = 1,
  Attributes = 101,
  Room = 201,
  KeptTitle = 301,
  AllAttributes = 302,
  KeptOfAll = 303,
  KeptOfType = 304,
  AttrLine = 305,
  FreeSlot = 306,
  KeptSize = 307,
  Prepare = 401,
  BuildTime = 402,
  StagesOfLevel = 403,
  Building = 404,
  TimeLeft = 405,
  CannotPayRoom = 407,
  LevelNow = 408,
  LevelNext = 409,
  UpgradeTitle = 410,
  SlotsNow = 411,
  SlotsNext = 412,
  SpeedUpTitle = 413,
  SpeedUpCount = 414,
  SpeedUpSaves = 415,
  SpeedUpShort = 416,
  SpeedUpMinutes = 417,
  TopLevel = 418,
  BaitBag = 501,
  AutoTitle = 601,
  /** The three other conditions follow. */
  FirstCondition = 602,
  AutoNoPower = 606,
  ReplaceTitle = 701,
  NewSize = 702,
  ReplaceQuestion = 703,
  Size = 801,
  SizeValue = 803,
  TaskCaption = 901,
  TaskTitle = 902,
  AttrTitle = 903,
  More = 904,
  Power = 905,
  NoPower = 906,
  Escaped = 907,
  BrokeFree = 908,
  AutoLocked = 909,
  CatchWaits = 910,
  AutoStopped = 911,
  RoomLevel = 914,
  RoomText = 915,
  RoomType = 916,
  RoomFull = 917,
  RoomFree = 918,
  PlainBait = 1004,
  BaitEffect = 1013,
  SellQuestion = 1101,
  Grounds = 3000,
  UnlockTasks = 3005,
  UnlockEarlierFirst = 3006,
  TaskProgress = 3007,
  TaskDone = 3008,
  Locked = 3009,
  NotOpen = 3010,
  NoUnlockTasks = 3011,
  /** Plus the task's type. */
  FirstGoal = 3100,
  BeastsLocked = 4111,
  /** Own words have numbers that no table has. */
  NoAttributes = -9001,
  RoomEmpty = -9002,
}

/** What a sale brings with a bonus in ten-thousandths. */
export const WithBonus = (price: number, bonus: number): number => price + Math.floor((price * bonus) / WHOLE)
