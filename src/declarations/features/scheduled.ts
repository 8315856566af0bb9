/** The kinds of activities that the server runs by its timetable. */
export enum DailyActivityType {
  DAT_INVALID = -1,
  DAT_WEEKEND = 0,
  DAT_CHARGE_TARGET = 1,
  DAT_LUCKY_BAG = 2,
  DAT_GODWILL_COME = 3,
  DAT_FIREWORKS_CELEBRATION = 4,
  DAT_XZ_SECRET_SHOP = 5,
  DAT_HOTPOT_PARTY = 6,
  DAT_SANQING_AIR = 7,
  DAT_TW_TREASURE_HOUSE = 8,
  DAT_DIRECT_RECHARGE_REWARD = 9,
  DAT_RECHAREGE_REBATE = 10,
  DAT_RECHAREGE_TURNTABLE = 11,
  DAT_ACTIVITY_WEEK = 12,
  DAT_ACTIVITY_THEME_TASK = 13,
  DAT_ACTIVITY_THEME_CHARGE_GIFT = 14,
  DAT_ACTIVITY_THEME_LOGIN_REWARD = 15,
  DAT_ACTIVITY_THEME_DRAW = 16,
  FesActivityBegin = 17,
  DAT_COUNT = 18,
}

/** What the web backend publishes about one run of an activity. Times are the server's seconds. */
export interface ActivityDefinition<Variant = object> {
  activity_open_time: number
  activity_time: number
  /** Absent or 0: open to every level. */
  open_level?: number
  /** The schedule's `config_index` names the variant in use. */
  data: Readonly<Record<number, Variant>>
}

const FILE_NAMES: Partial<Record<DailyActivityType, string>> = {
  [DailyActivityType.DAT_ACTIVITY_WEEK]: 'activity_week_tova',
  [DailyActivityType.DAT_ACTIVITY_THEME_TASK]: 'activity_theme_task_tova',
  [DailyActivityType.DAT_ACTIVITY_THEME_CHARGE_GIFT]: 'activity_theme_charge_gift_tova',
  [DailyActivityType.DAT_ACTIVITY_THEME_LOGIN_REWARD]: 'activity_theme_login_reward_tova',
  [DailyActivityType.DAT_ACTIVITY_THEME_DRAW]: 'activity_theme_draw_tova',
}

/** The file with the definition of a run; nothing for a kind that has no definitions. */
export function GetDefinitionFile(kind: DailyActivityType, activity_id: number): string | undefined {
  return FILE_NAMES[kind] && `${activity_id}_${FILE_NAMES[kind]}.json`
}
