export enum TitleType {
  TT_FOREVER = 0,
  TT_TIME_LIMIT = 1,
  TT_COUNT = 2,
}

export enum TitleStatus {
  TS_INVALID = 0,
  TS_ACTIVE = 1,
}

/** Of a task. For a tier `TTS_FINISH` means that its reward waits to be claimed. */
export enum TitleTaskState {
  TTS_NOT_FINISH = 0,
  TTS_CAN_FINISH = 1,
  TTS_FINISH = 2,
}

/** The modes whose titles earn further ones by being collected. */
export enum MultTitleType {
  MTT_CHALLENGE = 0,
  MTT_CROSS_CHALLENGE = 1,
  MTT_TRIAL_TOWER = 2,
  MTT_COUNT = 3,
}

export enum TitleTab {
  Handbook = 0,
  Titles = 1,
}

/** Tasks in each tier of the handbook. */
export const MAX_TASK_NUM = 3
/** In place of a task's index: the tier's own reward. */
export const TIER_REWARD = -1
export const NO_TITLE = -1

/** Keys of the title table's `words`. */
export enum TitleWord {
  Attrs = 1,
  AllAttrs = 2,
  Owned = 3,
  NotOwned = 4,
  NoTotal = 5,
  Wear = 6,
  Claim = 8,
  TierOpen = 9,
  TierDone = 10,
  HandbookAttrs = 11,
  ToTitles = 12,
  SaleBonus = 13,
  NextCoinBonus = 14,
  Colon = 15,
  NextHuntingBonus = 16,
  NoTitle = 17,
  HandbookTab = 18,
  TitlesTab = 19,
  Worn = 20,
  Tip = 21,
  NoAttrs = 22,
  Obtained = 23,
  Collection = 24,
}

export interface RoleTitleItem {
  type: TitleType
  index: number
  /** Only the server ends a title. */
  end_time: number
  /** How often the role has earned it. */
  active_count: number
}

export interface TitleTaskItem {
  single_task_state: TitleTaskState
  task_param1: number
  task_param2: number
}
