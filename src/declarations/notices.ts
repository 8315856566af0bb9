/** Kind of a row of the device-notice list. */
export enum NoticePushType {
  NPT_INVALID = 0,
  NPT_DAILY = 1,
  NPT_COUNT = 2,
}

/** Feature timers that a notice can wait for. */
export enum NoticeId {
  NI_BOX_UPGRADE_SPEED_UP = 1,
  NI_BOX_UPGRADE_FINISH = 2,
  NI_ARENA_WEEKLY_END = 3,
  NI_TRIALTOWER_END = 4,
  NI_MOUNT_FOOD_FULL = 5,
  NI_HUNTING_POWER_FULL = 6,
  NI_HUNTING_ROOM_UPGRADE_SPEED_UP = 7,
  NI_HUNTING_ROOM_UPGRADE_FINISH = 8,
  NI_ARENA_DAYLY_END = 9,
}

/** Subscription messages of the mini-game hosts. */
export enum WXMsgType {
  WXNT_UPLV_FINISH = 'uplv_finish',
  WXNT_RES_COLLECT = 'res_collect',
  WXNT_CD_FINISH = 'cd_finish',
  WXNT_RES_ROBBED = 'res_robbed',
  WXNT_RANK_CLOSE = 'rank_close',
}

/** Pushes that the web backend delivers through the mini-game host. */
export enum WXNoticeID {
  WXNT_MANOR_REFRESH = 1,
  WXNT_MANOR_SNATCH = 2,
  WXNT_MANOR_AGAINST = 3,
  WXNT_BOX_CD_FINISH = 4,
  WXNT_BOX_UPGRADE_FINISH = 5,
  WXNT_ARENA_RANK_CLOSE = 6,
  WXNT_TRIAL_TOWER_RANK_CLOSE = 7,
  WXNT_MOUNT_FOOD_FULL = 8,
  WXNT_HUNTING_POWER_FULL = 9,
  WXNT_HUNT_CD_FINISH = 10,
  WXNT_HUNT_UPGRADE_FINISH = 11,
}

/** A host's setting of one subscription template. */
export enum WXNoticeStatus {
  WXNS_ACCEPT = 'accept',
  WXNS_REJECT = 'reject',
  WXNS_BAN = 'ban',
}

/** What players can keep out of the marquee. The server puts the number and a bar before a notice's text. */
export enum SystemNoticeSettingType {
  SNST_MAIN_SWITCH = 0,
  SNST_BOX = 1,
  SNST_ROLE = 2,
  SNST_MOUNT = 3,
  SNST_PET = 4,
  SNST_ACTIVITY = 5,
  SNST_MANOR = 6,
  SNST_EQUIPMENT = 7,
  SNST_WING = 8,
  SNST_TOTEMS = 9,
  SNST_STARSTONE = 10,
  SNST_TITLE_TASK = 11,
  SNST_FIELD_BOSS = 12,
  SNST_TITLE = 13,
  SNST_RANK = 14,
}

/** Whether a player is offered the players' group of the mini-game host. */
export enum AddQQGroupState {
  ADD_QQ_GROUP_STATE_NONE = 0,
  ADD_QQ_GROUP_STATE_CAN_ADD = 1,
  ADD_QQ_GROUP_STATE_ALREAD_AD = 2,
}
