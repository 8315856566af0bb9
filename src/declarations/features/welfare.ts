export enum CardType {
  CT_MONTH = 0,
  CT_FOREVER = 1,
}

/** Of a benefit card or an investment plan. */
export enum ChargeStatus {
  CS_CAN_BUY = 0,
  CS_ALREADY_BUY = 1,
}

export enum RewardStatus {
  RS_UNREACH = 0,
  RS_CAN_GET = 1,
  /** Of a row of an investment plan: its free reward. */
  RS_ALREADY_GET = 2,
  RS_GET_ALL_REWARD = 3,
}

export enum ChargeGiftType {
  CGT_INVALID = -1,
  CGT_MANOR_GIFT_1 = 0,
  CGT_MANOR_GIFT_2 = 1,
  CGT_MANOR_GIFT_3 = 2,
  CGT_WING_GIFT1 = 3,
  CGT_WING_GIFT2 = 4,
  CGT_MOUNT_GIFT = 5,
  CGT_STAR_STONE_GIFT = 6,
  CGT_TOTEMS_GIFT = 7,
  CGT_COUNT = 8,
}

export enum ChargeGiftTriggerType {
  CGTT_LEVEL = 0,
  CGTT_COUNT = 1,
}

export enum ChargeGiftStatus {
  CGS_INVALID = 0,
  CGS_CAN_BUY = 1,
}

/** Of the current pack of the new players' chain. */
export enum NewPlayerGiftState {
  NPGS_NOT_GET = 0,
  NPGS_CAN_GET = 1,
}

/** Of the time-limited gifts. */
export enum ActivityStatus {
  AS_CLOSE = 0,
  AS_OPEN = 1,
}

/** What the client tells of the daily visitor's video. */
export enum VisitorStep {
  Pressed = 0,
  Watched = 1,
  Cancelled = 2,
}

/** In place of a row's index: every row of a plan, or the daily reward of the continuous charge. */
export const NO_ROW = -1
export const MONTH_CARD_DAYS = 30
