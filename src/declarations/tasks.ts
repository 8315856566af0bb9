/** Progress values of a task, one a section. */
export const MAX_TASK_INFO_PARAM = 6

/** Only the main line has a place on the main screen. */
export enum TaskType {
  TRUNK = 0,
}

/** What a task's condition asks for; its two parameters stand behind. */
export enum UnitType {
  UT_OPERATE = 0, // an operation, and how far it must get
  UT_OPERATE_COUNT = 1, // an operation, and how often
  UT_PASS_BASE_FB = 2, // a chapter of the adventure, and the pass to win in it
  UT_ROLE_EQUIPS_QUALITY = 3, // a quality, and how many worn pieces have it or a better one
  UT_COUNT = 4,
}

/** What players do or reach, as the server counts it for tasks. */
export enum OperateType {
  OT_OPEN_BOX = 0,
  OT_UPGRADE_BOX_COUNT = 1, // stages bought
  OT_UPGRADE_BOX_LEVEL_X = 2,
  OT_ARENA_BATTLE_COUNT = 3,
  OT_ROLE_LEVEL = 4,
  OT_ROLE_EQUIPS_COUNT = 5, // pieces worn now
  OT_6 = 6, // fighting capacity
  OT_SELL_EQUIPS_COUNT = 7,
  OT_SELL_EQUIPS_COIN = 8,
  OT_FINISH_BASE_FB_COUNT = 9,
  OT_10 = 10,
  OT_MANOR_COLLECT_SELF_COUNT = 11,
  OT_MANOR_SEARCH_NEAR_COUNT = 12,
  OT_MANOR_OWN_WORKER_COUNT = 13,
  OT_STARSTONE_BUY_COUNT = 14,
  OT_STARSTONE_PUT_ON_COUNT = 15,
  OT_STARSTONE_COMPOSE_COUNT = 16,
  OT_COUNT = 17,
}
