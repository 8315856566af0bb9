/** Core events of the event bus. */
export enum BaseEventType {
  FIRST_ENTER_GAME = 'first_enter_game',
  ROLE_GET_LOGIN_GAME_TOKEN_COMPLETE = 'role_get_login_game_token_complete',
  MAINROLE_BASE_INFO = 'main_role_info_init',
  ROLE_LOGIN_COMPLETE = 'role_login_complete',
  MAINROLE_LEVEL_UP = 'mainrole_level_up',
  STAGE_DEPTH_RESET = 'stage_depth_reset',
  /** With the error code. The server doesn't say which request it means. */
  REQUEST_REFUSED = 'request_refused',
  /** By then the server has dealt with all that was sent before the heartbeat. */
  HEARTBEAT_ANSWERED = 'heartbeat_answered',
  STAGE_SIZE_RESET = 'stage_size_reset',
  KAIFU_DAY_REFRESH = 'kaifu_day_refresh',
  SCENE_LOADED = 'scene_loaded',
  LOADING_START = 'loading_start',
  LOADING_END = 'loading_end',
  VIEW_OPEN = 'view_open',
  VIEW_CLOSE = 'view_close',
  VIEW_OPENED = 'view_opened',
  COOKIE_COMMON_INITED = 'cookie_common_inited',
  COOKIE_ACCOUNT_INITED = 'cookie_account_inited',
  COOKIE_ROLE_INITED = 'cookie_role_inited',
  ZERO_CLOCK_RECORD_REFRESH = 'zero_clock_record_refresh',
  FIVE_CLOCK_RECORD_REFRESH = 'five_clock_record_refresh',
  BOSS_ASCRIPTION_INFO_CHANGE = 'boss_ascription_info_change',
  PLAYER_SPECIAL_DATA_CHANGE = 'player_special_data_change',
  MAIN_UI_ICON_CREATE = 'main_ui_icon_create',
}

/** Sent by the task controller with the task id. */
export enum TaskEventName {
  TASK_INIT_FINISH = 'task_init_finish',
  TASK_ACCEPT = 'task_accept',
  TASK_CAN_COMMIT = 'task_can_commit',
  TASK_COMPLETE = 'task_complete',
}

/** Item and money changes. */
export enum BagEventName {
  CHANGE_WITH_PARAMS = 'change_index',
  MAX_SLOT_CHANGE = 'max_slot_change',
  BAG_TOTAL_UPDATE = 'bag_total_update',
  CHANGE_CAPACITY = 'change_capacity',
  MONEY_CHANGE = 'money_change',
}

export enum RoleEventName {
  CHECK_OTHER_BRIEF_INFO_RET = 'CHECK_OTHER_BRIEF_INFO_RET',
}

export enum ArmyEventName {
  ARMY_CHANGE = 'army_change',
}
