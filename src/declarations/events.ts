import type { RoleId } from '../net/RoleId'
import type { ItemCommonInfo } from '../role/ItemCommonInfo'
import type { ArmyState } from './features/army'
import type { ItemChangeType } from './items'
import type { ItemStorageType } from './storages'

/** Core events of the event bus. Nothing fires those that `GameEvents` lacks yet. */
export enum BaseEventType {
  FIRST_ENTER_GAME = 'first_enter_game',
  ROLE_GET_LOGIN_GAME_TOKEN_COMPLETE = 'role_get_login_game_token_complete',
  MAINROLE_BASE_INFO = 'main_role_info_init',
  ROLE_LOGIN_COMPLETE = 'role_login_complete',
  /** After a reconnect, when the screens that have stayed open have their data again. */
  REFILLED = 'refilled',
  MAINROLE_LEVEL_UP = 'mainrole_level_up',
  STAGE_DEPTH_RESET = 'stage_depth_reset',
  /** The game server has told something, and its feature has taken it in. */
  MESSAGE_TAKEN = 'message_taken',
  /** The server doesn't say which request it means. */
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

/** What each event that is fired tells. */
export interface GameEvents {
  [BaseEventType.FIRST_ENTER_GAME]: []
  [BaseEventType.MAINROLE_BASE_INFO]: []
  [BaseEventType.ROLE_LOGIN_COMPLETE]: []
  [BaseEventType.REFILLED]: []
  [BaseEventType.MAINROLE_LEVEL_UP]: [level: number, old_level: number]
  [BaseEventType.STAGE_DEPTH_RESET]: []
  [BaseEventType.MESSAGE_TAKEN]: [message_id: number]
  [BaseEventType.REQUEST_REFUSED]: []
  [BaseEventType.HEARTBEAT_ANSWERED]: []
  [BaseEventType.VIEW_OPEN]: [scene_name: string, has_backdrop: boolean, view_key: string | null]
  [BaseEventType.VIEW_CLOSE]: [view_key: string | null, scene_name: string, has_backdrop: boolean]
  [BaseEventType.VIEW_OPENED]: [view_key: string | null]
  [BaseEventType.COOKIE_COMMON_INITED]: []
  [BaseEventType.COOKIE_ACCOUNT_INITED]: []
  [BaseEventType.COOKIE_ROLE_INITED]: []
  [BaseEventType.ZERO_CLOCK_RECORD_REFRESH]: []
  [BaseEventType.FIVE_CLOCK_RECORD_REFRESH]: []
  [TaskEventName.TASK_INIT_FINISH]: []
  [TaskEventName.TASK_ACCEPT]: [task_id: number]
  [TaskEventName.TASK_CAN_COMMIT]: [task_id: number]
  [TaskEventName.TASK_COMPLETE]: [task_id: number]
  [BagEventName.CHANGE_WITH_PARAMS]: [
    server_index: number,
    client_index: number,
    item: ItemCommonInfo | undefined,
    item_id: number,
    change_type: ItemChangeType,
    storage_type?: ItemStorageType,
  ]
  [BagEventName.BAG_TOTAL_UPDATE]: []
  [BagEventName.CHANGE_CAPACITY]: [storage_type: ItemStorageType]
  [BagEventName.MONEY_CHANGE]: [gold: number, bind_gold: number, coin: number, bind_coin: number]
  [RoleEventName.CHECK_OTHER_BRIEF_INFO_RET]: [role_id: RoleId, level: number, avatar: number, professional: number]
  [ArmyEventName.ARMY_CHANGE]: [state: ArmyState]
}

export type EventId = keyof GameEvents
