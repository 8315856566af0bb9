export const MAX_TOTEMS_NUM = 21
export const MAX_TOTEMS_COLOR = 3
/** Boxes on the ring. */
export const MAX_LIST_NUM = 22
/** A depth on the ring: that of a stone is its distance from the top of the screen. */
export const ABOVE_STONES = 2000
export const NO_TOTEM = -1

/** The quality of a totem's item, by its suit: green, blue, orange. */
export const SUIT_QUALITIES: readonly number[] = [1, 2, 5]

/** The color of the light below a totem's wearer, 1 to 3; 0 for none. */
export const TotemColor = (quality = 0): number => SUIT_QUALITIES.indexOf(quality) + 1

export enum DrawRewardType {
  DRT_INVALID = -1,
  DRT_TOTEMS = 0,
  /** Shards that serve every totem. */
  DRT_COMMON = 1,
  DRT_MULT = 2,
  DRT_COUNT = 3,
}

export enum TotemsReqType {
  TRT_DRAW = 0,
  TRT_UPGRADE = 1,
  MRT_GET_RECORD = 2,
  MRT_PUT_ON = 3,
}

export enum TotemWord {
  Continuous = 1,
  FreeAgain = 2,
  FreeLeft = 3,
  NoDrawItem = 4,
  Effect = 5,
  NextEffect = 6,
  Fragments = 7,
  AtTop = 12,
  FewFragments = 13,
  NextStep = 14,
  Inactive = 16,
  DrawingOn = 17,
  Records = 18,
  Stopped = 19,
  UseShards = 20,
  Busy = 21,
}

export interface TotemsLevelInfo {
  /** 0: not active. */
  totems_level: number
  totems_frag: number
}

export interface TotemsSuitEntry {
  is_active: boolean
  total_level: number
  /** In hundredths of a percent. */
  attr_value: number
}

export interface TotemsReward {
  reward_type: DrawRewardType
  /** The totem, or the number of shards. */
  reward_value: number
}

export interface TotemsDrawResult extends TotemsReward {
  return_item_num: number
}

export interface TotemsRecordItem extends TotemsReward {
  return_draw_item_num: number
}

export interface TotemsRecordInfo {
  record_time: number
  item_list: TotemsRecordItem[]
}
